using System.Globalization;
using Package;

namespace Game;

/// <summary>From the accepted account through its roles into the world.</summary>
public partial class LoginManager
{
    /// <summary>Milliseconds.</summary>
    private const int CreateTime = 10000;

    private const string key_firstLogin = "key_firstblood16";
    private const string FirstLoginFormat = "yyyy-MM-dd HH:mm:ss";

    private readonly List<RoleBriefInfo> roleBriefInfoList = [];
    private readonly List<ClickRoleTime> m_listClickRoleTime = [];

    private bool isFirstLoginToday;

    /// <summary>The camera of the role screens is on its way; nobody can be picked until it is there.</summary>
    public bool IsCreatAnimationing { get; set; }

    public bool IsFirstLoginToday => isFirstLoginToday;

    public void CreateRole(int career, string roleName)
    {
        WaitUI.OpenUI(CreateTime);
        var request = new CreateRoleReq
        {
            roleName = roleName,
            typeId = career,
            sdkType = SDKManager.Instance.GetSDKType(),
            deviceId = Device.UniqueId,
            imei = NativeCallManager.GetDeviceIMEI(),
            idfa = NativeCallManager.GetIosIDFA(),
            idfv = NativeCallManager.GetIosIDFV(),
        };
        request.clickTimes.AddRange(m_listClickRoleTime);
        NetworkManager.Send(request, ServerType.Depend);
        ResetClickRoleTime();
    }

    public void LoginRole(long roleId)
    {
        WaitUI.OpenUI(EnterTime);
        NetworkManager.Send(new LoginReq { roleId = roleId, sdkType = SDKManager.Instance.GetSDKType() }, ServerType.Depend);
    }

    public void ResetClickRoleTime() => m_listClickRoleTime.Clear();

    /// <summary>Counts how often the player looks at a career before choosing one.</summary>
    public void AddClickRoleTime(int career)
    {
        if (m_listClickRoleTime.Find(clicks => clicks.career == career) is { } known)
        {
            known.times++;
            return;
        }
        m_listClickRoleTime.Add(new ClickRoleTime { career = career, times = 1 });
    }

    /// <summary>False when the game has to be downloaded first.</summary>
    private bool LeadToRoles(List<RoleBriefInfo> roles)
    {
        if (roles.Count == 0)
        {
            LeadToRoleCreation();
            return true;
        }
        if (StopForCoreDownload())
        {
            return false;
        }
        roleBriefInfoList.Clear();
        roleBriefInfoList.AddRange(roles);
        LeadToRoleSelection();
        return true;
    }

    private static bool StopForCoreDownload()
    {
        if (!GameManager.Instance.CurrentUpdateManager.CheckNeedDownloadCore())
        {
            return false;
        }
        EventDispatcher.Broadcast(EventNames.CLOSE_SELECTCRATEPANEL);
        return true;
    }

    private void LeadToRoleSelection()
    {
        OpenRoleLoading(0.1f);
        RoleListUI.RoleList = roleBriefInfoList;
        RoleListUI.PreAllLoadModel(() => OpenRoleScreen("RoleListUI"));
    }

    private void LeadToRoleCreation()
    {
        OpenRoleLoading(0.5f);
        SelectRoleUI.PreAllLoadModel(() => OpenRoleScreen("SelectRoleUI"), false);
    }

    /// <summary>Covers the screen while the models load.</summary>
    private static void OpenRoleLoading(float progress)
    {
        WaitUI.CloseUI(0);
        LoginPanel.Instance?.Show(false);
        DialogBoxUIViewModel.m_instance?.Close();
        RoleLoadingUI.OpenView();
        RoleLoadingUI.ResetProgress();
        RoleLoadingUI.PlayProgressFX();
        RoleLoadingUI.SetProgress(progress);
        RoleLoadingUI.SetSpeed("");
    }

    private static void OpenRoleScreen(string name)
    {
        RoleLoadingUI.SetProgress(1);
        RoleLoadingUI.Close();
        UIManagerControl.Instance.OpenUI(name, UINodesManager.NormalUIRoot, true);
    }

    private void OnCreateRoleRes(short state, CreateRoleRes down)
    {
        if (state != Status.SUCCESS || down?.info == null)
        {
            WaitUI.CloseUI(0);
            if (state != Status.SUCCESS)
            {
                StateManager.Instance.StateShow(state, 0);
            }
            return;
        }
        var sdk = SDKManager.Instance;
        sdk.SubmitExtendData(null, SDKManager.SubmitTypeRegister, sdk.GetSubmitData(down.info));
        if (StopForCoreDownload())
        {
            return;
        }
        roleBriefInfoList.Add(down.info);
        LoginRole(down.info.roleId);
        NativeCallManager.RegisterPush(down.info.roleId.ToString());
    }

    private void OnLoginRoleRes(short state, LoginRes down)
    {
        if (state == Status.SUCCESS && down is { isCross: true })
        {
            return;
        }
        WaitUI.CloseUI(0);
        if (state != Status.SUCCESS)
        {
            if (state == Status.FREEZE)
            {
                OnLoginRoleBlocked(down?.data?.endTime ?? -1);
            }
            else
            {
                StateManager.Instance.StateShow(state, 0);
            }
            loginDataFailedCallback?.Invoke();
            Log.Error("LoginRoleRes请求失败!!!");
            return;
        }
        if (down?.info == null)
        {
            Toast.Show(621260);
            loginDataFailedCallback?.Invoke();
            Log.Error("LoginRoleRes返回数据down为空!!!");
            return;
        }
        EnterGame(down);
    }

    private void EnterGame(LoginRes down)
    {
        LoadingUIView.IsFromLogin = true;
        LoadingUIView.Open(true);
        EventDispatcher.Broadcast(EventNames.CLOSE_SELECTCRATEPANEL);
        var sdk = SDKManager.Instance;
        sdk.SubmitExtendData(null, SDKManager.SubmitTypeEnterGameServer, sdk.GetSubmitData(down.info, down.createTime));
        SaveLoginPrefs();
        SendDeviceInfo();
        RechargeManager.Instance.VelkoraSetPurchaseLocation(down.geoIp);
        RechargeManager.Instance.SendRechargeGoodsReq();
        sdk.SamsungSendPurchaseIDs(); // paid for in an earlier run, and not granted yet
        NetworkManager.Instance.InitDataServerPing();
        NetworkManager.Send(new AbroadKorrinTimeReq(), ServerType.Depend);
        try
        {
            loginDataSuccessCallback?.Invoke();
            EntityWorld.Instance.CreateSelf(down.info);
            SkillDataManager.Instance.SetFixedSkill(down.info.skills);
            // A new role learns to fight before it sees the town.
            if (down.info.isFirstLogin)
            {
                ExperienceInstanceManager.Instance.EnterExperienceInstance();
            }
            else
            {
                InstanceManager.ChangeInstanceManager(CityInstance.Instance, true);
            }
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }

    /// <param name="unblockedTime">server time in seconds; below 0 the end is not known</param>
    private void OnLoginRoleBlocked(int unblockedTime)
    {
        var end = unblockedTime < 0 ? DateTime.Now.AddYears(1) : TimeManager.Instance.CalculateLocalServerTimeBySecond(unblockedTime);
        var content = Words.Of(621261, end.Year, end.Month, end.Day, end.ToString("HH:mm:ss"));
        Ask(content, () => ClientApp.Instance.ReInit(), 621275);
    }

    private static void SendDeviceInfo()
    {
        var request = DescribeDevice();
        request.appVersion = GameManager.Instance.GetLocalVerStr();
        NetworkManager.Send(request, ServerType.Depend);
    }

    internal static LoginExtraData DescribeDevice()
    {
        var device = new LoginExtraData
        {
            deviceModel = Device.Model,
            deviceSys = Device.OperatingSystem,
            deviceId = Device.UniqueId,
            packetName = NativeCallManager.GetAndroidPackageName(),
            idfa = NativeCallManager.GetIosIDFA(),
            idfv = NativeCallManager.GetIosIDFV(),
        };
        if (LoginChannels.WithIMEI.Contains(SDKManager.Instance.GetSDKType()))
        {
            device.imei = NativeCallManager.GetDeviceIMEI();
        }
        return device;
    }

    /// <summary>The first login of a calendar day is one on a later date than the last that counted.</summary>
    internal void OnKorrinTimeRes(short state, KorrinTimeRes down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        if (down == null || !TryReadTime(down.str_time, out var now))
        {
            return;
        }
        isFirstLoginToday = !TryReadTime(LocalStorage.GetString(key_firstLogin), out var last) || UpdateManager.GetIsNewThan(now.Date, last.Date);
        if (isFirstLoginToday)
        {
            LocalStorage.SetString(key_firstLogin, down.str_time);
        }
    }

    private static bool TryReadTime(string text, out DateTime time) =>
        DateTime.TryParseExact(text, FirstLoginFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);
}
