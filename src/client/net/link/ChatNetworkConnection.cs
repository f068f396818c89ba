using System.Diagnostics.CodeAnalysis;
using System.Net.Sockets;

namespace XNetwork;

/// <summary>The chat link keeps nothing for later: what it can't send goes back to the sender.</summary>
public sealed class ChatNetworkConnection() : NetworkConnection(ServerType.Chat)
{
    private readonly Queue<NetBuffer> sendFailedQueue = new();

    protected override bool CanSend => connection != null && IsLogicConnected;

    public override void ProcessPackets(float deltaTime)
    {
        ProcessSendQueue();
        ProcessSendFailedQueue();
        ProcessReceiveQueue();
    }

    public override void ClearAllData()
    {
        lock (sendFailedQueue)
        {
            ReleaseAll(sendFailedQueue);
        }
        ChatServerReconnector.Instance.Stop();
        base.ClearAllData();
    }

    protected override bool EndsLink(SocketError error) => true;

    protected override void CheckProcessSendQueueReconnect(NetBuffer buffer)
    {
        if (IsManualDisconnect)
        {
            return;
        }
        ReturnUnsent();
        OnCheckBeginReconnect();
    }

    /// <summary>What waited for the last socket would reach the next server before the login does, and be lost.</summary>
    protected override void OnConnecting()
    {
        lock (sendQueue)
        {
            ReturnUnsent();
        }
    }

    protected override void OnCheckBeginReconnect()
    {
        if (IsManualDisconnect || ChatServerReconnector.Instance.IsProcessing)
        {
            return;
        }
        Log.Info($"开始重连: {serverType}");
        ChatServerReconnector.Instance.RequestReconnect(EndPoint, serverType, null, null);
    }

    private void ReturnUnsent()
    {
        lock (sendFailedQueue)
        {
            while (sendQueue.TryDequeue(out var unsent))
            {
                sendFailedQueue.Enqueue(unsent);
            }
        }
    }

    private void ProcessSendFailedQueue()
    {
        // The handlers may send on this link again, so they run without the lock.
        while (GetPacketFromSendFailedQueue(out var buffer))
        {
            try
            {
                HandleSendFailedData(buffer);
            }
            finally
            {
                buffer.Release();
            }
        }
    }

    private bool GetPacketFromSendFailedQueue([NotNullWhen(true)] out NetBuffer? buffer)
    {
        lock (sendFailedQueue)
        {
            return sendFailedQueue.TryDequeue(out buffer);
        }
    }

    private static void HandleSendFailedData(NetBuffer buffer)
    {
        if (buffer.PacketType != PacketType.Data)
        {
            return;
        }
        var parameters = buffer.TryReadAsDataPacket(out var opCode);
        NetworkService.Instance.HandleSendFailedPacketData(opCode, parameters);
    }
}
