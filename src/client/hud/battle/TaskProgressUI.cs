using InsType = Game.DungeonManager.InsType;

namespace Game;

/// <summary>
/// The task that a fight is for: how far it is, the word at its end, and the weapon that a fight can bring, which comes in
/// large and flies to its place.
/// </summary>
public class TaskProgressUI : UIBase<TaskProgressUI>
{
    private const string Owner = "TaskProgressUI";
    private const int FxDepth = ConstOfDepth.ROOT_ORDER_MIDDLE + 2;
    private const int WeaponFx = 3907;
    private const int GuideStep = 999;

    /// <summary>Milliseconds: the word of the end stays, the weapon can be looked at.</summary>
    private const uint LookTime = 2000;

    /// <summary>Up to this type tasks are talks, things to gather and escorts: who did one last may fight for something else.</summary>
    private const int LastOfTown = 3;

    /// <summary>Units of the interface in a second.</summary>
    private const float SPEED = 500;

    private const float ScaleAtPlace = 0.32f;
    private static readonly Vector2 mTargetPoint = new(-540, 83);
    private static readonly Vector2 UsualPlace = new(0, 300);
    private static readonly Vector2 PlaceBelowBoss = new(0, 280);

    private RectTransform mProgressPanel;
    private Text mTextContent;
    private SceneObject mGodWeaponPanel;
    private Image mGodWeaponIcon;

    /// <summary>What the panel is wider than its text.</summary>
    private float mBgWidth;

    private SceneObject? mFXPool;
    private uint mDelayId;
    private uint flightTimer;
    private int mWeaponSpineId;
    private bool mStartMove;
    private float mTargetDist;

    /// <summary>The task that it shows; whoever opens it says it before.</summary>
    public static int OpenByTaskId { get; set; }

    public SceneObject ProgressPanel => mProgressPanel.SceneObject;

    /// <param name="hasBoss">his own panel stands above</param>
    public void SetLayout(bool hasBoss) => SetLayout(hasBoss ? PlaceBelowBoss : UsualPlace);

    public void SetLayout(Vector2 pos) => mProgressPanel.AnchoredPosition = pos;

    public void PlayFinishSpine(InsType type, bool isWin)
    {
        mGodWeaponPanel.SetActive(false);
        if (type == InsType.FIELD)
        {
            return;
        }
        ClearFinish();
        mFXPool = new SceneObject("FXPool", typeof(RectTransform));
        ViewTools.SetParent(Transform, mFXPool, false);
        var first = (type == InsType.MAIN, isWin) switch { (true, true) => 1801, (true, false) => 1851, (false, true) => 1881, _ => 1891 };
        var effects = FXSpineManager.Instance;
        effects.PlaySpine(first, mFXPool.Transform, Owner, FxDepth);
        effects.PlaySpine(first + 1, mFXPool.Transform, Owner, FxDepth - 1);
        mDelayId = TimerHeap.AddTimer(LookTime, 0, () =>
        {
            effects.PlaySpine(first + 2, Transform, "", FxDepth);
            ClearFinish();
        });
    }

    public void PlayWeaponEffect(int weaponModelId)
    {
        mGodWeaponPanel.SetActive(true);
        ResourceManager.SetSprite(mGodWeaponIcon, GameDataUtils.GetIcon(weaponModelId));
        mGodWeaponIcon.SetNativeSize();
        mWeaponSpineId = FXSpineManager.Instance.ReplaySpine(mWeaponSpineId, WeaponFx, mGodWeaponIcon.Transform, Owner, FxDepth);
        TimerHeap.DelTimer(flightTimer);
        flightTimer = TimerHeap.AddTimer(LookTime, 0, () =>
        {
            mTargetDist = Vector2.Distance(mGodWeaponIcon.RectTransform.AnchoredPosition, mTargetPoint);
            mStartMove = true;
        });
    }

    /// <param name="task">null for the one that it was opened for</param>
    public void RefreshText(BaseTask? task)
    {
        task ??= MainTaskManager.Instance.GetTask(OpenByTaskId);
        var isOfFights = task is { Task.status: not Package.Task.TaskStatus.TaskFinished, Data.type: > LastOfTown };
        ProgressPanel.SetActive(isOfFights);
        if (isOfFights)
        {
            mTextContent.Content = MainTaskItem.GetTaskTarget(task!, true, "");
            mProgressPanel.SizeDelta = mProgressPanel.SizeDelta with { X = mTextContent.GetPreferredSize(0) + mBgWidth };
        }
    }

    protected override void Preprocessing() => isInterruptStick = false;

    protected override void InitUI()
    {
        base.InitUI();
        mProgressPanel = (RectTransform)FindTransform("Progress");
        mTextContent = FindComponent<Text>("ProgressText");
        mGodWeaponPanel = FindTransform("GodWeaponPanel").SceneObject;
        mGodWeaponIcon = FindComponent<Image>("GodWeaponIcon");
        mBgWidth = mProgressPanel.SizeDelta.X;
    }

    protected override void AddListeners() => Listen<Package.Task>(EventNames.UpdateTaskData, OnUpdateTaskData);

    protected override void UpdateDataUI() => RefreshText(null);

    protected override void OnDisable()
    {
        base.OnDisable();
        OpenByTaskId = 0;
        ClearFinish();
        TimerHeap.DelTimer(flightTimer);
        mStartMove = false;
        (mGodWeaponIcon.RectTransform.AnchoredPosition, mGodWeaponIcon.Transform.LocalScale) = (Vector2.Zero, Vector3.One);
        mGodWeaponPanel.SetActive(false);
        SetLayout(false);
    }

    /// <summary>The weapon shrinks on its way.</summary>
    protected override void Update()
    {
        if (!mStartMove)
        {
            return;
        }
        var icon = mGodWeaponIcon.RectTransform;
        var way = mTargetPoint - icon.AnchoredPosition;
        var left = way.Length();
        if (left <= 1)
        {
            mStartMove = false;
            return;
        }
        icon.AnchoredPosition += way / left * MathF.Min(left, SPEED * FrameClock.DeltaTime);
        icon.LocalScale = new Vector3(new Vector2(float.Lerp(ScaleAtPlace, 1, left / mTargetDist)), 1);
    }

    /// <summary>The words of the end go, also when they are cut short.</summary>
    private void ClearFinish()
    {
        TimerHeap.DelTimer(mDelayId);
        mDelayId = 0;
        if (mFXPool)
        {
            Destroy(mFXPool);
        }
        mFXPool = null;
    }

    private void OnUpdateTaskData(Package.Task? record)
    {
        if (record?.taskId != OpenByTaskId || !IsActiveAndEnabled || MainTaskManager.Instance.GetTask(OpenByTaskId) is not { } task)
        {
            return;
        }
        RefreshText(task);
        if (task is { Task.status: Package.Task.TaskStatus.WaitingToClaimPrize, Data.type: 18 or 21 or 22 })
        {
            GuideManager.Instance.TriggerPassOfLogic(GuideStep);
        }
    }
}
