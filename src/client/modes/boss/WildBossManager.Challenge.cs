using GameData;
using Package;

namespace Game;

/// <summary>From the question whether the role dares to the way out of the fight.</summary>
public partial class WildBossManager
{
    private const int SingleTitle = 505190;
    private const int MultiTitle = 505158;
    private const int SingleQuestion = 505159;
    private const int MultiQuestion = 505170;
    private const int CancelText = 1413;
    private const int OkText = 621271;
    private const int NoRewardsText = 505178;
    private const int LevelText = 505167;
    private const int RangeText = 505168;
    private const int LeaderText = 516124;
    private const int ChannelWithVipLimits = 106;

    private bool isCurrentSceneUseTimes = true;
    private int usedSingle;
    private int usedMulti;

    /// <summary>How often a boss still pays today.</summary>
    public int BossRemainRewardTimes => BossRewardTimes - usedSingle;

    /// <summary>The same for those that are fought by several.</summary>
    public int MultiBossRemainRewardTimes => MultiBossRewardTimes - usedMulti;

    /// <summary>How often one pays on each day.</summary>
    internal static int BossRewardTimes => Setting("limitA");

    /// <summary>One channel grants it by VIP level.</summary>
    internal static int MultiBossRewardTimes
    {
        get
        {
            var limits = GameTables.Instance.Row<YeWaiBOSS>("limitB")?.value.Split(';') ?? [];
            var place = SDKManager.Instance.GetSDKType() == ChannelWithVipLimits ? EntityWorld.Instance.EntSelf?.VipLv ?? 0 : 0;
            return GameDataUtils.ToNumber(limits.ElementAtOrDefault(place));
        }
    }

    public void OnClickChallengeUI() => ShowChallengeUI(BossEnterID, BossEnterMonsterDataID);

    /// <summary>Asks whether the role dares. Who waits for this one sees the queue again.</summary>
    public void ShowChallengeUI(int bossID, int bossDataID)
    {
        if (!BossData.TryGetValue(bossID, out var boss))
        {
            Toast.Show(GoneText);
        }
        else if (IsWaitingFor(bossID))
        {
            ShowQueueDialog();
        }
        else if (isCurrentSceneUseTimes && (boss.isBoss ? MultiBossRemainRewardTimes : BossRemainRewardTimes) < 1)
        {
            Toast.Show(NoRewardsText);
        }
        else if (EntityWorld.Instance.EntSelf?.Lv < Setting("player_lv"))
        {
            Toast.Show(LevelText, Setting("player_lv"));
        }
        else if (Math.Abs(boss.lv - (EntityWorld.Instance.EntSelf?.Lv ?? 0)) > Setting("match_lv"))
        {
            Toast.Show(RangeText, Setting("match_lv"));
        }
        else
        {
            Ask(bossID, bossDataID, boss);
        }
    }

    public void ChallengeWildBoss(int idx) => SendEntry(new ChallengeWildBossReq { idx = idx });

    public void ExitWildBoss() => VitalSend(new ExitWildBossReq());

    /// <summary>The player gives up.</summary>
    public void InitiativeQuit() => ExitWildBoss();

    private void AddChallengeListeners()
    {
        Answer<WildBossRewardInfoNty>(down => (usedSingle, usedMulti) = (down.singleRewardTms, down.teamRewardTms));
        Answer<ChallengeWildBossRes>(
            static down => InstanceManager.ChangeInstanceManager(down.dungeonId, false),
            static _ => TeamBasicManager.Instance.CloseTeamStartFightReplyUI());
        Answer<ResultWildBossNty>(static down => (InstanceManager.CurrentInstance as WildBossInstance)?.GetInstanceResult(down));
        Answer<ExitWildBossRes>(static _ => InstanceManager.ChangeInstanceManager(CityInstance.Instance, false), InstanceManager.OnExitRefused);
    }

    private void Ask(int id, int monster, WildBossData boss)
    {
        var question = boss.isBoss
            ? Words.Of(MultiQuestion, RankOf(boss.lv, true), NameOf(monster))
            : Words.Of(SingleQuestion, NameOf(monster));
        Dialog.Ask(question, () => Challenge(id, boss), yesButton: OkText, noButton: CancelText, canTapAway: false, title: boss.isBoss ? MultiTitle : SingleTitle);
    }

    /// <summary>It may have died meanwhile.</summary>
    private void Challenge(int id, WildBossData boss)
    {
        if (!BossData.ContainsKey(id) || WildBossNPCManager.Instance.GetNPCState(id) is not ((int)BossNPCState.Born or (int)BossNPCState.InChallenge))
        {
            Toast.Show(GoneText);
            return;
        }
        if (boss.isBoss && TeamBasicManager.Instance.IsHaveTeam() && !TeamBasicManager.Instance.IsTeamLeader())
        {
            Toast.Show(LeaderText);
            return;
        }
        InstanceManager.SecurityCheck(
            boss.isBoss ? InstanceType.WildBossMulti : InstanceType.WildBossSingle,
            () =>
            {
                isWaitingShowQueueDialog = true;
                ChallengeWildBoss(id);
                if (boss.isBoss && WildBossNPCManager.Instance.GetNPCState(id) == (int)BossNPCState.Born)
                {
                    AskTeam();
                }
            },
            null);
    }

    /// <summary>The leader sees who is ready.</summary>
    private static void AskTeam()
    {
        var teams = TeamBasicManager.Instance;
        if (teams.IsHaveTeam())
        {
            teams.OnChallengeSuccessCallBack(DungeonType.ENUM.MultiWildBoss, 0, teams.CdTime, null);
        }
    }

    /// <summary>0 for a level without one.</summary>
    private static int RankOf(int level, bool isMulti) =>
        GameTables.Instance.Row<YeWaiBOSSJieJi>(level) is { } row ? isMulti ? row.ManyRank : row.SingleRank : 0;
}
