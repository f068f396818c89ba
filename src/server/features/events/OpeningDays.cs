using System.Globalization;
using static Package.OpenServerType.acType;
using Goal = Package.TargetTaskInfo.GetRewardStatus;

namespace Practice;

/// <summary>
/// Contests of the first days of a server, each over a few of them. Who reaches a goal can claim it at once; the places are
/// fixed at the midnight that ends a contest. A day after the last one it is all over, but for who still has
/// something to claim.
/// </summary>
public sealed class OpeningDays(PracticeServer server) : IFeature
{
    private const int ToReach = 1;
    private const int Shown = 20;
    private const int DaysToClaim = 1;

    /// <summary>The wings that every role raises.</summary>
    private const int GrowingWings = 1;

    private Calendar Calendar => server.Feature<Calendar>();

    private Rankings Rankings => server.Feature<Rankings>();

    private IReadOnlyList<KaiFuHuoDong> Contests => server.Content.All<KaiFuHuoDong>();

    public void Register(Answers on)
    {
        on.DayEnded += () =>
        {
            foreach (var contest in Contests)
            {
                Order(contest);
            }
        };
        on.Entered += player => player.Send(Status(player.Role));
        on.NewDay += (player, _) => player.Tell(Status(player.Role));
        on.Did += (player, deed) =>
        {
            if (deed.Kind is DeedKind.LevelReached or DeedKind.GodWeaponGot or DeedKind.PieceWorn or DeedKind.ItemUsed or DeedKind.SystemUsed or DeedKind.Recharged)
            {
                Announce(player);
            }
        };
        on.Request<GetOpenServerActInfoReq, GetOpenServerActInfoRes>((player, ask) => Describe(player.Role, Find(player.Role, ask.activityType)));
        on.Request<GetOpenServerActRewardReq, GetOpenServerActRewardRes>(Claim);
    }

    private static Stages Had(Role role) => Stages.Of(role, "opening days");

    private bool IsRunning => Contests.Any(contest => Calendar.Day <= contest.openDay[^1] + DaysToClaim);

    private bool IsOn(Role role) => IsRunning || Contests.SelectMany(contest => States(role, contest)).Any(static goal => goal.status == Goal.Available);

    private KaiFuHuoDong Find(Role role, OpenServerType.acType kind) =>
        IsOn(role) && Contests.FirstOrDefault(contest => contest.Type == (int)kind && HasBegun(contest)) is { } contest ? contest : throw new Refusal(Game.Status.ACTIVITY_OVER);

    private bool HasBegun(KaiFuHuoDong contest) => Calendar.Day >= contest.openDay[0];

    private bool IsOver(KaiFuHuoDong contest) => Calendar.Day > contest.openDay[^1];

    private IEnumerable<KaiFuPaiMing> Goals(KaiFuHuoDong contest) => contest.taskList.Select(goal => server.Content.Row<KaiFuPaiMing>(goal)!);

    private OpenServerActStatusNty Status(Role role)
    {
        var status = new OpenServerActStatusNty { isOpenActivity = IsOn(role), nowDay = Calendar.Day };
        if (status.isOpenActivity)
        {
            var begun = Contests.Where(HasBegun).ToList();
            status.unLockActTypes.AddRange(begun.Select(static contest => contest.Type));
            status.targetInfos.AddRange(begun.SelectMany(contest => States(role, contest)));
        }
        return status;
    }

    /// <summary>Clients only ever learn of new goals by this, so it comes when there is one.</summary>
    private void Announce(Player player)
    {
        if (!IsRunning)
        {
            return; // the scores are fixed
        }

        var status = Status(player.Role);
        var told = player.Role.Own<ToldGoals>().Goals;
        bool isNews = false;
        foreach (var goal in status.targetInfos.Where(static goal => goal.status == Goal.Available))
        {
            isNews |= told.Add(goal.targetID);
        }
        if (isNews)
        {
            player.Tell(status);
        }
    }

    private GetOpenServerActInfoRes Describe(Role role, KaiFuHuoDong contest)
    {
        var order = Order(contest);
        var answer = new GetOpenServerActInfoRes
        {
            activityType = (OpenServerType.acType)contest.Type,
            myRankNum = PlaceOf(role, order),
            myScore = ScoreOf(role, contest),
        };
        answer.targetInfos.AddRange(States(role, contest));
        answer.role.AddRange(order.Take(Shown).Select((entry, i) => new RankingRoleInfo
        {
            roleId = entry.Role,
            name = server.World.Find(entry.Role)?.Name ?? "",
            number = i + 1,
            value = entry.Score,
        }));
        return answer;
    }

    private IEnumerable<TargetTaskInfo> States(Role role, KaiFuHuoDong contest)
    {
        long score = ScoreOf(role, contest);
        int place = IsOver(contest) ? PlaceOf(role, Order(contest)) : 0;
        return Goals(contest).Select(goal => new TargetTaskInfo
        {
            targetID = goal.taskId,
            status = Had(role).StateOf(goal.taskId, IsReached(goal, score, place)) switch
            {
                Stages.Claimed => Goal.HadGet,
                Stages.Reached => Goal.Available,
                _ => Goal.Unavailable,
            },
        });
    }

    /// <param name="place">0 while the contest runs</param>
    private static bool IsReached(KaiFuPaiMing goal, long score, int place) =>
        goal.objective == ToReach ? score >= goal.parameter : place >= goal.ranking1 && place <= goal.ranking2 && place > 0 && score >= goal.parameter;

    private GetOpenServerActRewardRes Claim(Player player, GetOpenServerActRewardReq ask)
    {
        var contest = Find(player.Role, ask.activityType);
        var goal = Goals(contest).FirstOrDefault(goal => goal.taskId == ask.targetID) ?? throw new Refusal(Game.Status.INVALID_PARAMS);
        var rewards = goal.rewardItem.Split(';').Select(static pair => pair.Split(',')).Select(static pair => (int.Parse(pair[0], CultureInfo.InvariantCulture), long.Parse(pair[1], CultureInfo.InvariantCulture)));
        if (goal.labelItem != 0)
        {
            rewards = rewards.Append((goal.labelItem, 1));
        }
        Had(player.Role).Claim(goal.taskId, IsReached(goal, ScoreOf(player.Role, contest), IsOver(contest) ? PlaceOf(player.Role, Order(contest)) : 0));
        if (!IsOn(player.Role))
        {
            player.TellAfterwards(Status(player.Role));
        }
        return new GetOpenServerActRewardRes { activityType = ask.activityType, targetID = ask.targetID, rewards = { player.Give(rewards) } };
    }

    private static int PlaceOf(Role role, List<Standing> order) => order.FindIndex(entry => entry.Role == role.Id) + 1;

    /// <summary>Once a contest is over nobody passes anybody any more.</summary>
    private long ScoreOf(Role role, KaiFuHuoDong contest) => IsOver(contest) ? Order(contest).Find(entry => entry.Role == role.Id)?.Score ?? 0 : Measure(role, contest);

    private long Measure(Role role, KaiFuHuoDong contest) => (OpenServerType.acType)contest.Type switch
    {
        Level => role.Level,
        OpenServerType.acType.Wings => role.IsPlayed ? role.Own<OwnedWings>().Find(GrowingWings)?.Level ?? 0 : Math.Max(0, role.Level - 25),
        PetFighting => Rankings.Measure(RankingType.ENUM.PetFighting, role),
        GodWeapon => Rankings.Measure(RankingType.ENUM.GodWeapon, role),
        GemLv => role.IsPlayed ? role.Own<InlaidGems>().Parts.SelectMany(static part => part.gemEmbedInfo).Sum(gem => server.Content.Row<BaoShiShengJi>(gem.typeId)?.lv ?? 0) : Math.Max(0, role.Level - 14),
        Recharge => role.IsPlayed ? role.Own<VipState>().Recharged : role.Id % 5 * 300,
        _ => Rankings.Measure(RankingType.ENUM.Fighting, role),
    };

    /// <summary>Half of the practice people stay away, so that the last paid place is within a diligent player's reach.</summary>
    private static bool TakesPart(Role role) => role.IsPlayed || role.Id % 2 == 0;

    /// <summary>The places are fixed when it is looked at for the first time after the end, which is at midnight.</summary>
    private List<Standing> Order(KaiFuHuoDong contest)
    {
        var ends = server.World.Own<ContestResults>().ByType;
        if (!IsOver(contest))
        {
            ends.Remove(contest.Type); // a clock that was ahead has ended it too early
        }
        if (ends.TryGetValue(contest.Type, out var end))
        {
            return end;
        }
        List<Standing> order = [.. server.World.Roles.Where(TakesPart).Select(role => new Standing(role.Id, Measure(role, contest))).Where(static entry => entry.Score > 0).OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.Role)];
        if (IsOver(contest))
        {
            ends[contest.Type] = order;
        }
        return order;
    }
}

/// <summary>Goals whose dot the player has seen.</summary>
public sealed class ToldGoals
{
    public HashSet<int> Goals { get; set; } = [];
}

/// <summary>How contests ended.</summary>
public sealed class ContestResults
{
    public Dictionary<int, List<Standing>> ByType { get; set; } = [];
}

public sealed record Standing(long Role, long Score);
