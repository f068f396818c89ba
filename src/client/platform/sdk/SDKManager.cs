using System.Text.Json;
using Package;

namespace Game;

/// <summary>Speaks to the publisher's SDK on the phone, and tells the one who asked what it answers.</summary>
public sealed partial class SDKManager : BaseSubSystemManager
{
    private readonly Dictionary<string, OnSDKResultCallback> m_callbacks = [];

    private SDKManager()
    {
    }

    public static SDKManager Instance { get; } = new();

    /// <summary>The callback gets every later answer under the tag; there is one for each.</summary>
    public void RegisterCallback(string tag, OnSDKResultCallback callback) => m_callbacks[tag] = callback;

    /// <summary>The phone side's one entry: {"callbackType": tag, "code": number, "data": text}.</summary>
    public void OnSDKCallback(string jsonstr)
    {
        using var message = JsonDocument.Parse(jsonstr);
        var tag = message.RootElement.GetProperty("callbackType").GetString() ?? "";
        var code = message.RootElement.GetProperty("code").GetInt32();
        Log.Info($"OnSDKCallback message: {tag} {code}"); // its data can be a login
        if (m_callbacks.GetValueOrDefault(tag) is { } callback)
        {
            callback((SDKStatusCode)code, message.RootElement.GetProperty("data").GetString());
        }
    }

    /// <summary>The publisher stays when the account goes.</summary>
    public override void Release()
    {
    }

    protected override void AddListener()
    {
        RegisterCallback(SDKConstants.Logout, static (_, _) => OnLogoutResp());
        RegisterCallback(SDKConstants.ApplicationQuit, static (_, _) => ClientApp.QuitApp());
        RegisterCallback(SDKConstants.VelkoraNewsBadage, (_, data) => onShowVelkoraNewsBadage(data));
        RegisterCallback(SDKConstants.SDKSwitchAccount, SDKSwitchAccountResp);
        RegisterCallback(SDKConstants.Pay, OnPayToRechargeDiamondResp);
        Answer<PaySamsungRes>(OnPaySamsungRes);
        Listen(EventNames.HuaweiLocalPriceTips, OnHuaweiLocalPriceTipsRes);
        Listen<int>(EventNames.FIRST_PAY_STATUS, tier => Report(SubmitTypeFirstPay, new { firstpaystatus = tier }));
        Listen<int>(EventNames.LOGIN_DAYS_POINT, days => Report(SubmitTypeLoginDays, new { logindayspoint = days }));
    }
}
