using Package;

namespace Game;

/// <summary>One clear: experience and gold as numbers, everything else as cells.</summary>
public class InstanceCleanFinishItem : BaseUIBehaviour
{
    private const int TitleText = 505124;
    private const int Experience = 1;
    private const int Gold = 2;

    /// <param name="time">counted from 1</param>
    public void SetRewardItems(List<DropItem> listDrops, int time)
    {
        FindComponent<Text>("TextTitle").Content = Words.Of(TitleText).Replace("xx", time.ToString());
        ShowNumber("TextExpNum", listDrops, Experience);
        ShowNumber("TextGoldNum", listDrops, Gold);
        var things = listDrops.FindAll(static drop => drop.typeId is not (Experience or Gold));
        var cells = FindComponent<ListPool>("Grid");
        cells.Create(things.Count, index => cells.GetItemComponent<RewardItem>(index).SetRewardItem(things[index].typeId, things[index].count));
    }

    private void ShowNumber(string name, List<DropItem> drops, int item)
    {
        var count = drops.FindAll(drop => drop.typeId == item).Sum(static drop => drop.count);
        FindComponent<Text>(name).Content = count == 0 ? "0" : "+" + count;
    }
}
