using GameData;
using Package;

namespace Practice.Tests;

/// <summary>What a mode can ask of its fights.</summary>
public sealed class FightPlanTests : ServerTest
{
    private const int Waves = 11701;
    private const int Empty = 1;
    private const int Rising = 2;
    private const int Ally = 38031;

    private readonly WireClient client;
    private readonly List<string> heard = [];
    private int reports;

    public FightPlanTests()
        : base(people: 5)
    {
        Server.Content.Fill([
            .. Server.Content.All<FuBenJiChuPeiZhi>(),
            new FuBenJiChuPeiZhi { id = Empty, scene = 10198, pointId = 1, failJudge = 1 },
            new FuBenJiChuPeiZhi { id = Rising, scene = 10198, pointId = 1, revive = 1, reviveTime = 6000 },
        ]);
        client = Come("ann");
    }

    private Player Ann => Server.Players[0];

    /// <summary>A slow server hears both words at once.</summary>
    [Fact]
    public void WhoAsksTwicePaysForOneFight()
    {
        client.Write([.. WireClient.Sent(new ChallengeSecretAreaReq(), 0).Bytes, .. WireClient.Sent(new ChallengeSecretAreaReq(), 0).Bytes]);
        client.Expect<ChallengeSecretAreaRes>();
        client.Expect<ChallengeSecretAreaRes>(Game.Status.LESS_CHALLENGE_TIMES);
        Assert.Equal(1, Daily.Of(Ann, "survival").Used);
        Server.Step();
        Assert.NotNull(Server.Feature<Fights>().Of(Ann));
    }

    [Fact]
    public void GoesOnWhereItStoppedAndSparesFriends()
    {
        var fight = Begin(new FightPlan(Waves)
        {
            FirstWave = 19,
            Comes = static (_, fighter) => fighter.Attributes[GameData.AttrType.Hp] /= 2,
            WaveBeaten = static (_, wave) => wave != 19,
            Ended = (_, isWon) => heard.Add($"won {isWon}"),
        });
        var ann = fight.Find(Ann.Role.Id);
        Assert.Equal((19, ann.HpLimit / 2), (fight.Wave, ann.Hp));
        var friend = fight.Summon(Ally, 1, Fight.PlayerCamp, (0, 0));
        Server.Do(fight.GoOn);
        Assert.Equal(19, fight.Wave);

        Beat(fight);
        Server.Step(2);
        client.ReadAll();
        Server.Step(2);
        Assert.Equal(19, fight.Wave);
        Server.Do(fight.GoOn);
        Server.Do(fight.GoOn);
        Assert.Equal(20, fight.Wave);
        Beat(fight);
        Assert.Equal("won True", Assert.Single(heard));
        Assert.False(friend.IsDead);
    }

    [Fact]
    public void WhoHasAWayStandsWhileAFoeIsNear()
    {
        Fighter cart = null;
        var fight = Begin(new FightPlan(Empty)
        {
            IsOpen = true,
            Arrived = (_, who) => heard.Add($"arrived {who == cart}"),
            Ended = static (_, _) => { },
        });
        Server.Do(() =>
        {
            cart = fight.Summon(Ally, 1, Fight.PlayerCamp, (0, -5000));
            cart.Way.Enqueue((0, -4000));
            cart.Way.Enqueue((500, -4000));
        });
        var foe = fight.Summon(31001, 1, Fight.MonsterCamp, (0, -4500));
        Server.Step(5);
        Assert.Equal(-5000, cart.Y);
        Server.Do(() => foe.Attributes[GameData.AttrType.Hp] = 0);
        Server.Step(8);
        Assert.Equal((500f, -4000f, "arrived True"), (cart.X, cart.Y, Assert.Single(heard)));
    }

    [Fact]
    public void PracticePeopleStandOppositeWithTheirPets()
    {
        var person = Server.World.Roles.Where(role => !role.IsPlayed).MaxBy(role => role.Level);
        var fight = Begin(
            new FightPlan(Empty) { Camp = role => role == person ? 2 : Fight.PlayerCamp, Ended = (_, isWon) => heard.Add($"won {isWon}") },
            person);
        var (ann, foe) = (fight.Find(Ann.Role.Id), fight.Find(person.Id));
        Assert.True(ann.DistanceTo(foe) > 1000);
        Assert.NotEmpty(foe.Info.battleInfo.ownedIds);
        Strike(fight, foe);
        Assert.Equal("won True", Assert.Single(heard));
    }

    /// <summary>The next client shows the whole time.</summary>
    [Fact]
    public void WhoseClientComesBackToTheFallenWaitsAsLongAsItSays()
    {
        var fight = Begin(new FightPlan(Rising) { IsOpen = true, Ended = static (_, _) => { } });
        var ann = fight.Find(Ann.Role.Id);
        Server.Do(() => fight.Hurt(ann, ann, ann.HpLimit));
        Server.Step(5);
        Come("ann");
        Server.Step(5);
        Assert.True(ann.IsDead);
        Server.Step(2);
        Assert.False(ann.IsDead);
    }

    /// <summary>Clients would make him anew, and nobody could strike him.</summary>
    [Fact]
    public void WhoIsTakenAwayDoesntGetUpAgain()
    {
        var people = Server.World.Roles.Where(static role => !role.IsPlayed).Take(2).ToArray();
        var fight = Begin(new FightPlan(Rising) { Camp = role => people.Contains(role) ? 2 : Fight.PlayerCamp, Ended = static (_, _) => { } }, people);
        var (stays, goes) = (fight.Find(people[0].Id), fight.Find(people[1].Id));
        Strike(fight, stays);
        Strike(fight, goes);
        Server.Do(() => fight.Dismiss(goes.Role));
        Server.Step(7);
        Assert.Equal((false, true), (stays.IsDead, goes.IsDead));
    }

    public static TheoryData<string, Action<FightPlanTests>> Exits => new()
    {
        { "another mode's exit", static test => test.client.Send(new LeaveWorldBossBattleReq()) },
        { "another fight", static test => test.Server.Do(() => test.Server.Feature<Fights>().Begin(new FightPlan(Empty) { Ended = static (_, _) => { } }, [test.Ann])) },
        { "out of the game", static test => test.Server.Do(() => test.Server.Dismiss(test.Ann, AbnormalDisconnectNty.AbnormalType.BackendMaintain)) },
    };

    [Theory]
    [MemberData(nameof(Exits))]
    public void AModeHearsOnceWhoLeaves(string way, Action<FightPlanTests> leave)
    {
        var role = Ann.Role;
        Begin(new FightPlan(Empty) { Ended = static (_, _) => { }, Left = (fight, player) => heard.Add($"{player.Role.Name} {fight.IsOver} {fight.Find(role.Id) != null}") });
        leave(this);
        Assert.True(heard is ["ann False True"], $"{way}: {string.Join(", ", heard)}");
    }

    private Fight Begin(FightPlan plan, params Role[] people)
    {
        Fight fight = null;
        Server.Do(() => fight = Server.Feature<Fights>().Begin(plan, [Ann], people));
        client.Expect<SwitchMapRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(1);
        return fight;
    }

    /// <summary>All who are there, and those who are still to come.</summary>
    private void Beat(Fight fight)
    {
        for (int wave = fight.Wave, moments = 0; moments < 12 && fight.Wave == wave && !fight.IsOver; moments++)
        {
            Server.Step(1);
            client.ReadAll();
            foreach (var monster in fight.Fighters.Where(fighter => fighter is { Monster: not null, Camp: Fight.MonsterCamp, IsDead: false }).ToList())
            {
                Strike(fight, monster);
            }
        }
    }

    private void Strike(Fight fight, Fighter target)
    {
        Server.Do(() => fight.Find(Ann.Role.Id).Attributes[GameData.AttrType.Atk] = 1000000);
        client.Send(new ClientDrvBattleEffectDmgReportReq { fromId = Ann.Role.Id, toId = target.Id, skillId = 4101, effectId = 4101 }, --reports);
        client.Expect<ClientDrvBattleEffectDmgReportRes>();
    }
}
