using System.Globalization;

namespace Practice;

public sealed class ServerClock(PracticeServer server) : IFeature
{
    private const int SmallestStep = 6; // seconds

    private KorrinTimeRes WallClock => new() { str_time = server.Time.Clock.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture) };

    public void Register(Answers on)
    {
        on.Opening<ClientCheckTimeReq>((player, _) => Set(player));
        on.CameBack += Set; // what it has missed may have told an old time
        on.Request<AbroadKorrinTimeReq, KorrinTimeRes>((_, _) => WallClock);
    }

    /// <summary>
    /// For news that come long after their moment: clients count from their own time how long something still takes. A second
    /// is missing, for a new day begins there behind its news. Smaller steps would pass there for a clock that drifts.
    /// </summary>
    internal void SetForNews(Player player)
    {
        if (player.ClockSecond < server.Time.Second - SmallestStep)
        {
            Tell(player, server.Time.Second - 1);
        }
    }

    internal void Set(Player player)
    {
        Tell(player, server.Time.Second);
        if (player.ClockOffset != server.Time.ZoneSeconds)
        {
            player.ClockOffset = server.Time.ZoneSeconds;
            player.Send(WallClock); // from which the client learns of summer time
        }
    }

    private static void Tell(Player player, int second)
    {
        player.ClockSecond = second;
        player.Send(new ClientCheckTimeRes { serverTime = second });
    }
}
