namespace Package;

[ProtoContract, ForSend(7761), ForRecv(7761)]
public class OpenShopReq : Record
{
    public const short OP = 7761;

    [ProtoMember(1)] public int shopId { get; set; }
}

[ProtoContract, ForSend(6692), ForRecv(6692)]
public class OpenShopRes : Record
{
    public const short OP = 6692;

    [ProtoMember(1)] public List<GetShopInfos> shopInfos { get; } = [];
}

[ProtoContract, ForSend(419), ForRecv(419)]
public class GetShopReq : Record
{
    public const short OP = 419;

    [ProtoMember(1, IsRequired = true)] public int shopId { get; set; }
}

[ProtoContract, ForSend(1554), ForRecv(1554)]
public class GetShopRes : Record
{
    public const short OP = 1554;

    [ProtoMember(1)] public List<GetShopInfos> shopInfos { get; } = [];
}

[ProtoContract]
public class GetShopInfos : Record
{
    [ProtoMember(1, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(2)] public List<CommodityInfo> commodities { get; } = [];
    [ProtoMember(3, IsRequired = true)] public int remainingRefreshTime { get; set; }
    [ProtoMember(4, IsRequired = true)] public int openLv { get; set; }
    [ProtoMember(5, IsRequired = true)] public int remainRefresh { get; set; }
    [ProtoMember(6, IsRequired = true)] public int useRefresh { get; set; }
}

[ProtoContract]
public class CommodityInfo : Record
{
    [ProtoMember(1)] public int commodityId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public int itemNum { get; set; }
    [ProtoMember(4)] public int unitPrice { get; set; }
    [ProtoMember(5)] public int moneyType { get; set; }
    [ProtoMember(6)] public bool sell { get; set; }
}

[ProtoContract]
public class RefreshShopInfo : Record
{
    [ProtoMember(1)] public int shopId { get; set; }
    [ProtoMember(2)] public bool sysRefreshFlag { get; set; }
}

[ProtoContract, ForSend(34), ForRecv(34)]
public class GetStoreInfoReq : Record
{
    public const short OP = 34;

    [ProtoMember(1)] public int storeId { get; set; }
}

[ProtoContract, ForSend(7542), ForRecv(7542)]
public class GetStoreInfoRes : Record
{
    public const short OP = 7542;

    [ProtoMember(1)] public StoreInfo storeInfo { get; set; }
}

[ProtoContract]
public class GoodsExtra : Record
{
    [ProtoMember(1)] public int vipLvLmt { get; set; }
    [ProtoMember(2)] public List<int> discountIds { get; } = [];
}

[ProtoContract]
public class GoodsInfo : Record
{
    [ProtoMember(1)] public int goodsId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public int itemNum { get; set; }
    [ProtoMember(4)] public int unitPrice { get; set; }
    [ProtoMember(5)] public int moneyType { get; set; }
}

[ProtoContract]
public class GoodsCountLimit : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public long count { get; set; }
    [ProtoMember(3)] public int period { get; set; }
    [ProtoMember(4)] public long refreshTime { get; set; }
    [ProtoMember(5)] public int itemId { get; set; }
}

[ProtoContract, ForSend(2537), ForRecv(2537)]
public class OpenNpcShopReq : Record
{
    public const short OP = 2537;

    [ProtoMember(1)] public int shopId { get; set; }
}

[ProtoContract, ForSend(2675), ForRecv(2675)]
public class OpenNpcShopRes : Record
{
    public const short OP = 2675;

    [ProtoMember(1)] public NpcShopInfo shopInfo { get; set; }
}

[ProtoContract]
public class NpcShopInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(2)] public List<NpcGoodsInfo> goodsInfo { get; } = [];
}

[ProtoContract]
public class NpcGoodsInfo : Record
{
    [ProtoMember(1)] public int libIndex { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public int itemType { get; set; }
    [ProtoMember(4)] public int itemCount { get; set; }
    [ProtoMember(5)] public int stock { get; set; }
    [ProtoMember(6)] public int reputation { get; set; }
    [ProtoMember(7)] public List<NpcExchangeInfo> exchangeInfo { get; } = [];
}

[ProtoContract]
public class NpcExchangeInfo : Record
{
    [ProtoMember(1)] public int cfgId { get; set; } // -1: any equipment that fits
    [ProtoMember(2)] public int count { get; set; }
    [ProtoMember(3)] public int itemType { get; set; }
    [ProtoMember(4)] public EquipParamInfo equipParams { get; set; }
}

[ProtoContract]
public class EquipParamInfo : Record
{
    [ProtoMember(1)] public int step { get; set; }
    [ProtoMember(2)] public int quality { get; set; }
    [ProtoMember(3)] public int position { get; set; }
    [ProtoMember(5)] public int betterQuality { get; set; }
}

[ProtoContract, ForSend(1547), ForRecv(1547)]
public class NpcShopStPush : Record
{
    public const short OP = 1547;

    [ProtoMember(1)] public List<NpcShopSt> npcShopSt { get; } = [];
}

[ProtoContract]
public class NpcShopSt : Record
{
    [ProtoMember(1)] public int shopId { get; set; }
    [ProtoMember(2), DefaultValue(-1)] public int nextUpdateTime { get; set; } = -1; // -1: never
    [ProtoMember(3)] public bool sellOut { get; set; }
}

[ProtoContract, ForSend(691), ForRecv(691)]
public class GoldBuyLoginPush : Record
{
    public const short OP = 691;

    [ProtoMember(1)] public int remainingBuyTimes { get; set; }
    [ProtoMember(2)] public int remainingFreeTimes { get; set; }
}

[ProtoContract, ForSend(708), ForRecv(708)]
public class GoldBuyChangedNty : Record
{
    public const short OP = 708;

    [ProtoMember(1)] public int remainingBuyTimes { get; set; }
    [ProtoMember(2)] public int remainingFreeTimes { get; set; }
}

[ProtoContract]
public class StoreInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int storeId { get; set; }
    [ProtoMember(2)] public List<StoreGoodsInfo> goodsInfo { get; } = [];
    [ProtoMember(3)] public StoreExtra storeExtra { get; set; }
}

[ProtoContract]
public class StoreGoodsInfo : Record
{
    [ProtoMember(1)] public int iId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public List<int> unitPrice { get; } = []; // of fashion one for each way to buy it; below 0: not offered
    [ProtoMember(4), DefaultValue(1)] public int moneyType { get; set; } = 1;
    [ProtoMember(5)] public int buyTimes { get; set; }
    [ProtoMember(6)] public GoodsExtra extraInfo { get; set; }
    [ProtoMember(7), DefaultValue(-1)] public int stockCfg { get; set; } = -1; // -1: without end
}

[ProtoContract]
public class StoreExtra : Record
{
    [ProtoMember(1)] public List<int> refreshData { get; } = []; // weekdays from Monday 1 to Sunday 7; 0: every day
    [ProtoMember(2), DefaultValue("")] public string stockRefreshTime { get; set; } = ""; // "HH:mm"
    [ProtoMember(3)] public List<string> LmtRefreshTime { get; } = [];
    [ProtoMember(4), DefaultValue(-1)] public int buyTimes { get; set; } = -1;
    [ProtoMember(5), DefaultValue(-1)] public int vipLmtTimes { get; set; } = -1; // -1: no limit
}

[ProtoContract]
public class StoreRefreshInfo : Record
{
    [ProtoMember(1)] public int storeId { get; set; }
    [ProtoMember(2)] public bool sysRefreshFlag { get; set; }
}

[ProtoContract, ForSend(4993), ForRecv(4993)]
public class StoreLoginPush : Record
{
    public const short OP = 4993;

    [ProtoMember(1)] public List<StoreRefreshInfo> info { get; } = [];
}

[ProtoContract, ForSend(3982), ForRecv(3982)]
public class StoreRefreshPush : Record
{
    public const short OP = 3982;

    [ProtoMember(1)] public List<StoreRefreshInfo> info { get; } = [];
}

[ProtoContract, ForSend(1678), ForRecv(1678)]
public class ShopInfoLoginPush : Record
{
    public const short OP = 1678;

    [ProtoMember(1)] public List<RefreshShopInfo> shopInfos { get; } = [];
}

[ProtoContract, ForSend(1472), ForRecv(1472)]
public class ShopRefreshPush : Record
{
    public const short OP = 1472;

    [ProtoMember(1)] public List<RefreshShopInfo> shopInfos { get; } = [];
}

[ProtoContract]
public class ShopInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(2)] public List<CommodityInfo> commodities { get; } = [];
}

[ProtoContract]
public class ShopType : Record
{
    public enum ST
    {
        NpcShop = 1,
    }
}

[ProtoContract, ForSend(2838), ForRecv(2838)]
public class ShoppingReq : Record
{
    public const short OP = 2838;

    [ProtoMember(1, IsRequired = true)] public ShopType.ST shopType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(3)] public int goodsId { get; set; }
    [ProtoMember(4), DefaultValue(1)] public int count { get; set; } = 1;
}

[ProtoContract, ForSend(2539), ForRecv(2539)]
public class ShoppingRes : Record
{
    public const short OP = 2539;

    [ProtoMember(1)] public int goodsId { get; set; }
    [ProtoMember(2)] public int count { get; set; }
    [ProtoMember(3), DefaultValue(-1)] public int stock { get; set; } = -1; // -1: without end
}

[ProtoContract]
public class SingleGoods : Record
{
    [ProtoMember(1, IsRequired = true)] public long goodsNumber { get; set; }
    [ProtoMember(2, IsRequired = true)] public GoodsInfo goodsInfo { get; set; }
    [ProtoMember(3, IsRequired = true)] public PriceInfo priceInfo { get; set; }
    [ProtoMember(4), DefaultValue(1)] public int limitBuyCount { get; set; } = 1;
    [ProtoMember(5), DefaultValue(86400)] public int limitSecond { get; set; } = 86400; // seconds since 1970
    [ProtoMember(6)] public int beginUtc { get; set; } // seconds since 1970
    [ProtoMember(7)] public int endUtc { get; set; } // seconds since 1970

    [ProtoContract]
    public class GoodsInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
        [ProtoMember(2), DefaultValue(1)] public int count { get; set; } = 1;
        [ProtoMember(3)] public int firstType { get; set; }
        [ProtoMember(4)] public int secondType { get; set; }
    }

    [ProtoContract]
    public class PriceInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int type { get; set; }
        [ProtoMember(2, IsRequired = true)] public int price { get; set; }
        [ProtoMember(3), DefaultValue(-1)] public int originalCost { get; set; } = -1;
        [ProtoMember(4), DefaultValue("")] public string desc { get; set; } = "";
    }
}

[ProtoContract, ForSend(6808), ForRecv(6808)]
public class SelectItemReq : Record
{
    public const short OP = 6808;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(6809), ForRecv(6809)]
public class SelectItemRes : Record
{
    public const short OP = 6809;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(7211), ForRecv(7211)]
public class TimeLimitedSalesReq : Record
{
    public const short OP = 7211;

    [ProtoMember(1), DefaultValue(1)] public int nPage { get; set; } = 1;
}

[ProtoContract, ForSend(7212), ForRecv(7212)]
public class TimeLimitedSalesRes : Record
{
    public const short OP = 7212;

    [ProtoMember(1, IsRequired = true)] public int beginTime { get; set; } // server's seconds
    [ProtoMember(2, IsRequired = true)] public int endTime { get; set; } // server's seconds
    [ProtoMember(3)] public List<SingleGoods> goods { get; } = [];
}

[ProtoContract, ForSend(851), ForRecv(851)]
public class TimeLimitedSalesInfo : Record
{
    public const short OP = 851;

    [ProtoMember(1)] public List<BuyGoodsInfo> buyGoodsInfo { get; } = [];
}

[ProtoContract, ForSend(942), ForRecv(942)]
public class TimeLimitedSalesBuyReq : Record
{
    public const short OP = 942;

    [ProtoMember(1, IsRequired = true)] public long goodsNumber { get; set; }
}

[ProtoContract, ForSend(944), ForRecv(944)]
public class TimeLimitedSalesBuyRes : Record
{
    public const short OP = 944;

    [ProtoMember(1, IsRequired = true)] public long goodsNumber { get; set; }
    [ProtoMember(2), DefaultValue(-1)] public int remainBuyCount { get; set; } = -1;
    [ProtoMember(3)] public int itemId { get; set; }
}

[ProtoContract, ForSend(7213), ForRecv(7213)]
public class TimeLimitedSalesNty : Record
{
    public const short OP = 7213;
}

[ProtoContract, ForSend(1681), ForRecv(1681)]
public class BuyShopCommodityReq : Record
{
    public const short OP = 1681;

    [ProtoMember(1, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int commodityId { get; set; }
}

[ProtoContract, ForSend(1682), ForRecv(1682)]
public class BuyShopCommodityRes : Record
{
    public const short OP = 1682;

    [ProtoMember(1)] public int commodityId { get; set; }
}

[ProtoContract, ForSend(3894), ForRecv(3894)]
public class BuyGoodsReq : Record
{
    public const short OP = 3894;

    [ProtoMember(1, IsRequired = true)] public int storeId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int iId { get; set; }
    [ProtoMember(3), DefaultValue(1)] public int count { get; set; } = 1;
    [ProtoMember(4)] public int price { get; set; }
}

[ProtoContract, ForSend(6639), ForRecv(6639)]
public class BuyGoodsRes : Record
{
    public const short OP = 6639;

    [ProtoMember(1)] public StoreGoodsInfo goodsInfo { get; set; }
    [ProtoMember(2)] public StoreExtra extra { get; set; }
    [ProtoMember(3, IsRequired = true)] public int storeId { get; set; }
}

[ProtoContract]
public class BuyGoodsInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long goodsNumber { get; set; }
    [ProtoMember(2, IsRequired = true)] public int remainBuyCount { get; set; }
    [ProtoMember(3)] public int buyCount { get; set; }
}

[ProtoContract, ForSend(3665), ForRecv(3665)]
public class BuyReq : Record
{
    public const short OP = 3665;

    [ProtoMember(1, IsRequired = true)] public int goodsId { get; set; }
}

[ProtoContract, ForSend(4451), ForRecv(4451)]
public class BuyRes : Record
{
    public const short OP = 4451;

    [ProtoMember(1, IsRequired = true)] public int goodsId { get; set; }
}

[ProtoContract, ForSend(415), ForRecv(415)]
public class BuyGoldReq : Record
{
    public const short OP = 415;
}

[ProtoContract, ForSend(417), ForRecv(417)]
public class BuyGoldRes : Record
{
    public const short OP = 417;

    [ProtoMember(1), DefaultValue(1)] public int extPrize { get; set; } = 1;
}
