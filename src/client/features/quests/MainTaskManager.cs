using System.Diagnostics.CodeAnalysis;
using GameData;
using Package;
using static Package.Task.TaskStatus;
using static Package.Task.TaskType;

namespace Game;

/// <summary>
/// The tasks of the role, as the server keeps them. Most kinds have one current task: when another takes its place, the old
/// one is finished and goes with the next that ends, so that views and effects can still show it.
/// </summary>
public partial class MainTaskManager : BaseSubSystemManager
{
    private const int LastMainTask = 200000;
    private const int LastBranchTask = 600000;
    private const int LastCareerTask = 700000;

    private readonly Dictionary<int, BaseTask> mTaskMap = [];
    private int mNextDestroyTaskId;

    /// <summary>Views have to sort their lists again.</summary>
    private bool mIsNeedRefreshList;

    public static MainTaskManager Instance { get; } = new();

    public IReadOnlyDictionary<int, BaseTask> TaskMap => mTaskMap;

    /// <summary>The task that was told or done last.</summary>
    public int CurTaskId { get; set; }

    // The current task of each kind; 0 for none.

    public int MainTaskId
    {
        get;
        private set
        {
            field = value;
            EventDispatcher.Broadcast(EventNames.CurTaskChange);
        }
    }

    public int RingTaskId { get; private set; }

    public int GuildTaskId { get; private set; }

    public int RingTask2Id { get; private set; }

    public int CareerTaskId { get; private set; }

    public int GodWeaponTaskId { get; private set; }

    public int TreasureTaskId { get; private set; }

    /// <summary>For each kind the task that was handed in last.</summary>
    public Dictionary<Package.Task.TaskType, int> LastTaskIdDict { get; } = [];

    public bool IsFirstGuildTask { get; private set; }

    /// <summary>The first task of a guild is pointed at.</summary>
    public bool IsShowGuildTaskGuide { get; set; }

    /// <summary>The account has changed: the list has to be built anew.</summary>
    public bool IsRelease { get; set; }

    /// <summary>The story waits while a weapon of the gods is won.</summary>
    public bool IsHasGodWeaponTask => GetTask(GodWeaponTaskId) is { IsActive: true, Task.status: not (TaskNotOpen or TaskFinished) };

    private static int SelfLevel => EntityWorld.Instance.EntSelf?.Lv ?? 0;

    /// <summary>The task before the current one; 0 for none.</summary>
    public static int GetFrontTaskId() => GameTables.Instance.Row<RenWuPeiZhi>(Instance.CurTaskId)?.frontTask ?? 0;

    public BaseTask? GetTask(int id, bool showLog = false)
    {
        GetTask(id, out var task, showLog);
        return task;
    }

    public bool GetTask(int id, [NotNullWhen(true)] out BaseTask? task, bool showLog = false)
    {
        if (mTaskMap.TryGetValue(id, out task))
        {
            return true;
        }
        if (showLog && id > 0)
        {
            Log.Info($"<color=red>Error:</color>任务列表中找不到[<color=white>{id}</color>]任务!!!");
        }
        return false;
    }

    /// <summary>Also for tasks that the role never had: the numbers of a line go up.</summary>
    public bool IsFinishedTask(int taskId) => taskId switch
    {
        > LastCareerTask => LastTaskIdDict.TryGetValue(GodWeaponTask, out var last) && last >= taskId,
        > LastBranchTask => LastTaskIdDict.TryGetValue(ChangeCareer, out var last) && last >= taskId,
        > LastMainTask => IsFinishedBranchTask(taskId),
        _ => MainTaskId == 0 || MainTaskId > taskId,
    };

    public override void Init()
    {
        base.Init();
        ReadSettings();
        ExtraRewardDatas = DataReader<EWaiRenWuJiangLi>.DataList;
        mAllCityDatas = DataReader<ZhuChengPeiZhi>.DataList;
    }

    public override void Release()
    {
        IsRelease = true;
        SaveTaskCounts();
        ClearTasks();
        MainTaskId = 0;
        RingTaskId = GuildTaskId = RingTask2Id = CareerTaskId = GodWeaponTaskId = TreasureTaskId = CurTaskId = mNextDestroyTaskId = 0;
        LastTaskIdDict.Clear();
        IsFirstGuildTask = IsShowGuildTaskGuide = false;
        ReleaseRequests();
        ReleaseCounters();
        ReleaseExecution();
        ReleaseNavigation();
        GoodsModels.Clear();
    }

    protected override void AddListener()
    {
        Answer<LoginPushTaskInfo>(OnLoginPushTaskInfo);
        Answer<Package.Task>(OnUpdateTask);
        AddRequestListeners();
        AddCounterListeners();
        Listen<int>(TaskNPCBehavior.OnEnterNPC, OnEnterNPC);
        Listen<int>(TaskNPCBehavior.OnExitNPC, OnExitNPC);
        Listen<int>(TaskNPCBehavior.OnSeleteNPC, OnSeleteNPC);
        Listen(SceneManagerEvent.ClearSceneDependentLogic, ClearNpcIds);
        Listen(ChangeCareerManager.RoleSelfProfessionChange, OnRoleSelfProfessionChange);
        Listen<int>(SceneManagerEvent.LoadSceneEnd, scene => SelectShowGoods(scene)); // quests may have changed on the way
        Listen(UpgradeManager.MEventNames.RoleSelfLevelUp, OnRoleSelfLevelUp);
        Listen<bool>(EventNames.BroadcastOfTownUI, OnTownUISetActive);
        Listen(TimeManagerEvent.ZeroPointTrigger, ExtraRewardQueue.Clear);
        Listen(UIManagerControl.EventNames.EndWalk, EndWalk);
    }

    /// <summary>What the server says of one task. A word that says nothing new changes nothing.</summary>
    public void OnUpdateTask(Package.Task record)
    {
        if (SetTaskSerData(record, false) is not { } task)
        {
            return;
        }
        EventDispatcher.Broadcast(EventNames.UpdateTaskData, record);
        if (mIsNeedRefreshList || record.status is TaskCanAccept or WaitingToClaimPrize or TaskFinished)
        {
            mIsNeedRefreshList = false;
            EventDispatcher.Broadcast(EventNames.SortTaskList);
        }
        if (record.taskId == mLastFinishTaskId)
        {
            mLastFinishTaskId = 0;
            task.FinishAfter();
        }
        GoOnByItself(record);
    }

    private void OnLoginPushTaskInfo(LoginPushTaskInfo down)
    {
        ClearTasks();
        var counts = ReadTaskCounts();
        foreach (var record in down.taskInfo)
        {
            if (counts?.TryGetValue(record.taskId, out var count) == true)
            {
                record.count = CapCount(record.taskId, count);
            }
            SetTaskSerData(record, true);
        }
        CurTaskId = MainTaskId;
        foreach (var last in down.lastTaskId)
        {
            LastTaskIdDict[(Package.Task.TaskType)last.taskType] = last.taskId;
        }
        IsFirstGuildTask = down.guildTaskFlag;
        if (IsHasGodWeaponTask)
        {
            GetTask(MainTaskId)?.IsActive = false;
        }
        foreach (var task in mTaskMap.Values.ToArray())
        {
            CheckQuickTask(task);
            CheckZeroTaskGroupReward(task);
        }
        EventDispatcher.Broadcast(EventNames.SortTaskList);
    }

    /// <returns>null when nothing has changed, or the tables don't know the task</returns>
    private BaseTask? SetTaskSerData(Package.Task record, bool isLoginPush)
    {
        if (record.taskId <= 0)
        {
            Log.Info("<color=red>Error:</color>后端任务数据异常!!!");
            return null;
        }
        if (mTaskMap.TryGetValue(record.taskId, out var task))
        {
            mNextDestroyTaskId = record.taskId == mNextDestroyTaskId ? 0 : mNextDestroyTaskId;
            if (IsRepeated(task.Task, record))
            {
                Log.Info($"<任务[{record.taskId}]状态[{record.status}]<color=red>重复推送，已忽略</color>>");
                return null;
            }
            task.SetTask(record, true);
            SetZeroTaskId(record);
        }
        else
        {
            task = CreateTask(record);
            mIsNeedRefreshList = true;
        }
        CheckAllTaskId(record);
        if (task != null && (record.status is TaskNotOpen or TaskFinished || (record.taskType == MainTask && IsHasGodWeaponTask)))
        {
            task.IsActive = false;
        }
        if (record.taskType == MainTask || (record.taskType == ChangeCareer && SelfLevel >= CareerMaxLevel))
        {
            EventDispatcher.Broadcast(EventNames.UpdateMainTask);
        }
        if (!isLoginPush)
        {
            CheckQuickTask(task);
            CheckZeroTaskGroupReward(task);
        }
        return task;
    }

    private static bool IsRepeated(Package.Task known, Package.Task record) =>
        record.status == known.status
        && record.count == known.count
        && (record.extParams.Count != ZeroTaskParams
            || known.extParams.Count != ZeroTaskParams
            || (record.extParams[0], record.extParams[4], record.extParams[5]) == (known.extParams[0], known.extParams[4], known.extParams[5]));

    /// <summary>The line of the task goes on with it.</summary>
    private void CheckAllTaskId(Package.Task record)
    {
        var id = record.taskId;
        switch (record.taskType)
        {
            case MainTask:
                Replace(MainTaskId, id);
                MainTaskId = id;
                EventDispatcher.Broadcast(EventNames.UpdateTaskId, id);
                break;
            case RingTask:
                Replace(RingTaskId, id);
                RingTaskId = id;
                break;
            case GuildTask:
                Replace(GuildTaskId, id);
                GuildTaskId = id;
                break;
            case RingTask2:
                Replace(RingTask2Id, id);
                RingTask2Id = id;
                break;
            case ChangeCareer:
                Replace(CareerTaskId, id);
                CareerTaskId = id;
                break;
            case GodWeaponTask:
                Replace(GodWeaponTaskId, id);
                GodWeaponTaskId = id;
                break;
            case TreasureTask:
                Replace(TreasureTaskId, id);
                TreasureTaskId = id;
                break;
        }
        if (!IsOnTheWay)
        {
            CurTaskId = id;
        }
    }

    /// <summary>
    /// The role walks for the current task. What opens meanwhile, as with a new level, doesn't take its place: on arrival nobody
    /// would know why it came.
    /// </summary>
    private bool IsOnTheWay => EntityWorld.Instance.EntSelf is { IsNavigating: true } && GetTask(CurTaskId) is { IsActive: true, Task.status: not TaskFinished };

    private void Replace(int old, int id)
    {
        if (old > 0 && old != id)
        {
            mIsNeedRefreshList = true;
            NextDeleteTask(old);
        }
    }

    /// <summary>It ends now, and goes when another one ends.</summary>
    private void NextDeleteTask(int id)
    {
        if (id == mNextDestroyTaskId)
        {
            return;
        }
        if (mTaskMap.Remove(mNextDestroyTaskId, out var last))
        {
            last.Dispose();
        }
        mNextDestroyTaskId = id;
        GetTask(id)?.KillTask();
    }

    private void ClearTasks()
    {
        foreach (var task in mTaskMap.Values)
        {
            task.Dispose();
        }
        mTaskMap.Clear();
    }

    /// <summary>A branch opens with a task of the main line that has its number, or after the one that its first task follows.</summary>
    private bool IsFinishedBranchTask(int taskId)
    {
        if (GameTables.Instance.Row<RenWuPeiZhi>(taskId) is not { taskBranch: var branch })
        {
            return true;
        }
        var opener = DataReader<RenWuPeiZhi>.DataList.Find(row => row.taskBranch == branch && row.frontTask < LastMainTask);
        if (opener != null && (opener.id > LastMainTask ? opener.frontTask + 1 : opener.id) > MainTaskId)
        {
            return false;
        }
        return mTaskMap.Values.FirstOrDefault(task => task.Task.taskType == BranchTask && task.Data?.taskBranch == branch) is not { } open || open.Task.taskId > taskId;
    }

    private void OnRoleSelfProfessionChange()
    {
        NextDeleteTask(CareerTaskId);
        CareerTaskId = 0;
        TellTasksChanged();
        EventDispatcher.Broadcast(EventNames.UpdateMainTask);
    }

    private void OnRoleSelfLevelUp()
    {
        if (CareerTaskId > 0 && SelfLevel == CareerMaxLevel)
        {
            TellTasksChanged();
        }
    }

    /// <summary>Not one of them, but something about all.</summary>
    private static void TellTasksChanged() => EventDispatcher.Broadcast<Package.Task?>(EventNames.UpdateTaskData, null);
}
