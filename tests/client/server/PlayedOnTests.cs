using Package;

namespace Practice.Tests;

/// <summary>Somebody's client dies, and he signs in again before his role would have left.</summary>
public sealed class PlayedOnTests : ServerTest
{
    private const int Place = 10301;
    private const int Wave = 2;

    private readonly WireClient ann;
    private readonly WireClient bea;
    private readonly List<string> left = [];

    public PlayedOnTests() => (ann, bea) = (Come("ann", 30), Come("bea", 30));

    [Fact]
    public void ARoleKeepsItsTeamAndItsPlaceInTheFightOfSeveral()
    {
        ann.Send(new OrganizeTeamReq());
        ann.Expect<OrganizeTeamRes>();
        var fight = Begin("ann", "bea");
        var (player, body) = (Find("ann"), fight.Find(RoleOf("ann").Id));
        Server.Do(() => body.Attributes[GameData.AttrType.Hp] /= 2);
        ann.Leave();
        Server.Step(100);

        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal("ann", again.Expect<JoinTeamNty>().teamInfo.memberResume.Single().name);
        Assert.Equal(Place, again.Expect<RoleEnteredFieldNty>().dungeonId);
        Assert.Equal(body.Hp, again.Expect<SwitchMapRes>().selfObj.battleInfo.battleBaseAttr.Hp);
        again.Send(new MapLoadDoneReport());
        again.Expect<BattleTimeInfoNty>();
        again.Expect<BattleNty>(); // that it has begun
        var wave = again.Expect<BattleNty>().actions.Single(static action => action.actType == (int)BattleActionType.ENUM.NewBatchNty);
        Assert.Equal(Wave, Records.RecordCodec.Decode<BattleAction_NewBatchNty>(wave.argBuf.AsMemory(4)).batch);
        Assert.Equal((player, fight, body), (Find("ann"), FightOf("ann"), fight.Find(RoleOf("ann").Id)));

        Server.Step(290); // the time of the first client's link is over
        Assert.Same(fight, FightOf("ann"));
        Assert.Empty(left);
    }

    /// <summary>Nobody knows where the others were.</summary>
    [Fact]
    public void AFightThatTheClientMovedDiesWithIt()
    {
        Begin("ann");
        ann.Dispose();
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal((null, false, "ann"), (FightOf("ann"), RoleOf("ann").IsAway, Assert.Single(left)));
        Assert.Contains(RoleOf("ann").Id, bea.Expect<MapObjEnterMapNty>().mapObjs.Select(static one => one.id));
    }

    [Fact]
    public void TheFirstClientHasNoSayAnyMore()
    {
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal(AbnormalDisconnectNty.AbnormalType.AnotherDeviceLogin, ann.Expect<AbnormalDisconnectNty>().abnormalType);
        ann.Send(new RoleMoveReq { toPos = new Pos { x = 150, y = -20 } });
        Server.Step(5);
        ann.WaitForEnd();
        Assert.NotEqual(150, RoleOf("ann").X);
        again.Send(new RoleMoveReq { toPos = new Pos { x = 150, y = -20 } });
        again.Expect<RoleMoveRes>();
        Assert.Equal(150, RoleOf("ann").X);
    }

    private Fight Begin(params string[] accounts)
    {
        Fight fight = null;
        Server.Do(() => fight = Server.Feature<Fights>().Begin(
            new FightPlan(Place) { FirstWave = Wave, Ended = static (_, _) => { }, Left = (_, player) => left.Add(player.Role.Name) }, [.. accounts.Select(Find)]));
        foreach (var client in accounts.Select(account => account == "ann" ? ann : bea))
        {
            client.Expect<SwitchMapRes>();
            client.Send(new MapLoadDoneReport());
            client.Expect<BattleLoadInfo>();
        }
        Server.Step(5);
        return fight;
    }
}
