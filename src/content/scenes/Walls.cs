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
    public static IEnumerable<ObjectTemplate> Enclosing(string name, Vector2[] land) => Along(name, land, -PersonRadius);

    /// <param name="inwards">metres from the outline to the face of the wall; the wall lies beyond</param>
    private static IEnumerable<ObjectTemplate> Along(string name, Vector2[] outline, float inwards)
    {
        var turn = outline.Select((corner, i) => Cross(corner, outline[(i + 1) % outline.Length])).Sum() > 0 ? 1 : -1;
        for (var i = 0; i < outline.Length; i++)
        {
            var (from, to) = (outline[i], outline[(i + 1) % outline.Length]);
            var way = to - from;
            var inside = Vector2.Normalize(new Vector2(-way.Y, way.X)) * turn;
            var middle = (from + to) / 2 + inside * (inwards + MathF.Sign(inwards) * Thickness / 2);
            yield return Make($"{name} {i}", middle, way, new Vector2(inwards > 0 ? Inner(way.Length()) : way.Length() - inwards * 2, Thickness));
        }
    }

    private static float Inner(float length) => MathF.Max(length - PersonRadius * 2, Thickness / 2);

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    private static ObjectTemplate Make(string name, Vector2 middle, Vector2 way, Vector2 size)
    {
        var transform = new TemplateComponent(nameof(Transform));
        transform.Set("position", Placement.Text(new Vector3(middle.X, 0, middle.Y)));
        transform.Set("rotation", Placement.Text(new Vector3(0, -float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)), 0)));
        var collider = new TemplateComponent(nameof(BoxCollider));
        collider.Set("size", Placement.Text(new Vector3(size.X, Height, size.Y)));
        return new ObjectTemplate { Name = name, Components = { transform, collider } };
    }
}
