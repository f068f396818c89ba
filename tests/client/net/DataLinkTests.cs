/*
 * Tests the data link from both ends: which frame numbers the client accepts, and what becomes of
 * records and important requests when the link breaks, falls silent or changes its network. Most
 * tests log in through the rig, disturb the server by `Faults` or `Cut`, and wait with `Until` for
 * the client to notice before they go on. `VitalSend` requests stay in the ack cache until they
 * are confirmed, and several tests read that cache as text. Two tests do without a login and drive
 * a connection of their own.
 */
using System.Net;
using System.Net.Sockets;
using Package;

namespace Game.Tests;

/// <summary>What the data link promises: important requests arrive once, whatever happens to the link.</summary>
public sealed class DataLinkTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public void Dispose()
    {
        // The network kind is static and one test changes it, so the next test would start on the
        // wrong one.
        Device.Network = NetworkKind.LocalArea;
        rig.Dispose();
    }

    [Fact]
    public void TakesTheServersFramesInOrderAndOnce()
    {
        using var log = new LogRecorder();
        var link = new DataNetworkConnection(new DataServerReconnector(ServerType.Data), ServerType.Data);
        // 7 and 8 follow each other. 0 passes without moving the count, so the second 8 and the 3
        // are old. 11 and 2099999999 are taken although they leave gaps, and each gap is logged as
        // an error. After 2100000000 the count begins again at 1 without a complaint; then the
        // second 1 is old and -4 is refused.
        int[] numbers = [7, 8, 0, 8, 3, 11, 2099999999, 2100000000, 1, 2, 1, -4];
        Assert.Equal([7, 8, 0, 11, 2099999999, 2100000000, 1, 2], numbers.Where(link.CheckIsActNumberLegal));
        Assert.Equal(["在序号8和11之间丢包，请迅速通知程序: 1,2", "在序号11和2099999999之间丢包，请迅速通知程序: 0,0"], log.Errors);
        Assert.Equal(3, log.Infos.Count(line => line.StartsWith("重连接收到已处理的旧包")));
    }

    [Fact]
    public void KeepsTheRulesOfTheWire()
    {
        rig.LogIn("ann");
        var levels = 0;
        void count(short state, WorldLvInfoNty down) => levels++;
        NetworkManager.AddListenEvent<WorldLvInfoNty>(count, ServerType.Data);
        rig.Server.Do(server =>
        {
            for (var i = 0; i < 250; i++)
            {
                server.Players[0].Send(new WorldLvInfoNty());
            }
        });
        rig.Until(() => levels == 250, "all records");
        rig.Expect<KorrinTimeRes>(() => NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Depend));
        // A brace in this text means that a request still waits for its confirmation.
        rig.Until(() => !Link.GetAckCacheString().Contains('{'), "the confirmation");
        // Twice the five seconds after which an unconfirmed request costs the link, so a
        // confirmation that went amiss would show here.
        rig.Pass(10);
        Assert.True(Link.IsLogicConnected);
        Complaints.None(rig.Server.Log.BrokenRules);
        NetworkManager.RemoveListenEvent<WorldLvInfoNty>(count, ServerType.Data);
    }

    [Fact]
    public void MissesNothingOfALoginThatBreaksOffAgainAndAgain()
    {
        rig.LogIn("ann");
        List<int> levels = [];
        void note(short state, WorldLvInfoNty down) => levels.Add(down.worldLv);
        NetworkManager.AddListenEvent<WorldLvInfoNty>(note, ServerType.Data);
        for (var part = 0; part < 4; part++)
        {
            rig.Server.Do(server =>
            {
                for (var i = 0; i < 130; i++)
                {
                    // Numbered through all parts: the sixth record of part 2 carries 2 * 130 + 5 =
                    // 265.
                    server.Players[0].Send(new WorldLvInfoNty { worldLv = (part * 130) + i });
                }
            });
            // Waits for one record of this part only, so that the cut can fall while others are
            // still on their way.
            rig.Until(() => levels.Count > part * 130, "the first of them");
            // Parts 0 and 2 end with a reset, 1 and 3 without, so both ways of losing a link are
            // met.
            rig.Server.Data.Cut(reset: part % 2 == 0);
            rig.Until(() => !Link.IsLogicConnected, "the loss");
            rig.Until(() => rig.Server.Data.Links.Length > 0 && !Link.CurServerReconnector.IsProcessing, "the next link");
        }
        rig.Until(() => levels.Count >= 520, "all of them");
        // A record delivered twice may come late; the extra second lets it in, and the comparison
        // with 0 to 519 then finds doubles, gaps and a wrong order alike.
        rig.Pass(1);
        NetworkManager.RemoveListenEvent<WorldLvInfoNty>(note, ServerType.Data);
        Assert.Equal(Enumerable.Range(0, 520), levels);
        Complaints.None(rig.Server.Log.BrokenRules);
    }

    [Theory]
    [InlineData(false, false)] // sent while the link is down
    [InlineData(true, false)] // written, and lost on the way
    [InlineData(true, true)] // taken by the server, its confirmation and answer lost
    public void BringsImportantRequestsAcrossABrokenLinkOnce(bool isWritten, bool isTaken)
    {
        rig.LogIn("ann");
        var answers = 0;
        void count(short state, QueryBattleInfoRes down) => answers++;
        NetworkManager.AddListenEvent<QueryBattleInfoRes>(count, ServerType.Data);
        if (isWritten)
        {
            // Deaf only if the requests are to be lost on the way. Silent in both written cases,
            // so that the client gets neither confirmation nor answer and has to send again.
            rig.Server.Data.Faults.Deaf = !isTaken;
            rig.Server.Data.Faults.Silent = true;
            SendThree();
            rig.Until(() => Link.GetAckCacheString().Contains("{3=>-3"), "the writing");
            Thread.Sleep(20);
        }
        rig.Server.Data.Cut();
        rig.Until(() => !Link.IsLogicConnected, "the loss");
        // Not before: the server may still be reading what it has to miss.
        rig.Server.Data.Faults.Deaf = rig.Server.Data.Faults.Silent = false;
        if (!isWritten)
        {
            // The client already knows of the loss, so these three can only wait for the next
            // link.
            SendThree();
        }
        rig.Until(() => answers == 3, "every answer");
        // Time for a fourth answer, which a request carried out twice would bring.
        rig.Pass(1);
        NetworkManager.RemoveListenEvent<QueryBattleInfoRes>(count, ServerType.Data);
        Assert.Equal(3, answers);
        Complaints.None(rig.Server.Log.BrokenRules);
    }

    /// <summary>After a refusal the player tries again without closing the link.</summary>
    [Fact]
    public void CountsFromTheStartAfterAnotherLogin()
    {
        rig.LogIn("ann");
        rig.Expect<KorrinTimeRes>(() => NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Data));
        // The same rig and no cut between: bob's first important request must be answered just as
        // ann's was, though her count had already moved on.
        rig.LogIn("bob");
        rig.Expect<KorrinTimeRes>(() => NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Data));
    }

    /// <summary>Frames can still wait for the old socket when the next one is there.</summary>
    [Fact]
    public void ProvesWhoItIsBeforeAnythingElse()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var link = new DataNetworkConnection(new Reconnecting(), ServerType.Data);
        for (var round = 0; round < 20; round++)
        {
            var here = (IPEndPoint)listener.LocalEndpoint;
            link.Connect(new IPEndPoint(here.Address, here.Port), null, null);
            using var peer = listener.AcceptSocket();
            Assert.True(Patience.Until(() => link.IsLogicConnected));
            // The round serves as op code, so the head that the peer reads tells which round it
            // comes from. In round 1 it must be 1; a 100 would be the data frame left over from
            // round 0.
            link.SendPacket(Frame(PacketType.Verify, round));
            var head = new byte[NetBuffer.HeadSize];
            Assert.Equal(head.Length, peer.Receive(head));
            Assert.Equal(round, BitConverter.ToInt16(head, NetBuffer.OpCodeSeekPos));
            // The peer never reads this one, so it may still be waiting when the next round
            // connects.
            link.SendPacket(Frame(PacketType.Data, 100));
        }
        link.Release();
        link.DisconnectAndClearData();
    }

    [Fact]
    public void LosesALinkThatDoesNotConfirmInFiveSeconds()
    {
        rig.LogIn("ann");
        rig.Expect<KorrinTimeRes>(() => NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Data));
        // With the cache empty, the request below is the only one whose confirmation can be
        // overdue.
        rig.Until(() => !Link.GetAckCacheString().Contains('{'), "the confirmation of this and of what the login sent");
        rig.Server.Data.Faults.Silent = true;
        NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Data);
        Assert.True(Patience.Until(() => Link.GetAckCacheString().Contains($"1295=>{AbroadKorrinTimeReq.OP}}}")));
        // Still up after 4.5 seconds, gone after 4.5 + 0.6 = 5.1: the limit lies between.
        rig.Pass(4.5);
        Assert.True(Link.IsLogicConnected);
        rig.Pass(0.6);
        Assert.False(Link.IsLogicConnected);
        rig.Server.Data.Faults.Silent = false;
        // Only a heartbeat is sent here; the answer waited for belongs to the request that was
        // left unconfirmed, which must have come over a new link.
        rig.Expect<KorrinTimeRes>(() => NetworkManager.Instance.SendHeartbeat(ServerType.Data));
    }

    [Fact]
    public void ReconnectsWhenThePhoneChangesItsNetwork()
    {
        rig.LogIn("ann");
        Device.Network = NetworkKind.Carrier;
        // The frame is accepted although the network has changed; the request below is then
        // answered, and the link has noted the new kind.
        Assert.True(Link.SendPacket(Frame(PacketType.Ping, PingReq.OP)));
        rig.Expect<KorrinTimeRes>(() => NetworkManager.Send(new AbroadKorrinTimeReq(), ServerType.Data));
        Assert.Equal(NetworkKind.Carrier, Link.MarkReachabilityState);
    }

    private static DataNetworkConnection Link => (DataNetworkConnection)NetworkRig.Link(ServerType.Data);

    private static void SendThree()
    {
        for (var i = 0; i < 3; i++)
        {
            // A different number in each, so the three requests are not alike.
            NetworkManager.VitalSend(new QueryBattleInfoReq { needRoleName = i, hurtInfoType = BattleHurtInfoType.RoleMakeBossHurt }, ServerType.Data);
        }
    }

    private static NetBuffer Frame(PacketType type, int opCode)
    {
        var frame = NetBuffer.Create();
        frame.PacketType = type;
        // Op codes have 16 bits in the head, and the tests read them back with `ToInt16`.
        frame.WritePingPacket((short)opCode);
        return frame;
    }

    /// <summary>
    /// Claims to be reconnecting all the time, since the test connects the link itself, round after
    /// round.
    /// </summary>
    private sealed class Reconnecting() : DataServerReconnector(ServerType.Data)
    {
        public override bool IsProcessing => true;
    }
}
