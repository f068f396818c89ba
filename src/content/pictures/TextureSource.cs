using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Pictures of their own, too large for an atlas: backgrounds and loading screens, from a list or a drawing.</summary>
public sealed class TextureSource(string file, DrawingSet drawings, IEnumerable<string> shared)
    : BundleSource("texture/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    public override bool UsesRecords => false;

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var pictures = file.EndsWith(".svg", StringComparison.Ordinal) ? [drawings.DrawFile(file)] : drawings.DrawList(file, output);
        foreach (var picture in pictures)
        {
            using (picture)
            {
                var texture = Textures.Make(AssetPaths.Textures + picture.Name, picture.Bitmap);
                output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
                output.Name(picture.Name, texture.Name);
            }
        }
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

    /// <summary>With a slight loss although it has holes: for paintings without sharp edges.</summary>
    public static Texture MakeSmall(string path, SKBitmap bitmap)
    {
        using var data = bitmap.Encode(SKEncodedImageFormat.Webp, Quality);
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
