using System.Text.Json;
using Package;

namespace Game;

/// <summary>
/// Carries the player from the login view to the choice of a role. This file holds the account and the way to the
/// data server; the others the server list, the memory of earlier logins, roles and the chat.
/// </summary>
public partial class LoginManager
{
    /// <summary>Milliseconds.</summary>
    private const int EnterTime = 15000;
    private const int LongestQueueMinutes = 60;

    /// <summary>Where the bridge's own test goes, which runs without the application.</summary>
    public static string m_host = "127.0.0.1";
    public static int m_port = 8000;

    private const string TestAccount = "123";

    private string currentAccountName = "";
    private string serverAccount = "";
    private string m_login_callback_data = "";
    private bool mIsEntering;
    private Action? loginDataSuccessCallback;
    private Action? loginDataFailedCallback;

    public static LoginManager Instance { get; } = new();

    private bool HasAccount => SDKManager.Instance.HasSDK() || currentAccountName.Length > 0;

    /// <summary>What the server is asked for.</summary>
    public string CurrentAccountName => currentAccountName;

    /// <summary>The account as the server names it.</summary>
    public string ServerAccount => serverAccount;

    /// <summary>What the publisher answered to the login, as JSON. It opens the account: never log it.</summary>
    public string LoginCallbackData => m_login_callback_data;

    public void Init()
    {
        NetworkManager.AddListenEvent<GetServerListRes>(OnGetDataServerList, ServerType.Data);
        NetworkManager.AddListenEvent<LoginAuthRes>(OnGetAccountDataRes, ServerType.Data);
        NetworkManager.AddListenEvent<CreateRoleRes>(OnCreateRoleRes, ServerType.Data);
        NetworkManager.AddListenEvent<LoginRes>(OnLoginRoleRes, ServerType.Data);
        NetworkManager.AddListenEvent<ChatServerInfo>(OnChatServerInfoRes, ServerType.Data);
        NetworkManager.AddListenEvent<ChatLoginRes>(OnLoginChatRes, ServerType.Data);
        NetworkManager.AddListenEvent<QueueLoginNty>(OnQueueLoginNty, ServerType.Data);
        NetworkManager.AddListenEvent<CancelLoginRes>(OnCancelLoginRes, ServerType.Data);
        NetworkManager.AddListenEvent<KorrinTimeRes>(OnKorrinTimeRes, ServerType.Data);
    }

    public void Release()
    {
        NetworkManager.RemoveListenEvent<GetServerListRes>(OnGetDataServerList, ServerType.Data);
        NetworkManager.RemoveListenEvent<LoginAuthRes>(OnGetAccountDataRes, ServerType.Data);
        NetworkManager.RemoveListenEvent<CreateRoleRes>(OnCreateRoleRes, ServerType.Data);
        NetworkManager.RemoveListenEvent<LoginRes>(OnLoginRoleRes, ServerType.Data);
        NetworkManager.RemoveListenEvent<ChatServerInfo>(OnChatServerInfoRes, ServerType.Data);
        NetworkManager.RemoveListenEvent<ChatLoginRes>(OnLoginChatRes, ServerType.Data);
        NetworkManager.RemoveListenEvent<QueueLoginNty>(OnQueueLoginNty, ServerType.Data);
        NetworkManager.RemoveListenEvent<CancelLoginRes>(OnCancelLoginRes, ServerType.Data);
        NetworkManager.RemoveListenEvent<KorrinTimeRes>(OnKorrinTimeRes, ServerType.Data);
        serverInfoList.Clear();
        CurrentServerInfo = null;
        SetAccount("");
        ReleaseChat();
        loginDataSuccessCallback = loginDataFailedCallback = null;
        roleBriefInfoList.Clear();
        IsCreatAnimationing = false;
        ForgetHistory();
    }

    /// <summary>With a publisher's SDK the account is the publisher's alone.</summary>
    public void SetAccount(string accountName)
    {
        if (!SDKManager.Instance.HasSDK())
        {
            currentAccountName = accountName;
        }
    }

    public void SetAccountForSDK(string accountName) => currentAccountName = accountName;

    /// <param name="goOn">where the player was going when he was asked</param>
    public void OpenAccountUI(Action? goOn = null)
    {
        if (!SDKManager.Instance.HasSDK())
        {
            AccountUI.OpenView()?.GoOn = goOn;
        }
    }

    public void OpenAnnouncementUI() => UIManagerControl.Instance.OpenUI("AnnouncementUI", UINodesManager.TopUIRoot);

    /// <summary>The button "enter": who has no account yet is asked for one first.</summary>
    public void LoginProcess(string serverName)
    {
        if (!SDKManager.Instance.IsLogin())
        {
            SDKManager.Instance.TryLogin();
        }
        else if (serverInfoList.Count == 0)
        {
            AskForServers();
        }
        else if (HasAccount)
        {
            Login(serverName);
        }
        else
        {
            OpenAccountUI(() => Login(serverName));
        }
    }

    public void Login(string serverName)
    {
        if (string.IsNullOrEmpty(serverName))
        {
            Toast.Show("没有服务器");
            return;
        }
        if (mIsEntering)
        {
            return;
        }
        mIsEntering = true;
        WaitUI.OpenUI(EnterTime);
        LoginDataServer(EndEntering, () =>
        {
            EndEntering();
            GameManager.Instance.CurrentUpdateManager.DownloadServerListAndUpdate();
        });
    }

    /// <summary>The failure action also runs when the account or the role is refused later.</summary>
    public void LoginDataServer(Action? success, Action? failure)
    {
        if (!HasAccount)
        {
            Toast.Show(621279);
            failure?.Invoke();
            return;
        }
        if (CurrentServerInfo == null)
        {
            Log.Info("CurrentServer is null");
            failure?.Invoke();
            return;
        }
        Log.Info($"LoginDataServer: {FrameClock.RealtimeSinceStartup}");
        loginDataSuccessCallback = success;
        loginDataFailedCallback = failure;
        var network = NetworkManager.Instance;
        network.IsEnableAck = CurrentServerInfo.is_sn == 1;
        network.IsEnablePing = CurrentServerInfo.is_ping == 1;
        network.ShutDownLoginServer();
        network.ConnectDataServer(CurrentServerInfo.host, CurrentServerInfo.port, OnDataServerConnectSuccess, OnDataServerConnectFailed);
    }

    public void SendCancelLoginReq()
    {
        Log.Info("请求取消登录排队!");
        NetworkManager.Send(new CancelLoginReq(), ServerType.Depend);
    }

    /// <summary>The publisher's answer to a login.</summary>
    public void OnGetLoginResp(SDKStatusCode code, string? data)
    {
        if (code != SDKStatusCode.SUCCESS)
        {
            return;
        }
        m_login_callback_data = data ?? "";
        LoginSDKSuccess();
        SDKManager.Instance.TrySendCacheOrderToPHP();
    }

    private void LoginSDKSuccess()
    {
        if (ClientApp.Instance == null && NativeCallManager.m_isTest)
        {
            currentAccountName = TestAccount;
            CurrentServerInfo = new ServerInfo { host = m_host, port = m_port };
            LoginDataServer(() => { }, null);
            return;
        }
        LoginPanel.Instance?.ShowLoginSDK(false);
        var (account, isBound) = ReadPublisherAccount();
        currentAccountName = MD5Util.Encrypt(account);
        LoginPanel.Instance?.OnLoginSuccessPanel(isBound);
    }

    private (string Account, int IsBound) ReadPublisherAccount()
    {
        var fallback = SDKManager.Instance.GetSDKName() ?? "";
        try
        {
            using var answer = JsonDocument.Parse(m_login_callback_data);
            var account = Text(answer.RootElement, "sessionID") ?? Text(answer.RootElement, "accountID") ?? fallback;
            var isBound = answer.RootElement.TryGetProperty("isBound", out var bound) && bound.TryGetInt32(out var flag) ? flag : 0;
            return (account, isBound);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            Log.Error("m_login_callback_data parse failed!");
            return (fallback, 0);
        }

        static string? Text(JsonElement from, string name) => from.TryGetProperty(name, out var value) ? value.GetString() : null;
    }

    private void EndEntering()
    {
        mIsEntering = false;
        WaitUI.CloseUI(0);
    }

    private void OnDataServerConnectSuccess()
    {
        SendLoginAuth();
        HeartbeatManager.Instance.Init();
        loginDataSuccessCallback?.Invoke();
        WaitUI.OpenUI(EnterTime);
    }

    private void OnDataServerConnectFailed()
    {
        Toast.Show(621260);
        OpenAnnouncementUI();
        loginDataFailedCallback?.Invoke();
    }

    private void SendLoginAuth()
    {
        var request = DescribeAccount(currentAccountName);
        Log.Info($"获取帐号信息: {currentAccountName} | SDK:{request.sdk_type} | 数据版本:{request.param2}");
        NetworkManager.Send(request, ServerType.Depend);
    }

    internal LoginAuthReq DescribeAccount(string account) => new()
    {
        account = account,
        sdk_type = SDKManager.Instance.GetSDKType(),
        param1 = m_login_callback_data,
        param2 = $"{ReadVersion("version/data_version")}.{ReadVersion("version/proto_version")}",
    };

    private static string ReadVersion(string file) => Application.IsEditor ? "editor" : XUtility.GetConfigTxt(file);

    private void OnGetAccountDataRes(short state, LoginAuthRes down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            loginDataFailedCallback?.Invoke();
            return;
        }
        if (down == null)
        {
            loginDataFailedCallback?.Invoke();
            return;
        }
        if (down.isCross)
        {
            return;
        }
        WaitUI.CloseUI(0);
        Log.Info(down.roles.Count == 0
            ? $"返回帐号信息: {down.account} 未创建角色"
            : $"返回帐号信息: {down.account} | Lv.{down.roles[0].lv} {down.roles[0].roleName} | 职业:{down.roles[0].typeId} | ID:{down.roles[0].roleId}");
        serverAccount = down.account;
        SDKManager.Instance.SubmitExtendData(null, SDKManager.SubmitTypeLogin, down.sdkRes);
        TimeManager.Instance.SetServerSecondOffset(down.nowServerTime_diif);
        TimeManager.Instance.ForceSyncTime(down.nowServerTime);
        if (LeadToRoles(down.roles))
        {
            SaveLoginPrefs();
            TimeManager.Instance.Init();
        }
    }

    private void OnQueueLoginNty(short state, QueueLoginNty down)
    {
        WaitUI.CloseUI(0);
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        if (down == null)
        {
            return;
        }
        var minutes = Math.Clamp(down.sequent / Math.Max(1, down.enterPerMinute), 1, LongestQueueMinutes);
        Log.Info($"登录排队通知: 排队人数:{down.sequent} | 每分钟可进入人数:{down.enterPerMinute} | 等待时间:{minutes}");
        EventDispatcher.Broadcast(EventNames.ServerQueueLoginNty, down.sequent, minutes);
    }

    private void OnCancelLoginRes(short state, CancelLoginRes down)
    {
        mIsEntering = false;
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        Log.Info("取消登录排队返回!");
    }
}
