namespace Game;

public class WorldBossRewardUIRewardUnit : BaseUIBehaviour
{
    public void SetData(string text, List<(int Id, int Count)> items)
    {
        SetText("WorldBossRewardUIRewardUnitText", text);
        var cells = FindComponent<ListPool>("WorldBossRewardUIRewardUnitItem");
        cells.Create(items.Count, index => cells.GetItemComponent<RewardItem>(index).SetRewardItem(items[index].Id, items[index].Count));
    }
}
