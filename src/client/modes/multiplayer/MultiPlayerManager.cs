using Package;

namespace Game;

/// <summary>
/// Fights that several players enter together while their activity is open: as a team, or put together by the server.
/// </summary>
public sealed class MultiPlayerManager : BaseSubSystemManager, ITeamRuleManager
{
    private const int NobodyText = 516118;
    private const int LaterText = 530103;
    private const int GoAloneText = 530104;
    private const int CanceledText = 530102;
    private const int HasLeftText = 530105;

    private MultiPlayerManager()
    {
    }

    public static MultiPlayerManager Instance { get; } = new();

    /// <summary>Today.</summary>
    public int remainChallengeTimes { get; private set; }

    public override void Release()
    {
        remainChallengeTimes = 0;
        MultiPlayerInstance.Instance.isMulti = false; // who comes to the login out of such a fight never asks to leave it
    }

    /// <param name="activityName">nobody asks for it</param>
    public void OpenMultiPlayerUI(int activityID, string activityName) =>
        LinkNavigationManager.Open(0, "MultiPlayerUI", UINodesManager.NormalUIRoot, true, UIType.FullScreen, activityID);

    public void CheckCanStartFight() =>
        TeamBasicManager.Instance.OnClickStart(DungeonType.ENUM.Team, SendDarkTrainAutoMatchReq, SendDarkTrainChallengeReq);

    public void SendDarkTrainAutoMatchReq() =>
        InstanceManager.SecurityCheck(InstanceType.DungeonMutiPeople, static () => SendEntry(new DarkTrainAutoMatchReq()), null);

    public void SendDarkTrainChallengeReq() => SendEntry(new DarkTrainChallengeReq());

    /// <summary>The server looks for a team.</summary>
    public void SendDarkTrainQuickEnterReq() => SendEntry(new DarkTrainQuickEnterReq());

    public void SendDarkDarkTrainCancelMatchReq() => VitalSend(new DarkTrainCancelMatchReq());

    public void SendPveExitBattleReq()
    {
        MultiPlayerInstance.Instance.isMulti = false;
        VitalSend(new PveExitBattleReq());
    }

    public void SendExitBattleReq() => VitalSend(new ExitBattleReq { realRoleId = EntityWorld.Instance.EntSelf?.ID ?? 0 });

    public void OnMakeTeam(DungeonType.ENUM dungeonType, List<int> dungeonParams, int systemID) =>
        TeamBasicManager.Instance.OnMakeTeamByDungeonType(dungeonType, dungeonParams, systemID);

    /// <summary>Nobody waits for longer than the count-down.</summary>
    public void OnMatchRes(int countDown, bool isOrder, Action? callBack) => TeamBasicManager.Instance.OnMatchRes(countDown, false, SendDarkDarkTrainCancelMatchReq);

    public void OnChallengeRes() => TeamBasicManager.Instance.OnChallengeSuccessCallBack(DungeonType.ENUM.Team, 0, TeamBasicManager.Instance.CdTime, null);

    /// <summary>A team may go as it is.</summary>
    public void OnMatchFailedCallBack()
    {
        if (!TeamBasicManager.Instance.IsTeamLeader())
        {
            Toast.Show(NobodyText);
            return;
        }
        Dialog.Ask(NobodyText, SendDarkTrainChallengeReq, yesButton: GoAloneText, noButton: LaterText);
    }

    protected override void AddListener()
    {
        Answer<PveTodayChallengeCountNty>(down =>
        {
            remainChallengeTimes = down.count;
            EventDispatcher.Broadcast(EventNames.RefreshChallengeCount, down.count);
        });
        NetworkManager.AddListenEvent<DarkTrainAutoMatchRes>((state, down) => Follow(state, down?.reasons, () => WaitForOthers("match_auto_time")), ServerType.Data);
        NetworkManager.AddListenEvent<DarkTrainChallengeRes>((state, down) => Follow(state, down?.reasons, OnChallengeRes), ServerType.Data);
        Answer<DarkTrainQuickEnterRes>(_ => WaitForOthers("match_2_time"));
        Answer<DarkTrainCancelMatchRes>(static _ => Toast.Show(CanceledText));
        Answer<PveEnterBattleNty>(OnPveEnterBattleNty);
        Answer<PveReadyTimeNty>(OnPveReadyTimeNty);
        Answer<PveBattleResultNty>(static down =>
        {
            InstanceManager.StopAllClientAI(true);
            UIManagerControl.Instance.HideUI("DialogBoxUI"); // whether to go with who has left
            MultiPlayerInstance.Instance.GetInstanceResult(down);
        });
        Answer<PvePlayerExitNty>(OnPvePlayerExitNty);
        Answer<PveExitBattleRes>(OnPveExitBattleRes, InstanceManager.OnExitRefused);
        Answer<ExitBattleRes>(static _ => { });
    }

    private static void Follow(short state, List<TeamDetailReason>? reasons, Action follow)
    {
        if (state == Status.SUCCESS)
        {
            follow();
        }
        else
        {
            TeamReasons.Show(state, reasons, false);
        }
    }

    /// <param name="key">the setting that has the seconds</param>
    private void WaitForOthers(string key) => OnMatchRes(TeamManager.GetMatchTime(key), false, null);

    private static void OnPveEnterBattleNty(PveEnterBattleNty down)
    {
        MultiPlayerInstance.Instance.isMulti = true;
        Log.Info("服务端通知客户端进入多人副本战斗成功");
        UIManagerControl.Instance.UnLoadUIPrefab("MatchUI");
        Log.Info("down.DungeonID-------" + down.dungeonId);
        InstanceManager.ChangeInstanceManager(down.dungeonId, false);
    }

    private static void OnPveReadyTimeNty(PveReadyTimeNty down)
    {
        Log.Info("down.time" + down.time);
        if (down.time == 0)
        {
            FigureTime.CanleTimer(false);
        }
    }

    /// <summary>The others have gone; the player may follow.</summary>
    private void OnPvePlayerExitNty(PvePlayerExitNty down)
    {
        var names = string.Concat(down.roles.Where(static role => role.roleId != EntityWorld.Instance.EntSelf?.ID).Select(static role => role.roleName));
        Dialog.Ask(
            names + Words.Of(HasLeftText),
            () =>
            {
                SendPveExitBattleReq();
                SendExitBattleReq();
            });
    }

    private static void OnPveExitBattleRes(PveExitBattleRes down)
    {
        InstanceManager.ChangeInstanceManager(CityInstance.Instance, false);
        if (down.forceExit)
        {
            EventDispatcher.Broadcast(SceneLoadedUISetting.SHOW_TOWN_UI);
        }
    }
}
