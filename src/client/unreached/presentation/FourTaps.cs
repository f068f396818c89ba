namespace Game;

/// <summary>The cheapest blur: each pixel becomes the mean of four around it. Several rounds make it soft.</summary>
public static class FourTaps
{
    public static void DownSample4x(RenderTexture source, RenderTexture? dest, Material material) => Draw(source, dest, material, 1);

    /// <param name="off">pixels of the source</param>
    public static void Draw(RenderTexture source, RenderTexture? dest, Material material, float off)
    {
        material.SetFloat(ShaderPIDManager._Distance, off);
        ScreenQuad.Draw(source, dest, material);
    }
}
