/*
 * Builds the template tree of a rain: a node for the sky with the manager on it, below it a root,
 * and below that the showers in a square grid. Make goes through the grid once, and each patch
 * gets its renderer, shower and timer from the small makers. The manager finds the timers by path,
 * so its list is set after the loop has gathered the names.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// The rain of a scene: showers side by side over a square of land, which come and go by themselves:
/// rain size=48 patches=3 drops=300, with "falls" from the beginning on.
/// </summary>
public static class RainWriter
{
    public static ObjectTemplate Make(Element rain, string material)
    {
        var (size, patches) = (rain.Number("size", 48), rain.Whole("patches", 3));
        var sky = NewNode("Rain", rain.Triple("at", Vector3.Zero));
        var manager = new TemplateComponent("RainEffectManager");
        manager.Set("bRainEnable", rain.Is("falls") ? "true" : "false");
        manager.Set("minRainCloseTime", "3");
        manager.Set("maxRainCloseTime", "10");
        sky.Components.Add(manager);
        var root = NewNode("Root", Vector3.Zero);
        sky.Children.Add(root);
        var names = new List<string>();
        for (var i = 0; i < patches * patches; i++)
        {
            // The middle of the patch, in a grid centred on the node. With size 48 and 3 patches a
            // side, patch 5 is in column 2 and row 1: (2.5, 1.5) * 16 - 24 gives (16, 0).
            var place = new Vector2(i % patches + 0.5f, i / patches + 0.5f) * (size / patches) - new Vector2(size / 2);
            var patch = NewNode($"Shower{i}", new Vector3(place.X, 0, place.Y));
            patch.Components.AddRange([MakeRenderer(material), MakeShower(size / patches, rain.Whole("drops", 300)), MakeTimer(i)]);
            names.Add($"{root.Name}/{patch.Name}");
            root.Children.Add(patch);
        }
        // Paths from the sky node down, such as Root/Shower0;Root/Shower1. Renaming the root or a
        // patch changes them too, as they are joined from the nodes' own names.
        manager.Set("listRainTimer", string.Join(';', names));
        return sky;
    }

    private static ObjectTemplate NewNode(string name, Vector3 place)
    {
        var node = new ObjectTemplate { Name = name };
        var transform = new TemplateComponent(nameof(Transform));
        transform.Set("position", Placement.Text(place));
        node.Components.Add(transform);
        return node;
    }

    private static TemplateComponent MakeRenderer(string material)
    {
        var renderer = new TemplateComponent(nameof(MeshRenderer));
        renderer.Set("materials", material);
        return renderer;
    }

    /// <summary>They don't all end at once: seconds of the first shower.</summary>
    private static TemplateComponent MakeTimer(int number)
    {
        var timer = new TemplateComponent("RainTimer");
        // The product is taken before the remainder, so the times lie between 8 and 30: patches 0
        // to 4 get 8, 15, 22, 29 and 13.
        timer.Set("circle1", Placement.Text(8 + number * 7 % 23));
        return timer;
    }

    private static TemplateComponent MakeShower(float size, int drops)
    {
        var shower = new TemplateComponent(nameof(Shower));
        shower.Set("size", Placement.Text(size));
        shower.Set("count", drops.ToString(CultureInfo.InvariantCulture));
        return shower;
    }
}
