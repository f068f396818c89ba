using Package;

namespace Game;

/// <summary>A place of the guild's storage: with a thing, a piece of equipment, or nothing.</summary>
public class GuildStorageBagItem : BaseUIBehaviour
{
    /// <summary>What it shows; null for the other kind and in an empty place.</summary>
    public ItemBriefInfo? m_SpecialItemInfo { get; private set; }

    public EquipSimpleInfo? m_EquipSimpleInfo { get; private set; }

    /// <summary>To be broken up.</summary>
    public bool Selected
    {
        get;
        set
        {
            field = value;
            ShowPart("Selected01", value);
        }
    }

    private ItemCell Cell => field ??= FindComponent<ItemCell>("ItemRoot");

    public void UpdateItemNull() => Show(null, null);

    public void UpdateItemData(ItemBriefInfo item)
    {
        Show(item, null);
        Cell.Show(item.cfgId);
        Cell.count.Content = $"{item.count}";
    }

    public void UpdateEquipItemData(EquipSimpleInfo piece)
    {
        Show(null, piece);
        Cell.Show(piece.cfgId);
        Cell.ShowMarks(GuildStorageManager.CountBest(piece));
        Cell.count.Content = "";
        if (piece.suitId > 0 && Rules.SuitRules.SuitOf(GameTables.Instance, piece) is { } suit)
        {
            ResourceManager.SetIconSprite(Cell.frame, suit.frame);
        }
    }

    private void Show(ItemBriefInfo? item, EquipSimpleInfo? piece)
    {
        AwakeBase(Foundation.Core.Databinding.BindingContext.BindingContextMode.None, false);
        (m_SpecialItemInfo, m_EquipSimpleInfo) = (item, piece);
        ShowPart("ItemRootNull", item is null && piece is null);
        ShowPart("ItemRoot", item is not null || piece is not null);
        Selected = false;
    }
}
