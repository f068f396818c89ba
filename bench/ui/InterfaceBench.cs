/*
 * Times the engine's interface drawing against a plain loop over the same quads. `Build` fills a
 * canvas with pairs of image and text, and `Direct` reads the geometry the engine made of them and
 * turns it into quads in screen coordinates. `DrawDirect` draws that list, and `Time` runs each
 * variant and closes its frames. The quads are read once, before anything moves, so the direct
 * side always draws the resting picture.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using Raylib_cs;
using Color = Engine.Color;
using Image = Engine.Image;
using Transform = Engine.Transform;

/// <summary>
/// 400 elements, half of them texts, against the same quads through the drawing library's own calls. A steady frame
/// and one in which every tenth element moves.
/// </summary>
internal static class InterfaceBench
{
    private const int Frames = 400;
    private const int Columns = 20;
    private const int Rows = 10;

    public static void Run()
    {
        using var host = new EngineHost(new HostOptions { Title = "Bench" });
        var canvas = new SceneObject("Canvas", typeof(Canvas), typeof(CanvasScaler)).GetComponent<Canvas>();
        var elements = Build(canvas.Transform);
        // The elements need some frames before `Direct` can read their finished geometry.
        for (var i = 0; i < 10; i++)
        {
            host.Step(1f / 60);
        }
        var quads = Direct(canvas);
        // The first run only warms up; its result is printed but not used in the ratios.
        Time("direct calls", () => DrawDirect(quads));
        var direct = Time("direct calls", () => DrawDirect(quads));
        var steady = Time("steady frame", Picture.DrawFrame);
        var moving = Time("every tenth element moves", () =>
        {
            // Images and texts alternate in the list, so each tenth index is an image. 40 of them
            // move by one unit a frame, those at 0, 20, 40 to the right and those at 10, 30, 50 to
            // the left.
            for (var i = 0; i < elements.Count; i += 10)
            {
                elements[i].AnchoredPosition += new Vector2(i % 20 == 0 ? 1 : -1, 0);
            }
            Picture.DrawFrame();
        });
        Console.WriteLine($"interface: steady {steady / direct:0.00}, moving {moving / direct:0.00} of the direct calls ({quads.Count} quads)");
    }

    private static List<RectTransform> Build(Transform parent)
    {
        var sprite = new Sprite(new Texture(64, 64, Enumerable.Repeat((byte)180, 64 * 64 * 4).ToArray()), new Rect(0, 0, 64, 64), new Vector4(8));
        var elements = new List<RectTransform>();
        for (var i = 0; i < Columns * Rows; i++)
        {
            // Cells of 64 × 72 fill 1280 × 720 exactly with 20 columns and 10 rows. Elements of 60
            // × 68 set in by 2 leave a gap of 4, so neighbouring cells don't overlap.
            var place = new Vector2(i % Columns * 64 + 2, i / Columns * 72 + 2);
            var image = Add<Image>(parent, place, new Vector2(60, 68));
            (image.Sprite, image.Type) = (sprite, ImageType.Sliced);
            var text = Add<Text>(parent, place, new Vector2(60, 68));
            (text.Content, text.FontSize, text.Color) = ($"第{i}件\n强化宝石", 14, Color.Black);
            elements.Add(image.RectTransform);
            elements.Add(text.RectTransform);
        }
        return elements;
    }

    private static T Add<T>(Transform parent, Vector2 place, Vector2 size) where T : Graphic
    {
        var element = new SceneObject("Element", typeof(T)).GetComponent<T>();
        element.Transform.SetParent(parent, false);
        var rect = element.RectTransform;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        (rect.AnchoredPosition, rect.SizeDelta) = (place, size);
        return element;
    }

    /// <summary>
    /// Flattens the canvas's geometry into one entry a quad, with its texture, source, target and
    /// colour, so that the timed loop has nothing left to work out.
    /// </summary>
    private static List<(Texture2D Texture, Rectangle Source, Rectangle Target, Raylib_cs.Color Color)> Direct(Canvas canvas)
    {
        var quads = new List<(Texture2D, Rectangle, Rectangle, Raylib_cs.Color)>();
        foreach (var graphic in canvas.Picture.Graphics)
        {
            // Set once for each graphic, not for each part: a part gives only its end, and the
            // next one starts where the last stopped.
            var from = 0;
            foreach (var (texture, end) in graphic.Geometry.Parts)
            {
                var page = new Texture2D { Id = texture.Handle, Width = texture.Width, Height = texture.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
                for (; from < end; from += 4)
                {
                    // Four vertices make a quad, and the first and third are opposite corners,
                    // which is enough for an upright rectangle.
                    var (low, high) = (graphic.Geometry.Vertices[from], graphic.Geometry.Vertices[from + 2]);
                    // Shifts the origin from the middle of the 1280 × 720 canvas to its lower left
                    // corner. Only the translation is used, so this holds for elements that are
                    // neither turned nor scaled.
                    var place = graphic.ToCanvas.Translation + new Vector3(640, 360, 0);
                    var size = high.Position - low.Position;
                    var source = (low.Uv * page.Width, (high.Uv - low.Uv) * page.Width);
                    // The target's y is flipped, since the drawing library counts down from the
                    // top: an upper edge at 70 above the bottom becomes 650. The packed colour is
                    // taken apart from the lowest byte up, as red, green, blue and alpha, and the
                    // first vertex's colour stands for the whole quad.
                    quads.Add((
                        page,
                        new Rectangle(source.Item1, source.Item2),
                        new Rectangle(low.Position.X + place.X, 720 - high.Position.Y - place.Y, size.X, size.Y),
                        new Raylib_cs.Color((byte)low.Color, (byte)(low.Color >> 8), (byte)(low.Color >> 16), (byte)(low.Color >> 24))));
                }
            }
        }
        // The canvas draws what doesn't overlap by textures too.
        return [.. quads.OrderBy(quad => quad.Item1.Id)];
    }

    /// <summary>
    /// Begins a frame but leaves it open, because `Time` ends it after each callback.
    /// </summary>
    private static void DrawDirect(List<(Texture2D Texture, Rectangle Source, Rectangle Target, Raylib_cs.Color Color)> quads)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.BeginBlendMode(Raylib_cs.BlendMode.AlphaPremultiply);
        foreach (var quad in quads)
        {
            Raylib.DrawTexturePro(quad.Texture, quad.Source, quad.Target, Vector2.Zero, 0, quad.Color);
        }
        Raylib.EndBlendMode();
        Rlgl.DrawRenderBatchActive();
    }

    /// <summary>Milliseconds a frame, until the device has finished it.</summary>
    private static double Time(string name, Action frame)
    {
        // One whole frame runs before the watch starts, so first-time work isn't counted. In the
        // loop `EndDrawing` lies inside the timed span, so presenting the frame is part of the
        // result.
        frame();
        Raylib.EndDrawing();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Frames; i++)
        {
            frame();
            Raylib.EndDrawing();
        }
        var milliseconds = watch.Elapsed.TotalMilliseconds / Frames;
        Console.WriteLine($"  {name}: {milliseconds:0.00} ms");
        return milliseconds;
    }
}
