namespace Engine;

/// <summary>
/// Keeps somebody in sight wherever he stands: what is between him and the camera opens around him. The ground and the lowest
/// part of what stands on it stay whole, so that nothing floats.
/// </summary>
public static class SeeThrough
{
    /// <summary>For fragment shaders of scenery; they pass how high in the world a point lies.</summary>
    internal const string Declarations = """
        #define OPENS
        uniform vec4 opening;
        uniform float openingFloor;
        void open(float height)
        {
            if (opening.w > 0.0 && gl_FragCoord.w * opening.z > 1.0 && height > openingFloor)
            {
                vec2 off = (gl_FragCoord.xy - opening.xy) / (gl_FragCoord.w * opening.w);
                if (dot(off, off) < 0.7 + 0.4 * fract(dot(floor(gl_FragCoord.xy), vec2(0.5, 0.25))))
                {
                    discard;
                }
            }
        }

        """;

    /// <summary>Metres around the line from the camera.</summary>
    public const float Radius = 1.8f;

    /// <summary>Metres: the middle of a body, and what stays of the things before it.</summary>
    private const float Middle = 1;
    private const float Base = 0.35f;

    /// <summary>What stands closer to him than this is no cover but his company.</summary>
    private const float Nearest = 0.3f;

    private static readonly int OpeningId = Shader.PropertyToId("opening");
    private static readonly int FloorId = Shader.PropertyToId("openingFloor");

    /// <summary>Whom leaves don't hide; none leaves everything whole.</summary>
    public static Transform? Target { get; set; }

    /// <summary>Walls open too. They cost more then, so it is for when there are some.</summary>
    public static bool OpensWalls { get; set; }

    internal static void Prepare(Camera camera)
    {
        if (Target is not { } target || !target || camera.IsOrthographic)
        {
            Gpu.Globals.Set(OpeningId, Vector4.Zero);
            return;
        }
        var place = camera.WorldToScreenPoint(target.Position + Vector3.UnitY * Middle);
        var size = Radius * camera.PixelRect.Height / 2 / MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2);
        Gpu.Globals.Set(OpeningId, new Vector4(place.X, place.Y, place.Z - Nearest, place.Z > Nearest ? size : 0));
        Gpu.Globals.Set(FloorId, new Vector4(target.Position.Y + Base, 0, 0, 0));
    }
}
