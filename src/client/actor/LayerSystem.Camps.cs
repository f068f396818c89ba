using GameData;

namespace Game;

public static partial class LayerSystem
{
    /// <summary>-1 for a camp without a group.</summary>
    public static int GetLayerCampGroup(int camp) => GameTables.Instance.Row<ZhenYingZu>(camp)?.Group ?? -1;

    /// <summary>The layer of a fighting actor, which says whom it bumps into.</summary>
    public static string GetGameObjectLayerName(int camp, int entityType, int state)
    {
        var group = GetLayerCampGroup(camp);
        var key = state + entityType * 10 + group * 100;
        return group >= 0 && GameTables.Instance.Row<ShiTiPengZhuangBiao>(key)?.layer is >= 1 and <= 9 and var layer
            ? ActorLayers[layer - 1]
            : Layers.Default;
    }
}
