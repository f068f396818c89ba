/*
 * Sets the client's network layer beside plain sockets over loopback: first the round trip of a
 * question and its answer, then a flood of answers for throughput and allocation. Both round trips
 * meet the same answering thread, AnswerAll. A listener counts the handled records, and the
 * waiting loops call Update until that count reaches their target. The host, the packets and the
 * network service are set up before the client connects.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Engine;
using Game;
using Package;
using XNetwork;

/// <summary>What the client's network costs beside the bare sockets under it.</summary>
internal static class NetworkBench
{
    private const int Requests = 3000;
    private const int Frames = 1_000_000;
    private const int FramesAtOnce = 10_000;

    /// <summary>
    /// Its length is what AnswerAll reads as one request, so it must equal the length of the frame
    /// that the client itself sends for this record.
    /// </summary>
    private static readonly byte[] Question = Frame(new AbroadKorrinTimeReq(), AbroadKorrinTimeReq.OP);
    private static readonly byte[] Answer = Frame(new WorldLvInfoNty { worldLv = 60 }, WorldLvInfoNty.OP);

    public static void Run()
    {
        Log.WritesToConsole = false;
        using var host = new EngineHost(HostOptions.Headless);
        GamePackets.Register();
        Loom.Initialize();
        NetworkService.Instance.Init();
        using var listener = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        // Port 0 lets the system choose a free one, which the clients read back from
        // LocalEndPoint.
        listener.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        listener.Listen();

        // Runs to its end first, so that the next connection accepted from the listener is the
        // client's.
        var bare = MedianOfBareEcho(listener);
        var handled = 0;
        // The listener captures the same variable that the loops below get by reference, so they
        // see each record as it is counted.
        NetworkManager.AddListenEvent<WorldLvInfoNty>((_, _) => handled++, ServerType.Data);
        var peer = Connect(host, listener);
        AnswerAll(peer);
        var free = Median(Requests, () => Ask(ref handled, paced: false));
        // Only 100 turns, because each sleeps for at least 20 ms; 3000 would take a minute or
        // more.
        var paced = Median(100, () => Ask(ref handled, paced: true));
        Console.WriteLine($"request and answer: bare sockets {bare:F0} µs, through the client {free:F0} µs, at the game's 50 steps a second {paced / 1000:F1} ms");

        // A tenth of the frames goes through unmeasured, so that compiling and the growth of
        // buffers are over before the count starts.
        ReceiveFrames(peer, ref handled, Frames / 10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        ReceiveFrames(peer, ref handled, Frames);
        var seconds = watch.Elapsed.TotalSeconds;
        // Counts this thread alone, so what the sending task allocates on its own thread isn't
        // included.
        var allocated = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
        Console.WriteLine($"received and handled: {Frames / seconds / 1000:F0} thousand frames a second, {allocated:F0} bytes allocated for each, the record's own object being {SizeOfRecord():F0}");
        NetworkManager.Instance.ShutDownAllServer();
    }

    private static void Ask(ref int handled, bool paced)
    {
        var expected = handled + 1;
        NetworkManager.Send(new AbroadKorrinTimeReq(), ServerType.Data);
        while (handled < expected)
        {
            if (paced)
            {
                // Sleeps before looking, so an answer waits for the next step as it would in a
                // game with 50 steps a second.
                Thread.Sleep(20);
            }
            NetworkManager.Instance.Update(0.02f);
        }
    }

    private static void ReceiveFrames(Socket peer, ref int handled, int count)
    {
        var many = Enumerable.Repeat(Answer, FramesAtOnce).SelectMany(b => b).ToArray();
        // Works in whole batches: a count of 15,000 would be rounded up to 20,000. Both counts
        // used here are multiples of 10,000.
        for (var expected = handled + count; handled < expected;)
        {
            var next = handled + FramesAtOnce;
            // Sent from another thread, because a blocking send could fill the socket's buffers
            // and stop while nobody reads; this thread has to keep calling Update.
            var sending = System.Threading.Tasks.Task.Run(() => peer.Send(many));
            while (handled < next)
            {
                NetworkManager.Instance.Update(0.02f);
            }
            // Ends one send before the next begins and brings up its exception, if there was one.
            sending.Wait();
        }
    }

    private static double SizeOfRecord()
    {
        const int Count = 1000;
        // Allocated before the first reading, so the array isn't counted. Storing the objects in
        // it keeps them from being optimised away.
        var kept = new object[Count];
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Count; i++)
        {
            kept[i] = new WorldLvInfoNty();
        }
        GC.KeepAlive(kept);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Count;
    }

    private static double MedianOfBareEcho(Socket listener)
    {
        // Without NoDelay the system may hold small packets back to join them, and the delay would
        // be measured instead of the round trip.
        using var client = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        client.Connect(listener.LocalEndPoint);
        AnswerAll(listener.Accept());
        var buffer = new byte[Answer.Length];
        var median = Median(Requests, () =>
        {
            client.Send(Question);
            Fill(client, buffer);
        });
        // Closing makes the other end's Receive return 0, which ends its answering thread.
        client.Close();
        return median;
    }

    private static Socket Connect(EngineHost host, Socket listener)
    {
        var isConnected = false;
        NetworkService.Instance.ConnectByIPEndPoint((IPEndPoint)listener.LocalEndPoint, ServerType.Data, () => isConnected = true, null);
        var peer = listener.Accept();
        // Accept is only the server's half. The host is stepped until the client's own callback
        // has come as well.
        while (!isConnected)
        {
            host.Step(0.02f);
        }
        return peer;
    }

    /// <summary>A thread that answers every question until the other end closes.</summary>
    private static void AnswerAll(Socket peer)
    {
        peer.NoDelay = true;
        new Thread(() =>
        {
            // The thread takes over the socket and closes it when its loop ends.
            using var ended = peer;
            var buffer = new byte[Question.Length];
            while (Fill(peer, buffer))
            {
                peer.Send(Answer);
            }
        })
        { IsBackground = true }.Start();
    }

    /// <summary>
    /// TCP may deliver a message in pieces, so this reads until the buffer is full: if 8 of 20
    /// bytes come, the next call asks for 12 at offset 8. False means that the other end closed
    /// first, even in the middle of a message.
    /// </summary>
    private static bool Fill(Socket socket, byte[] buffer)
    {
        for (var filled = 0; filled < buffer.Length;)
        {
            var count = socket.Receive(buffer, filled, buffer.Length - filled, SocketFlags.None);
            if (count == 0)
            {
                return false;
            }
            filled += count;
        }
        return true;
    }

    /// <summary>Microseconds.</summary>
    private static double Median(int count, System.Action step)
    {
        var times = new List<double>();
        for (var i = 0; i < count; i++)
        {
            var start = Stopwatch.GetTimestamp();
            step();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
        }
        times.Sort();
        // The middle of the sorted times, index 50 of 100, which a few slow turns hardly move.
        return times[count / 2];
    }

    /// <summary>
    /// Encodes the record first, because its length stands twice in the head: once added to
    /// HeadSize and once alone. BinaryWriter writes the numbers with the low byte first.
    /// </summary>
    private static byte[] Frame(object record, short opCode)
    {
        var body = new MemoryStream();
        Records.RecordCodec.Encode(body, record);
        var frame = new MemoryStream();
        var writer = new BinaryWriter(frame);
        writer.Write(NetBuffer.HeadSize + (int)body.Length);
        writer.Write(opCode);
        writer.Write(0L);
        writer.Write((int)body.Length);
        writer.Write(body.ToArray());
        return frame.ToArray();
    }
}
