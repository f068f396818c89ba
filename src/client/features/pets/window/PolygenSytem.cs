/*
 * Draws a hexagonal radar chart from six ratings. SetValues stores them and marks the geometry as
 * outdated; Build then lays down plate, web, area and rim, back to front. Fill and Draw get each
 * corner from Corner, and a share function tells them how far out it lies.
 */
namespace Game;

/// <summary>What a pet is good at: a corner for each of six ratings, the further out the better.</summary>
public class PolygenSytem : Graphic
{
    public const int Axes = 6;

    private const float Line = 1.5f;

    private static readonly Color Area = Color.FromBytes(255, 205, 96, 120);
    private static readonly Color Rim = Color.FromBytes(255, 222, 140);
    private static readonly Color Plate = Color.FromBytes(10, 18, 44, 150);
    private static readonly Color Web = Color.FromBytes(150, 170, 215, 90);

    private readonly float[] values = new float[Axes];

    /// <param name="ratings">0 to 1, clockwise from the top left</param>
    public void SetValues(IReadOnlyList<float> ratings)
    {
        // Copies the ratings, so later changes to the list need another call. Fewer than six
        // throw; more are ignored.
        for (var i = 0; i < Axes; i++)
        {
            values[i] = Math.Clamp(ratings[i], 0, 1);
        }
        MarkGeometry();
    }

    protected override void Build(Geometry geometry)
    {
        Fill(geometry, static (_, _) => 1, Plate);
        foreach (var share in new[] { 0.5f, 1 })
        {
            Draw(geometry, (_, _) => share, Web);
        }
        Fill(geometry, static (radar, axis) => radar.values[axis], Area);
        Draw(geometry, static (radar, axis) => radar.values[axis], Rim);
    }

    private void Fill(Geometry geometry, Func<PolygenSytem, int, float> share, Color color)
    {
        var center = RectTransform.Rect.Center;
        for (var axis = 0; axis < Axes; axis++)
        {
            // The centre is given twice, which turns the quad into a triangle; six of them fill
            // the shape.
            geometry.AddQuad(center, Corner(axis, share), Corner((axis + 1) % Axes, share), center, color);
        }
    }

    private void Draw(Geometry geometry, Func<PolygenSytem, int, float> share, Color color)
    {
        for (var axis = 0; axis < Axes; axis++)
        {
            var (from, to) = (Corner(axis, share), Corner((axis + 1) % Axes, share));
            var along = to - from;
            // Half the line's width to either side, at right angles to the edge. Two ratings of 0
            // put both corners on the centre, and normalizing that zero vector would give NaN.
            var aside = along.LengthSquared() > 0 ? Vector2.Normalize(new Vector2(-along.Y, along.X)) * Line / 2 : Vector2.Zero;
            geometry.AddQuad(from - aside, from + aside, to + aside, to - aside, color);
        }
    }

    private Vector2 Corner(int axis, Func<PolygenSytem, int, float> share)
    {
        var rect = RectTransform.Rect;
        // Axis 0 lies at 120 degrees, and each next one 60 degrees further clockwise. In a rect of
        // 200 by 160 the radius is 80, so a rating of 0.5 on axis 0 lands at about (-20, 34.6)
        // from the centre.
        var (sin, cos) = MathF.SinCos(MathF.PI * (2 - axis) / 3);
        return rect.Center + new Vector2(cos, sin) * MathF.Min(rect.Width, rect.Height) / 2 * share(this, axis);
    }
}
