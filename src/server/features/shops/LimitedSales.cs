namespace Practice;

/// <summary>Every evening some goods are cheaper for some hours, each only a few times for a role.</summary>
public sealed class LimitedSales(PracticeServer server) : IFeature
{
    private const int FirstHour = 18;
    private const int Diamonds = 1; // a kind of money

    private static readonly Offer[] Offers =
    [
        new(1, 20002, 3, 30, 48, 2),
        new(2, 51022, 5, 60, 90, 2),
        new(3, 20003, 1, 55, 80, 3),
        new(4, 10, 3, 40, 60, 3),
        new(5, 11, 20, 25, 40, 5),
        new(6, 47132, 1, 380, 500, 1),
    ];

    private OpenTimes hours = null!;

    public void Register(Answers on)
    {
        hours = server.Feature<Calendar>().Hours($"{FirstHour}:00", "24:00");
        server.Feature<OperatingActivities>().Add(OperatingActivityType.LimitedSale, new OperatingActivity(_ => IsOn, static _ => false));
        server.Feature<Calendar>().Watch(hours, _ =>
        {
            foreach (var player in server.Players)
            {
                server.Feature<OperatingActivities>().Tell(player, OperatingActivityType.LimitedSale);
                player.Tell(new TimeLimitedSalesNty());
            }
        });
        on.Request<TimeLimitedSalesReq, TimeLimitedSalesRes>((player, _) =>
        {
            player.Tell(new TimeLimitedSalesInfo
            {
                buyGoodsInfo = { Offers.Select(offer => new BuyGoodsInfo { goodsNumber = offer.Id, remainBuyCount = Left(player, offer) }) },
            });
            return Describe();
        });
        on.Request<TimeLimitedSalesBuyReq, TimeLimitedSalesBuyRes>((player, ask) =>
        {
            var offer = Array.Find(Offers, offer => offer.Id == ask.goodsNumber) ?? throw new Refusal(Status.NOT_HAD_COMMODITY);
            if (!IsOn)
            {
                throw new Refusal(Status.ACTIVITY_OVER);
            }
            if (Left(player, offer) < 1)
            {
                throw new Refusal(Status.COMMODITY_HAD_SOLD);
            }

            server.Feature<Fashions>().CheckSale(player.Role, offer.Item);
            player.Pay(Currency.Diamond, offer.Price);
            Today(player, offer).Bought++;
            player.Give(offer.Item, offer.Count);
            return new TimeLimitedSalesBuyRes { goodsNumber = offer.Id, remainBuyCount = Left(player, offer), itemId = offer.Item };
        });
    }

    private bool IsOn => server.Feature<Calendar>().IsOn(hours);

    private static Daily Today(Player player, Offer offer) => Daily.Of(player, $"sale {offer.Id}");

    private static int Left(Player player, Offer offer) => offer.Times - Today(player, offer).Bought;

    private TimeLimitedSalesRes Describe()
    {
        var (begin, midnight) = (server.Time.SecondOf(server.Time.Clock.Date.AddHours(FirstHour)), server.Time.BeginOf(server.Time.Day + 1));
        var sale = new TimeLimitedSalesRes { beginTime = begin, endTime = midnight };
        sale.goods.AddRange(Offers.Select(offer => new SingleGoods
        {
            goodsNumber = offer.Id,
            goodsInfo = new SingleGoods.GoodsInfo { cfgId = offer.Item, count = offer.Count },
            priceInfo = new SingleGoods.PriceInfo { type = Diamonds, price = offer.Price, originalCost = offer.UsualPrice },
            limitBuyCount = offer.Times,
            limitSecond = midnight,
            beginUtc = begin,
            endUtc = midnight,
        }));
        return sale;
    }

    private sealed record Offer(int Id, int Item, int Count, int Price, int UsualPrice, int Times);
}
