using Package;

namespace Practice.Tests;

/// <summary>What players find who start the game in the evening, or after days: the server was off meanwhile.</summary>
public sealed class RestartTests : IDisposable
{
    private const int Flea = 3;

    private static readonly DateTime Wednesday = new(2030, 5, 1, 0, 0, 0, DateTimeKind.Utc);

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private WireClient client;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void PracticePeopleMakeUpForTheNoonAndTheEveningOnce()
    {
        long id = 0;
        Play(19.5, (server, ann) =>
        {
            var guild = server.Feature<Guilds>().All[^1];
            (id, guild.Level, guild.Fund) = (guild.Id, 1, 0);
            server.World.Own<GuildCares>().Gifts = 0; // as if nobody had ever given
            server.Feature<Guilds>().Enrol(guild, ann);
        });
        long fund = 0;
        Play(24 + 19.5, (server, _) =>
        {
            var guild = server.Feature<Guilds>().All.Single(guild => guild.Id == id);
            Assert.True(guild.Own<CalledBoss>().IsThere);
            fund = guild.Fund;
            guild.Own<CalledBoss>().Fall(0);
        });
        Play(24 + 20, (server, _) =>
        {
            var guild = server.Feature<Guilds>().All.Single(guild => guild.Id == id);
            Assert.Equal((false, fund, 1), (guild.Own<CalledBoss>().IsThere, guild.Fund, guild.Own<CalledBoss>().Calls));
        });
        Play(20 * 24, (server, _) => Assert.True(server.Feature<Guilds>().All.Single(guild => guild.Id == id).Level > 1));
    }

    [Fact]
    public void NobodyPassesAfterTheEndOfAContestOrOfAWeek()
    {
        const string Week = "score1";
        int place = 0;
        Play(19.5, (server, ann) =>
        {
            ann.Level = 20;
            ann.Own<Scores>().Boards[Week] = new Score { Season = DayChange.Week(server.Time.Day), Points = 10_000 };
            place = AskForPlace();
        });
        Play(21 * 24, (server, ann) =>
        {
            Assert.Equal(place, AskForPlace());
            Assert.Contains(ann.Own<LetterBox>().Letters, static letter => letter.Things.Exists(static thing => thing.Item == 20003));
        });
    }

    [Fact]
    public void WhoSetsHisClockBackIsPaidOnceForAWeek()
    {
        Play(19.5, Earn);
        int paid = 0;
        Play(7 * 24, (_, ann) => paid = Paid(ann));
        Play(19.5, static (_, _) => { });
        Play(7 * 24, (_, ann) => Assert.Equal((3, 3), (paid, Paid(ann))));
    }

    /// <summary>The clock has once shown a day in half a year.</summary>
    [Fact]
    public void ADayThatWasSeenTooEarlyHoldsNothingUp()
    {
        Play(19.5, static (_, _) => { });
        Play(182 * 24, (_, ann) =>
        {
            ann.Level = 20;
            LookAtGoods();
        });
        Play(20, (server, ann) =>
        {
            Earn(server, ann);
            LookAtGoods();
            Assert.Empty(server.World.Own<ContestResults>().ByType);
            Assert.Equal(server.Time.Day, server.Time.DayOf(ann.Own<Stalls>().Shops[Flea].DrawnAt));
        });
        Play(7 * 24, static (server, ann) =>
        {
            Assert.Equal(3, Paid(ann));
            Assert.Equal(DayChange.Week(server.Time.Day), server.World.Own<GuildWarBook>().Week);
        });

        void LookAtGoods()
        {
            client.Send(new OpenShopReq { shopId = Flea });
            client.Expect<OpenShopRes>();
        }
    }

    [Fact]
    public void WaitsThatBeganUnderAClockThatWasAheadAreOverTheNextDay()
    {
        const int Draw = 5, Box = 1, Errand = 1;
        Play(19.5, static (_, _) => { });
        Play(182 * 24, static (server, ann) =>
        {
            int soon = server.Time.Second + 60;
            ann.Own<DrawBook>().FreeAt[Draw] = ann.Own<RankBook>().ResearchEnd = ann.Own<BountyLog>().FreeAt = ann.Own<CartBook>().LastRobbery = soon;
            ann.Own<BountyLog>().Boxes.Add(new WonBox(1, Box, soon));
            ann.Own<Errands>().All.Add(new Errand { Task = Errand, Until = soon });
            (ann.Own<OwnedPets>().PointsSince, ann.Own<OwnedPets>().SkillPoints) = (soon, 0);
            (ann.Own<SpireOre>().Floor, ann.Own<SpireOre>().Since) = (1, soon);
            ann.Own<OwnFunds>().BoughtOn = server.Time.Day;
        });
        Play(20, static (_, _) => { });
        Play(44, static (server, ann) =>
        {
            int now = server.Time.Second;
            int[] ends = [ann.Own<DrawBook>().FreeAt[Draw], ann.Own<RankBook>().ResearchEnd, ann.Own<BountyLog>().FreeAt, ann.Own<CartBook>().LastRobbery, ann.Own<BountyLog>().Boxes[0].ReadyAt, ann.Own<Errands>().All[0].Until];
            Assert.All(ends, end => Assert.InRange(end, 0, now));
            Assert.True(ann.Own<OwnedPets>().SkillPoints > 0);
            Assert.Equal((0, server.Time.Day - 1), (ann.Own<SpireOre>().Floor, ann.Own<OwnFunds>().BoughtOn));
        });
    }

    [Fact]
    public void AFeastIsPaidAfterTheNext()
    {
        Play(19.5, static (server, ann) => server.Playing(ann.Id)!.Did(DeedKind.Recharged, amount: 5000)); // the feast of May
        Play(200 * 24, Check); // behind that of October
        Play(201 * 24, Check);

        static void Check(PracticeServer server, Role ann) => Assert.Single(ann.Own<LetterBox>().Letters, static letter => letter.Title == "长街夜市");
    }

    [Fact]
    public void AWorldBossKeepsItsWoundsAndPaysForThemAfterItsDay()
    {
        const int Bell = 121001;
        Play(19.5, static (server, ann) => server.World.Own<WorldBossStates>().Bosses[Bell].Ranking.Add(new WorldBossShare(ann.Id, 1000)));
        Play(20, static (server, ann) =>
        {
            Assert.Single(server.World.Own<WorldBossStates>().Bosses[Bell].Ranking);
            Assert.Equal(0, Paid(ann));
        });
        Play(24 + 19.5, static (_, ann) => Assert.Equal(1, Paid(ann)));
        Play(24 + 20, static (_, ann) => Assert.Equal(1, Paid(ann)));

        static int Paid(Role ann) => ann.Own<LetterBox>().Letters.Count(static letter => letter.Title == "大肚钟：谁出了力");
    }

    private static void Earn(PracticeServer server, Role ann)
    {
        ann.Level = 20;
        server.Playing(ann.Id)!.Did(DeedKind.LevelReached); // lets her into the arena
        server.Playing(ann.Id)!.Did(DeedKind.SystemUsed, Game.SystemID.PVP);
        ann.Own<Scores>().Boards.Values.ToList().ForEach(static score => score.Points = 10_000);
    }

    /// <summary>Prizes of a week: for duels, for all together and as champion.</summary>
    private static int Paid(Role ann) => ann.Own<LetterBox>().Letters.Count(static letter => letter.Title is "头一瓢" or "总榜的奖赏" or "比武的奖赏");

    private int AskForPlace()
    {
        client.ReadAll();
        client.Send(new GetOpenServerActInfoReq { activityType = OpenServerType.acType.Level });
        return client.Expect<GetOpenServerActInfoRes>().myRankNum;
    }

    /// <param name="hour">since the midnight before the world began</param>
    private void Play(double hour, Action<PracticeServer, Role> then)
    {
        using var server = new PracticeServer(new ServerOptions { SteppedFrom = Wednesday.AddHours(hour), WorldFile = Path.Combine(folder, "world.json"), People = 60 });
        server.Start();
        server.Step();
        using (client = WireClient.InGame(server, "ann"))
        {
            then(server, server.Players[0].Role);
        }
        Complaints.None(server.Log.Failures);
    }
}
