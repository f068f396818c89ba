using GameData;
using Package;

namespace Game;

/// <summary>
/// How far the role has climbed the ranks of its career. A rank has stages; a stage begins with some time of research, then come its
/// tasks. What is reached while the player is elsewhere is told in town.
/// </summary>
public partial class RankUpChangeManager : BaseSubSystemManager, ISkillExtender
{
    private const string View = "RankUpChangeUI";

    /// <summary>What the player hasn't been told of: a stage and the one behind it.</summary>
    private (int Done, int Next)? finishedStage;

    private int finishedCareer;

    public static RankUpChangeManager Instance { get; } = new();

    /// <summary>The rank that the role works at, a row of AdvancedJob; the last one also when it has all.</summary>
    public int CurCareer { get; private set; }

    public int CurStage { get; private set; }

    /// <summary>Seconds of the server's time; 0 when nothing is to be researched, below 0 when that hasn't begun.</summary>
    public int CurResearchEndTime { get; private set; } = -1;

    /// <summary>Of the stage.</summary>
    public List<int> CurStageFinishedTask { get; } = [];

    /// <summary>How many ranks the role has.</summary>
    public int CurRank => Math.Max(0, Chain.IndexOf(CurCareer)) + (IsAllRankUpFinish() ? 1 : 0);

    /// <summary>Of the role's career, in their order.</summary>
    public static List<AdvancedJob> Ranks => [.. Chain.Select(static id => GameTables.Instance.Row<AdvancedJob>(id)).OfType<AdvancedJob>()];

    private static List<int> Chain => GameTables.Instance.Row<JobIndex>(EntityWorld.Instance.EntSelf?.TypeID ?? 0)?.AdvancedJobId ?? [];

    public override void Release()
    {
        (CurCareer, CurStage, CurResearchEndTime) = (0, 0, -1);
        CurStageFinishedTask.Clear();
        (finishedStage, finishedCareer) = (null, 0);
    }

    public bool IsTaskFinished(int taskID) => CurStageFinishedTask.Contains(taskID);

    /// <summary>There is no higher rank: the tasks of the last stage are done, and it stays at that.</summary>
    public bool IsAllRankUpFinish() =>
        CurCareer > 0
        && CurCareer == Chain.LastOrDefault()
        && GameTables.Instance.Row<AdvancedJob>(CurCareer) is { stageId: [.., var last] }
        && CurStage == last
        && GameTables.Instance.Row<StageInfo>(last) is { taskid.Count: > 0 } stage
        && stage.taskid.TrueForAll(IsTaskFinished);

    /// <summary>Of the ranks that the role has.</summary>
    public IEnumerable<(int ID, int Level)> GetSkillExtendIDs() =>
        from id in Chain.Take(CurRank)
        let career = GameTables.Instance.Row<AdvancedJob>(id)
        where career != null
        select (career.skillExtendId, 1);

    public void OpenRankUpChangeUI() => LinkNavigationManager.Open(0, View, UINodesManager.NormalUIRoot, true, UIType.FullScreen);

    public void ResearchReq() => VitalSend(new AdvanceResearchReq { advancedCfgId = CurCareer, stageCfgId = CurStage });

    /// <summary>Once for each stage; of several only the latest.</summary>
    public void TryShowStageFinishUI()
    {
        if (finishedStage is not var (done, next))
        {
            return;
        }
        finishedStage = null;
        if (GameTables.Instance.Row<StageInfo>(done) is { } before && GameTables.Instance.Row<StageInfo>(next) is { } behind)
        {
            DialogBoxUIViewModel.Instance.ShowAsConfirm(
                Words.Of(RankUpTexts.StageTitle),
                Words.Of(RankUpTexts.StageText, Words.Of(before.title), Words.Of(behind.title)),
                OpenRankUpChangeUI,
                null,
                isClickMask: false,
                nameC: Words.Of(RankUpTexts.Confirm));
        }
    }

    /// <summary>The same for ranks.</summary>
    public void TryShowCareerFinishUI()
    {
        var career = finishedCareer;
        finishedCareer = 0;
        if (GameTables.Instance.Row<AdvancedJob>(career) is { } row)
        {
            (LinkNavigationManager.OpenInFrontOfTown("RankUpChangePreviewUI") as RankUpChangePreviewUI)?.SetData(row);
        }
    }

    protected override void AddListener()
    {
        Answer<CareerAdvancedPush>(OnLoginPush);
        Answer<StageChangeNty>(OnStageChangeNty);
        Answer<StageFinishedNty>(OnStageFinishedNty);
        Answer<AdvanceFinishedNty>(OnRankUpNty);
        Answer<AdvanceResearchRes>(static _ => { });
    }

    /// <summary>Comes also when research begins or ends.</summary>
    private void OnLoginPush(CareerAdvancedPush down)
    {
        if (down.careerAdvancedInfo is { } info)
        {
            CurResearchEndTime = info.curResearchEndTime;
            Set(info.advancedCfgId, info.stageCfgId, info.finishedTaskId);
        }
    }

    private void OnStageChangeNty(StageChangeNty down) =>
        Set(CurCareer, down.stageCfgId, [.. down.stageCfgId == CurStage ? CurStageFinishedTask : [], down.finishedTaskId]);

    private void OnStageFinishedNty(StageFinishedNty down)
    {
        var next = GameTables.Instance.Row<StageInfo>(down.nextStageCfgId);
        Set(CurCareer, next?.stageId ?? down.curStageCfgId, next == null ? GameTables.Instance.Row<StageInfo>(down.curStageCfgId)?.taskid ?? [] : []);
        if (!UIManagerControl.Instance.IsOpen(View))
        {
            finishedStage = (down.curStageCfgId, down.nextStageCfgId);
            TellInTown(TryShowStageFinishUI);
        }
        EventDispatcher.Broadcast(EventNames.StageFinish);
    }

    /// <summary>Who has the last rank stays at its last stage.</summary>
    private void OnRankUpNty(AdvanceFinishedNty down)
    {
        if (GameTables.Instance.Row<AdvancedJob>(down.nextAdvancedCfgId) is { stageId: [var first, ..] } next)
        {
            Set(next.id, first, []);
        }
        else if (GameTables.Instance.Row<AdvancedJob>(down.curAdvancedCfgId) is { stageId: [.., var last] } highest)
        {
            Set(highest.id, last, GameTables.Instance.Row<StageInfo>(last)?.taskid ?? []);
        }
        finishedCareer = down.curAdvancedCfgId;
        TellInTown(TryShowCareerFinishUI);
        EventDispatcher.Broadcast(EventNames.RankUp);
    }

    private void Set(int career, int stage, List<int> finished)
    {
        (CurCareer, CurStage) = (career, stage);
        CurStageFinishedTask.Clear();
        CurStageFinishedTask.AddRange(finished);
        if (UIManagerControl.Instance.GetUIIfExist(View) is RankUpChangeUI { isVisible: true } view)
        {
            view.Refresh();
        }
    }

    private static void TellInTown(Action tell)
    {
        if (UIManagerControl.Instance.IsOpen("TownUI"))
        {
            tell();
        }
    }

    public static class EventNames
    {
        public const string StageFinish = "RankUpChangeManagerEvent.StageFinish";
        public const string RankUp = "RankUpChangeManagerEvent.RankUp";
    }
}
