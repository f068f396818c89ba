namespace Engine;

/// <summary>Fills what no solid thing covers with the scene's sky and the far mountains before it.</summary>
internal static class Sky
{
    /// <summary>The panorama reaches from below the horizon up to this slope: height by distance.</summary>
    private const float Lowest = -0.03f;
    private const float Highest = 0.42f;

    private const int Columns = 16;
    private const int Rows = 8;

    private static readonly Material Material = new(Shader.FindBuiltIn("Sky"));
    private static readonly Texture Empty = new(1, 1);
    private static readonly TriangleBuffer Triangles = new();
    private static readonly FlatVertex[] Points = new FlatVertex[(Columns + 1) * (Rows + 1)];
    private static readonly uint[] Indices = Join();

    /// <summary>A grid before the camera: between its points the panorama lies nearly straight.</summary>
    public static void Draw(Camera camera, SceneSettings settings)
    {
        var distance = camera.FarClip * 0.999f;
        var eye = camera.Transform.Position;
        var ahead = camera.Transform.Forward;
        var yaw = MathF.Atan2(ahead.X, ahead.Z);
        for (var i = 0; i < Points.Length; i++)
        {
            var place = new Vector3(i % (Columns + 1) / (float)Columns, i / (Columns + 1) / (float)Rows, distance);
            Points[i].Position = camera.ViewportToWorldPoint(place);
            Points[i].Uv = FindInPanorama(Points[i].Position - eye, yaw);
        }
        if (Gpu.Use(Material, 0, settings.Panorama ? settings.Panorama : Empty))
        {
            Triangles.Fill(Points, Indices);
            Triangles.Draw(0, Indices.Length);
        }
    }

    /// <summary>Counted from the camera's own direction, so that no part of the picture crosses the end of a turn.</summary>
    private static Vector2 FindInPanorama(Vector3 direction, float yaw)
    {
        var turn = MathF.IEEERemainder(MathF.Atan2(direction.X, direction.Z) - yaw, MathF.Tau);
        var slope = direction.Y / MathF.Max(MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z), 1e-3f);
        return new Vector2((yaw + turn) / MathF.PI, (slope - Lowest) / (Highest - Lowest));
    }

    private static uint[] Join()
    {
        var indices = new List<uint>();
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                var a = (uint)(row * (Columns + 1) + column);
                indices.AddRange([a, a + Columns + 1, a + Columns + 2, a, a + Columns + 2, a + 1]);
            }
        }
        return [.. indices];
    }
}
