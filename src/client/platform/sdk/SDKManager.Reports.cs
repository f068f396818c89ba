using System.Globalization;
using System.Text.Json;
using Package;

namespace Game;

/// <summary>What the publisher is told of the player. It knows each report by its type.</summary>
public sealed partial class SDKManager
{
    public const string SubmitTypeLogin = "login_ret";
    public const string SubmitTypeRegister = "register_ret";
    public const string SubmitTypeEnterGameServer = "enterGameServer_ret";
    public const string SubmitTypeLevelup = "levelup_ret";
    public const string SubmitTypeFirstPay = "firstpay_ret";
    public const string SubmitTypeLoginDays = "logindays_ret";

    private const string SubmitTypeURLToPHP = "url_to_php";
    private const string YSDKOrderKey = "YSDK_ORDER_RECORD";
    private const string ReportTime = "yyMMddHHmmss";
    private const int None = 530308;

    /// <summary>Of the role in the game, in seconds since 1970.</summary>
    private int mCreateTime;

    private static string Now => DateTime.Now.ToString(ReportTime, CultureInfo.InvariantCulture);

    /// <summary>The callback is the publisher's to call; it never does.</summary>
    public void SubmitExtendData(OnSDKResultCallback? callback, string type, string data) =>
        NativeCallManager.CallSdkApi(SDKConstants.SubmitExtendData, type, data);

    /// <summary>A role that enters the game.</summary>
    public string GetSubmitData(RoleInfo role, int createTime)
    {
        mCreateTime = createTime > 0 ? createTime : mCreateTime;
        return JsonSerializer.Serialize(new
        {
            balance = role.cityInfo?.Diamond ?? 0,
            level = role.lv,
            role.roleId,
            role.roleName,
            serverId = $"{LoginManager.Instance.GetCurrentServerId()}",
            serverName = LoginManager.Instance.GetCurrentServerName(),
            createRoleTime = TimeManager.Instance.CalculateLocalServerTimeBySecond(mCreateTime).ToString(ReportTime, CultureInfo.InvariantCulture),
            nowTime = Now,
            vip = $"VIP{role.cityInfo?.baseInfo?.simpleInfo?.VipLv ?? 0}",
        });
    }

    /// <summary>A new role.</summary>
    public string GetSubmitData(RoleBriefInfo role) => JsonSerializer.Serialize(new
    {
        balance = 0,
        level = role.lv,
        role.roleId,
        role.roleName,
        serverId = $"{LoginManager.Instance.GetCurrentServerId()}",
        serverName = LoginManager.Instance.GetCurrentServerName(),
        vip = "VIP0",
        createRoleTime = Now,
        nowTime = Now,
    });

    /// <summary>The role in the game; before there is one, an example.</summary>
    public string GetSubmitData() => EntityWorld.Instance.EntSelf is { } self ? Describe(self) : JsonSerializer.Serialize(new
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
    });

    /// <summary>An order that was paid but not reported goes out again.</summary>
    public void TrySendCacheOrderToPHP()
    {
        if (IsAndroidYSDK() && LocalStorage.GetString(YSDKOrderKey) is { Length: > 0 } order)
        {
            SubmitExtendData(null, SubmitTypeURLToPHP, order);
            LocalStorage.SetString(YSDKOrderKey, "");
        }
    }

    private static void Report(string type, object data) => Instance.SubmitExtendData(null, type, JsonSerializer.Serialize(data));

    private string Describe(EntitySelf self)
    {
        var none = Words.Of(None);
        var guild = GuildManager.Instance.MyGuildnfo;
        var career = self.TypeID > 0 ? UIUtils.GetRoleName(self.TypeID) : "";
        return JsonSerializer.Serialize(new
        {
            balance = self.Diamond,
            vip = $"VIP{self.VipLv}",
            level = self.Lv,
            guildName = guild is { name.Length: > 0 } ? guild.name : none,
            roleName = self.Name ?? none,
            roleId = $"{self.ID}",
            serverId = $"{LoginManager.Instance.GetCurrentServerId()}",
            serverName = LoginManager.Instance.GetCurrentServerName(),
            createRoleTime = $"{mCreateTime}",
            nowTime = Now,
            partyid = $"{guild?.guildId ?? 0}",
            partyroleid = $"{GuildManager.Instance.GetGuildSDKTitleID()}",
            partyrolename = GuildManager.Instance.GetGuilSDKdTitleName(),
            professionid = $"{Math.Max(0, self.TypeID)}",
            profession = career.Length > 0 ? career : none,
            gender = none,
            power = $"{self.Fighting}",
        });
    }
}
