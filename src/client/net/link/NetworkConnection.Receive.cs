/*
 * Reads a connected socket until it is lost and hands its frames to the main thread.
 * StartReceiveData loops over the reads; FrameReader cuts the bytes and passes each frame to
 * TakeFrame, which deals with ping answers at once and queues the rest. ProcessReceiveQueue later
 * takes the frames out and ProcessPacket sorts them by packet type. Both sides share receiveQueue
 * and receiveQueueSize, which change only under the queue's lock.
 */
using System.Diagnostics.CodeAnalysis;
using System.Net.Sockets;

namespace XNetwork;

public partial class NetworkConnection
{
    /// <summary>A server that sends faster than the game can take loses the link before it fills the memory.</summary>
    private const int ReceiveQueueMaxSize = 4 * NetBuffer.ReceivePacketMaxSize;

    /// <summary>What a waiting frame costs beside its bytes.</summary>
    private const int FrameCost = 512;

    private readonly Queue<NetBuffer> receiveQueue = new();
    private int receiveQueueSize;

    /// <summary>Handles what had arrived when the pass began. A handler that fails leaves the rest for the next step.</summary>
    public void ProcessReceiveQueue()
    {
        int count;
        lock (receiveQueue)
        {
            // Frames that arrive during the pass wait for the next one. A handler may empty the
            // queue meanwhile, so each take can still fail.
            count = Math.Min(receiveQueue.Count, NetworkUtility.MaxPacketsOnce);
        }
        // Handlers send, connect and close, so they run without the lock.
        while (count-- > 0 && GetPacketFromReceiveQueue(out var buffer))
        {
            try
            {
                ProcessPacket(buffer);
            }
            finally
            {
                buffer.Release();
            }
        }
    }

    protected virtual void HandleData(NetBuffer buffer)
    {
        var parameters = buffer.TryReadAsDataPacket(out var opCode);
        NetworkService.Instance.HandlePacketData(opCode, parameters, ServerType.Data);
    }

    /// <summary>
    /// The socket must already be m_connection, or the loop ends after its first read.
    /// </summary>
    private async Task StartReceiveData(Socket socket)
    {
        var reader = new FrameReader(TakeFrame);
        try
        {
            int byteCount;
            do
            {
                byteCount = await socket.ReceiveAsync(reader.Space()).ConfigureAwait(false);
            }
            while (socket == m_connection && OnReceiveData(socket, reader, byteCount));
        }
        catch (SocketException e)
        {
            // Closing the socket on this side also ends a pending read; CloseSocket then no longer
            // finds it as the current one, and no reconnect follows.
            LoseSocket(socket, $"EndReceive Failed ErrorCode: {e.SocketErrorCode}", e.Message);
        }
        catch (Exception e)
        {
            LoseSocket(socket, $"EndReceive Failed Exception: {e.GetType().Name}", e.Message);
        }
    }

    /// <summary>False when this socket is read no more.</summary>
    private bool OnReceiveData(Socket socket, FrameReader reader, int byteCount)
    {
        // Zero bytes means the server has ended its side of the stream.
        if (byteCount == 0)
        {
            LoseSocket(socket, "Re BeginReceive Failed: byteCount == 0", null);
            return false;
        }
        if (!reader.ProcessReceiveCache(byteCount))
        {
            CloseSocket("ProcessReceiveCache Out Of Expected", true, "ProcessReceiveCache Failed", socket);
            return false;
        }
        // Checked once the whole read is queued, so the total can pass the limit by one read's
        // frames.
        if (Volatile.Read(ref receiveQueueSize) > ReceiveQueueMaxSize)
        {
            CloseSocket("Receive Queue Out Of Expected", true, null, socket);
            return false;
        }
        // A link marked lost, as after an unanswered ping, ends the loop though its socket is
        // still open.
        return IsLogicConnected;
    }

    /// <summary>
    /// Only the call that really closed the socket reaches the reconnect hook, so a loss noticed
    /// twice doesn't trigger it twice.
    /// </summary>
    private void LoseSocket(Socket socket, string closeMessage, string? errorMessage)
    {
        if (CloseSocket(closeMessage, false, errorMessage, socket))
        {
            OnCheckBeginReconnect();
        }
    }

    private void TakeFrame(NetBuffer frame)
    {
        var opCode = frame.ReadShortAt(NetBuffer.OpCodeSeekPos);
        if (opCode == NetworkUtility.PingResOpCode)
        {
            // Handled before the queue, so the measured delay doesn't include waiting for the main
            // thread.
            OnPingRes();
            frame.Release();
            return;
        }
        if (opCode == NetworkUtility.AckNtyOpCode)
        {
            Log.Info($"AckNty: {DateTime.Now}");
        }
        AddToReceiveQueue(frame);
    }

    private void AddToReceiveQueue(NetBuffer buffer)
    {
        lock (receiveQueue)
        {
            receiveQueue.Enqueue(buffer);
            // A frame with MemorySize 100 counts as 612. The same sum is taken off on removal, so
            // MemorySize must not change while the frame waits.
            receiveQueueSize += buffer.MemorySize + FrameCost;
        }
    }

    private bool GetPacketFromReceiveQueue([NotNullWhen(true)] out NetBuffer? buffer)
    {
        lock (receiveQueue)
        {
            if (!receiveQueue.TryDequeue(out buffer))
            {
                return false;
            }
            receiveQueueSize -= buffer.MemorySize + FrameCost;
            return true;
        }
    }

    private void ClearReceiveQueue()
    {
        lock (receiveQueue)
        {
            ReleaseAll(receiveQueue);
            receiveQueueSize = 0;
        }
    }

    private bool ProcessPacket(NetBuffer buffer)
    {
        if (buffer.PacketType == PacketType.Disconnect)
        {
            // The notice from SimulateDisconnectPacket arrives here in queue order, so the handler
            // runs in the thread that processes the queue, not the one that noticed the loss.
            HandleDataDisconnect(buffer.GetReader(0).ReadString());
            return false;
        }
        if (buffer.PacketType != PacketType.Data)
        {
            Log.Error($"无法解析该包：{buffer.PacketType}");
            return false;
        }
        if (buffer.MemorySize == 0)
        {
            Log.Error("ProcessPacket Failed");
            return false;
        }
        HandleData(buffer);
        return true;
    }

    private void HandleDataDisconnect(string msg) => NetworkService.Instance.OnDisconnectHandler?.Invoke(serverType, msg);
}
