/*
 * Cuts one client's byte stream into frames by the size at the start of each, and sends byte
 * arrays through a queue. Start begins the Read loop, which hands each frame to the callback and
 * passes null when it ends. Send puts a frame through the port's faults and on to Write, which
 * queues it and starts WriteAll unless one is already running. The queue, its byte count and the
 * writing and open flags change only under the lock on the queue.
 */
using System.Buffers.Binary;
using System.Net.Sockets;

namespace Practice;

/// <summary>One client's socket: cuts what arrives into frames and writes what is queued.</summary>
public sealed class Link
{
    private const int MostUnwritten = 64 << 20;
    private readonly Socket socket;
    private readonly Action<Link, Frame?> arrived;
    private readonly Queue<byte[]> unwritten = new();
    /// <summary>
    /// Bytes still queued; the array that WriteAll is sending has already been taken off.
    /// </summary>
    private int unwrittenBytes;
    /// <summary>
    /// True from the start of WriteAll until it finds the queue empty, so that one sender runs at a
    /// time and arrays leave in order.
    /// </summary>
    private bool writing;

    /// <param name="arrived">called from the socket's threads with each frame, and with none once the link has ended</param>
    internal Link(Socket socket, Port port, int id, Action<Link, Frame?> arrived)
    {
        this.socket = socket;
        this.arrived = arrived;
        Port = port;
        Id = id;
        socket.NoDelay = true;
    }

    public Port Port { get; }
    public int Id { get; }
    public bool IsOpen { get; private set; } = true;
    internal DateTime HeardAt { get; set; }

    /// <summary>Who talks on this link, and what both ends have counted.</summary>
    public Conversation Conversation { get; internal set; } = null!;

    public override string ToString() => $"{Port.Kind} link {Id}";

    /// <summary>Frames that came before the client said who it is.</summary>
    internal List<Frame> Early { get; } = [];

    internal void Start() => _ = Read();

    public void Send(Frame frame)
    {
        foreach (var leaving in Port.Faults.Apply(frame))
        {
            if (Port.Faults.Delay > TimeSpan.Zero)
            {
                // Write looks at IsOpen when the delay is over, so a link closed meanwhile drops
                // the frame.
                Port.Server.LinkTime.After(Port.Faults.Delay, () => Write(leaving.Bytes));
            }
            else
            {
                Write(leaving.Bytes);
            }
        }
    }

    /// <summary>Puts any bytes on the wire.</summary>
    public void Write(byte[] bytes)
    {
        lock (unwritten)
        {
            if (!IsOpen)
            {
                return;
            }

            unwritten.Enqueue(bytes);
            unwrittenBytes += bytes.Length;
            if (unwrittenBytes > MostUnwritten)
            {
                Port.Server.Log.Note($"{this} does not read what it is sent");
                Close();
                return;
            }
            // The running WriteAll will find the new array, since it looks at the queue under this
            // lock before it stops.
            if (writing)
            {
                return;
            }

            writing = true;
        }
        _ = WriteAll();
    }

    /// <summary>Ends the link; what is queued may be lost.</summary>
    /// <param name="reset">as a network that breaks, not as a server that says goodbye</param>
    public void Close(bool reset = false)
    {
        lock (unwritten)
        {
            if (!IsOpen)
            {
                return;
            }

            IsOpen = false;
            unwritten.Clear();
        }
        if (reset)
        {
            // Lingering for zero seconds turns the disposal below into a TCP reset, so it must be
            // set first.
            socket.LingerState = new LingerOption(true, 0);
        }

        // A receive that is waiting in Read fails now, which ends that loop too.
        socket.Dispose();
    }

    private async Task WriteAll()
    {
        try
        {
            while (true)
            {
                byte[]? bytes;
                lock (unwritten)
                {
                    // Taking an array and clearing the flag share one lock; otherwise Write could
                    // queue between the two, see a writer and leave its array lying.
                    writing = unwritten.TryDequeue(out bytes);
                    if (!writing)
                    {
                        return;
                    }

                    unwrittenBytes -= bytes!.Length;
                }
                for (int sent = 0; sent < bytes.Length;)
                {
                    sent += await socket.SendAsync(bytes.AsMemory(sent)).ConfigureAwait(false);
                }
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            Close();
        }
    }

    private async Task Read()
    {
        var buffer = new byte[1 << 16];
        int filled = 0;
        try
        {
            while (true)
            {
                int count = await socket.ReceiveAsync(buffer.AsMemory(filled)).ConfigureAwait(false);
                if (count == 0)
                {
                    break;
                }

                filled += count;
                int start = 0, size = 0;
                while (filled - start >= sizeof(int))
                {
                    size = BinaryPrimitives.ReadInt32LittleEndian(buffer.AsSpan(start));
                    // Checked before anything is allocated for it: 18 to 1,048,576 bytes pass.
                    if (size is < Frame.HeadSize or > Frame.LargestSent)
                    {
                        Port.Server.Log.BrokenRule(this, $"a frame of {size} bytes");
                        return;
                    }
                    if (filled - start < size)
                    {
                        break;
                    }

                    // The range copies the bytes, so the frame keeps its own when the buffer is
                    // filled again.
                    arrived(this, new Frame(buffer[start..(start + size)]));
                    start += size;
                    size = 0;
                }
                var rest = buffer.AsSpan(start, filled - start);
                // Only an unfinished frame leaves a size here. One of 100,000 bytes outgrows the
                // first 65,536, and without more room the next receive would get an empty buffer
                // and its 0 would look like the end.
                if (size > buffer.Length)
                {
                    buffer = new byte[size];
                }

                rest.CopyTo(buffer);
                filled = rest.Length;
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
        }
        finally
        {
            Close();
            arrived(this, null);
        }
    }
}
