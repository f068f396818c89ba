namespace Practice;

/// <summary>Lets people hit mushrooms some times a day, pays each game once by its score, and ranks the best of the day.</summary>
public sealed class Mushrooms(PracticeServer server) : IFeature
{
    private const string Kind = "mushrooms";
    private const int GamesADay = 2;
    private const int Shown = 20;

    /// <summary>When the games that run began.</summary>
    private readonly Dictionary<long, int> games = [];
    private Board board = null!;

    public void Register(Answers on)
    {
        board = new Board(server, Kind) { Season = () => server.Time.Day, Usual = static (role, _) => 180 + (role.Id * 37 % 420) };
        on.LostClient += player => games.Remove(player.Role.Id);
        on.Request<GetHitMouseInfoReq, GetHitMouseInfoRes>(static (player, _) => new GetHitMouseInfoRes { hadTimes = Left(player) });
        on.Request<GetHitMouseRankReq, GetHitMouseRankRes>((_, _) => new GetHitMouseRankRes
        {
            infos = { board.First(Shown).Select((role, index) => new HitMouseRankInfo { name = role.Name, score = (int)board.ScoreOf(role), rank = index + 1 }) },
        });
        on.Request<HitMouseStartReq, HitMouseStartRes>(Start);
        on.Request<HitMouseSettleReq, HitMouseSettleRes>(Settle);
    }

    private static int Left(Player player) => Daily.Of(player, Kind).Left(GamesADay);

    private HitMouseStartRes Start(Player player, HitMouseStartReq ask)
    {
        if (!server.IsOpen(player.Role, SystemID.MushroomHit) || Left(player) < 1)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        Daily.Of(player, Kind).Used++;
        games[player.Role.Id] = server.Time.Second;
        return new HitMouseStartRes();
    }

    private HitMouseSettleRes Settle(Player player, HitMouseSettleReq ask)
    {
        if (!games.Remove(player.Role.Id, out int begun))
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        int score = Math.Clamp(ask.score, 0, MostPoints(server.Time.Second - begun));
        board.Raise(player.Role, score);
        player.Did(DeedKind.SystemUsed, SystemID.MushroomHit);
        var title = server.Content.All<FenShuChengHao>().Last(row => row.fraction <= score);
        return new HitMouseSettleRes { hadTimes = Left(player), dropItem = { title.reward.SelectMany(player.GiveDrop) } };
    }

    /// <summary>If only the best had come up, as fast as they ever do, and none had been missed.</summary>
    private int MostPoints(int seconds)
    {
        int quickest = server.Content.All<ShuaXinPinLv>().Min(static level => level.frequency);
        int best = server.Content.All<MoGuBiao>().Max(static kind => kind.num);
        return (seconds + 1) * 1000 / quickest * (best + server.Content.All<DaMoGu>()[0].comboNum);
    }
}
