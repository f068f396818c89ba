using System.Net.Sockets;

namespace XNetwork;

public partial class NetworkConnection
{
    /// <summary>Milliseconds between two looks into an empty send queue.</summary>
    private const int IdleSleep = 20;

    protected readonly Queue<NetBuffer> sendQueue = new();
    protected volatile bool isSending;
    private volatile Thread? sendThread;

    // A socket that is full may take a frame in pieces; the rest must follow on the same socket.
    private Socket? partlySentOn;
    private int partlySent;

    /// <summary>The send queue may hold frames.</summary>
    public bool IsSending => isSending;

    /// <summary>A link that the server's side has to know sends only while it is connected.</summary>
    protected virtual bool CanSend => m_connection != null;

    /// <summary>Takes the frame over, whatever becomes of it. True when it waits to be sent.</summary>
    public virtual bool SendPacket(NetBuffer buffer)
    {
        lock (sendQueue)
        {
            sendQueue.Enqueue(buffer);
            isSending = true;
        }
        return true;
    }

    /// <summary>Writes at most one frame.</summary>
    public void ProcessSendQueue()
    {
        lock (sendQueue)
        {
            if (!sendQueue.TryPeek(out var buffer))
            {
                isSending = false;
                return;
            }
            isSending = true;
            var socket = m_connection;
            if (!CanSend)
            {
                LoseLink(socket, buffer);
                return;
            }
            try
            {
                SendHead(socket!, buffer);
            }
            catch (Exception e)
            {
                isSending = false;
                CloseSocket("ProcessSendQueue Failed", true, $"{e.Message}_{e.StackTrace}", socket);
            }
        }
    }

    protected virtual bool EndsLink(SocketError error) => error
        is SocketError.NetworkDown or SocketError.ConnectionAborted or SocketError.Shutdown or SocketError.HostDown or SocketError.Disconnecting;

    /// <summary>The frame has left the queue and belongs to the one who is told.</summary>
    protected virtual void OnSent(NetBuffer buffer) => buffer.Release();

    /// <summary>The link is lost with this frame at the head of the send queue, which is locked.</summary>
    protected virtual void CheckProcessSendQueueReconnect(NetBuffer buffer)
    {
    }

    protected virtual void OnCheckBeginReconnect()
    {
    }

    private protected virtual SocketError Write(Socket socket, NetBuffer buffer)
    {
        if (partlySentOn != socket)
        {
            partlySent = 0;
        }
        partlySent += socket.Send(buffer.Buffer, partlySent, buffer.MemorySize - partlySent, SocketFlags.None, out var error);
        partlySentOn = socket;
        if (error == SocketError.Success && partlySent < buffer.MemorySize)
        {
            return SocketError.WouldBlock;
        }
        if (error == SocketError.Success)
        {
            partlySentOn = null;
        }
        return error;
    }

    private void SendHead(Socket socket, NetBuffer buffer)
    {
        var error = Write(socket, buffer);
        if (error == SocketError.Success)
        {
            OnSent(sendQueue.Dequeue());
            return;
        }
        if (error == SocketError.WouldBlock)
        {
            isSending = false;
            return;
        }
        Log.Error($"Final Send Failed: {error}");
        if (EndsLink(error))
        {
            LoseLink(socket, buffer);
        }
        // The frame stays for another try, after a pause.
        isSending = false;
    }

    private void LoseLink(Socket? socket, NetBuffer head)
    {
        MarkLost(socket);
        isSending = false;
        CheckProcessSendQueueReconnect(head);
    }

    private void StartSendThread()
    {
        if (sendThread != null)
        {
            return;
        }
        sendThread = new Thread(TrySendPacket) { IsBackground = true, Name = $"{serverType} send" };
        sendThread.Start();
    }

    /// <summary>Runs until the link forgets the thread.</summary>
    private void TrySendPacket()
    {
        while (sendThread == Thread.CurrentThread)
        {
            if (!isSending)
            {
                Thread.Sleep(IdleSleep);
            }
            ProcessSendQueue();
        }
    }
}
