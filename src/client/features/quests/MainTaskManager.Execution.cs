using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>
/// Takes the role to what a task needs next. Tasks of some kinds go on by themselves, one after another: the auto task.
/// </summary>
public partial class MainTaskManager
{
    /// <summary>What runs by itself ends before its next step.</summary>
    private const int StopsSoon = -1;

    // Milliseconds.

    private const uint TimeToArrive = 600;
    private const uint TimeToLook = 2000;

    private Package.Task.TaskType mLastAutoType;
    private uint mExecuteDelayId;

    /// <summary>What goes on in a moment is the meeting for which the role has flown.</summary>
    private bool mIsLanding;

    /// <summary>Every kind goes on by itself. Scripts set it, and the next one, too.</summary>
    public bool IsAllAuto { get; set; }

    public bool IsAutoFast { get; set; }

    /// <summary>0 when nothing runs by itself.</summary>
    public int AutoTaskId
    {
        get;
        set
        {
            if (value == field)
            {
                return;
            }
            field = value;
            Log.Info(value switch { StopsSoon => "停止延迟执行任务!!!", 0 => "结束委托任务!!!", _ => $"委托任务->{value}" });
            EventDispatcher.Broadcast(EventNames.ChangeAutoTask, value);
        }
    }

    /// <summary>The one that goes on in a moment.</summary>
    public int DelayExecuteTaskId { get; set; }

    /// <summary>The role came to this town for a task.</summary>
    public bool IsSwitchCityByTask { get; set; }

    /// <summary>The current task goes on when the town is back.</summary>
    public bool IsOpenAgainOnEnable { get; set; }

    /// <summary>Something else than a talk stands before the town, or the role isn't there.</summary>
    public bool IsTownCovered => EntityWorld.Instance.EntSelf is { IsInBattle: true } // the town is still shown at the beginning of the way
        || (UIManagerControl.Instance is var views && (views.IsOpen("ChapterUI") || !(views.IsOpen("TownUI") || views.IsOpen("TalkUI"))));

    /// <param name="taskId">below 1 for the current one</param>
    /// <returns>false when there is nothing to do for it</returns>
    public bool ExecuteTask(int taskId, bool isFast) => ExecuteTask(GetTask(taskId < 1 ? CurTaskId : taskId, true), isFast, false);

    public bool ExecuteTask(BaseTask? task, bool isFast, bool isFromClick)
    {
        if (task == null)
        {
            CurTaskId = 0;
            Log.Info("<color=red>Error:</color>没指定当前任务！");
            return false;
        }
        if (!isFromClick && task is LinkTask { Task.status: TaskReceived })
        {
            return false;
        }
        CurTaskId = task.Task.taskId;
        if (IsAutoTaskType(task.Task.taskType))
        {
            AutoTaskId = CurTaskId;
        }
        return task.Execute(isFast || IsAutoFast, isFromClick);
    }

    public bool IsAutoTaskType(Package.Task.TaskType type) => IsAllAuto || AutoTaskType?.Contains((int)type) == true;

    /// <param name="isStopAuto">the player wants something else</param>
    public void StopToNPC(bool isStopAuto)
    {
        EntityWorld.Instance.EntSelf?.StopNavToNPC();
        EventDispatcher.Broadcast(EventNames.EndNav);
        EventDispatcher.Broadcast(GuideManager.EventNames.OnEndNav);
        StopDelayed();
        IsAutoGoingToNPC = false;
        if (isStopAuto)
        {
            AutoTaskId = mEnterNpcCount = 0;
        }
    }

    /// <summary>The player has taken the reins, unless he is only being led on.</summary>
    public void EndWalk()
    {
        if (EntityWorld.Instance.EntSelf is { } self && self.CheckCancelNavToNPC())
        {
            StopToNPC(true);
        }
    }

    /// <summary>The player has chosen a journey: no task takes the role back from it.</summary>
    public void LetTravel()
    {
        RadarManager.Instance.StopNav();
        StopToNPC(true);
        IsSwitchCityByTask = IsOpenAgainOnEnable = false;
    }

    /// <summary>The next task doesn't go on by itself.</summary>
    public void StopDelayed()
    {
        TimerHeap.DelTimer(mExecuteDelayId);
        mExecuteDelayId = 0;
        if (mIsLanding)
        {
            EndFlight();
        }
    }

    /// <summary>Who has opened a window on the way isn't taken from it: the current task goes on once it is closed.</summary>
    /// <returns>false when there is nothing to wait for</returns>
    public bool WaitForPlayer()
    {
        if (IsTownCovered)
        {
            IsOpenAgainOnEnable = true;
            return true;
        }
        if (UIManagerControl.Instance.IsWindowOpen)
        {
            DelayExecute();
            return true;
        }
        return false;
    }

    /// <summary>The story waits for a higher level, and there is something that helps.</summary>
    public bool HasUpgradeTips(Package.Task record) =>
        record is { taskType: Package.Task.TaskType.MainTask, status: TaskNotOpen } && TipsSystems?.Exists(SystemOpenManager.IsSystemOn) == true;

    /// <summary>A menu of them.</summary>
    public void ShowUpgradeTips()
    {
        var buttons = (TipsSystems ?? []).Where(SystemOpenManager.IsSystemOn).Select(GameTables.Instance.Row<SystemOpen>).OfType<SystemOpen>().Select(row => new ButtonInfoData
        {
            buttonName = Words.Of(row.name),
            color = ButtonColorMgr.BTN.YELLOW,
            onCall = () => LinkNavigationManager.SystemLink(row.id, true, null),
        }).ToList();
        if (buttons.Count > 0 && UIManagerControl.Instance.OpenUI("PopButtonsAdjustUI", UINodesManager.MiddleUIRoot) is { } menu)
        {
            menu.Transform.LocalPosition = new Vector3(-370, 100, 0);
            PopButtonsAdjustUIViewModel.Instance.SetButtonInfos(buttons);
        }
    }

    private void ReleaseExecution()
    {
        TimerHeap.DelTimer(mExecuteDelayId);
        mExecuteDelayId = 0;
        mIsLanding = false;
        AutoTaskId = DelayExecuteTaskId = 0;
        mLastAutoType = default;
        IsSwitchCityByTask = IsOpenAgainOnEnable = false;
    }

    /// <summary>The next task of its line takes the place of the one that ran by itself; beginners choose each of the story's.</summary>
    private void GoOnByItself(Package.Task record)
    {
        if (AutoTaskId < 1)
        {
            return;
        }
        if (SelfLevel < AutoFreeLevel && record is { taskType: Package.Task.TaskType.MainTask, status: TaskCanAccept })
        {
            StopToNPC(true);
            AutoTaskId = StopsSoon;
        }
        else if (record.taskType == mLastAutoType)
        {
            AutoTaskId = record.taskId;
        }
    }

    private void OnTownUISetActive(bool isShown)
    {
        if (!isShown)
        {
            return;
        }
        var isBusy = EnterNPCAfterFlight();
        isBusy |= EmptyQueue(QuickAcceptQueue, QuickAcceptTask, isBusy, "接取");
        isBusy |= EmptyQueue(QuickCommitQueue, QuickCommitTask, isBusy, "提交");
        if (OpenNpcMenuAgainOnEnable is { } menu)
        {
            OpenNpcMenuAgainOnEnable = null;
            EventDispatcher.Broadcast(EventNames.OpenNPCMenu, menu);
        }
        if (isBusy)
        {
            return;
        }
        if (IsNeedExecuteTask())
        {
            DelayExecute();
        }
        else if (OpenNpcSystemAgainOnEnable is { } npc)
        {
            OpenNpcSystemAgainOnEnable = null;
            EventDispatcher.Broadcast(EventNames.OpenNPCSystem, npc);
            CityManager.Instance.NeedDelayEnterNPC = false;
        }
    }

    /// <summary>The fly shoe has brought the role to somebody in another town.</summary>
    private bool EnterNPCAfterFlight()
    {
        var npcId = NpcId;
        if (CityManager.Instance is not { NeedSwitchCity: true, NeedDelayEnterNPC: true } || !IsTaskNpc(npcId) || !GetTask(CurTaskId, out var task))
        {
            return false;
        }
        IsOpenAgainOnEnable = false; // this is the way on
        EnterNPCSoon(task, npcId);
        return true;
    }

    private void EnterNPCSoon(BaseTask task, int npcId)
    {
        mIsLanding = true;
        mExecuteDelayId = TimerHeap.AddTimer(TimeToArrive, 0, () =>
        {
            mExecuteDelayId = 0;
            mIsLanding = false;
            if (GuideManager.Instance.IsNPCEnterLock)
            {
                Log.Info($"任务[{task.Task.taskId}]延迟后被新手开关拦截!!!");
                EndFlight();
            }
            else if (WaitForPlayer())
            {
                EndFlight();
            }
            else
            {
                task.OnEnterNPC(npcId);
            }
        });
    }

    /// <summary>Nobody is met after it, and the next one can begin.</summary>
    private void EndFlight() => mIsLanding = CityManager.Instance.NeedDelayEnterNPC = false;

    /// <summary>One to another town ends only once that is shown.</summary>
    private void EndFlightHere()
    {
        if (!CityManager.Instance.NeedSwitchCity)
        {
            EndFlight();
        }
    }

    /// <summary>Only one of those that lead the role about has its turn.</summary>
    /// <returns>true when one had</returns>
    private static bool EmptyQueue(List<BaseTask> queue, Action<BaseTask> run, bool isBusy, string what)
    {
        var hasLed = false;
        foreach (var task in queue.ToArray())
        {
            if (task is LinkTask)
            {
                run(task);
            }
            else if (isBusy || hasLed)
            {
                Log.Info($"<color=red>Error:</color>配置冲突，多个触发类型任务同时{what}[{task.Task.taskId}]");
            }
            else
            {
                hasLed = true;
                run(task);
            }
        }
        queue.Clear();
        return hasLed;
    }

    /// <summary>The player has come back from where a task had sent him.</summary>
    private bool IsNeedExecuteTask()
    {
        if (MySceneManager.Instance is { IsCurrentGuildFieldScene: true } or { IsCurrentGuildWarCityScene: true })
        {
            IsOpenAgainOnEnable = false; // his guild has called him since
            return false;
        }
        if (GuideManager.Instance.guide_lock || GodWeaponManager.Instance.WeaponLock || !GetTask(CurTaskId, out var task))
        {
            return false;
        }
        if (task is FightTask { IsVictory: true } fight)
        {
            fight.IsVictory = false;
            return true;
        }
        if (IsSwitchCityByTask)
        {
            IsSwitchCityByTask = false;
            return true;
        }
        var isAgain = IsOpenAgainOnEnable;
        IsOpenAgainOnEnable = false;
        return isAgain;
    }

    private void DelayExecute()
    {
        TimerHeap.DelTimer(mExecuteDelayId);
        mIsLanding = false;
        mExecuteDelayId = TimerHeap.AddTimer(TimeToLook, 0, () => UIQueueManager.Instance.WhenFree(ExecuteDelayed));
    }

    private void ExecuteDelayed()
    {
        if (mExecuteDelayId == 0)
        {
            return;
        }
        mExecuteDelayId = 0;
        if (WaitForPlayer())
        {
            return;
        }
        if (GuideManager.Instance.guide_lock)
        {
            DelayExecute(); // the player looks at what the guide shows; whoever goes elsewhere meanwhile ends the waiting
            return;
        }
        ExecuteTask(0, false);
    }
}
