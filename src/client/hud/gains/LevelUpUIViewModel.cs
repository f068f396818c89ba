namespace Game;

/// <summary>A value that has grown.</summary>
public record LevelUpUnitData(string BeginStr, float Begin, float End);

public partial class LevelUpUIViewModel : ViewModelBase
{
    private const int OpenSound = 10013;
    private const uint RowDelay = 220; // ms

    private List<LevelUpUnitData> m_datas = [];
    private int m_indexRolling;
    private uint m_timerId;

    public SpriteRenderer? FunctionName { get; set => Set(ref field, value); }

    public ObservableCollection<OOLevelUpUnit> UpgradeUnits { get; } = new();

    public bool IsRolling { get; private set; }

    /// <summary>Opens the view.</summary>
    public static void ShowActorUpgrade(List<LevelUpUnitData> units)
    {
        if (UIManagerControl.Instance.OpenUI("LevelUpUI", UINodesManager.TopUIRoot) is { } view)
        {
            view.GetComponent<LevelUpUIViewModel>()!.SetUpgradeUnits(units);
        }
    }

    public void OnBtnComfirmClick()
    {
        if (!StopRolling())
        {
            UIManagerControl.Instance.HideUI("LevelUpUI");
        }
    }

    /// <summary>The row before has arrived.</summary>
    public void RollingNext()
    {
        if (++m_indexRolling < UpgradeUnits.Count)
        {
            TimerHeap.DelTimer(m_timerId);
            m_timerId = TimerHeap.AddTimer(RowDelay, 0, () => Set(m_indexRolling, OOLevelUpUnit.Roll));
        }
        else
        {
            IsRolling = false;
        }
    }

    /// <summary>Every row shows its end. False when all did already.</summary>
    public bool StopRolling()
    {
        if (!IsRolling)
        {
            return false;
        }
        TimerHeap.DelTimer(m_timerId);
        IsRolling = false;
        for (var i = 0; i < UpgradeUnits.Count; i++)
        {
            Set(i, OOLevelUpUnit.ShowEnd);
        }
        return true;
    }

    private void SetUpgradeUnits(List<LevelUpUnitData> units)
    {
        SoundManager.PlayUI(OpenSound, false);
        FunctionName = ResourceManager.GetIconSprite("font_gongxishengji");
        m_datas = units;
        UpgradeUnits.Clear();
        UpgradeUnits.Add(units.Select(unit => new OOLevelUpUnit { AttBegin = unit.BeginStr, AttBegin1 = $"{unit.Begin}" }));
        m_indexRolling = -1;
        IsRolling = true;
        RollingNext();
    }

    private void Set(int row, int what) => UpgradeUnits[row].AttEnd = new Vector3(m_datas[row].Begin, m_datas[row].End, what);
}
