/*
 * Plays matches of the guild war on a stepped practice server, for the most part with two clients,
 * ann and ben, one in each guild of the first pair. Begin skips to the evening of the match,
 * enrols both and brings them into the waiting room; from there GoDown takes a client into mine 1,
 * and Fall has ann strike ben down and returns how long he must wait. Settings are changed with
 * Set before the time skip, so that they hold when the match is made. Answers and notices are read
 * from the clients, while guilds, roles and the match itself are looked up in the server.
 */
using Game;
using GameData;
using Package;

namespace Practice.Tests;

/// <summary>A match of two guilds in the city of mines.</summary>
public sealed class GuildMineTests() : ServerTest(people: 60)
{
    /// <summary>
    /// Asks anew at each use and gives null once the match is over, so a test that looks at a match
    /// after its end has to keep the object beforehand.
    /// </summary>
    private GuildWarMatch Match => Server.Feature<GuildWar>().MatchOf(Server.Feature<Guilds>().All[0]);

    /// <summary>
    /// With both settings at zero no practice people join in, so ann is alone at the mine at first
    /// and the counts of one against one hold later.
    /// </summary>
    [Fact]
    public void WhoIsAloneAtAMineTakesItAndEachFallCostsALongerWait()
    {
        Set("People", 0);
        Set("FewestPeople", 0);
        var (ann, ben) = Begin();
        ann.Send(new EnterGuildBattleReq { battleNo = 6 });
        ann.Expect<EnterGuildBattleRes>(Status.GUILD_WAR_DUNGEON_NOT_EXIST);
        GoDown(ann);
        Server.Step(8);
        Assert.Equal(Server.Feature<Guilds>().Of(Find("ann").Role).Id, Brief(ann).ownerGuildId);

        GoDown(ben);
        Assert.Same(FightOf("ann"), FightOf("ben"));
        // The pattern "is var" matches whatever comes and only names the answer, so that two of
        // its fields can be compared at once; the default is not reached.
        Assert.Equal((1, 1), Brief(ben) is var brief ? (brief.myMemberCount, brief.faceMemberCount) : default);
        Assert.Equal(15, Fall(ann, ben));
        ben.Send(new EnterGuildBattleReq { battleNo = 1 });
        ben.Expect<EnterGuildBattleRes>(Status.GUILD_WAR_ROLE_DEAD);
        // Getting up at once costs 20 diamonds: 19 are refused and exactly 20 are enough.
        Find("ben").Role.Purse[Currency.Diamond] = 19;
        ben.Send(new ReliveInGuildWarReq());
        ben.Expect<ReliveInGuildWarRes>(Status.DIAMOND_NOT_ENOUGH);
        Find("ben").Role.Purse[Currency.Diamond] = 20;
        ben.Send(new ReliveInGuildWarReq());
        ben.Expect<ReliveInGuildWarRes>();
        GoDown(ben);
        Assert.Equal(20, Fall(ann, ben));
        // The second wait was 20, so after 20 steps ben is up without paying and can go down
        // again.
        Server.Step(20);
        ben.Expect<GuildWarSceneRoleInfoNty>();
        GoDown(ben);

        ann.Send(new GetMemberInGuildWarReq { resourceId = -1 });
        var first = Assert.Single(ann.Expect<GetMemberInGuildWarRes>().myMembersInfo);
        Assert.Equal((1, true), (first.status, first.resValue > 30)); // two falls, and what the mine has given

        // Ben is down once more when the match ends. He gets the full price first, so that the
        // refusal can only come from the match being over.
        Fall(ann, ben);
        Server.Do(Match.End);
        Find("ben").Role.Purse[Currency.Diamond] = 20;
        ben.Send(new ReliveInGuildWarReq());
        ben.Expect<ReliveInGuildWarRes>(Status.GUILD_WAR_NOT_IN_BATTLE);
    }

    /// <summary>
    /// The limit is lowered to 40, so that ann reaches it within 40 steps by holding one mine while
    /// ben stays in the waiting room.
    /// </summary>
    [Fact]
    public void WithEnoughGoodsAGuildHasWonAndEverybodyGoesHome()
    {
        Set("ResourcesLimit", 40);
        Set("People", 0);
        Set("FewestPeople", 0);
        var (ann, ben) = Begin();
        var home = Find("ben").Role;
        GoDown(ann);
        Server.Step(40);
        var result = ann.Expect<GuildMatchResultNty>();
        Assert.Equal(Server.Feature<Guilds>().Of(Find("ann").Role).Id, result.winnerId);
        Assert.Null(Match);
        Assert.Equal(result.winnerId, Server.World.Own<GuildWarBook>().ThisWeek.first8Infos[0].winnerId); // a server that stops now doesn't let them fight again
        ann.Send(new LeaveGuildBattleReq());
        ann.Expect<LeaveGuildBattleRes>();
        ben.Send(new LeaveWaitingRoomReq());
        ben.Expect<LeaveWaitingRoomRes>();
        Assert.All([Find("ann").Role.Place, Find("ben").Role.Place], static place => Assert.Equal(new Place(Towns.First, 0), place));
        // The city of the match can't be entered like a town, not even by someone who has just
        // been there.
        ann.Send(new EnterMainCityReq { cityId = GuildWarMatch.City });
        ann.Expect<EnterMainCityRes>(Status.MAIN_CITY_NOT_OPEN);
    }

    /// <summary>Practice people fight on both sides, also where nobody plays, and live in their towns again when it is over.</summary>
    [Fact]
    public void WithoutPlayersTheGuildsFightAllTheSame()
    {
        // The towns are noted before anybody is moved, to compare with when the match is over.
        var homes = Server.World.Roles.ToDictionary(static role => role, static role => role.Map);
        // The part after the point is 0.376 × 24 = 9.024 hours, so the skip is 3 days, 9 hours and
        // a good minute from Wednesday noon.
        Server.Skip(TimeSpan.FromDays(3.376)); // Saturday, 21:01
        Assert.Contains(Server.World.Roles, static role => role.Map == GuildWarMatch.City);
        // Kept here because Match gives null after the end, while the object still knows kills and
        // resources.
        var match = Match;
        Server.Skip(TimeSpan.FromMinutes(15));
        Assert.True(match.IsOver);
        Assert.Contains(homes.Keys, role => match.Find(role) is { Kills: > 0, Resources: > 0 });
        Assert.All(homes, static home => Assert.Equal(home.Value, home.Key.Map));
    }

    /// <summary>Who comes in the middle of their quarter of an hour still finds something to decide.</summary>
    [Fact]
    public void GuildsThatAreAlikeFightForMostOfTheirTime()
    {
        Server.Skip(TimeSpan.FromDays(3.376)); // Saturday, 21:01
        // The matches are collected while they run; asked for after an early end, MatchOf would
        // have nothing to give and IsOver could not be read.
        var matches = Server.Feature<Guilds>().All.Select(Server.Feature<GuildWar>().MatchOf).ToList();
        Server.Skip(TimeSpan.FromMinutes(7));
        Assert.All(matches, static match => Assert.False(match.IsOver));
    }

    /// <summary>Nobody's guild does worse for his playing elsewhere.</summary>
    [Fact]
    public void PracticePeopleStandInForPlayersUntilTheyCome()
    {
        // Three people a side is what ExpectThree counts on, whether they are practice people or
        // players.
        Set("People", 3);
        Server.Skip(TimeSpan.FromDays(3.3)); // Saturday, 19:12
        var ann = Come("ann", 30);
        var guild = Server.Feature<Guilds>().All.First(guild => guild.Id == Server.World.Own<GuildWarBook>().ThisWeek.first8Infos[0].guildsInfo[0].guildId);
        // Ann is enrolled at 19:12, before the match; two hours later, at 21:12, it is running
        // without her.
        Server.Do(() => Server.Feature<Guilds>().Enrol(guild, RoleOf("ann")));
        Server.Skip(TimeSpan.FromHours(2));
        var match = Server.Feature<GuildWar>().MatchOf(guild);
        ExpectThree();
        ann.Send(new EnterWaitingRoomReq());
        ann.Expect<EnterWaitingRoomRes>();
        ExpectThree();
        ann.Send(new LeaveWaitingRoomReq());
        ann.Expect<LeaveWaitingRoomRes>();
        ExpectThree();

        // Counts members by the map their role is on. When ann comes in, a practice member has to
        // go out for the number to stay at three, and one has to return when she leaves.
        void ExpectThree() => Assert.All([match.Left, match.Right], side => Assert.Equal(3, side.Members.Count(member => Server.World.Find(member.Role).Map == GuildWarMatch.City)));
    }

    /// <summary>Who was in the city when the server went is in his town when it comes back.</summary>
    [Fact]
    public void NobodyIsLeftInTheCityOfAMatchThatWentWithTheServer()
    {
        string folder = Directory.CreateTempSubdirectory("mines").FullName;
        var options = new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), People = 60, WorldFile = Path.Combine(folder, "world.json") };
        Dictionary<long, int> homes;
        // The first server is disposed of in the middle of the match, before the second one takes
        // up the same world file.
        using (var first = new PracticeServer(options))
        {
            first.Start();
            homes = first.World.Roles.ToDictionary(static role => role.Id, static role => role.Map);
            first.Skip(TimeSpan.FromDays(3.376));
            Assert.Contains(first.World.Roles, static role => role.Map == GuildWarMatch.City);
        }
        options.SteppedFrom = new DateTime(2030, 5, 4, 22, 0, 0, DateTimeKind.Utc);
        using var second = new PracticeServer(options);
        // Checked before Start, so people have to be back home as soon as the world is loaded, not
        // only when the server runs.
        Assert.All(second.World.Roles, role => Assert.Equal(homes[role.Id], role.Map));
        second.Start();
        second.Skip(TimeSpan.FromMinutes(1));
        // The match that was broken off is decided within a minute of running: a winner of 0 would
        // mean that a pair is still open.
        Assert.All(second.World.Own<GuildWarBook>().ThisWeek.first8Infos, static pair => Assert.NotEqual(0, pair.winnerId));
    }

    /// <summary>
    /// A fallen player stays down as long as he lies in the mine: neither 20 diamonds nor 20
    /// seconds, more than the 15 of a first fall, get him up. One second after leaving he is.
    /// </summary>
    [Fact]
    public void NobodyGetsUpBeforeHeIsBackInTheCity()
    {
        var (ann, ben) = Begin();
        GoDown(ann);
        GoDown(ben);
        var fight = FightOf("ben");
        var fallen = fight.Find(Find("ben").Role.Id);
        // A blow as large as his full health kills whatever health he has left.
        Server.Do(() => fight.Hurt(fight.Find(Find("ann").Role.Id), fallen, fallen.HpLimit));
        Find("ben").Role.Purse[Currency.Diamond] = 20;
        ben.Send(new ReliveInGuildWarReq());
        ben.Expect<ReliveInGuildWarRes>(Status.GUILD_WAR_RELIVE_HAS_DUE);
        Server.Skip(TimeSpan.FromSeconds(20));
        Assert.False(Match.Find(Find("ben").Role).IsUp);
        ben.Send(new LeaveGuildBattleReq());
        ben.Expect<LeaveGuildBattleRes>();
        Server.Skip(TimeSpan.FromSeconds(1));
        Assert.True(Match.Find(Find("ben").Role).IsUp);
    }

    /// <summary>
    /// Covers a practice member who is dead inside a mine at the very end, when nobody sends the
    /// request to leave for him.
    /// </summary>
    [Fact]
    public void WhoLiesInAMineWhenTheMatchEndsGoesHome()
    {
        var (ann, _) = Begin();
        var match = Match;
        GoDown(ann);
        var foe = Server.World.Roles.First(role => !role.IsPlayed && match.Find(role)?.Guild == match.Right);
        // Death and end happen in one piece of work, so that no step of the server comes between
        // them and takes the body out of the mine first.
        Server.Do(() =>
        {
            var fight = FightOf("ann");
            // The foe may be elsewhere at this moment; then he is brought into ann's fight, and
            // his entry in the match is set to the same mine.
            var body = fight.Find(foe.Id) ?? fight.Bring(foe);
            match.Find(foe).Mine = 1;
            fight.Hurt(fight.Find(Find("ann").Role.Id), body, body.HpLimit);
            match.End();
        });
        Server.Skip(TimeSpan.FromSeconds(5));
        Assert.NotEqual(GuildWarMatch.City, foe.Map);
    }

    /// <summary>
    /// Settings are kept as text, so the number is written as a string. The key has to exist, as a
    /// missing row is not handled here.
    /// </summary>
    private void Set(string key, int value) => Server.Content.Row<JunTuanZhanXinXi>(key).value = $"{value}";

    /// <summary>Saturday evening: two who play are in the city, each for another guild.</summary>
    private (WireClient Ann, WireClient Ben) Begin()
    {
        // The skip comes first, because the pairs of this week are read below and the match has to
        // be running.
        Server.Skip(TimeSpan.FromDays(3.376));
        var (ann, ben) = (Come("ann", 30), Come("ben", 30));
        var pair = Server.World.Own<GuildWarBook>().ThisWeek.first8Infos[0].guildsInfo;
        // Index pairs each name with its place, so ann goes to the first guild of the pair and ben
        // to the second.
        foreach (var (index, account) in new[] { "ann", "ben" }.Index())
        {
            var guild = Server.Feature<Guilds>().All.First(guild => guild.Id == pair[index].guildId);
            Server.Feature<Guilds>().Enrol(guild, Find(account).Role);
            // They are enrolled when the match has already begun; a joining time of 0 lets them
            // count as members from earlier.
            guild.Find(Find(account).Role.Id).Joined = 0; // before the match
        }
        foreach (var client in new[] { ann, ben })
        {
            client.Send(new EnterWaitingRoomReq());
            client.Expect<EnterWaitingRoomRes>();
        }
        return (ann, ben);
    }

    /// <summary>
    /// Takes a client from the city into mine 1 and reports the map as loaded. What has arrived by
    /// then is thrown away, so that a later Expect finds only what happens afterwards.
    /// </summary>
    private void GoDown(WireClient client)
    {
        client.Send(new EnterGuildBattleReq { battleNo = 1 });
        client.Expect<EnterGuildBattleRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(1);
        client.ReadAll();
    }

    /// <summary>
    /// A step has to pass for a new brief to be sent. Entry 1 is the mine that GoDown enters.
    /// </summary>
    private GuildWarResBriefNty.GuildWarResBrief Brief(WireClient client)
    {
        Server.Step(1);
        return client.Expect<GuildWarResBriefNty>().guildWarResBrief[1];
    }

    /// <returns>seconds until the fallen gets up</returns>
    private int Fall(WireClient striker, WireClient fallen)
    {
        // The body is ben's and the blows are ann's whatever is passed in, so callers hand over
        // ann and ben in this order.
        var foe = FightOf("ben").Find(Find("ben").Role.Id);
        // With one point of health left the first blow that lands is deadly; the loop goes on for
        // those that don't.
        Server.Do(() => foe.Attributes[GameData.AttrType.Hp] = 1);
        while (!foe.IsDead)
        {
            Server.Step(2);
            Strike(striker, "ann", foe);
        }
        Assert.Equal("ann", fallen.Expect<GuildBattleWarResultNty>().killerName);
        fallen.Send(new LeaveGuildBattleReq());
        // The notice names the moment of getting up, not a span, so the server's present second is
        // taken off: 15 remain after the first fall, 20 after the second.
        int time = fallen.Expect<GuildWarSceneRoleInfoNty>().reliveCD - Server.Time.Second;
        fallen.Expect<LeaveGuildBattleRes>();
        return time;
    }
}
