namespace Game;

public enum GraghShape
{
    None = 0,

    /// <summary>With 360° a circle.</summary>
    Sector = 1,

    /// <summary>Reaches forwards from its base point.</summary>
    Rect = 2,
}

/// <summary>An area on the ground, in metres. Heights don't count.</summary>
public class GraghMessage
{
    /// <summary>Degrees.</summary>
    private const float ArcStep = 15;

    private readonly Vector3 forward;

    public GraghMessage(XPoint fixBasePoint, GraghShape graghShape, float range, float angle, float width, float height)
    {
        (this.fixBasePoint, this.graghShape) = (fixBasePoint, graghShape);
        (this.range, this.angle, this.width, this.height) = (range, angle, width, height);
        forward = Vector3.Transform(Vector3.UnitZ, fixBasePoint.rotation);
    }

    public XPoint fixBasePoint { get; }

    public GraghShape graghShape { get; }

    /// <summary>Of a sector.</summary>
    public float range { get; }

    /// <summary>From edge to edge of a sector, in degrees.</summary>
    public float angle { get; }

    public float width { get; }

    public float height { get; }

    public bool IsCircle => graghShape == GraghShape.Sector && range > 0 && angle == 360;

    public Vector3 Center => graghShape == GraghShape.Rect ? fixBasePoint.position + forward * height / 2 : fixBasePoint.position;

    /// <summary>The area that a table describes: 1, radius, angle or 2, width, length, in centimetres. Null for anything else.</summary>
    public static GraghMessage? Of(XPoint point, IReadOnlyList<int> area) => area switch
    {
        [1 or -1, var radius, var angle, ..] => new GraghMessage(point, GraghShape.Sector, radius * 0.01f, angle, 0, 0),
        [2 or -2, var width, var length, ..] => new GraghMessage(point, GraghShape.Rect, 0, 0, width * 0.01f, length * 0.01f),
        _ => null,
    };

    /// <param name="hitRange">how far the body at that position reaches</param>
    public bool InArea(Vector3 position, float hitRange)
    {
        var ahead = Vector3.Normalize(Flat(forward));
        var way = Flat(position - Center);
        return graghShape switch
        {
            GraghShape.Sector => way.Length() <= range + hitRange && (IsCircle || way == Vector3.Zero || Rotations.Angle(ahead, way) <= angle * 0.5f),
            GraghShape.Rect => MathF.Abs(Vector3.Dot(way, ahead)) < height * 0.5f + hitRange
                && MathF.Abs(Vector3.Dot(way, new Vector3(ahead.Z, 0, -ahead.X))) <= width * 0.5f + hitRange,
            _ => false,
        };
    }

    /// <summary>For developers.</summary>
    public void DrawShape(Color color)
    {
        if (!DebugLines.IsOn)
        {
            return;
        }
        var corners = GetOutline();
        for (var i = 0; i < corners.Length; i++)
        {
            DebugLines.Draw(corners[i], corners[(i + 1) % corners.Length], color);
        }
    }

    /// <summary>Corners in turn; arcs have one every few degrees.</summary>
    public Vector3[] GetOutline()
    {
        var start = fixBasePoint.position;
        if (graghShape == GraghShape.Rect)
        {
            var side = Toward(90) * width / 2;
            return [start - side, start + forward * height - side, start + forward * height + side, start + side];
        }
        var steps = Math.Max(1, (int)MathF.Ceiling(angle / ArcStep));
        var arc = Enumerable.Range(0, IsCircle ? steps : steps + 1).Select(i => start + Toward(angle * i / steps - angle / 2) * range);
        return IsCircle ? [.. arc] : [start, .. arc];
    }

    private Vector3 Toward(float degrees) => Vector3.Transform(forward, Rotations.AxisAngle(Vector3.UnitY, degrees));

    private static Vector3 Flat(Vector3 way) => way with { Y = 0 };
}
