using System.Globalization;

namespace Practice;

/// <summary>The season of one arena: everybody's score and streak, and what new levels and the first place bring.</summary>
internal sealed class ArenaLadder(PracticeServer server, [StoredName] string name)
{
    private const int Week = 7;

    // Rows of the table of letters.
    private const uint LevelLetter = 1301;
    private const uint ChampionLetter = 1302;

    /// <summary>Score points that a level of the practice people is worth.</summary>
    private const int PointsOfLevel = 90;

    private const int MostRecords = 20;

    /// <summary>A Sunday: seasons are counted from there.</summary>
    private static readonly DateTime FirstSunday = new(2023, 1, 1);

    /// <summary>That of the server that several share, whose season ends some days later.</summary>
    public bool IsShared { get; init; }

    public required Currency Money { get; init; }

    private Board Board => field ??= new Board(server, name) { Season = Season, Usual = (role, _) => Usual(role) };

    private int FirstLevel => server.Content.Row<SystemOpen>(SystemID.PVP)?.level ?? 1;

    public long ScoreOf(Role role)
    {
        Enrol(role);
        return Board.ScoreOf(role);
    }

    public int LevelOf(Role role) => LevelOf(ScoreOf(role));

    /// <summary>Whether the role has a score in the season that runs.</summary>
    public bool IsEnrolled(Role role) => Book(role).Season == Season();

    /// <summary>The victories that it has paid him today.</summary>
    public Daily Today(Player player) => Daily.Of(player, name);

    public ArenaInfo Describe(Role role)
    {
        var book = Enrol(role);
        return new ArenaInfo
        {
            rank = Board.PlaceOf(role),
            score = (int)Board.ScoreOf(role),
            totalWinCount = book.Wins,
            combatWinCount = book.Streak,
            rewardNum = (int)role.Has(Money),
        };
    }

    public RankingsInfo Rankings(Role role, int gameId)
    {
        Enrol(role);
        var rankings = new RankingsInfo();
        rankings.items.AddRange(Board.First((int)Setting("showRanking").num).Select((other, index) => new RankingsItem
        {
            roleId = other.Id,
            name = other.Name,
            lv = other.Level,
            score = (int)Board.ScoreOf(other),
            rank = index + 1,
            modelId = other.Career,
            game_id = gameId,
        }));
        return rankings;
    }

    public ChallengeRecordInfo Records(Role role) => new() { records = { Enrol(role).Records } };

    /// <summary>The points that a fight brings; both sides are reckoned before either is written down.</summary>
    /// <param name="outcome">1 for a win, 0 for a defeat, 0.5 for neither</param>
    public int GainOf(Role role, Role other, double outcome) => ArenaScore.Gain(ScoreOf(role), ScoreOf(other), outcome, Enrol(role).Streak);

    /// <param name="gain">points, below 0 for a loss</param>
    public ArenaChallengeBattleResult Settle(Role role, Role other, double outcome, int gain)
    {
        var book = Enrol(role);
        int before = (int)Board.ScoreOf(role);
        bool isWon = outcome == 1;
        book.Wins += isWon ? 1 : 0;
        book.Streak = isWon ? book.Streak + 1 : 0;
        Board.Set(role, before + gain);
        book.Records.Add(new ChallengeRecord
        {
            fromId = role.Id,
            fromName = role.Name,
            toId = other.Id,
            toName = other.Name,
            winnerId = isWon ? role.Id : outcome == 0 ? other.Id : 0,
            score = gain,
            date = server.Time.Second,
        });
        book.Records.RemoveRange(0, Math.Max(0, book.Records.Count - MostRecords));
        PayLevels(role, book);
        return new ArenaChallengeBattleResult
        {
            status = isWon ? ArenaChallengeBattleResult.BattleResult.Win
                : outcome == 0 ? ArenaChallengeBattleResult.BattleResult.Fail
                : ArenaChallengeBattleResult.BattleResult.Even,
            oldScore = before,
            gainScore = gain,
            newScore = before + gain,
            combatWinCount = book.Streak,
        };
    }

    /// <summary>Once for each season that has ended. The title waits for who is away.</summary>
    public void Close()
    {
        var closed = server.World.Own<ArenaSeasons>().Closed;
        int last = Season() - 1;
        int season = (closed.TryGetValue(name, out int known) && !DayChange.IsStray(known, last) ? known : last) + 1;
        closed[name] = Math.Max(season - 1, last); // the clock may have been set back
        if (season > last || Board.First(1, season).FirstOrDefault() is not { IsPlayed: true } champion)
        {
            return;
        }

        Book(champion).IsChampion = true;
        server.Feature<Mails>().Send(champion, ChampionLetter);
        if (server.Playing(champion.Id) is { } player)
        {
            Honour(player);
        }
    }

    public void Honour(Player player)
    {
        if (Book(player.Role).IsChampion)
        {
            Book(player.Role).IsChampion = false;
            server.Feature<Titles>().Give(player, (int)Setting("seasonChampion").num);
        }
    }

    public (float num, string value) Setting(string field) =>
        server.Content.Row<JingJiChangXiShu>(field) is { } row ? (row.num, row.value) : (0, "");

    /// <summary>Weeks that have ended, by the settings' day and hour.</summary>
    private int Season()
    {
        _ = TimeSpan.TryParse(Setting("seasonStopTime").value, CultureInfo.InvariantCulture, out var hour);
        var end = FirstSunday.AddDays(Setting("seasonStart").num + (IsShared ? Setting("seasonDays").num : 0)) + hour;
        return (int)Math.Floor((server.Feature<Calendar>().Now - end).TotalDays / Week);
    }

    /// <summary>The stronger somebody is, the higher he stands.</summary>
    private long Usual(Role role) => role.Level < FirstLevel ? 0 : ((role.Level - FirstLevel) * PointsOfLevel) + (role.Id * 37 % PointsOfLevel) + 1;

    /// <summary>A season begins with two thirds of what was usual before, with the first look at the arena.</summary>
    private ArenaBook Enrol(Role role)
    {
        Close();
        var book = Book(role);
        int season = Season();
        if (role.IsPlayed && book.Season != season && server.IsOpen(role, SystemID.PVP))
        {
            long before = Board.ScoreOf(role, season - 1);
            Board.Set(role, (before > 0 ? before : Usual(role)) * 2 / 3);
            (book.Season, book.Streak, book.Wins) = (season, 0, 0);
            book.Level = LevelOf(Board.ScoreOf(role));
        }
        return book;
    }

    private ArenaBook Book(Role role)
    {
        var books = role.Own<ArenaBooks>().All;
        if (!books.TryGetValue(name, out var book))
        {
            books[name] = book = new ArenaBook();
        }
        return book;
    }

    /// <summary>Each level pays once a season.</summary>
    private void PayLevels(Role role, ArenaBook book)
    {
        int reached = LevelOf(Board.ScoreOf(role));
        while (role.IsPlayed && book.Level < reached)
        {
            var level = server.Content.Row<JingJiChangFenDuan>(++book.Level)!;
            var reward = level.stageReward.Split(';').Select(static pair => pair.Split(':')).Select(static pair => new Enclosure(int.Parse(pair[0]), int.Parse(pair[1])));
            server.Feature<Mails>().Send(role, LevelLetter, server.Content.Text(level.name), "", reward);
        }
    }

    private int LevelOf(long score) => server.Content.All<JingJiChangFenDuan>().FirstOrDefault(level => level.max >= score)?.id ?? 0;
}

/// <summary>The last one of each arena whose champion is known.</summary>
public sealed class ArenaSeasons
{
    public Dictionary<string, int> Closed { get; set; } = [];
}

/// <summary>Of a role, by the arenas' names.</summary>
public sealed class ArenaBooks
{
    public Dictionary<string, ArenaBook> All { get; set; } = [];
}

public sealed class ArenaBook
{
    /// <summary>The one that the numbers belong to; 0 before the first.</summary>
    public int Season { get; set; }

    /// <summary>The title of the last champion waits for him.</summary>
    public bool IsChampion { get; set; }

    /// <summary>The highest level of the ladder that was reached in it.</summary>
    public int Level { get; set; }

    public int Wins { get; set; }

    /// <summary>Won one after another.</summary>
    public int Streak { get; set; }

    /// <summary>The last fights, the latest last.</summary>
    public List<ChallengeRecord> Records { get; set; } = [];
}
