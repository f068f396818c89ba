namespace Practice;

/// <summary>Before a team goes into a fight, everybody is asked. One no, or no word in time, and it stays.</summary>
public sealed partial class Teams
{
    private const string TimeToAnswer = "cd_invite";

    private readonly Dictionary<Team, Muster> musters = [];

    /// <summary>Asks the whole team of a leader. Who is alone goes at once.</summary>
    /// <param name="barredBy">why somebody can't come along; null for who can</param>
    /// <param name="go">begins the fight, with the players and the practice people of the team</param>
    /// <param name="stay">somebody wasn't ready</param>
    /// <param name="words">for who is asked in words of its own</param>
    /// <param name="showsLeader">his client doesn't open by itself the window that says whom he waits for</param>
    /// <returns>why nothing comes of it; none while they think</returns>
    public TeamDetailReason? TryMuster(
        Player leader,
        DungeonType.ENUM type,
        int dungeon,
        Func<Role, TeamDetailReason.RSType?> barredBy,
        Action<List<Player>, List<Role>> go,
        Action? stay = null,
        MusterWords? words = null,
        bool showsLeader = false)
    {
        var team = Of(leader.Role) ?? throw new Refusal(Status.TEAM_NOT_FOUND);
        if (team.Leader != leader.Role)
        {
            throw new Refusal(Status.TEAM_ROLE_NOT_LEADER);
        }
        if (musters.ContainsKey(team))
        {
            throw new Refusal(Status.TEAM_STATE_ERROR);
        }

        foreach (var member in team.Members)
        {
            if (WhyNot(member, barredBy) is { } why)
            {
                return new TeamDetailReason { reasonType = why, roleId = member.Id, dungeonType = type, dungeonId = dungeon };
            }
        }

        var question = Question(type, dungeon);
        words ??= new MusterWords(question, static (role, isReady) => new TeamStartFightReply2AllNty { roleId = role.Id, agree = isReady });
        var muster = new Muster(go, stay, words) { Ready = { leader.Role.Id } };
        musters[team] = muster;
        Tell(team, words.Question, showsLeader && team.Members.Count > 1 ? null : leader);
        foreach (var member in team.Members.Where(member => server.Playing(member.Id) == null))
        {
            server.LinkTime.After(Moment, () => Answer(member, true));
        }
        server.LinkTime.After(TimeSpan.FromSeconds(question.cd + 2), () =>
        {
            if (musters.GetValueOrDefault(team) == muster)
            {
                Refuse(team, muster, team.Members.Find(member => !muster.Ready.Contains(member.Id)) ?? team.Leader);
            }
        });
        // The answer to the leader comes first.
        server.LinkTime.After(TimeSpan.Zero, () => CheckReady(team, muster));
        return null;
    }

    /// <summary>Asks a member whether he is ready; its leader sees by it whom the team waits for.</summary>
    public TeamStartFightAnswerNty Question(DungeonType.ENUM type, int dungeon) =>
        new() { dungeonType = type, dungeonId = dungeon, cd = int.Parse(server.Content.Row<GameData.team>(TimeToAnswer)?.value ?? "15000") / 1000 };

    /// <summary>For modes that tell the reason by the state alone.</summary>
    /// <param name="describe">the answer that goes with it, for who can't come along</param>
    public void Assemble(
        Player leader,
        DungeonType.ENUM type,
        int dungeon,
        Func<Role, TeamDetailReason.RSType?> barredBy,
        Action<List<Player>, List<Role>> go,
        Func<Role, object>? describe = null,
        bool showsLeader = false)
    {
        if (TryMuster(leader, type, dungeon, barredBy, go, showsLeader: showsLeader) is not { } reason)
        {
            return;
        }
        int state = StateOf(reason);
        throw describe == null ? new Refusal(state) : new Refusal(state, describe(server.World.Find(reason.roleId)!));
    }

    internal static int StateOf(TeamDetailReason reason) => reason.reasonType switch
    {
        TeamDetailReason.RSType.InFighting => Status.TEAM_MEMBER_IN_FIGHT,
        TeamDetailReason.RSType.LvLimit => Status.TEAM_LV_HAS_NOT_FIT,
        TeamDetailReason.RSType.TimesLimit => Status.TEAM_MEMBER_CHALLENGE_TIMES_LIMIT,
        TeamDetailReason.RSType.NotAnswer => Status.ROLE_OFFLINE,
        _ => Status.TEAM_STATE_ERROR,
    };

    internal void Answer(Role role, bool isReady)
    {
        if (Of(role) is not { } team || musters.GetValueOrDefault(team) is not { } muster)
        {
            return;
        }
        if (!isReady)
        {
            Refuse(team, muster, role);
            return;
        }

        muster.Ready.Add(role.Id);
        Tell(team, muster.Words.Reply(role, true));
        CheckReady(team, muster);
    }

    /// <summary>The place of a player whose link is gone is kept, but he can't answer; friends who are away come along by themselves.</summary>
    private TeamDetailReason.RSType? WhyNot(Role member, Func<Role, TeamDetailReason.RSType?> barredBy) => server.Playing(member.Id) switch
    {
        { Role.IsAway: true } => TeamDetailReason.RSType.InFighting,
        not null when !server.IsReachable(member) => TeamDetailReason.RSType.NotAnswer,
        _ => member.IsPlayed ? barredBy(member) : null,
    };

    private void Refuse(Team team, Muster muster, Role role)
    {
        if (musters.GetValueOrDefault(team) == muster)
        {
            musters.Remove(team);
            Tell(team, muster.Words.Reply(role, false));
            muster.Stay?.Invoke();
        }
    }

    private void CheckReady(Team team, Muster muster)
    {
        if (musters.GetValueOrDefault(team) != muster || !team.Members.TrueForAll(member => muster.Ready.Contains(member.Id)))
        {
            return;
        }
        if (team.Members.Find(member => server.Playing(member.Id) is { Role.IsAway: true }) is { } elsewhere)
        {
            Refuse(team, muster, elsewhere); // he has said yes, and gone into another fight
        }
        else
        {
            musters.Remove(team);
            muster.Go([.. team.Members.Select(member => server.Playing(member.Id)).OfType<Player>()], [.. team.Members.Where(member => server.Playing(member.Id) == null)]);
        }
    }

    private sealed class Muster(Action<List<Player>, List<Role>> go, Action? stay, MusterWords words)
    {
        public MusterWords Words => words;

        public Action<List<Player>, List<Role>> Go => go;

        public Action? Stay => stay;

        public HashSet<long> Ready { get; } = [];
    }
}

/// <summary>How a team is asked whether it is ready, and what it hears of each answer.</summary>
public sealed record MusterWords(object Question, Func<Role, bool, object> Reply);
