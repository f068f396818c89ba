using System.Globalization;
using Package;

namespace Game;

/// <summary>
/// The way to the shared server and back: it is asked for at home, then the account and the role sign in there, and the chosen
/// activity opens.
/// </summary>
public partial class KuaFuActivityManager
{
    // Activities.
    private const int GuildWar = 1;
    private const int Arena = 2;
    private const int Battlefield = 3;
    private const int Pyramid = 4;
    private const int WorldBoss = 5;

    private const int FailureText = 621280;
    private const int FailureButton = 621271;
    private const int NoGuildText = 34157;

    /// <summary>Milliseconds that the way may take.</summary>
    private const uint LongestWay = 10000;

    /// <summary>Milliseconds for the last words, before the link is shut.</summary>
    private const uint TimeForLastWords = 500;

    private string kuafu_serverip = "";
    private int kuafu_serverport;
    private bool mIsInLocalServerMap = true;
    private uint action_shutkuafuserver_timer_id;

    /// <summary>The link is being made.</summary>
    public bool mIsEntering { get; private set; }

    /// <summary>The role comes from a fight there, so the hall opens again when the town does.</summary>
    public bool returnFromKuaFuBattle { get; set; }

    /// <param name="sToken">of the team that enters together; empty for who goes alone</param>
    public void SendEnterKuaFuServerReq(int activityID, string sToken)
    {
        CurrentActivityID = activityID;
        NetworkManager.Send(new EnterCrossServiceReq { id = activityID, token = sToken }, ServerType.Data);
        WaitUI.OpenUI(LongestWay);
    }

    /// <summary>The role goes to a map of its own server and stays signed in here.</summary>
    public void SendBackToLocalServer()
    {
        NetworkManager.VitalSend(new BackToOriginServiceReq(), ServerType.Data);
        mIsInLocalServerMap = returnFromKuaFuBattle = true;
    }

    public void SendLeaveToLocalServer()
    {
        NetworkManager.Send(new LeaveOriginServiceReq(), ServerType.Data);
        mIsInLocalServerMap = false;
    }

    /// <summary>Out of the hall. The link is shut a moment later.</summary>
    public void ShutKuaFuServer()
    {
        if (IsInKuaFu)
        {
            TeamBasicManager.Instance.SendPartnerLeaveTeamReq();
            IsInKuaFu = false;
            CurrentActivityID = -1;
            AskForGuildWar(false);
        }
        if (!NetworkManager.Instance.IsKuaFuServerConnected)
        {
            return;
        }
        TimerHeap.DelTimer(action_shutkuafuserver_timer_id);
        action_shutkuafuserver_timer_id = TimerHeap.AddTimer(TimeForLastWords, 0, () =>
        {
            action_shutkuafuserver_timer_id = 0;
            NetworkManager.Instance.ShutDownServer(ServerType.KuaFu);
        });
        (kuafu_serverip, kuafu_serverport) = ("", 0);
    }

    /// <summary>In place of the hall.</summary>
    public void OpenCurrentActivityUI(int activityID)
    {
        if (!infoDict.ContainsKey(activityID))
        {
            return;
        }
        if (activityID == GuildWar && !GuildManager.Instance.IsJoinInGuild())
        {
            Toast.Show(NoGuildText);
            return;
        }
        switch (activityID)
        {
            case GuildWar:
                AskForGuildWar(true);
                LinkNavigationManager.OpenInFrontOfTown("GuildWarVSInfoUI");
                break;
            case Arena:
                LinkNavigationManager.OpenPVPUI(true);
                break;
            case Battlefield:
                LinkNavigationManager.OpenMultiPVPUI();
                break;
            case Pyramid:
                LinkNavigationManager.OpenPyramidGangFightUI(true);
                break;
            case WorldBoss:
                LinkNavigationManager.OpenWorldBossUI();
                break;
        }
        UIManagerControl.Instance.HideUI("KuaFuUI");
    }

    /// <summary>From an activity's own page back into the hall; null at home, where the view before it is the way.</summary>
    public Action? FindWayBack(UIBase page) => !IsInKuaFu ? null : () =>
    {
        page.Show(false);
        UIStackManager.Instance.PopTownUI();
        if (!UIManagerControl.Instance.IsOpen("KuaFuUI"))
        {
            LinkNavigationManager.OpenKuaFuUI();
        }
    };

    /// <summary>Of the shared server or of the role's own.</summary>
    private static void AskForGuildWar(bool isKuaFu) => GuildWarManager.Instance.SendKuaFuGetCrossGuildWarInfoReq(isKuaFu);

    private void AddLinkListeners()
    {
        NetworkManager.AddListenEvent<EnterCrossServiceRes>(OnEnterCrossServiceRes, ServerType.Data);
        Answer<LoginAuthRes>(OnLoginAuthRes, server: ServerType.KuaFu);
        NetworkManager.AddListenEvent<LoginRes>(OnLoginRes, ServerType.KuaFu);
        NetworkManager.AddListenEvent<SwitchMapRes>(OnSwitchMapRes, ServerType.KuaFu);
        Answer<PartnerLeaveTeamRes>(static _ => { }, server: ServerType.KuaFu);
    }

    private void OnEnterCrossServiceRes(short state, EnterCrossServiceRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        if (state != Status.SUCCESS || string.IsNullOrEmpty(down?.host))
        {
            WaitUI.CloseUI(0);
            return;
        }
        if (down.host.Split(':') is not [var address, var number] || !ushort.TryParse(number, CultureInfo.InvariantCulture, out var port))
        {
            return;
        }
        if (!NetworkManager.Instance.IsKuaFuServerConnected || kuafu_serverip != address || kuafu_serverport != port)
        {
            (kuafu_serverip, kuafu_serverport) = (address, port);
            ConnectKuaFuServer();
        }
        else if (IsInKuaFu)
        {
            WaitUI.CloseUI(0);
            OpenCurrentActivityUI(CurrentActivityID);
        }
        else
        {
            AccountLogin();
        }
    }

    private void ConnectKuaFuServer()
    {
        mIsEntering = true;
        NetworkManager.Instance.ConnectKuaFuServer(kuafu_serverip, kuafu_serverport, OnKuaFuServerConnectSuccess, OnKuaFuServerConnectFailed);
    }

    private void OnKuaFuServerConnectSuccess()
    {
        AccountLogin();
        EventDispatcher.Broadcast(HeartbeatManagerEvent.ForceSendHeartbeat);
        mIsEntering = false;
    }

    private void OnKuaFuServerConnectFailed()
    {
        Dialog.Tell(FailureText, button: FailureButton);
        mIsEntering = false;
        WaitUI.CloseUI(0);
        Log.Error("连接跨服服务器失败！");
    }

    private static void AccountLogin() =>
        NetworkManager.Send(LoginManager.Instance.DescribeAccount(LoginManager.Instance.ServerAccount), ServerType.KuaFu);

    private static void OnLoginAuthRes(LoginAuthRes down)
    {
        if (!down.isCross)
        {
            WarnOfOtherLogin();
        }
        else if (EntityWorld.Instance.EntSelf is { } self)
        {
            LoginRole(self.ID);
        }
    }

    private static void LoginRole(long roleID) => NetworkManager.Send(
        new LoginReq { roleId = roleID, sdkType = SDKManager.Instance.GetSDKType(), verifyNum = CrossLogin.VerifyNum }, ServerType.KuaFu);

    private void OnLoginRes(short state, LoginRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        else if (down == null)
        {
            Log.Error("LoginRoleRes返回数据down为空!!!");
        }
        else if (!down.isCross)
        {
            WarnOfOtherLogin();
        }
        else
        {
            WaitUI.CloseUI(0);
            IsInKuaFu = true;
            SendDeviceInfo();
            EntityWorld.Instance.EntSelf?.UpdateDataByRoleInfoForKuaFu(down.info);
            OpenCurrentActivityUI(CurrentActivityID);
        }
    }

    private static void WarnOfOtherLogin() => Log.Info("跨服服务器不处理非跨服的登录！");

    private static void SendDeviceInfo() => NetworkManager.Send(LoginManager.DescribeDevice(), ServerType.KuaFu);

    private void OnSwitchMapRes(short state, SwitchMapRes? down)
    {
        if (IsInKuaFu && mIsInLocalServerMap)
        {
            SendLeaveToLocalServer();
        }
        MySceneManager.Instance.SwitchMapResp(state, down);
    }
}
