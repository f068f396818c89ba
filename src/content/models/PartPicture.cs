using System.Numerics;
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>
/// A drawing that lies on a part of a model: on the shapes that say between which points, as seen from the front.
/// A white strip beside it is for the others, which have colours only.
/// </summary>
public sealed class PartPicture
{
    /// <summary>Pixels; colours run a little into each other when the picture is packed.</summary>
    private const int Strip = 16;

    private readonly float start;

    private PartPicture(Texture texture) => (Texture, start) = (texture, (Strip + 1f) / texture.Width);

    public Texture Texture { get; }

    public static PartPicture Draw(DrawingSet drawings, Element part, string path)
    {
        using var picture = drawings.Draw(part.Require("picture"), part);
        using var wide = new SKBitmap(picture.Bitmap.Width + Strip, picture.Bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(wide))
        {
            canvas.Clear(SKColors.White);
            canvas.DrawImage(SKImage.FromBitmap(picture.Bitmap), Strip, 0, SKSamplingOptions.Default);
        }
        var texture = Textures.Make(path, wide);
        texture.Filter = TextureFilter.Trilinear;
        return new PartPicture(texture);
    }

    /// <param name="points">Of the shape, in their places.</param>
    /// <param name="first">The drawing's lower left corner on the model, in x and y.</param>
    /// <param name="last">Its upper right corner.</param>
    public Func<int, Vector3, Vector2> LieBetween(IReadOnlyList<Vector3> points, Vector2 first, Vector2 last) => (corner, normal) =>
    {
        var part = (new Vector2(points[corner].X, points[corner].Y) - first) / (last - first);
        var isBehind = normal.Z < -0.25f; // all of it has the colour of the lower edge
        return new Vector2(float.Lerp(start, 1, Math.Clamp(part.X, 0, 1)), isBehind ? 0 : part.Y);
    };
}
