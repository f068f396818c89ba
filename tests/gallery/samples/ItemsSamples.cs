using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ItemsSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["RewardUI"] = static () => RewardUI.OpenRewardUI([Reward(1, 2000), Reward(2, 50), Reward(401009, 1), Reward(407012, 1), Reward(20002, 3), Reward(21007, 1)], UINodesManager.TopUIRoot, ""),
    };

    private static DownLoadItemInfo Reward(int id, int count) => new() { itemID = id, itemNum = count };
}
