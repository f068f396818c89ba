using System.Globalization;
using System.Text.Json;
using Package;

namespace Game;

// From the wish to buy to a payment: each publisher wants it in another way.
public partial class RechargeManager
{
    // Kinds of goods besides diamonds and boxes.
    public const int Fund = 1;
    public const int CareerFund = 3;

    /// <summary>How one pays unless he has chosen another way.</summary>
    public const int StoreRoute = 1;

    public enum RechargeType
    {
        Diamond = 1,
        MonthCard = 2,
        Box = 3,
        Invest = 4,
    }

    private const string OrderTime = "yyMMddHHmmss";
    private const string OutsideMark = " QNL"; // an outside service bills it

    /// <summary>By goods, as the store of the phone shows them.</summary>
    private readonly Dictionary<int, string> storePrices = [];

    private string order_no = "";
    private int order_productid;

    /// <summary>1: the store's own billing, 2: an outside service, 3: a prepaid card.</summary>
    public int m_RechargeChannel { get; set; } = StoreRoute;

    private static SDKManager Publisher => SDKManager.Instance;

    private static string Now => DateTime.Now.ToString(OrderTime, CultureInfo.InvariantCulture);

    public void ExecutionToRechargeDiamond(int id)
    {
        if (GetRechargeGoodsInfo(id) is not { } goods)
        {
            return;
        }
        WaitUI.OpenUI(LongestWait);
        if (!Publisher.HasSDK())
        {
            VitalSend(new RechargeDiamondReq { id = id });
        }
        else if (Publisher.IsAndroidYSDK())
        {
            Publisher.CheckBalanceOnPay($"{id}", getProductName(goods), Exact(goods.rmb));
        }
        else if (Publisher.GetSDKType() is 85 or 804 or 808)
        {
            AskForSign(goods);
        }
        else
        {
            Publisher.Pay($"{id}", getProductName(goods), Exact(goods.rmb), "", "", Publisher.GetSDKType() is 802 or 852 ? getProductTypeString(goods) : "");
        }
    }

    /// <param name="fund">the kind of goods that it is</param>
    public void BuyFund(int fund)
    {
        if (FindFund(fund) is { } goods)
        {
            DiamondBuyUI.OpenView();
            DiamondBuyUI.Instance!.SetShowItem(ResourceManager.GetIconSprite("icon_yueka"), getProductName(goods), ooGetRechargeUnitPrice(goods), () => ExecutionToRechargeDiamond(goods.ID));
        }
    }

    public static string getProductTypeString(RechargeGoodsInfo goods) => getProductType(goods).ToString();

    public static RechargeType getProductType(RechargeGoodsInfo goods) => goods switch
    {
        { diamonds: > 0 } => RechargeType.Diamond,
        { result: 2 } => RechargeType.Box,
        { result: 1 or 3 } => RechargeType.Invest,
        _ => RechargeType.MonthCard,
    };

    /// <summary>What the publisher calls it before the player.</summary>
    public string getProductName(RechargeGoodsInfo goods) =>
        Publisher.GetSDKType() == 802 && m_RechargeChannel != StoreRoute ? korrinGetProductName(goods) : GetKindName(goods);

    public static string korrinGetProductName(RechargeGoodsInfo goods) => GetKindName(goods) is { Length: > 0 } name ? name + OutsideMark : "";

    private static string GetKindName(RechargeGoodsInfo goods) => goods switch
    {
        { diamonds: > 0 } => Words.Of(3),
        { result: 2 } => Words.Of(1011003),
        { result: 1 } => Words.Of(40068),
        { result: 3 } => Words.Of(295500221),
        { vip: >= 1 and <= 3 } => Words.Of(508064 + goods.vip),
        _ => "",
    };

    public string ooGetRechargeUnitPrice(RechargeGoodsInfo goods) => ooGetRechargeUnitPrice(goods.rmb, goods.ID, RechargeType.Diamond);

    /// <summary>The store's own price text, in the player's money; otherwise ours.</summary>
    /// <param name="id">of the goods, or of the card</param>
    public static string ooGetRechargeUnitPrice(float rmb, int id, RechargeType recType) =>
        (recType == RechargeType.MonthCard ? Instance.HWGetVIPCardPrice(id) : Instance.HWGetDisplayGoodsPrice(id)) is { Length: > 0 } price ? price : DescribePrice(rmb);

    public static string DescribePrice(float rmb) => Publisher.GetSDKType() switch
    {
        807 or 857 => Words.Of(PriceText, ((long)rmb).ToString("#,0", Dotted)),
        815 => $"Rp{rmb}",
        _ => Words.Of(PriceText, rmb),
    };

    /// <summary>As the store of the phone shows it; empty where it doesn't.</summary>
    public string HWGetDisplayGoodsPrice(int goodsID) => storePrices.GetValueOrDefault(goodsID, "");

    public string HWGetVIPCardPrice(int cardID) => HWGetDisplayGoodsPrice(GetCardGoods(cardID)?.ID ?? 0);

    /// <param name="goodDetail">an object with a text for each product, which is an object itself</param>
    public void HWRefreshGoodsList(string goodDetail)
    {
        foreach (var goods in listRechargeGoodsInfo ?? [])
        {
            try
            {
                using var details = JsonDocument.Parse(goodDetail);
                using var detail = JsonDocument.Parse(details.RootElement.GetProperty(Publisher.GetStoreProduct($"{goods.ID}")).GetString()!);
                storePrices[goods.ID] = detail.RootElement.GetProperty("DisplayPrice").GetString()!;
            }
            catch (Exception e) when (e is KeyNotFoundException or InvalidOperationException or JsonException or ArgumentNullException)
            {
                Log.Error($"the store has no price for {goods.ID}: {e.Message}");
            }
        }
    }

    private RechargeGoodsInfo? FindFund(int fund) => listRechargeGoodsInfo?.Find(goods => goods.result == fund);

    /// <summary>6.99 stays 6.99: a store refuses an order of 6.98999977.</summary>
    private static double Exact(float price) => (double)(decimal)price;

    private static NumberFormatInfo Dotted { get; } = new() { NumberGroupSeparator = "." };

    /// <summary>These publishers take only orders that the server has signed.</summary>
    private void AskForSign(RechargeGoodsInfo goods)
    {
        (order_productid, order_no) = (goods.ID, Now);
        object order;
        if (Publisher.GetSDKType() == 85)
        {
            order = new { game_money = (int)goods.rmb * 10, money = (int)goods.rmb * 100, notify_url = "", out_trade_no = order_no };
        }
        else if (Publisher.FindStoreProduct($"{goods.ID}") is { } product)
        {
            order_no = EntityWorld.Instance.EntSelf?.ID + order_no;
            order = new
            {
                productNo = product,
                applicationID = NativeCallManager.getHWAppID(),
                merchantId = NativeCallManager.getHWMerchantID(),
                requestId = order_no,
                sdkChannel = 1,
            };
        }
        else
        {
            Log.Error($"the store has no product for {goods.ID}");
            WaitUI.CloseUI(0);
            return;
        }
        Send(new GenSignReq { sdk_type = Publisher.GetSDKType(), param = JsonSerializer.Serialize(order) });
    }

    /// <summary>Only the last order counts: a second press has replaced the first.</summary>
    private void OnSignRes(GenSignRes down)
    {
        using var order = JsonDocument.Parse(down.param);
        var member = Publisher.GetSDKType() == 85 ? "out_trade_no" : "requestId";
        if (order.RootElement.TryGetProperty(member, out var number) && number.GetString() == order_no && GetRechargeGoodsInfo(order_productid) is { } goods)
        {
            Publisher.Pay($"{goods.ID}", getProductName(goods), Exact(goods.rmb), order_no, down.sign, "");
        }
    }
}
