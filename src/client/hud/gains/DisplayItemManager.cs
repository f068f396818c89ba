namespace Game;

/// <summary>Tells which items came in, where no window does.</summary>
public class DisplayItemManager
{
    /// <summary>Only daily tasks give something in their window; what else comes is shown over the town.</summary>
    private readonly GainColumn column = new("DisplayItemRoot", new Vector3(-140, -230, 0), 380, 40)
    {
        IsCovered = static () => UIManagerControl.Instance.IsWindowOpen && !UIManagerControl.Instance.IsOpen("DailyTaskUI"),
    };

    public static DisplayItemManager Instance { get; } = new();

    /// <summary>What a feature gathers before it is told as one.</summary>
    public XDict<int, long> ItemDataDict { get; } = new();

    public void AddItemBubble()
    {
        if (ItemDataDict.Count > 0)
        {
            AddItemBubble(ItemDataDict.Keys, ItemDataDict.Values);
            ItemDataDict.Clear();
        }
    }

    public void AddItemBubble(IEnumerable<int> items, IEnumerable<long> counts) =>
        column.Show(items.Zip(counts, (item, count) => ($"+{count}", GameDataUtils.GetItemIcon(item))));
}
