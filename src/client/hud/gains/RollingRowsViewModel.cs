namespace Game;

/// <summary>A value that has grown.</summary>
/// <param name="IsRate">it counts per mille</param>
public record LevelUpUnitData(string BeginStr, float Begin, float End, bool IsRate = false);

/// <summary>Congratulates with values that have grown: they count up to what they are now, one row after the other.</summary>
public abstract partial class RollingRowsViewModel : ViewModelBase
{
    private const int OpenSound = 10013;
    private const uint RowDelay = 220; // ms

    private List<LevelUpUnitData> m_datas = [];
    private int m_indexRolling;
    private uint m_timerId;

    public ObservableCollection<OOLevelUpUnit> UpgradeUnits { get; } = new();

    public bool IsRolling { get; private set; }

    /// <summary>The first press brings all numbers to their end, the second closes the view.</summary>
    public void OnBtnComfirmClick()
    {
        if (!StopRolling())
        {
            UIManagerControl.Instance.HideUI(GetComponent<UIBase>()!.prefabName);
        }
    }

    /// <summary>The row before has arrived.</summary>
    public void RollingNext()
    {
        TimerHeap.DelTimer(m_timerId);
        var row = ++m_indexRolling;
        if (row < UpgradeUnits.Count)
        {
            m_timerId = TimerHeap.AddTimer(RowDelay, 0, () => Set(row, OOLevelUpUnit.Roll));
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

    protected void SetUpgradeUnits(List<LevelUpUnitData> units)
    {
        SoundManager.PlayUI(OpenSound, false);
        m_datas = units;
        UpgradeUnits.Clear();
        UpgradeUnits.Add(units.Select(unit => new OOLevelUpUnit
        {
            AttBegin = unit.BeginStr,
            AttBegin1 = unit.IsRate ? AttrUtility.GetPercent((long)unit.Begin) : $"{unit.Begin}",
            IsRate = unit.IsRate,
        }));
        m_indexRolling = -1;
        IsRolling = true;
        RollingNext();
    }

    private void Set(int row, int what) => UpgradeUnits[row].AttEnd = new Vector3(m_datas[row].Begin, m_datas[row].End, what);
}
