using System.Globalization;
using System.Text.Json;

namespace Game;

// Orders for the publisher's payment. What was paid for comes from the server.
public sealed partial class SDKManager
{
    private const string OrderTime = "yyyyMMddHHmmss";
    private const string NoGuild = "军团";
    private const string PriceNotice = "Billing\u00a0price\u00a0will\u00a0change\u00a0due\u00a0to\u00a0\n currency\u00a0and\u00a0exchange\u00a0rate";
    private const int PriceNoticeButton = 330019;

    /// <param name="productId">the goods' number</param>
    /// <param name="order_no">and the sign: only where the server signs orders</param>
    public void Pay(string productId, string productName, double price, string order_no, string sign, string productType) =>
        NativeCallManager.CallSdkApi(SDKConstants.Pay, GetOrder(productId, productName, price, order_no, sign, productType));

    public string GetOrder(string productId, string productName, double price, string order_no, string sign, string productType)
    {
        var now = DateTime.Now.ToString(OrderTime, CultureInfo.InvariantCulture);
        var order = new Dictionary<string, object>
        {
            ["rechargechannel"] = RechargeManager.Instance.m_RechargeChannel,
            ["productName"] = productName,
            ["productUnit"] = productType,
            ["price"] = price,
            ["cpproductId"] = productId,
            ["sign"] = sign,
        };
        if (GetSDKType() is 802 or 852 or 808 or 815)
        {
            order["productId"] = GetStoreProduct(productId);
        }
        var self = EntityWorld.Instance.EntSelf;
        (string Name, object Value)[] role = self == null
            ?
            [
                ("balance", "2000"), ("vip", "VIP0"), ("level", "20"), ("guildName", NoGuild), ("roleName", "角色名称"), ("roleId", "角色id"),
                ("serverId", "1"), ("serverName", "所在服务器"), ("orderTime", now), ("createRoleTime", now),
            ]
            :
            [
                ("balance", self.Diamond), ("vip", $"VIP{self.VipLv}"), ("level", self.Lv), ("guildName", GuildManager.Instance.MyGuildnfo?.name ?? ""),
                ("roleName", self.Name), ("roleId", $"{self.ID}"), ("serverId", $"{LoginManager.Instance.GetCurrentServerId()}"),
                ("serverName", LoginManager.Instance.GetCurrentServerName()), ("orderTime", order_no == "" ? now : order_no), ("createRoleTime", $"{mCreateTime}"),
            ];
        foreach (var (name, value) in role)
        {
            order[name] = value;
        }
        return JsonSerializer.Serialize(order);
    }

    /// <summary>What the store of this channel calls the goods.</summary>
    public string GetStoreProduct(string productId) => FindStoreProduct(productId) ?? productId;

    /// <summary>Null for goods that its store doesn't have.</summary>
    public string? FindStoreProduct(string productId) => SDKConstants.productIDInChannel.GetValueOrDefault(GetSDKType())?.GetValueOrDefault(productId);

    /// <summary>Asks the store for prices in the player's money.</summary>
    /// <param name="callback">gets an object with a text for each product</param>
    public void HWOpenPrivilegeUIView(OnSDKResultCallback callback)
    {
        RegisterCallback(SDKConstants.HWGetProductDetail, callback);
        if (RechargeManager.Instance.listRechargeGoodsInfo is not { } goods)
        {
            callback((SDKStatusCode)(-2), "null");
            return;
        }
        NativeCallManager.CallSdkApi(
            SDKConstants.HWGetProductDetail,
            DateTime.Now.ToString(OrderTime, CultureInfo.InvariantCulture),
            string.Join('|', goods.Select(each => GetStoreProduct($"{each.ID}"))));
    }

    /// <summary>Where the store reckons in the player's money.</summary>
    private void OnHuaweiLocalPriceTipsRes()
    {
        if (GetSDKType() is 804 or 808)
        {
            DialogBoxUIViewModel.Instance.ShowAsConfirm("", PriceNotice, null, null, false, Words.Of(PriceNoticeButton), root: UINodesManager.T4RootOfSpecial);
        }
    }

    private void OnPayToRechargeDiamondResp(SDKStatusCode code, string? data)
    {
        WaitUI.CloseUI(0);
        if (IsAndroidYSDK())
        {
            OnPayToRechargeDiamondResp_YSDK((int)code, data);
        }
    }
}
