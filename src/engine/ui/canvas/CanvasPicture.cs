using Raylib_cs;

namespace Engine;

/// <summary>
/// What a canvas shows, kept ready for the graphics device. Elements that share texture and material are drawn
/// together when nothing between them overlaps.
/// </summary>
internal sealed class CanvasPicture : IDisposable
{
    /// <summary>How many batches an element may pass on its way back to one that it can join.</summary>
    private const int LongestWayBack = 24;

    private readonly List<Graphic> graphics = [];
    private readonly List<ClipArea> clips = [];
    private readonly TriangleBuffer buffer = new();
    private Piece[] pieces = [];
    private Batch[] batches = [];
    private FlatVertex[] staged = [];
    private FlatVertex[] ordered = [];
    private Matrix4x4 worldToCanvas;
    private int canvasVersion = -1;

    /// <summary>What the screen shows, in the canvas's own units. A canvas below another one is larger or smaller than that.</summary>
    private Rect page;
    private float pixelsPerUnit = 1;
    private int pieceCount;
    private int vertexCount;
    private bool isChanged;

    /// <summary>Elements came, went or changed their order.</summary>
    public bool IsOrderStale { get; set; } = true;

    /// <summary>The elements from back to front.</summary>
    public IReadOnlyList<Graphic> Graphics => graphics;

    public int BatchCount { get; private set; }

    /// <summary>Quads of one element with one texture.</summary>
    private record struct Piece(int Start, int Count, Rect Bounds, int Next);

    private record struct Batch(Texture Texture, Material? Material, ClipArea? Clip, int First, int Last, Rect Bounds, int Quad, int Quads);

    /// <summary>Brings order and places up to date; needs no graphics device.</summary>
    public void Arrange(Canvas canvas)
    {
        if (IsOrderStale)
        {
            IsOrderStale = false;
            isChanged = true;
            Collect(canvas);
        }
        if (canvasVersion != canvas.Transform.Version)
        {
            worldToCanvas = canvas.Transform.ToLocal;
            canvasVersion = canvas.Transform.Version;
        }
        FindPage(canvas);
        foreach (var graphic in graphics)
        {
            isChanged |= graphic.Move(worldToCanvas, canvasVersion);
        }
        foreach (var clip in clips)
        {
            isChanged |= clip.Measure(worldToCanvas);
        }
    }

    /// <summary>Brings pictures and batches up to date; true when the device needs the new vertices.</summary>
    public bool Refresh(Canvas canvas)
    {
        Arrange(canvas);
        var scale = canvas.PixelScale;
        foreach (var graphic in graphics)
        {
            isChanged |= graphic.Refresh(scale);
        }
        if (!isChanged)
        {
            return false;
        }
        isChanged = false;
        Stage(canvas);
        Order();
        return true;
    }

    /// <param name="target">The part of the target, in pixels, that the picture goes to.</param>
    public void Draw(Canvas canvas, Camera? camera, Rect target)
    {
        if (Refresh(canvas))
        {
            buffer.FillQuads(ordered.AsSpan(0, vertexCount));
        }
        var whole = target;
        target = CutOff(canvas, camera, target);
        if (target != whole)
        {
            Gpu.SetScissor(target);
        }
        var place = canvas.Transform.ToWorld;
        ClipArea? clip = null;
        var isMasked = false;
        var isInScene = canvas.Mode == CanvasMode.World;
        for (var i = 0; i < BatchCount; i++)
        {
            ref var batch = ref batches[i];
            if (!ReferenceEquals(clip, batch.Clip))
            {
                clip = batch.Clip;
                Gpu.SetScissor(clip is null ? target : PixelsOf(clip.Area, canvas, camera, target));
                isMasked = ApplyShape(clip);
            }
            if (Gpu.Use(CanvasMaterials.Get(batch.Material, isMasked), 0, batch.Texture))
            {
                if (isInScene)
                {
                    Rlgl.EnableDepthTest();
                }
                Gpu.SetObject(place);
                buffer.Draw(batch.Quad * 6, batch.Quads * 6);
            }
        }
        if (clip is not null || target != whole)
        {
            Gpu.SetScissor(whole);
        }
        if (isInScene)
        {
            Gpu.Forget();
        }
    }

    public void Dispose() => buffer.Dispose();

    private void FindPage(Canvas canvas)
    {
        var (root, shown) = (canvas.Root, canvas.RectTransform.Rect);
        pixelsPerUnit = canvas.ScaleFactor;
        if (root != canvas && canvas.Mode != CanvasMode.World)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            root.RectTransform.GetWorldCorners(corners);
            var (a, b) = (Vector3.Transform(corners[0], worldToCanvas), Vector3.Transform(corners[2], worldToCanvas));
            var min = new Vector2(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y));
            shown = new Rect(min, new Vector2(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y)) - min);
            pixelsPerUnit *= root.RectTransform.Rect.Width / shown.Width;
        }
        if (shown != page)
        {
            page = shown;
            isChanged = true;
        }
    }

    /// <summary>What masks above the canvas leave of the target.</summary>
    internal static Rect CutOff(Canvas canvas, Camera? camera, Rect target)
    {
        for (var node = canvas.StaysInMasks ? canvas.Transform.Parent : null; node is not null; node = node.Parent)
        {
            if (node.SceneObject.GetComponent<ClipArea>() is { IsActiveAndEnabled: true } clip)
            {
                var drawer = Canvas.Above(node)!.Drawer;
                return drawer.Picture.PixelsOf(clip.Area, drawer, camera, target);
            }
        }
        return target;
    }

    /// <summary>The innermost mask with a shape gives it; those around it cut as rectangles.</summary>
    private static bool ApplyShape(ClipArea? clip)
    {
        for (; clip is not null; clip = clip.Outer)
        {
            if (clip is Mask mask && mask.Apply())
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Channel by channel, red in the lowest byte.</summary>
    public static uint Multiply(uint color, Color by)
    {
        static uint Channel(uint c, float by) => (uint)((c & 255) * Math.Clamp(by, 0, 1) + 0.5f);
        return Channel(color, by.R) | Channel(color >> 8, by.G) << 8 | Channel(color >> 16, by.B) << 16 | Channel(color >> 24, by.A) << 24;
    }

    private void Collect(Canvas canvas)
    {
        graphics.Clear();
        clips.Clear();
        Collect(canvas.Transform, canvas, CanvasGroup.Above(canvas.Transform.Parent), null);
    }

    private void Collect(Transform node, Canvas near, CanvasGroup? group, ClipArea? clip)
    {
        var components = node.SceneObject.Components;
        var inner = clip;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Behaviour behaviour)
            {
                continue;
            }
            if (behaviour is Canvas canvas && canvas != near)
            {
                if (!canvas.IsActiveAndEnabled || canvas.OverrideSorting)
                {
                    return;
                }
                near = canvas;
            }
            else if (behaviour is CanvasGroup { IsActiveAndEnabled: true } found)
            {
                group = found;
            }
            else if (behaviour is ClipArea { IsActiveAndEnabled: true } mask)
            {
                mask.Outer = clip;
                clips.Add(mask);
                inner = mask;
            }
        }
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Graphic { IsActiveAndEnabled: true } graphic)
            {
                (graphic.NearCanvas, graphic.Group, graphic.Clip) = (near, group, clip);
                graphic.IsHidden = inner is Mask { ShowGraphic: false } && inner.SceneObject == graphic.SceneObject;
                graphics.Add(graphic);
            }
        }
        for (var i = 0; i < node.ChildCount; i++)
        {
            var child = node.GetChild(i);
            if (child.SceneObject.ActiveSelf)
            {
                Collect(child, near, group, inner);
            }
        }
    }

    /// <summary>Puts what can be seen into canvas coordinates, element by element, and chooses the batches.</summary>
    private void Stage(Canvas canvas)
    {
        (pieceCount, vertexCount, BatchCount) = (0, 0, 0);
        var isFlat = canvas.Mode != CanvasMode.World;
        // Whole units stay whole pixels: pictures move in step with the texts on them.
        var isWhole = canvas.ScaleFactor == MathF.Round(canvas.ScaleFactor);
        foreach (var graphic in graphics)
        {
            var geometry = graphic.Geometry;
            if (geometry.VertexCount == 0 || graphic.Paint.A < 0.002f || graphic.IsHidden)
            {
                continue;
            }
            var isLimited = isFlat || graphic.Clip is not null;
            var limits = graphic.Clip is { } clip ? clip.Area : page;
            var place = graphic.ToCanvas;
            if (isFlat && (graphic.SnapsToPixels || canvas.PixelPerfect || (isWhole && place is { M11: > 0.999f and < 1.001f })))
            {
                Snap(ref place, page.Min, canvas.ScaleFactor);
            }
            var from = 0;
            for (var i = 0; i < geometry.Parts.Count; i++)
            {
                var (texture, end) = geometry.Parts[i];
                var start = vertexCount;
                var bounds = Stage(geometry.Vertices[from..end], place, graphic.Paint);
                from = end;
                if (!isLimited || bounds.Overlaps(limits))
                {
                    Join(new Piece(start, vertexCount - start, bounds, -1), texture, graphic);
                }
                else
                {
                    vertexCount = start;
                }
            }
        }
    }

    private Rect Stage(ReadOnlySpan<FlatVertex> vertices, in Matrix4x4 place, Color paint)
    {
        Grow(ref staged, vertexCount + vertices.Length);
        var to = staged.AsSpan(vertexCount, vertices.Length);
        var min = new Vector3(float.MaxValue);
        var max = new Vector3(float.MinValue);
        var isPlain = paint == Color.White;
        var (lastColor, lastPainted) = (0u, 0u);
        for (var i = 0; i < vertices.Length; i++)
        {
            var vertex = vertices[i];
            vertex.Position = Vector3.Transform(vertex.Position, place);
            min = Vector3.Min(min, vertex.Position);
            max = Vector3.Max(max, vertex.Position);
            if (!isPlain)
            {
                if (vertex.Color != lastColor)
                {
                    (lastColor, lastPainted) = (vertex.Color, Multiply(vertex.Color, paint));
                }
                vertex.Color = lastPainted;
            }
            to[i] = vertex;
        }
        vertexCount += vertices.Length;
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    private void Join(Piece piece, Texture texture, Graphic graphic)
    {
        var material = graphic.Material;
        Grow(ref pieces, pieceCount + 1);
        pieces[pieceCount] = piece;
        var batch = FindBatch(piece.Bounds, texture, material, graphic.Clip);
        if (batch < 0)
        {
            Grow(ref batches, BatchCount + 1);
            batches[BatchCount++] = new Batch(texture, material, graphic.Clip, pieceCount, pieceCount, piece.Bounds, 0, piece.Count / 4);
        }
        else
        {
            ref var joined = ref batches[batch];
            pieces[joined.Last].Next = pieceCount;
            joined.Last = pieceCount;
            joined.Quads += piece.Count / 4;
            var min = Vector2.Min(joined.Bounds.Min, piece.Bounds.Min);
            joined.Bounds = new Rect(min, Vector2.Max(joined.Bounds.Max, piece.Bounds.Max) - min);
        }
        pieceCount++;
    }

    /// <summary>The latest batch of the same kind that nothing behind the piece hides; -1 when there is none.</summary>
    private int FindBatch(Rect bounds, Texture texture, Material? material, ClipArea? clip)
    {
        for (var i = BatchCount - 1; i >= Math.Max(0, BatchCount - LongestWayBack); i--)
        {
            ref var batch = ref batches[i];
            if (ReferenceEquals(batch.Texture, texture) && ReferenceEquals(batch.Material, material) && ReferenceEquals(batch.Clip, clip))
            {
                return i;
            }
            if (batch.Bounds.Overlaps(bounds) && Overlaps(batch, bounds))
            {
                return -1;
            }
        }
        return -1;
    }

    private bool Overlaps(in Batch batch, Rect bounds)
    {
        for (var i = batch.First; i >= 0; i = pieces[i].Next)
        {
            if (pieces[i].Bounds.Overlaps(bounds))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Brings the staged vertices into the order of the batches.</summary>
    private void Order()
    {
        Grow(ref ordered, vertexCount);
        var to = 0;
        for (var b = 0; b < BatchCount; b++)
        {
            batches[b].Quad = to / 4;
            for (var i = batches[b].First; i >= 0; i = pieces[i].Next)
            {
                Array.Copy(staged, pieces[i].Start, ordered, to, pieces[i].Count);
                to += pieces[i].Count;
            }
        }
    }

    /// <summary>Moves an unturned element so that its origin lies on a whole pixel.</summary>
    private static void Snap(ref Matrix4x4 place, Vector2 corner, float scale)
    {
        if (MathF.Abs(place.M12) + MathF.Abs(place.M21) > 1e-5f)
        {
            return;
        }
        place.M41 = MathF.Round((place.M41 - corner.X) * scale) / scale + corner.X;
        place.M42 = MathF.Round((place.M42 - corner.Y) * scale) / scale + corner.Y;
    }

    private Rect PixelsOf(Rect area, Canvas canvas, Camera? camera, Rect target)
    {
        Vector2 min, max;
        if (canvas.Mode == CanvasMode.World && camera is not null)
        {
            (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (var corner in (ReadOnlySpan<Vector2>)[area.Min, new(area.X, area.YMax), area.Max, new(area.XMax, area.Y)])
            {
                var p = camera.WorldToScreenPoint(canvas.Transform.TransformPoint(new Vector3(corner, 0)));
                min = Vector2.Min(min, new Vector2(p.X, p.Y));
                max = Vector2.Max(max, new Vector2(p.X, p.Y));
            }
        }
        else
        {
            min = (area.Min - page.Min) * pixelsPerUnit + target.Min;
            max = (area.Max - page.Min) * pixelsPerUnit + target.Min;
        }
        min = new Vector2(MathF.Round(min.X), MathF.Round(min.Y));
        max = new Vector2(MathF.Round(max.X), MathF.Round(max.Y));
        return new Rect(min, max - min).Intersect(target);
    }

    private static void Grow<T>(ref T[] array, int length)
    {
        if (length > array.Length)
        {
            Array.Resize(ref array, Math.Max(length, array.Length * 2));
        }
    }
}
