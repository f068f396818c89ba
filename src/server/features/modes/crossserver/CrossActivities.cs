using AS = Package.CrossActiveCenterInfo.ActiveStatus.AS;

namespace Practice;

/// <summary>
/// What is played on the server that several share. While its season is open everybody sees the hall, and the modes that are
/// played there have other hours and tables at home, too. A team goes to the battlefield together.
/// </summary>
public sealed class CrossActivities(PracticeServer server) : IFeature
{
    private const int Battlefield = 3;

    /// <summary>A new server finds its feet first.</summary>
    private const int FirstDay = 8;
    private const int LastDay = 36500;

    /// <summary>In the order of the hall, each with the row of its hours.</summary>
    private static readonly (int Id, int Hours)[] Activities = [(1, 30005), (2, 30002), (Battlefield, 30006), (4, 30010), (5, 30008)];

    /// <summary>What members of a team show when they go there.</summary>
    private readonly Dictionary<Role, string> tokens = [];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Describe());
        on.LostClient += player => tokens.Remove(player.Role);
        on.Request<EnterCrossServiceReq, EnterCrossServiceRes>(Enter);
        on.Request<TeamEnterCrossServiceAnswerReq>((player, ask) => server.Feature<Teams>().Answer(player.Role, ask.agree));
        server.Time.After(TimeSpan.Zero, Watch);
    }

    public bool IsOpen => server.Feature<Calendar>().IsOn(Season);

    private OpenTimes Season => server.Feature<Calendar>().Days(FirstDay, LastDay);

    private void Watch()
    {
        var calendar = server.Feature<Calendar>();
        calendar.Watch(Season, _ => server.TellAll(Describe()));
        foreach (var row in Activities.Select(activity => server.Content.Row<HuoDongZhongXin>(activity.Hours)).OfType<HuoDongZhongXin>())
        {
            foreach (var (start, end) in row.starttime.Zip(row.endtime))
            {
                calendar.Watch(calendar.Hours(start, end, row.date), _ => TellChange());
            }
        }
    }

    private CrossActiveCenterLoginPush Describe() => new()
    {
        serverTime = server.Time.Second,
        isOpen = IsOpen,
        activeInfos = { Activities.Select(activity => Describe(activity.Id, server.Content.Row<HuoDongZhongXin>(activity.Hours))) },
    };

    private CrossActiveCenterInfo Describe(int id, HuoDongZhongXin? row) => new()
    {
        id = id,
        status = row == null ? AS.NotOpen : (AS)server.Feature<Calendar>().StateOf(row),
        openDays = row is { date.Count: < 7 } ? string.Join(',', row.date) : "",
        openTimes = row == null ? "" : HoursOf(row),
    };

    /// <summary>Empty for the whole day.</summary>
    private static string HoursOf(HuoDongZhongXin row) => row switch
    {
        { starttime: ["00:00", ..], endtime: [.., "23:59" or "24:00"] } => "",
        _ => string.Join('\n', row.starttime.Zip(row.endtime, static (start, end) => $"{start}-{end}")),
    };

    private void TellChange()
    {
        server.TellAll(new CrossActiveChangeNty { serverTime = server.Time.Second, activeInfos = { Describe().activeInfos } });
    }

    /// <summary>The leader of a team gets an empty answer: his team is asked, and when all agree, each gets a token to come in with.</summary>
    private EnterCrossServiceRes? Enter(Player player, EnterCrossServiceReq ask)
    {
        if (!IsOpen || Activities.All(activity => activity.Id != ask.id))
        {
            throw new Refusal(Status.AC_NOT_OPEN);
        }
        if (ask.token.Length > 0)
        {
            if (!tokens.Remove(player.Role, out var token) || token != ask.token)
            {
                throw new Refusal(Status.SECURITY_ERROR);
            }
        }
        else if (ask.id == Battlefield && server.Feature<Teams>().Of(player.Role) is { Members.Count: > 1 } team && team.Leader == player.Role)
        {
            AskTeam(player);
            player.Send(new EnterCrossServiceRes { host = "" });
            return null;
        }
        return new EnterCrossServiceRes { host = server.Cross.Address.ToString() };
    }

    private void AskTeam(Player leader)
    {
        const DungeonType.ENUM Kind = DungeonType.ENUM.CS_MultiPvp;
        int seconds = server.Feature<Teams>().Question(Kind, 0).cd;
        var reason = server.Feature<Teams>().TryMuster(
            leader,
            Kind,
            0,
            role => server.IsOpen(role, SystemID.MultiPVP) ? null : TeamDetailReason.RSType.LvLimit,
            (players, _) => players.ForEach(Send),
            words: new MusterWords(
                new TeamStartEnterCrossServiceNty { dungeonType = Kind, id = Battlefield, cd = seconds },
                static (role, isReady) => new TeamEnterCrossServiceReply2AllNty { roleId = role.Id, agree = isReady }),
            showsLeader: true);
        if (reason != null)
        {
            throw new Refusal(Teams.StateOf(reason));
        }

        void Send(Player player)
        {
            string token = tokens[player.Role] = Guid.NewGuid().ToString("N");
            player.Tell(new TeamConfirmEnterCrossServiceNty { dungeonType = Kind, id = Battlefield, allAgree = true, token = token });
        }
    }
}
