namespace Practice;

/// <summary>
/// Shops that have other goods for everybody at set hours, and in between for who pays for it. A lot is sold once; its
/// price is the one of the table.
/// </summary>
public sealed class Markets(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new ShopInfoLoginPush { shopInfos = { News(player.Role) } });
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                TellNews(player);
            }
        };
        on.Request<OpenShopReq, OpenShopRes>((player, ask) => new OpenShopRes { shopInfos = { Describe(player, Check(player.Role, ask.shopId)) } });
        on.Request<GetShopReq, GetShopRes>(Restock);
        on.Request<BuyShopCommodityReq, BuyShopCommodityRes>(Buy);
        foreach (string hour in server.Content.All<ShangChengBiao>().SelectMany(static shop => shop.RefreshTime).Distinct())
        {
            server.Feature<Calendar>().At(hour, () => server.Players.ToList().ForEach(TellNews));
        }
    }

    private void TellNews(Player player)
    {
        player.Tell(new ShopRefreshPush { shopInfos = { News(player.Role) } });
    }

    /// <summary>The shops that are open to the role, and which of them have goods that it hasn't seen.</summary>
    private IEnumerable<RefreshShopInfo> News(Role role) => server.Content.All<ShangChengBiao>()
        .Where(shop => role.Level >= shop.openLevel)
        .Select(shop => new RefreshShopInfo { shopId = shop.shopId, sysRefreshFlag = IsOld(StallOf(role, shop), shop.RefreshTime) });

    private ShangChengBiao Check(Role role, int id)
    {
        var shop = server.Content.Row<ShangChengBiao>(id) ?? throw new Refusal(Status.NO_HAD_THE_SHOP);
        return role.Level >= shop.openLevel ? shop : throw new Refusal(Status.SHOP_NOT_OPEN);
    }

    private static Stall StallOf(Role role, ShangChengBiao shop)
    {
        var stalls = role.Own<Stalls>().Shops;
        return stalls.TryGetValue(shop.shopId, out var stall) ? stall : stalls[shop.shopId] = new Stall();
    }

    private static Daily Restocked(Player player, ShangChengBiao shop) => Daily.Of(player, $"restocking {shop.shopId}");

    private GetShopInfos Describe(Player player, ShangChengBiao shop)
    {
        var stall = StallOf(player.Role, shop);
        if (IsOld(stall, shop.RefreshTime))
        {
            Draw(player.Role, stall, shop.commodityPool, shop.commodityQuantity);
        }

        int used = Restocked(player, shop).Used;
        var info = new GetShopInfos
        {
            shopId = shop.shopId,
            openLv = shop.openLevel,
            remainingRefreshTime = server.Time.Next(shop.RefreshTime) - server.Time.Second,
            useRefresh = used,
            remainRefresh = Prices(shop).Count - used,
        };
        info.commodities.AddRange(Show(stall));
        return info;
    }

    internal IEnumerable<CommodityInfo> Show(Stall stall) =>
        stall.Lots.Select(lot => server.Content.Row<ShangPinBiao>(lot)).OfType<ShangPinBiao>().Select(row => new CommodityInfo
        {
            commodityId = row.commodityId,
            itemId = row.resId,
            itemNum = row.resNum,
            unitPrice = row.unitPrice,
            moneyType = row.moneyType,
            sell = stall.Sold.Contains(row.commodityId),
        });

    /// <summary>There are new goods by now. A clock that was ahead may have drawn the old ones.</summary>
    internal bool IsOld(Stall stall, IEnumerable<string> hours) => stall.DrawnAt < server.Time.Last(hours) || stall.DrawnAt > server.Time.Second;

    /// <summary>From each pool so many, of those that suit the role.</summary>
    internal void Draw(Role role, Stall stall, IEnumerable<int> pools, IEnumerable<int> counts)
    {
        stall.DrawnAt = server.Time.Second;
        stall.Sold.Clear();
        stall.Lots.Clear();
        foreach (var (pool, count) in pools.Zip(counts))
        {
            var left = server.Content.All<ShangPinKu>()
                .Where(row => row.commodityPool == pool && role.Level >= row.startLv && (row.endLv == 0 || role.Level <= row.endLv) && (row.job == 0 || row.job == role.Career))
                .ToList();
            for (int i = 0; i < count && left.Count > 0; i++)
            {
                var drawn = server.Random.Draw(left, static row => row.weight);
                left.Remove(drawn);
                stall.Lots.Add(drawn.commodityId);
            }
        }
    }

    /// <summary>One for each time of the day.</summary>
    private List<ShouDongShuaXinFeiYong> Prices(ShangChengBiao shop) =>
        [.. server.Content.All<ShouDongShuaXinFeiYong>().Where(row => row.refreshPriceId == shop.refreshPrice).OrderBy(static row => row.refreshTime)];

    private GetShopRes Restock(Player player, GetShopReq ask)
    {
        var shop = Check(player.Role, ask.shopId);
        if (shop.initiativeRefresh != 1)
        {
            throw new Refusal(Status.SHOP_NO_ACTIVE_FRESH);
        }

        var (prices, today) = (Prices(shop), Restocked(player, shop));
        if (today.Used >= prices.Count)
        {
            throw new Refusal(Status.SHOP_REFRESH_TIME_LIMIT);
        }

        player.Pay(server.Content.ItemOfMoney(shop.refreshCostType), prices[today.Used].num);
        today.Used++;
        Draw(player.Role, StallOf(player.Role, shop), shop.commodityPool, shop.commodityQuantity);
        return new GetShopRes { shopInfos = { Describe(player, shop) } };
    }

    private BuyShopCommodityRes Buy(Player player, BuyShopCommodityReq ask)
    {
        var shop = Check(player.Role, ask.shopId);
        Sell(player, StallOf(player.Role, shop), ask.commodityId, shop.RefreshTime);
        return new BuyShopCommodityRes { commodityId = ask.commodityId };
    }

    /// <param name="hours">of new goods; what is older isn't sold any more</param>
    internal void Sell(Player player, Stall stall, int lot, IEnumerable<string> hours)
    {
        if (IsOld(stall, hours) || !stall.Lots.Contains(lot) || server.Content.Row<ShangPinBiao>(lot) is not { } row)
        {
            throw new Refusal(Status.NOT_HAD_COMMODITY);
        }
        if (stall.Sold.Contains(row.commodityId))
        {
            throw new Refusal(Status.COMMODITY_HAD_SOLD);
        }

        if (row.pvpLevel > server.Feature<Arena>().LevelOf(player))
        {
            throw new Refusal(Status.PVP_LV_NOT_ENOUGH);
        }

        server.Things.Check(row.resId);
        player.Pay(server.Content.ItemOfMoney(row.moneyType), (long)row.unitPrice * row.resNum);
        stall.Sold.Add(row.commodityId);
        player.Give(row.resId, row.resNum);
    }
}

/// <summary>What each shop has for a role.</summary>
public sealed class Stalls
{
    public Dictionary<int, Stall> Shops { get; set; } = [];
}

public sealed class Stall
{
    /// <summary>In the server's seconds.</summary>
    public int DrawnAt { get; set; }

    public List<int> Lots { get; set; } = [];
    public HashSet<int> Sold { get; set; } = [];
}
