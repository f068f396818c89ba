namespace Engine;

/// <summary>
/// The shadows of scenery. The sun's view of what never moves is drawn once for the surroundings of the camera and
/// again only when the camera has gone far enough, the sun has turned or scenery came or went.
/// </summary>
internal static class SunShadow
{
    private const int Size = 2048;

    /// <summary>Metres from the middle of the shadowed square to its sides.</summary>
    private const float Reach = 50;

    /// <summary>Metres between the places where the square can lie.</summary>
    private const float Step = 20;

    /// <summary>Metres by which a surface may lie behind another and still count as lit by the sun: points of the map are coarse.</summary>
    private const float Tolerance = 0.12f;

    /// <summary>The shader level from which on surfaces look at the map.</summary>
    private const int LeastDetail = 250;

    private static readonly int MapId = Shader.PropertyToId("shadowMap");
    private static readonly int ToMapId = Shader.PropertyToId("worldToShadow");
    private static readonly Material Silhouette = new(Shader.FindBuiltIn("Shadow"));
    private static readonly DepthMap Map = new(Size);

    private static (int Session, int Scenery, Vector3 Middle, Quaternion Sun) drawn;

    /// <summary>Grows when scenery comes or goes.</summary>
    public static int SceneryVersion { get; set; }

    /// <summary>
    /// Follows the cameras that show the scene in the window. It may direct the drawing elsewhere: call it before
    /// a camera's target is set.
    /// </summary>
    public static void Refresh(Camera camera)
    {
        const int SceneLayer = 1;
        if (RenderQuality.MaximumShaderLevel < LeastDetail || camera.TargetTexture || camera.IsOrthographic || (camera.CullingMask & SceneLayer) == 0)
        {
            return;
        }
        var sun = Light.Sun;
        var rotation = sun ? sun.Transform.Rotation : Quaternion.Identity;
        var ahead = camera.Transform.Position + camera.Transform.Forward * (Reach / 2);
        var middle = new Vector3(MathF.Round(ahead.X / Step), MathF.Round(ahead.Y / Step), MathF.Round(ahead.Z / Step)) * Step;
        var wanted = (Gpu.Session, SceneryVersion, middle, rotation);
        if (drawn == wanted)
        {
            return;
        }
        drawn = wanted;
        Draw(middle, rotation, isLit: sun);
    }

    private static void Draw(Vector3 middle, Quaternion sun, bool isLit)
    {
        var view = Matrix4x4.CreateTranslation(-middle) * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(sun));
        var toMap = view * Matrix4x4.CreateScale(1 / Reach, 1 / Reach, 1 / (Reach * 2));
        Gpu.Globals.Set(ToMapId, toMap * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f - Tolerance / (Reach * 4)));
        Gpu.Globals.Set(MapId, Map);
        Gpu.SetTarget(Map.Frame, new Rect(0, 0, Size, Size));
        Gpu.Clear(null);
        if (!isLit)
        {
            return;
        }
        Gpu.SetView(toMap, middle);
        foreach (var renderer in Renderer.Shown)
        {
            if (renderer is MeshRenderer { IsStatic: true })
            {
                for (var part = 0; part < renderer.PartCount; part++)
                {
                    renderer.Draw(part, Silhouette, 0);
                }
            }
        }
    }
}
