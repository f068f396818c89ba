/*
 * Shows one task as a row with title, target text, a fly button and a tips button. SetData fills
 * the widgets that InitUI has found, so InitUI must run first. Presses are passed to EventHandler
 * as one of the CLICK_ names, and the owner of the list decides what follows. FindShoe judges from
 * status and table row whether flying is possible, and ShowGuide picks the beginner's hint for the
 * uppermost row. RefreshUI repeats both when the task's record changes.
 */
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>A task in the list over the town. A press goes on with it.</summary>
public partial class MainTaskItem : BaseUIBehaviour
{
    /// <summary>The name of a row that waits for another task.</summary>
    public const string UNUSE = "Unuse";

    // What the player pressed.

    public const string CLICK_DETAIL = "ClickDetail";
    public const string CLICK_DESC = "ClickDesc";
    public const string CLICK_SHOE = "ClickShoe";
    public const string CLICK_TIPS = "ClickTips";

    private const int ChangeCareerText = 310026;
    private const int CantFlyText = 310042;

    private const float WidthBesideButton = 196;
    private const float WidthAlone = 230;

    private BaseTask? mTask;
    private bool mIsTop;
    private Text mTxTitle = null!;
    private Text mTxLine = null!;
    private Text mTxDesc = null!;
    private ButtonCustom mBtnFlyShoe = null!;
    private Image mImgFlyShoe = null!;
    private ButtonCustom mBtnTips = null!;
    private TaskGuide guide = null!;

    /// <summary>
    /// FlyShoeShowType hands these out as plain numbers, so they must keep their values.
    /// </summary>
    private enum Shoe
    {
        Hidden = 0,
        Usable = 1,
        Barred = 2,
    }

    public BaseTask? Task => mTask;

    public Action<string, MainTaskItem>? EventHandler { get; set; }

    /// <summary>0 there is no way to fly, 1 there is, 2 not now.</summary>
    public int FlyShoeShowType => (int)FindShoe();

    /// <summary>
    /// Leaves the guide, the object's name and its active state alone: a row put away by SetDisable
    /// has to be renamed and activated by whoever uses it again.
    /// </summary>
    public void SetData(BaseTask task)
    {
        mTask = task;
        mTxTitle.Content = GetTaskTitle(task);
        // Measured from the title, so the title's text has to be set before.
        mTxLine.Content = GetUnderline(mTxTitle, 0);
        mTxDesc.Content = task.Task.taskType == Package.Task.TaskType.ChangeCareer
            ? Words.Of(ChangeCareerText)
            : GetTaskTarget(task, true, "");
        var shoe = FindShoe();
        mBtnFlyShoe.SceneObject.SetActive(shoe != Shoe.Hidden);
        mImgFlyShoe.Color = shoe == Shoe.Barred ? Color.Red : Color.White;
        // Tips need the row's task to be the single one in TaskMap.
        mBtnTips.SceneObject.SetActive(MainTaskManager.Instance.TaskMap.Count == 1 && MainTaskManager.Instance.HasUpgradeTips(task.Task));
        // Reads the tips button's state, so it has to follow the line that sets it. The text gets
        // the wider size if neither button takes up room.
        var isAlone = shoe == Shoe.Hidden && !mBtnTips.SceneObject.ActiveSelf;
        mTxDesc.RectTransform.SizeDelta = mTxDesc.RectTransform.SizeDelta with { X = isAlone ? WidthAlone : WidthBesideButton };
    }

    /// <summary>The uppermost one points beginners at itself.</summary>
    /// <returns>whether it does</returns>
    public bool SetTop(bool isTop)
    {
        mIsTop = isTop;
        ShowGuide();
        return guide.IsShown;
    }

    /// <summary>Until another task needs it.</summary>
    public void SetDisable()
    {
        // Hides the guide while the object is still active. The task itself is kept in mTask.
        SetTop(false);
        mTask?.isTempTop = true;
        SceneObject.Name = UNUSE;
        SceneObject.SetActive(false);
    }

    public void RefreshUI(Package.Task? record)
    {
        // The event reaches all listening rows, whichever task it is about; each picks out its own
        // by id.
        if (record == null || mTask == null || record.taskId != mTask.Task.taskId)
        {
            return;
        }
        mTask.SetTask(record, false);
        SetData(mTask);
        // The new status may call for another hint, or for none.
        ShowGuide();
    }

    public void OnClickDetail() => EventHandler?.Invoke(CLICK_DETAIL, this);

    protected override void InitUI()
    {
        mTxTitle = FindComponent<Text>("txTitle");
        mTxLine = FindComponent<Text>("txLine");
        mTxDesc = FindComponent<Text>("txDesc");
        mBtnFlyShoe = FindComponent<ButtonCustom>("btnFlyShoe");
        // Just the picture inside the button is tinted, red for Barred.
        mImgFlyShoe = FindTransformByParent("btnFlyShoe", "Image")!.GetComponent<Image>()!;
        mBtnTips = FindComponent<ButtonCustom>("btnTips");
        guide = new TaskGuide(
            FindTransform("EffectPanel"), FindTransform("ArrowPanel"), FindTransform("BubbleTips"), "TownUI", 2000,
            new(4301, 4303, 0, -38, 1.2f, true), new(4302, 4304, 50, IsMasked: true));
        FindComponent<ButtonCustom>("Background").onClickCustom = _ =>
        {
            EventHandler?.Invoke(CLICK_DESC, this);
            guide.Hide();
        };
        mBtnFlyShoe.onClickCustom = _ => OnClickShoe();
        mBtnTips.onClickCustom = _ => EventHandler?.Invoke(CLICK_TIPS, this);
    }

    protected override void AddListeners() => Listen<Package.Task?>(EventNames.UpdateTaskData, RefreshUI);

    protected override void OnEnable()
    {
        base.OnEnable();
        // The guide is made in InitUI, which must have run by now, at the latest within
        // base.OnEnable.
        guide.Replay();
    }

    private void OnClickShoe()
    {
        // Judged anew at the press, since the status may have moved on since the button was drawn.
        // A barred button stays pressable so that it can say why nothing happens.
        if (FindShoe() == Shoe.Usable)
        {
            EventHandler?.Invoke(CLICK_SHOE, this);
        }
        else
        {
            Toast.Show(CantFlyText);
        }
    }

    private Shoe FindShoe()
    {
        // No button if the task has no table row, isn't open or is over, if the step at hand is
        // marked as quick in the table, or if expediteForward is 0.
        if (mTask is not { Data: { } row, Task.status: var status }
            || status is TaskNotOpen or TaskFinished
            || (status == TaskCanAccept && row.quickReceive == 1)
            || (status == WaitingToClaimPrize && (row.quickComplete == 1 || row.quickAchieve == 1))
            || row.expediteForward == 0)
        {
            return Shoe.Hidden;
        }
        // expediteForward tells which steps allow flying: 1 all three, 2 accepting and doing, 3
        // accepting and claiming. With 2, a task that waits for its prize is therefore Barred and
        // not Hidden.
        var isUsable = status switch
        {
            TaskCanAccept => row.expediteForward is 1 or 2 or 3,
            TaskReceived => row.expediteForward is 1 or 2,
            WaitingToClaimPrize => row.expediteForward is 1 or 3,
            _ => false,
        };
        return isUsable ? Shoe.Usable : Shoe.Barred;
    }

    private void ShowGuide()
    {
        // Hidden first, so that a row that is no longer on top, or has no table row, ends up
        // without a hint.
        guide.Hide();
        if (mIsTop && mTask is { Data: { } row })
        {
            // The number follows the step: 1 to accept, 2 to do, 3 to claim. Steps marked as quick
            // get 0, as does any other status.
            guide.Show(mTask, mTask.Task.status switch
            {
                WaitingToClaimPrize when row.quickComplete != 1 && row.quickAchieve != 1 => 3,
                TaskReceived => 2,
                TaskCanAccept when row.quickReceive != 1 => 1,
                _ => 0,
            });
        }
    }
}
