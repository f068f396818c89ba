using Package;

namespace Game;

/// <summary>What a skipped floor of the tower has brought.</summary>
public class LevelRewardListItem : BaseUIBehaviour
{
    private const int FloorText = 19052614;

    /// <param name="index">from 0</param>
    public void SetLabel(int index) => SetText("Label", Words.Of(FloorText, index + 1));

    public void SetRewards(List<ItemBriefInfo> rewardlist)
    {
        var cells = FindComponent<ListPool>("GridItems");
        cells.Create(rewardlist.Count, index =>
            cells.GetItemComponent<RewardItem>(index).SetRewardItem(rewardlist[index].cfgId, rewardlist[index].count, 0, true));
    }
}
