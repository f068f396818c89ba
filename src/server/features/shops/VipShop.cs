namespace Practice;

/// <summary>A shelf for each VIP level, from which everything can be had once a day, and once more for a price.</summary>
public sealed class VipShop(PracticeServer server) : IFeature
{
    private const int Pool = 4;
    private const int Diamonds = 1;
    private const int Refills = 1; // a day
    private const int PriceOfRefill = 50;

    public void Register(Answers on)
    {
        on.NewDay += (player, _) => player.Tell(Describe(player)); // it may be looked at
        on.Request<VipShopInfoReq, VipShopInfoRes>((player, _) => Describe(player));
        on.Request<VipShopRefreshReq, VipShopInfoRes>(Refill);
        on.Request<VipShopBuyReq, VipShopBuyRes>(Buy);
    }

    private static VipPurchases Today(Player player)
    {
        var own = player.Role.Own<VipPurchases>();
        if (own.Day != player.Server.Time.Day)
        {
            own.Day = player.Server.Time.Day;
            own.Refilled = 0;
            own.Bought.Clear();
        }
        return own;
    }

    private VipShopInfoRes Describe(Player player)
    {
        var today = Today(player);
        var info = new VipShopInfoRes { refreshNum = today.Refilled, totalRefreshNum = player.Role.VipLevel > 0 ? Refills : 0, refreshDiamond = PriceOfRefill };
        info.vipGoodsInfos.AddRange(server.Content.All<SShangPinKu>().Where(static row => row.goodsPool == Pool).Select(row => new VipShopGoodsInfo
        {
            indexId = row.Id,
            vipLv = row.vipLv,
            itemId = row.itemId,
            itemNum = row.stock,
            priceType = Diamonds,
            price = row.Price,
            isBuy = today.Bought.Contains(row.Id) ? 1 : 0,
        }));
        return info;
    }

    /// <summary>The card may have run out while the player looked at the shelf.</summary>
    private void CheckLevel(Role role, int level)
    {
        if (role.VipLevel < level)
        {
            throw new Refusal(Status.SHOP_VIP_LV_LIMIT);
        }
        if (!server.Feature<Vip>().IsPatron(role))
        {
            throw new Refusal(Status.VIP_EFFECT_NOT_OPEN);
        }
    }

    private VipShopInfoRes Refill(Player player, VipShopRefreshReq ask)
    {
        var today = Today(player);
        CheckLevel(player.Role, 1);
        if (today.Refilled >= Refills)
        {
            throw new Refusal(Status.SHOP_REFRESH_TIME_LIMIT);
        }
        if (!today.Bought.Any(sold => server.Content.Row<SShangPinKu>(sold)?.vipLv >= player.Role.VipLevel))
        {
            throw new Refusal(Status.SHOP_NO_FRESH); // it would be paid for nothing: the shelves below are closed
        }

        player.Pay(Currency.Diamond, PriceOfRefill);
        today.Refilled++;
        today.Bought.Clear();
        return Describe(player);
    }

    private VipShopBuyRes Buy(Player player, VipShopBuyReq ask)
    {
        if (server.Content.Row<SShangPinKu>(ask.indexId) is not { goodsPool: Pool } row)
        {
            throw new Refusal(Status.NOT_HAD_COMMODITY);
        }
        CheckLevel(player.Role, row.vipLv);
        if (Today(player).Bought.Contains(row.Id))
        {
            throw new Refusal(Status.COMMODITY_HAD_SOLD);
        }

        server.Things.Check(row.itemId);
        player.Pay(Currency.Diamond, row.Price);
        Today(player).Bought.Add(row.Id);
        player.Give(row.itemId, row.stock);
        return new VipShopBuyRes { indexId = row.Id, itemId = row.itemId, itemNum = row.stock };
    }
}

public sealed class VipPurchases
{
    public int Day { get; set; }
    public int Refilled { get; set; }
    public HashSet<int> Bought { get; set; } = [];
}
