namespace XNetwork;

/// <summary>Idle buffers of the whole process. They come back from whatever thread lets them go.</summary>
public sealed class NetBufferPool
{
    /// <summary>More are only left by a server that floods the game.</summary>
    private const int MostIdle = 4096;

    private readonly Queue<NetBuffer> idle = new();
    private int inUse;

    public static NetBufferPool Instance { get; } = new();

    public bool EnableRecycling { get; set; } = true;

    /// <summary>Buffers that somebody still holds.</summary>
    public int InUse => Volatile.Read(ref inUse);

    public void Init() => EnableRecycling = true;

    public void Release()
    {
        EnableRecycling = false;
        lock (idle)
        {
            while (idle.TryDequeue(out var buffer))
            {
                buffer.Dispose();
            }
        }
    }

    public NetBuffer GetNetBuffer()
    {
        Interlocked.Increment(ref inUse);
        lock (idle)
        {
            return (idle.TryDequeue(out var buffer) ? buffer : new NetBuffer()).Take();
        }
    }

    public void Recycle(NetBuffer netBuffer)
    {
        if (netBuffer == null)
        {
            return;
        }
        lock (idle)
        {
            if (idle.Count < MostIdle)
            {
                idle.Enqueue(netBuffer);
                return;
            }
        }
        netBuffer.Dispose();
    }

    internal void TakeBack(NetBuffer buffer)
    {
        Interlocked.Decrement(ref inUse);
        if (EnableRecycling)
        {
            buffer.Rest();
            Recycle(buffer);
        }
        else
        {
            buffer.Dispose();
        }
    }
}
