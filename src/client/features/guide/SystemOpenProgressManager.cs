/*
 * Chooses which locked feature to announce and draws it on the progress view. A level-up, a
 * finished task or the view being enabled calls Refresh, which puts a row into CurSystemData
 * before RefreshUI shows it. A press on the view hands that same row to the description window.
 * The sorted rows are kept from their first use until Release.
 */
using GameData;

namespace Game;

/// <summary>Announces the next feature that the role will unlock.</summary>
public partial class SystemOpenProgressManager : BaseSubSystemManager
{
    private const int TaskText = 360047;

    private List<SystemOpen>? m_listSystemOpen;

    public static SystemOpenProgressManager Instance { get; } = new();

    /// <summary>Null when nothing is left to unlock.</summary>
    public SystemOpen? CurSystemData { get; private set; }

    public List<SystemOpen> listSystemOpen => m_listSystemOpen ??= [.. DataReader<SystemOpen>.DataList.Where(row => row.notice == 1).OrderBy(row => row.level).ThenBy(row => row.id)];

    public bool IsSystemProgressOn() => CurSystemData != null;

    /// <summary>Of several that open on the same level each has its turn, from one call to the next.</summary>
    public void SetCurrentData()
    {
        // The rows are sorted by level, so the first one still locked has the lowest level left.
        // Without the role's entity each row counts as locked.
        var next = listSystemOpen.Find(row => !IsSystemOpened(row));
        var together = listSystemOpen.FindAll(row => row.level == next?.level && !IsSystemOpened(row));
        // A current row that is null or has left the group gives index -1, so the turn starts at
        // 0. With ids 5, 7 and 9 on one level and 7 current, (1 + 1) % 3 leads to 9 and the next
        // call back to 5. The group is empty when next is null, so the remainder must not be
        // reached then.
        CurSystemData = next == null ? null : together[(together.IndexOf(CurSystemData!) + 1) % together.Count];
    }

    /// <summary>Reached once, whether or not the role has outgrown it.</summary>
    public bool IsSystemOpened(SystemOpen? dataSO) =>
        dataSO != null
        && EntityWorld.Instance.EntSelf is { } self
        && self.Lv >= dataSO.level
        && (dataSO.taskId <= 0 || MainTaskManager.Instance.IsFinishedTask(dataSO.taskId));

    public void Refresh()
    {
        SetCurrentData();
        RefreshUI();
    }

    public void RefreshUI()
    {
        if (SystemOpenProgressUIView.Instance is not { } view)
        {
            return;
        }
        view.SceneObject.SetActive(IsSystemProgressOn());
        if (CurSystemData is { } row)
        {
            view.SetSystemIcon(row.icon, row.icon2);
            view.SetSystemDesc(Words.Of(row.description));
            // A locked row whose level is reached can wait for nothing but its task. Without an
            // entity the comparison is false and the level is shown.
            if (EntityWorld.Instance.EntSelf?.Lv >= row.level)
            {
                view.SetSystemTask(DescribeTask(row));
            }
            else
            {
                view.SetSystemLevel(row.level);
            }
        }
    }

    /// <summary>What it waits for when the level is reached.</summary>
    public static string DescribeTask(SystemOpen row) => row.taskId > 0 ? Words.Of(TaskText, MainTaskItem.GetTaskNameById(row.taskId)) : "";

    public void OpenSystemOpenDescUI()
    {
        if (CurSystemData is { } row && UIManagerControl.Instance.OpenUI("SystemOpenDescUI", UINodesManager.TopUIRoot) is SystemOpenDescUIView view)
        {
            view.RefreshUI(row);
        }
    }

    public override void Release()
    {
        m_listSystemOpen = null;
        CurSystemData = null;
    }

    protected override void AddListener()
    {
        Listen(UpgradeManager.MEventNames.RoleSelfLevelUp, Refresh);
        Listen<BaseTask>(EventNames.FinishTaskNty, _ => Refresh());
    }
}
