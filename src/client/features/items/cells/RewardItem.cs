namespace Game;

/// <summary>The usual cell of an item with its count.</summary>
public class RewardItem : ItemCellBase
{
    public void SetRewardItem(int itemId, long num, long uid = 0, bool force_show_num = false)
    {
        Show(itemId, uid);
        Cell.count.Content = num < 1 && !force_show_num ? "" : Utils.GetItemNum(itemId, num);
    }

    /// <param name="excellent">how many marks the piece has, whatever the table says</param>
    public void SetRewardItemByExcellent(int itemId, long num, long uid, int excellent)
    {
        SetRewardItem(itemId, num, uid);
        Cell.ShowMarks(excellent);
    }
}
