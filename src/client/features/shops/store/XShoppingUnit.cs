using GameData;
using Package;
using Names = Game.OOXShoppingUnit.Names;

namespace Game;

/// <summary>Goods of the store: what can't be bought says why in place of its price.</summary>
public partial class OOXShoppingUnit : ObservableObject
{
    private const int NeedsVipText = 508054;
    private const int NeedsLevelText = 530708;
    private const int SoldOutText = 530503;

    private readonly Action buy;

    private OOXShoppingUnit(int item, int money, int price, string lockTip, Action buy)
    {
        this.buy = buy;
        ItemFrame = GameDataUtils.GetItemFrame(item);
        ItemIcon = GameDataUtils.GetItemIcon(item);
        ItemName = GameDataUtils.GetEquipItemNameAndLV(item);
        LockTip = lockTip;
        PriceNowIcon = lockTip == "" ? MoneyType.GetIcon(money) : ResourceManagerBase.GetNullSprite();
        PriceNow = lockTip == "" ? $"{price}" : "";
    }

    public SpriteRenderer? ItemFrame { get; }

    public SpriteRenderer? ItemIcon { get; }

    public string ItemName { get; }

    public string ItemNum { get; private init; } = "";

    public SpriteRenderer? PriceNowIcon { get; }

    public string PriceNow { get; }

    public string LockTip { get; }

    public bool DiscountOn => DiscountNumber != "";

    public string DiscountNumber { get; private init; } = "";

    /// <summary>There is none left for the player.</summary>
    public bool ItemFlagOn { get; private init; }

    /// <summary>Fashion that the player has for good.</summary>
    public bool ItemFlagOwnOn { get; private init; }

    private static XMarketManager Market => XMarketManager.Instance;

    public static OOXShoppingUnit OfStore(StoreGoodsInfo goods)
    {
        var (isLimited, left) = (goods.stockCfg != XMarketManager.BUY_TIME_NO_LIMIT, Math.Max(0, goods.stockCfg - goods.buyTimes));
        var isGone = isLimited && (left < 1 || Market.GetCurrentShopCanBuyMax() < 1);
        var vip = goods.extraInfo?.vipLvLmt ?? 0;
        return new(goods.itemId, goods.moneyType, Market.GetCommodityPrice(goods.iId, 1), VipLevel < vip ? Words.Of(NeedsVipText, vip) : "", () => Ask(goods))
        {
            ItemNum = isLimited ? $"{left}/{goods.stockCfg}" : "",
            ItemFlagOn = isGone,
            DiscountNumber = isGone ? "" : DescribeDiscount(goods),
        };
    }

    public static OOXShoppingUnit OfFashion(StoreGoodsInfo goods) =>
        new(goods.itemId, goods.moneyType, goods.unitPrice.Find(static price => price > 0), "", () => FashionManager.Instance.OpenBuyFashionUI(goods.iId))
        {
            ItemFlagOwnOn = FashionManager.Instance.IsHasEternalFashion(goods.iId),
        };

    public static OOXShoppingUnit OfVip(VipShopGoodsInfo goods) => new(goods.itemId, goods.priceType, goods.price, DescribeLock(goods), () => Ask(goods))
    {
        ItemNum = goods.itemNum > 1 ? $"{goods.itemNum}" : "",
        ItemFlagOn = goods.isBuy > 0,
    };

    public void OnBtnBuyUp()
    {
        if (ItemFlagOn)
        {
            Toast.Show(SoldOutText);
        }
        else
        {
            buy();
        }
    }

    private static int VipLevel => EntityWorld.Instance.EntSelf!.VipLv;

    private static string DescribeLock(VipShopGoodsInfo goods) =>
        VipLevel < goods.vipLv ? Words.Of(NeedsVipText, goods.vipLv)
        : EntityWorld.Instance.EntSelf!.Lv < goods.roleLv ? Words.Of(NeedsLevelText, goods.roleLv)
        : "";

    /// <summary>Of the next one that the player buys.</summary>
    private static string DescribeDiscount(StoreGoodsInfo goods) =>
        goods.extraInfo?.discountIds is { Count: > 0 } steps
        && GameTables.Instance.Row<SZheKouPeiZhi>(steps[Math.Min(goods.buyTimes, steps.Count - 1)]) is { } discount
            ? Words.Of(discount.icon)
            : "";

    private static void Ask(StoreGoodsInfo goods)
    {
        if (GameTables.Instance.Row<SShangPinKu>(goods.iId) is not { } row)
        {
            return;
        }
        var question = Open(static (id, count) => Market.Buy(id, count), goods.iId);
        question.RefreshInfo(row, Market.GetCommodityPrice(goods.iId, 1), goods.moneyType, Market.GetMaxBuyCount(goods.iId));
    }

    private static void Ask(VipShopGoodsInfo goods) => Open(static (id, _) => Market.SendBuyVIPGoods(id), goods.indexId)
        .RefreshVIPInfo(goods.itemId, goods.itemNum, goods.price, goods.priceType, goods.vipLv, goods.roleLv);

    private static BuyUIViewModel Open(Action<int, int> buy, int id)
    {
        var question = BuyUIViewModel.Open(count => buy(id, count));
        question.BuyNumberAdjustOn = true;
        return question;
    }
}

public class XShoppingUnit : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("ItemFrame", Names.Attr_ItemFrame);
        BindSprite("ItemIcon", Names.Attr_ItemIcon);
        BindText("ItemName", Names.Attr_ItemName);
        BindText("ItemNum", Names.Attr_ItemNum);
        BindSprite("CoinIcon", Names.Attr_PriceNowIcon);
        BindText("PriceNow", Names.Attr_PriceNow);
        BindText("LockTip", Names.Attr_LockTip);
        BindVisible("Discount", Names.Attr_DiscountOn);
        BindText("DiscountNumber", Names.Attr_DiscountNumber);
        BindVisible("ItemFlag", Names.Attr_ItemFlagOn);
        BindVisible("ItemFlagOwn", Names.Attr_ItemFlagOwnOn);
    }

    protected override void EventsBinding() => BindClick(".", Names.Event_OnBtnBuyUp);
}
