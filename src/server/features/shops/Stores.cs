namespace Practice;

/// <summary>
/// The store of things for diamonds: a shelf for each kind, refilled at its hour, each role with a stock of its own. Goods
/// get cheaper or dearer by how often one has bought them.
/// </summary>
public sealed class Stores(PracticeServer server) : IFeature
{
    private const int Diamonds = 1;
    private const int Unlimited = -1;

    private FashionStore fashion = null!;

    public void Register(Answers on)
    {
        fashion = new FashionStore(server);
        on.Entered += player => player.Send(new StoreLoginPush());
        on.Request<GetStoreInfoReq, GetStoreInfoRes>((player, ask) => new GetStoreInfoRes
        {
            storeInfo = ask.storeId == FashionStore.Id ? fashion.Describe() : Describe(player.Role, Check(ask.storeId)),
        });
        on.Request<BuyGoodsReq, BuyGoodsRes>((player, ask) => ask.storeId == FashionStore.Id ? fashion.Buy(player, ask) : Buy(player, ask));
        foreach (string hour in Shelves.Select(static shelf => shelf.stockRefreshTime).Distinct())
        {
            server.Feature<Calendar>().At(hour, TellNews);
        }
    }

    private IEnumerable<SShangChengLeiXing> Shelves => server.Content.All<SShangChengLeiXing>().Where(static shelf => shelf.goodsPool > 0);

    private void TellNews()
    {
        server.TellAll(new StoreRefreshPush
        {
            info = { Shelves.Select(static shelf => new StoreRefreshInfo { storeId = shelf.shopId, sysRefreshFlag = true }) },
        });
    }

    private SShangChengLeiXing Check(int store) =>
        Shelves.FirstOrDefault(shelf => shelf.shopId == store) ?? throw new Refusal(Status.NO_HAD_THE_SHOP);

    /// <summary>What the role has bought since the shelf was last refilled.</summary>
    private Dictionary<int, int> Bought(Role role, SShangChengLeiXing shelf)
    {
        var shelves = role.Own<StoreShelves>();
        int refilled = server.Time.Last([shelf.stockRefreshTime]);
        if (!shelves.Shelves.TryGetValue(shelf.shopId, out var own) || own.At != refilled)
        {
            shelves.Shelves[shelf.shopId] = own = new StoreShelf { At = refilled };
        }
        return own.Bought;
    }

    private StoreInfo Describe(Role role, SShangChengLeiXing shelf)
    {
        var info = new StoreInfo { storeId = shelf.shopId, storeExtra = Extra(role, shelf) };
        info.goodsInfo.AddRange(server.Content.All<SShangPinKu>().Where(row => row.goodsPool == shelf.goodsPool).Select(row => Describe(role, shelf, row)));
        return info;
    }

    private StoreExtra Extra(Role role, SShangChengLeiXing shelf) => new()
    {
        refreshData = { 0 },
        stockRefreshTime = shelf.stockRefreshTime,
        LmtRefreshTime = { shelf.stockRefreshTime },
        buyTimes = Bought(role, shelf).Values.Sum(),
        vipLmtTimes = shelf.limit > 0 ? shelf.limit : Unlimited,
    };

    private StoreGoodsInfo Describe(Role role, SShangChengLeiXing shelf, SShangPinKu row)
    {
        var goods = new StoreGoodsInfo
        {
            iId = row.Id,
            itemId = row.itemId,
            unitPrice = { row.Price },
            moneyType = Diamonds,
            buyTimes = Bought(role, shelf).GetValueOrDefault(row.Id),
            stockCfg = row.stock > 0 ? row.stock : Unlimited,
            extraInfo = new GoodsExtra { vipLvLmt = row.vipLv },
        };
        goods.extraInfo.discountIds.AddRange(row.discount);
        return goods;
    }

    private BuyGoodsRes Buy(Player player, BuyGoodsReq ask)
    {
        var (role, shelf) = (player.Role, Check(ask.storeId));
        var row = server.Content.Row<SShangPinKu>(ask.iId);
        if (row?.goodsPool != shelf.goodsPool || ask.count < 1)
        {
            throw new Refusal(Status.NOT_HAD_COMMODITY);
        }
        if (role.VipLevel < row.vipLv)
        {
            throw new Refusal(Status.SHOP_VIP_LV_LIMIT);
        }

        var bought = Bought(role, shelf);
        int before = bought.GetValueOrDefault(row.Id);
        if ((row.stock > 0 && ask.count > row.stock - before) || (shelf.limit > 0 && ask.count > shelf.limit - bought.Values.Sum()))
        {
            throw new Refusal(Status.STOCK_NOT_ENOUGH);
        }

        server.Things.Check(row.itemId);
        player.Pay(Currency.Diamond, StorePrices.Sum(row.Price, row.discount, before, ask.count));
        bought[row.Id] = before + ask.count;
        player.Give(row.itemId, ask.count);
        return new BuyGoodsRes { storeId = shelf.shopId, goodsInfo = Describe(role, shelf, row), extra = Extra(role, shelf) };
    }
}

/// <summary>By the stores' numbers.</summary>
public sealed class StoreShelves
{
    public Dictionary<int, StoreShelf> Shelves { get; set; } = [];
}

public sealed class StoreShelf
{
    /// <summary>When it was refilled, in the server's seconds.</summary>
    public int At { get; set; }

    /// <summary>By goods.</summary>
    public Dictionary<int, int> Bought { get; set; } = [];
}
