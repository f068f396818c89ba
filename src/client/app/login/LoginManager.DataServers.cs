using Package;

namespace Game;

/// <summary>A second source of servers, for developers: the login servers know those that run.</summary>
public partial class LoginManager
{
    private const int GetDataServerMaxCount = 5;

    /// <summary>Milliseconds, as the one below.</summary>
    private const int GetDataServerInfoMaxInterval = 8000;
    private const int GetDataServerInfoIntervalFactor = 2000;

    /// <summary>How often each login server was asked since its last answer.</summary>
    private readonly XDict<ServerType, int> getDataServerInfoCount = new();
    private readonly XDict<ServerType, uint> getDataServerInfoTimer = new();
    private readonly List<SceneServerInfo> protoServerInfoList = [];

    /// <summary>Asks a login server for its data servers, less and less often until it answers.</summary>
    public void GetDataServerList(ServerType serverType)
    {
        StopGetDataServerInfoTimer(serverType);
        if (protoServerInfoList.Count > 0)
        {
            getDataServerInfoCount.Remove(serverType);
            return;
        }
        var count = getDataServerInfoCount.ContainsKey(serverType) ? getDataServerInfoCount[serverType] + 1 : 0;
        getDataServerInfoCount[serverType] = count;
        Log.Info($"GetDataServerList: {serverType} {count}");
        if (count > GetDataServerMaxCount)
        {
            Log.Error("getDataServerInfoCount[serverType] > GetDataServerMaxCount");
            Ask(Words.Of(621282), () => ClientApp.Instance.ReInit());
            return;
        }
        if (count > 0)
        {
            Toast.Show(621278);
        }
        NetworkManager.Send(new GetServerListReq { localtime = DateTime.Now.ToString("T") }, serverType);
        var wait = Math.Min(GetDataServerInfoMaxInterval, GetDataServerInfoIntervalFactor * (count + 1));
        getDataServerInfoTimer[serverType] = TimerHeap.AddRealTimer((uint)wait, () => GetDataServerList(serverType));
    }

    public void StopGetDataServerInfoTimer(ServerType serverType)
    {
        if (getDataServerInfoTimer.ContainsKey(serverType))
        {
            TimerHeap.DelTimer(getDataServerInfoTimer[serverType]);
            getDataServerInfoTimer.Remove(serverType);
        }
    }

    private void OnGetDataServerList(short state, GetServerListRes down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        if (down != null)
        {
            AddDataServers(down.servers);
            SortServers();
        }
        SetCurrentServerSoon();
    }

    private void AddDataServers(List<SceneServerInfo> servers)
    {
        protoServerInfoList.Clear();
        protoServerInfoList.AddRange(servers);
        Log.Info($"GetServerListRes: {servers.Count} {DateTime.Now}");
        var added = new List<int>();
        foreach (var server in servers)
        {
            if (serverInfoList.Exists(known => known.serverId == server.serverId))
            {
                continue;
            }
            added.Add(server.serverId);
            serverInfoList.Add(new ServerInfo
            {
                serverId = server.serverId,
                host = server.host,
                host2 = server.host2,
                port = server.port,
                serverName = server.serverName,
                is_test = 1,
                desc = "",
            });
        }
        Log.Info("NtyServerIds:" + string.Join('|', added));
    }
}
