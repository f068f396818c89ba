using GameData;
using Package;

namespace Game;

/// <summary>The boss that a guild calls for its members: how it stands, and what the player may do about it.</summary>
public class GuildBossManager : BaseSubSystemManager
{
    private const int LastSecondsText = 530060;

    private TimeCountDown? guildBossBattleCD;

    public static GuildBossManager Instance { get; } = new();

    /// <summary>Null until the server has been asked.</summary>
    public GuildBossActivityInfo? GuildBossActivityInfo { get; private set; }

    /// <summary>Seconds before its end in which a fight shows them large.</summary>
    public int ShowBattleCDRemainSecond { get; private set; } = 20;

    public int GuildCallBossTotalTimesPerWeek { get; private set; }

    /// <summary>It is there.</summary>
    public bool IsCallGuildBoss { get; private set; }

    public override void Init()
    {
        base.Init();
        ShowBattleCDRemainSecond = GuildManager.NumberOf("RemainingTime");
        GuildCallBossTotalTimesPerWeek = GuildManager.NumberOf("SummonTime");
    }

    public override void Release()
    {
        GuildBossActivityInfo = null;
        IsCallGuildBoss = false;
        RemoveGuildBossBattleCountDown();
    }

    public void SendGuildBossInfoReq() => Ask(new GuildBossInfoReq());

    public void SendCallGuildBossReq(int guildBossID) => VitalSend(new CallGuildBossReq { bossId = guildBossID });

    /// <summary>Goes in, if nothing else that the player does stands against it.</summary>
    public void SendChallengeGuildBossReq() =>
        InstanceManager.SecurityCheck(InstanceType.GuildBoss, static () => SendEntry(new ChallengeGuildBossReq()), null);

    public void SendCleanGuildBossCDReq() => VitalSend(new CleanGuildBossCdReq());

    public void SendExitGuildBossBattleReq() => VitalSend(new ExitGuildBossBattleReq());

    /// <summary>Seconds until the guild may call again.</summary>
    public int GetCanCallBossCD() => GuildBossActivityInfo is { IsChallenging: false, NextCanCallCD: > 0 and var second }
        ? (int)Math.Max(0, (TimeManager.Instance.CalculateLocalServerTimeBySecond(second) - TimeManager.Instance.PreciseServerTime).TotalSeconds)
        : 0;

    /// <summary>What it costs not to rest.</summary>
    public int GetCleanGuildBossCDCost() => GuildBossActivityInfo is { } info ? GuildBossPrices.OfRest(SettingOf("RefurbishTime"), info.WillChallengeBossTimes) : 0;

    public bool CheckCanCleanCDTime() => GuildBossActivityInfo is { } info && info.CleanCDTimes < GuildManager.NumberOf("ClearTime");

    /// <summary>Of the next call.</summary>
    public (int Item, int Count) GetCallCost() => GuildBossPrices.OfCall(
        SettingOf("Fund"), Math.Max(1, GuildCallBossTotalTimesPerWeek - (GuildBossActivityInfo?.RemainCallBossTimes ?? 0) + 1));

    /// <summary>What the present boss brings.</summary>
    /// <param name="rank">a place by damage, 1 to 3; 0 for the last blow</param>
    public List<(int Item, long Count)> GetRewardListByRank(int rank) =>
        GuildBossActivityInfo is { GuildBossID: > 0 and var boss } && GameTables.Instance.Row<JunTuanBOSSMoXing>(boss) is { } row
            ? GuildBossPrices.Rewards(rank switch
            {
                0 => row.LastReward,
                1 => row.OneReward,
                2 => row.TwoReward,
                3 => row.ThreeReward,
                _ => "",
            })
            : [];

    /// <summary>The last seconds of a fight stand over it. Ends with its result.</summary>
    public void CheckShowGuildBossBattleCD()
    {
        RemoveGuildBossBattleCountDown();
        if (BattleTimeManager.Instance.HasGotTime && InstanceManager.CurrentInstanceType == InstanceType.GuildBoss && !GuildBossInstance.Instance.IsGetResult)
        {
            guildBossBattleCD = new TimeCountDown(Remaining, TimeFormat.SECOND, ShowLastSeconds, RemoveGuildBossBattleCountDown, true);
        }
    }

    protected override void AddListener()
    {
        Answer<GuildBossInfoRes>(OnGuildBossInfoRes);
        Answer<CallGuildBossRes>(OnCallGuildBossRes);
        Answer<ChallengeGuildBossRes>(static _ => { });
        Answer<ChallengeGuildBossNty>(static down => GuildBossInstance.Instance.GetInstanceResult(down));
        Answer<CleanGuildBossCdRes>(OnCleanGuildBossCDRes);
        Answer<ExitGuildBossBattleRes>(_ => RemoveGuildBossBattleCountDown(), InstanceManager.OnExitRefused);
        Answer<GuildBossRefreshNty>(OnGuildBossRefreshNty);
        Listen(EventNames.OnDissolveGuildRes, () => GuildBossActivityInfo = null); // another guild has another one
    }

    /// <summary>Seconds of the running fight.</summary>
    private static int Remaining => (int)(BattleTimeManager.Instance.EndTime - TimeManager.Instance.PreciseServerTime).TotalSeconds;

    private static string SettingOf(string key) => GameTables.Instance.Row<GongHuiXinXi>(key)?.value ?? "";

    private void ShowLastSeconds()
    {
        if (Remaining is var left && left <= ShowBattleCDRemainSecond + 1 && UIManagerControl.Instance.IsOpen("BattleUI") && BattleUI.Instance is { } view)
        {
            view.ShowBattleTimeUI(false);
            view.ShowGuildBossBattleTime(true);
            view.SetGuildBossBattleTimeText(Words.Of(LastSecondsText, left));
        }
    }

    private void RemoveGuildBossBattleCountDown()
    {
        guildBossBattleCD?.Dispose();
        guildBossBattleCD = null;
    }

    private void OnGuildBossInfoRes(GuildBossInfoRes down)
    {
        var info = GuildBossActivityInfo ??= new GuildBossActivityInfo();
        info.RemainCallBossTimes = down.canCallTimes;
        info.IsChallenging = down.challenging;
        info.CanKillBossCD = down.canKillBossCD;
        info.WillChallengeBossTimes = down.willChallengeBossTimes;
        info.CleanCDTimes = down.rmCleanTimes;
        info.NextCanCallCD = down.nextCanCallDt;
        info.GuildBossOpenCD = down.openCD;
        if (down.bossInfo is { } boss)
        {
            info.GuildBossID = boss.bossId;
            info.GuildBossCurrentBlood = boss.bossHp;
            info.GuildBossTotalBlood = boss.bossHpLmt;
            info.GuildBossToEndCd = boss.endCD;
        }
        info.HurtRankingList.Clear();
        info.HurtRankingList.AddRange(down.hurtInfos.Select(static hurt => OfMember(hurt.roleId, hurt.hurtValue)).OfType<GuildBossClientHurtRankingInfo>());
        info.HurtRankingList.Sort(GuildBossHPRankingSort);
        info.FinalHurtInfo = OfMember(down.fatal2BossRoleId, 0);
        EventDispatcher.Broadcast(EventNames.OnGetGuildBossInfo);
    }

    /// <summary>Null for who isn't in the guild, or no longer.</summary>
    private static GuildBossClientHurtRankingInfo? OfMember(long role, long hurt) =>
        role > 0 && GuildManager.Instance.GetMember(role) is { } member ? new(role, member.career, member.name, hurt) : null;

    private static int GuildBossHPRankingSort(GuildBossClientHurtRankingInfo a, GuildBossClientHurtRankingInfo b) => b.HurtValue.CompareTo(a.HurtValue);

    private void OnCallGuildBossRes(CallGuildBossRes down)
    {
        if (GuildBossActivityInfo is { } info)
        {
            (info.RemainCallBossTimes, info.GuildBossID) = (down.canCallTimes, down.bossId);
        }
        EventDispatcher.Broadcast(EventNames.OnCallGuildBossRes);
    }

    private void OnCleanGuildBossCDRes(CleanGuildBossCdRes down)
    {
        if (GuildBossActivityInfo is { } info)
        {
            (info.CleanCDTimes, info.CanKillBossCD) = (down.rmCleanTimes, 0);
            EventDispatcher.Broadcast(EventNames.OnGetGuildBossInfo);
        }
    }

    private void OnGuildBossRefreshNty(GuildBossRefreshNty down)
    {
        IsCallGuildBoss = down.guildBossStatus;
        EventDispatcher.Broadcast(EventNames.OnGuildBossStatusNty);
        if (UIManagerControl.Instance.IsOpen("GuildBossUI") && GuildManager.Instance.IsJoinInGuild())
        {
            SendGuildBossInfoReq();
        }
    }
}
