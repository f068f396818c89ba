using System.Globalization;
using GameData;
using Package;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Practice;

/// <summary>Modes that open at the hours of their table. Players hear what is open, and of every change.</summary>
public sealed class Calendar : IFeature
{
    private static readonly TimeSpan Look = TimeSpan.FromMinutes(1);

    private readonly Dictionary<int, AS> known = [];
    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Entered += player =>
        {
            var push = new ActiveCenterLoginPush { serverTime = server.Time.Second };
            push.activeInfos.AddRange(server.Content.All<HuoDongZhongXin>().Select(row => Describe(player, row)));
            player.Send(push);
        };
        on.Request<ActiveCenterPushReq, ActiveCenterPushRes>((_, _) => new ActiveCenterPushRes { serverTime = server.Time.Second });
        server.Time.After(Look, Watch);
    }

    public bool IsOpen(int activity) => server.Content.Row<HuoDongZhongXin>(activity) is { } row && StateOf(row) == AS.Start;

    /// <summary>How often a role can still take part today.</summary>
    public int Left(Player player, int activity) =>
        server.Content.Row<HuoDongZhongXin>(activity) is { num: > 0 } row ? Counted(player, activity).Left(row.num) : -1;

    /// <summary>Somebody takes part.</summary>
    public void Count(Player player, int activity)
    {
        Counted(player, activity).Used++;
        player.Tell(new ActiveChangeNty { serverTime = server.Time.Second, activeInfos = { Describe(player, server.Content.Row<HuoDongZhongXin>(activity)!) } });
    }

    private static Daily Counted(Player player, int activity) => Daily.Of(player, $"activity {activity}");

    private ActiveCenterInfo Describe(Player player, HuoDongZhongXin row) =>
        new() { id = row.activityid, status = StateOf(row), remainTimes = Left(player, row.activityid) };

    private AS StateOf(HuoDongZhongXin row)
    {
        var now = DateTime.UnixEpoch.AddSeconds(server.Time.Second + server.Time.ZoneSeconds);
        int day = now.DayOfWeek == DayOfWeek.Sunday ? 7 : (int)now.DayOfWeek;
        if (!row.date.Contains(day))
        {
            return AS.NotOpen;
        }

        var hours = row.starttime.Zip(row.endtime, static (start, end) => (Start: Read(start), End: Read(end))).ToList();
        return hours.Exists(hour => now.TimeOfDay >= hour.Start && now.TimeOfDay < hour.End) ? AS.Start
            : hours.Exists(hour => now.TimeOfDay < hour.Start) ? AS.Wait
            : AS.Close;

        static TimeSpan Read(string hour) => hour == "24:00" ? TimeSpan.FromDays(1) : TimeSpan.Parse(hour, CultureInfo.InvariantCulture);
    }

    private void Watch()
    {
        foreach (var row in server.Content.All<HuoDongZhongXin>())
        {
            var state = StateOf(row);
            if (known.TryGetValue(row.activityid, out var before) && before != state)
            {
                foreach (var player in server.Players)
                {
                    player.Tell(new ActiveChangeNty { serverTime = server.Time.Second, activeInfos = { Describe(player, row) } });
                }
            }
            known[row.activityid] = state;
        }
        server.Time.After(Look, Watch);
    }
}
