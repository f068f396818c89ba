using System.Globalization;

namespace Practice;

/// <summary>A guild's shop: the higher its level, the more there is for what a member has contributed.</summary>
public sealed class GuildMarket(PracticeServer server) : IFeature
{
    private const string Restocked = "restocking the guild's shop";

    private Markets Markets => server.Feature<Markets>();

    public void Register(Answers on)
    {
        on.Entered += player => TellNews(player);
        on.NewDay += (player, _) => TellNews(player, true); // restocking costs the first price again
        on.Request<QueryGuildShopInfoReq, QueryGuildShopInfoRes>((player, _) => Describe(player));
        on.Request<CostRefreshGuildShopReq, CostRefreshGuildShopRes>(Restock);
        on.Request<BuyReq, BuyRes>((player, ask) =>
        {
            Markets.Sell(player, player.Role.Own<GuildStall>().Stall, ask.goodsId, Demand(player).RefreshTime);
            return new BuyRes { goodsId = ask.goodsId };
        });
        foreach (string hour in server.Content.All<GongHuiShangDian>().SelectMany(static shop => shop.RefreshTime).Distinct())
        {
            server.Feature<Calendar>().At(hour, () => server.Players.ToList().ForEach(player => TellNews(player)));
        }
    }

    private GongHuiShangDian Demand(Player player) => RowOf(server.Feature<Guilds>().Demand(player.Role)) ?? throw new Refusal(Status.SHOP_NOT_OPEN);

    private GongHuiShangDian? RowOf(Guild guild) => server.Content.All<GongHuiShangDian>().FirstOrDefault(shop => shop.lv == guild.Level);

    private void TellNews(Player player, bool isNewDay = false)
    {
        if (server.Feature<Guilds>().Of(player.Role) is { } guild && RowOf(guild) is { } shop)
        {
            player.Tell(new GuildShopPush
            {
                data = new GuildShopExtraData
                {
                    refreshFlag = isNewDay || Markets.IsOld(player.Role.Own<GuildStall>().Stall, shop.RefreshTime),
                    refreshLimit = shop.refreshTime,
                    useRefreshTime = Daily.Of(player, Restocked).Used,
                },
            });
        }
    }

    private QueryGuildShopInfoRes Describe(Player player)
    {
        var (shop, stall) = (Demand(player), player.Role.Own<GuildStall>().Stall);
        if (Markets.IsOld(stall, shop.RefreshTime))
        {
            Markets.Draw(player.Role, stall, shop.commodityPool, shop.commodityQuantity);
        }
        var answer = new QueryGuildShopInfoRes
        {
            shopLv = shop.lv,
            remainingRefreshTime = server.Time.Next(shop.RefreshTime) - server.Time.Second,
            useRefresh = Daily.Of(player, Restocked).Used,
            refreshLimit = shop.refreshTime,
        };
        answer.info.AddRange(Markets.Show(stall));
        return answer;
    }

    private CostRefreshGuildShopRes Restock(Player player, CostRefreshGuildShopReq ask)
    {
        var (shop, today) = (Demand(player), Daily.Of(player, Restocked));
        if (shop.initiativeRefresh != 1)
        {
            throw new Refusal(Status.SHOP_NO_ACTIVE_FRESH);
        }
        if (today.Used >= shop.refreshTime)
        {
            throw new Refusal(Status.SHOP_REFRESH_TIME_LIMIT);
        }

        string[] prices = shop.RefreshPrice.Split(';');
        player.Pay(server.Content.ItemOfMoney(shop.refreshCostType), int.Parse(prices[Math.Min(today.Used, prices.Length - 1)], CultureInfo.InvariantCulture));
        today.Used++;
        Markets.Draw(player.Role, player.Role.Own<GuildStall>().Stall, shop.commodityPool, shop.commodityQuantity);
        var now = Describe(player);
        return new CostRefreshGuildShopRes
        {
            shopLv = now.shopLv,
            remainingRefreshTime = now.remainingRefreshTime,
            useRefresh = now.useRefresh,
            refreshLimit = now.refreshLimit,
            info = { now.info },
        };
    }
}

/// <summary>What a member finds there. A new guild has no other goods for him on the same day.</summary>
public sealed class GuildStall
{
    public Stall Stall { get; set; } = new();
}
