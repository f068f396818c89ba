namespace Engine;

/// <summary>
/// The quads of one interface element, in its own coordinates. Corners go around from the lower left; a triangle is a
/// quad whose last two corners meet. The arrays are kept and reused.
/// </summary>
public sealed class Geometry
{
    private readonly List<Part> parts = [];
    private FlatVertex[] vertices = new FlatVertex[4];

    /// <summary>Pixels of the screen for one unit of the element.</summary>
    public float PixelsPerUnit { get; internal set; } = 1;

    public int VertexCount { get; private set; }

    /// <summary>Vertices before this one lie behind the element's own picture: its outline and shadow.</summary>
    internal int FaceStart { get; set; }

    internal IReadOnlyList<Part> Parts => parts;

    internal Span<FlatVertex> Vertices => vertices.AsSpan(0, VertexCount);

    /// <summary>Vertices up to <see cref="End"/> show this texture.</summary>
    internal record struct Part(Texture Texture, int End);

    public void Clear()
    {
        parts.Clear();
        VertexCount = 0;
        FaceStart = 0;
    }

    /// <summary>The texture of the quads that follow.</summary>
    public void UseTexture(Texture texture)
    {
        if (parts.Count > 0 && ReferenceEquals(parts[^1].Texture, texture))
        {
            return;
        }
        if (parts.Count > 0 && parts[^1].End == (parts.Count > 1 ? parts[^2].End : 0))
        {
            parts.RemoveAt(parts.Count - 1);
        }
        parts.Add(new Part(texture, VertexCount));
    }

    /// <param name="place">In the element's coordinates.</param>
    /// <param name="texture">In texture coordinates.</param>
    public void AddQuad(Rect place, Rect texture, Color color)
    {
        var rgba = color.ToRgba32();
        AddQuad(
            new(new Vector3(place.X, place.Y, 0), new Vector2(texture.X, texture.Y), rgba),
            new(new Vector3(place.X, place.YMax, 0), new Vector2(texture.X, texture.YMax), rgba),
            new(new Vector3(place.XMax, place.YMax, 0), new Vector2(texture.XMax, texture.YMax), rgba),
            new(new Vector3(place.XMax, place.Y, 0), new Vector2(texture.XMax, texture.Y), rgba));
    }

    /// <summary>A plain area by its corners.</summary>
    public void AddQuad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color)
    {
        var rgba = color.ToRgba32();
        UseTexture(Texture.White);
        AddQuad(At(a), At(b), At(c), At(d));

        FlatVertex At(Vector2 corner) => new(new Vector3(corner, 0), Vector2.Zero, rgba);
    }

    internal void AddQuad(in FlatVertex a, in FlatVertex b, in FlatVertex c, in FlatVertex d)
    {
        Reserve(4);
        vertices[VertexCount] = a;
        vertices[VertexCount + 1] = b;
        vertices[VertexCount + 2] = c;
        vertices[VertexCount + 3] = d;
        VertexCount += 4;
        if (parts.Count == 0)
        {
            parts.Add(new Part(Texture.White, 0));
        }
        parts[^1] = parts[^1] with { End = VertexCount };
    }

    /// <summary>Puts a moved copy of some vertices in one colour behind everything.</summary>
    internal void CopyBehind(int start, int count, Vector2 offset, Color color)
    {
        Reserve(count);
        Array.Copy(vertices, 0, vertices, count, VertexCount);
        Array.Copy(vertices, start + count, vertices, 0, count);
        VertexCount += count;
        FaceStart += count;
        var move = new Vector3(offset, 0);
        var rgba = color.ToRgba32();
        for (var i = 0; i < count; i++)
        {
            vertices[i].Position += move;
            vertices[i].Color = WithAlphaOf(vertices[i].Color, rgba);
        }
        CopyParts(start, count);
    }

    private void CopyParts(int start, int count)
    {
        var copied = 0;
        for (int i = 0, from = 0; i < parts.Count - copied; i++)
        {
            var part = parts[i + copied];
            var end = Math.Min(part.End, start + count);
            if (end > Math.Max(from, start))
            {
                parts.Insert(copied++, part with { End = end - start });
            }
            from = part.End;
        }
        for (var i = copied; i < parts.Count; i++)
        {
            parts[i] = parts[i] with { End = parts[i].End + count };
        }
    }

    /// <summary>A shadow is as transparent as what throws it.</summary>
    private static uint WithAlphaOf(uint original, uint color) => (color & 0xffffff) | ((color >> 24) * (original >> 24) / 255) << 24;

    private void Reserve(int more)
    {
        if (VertexCount + more > vertices.Length)
        {
            Array.Resize(ref vertices, Math.Max(vertices.Length * 2, VertexCount + more));
        }
    }
}
