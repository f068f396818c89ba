/*
 * Renders films into finished bytes while the bundles are built. Make gathers the frames of all
 * shots in the order of their lines, adds the music and writes a Movie into memory; Build puts the
 * result among the plain files under the name of the film. Shoot draws one still once and makes
 * all frames of the shot from it in parallel, each with its zoom, its Caption and a black veil on
 * top.
 */
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>
/// A film of still drawings that the camera moves over. Each shot fades in from black and out again; its words come later
/// and go with it. The film lies beside the bundles, since it runs before they are opened.
/// </summary>
public sealed class FilmSource(string file, DrawingSet drawings, IEnumerable<string> shared)
    : BundleSource("film/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    private const int Quality = 80;

    /// <summary>Seconds.</summary>
    private const float Fade = 0.5f;

    public override bool UsesRecords => false;

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var film in MarkupReader.Read(folder, file))
        {
            output.Try(() => output.PlainFiles[film.Name] = Make(film, output));
        }
    }

    private byte[] Make(Element film, BundleOutput output)
    {
        var size = film.Numbers("size", 2);
        var rate = film.Number("rate", 15);
        // Only the first music line is taken out. A second one stays among the shots, where Shoot
        // rejects it by its kind.
        var music = film.Children.Find(part => part.Kind == "music");
        var movie = new Movie
        {
            Name = film.Name,
            FrameRate = rate,
            Frames = [.. film.Children.Where(part => part != music).SelectMany(shot => Shoot(shot, size, rate, output))],
            Sound = music is null ? null : new AudioClip(WaveFile.Packed(SoundSource.Record(music, output).Samples), film.Name),
        };
        output.CheckValues(film);
        var bytes = new MemoryStream();
        movie.Write(new BinaryWriter(bytes));
        return bytes.ToArray();
    }

    private byte[][] Shoot(Element shot, float[] size, float rate, BundleOutput output)
    {
        if (shot.Kind != "shot")
        {
            throw shot.Wrong($"a film has shots and music, not '{shot.Kind}'");
        }
        using var drawing = drawings.Draw(shot.Children, output).FirstOrDefault() ?? throw shot.Wrong("a shot needs a drawing below it");
        var seconds = shot.Number("seconds", 3);
        var zoom = shot.Has("zoom") ? shot.Numbers("zoom", 2) : [1, 1.1f];
        var words = new Caption(shot.Text ?? "", shot.Number("letters", 40), shot.Has("title"));
        output.CheckValues(shot);

        // The fraction is cut off: 3 seconds at a rate of 15 give 45 frames.
        var frames = new byte[(int)(seconds * rate)][];
        // Frames are finished in any order, but each has its own bitmap and writes only its own
        // slot, so the film keeps its order. The drawing and the caption are shared and must only
        // be read in here.
        Parallel.For(0, frames.Length, i =>
        {
            var time = i / rate;
            using var frame = new SKBitmap((int)size[0], (int)size[1], SKColorType.Rgba8888, SKAlphaType.Opaque);
            using var canvas = new SKCanvas(frame);
            // Runs evenly from the first zoom towards the second. The last of 45 frames is at 2.93
            // of 3 seconds, so it ends just short of the second.
            Draw(canvas, drawing.Bitmap, size, zoom[0] + (zoom[1] - zoom[0]) * time / seconds);
            // Words stay hidden for the first half second and are at full strength after one
            // second.
            words.Draw(canvas, size, Math.Clamp((time - Fade) / Fade, 0, 1));
            // The nearer end of the shot decides: in 3 seconds, both 0.25 and 2.75 give a light of
            // 0.5. The first frame is wholly black.
            var light = Math.Clamp(MathF.Min(time, seconds - time) / Fade, 0, 1);
            // Drawn last, so that the words go dark together with the picture.
            canvas.DrawColor(SKColors.Black.WithAlpha((byte)(255 * (1 - light))), SKBlendMode.SrcOver);
            using var data = frame.Encode(SKEncodedImageFormat.Webp, Quality);
            frames[i] = data.ToArray();
        });
        return frames;
    }

    private static void Draw(SKCanvas canvas, SKBitmap drawing, float[] size, float zoom)
    {
        // The larger ratio makes the drawing cover the frame, and what is too much sticks out
        // evenly on both sides. A square of 1000 in a frame of 1280 by 720 is scaled by 1.28 and
        // loses 280 above and 280 below. A zoom under 1 could leave edges uncovered.
        var scale = MathF.Max(size[0] / drawing.Width, size[1] / drawing.Height) * zoom;
        var (width, height) = (drawing.Width * scale, drawing.Height * scale);
        var place = SKRect.Create((size[0] - width) / 2, (size[1] - height) / 2, width, height);
        using var image = SKImage.FromBitmap(drawing);
        canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    private sealed record Caption(string Words, float Letters, bool IsTitle)
    {
        public void Draw(SKCanvas canvas, float[] size, float light)
        {
            if (Words.Length == 0 || light <= 0)
            {
                return;
            }
            using var font = new SKFont(new Fonts().FromFamilyName("title", default, default, default), Letters);
            using var paint = new SKPaint { IsAntialias = true };
            // A title stands at half the height, other words low in the picture.
            var y = size[1] * (IsTitle ? 0.5f : 0.82f);
            (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.Stroke, Letters / 8, SKStrokeJoin.Round);
            paint.Color = SKColor.Parse("#141b3c").WithAlpha((byte)(230 * light));
            canvas.DrawText(Words, size[0] / 2, y, SKTextAlign.Center, font, paint);
            // The filling goes over the outline and hides the half of the stroke that lies inside
            // the letters. Letters of 40 have a stroke of 5.
            paint.Style = SKPaintStyle.Fill;
            paint.Color = SKColor.Parse(IsTitle ? "#f2cf7d" : "#f4ead2").WithAlpha((byte)(255 * light));
            canvas.DrawText(Words, size[0] / 2, y, SKTextAlign.Center, font, paint);
        }
    }
}
