using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Package;

namespace Game.Tests;

/// <summary>A link against peers that behave as no server should.</summary>
[Trait("Takes", "long")]
public sealed class LinkTests : IDisposable
{
    private readonly NetworkRig rig = new();
    private readonly Socket listener = new(SocketType.Stream, ProtocolType.Tcp);

    public LinkTests() => listener.Bind(new IPEndPoint(IPAddress.IPv6Loopback, 0));

    public void Dispose()
    {
        listener.Dispose();
        rig.Dispose();
    }

    [Fact]
    public void GivesUpAfterThreeSecondsAndClosesWhatConnectsLater()
    {
        listener.Listen(0);
        var crowd = Enumerable.Range(0, 4).Select(_ => new Socket(SocketType.Stream, ProtocolType.Tcp) { Blocking = false }).ToList();
        crowd.ForEach(s => Assert.ThrowsAny<SocketException>(() => s.Connect(listener.LocalEndPoint)));
        var outcomes = new List<string>();
        NetworkService.Instance.ConnectByIPEndPoint((IPEndPoint)listener.LocalEndPoint, ServerType.LoginOuter, () => outcomes.Add("connected"), () => outcomes.Add("failed"));
        var link = NetworkRig.Link(ServerType.LoginOuter);
        rig.Pass(2.9);
        Assert.Equal(NetworkConnectState.Connecting, link.ConnectState);
        rig.Pass(0.3);
        Assert.Equal(["failed"], outcomes);

        using var log = new LogRecorder();
        var accepting = Task.Run(() =>
        {
            while (true)
            {
                listener.Accept();
            }
        });
        rig.Until(() => log.Errors.Exists(e => e.StartsWith("LoginOuter OnGetConnectResult waitingConnectID")), "the late connection");
        Assert.Equal((NetworkConnectState.NotConnected, 1), (link.ConnectState, outcomes.Count));
        crowd.ForEach(s => s.Dispose());
    }

    [Fact]
    public void NeverWaitsForAServerThatDoesNotRead()
    {
        using var peer = Accept(ServerType.LoginOuter);
        var frames = 0;
        var longest = TimeSpan.Zero;
        for (var sent = 0; sent < 40; sent++)
        {
            var watch = Stopwatch.StartNew();
            NetworkManager.Send(new InstantlyAckReq { argBuf = Enumerable.Repeat((byte)sent, 1_000_000).ToArray() }, ServerType.LoginOuter);
            rig.Step();
            longest = watch.Elapsed > longest ? watch.Elapsed : longest;
        }
        // One that waited would wait until the peer reads, below.
        Assert.True(longest < TimeSpan.FromMinutes(1));
        var reader = new FrameReader(frame =>
        {
            var body = frame.Buffer.AsSpan(frame.MemorySize - 1_000_000, 1_000_000);
            Assert.False(body.ContainsAnyExcept((byte)frames++));
            frame.Release();
        });
        while (frames < 40)
        {
            Assert.True(reader.ProcessReceiveCache(peer.Receive(reader.Space().Span)));
        }
    }

    [Theory]
    [InlineData("120000000700000000000000000000000000", "通过opCode没找到对应的protobuf类型:7", true)]
    [InlineData("140000000F05000000000000000000000000" + "0A05", "protobuf反序列化失败，opCode为1295", true)]
    [InlineData("FFFFFFFF", "ProcessReceiveCache Failed", false)]
    [InlineData("00000000", "ProcessReceiveCache Failed", false)]
    public void OutlivesWhatABrokenServerSends(string bytes, string complaint, bool goesOn)
    {
        rig.LogIn("ann");
        using var log = new LogRecorder();
        rig.Server.Data.Write(Convert.FromHexString(bytes));
        try
        {
            rig.Until(() => log.Errors.Exists(line => line.StartsWith(complaint)), "the complaint");
        }
        catch (InvalidDataException)
        {
            // The engine notes what leaves a step.
        }
        Assert.Contains(log.Errors, line => line.StartsWith(complaint));
        Assert.Equal(goesOn, NetworkRig.Link(ServerType.Data).IsLogicConnected);
        if (goesOn)
        {
            rig.Expect<KorrinTimeRes>(() => NetworkManager.Send(new AbroadKorrinTimeReq(), ServerType.Data));
        }
    }

    [Fact]
    public void ClosesALinkThatFloodsTheGame()
    {
        using var log = new LogRecorder();
        using var peer = Accept(ServerType.LoginOuter);
        var bytes = Enumerable.Repeat(Practice.Frame.Of(new WorldLvInfoNty()).Bytes, 50_000).SelectMany(b => b).ToArray();
        var sent = 0L;
        Assert.ThrowsAny<SocketException>(() =>
        {
            for (; sent < 1L << 30; sent += bytes.Length)
            {
                peer.Send(bytes);
            }
        });
        Assert.Contains(log.Infos, line => line.EndsWith("Receive Queue Out Of Expected"));
        Assert.InRange(GC.GetTotalMemory(true) >> 20, 0, 400);
        rig.Step();
    }

    [Fact]
    public void StartsAnewInTheMiddleOfAFrame()
    {
        var frame = Practice.Frame.Of(new WorldLvInfoNty { worldLv = 5 }).Bytes;
        using (var first = Accept(ServerType.LoginOuter))
        {
            first.Send(frame.AsSpan(0, 10));
        }
        rig.Until(() => !NetworkRig.Link(ServerType.LoginOuter).IsLogicConnected, "the loss");
        using var second = Accept(ServerType.LoginOuter);
        Assert.Equal(5, rig.Expect<WorldLvInfoNty>(() => second.Send(frame)).worldLv);
    }

    [Fact]
    public void LeavesNothingBehind()
    {
        RoundTrips(20);
        var before = Left();
        RoundTrips(1000);
        rig.Until(() => Left() is var now && now.Threads <= before.Threads + 3 && now.Sockets <= before.Sockets + 3 && now.Buffers <= before.Buffers, "the end of threads, sockets and buffers");
    }

    private void RoundTrips(int count)
    {
        for (var i = 0; i < count; i++)
        {
            rig.Connect(rig.Server.Data, ServerType.Data);
            NetworkService.Instance.InitPing(ServerType.Data);
            NetworkManager.Send(new HeartBeatReq(), ServerType.Data);
            rig.Step();
            NetworkManager.Instance.ShutDownServer(ServerType.Data);
        }
    }

    private static (int Threads, int Sockets, int Buffers) Left()
    {
        using var process = Process.GetCurrentProcess();
        // Other files come with the libraries that are loaded meanwhile.
        var sockets = Directory.Exists("/proc/self/fd") ? Directory.GetFiles("/proc/self/fd").Count(file => new FileInfo(file).LinkTarget?.StartsWith("socket") == true) : 0;
        return (process.Threads.Count, sockets, NetBufferPool.Instance.InUse);
    }

    private Socket Accept(ServerType type)
    {
        listener.Listen();
        var hasConnected = false;
        NetworkService.Instance.ConnectByIPEndPoint((IPEndPoint)listener.LocalEndPoint, type, () => hasConnected = true, null);
        var peer = listener.Accept();
        rig.Until(() => hasConnected, "the connection");
        return peer;
    }
}
