namespace Practice;

/// <summary>
/// Points for the week: for being active, and for what one does in certain features. The first of each list find a chest in
/// their letters when the next week begins, and whoever leads in all stands as a statue in the first town.
/// </summary>
public sealed class ScoreRankings(PracticeServer server) : IFeature
{
    // The lists.
    private const int Total = 1;
    private const int Daily = 2;
    private const int Vigorous = 3;
    private const int TreasureMap = 4;
    private const int Duels = 5;

    private const int PointsOfTask = 10;
    private const int PointsOfFeature = 20;
    private const int Shown = 30;

    /// <summary>A row of the table of letters.</summary>
    private const uint PrizeLetter = 2;

    /// <summary>Each with the last place that gets it.</summary>
    private static readonly (int Place, int Item)[] Chests = [(1, 20003), (3, 20002), (10, 20001)];

    private readonly Dictionary<int, Board> boards = [];
    private readonly WorshipInfoPush?[] statues = new WorshipInfoPush?[2];

    public void Register(Answers on)
    {
        foreach (int list in (ReadOnlySpan<int>)[Total, Daily, Vigorous, TreasureMap, Duels])
        {
            boards[list] = new Board(server, $"score{list}") { Season = Week, Usual = (role, _) => Usual(role, list) };
        }
        on.Entered += player =>
        {
            LookForLeaders();
            foreach (var statue in statues)
            {
                player.Send(statue!);
            }
        };
        on.DayEnded += CloseWeek;
        on.Did += Count;
        on.Request<GetVitalityRank, GetVitalityRankRes>(Show);
    }

    /// <summary>His name, guild or level is another one now, which a statue of him shows.</summary>
    internal void Refresh(Role role)
    {
        if (Array.Exists(statues, statue => statue?.roleId == role.Id))
        {
            LookForLeaders();
        }
    }

    private int Week() => DayChange.Week(server.Time.Day);

    /// <summary>Practice people are about as busy as their level, each in another way.</summary>
    private static long Usual(Role role, int list) => list == Total
        ? Enumerable.Range(Daily, 4).Sum(other => Usual(role, other))
        : role.Level * 2 + (role.Id * 7 + list * 13) % 11 * 10;

    private void Count(Player player, Deed deed)
    {
        switch (deed)
        {
            case { Kind: DeedKind.LevelReached }:
                Refresh(player.Role);
                break;
            case { Kind: DeedKind.BecameActive }:
                Add(player.Role, Daily, PointsOfTask);
                Add(player.Role, Vigorous, player.Role.Own<Activity>().Week - boards[Vigorous].ScoreOf(player.Role));
                break;
            case { Kind: DeedKind.SystemUsed, Id: SystemID.TreasureMap }:
                Add(player.Role, TreasureMap, PointsOfFeature);
                break;
            case { Kind: DeedKind.SystemUsed, Id: SystemID.PVP or SystemID.Melee or SystemID.MultiPVP or SystemID.PyramidGangFight }:
                Add(player.Role, Duels, PointsOfFeature);
                break;
        }
    }

    private void Add(Role role, int list, long points)
    {
        if (points > 0)
        {
            boards[list].Add(role, points);
            boards[Total].Add(role, points);
            LookForLeaders();
        }
    }

    private GetVitalityRankRes Show(Player player, GetVitalityRank ask)
    {
        var board = boards.GetValueOrDefault(ask.rankType) ?? throw new Refusal(Status.INVALID_PARAMS);
        var answer = new GetVitalityRankRes
        {
            rankType = ask.rankType,
            myRank = board.PlaceOf(player.Role),
            myScore = (int)board.ScoreOf(player.Role),
            refreshTime = server.Time.BeginOf(DayChange.Monday(Week() + 1)) - server.Time.Second,
        };
        answer.rankInfo.AddRange(board.First(Shown).Select((role, index) => new VitalityRankInfo
        {
            rank = index + 1,
            name = role.Name,
            profession = role.Career,
            score = (int)board.ScoreOf(role),
            itemId = ChestOf(index + 1),
        }));
        return answer;
    }

    private static int ChestOf(int place) => Chests.FirstOrDefault(chest => place <= chest.Place).Item;

    /// <summary>Once for each week, whenever the server runs again after it, and also when the clock was set back.</summary>
    private void CloseWeek()
    {
        var paid = server.World.Own<PaidWeek>();
        if (DayChange.IsStray(paid.Last, Week()))
        {
            paid.Last = Week();
        }
        if (paid.Last >= Week())
        {
            return;
        }

        int week = paid.Last;
        paid.Last = Week();
        foreach (var (list, board) in boards)
        {
            foreach (var (role, place) in board.First(Chests[^1].Place, week).Select(static (role, index) => (role, index + 1)).Where(static entry => entry.role.IsPlayed))
            {
                server.Feature<Mails>().Send(role, PrizeLetter, server.Content.Text(100000029 + list).Replace(" ", ""), $"{place}", new Enclosure(ChestOf(place), 1));
            }
        }
    }

    /// <summary>By points here, and by power where servers meet.</summary>
    private void LookForLeaders()
    {
        Honour(0, boards[Total].First(1).FirstOrDefault());
        Honour(1, server.Feature<Rankings>().Strongest);
    }

    private void Honour(int type, Role? role)
    {
        string guild = role == null ? "" : server.Feature<Guilds>().Of(role)?.Name ?? "";
        if (statues[type] is { } known && (known.roleId, known.lv, known.name, known.guildName) == (role?.Id ?? 0, role?.Level ?? 0, role?.Name ?? "", guild))
        {
            return;
        }

        statues[type] = new WorshipInfoPush
        {
            type = type,
            roleId = role?.Id ?? 0,
            name = role?.Name ?? "",
            guildName = guild,
            lv = role?.Level ?? 0,
            roleType = role?.Career ?? 0,
            gameId = server.Web.ServerList.ServerId,
        };
        server.TellAll(statues[type]!);
    }
}

public sealed class PaidWeek
{
    public int Last { get; set; }
}
