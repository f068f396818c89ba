using GameData;
using Package;
using STEP = Package.PyramidPvpStepNty.STEP;

namespace Game;

/// <summary>
/// The pyramid: all against all, in three stages. Points stay from fight to fight, open the later stages and make the ranking;
/// the server says which stage runs.
/// </summary>
public sealed partial class PyramidGangFightManager : BaseSubSystemManager
{
    // Kinds of conditions of a stage.
    private const int ByLevel = 1;
    private const int ByScore = 2;
    private const int ByRank = 3;

    // Words.
    private const int RewardTitle = 513164;
    private const int FirstWayText = 503220;
    private const int LastWay = 3;
    private const int PointsText = 530124;
    private const int RankText = 530125;
    private const int LevelText = 786517;

    private static readonly int[] FirstAwards = [3001, 3002];

    /// <summary>Waves that have paid experience in this fight.</summary>
    private int m_currentBattleBatch;

    private PyramidGangFightManager()
    {
    }

    public static PyramidGangFightManager Instance { get; } = new();

    public bool IsKuaFu => KuaFuActivityManager.Instance.IsInKuaFu;

    public long CurrentGetScores { get; private set; }

    /// <summary>Reckoned here: the server pays it with the rest.</summary>
    public long CurrentBattleGetExp { get; private set; }

    public STEP CurrentStep { get; private set; } = STEP.NotOpen;

    public List<PyramidPvpRankRole> PyramidScoreRankInfoList { get; private set; } = [];

    /// <summary>None before the server has told it.</summary>
    public PyramidPvpRankRole? MyPyramidScoreRankInfo { get; private set; }

    public List<PyramidPvpScoreAwardInfo> PyramidScoreAwardInfoList { get; private set; } = MakeAwards();

    /// <summary>Of those who fight here, the player first.</summary>
    public List<PyramidPvpRankRole> PyramidBattleRankingInfoList { get; } = [];

    private static EntitySelf? Self => EntityWorld.Instance.EntSelf;

    public override void Release()
    {
        (CurrentGetScores, CurrentBattleGetExp, CurrentStep) = (0, 0, STEP.NotOpen);
        (PyramidScoreAwardInfoList, PyramidScoreRankInfoList) = (MakeAwards(), []);
        PyramidBattleRankingInfoList.Clear();
    }

    public void SendGetPyramidPvpRankReq() => Ask(new GetPyramidPvpRankReq());

    public void SendEnterPyramidPvpBattleReq() => SendEntry(new EnterPyramidPvpBattleReq());

    public void SendLeavePyramidPvpBattleReq() => VitalSend(new LeavePyramidPvpBattleReq());

    public void SendOpenPyramidPvpScoreAwardReq(int rewardID) => VitalSend(new OpenPyramidPvpScoreAwardReq { idx = rewardID });

    /// <summary>How points are made in the stage of a step, and how many.</summary>
    public List<(int Way, int Points)> GetScoreWayList(STEP step) => FindStage(GetActivityStepByServerStep(step)) is { } row
        ? [.. row.score.Select((way, index) => (way, index < row.scoreNum.Count ? row.scoreNum[index] : 1))]
        : [];

    public string GetScoreWayStr(int way) => way is > 0 and <= LastWay ? Words.Of(FirstWayText + way - 1) : "";

    /// <summary>What the stage asks for.</summary>
    public string GetJoinInQulificationByStep(int step) => FindStage(step)?.condition switch
    {
        [ByLevel, var level, ..] => Words.Of(LevelText, level),
        [ByScore, var score, ..] => score + Words.Of(PointsText),
        [ByRank, var rank, ..] => Words.Of(RankText, rank),
        _ => "",
    };

    public bool CheckCanJoinActivity() => FindStage(GetActivityStepByServerStep(CurrentStep))?.condition switch
    {
        [ByLevel, var level, ..] => Self?.Lv >= level,
        [ByScore, var score, ..] => CurrentGetScores >= score,
        [ByRank, var rank, ..] => MyPyramidScoreRankInfo?.rank is { } mine && mine > 0 && mine <= rank,
        [_, _, ..] => true,
        _ => false,
    };

    public bool CheckCanGetRewardByCfgID(int cfgID) =>
        PyramidScoreAwardInfoList.Find(award => award.idx == cfgID) is { Status: PyramidPvpScoreAwardInfo.Enum.CanGet };

    /// <summary>Each new wave but the first pays the same.</summary>
    /// <param name="batch">0 for the first</param>
    public void UpdateBattleGetExpByBatch(int batch)
    {
        m_currentBattleBatch = batch < 1 ? 0 : m_currentBattleBatch + 1;
        if (Self is { } self && CrossTable<LuanDouDengJiJingYan, LuanDouDengJiJingYan_Cross, LuanDouDengJiJingYan_Local>.Row(self.Lv) is { } row)
        {
            CurrentBattleGetExp = row.exp * m_currentBattleBatch;
        }
    }

    protected override void AddListener()
    {
        Answer<PyramidPvpStepNty>(down =>
        {
            CurrentStep = down.step;
            if (down.step is STEP.IsClose or STEP.NotOpen)
            {
                Release();
            }
            EventDispatcher.Broadcast(EventNames.OnPyramidPvpStepNty);
        });
        Answer<GetPyramidPvpRankRes>(down =>
        {
            (PyramidScoreRankInfoList, MyPyramidScoreRankInfo, PyramidScoreAwardInfoList) = (down.rankList, down.ownerRank, down.scoreAward);
            CurrentGetScores = down.ownerRank?.score ?? 0;
            EventDispatcher.Broadcast(EventNames.OnGetPyramidPvpRankRes);
        });
        Answer<PyramidPvpMyRankNty>(down =>
        {
            if (MyPyramidScoreRankInfo is { } mine)
            {
                (mine.rank, mine.score, CurrentGetScores) = (down.rank, down.score, down.score);
                EventDispatcher.Broadcast(EventNames.OnPyramidPvpMyRankNty);
            }
        });
        Answer<OpenPyramidPvpScoreAwardRes>(OnOpenPyramidPvpScoreAwardRes);
        Answer<PyramidPvpRoomRankNty>(down =>
        {
            TryUpdateBattleRankingData(down.rankList);
            if (down.rankList.Find(IsSelf) is { } mine)
            {
                SetBattleScore(mine.score);
            }
        });
        Answer<PyramidPvpRoomOwnerRankNty>(down => SetBattleScore(down.score));
        Answer<SettlementAwardsNty>(static down => PyramidGangFightInstance.Instance.GetInstanceResult(down));
        Answer<EnterPyramidPvpBattleRes>(_ =>
        {
            TryUpdateBattleRankingData(Self is { } self
                ? [new PyramidPvpRankRole { roleId = self.ID, lv = self.Lv, name = self.Name, score = (int)CurrentGetScores, career = self.TypeID }]
                : []);
            (CurrentBattleGetExp, m_currentBattleBatch) = (0, 0);
        });
        Answer<LeavePyramidPvpBattleRes>(
            _ =>
            {
                (CurrentBattleGetExp, m_currentBattleBatch) = (0, 0);
                PyramidBattleRankingInfoList.Clear();
            },
            InstanceManager.OnExitRefused);
    }

    /// <summary>They are there to be seen before the server has told how far the player is.</summary>
    private static List<PyramidPvpScoreAwardInfo> MakeAwards() => [.. FirstAwards.Select(static award => new PyramidPvpScoreAwardInfo { idx = award })];

    private static bool IsSelf(PyramidPvpRankRole row) => Self?.ID == row.roleId;

    private static LuanDouZhanChangPeiZhi? FindStage(int stage) => CrossTable<LuanDouZhanChangPeiZhi, LuanDouZhanChangPeiZhi_Cross, LuanDouZhanChangPeiZhi_Local>.Row(stage);

    private void OnOpenPyramidPvpScoreAwardRes(OpenPyramidPvpScoreAwardRes down)
    {
        RewardUI.OpenRewardUI(down.reward, title: Words.Of(RewardTitle));
        if (PyramidScoreAwardInfoList.Find(award => award.idx == down.idx) is { } award)
        {
            award.Status = PyramidPvpScoreAwardInfo.Enum.HasGet;
            EventDispatcher.Broadcast(EventNames.OnOpenPyramidPvpScoreAwardRes);
        }
    }

    /// <summary>The player changes places with who leads.</summary>
    private void TryUpdateBattleRankingData(List<PyramidPvpRankRole> rankingInfo)
    {
        var list = PyramidBattleRankingInfoList;
        list.Clear();
        list.AddRange(rankingInfo);
        if (list.FindIndex(IsSelf) is > 0 and var place)
        {
            (list[0], list[place]) = (list[place], list[0]);
        }
        PyramidBattleReportUI.Instance?.UpdateBattleRankingInfoList();
    }

    private void SetBattleScore(int score)
    {
        CurrentGetScores = score;
        PyramidBattleReportUI.Instance?.UpdateMyInstanceScoreData();
    }
}
