using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Practice;

/// <summary>
/// The guilds' war of the week. The eight that were busiest are in it, and three matches leave one. A server that was off takes
/// the steps that it has missed, one after the other.
/// </summary>
public sealed partial class GuildWar(PracticeServer server) : IFeature
{
    private const int Seeds = 8;

    /// <summary>Hours can change with the season of the shared server; seconds.</summary>
    private const int LongestWait = 86400;

    private readonly List<GuildWarMatch> running = [];
    private GuildWarSchedule schedule = null!;

    public void Register(Answers on)
    {
        schedule = new GuildWarSchedule(server);
        on.Entered += Tell;
        on.Request<GetCrossGuildWarInfoReq>((player, _) => Tell(player));
        on.Request<EligibilityGuildInfoReq, EligibilityGuildInfoRes>((player, _) => DescribeBusiest(player.Role));
        on.Request<WeekVsInfosReq, WeekVsInfosRes>((_, ask) => ask.week == 0 ? Book.ThisWeek : Book.LastWeek);
        RegisterPrizes(on);
        server.Time.After(TimeSpan.Zero, Resume);
    }

    /// <summary>Where a guild fights right now; null when it doesn't.</summary>
    public GuildWarMatch? MatchOf(Guild guild) => running.Find(match => !match.IsOver && (match.Left == guild || match.Right == guild));

    /// <summary>When it is fought today.</summary>
    internal IEnumerable<(TimeSpan Start, TimeSpan End)> HoursOfToday => schedule.HoursOf(server.Time.Day);

    /// <summary>Until the next match begins. Throws the `Refusal` if the war has no hours.</summary>
    internal TimeSpan UntilMatch
    {
        get
        {
            for (var (week, step) = Next(Book.Week, Book.Step); schedule.Begin(week, step) is { } begin; (week, step) = Next(week, step))
            {
                if (IsMatch(step))
                {
                    return TimeSpan.FromSeconds(begin - server.Time.Second);
                }
            }
            throw new Refusal(Status.GUILD_WAR_ROOM_NOT_EXIST);
        }
    }

    /// <summary>Puts a guild into the next match, in the place of another.</summary>
    internal void LetIn(Guild guild)
    {
        var pairs = PairsOf(Book.Step);
        if (pairs.FindLast(static pair => pair.guildsInfo.Count > 0)?.guildsInfo is { } place && !IsIn(pairs, guild))
        {
            place[^1] = Describe(guild, place[^1].rank);
        }
    }

    private GuildWarBook Book => server.World.Own<GuildWarBook>();

    private Guilds Guilds => server.Feature<Guilds>();

    /// <summary>Guilds in the order of their week.</summary>
    private IEnumerable<Guild> Busiest => Guilds.All.OrderByDescending(Guilds.ActivityOf).ThenByDescending(Guilds.PowerOf);

    private static bool IsMatch(GWTS step) => step is GWTS.HALF_MATCH1_BEG or GWTS.HALF_MATCH2_BEG or GWTS.FINAL_MATCH_BEG;

    private static (int Week, GWTS Step) Next(int week, GWTS step) => step == GWTS.FINAL_MATCH_END ? (week + 1, GWTS.NORMAL) : (week, step + 1);

    private int Now => DayChange.Week(server.Time.Day);

    /// <summary>The pairs that meet next, or do now.</summary>
    private List<GuildVsInfo> PairsOf(GWTS step) => step switch
    {
        < GWTS.HALF_MATCH1_END => Book.ThisWeek.first8Infos,
        < GWTS.HALF_MATCH2_END => Book.ThisWeek.second4Infos,
        _ => Book.ThisWeek.third2Infos,
    };

    private void Resume()
    {
        foreach (var member in Guilds.All.SelectMany(static guild => guild.Members))
        {
            member.Joined = Math.Min(member.Joined, server.Time.Second); // who came while the clock was ahead would miss half a year of wars
        }
        if (Book.Week == 0)
        {
            Book.Week = Now;
        }
        if (DayChange.IsStray(Book.Week, Now))
        {
            Take(GWTS.NORMAL);
        }
        if (IsMatch(Book.Step))
        {
            BeginMatches(); // what stood between them went with the server
        }
        GoOn();
    }

    private void GoOn()
    {
        while (NextStep <= server.Time.Second)
        {
            Take(Next(Book.Week, Book.Step).Step);
        }
        server.Time.After(TimeSpan.FromSeconds(Math.Min(LongestWait, (NextStep ?? int.MaxValue) - server.Time.Second)), GoOn);
    }

    private void Take(GWTS step)
    {
        Book.Step = step;
        switch (step)
        {
            case GWTS.NORMAL:
                Book.Week = Now;
                (Book.LastWeek, Book.ThisWeek) = (Book.ThisWeek, new WeekVsInfosRes());
                Book.LastWeek.week = 1;
                break;
            case GWTS.ELIGIBILITY:
                Draw();
                break;
            case GWTS.HALF_MATCH1_BEG or GWTS.HALF_MATCH2_BEG or GWTS.FINAL_MATCH_BEG:
                BeginMatches();
                break;
            case GWTS.HALF_MATCH1_END:
                EndMatches();
                Pair(Book.ThisWeek.first8Infos, Book.ThisWeek.second4Infos);
                break;
            case GWTS.HALF_MATCH2_END:
                EndMatches();
                Pair(Book.ThisWeek.second4Infos, Book.ThisWeek.third2Infos);
                break;
            case GWTS.FINAL_MATCH_END:
                EndMatches();
                Crown();
                break;
        }
        foreach (var player in server.Players)
        {
            Tell(player);
        }
    }

    private void Tell(Player player)
    {
        player.Tell(new GuildWarStepNty { step = Book.Step });
        player.Tell(new GuildWarMatchEndNty { endUtc = IsMatch(Book.Step) ? NextStep ?? 0 : 0 });
        TellPrize(player);
    }

    /// <summary>Its second; null if the war has no hours.</summary>
    private int? NextStep => Next(Book.Week, Book.Step) is var (week, step) ? schedule.Begin(week, step) : null;

    /// <summary>The busiest meets the last of the eight, and so on inwards.</summary>
    private void Draw()
    {
        var guilds = Busiest.Take(Seeds).Select((guild, index) => Describe(guild, index + 1)).ToList();
        if (guilds.Count < 2)
        {
            return;
        }
        foreach (var (first, last) in new[] { (1, 8), (4, 5), (2, 7), (3, 6) })
        {
            Meet(Book.ThisWeek.first8Infos, guilds.FindAll(guild => guild.rank == first || guild.rank == last));
        }
    }

    /// <summary>The winners of each two pairs that follow each other.</summary>
    private static void Pair(List<GuildVsInfo> played, List<GuildVsInfo> next)
    {
        foreach (var two in played.Chunk(2))
        {
            Meet(next, two.SelectMany(static pair => pair.guildsInfo.FindAll(guild => guild.guildId == pair.winnerId)));
        }
    }

    private static void Meet(List<GuildVsInfo> pairs, IEnumerable<GuildParticipantInfo> guilds)
    {
        pairs.Add(new GuildVsInfo { guildsInfo = { guilds } });
    }

    /// <summary>Who has no opponent has won; a guild may have been dissolved meanwhile.</summary>
    private void BeginMatches()
    {
        foreach (var pair in PairsOf(Book.Step).Where(static pair => pair.winnerId == 0))
        {
            switch (pair.guildsInfo.Select(guild => Find(guild.guildId)).OfType<Guild>().ToList())
            {
                case [var left, var right]:
                    running.Add(new GuildWarMatch(server, left, right, NextStep ?? 0) { Won = guild => pair.winnerId = guild.Id });
                    break;
                case [var alone]:
                    pair.winnerId = alone.Id;
                    break;
            }
        }
    }

    private void EndMatches()
    {
        running.ForEach(static match => match.End());
        running.Clear();
    }

    private Guild? Find(long id) => Guilds.All.FirstOrDefault(guild => guild.Id == id);

    private GuildParticipantInfo Describe(Guild guild, int rank) => new()
    {
        guildId = guild.Id,
        name = guild.Name,
        lv = guild.Level,
        fighting = Guilds.PowerOf(guild),
        activity = (int)Math.Min(int.MaxValue, Guilds.ActivityOf(guild)),
        rank = rank,
    };

    private EligibilityGuildInfoRes DescribeBusiest(Role role)
    {
        var guilds = Busiest.Select((guild, index) => Describe(guild, index + 1)).ToList();
        return new EligibilityGuildInfoRes { ownerGuildInfo = guilds.Find(guild => guild.guildId == Guilds.Of(role)?.Id), guildInfo = { guilds.Take(Seeds) } };
    }
}
