using System.Globalization;

namespace Game;

/// <summary>The publisher's own pages, which open above the game.</summary>
public sealed partial class SDKManager
{
    /// <summary>The publisher has news.</summary>
    public bool IsVelkoraNewsBadageOn { get; set; }

    public void OpenUserCenter() => SubmitExtendData(null, "usercenter_rect", "");

    /// <summary>Customer service.</summary>
    public void OpenKF() => OpenPage("openkf_ret");

    public void CloseKF() => OpenPage("closekf_ret");

    public void OpenVelkoraNews() => OpenPage("velkoranews_ret");

    public void OpenVelkoraFacebook() => OpenPage("velkorafacebook_ret");

    public void OpenVelkoraSwitchAccount() => OpenPage("velkoraswitchaccount_ret");

    public void OpenVelkoraBindAccount() => OpenPage("velkorabindaccount_ret");

    public void OpenVelkoraCustomerService() => OpenPage("velkoracumstomerservice_ret");

    public void OnClickUserRegulations() => NativeCallManager.CallSdkApi("userRegulations");

    private void OpenPage(string type) => SubmitExtendData(null, type, GetSubmitData());

    private void onShowVelkoraNewsBadage(string? data)
    {
        if (!int.TryParse(data, CultureInfo.InvariantCulture, out var count))
        {
            Log.Error($"VelkoraNewsBadage: {data}");
        }
        IsVelkoraNewsBadageOn = count == 1;
    }
}
