namespace Practice;

/// <summary>
/// A ranking of everybody: the highest score first, and of equal ones the older. Scores lie with the roles, so practice people
/// stand in it too. A feature keeps one for each of its rankings.
/// </summary>
/// <param name="name">that no other ranking has</param>
public sealed class Board(PracticeServer server, [StoredName] string name)
{
    /// <summary>What practice people have in a season in which they have earned nothing.</summary>
    public Func<Role, int, long> Usual { get; init; } = static (_, _) => 0;

    /// <summary>The number of the season that runs, such as the week's. With the next one all begin anew.</summary>
    public Func<int> Season { get; init; } = static () => 0;

    public long ScoreOf(Role role) => ScoreOf(role, Season());

    /// <param name="season">the one that runs, or the one before</param>
    public long ScoreOf(Role role, int season) => Find(role) switch
    {
        { } kept when kept.Season == season => kept.Points,
        { } kept when kept.Season == season + 1 => kept.PointsBefore,
        _ => role.IsPlayed ? 0 : Usual(role, season),
    };

    public void Add(Role role, long points) => Set(role, ScoreOf(role) + points);

    /// <summary>Only a better score than the one before counts.</summary>
    public void Raise(Role role, long score) => Set(role, Math.Max(score, ScoreOf(role)));

    public void Set(Role role, long score)
    {
        int season = Season();
        if (score == ScoreOf(role, season))
        {
            return;
        }

        role.Own<Scores>().Boards[name] = new Score { Season = season, Points = score, PointsBefore = ScoreOf(role, season - 1), Since = server.Time.Second };
    }

    /// <summary>From 1 on; 0 for who has no score.</summary>
    public int PlaceOf(Role role) => PlaceOf(role, Season());

    public int PlaceOf(Role role, int season) => Order(season).FindIndex(other => other == role) + 1;

    /// <summary>The best, at most so many.</summary>
    public IEnumerable<Role> First(int count) => First(count, Season());

    public IEnumerable<Role> First(int count, int season) => Order(season).Take(count);

    private Score? Find(Role role) => role.Own<Scores>().Boards.GetValueOrDefault(name);

    private List<Role> Order(int season) =>
    [
        .. server.World.Roles
            .Select(role => (Role: role, Points: ScoreOf(role, season)))
            .Where(static entry => entry.Points > 0)
            .OrderByDescending(static entry => entry.Points)
            .ThenBy(entry => Find(entry.Role)?.Since ?? 0)
            .ThenBy(static entry => entry.Role.Id)
            .Select(static entry => entry.Role),
    ];
}

/// <summary>Of a role, by the rankings' names.</summary>
public sealed class Scores
{
    public Dictionary<string, Score> Boards { get; set; } = [];
}

public sealed class Score
{
    public int Season { get; set; }
    public long Points { get; set; }

    /// <summary>At the end of the season before.</summary>
    public long PointsBefore { get; set; }

    /// <summary>Seconds since 1970.</summary>
    public int Since { get; set; }
}
