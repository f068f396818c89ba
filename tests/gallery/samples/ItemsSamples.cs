/*
 * Opens the views about goods: the bag, decomposing, rewards, tips and the dialogs for using
 * things. Fill hands the client a whole bag made here, without the practice server, and the
 * samples for mounts and pets call it too. It must run before a view that reads the bag is opened.
 */
using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class ItemsSamples : ISamples
{
    /// <summary>
    /// An item may stand here twice, as 21001 does, and then lies in two stacks, since a stack's id
    /// comes from its place and not from its item. MountSamples.Fill looks for 46223 among the
    /// riding skills.
    /// </summary>
    private static readonly (int Item, int Count)[] Things =
    [
        (20001, 12), (20002, 3), (20003, 1), (20011, 25), (20012, 4), (20013, 2), (20021, 1), (20031, 6), (7, 140), (8, 35), (9, 3), (10, 1), (33005, 7),
        (21001, 99), (21001, 12), (21002, 30), (21003, 8), (21004, 17), (21005, 5), (21006, 2), (21007, 1), (20061, 1),
        (30101, 14), (30102, 3), (30203, 2), (30304, 1), (30405, 1), (25101, 4), (25201, 2), (25103, 9),
        (46101, 148), (46102, 36), (46103, 12), (46105, 24), (46106, 38), (46107, 6), (46108, 1), (46109, 4), (46212, 1), (46223, 1), (46231, 1), (46243, 1),
    ];

    /// <summary>
    /// Kept apart from Things because equipment also needs an entry with its attributes in
    /// EquipmentManager.
    /// </summary>
    private static readonly int[] Pieces = [401003, 402002, 401008, 403004, 406001, 410006, 407004];

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["BackpackUI"] = static () =>
        {
            Fill();
            UIManagerControl.Instance.OpenUI("BackpackUI");
        },
        ["EquipDecomposeUI"] = static () =>
        {
            Fill();
            UIManagerControl.Instance.OpenUI("EquipDecomposeUI");
        },
        ["PayTreasureUI"] = static () => PayTreasureUI.Open(20004, static () => { }),
        ["RewardUI"] = static () => RewardUI.OpenRewardUI([Reward(1, 2000), Reward(2, 50), Reward(401001, 1), Reward(704013, 1), Reward(20003, 3), Reward(802019, 1)], UINodesManager.TopUIRoot),
        ["ItemTipUI"] = static () => ItemTipUIViewModel.ShowItem(20003),
        ["SourceReferenceUI"] = static () => ((SourceReferenceUI)UIManagerControl.Instance.OpenUI("SourceReferenceUI")!).ShowSourceReference(2, null),
        ["AccessChannelUI"] = static () =>
        {
            // Opened first, since the view model's Instance is used right after.
            UIManagerControl.Instance.OpenUI("AccessChannelUI");
            AccessChannelUIViewModel.Instance!.ShowAccessChannels(2, null);
        },
        ["RenameUI"] = static () => LinkNavigationManager.OpenRenameUI(20061),
        ["FindTaskUI"] = static () =>
        {
            var dialog = FindTaskUI.OpenView();
            // The callback refers to the dialog itself, so the dialog has to be held in a variable
            // before OnOpen.
            dialog!.OnOpen("批量使用", 12, 0, "", false, _ => dialog.SetDetailUseBatch(), null);
        },
    };

    internal static void Fill()
    {
        var lying = new ItemInfos();
        // Ids run on from 900001 by place. The 42 entries of Things come first, so the seven
        // pieces get 900043 to 900049.
        lying.items.AddRange(Things.Concat(Pieces.Select(piece => (piece, 1))).Select((thing, i) => Stack(900001 + i, thing)));
        // Relies on the pieces having been added last. The indexer overwrites, so calling Fill
        // again doesn't fail on ids already known, and the details are in place before the bag
        // that refers to them is handed over.
        foreach (var stack in lying.items.TakeLast(Pieces.Length))
        {
            EquipmentManager.Instance.dicEquips[stack.baseInfo.id] = Piece(stack.baseInfo);
        }
        BackpackManager.Instance.OnGetBagsData(new Bags { bags = { new Bag { type = BagType.BT.Bag, items = lying } } });
    }

    private static ItemInfo Stack(long id, (int Item, int Count) thing) =>
        new() { baseInfo = new ItemBaseInfo { id = id, itemId = thing.Item, count = thing.Count } };

    /// <summary>
    /// Shares the stack's id, which ties the details to the thing in the bag. Even item numbers are
    /// bound: 402002 is, 401003 is not.
    /// </summary>
    private static EquipSimpleInfo Piece(ItemBaseInfo stack) => new()
    {
        equipId = stack.id,
        cfgId = stack.itemId,
        binding = stack.itemId % 2 == 0,
        excellentAttrs =
        {
            new ExcellentAttr { attrId = 201, value = 12, color = 1 },
            new ExcellentAttr { attrId = 301, value = 95, color = 0.8f },
            new ExcellentAttr { attrId = 1308, value = 6, color = 0.5f },
        },
    };

    private static DownLoadItemInfo Reward(int id, int count) => new() { itemID = id, itemNum = count };
}
