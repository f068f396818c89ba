namespace Game;

/// <summary>Something to refine with. A press takes one more, the minus puts one back.</summary>
public class RiseGood : BaseUIBehaviour
{
    private int count;
    private ItemCell cell = null!;

    public void UpdateUI(Goods data, int use, Action<int> pick)
    {
        count = data.GetCount();
        cell = FindComponent<ItemCell>("Thing");
        cell.Show(data.GetItemId());
        FindComponent<ButtonCustom>("Touch").onClickCustom = _ => pick(1);
        FindComponent<ButtonCustom>("reduce").onClickCustom = _ => pick(-1);
        ShowUse(use);
        ShowFull(false);
    }

    public void ShowUse(int use)
    {
        SetText("num", use > 0 ? $"{use}/{count}" : $"{count}");
        ShowPart("reduce", use > 0);
    }

    /// <summary>Nothing more fits in.</summary>
    public void ShowFull(bool isFull)
    {
        ImageColorMgr.SetImageColor(cell.frame, isFull);
        ImageColorMgr.SetImageColor(cell.icon, isFull);
    }
}
