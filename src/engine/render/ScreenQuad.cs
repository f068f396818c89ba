namespace Engine;

/// <summary>A component beside a camera that paints over what the camera has drawn.</summary>
public interface ICameraPainter
{
    void Paint(Camera camera);
}

/// <summary>Covers the picture of the camera that is drawing.</summary>
public static class ScreenQuad
{
    private const float JustBeforeTheEye = -0.999f;

    private static readonly TriangleBuffer Triangles = new();

    private static readonly FlatVertex[] Corners =
    [
        Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0),
    ];

    /// <summary>With every pass of the material, one after another.</summary>
    public static void Draw(Material material)
    {
        Gpu.SetView(Matrix4x4.Identity, Vector3.Zero);
        for (var pass = 0; pass < (material.Shader?.Passes.Length ?? 0); pass++)
        {
            if (Gpu.Use(material, pass))
            {
                Gpu.SetObject(Matrix4x4.Identity);
                Triangles.FillQuads(Corners);
                Triangles.Draw(0, 6);
            }
        }
    }

    private static FlatVertex Corner(int x, int y) => new(new Vector3(x * 2 - 1, y * 2 - 1, JustBeforeTheEye), new Vector2(x, y), uint.MaxValue);
}
