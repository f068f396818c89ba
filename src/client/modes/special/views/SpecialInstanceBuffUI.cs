using GameData;

namespace Game;

/// <summary>The blessings for the next fight for experience, one after another.</summary>
public class SpecialInstanceBuffUI : UIBase<SpecialInstanceBuffUI>
{
    private ListPool m_buffList;
    private SpecialFightMode currentMode;

    public void SetModeInit(SpecialFightMode mode)
    {
        currentMode = mode;
        InitBuffList();
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_buffList = FindComponent<ListPool>("ListBuff");
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateSpecialInstanceDetailUI, InitBuffList);
        Listen(EventNames.SpecialInstanceBuffFail, Close);
    }

    private void InitBuffList()
    {
        var rows = DataReader<FZengYibuffPeiZhi>.DataList;
        var bought = SpecialFightManager.Instance.GetFightInfo(currentMode)?.m_BuffIds ?? [];
        m_buffList.Create(rows.Count, index =>
        {
            var cell = m_buffList.GetItemComponent<SpecialInstanceBuffItem>(index);
            cell.UpdateItem(rows[index]);
            cell.setSelect(bought.Contains(rows[index].id), rows[index].id == bought.Count + 1);
        });
    }
}
