namespace Game;

/// <summary>Fills cells that a view has already with what something costs.</summary>
public static class CostItemShow
{
    /// <summary>Shows the cell and brings it to its place.</summary>
    public static SceneObject ShowItem(Transform parent, int itemId, long count, bool showName = false, Transform? ItemTipRoot = null)
    {
        Place(parent);
        SetItem(parent.SceneObject, itemId, count, showName, ItemTipRoot);
        return parent.SceneObject;
    }

    /// <param name="excellentCount">only pieces with just so many of the best attributes count as owned</param>
    public static SceneObject ShowEquipItem(Transform parent, int itemId, int excellentCount, long count, bool showName = false, Transform? ItemTipRoot = null)
    {
        Place(parent);
        SetItem(parent.SceneObject, itemId, excellentCount, count, showName, ItemTipRoot);
        return parent.SceneObject;
    }

    public static void SetItem(SceneObject goItem, int itemId, long count, bool showName = false, Transform? ItemTipRoot = null, int excellentCount = 0)
    {
        var cell = ItemShow.Fill(goItem, itemId, showName, ItemTipRoot);
        var owned = BackpackManager.Instance.OnGetEquipCountByCfgIDGoGoK(itemId, excellentCount);
        ItemShow.ShowCount(cell, count, () => ItemCost.Text(itemId, owned, count));
    }

    public static void SetItem(SceneObject goItem, int itemId, int excellentCount, long count, bool showName, Transform? ItemTipRoot = null)
    {
        SetItem(goItem, itemId, count, showName, ItemTipRoot, excellentCount);
        ItemShow.CellOf(goItem).ShowMarks(excellentCount);
    }

    private static void Place(Transform cell)
    {
        cell.SceneObject.SetActive(true);
        ViewTools.ResetTransform(cell);
    }
}
