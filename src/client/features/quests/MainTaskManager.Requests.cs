using Package;
using static Package.Task.TaskStatus;
using static Package.Task.TaskType;

namespace Game;

/// <summary>Taking tasks, reporting what only the client can see, and handing in.</summary>
public partial class MainTaskManager
{
    private const int ZeroTaskParams = 6;

    // The task of the request under way; 0 for none. An answer doesn't name it.

    private int mLastAcceptTaskId;
    private int mLastCommitTaskId;
    private int mLastFinishTaskId;

    /// <summary>Views that ask for something wait for the last answer.</summary>
    public static bool ClickLock => IsUnderWay<AcceptTaskReq>() || IsUnderWay<CommitTaskReq>();

    /// <summary>The last reward was paid for to be doubled.</summary>
    public bool IsUseDiamond { get; private set; }

    // What takes or ends itself once the town is there.

    public List<BaseTask> QuickAcceptQueue { get; } = [];

    public List<BaseTask> QuickCommitQueue { get; } = [];

    private bool IsInCity => mAllCityDatas.Exists(static city => city.scene == MySceneManager.Instance.CurSceneID);

    /// <param name="zeroId">the group of a task of the board, otherwise 0</param>
    public void SendAcceptTaskReq(int id, int zeroId)
    {
        Log.Info($"<请求接受[{id}]任务, 任务组[{zeroId}]>");
        mLastAcceptTaskId = id;
        VitalSend(new AcceptTaskReq { taskId = id, taskNumber = zeroId });
    }

    public void SendCommitTaskReq(int id, bool isUseDiamond, int zeroId)
    {
        Log.Info($"<请求提交[{id}]任务, 任务组[{zeroId}], 是否花费钻石:{isUseDiamond}>");
        if (id == AutoTaskId && GetTask(id, out var task))
        {
            mLastAutoType = task.Task.taskType;
        }
        (mLastCommitTaskId, IsUseDiamond) = (id, isUseDiamond);
        VitalSend(new CommitTaskReq { taskId = id, useDiamond = isUseDiamond, taskNumber = zeroId });
    }

    /// <summary>The answer is the task itself, in its next state.</summary>
    /// <param name="npcId">where it was done, if that matters; otherwise 0</param>
    public void SendFinishTaskReq(int id, int npcId)
    {
        Log.Info(npcId > 0 ? $"<请求完成变身任务[{id}], NPCid:{npcId}>" : $"<请求完成[{id}]任务>");
        mLastFinishTaskId = id;
        var request = new TaskDataNty { taskId = id };
        if (npcId > 0)
        {
            request.extraData = npcId;
        }
        VitalSend(request);
    }

    public void SendChallengeMirrorReq(int id) => SendEntry(new ChallengeMirrorReq { taskId = id });

    public void SendExitMirrorReq()
    {
        if (EntityWorld.Instance.ActSelf is { } actor && actor)
        {
            Log.Info("<请求退出野外副本>");
            VitalSend(new ExitMirrorReq { pos = Pos.FromScenePos(actor.FixTransform.Position) });
        }
    }

    /// <summary>The player has gone to praise the game.</summary>
    public void SendEvaluationRewardReq() => VitalSend(new EvaluationRewardReq());

    /// <summary>Whether it can take itself where the role is: what leads to people waits for the town.</summary>
    public static bool CanAcceptTask(BaseTask? task, bool isInCity) => task is LinkTask || (task is TriggerTask && isInCity);

    public static bool CanCommitTask(BaseTask? task, bool isInCity) => task is LinkTask { Data.type: not (19 or 21) } || (task is TriggerTask && isInCity);

    public static void QuickAcceptTask(BaseTask task)
    {
        Log.Info("↓↓↓↓↓快速接取任务↓↓↓↓↓");
        task.Accept();
    }

    public static void QuickCommitTask(BaseTask task)
    {
        Log.Info("↓↓↓↓↓快速提交任务↓↓↓↓↓");
        task.Commit(false);
    }

    /// <summary>Takes or ends a task that does so by itself.</summary>
    public void CheckQuickTask(BaseTask? task)
    {
        if (task is not { IsActive: true, Data: { } row })
        {
            return;
        }
        var isInCity = IsInCity;
        switch (task.Task.status)
        {
            case TaskCanAccept when row.quickReceive == 1 && !IsGroupToBeTaken(task.Task):
                if (CanAcceptTask(task, isInCity))
                {
                    QuickAcceptTask(task);
                }
                else
                {
                    QuickAcceptQueue.Add(task);
                }
                break;
            case WaitingToClaimPrize when row.quickAchieve == 1:
                if (isInCity || CanCommitTask(task, false))
                {
                    QuickCommitTask(task);
                }
                else
                {
                    QuickCommitQueue.Add(task);
                }
                break;
            case WaitingToClaimPrize when row.quickComplete == 1 && isInCity:
                UIQueueManager.Instance.WhenFree(() =>
                {
                    if (EntityWorld.Instance.EntSelf is { IsInBattle: false }) // the feast before it may have lasted into a fight
                    {
                        LinkNavigationManager.OpenTaskDescUI(task.Task.taskId, false, true);
                    }
                });
                break;
        }
    }

    /// <summary>The story goes on after the tasks of a weapon of the gods.</summary>
    public void ActiveMainTask()
    {
        GodWeaponTaskId = 0;
        if (!GetTask(MainTaskId, out var task))
        {
            return;
        }
        task.IsActive = true;
        if (task is { Data.quickReceive: 1, Task.status: TaskCanAccept })
        {
            task.Accept();
        }
    }

    private void AddRequestListeners()
    {
        AnswerToClick<AcceptTaskRes>(OnAcceptTaskRes, "接取时任务不存在!!!");
        AnswerToClick<CommitTaskRes>(OnCommitTaskRes, "提交时任务不存在!!!");
        Answer<ChallengeMirrorRes>(static _ => EndChallenge(true), static _ => EndChallenge(false));
        Answer<ResultMirrorNty>(static down =>
        {
            FieldInstance.Instance.GetInstanceResult(down);
            EventDispatcher.Broadcast(EventNames.MirrorResultNty, down.isWin);
        });
        Answer<ExitMirrorRes>(static _ => EventDispatcher.Broadcast(EventNames.ExitTaskFightResult), InstanceManager.OnExitRefused);
        Answer<PushEvaluationInfo>(static down =>
        {
            Log.Info("<弹出五星好评>");
            if (!SystemConfig.IsAudit && !string.IsNullOrEmpty(GameManager.Instance.AppUrl))
            {
                EventDispatcher.Broadcast(EventNames.UserFiveStarPraise, down.diamondNum);
            }
        });
    }

    private static void EndChallenge(bool isAccepted)
    {
        EventDispatcher.Broadcast(EventNames.ChallengeDungeonResult, isAccepted);
    }

    private void ReleaseRequests()
    {
        IsUseDiamond = false;
        mLastAcceptTaskId = mLastCommitTaskId = mLastFinishTaskId = 0;
        QuickAcceptQueue.Clear();
        QuickCommitQueue.Clear();
    }

    /// <param name="missing">only logged: the list that follows tells the player</param>
    private void AnswerToClick<T>(Action handler, string missing) where T : class => NetworkManager.AddListenEvent<T>(
        (state, _) =>
        {
            if (state == Status.SUCCESS)
            {
                handler();
            }
            else if (state == Status.TASK_NOT_EXISTED)
            {
                Log.Error(missing);
            }
            else
            {
                StateManager.Instance.StateShow(state, 0);
            }
        },
        ServerType.Data);

    /// <summary>The task itself has been told before.</summary>
    private void OnAcceptTaskRes()
    {
        if (!GetTask(mLastAcceptTaskId, out var task))
        {
            return;
        }
        Log.Info($"<返回接受[{mLastAcceptTaskId}]任务>");
        if (UIManagerControl.Instance.IsOpen("TownUI"))
        {
            task.AcceptAfter();
        }
        mLastAcceptTaskId = 0;
        EventDispatcher.Broadcast(EventNames.AcceptTaskRes, task);
    }

    private void OnCommitTaskRes()
    {
        if (!GetTask(mLastCommitTaskId, out var task))
        {
            return;
        }
        Log.Info($"<返回提交[{mLastCommitTaskId}]任务>");
        mLastCommitTaskId = 0;
        if (task.Task.status is WaitingToClaimPrize or TaskFinished)
        {
            task.CommitAfter();
            if (task.Task.taskType != MainTask || task.hasNextTask)
            {
                NextDeleteTask(task.Task.taskId);
            }
            task.IsActive = false; // the story's last one stays, and says so
        }
        if (task is { Task.taskType: GodWeaponTask, hasNextTask: false })
        {
            ActiveMainTask();
        }
        LastTaskIdDict[task.Task.taskType] = task.Task.taskId;
        if (IsShowGuildTaskGuide)
        {
            IsShowGuildTaskGuide = IsFirstGuildTask = false;
        }
        TellTasksChanged();
        EventDispatcher.Broadcast(EventNames.SortTaskList);
        GatherRewards(task);
        EventDispatcher.Broadcast(EventNames.FinishTaskNty, task);
        GoOnAfter(task);
    }

    /// <summary>For whoever shows them next.</summary>
    private void GatherRewards(BaseTask task)
    {
        var rewards = DisplayItemManager.Instance.ItemDataDict;
        task.GetTaskRewards(rewards, true);
        if (IsUseDiamond)
        {
            rewards.Values = rewards.Values.ConvertAll(count => count * UseDiamondMult);
        }
    }

    private void GoOnAfter(BaseTask task)
    {
        var (id, type) = (task.Task.taskId, task.Task.taskType);
        var weapons = GodWeaponManager.Instance;
        if (task.Task.status == TaskFinished && type == GodWeaponTask && (weapons.TownPlayQueue.Count > 0 || weapons.WeaponLock))
        {
            weapons.HasWeaponTaskFinish = id;
        }
        else if (task.Task.status == TaskFinished && type is GodWeaponTask or MainTask or BranchTask)
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.TaskFinish, id);
        }
        else if (type == ChangeCareer && !task.hasNextTask && !ChangeCareerManager.Instance.IsCareerChanged())
        {
            LinkNavigationManager.OpenChangeCareerUI();
            AutoTaskId = 0;
        }
    }
}
