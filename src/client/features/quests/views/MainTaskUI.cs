using static Package.Task.TaskStatus;
using static Package.Task.TaskType;

namespace Game;

/// <summary>The tasks over the town, the next one on top.</summary>
public partial class MainTaskUI : BaseUIBehaviour
{
    private const float RowHeight = 75;
    private const float MostHeight = 265;

    /// <summary>Three whole rows: the next feature is announced below.</summary>
    private const float MostHeightAboveCard = 3 * RowHeight;

    private readonly List<MainTaskItem> mItems = [];

    /// <summary>The uppermost row, until the list has been seen.</summary>
    private MainTaskItem? mTopTaskItem;

    /// <summary>When another task comes up here, the player sees it wherever he had dragged the list.</summary>
    private int topTaskId;

    private float mHeight;
    private RectTransform mMainTask = null!;
    private Transform mContent = null!;
    private SceneObject mContentMask = null!;
    private SceneObject? mGoZeroTaskItem;

    private static MainTaskManager Manager => MainTaskManager.Instance;

    public void RefreshTaskList()
    {
        mHeight = 0;
        mItems.ForEach(static item => item.SetDisable());
        CreateTaskList(SortTaskList());
        // The level alone isn't enough: who hasn't found the city is offered no groups.
        mGoZeroTaskItem?.SetActive(SystemOpenManager.IsSystemOn(SystemID.ZeroTask) && Manager.ZeroTaskId.Any(static id => id > 0));
        SetTaskMaskHeight();
    }

    protected override void InitUI()
    {
        mMainTask = (RectTransform)FindTransform("MainTask");
        mContent = FindTransform("Content");
        mContentMask = FindTransform("Mask").SceneObject;
        mGoZeroTaskItem = ResourceManager.GetInstantiate2Prefab("ZeroTaskProgressUI")!;
        ViewTools.SetParent(mContent, mGoZeroTaskItem, true);
    }

    protected override void AddListeners()
    {
        Listen<BaseTask>(EventNames.FinishTaskNty, OnFinishTaskNty);
        Listen(EventNames.SortTaskList, RefreshTaskList);
        Listen(UpgradeManager.MEventNames.RoleSelfLevelUp, RefreshTaskList);
        foreach (var view in new[] { EventNames.ShowPayUI, EventNames.ShowTaskDescUI, EventNames.ShowKuaFuUI })
        {
            Listen<bool>(view, isShown => mContentMask.SetActive(!isShown));
        }
        Listen(EventNames.PushOtherData, CheckExtraReward);
        Listen(EventNames.GetZeroTaskRewardRes, OnGetZeroTaskRewardRes);
        Listen<int, List<Package.ItemBriefInfo>?>(EventNames.GetExtraRewardRes, OnGetExtraRewardRes);
    }

    protected override void Start() => RefreshTaskList();

    protected override void OnEnable()
    {
        base.OnEnable();
        if (Manager.IsRelease)
        {
            Manager.IsRelease = false;
            RefreshTaskList();
        }
        mTopTaskItem?.SetTop(true);
        mTopTaskItem = null;
        CheckExtraReward();
    }

    protected override void OnDisable()
    {
        mTopTaskItem = null;
        base.OnDisable();
    }

    protected override void OnApplicationPause(bool isPaused)
    {
        if (isPaused)
        {
            Manager.SaveTaskCounts();
        }
    }

    protected override void OnDestroy()
    {
        Manager.SaveTaskCounts();
        base.OnDestroy();
    }

    /// <summary>From the last row to the first.</summary>
    private static List<int> SortTaskList()
    {
        List<int> shown = [];
        var left = Manager.TaskMap.Values.Where(task => task.Task is not { taskType: ZeroCity, extParams: [_, _, _, _, <= 2, ..] }).ToList();
        Move(left, shown, task => task.Task is { status: TaskFinished, taskType: not ChangeCareer });
        Move(left, shown, task => task.Task.status == TaskNotOpen);
        var pinned = TakePinned(left);
        List<BaseTask> rewards = [.. left.Where(task => task.Task.status == WaitingToClaimPrize)];
        left.RemoveAll(rewards.Contains);
        left = [.. left.OrderBy(task => task.Task.taskType == BranchTask ? task.Task.taskId : 0)];
        foreach (var kinds in new[] { left, rewards })
        {
            foreach (var type in Enumerable.Reverse(Manager.TaskSortRult ?? []))
            {
                Move(kinds, shown, task => (int)task.Task.taskType == type);
            }
        }
        if (pinned != null)
        {
            Log.Info($"临时置顶[{pinned.Task.taskId}]任务!!!");
            shown.Add(pinned.Task.taskId);
        }
        return shown;
    }

    private static void Move(List<BaseTask> from, List<int> to, Func<BaseTask, bool> which)
    {
        to.AddRange(from.Where(which).Select(task => task.Task.taskId));
        from.RemoveAll(task => which(task));
    }

    /// <summary>The first task of a guild, or the newest of those that want to be seen.</summary>
    private static BaseTask? TakePinned(List<BaseTask> tasks)
    {
        var isGuild = Manager is { GuildTaskId: > 0, IsFirstGuildTask: true };
        var pinned = isGuild ? tasks.Find(task => task.Task.taskId == Manager.GuildTaskId) : tasks.Where(task => task.isTempTop).MaxBy(task => task.Task.taskId);
        if (pinned != null)
        {
            tasks.Remove(pinned);
            Manager.IsShowGuildTaskGuide |= isGuild;
        }
        return pinned;
    }

    private void CreateTaskList(List<int> ids)
    {
        mTopTaskItem = null;
        foreach (var id in Enumerable.Reverse(ids))
        {
            if (!Manager.GetTask(id, out var task, true) || !IsShown(task))
            {
                continue;
            }
            var item = CreateItem(id);
            item.SetData(task);
            mHeight += RowHeight;
            if (mTopTaskItem == null)
            {
                mTopTaskItem = item;
                item.SetTop(true);
                ShowTop(id);
            }
        }
    }

    private void ShowTop(int id)
    {
        if (id != topTaskId)
        {
            topTaskId = id;
            mMainTask.SceneObject.GetComponent<ScrollView>()!.VerticalNormalizedPosition = 1;
        }
    }

    /// <summary>Of those that can't be worked at, only the ends and what the story waits for.</summary>
    private static bool IsShown(BaseTask task)
    {
        if (task is { IsActive: true, Task.taskType: MainTask } && Manager.IsHasGodWeaponTask)
        {
            task.IsActive = false;
            return false;
        }
        return task.IsActive || task.Task.taskType switch
        {
            ChangeCareer => !task.hasNextTask,
            MainTask => Manager.GodWeaponTaskId == 0 && (task.Task.status == TaskNotOpen || (task.Task.status == TaskFinished && !task.hasNextTask)),
            _ => false,
        };
    }

    private MainTaskItem CreateItem(int id)
    {
        var item = mItems.Find(static item => item.SceneObject.Name == MainTaskItem.UNUSE);
        if (item == null)
        {
            var row = ResourceManager.GetInstantiate2Prefab("MainTaskItem")!;
            ViewTools.SetParent(mContent, row, true);
            item = row.GetComponent<MainTaskItem>()!;
            item.EventHandler = OnClickTask;
            mItems.Add(item);
        }
        item.SceneObject.Name = id.ToString();
        item.SceneObject.SetActive(true);
        return item;
    }

    private void SetTaskMaskHeight()
    {
        var most = SystemOpenProgressManager.Instance.IsSystemProgressOn() ? MostHeightAboveCard : MostHeight;
        var height = mHeight + (mGoZeroTaskItem is { ActiveSelf: true } ? RowHeight : 0);
        mMainTask.SizeDelta = mMainTask.SizeDelta with { Y = Math.Min(most, height) };
    }

    private static void OnClickTask(string kind, MainTaskItem item)
    {
        if (MainTaskManager.ClickLock)
        {
            Log.Info("等待任务返回，点慢些!!!");
            return;
        }
        if (!Manager.GetTask(item.Task?.Task.taskId ?? 0, out var task, true))
        {
            return;
        }
        switch (kind)
        {
            case MainTaskItem.CLICK_DETAIL when task.Task.status is TaskReceived or WaitingToClaimPrize:
                LinkNavigationManager.OpenTaskDescUI(task.Task.taskId, true, false);
                break;
            case MainTaskItem.CLICK_DESC:
                GoOn(task);
                break;
            case MainTaskItem.CLICK_SHOE:
                Fly(task);
                break;
            case MainTaskItem.CLICK_TIPS when Manager.HasUpgradeTips(task.Task):
                Manager.ShowUpgradeTips();
                break;
        }
    }

    private static void GoOn(BaseTask task)
    {
        if (IsExecutingTask(task.Task.taskId))
        {
            Log.Info($"已在执行[{task.Task.taskId}]任务");
        }
        else if (task is { hasNextTask: false, Task: { taskType: ChangeCareer, status: TaskFinished } })
        {
            LinkNavigationManager.OpenChangeCareerUI();
        }
        else
        {
            Manager.ExecuteTask(task, false, true);
        }
    }

    /// <summary>What the role does for another task ends.</summary>
    private static bool IsExecutingTask(int taskId)
    {
        var isCurrent = taskId == Manager.CurTaskId;
        if (EntityWorld.Instance.EntSelf is not { IsNavigating: true } && Manager.GetTask(Manager.CurTaskId) is not CollectTask { IsCollecting: true })
        {
            return false;
        }
        if (!isCurrent)
        {
            Manager.StopToNPC(false);
        }
        return isCurrent;
    }

    private static void Fly(BaseTask task)
    {
        var free = VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.FreeFlyShoe) - CityManager.Instance.UsedFlyShoeFreeTime;
        if (free <= 0 && BackpackManager.Instance.OnGetGoodCount(MainTaskManager.FlyShoe) <= 0)
        {
            LinkNavigationManager.ItemNotEnoughToLink(MainTaskManager.FlyShoe, true, null, true);
        }
        else if (!Manager.SwitchCityLock)
        {
            EventDispatcher.Broadcast(EventNames.StopSwitchCity);
            Manager.ExecuteTask(task, true, true);
        }
    }
}
