/*
 * Dresses target in parts taken from source and lets a row of buttons for each part swap its mesh
 * and material. Start sorts the source's renderers by part and variant, makes one renderer for
 * each part under target, and puts on variant 1. From then on ChangeMesh copies a variant into
 * that renderer and records it in current, which ChangeMaterial needs to know whose materials to
 * choose from.
 */
namespace Game;

/// <summary>Exchanges the parts of a figure. Its source has every variant, named by the part and a number: hair-1.</summary>
public class TestChar : GuiPanel
{
    private const int typeWidth = 150;
    private const int buttonWidth = 20;
    private const int RowHeight = 30;

    private static readonly string[] Parts = ["hair", "pants", "shoes", "top"];

    public Transform source;
    public Transform target;

    private readonly Dictionary<string, Dictionary<string, SkinnedMeshRenderer>> data = [];
    private readonly Dictionary<string, SkinnedMeshRenderer> targetSmr = [];
    private readonly Dictionary<string, string> current = [];

    protected override void Start()
    {
        if (!source || !target)
        {
            Log.Warning("TestChar needs a source and a target");
            return;
        }
        foreach (var renderer in source.GetComponentsInChildren<SkinnedMeshRenderer>(true))
        {
            // Exactly two pieces are needed: "hair-1" is taken, "hair" and "hair-1-b" are passed
            // over.
            if (renderer.Name.Split('-') is not [var part, var variant])
            {
                continue;
            }
            if (!data.ContainsKey(part))
            {
                data[part] = [];
                var place = new SceneObject(part);
                place.Transform.SetParent(target, false);
                targetSmr[part] = place.AddComponent<SkinnedMeshRenderer>();
            }
            // If two renderers share a part and a variant, the later one replaces the earlier.
            data[part][variant] = renderer;
        }
        foreach (var part in data.Keys)
        {
            ChangeMesh(part, "1");
        }
    }

    protected override void OnGUI()
    {
        for (var row = 0; row < Parts.Length; row++)
        {
            var part = Parts[row];
            // Both local functions move x on, so the order of the calls is the layout: two buttons
            // of 24 each, two names of 154 each, then the material buttons from x = 356.
            float x = 0;
            Choose(["1", "2"], choice => ChangeMesh(part, choice));
            Name($"change {part} mesh");
            Name($"change {part} materials");
            Choose(["1", "2", "3"], choice => ChangeMaterial(part, choice));

            void Choose(string[] choices, Action<string> choose)
            {
                foreach (var choice in choices)
                {
                    if (Button(new Rect(x, row * RowHeight, buttonWidth, RowHeight - 4), choice))
                    {
                        choose(choice);
                    }
                    x += buttonWidth + 4;
                }
            }

            void Name(string words)
            {
                Box(new Rect(x, row * RowHeight, typeWidth, RowHeight - 4), words);
                x += typeWidth + 4;
            }
        }
    }

    /// <summary>The bones are found by their names below the figure.</summary>
    private void ChangeMesh(string part, string variant)
    {
        // An unknown part or variant leaves everything as it was, current included.
        if (data.GetValueOrDefault(part)?.GetValueOrDefault(variant) is not { } chosen)
        {
            return;
        }
        current[part] = variant;
        var shown = targetSmr[part];
        (shown.Root, shown.Mesh, shown.Skeleton) = (target, chosen.Mesh, chosen.Skeleton);
        // Just the first material is worn, and none if the variant has none; a change of mesh
        // therefore drops an earlier choice of material.
        shown.SharedMaterials = chosen.SharedMaterials[..Math.Min(1, chosen.SharedMaterials.Length)];
    }

    private void ChangeMaterial(string part, string number)
    {
        // Numbers count from 1: with two materials "2" takes all[1] and "3" does nothing. The
        // lookup in data can't miss, because ChangeMesh sets current only for a variant it has
        // found.
        if (current.TryGetValue(part, out var variant) && data[part][variant].SharedMaterials is var all && int.Parse(number) <= all.Length)
        {
            targetSmr[part].SharedMaterials = [all[int.Parse(number) - 1]];
        }
    }
}
