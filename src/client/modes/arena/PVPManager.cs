using Package;

namespace Game;

/// <summary>
/// The arena: the player's record at home and on the server that several share, the search for an opponent, the rankings and
/// the ladder.
/// </summary>
public partial class PVPManager : BaseSubSystemManager
{
    private const int NobodyFoundText = 530092;

    /// <summary>Seconds. The server searches no longer either.</summary>
    private const int LongestSearch = 30;

    private const int NoLevel = 0;

    /// <summary>The level of the last record, so that a rise is noticed.</summary>
    private int old_intergral_level = NoLevel;
    private int old_intergral_level_kuafu = NoLevel;
    private ArenaInfo? pvpData;
    private ArenaInfo? pvpData_kuafu;

    public static PVPManager Instance { get; } = new();

    public static bool IsKuaFu => KuaFuActivityManager.Instance.IsInKuaFu;

    /// <summary>The record on the server where the player is; none before the server's first word.</summary>
    public ArenaInfo? PVPData => IsKuaFu ? pvpData_kuafu : pvpData;

    /// <summary>By their places.</summary>
    public List<RankingsItem> RankingData { get; } = [];

    public List<ChallengeRecord> ChallengePVPData { get; } = [];

    /// <summary>The last opponent that was found.</summary>
    public MatchRoleInfo? MatchData { get; private set; }

    /// <summary>On the way into a fight: the loading screen leaves its place to the opponents' pictures.</summary>
    public bool isEnterPVP { get; set; }

    private int Old_Level
    {
        get => IsKuaFu ? old_intergral_level_kuafu : old_intergral_level;
        set
        {
            if (IsKuaFu)
            {
                old_intergral_level_kuafu = value;
            }
            else
            {
                old_intergral_level = value;
            }
        }
    }

    public void OpenPVPSendReq()
    {
        SendChallengeRecordReq();
        SendRankingReq();
    }

    public void SendRankingReq() => Ask(new QueryRankingsInfoReq());

    public void SendChallengeRecordReq() => Ask(new QueryChallengeRecordInfoReq());

    /// <summary>Searches for an opponent.</summary>
    public void SendStartChallengeReq() => InstanceManager.SecurityCheck(
        InstanceType.Arena,
        static () => SendEntry(new StartChallengingReq()),
        null);

    public void SendCancleChallengeReq() => VitalSend(new CancelChallengingReq());

    public void SetEnd() => SendCancleChallengeReq();

    /// <summary>Leaves the place of the fight.</summary>
    public void SendArenaRoomDestoryReq()
    {
        EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
        VitalSend(new ArenaRoomDestoryReq());
    }

    public void ClosePVPUI() => UIManagerControl.Instance.UnLoadUIPrefab("PVPUI");

    public void OpenBattleTypeUI() => BattleTypeUI.OpenView();

    public override void Release()
    {
        (pvpData, pvpData_kuafu, MatchData) = (null, null, null);
        old_intergral_level = old_intergral_level_kuafu = NoLevel;
        RankingData.Clear();
        ChallengePVPData.Clear();
    }

    /// <summary>The shared server answers here, too.</summary>
    protected override void AddListener()
    {
        Answer<ArenaInfo>(OnGetPVPData);
        Answer<RankingsInfo>(OnGetRankingData);
        Answer<ChallengeRecordInfo>(down =>
        {
            ChallengePVPData.Clear();
            ChallengePVPData.AddRange(down.records);
        });
        Answer<StartChallengingRes>(OnStartChallenging);
        Answer<CancelChallengingRes>(static _ => { });
        Answer<MatchFailNotice>(static _ => FigureTime.CanleTimer(false));
        Answer<MatchRoleInfo>(OnGetMatchRoleData, static _ => CloseMatch());
        Answer<ArenaChallengeBattleResult>(static down => PVPInstance.Instance.GetInstanceResult(down));
        Answer<ExitAreaBattleRes>(static _ => { });
        Answer<ArenaRoomDestoryRes>(static _ => { }, InstanceManager.OnExitRefused);
        Answer<QueryRankingsInfoRes>(static _ => { });
        Answer<QueryChallengeRecordInfoRes>(static _ => { });
    }

    private void OnGetPVPData(ArenaInfo down)
    {
        if (IsKuaFu)
        {
            pvpData_kuafu = down;
        }
        else
        {
            pvpData = down;
        }
        var level = GetIntegralLevel(down.score).id;
        if (Old_Level != NoLevel && Old_Level < level)
        {
            ShowPVPUp();
        }
        Old_Level = level;
        EventDispatcher.Broadcast(EventNames.PVPUpdateUI);
    }

    private void OnGetRankingData(RankingsInfo down)
    {
        RankingData.Clear();
        RankingData.AddRange(down.items.OrderBy(static item => item.rank));
        EventDispatcher.Broadcast(EventNames.PVPUpdateList);
        if (PVPData is { } own && RankingData.Find(static item => item.roleId == EntityWorld.Instance.EntSelf?.ID) is { } place)
        {
            (own.rank, own.score) = (place.rank, place.score);
            EventDispatcher.Broadcast(EventNames.PVPUpdateUI);
        }
    }

    private void OnStartChallenging(StartChallengingRes down)
    {
        MatchUI.OpenView()?.SetDataCanle(
            LongestSearch,
            false,
            SendCancleChallengeReq,
            static () => Toast.Show(NobodyFoundText));
    }

    private void OnGetMatchRoleData(MatchRoleInfo down)
    {
        CloseMatch();
        InstanceManager.ChangeInstanceManager(PVPInstance.Instance, false);
        (isEnterPVP, MatchData) = (true, down);
        PVPVSUI.OpenView();
    }

    private static void CloseMatch() => MatchUI.Instance?.CloseMatchUI();
}
