/*
 * Turns an element of a model description into a Solid, by the kind of the element. Lists of
 * points are written as text, with spaces between points and commas between numbers; Split cuts
 * them up and Smooth may lay a soft curve through them before a builder of Solid, Eaves or Cloth
 * gets them. The detail that Read is given lowers both the sides around a shape and the steps
 * along its curve, so one description serves for fine and coarse meshes. Text that can't be used
 * ends in the exception that element.Wrong makes. ReadLine and ReadOutline hand out bare points to
 * other code and smooth nothing.
 */
using System.Globalization;
using System.Numerics;

namespace ContentBuilder;

/// <summary>The shapes that models are made of.</summary>
public static class ShapeReader
{
    /// <summary>
    /// Holds where an element gives no sides; cloth takes twice as many.
    /// </summary>
    private const int UsualSides = 10;

    /// <param name="element">The shape.</param>
    /// <param name="detail">Less than 1 makes fewer sides and steps of the same outline.</param>
    public static Solid Read(Element element, float detail = 1)
    {
        // Only ball, tube, lathe and loft use this count. Eaves read their sides without detail,
        // and cloth counts anew from its own usual number.
        var sides = CountSides(element, UsualSides, detail);
        switch (element.Kind)
        {
            case "ball":
                return Solid.Ball(element.Triple("size", Vector3.One), sides);
            case "box":
                return Solid.Box(element.Triple("size", Vector3.One), element.Pair("narrow", Vector2.One));
            case "tube":
                return ReadTube(element, sides, detail);
            case "lathe":
                var deep = element.Number("deep", 1);
                // The points are radius and height. Turning them gives a circle, which is then
                // stretched along z alone: with deep=0.5 a radius of 2 still reaches 2 across but
                // only 1 to the front.
                return Solid.Lathe(ReadCurve(element, 2, detail).ConvertAll(n => new Vector2(n[0], n[1])), sides, element.Words.Contains("facets")).Change(p => p with { Z = p.Z * deep });
            case "loft":
                return Solid.Loft(ReadRings(element, detail), sides);
            case "eaves":
                return Eaves.Build(ReadCurve(element, 3, detail).ConvertAll(n => new Vector3(n[0], n[1], n[2])), element.Whole("sides", 4), element.Number("swing", 0.2f));
            case "cloth":
                return ReadCloth(element, detail);
            case "plate":
                return Solid.Plate(Points2(element, "line"), element.Number("thick", 0.02f), element.Words.Contains("edge"));
            default:
                throw element.Wrong($"there is no shape '{element.Kind}'; there are ball, box, tube, lathe, loft, cloth, eaves, plate, group, part and node");
        }
    }

    /// <summary>
    /// Detail rounds up and never takes a shape below 5 sides, or below its own number if that is
    /// smaller: 12 sides at 0.5 become 6, while 4 stay 4 and a square post stays square. 64 is the
    /// upper limit.
    /// </summary>
    private static int CountSides(Element element, int usual, float detail) =>
        Math.Clamp((int)MathF.Ceiling(element.Whole("sides", usual) * detail), Math.Min(element.Whole("sides", usual), 5), 64);

    /// <summary>Two or more points.</summary>
    public static List<Vector2> ReadLine(Element element) => Points2(element, "line");

    /// <summary>Three or more corners.</summary>
    public static List<Vector2> ReadOutline(Element element) => Points2(element, "line") is { Count: > 2 } corners
        ? corners
        : throw element.Wrong("an outline has three or more corners");

    /// <summary>height,across,front,back: see <see cref="Ring"/>.</summary>
    private static List<Ring> ReadRings(Element element, float detail) => ReadCurve(element, 4, detail).ConvertAll(n => new Ring(n[0], n[1], n[2], n[3]));

    /// <summary>
    /// The points are counted before smoothing, so the builders get at least two, each with exactly
    /// the width asked for.
    /// </summary>
    private static List<float[]> ReadCurve(Element element, int width, float detail) =>
        Split(element, "line", width) is { Count: > 1 } points ? Smooth(element, points, detail) : throw element.Wrong("line takes two or more points");

    private static Solid ReadCloth(Element element, float detail)
    {
        // Folds are weighed against this number after detail has lowered it: 20 sides carry 8
        // folds (19.2) but not 9 (21.6), and at half detail 10 sides carry only 4.
        var sides = CountSides(element, UsualSides * 2, detail);
        var folds = element.Pair("folds", Vector2.Zero);
        // Written in degrees, passed on in radians; without an arc the cloth goes all the way
        // round.
        var arc = element.Pair("arc", new Vector2(0, 360)) * (MathF.PI / 180);
        return new Cloth(ReadRings(element, detail))
        {
            Sides = sides,
            Arc = (arc.X, arc.Y),
            Thickness = element.Number("thick", 0.012f),
            Folds = folds.X * 2.4f > sides ? Vector2.Zero : folds, // too few sides would make other folds of them
            TrimWidth = element.Has("trim") ? element.Number("wide", 0.025f) : 0,
        }.Sew();
    }

    /// <summary>A path of points, with one radius for each or one for all; a radius may be two: across and deep.</summary>
    private static Solid ReadTube(Element element, int sides, float detail)
    {
        var path = Split(element, "line", 3);
        var radii = element.Require("r").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => ReadRadius(element, part)).ToList();
        // A single radius is repeated for each point, so that the check below and the Zip need
        // only one case.
        if (radii.Count == 1)
        {
            radii = [.. Enumerable.Repeat(radii[0], path.Count)];
        }
        if (path.Count < 2 || radii.Count != path.Count)
        {
            throw element.Wrong($"a tube has two or more points in line and a radius for each, not {path.Count} and {radii.Count}");
        }
        // Each radius is joined to its point as a fourth and fifth number, so that both are
        // smoothed in the same steps and the lists stay equally long.
        var rings = Smooth(element, [.. path.Zip(radii, (p, r) => new[] { p[0], p[1], p[2], r.X, r.Y })], detail);
        // A soft curve can swing past its points: radii of 0.1, 0, 0, 0.1 give -0.0125 halfway
        // between the zeros. The lower limit is therefore set after smoothing. Detail below 1 also
        // saves a ring at each end of the tube.
        return Solid.Tube(rings.ConvertAll(n => new Vector3(n[0], n[1], n[2])), rings.ConvertAll(n => Vector2.Max(new Vector2(n[3], n[4]), new Vector2(0.0005f))), sides, detail < 1);
    }

    private static Vector2 ReadRadius(Element element, string text)
    {
        var parts = text.Split(',');
        // One number serves for both directions. The var pattern always matches, so only the count
        // of parts decides.
        return Number(element, parts[0]) is var across && parts.Length > 1 ? new Vector2(across, Number(element, parts[1])) : new Vector2(across);
    }

    private static List<Vector2> Points2(Element element, string name) =>
        Split(element, name, 2).ConvertAll(n => new Vector2(n[0], n[1])) is { Count: > 1 } points
            ? points
            : throw element.Wrong($"{name} takes two or more points, like \"0.1,0 0.2,0.5\"");

    /// <summary>fine=3 draws a soft curve through the points, with three steps from each to the next.</summary>
    private static List<float[]> Smooth(Element element, List<float[]> points, float detail)
    {
        // Rounded after detail, with halves going to the even number: fine=3 at 0.5 gives 2 steps,
        // and fine=5 at 0.5 gives 2 as well. At least one step is left, which means straight
        // lines.
        var steps = (int)MathF.Round(Math.Clamp(element.Whole("fine", 1) * detail, 1, 12));
        // Two points have nothing to bend towards, so more steps would only add points on a
        // straight line.
        if (steps == 1 || points.Count < 3)
        {
            return points;
        }
        var smooth = new List<float[]>();
        for (var i = 0; i < points.Count - 1; i++)
        {
            // The first and last spans lack a neighbour on one side; the end point itself stands
            // in for it.
            var (before, from, to, after) = (points[Math.Max(i - 1, 0)], points[i], points[i + 1], points[Math.Min(i + 2, points.Count - 1)]);
            for (var step = 0; step < steps; step++)
            {
                var t = step / (float)steps;
                // Each number is bent by itself, whatever it means. At t = 0 Bend returns from, so
                // the curve goes through the given points.
                smooth.Add([.. Enumerable.Range(0, from.Length).Select(n => Bend(before[n], from[n], to[n], after[n], t))]);
            }
        }
        // The spans stop short of their end, because the next one begins there; only the last
        // point is left to add. Four points with three steps make 3 × 3 + 1 = 10.
        smooth.Add(points[^1]);
        return smooth;
    }

    /// <summary>Between two of four numbers, so that a line through many has no corners.</summary>
    private static float Bend(float before, float from, float to, float after, float t) =>
        from + 0.5f * t * (to - before + t * (2 * before - 5 * from + 4 * to - after + t * (3 * (from - to) + after - before)));

    /// <summary>
    /// Extra spaces do no harm. Text without points gives an empty list, so the callers check the
    /// count themselves.
    /// </summary>
    private static List<float[]> Split(Element element, string name, int width) =>
        [.. element.Require(name).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(point =>
        {
            var numbers = Array.ConvertAll(point.Split(','), part => Number(element, part));
            return numbers.Length == width ? numbers : throw element.Wrong($"a point of {name} has {width} numbers with commas, not '{point}'");
        })];

    /// <summary>
    /// The invariant culture keeps the point as decimal sign on machines of any language; the comma
    /// is already taken as the separator within a point.
    /// </summary>
    private static float Number(Element element, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw element.Wrong($"'{text}' is no number");
}
