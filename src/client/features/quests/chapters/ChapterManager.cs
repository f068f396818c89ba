using GameData;

namespace Game;

/// <summary>Announces each chapter of the story once to every role. The device remembers the last one.</summary>
public partial class ChapterManager : BaseSubSystemManager
{
    /// <summary>A chapter is due and waits for the town.</summary>
    private bool mIsShowAgain;

    private ZhangJiePeiZhi? mData;

    /// <summary>When a chapter begins.</summary>
    public enum ConditionType
    {
        /// <summary>With a new role's first steps in town.</summary>
        CREATE = 1,
        ACCEPT = 2,
        COMMIT = 3,
        UPGRADE = 4,
    }

    public static ChapterManager Instance { get; } = new();

    /// <summary>A card is about to cover the town. The player hasn't turned away from what stands there.</summary>
    public bool IsCoveringTown { get; private set; }

    /// <summary>Where the device keeps the last chapter of the role.</summary>
    public static string ChaptersKey => $"{Self?.ID ?? 0}Chapters";

    /// <summary>The last one that was shown; 0 for none.</summary>
    public int CurChapter => PrefsExt.GetIntPrefs(ChaptersKey);

    public int GetCurChapter() => CurChapter;

    public void SaveCurChapter(int chapter) => PrefsExt.SetIntPrefs(ChaptersKey, chapter);

    private static EntitySelf? Self => EntityWorld.Instance.EntSelf;

    /// <param name="data">the level or the task</param>
    public bool CheckCondition(ConditionType ct, int data)
    {
        var last = CurChapter;
        var next = DataReader<ZhangJiePeiZhi>.DataList.Find(row => row.id > last
            && row.displayCondition is [var condition, var value, ..]
            && (ConditionType)condition == ct
            && (ct == ConditionType.CREATE ? data <= 1 : data == value));
        mData = next ?? mData;
        return next != null;
    }

    /// <summary>At once, or after what already congratulates the player.</summary>
    public void OpenChapterUI()
    {
        if (mData == null)
        {
            return;
        }
        SaveCurChapter(mData.id);
        if (!UIManagerControl.Instance.IsOpen("ChapterUI"))
        {
            UIQueueManager.Instance.WhenInTown(false, CoverTown);
        }
    }

    public override void Release()
    {
        mIsShowAgain = false;
        mData = null;
    }

    protected override void AddListener()
    {
        Listen<bool>(EventNames.BroadcastOfTownUI, OnTownShown);
        Listen<BaseTask>(EventNames.AcceptTaskRes, task => Announce(ConditionType.ACCEPT, task.Task.taskId));
        Listen<BaseTask>(EventNames.FinishTaskNty, task => Announce(ConditionType.COMMIT, task.Task.taskId));
        Listen(UpgradeManager.MEventNames.RoleSelfLevelUp, () => Announce(ConditionType.UPGRADE, Self?.Lv ?? 0));
    }

    private void CoverTown()
    {
        IsCoveringTown = true;
        ChapterUI.OpenView();
        IsCoveringTown = false;
    }

    private void OnTownShown(bool isShown)
    {
        if (isShown && (mIsShowAgain || (Self is { } self && CheckCondition(ConditionType.CREATE, self.Lv))))
        {
            mIsShowAgain = false;
            TimerHeap.AddTimer(1, 0, OpenChapterUI); // the town has to stand before it is covered
        }
    }

    private void Announce(ConditionType ct, int data)
    {
        if (!CheckCondition(ct, data))
        {
            return;
        }
        mIsShowAgain = !UIManagerControl.Instance.IsOpen("TownUI");
        if (!mIsShowAgain)
        {
            OpenChapterUI();
        }
    }
}
