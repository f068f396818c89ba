namespace Engine;

/// <summary>The quads of sprites that aren't simply stretched.</summary>
internal static class ImageShapes
{
    /// <summary>A pattern finer than this is stretched instead of repeated.</summary>
    private const int MostTiles = 4096;

    /// <summary>Nine parts: the corners keep their size, unless the place is too small for them.</summary>
    public static void AddSliced(Geometry geometry, Rect place, Sprite sprite, bool withCenter, Color color)
    {
        Span<float> x = stackalloc float[4], y = stackalloc float[4], u = stackalloc float[4], v = stackalloc float[4];
        Divide(place, sprite, 0, x, u);
        Divide(place, sprite, 1, y, v);
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                if ((withCenter || row != 1 || column != 1) && x[column + 1] > x[column] && y[row + 1] > y[row])
                {
                    geometry.AddQuad(Between(x, y, column, row), Between(u, v, column, row), color);
                }
            }
        }
    }

    /// <summary>The borders stretch along their edges, the middle repeats from the lower left.</summary>
    public static void AddTiled(Geometry geometry, Rect place, Sprite sprite, bool withCenter, Color color)
    {
        Span<float> x = stackalloc float[4], y = stackalloc float[4], u = stackalloc float[4], v = stackalloc float[4];
        Divide(place, sprite, 0, x, u);
        Divide(place, sprite, 1, y, v);
        if (sprite.Border != Vector4.Zero)
        {
            AddSliced(geometry, place, sprite, false, color);
        }
        if (!withCenter)
        {
            return;
        }
        var middle = Between(x, y, 1, 1);
        var tile = new Vector2(sprite.Rect.Width - sprite.Border.X - sprite.Border.Z, sprite.Rect.Height - sprite.Border.Y - sprite.Border.W);
        if (tile.X < 1 || tile.Y < 1 || middle.Width / tile.X * (middle.Height / tile.Y) > MostTiles)
        {
            tile = middle.Size;
        }
        var texture = Between(u, v, 1, 1);
        for (var top = middle.Y; top < middle.YMax - 0.001f; top += tile.Y)
        {
            for (var left = middle.X; left < middle.XMax - 0.001f; left += tile.X)
            {
                var size = Vector2.Min(tile, middle.Max - new Vector2(left, top));
                geometry.AddQuad(new Rect(new Vector2(left, top), size), new Rect(texture.Min, texture.Size * size / tile), color);
            }
        }
    }

    public static void AddFilled(Geometry geometry, Rect place, Rect texture, Image image)
    {
        var (amount, origin) = (image.FillAmount, image.FillOrigin);
        if (amount <= 0)
        {
            return;
        }
        if (image.FillMethod is FillMethod.Horizontal or FillMethod.Vertical)
        {
            var axis = (int)image.FillMethod;
            geometry.AddQuad(Cut(place, axis, amount, origin == 1), Cut(texture, axis, amount, origin == 1), image.Color);
            return;
        }
        // Angles in quarter turns clockwise from the upwards direction, in a square that the place is stretched from.
        var (center, start, sweep) = image.FillMethod switch
        {
            FillMethod.Radial90 => (Corner(origin), (float)(origin & 3), 1f),
            FillMethod.Radial180 => (Edge(origin), (origin & 3) - 1f, 2f),
            _ => (new Vector2(0.5f), Opposite(origin), 4f),
        };
        var end = start + sweep;
        var (from, to) = image.FillClockwise ? (start, start + sweep * amount) : (end - sweep * amount, end);
        AddFan(geometry, place, texture, center, from, to, image.Color);
    }

    /// <summary>Has the shader take the colours out of what was added, and gives the tint its blue back.</summary>
    public static void MarkGrey(Geometry geometry)
    {
        foreach (ref var vertex in geometry.Vertices)
        {
            vertex.Uv += new Vector2(InterfaceShaders.GreyMark, 0);
            vertex.Color |= (vertex.Color & 255) << 16;
        }
    }

    /// <summary>Triangles around a centre, from one angle to another, up to the edges of the unit square.</summary>
    private static void AddFan(Geometry geometry, Rect place, Rect texture, Vector2 center, float from, float to, Color color)
    {
        var rgba = color.ToRgba32();
        FlatVertex At(Vector2 p) => new(new Vector3(place.Min + p * place.Size, 0), texture.Min + p * texture.Size, rgba);
        const float Step = 0.5f;
        for (var angle = from; angle < to - 1e-5f;)
        {
            // Steps end at the half quarters, where the corners of the square are for every centre that is used.
            var next = MathF.Min(to, (MathF.Floor(angle / Step + 1e-4f) + 1) * Step);
            var last = At(ToEdge(center, next));
            geometry.AddQuad(At(center), At(ToEdge(center, angle)), last, last);
            angle = next;
        }
    }

    /// <summary>The point where a ray leaves the unit square. Angles are stretched with the square's room on each side.</summary>
    private static Vector2 ToEdge(Vector2 center, float quarters)
    {
        var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
        var room = new Vector2(sin > 0 ? 1 - center.X : center.X, cos > 0 ? 1 - center.Y : center.Y);
        return center + new Vector2(sin, cos) * room / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
    }

    private static Vector2 Corner(int origin) => (origin & 3) switch
    {
        0 => new Vector2(0, 0),
        1 => new Vector2(0, 1),
        2 => new Vector2(1, 1),
        _ => new Vector2(1, 0),
    };

    private static Vector2 Edge(int origin) => (origin & 3) switch
    {
        0 => new Vector2(0.5f, 0),
        1 => new Vector2(0, 0.5f),
        2 => new Vector2(0.5f, 1),
        _ => new Vector2(1, 0.5f),
    };

    /// <summary>The direction in which a whole turn starts: down, right, up, left.</summary>
    private static float Opposite(int origin) => (origin & 3) switch
    {
        0 => 2,
        1 => 1,
        2 => 0,
        _ => 3,
    };

    private static Rect Cut(Rect rect, int axis, float amount, bool fromEnd)
    {
        var (min, size) = (rect.Min, rect.Size);
        min[axis] += fromEnd ? size[axis] * (1 - amount) : 0;
        size[axis] *= amount;
        return new Rect(min, size);
    }

    private static Rect Between(Span<float> x, Span<float> y, int column, int row) =>
        new(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);

    private static void Divide(Rect place, Sprite sprite, int axis, Span<float> along, Span<float> texture)
    {
        var border = new Vector2(sprite.Border[axis], sprite.Border[axis + 2]);
        var (start, size, pixels) = (place.Min[axis], place.Size[axis], sprite.Rect.Size[axis]);
        var shrink = border.X + border.Y > size ? size / (border.X + border.Y) : 1;
        (along[0], along[1], along[2], along[3]) = (start, start + border.X * shrink, start + size - border.Y * shrink, start + size);
        var (from, length) = (sprite.TextureRect.Min[axis], sprite.TextureRect.Size[axis]);
        (texture[0], texture[1], texture[2], texture[3]) =
            (from, from + length * border.X / pixels, from + length * (1 - border.Y / pixels), from + length);
    }
}
