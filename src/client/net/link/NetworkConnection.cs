using System.Net;
using System.Net.Sockets;

namespace XNetwork;

/// <summary>
/// One TCP link to a server. The main thread connects, sends and handles; a thread of its own writes,
/// the socket's completions read.
/// Locks, in the order in which they may be taken: send queue, the caches of the subclasses, connect lock.
/// The receive queue's lock stands alone: no other is taken while it is held.
/// </summary>
public partial class NetworkConnection(ServerType serverType) : NetworkBase(serverType)
{
    /// <summary>Guards state, attempt and socket of every link against completions on other threads.</summary>
    protected static readonly object connectLockObject = new();

    private int connectingID;
    private int connectedID;
    private volatile Socket? m_connection;
    private DateTime lastConnectingTime;
    private DateTime lastConnectedTime;
    private volatile IPEndPoint ipEndPoint;
    private NetworkKind markReachabilityState;
    private volatile NetworkConnectState connectState;
    private Action? onConnectSuccessCallBack;
    private Action? onConnectFailedCallBack;
    private volatile bool isManualDisconnect;

    public Socket? connection => m_connection;

    public IPEndPoint EndPoint => ipEndPoint;

    public virtual NetworkConnectState ConnectState
    {
        get => connectState;
        protected set => connectState = value;
    }

    public bool IsLogicConnected => connectState == NetworkConnectState.Connected;

    /// <summary>The client closed the link on purpose: nothing is reported or connected again.</summary>
    public bool IsManualDisconnect => isManualDisconnect;

    public NetworkKind MarkReachabilityState => markReachabilityState;

    public void Connect(IPEndPoint theIPEndPoint, Action? theOnConnectSuccessCallBack, Action? theOnConnectFailedCallBack)
    {
        Log.Info($"开始连接:: {theIPEndPoint.Address} {DateTime.Now}");
        if (IsLogicConnected && ReferenceEquals(theIPEndPoint, ipEndPoint))
        {
            theOnConnectSuccessCallBack?.Invoke();
            return;
        }
        CloseSocket("Connect Try Close Old Socket", false, null);
        ipEndPoint = theIPEndPoint;
        onConnectSuccessCallBack = theOnConnectSuccessCallBack;
        onConnectFailedCallBack = theOnConnectFailedCallBack;
        ClearPing();
        OnConnecting();
        isManualDisconnect = false;
        BeginConnect();
    }

    /// <summary>The main thread's step, with the seconds since the last one.</summary>
    public virtual void ProcessPackets(float deltaTime)
    {
        if (m_connection != null)
        {
            ProcessSendQueue();
        }
        ProcessReceiveQueue();
    }

    /// <summary>Closes the link for good: what waits on it is dropped.</summary>
    public void DisconnectAndClearData()
    {
        isManualDisconnect = true;
        ClearPing();
        CloseSocket($"{serverType} Manual Disconnect And Clear Data", false, null);
        ClearAllData();
    }

    /// <summary>Drops the socket as if the network had; the next frame that can't be sent asks for a reconnect.</summary>
    public void DisconnectAndReconnect()
    {
        sendThread = null;
        ClearPing();
        CloseSocket($"{serverType} Manual Disconnect And Reconnect", false, null);
    }

    public virtual void ClearAllData()
    {
        isManualDisconnect = true;
        lock (connectLockObject)
        {
            connectingID = NetworkConnectionData.UnavailableID;
        }
        sendThread = null;
        isSending = false;
        lock (sendQueue)
        {
            ReleaseAll(sendQueue);
        }
        ClearReceiveQueue();
    }

    public void Release()
    {
        ClearPing();
        ClearAllData();
    }

    /// <summary>
    /// Ends the link; false when there was none. A thread that noticed a loss names the socket it speaks of,
    /// so that it can't close the next one.
    /// </summary>
    public bool CloseSocket(string closeMessage, bool isNotifyDisconnectToLogic, string? errorMessage, Socket? lost = null)
    {
        Socket? socket;
        lock (connectLockObject)
        {
            socket = m_connection;
            if (lost != null && lost != socket)
            {
                return false;
            }
            ConnectState = NetworkConnectState.NotConnected;
            m_connection = null;
        }
        if (socket == null)
        {
            return false;
        }
        Log.Info($"{serverType} ClientShutDown 与服务器 {ipEndPoint} 断开连接，操作:{closeMessage}");
        Close(socket, closeMessage);
        if (errorMessage != null)
        {
            Log.Error(errorMessage);
        }
        if (isNotifyDisconnectToLogic && !isManualDisconnect)
        {
            SimulateDisconnectPacket($"{closeMessage}_{errorMessage}");
        }
        return true;
    }

    /// <summary>Lets the main thread learn of the loss after the frames that came before it.</summary>
    public void SimulateDisconnectPacket(string msg)
    {
        Log.Error($"{serverType} SimulateDisconnectPacket: {msg}");
        var notice = NetBuffer.Create();
        notice.PacketType = PacketType.Disconnect;
        notice.WriteErrorPacket(msg);
        AddToReceiveQueue(notice);
    }

    /// <summary>Marks the link lost and leaves the socket open; what is sent next finds out.</summary>
    public void TryStateDisconnect(string msg)
    {
        Log.Error($"{serverType} TryStateDisconnect: {msg}");
        MarkLost(m_connection);
    }

    public virtual string GetStateString() => string.Join("  ",
        $"ServerType: {serverType}",
        m_connection is { } socket ? SocketState(socket) : "Socket: null",
        $"Reachability: {Device.Network}",
        $"ConnectState: {connectState}",
        $"IsManualDisconnect: {isManualDisconnect}",
        $"SendQueue: {sendQueue.Count}",
        $"ReceiveQueue: {receiveQueue.Count}",
        $"IsSending: {isSending}",
        $"ConnectingID: {connectingID}",
        $"ConnectedID: {connectedID}",
        $"LastConnectingTime: {lastConnectingTime}",
        $"LastConnectedTime: {lastConnectedTime}");

    /// <summary>Before the link gets its next socket.</summary>
    protected virtual void OnConnecting()
    {
    }

    protected void MarkLost(Socket? socket)
    {
        lock (connectLockObject)
        {
            if (socket == m_connection && IsLogicConnected)
            {
                ConnectState = NetworkConnectState.NotConnected;
            }
        }
    }

    protected static void ReleaseAll(Queue<NetBuffer> buffers)
    {
        while (buffers.TryDequeue(out var buffer))
        {
            buffer.Release();
        }
    }

    private void BeginConnect()
    {
        Log.Info("BeginConnect");
        markReachabilityState = Device.Network;
        Socket? socket = null;
        try
        {
            socket = new Socket(ipEndPoint.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
            var attempt = new NetworkConnectionData(socket);
            lock (connectLockObject)
            {
                connectedID = NetworkConnectionData.UnavailableID;
                connectingID = attempt.id;
                ConnectState = NetworkConnectState.Connecting;
                lastConnectingTime = DateTime.Now;
            }
            socket.ConnectAsync(ipEndPoint).ContinueWith(result => OnGetConnectResult(attempt, result.Exception?.GetBaseException()));
            TimerHeap.AddRealTimer(NetworkUtility.NetworkTimeoutTime, () => CheckTimeout(attempt.id));
        }
        catch (Exception e)
        {
            socket?.Close();
            CloseSocket("BeginConnect Failed", false, e.Message);
            CommonConnectFailed();
        }
    }

    private void OnGetConnectResult(NetworkConnectionData attempt, Exception? failure)
    {
        Log.Info($"OnGetConnectResult: {failure?.Message ?? "connected"} {DateTime.Now}");
        lock (connectLockObject)
        {
            if (attempt.id != connectingID)
            {
                Log.Error($"{serverType} OnGetConnectResult waitingConnectID != resultData.ID: {connectingID} {attempt.id}");
                Close(attempt.connection, "Stale Attempt");
                return;
            }
            if (failure != null)
            {
                Log.Error($"{serverType} OnGetConnectResult !resultSocket.Connected");
                attempt.connection.Close();
                CommonConnectFailed();
                return;
            }
            try
            {
                TakeSocket(attempt);
            }
            catch (Exception e)
            {
                Log.Error($"EndConnect Failed: {e.Message}");
                attempt.connection.Close();
                CommonConnectFailed();
                return;
            }
            onConnectSuccessCallBack?.Invoke();
        }
        _ = StartReceiveData(attempt.connection);
    }

    private void TakeSocket(NetworkConnectionData attempt)
    {
        var socket = attempt.connection;
        Log.Info($"-----------------------------------连接成功: Time: {DateTime.Now} LocalEndPoint: {socket.LocalEndPoint}");
        // A full socket must not hold up the main thread, which writes too.
        socket.Blocking = false;
        ipEndPoint = (IPEndPoint)socket.RemoteEndPoint!;
        m_connection = socket;
        connectingID = NetworkConnectionData.UnavailableID;
        connectedID = attempt.id;
        ConnectState = NetworkConnectState.Connected;
        lastConnectedTime = DateTime.Now;
        StartSendThread();
    }

    private void CheckTimeout(int attemptID)
    {
        Log.Info("Timeout Check");
        lock (connectLockObject)
        {
            if (attemptID != connectingID)
            {
                Log.Info($"{serverType} Timeout Check Obsolete connectingID: {connectingID} {attemptID}");
            }
            else if (connectState == NetworkConnectState.Connecting)
            {
                // The attempt's socket closes when its own answer comes.
                Log.Info("-------------- Timeout!!!");
                CommonConnectFailed();
            }
            else
            {
                Log.Info($"{serverType} Timeout Check Obsolete connectState: {connectState}");
            }
        }
    }

    private void CommonConnectFailed()
    {
        connectingID = NetworkConnectionData.UnavailableID;
        ConnectState = NetworkConnectState.NotConnected;
        var failed = onConnectFailedCallBack;
        onConnectFailedCallBack = null;
        failed?.Invoke();
    }

    private static void Close(Socket socket, string closeMessage)
    {
        try
        {
            if (socket.Connected)
            {
                socket.Shutdown(SocketShutdown.Both);
            }
        }
        catch (Exception e)
        {
            Log.Error($"ClientShutDown Failed: {closeMessage}\n{e.Message}\n{e.StackTrace}");
        }
        finally
        {
            socket.Close();
        }
    }

    private static string SocketState(Socket socket)
    {
        try
        {
            return $"Available: {socket.Available}  Connected: {socket.Connected}  Blocking: {socket.Blocking}";
        }
        catch (ObjectDisposedException)
        {
            return "Socket: closed";
        }
    }
}
