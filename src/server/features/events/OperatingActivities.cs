namespace Practice;

/// <summary>The activities that share a window: each feature adds its own, and tells when one begins, ends or has something to claim.</summary>
public sealed class OperatingActivities(PracticeServer server) : IFeature
{
    private readonly SortedDictionary<int, OperatingActivity> activities = [];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(All(player));
        on.NewDay += (player, _) => player.Tell(All(player)); // some end with the day
        on.Request<FirstOpenReq, FirstOpenRes>((player, ask) =>
        {
            if (!activities.ContainsKey(ask.typeId))
            {
                throw new Refusal(Status.NOT_EXIST_ACTIVITY);
            }

            player.Role.Own<OpenedActivities>().Types.Add(ask.typeId);
            return new FirstOpenRes();
        });
        on.Request<GetActivityItemPrizeReq, GetActivityItemPrizeRes>((player, ask) =>
        {
            if (activities.GetValueOrDefault(ask.typeId) is not { Claim: { } claim } activity || !activity.IsOn(player))
            {
                throw new Refusal(Status.ACTIVITY_OVER);
            }

            claim(player, ask.activityItemId);
            return new GetActivityItemPrizeRes { typeId = ask.typeId, activityItemId = ask.activityItemId };
        });
    }

    /// <param name="type">as the client's table of activities numbers it</param>
    public void Add(int type, OperatingActivity activity) => activities.Add(type, activity);

    /// <summary>It has begun or ended for this player.</summary>
    public void Tell(Player player, int type) => player.Tell(new ActivityChangeNty { activitiesInfo = { Describe(player, type) } });

    private ActivityLoginPush All(Player player) => new()
    {
        startDay = SevenDayGoals.DayOf(player),
        endTimeouts = { server.Feature<SevenDayGoals>().SecondsLeft(player) },
        activitiesInfo = { activities.Keys.Select(type => Describe(player, type)) },
    };

    private ActivityInfo Describe(Player player, int type) => new()
    {
        typeId = type,
        canGetFlag = activities[type].CanClaim(player),
        firstOpen = player.Role.Own<OpenedActivities>().Types.Contains(type),
        overdueFlag = !activities[type].IsOn(player),
    };
}

/// <param name="CanClaim">something waits there</param>
/// <param name="Claim">gives one of its rewards, or throws the `Refusal`; none where the feature has messages of its own</param>
public sealed record OperatingActivity(Func<Player, bool> IsOn, Func<Player, bool> CanClaim, Action<Player, int>? Claim = null);

/// <summary>Those whose page the player has seen.</summary>
public sealed class OpenedActivities
{
    public HashSet<int> Types { get; set; } = [];
}
