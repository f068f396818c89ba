using GameData;
using Package;

namespace Game;

/// <summary>The battlefield, where two camps fight each other at certain hours: what is asked, and what is told of the fight.</summary>
public sealed partial class MultiPVPManager : BaseSubSystemManager, ITeamRuleManager
{
    private const DungeonType.ENUM Type = DungeonType.ENUM.MultiPvp;

    // Seconds.
    private const int MatchTime = 30;
    private const int UsualReliveTime = 5;
    private const float KillToastTime = 3;
    private const float ComboToastTime = 2;

    // Words.
    private const int NobodyText = 530108;
    private const int CancelText = 505113;
    private const int MakeTeamText = 505114;
    private const int RewardTitle = 513622;
    private const int KillText = 503113;

    /// <summary>Of two in a row; those of more follow it.</summary>
    private const int ComboText = 503114;

    private const int LongestCombo = 6;

    private readonly ToastQueue killToasts = new(static text =>
        (UIManagerControl.Instance.OpenUI("BattleKillToastUI", UINodesManager.MiddleUIRoot) as BattleKillToastUI)?.ShowText(text, KillToastTime));

    private readonly ToastQueue comboToasts = new(static text => UIManagerControl.Instance.ShowBattleToastText(text, ComboToastTime));

    private MultiPVPManager()
    {
    }

    public static MultiPVPManager Instance { get; } = new();

    /// <summary>Scripts let a key open the battlefield from the town.</summary>
    public static bool isOpenQuickBtn { get; set; }

    /// <summary>With so many beaten a camp has won.</summary>
    public int VictoryKillNum { get; private set; }

    // Of the fight that runs.

    public int MyTotalKillNum { get; private set; }

    public int MyTotalDeathNum { get; private set; }

    public int MyTeamTotalKillNum { get; private set; }

    public int EnemyTeamTotalKillNum { get; private set; }

    /// <summary>How far the player is with the rewards of the day.</summary>
    public List<MultiPvpDailyRewardInfoNty.MultiPvpRewardInfo> MultiPvpRewardInfoList { get; private set; } = [];

    public bool IsKuaFu => KuaFuActivityManager.Instance.IsInKuaFu;

    public override void Init()
    {
        base.Init();
        VictoryKillNum = GetMultiPvpCfgValueByKey("victory").FirstOrDefault();
    }

    public override void Release()
    {
        VictoryKillNum = 0;
        ForgetScore();
        RemoveKillToastTip();
        RemoveKillComboTip();
    }

    public void ForgetScore() => MyTotalKillNum = MyTotalDeathNum = MyTeamTotalKillNum = EnemyTeamTotalKillNum = 0;

    public void SendMultiPvpBeginMatchReq() => SendEntry(new MultiPvpBeginMatchReq());

    public void SendLeaveMultiPvpReq() => VitalSend(new LeaveMultiPvpReq());

    /// <param name="type">of the reward's row</param>
    public void SendMultiPvpGetDailyRewardReq(int type) => VitalSend(new MultiPvpGetDailyRewardReq { rewardType = type });

    public void OnClickMatch() => TeamBasicManager.Instance.OnClickMatch(Type, SendMultiPvpBeginMatchReq);

    /// <summary>A team is asked first whether all are ready.</summary>
    public void OnMatchRes(int countDown, bool isOrder, Action? callBack)
    {
        var team = IsKuaFu ? TeamBasicManager.Instance.MyTeamData_KuaFu : TeamBasicManager.Instance.MyTeamData;
        if (team is not { TeamRoleList.Count: > 1 })
        {
            TeamBasicManager.Instance.OnMatchRes(countDown, isOrder, callBack);
        }
    }

    /// <param name="coolDown">seconds in which others are looked for</param>
    public void OpenMatchUI(int coolDown) => TeamBasicManager.Instance.OpenMatchUI(coolDown, true, null);

    public void OnChallengeRes()
    {
    }

    public void OnMakeTeam(DungeonType.ENUM dungeonType, List<int> dungeonParams, int systemID) =>
        TeamBasicManager.Instance.OnMakeTeamByDungeonType(dungeonType, dungeonParams, systemID);

    /// <summary>Who looked alone may try it with a team.</summary>
    public void OnMatchFailedCallBack()
    {
        if (!TeamBasicManager.Instance.IsHaveTeam())
        {
            Dialog.Ask(NobodyText, () => OnMakeTeam(Type, [], SystemID.MultiPVP), yesButton: MakeTeamText, noButton: CancelText);
        }
    }

    // For scripts: fights show the wait of all modes by themselves.

    public void ShowReliveUI()
    {
        var wait = GetMultiPvpCfgValueByKey("safeRevivalTime");
        GuildWarReliveUI.OpenView()?
            .RefreshUI(wait.Count > 0 ? wait[0] / 1000 : UsualReliveTime, static () => { }, false);
    }

    public void HideReliveUI() => UIManagerControl.Instance.HideUI("GuildWarReliveUI");

    public void UpdateMultiPvpVSInfo() => BattleUI.Instance?.SetPeakBattleVSText(MyTeamTotalKillNum, EnemyTeamTotalKillNum);

    public void UpdateMyRoleBattleInfo() => BattleUI.Instance?.SetPeakBattleKillAndDeathNumText(MyTotalKillNum, MyTotalDeathNum);

    public void RemoveKillToastTip() => killToasts.Clear();

    public void RemoveKillComboTip() => comboToasts.Clear();

    public List<int> GetMultiPvpCfgValueByKey(string keyName) => GameTables.Instance.Row<DianFengZhanChangPeiZhi>(keyName)?.value ?? [];

    /// <summary>One of the camps, the best first.</summary>
    public List<MultiPvpRoleInfo> GetMultiPvpRoleInfoListByCamp(List<MultiPvpRoleInfo>? multiPvpRoleInfoList, bool isMyTeam)
    {
        var camp = EntityWorld.Instance.EntSelf?.Camp ?? 0;
        return [.. (multiPvpRoleInfoList ?? []).Where(info => info.camp == camp == isMyTeam).OrderByDescending(static info => info.score).ThenByDescending(static info => info.roleLv)];
    }

    public int GetMulitPvpTotalKillNum(List<MultiPvpRoleInfo>? multiPvpRoleInfoList, bool isMyTeam) =>
        GetMultiPvpRoleInfoListByCamp(multiPvpRoleInfoList, isMyTeam).Sum(static info => info.killCount);

    protected override void AddListener()
    {
        Answer<MultiPvpGetDailyRewardRes>(static down => RewardUI.OpenRewardUI(down.rewardList, title: Words.Of(RewardTitle)));
        Answer<MultiPvpDailyRewardInfoNty>(down =>
        {
            MultiPvpRewardInfoList = down.dailyReward;
            EventDispatcher.Broadcast(EventNames.OnMultiPvpDailyRewardInfoNty);
        });
        Answer<MultiPvpBeginMatchRes>(_ => OnMatchRes(MatchTime, true, static () => { }));
        Answer<LeaveMultiPvpRes>(_ => EndToasts(), InstanceManager.OnExitRefused);
        Answer<MultiPvpBattleInfoNty>(OnMultiPvpBattleInfoNty);
        Answer<MultiPvpRoleInfoUpdateNty>(down =>
        {
            (MyTotalKillNum, MyTotalDeathNum) = (down.killCount, down.deathCount);
            UpdateMyRoleBattleInfo();
        });
        Answer<MultiPvpSettleNty>(down =>
        {
            EndToasts();
            MultiPVPInstance.Instance.GetInstanceResult(down);
        });
        Answer<MultiPvpBattleKillNty>(down => killToasts.Add(Words.Of(KillText, down.killerName, down.deadName)));
        Answer<MultiPvpBattleComboNty>(down =>
        {
            if (down.combo > 1)
            {
                comboToasts.Add(Words.Of(ComboText + Math.Min(down.combo, LongestCombo) - 2, down.roleName));
            }
        });
    }

    private void OnMultiPvpBattleInfoNty(MultiPvpBattleInfoNty down)
    {
        foreach (var info in down.infoList)
        {
            if (EntityWorld.Instance.EntSelf?.Camp == info.camp)
            {
                MyTeamTotalKillNum = info.killCount;
            }
            else
            {
                EnemyTeamTotalKillNum = info.killCount;
            }
        }
        UpdateMultiPvpVSInfo();
    }

    private void EndToasts()
    {
        RemoveKillToastTip();
        RemoveKillComboTip();
    }
}
