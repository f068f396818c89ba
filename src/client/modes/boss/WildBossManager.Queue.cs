using GameData;
using Package;

namespace Game;

/// <param name="hpLmt">0 while it isn't known</param>
public record WildBossUICurrentData(int career, string name, long curHp, long hpLmt);

/// <param name="rank">from 1 on</param>
public record WildBossUIWaitingData(int rank, int career, string name, int fighting);

/// <summary>The queue before a boss that others fight. Who waits can enter nothing else without leaving it.</summary>
public partial class WildBossManager
{
    private const int NotReady = -2; // instead of the number of those ahead
    private const int NotReadyText = 505176;
    private const int LeaveQuestion = 505174;
    private const int LeaveButton = 505177;

    /// <summary>The last word of the server; null for who doesn't wait.</summary>
    private WildBossQueueUpNty? queue;

    /// <summary>A challenge was sent: the next word on the queue opens its view.</summary>
    private bool isWaitingShowQueueDialog;

    /// <summary>The view is to follow the queue.</summary>
    private bool isShowingQueueDialog;

    private WildBossQueueUpNty.QueueDetailInfo detail = new();

    public bool IsSingleBossWaiting => queue is { teamBoss: false };

    public bool IsMultiBossWaiting => queue is { teamBoss: true };

    /// <summary>Those ahead; below 0 nobody waits.</summary>
    public int SingleBossWaitingNum => IsSingleBossWaiting ? queue!.queueCount : -1;

    public int MultiBossWaitingNum => IsMultiBossWaiting ? queue!.queueCount : -1;

    public int SingleBossWaitingBossRank => RankOf(queue?.bossLv ?? 0, false);

    public int MultiBossWaitingBossRank => RankOf(queue?.bossLv ?? 0, true);

    public string SingleBossWaitingBossName => NameOf(queue?.bossCode ?? 0);

    public string MultiBossWaitingBossName => NameOf(queue?.bossCode ?? 0);

    public void ShowQueueDialog()
    {
        isShowingQueueDialog = true;
        UpdateQueueDialog();
    }

    public void UpdateQueueDialog()
    {
        if (queue is not { } told
            || GameTables.Instance.Row<Monster>(told.bossCode) is not { } monster
            || WildBossWaitingUI.OpenView() is not { } view)
        {
            return;
        }
        var waiting = detail.queueRoles.Select(static (role, index) => (role.roleId, Row: new WildBossUIWaitingData(index + 1, role.career, role.name, role.fighting))).ToList();
        view.SetData(
            monster.icon2,
            Words.Of(monster.name),
            RankOf(told.bossLv, told.teamBoss),
            detail.bossHpLmt > 0 ? (float)detail.bossHp / detail.bossHpLmt : 1,
            detail.challengingRoles.ConvertAll(static role => new WildBossUICurrentData(role.career, role.name, role.hp, role.hpLmt)),
            waiting.ConvertAll(static entry => entry.Row),
            waiting.Find(static entry => entry.roleId == EntityWorld.Instance.EntSelf?.ID).Row);
    }

    public void CloseQueueDialog()
    {
        isShowingQueueDialog = false;
        UIManagerControl.Instance.HideUI("WildBossWaitingUI");
    }

    private void AddQueueListeners()
    {
        Answer<WildBossQueueUpNty>(OnWildBossQueueUpNty);
        Answer<WildBossQueueUpDetailRes>(static _ => { });
        Answer<WildBossCancelQueueUpRes>(OnWildBossCancelQueueUpRes);
        Listen(WildBossManagerEvent.ShowQueue, ShowQueueDialog);
        Listen(WildBossManagerEvent.UpdateQueue, () => AskOfQueue(new WildBossQueueUpDetailReq()));
        Listen(WildBossManagerEvent.QuitQueue, () =>
        {
            CloseQueueDialog();
            AskOfQueue(new WildBossCancelQueueUpReq());
        });
    }

    private void ForgetQueue()
    {
        (queue, detail) = (null, new());
        isWaitingShowQueueDialog = isShowingQueueDialog = false;
    }

    private bool IsWaitingFor(int boss) => queue is { queueCount: >= 0 } && queue.idx == boss;

    private void AskOfQueue(object request)
    {
        if (queue != null)
        {
            VitalSend(request);
        }
    }

    private void OnWildBossQueueUpNty(WildBossQueueUpNty down)
    {
        if (isWaitingShowQueueDialog)
        {
            TeamBasicManager.Instance.CloseTeamStartFightReplyUI(); // others were faster: nobody is asked yet
        }
        queue = down;
        detail = down.detail ?? detail;
        isShowingQueueDialog |= isWaitingShowQueueDialog;
        isWaitingShowQueueDialog = false;
        if (down.queueCount < 0)
        {
            CloseQueueDialog();
        }
        else if (isShowingQueueDialog)
        {
            UpdateQueueDialog();
        }
        if (down.queueCount == NotReady)
        {
            Toast.Show(NotReadyText);
        }
        TellWaitingNum(down, down.queueCount);
    }

    /// <summary>The entry that was held by the wait goes on.</summary>
    private void OnWildBossCancelQueueUpRes(WildBossCancelQueueUpRes down)
    {
        if (queue is { } left)
        {
            ForgetQueue();
            TellWaitingNum(left, -1);
        }
        if (InstanceManager.IsInSecurityCheck)
        {
            InstanceManager.ContinueSecurityCheck();
        }
    }

    private static void TellWaitingNum(WildBossQueueUpNty told, int ahead) => EventDispatcher.Broadcast(
        told.teamBoss ? WildBossManagerEvent.OnMultiWaitingNumChanged : WildBossManagerEvent.OnSingleWaitingNumChanged,
        RankOf(told.bossLv, told.teamBoss),
        NameOf(told.bossCode),
        ahead);

    private bool SingleSecurityCheck(Action passAction, Action blockAndCancelAction) => SingleBossWaitingNum < 0 || AskToLeave(SingleTitle, blockAndCancelAction);

    private bool MultiSecurityCheck(Action passAction, Action blockAndCancelAction) => MultiBossWaitingNum < 0 || AskToLeave(MultiTitle, blockAndCancelAction);

    /// <summary>False: the entry waits for the answer.</summary>
    private bool AskToLeave(int title, Action stay)
    {
        Dialog.Ask(
            LeaveQuestion,
            () => AskOfQueue(new WildBossCancelQueueUpReq()),
            no: stay, yesButton: LeaveButton, noButton: CancelText, canTapAway: false, title: title);
        return false;
    }
}
