using GameData;

namespace Game;

/// <summary>The player's wings.</summary>
public partial class WingManager
{
    /// <summary>The wing that grows, and with it its model; the collected ones stay as they are.</summary>
    private const int SystemWing = 1;

    /// <summary>The model that a role wears; 0 without wings.</summary>
    public static int GetWingModel(int wingId, int wingLv) => wingId switch
    {
        0 => 0,
        SystemWing => DataReader<wingLv>.DataList?.Find(row => row.id == wingId && row.lv == wingLv)?.model ?? 0,
        _ => DataReader<wings>.Get(wingId)?.model ?? 0,
    };
}
