namespace Engine;

/// <summary>A component beside a camera that paints over what the camera has drawn.</summary>
public interface ICameraPainter
{
    void Paint(Camera camera);
}

/// <summary>Covers a whole picture: that of the camera that is drawing, or a texture.</summary>
public static class ScreenQuad
{
    private const float JustBeforeTheEye = -0.999f;

    private static readonly int SourceSizeId = Shader.PropertyToId("sourceSize");
    private static readonly TriangleBuffer Triangles = new();
    private static readonly Material Plain = new(Shader.FindBuiltIn("Copy"));

    private static readonly FlatVertex[] Corners =
    [
        Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0),
    ];

    /// <summary>With every pass of the material, one after another.</summary>
    public static void Draw(Material material) => Draw(material, null, -1);

    /// <summary>
    /// Draws one picture into another through a material, which sees it as "_MainTex" and its size as "sourceSize"
    /// (a pixel's width and height, then the pixels across and up).
    /// </summary>
    /// <param name="source">null leaves the material its own texture</param>
    /// <param name="destination">null is where the camera draws</param>
    /// <param name="pass">below 0: every pass, one after another</param>
    public static void Draw(Texture? source, RenderTexture? destination, Material material, int pass = -1)
    {
        Aim(destination);
        if (source is not null)
        {
            Gpu.Globals.Set(SourceSizeId, new Vector4(1f / source.Width, 1f / source.Height, source.Width, source.Height));
        }
        Draw(material, source, pass);
    }

    public static void Copy(Texture source, RenderTexture? destination) => Draw(source, destination, Plain);

    /// <summary>Empties a texture that meshes are drawn into next.</summary>
    public static void Clear(RenderTexture destination, Color color)
    {
        Aim(destination);
        Gpu.Clear(color, destination.HasDepth);
    }

    private static void Aim(RenderTexture? destination)
    {
        if (destination is not null)
        {
            Gpu.SetTarget(destination, new Rect(0, 0, destination.Width, destination.Height));
        }
        else if (Camera.Drawing is { } camera)
        {
            Gpu.SetTarget(camera.TargetTexture ? camera.TargetTexture : null, camera.PixelRect);
        }
    }

    private static void Draw(Material material, Texture? main, int only)
    {
        Gpu.SetView(Matrix4x4.Identity, Vector3.Zero);
        for (var pass = Math.Max(only, 0); pass < (only < 0 ? material.Shader?.Passes.Length ?? 0 : only + 1); pass++)
        {
            if (Gpu.Use(material, pass, main))
            {
                Gpu.SetObject(Matrix4x4.Identity);
                Triangles.FillQuads(Corners);
                Triangles.Draw(0, 6);
            }
        }
    }

    private static FlatVertex Corner(int x, int y) => new(new Vector3(x * 2 - 1, y * 2 - 1, JustBeforeTheEye), new Vector2(x, y), uint.MaxValue);
}
