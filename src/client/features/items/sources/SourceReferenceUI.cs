using GameData;

namespace Game;

/// <summary>Where an item can be had, what is open first. A tap leads there.</summary>
public partial class SourceReferenceUI : UIBase<SourceReferenceUI>
{
    /// <summary>Runs once, after the next way that has been gone.</summary>
    private static Action? m_actionClickGoToItem;

    public void ShowSourceReference(int itemId, Action? actionClickGoToItem)
    {
        m_actionClickGoToItem = actionClickGoToItem;
        FindComponent<ScrollRectCustom>("Scroll").Move2First(true);
        var list = FindComponent<ListPool>("Grid");
        list.Clear();
        if (BackpackManager.Instance.GetItem(itemId) is not { } item)
        {
            Log.Error("GameData.Items no exist, id = " + itemId);
            return;
        }
        FindComponent<ItemCell>("Icon").Show(itemId);
        SetUITextContentIfExist("TextTitle", item.name);
        SetUITextContentIfExist(FindComponent<Text>("TextLastNum"), BackpackManager.Instance.OnGetGoodCount(itemId).ToString());
        var ways = item.getWay.ConvertAll(DataReader<DLuJingShuXing>.Get).OfType<DLuJingShuXing>().Where(EquipFromItem.CanShow)
            .OrderBy(way => !CheckIsOpen(way.systemOpenID).isOpen).ToList();
        list.Create(ways.Count, i => list.GetItemComponent<EquipFromItem>(i).Show(ways[i], Go));
    }

    /// <summary>By level alone; what else holds a system back is told when the player wants to go there.</summary>
    public static (bool isOpen, int openLevel) CheckIsOpen(int openID)
    {
        var level = openID == 0 ? 0 : DataReader<SystemOpen>.Get(openID)?.level ?? 0;
        return (level == 0 || EntityWorld.Instance.EntSelf?.Lv >= level, level);
    }

    private void Go(int pathId)
    {
        GoTo(pathId);
        Close();
    }
}
