using System.Globalization;

namespace Practice;

public sealed class ServerClock(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        var time = server.Time;
        on.Opening<ClientCheckTimeReq>((player, _) => Set(player));
        on.Request<AbroadKorrinTimeReq, KorrinTimeRes>((_, _) => new KorrinTimeRes
        {
            str_time = time.Clock.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
        });
    }

    internal void Set(Player player)
    {
        if (player.ClockOffset != server.Time.ZoneSeconds)
        {
            player.ClockOffset = server.Time.ZoneSeconds;
            player.Send(new ClockOffsetNty { secondOffset = player.ClockOffset });
        }
        player.Send(new ClientCheckTimeRes { serverTime = server.Time.Second });
    }
}
