using GameData;
using Package;

namespace Game;

/// <summary>The pages of the daily tasks.</summary>
public enum DailyTaskType
{
    DAILY = 0,

    /// <summary>What was missed yesterday and can be made up for.</summary>
    FIND = 1,

    /// <summary>What is open at certain hours.</summary>
    LIMIT = 2,
}

/// <summary>The tasks of the day: how often each is done, and the activity that opens chests.</summary>
public partial class DailyTaskManager : BaseSubSystemManager
{
    /// <summary>Only for members of a guild: its field, its tasks and its war.</summary>
    private static readonly int[] TasksOfGuild = [12030, 12040, 12050];

    private readonly List<DailyTask> mDailyList = [];
    private int mLastFindTaskId;
    private int mLastFindTimes;

    public static DailyTaskManager Instance { get; } = new();

    /// <summary>The chests that were opened today.</summary>
    public List<int> getActivityIds { get; } = [];

    /// <summary>Today's points.</summary>
    public int totalActivity { get; private set; }

    /// <summary>Something waits: the town's button has a dot.</summary>
    public bool IsOperability
    {
        get;
        private set
        {
            field = value;
            EventDispatcher.Broadcast(EventNames.OnTipsStateChange, TipsEvents.ButtonTipsModuleDailyTask, value);
        }
    }

    /// <summary>Something runs that ends soon.</summary>
    public bool HasLimitTaskOpen => ActivityCenterManager.Instance.CheckHasActivityOpen();

    public static bool IsOfGuild(int taskId) => TasksOfGuild.Contains(taskId);

    public void CheckTownDailyTaskPoint() => IsOperability = HasDailyTaskPoint();

    /// <summary>A chest can be opened, or a task be done.</summary>
    public bool HasDailyTaskPoint() => EntityWorld.Instance.EntSelf != null
        && (DataReader<HuoYueDuJiangLi>.DataList.Exists(IsChestFull)
            || mDailyList.Exists(static task => RowOf(task) is { activity: 2 } row && IsUnlocked(row) && task.count < row.completeTime));

    public bool IsChestFull(HuoYueDuJiangLi chest) => totalActivity >= chest.numericalValue && !getActivityIds.Contains(chest.id);

    public DailyTask? GetDailyData(int id) => mDailyList.Find(task => task.taskId == id);

    /// <summary>
    /// The tasks as a page lists them: what can be done first, then what can be bought more of, what is done and what is
    /// locked. Null without a role.
    /// </summary>
    public List<DailyTask>? SortDailyList(DailyTaskType type) => EntityWorld.Instance.EntSelf == null ? null :
    [
        .. mDailyList
            .Select(task => (Task: task, Row: RowOf(task), Place: PlaceOf(task, type)))
            .Where(static entry => entry is { Row: not null, Place: >= 0 })
            .OrderBy(static entry => entry.Place)
            .ThenBy(static entry => entry.Row!.priority)
            .Select(static entry => entry.Task),
    ];

    public void SendActivity(int id)
    {
        Log.Info("领取活跃度：" + id);
        VitalSend(new ClaimActivityPrizeReq { activity = id });
    }

    /// <param name="type">1 for diamonds, 2 for gold</param>
    public void SendDailyTaskPrizeReq(int id, int type, int count)
    {
        Log.Info("找回任务：" + id);
        (mLastFindTaskId, mLastFindTimes) = (id, count);
        VitalSend(new GetDailyTaskPrizeReq { taskId = id, opType = type, findTimes = count });
    }

    public void SendServerTimeReq() => Ask(new AbroadKorrinTimeReq());

    public override void Release()
    {
        mDailyList.Clear();
        getActivityIds.Clear();
        totalActivity = 0;
    }

    protected override void AddListener()
    {
        Answer<DailyTaskNotice>(down =>
        {
            mDailyList.Clear();
            mDailyList.AddRange(down.dailyTasks);
            SetActivity(down.totalActivity, down.activityIds);
            EventDispatcher.Broadcast(EventNames.DailyTaskNty);
        });
        Answer<DailyTaskNty>(OnDailyTaskNty);
        Answer<DailyTaskActivityNty>(down =>
        {
            SetActivity(down.totalActivity, down.activityIds);
            EventDispatcher.Broadcast(EventNames.DailyTaskActivityNty);
        });
        Answer<DailyTaskResetNty>(_ =>
        {
            EventDispatcher.Broadcast(EventNames.DailyTaskResetNty);
            CheckTownDailyTaskPoint();
        });
        Answer<ClaimActivityPrizeRes>(static _ => { });
        Answer<GetDailyTaskPrizeRes>(OnGetDailyTaskPrizeRes);
        Answer<KorrinTimeRes>(static down => EventDispatcher.Broadcast(EventNames.OnGetVelkoraServerTime, down.str_time));
    }

    private static MeiRiMuBiao? RowOf(DailyTask task) => GameTables.Instance.Row<MeiRiMuBiao>(task.taskId);

    private static bool IsUnlocked(MeiRiMuBiao row) =>
        SystemOpenManager.IsSystemOn(row.sysId) && (!IsOfGuild(row.id) || GuildManager.Instance.IsJoinInGuild());

    /// <summary>Below 0 it isn't listed.</summary>
    private static int PlaceOf(DailyTask task, DailyTaskType type)
    {
        if (RowOf(task) is not { } row)
        {
            return -1;
        }
        if (type == DailyTaskType.FIND)
        {
            return task.canFindTimes < 0 ? -1 : task.canFindTimes > 0 ? 0 : 1;
        }
        return !IsUnlocked(row) ? 4
            : task.count < row.completeTime ? 0
            : task.count > row.completeTime ? -1
            : CanHaveMore(row) ? 2 : 3;
    }

    private void SetActivity(int total, List<int> opened)
    {
        totalActivity = total;
        getActivityIds.Clear();
        getActivityIds.AddRange(opened);
        CheckTownDailyTaskPoint();
    }

    /// <summary>A task that isn't listed brings only its points.</summary>
    private void OnDailyTaskNty(DailyTaskNty down)
    {
        if (down.dailyTask is { } task && mDailyList.RemoveAll(known => known.taskId == task.taskId) > 0)
        {
            mDailyList.Add(task);
        }
        totalActivity = down.totalActivity;
        CheckTownDailyTaskPoint();
        EventDispatcher.Broadcast(EventNames.DailyTaskNty);
    }

    private void OnGetDailyTaskPrizeRes(GetDailyTaskPrizeRes down)
    {
        if (GetDailyData(mLastFindTaskId) is { } task)
        {
            task.canFindTimes = Math.Max(0, task.canFindTimes - mLastFindTimes);
            EventDispatcher.Broadcast(EventNames.DailyTaskFindRes, down.itemList);
            CheckTownDailyTaskPoint();
        }
    }
}
