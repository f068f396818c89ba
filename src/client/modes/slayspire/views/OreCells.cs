using Package;

namespace Game;

/// <summary>What an ore point yields, in the usual cells.</summary>
internal static class OreCells
{
    public static void ShowOre(this ListPool list, List<KillTowerItemInfo> yields) =>
        list.Create(yields.Count, index => list.GetItemComponent<RewardItem>(index).SetRewardItem(yields[index].itemId, yields[index].itemNum));
}
