/*
 * Shows the board of task groups and turns presses into requests to the server. Events from the
 * task system lead to Redraw, ShowGroups or ShowInfo, which read everything anew from
 * MainTaskManager. ShowGroups counts the groups by state before it fills the cards, because
 * CanTakeMore and Exchange rest on those counts. OnClickGroup and Exchange send requests but don't
 * change the cards; these follow when the next event arrives. Disabling the window stops the
 * countdown and clears the counts.
 */
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>The groups of small tasks that are offered: taken, given up, exchanged and rewarded as one.</summary>
public class ZeroTaskUI : UIBase<ZeroTaskUI>
{
    private const int RefreshCard = 39003;
    private const string Dark = "<color=#e9c46f>";

    // Words.
    private const int Title = 530907;
    private const int ExtraTitle = 530909;
    private const int RefreshButton = 310030;
    private const int DoneText = 530581;
    private const int FreeText = 530582;
    private const int CardsText = 530583;
    private const int NextFreeText = 530584;
    private const int NoneLeftText = 530585;
    private const int WaitText = 530586;
    private const int FinishFirstText = 530587;
    private const int ExtraGotText = 530588;
    private const int FullText = 310032;
    private const int AbandonTitle = 621270;
    private const int AbandonText = 310037;
    private const int RefreshedText = 310045;
    private const int RewardTitle = 310048;

    /// <summary>
    /// Cards are kept and filled again by position, so the card at index i shows the group at index
    /// i of the current list.
    /// </summary>
    private readonly List<ZeroTaskItem> mZeroTaskList = [];
    /// <summary>
    /// The four counts are made anew by ShowGroups and are 0 while the window is disabled.
    /// </summary>
    private int mCanAcceptTaskCount;
    private int mReceivedTaskCount;
    private int mCommintTaskCount;
    private int mFinishedTaskCount;

    /// <summary>The last exchange cost nothing.</summary>
    private bool mIsUseFreeTime;

    /// <summary>
    /// Null while no countdown runs.
    /// </summary>
    private TimeCountDown? mFreeTimesCountDown;

    private static MainTaskManager Manager => MainTaskManager.Instance;

    /// <summary>Groups that were taken fill the day too.</summary>
    private bool CanTakeMore => mReceivedTaskCount + mCommintTaskCount < Manager.ZeroTaskTimes;

    public void RemoveZeroTaskCountDown()
    {
        mFreeTimesCountDown?.Dispose();
        mFreeTimesCountDown = null;
    }

    public void ClearStatus() => mCanAcceptTaskCount = mReceivedTaskCount = mCommintTaskCount = mFinishedTaskCount = 0;

    protected override void InitUI()
    {
        base.InitUI();
        SetText("txTitle", GameDataUtils.GetChineseContent(Title, "悬赏公告"));
        SetText("txExtraReward", GameDataUtils.GetChineseContent(ExtraTitle, "完成所有任务可获得:"));
        SetText("BtnRefreshText", GameDataUtils.GetChineseContent(RefreshButton, "刷新任务"));
        On("BtnRefresh", Exchange);
        On("BtnExtraReward", ShowExtraReward);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.SortTaskList, Redraw);
        Listen<Package.Task?>(EventNames.UpdateTaskData, _ => ShowGroups());
        Listen(EventNames.PushOtherData, ShowInfo);
        // The message appears only after an exchange paid with a card. The answer doesn't say how
        // it was paid, so Exchange notes that beforehand.
        Listen(EventNames.RefreshZeroTaskRes, () =>
        {
            if (!mIsUseFreeTime)
            {
                Toast.Show(RefreshedText);
            }
        });
    }

    protected override void UpdateDataUI()
    {
        Redraw();
        WaitUI.CloseUI(0);
    }

    protected override void OnDisable()
    {
        // The countdown writes to this window's text, so it must not outlive the time the window
        // is shown.
        RemoveZeroTaskCountDown();
        ClearStatus();
        base.OnDisable();
    }

    private void Redraw()
    {
        ShowGroups();
        ShowInfo();
    }

    private void ShowGroups()
    {
        // Events can come while the board is hidden. Returning here leaves the counts cleared, as
        // OnDisable set them.
        if (!SceneObject.ActiveInHierarchy)
        {
            return;
        }
        ClearStatus();
        // The first id gets no card and isn't counted. An id without a task stays in the list as
        // null, which keeps the positions of the others.
        var tasks = Manager.ZeroTaskId.Skip(1).Select(id => Manager.GetTask(id)).ToList();
        // Has to be finished before the first card is filled, since CanTakeMore needs the counts
        // of the whole board. With 2 taken, 1 waiting for its prize and 4 times left, 3 < 4 allows
        // another; with 3 times left it doesn't.
        tasks.ForEach(Count);
        for (var i = 0; i < tasks.Count; i++)
        {
            // The index grows by one, so at most one card is missing at each step, and adding it
            // makes the index valid.
            if (i == mZeroTaskList.Count)
            {
                mZeroTaskList.Add(MakeCard());
            }
            // A card without a task is hidden, not destroyed, and serves again when its position
            // is filled.
            mZeroTaskList[i].SceneObject.SetActive(tasks[i] != null);
            mZeroTaskList[i].SceneObject.Name = tasks[i] != null ? nameof(ZeroTaskItem) + (i + 1) : "Unused";
            if (tasks[i] is { } task)
            {
                mZeroTaskList[i].SetData(task, CanTakeMore);
            }
        }
    }

    private void Count(BaseTask? task)
    {
        switch (ZeroTaskItem.StateOf(task))
        {
            case null:
                break;
            // Relies on the order of the enum: states that come before TaskCanAccept are counted
            // with it. Exchange reads this count to see whether a group is there that hasn't been
            // taken.
            case <= TaskCanAccept:
                mCanAcceptTaskCount++;
                break;
            case TaskReceived:
                mReceivedTaskCount++;
                break;
            case WaitingToClaimPrize:
                mCommintTaskCount++;
                break;
            case TaskFinished:
                mFinishedTaskCount++;
                break;
        }
    }

    private ZeroTaskItem MakeCard()
    {
        var card = ResourceManager.GetInstantiate2Prefab(nameof(ZeroTaskItem))!;
        ViewTools.SetParent(FindTransform("Grid"), card, true);
        var item = card.GetComponent<ZeroTaskItem>()!;
        item.EventHandler = OnClickGroup;
        return item;
    }

    private void ShowInfo()
    {
        var (left, most, free) = (Manager.ZeroTaskTimes, Manager.ZeroMaxTimes, Manager.ZeroTaskFreeTimes);
        SetText("txFinishTimes", $"{Words.Of(DoneText)}{Dark}{most - left}/{most}</color>");
        // Once the free exchanges are used up, the line shows how many cards the player holds to
        // pay with.
        SetText("txFreeTimes", free > 0 ? $"{Words.Of(FreeText)}{Dark}{free}</color>" : Words.Of(CardsText, BackpackManager.Instance.OnGetGoodCount(RefreshCard)));
        // Stays as the text when no countdown starts below.
        ShowNextFree("00:00:00");
        // ShowInfo runs on several events, so the former countdown has to go first, or two would
        // write to the same text.
        RemoveZeroTaskCountDown();
        // Seconds until the next free exchange: a refresh time of 1000 at server second 940 leaves
        // 60.
        var seconds = Manager.ZeroTaskRefreshTime - TimeManager.Instance.PreciseServerSecond;
        // No countdown runs when the time has passed, when the free exchanges are at their maximum
        // or while the board is hidden.
        if (Manager.ZeroTaskRefreshTime >= 0 && seconds > 0 && free < Manager.ZeroTaskFreeMaxTimes && SceneObject.ActiveInHierarchy)
        {
            // The callback reads the field and not a local, so it always asks the countdown that
            // is current.
            mFreeTimesCountDown = new TimeCountDown(seconds, TimeFormat.HHMMSS, () => ShowNextFree(mFreeTimesCountDown!.GetTime()), static () => { }, true);
            // Shows the starting time at once instead of waiting for the first tick.
            ShowNextFree(mFreeTimesCountDown.GetTime());
        }
        ResourceManager.SetIconSprite(FindComponent<Image>("BtnExtraReward"), left > 0 ? "dailytask_icon_bag9" : "dailytask_icon_bag10");
    }

    private void ShowNextFree(string time) => SetText("txNextTime", $"{Words.Of(NextFreeText)}{Dark}{time}</color>");

    private void OnClickGroup(BaseTask task)
    {
        // Requests name a group by its slot, the first number of extParams, not by the id of the
        // task.
        var slot = task.Task.extParams[0];
        if (Manager.ZeroTaskTimes <= 0)
        {
            return;
        }
        switch (ZeroTaskItem.StateOf(task))
        {
            case TaskNotOpen:
                Toast.Show(FullText);
                break;
            // If the day has no room for another group, no case matches and the press does
            // nothing, which fits the gray button of the card.
            case TaskCanAccept when CanTakeMore:
                Manager.SendTaskGroupAcceptReq(slot);
                break;
            case TaskReceived:
                // Giving up asks first; the request goes out only from the dialog's callback.
                Dialog.Ask(AbandonText, () => Manager.SendAbandonTaskReq(slot), title: AbandonTitle);
                break;
            case WaitingToClaimPrize:
                Manager.SendGetZeroCityPrizeReq(slot);
                break;
        }
    }

    private void Exchange()
    {
        // The order of the checks decides which message is seen: times left, a request still
        // locked, then whether there is anything to exchange. Payment comes last.
        if (Manager.ZeroTaskTimes <= 0)
        {
            Toast.Show(NoneLeftText);
        }
        else if (Manager.ZeroTaskRefreshLock)
        {
            // Keeps a second request from going out while the manager holds the lock.
            Toast.Show(WaitText);
        }
        else if (mCanAcceptTaskCount + mFinishedTaskCount == 0)
        {
            Toast.Show(FinishFirstText);
        }
        else if (Manager.ZeroTaskFreeTimes > 0 || BackpackManager.Instance.OnGetGoodCount(RefreshCard) > 0)
        {
            // Noted before sending, because the free count can be different when the answer comes.
            // Free exchanges go before cards: with 1 free and 5 cards this is true.
            mIsUseFreeTime = Manager.ZeroTaskFreeTimes > 0;
            Manager.SendZeroCityRefreshReq();
        }
        else
        {
            // Without a free exchange or a card the player is led to where cards are had;
            // following that link also closes the board.
            LinkNavigationManager.ItemNotEnoughToLink(RefreshCard, true, () =>
            {
                LinkNavigationManager.SystemLink(SystemID.XMarket2, true, null);
                Close();
            }, true);
        }
    }

    private static void ShowExtraReward()
    {
        if (Manager.ZeroTaskTimes <= 0)
        {
            Toast.Show(ExtraGotText);
        }
        else if (Manager.ExtraRewardDatas.Find(static row => row.taskType == (int)Package.Task.TaskType.ZeroCity) is { } row
            && LinkNavigationManager.OpenRewardUI(UINodesManager.MiddleUIRoot) is RewardUI view)
        {
            view.SetRewardItem(Words.Of(RewardTitle), row.reward.ConvertAll(static pair => (pair.key, pair.value)), true, true, null);
        }
    }
}
