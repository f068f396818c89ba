using Package;

namespace Game;

/// <summary>How a boss of the book is.</summary>
public sealed class BossItemInfo(int id)
{
    public readonly int bossId = id;

    /// <summary>How many of them live.</summary>
    public int survivalBossCount;

    /// <summary>When the next one comes, in the server's seconds.</summary>
    public int nextRefreshSec;

    /// <summary>The player follows it.</summary>
    public bool trackFlag;

    /// <summary>Where to look for it, in centimetres.</summary>
    public List<Pos> pos = [];

    public void UpdateInfo(BossLabelInfo info)
    {
        (survivalBossCount, nextRefreshSec, trackFlag) = (info.survivalBossNum, info.nextRemainTimeSec, info.traceFlag);
        pos = [.. info.pos];
    }

    public void ClearInfo()
    {
        (survivalBossCount, nextRefreshSec, trackFlag) = (0, 0, false);
        pos.Clear();
    }
}
