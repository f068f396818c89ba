namespace Practice;

/// <summary>Purses of gold: one a day is everybody's, VIP levels have more, some of them for diamonds.</summary>
public sealed class GoldShop(PracticeServer server) : IFeature
{
    private const int Paid = 11; // kinds of privileges
    private const int Free = 12;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            var (free, paid) = Left(player);
            player.Send(new GoldBuyLoginPush { remainingFreeTimes = free, remainingBuyTimes = paid });
        };
        on.NewDay += (player, _) => TellLeft(player);
        on.Request<BuyGoldReq, BuyGoldRes>(Buy);
    }

    /// <summary>Counted by what was used, for the levels may rise in the course of a day.</summary>
    private static Daily Today(Player player) => Daily.Of(player, "gold");

    private (int Free, int Paid) Left(Player player)
    {
        var today = Today(player);
        return (Math.Max(0, Math.Max(1, Granted(player, Free)) - today.Used), Math.Max(0, Granted(player, Paid) - today.Bought));
    }

    private int Granted(Player player, int kind) => server.Feature<Vip>().Times(player.Role, kind);

    /// <summary>How many there are today may have changed.</summary>
    public void TellLeft(Player player)
    {
        var (free, paid) = Left(player);
        player.Tell(new GoldBuyChangedNty { remainingFreeTimes = free, remainingBuyTimes = paid });
    }

    private BuyGoldRes Buy(Player player, BuyGoldReq ask)
    {
        var (today, left) = (Today(player), Left(player));
        int had = Granted(player, Free) + Granted(player, Paid) - left.Free - left.Paid; // as clients reckon the price that they show
        var row = server.Content.Row<GouMaiCiShu>(Math.Max(1, had));
        if (left == (0, 0) || row == null)
        {
            throw new Refusal(Status.NOT_ENOUGH_GOLD_BUY_TIMES);
        }

        if (left.Free > 0)
        {
            today.Used++;
        }
        else
        {
            player.Pay(server.Content.ItemOfMoney(row.moneyType), row.cost);
            today.Bought++;
        }

        int times = row.burstMultiple[server.Random.Draw(row.burstProbability)];
        player.Gain(Currency.Gold, (long)server.Content.Row<Golds>(player.Role.Level)!.gainGold * times);
        TellLeft(player);
        return new BuyGoldRes { extPrize = times };
    }
}
