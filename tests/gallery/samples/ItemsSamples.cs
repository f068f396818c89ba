using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ItemsSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["RewardUI"] = static () => RewardUI.OpenRewardUI([Reward(1, 2000), Reward(2, 50), Reward(401001, 1), Reward(704013, 1), Reward(20003, 3), Reward(802019, 1)], UINodesManager.TopUIRoot),
        ["ItemTipUI"] = static () => ItemTipUIViewModel.ShowItem(704013),
    };

    private static DownLoadItemInfo Reward(int id, int count) => new() { itemID = id, itemNum = count };
}
