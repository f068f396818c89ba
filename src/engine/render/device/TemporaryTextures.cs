namespace Engine;

/// <summary>
/// Render textures for the steps of one picture. Whoever takes one gives it back in the same frame; what nobody has
/// wanted for a while goes.
/// </summary>
public static class TemporaryTextures
{
    private const int FramesToKeep = 120;

    private static readonly List<(RenderTexture Texture, int LastUse)> Free = [];

    /// <summary>What it shows is left over from its last use.</summary>
    public static RenderTexture Take(int width, int height, RenderTextureFormat format = RenderTextureFormat.Color, bool hasDepth = false)
    {
        (width, height) = (Math.Max(width, 1), Math.Max(height, 1));
        for (var i = Free.Count - 1; i >= 0; i--)
        {
            var texture = Free[i].Texture;
            if ((texture.Width, texture.Height, texture.Format, texture.HasDepth) == (width, height, format, hasDepth))
            {
                Free.RemoveAt(i);
                return texture;
            }
        }
        return new RenderTexture(width, height, format, hasDepth) { Name = "Temporary" };
    }

    public static void Return(RenderTexture? texture)
    {
        if (texture is not null && texture)
        {
            Free.Add((texture, FrameClock.FrameCount));
        }
    }

    /// <summary>Once a frame.</summary>
    internal static void DropUnused()
    {
        for (var i = Free.Count - 1; i >= 0; i--)
        {
            if (FrameClock.FrameCount - Free[i].LastUse is > FramesToKeep or < 0)
            {
                EngineObject.DestroyNow(Free[i].Texture);
                Free.RemoveAt(i);
            }
        }
    }
}
