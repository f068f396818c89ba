using System.Net;
using Package;

namespace Game;

/// <summary>The one way for the game to the servers: handlers, requests and links. Main thread only.</summary>
public sealed partial class NetworkManager
{
    private const int LoginUnreachableText = 621260;

    private readonly HeartBeatReq heartbeat = new();
    private float handlePacketCurrentTime;

    public static NetworkManager Instance { get; } = new();

    /// <summary>Where the login servers of this build are.</summary>
    public string LoginOuterHost { get; set; } = "localhost";

    public int LoginOuterPort { get; set; } = 7600;

    public string LoginInnerIP { get; set; } = "127.0.0.1";

    public int LoginInnerPort { get; set; } = 7700;

    /// <summary>Seconds between two passes over the received records; 0 makes one every frame.</summary>
    public float HandlePacketIntervel { get; set; }

    /// <summary>Requests that must not be lost travel in an envelope that the server confirms.</summary>
    public bool IsEnableAck { get; set; } = true;

    public bool IsEnablePing { get; set; } = true;

    public bool IsExistPing => NetworkService.Instance.IsDataServerConnected;

    /// <summary>Milliseconds; -1 without a data link.</summary>
    public int PingValue => NetworkService.Instance.DataServerPingValue;

    public bool IsKuaFuServerConnected => NetworkService.Instance.IsKuaFuServerConnected;

    public static void AddListenEvent<T>(NetCallBackMethod<T> handler, ServerType serverType) =>
        NetworkService.Instance.AddListenEvent(handler, serverType);

    public static void RemoveListenEvent<T>(NetCallBackMethod<T> handler, ServerType serverType) =>
        NetworkService.Instance.RemoveListenEvent(handler, serverType);

    /// <summary>For what the chat link couldn't send.</summary>
    public static void AddSendFailedListenEvent<T>(NetCallBackMethod<T> handler) => NetworkService.Instance.AddSendFailedListenEvent(handler);

    public static void RemoveSendFailedListenEvent<T>(NetCallBackMethod<T> handler) => NetworkService.Instance.RemoveSendFailedListenEvent(handler);

    public static void ScriptAddListenEvent(short code, object kluaTable, string strfunname, bool bBreakModel) =>
        NetworkService.Instance.AddScriptListenEvent(code, kluaTable, strfunname, bBreakModel);

    public static void ScriptRemoveListenEvent(short code, object kluaTable, string strfunname) =>
        NetworkService.Instance.RemoveScriptListenEvent(code, kluaTable, strfunname);

    public static void Send(object data, ServerType serverType) => Send(data.GetType(), data, serverType);

    /// <summary>A request without fields can go as its type and no record.</summary>
    public static void Send(Type dataType, object? data, ServerType serverType) =>
        NetworkService.Instance.BeginSend(dataType, data, serverType, PacketType.Data, false);

    public static void ScriptSend(object data) => Send(data, ServerType.Data);

    /// <summary>For whatever changes something: it arrives once, also when the link breaks or the player presses twice.</summary>
    public static void VitalSend(object data, ServerType serverType) => VitalSend(data.GetType(), data, serverType);

    public static void VitalSend(Type dataType, object? data, ServerType serverType) =>
        NetworkService.Instance.UnderWay.Send(dataType, data, serverType, RequestsUnderWay.Kind.Change);

    /// <summary>For questions. Also when the link breaks the view that asks gets its answer.</summary>
    public static void Ask(object data, ServerType serverType) =>
        NetworkService.Instance.UnderWay.Send(data.GetType(), data, serverType, RequestsUnderWay.Kind.Question);

    /// <summary>For the ways into fights: behind a mask until it is answered, and forgotten when the link breaks.</summary>
    public static void SendEntry(object data, ServerType serverType) =>
        NetworkService.Instance.UnderWay.Send(data.GetType(), data, serverType, RequestsUnderWay.Kind.Entry);

    /// <summary>Something of this type waits for its answer.</summary>
    public static bool IsUnderWay<T>(Func<T, bool>? isMeant = null) => NetworkService.Instance.UnderWay.Has(isMeant);

    /// <summary>Goes out ahead of what a link keeps until its server knows us again.</summary>
    public void SendVerify(object data, ServerType serverType) =>
        NetworkService.Instance.BeginSend(data.GetType(), data, serverType, PacketType.Verify, false);

    public void SendHeartbeat(ServerType serverType) =>
        NetworkService.Instance.BeginSend(typeof(HeartBeatReq), heartbeat, serverType, PacketType.Heartbeat, false);

    public void SendClientHeartbeat(ServerType serverType) => SendHeartbeat(serverType);

    /// <summary>Has a link send again what it kept while it was down, after the given record if there is one.</summary>
    public void SendCacheData(ServerType serverType, object? ackData) => NetworkService.Instance.SendCacheData(serverType, ackData);

    /// <summary>Handles what was received. The application calls it every frame with the real seconds, so that a paused game hears what ends the pause.</summary>
    public void Update(float time)
    {
        NetworkService.Instance.UnderWay.Wait(time);
        if (HandlePacketIntervel == 0)
        {
            NetworkService.Instance.ProcessPackets(time);
            return;
        }
        if (HandlePacketIntervel > handlePacketCurrentTime)
        {
            handlePacketCurrentTime += time;
            return;
        }
        var gathered = handlePacketCurrentTime;
        handlePacketCurrentTime = 0;
        NetworkService.Instance.ProcessPackets(gathered);
    }

    /// <summary>Starts with the server list; the sockets follow when the player has chosen.</summary>
    public void ConnectLoginServer()
    {
        Log.Info("开始连接");
        LoginManager.Instance.GetServerListFile(LoginManager.AddressType.DOMAIN);
    }

    /// <summary>Asks the login server outside for its list of data servers.</summary>
    public void ConnectLoginOuterServer() => NetworkService.Instance.ConnectByDomain(
        LoginOuterHost, LoginOuterPort, ServerType.LoginOuter, () => OnLoginServerConnected(ServerType.LoginOuter), OnLoginServerFailed);

    /// <summary>The same on the local network.</summary>
    public void ConnectLoginInnerServer() => NetworkService.Instance.ConnectByIP(
        LoginInnerIP, LoginInnerPort, ServerType.LoginInner, () => OnLoginServerConnected(ServerType.LoginInner), OnLoginServerFailed);

    public void ConnectDataServer(string ipString, int port, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack) =>
        Connect(ipString, port, ServerType.Data, onConnectSuccessCallBack, onConnectFailedCallBack);

    public void ConnectDataServer(IPEndPoint ipEndPoint, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack) =>
        Connect(ipEndPoint, ServerType.Data, onConnectSuccessCallBack, onConnectFailedCallBack);

    public void ConnectChatServer(string ipString, int port, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack) =>
        Connect(ipString, port, ServerType.Chat, onConnectSuccessCallBack, onConnectFailedCallBack);

    public void ConnectChatServer(IPEndPoint ipEndPoint, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack) =>
        Connect(ipEndPoint, ServerType.Chat, onConnectSuccessCallBack, onConnectFailedCallBack);

    public void ConnectKuaFuServer(string ipString, int port, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack) =>
        Connect(ipString, port, ServerType.KuaFu, onConnectSuccessCallBack, onConnectFailedCallBack);

    public void ConnectKuaFuServer(IPEndPoint ipEndPoint, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack) =>
        Connect(ipEndPoint, ServerType.KuaFu, onConnectSuccessCallBack, onConnectFailedCallBack);

    public void ShutDownLoginServer()
    {
        ShutDownServer(ServerType.LoginInner);
        ShutDownServer(ServerType.LoginOuter);
    }

    public void ShutDownServer(ServerType serviceType)
    {
        Log.Info($"ShutDownServer: {serviceType}");
        NetworkService.Instance.Disconnect(serviceType);
    }

    public void ShutDownAllServer()
    {
        Log.Info("ShutDownAllServer");
        NetworkService.Instance.DisconnectAll();
    }

    /// <summary>Drops every socket as if the network had.</summary>
    public void ShutDownAndReconnectAllServer()
    {
        Log.Info("ShutDownAndReconnectAllServer");
        NetworkService.Instance.DisconnectAndReconnectAll();
    }

    public void InitDataServerPing() => InitPing(ServerType.Data);

    public void InitChatServerPing() => InitPing(ServerType.Chat);

    public void InitKuaFuServerPing() => InitPing(ServerType.KuaFu);

    internal void InitPing(ServerType serverType)
    {
        if (IsEnablePing)
        {
            NetworkService.Instance.InitPing(serverType);
        }
    }

    private static void OnLoginServerConnected(ServerType serverType) => LoginManager.Instance.GetDataServerList(serverType);

    private static void OnLoginServerFailed() => Toast.Show(LoginUnreachableText);

    private static void Connect(string ipString, int port, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
    {
        Log.Info($"Connect{serverType}Server");
        var ip = NetworkService.GetIPByDomain(ipString);
        NetworkService.Instance.ConnectByIP(ip, port, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
    }

    private static void Connect(IPEndPoint ipEndPoint, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
    {
        Log.Info($"Connect{serverType}Server");
        NetworkService.Instance.ConnectByIPEndPoint(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
    }
}
