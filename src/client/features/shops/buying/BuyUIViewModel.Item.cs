using GameData;

namespace Game;

// What is bought.
public partial class BuyUIViewModel
{
    private const string DescriptionColor = "f6ecd6";
    private const int CareerText = 530497;
    private const int PowerText = 530498;
    private const int LevelText = 530499;
    private const int LevelTooLowText = 530500;
    private const int OwnedText = 530179;
    private const int Equipment = 1; // first type

    public string BuyCount { get; set => Set(ref field, value); } = "";

    public string ItemName { get; set => Set(ref field, value); } = "";

    public string ItemDesc { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? ItemFrame { get; set => Set(ref field, value); }

    public SpriteRenderer? ItemIcon { get; set => Set(ref field, value); }

    /// <summary>Of equipment the level that it takes, otherwise how many the player has.</summary>
    public string ItemNumName { get; set => Set(ref field, value); } = "";

    public string ItemOwn { get; set => Set(ref field, value); } = "";

    public string ItemProfessionName { get; set => Set(ref field, value); } = "";

    public string ItemProfession { get; set => Set(ref field, value); } = "";

    public string ItemFightingName { get; set => Set(ref field, value); } = "";

    public string ItemFighting { get; set => Set(ref field, value); } = "";

    public string AttackTxtNum { get; set => Set(ref field, value); } = "";

    public string DodgeTxtNum { get; set => Set(ref field, value); } = "";

    public string DefenceTxtNum { get; set => Set(ref field, value); } = "";

    public bool AttackVisible { get; set => Set(ref field, value); }

    public bool DodgeVisible { get; set => Set(ref field, value); }

    public bool DefenceVisible { get; set => Set(ref field, value); }

    public bool AttrTxtVisible { get; set => Set(ref field, value); }

    private void SetItem(int itemId, int itemNum, int group_price, int money_type)
    {
        if (GameTables.Instance.Row<Items>(itemId) is not { } item)
        {
            return;
        }
        (m_group_price, m_money_type) = (group_price, money_type);
        ItemFrame = GameDataUtils.GetItemFrame(item);
        ItemIcon = GameDataUtils.GetItemIcon(item);
        ItemName = GameDataUtils.GetItemName(item);
        ItemDesc = GameDataUtils.GetItemDescWithTab(item, DescriptionColor);
        BuyCount = itemNum > 1 ? $"{itemNum}" : "";
        if (item.firstType == Equipment)
        {
            ShowEquipment(item);
        }
        else
        {
            ShowOwned(item);
        }
        CostIcon = MoneyType.GetIcon(money_type);
        Input = "1";
        ShowAttributes(BackpackManager.Instance.GetItemAttr(item) ?? []);
    }

    private void ShowEquipment(Items item)
    {
        (ItemProfessionName, ItemProfession) = (Words.Of(CareerText), GameDataUtils.GetItemProfession(item));
        (ItemFightingName, ItemFighting) = (Words.Of(PowerText), $"{EquipmentManager.Instance.GetEquipFightingByItemID(item.id)}");
        var level = GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(item.id)?.level ?? 0;
        var isTooHigh = level > EntityWorld.Instance.EntSelf!.Lv;
        (ItemNumName, ItemOwn) = (Words.Of(isTooHigh ? LevelTooLowText : LevelText), isTooHigh ? "" : $"{level}");
    }

    private void ShowOwned(Items item)
    {
        (ItemNumName, ItemOwn) = (Words.Of(OwnedText), $"{BackpackManager.Instance.OnGetGoodCount(item.id)}");
        (ItemProfessionName, ItemProfession) = ("", "");
        (ItemFightingName, ItemFighting) = (GameDataUtils.GetItemProfession(item), "");
    }

    private void ShowAttributes(List<string> lines)
    {
        (AttackTxtNum, AttackVisible) = (lines.ElementAtOrDefault(0) ?? "", lines.Count > 0);
        (DodgeTxtNum, DodgeVisible) = (lines.ElementAtOrDefault(1) ?? "", lines.Count > 1);
        (DefenceTxtNum, DefenceVisible) = (lines.ElementAtOrDefault(2) ?? "", lines.Count > 2);
        AttrTxtVisible = lines.Count > 0;
    }
}
