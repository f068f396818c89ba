/*
 * Checks the rules of the link between client and server: how frames are numbered and
 * acknowledged, what a client gets back after losing its link, and what happens when a handler
 * throws. Usually a WireClient logs in, something goes wrong on purpose, and the test reads the
 * answers or the log. Mistakes of clients end up in Log.BrokenRules, those of handlers in
 * Log.Failures. A waiting client steps the server, so waiting also moves the server on.
 */
using Game;
using Package;

namespace Practice.Tests;

public sealed class WireRulesTests : IDisposable
{
    /// <summary>
    /// Time starts at a fixed moment and is moved by steps, so limits of minutes can be tested at
    /// once. xUnit makes a new instance for each test, which gives each its own server and log.
    /// </summary>
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });

    public WireRulesTests() => server.Start();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Each row pairs a part of the expected complaint with the bytes that cause it. Sent and Bare
    /// build whole frames from a record or an opcode; the arrays are written out by hand.
    /// </summary>
    public static TheoryData<string, byte[]> BrokenFrames => new()
    {
        { "PingReq with number -1", Frame.Bare(PingReq.OP, number: -1).Bytes },
        { "ClientCheckTimeReq with state 5", Frame.Bare(ClientCheckTimeReq.OP, 5).Bytes },
        { "RoleMoveReq without toPos", WireClient.Sent(new RoleMoveReq()).Bytes },
        { "unknown opcode 7", Frame.Bare(7).Bytes },
        { "a ping of 20 bytes", [20, 0, 0, 0, 39, 1, 0, 0, 0, 0, 0, 0, 0, 0, 2, 0, 0, 0, 8, 1] },
        { "InstantlyAckReq with number 0", WireClient.Sent(new InstantlyAckReq { argBuf = [1] }).Bytes },
        { "an envelope without", WireClient.Sent(new InstantlyAckReq { argBuf = [1] }, -1).Bytes },
        { "number -3 follows 0", WireClient.Sent(new InstantlyAckReq { argBuf = Frame.Bare(HeartBeatReq.OP).Bytes }, -3).Bytes },
        { "acknowledges number 900", Frame.Bare(LoginRes.OP, number: 900).Bytes },
        { "RoleMoveReq does not decode", [19, 0, 0, 0, 0xD7, 1, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0xFF] },
        { "a frame of -1 bytes", [0xFF, 0xFF, 0xFF, 0xFF] },
        { "a frame of 17 bytes", [17, 0, 0, 0] },
    };

    [Theory]
    [MemberData(nameof(BrokenFrames))]
    public void NamesTheRuleThatAClientBreaks(string rule, byte[] bytes)
    {
        using var client = WireClient.InGame(server, "ann");
        // The login must not have broken a rule, or the first entry below would not be about these
        // bytes.
        Complaints.None(server.Log.BrokenRules);
        // Write and not Send, because Send waits for the answer to a ping, and after a broken
        // frame none need come.
        client.Write(bytes);
        client.Wait(() => server.Log.BrokenRules.Length > 0, "the complaint");
        Assert.Contains(rule, server.Log.BrokenRules[0]);
    }

    [Fact]
    public void AcknowledgesWithTheHeadThatWasSent()
    {
        using var client = WireClient.InGame(server, "ann");
        server.Do(() => server.Players[0].Send(new WorldLvInfoNty()));
        // Acknowledges the right number, but under the opcode of HeartBeatReq instead of the
        // notice's own.
        client.Write(Frame.Bare(HeartBeatReq.OP, number: client.ExpectFrame<WorldLvInfoNty>().Number).Bytes);
        client.Wait(() => server.Log.BrokenRules.Length > 0, "the complaint");
        Assert.Contains("with another head", server.Log.BrokenRules.Single());
    }

    [Fact]
    public void AnswersAVitalRequestOnceHoweverOftenItComes()
    {
        using var client = WireClient.InGame(server, "ann");
        // The envelope carries a whole frame in argBuf, and its own number marks the request. -1
        // comes twice and -2 once: all three are acknowledged, but the request is answered only
        // twice, as the second -1 is a repetition.
        var envelope = new InstantlyAckReq { argBuf = WireClient.Sent(new AbroadKorrinTimeReq()).Bytes };
        client.Send(envelope, -1);
        client.Send(envelope, -1);
        client.Send(envelope, -2);
        var answers = client.ReadAll();
        Assert.Equal([-1, -1, -2], answers.Where(frame => frame.OpCode == AckNty.OP).Select(frame => frame.Number));
        Assert.Equal(2, answers.Count(frame => frame.OpCode == KorrinTimeRes.OP));
    }

    [Fact]
    public void SendsAgainWhatTheClientHasNotAcknowledgedOnceItIsBack()
    {
        using var client = WireClient.InGame(server, "ann");
        var player = server.Players[0];
        long role = player.Role.Id;
        server.Do(() => player.Send(new WorldLvInfoNty { worldLv = 1 }));
        var acknowledged = client.ExpectFrame<WorldLvInfoNty>();
        // An acknowledgement repeats the opcode and the number of the frame. This notice must not
        // come again later, unlike the next one, which is sent while there is no link.
        client.Write(Frame.Bare(acknowledged.OpCode, number: acknowledged.Number).Bytes);
        client.ReadAll(); // with it the acknowledgement has arrived
        server.Data.Cut();
        client.Wait(() => player.Data.Link == null, "the loss of the link");
        server.Do(() => player.Send(new WorldLvInfoNty { worldLv = 2 }));

        using var cheat = new WireClient(server, server.Data);
        cheat.Send(new RoleReconnectReq { roleId = role, token = "guessed" });
        cheat.Expect<RoleReconnectRes>(Status.SECURITY_ERROR);

        using var back = new WireClient(server, server.Data);
        back.Send(new AbroadKorrinTimeReq()); // said before the server knows who says it
        // The token is made from what the first client got at its login, as the new link has been
        // given none.
        back.Send(new RoleReconnectReq { roleId = role, token = client.ReconnectToken(role) });
        back.Expect<RoleReconnectRes>();
        // Frames without a positive number stand outside the order and are left out. If n was
        // acknowledged, n + 1 is the notice that was missed and n + 3 the answer to the early
        // request, so the numbers go on from link to link.
        var missed = back.ReadAll().Where(frame => frame.Number > 0).ToList();
        Assert.Equal([(acknowledged.Number + 1, WorldLvInfoNty.OP), (acknowledged.Number + 2, ClientCheckTimeRes.OP), (acknowledged.Number + 3, KorrinTimeRes.OP)],
            missed.Select(frame => (frame.Number, frame.OpCode)));

        server.Data.Cut();
        back.Wait(() => player.Data.Link == null, "the loss of the link");
        // 301 seconds without a link are too long: the player is dropped, and even the right token
        // is refused.
        server.Step(301);
        Assert.Empty(server.Players);
        using var late = new WireClient(server, server.Data);
        late.Send(new RoleReconnectReq { roleId = role, token = client.ReconnectToken(role) });
        late.Expect<RoleReconnectRes>(Status.ROLE_NOT_IN_RECONNECTING);
    }

    [Fact]
    public void MissesWhatAClientOwesItAfterConnecting()
    {
        // A client has to log in or reconnect, and after a login it has to acknowledge the token.
        // Each of these two clients owes one of these, and 61 seconds bring both complaints.
        using var nameless = new WireClient(server, server.Data);
        nameless.Send(new AbroadKorrinTimeReq());
        nameless.ReadAll();
        using var tokenless = new WireClient(server, server.Data);
        tokenless.Send(new LoginAuthReq { account = "ann" });
        tokenless.Expect<LoginAuthRes>();
        server.Step(61);
        Assert.Equal(["Data link 1: AbroadKorrinTimeReq without a login or a reconnect", "Data link 2: has not answered the token"], server.Log.BrokenRules);
    }

    [Fact]
    public void KeepsThePlaceOfAClientThatFallsSilent()
    {
        using var client = WireClient.InGame(server, "ann");
        client.ReadAll(); // one of these asks for an answer
        var player = server.Players[0];
        // Nobody answers for the client during these steps, so the server gives up the link. After
        // 250 more seconds the place can still be claimed.
        server.Step(100);
        client.Wait(() => player.Data.Link == null, "the end of the silent link");
        server.Step(250);
        using var back = new WireClient(server, server.Data);
        back.Send(new RoleReconnectReq { roleId = player.Role.Id, token = client.ReconnectToken(player.Role.Id) });
        back.Expect<RoleReconnectRes>();
    }

    [Fact]
    public void AnswersAndRemembersWhereItFails()
    {
        server.Answers.Request<BattleTimeInfoReq, BattleTimeInfoRes>((_, _) => throw new DivideByZeroException());
        using var client = WireClient.InGame(server, "ann");
        client.Send(new BattleTimeInfoReq());
        client.Expect<BattleTimeInfoRes>(Status.INNER_ERROR);
        // This request has no handler, so there is no answer to expect. ReadAll makes sure that
        // the server has dealt with it before the log is read.
        client.Send(new SwitchMapReq());
        client.ReadAll();
        Assert.Collection(server.Log.Failures,
            failure => Assert.Contains(nameof(DivideByZeroException), failure),
            failure => Assert.Contains("SwitchMapReq, which has no answer", failure));
    }

    [Fact]
    public void NobodyIsShutOutByAFeatureThatFails()
    {
        List<string> later = [];
        // A plain call of an event stops at the first handler that throws. The server has to go on
        // to the next, so a thrower stands before each of the two handlers that write to the list.
        server.Answers.NewDay += (_, _) => throw new DivideByZeroException();
        server.Answers.Entered += _ => throw new DivideByZeroException();
        server.Answers.Entered += _ => later.Add("entered");
        server.Answers.Did += (_, _) => throw new DivideByZeroException();
        server.Answers.Did += (_, deed) => later.Add(deed.Kind.ToString());
        server.Answers.Grows += (_, _) => throw new DivideByZeroException();
        server.Answers.Looks += (_, _) => throw new DivideByZeroException();
        using var client = WireClient.InGame(server, "ann");
        Assert.Equal(["entered", nameof(DeedKind.LoggedIn)], later);
        Assert.All(server.Log.Failures, failure => Assert.Contains(nameof(WireRulesTests), failure));
    }

    [Fact]
    public void GoesWrongOnDemand()
    {
        using var client = WireClient.InGame(server, "ann");
        var player = server.Players[0];
        // Sends levels 1 to 3 under one fault and returns what arrives, in its order. A refusal is
        // shown as its negative state, so -9 cannot be taken for a level.
        List<int> Levels(Action<Faults> fault, double wait = 0)
        {
            client.ReadAll(); // the town's people say where they walk
            fault(server.Data.Faults);
            server.Do(() =>
            {
                for (int level = 1; level <= 3; level++)
                {
                    player.Send(new WorldLvInfoNty { worldLv = level });
                }
            });
            server.Step(wait);
            // Frames already held back stay so, and arrive a second later in the last check. The
            // answer to ReadAll's ping must not wait with them.
            server.Data.Faults.Delay = TimeSpan.Zero;
            return [.. client.ReadAll().Select(frame => frame.State != 0 ? -frame.State : ((WorldLvInfoNty)frame.Decode(typeof(WorldLvInfoNty))).worldLv)];
        }
        Assert.Equal([2, 3], Levels(faults => faults.Lose()));
        Assert.Equal([1, 1, 2, 3], Levels(faults => faults.Repeat()));
        Assert.Equal([2, 1, 3], Levels(faults => faults.Reverse()));
        Assert.Equal([-9, 2, 3], Levels(faults => faults.Refuse<WorldLvInfoNty>(9)));
        Assert.Empty(Levels(faults => faults.Delay = TimeSpan.FromSeconds(2), wait: 1));
        server.Step(1);
        Assert.Equal(3, client.ReadAll().Count);
    }

    [Fact]
    public void RunsByItselfAndForgetsThoseWhoLeave()
    {
        using var running = new RunningServer();
        running.Start();
        // Each client connects, hears nothing but the answer to its ping and closes. No link may
        // stay behind, and the server must still let a player in.
        for (int i = 0; i < 1000; i++)
        {
            using var client = running.Ask(static server => new WireClient(server, server.Data));
            Assert.Empty(client.ReadAll());
        }
        Assert.True(Patience.Until(() => running.Data.Links.Length == 0));
        using var player = WireClient.InGame(running, "ann");
    }

    [Fact]
    public void VanishesAndComesBackOnTheSamePort()
    {
        using var client = new WireClient(server, server.Data);
        client.Send(new LoginAuthReq { account = "ann" });
        client.Expect<LoginAuthRes>();
        server.Data.Close();
        client.WaitForEnd();
        // A closed port refuses new links, until Open takes them at the same address again.
        Assert.ThrowsAny<Exception>(() => new WireClient(server, server.Data));
        server.Data.Open();
        using var again = WireClient.InGame(server, "ann");
    }

    /// <summary>So many that others would get some of the numbers if they were free.</summary>
    [Fact]
    public void KeepsTheNumberOfAClosedPort()
    {
        // Each port asks for number 0, which lets the system choose a free one. A closed port has
        // to hold its number until it is disposed, so the second 400 share none with the first.
        var closed = Open(400);
        closed.ForEach(static port => port.Close());
        var others = Open(400);
        Assert.Empty(closed.Select(static port => port.Address).Intersect(others.Select(static port => port.Address)));
        closed.Concat(others).ToList().ForEach(static port => port.Dispose());

        List<Port> Open(int count)
        {
            // Without ToList the sequence would make new ports each time it is gone through, and
            // those opened would not be those returned.
            var ports = Enumerable.Range(0, count).Select(_ => new Port(server, PortKind.Data, 0)).ToList();
            ports.ForEach(static port => port.Open());
            return ports;
        }
    }
}
