namespace Practice;

/// <summary>
/// What real money buys. There is no publisher here: whoever asks gets it, and is told that it costs nothing.
/// Everything behind the payment is real: diamonds, cards, chests, VIP experience, what is first and what is daily.
/// </summary>
public sealed class Recharges(PracticeServer server) : IFeature
{
    // What clients call the result of a purchase.
    private const int FundOfDays = 1;
    private const int Box = 2;
    private const int FundOfCareers = 3;

    private const int NothingPaidText = 508121;
    private const int NothingPaidForText = 508122;

    private const int BoxesADay = 3;
    private const int Diamond = 3;
    private const int ExperienceOfMoney = 10; // for each unit of money, as diamonds bring it, too

    private static readonly RechargeGoods[] Goods =
    [
        new(1, 6, Diamonds: 60, First: 60, Icon: 731201),
        new(2, 30, Diamonds: 300, First: 300, Icon: 731202),
        new(3, 68, Diamonds: 680, More: 40, First: 680, Icon: 731203),
        new(4, 128, Diamonds: 1280, More: 100, First: 1280, Icon: 731204),
        new(5, 328, Diamonds: 3280, More: 320, First: 3280, Icon: 731205),
        new(6, 648, Diamonds: 6480, More: 800, First: 6480, Icon: 731206),
        new(11, 1, Chest: 20002),
        new(12, 3, Chest: 20004),
        new(13, 6, Chest: 20003),
        new(31, 30, Fund: FundOfDays),
        new(32, 68, Fund: FundOfCareers),
        new(21, 12, Card: 1),
        new(22, 30, Card: 2),
        new(23, 98, Card: 3),
    ];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Describe(player));
        on.NewDay += (player, _) => player.Tell(Describe(player)); // chests can be bought again
        on.Request<RechargeGoodsReq, RechargeGoodsRes>((_, _) => new RechargeGoodsRes { Info = { Goods.Select(Describe) } });
        on.Request<RechargeDiamondReq, RechargeDiamondRes>(Buy);
    }

    /// <summary>Whatever rewards payments hears of this one.</summary>
    public static void Count(Player player, int price)
    {
        var own = player.Role.Own<Payments>();
        own.Paid += price;
        player.Did(DeedKind.Recharged, amount: price * ExperienceOfMoney);
        player.Tell(new RechargeRmbNty { rechargeRmb = own.Paid });
    }

    private static RechargeGoodsInfo Describe(RechargeGoods goods, int place)
    {
        var info = new RechargeGoodsInfo
        {
            indexes = place + 1,
            ID = goods.Id,
            order = goods.Card + goods.Fund > 0 ? 0 : place + 1, // those have pages of their own
            rmb = goods.Price,
            result = goods.Chest > 0 ? Box : goods.Fund,
            diamonds = goods.Diamonds,
            addDiamonds = goods.More,
            firstDiamonds = goods.First,
            diamondsIcon = goods.Icon,
            vip = goods.Card,
        };
        if (goods.Chest > 0)
        {
            info.dropID.Add(new Dict { key = goods.Chest, value = "1" });
        }
        return info;
    }

    private RechargeInfosLoginPush Describe(Player player)
    {
        var own = player.Role.Own<Payments>();
        return new RechargeInfosLoginPush
        {
            rechargeDiamond = player.Role.Own<VipState>().Recharged,
            rechargeRmb = own.Paid,
            rechargeInfos = { Goods.Where(goods => own.Times.ContainsKey(goods.Id)).Select(goods => Describe(player, goods)) },
            info = { server.Feature<FirstPay>().Gifts(player.Role) },
        };
    }

    private static Daily Today(Player player, RechargeGoods goods) => Daily.Of(player, $"recharge {goods.Id}");

    private static RechargeInfo Describe(Player player, RechargeGoods goods) => new()
    {
        id = goods.Id,
        num = player.Role.Own<Payments>().Times.GetValueOrDefault(goods.Id),
        dayNum = Today(player, goods).Bought,
    };

    private RechargeDiamondRes Buy(Player player, RechargeDiamondReq ask)
    {
        var goods = Array.Find(Goods, goods => goods.Id == ask.id) ?? throw new Refusal(Status.NOT_HAD_COMMODITY);
        if (goods.Chest > 0 && Today(player, goods).Bought >= BoxesADay)
        {
            throw new Refusal(Status.UPPER_LIMITED_BUY_TIMES);
        }

        if (goods.Fund > 0 && Funds.Has(player.Role, goods.Fund == FundOfCareers))
        {
            throw new Refusal(Status.FUND_HAD_BUY);
        }

        server.Log.Note($"practice purchase: {player} gets {goods} for nothing");
        var own = player.Role.Own<Payments>();
        bool isFirst = own.Times.GetValueOrDefault(goods.Id) == 0;
        own.Times[goods.Id] = own.Times.GetValueOrDefault(goods.Id) + 1;
        Today(player, goods).Bought++;
        var success = new RechargeSuccessNty { id = goods.Id };
        Grant(player, goods, isFirst, success);
        Count(player, goods.Price);
        player.Tell(new RechargeInfoChangeNty { rechargeInfos = { Describe(player, goods) } });
        success.info = server.Content.Text(success.item.Count > 0 ? NothingPaidForText : NothingPaidText);
        player.Tell(success);
        return new RechargeDiamondRes { id = goods.Id };
    }

    private void Grant(Player player, RechargeGoods goods, bool isFirst, RechargeSuccessNty success)
    {
        if (goods.Diamonds > 0)
        {
            int count = goods.Diamonds + (isFirst ? goods.First : goods.More);
            player.Give(Diamond, count);
            success.item.Add(new Item { itemId = Diamond, count = count });
        }
        if (goods.Chest > 0)
        {
            player.Give(goods.Chest);
            success.item.Add(new Item { itemId = goods.Chest, count = 1 });
        }
        if (goods.Fund > 0)
        {
            server.Feature<Funds>().Buy(player, goods.Fund == FundOfCareers);
        }
        server.Feature<Vip>().Reward(player, goods.Price * ExperienceOfMoney, goods.Card);
    }
}

/// <param name="More">diamonds on top, each time</param>
/// <param name="First">the same, the first time</param>
/// <param name="Card">of the VIP cards</param>
/// <param name="Fund">which of the funds</param>
internal sealed record RechargeGoods(int Id, int Price, int Diamonds = 0, int More = 0, int First = 0, int Icon = 0, int Chest = 0, int Card = 0, int Fund = 0);

public sealed class Payments
{
    /// <summary>By goods.</summary>
    public Dictionary<int, int> Times { get; set; } = [];

    public int Paid { get; set; }
}
