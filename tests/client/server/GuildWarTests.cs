using Game;
using Package;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Practice.Tests;

/// <summary>The week of the guilds' war: who is in it, who meets whom, and what the champions have of it.</summary>
public sealed class GuildWarTests : ServerTest
{
    private readonly WireClient ann;

    public GuildWarTests()
        : base(people: 60)
    {
        ann = Come("ann");
        (Ann.Level, Ann.Purse[Currency.Diamond]) = (30, 500);
        ann.Send(new SetUpGuildReq { name = "ours" });
        ann.Expect<SetUpGuildRes>();
    }

    private Role Ann => Server.Players[0].Role;

    private GWTS Step => Server.World.Own<GuildWarBook>().Step;

    private Guild Ours => Server.Feature<Guilds>().Of(Ann)!;

    [Fact]
    public void EachMatchHalvesTheBusiestEightUntilOneIsLeft()
    {
        Ann.Own<Activity>().Week = 100_000;
        ann.Send(new EligibilityGuildInfoReq());
        Assert.Equal((1, Ours.Id), ann.Expect<EligibilityGuildInfoRes>() is var list ? (list.ownerGuildInfo.rank, list.guildInfo[0].guildId) : default);
        Assert.Empty(Week(0).first8Infos);

        Server.Skip(TimeSpan.FromDays(3)); // Saturday noon
        Assert.Equal([1, 8, 4, 5, 2, 7, 3, 6], Week(0).first8Infos.SelectMany(static pair => pair.guildsInfo).Select(static guild => guild.rank));
        Assert.Equal(GWTS.ELIGIBILITY, Step);
        Assert.Null(Server.Feature<GuildWar>().MatchOf(Ours));
        Server.Skip(TimeSpan.FromHours(9.02));
        Assert.Equal(GWTS.HALF_MATCH1_BEG, Step);
        Assert.NotNull(Server.Feature<GuildWar>().MatchOf(Ours));
        Server.Skip(TimeSpan.FromHours(1));
        var week = Week(0);
        Assert.Equal(week.first8Infos.Select(static pair => pair.winnerId), week.second4Infos.SelectMany(static pair => pair.guildsInfo).Select(static guild => guild.guildId));
        Assert.Equal(week.second4Infos.Select(static pair => pair.winnerId), Assert.Single(week.third2Infos).guildsInfo.Select(static guild => guild.guildId));
        Assert.Equal(GWTS.HALF_MATCH2_END, Step);

        Server.Skip(TimeSpan.FromDays(1));
        var final = Assert.Single(Week(0).third2Infos);
        ann.Send(new GetGuildWarChampionReq());
        Assert.Equal((final.guildsInfo.Find(guild => guild.guildId == final.winnerId)!.name, 1), ann.Expect<GetGuildWarChampionRes>() is var champion ? (champion.guildName, champion.winnerTimes) : default);
        Assert.Equal([1, 2, 3, 3, 5, 5, 5, 5], Server.Feature<Guilds>().All.Select(static guild => guild.WarRank).Where(static rank => rank > 0).Order());
        var champions = Server.Feature<Guilds>().People(Server.Feature<Guilds>().All.First(static guild => guild.WarRank == 1)).Where(static role => !role.IsPlayed);
        Assert.All(champions, static role => Assert.Equal((32, "laurel"), (role.Own<OwnedTitles>().Worn, role.Own<OwnedFashions>().Worn[3])));
        Server.Skip(TimeSpan.FromDays(1));
        Assert.Equal(GWTS.NORMAL, Step);
        Assert.Equal(final.winnerId, Assert.Single(Week(1).third2Infos).winnerId);
        Assert.Empty(Week(0).first8Infos);
    }

    [Fact]
    public void ChampionsWearTheirPrizeForAWeekAndHaveAGiftADay()
    {
        Win();
        Assert.Equal(32, ann.Expect<TitleChangeNty>().infos[0].titleId);
        Assert.Equal(["victor4", "golden4", "laurel"], Enumerable.Range(0, 3).Select(_ => ann.Expect<SendGivingFashion>().fashionId));
        long before = Ann.Has(Currency.Diamond);
        ann.Send(new GetGuildWarChampionDailyPrizeReq());
        long given = ann.Expect<GetGuildWarChampionDailyPrizeRes>().itemInfo.Find(static item => item.cfgId == 3)!.count;
        Assert.Equal(before + given, Ann.Has(Currency.Diamond));
        Refused(ann, Status.GUILD_WAR_HAS_GOT_DAILY_PRIZE);
        using var ben = WireClient.InGame(Server, "ben");
        Refused(ben, Status.GUILD_WAR_NOT_CHAMPION_MEMBER);
        Server.Skip(TimeSpan.FromDays(1));
        Server.Feature<Guilds>().Enrol(Ours, Server.Players[1].Role);
        Refused(ben, Status.GUILD_WAR_DAILY_PRIZE_TIME_LIMIT);

        Server.Skip(TimeSpan.FromDays(5)); // Saturday: others may become champions now
        Refused(ann, Status.GUILD_WAR_NO_PRIZE_WEEK_DAY);
        Assert.Equal(32, Ann.Own<OwnedTitles>().Worn);
        ann.Send(new UpFashionReq { fashionId = "victor4" });
        ann.Expect<UpFashionRes>();
        Win();
        ann.Send(new GetGuildWarChampionReq());
        Assert.Equal(2, ann.Expect<GetGuildWarChampionRes>().winnerTimes);
        Assert.Equal((32, "victor4"), (Ann.Own<OwnedTitles>().Worn, Ann.Own<OwnedFashions>().Worn.GetValueOrDefault(1)));
        Server.Skip(TimeSpan.FromDays(7));
        Assert.Equal(0, Ann.Own<OwnedTitles>().Worn);
    }

    [Fact]
    public void WhoJoinsDuringTheFinalHasNoPartInIt()
    {
        using var ben = WireClient.InGame(Server, "ben");
        Win(() => Server.Feature<Guilds>().Enrol(Ours, RoleOf("ben")));
        Refused(ben, Status.GUILD_WAR_DAILY_PRIZE_TIME_LIMIT);
        Assert.Equal(0, RoleOf("ben").Own<OwnedTitles>().Worn);
        Assert.Equal([1, 0], new[] { "ann", "ben" }.Select(name => RoleOf(name).Own<LetterBox>().Letters.Count(static letter => letter.Title.Contains("军团争霸的奖励"))));
    }

    [Fact]
    public void DevelopersGoFromMatchToMatch()
    {
        foreach (var step in new[] { GWTS.HALF_MATCH1_BEG, GWTS.HALF_MATCH2_BEG, GWTS.FINAL_MATCH_BEG, GWTS.HALF_MATCH1_BEG })
        {
            ann.Send(new GMCommandReq { content = "#war" });
            ann.Expect<GMCommandRes>();
            Assert.Equal(step, Step);
            Assert.NotNull(Server.Feature<GuildWar>().MatchOf(Ours));
        }
        ann.Send(new DissolveGuildReq { guildId = Ours.Id });
        ann.ExpectFrame<DissolveGuildRes>(Status.GUILD_WAR_TIME);
        ann.Send(new EnterWaitingRoomReq());
        ann.Expect<EnterWaitingRoomRes>();
        Server.Skip(TimeSpan.FromMinutes(16));
        Assert.Equal(1, Ann.Own<DailyTaskLog>().Done[12050]); // a task of the day
    }

    [Theory]
    [InlineData(0, GWTS.HALF_MATCH1_BEG, 0)] // in the middle of a match, which begins again
    [InlineData(2, GWTS.NORMAL, 1)]
    [InlineData(23, GWTS.NORMAL, 1)]
    public void AServerThatWasOffTakesTheStepsThatItMissed(int days, GWTS step, int finals)
    {
        string file = Path.GetTempFileName();
        File.Delete(file);
        try
        {
            var saturday = new DateTime(2030, 5, 4, 21, 5, 0, DateTimeKind.Utc);
            using (var before = new PracticeServer(new ServerOptions { SteppedFrom = saturday, People = 60, WorldFile = file }))
            {
                before.Start();
                before.Step();
            }
            using var after = new PracticeServer(new ServerOptions { SteppedFrom = saturday.AddDays(days), People = 60, WorldFile = file });
            after.Start();
            after.Step();
            var book = after.World.Own<GuildWarBook>();
            Assert.Equal(step, book.Step);
            Assert.Equal(finals, book.LastWeek.third2Infos.Count(static pair => pair.winnerId != 0));
            Assert.Equal(days == 0, after.Feature<GuildWar>().MatchOf(after.Feature<Guilds>().All[0]) != null);
        }
        finally
        {
            File.Delete(file);
        }
    }

    /// <summary>Nobody comes to the final but they.</summary>
    private void Win(Action during = null)
    {
        while (Step != GWTS.FINAL_MATCH_BEF)
        {
            Server.Skip(TimeSpan.FromMinutes(5));
        }
        var final = Server.World.Own<GuildWarBook>().ThisWeek.third2Infos[0];
        final.guildsInfo.Clear();
        final.guildsInfo.Add(new GuildParticipantInfo { guildId = Ours.Id, name = Ours.Name, rank = 1 });
        Server.Skip(TimeSpan.FromMinutes(15));
        Server.Do(() => during?.Invoke());
        Server.Skip(TimeSpan.FromMinutes(15));
    }

    private static void Refused(WireClient client, int state)
    {
        client.Send(new GetGuildWarChampionDailyPrizeReq());
        client.ExpectFrame<GetGuildWarChampionDailyPrizeRes>(state);
    }

    private WeekVsInfosRes Week(int week)
    {
        ann.Send(new WeekVsInfosReq { week = week });
        return ann.Expect<WeekVsInfosRes>();
    }
}
