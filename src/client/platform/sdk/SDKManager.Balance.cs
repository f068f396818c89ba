using System.Globalization;
using System.Text.Json;

namespace Game;

// One publisher keeps coins for its players: they are asked for first, and the rest is paid.
public sealed partial class SDKManager
{
    private const int CoinsOfMoney = 10;
    private const int ReportOrder = 3; // answers to a payment
    private const int ForgetOrder = 4;

    private const int FailedText = 530050;
    private const int ShortTitle = 530052;
    private const int ShortText = 530051;
    private const int EnoughTitle = 530054;
    private const int EnoughText = 530053;

    private string m_productId = "";
    private string m_productName = "";
    private double m_price;

    public void CheckBalanceOnPay(string productId, string productName, double price)
    {
        if (HasSDK())
        {
            (m_productId, m_productName, m_price) = (productId, productName, price);
            SubmitExtendData(null, "balanceOnPay_ret", GetOrder(productId, productName, price, "", "", ""));
        }
    }

    private void OnPayToRechargeDiamondResp_YSDK(int code, string? data)
    {
        switch (code)
        {
            case 1:
                Dialog.Tell(FailedText);
                break;
            case 2:
                YSDK_CheckBalanceSuccess(data);
                break;
            case ReportOrder:
                LocalStorage.SetString(YSDKOrderKey, Read(data, "orderId").ToString());
                LocalStorage.Save();
                break;
            case ForgetOrder:
                LocalStorage.SetString(YSDKOrderKey, "");
                break;
        }
    }

    private void YSDK_CheckBalanceSuccess(string? data)
    {
        var balance = int.Parse(Read(data, "payWayId").ToString(), CultureInfo.InvariantCulture);
        var needed = (int)(m_price * CoinsOfMoney);
        if (balance < 1)
        {
            PayRest(m_price);
        }
        else if (balance >= needed)
        {
            Dialog.Ask(Words.Of(EnoughText, needed), () => PayRest(0), title: EnoughTitle);
        }
        else
        {
            var rest = (needed - balance) / (double)CoinsOfMoney;
            Dialog.Ask(Words.Of(ShortText, rest.ToString("f1", CultureInfo.InvariantCulture)), () => PayRest(rest), title: ShortTitle);
        }
    }

    private void PayRest(double price) => Pay(m_productId, m_productName, price, "", "", "");

    private static JsonElement Read(string? data, string member) => JsonDocument.Parse(data ?? "{}").RootElement.GetProperty(member);
}
