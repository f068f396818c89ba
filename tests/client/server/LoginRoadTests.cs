using Game;
using Package;

namespace Practice.Tests;

public sealed class LoginRoadTests : IDisposable
{
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });

    public LoginRoadTests() => server.Start();

    public void Dispose()
    {
        server.Dispose();
        Complaints.None(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    [Fact]
    public void LeadsFromTheAccountToTheFirstTownAndTheChat()
    {
        using var client = new WireClient(server, server.Data);
        client.Send(new LoginAuthReq { account = "ann" });
        var account = client.Expect<LoginAuthRes>();
        Assert.Equal(("ann", 0, server.Time.Second), (account.account, account.roles.Count, account.nowServerTime));
        client.Send(new CreateRoleReq { roleName = "Ann", typeId = 7 });
        long role = client.Expect<CreateRoleRes>().info.roleId;

        client.Send(new LoginReq { roleId = role });
        var info = client.Expect<LoginRes>().info;
        Assert.Equal(("Ann", 7, 1), (info.roleName, info.typeId, info.lv));
        var town = client.Expect<SwitchMapRes>();
        Assert.Equal((Towns.First, role), (town.newMapId, town.selfObj.id));
        Assert.Equal(server.Content.Arrival(Towns.First), (town.selfObj.pos.x, town.selfObj.pos.y));
        Assert.NotEqual(default, server.Content.Arrival(Towns.First));
        var chat = client.Expect<ChatServerInfo>();

        using var talker = new WireClient(server, server.Chat);
        talker.Send(new ChatLoginReq { roleId = role, key = chat.key, token = "guessed" });
        talker.Expect<ChatLoginRes>(Status.SECURITY_ERROR);
        talker.Send(new ChatLoginReq { roleId = role, key = chat.key, token = chat.token });
        talker.Expect<ChatLoginRes>();
    }

    [Theory]
    [InlineData("Bob", 4, Status.ROLE_NAME_HAS_EXIST)]
    [InlineData("  ", 4, Status.ILLEGALITY_NAME)]
    [InlineData("theAdmin", 4, Status.ILLEGALITY_NAME)]
    [InlineData("seventeen letters", 4, Status.ILLEGALITY_NAME)]
    [InlineData("Ann", 5, Status.TYPE_ID_ERROR)]
    public void RefusesRoles(string name, int career, int state)
    {
        server.World.Roles.Add(new Role { Name = "Bob" });
        using var client = new WireClient(server, server.Data);
        client.Send(new LoginAuthReq { account = "ann" });
        client.Send(new CreateRoleReq { roleName = name, typeId = career });
        client.Expect<CreateRoleRes>(state);
        Assert.Single(server.World.Roles);
    }

    [Fact]
    public void RefusesFrozenRolesAndThoseOfOthers()
    {
        server.World.Roles.Add(new Role { Id = 1, Account = "ann", FrozenUntil = server.Time.Second + 60 });
        server.World.Roles.Add(new Role { Id = 2, Account = "bob" });
        using var client = new WireClient(server, server.Data);
        client.Send(new LoginAuthReq { account = "ann" });
        client.Send(new LoginReq { roleId = 1 });
        Assert.Equal(server.Time.Second + 60, client.Expect<LoginRes>(Status.FREEZE).data.endTime);
        client.Send(new LoginReq { roleId = 2 });
        client.Expect<LoginRes>(Status.ROLE_NOT_FOUND);
    }

    [Fact]
    public void MovesTheLoginQueueUp()
    {
        server.Feature<LoginQueue>().Open(places: 2, perMinute: 6);
        using var client = new WireClient(server, server.Data);
        using var impatient = new WireClient(server, server.Data);
        client.Send(new LoginAuthReq { account = "ann" });
        impatient.Send(new LoginAuthReq { account = "bob" });
        Assert.Equal(2, client.Expect<QueueLoginNty>().sequent);
        impatient.Expect<QueueLoginNty>();
        impatient.Send(new CancelLoginReq());
        impatient.Expect<CancelLoginRes>();

        server.Step(10);
        Assert.Equal(1, client.Expect<QueueLoginNty>().sequent);
        server.Step(10);
        client.Expect<LoginAuthRes>();
        Assert.Empty(impatient.ReadAll());
    }

    [Fact]
    public void EndsTheGameOfAnAccountThatLogsInElsewhere()
    {
        using var first = WireClient.InGame(server, "ann");
        using var second = WireClient.InGame(server, "ann");
        Assert.Equal(AbnormalDisconnectNty.AbnormalType.AnotherDeviceLogin, first.Expect<AbnormalDisconnectNty>().abnormalType);
        first.Write(WireClient.Sent(new AbnormalDisconnectAck()).Bytes);
        first.WaitForEnd();
        Assert.Single(server.Players);
    }

    [Fact]
    public void BeginsEachDayOnceForARole()
    {
        using var night = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 31, 23, 59, 0, DateTimeKind.Utc) });
        night.Start();
        var days = new List<string>();
        night.Answers.NewDay += (_, change) =>
            days.Add($"{night.Time.Now:M-d}{(change.IsNewWeek ? " week" : "")}{(change.IsNewMonth ? " month" : "")}");
        using var first = WireClient.InGame(night, "ann");
        using var again = WireClient.InGame(night, "ann");
        night.Step(80);
        Assert.Equal(["5-31 week month", "6-1 month"], days);

        days.Clear();
        night.Skip(TimeSpan.FromDays(2));
        Assert.Equal(["6-2", "6-3 week"], days);
        var clock = again.ReadAll().Last(static frame => frame.OpCode == ClientCheckTimeRes.OP);
        Assert.Equal(night.Time.Second, ((ClientCheckTimeRes)clock.Decode(typeof(ClientCheckTimeRes))).serverTime);
        Assert.Single(night.Players);

        again.Leave();
        night.Step(400);
        night.Skip(TimeSpan.FromDays(28));
        days.Clear();
        using var july = WireClient.InGame(night, "ann");
        Assert.Equal(["7-1 week month"], days);
    }

    [Fact]
    public void RefusesWhatIsUnfinished()
    {
        using var client = WireClient.InGame(server, "ann");
        client.Send(new RoleMoveReq { toPos = new Pos { x = float.NaN } });
        client.Expect<RoleMoveRes>(Status.MAP_POINT_NOT_WALKABLE);
        Assert.True(float.IsFinite(server.Players[0].Role.X));
        using var astray = new WireClient(server, server.Login);
        astray.Send(new LoginAuthReq { account = "ann" });
        astray.Expect<LoginAuthRes>(Status.ILLEGAL_ACTION);
    }

    [Fact]
    public void ShowsThoseOnTheSameMapToEachOther()
    {
        using var ann = WireClient.InGame(server, "ann");
        using var bob = WireClient.InGame(server, "bob");
        Assert.Equal("bob", ann.Expect<MapObjEnterMapNty>().mapObjs.Single().name);
        bob.Send(new RoleMoveReq { toPos = new Pos { x = 150, y = -20 } });
        Assert.Equal(150, ann.Expect<MapObjectMoveNty>().toPos.x);
    }

    [Fact]
    public void LetsWhoPlaysAtHomeCrossOver()
    {
        using var home = WireClient.InGame(server, "ann");
        using var away = new WireClient(server, server.Cross);
        away.Send(new LoginAuthReq { account = "ann" });
        var account = away.Expect<LoginAuthRes>();
        Assert.True(account.isCross);
        away.Send(new LoginReq { roleId = account.roles[0].roleId, verifyNum = Rules.CrossLogin.VerifyNum });
        Assert.True(away.Expect<LoginRes>().isCross);

        using var stranger = new WireClient(server, server.Cross);
        stranger.Send(new LoginAuthReq { account = "bob" });
        stranger.Expect<LoginAuthRes>(Status.ROLE_NOT_FOUND);
    }
}
