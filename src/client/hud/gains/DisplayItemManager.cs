namespace Game;

/// <summary>Tells which items came in, where no window does.</summary>
public class DisplayItemManager
{
    private readonly GainColumn column = new("DisplayItemRoot", new Vector3(-140, -230, 0), 380, 40);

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
