using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Bodies for what people are kept off. They stand back from the outlines, which are made for the middle of a person: whoever
/// walks along an outline touches no wall.
/// </summary>
public static class Walls
{
    private const float PersonRadius = 0.4f;
    private const float Thickness = 0.2f;
    private const float Height = 6;

    /// <summary>One for a rectangle, else one for each side.</summary>
    public static IEnumerable<ObjectTemplate> Around(string name, Vector2[] hole)
    {
        if (hole is [var a, var b, var c, var d] && Vector2.Distance(a + c, b + d) < 0.01f && MathF.Abs(Vector2.Dot(b - a, c - b)) < 0.01f)
        {
            return [Make(name, (a + c) / 2, b - a, new Vector2(Inner((b - a).Length()), Inner((c - b).Length())))];
        }
        return Along(name, hole, PersonRadius);
    }

    /// <summary>Around the walkable land.</summary>
    /// <param name="level">metres: how high the land lies</param>
    public static IEnumerable<ObjectTemplate> Enclosing(string name, Vector2[] land, float level) => Along(name, land, -PersonRadius, level);

    /// <param name="inwards">metres from the outline to the face of the wall; the wall lies beyond</param>
    private static IEnumerable<ObjectTemplate> Along(string name, Vector2[] outline, float inwards, float level = 0)
    {
        var turn = outline.Select((corner, i) => Cross(corner, At(i + 1))).Sum() > 0 ? 1 : -1;
        for (var i = 0; i < outline.Length; i++)
        {
            var way = At(i + 1) - outline[i];
            var inside = Vector2.Normalize(new Vector2(-way.Y, way.X)) * turn;
            var (before, behind) = (Reach(i), Reach(i + 1));
            var middle = (outline[i] + At(i + 1)) / 2
                + inside * (inwards + MathF.Sign(inwards) * Thickness / 2)
                + Vector2.Normalize(way) * (behind - before) / 2;
            yield return Make($"{name} {i}", middle, way, new Vector2(MathF.Max(way.Length() + before + behind, Thickness / 2), Thickness), level);
        }

        Vector2 At(int corner) => outline[(corner + outline.Length) % outline.Length];

        // How far a wall goes past a corner: as far as the next one stands back there, or that much less where people turn round it.
        float Reach(int corner) => Cross(At(corner) - At(corner - 1), At(corner + 1) - At(corner)) * turn > 0 ? -inwards : inwards;
    }

    private static float Inner(float length) => MathF.Max(length - PersonRadius * 2, Thickness / 2);

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    private static ObjectTemplate Make(string name, Vector2 middle, Vector2 way, Vector2 size, float level = 0)
    {
        var transform = new TemplateComponent(nameof(Transform));
        transform.Set("position", Placement.Text(new Vector3(middle.X, level, middle.Y)));
        transform.Set("rotation", Placement.Text(new Vector3(0, -float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)), 0)));
        var collider = new TemplateComponent(nameof(BoxCollider));
        collider.Set("size", Placement.Text(new Vector3(size.X, Height, size.Y)));
        return new ObjectTemplate { Name = name, Components = { transform, collider } };
    }
}
