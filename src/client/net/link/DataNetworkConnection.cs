using System.Net.Sockets;
using Package;

namespace XNetwork;

/// <summary>
/// The link of the game server and of the cross-server: important frames are numbered and kept until the server
/// confirms them, and what can't be sent waits for the reconnect.
/// </summary>
public sealed partial class DataNetworkConnection(DataServerReconnector reconnetor, ServerType serverType) : NetworkConnection(serverType)
{
    /// <summary>Frames that were refused or failed while the link was down, in the order of sending.</summary>
    private readonly Queue<NetBuffer> sendFailedCacheQueue = new();

    /// <summary>Frames the socket took and the server hasn't confirmed, by their number without its sign.</summary>
    private readonly SortedList<int, NetBuffer> sendNeedConfirmCache = [];

    /// <summary>From the loss of the link until the kept frames go out again.</summary>
    private volatile bool hasToResend;

    public DataServerReconnector CurServerReconnector { get; } = reconnetor;

    public override NetworkConnectState ConnectState
    {
        protected set
        {
            if (IsLogicConnected && value == NetworkConnectState.NotConnected)
            {
                ClearInstantlyAck();
                hasToResend = true;
            }
            base.ConnectState = value;
        }
    }

    /// <summary>A phone that changed from one network to another has lost its links, though no socket says so.</summary>
    public bool IsNetworkAvailableAndConstant =>
        MarkReachabilityState != NetworkKind.None && MarkReachabilityState == Device.Network;

    protected override bool CanSend => connection != null && IsLogicConnected;

    public override void ProcessPackets(float deltaTime)
    {
        ProcessInstantlyAckCheck(deltaTime);
        ProcessSendQueue();
        ProcessReceiveQueue();
    }

    public override bool SendPacket(NetBuffer buffer)
    {
        lock (sendQueue)
        {
            var isUsable = buffer.PacketType == PacketType.Ping || IsNetworkAvailableAndConstant;
            if (!IsLogicConnected || !isUsable)
            {
                MarkLost(connection);
                isSending = false;
                CheckSendPacketReconnect(buffer);
                return false;
            }
            lock (sendFailedCacheQueue)
            {
                // A numbered frame must not overtake those that are to be sent again, and an acknowledgement means nothing to a
                // server that doesn't know us again yet.
                var mustWait = sendFailedCacheQueue.Count > 0 || (hasToResend && buffer.ReadIntAt(NetBuffer.AckNumberSeekPos) != 0);
                if (mustWait && buffer.PacketType != PacketType.Verify)
                {
                    AddDataToCache(buffer);
                    return false;
                }
            }
            return base.SendPacket(buffer);
        }
    }

    /// <summary>After a verified reconnect: first the given frame, then all that the server may not have.</summary>
    public void SendCacheData(NetBuffer? ackPacket)
    {
        hasToResend = false;
        List<NetBuffer> unconfirmed;
        lock (sendNeedConfirmCache)
        {
            unconfirmed = [.. sendNeedConfirmCache.Values.Select(b => b.Hold())];
        }
        List<NetBuffer> unsent;
        lock (sendFailedCacheQueue)
        {
            unsent = [.. sendFailedCacheQueue];
            sendFailedCacheQueue.Clear();
        }
        if (ackPacket != null)
        {
            Log.Info($"SendAckPacket->code: {OpCode(ackPacket)}");
            SendPacket(ackPacket);
        }
        foreach (var buffer in unconfirmed)
        {
            Log.Info($"SendNeedConfirmCache->code: {OpCode(buffer)} {buffer.MemorySize}");
            SendPacket(buffer);
        }
        foreach (var buffer in unsent)
        {
            // An earlier resend that broke off left its frames here as well.
            if (unconfirmed.Contains(buffer))
            {
                buffer.Release();
                continue;
            }
            Log.Info($"SendCacheData->code: {OpCode(buffer)} {buffer.MemorySize}");
            SendPacket(buffer);
        }
    }

    public override void ClearAllData()
    {
        lock (sendQueue)
        {
            lock (sendFailedCacheQueue)
            {
                ReleaseAll(sendFailedCacheQueue);
            }
            lock (sendNeedConfirmCache)
            {
                foreach (var buffer in sendNeedConfirmCache.Values)
                {
                    buffer.Release();
                }
                sendNeedConfirmCache.Clear();
            }
        }
        NetworkService.Instance.UnderWay.Forget(serverType);
        hasToResend = false;
        sendUID = 0;
        lastReceiveAckNumber = -1;
        if (CurServerReconnector.IsProcessing)
        {
            CurServerReconnector.Stop();
        }
        base.ClearAllData();
    }

    public override string GetStateString() => $"{base.GetStateString()}  SendFailedCacheQueue: {sendFailedCacheQueue.Count}";

    private protected override SocketError Write(Socket socket, NetBuffer buffer)
    {
        if (OpCode(buffer) != SettleDungeonReq.OP)
        {
            return base.Write(socket, buffer);
        }
        ClientGMManager.Instance.NetSendSettleReq.Enqueue(DateTime.Now);
        var result = base.Write(socket, buffer);
        ClientGMManager.Instance.NetSendSettleReqCode.Enqueue((DateTime.Now, result));
        return result;
    }

    protected override void OnSent(NetBuffer buffer)
    {
        var number = -buffer.ReadIntAt(NetBuffer.AckNumberSeekPos);
        if (number <= 0)
        {
            buffer.Release();
            return;
        }
        lock (sendNeedConfirmCache)
        {
            // A repeated one is there already.
            if (!sendNeedConfirmCache.TryAdd(number, buffer))
            {
                buffer.Release();
            }
        }
        if (OpCode(buffer) == NetworkUtility.InstantlyAckReqOpCode)
        {
            InstantlyAckSend(-number);
        }
    }

    /// <summary>
    /// What waited for the last socket would reach the server before it knows us again, and be lost.
    /// Without a reconnect it's a new login: both sides count from the start.
    /// </summary>
    protected override void OnConnecting()
    {
        if (!CurServerReconnector.IsProcessing)
        {
            ClearAllData();
            return;
        }
        lock (sendQueue)
        {
            if (sendQueue.Count > 0)
            {
                SetSendQueueDataToCache();
            }
        }
    }

    protected override void CheckProcessSendQueueReconnect(NetBuffer buffer)
    {
        if (IsManualDisconnect)
        {
            return;
        }
        var isVerify = buffer.PacketType == PacketType.Verify;
        SetSendQueueDataToCache();
        if (isVerify)
        {
            OnVerifyReqNotConnected();
        }
        else
        {
            OnCheckBeginReconnect();
        }
    }

    protected override void OnCheckBeginReconnect()
    {
        if (CurServerReconnector.IsSendingVerify)
        {
            Log.Info($"验证返回等待中断开: {serverType}");
            CurServerReconnector.OnVerifyReconnectFailed();
            return;
        }
        if (IsManualDisconnect || CurServerReconnector.IsProcessing)
        {
            return;
        }
        Log.Info($"开始重连: {serverType}");
        CurServerReconnector.RequestReconnect(EndPoint, serverType, null, null);
    }

    private void CheckSendPacketReconnect(NetBuffer buffer)
    {
        Log.Info($"发包检查重连: {serverType} {buffer.PacketType}");
        if (IsManualDisconnect)
        {
            buffer.Release();
        }
        else if (buffer.PacketType == PacketType.Verify)
        {
            buffer.Release();
            OnVerifyReqNotConnected();
        }
        else
        {
            AddDataToCache(buffer);
            OnCheckBeginReconnect();
        }
    }

    private void OnVerifyReqNotConnected()
    {
        Log.Info($"验证发送断开: {serverType}");
        CurServerReconnector.OnVerifyReconnectFailed();
    }

    private void AddDataToCache(NetBuffer buffer)
    {
        lock (sendFailedCacheQueue)
        {
            if (buffer.PacketType == PacketType.Data)
            {
                sendFailedCacheQueue.Enqueue(buffer);
            }
            else
            {
                buffer.Release();
            }
        }
    }

    /// <summary>What waited to be sent goes before what was refused later.</summary>
    private void SetSendQueueDataToCache()
    {
        lock (sendQueue)
            lock (sendFailedCacheQueue)
            {
                Log.Error($"SetDataToCache:{sendQueue.Count}");
                var refused = sendFailedCacheQueue.ToArray();
                sendFailedCacheQueue.Clear();
                while (sendQueue.TryDequeue(out var buffer))
                {
                    AddDataToCache(buffer);
                }
                foreach (var buffer in refused)
                {
                    sendFailedCacheQueue.Enqueue(buffer);
                }
            }
    }

    private static short OpCode(NetBuffer buffer) => buffer.ReadShortAt(NetBuffer.OpCodeSeekPos);
}
