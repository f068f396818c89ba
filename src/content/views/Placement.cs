using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Where an element lies in the one around it:
/// at=topright:20,10 hangs it at a corner, an edge or the center, 20 and 10 inwards;
/// dock=top:60 lays it along an edge, 60 thick; fill covers everything, fill=10 less a margin (left,top,right,bottom).
/// </summary>
public static class Placement
{
    private static readonly Dictionary<string, Vector2> Points = new()
    {
        ["topleft"] = new(0, 1),
        ["top"] = new(0.5f, 1),
        ["topright"] = new(1, 1),
        ["left"] = new(0, 0.5f),
        ["center"] = new(0.5f, 0.5f),
        ["right"] = new(1, 0.5f),
        ["bottomleft"] = new(0, 0),
        ["bottom"] = new(0.5f, 0),
        ["bottomright"] = new(1, 0),
    };

    public static TemplateComponent Read(Element element, Vector2 usualSize, bool fillsUsually = false)
    {
        var rect = new TemplateComponent(nameof(RectTransform));
        if (element.Is("fill") || element.Has("fill") || (fillsUsually && !element.Has("size")))
        {
            Fill(rect, element.Has("fill") ? element.Numbers("fill", 4, true) : [0, 0, 0, 0], element.Pair("pivot", new Vector2(0.5f)));
        }
        else if (element.TryGet("dock", out var dock))
        {
            Dock(rect, dock, element);
        }
        else
        {
            Hang(rect, element.Get("at", "center"), element.Pair("size", usualSize), element);
        }
        if (element.Has("scale"))
        {
            rect.Set("scale", Text(element.Triple("scale", Vector3.One)));
        }
        if (element.Has("turn"))
        {
            rect.Set("rotation", Text(new Vector3(0, 0, element.Number("turn", 0))));
        }
        return rect;
    }

    public static string Text(float value) => value.ToString("0.####", CultureInfo.InvariantCulture);

    public static string Text(Vector2 value) => $"{Text(value.X)},{Text(value.Y)}";

    public static string Text(Vector3 value) => $"{Text(value.X)},{Text(value.Y)},{Text(value.Z)}";

    public static string Text(Vector4 value) => string.Create(CultureInfo.InvariantCulture, $"{value.X},{value.Y},{value.Z},{value.W}");

    private static void Hang(TemplateComponent rect, string at, Vector2 size, Element element)
    {
        var colon = at.IndexOf(':');
        var name = colon < 0 ? at : at[..colon];
        if (!Points.TryGetValue(name, out var point))
        {
            throw element.Wrong($"at is one of {string.Join(", ", Points.Keys)}, perhaps with :x,y behind it, not '{at}'");
        }
        var pivot = element.Pair("pivot", point);
        var offset = colon < 0 ? Vector2.Zero : Offset(at[(colon + 1)..], element);
        var inwards = new Vector2(point.X > 0.5f ? -1 : 1, point.Y > 0.5f ? -1 : 1);
        Set(rect, point, point, pivot, offset * inwards, size);
    }

    private static void Fill(TemplateComponent rect, float[] margin, Vector2 pivot)
    {
        var size = new Vector2(-margin[0] - margin[2], -margin[1] - margin[3]);
        Set(rect, Vector2.Zero, Vector2.One, pivot, new Vector2(margin[0], margin[3]) + size * pivot, size);
    }

    private static void Dock(TemplateComponent rect, string dock, Element element)
    {
        var parts = dock.Split(':');
        if (parts.Length != 2 || parts[0] is not ("top" or "bottom" or "left" or "right")
            || !float.TryParse(parts[1], NumberStyles.Float, CultureInfo.InvariantCulture, out var thickness))
        {
            throw element.Wrong($"dock is top, bottom, left or right with a thickness, like top:60, not '{dock}'");
        }
        var margin = element.Number("margin", 0);
        var point = Points[parts[0]];
        var isAcross = parts[0] is "top" or "bottom";
        var (min, max) = isAcross ? (new Vector2(0, point.Y), new Vector2(1, point.Y)) : (new Vector2(point.X, 0), new Vector2(point.X, 1));
        var size = isAcross ? new Vector2(-2 * margin, thickness) : new Vector2(thickness, -2 * margin);
        Set(rect, min, max, element.Pair("pivot", point), Vector2.Zero, size);
    }

    private static Vector2 Offset(string text, Element element)
    {
        var parts = text.Split(',');
        return parts.Length == 2
            && float.TryParse(parts[0], NumberStyles.Float, CultureInfo.InvariantCulture, out var x)
            && float.TryParse(parts[1], NumberStyles.Float, CultureInfo.InvariantCulture, out var y)
            ? new Vector2(x, y)
            : throw element.Wrong($"behind the colon of at stand two numbers, like 20,10, not '{text}'");
    }

    private static void Set(TemplateComponent rect, Vector2 min, Vector2 max, Vector2 pivot, Vector2 position, Vector2 size)
    {
        rect.Set("anchorMin", Text(min));
        rect.Set("anchorMax", Text(max));
        rect.Set("pivot", Text(pivot));
        rect.Set("anchoredPosition", Text(position));
        rect.Set("sizeDelta", Text(size));
    }
}
