namespace Practice;

/// <summary>Stages that a role has won with all stars, won again without a fight. Some a day are free, more are for sale.</summary>
public sealed class Sweeps(PracticeServer server) : IFeature
{
    private const int AllStars = 3;
    private const int MostAtOnce = 10;
    private const int Unlimited = -1;
    private const string Price = "per_time_mopup_need_diamond";

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(News(player));
        on.NewDay += (player, _) => player.Tell(News(player));
        on.Request<MopUpDungeonReq, MopUpDungeonRes>(Sweep);
        on.Request<BuyMopUpTimesReq, BuyMopUpTimesRes>(Buy);
    }

    private static Daily Today(Player player) => Daily.Of(player, "sweep");

    /// <summary>A card that grants more of them, or no longer does, changes how many are left.</summary>
    internal void TellUsed(Player player) => player.Tell(News(player));

    private DungeonMiscChangedNty News(Player player) => new() { usedFreeMopUpTimes = Used(player) };

    private int Free(Player player) => server.Feature<Vip>().Times(player.Role, Vip.Sweeps);

    /// <summary>Those bought count as not used, also below zero. Whose card is over doesn't owe what it granted.</summary>
    private int Used(Player player)
    {
        var (used, free) = (Today(player).Used - Today(player).Bought, Free(player));
        return free == Unlimited ? used : Math.Min(used, free);
    }

    private MopUpDungeonRes Sweep(Player player, MopUpDungeonReq ask)
    {
        var stage = Find(player, ask.dungeonId, ask.times);
        var tries = Dungeons.Tries(player, stage.id);
        int free = Free(player);
        int refused =
            ask.times > 1 && server.Feature<Vip>().Times(player.Role, Vip.SweepSeries) == 0 ? Status.VIP_EFFECT_NOT_OPEN
            : tries.Left(stage.num, stage.num) < ask.times ? Status.DAILY_CHALLENGE_TIMES_LIMIT
            : free != Unlimited && free - Used(player) < ask.times ? Status.MOP_UP_TIME_NOT_ENOUGH
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        server.Drops.Check(player.Role, stage.ruleId);
        player.Pay(Currency.Energy, (long)stage.expendVit * ask.times);
        tries.Used += ask.times;
        Today(player).Used += ask.times;
        var answer = new MopUpDungeonRes();
        for (int run = 0; run < ask.times; run++)
        {
            answer.results.Add(new ChallengeResult { winnerId = player.Role.Id, star = AllStars, items = { player.GiveDrop(stage.ruleId) } });
        }

        player.Did(DeedKind.StageWon, stage.id, ask.times);
        player.Tell(News(player));
        server.Feature<Dungeons>().TellStage(player, stage);
        return answer;
    }

    private BuyMopUpTimesRes Buy(Player player, BuyMopUpTimesReq ask)
    {
        Find(player, ask.dungeonId, ask.times);
        player.Pay(Currency.Diamond, (long)server.Content.Setting(Price) * ask.times);
        Today(player).Bought = Today(player).Used - Used(player) + ask.times;
        player.Tell(News(player));
        return new BuyMopUpTimesRes();
    }

    private ZhuXianPeiZhi Find(Player player, int id, int times)
    {
        var stage = server.Feature<Dungeons>().FindStory(id);
        return player.Role.Own<DungeonProgress>().Stars.GetValueOrDefault(id) < AllStars ? throw new Refusal(Status.MOP_UP_STAR_NOT_ENOUGH)
            : times is < 1 or > MostAtOnce ? throw new Refusal(Status.NOT_ALLOW_MOP_UP)
            : stage;
    }
}
