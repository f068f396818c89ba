using System.Text.Json;
using Package;

namespace Game;

/// <summary>What the publisher is told of the player, and the pages it opens. It knows each report by its type.</summary>
public partial class SDKManager
{
    public const string SubmitTypeLogin = "login_ret";
    public const string SubmitTypeRegister = "register_ret";
    public const string SubmitTypeEnterGameServer = "enterGameServer_ret";

    private const string YSDKOrderKey = "YSDK_ORDER_RECORD";
    private const string ReportTime = "yyMMddHHmmss";

    private int mCreateTime;

    /// <summary>The callback is the publisher's to call; it never does.</summary>
    public void SubmitExtendData(OnSDKResultCallback? callback, string type, string data) => NativeCallTools.Call("submitExtendData", type, data);

    /// <summary>A role that enters the game.</summary>
    public string GetSubmitData(RoleInfo role, int createTime)
    {
        mCreateTime = createTime > 0 ? createTime : mCreateTime;
        return Describe(role.roleId, role.roleName, role.lv, role.cityInfo?.baseInfo?.simpleInfo?.VipLv ?? 0, role.cityInfo?.Diamond ?? 0);
    }

    /// <summary>The role in the game; empty before there is one.</summary>
    public string GetSubmitData() =>
        EntityWorld.Instance.EntSelf is { } self ? Describe(self.ID, self.Name, self.Lv, self.VipLv, self.Diamond) : "";

    /// <summary>A new role.</summary>
    public string GetSubmitData(RoleBriefInfo role)
    {
        var now = DateTime.Now.ToString(ReportTime);
        return JsonSerializer.Serialize(new
        {
            balance = 0,
            level = role.lv,
            role.roleId,
            role.roleName,
            serverId = LoginManager.Instance.GetCurrentServerId().ToString(),
            serverName = LoginManager.Instance.GetCurrentServerName(),
            vip = "VIP0",
            createRoleTime = now,
            nowTime = now,
        });
    }

    /// <summary>An order that was paid but not reported goes out again.</summary>
    public void TrySendCacheOrderToPHP()
    {
        if (IsAndroidYSDK() && LocalStorage.GetString(YSDKOrderKey) is { Length: > 0 } order)
        {
            SubmitExtendData(null, "url_to_php", order);
            LocalStorage.SetString(YSDKOrderKey, "");
        }
    }

    public void OpenUserCenter() => SubmitExtendData(null, "usercenter_rect", "");

    /// <summary>The publisher has news.</summary>
    public bool IsVelkoraNewsBadageOn { get; set; }

    public void OpenVelkoraNews() => OpenPage("velkoranews_ret");

    public void OpenVelkoraFacebook() => OpenPage("velkorafacebook_ret");

    public void OpenVelkoraSwitchAccount() => OpenPage("velkoraswitchaccount_ret");

    public void OpenVelkoraBindAccount() => OpenPage("velkorabindaccount_ret");

    public void OpenVelkoraCustomerService() => OpenPage("velkoracumstomerservice_ret");

    public void OnClickUserRegulations() => NativeCallTools.Call("userRegulations");

    /// <summary>Pages open for a role; before one has entered they get an example of one.</summary>
    private void OpenPage(string type) => SubmitExtendData(null, type, JsonSerializer.Serialize(new
    {
        balance = "2000",
        vip = "VIP0",
        level = "20",
        guildName = "军团",
        roleName = "角色名称",
        roleId = "角色id",
        serverId = "1",
        serverName = "所在服务器",
        partyid = "0",
        partyroleid = "0",
        partyrolename = "无",
    }));

    private string Describe(long roleId, string roleName, int level, int vip, long balance) => JsonSerializer.Serialize(new
    {
        balance,
        level,
        roleId,
        roleName,
        serverId = LoginManager.Instance.GetCurrentServerId().ToString(),
        serverName = LoginManager.Instance.GetCurrentServerName(),
        createRoleTime = TimeManager.Instance.CalculateLocalServerTimeBySecond(mCreateTime).ToString(ReportTime),
        nowTime = DateTime.Now.ToString(ReportTime),
        vip = $"VIP{vip}",
    });
}
