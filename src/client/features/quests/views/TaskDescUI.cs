using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>What one task is about and what it brings. Its button takes the next step: to accept, to go, to be rewarded.</summary>
public class TaskDescUI : UIBase<TaskDescUI>
{
    private const int GoText = 310010;
    private const int AcceptText = 310011;
    private const int RewardText = 310012;
    private const int CountdownText = 310028;
    private const int DoubleText = 505305;
    private const int AboutText = 530841;
    private const int RewardsText = 530840;
    private const int Exp = 1;

    // Milliseconds.

    private const uint Second = 1000;
    private const uint TimeToSee = 600;

    private readonly List<SceneObject> mItems = [];
    private readonly XDict<int, long> mRewards = new();
    private Text mTxTaskName = null!;
    private Text mTxTaskDesc = null!;
    private Text mTxAutoTaskTime = null!;
    private Text mTxGetButton = null!;
    private Text mTxGetMultiplePrice = null!;
    private Text mTxGetMultipleButton = null!;
    private Transform mGrid = null!;
    private TaskGuide guide = null!;
    private uint mDelayId;
    private int mDelayTime;

    /// <summary>0 while the view is closed.</summary>
    public static int OpenByTaskId { get; set; }

    /// <summary>Before whom it was opened; it closes when the role leaves him. 0 for nobody.</summary>
    public static int OpenByNpc { get; set; }

    public ButtonCustom BtnGet { get; private set; } = null!;

    public ButtonCustom BtnGetMultiple { get; private set; } = null!;

    protected override void InitUI()
    {
        base.InitUI();
        mTxTaskName = FindComponent<Text>("txTaskName");
        mTxTaskDesc = FindComponent<Text>("txTaskDesc");
        mTxAutoTaskTime = FindComponent<Text>("txAutoTaskTime");
        BtnGet = FindComponent<ButtonCustom>("BtnGet");
        BtnGetMultiple = FindComponent<ButtonCustom>("BtnGetMultiple");
        BtnGet.onClickCustom = BtnGetMultiple.onClickCustom = OnClickGet;
        mTxGetButton = FindTransformByParent("BtnGet", "Text")!.GetComponent<Text>()!;
        mTxGetMultipleButton = FindTransformByParent("BtnGetMultiple", "Text")!.GetComponent<Text>()!;
        mTxGetMultiplePrice = FindComponent<Text>("txPrice");
        mGrid = FindTransform("Grid");
        guide = new TaskGuide(FindTransform("EffectPanel"), FindTransform("ArrowPanel"), FindTransform("BubbleTips"), "TaskDescUI", 3000, new(4305, 4306, 0), new(4302, 4304, 120));
        SetUITextContentIfExist("TaskDescription", AboutText);
        SetUITextContentIfExist("TaskReward", RewardsText);
    }

    protected override void AddListeners() => Listen<Package.Task?>(EventNames.UpdateTaskData, RefreshDescUI);

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        RefreshDescUI(null);
        DelayClickGet();
        EventDispatcher.Broadcast(EventNames.ShowTaskDescUI, true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        OpenByNpc = OpenByTaskId = 0;
        StopTimer();
        EventDispatcher.Broadcast(EventNames.ShowTaskDescUI, false);
    }

    /// <param name="record">null at the showing; otherwise the task that has changed</param>
    private void RefreshDescUI(Package.Task? record)
    {
        if (!SceneObject.ActiveInHierarchy || MainTaskManager.Instance.CurTaskId != OpenByTaskId)
        {
            return;
        }
        guide.Hide();
        if (!MainTaskManager.Instance.GetTask(OpenByTaskId, out var task, true) || task.Data is not { } row)
        {
            return;
        }
        if (record != null && (row.quickReceive == 1 || row.quickComplete == 1))
        {
            Show(false);
            return;
        }
        RefreshReward(task);
        RefreshInfo(task, row);
    }

    private void RefreshReward(BaseTask task)
    {
        task.GetTaskRewards(mRewards, false);
        for (var i = 0; i < Math.Max(mRewards.Count, mItems.Count); i++)
        {
            if (i >= mRewards.Count)
            {
                mItems[i].SetActive(false);
                continue;
            }
            if (i == mItems.Count)
            {
                mItems.Add(ItemShow.ShowItem(mGrid, mRewards.Keys[i], 0));
            }
            mItems[i].SetActive(true);
            ItemShow.SetItem(mItems[i], mRewards.Keys[i], mRewards.Values[i]);
            if (mRewards.Keys[i] == Exp)
            {
                mItems[i].GetComponent<ButtonCustom>()!.onClickCustom = static _ => { };
            }
        }
    }

    private void RefreshInfo(BaseTask task, RenWuPeiZhi row)
    {
        var manager = MainTaskManager.Instance;
        mTxTaskName.Content = Words.Of(row.dramaIntroduce);
        mTxTaskDesc.Content = Words.Of(row.introduction);
        var canCommit = task.Task.status == WaitingToClaimPrize && (row.quickComplete == 1 || manager.IsTaskNpc(manager.NpcId));
        BtnGetMultiple.SceneObject.SetActive(canCommit && row.doubleReward == 1);
        mTxGetButton.Content = Words.Of(task.Task.status == TaskCanAccept ? AcceptText : canCommit ? RewardText : GoText);
        mTxGetMultiplePrice.Content = "x" + manager.UseDiamondCount;
        mTxGetMultipleButton.Content = Words.Of(DoubleText);
        if (task.Task.status == TaskCanAccept && row.quickReceive != 1)
        {
            guide.Show(task, TaskGuide.Accept);
        }
        else if (canCommit && row.quickAchieve != 1)
        {
            guide.Show(task, TaskGuide.Commit);
        }
    }

    private void OnClickGet(SceneObject button)
    {
        if (MainTaskManager.ClickLock || !MainTaskManager.Instance.GetTask(OpenByTaskId, out var task))
        {
            return;
        }
        var isHere = OpenByNpc > 0 || task.Data?.quickComplete == 1;
        switch (task.Task.status)
        {
            case TaskCanAccept:
                Show(false);
                task.Accept();
                break;
            case WaitingToClaimPrize when isHere:
                Show(false);
                task.Commit(button == BtnGetMultiple.SceneObject);
                break;
            case TaskReceived or WaitingToClaimPrize:
                Show(false);
                task.Execute(false, false);
                break;
        }
    }

    /// <summary>A task that runs by itself confirms itself, too.</summary>
    private void DelayClickGet()
    {
        StopTimer();
        mTxAutoTaskTime.Content = "";
        var manager = MainTaskManager.Instance;
        if (manager.AutoTaskId != OpenByTaskId)
        {
            return;
        }
        mDelayTime = manager.AutoTaskTime / (int)Second;
        if (mDelayTime < 1 || manager.IsAutoFast)
        {
            mDelayId = TimerHeap.AddTimer(TimeToSee, 0, ClickGetBtn);
            return;
        }
        ShowDelayTime();
        mDelayId = TimerHeap.AddTimer(Second, (int)Second, () =>
        {
            mDelayTime--;
            ShowDelayTime();
            if (mDelayTime < 1)
            {
                ClickGetBtn();
            }
        });
    }

    private void ShowDelayTime() => mTxAutoTaskTime.Content = Words.Of(CountdownText, mDelayTime);

    private void ClickGetBtn()
    {
        StopTimer();
        OnClickGet(BtnGet.SceneObject);
    }

    private void StopTimer()
    {
        TimerHeap.DelTimer(mDelayId);
        mDelayId = 0;
    }
}
