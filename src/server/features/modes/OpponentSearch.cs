namespace Practice;

/// <summary>
/// Finds an opponent for those who search in one mode: another who searches there, or after some seconds one of the practice
/// people. The nearest comes first.
/// </summary>
public sealed class OpponentSearch
{
    /// <summary>The windows of both sides have opened by then.</summary>
    private static readonly TimeSpan Moment = TimeSpan.FromSeconds(1);

    /// <summary>Seconds in which only players are looked for.</summary>
    private const double ShortestWait = 3;
    private const double LongestWait = 8;

    /// <summary>Clients give up after 30 seconds without a word, and a late opponent would drag them out of town.</summary>
    private static readonly TimeSpan LongestSearch = TimeSpan.FromSeconds(29);

    /// <summary>Of the practice people so many take turns with the last one. They stand far apart: more of them would be no match.</summary>
    private const int Near = 2;

    private readonly PracticeServer server;
    private readonly List<Search> searches = [];
    private readonly Dictionary<long, Role> lastPeople = [];

    public OpponentSearch(PracticeServer server, Answers on)
    {
        this.server = server;
        on.LostClient += player => Cancel(player);
        on.Missed += player => Cancel(player);
        on.WentAway += player => Cancel(player);
    }

    /// <summary>Whom it isn't open to yet nobody meets there.</summary>
    public required int System { get; init; }

    /// <summary>How far two are from being equals.</summary>
    public required Func<Role, Role, double> Distance { get; init; }

    /// <summary>Hears whom a player has found, and nothing else has changed yet. Two players who meet are told of once.</summary>
    public required Action<Opponents> Found { get; init; }

    /// <summary>Hears who has searched in vain, where his client still waits.</summary>
    public Action<Player>? GaveUp { get; init; }

    /// <summary>Until somebody is found, it is cancelled, or the player leaves or goes into another fight.</summary>
    public void Begin(Player player)
    {
        if (searches.Exists(search => search.Player == player))
        {
            return;
        }

        var search = new Search(player);
        searches.Add(search);
        After(search, Moment, () => FindPlayer(search));
        After(search, TimeSpan.FromSeconds(ShortestWait + (server.Random.NextDouble() * (LongestWait - ShortestWait))), () => FindPeople(search));
        After(search, LongestSearch, () =>
        {
            searches.Remove(search);
            GaveUp?.Invoke(player);
        });
    }

    /// <returns>whether the player was searching</returns>
    public bool Cancel(Player player) => searches.RemoveAll(search => search.Player == player) > 0;

    private void After(Search search, TimeSpan delay, Action then) => server.LinkTime.After(delay, () =>
    {
        if (searches.Contains(search))
        {
            then();
        }
    });

    private void FindPlayer(Search search)
    {
        if (searches.Where(other => other != search).MinBy(other => Distance(search.Player.Role, other.Player.Role)) is { } other)
        {
            searches.Remove(search);
            searches.Remove(other);
            Found(new Opponents(search.Player, other.Player.Role, other.Player));
        }
    }

    private void FindPeople(Search search)
    {
        var role = search.Player.Role;
        var near = server.World.Roles
            .Where(other => !other.IsPlayed && server.IsOpen(other, System) && other != lastPeople.GetValueOrDefault(role.Id))
            .OrderBy(other => Distance(role, other))
            .Take(Near)
            .ToList();
        if (near.Count > 0)
        {
            searches.Remove(search);
            Found(new Opponents(search.Player, lastPeople[role.Id] = server.Random.Pick(near), null));
        }
    }

    private sealed class Search(Player player)
    {
        public Player Player => player;
    }
}

/// <param name="Other">whom the player fights against</param>
/// <param name="OtherPlayer">who plays the other; null for practice people</param>
public sealed record Opponents(Player Player, Role Other, Player? OtherPlayer)
{
    public IReadOnlyList<Player> Players => OtherPlayer == null ? [Player] : [Player, OtherPlayer];

    /// <summary>Whom nobody plays.</summary>
    public IReadOnlyList<Role> People => OtherPlayer == null ? [Other] : [];
}
