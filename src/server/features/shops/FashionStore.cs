namespace Practice;

/// <summary>Sells fashion, for a month or for good. Clients name the price that they were shown, which only says what they chose.</summary>
internal sealed class FashionStore(PracticeServer server)
{
    /// <summary>Its number among the stores.</summary>
    public const int Id = 3;

    /// <summary>The item, and its number among the kinds of money.</summary>
    private const int Diamond = 3;
    private const int Diamonds = 1;

    private static readonly TimeSpan Month = TimeSpan.FromDays(30);

    public StoreInfo Describe() => new() { storeId = Id, storeExtra = new StoreExtra(), goodsInfo = { server.Content.All<SShiZhuang>().Select(Describe) } };

    public BuyGoodsRes Buy(Player player, BuyGoodsReq ask)
    {
        var row = server.Content.Row<SShiZhuang>(ask.iId);
        var fashion = server.Content.All<ShiZhuangXiTong>().FirstOrDefault(fashion => fashion.mallID == ask.iId);
        if (row == null || fashion == null || ask.count != 1 || ask.price < 0 || (ask.price != row.Price2 && ask.price != row.Price3))
        {
            throw new Refusal(Status.FASHION_CAN_NOT_BUY);
        }

        bool isForAMonth = ask.price == row.Price2;
        server.Feature<Fashions>().CheckSale(player.Role, fashion.itemsID);
        player.Pay(Diamond, isForAMonth ? row.Price2 : row.Price3);
        server.Feature<Fashions>().Give(player, fashion.ID, isForAMonth ? (int)Month.TotalSeconds : 0);
        return new BuyGoodsRes { storeId = Id, goodsInfo = Describe(row) };
    }

    private static StoreGoodsInfo Describe(SShiZhuang row) => new()
    {
        iId = row.Id,
        itemId = row.itemId,
        moneyType = Diamonds,
        unitPrice = { row.Price2, row.Price3 },
    };
}
