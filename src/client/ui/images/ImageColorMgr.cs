namespace Game;

/// <summary>Greys images. The interface's material draws an image grey when the blue of its tint is 0.</summary>
public static class ImageColorMgr
{
    public static void SetImageColor(Image? image, bool isWhiteBlack) =>
        SetImageColor(image, isWhiteBlack ? HSVId.WhiteBlack : HSVId.Normal);

    public static void SetImageColor(Image? image, int hsvId)
    {
        if (image != null && hsvId is (HSVId.Normal or HSVId.WhiteBlack))
        {
            image.Color = image.Color with { B = hsvId == HSVId.Normal ? 1 : 0 };
        }
    }

    public static class HSVId
    {
        public const int Normal = 0;
        public const int WhiteBlack = 6;
    }
}
