using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ItemsSamples : ISamples
{
    private static readonly (int Item, int Count)[] Things =
    [
        (20001, 12), (20002, 3), (20003, 1), (20011, 25), (20012, 4), (20013, 2), (20021, 1), (20031, 6), (7, 140), (8, 35), (9, 3), (10, 1), (33005, 7),
        (21001, 99), (21001, 12), (21002, 30), (21003, 8), (21004, 17), (21005, 5), (21006, 2), (21007, 1),
    ];

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["BackpackUI"] = static () =>
        {
            Fill();
            UIManagerControl.Instance.OpenUI("BackpackUI");
        },
        ["PayTreasureUI"] = static () => PayTreasureUI.Open(20003, static () => { }),
        ["RewardUI"] = static () => RewardUI.OpenRewardUI([Reward(1, 2000), Reward(2, 50), Reward(401001, 1), Reward(704013, 1), Reward(20003, 3), Reward(802019, 1)], UINodesManager.TopUIRoot),
        ["ItemTipUI"] = static () => ItemTipUIViewModel.ShowItem(704013),
        ["FindTaskUI"] = static () =>
        {
            var dialog = FindTaskUI.Open();
            dialog!.OnOpen("批量使用", 12, 0, "", false, _ => dialog.SetDetailUseBatch(), null);
        },
    };

    private static void Fill()
    {
        var lying = new ItemInfos();
        lying.items.AddRange(Things.Select((thing, i) => new ItemInfo { baseInfo = new ItemBaseInfo { id = i + 900001, itemId = thing.Item, count = thing.Count } }));
        BackpackManager.Instance.OnGetBagsData(new Bags { bags = { new Bag { type = BagType.BT.Bag, items = lying } } });
    }

    private static DownLoadItemInfo Reward(int id, int count) => new() { itemID = id, itemNum = count };
}
