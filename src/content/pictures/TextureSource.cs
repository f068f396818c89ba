using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>A picture of its own, too large for an atlas: a background, a loading screen.</summary>
public sealed class TextureSource(string name, DrawingSet drawings, string[] files) : BundleSource("texture/" + name, files)
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        using var picture = drawings.DrawFile(Files[0]);
        var texture = Textures.Make(AssetPaths.Textures + name, picture.Bitmap);
        output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
        output.Name(name, texture.Name);
    }
}

public static class Textures
{
    private const int Quality = 90;

    /// <summary>Pictures without holes are stored with a slight loss, the others exactly.</summary>
    public static Texture Make(string path, SKBitmap bitmap)
    {
        using var data = IsOpaque(bitmap)
            ? bitmap.Encode(SKEncodedImageFormat.Webp, Quality)
            : bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return Texture.FromFile(data.ToArray(), path);
    }

    private static bool IsOpaque(SKBitmap bitmap)
    {
        var pixels = bitmap.GetPixelSpan();
        for (var i = 3; i < pixels.Length; i += 4)
        {
            if (pixels[i] < 255)
            {
                return false;
            }
        }
        return true;
    }
}
