namespace Engine;

/// <summary>Names of the 32 layers. The game gives them; layer 0 is "Default".</summary>
public static class Layers
{
    /// <summary>The mask that draws everything.</summary>
    public const int All = -1;

    private static readonly string[] Names = CreateNames();

    public static void SetName(int layer, string name) => Names[layer] = name;

    /// <summary>Empty for a layer without a name.</summary>
    public static string GetName(int layer) => layer is >= 0 and < 32 ? Names[layer] : "";

    /// <summary>-1 when no layer has this name.</summary>
    public static int Find(string name) => string.IsNullOrEmpty(name) ? -1 : Array.IndexOf(Names, name);

    /// <summary>A bit for every named layer; unknown names add none.</summary>
    public static int GetMask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
        {
            var layer = Find(name);
            mask |= layer < 0 ? 0 : 1 << layer;
        }
        return mask;
    }

    private static string[] CreateNames()
    {
        var names = new string[32];
        Array.Fill(names, "");
        names[0] = "Default";
        return names;
    }
}
