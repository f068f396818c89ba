namespace Practice;

/// <summary>Who has no team and doesn't want to look for one gets it from the server. Practice people fill the places.</summary>
public sealed partial class Teams
{
    /// <summary>So long others are waited for, unless somebody is in a hurry.</summary>
    private static readonly TimeSpan LongestSearch = TimeSpan.FromSeconds(4);

    private readonly List<Player> searching = [];

    /// <summary>Who has been planned for looks for an opponent, not for a team.</summary>
    private readonly Dictionary<Player, Action> plans = [];

    /// <summary>The next search of this player is for something else than a team, and goes on there.</summary>
    public void PlanSearch(Player player, Action found) => plans[player] = found;

    private void RegisterMatching(Answers on)
    {
        on.LostClient += player =>
        {
            searching.Remove(player);
            plans.Remove(player);
        };
        on.Request<AutoMatchReq, AutoMatchRes>((player, ask) =>
        {
            if (player.Role.IsAway)
            {
                throw new Refusal(Status.TEAM_STATE_ERROR);
            }
            if (plans.TryGetValue(player, out var found))
            {
                server.LinkTime.After(LongestSearch, () =>
                {
                    if (plans.GetValueOrDefault(player) == found)
                    {
                        plans.Remove(player);
                        found();
                    }
                });
                return new AutoMatchRes();
            }
            if (Of(player.Role) != null)
            {
                throw new Refusal(Status.TEAM_HAS_EXIST);
            }

            if (!searching.Contains(player))
            {
                searching.Add(player);
                player.Tell(new TeamMatchStatusNty { matchStatus = TeamMatchStatus.ENUM.AutoMatch });
            }
            server.LinkTime.After(ask.matchType == AutoMatchType.ENUM.Rule1 ? Moment : LongestSearch, () => PutTogether(player));
            return new AutoMatchRes();
        });
        on.Request<CancelAutoMatchReq, CancelAutoMatchRes>((player, _) =>
            searching.Remove(player) || plans.Remove(player) ? new CancelAutoMatchRes() : throw new Refusal(Status.TEAM_STATE_ERROR));
    }

    private void PutTogether(Player first)
    {
        // Whoever has found a team or a fight meanwhile waits no longer.
        searching.RemoveAll(player => player.Role.IsAway || Of(player.Role) != null);
        if (!searching.Remove(first))
        {
            return;
        }

        var players = searching.Take(Team.Full - 1).Prepend(first).ToList();
        searching.RemoveAll(players.Contains);
        var people = Free(first.Role).Take(Team.Full - players.Count).ToList();
        if (players.Count + people.Count == 1)
        {
            first.Tell(new AutoMatchNty { retCode = Status.TEAM_QUICK_MATCH_FAILED });
            return;
        }

        var team = Make(first.Role);
        team.Members.AddRange(players.Skip(1).Select(static player => player.Role).Concat(people));
        teams.Add(team);
        foreach (var player in players)
        {
            Tell(player, Introduce(team, player));
            player.Tell(new TeamMatchStatusNty { matchStatus = TeamMatchStatus.ENUM.QuickEnter, teamId = (ulong)team.Id });
        }
    }
}
