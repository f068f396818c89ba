/*
 * Offers one VIP card for choosing. OOCardItem takes picture, name and price from the row once,
 * when it is built; afterwards only the selection mark changes. CardItem binds these to the
 * controls, and a click runs the action its creator passed in.
 */
using GameData;
using Names = Game.OOCardItem.Names;

namespace Game;

/// <summary>A VIP card among the others; the panel beside them tells more of the chosen one.</summary>
public partial class OOCardItem(VipXianShiQia row, Action press) : ObservableObject
{
    public VipXianShiQia Row => row;

    public SpriteRenderer? GoodsIcon { get; } = GameDataUtils.GetIcon(row.icon);

    public string CardName { get; } = Words.Of(row.name);

    /// <summary>
    /// Goods on sale give their own price; otherwise it comes from the row, where a Diamond of 250
    /// gives 2.5.
    /// </summary>
    public string Price { get; } = RechargeManager.Instance.GetCardGoods(row.ID) is { } goods
        ? RechargeManager.Instance.ooGetRechargeUnitPrice(goods)
        : RechargeManager.DescribePrice(row.Diamond / 100f);

    /// <summary>It is the chosen one.</summary>
    public bool ImageSelectVisibility { get; set => Set(ref field, value); }

    public void OnButtonClick() => press();
}

public class CardItem : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("GoodsIcon", Names.Attr_GoodsIcon);
        BindText("ItemName", Names.Attr_CardName);
        BindText("Price", Names.Attr_Price);
        BindVisible("SelectBackground", Names.Attr_ImageSelectVisibility);
    }

    protected override void EventsBinding() => BindClick(".", Names.Event_OnButtonClick);
}
