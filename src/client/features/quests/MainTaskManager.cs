using Package;

namespace Game;

/// <summary>The tasks of the role, as the server keeps them. The main line is known by its current task.</summary>
public partial class MainTaskManager : BaseSubSystemManager
{
    /// <summary>Milliseconds.</summary>
    private const uint SwitchCityTime = 3000;

    private readonly Dictionary<int, BaseTask> taskMap = [];
    private Package.Task mainTask = new();
    private uint switchCityTimer;

    public static MainTaskManager Instance { get; } = new();

    /// <summary>0 before the server has told it, and after the last one.</summary>
    public int MainTaskId => mainTask.taskId;

    /// <summary>The task that the task view shows.</summary>
    public int CurTaskId { get; set; }

    public int RingTaskId { get; set; }

    /// <summary>All that the server has told of.</summary>
    public BaseTask? GetTask(int id) => taskMap.GetValueOrDefault(id);

    /// <summary>A task has just sent the role to another town; it isn't sent again meanwhile.</summary>
    public bool SwitchCityLock
    {
        get;
        set
        {
            field = value;
            TimerHeap.DelTimer(switchCityTimer);
            switchCityTimer = value ? TimerHeap.AddTimer(SwitchCityTime, 0, () => SwitchCityLock = false) : 0;
        }
    }

    /// <summary>The role came to this town for a task.</summary>
    public bool IsSwitchCityByTask { get; set; }

    public void StopToNPC(bool isStopAuto)
    {
        EntityWorld.Instance.EntSelf?.StopNavToNPC();
        EventDispatcher.Broadcast(EventNames.EndNav);
        EventDispatcher.Broadcast(GuideManager.EventNames.OnEndNav);
    }

    /// <summary>On to the town where the task goes on.</summary>
    public void SwitchCity(int sceneId)
    {
        SwitchCityLock = IsSwitchCityByTask = true;
        EventDispatcher.Broadcast(CityManagerEvent.ChangeCityByIntegrationHearth, sceneId);
    }

    /// <summary>False when there is no such task to do.</summary>
    public bool ExecuteTask(int taskId, bool isFast) => false;

    public bool IsFinishedTask(int taskId) => false;

    /// <summary>The task under way leads into this instance.</summary>
    public bool IsGoingTask(int instanceID) => false;

    public override void Release()
    {
        mainTask = new Package.Task();
        taskMap.Clear();
        CurTaskId = RingTaskId = 0;
        SwitchCityLock = IsSwitchCityByTask = false;
        GoodsModels.Clear();
        npcIds.Clear();
    }

    protected override void AddListener()
    {
        Answer<LoginPushTaskInfo>(down => down.taskInfo.ForEach(OnUpdateTask));
        Answer<Package.Task>(OnUpdateTask);
        Listen<int>(TaskNPCBehavior.OnEnterNPC, OnEnterNPC);
        Listen<int>(TaskNPCBehavior.OnExitNPC, OnExitNPC);
        Listen<int>(TaskNPCBehavior.OnSeleteNPC, OnSeleteNPC);
        Listen(SceneManagerEvent.ClearSceneDependentLogic, npcIds.Clear);
    }

    internal void OnUpdateTask(Package.Task task)
    {
        if (taskMap.TryGetValue(task.taskId, out var known))
        {
            known.Task = task;
        }
        else
        {
            taskMap.Add(task.taskId, new BaseTask(task));
        }
        EventDispatcher.Broadcast(Game.EventNames.UpdateTaskData, task);
        if (task.taskType != Package.Task.TaskType.MainTask)
        {
            return;
        }
        mainTask = task;
        EventDispatcher.Broadcast(EventNames.UpdateTaskId, task.taskId);
        EventDispatcher.Broadcast(EventNames.UpdateMainTask);
    }

    public static class EventNames
    {
        /// <summary>The role has come to town for the first time since its login.</summary>
        public const string ReTriggerTaskOfLogin = "ReTriggerTaskOfLogin";

        /// <summary>The main line has gone on, to the task with this number (int).</summary>
        public const string UpdateTaskId = "UpdateTaskId";
        public const string UpdateMainTask = "UpdateMainTask";

        // What there is to gather has changed, or how the gathering stands.

        public const string RefreshCollect = "RefreshCollect";
        public const string StartCollecting = "StartCollecting";
        public const string StopCollecting = "StopCollecting";
        public const string FinishCollecting = "FinishCollecting";

        /// <summary>The role sets out by itself, and no longer walks by itself.</summary>
        public const string BeginNav = "BeginNav";
        public const string EndNav = "EndNav";
        public const string StopSwitchCity = "StopSwitchCity";

        /// <summary>Somebody to talk to is near, or no longer (bool, int: his row).</summary>
        public const string UpdateTalkBubble = "UpdateTalkBubble";

        /// <summary>Somebody with more to offer than words is near (<see cref="GameData.NPC"/>), or no longer.</summary>
        public const string OpenNPCMenu = "OpenNPCMenu";
        public const string CloseNPCMenu = "CloseNPCMenu";
    }
}
