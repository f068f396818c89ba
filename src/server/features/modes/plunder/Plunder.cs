namespace Practice;

/// <summary>
/// Who is away learns meanwhile, and others may take a part of it. Besides those whose players are gone there are always some of
/// the practice people who sleep.
/// </summary>
public sealed class Plunder(PracticeServer server) : IFeature
{
    private const int Experience = 1;
    private const int Times = 5; // a day
    private const int MostTargets = 8;
    private const int FarthestLevel = 8;

    /// <summary>Shorter ones aren't worth the way.</summary>
    private const int ShortestSleep = 1800;

    /// <summary>One of so many parts is taken.</summary>
    private const int Share = 5;

    /// <summary>How much harder it is for who sleeps.</summary>
    private const double Surprise = 2;

    private const uint Letter = 1303;

    public void Register(Answers on)
    {
        on.Request<OffLineCanGrabInfoReq, OffLineCanGrabInfoRes>((player, _) => new OffLineCanGrabInfoRes
        {
            canGrabTimes = Today(player).Left(Times),
            maxCanGrabTimes = Times,
            canGrabInfo = { Targets(player).Select(sleeper => Describe(player, sleeper)) },
        });
        on.Request<OffLineGrabReq, OffLineGrabRes>((player, ask) => Rob(player, ask.roleId));
    }

    private static Daily Today(Player player) => Daily.Of(player, "plunder");

    private static Robberies Done(Player player)
    {
        var done = player.Role.Own<Robberies>();
        int today = player.Server.Time.Day;
        if (done.Day != today)
        {
            done.Day = today;
            done.Roles.Clear();
        }
        return done;
    }

    private OffLineGrabRes Rob(Player player, long roleId)
    {
        if (!server.IsOpen(player.Role, SystemID.Plunder) || Targets(player).FirstOrDefault(sleeper => sleeper.Role.Id == roleId) is not { } target || Done(player).Roles.Contains(roleId))
        {
            throw new Refusal(Status.NOT_CAN_GRAB_THIS_PERSON);
        }
        if (Today(player).Left(Times) == 0)
        {
            throw new Refusal(Status.OFFLINE_GRAB_NO_TIMES);
        }

        Today(player).Used++;
        Done(player).Roles.Add(roleId);
        player.Did(DeedKind.SystemUsed, SystemID.Plunder);
        if (server.Random.NextDouble() > ChanceOf(Keenness.PowerOf(server, player.Role), Keenness.PowerOf(server, target.Role)))
        {
            return new OffLineGrabRes { roleId = roleId };
        }

        long loot = target.Learnt / Share;
        if (target.Role.IsPlayed)
        {
            target.Role.Own<HookHours>().Robbed += loot;
            server.Feature<Mails>().Send(target.Role, Letter, player.Role.Name, $"{loot}");
        }
        player.Give(Experience, loot);
        return new OffLineGrabRes { roleId = roleId, grabExp = (int)loot };
    }

    /// <summary>Two of three times against somebody who is as strong.</summary>
    public static double ChanceOf(long own, long other)
    {
        double strength = Surprise * Math.Pow(own, 3);
        return strength / (strength + Math.Pow(Math.Max(1, other), 3));
    }

    /// <summary>Real players first, then those who are nearest in level.</summary>
    private IEnumerable<Sleeper> Targets(Player player) => server.World.Roles
        .Where(role => role != player.Role && role.Account != player.Account && Math.Abs(role.Level - player.Role.Level) <= FarthestLevel)
        .Select(Find)
        .OfType<Sleeper>()
        .OrderBy(static sleeper => !sleeper.Role.IsPlayed)
        .ThenBy(sleeper => Math.Abs(sleeper.Role.Level - player.Role.Level))
        .Take(MostTargets);

    /// <summary>Null for who is awake, or has nothing worth taking.</summary>
    private Sleeper? Find(Role role)
    {
        if (!role.IsPlayed)
        {
            const int Night = 7 * 3600;
            int seconds = (int)((server.Time.Second + (role.Id * 4871)) % (2 * Night)); // one half of them sleeps while the other one wakes
            return seconds is > ShortestSleep and < Night && server.Feature<Teams>().Of(role) == null ? new Sleeper(role, seconds, Absences.ExperienceOfHour(role) * seconds / 3600) : null;
        }

        int away = server.Time.Second - role.Own<HookHours>().Since;
        return server.Playing(role.Id) == null && away >= ShortestSleep && server.IsOpen(role, SystemID.OffHook) && server.Feature<Absences>().LearntBy(role) is var learnt and >= Share
            ? new Sleeper(role, away, learnt)
            : null;
    }

    private CanGrabInfo Describe(Player player, Sleeper sleeper) => new()
    {
        roleId = sleeper.Role.Id,
        roleName = sleeper.Role.Name,
        roleType = sleeper.Role.Career,
        roleLv = sleeper.Role.Level,
        offlineTime = sleeper.Seconds,
        offlineExp = sleeper.Learnt,
        grabExp = sleeper.Learnt / Share,
        fight = (int)Keenness.PowerOf(server, sleeper.Role),
        grabFlag = Done(player).Roles.Contains(sleeper.Role.Id),
    };

    /// <param name="Learnt">and still there to be taken</param>
    private sealed record Sleeper(Role Role, int Seconds, long Learnt);
}

/// <summary>Whom a role has robbed today, with or without luck.</summary>
public sealed class Robberies
{
    public int Day { get; set; }
    public HashSet<long> Roles { get; set; } = [];
}
