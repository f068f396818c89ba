/*
 * Keeps one link per server type in a table, through which the links are opened, stepped, queried
 * and shut. Connecting by name resolves it, pings the addresses and passes the chosen one's
 * arguments to ConnectByIPEx; that goes on through ConnectByIP to ConnectByIPEndPoint, where the
 * link is made or used again. ProcessPackets then gives each link its step on the main thread.
 * Init has to run before the first connect to Data or KuaFu, because CreateConnection hands such a
 * link its reconnector.
 */
using System.Net;
using Package;

namespace XNetwork;

/// <summary>Owns the links, sends records over them and brings received ones to their handlers. Main thread only.</summary>
public sealed partial class NetworkService
{
    /// <summary>
    /// Disconnect doesn't take an entry out, so finding one doesn't mean that the link is up;
    /// IsConnected asks the link itself. Release and DisconnectAll empty the table.
    /// </summary>
    private readonly XDict<ServerType, NetworkConnection> connections = new();
    private readonly XDict<ServerType, DataServerReconnector> dataServerReconnectors = new();
    private readonly List<NetworkConnection> processing = [];

    public static NetworkService Instance { get; } = new();

    public RequestsUnderWay UnderWay { get; } = new();

    /// <summary>Hears that a link was lost for good.</summary>
    public OnDisconnect? OnDisconnectHandler { get; set; }

    public static bool HasNetwork => Device.Network != NetworkKind.None;

    public bool IsDataServerConnected => IsConnected(ServerType.Data);

    public bool IsKuaFuServerConnected => IsConnected(ServerType.KuaFu);

    /// <summary>Milliseconds; -1 without the link.</summary>
    public int DataServerPingValue => GetConnection(ServerType.Data)?.PingValue ?? -1;

    /// <summary>
    /// The -1 stands for a missing entry in the table. A link that is there but down gives its own
    /// PingValue.
    /// </summary>
    public int KuaFuServerPingValue => GetConnection(ServerType.KuaFu)?.PingValue ?? -1;

    /// <summary>
    /// Needs Init first: until then the lookup finds nothing, and the exclamation mark only quiets
    /// the compiler.
    /// </summary>
    public DataServerReconnector NormalDataServerReconnector => GetReconnector(ServerType.Data)!;

    public DataServerReconnector KuaFuDataServerReconnector => GetReconnector(ServerType.KuaFu)!;

    /// <summary>
    /// Decided anew at each read, so two reads may give different reconnectors when the KuaFu link
    /// comes up or goes down between them. Keep the result where several steps must use the same
    /// one.
    /// </summary>
    public DataServerReconnector CurDataServerReconnector => IsKuaFuServerConnected ? KuaFuDataServerReconnector : NormalDataServerReconnector;

    /// <summary>The link behind <see cref="ServerType.Depend"/>.</summary>
    public ServerType Resolve(ServerType serverType) => serverType switch
    {
        ServerType.Depend => IsKuaFuServerConnected ? ServerType.KuaFu : ServerType.Data,
        _ => serverType,
    };

    public void Init()
    {
        NetworkUtility.Init(GamePackets.SendPackets, GamePackets.RecvPackets, GamePackets.SendPackets2, GamePackets.RecvPackets2);
        NetBufferPool.Instance.Init();
        // A repeated call puts fresh reconnectors in place, whereas NetworkUtility keeps its
        // packet maps once they are filled.
        dataServerReconnectors.Clear();
        dataServerReconnectors.Add(ServerType.Data, new DataServerReconnector(ServerType.Data));
        dataServerReconnectors.Add(ServerType.KuaFu, new DataServerReconnector(ServerType.KuaFu));
    }

    /// <summary>Forgets the links; shut them first.</summary>
    public void Release()
    {
        foreach (var connection in connections.Values)
        {
            connection.Release();
        }
        connections.Clear();
    }

    /// <summary>
    /// Takes the type literally. ServerType.Depend is not translated here, so a caller that has it
    /// must go through Resolve first.
    /// </summary>
    public NetworkConnection? GetConnection(ServerType serverType) => connections.TryGetValue(serverType, out var connection) ? connection : null;

    public bool IsConnected(ServerType serverType) => GetConnection(serverType) is { IsLogicConnected: true };

    /// <summary>Connected, and after a loss also recognised: only then does the server answer.</summary>
    public bool IsHeard(ServerType serverType) => IsConnected(serverType) && GetReconnector(serverType) is not { IsProcessing: true };

    /// <summary>
    /// A text that is no address, null included, or a port outside 0 to 65535 ends in the catch.
    /// The failure callback then runs at once, inside this call, and not through Post as later
    /// failures do, so callers must have their state ready before they call.
    /// </summary>
    public void ConnectByIP(string? ipString, int port, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
    {
        IPEndPoint ipEndPoint;
        try
        {
            ipEndPoint = new IPEndPoint(IPAddress.Parse(ipString ?? ""), port);
        }
        catch (Exception e)
        {
            Log.Error($"IP is wrong:{e.Message}");
            onConnectFailedCallBack?.Invoke();
            return;
        }
        ConnectByIPEndPoint(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
    }

    /// <summary>The callbacks run on the main thread, at its next update or later.</summary>
    public void ConnectByIPEndPoint(IPEndPoint ipEndPoint, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
    {
        var connection = GetConnection(serverType);
        // An existing link is connected again rather than replaced, so references to it stay good
        // and the table keeps one link for the type.
        if (connection != null)
        {
            Log.Info($"{serverType}的Connection已经存在了");
        }
        else
        {
            connection = CreateConnection(serverType);
            connections.Add(serverType, connection);
        }
        connection.Connect(ipEndPoint, () => Post(onConnectSuccessCallBack), () => Post(onConnectFailedCallBack));
    }

    /// <summary>Asks every address of the name and connects to the one that answers first.</summary>
    public void ConnectByDomain(string dnsName, int port, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
    {
        var pings = new XDict<Task<System.Net.NetworkInformation.PingReply>, object?[]>();
        foreach (var address in Resolve(dnsName))
        {
            var ping = new System.Net.NetworkInformation.Ping();
            // Order and form must match what ConnectByIPEx unpacks: port 8000 travels as text and
            // is parsed back there, while the callbacks stay objects.
            object?[] way = [address.ToString(), port.ToString(), serverType.ToString(), onConnectSuccessCallBack, onConnectFailedCallBack];
            pings.Add(ping.SendPingAsync(address), way);
        }
        // Without an address there is no ping to wait for, so the failure is told here, before the
        // call returns.
        if (pings.Count == 0)
        {
            onConnectFailedCallBack?.Invoke();
            return;
        }
        Loom.Current?.StartRoutine(Loom.Current.CheckPingComplete(new object[] { (Action<object?[]>)ConnectByIPEx, pings }));
    }

    /// <param name="temp">Address, port and server type as text, then the two callbacks.</param>
    public void ConnectByIPEx(object?[] temp)
    {
        // Fewer than five entries, or null, end here without any callback, since none can be
        // picked out reliably. Further entries are ignored.
        if (temp is not [var address, var port, var type, var success, var failed, ..])
        {
            return;
        }
        if (int.TryParse(port as string, out var number) && Enum.TryParse<ServerType>(type as string, out var serverType))
        {
            ConnectByIP(address as string, number, serverType, success as Action, failed as Action);
        }
        else
        {
            (failed as Action)?.Invoke();
        }
    }

    /// <summary>The first address of a name, or an empty text.</summary>
    public static string GetIPByDomain(string dnsName)
    {
        // Takes the resolver's first address without pinging, so it may differ from the one
        // ConnectByDomain chooses.
        var ip = Resolve(dnsName).FirstOrDefault()?.ToString() ?? "";
        Log.Info(ip);
        return ip;
    }

    /// <summary>
    /// The link stays in the table, and the next connect for this type uses it again.
    /// </summary>
    public void Disconnect(ServerType serverType) => GetConnection(serverType)?.DisconnectAndClearData();

    public void DisconnectAll()
    {
        // Switched off before the links go down, so that shutting them on purpose doesn't set off
        // reconnecting. It is still off when this method returns.
        ReconnectManager.Instance.Enable = false;
        foreach (var connection in connections.Values)
        {
            connection.DisconnectAndClearData();
        }
        connections.Clear();
    }

    public void DisconnectAndReconnectAll()
    {
        foreach (var connection in connections.Values)
        {
            connection.DisconnectAndReconnect();
        }
    }

    public void InitPing(ServerType serverType) => GetConnection(serverType)?.InitPing();

    /// <summary>The main thread's step, with the seconds since the last. A handler's failure leaves it; what it skipped comes in the next.</summary>
    public void ProcessPackets(float deltaTime)
    {
        // Handlers open and close links.
        processing.Clear();
        // Stepping a copy lets handlers change the table during the loop. A link they add gets its
        // first step in the next call; one they take out still gets its step in this one. Clearing
        // at the start also covers a previous call that an exception cut short.
        processing.AddRange(connections.Values);
        foreach (var connection in processing)
        {
            connection.ProcessPackets(deltaTime);
        }
    }

    /// <summary>As if the network had failed.</summary>
    public void Drop(ServerType serverType, string reason) => GetConnection(serverType)?.TryStateDisconnect(reason);

    public string ShowAllConnectionState() => string.Concat(connections.Keys.Select(type => ShowConnectionState(type) + "\n"));

    public string ShowConnectionState(ServerType serverType) => GetConnection(serverType)?.GetStateString() ?? $"{serverType} == null";

    public string ShowConnectionAckCache(ServerType serverType) => GetConnection(serverType) switch
    {
        DataNetworkConnection link => link.GetAckCacheString(),
        null => $"{serverType} == null",
        _ => $"{serverType} == null(DataNetworkConnection)",
    };

    private DataServerReconnector? GetReconnector(ServerType serverType) =>
        dataServerReconnectors.TryGetValue(serverType, out var reconnector) ? reconnector : null;

    /// <summary>
    /// Only the two data servers get a link with a reconnector and an acknowledgement cache. A new
    /// type falls to the plain link unless it is named here.
    /// </summary>
    private NetworkConnection CreateConnection(ServerType serverType) => serverType switch
    {
        ServerType.Data or ServerType.KuaFu => new DataNetworkConnection(dataServerReconnectors[serverType], serverType),
        ServerType.Chat => new ChatNetworkConnection(),
        _ => new NetworkConnection(serverType),
    };

    private static void Post(Action? callBack)
    {
        if (callBack != null)
        {
            Loom.QueueOnMainThread(callBack);
        }
    }

    /// <summary>
    /// Failure and an empty name both give an empty array and no exception, which is why the
    /// callers check only for a missing address. The lookup is synchronous and holds the calling
    /// thread until it ends.
    /// </summary>
    private static IPAddress[] Resolve(string dnsName)
    {
        try
        {
            // An empty name would resolve to this machine.
            return string.IsNullOrEmpty(dnsName) ? [] : Dns.GetHostAddresses(dnsName);
        }
        catch (Exception)
        {
            Log.Error($"无法解析当前域名：{dnsName}");
            return [];
        }
    }
}
