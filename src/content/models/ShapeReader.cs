using System.Globalization;
using System.Numerics;

namespace ContentBuilder;

/// <summary>The shapes that models are made of.</summary>
public static class ShapeReader
{
    private const int UsualSides = 10;

    public static Solid Read(Element element)
    {
        var sides = Math.Clamp(element.Whole("sides", UsualSides), 3, 64);
        switch (element.Kind)
        {
            case "ball":
                return Solid.Ball(element.Triple("size", Vector3.One), sides);
            case "box":
                return Solid.Box(element.Triple("size", Vector3.One), element.Pair("narrow", Vector2.One));
            case "tube":
                return ReadTube(element, sides);
            case "lathe":
                var deep = element.Number("deep", 1);
                return Solid.Lathe(Points2(element, "line"), sides, element.Words.Contains("facets")).Change(p => p with { Z = p.Z * deep });
            case "plate":
                return Solid.Plate(Points2(element, "line"), element.Number("thick", 0.02f), element.Words.Contains("edge"));
            default:
                throw element.Wrong($"there is no shape '{element.Kind}'; there are ball, box, tube, lathe, plate, group, part and node");
        }
    }

    /// <summary>Two or more points.</summary>
    public static List<Vector2> ReadLine(Element element) => Points2(element, "line");

    /// <summary>Three or more corners.</summary>
    public static List<Vector2> ReadOutline(Element element) => Points2(element, "line") is { Count: > 2 } corners
        ? corners
        : throw element.Wrong("an outline has three or more corners");

    /// <summary>A path of points, with one radius for each or one for all; a radius may be two: across and deep.</summary>
    private static Solid ReadTube(Element element, int sides)
    {
        var path = Split(element, "line", 3).Select(n => new Vector3(n[0], n[1], n[2])).ToList();
        var radii = element.Require("r").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => ReadRadius(element, part)).ToList();
        if (radii.Count == 1)
        {
            radii = [.. Enumerable.Repeat(radii[0], path.Count)];
        }
        return path.Count < 2 || radii.Count != path.Count
            ? throw element.Wrong($"a tube has two or more points in line and a radius for each, not {path.Count} and {radii.Count}")
            : Solid.Tube(path, radii, sides);
    }

    private static Vector2 ReadRadius(Element element, string text)
    {
        var parts = text.Split(',');
        return Number(element, parts[0]) is var across && parts.Length > 1 ? new Vector2(across, Number(element, parts[1])) : new Vector2(across);
    }

    private static List<Vector2> Points2(Element element, string name) =>
        Split(element, name, 2).ConvertAll(n => new Vector2(n[0], n[1])) is { Count: > 1 } points
            ? points
            : throw element.Wrong($"{name} takes two or more points, like \"0.1,0 0.2,0.5\"");

    private static List<float[]> Split(Element element, string name, int width) =>
        [.. element.Require(name).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(point =>
        {
            var numbers = Array.ConvertAll(point.Split(','), part => Number(element, part));
            return numbers.Length == width ? numbers : throw element.Wrong($"a point of {name} has {width} numbers with commas, not '{point}'");
        })];

    private static float Number(Element element, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw element.Wrong($"'{text}' is no number");
}
