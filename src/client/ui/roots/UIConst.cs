namespace Game;

/// <summary>The reference size of the interface, and what the real screen makes of it.</summary>
public static class UIConst
{
    public const float UI_CAMERA_CLIP = 2000;
    public const float UI_SIZE_WIDTH = 1280;
    public const float UI_SIZE_HEIGHT = 720;

    public const string TEXTURE_MAIN = "_MainTex";
    public const string TEXTURE_A = "_AlphaTex";
    public const string WhiteBlack = "_WhiteBlack";

    public static readonly Vector3 HSV_DEFAULT = new(0, 1, 1);

    private static float mScreenToUISizeScaleWidth;
    private static float mScreenToUISizeScaleHeight;

    public static float ScreenToUISizeScaleWidth =>
        mScreenToUISizeScaleWidth != 0 ? mScreenToUISizeScaleWidth : mScreenToUISizeScaleWidth = UI_SIZE_WIDTH / Screen.Width;

    public static float ScreenToUISizeScaleHeight =>
        mScreenToUISizeScaleHeight != 0 ? mScreenToUISizeScaleHeight : mScreenToUISizeScaleHeight = UI_SIZE_HEIGHT / Screen.Height;

    static UIConst() => Screen.Resized += ForgetScale;

    /// <summary>The reference size, stretched in one direction to the shape of the screen.</summary>
    public static void GetRealScreenSize(out float realScreenWidth, out float realScreenHeight)
    {
        // Multiplied first: the quotient of the sides isn't exact, and would add a unit.
        realScreenWidth = MathF.Max(UI_SIZE_WIDTH, MathF.Ceiling(UI_SIZE_HEIGHT * Screen.Width / Screen.Height));
        realScreenHeight = MathF.Max(UI_SIZE_HEIGHT, MathF.Ceiling(UI_SIZE_WIDTH * Screen.Height / Screen.Width));
    }

    public static float GetRealScreenSizeHeight()
    {
        GetRealScreenSize(out _, out var height);
        return height;
    }

    public static void GetRealScreenScale(out float realScaleScreenWidth, out float realScaleScreenHeight)
    {
        GetRealScreenSize(out var width, out var height);
        realScaleScreenWidth = width / UI_SIZE_WIDTH;
        realScaleScreenHeight = height / UI_SIZE_HEIGHT;
    }

    /// <summary>A desktop window changes its size while the game runs.</summary>
    private static void ForgetScale() => mScreenToUISizeScaleWidth = mScreenToUISizeScaleHeight = 0;
}
