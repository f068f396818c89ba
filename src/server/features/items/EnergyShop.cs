/*
 * Refills energy when a new day begins and sells more of it for diamonds, up to a daily number of
 * purchases. Info works out the count and the limit both for what the client is told and for the
 * check in Buy.
 */
namespace Practice;

/// <summary>Energy for dungeons: full again every day, and to be bought between.</summary>
public sealed class EnergyShop(PracticeServer server) : IFeature
{
    private const int Purchases = 1; // kind of privilege
    private const int ForEverybody = 2;

    public void Register(Answers on)
    {
        on.NewDay += (player, _) =>
        {
            // Energy is only ever raised here: a role with more than EnergyLimit keeps what it
            // has.
            player.Role.Purse[Currency.Energy] = Math.Max(player.Role.Has(Currency.Energy), Role.EnergyLimit);
            TellPurchases(player);
        };
        on.Entered += player => player.Send(new EnergyLoginPush { buyInfo = Info(player) });
        on.Request<BuyEnergyReq, BuyEnergyRes>(Buy);
    }

    /// <summary>How many there are today has changed.</summary>
    public void TellPurchases(Player player) => player.Tell(new EnergyChangedNty { buyInfo = Info(player) });

    private static Daily Today(Player player) => Daily.Of(player, "energy");

    private EnergyBuyInfo Info(Player player) => new()
    {
        buyTimes = Today(player).Bought,
        maxBuyTimes = ForEverybody + server.Feature<Vip>().Times(player.Role, Purchases),
    };

    private BuyEnergyRes Buy(Player player, BuyEnergyReq ask)
    {
        var info = Info(player);
        if (info.buyTimes >= info.maxBuyTimes)
        {
            throw new Refusal(Status.ENERGY_BUY_TIMES_LIMIT);
        }

        var prices = server.Content.All<TiLiGouMai>();
        // Looks for the row of the purchase about to be made: after 2 purchases, the row with
        // buyTimes 3. When no row fits, the last one sets the price, so the table needs at least
        // one row.
        player.Pay(Currency.Diamond, (prices.FirstOrDefault(row => row.buyTimes == info.buyTimes + 1) ?? prices[^1]).needDiamond);
        player.Gain(Currency.Energy, server.Content.All<Energy>()[0].buyEnergyVal);
        // Must go up before TellPurchases, which reads the count again.
        Today(player).Bought++;
        TellPurchases(player);
        player.Did(DeedKind.SystemUsed, SystemID.Strength);
        return new BuyEnergyRes();
    }
}
