/*
 * Counts the heartbeats that the client writes to a plain socket which never answers. The
 * constructor connects the client, sets the intervals to 20 and 2 and starts the heartbeat;
 * `Beats` empties the socket, so each count covers only the time since the one before.
 */
using System.Net;
using System.Net.Sockets;
using GameData;
using Package;

namespace Game.Tests;

public sealed class HeartbeatTests : IDisposable
{
    private readonly NetworkRig rig = new();
    private readonly Socket listener = new(SocketType.Stream, ProtocolType.Tcp);
    private readonly Socket peer;

    public HeartbeatTests()
    {
        listener.Bind(new IPEndPoint(IPAddress.IPv6Loopback, 0));
        listener.Listen();
        NetworkService.Instance.ConnectByIPEndPoint((IPEndPoint)listener.LocalEndPoint, ServerType.Data, null, null);
        peer = listener.Accept();
        rig.Until(() => NetworkManager.Instance.IsExistPing, "the link");
        // Must be filled before `Init` below, which starts the beating.
        Tables.Fill(new WangLuoLianJie { key = "HeartbeatCity", num = 20 }, new WangLuoLianJie { key = "HeartbeatBattle", num = 2 });
        EntityWorld.Instance.EntSelf = new EntitySelf();
        HeartbeatManager.Instance.Init();
    }

    public void Dispose()
    {
        HeartbeatManager.Instance.Release();
        peer.Dispose();
        listener.Dispose();
        rig.Dispose();
    }

    [Fact]
    public void BeatsSlowlyInTownAndFastInBattle()
    {
        // A second start after the constructor's; still only one beat may be there.
        HeartbeatManager.Instance.Init();
        Assert.Equal(1, Beats());
        rig.Pass(41);
        // 41 seconds at an interval of 20 hold two beats, at 20 and 40.
        Assert.Equal(2, Beats());
        EntityWorld.Instance.EntSelf.IsInBattle = true;
        rig.Pass(10);
        // Being in battle doesn't quicken the beat by itself; it takes the other reconnect handler
        // below.
        Assert.Equal(0, Beats());

        DataServerReconnector.Instance.ReconnectHandler = DataServerMixBattleReconnectHandler.Instance;
        rig.Pass(5);
        // Three in 5 seconds at an interval of 2: one at once and two more after 2 and 4.
        Assert.Equal(3, Beats());

        HeartbeatManager.Instance.Release();
        DataServerReconnector.Instance.ReconnectHandler = DataServerCityReconnectHandler.Instance;
        // Longer than the town's interval, so a beat that went on after `Release` would be seen.
        rig.Pass(25);
        Assert.Equal(0, Beats());
    }

    /// <summary>The heartbeats since the last count.</summary>
    private int Beats()
    {
        rig.Until(() => !NetworkRig.Link(ServerType.Data).IsSending, "the writing");
        var bytes = new byte[1000];
        // Waits at most 10,000 microseconds; silence counts as 0 instead of blocking in `Receive`.
        var count = peer.Poll(10_000, SelectMode.SelectRead) ? peer.Receive(bytes) : 0;
        for (var at = 0; at < count; at += NetBuffer.HeadSize)
        {
            // A heartbeat is a head and nothing more, so each step of `HeadSize` must land on its
            // op code.
            Assert.Equal(HeartBeatReq.OP, BitConverter.ToInt16(bytes, at + NetBuffer.OpCodeSeekPos));
        }
        return count / NetBuffer.HeadSize;
    }
}
