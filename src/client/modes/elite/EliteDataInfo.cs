using GameData;
using Package;

namespace Game;

/// <summary>An elite of an arena, with its grades from the easiest on.</summary>
public sealed class EliteDataInfo(JingYingFuBenPeiZhi row)
{
    /// <summary>The text of its name; nothing else tells it from others.</summary>
    public int BossID { get; } = row.bossName;

    public int ArenaID { get; } = row.map;

    public int BossIconID { get; } = row.bossPic;

    /// <summary>The main task that opens it; 0 for none.</summary>
    public int TaskID { get; } = row.mission;

    /// <summary>One of its grades can be fought.</summary>
    public bool isOpen => eliteCopyInfoDic.Count > 0;

    public List<int> cfgIDList { get; } = [];

    /// <summary>Those that the server has opened, by their numbers.</summary>
    public Dictionary<int, EliteCopyInfo> eliteCopyInfoDic { get; } = [];
}
