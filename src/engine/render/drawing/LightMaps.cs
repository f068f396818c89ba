namespace Engine;

/// <summary>
/// Light that was reckoned when the scene was built: soft shade where things stand close together, and the glow of lamps. A map
/// lies over the land like a cloth, and what rises above the ground feels it less and less. Half grey changes nothing.
/// </summary>
public static class LightMaps
{
    private static readonly int MapId = Shader.PropertyToId("lightMap");
    private static readonly int AreaId = Shader.PropertyToId("lightArea");
    private static readonly Texture Neutral = new(1, 1, [128, 128, 128, 255]) { Name = "Neutral" };

    /// <summary>Those of the running scene; renderers name theirs by its place here.</summary>
    public static IReadOnlyList<Texture> Current { get; set; } = [];

    /// <param name="index">-1 for things that have none</param>
    /// <param name="area">from x and z in the world to the map: two factors, then what is added</param>
    internal static void Use(int index, Vector4 area)
    {
        var map = index >= 0 && index < Current.Count && Current[index] ? Current[index] : Neutral;
        Gpu.Globals.Set(MapId, map);
        if (map != Neutral)
        {
            Gpu.Globals.Set(AreaId, area);
        }
    }
}
