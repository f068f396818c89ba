using System.Globalization;

namespace Practice;

public sealed class ServerClock(PracticeServer server) : IFeature
{
    private KorrinTimeRes WallClock => new() { str_time = server.Time.Clock.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture) };

    public void Register(Answers on)
    {
        on.Opening<ClientCheckTimeReq>((player, _) => Set(player));
        on.Request<AbroadKorrinTimeReq, KorrinTimeRes>((_, _) => WallClock);
    }

    internal void Set(Player player)
    {
        player.Send(new ClientCheckTimeRes { serverTime = server.Time.Second });
        if (player.ClockOffset != server.Time.ZoneSeconds)
        {
            player.ClockOffset = server.Time.ZoneSeconds;
            player.Send(WallClock); // from which the client learns of summer time
        }
    }
}
