namespace Game;

/// <summary>Puts cells of items into views: the one with a name, step and marks, or a small one.</summary>
public static class ItemShow
{
    /// <summary>For a count that isn't to be seen.</summary>
    public const long NoCount = -1;

    /// <summary>A new cell.</summary>
    /// <param name="ItemTipRoot">where the tip opens; the uppermost root without one</param>
    public static SceneObject ShowItem(Transform parent, int itemId, long count, bool showName = false, Transform? ItemTipRoot = null)
    {
        var cell = Make("ItemShow", parent);
        SetItem(cell, itemId, count, showName, ItemTipRoot);
        return cell;
    }

    public static void SetItem(SceneObject goItem, int itemId, long count, bool showName = false, Transform? ItemTipRoot = null)
    {
        var cell = Fill(goItem, itemId, showName, ItemTipRoot);
        ShowCount(cell, count, () => Utils.GetItemNum(itemId, count));
    }

    /// <param name="excellentCount">how many marks the piece has, whatever the table says</param>
    public static void SetItem(SceneObject goItem, int itemId, int excellentCount, long count, bool showName, Transform? ItemTipRoot = null)
    {
        SetItem(goItem, itemId, count, showName, ItemTipRoot);
        CellOf(goItem).ShowMarks(excellentCount);
    }

    /// <summary>Only the icon and the count.</summary>
    public static SceneObject ShowItemSmall(Transform parent, int itemId, long count)
    {
        var cell = Make("ItemShowSmall", parent);
        OpenTipOnClick(cell, itemId, null);
        ResourceManager.SetSprite(cell.Transform.Find("Icon")!.GetComponent<Image>(), GameDataUtils.GetItemIcon(itemId));
        var number = cell.Transform.Find("Num")!;
        number.SceneObject.SetActive(count != NoCount);
        number.GetComponent<Text>()!.Content = count.ToString();
        return cell;
    }

    /// <summary>All but the count.</summary>
    internal static ItemCell Fill(SceneObject goItem, int itemId, bool showName, Transform? tipRoot)
    {
        OpenTipOnClick(goItem, itemId, tipRoot);
        var cell = CellOf(goItem);
        cell.Show(itemId);
        if (cell.Item == null)
        {
            ResourceManager.SetSprite(cell.frame, GameDataUtils.GetItemFrameByColor(1));
        }
        if (goItem.Transform.Find("Name") is { } name)
        {
            name.SceneObject.SetActive(showName && cell.Item != null);
            name.GetComponent<Text>()!.Content = GameDataUtils.GetItemName(cell.Item, false);
        }
        return cell;
    }

    internal static void ShowCount(ItemCell cell, long count, Func<string> text)
    {
        cell.count.SceneObject.SetActive(count != NoCount);
        if (count != NoCount)
        {
            cell.count.Content = text();
        }
    }

    internal static ItemCell CellOf(SceneObject goItem) => goItem.GetComponentInChildren<ItemCell>(true)!;

    private static SceneObject Make(string template, Transform parent)
    {
        var cell = ResourceManager.GetInstantiate2Prefab(template)!;
        ViewTools.SetParent(parent, cell, true);
        return cell;
    }

    private static void OpenTipOnClick(SceneObject goItem, int itemId, Transform? tipRoot)
    {
        if (goItem.GetComponent<ButtonCustom>() is { } button)
        {
            button.onClickCustom = _ => ItemTipUIViewModel.ShowItem(itemId, tipRoot);
        }
    }
}
