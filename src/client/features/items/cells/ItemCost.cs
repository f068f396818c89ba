namespace Game;

/// <summary>What something costs against what the player has of it.</summary>
public static class ItemCost
{
    /// <summary>Full red can't be read on dark icons.</summary>
    private const string Short = "#ff7a6a";

    /// <summary>"3/10", red while there is too little.</summary>
    public static string Text(int itemId, long needed) => Text(itemId, BackpackManager.Instance.OnGetGoodCount(itemId), needed);

    public static string Text(int itemId, long owned, long needed) =>
        RedWhenShort($"{Utils.GetItemNum(itemId, owned)}/{Utils.GetItemNum(itemId, needed)}", owned, needed);

    public static string RedWhenShort(string text, long owned, long needed) => owned < needed ? $"<color={Short}>{text}</color>" : text;

    public static bool IsEnough(int itemId, long needed) => BackpackManager.Instance.OnGetGoodCount(itemId) >= needed;

    /// <summary>Whether the player has the whole price. Of the first thing that is short the player is told where to get more.</summary>
    public static bool CanPay(params IEnumerable<(int Item, long Count)> price)
    {
        foreach (var (item, count) in price)
        {
            if (!IsEnough(item, count))
            {
                LinkNavigationManager.ItemNotEnoughToLink(item, true, null, true);
                return false;
            }
        }
        return true;
    }
}
