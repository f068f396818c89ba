namespace Practice;

/// <summary>
/// People of the towns who take things for things. Their goods change every few hours, and each role finds its own. Of a
/// row's items the first is what one gets, the others are what is asked for it; equipment can be asked for, too. The best goods
/// are for those of whom one has heard.
/// </summary>
public sealed class Traders(PracticeServer server) : IFeature
{
    private const int Equipment = -1;
    private const int MostAsked = 3;

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(News(player.Role));
        on.Request<OpenNpcShopReq, OpenNpcShopRes>((player, ask) => new OpenNpcShopRes { shopInfo = Describe(player.Role, Check(ask.shopId)) });
        on.Request<ShoppingReq, ShoppingRes>(Trade);
        server.Content.All<NPCShangChengBiao>().ToList().ForEach(AwaitNews);
    }

    private static int Period(NPCShangChengBiao shop) => Math.Max(1, shop.RefreshTime) * 3600;

    private int NextTurn(NPCShangChengBiao shop) => ((server.Time.Second / Period(shop)) + 1) * Period(shop);

    private void AwaitNews(NPCShangChengBiao shop) => server.Time.After(TimeSpan.FromSeconds(NextTurn(shop) - server.Time.Second), () =>
    {
        foreach (var player in server.Players)
        {
            player.Tell(News(player.Role));
        }
        AwaitNews(shop);
    });

    private NpcShopStPush News(Role role)
    {
        var push = new NpcShopStPush();
        push.npcShopSt.AddRange(server.Content.All<NPCShangChengBiao>().Select(shop => new NpcShopSt
        {
            shopId = shop.shopId,
            nextUpdateTime = NextTurn(shop),
            sellOut = GoodsOf(role, shop).Stock.Values.All(static left => left == 0),
        }));
        return push;
    }

    private NPCShangChengBiao Check(int shop) => server.Content.Row<NPCShangChengBiao>(shop) ?? throw new Refusal(Status.NO_HAD_THE_SHOP);

    private TraderGoods GoodsOf(Role role, NPCShangChengBiao shop)
    {
        var all = role.Own<TradersGoods>().Shops;
        int turn = server.Time.Second / Period(shop);
        if (!all.TryGetValue(shop.shopId, out var goods) || goods.Turn != turn)
        {
            all[shop.shopId] = goods = new TraderGoods { Turn = turn };
            foreach (int library in shop.itemLibrary)
            {
                goods.Stock[server.Random.Draw([.. server.Content.All<ShangPinJiaoHuanKu>().Where(row => row.libraryId == library && Suits(role, row))], static row => row.weight).Id] = shop.itemlimit;
            }
        }
        return goods;
    }

    /// <summary>Nobody has pieces to spare of a step that he has left behind, or not reached.</summary>
    private bool Suits(Role role, ShangPinJiaoHuanKu row) => PriceOf(row).All(part => part.cfgId != Equipment
        || part.equipParams.step == server.Content.All<zZhuangBeiPeiZhiBiao>().Where(piece => piece.level <= role.Level).Max(static piece => piece.step));

    private NpcShopInfo Describe(Role role, NPCShangChengBiao shop)
    {
        var info = new NpcShopInfo { shopId = shop.shopId };
        foreach (var (id, left) in GoodsOf(role, shop).Stock)
        {
            var row = server.Content.Row<ShangPinJiaoHuanKu>(id)!;
            info.goodsInfo.Add(new NpcGoodsInfo
            {
                libIndex = id,
                itemId = row.itemId[0].key,
                itemCount = row.itemId[0].value,
                stock = left,
                reputation = ReputationFor(id),
                exchangeInfo = { PriceOf(row) },
            });
        }
        return info;
    }

    /// <summary>It is asked for, not spent.</summary>
    private int ReputationFor(int goods) => server.Content.Row<NPCShangPinKu>(goods)?.reputation ?? 0;

    private static IEnumerable<NpcExchangeInfo> PriceOf(ShangPinJiaoHuanKu row)
    {
        var price = row.itemId.Skip(1).Select(static item => new NpcExchangeInfo { cfgId = item.key, count = item.value });
        if (row.equipData.Split(',') is [var step, var quality, var position, var count])
        {
            price = price.Append(new NpcExchangeInfo
            {
                cfgId = Equipment,
                count = int.Parse(count),
                equipParams = new EquipParamInfo { step = int.Parse(step), quality = int.Parse(quality), position = int.Parse(position) },
            });
        }
        return price.Take(MostAsked);
    }

    private ShoppingRes Trade(Player player, ShoppingReq ask)
    {
        var shop = Check(ask.shopId);
        var stock = GoodsOf(player.Role, shop).Stock;
        if (ask.count != 1 || !stock.TryGetValue(ask.goodsId, out int left))
        {
            throw new Refusal(Status.NOT_HAD_COMMODITY);
        }
        if (left < 1)
        {
            throw new Refusal(Status.GOODS_SELLOUT);
        }
        if (player.Role.Has(Currency.Reputation) < ReputationFor(ask.goodsId))
        {
            throw new Refusal(Status.REPUTATION_NOT_ENOUGH);
        }

        var row = server.Content.Row<ShangPinJiaoHuanKu>(ask.goodsId)!;
        server.Things.Check(row.itemId[0].key);
        server.Feature<Fashions>().CheckSale(player.Role, row.itemId[0].key);
        var pieces = PriceOf(row).Where(static part => part.cfgId == Equipment).SelectMany(part => FindPieces(player.Role, part)).ToList();
        player.Pay([.. pieces.Select(piece => (piece, 1))], row.itemId.Skip(1).Select(static item => (item.key, (long)item.value)));
        stock[ask.goodsId] = --left;
        player.Give(row.itemId[0].key, row.itemId[0].value);
        if (stock.Values.All(static each => each == 0))
        {
            player.Tell(News(player.Role));
        }
        return new ShoppingRes { goodsId = ask.goodsId, count = 1, stock = left };
    }

    /// <summary>Pieces that nobody wears and that have no great attribute.</summary>
    private List<Stack> FindPieces(Role role, NpcExchangeInfo price)
    {
        var part = role.Own<Wardrobe>().Part(price.equipParams.position);
        var found = part.equips
            .Where(piece => piece.equipId != part.wearingId && SuitRules.CountBest(piece) == 0
                && server.Content.Row<Items>(piece.cfgId) is { } item && item.step == price.equipParams.step && item.color == price.equipParams.quality)
            .OrderBy(Wardrobe.CareFor).Take(price.count).Select(piece => server.Things.Find(role, piece.equipId)).ToList();
        return found.Count == price.count ? found : throw new Refusal(Status.ITEM_NOT_ENOUGH_COUNT);
    }
}

/// <summary>By the traders' shops.</summary>
public sealed class TradersGoods
{
    public Dictionary<int, TraderGoods> Shops { get; set; } = [];
}

public sealed class TraderGoods
{
    /// <summary>The hours for which they are there.</summary>
    public int Turn { get; set; }

    /// <summary>What is left of each.</summary>
    public Dictionary<int, int> Stock { get; set; } = [];
}
