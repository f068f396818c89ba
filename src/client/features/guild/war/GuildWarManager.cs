using GameData;
using Package;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game;

/// <summary>
/// The guilds' war of the week: which guilds are in it, who meets whom, and who has won. The server takes each step; nothing
/// here goes on by the clock. What happens in the city and at its mines stands in the part `Field`.
/// </summary>
public partial class GuildWarManager : BaseSubSystemManager
{
    /// <summary>The point of the city where the left side arrives.</summary>
    private const int LeftBornPoint = 8;

    private const int JoinedTooLate = 515095;
    private const int MineIsFull = 515096;
    private const int NotOfTheChampions = 515084;

    private GuildId2Name? enemyGuildIDAndName;

    public static GuildWarManager Instance { get; } = new();

    public GWTS GuildWarTimeStep { get; private set; }

    /// <summary>The guilds that are in this week; null until the server has been asked.</summary>
    public List<GuildParticipantInfo>? QualitificationGuildInfoList { get; private set; }

    public GuildParticipantInfo? MyGuildParticipantInfo { get; private set; }

    public WeekVsInfosRes? ThisWeekVSInfoData { get; private set; }

    public WeekVsInfosRes? LastWeekVSInfoData { get; private set; }

    public GetGuildWarChampionRes? GuildWarChampionInfo { get; private set; }

    /// <summary>The champions' gift of the day waits.</summary>
    public bool IsCanGetChampionPrize { get; private set; }

    /// <summary>The role has come back from a war on the server that several share; the town opens that hall again.</summary>
    public bool IsReturnFromKuaFuGuildWarScene { get; set; }

    /// <summary>The own guild starts on the left side of the city.</summary>
    public bool IsMyGuildInSceneLeft { get; private set; }

    /// <summary>The mine where the role fights, or asked to; 0 for none.</summary>
    public int BattleNo { get; private set; }

    public int LastBattleNo { get; private set; }

    public long MyGuildID => GuildManager.Instance.GetGuildId();

    public string MyGuildName => GuildManager.Instance.GetGuildName();

    /// <summary>0 while nobody is known to stand against the own guild.</summary>
    public long EnemyGuildID => enemyGuildIDAndName?.guildId ?? 0;

    public string EnemyGuildName => enemyGuildIDAndName?.guildName ?? "";

    public bool IsKuaFu => KuaFuActivityManager.Instance.IsInKuaFu;

    public override void Init()
    {
        base.Init();
        InitField();
        LastBattleNo = 0;
    }

    public override void Release()
    {
        ReleaseField();
        (enemyGuildIDAndName, GuildWarChampionInfo) = (null, null);
        (QualitificationGuildInfoList, MyGuildParticipantInfo) = (null, null);
        (ThisWeekVSInfoData, LastWeekVSInfoData) = (null, null);
        (BattleNo, LastBattleNo) = (0, 0);
        IsCanGetChampionPrize = IsReturnFromKuaFuGuildWarScene = false;
    }

    public void SendEligibilityGuildInfoReq() => Ask(new EligibilityGuildInfoReq());

    /// <param name="week">0 for this one, 1 for the last</param>
    public void SendWeekVsInfosReq(int week) => Ask(new WeekVsInfosReq { week = week });

    /// <summary>Goes into the city, where the own guild waits for the match.</summary>
    public void SendEnterWaitingRoomReq() => SendEntry(new EnterWaitingRoomReq());

    public void SendLeaveWaitingRoomReq() => VitalSend(new LeaveWaitingRoomReq());

    /// <param name="battleNum">the mine</param>
    public void SendEnterGuildBattleReq(int battleNum) => InstanceManager.SecurityCheck(
        InstanceType.GuildWar,
        () =>
        {
            BattleNo = battleNum;
            SendEntry(new EnterGuildBattleReq { battleNo = battleNum });
        },
        null);

    public void SendLeaveGuildBattleReq() => VitalSend(new LeaveGuildBattleReq());

    public void SendGetGuildWarChampionReq() => Ask(new GetGuildWarChampionReq());

    public void SendGetGuildWarChampionDailyPrizeReq() => VitalSend(new GetGuildWarChampionDailyPrizeReq());

    /// <summary>Asks for the war of the server that several share, or again for that of the own one.</summary>
    public void SendKuaFuGetCrossGuildWarInfoReq(bool bKuaFu) =>
        NetworkManager.Ask(new GetCrossGuildWarInfoReq(), bKuaFu ? ServerType.KuaFu : ServerType.Data);

    /// <summary>The own guild is still in the war at its present stage.</summary>
    public bool CheckCanJoinInGuildWar()
    {
        if (ThisWeekVSInfoData is not { } week || !GuildManager.Instance.IsJoinInGuild())
        {
            return false;
        }
        List<GuildVsInfo> matches = GuildWarTimeStep switch
        {
            >= GWTS.ELIGIBILITY and <= GWTS.HALF_MATCH1_BEG => week.first8Infos,
            >= GWTS.HALF_MATCH1_END and <= GWTS.HALF_MATCH2_BEG => week.second4Infos,
            >= GWTS.HALF_MATCH2_END and <= GWTS.FINAL_MATCH_BEG => week.third2Infos,
            _ => [],
        };
        return matches.Exists(match => match.guildsInfo.Exists(guild => guild.guildId == MyGuildID));
    }

    /// <summary>Where a guild of this seed stands among the four of the second match; two of the eight meet for each place.</summary>
    public static int GetVSGroupByRank(int rank) => rank switch { 2 or 7 => 2, 3 or 6 => 3, 4 or 5 => 4, _ => 1 };

    /// <summary>Where it stands in the final.</summary>
    public static int GetVSGroup2ByRank(int rank) => rank is 2 or 3 or 6 or 7 ? 2 : 1;

    /// <summary>What the champions get; the war across servers has prizes of its own. Null without a row.</summary>
    public static JunTuanZhanJiangLi? ChampionReward => CrossTable<JunTuanZhanJiangLi, JunTuanZhanJiangLi_Cross, JunTuanZhanJiangLi_Local>.Row(1);

    /// <param name="type">a career</param>
    /// <returns>0 for none</returns>
    public static int GetRewardWingID(int type)
    {
        var wings = GameTables.Instance.Row<JunTuanZhanJiangLi>(1) == null ? "" : ChampionReward?.wing ?? "";
        foreach (var pair in wings.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (pair.Split(':') is [var career, var wing] && GameDataUtils.ToNumber(career) == type)
            {
                return GameDataUtils.ToNumber(wing);
            }
        }
        return 0;
    }

    protected override void AddListener()
    {
        Answer<GuildWarLoginPush>(down =>
        {
            SetSides(down.bornPointId, down.guildId2Name);
            SetRoleState(down.hp, down.reliveCD);
        });
        Answer<GuildWarStepNty>(OnGuildWarStepNty);
        Answer<GuildWarMatchEndNty>(down => GuildWarMatchEndUtc = down.endUtc);
        Answer<EligibilityGuildInfoRes>(down =>
        {
            QualitificationGuildInfoList = down.guildInfo;
            if (GuildManager.Instance.IsJoinInGuild())
            {
                MyGuildParticipantInfo = down.ownerGuildInfo;
            }
            EventDispatcher.Broadcast(EventNames.OnEligibilityGuildInfoRes);
        });
        Answer<WeekVsInfosRes>(OnWeekVsInfosRes);
        NetworkManager.AddListenEvent<EnterWaitingRoomRes>(OnEnterWaitingRoomRes, ServerType.Data);
        NetworkManager.AddListenEvent<LeaveWaitingRoomRes>(OnLeaveWaitingRoomRes, ServerType.Data);
        NetworkManager.AddListenEvent<EnterGuildBattleRes>(OnEnterGuildBattleRes, ServerType.Data);
        Answer<LeaveGuildBattleRes>(_ =>
        {
            (LastBattleNo, BattleNo) = (BattleNo, 0);
            InstanceManager.ChangeInstanceManager(CityInstance.Instance, false);
        });
        Answer<GuildMatchResultNty>(down =>
        {
            BroadcastManager.Instance.TakeBack(ReportCache);
            TakeBackDeadTips();
            if (InstanceManager.CurrentInstanceType == InstanceType.GuildWar || MySceneManager.Instance.IsCurrentGuildWarCityScene)
            {
                LinkNavigationManager.BattleFinishSetting();
                UIManagerControl.Instance.HideUI("GuildWarReliveUI");
                ShowMatchResult(down);
            }
        });
        NetworkManager.AddListenEvent<GetGuildWarChampionRes>(OnGetGuildWarChampionRes, ServerType.Data);
        Answer<GuildWarMisNty>(down => SetChampionPrize(down.championDailyPrize));
        Listen(EventNames.OnDissolveGuildRes, () => SetChampionPrize(false)); // it is for members
        NetworkManager.AddListenEvent<GetGuildWarChampionDailyPrizeRes>(OnGetGuildWarChampionDailyPrizeRes, ServerType.Data);
        AddFieldListeners();
    }

    private void OnGuildWarStepNty(GuildWarStepNty down)
    {
        GuildWarTimeStep = down.step;
        if (down.step is not (GWTS.HALF_MATCH1_BEG or GWTS.HALF_MATCH2_BEG or GWTS.FINAL_MATCH_BEG))
        {
            ClearBattleData();
        }
        if (!IsKuaFu)
        {
            ActivityCenterManager.Instance.ChangeGuildWarActivityTip(down.step);
        }
        EventDispatcher.Broadcast(EventNames.OnGuildWarStepNty);
    }

    private void OnWeekVsInfosRes(WeekVsInfosRes down)
    {
        if (down.week == 0)
        {
            ThisWeekVSInfoData = down;
        }
        else if (down.week == 1)
        {
            LastWeekVSInfoData = down;
        }
        EventDispatcher.Broadcast(EventNames.OnWeekVsInfosRes, down.week);
    }

    /// <param name="guilds">the two of the match</param>
    private void SetSides(int bornPoint, List<GuildId2Name> guilds)
    {
        IsMyGuildInSceneLeft = bornPoint == LeftBornPoint;
        if (guilds.FindLast(guild => guild.guildId != MyGuildID) is { } enemy)
        {
            enemyGuildIDAndName = enemy;
        }
        UpdateSides();
    }

    private void OnEnterWaitingRoomRes(short state, EnterWaitingRoomRes? down)
    {
        if (IsRefused(state, Status.GUILD_WAR_JOIN_TIME_LIMIT, JoinedTooLate))
        {
            return;
        }
        if (down != null)
        {
            SetSides(down.bornPointId, down.guildId2Name);
        }
        InstanceManager.ChangeInstanceManager(CityInstance.Instance, true);
    }

    private void OnLeaveWaitingRoomRes(short state, LeaveWaitingRoomRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        LastBattleNo = 0;
        InstanceManager.ChangeInstanceManager(CityInstance.Instance, true);
        if (IsKuaFu)
        {
            IsReturnFromKuaFuGuildWarScene = true;
            KuaFuActivityManager.Instance.SendBackToLocalServer();
        }
    }

    private void OnEnterGuildBattleRes(short state, EnterGuildBattleRes? down)
    {
        if (!IsRefused(state, Status.GUILD_WAR_SOLDIER_NUM_LMT, MineIsFull) && down != null)
        {
            (BattleNo, LastBattleNo) = (down.battleNo, down.battleNo);
            RoleInFieldResourceNum = 0;
        }
    }

    private void OnGetGuildWarChampionRes(short state, GetGuildWarChampionRes? down)
    {
        if (state != Status.SUCCESS)
        {
            Log.Info($"军团战冠军信息获取失败：{state}");
        }
        else if (down != null)
        {
            GuildWarChampionInfo = down;
            EventDispatcher.Broadcast(EventNames.OnGetGuildWarChampionRes);
        }
    }

    private void OnGetGuildWarChampionDailyPrizeRes(short state, GetGuildWarChampionDailyPrizeRes? down)
    {
        if (!IsRefused(state, Status.GUILD_WAR_NOT_CHAMPION_MEMBER, NotOfTheChampions) && down != null)
        {
            RewardUI.OpenRewardUI(down.itemInfo);
            SetChampionPrize(false);
        }
    }

    private void SetChampionPrize(bool isWaiting)
    {
        IsCanGetChampionPrize = isWaiting;
        EventDispatcher.Broadcast(EventNames.OnGuildWarMisNty);
    }

    /// <summary>One refusal is told in the war's own words.</summary>
    private static bool IsRefused(short state, int own, int text)
    {
        if (state == own)
        {
            Toast.Show(text);
        }
        else if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        return state != Status.SUCCESS;
    }
}
