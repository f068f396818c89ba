/*
 * Fills the bound texts and chooses the buttons for a chosen thing that is not equipment. Select
 * stores selectId and then calls ShowDetail, an order that matters because Held and the ride skill
 * lookups read selectId and not the item passed in. A refresh of a tab with goods ends in Select
 * too, so counts, tips and red points are worked out again each time. Labels and texts travel
 * through properties, while the set of buttons goes straight to BackpackUI, if there is one.
 */
using GameData;

namespace Game;

/// <summary>What there is to say about the chosen thing, and what can be done with it.</summary>
public partial class BackpackViewModel
{
    private const int Gem = 5; // first types
    private const int MagicGem = 13;
    private const int PetFragment = 6; // second types
    private const int PaidTreasure = 44;

    private const int SellText = 530176;
    private const int SellMapText = 530594;
    private const int ExchangeText = 505072;
    private const int ExchangeBatchText = 530178;
    private const int SellBatchText = 530177;
    private const int LevelNeeded = 509011;
    private const int OwnedText = 530179;
    private const int WorthText = 704151;

    /// <summary>Its picture, frame, step and marks.</summary>
    public int Item { get; set => Set(ref field, value); }

    public string ItemName { get; set => Set(ref field, value); } = "";

    /// <summary>The level that the player lacks.</summary>
    public string TipsName { get; set => Set(ref field, value); } = "";

    public string Count { get; set => Set(ref field, value); } = "";

    public string ItemProfession { get; set => Set(ref field, value); } = "";

    public string Decs { get; set => Set(ref field, value); } = "";

    public string Decs2 { get; set => Set(ref field, value); } = "";

    public ObservableCollection<OOItem2Text> TextItems { get; } = new();

    public bool AttrVisibility { get; set => Set(ref field, value); }

    public ObservableCollection<OOItem2Text> SuitTextItems { get; } = new();

    public bool SuitVisibility { get; set => Set(ref field, value); }

    public string BtnSellName { get; set => Set(ref field, value); } = "";

    public string BtnSellBatchName { get; set => Set(ref field, value); } = "";

    public bool BtnUseRedPointVisibility { get; set => Set(ref field, value); }

    /// <summary>Why nothing can be made of it, or what to know before.</summary>
    public string ComposeGemTip { get; set => Set(ref field, value); } = "";

    /// <summary>
    /// False leaves the compose button in view but not usable; ComposeGemTip goes with it.
    /// </summary>
    public bool IsBtnComposeOn { get; set => Set(ref field, value); }

    /// <summary>
    /// Only the number of price entries counts, not their amounts.
    /// </summary>
    private static bool IsSold(Items item) => item.sellPrice.Count > 0;

    /// <summary>Of the chosen stack.</summary>
    private int Held => BackpackManager.Instance.OnGetGoodCount(selectId);

    private void ShowDetail(Items item)
    {
        SetButtons(item);
        SetItemInfo(item);
        SetItemAttrsAndDesc(item);
    }

    private void SetButtons(Items item)
    {
        // These values outlast a choice and only some cases below set them, so without the reset
        // the red point, tip or labels of the last thing would stay.
        BtnUseRedPointVisibility = false;
        ComposeGemTip = "";
        SetSellNames(SellText, SellBatchText);
        // Order matters: the tabs come first, then what can be composed, then second types. A pet
        // fragment or paid chest with a price is therefore caught before ShowAsDefault, which
        // would offer it for sale only.
        switch (item)
        {
            case { tab: GoodsTab.Gem }:
                SetGemButtons(item);
                break;
            case { tab: GoodsTab.RideSkill }:
                // Whether a skill is learned is asked by selectId, the single stack, since two
                // stacks may share one item id.
                BackpackUI.Instance?.ShowButtons(isShowDecompose: !RideManager.Instance.IsSkillLearned(selectId), isShowLevelUp: true);
                break;
            case { tab: GoodsTab.TreasureMap }:
                SetSellNames(SellMapText, SellBatchText);
                BackpackUI.Instance?.ShowButtons(isShowUse: true, isShowSell: IsSold(item));
                break;
            // Compose asks the same ComposeTypeOf on a click, so a change there moves both the
            // button and what it sends.
            case var _ when ComposeTypeOf(item) is { } type:
                SetCompose(EquipGlobal.IsCanCompose(item.id, type), EquipGlobal.GetEnchantmentComposeTip(item.id, type));
                break;
            case { secondType: PetFragment }:
                SetSellNames(ExchangeText, ExchangeBatchText);
                BackpackUI.Instance?.ShowButtons(isShowSell: IsSold(item), isShowSellBatch: Held > 1);
                break;
            case { secondType: PaidTreasure }:
                BtnUseRedPointVisibility = BackpackManager.IsWaiting(item);
                BackpackUI.Instance?.ShowButtons(isShowUse: true, isShowSell: IsSold(item));
                break;
            default:
                ShowAsDefault(item);
                break;
        }
    }

    private void SetSellNames(int one, int batch) =>
        (BtnSellName, BtnSellBatchName) = (Words.Of(one), Words.Of(batch));

    private void SetGemButtons(Items item)
    {
        if (item.firstType == Gem)
        {
            SetCompose(GemGlobal.IsCanCompose(item.id), GemGlobal.GetComposeGemTip(item.id));
        }
        else if (item.firstType == MagicGem)
        {
            SetCompose(MagicGemGlobal.IsCanCompose(item.id), MagicGemGlobal.GetComposeGemTip(item.id));
        }
        else
        {
            // A gem of neither first type still shows the compose button, switched off and without
            // a tip, which matches Compose sending nothing for it.
            SetCompose(false, "");
        }
    }

    private void SetCompose(bool isPossible, string tip)
    {
        (IsBtnComposeOn, ComposeGemTip) = (isPossible, tip);
        BackpackUI.Instance?.ShowButtons(isShowCompose: true);
    }

    /// <summary>What has a price is for sale and for nothing else.</summary>
    private void ShowAsDefault(Items item)
    {
        if (IsSold(item))
        {
            // Leaves before the function is read, so a priced thing gets no use button here even
            // if it has one.
            BackpackUI.Instance?.ShowButtons(isShowSell: true, isShowSellBatch: Held > 1);
            return;
        }
        var isUsed = item.function > 0;
        BtnUseRedPointVisibility = BackpackManager.IsWaiting(item);
        // Use in bulk asks for more than single use: at least two held, no rename card, a positive
        // effectId and the fashionId test. Three of a thing with effectId 0 can only be used one
        // by one.
        BackpackUI.Instance?.ShowButtons(
            isShowUse: isUsed, isShowUseBatch: isUsed && Held > 1 && item is { function: not GoodFunction.RenameCard, effectId: > 0, fashionId: "" });
    }

    private void SetItemInfo(Items item)
    {
        Item = item.id;
        // With minLv 30 the text shows at level 29 and is empty at 30. Without a player entity the
        // comparison with null is false, so it is empty then too.
        TipsName = EntityWorld.Instance.EntSelf?.Lv < item.minLv ? Words.Of(LevelNeeded, item.minLv) : "";
        var level = item.tab == GoodsTab.RideSkill ? " Lv." + RideManager.Instance.GetMountSkillLevel(selectId) : "";
        ItemName = $"<color={BackpackManager.GetNameColor(item.color)}>{Words.Of(item.name)}</color>{level}";
        Count = Words.Of(OwnedText) + Held;
        ItemProfession = GameDataUtils.GetItemProfession(item);
    }

    private void SetItemAttrsAndDesc(Items item)
    {
        AttrVisibility = Fill(TextItems, BackpackManager.Instance.GetItemAttr(item));
        SuitVisibility = Fill(SuitTextItems, BackpackManager.Instance.GetItemSuit(item));
        Decs = GameDataUtils.GetItemDescWithTab(item);
        // A second description wins over the price; the worth is told only where describeId2 is
        // not above zero and the thing is for sale.
        Decs2 = item.describeId2 > 0 ? Words.Of(item.describeId2) : IsSold(item) ? DescribeWorth(item) : "";
    }

    /// <summary>
    /// Each price entry is an item id with an amount; 100 of one and 5 of another are joined as
    /// amount and name, with "、" between them.
    /// </summary>
    private static string DescribeWorth(Items item) =>
        Words.Of(WorthText, string.Join("、", item.sellPrice.Select(static part => part.value + GameDataUtils.GetItemName(part.key, false))));

    /// <summary>False without lines.</summary>
    private static bool Fill(ObservableCollection<OOItem2Text> rows, List<string>? lines)
    {
        // The rows are emptied even when null comes in, so nothing of the last thing remains. Only
        // null gives false: a list that is empty but not null gives true and no rows.
        rows.Clear();
        rows.Add((lines ?? []).Select(line => new OOItem2Text { Content = line }));
        return lines != null;
    }
}
