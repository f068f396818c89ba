/*
 * Works out from the table whether a mode waits, runs or is over, and tells players when that
 * changes. The first player to enter starts Look, which compares each state with the one in known
 * and then sets a timer for its own next run. StateOf reads the clock at each call, so IsOpen
 * doesn't depend on that timer. Takings part are counted in Daily and so begin anew each day.
 */
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Practice;

/// <summary>Modes that open at the hours of their table. Players hear what is open, and of every change.</summary>
public sealed partial class Calendar
{
    /// <summary>Behind it are the hours that others have while the season of the shared server is open.</summary>
    private const int LastOwn = 19999;
    /// <summary>
    /// Added to a mode's id to find its row for the season: 10005 has its hours in 20005.
    /// </summary>
    private const int SeasonRows = 10000;

    private readonly Dictionary<int, AS> known = [];
    private bool isLooking;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            if (!isLooking)
            {
                // Look sets its own next timer, so a second start would leave two chains running.
                isLooking = true;
                Look();
            }

            player.Send(new ActiveCenterLoginPush { serverTime = server.Time.Second, activeInfos = { Own.Select(row => Describe(player, row)) } });
        };
        on.Request<ActiveCenterPushReq, ActiveCenterPushRes>((_, _) => new ActiveCenterPushRes { serverTime = server.Time.Second });
    }

    public bool IsOpen(int activity) => server.Content.Row<HuoDongZhongXin>(activity) is { } row && StateOf(row) == AS.Start;

    /// <summary>How often a role can still take part today.</summary>
    public int Left(Player player, int activity) =>
        server.Content.Row<HuoDongZhongXin>(activity) is { num: > 0 } row ? Counted(player, activity).Left(row.num) : -1;

    /// <summary>Somebody takes part.</summary>
    public void Count(Player player, int activity)
    {
        // Nothing is checked here: who must hold the limit asks Left first. The activity must be
        // in the table.
        Counted(player, activity).Used++;
        player.Tell(new ActiveChangeNty { serverTime = server.Time.Second, activeInfos = { Describe(player, server.Content.Row<HuoDongZhongXin>(activity)!) } });
    }

    private IEnumerable<HuoDongZhongXin> Own => server.Content.All<HuoDongZhongXin>().Where(static row => row.activityid <= LastOwn);

    private static Daily Counted(Player player, int activity) => Daily.Of(player, $"activity {activity}");

    private ActiveCenterInfo Describe(Player player, HuoDongZhongXin row) =>
        new() { id = row.activityid, status = StateOf(row), remainTimes = Left(player, row.activityid) };

    internal AS StateOf(HuoDongZhongXin row)
    {
        if (row.activityid <= LastOwn && server.Feature<CrossActivities>().IsOpen)
        {
            // Only date and hours come from the season's row; Describe still sends the mode's own
            // id. Without such a row the usual hours stay.
            row = server.Content.Row<HuoDongZhongXin>(row.activityid + SeasonRows) ?? row;
        }
        if (!row.date.Contains(WeekdayOf(Now)))
        {
            return AS.NotOpen;
        }

        var hours = HoursOf(row).ToList();
        // The start belongs to the time, the end doesn't. With 12:00 to 14:00 and 20:00 to 22:00,
        // it is Wait at 14:00 and Close at 22:00.
        return hours.Exists(hour => Now.TimeOfDay >= hour.Start && Now.TimeOfDay < hour.End) ? AS.Start
            : hours.Exists(hour => Now.TimeOfDay < hour.Start) ? AS.Wait
            : AS.Close;
    }

    /// <summary>The war of the guilds is on when its matches are.</summary>
    private IEnumerable<(TimeSpan Start, TimeSpan End)> HoursOf(HuoDongZhongXin row) => row.starttime.Count == 0
        ? server.Feature<GuildWar>().HoursOfToday
        : row.starttime.Zip(row.endtime, static (start, end) => (ReadHour(start), ReadHour(end)));

    /// <summary>Now, and whenever one of the modes opens or closes.</summary>
    private void Look()
    {
        foreach (var row in Own)
        {
            var state = StateOf(row);
            // The first run finds nothing in known, so it fills it without telling anybody.
            if (known.TryGetValue(row.activityid, out var before) && before != state)
            {
                foreach (var player in server.Players)
                {
                    player.Tell(new ActiveChangeNty { serverTime = server.Time.Second, activeInfos = { Describe(player, row) } });
                }
            }
            known[row.activityid] = state;
        }

        // All rows count, not just Own, because the season's hours may apply. Midnight is always
        // among the moments, so Min has something to choose from and a new weekday is noticed.
        var next = server.Content.All<HuoDongZhongXin>().SelectMany(HoursOf).SelectMany(static hour => new[] { hour.Start, hour.End }).Append(TimeSpan.FromDays(1))
            .Select(hour => Now.Date + hour).Where(moment => moment > Now).Min();
        server.Time.After(server.Time.Until(next), Look);
    }
}
