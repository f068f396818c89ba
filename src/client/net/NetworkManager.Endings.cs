using Package;

namespace Game;

/// <summary>When the server or the network ends the game from outside, one dialog says why and leads back to the login.</summary>
public sealed partial class NetworkManager
{
    private const int KickTitle = 621265;
    private const int AckFailedText = 530109;
    private const int AckFailedTitle = 530110;
    private const int LinkLostText = 621291;
    private const int ServerClosedText = 621308;
    private const int OtherReasonText = 621259;
    private const int ClockReasonText = 621292;

    /// <summary>Milliseconds; a kick that comes with the loss shows its own reason first.</summary>
    private const uint LinkLostDelay = 500;

    /// <summary>Seconds before the server stops at which the player is out.</summary>
    private const int StopMargin = 5;

    private bool hasShowForceQuit;

    private enum KickType
    {
        Exception = 0,
        FreezeID = 1,
        ServerMaintenance = 2,
    }

    public bool HasShowForceQuit => hasShowForceQuit;

    public void Init()
    {
        TokenManager.Instance.Init();
        hasShowForceQuit = false;
        NetworkService.Instance.OnDisconnectHandler = OnNetSocketDisconnect;
        AddListenEvent<AbnormalDisconnectNty>(OnServerNotifyDisconnect, ServerType.Data);
        AddListenEvent<KickNty>(OnKickNty, ServerType.Data);
        AddListenEvent<AckNty>(OnAckNty, ServerType.Data);
    }

    public void Release()
    {
        TokenManager.Instance.Release();
        RemoveListenEvent<AbnormalDisconnectNty>(OnServerNotifyDisconnect, ServerType.Data);
        RemoveListenEvent<KickNty>(OnKickNty, ServerType.Data);
        RemoveListenEvent<AckNty>(OnAckNty, ServerType.Data);
        NetworkService.Instance.OnDisconnectHandler = null;
        IsEnableAck = true;
        IsEnablePing = true;
        hasShowForceQuit = false;
    }

    /// <summary>Closes every link and tells the player why, once until the next login.</summary>
    public void NetworkForceQuitApp(string msg, string title)
    {
        Log.Info($"NetworkForceQuitApp: title: {title} msg: {msg}");
        if (hasShowForceQuit)
        {
            return;
        }
        hasShowForceQuit = true;
        NetworkForceReInit(msg, title);
    }

    public void NetworkForceReInit(string msg, string title)
    {
        ShutDownAllServer();
        ShowNotice(msg, title, () => ClientApp.Instance.ReInit());
    }

    /// <summary>Tells the player something and leaves the game as it is.</summary>
    public void ServerConfirmNotice(string msg, string title) => ShowNotice(msg, title, null);

    /// <summary>The server stops in so many seconds.</summary>
    public void ServerStop(int second)
    {
        ReconnectManager.Instance.Enable = false;
        var countdown = CloseServerUI.Open();
        if (second <= StopMargin)
        {
            QuitForStop();
            return;
        }
        countdown?.SetTime(second - StopMargin, () =>
        {
            CloseServerUI.Close();
            QuitForStop();
        });
    }

    /// <summary>The text that tells of a kind of disconnect.</summary>
    internal static int GetServerNotifyDisconnectDesc(AbnormalDisconnectNty.AbnormalType abnormalType) => abnormalType switch
    {
        AbnormalDisconnectNty.AbnormalType.ClientTimeCheckFailure => ClockReasonText,
        >= AbnormalDisconnectNty.AbnormalType.Unknown and <= AbnormalDisconnectNty.AbnormalType.SecureError when Enum.IsDefined(abnormalType) => (int)abnormalType,
        _ => OtherReasonText,
    };

    private void QuitForStop() => NetworkForceQuitApp(Words.Of(ServerClosedText), "");

    private static void ShowNotice(string msg, string title, Action? action)
    {
        const int DefaultTitle = 621264;
        const int Caption = 621271;
        NetworkDialogUIViewModel.Instance.ShowAsConfirm(string.IsNullOrEmpty(title) ? Words.Of(DefaultTitle) : title, msg, action, Words.Of(Caption));
    }

    private void OnKickNty(short state, KickNty down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        int? text = (KickType?)down?.typeId switch
        {
            KickType.Exception => 621262,
            KickType.FreezeID => 621263,
            KickType.ServerMaintenance => 621306,
            _ => null,
        };
        if (text is { } id)
        {
            NetworkForceQuitApp(Words.Of(id), Words.Of(KickTitle));
        }
    }

    private void OnServerNotifyDisconnect(short state, AbnormalDisconnectNty down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        if (down == null)
        {
            return;
        }
        Send(new AbnormalDisconnectAck(), ServerType.Depend);
        switch (down.abnormalType)
        {
            case AbnormalDisconnectNty.AbnormalType.BackendMaintain:
                ServerConfirmNotice(down.msg, "");
                return;
            case AbnormalDisconnectNty.AbnormalType.ServerStop:
                ServerStop(down.countDownTime);
                return;
            case AbnormalDisconnectNty.AbnormalType.ClientTimeCheckFailure:
                TimeManager.Instance.IsOpenDebug = true;
                break;
        }
        NetworkForceQuitApp(Words.Of(GetServerNotifyDisconnectDesc(down.abnormalType), down.abnormalType), "");
    }

    private void OnAckNty(short state, AckNty down)
    {
        if (state == Status.SUCCESS)
        {
            return;
        }
        StateManager.Instance.StateShow(state, 0);
        NetworkForceQuitApp(Words.Of(AckFailedText), Words.Of(AckFailedTitle));
    }

    private void OnNetSocketDisconnect(ServerType serverType, string msg)
    {
        Log.Info($"OnNetSocketDisconnect: {serverType} {msg}");
        if (serverType is ServerType.Data or ServerType.Chat or ServerType.KuaFu)
        {
            TimerHeap.AddRealTimer(LinkLostDelay, () => NetworkForceQuitApp(Words.Of(LinkLostText), ""));
        }
    }
}
