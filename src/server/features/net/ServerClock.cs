using System.Globalization;

namespace Practice;

public sealed class ServerClock(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        var time = server.Time;
        on.Opening<ClientCheckTimeReq>((player, _) => player.Send(new ClientCheckTimeRes { serverTime = time.Second }));
        on.Request<AbroadKorrinTimeReq, KorrinTimeRes>((_, _) => new KorrinTimeRes
        {
            str_time = time.Clock.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
        });
    }
}
