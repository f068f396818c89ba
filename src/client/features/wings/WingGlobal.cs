using GameData;

namespace Game;

/// <summary>What others ask of the player's wings.</summary>
public static class WingGlobal
{
    public static bool IsWingWearAndNoHidden(int wingId) => WingManager.IsWorn(wingId) && !EntityWorld.Instance.EntSelf!.Decorations.wingHidden;

    /// <summary>The power that all of them give together, worn or not.</summary>
    public static long GetCurrentWingFightingValue() => WingManager.Instance.Owned
        .Select(static wing => GameTables.Instance.Row<Attrs>(WingManager.GetWingLvInfo(wing.cfgId, wing.lv)?.templateId ?? 0))
        .Sum(static row => row is null ? 0 : EquipGlobal.CalculateFightingByIDAndValue(row.attrs, row.values));
}
