namespace Game;

/// <summary>A cell of what something costs: how many the player has of how many it takes.</summary>
public class CostItem : ItemCellBase
{
    /// <summary>A second effect that others play on the cell. It ends with the cell.</summary>
    public int equip_fxID;

    public void SetCostItem(int itemId, long _CostNum, long uid = 0, bool force_show_num = false)
    {
        Show(itemId, uid);
        var owned = BackpackManager.Instance.OnGetGoodCount(itemId);
        Cell.count.Content = _CostNum > 0 || force_show_num
            ? ItemCost.RedWhenShort($"{owned}/{Utils.GetItemNum(itemId, _CostNum)}", owned, _CostNum)
            : "";
    }

    public void SetCostItemByExcellent(int itemId, long num, long uid, int excellent)
    {
        SetCostItem(itemId, num, uid);
        Cell.ShowMarks(excellent);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        FXSpineManager.Instance.DeleteSpine(equip_fxID, true);
        equip_fxID = 0;
    }
}
