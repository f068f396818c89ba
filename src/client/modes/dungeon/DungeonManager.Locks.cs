using GameData;
using Package;

namespace Game;

/// <summary>Why a stage can't be entered yet.</summary>
public sealed partial class DungeonManager
{
    private const int FrontInstancesText = 505094;
    private const int LevelText = 510114;

    public (bool ISLock, string LockReason) CheckLock(int instanceID)
    {
        if (DataReader<ZhuXianPeiZhi>.Get(instanceID) is not { } stage)
        {
            return (true, "");
        }
        var fronts = stage.frontInstance.FindAll(front => front != 0 && front != instanceID && !IsMet(front, stage.linkTask));
        var isTooLow = EntityWorld.Instance.EntSelf is { } self && self.Lv < stage.minLv;
        var reason = isTooLow
            ? Words.Of(LevelText).Replace("{s1}", stage.minLv.ToString())
            : Words.Of(FrontInstancesText) + string.Join('\n', fronts.Select(Name).OfType<string>());
        return (isTooLow || fronts.Count > 0, reason.TrimEnd());
    }

    /// <summary>
    /// The first stage on the way to this one that isn't won yet: who has lost the very first fight goes back there. Of chapters
    /// that lie ahead nothing is known.
    /// </summary>
    public int GetFirstToWin(int instanceID)
    {
        var front = GameTables.Instance.Row<ZhuXianPeiZhi>(instanceID)?.frontInstance
            .Find(front => front != 0 && front != instanceID && NormalData.Count > 0 && GetDungeonInfo(front) is not { clearance: true }) ?? 0;
        return front == 0 ? instanceID : GetFirstToWin(front);
    }

    /// <summary>The main task that opens a stage has to be under way, too.</summary>
    private bool IsMet(int front, int linkTask) =>
        GetDungeonInfo(front) is { clearance: true } && (linkTask == 0 || MainTaskManager.Instance.CurTaskId == linkTask);

    /// <summary>The words for a chapter and a stage of it; none for what belongs to no chapter.</summary>
    private static string? Name(int stageID)
    {
        int text = (DungeonType.ENUM)(DataReader<FuBenJiChuPeiZhi>.Get(stageID)?.type ?? 0) switch
        {
            DungeonType.ENUM.Normal => 505095,
            DungeonType.ENUM.Elite => 505096,
            DungeonType.ENUM.Team => 505097,
            _ => 0,
        };
        return text == 0 || DataReader<ZhuXianPeiZhi>.Get(stageID) is not { } stage
            ? null
            : Words.Of(text, DataReader<ZhuXianZhangJiePeiZhi>.Get(stage.chapterId)?.chapterOrder, stage.instance);
    }
}
