using Game;
using GameData;
using Package;

namespace Practice.Tests;

/// <summary>Whatever is bought costs what its table says, once, and only while it is there.</summary>
public sealed class ShopTests : ServerTest
{
    private const int Flea = 3;
    private const int Growth = 2;
    private const int Diamond = 3;
    private const int Gold = 2;

    private readonly WireClient ann;
    private readonly Player player;

    public ShopTests()
        : base(hour: 10)
    {
        ann = Come("ann");
        player = Server.Players[0];
        player.Role.Level = 12;
        player.Role.Purse[Currency.Gold] = 1_000_000;
        player.Role.Purse[Currency.Diamond] = 10_000;
    }

    [Fact]
    public void TheMarketSellsALotOnceUntilItHasOthers()
    {
        ann.Send(new OpenShopReq { shopId = Flea });
        var shop = ann.Expect<OpenShopRes>().shopInfos[0];
        Assert.Equal((12, 2 * 3600), (shop.commodities.Count, shop.remainingRefreshTime));
        var lot = shop.commodities.First(lot => lot.moneyType == MoneyType.Gold);
        ann.Send(new BuyShopCommodityReq { shopId = Flea, commodityId = lot.commodityId });
        ann.Expect<BuyShopCommodityRes>();
        Assert.Equal(1_000_000 - (lot.unitPrice * lot.itemNum), player.Role.Has(Currency.Gold));
        ann.Send(new BuyShopCommodityReq { shopId = Flea, commodityId = lot.commodityId });
        ann.ExpectFrame<BuyShopCommodityRes>(Status.COMMODITY_HAD_SOLD);

        Server.Step(2 * 3600);
        Assert.Contains(ann.Expect<ShopRefreshPush>().shopInfos, news => news is { shopId: Flea, sysRefreshFlag: true });
        ann.Send(new BuyShopCommodityReq { shopId = Flea, commodityId = shop.commodities[^1].commodityId }); // still on an old list
        ann.ExpectFrame<BuyShopCommodityRes>(Status.NOT_HAD_COMMODITY);
        foreach (int price in (int[])[10, 20, 40, 80])
        {
            long before = player.Role.Has(Currency.Diamond);
            ann.Send(new GetShopReq { shopId = Flea });
            Assert.DoesNotContain(ann.Expect<GetShopRes>().shopInfos[0].commodities, static lot => lot.sell);
            Assert.Equal(before - price, player.Role.Has(Currency.Diamond));
        }
        ann.Send(new GetShopReq { shopId = Flea });
        ann.ExpectFrame<GetShopRes>(Status.SHOP_REFRESH_TIME_LIMIT);
    }

    [Theory]
    [InlineData(0, Status.NOT_HAD_COMMODITY)]
    [InlineData(-5, Status.NOT_HAD_COMMODITY)]
    [InlineData(11, Status.STOCK_NOT_ENOUGH)]
    [InlineData(int.MaxValue, Status.STOCK_NOT_ENOUGH)]
    public void TheStoreKeepsToItsStock(int count, int refusal)
    {
        int goods = Server.Content.All<SShangPinKu>().First(row => row.goodsPool == Growth).Id;
        ann.Send(new BuyGoodsReq { storeId = Growth, iId = goods, count = count, price = 1 });
        ann.ExpectFrame<BuyGoodsRes>(refusal);
        Assert.Equal(10_000, player.Role.Has(Currency.Diamond));
    }

    [Fact]
    public void ThousandPurchasesCostWhatThePricesSay()
    {
        player.Role.Purse[Currency.Diamond] = 1_000_000;
        var random = new Random(7);
        long spent = 0;
        for (int i = 0; i < 1000; i++)
        {
            int shelf = random.Next(1, 3);
            ann.Send(new GetStoreInfoReq { storeId = shelf });
            var info = ann.Expect<GetStoreInfoRes>().storeInfo;
            var goods = info.goodsInfo[random.Next(info.goodsInfo.Count)];
            int count = random.Next(1, 4);
            long price = Rules.StorePrices.Sum(goods.unitPrice[0], goods.extraInfo.discountIds, goods.buyTimes, count);
            bool isThere = count <= goods.stockCfg - goods.buyTimes && (info.storeExtra.vipLmtTimes < 0 || count <= info.storeExtra.vipLmtTimes - info.storeExtra.buyTimes);
            ann.Send(new BuyGoodsReq { storeId = shelf, iId = goods.iId, count = count });
            ann.ExpectFrame<BuyGoodsRes>(isThere ? Status.SUCCESS : Status.STOCK_NOT_ENOUGH);
            spent += isThere ? price : 0;
            Assert.Equal(1_000_000 - spent, player.Role.Has(Currency.Diamond));
            if (i % 50 == 0)
            {
                Server.Step(86400);
            }
        }
        Assert.True(spent > 0);
    }

    [Fact]
    public void APurseOfGoldADayIsFree()
    {
        long before = player.Role.Has(Currency.Gold);
        ann.Send(new BuyGoldReq());
        int times = ann.Expect<BuyGoldRes>().extPrize;
        Assert.Equal(before + (2700 * times), player.Role.Has(Currency.Gold));
        ann.Send(new BuyGoldReq());
        ann.ExpectFrame<BuyGoldRes>(Status.NOT_ENOUGH_GOLD_BUY_TIMES);
        Server.Step(86400);
        ann.Send(new BuyGoldReq());
        ann.Expect<BuyGoldRes>();
    }

    [Fact]
    public void TheShelfOfAVipLevelSellsWhileACardRunsAndIsRefilledWhenSomethingIsMissing()
    {
        player.Role.VipLevel = 1;
        Buy(Status.VIP_EFFECT_NOT_OPEN);
        Server.Do(() => Server.Feature<Practice.Vip>().Reward(player, 0, 1));
        Refill(Status.SHOP_NO_FRESH);
        Buy();
        Buy(Status.COMMODITY_HAD_SOLD);
        player.Role.VipLevel = 2;
        Refill(Status.SHOP_NO_FRESH);
        player.Role.VipLevel = 1;
        Refill();
        Buy();

        void Buy(int state = 0)
        {
            ann.Send(new VipShopBuyReq { indexId = 411 });
            ann.ExpectFrame<VipShopBuyRes>(state);
        }

        void Refill(int state = 0)
        {
            ann.Send(new VipShopRefreshReq());
            ann.ExpectFrame<VipShopInfoRes>(state);
        }
    }

    [Fact]
    public void TheHighestVipBuysAllItsPursesOfGold()
    {
        const int card = 3;
        Server.Do(() => Server.Feature<Practice.Vip>().Reward(player, 100_000, card));
        long before = player.Role.Has(Currency.Diamond);
        for (int purse = 0; purse < 10; purse++)
        {
            ann.Send(new BuyGoldReq());
            ann.Expect<BuyGoldRes>();
        }
        Assert.Equal(before - 15 - 20 - (6 * 25), player.Role.Has(Currency.Diamond));
        ann.Send(new BuyGoldReq());
        ann.ExpectFrame<BuyGoldRes>(Status.NOT_ENOUGH_GOLD_BUY_TIMES);
    }

    [Fact]
    public void ATraderTakesHisPriceOrNothing()
    {
        const int shop = 2001;
        ann.Send(new OpenNpcShopReq { shopId = shop });
        var goods = ann.Expect<OpenNpcShopRes>().shopInfo.goodsInfo[0];
        ann.Send(new ShoppingReq { shopType = ShopType.ST.NpcShop, shopId = shop, goodsId = goods.libIndex });
        ann.ExpectFrame<ShoppingRes>(Status.ITEM_NOT_ENOUGH_COUNT);
        Server.Do(() => goods.exchangeInfo.ForEach(price => player.Give(price.cfgId, 2 * price.count)));
        for (int left = 1; left >= 0; left--)
        {
            ann.Send(new ShoppingReq { shopType = ShopType.ST.NpcShop, shopId = shop, goodsId = goods.libIndex });
            Assert.Equal(left, ann.Expect<ShoppingRes>().stock);
        }
        Assert.Equal(0, Server.Things.Count(player.Role, goods.exchangeInfo[0].cfgId));
        ann.Send(new ShoppingReq { shopType = ShopType.ST.NpcShop, shopId = shop, goodsId = goods.libIndex });
        ann.ExpectFrame<ShoppingRes>(Status.GOODS_SELLOUT);
    }

    [Fact]
    public void ATraderTakesSparePiecesButNoneThatIsWorn()
    {
        const int shop = 2001;
        const int goods = 22; // for two green shoulders of the second step
        const int shoulders = 409005;
        ann.Send(new OpenNpcShopReq { shopId = shop });
        ann.Expect<OpenNpcShopRes>();
        Server.Do(() =>
        {
            player.Role.Own<TradersGoods>().Shops[shop].Stock[goods] = 2;
            player.Give(shoulders, 2);
        });
        var part = player.Role.Own<Wardrobe>().Part(9);
        part.wearingId = part.equips.Find(static piece => piece.cfgId == shoulders).equipId;
        Trade(Status.ITEM_NOT_ENOUGH_COUNT);
        var starred = part.equips.Last(static piece => piece.cfgId == shoulders);
        starred.star = 3;
        Server.Do(() => player.Give(shoulders, 2));
        Trade(Status.SUCCESS);
        Assert.Equal([part.wearingId, starred.equipId], part.equips.Where(static piece => piece.cfgId == shoulders).Select(static piece => piece.equipId));

        void Trade(int refusal)
        {
            ann.Send(new ShoppingReq { shopType = ShopType.ST.NpcShop, shopId = shop, goodsId = goods });
            ann.ExpectFrame<ShoppingRes>(refusal);
        }
    }

    [Fact]
    public void ATraderKeepsHisBestForThoseOfWhomHeHasHeard()
    {
        const int shop = 2001;
        const int goods = 16; // a phoenix's wings for three pearls
        ann.Send(new OpenNpcShopReq { shopId = shop });
        int needed = ann.Expect<OpenNpcShopRes>().shopInfo.goodsInfo.Find(static offer => offer.libIndex == goods).reputation;
        Server.Do(() =>
        {
            player.Give(21006, 3);
            player.Role.Purse[Currency.Reputation] = needed - 1;
        });
        Trade(Status.REPUTATION_NOT_ENOUGH);
        Server.Do(() => player.Role.Purse[Currency.Reputation] = needed);
        Trade(Status.SUCCESS);
        Assert.Equal(needed, player.Role.Has(Currency.Reputation));
        Server.Do(() =>
        {
            player.Give(21006, 3);
            Server.Feature<Fashions>().Give(player, "phoenix", 0);
        });
        Trade(Status.FASHION_EXISTED);

        void Trade(int refusal)
        {
            ann.Send(new ShoppingReq { shopType = ShopType.ST.NpcShop, shopId = shop, goodsId = goods });
            ann.ExpectFrame<ShoppingRes>(refusal);
        }
    }

    [Fact]
    public void NobodyPaysForACostumeThatIsHis()
    {
        const int lantern = 49301;
        for (int day = 0; day < 20; day++)
        {
            Server.Skip(TimeSpan.FromDays(1.02)); // to an evening of the fair
            ann.ReadAll(); // else the link is full by then
        }
        Server.Do(() =>
        {
            player.Role.Level = 30;
            player.Give(lantern, 100);
            Server.Feature<Fashions>().Give(player, "phoenix", 0);
            player.Give(47132, 1); // a peacock's wings, still in the bag
        });
        ann.Send(new TimeLimitedSalesBuyReq { goodsNumber = 6 });
        ann.Expect<TimeLimitedSalesBuyRes>(Status.FASHION_EXISTED);
        ann.Send(new SelectItemReq { id = 7 }); // coins would be wasted on it
        ann.Expect<SelectItemRes>(Status.FASHION_EXISTED);
        ann.Send(new BuyDiscountItemReq { id = 7 });
        ann.Expect<BuyDiscountItemRes>(Status.FASHION_EXISTED);
        ann.Send(new DrawActTemplateRewardReq { activity_id = "exchange1" });
        ann.Expect<DrawActTemplateRewardRes>(Status.FASHION_EXISTED);
        Assert.Equal((10_000, 100), (player.Role.Has(Currency.Diamond), Server.Things.Count(player.Role, lantern)));
    }

    [Fact]
    public void APackBringsDiamondsAndVipAndACardItsPrivileges()
    {
        const int pack = 2;
        const int card = 22;
        var role = player.Role;
        int bought = 0;
        foreach (int diamonds in (int[])[600, 300])
        {
            ann.Send(new RechargeDiamondReq { id = pack });
            ann.Expect<RechargeDiamondRes>();
            bought += diamonds;
            Assert.Equal(10_000 + bought, player.Role.Has(Currency.Diamond));
        }
        ann.Send(new GetFirstPrizeReq { id = 1 });
        Assert.NotEmpty(ann.Expect<GetFirstPrizeRes>().items);
        ann.Send(new GetFirstPrizeReq { id = 1 });
        ann.ExpectFrame<GetFirstPrizeRes>(Status.GIFT_REAWARD_HAD_GET);
        Assert.Equal((2, 0), (role.VipLevel, Server.Feature<Vip>().Times(role, Vip.Resets)));
        ann.Send(new RechargeDiamondReq { id = card });
        ann.Expect<RechargeDiamondRes>();
        Assert.Equal((2, 20), (Server.Feature<Vip>().Times(role, Vip.Resets), Server.Feature<Vip>().Times(role, Vip.Sweeps)));
        Server.Step(31 * 86400);
        Assert.Equal(0, Server.Feature<Vip>().Times(role, Vip.Resets));
    }

    [Fact]
    public void AVipLevelBringsATitleInThePlaceOfTheOneBefore()
    {
        foreach (var (pack, title) in ((int, int)[])[(1, 101), (2, 102)])
        {
            ann.Send(new RechargeDiamondReq { id = pack });
            ann.Expect<RechargeDiamondRes>();
            Assert.Equal(title, Assert.Single(player.Role.Own<OwnedTitles>().All, static title => title.Id > 100).Id);
        }
    }

    [Fact]
    public void AChestIsSoldThreeTimesADay()
    {
        const int chest = 11;
        foreach (int refusal in (int[])[Status.SUCCESS, Status.SUCCESS, Status.SUCCESS, Status.UPPER_LIMITED_BUY_TIMES])
        {
            ann.Send(new RechargeDiamondReq { id = chest });
            ann.ExpectFrame<RechargeDiamondRes>(refusal);
        }
        Server.Step(86400);
        Assert.Equal((3, 0), ann.Expect<RechargeInfosLoginPush>().rechargeInfos.Select(static info => (info.num, info.dayNum)).Single()); // clients ask no more without it
        ann.Send(new RechargeDiamondReq { id = chest });
        ann.Expect<RechargeDiamondRes>();
    }

    [Fact]
    public void AMonthCardCountsAsMoneyPaid()
    {
        ann.Send(new BuyMonthCardReq { id = 1 });
        ann.Expect<BuyMonthCardRes>();
        Assert.Equal(10_250, player.Role.Has(Currency.Diamond));
        ann.Send(new GetFirstPrizeReq { id = 1 });
        ann.Expect<GetFirstPrizeRes>();
        ann.Send(new GetAcPrizeReq { typeId = (int)Ac.AcType.Type.Recharge, targetId = 60 });
        ann.Expect<GetAcPrizeRes>();
    }

    [Fact]
    public void EachRightCallMakesTheChosenThingCheaper()
    {
        const int coin = 71033;
        player.Role.Level = 30;
        ann.Send(new FlipCoinReq { id = 1, side = true });
        ann.ExpectFrame<FlipCoinRes>(Status.ILLEGAL_ACTION);
        ann.Send(new SelectItemReq { id = 1 });
        ann.Expect<SelectItemRes>();
        ann.Send(new FlipCoinReq { id = 1, side = true });
        ann.ExpectFrame<FlipCoinRes>(Status.ITEM_NOT_ENOUGH_COUNT);
        Server.Do(() => player.Give(coin, 100));
        int percent = 100;
        while (percent > 50)
        {
            ann.Send(new FlipCoinReq { id = 1, side = true });
            var toss = ann.Expect<FlipCoinRes>();
            Assert.Equal(toss.result, toss.discount < percent);
            percent = toss.discount;
        }
        ann.Send(new FlipCoinReq { id = 1, side = true });
        ann.ExpectFrame<FlipCoinRes>(Status.ILLEGAL_ACTION);
        ann.Send(new BuyDiscountItemReq { id = 1 });
        ann.Expect<BuyDiscountItemRes>();
        Assert.Equal(10_000 - 60, player.Role.Has(Currency.Diamond));

        Server.Step(13.5 * 3600); // half an hour to midnight
        ann.Send(new SelectItemReq { id = 4 });
        ann.Expect<SelectItemRes>();
        Server.Step(3500);
        Assert.Equal(4, player.Role.Own<TossState>().Chosen);
        ann.ReadAll();
        Server.Step(100);
        Assert.DoesNotContain(ann.Expect<DiscountItemsLoginPush>().itemsInfo, static info => info.isOpt);
    }

    [Fact]
    public void CoinsToTossComeOnceADayFromEachWay()
    {
        const int coin = 71033;
        Server.Do(() => player.Did(DeedKind.SystemUsed, SystemID.ExpertInstance));
        Assert.Equal(0, Server.Things.Count(player.Role, coin)); // the shop isn't open yet
        player.Role.Level = 28;
        Server.Do(() => player.Did(DeedKind.LevelReached, amount: 28));
        Assert.Equal(3, Server.Things.Count(player.Role, coin));
        for (int day = 1; day <= 2; day++)
        {
            Server.Do(() => player.Did(DeedKind.SystemUsed, SystemID.ExpertInstance));
            Server.Do(() => player.Did(DeedKind.SystemUsed, SystemID.ExpertInstance));
            Assert.Equal(4 * day, Server.Things.Count(player.Role, coin));
            Server.Step(86400);
        }
    }

    [Fact]
    public void WhatIsRechargedBringsRewardsOnceForTheMonthAndAsOftenAsItIsReachedInTheWeek()
    {
        const int pack = 1;
        ann.Send(new GetAcPrizeReq { typeId = (int)Ac.AcType.Type.Recharge, targetId = 60 });
        ann.ExpectFrame<GetAcPrizeRes>(Status.GIFT_REAWARD_CAN_NOT_GET);
        foreach (int claims in (int[])[1, 2])
        {
            ann.Send(new RechargeDiamondReq { id = pack });
            ann.Expect<RechargeDiamondRes>();
            ann.Send(new RechargeActivityWeeklyRewardReq { diamondNum = 60 });
            ann.Expect<RechargeActivityWeeklyRewardRes>();
            ann.Send(new RechargeActivityWeeklyRewardReq { diamondNum = 60 });
            ann.ExpectFrame<RechargeActivityWeeklyRewardRes>(Status.GIFT_REAWARD_CAN_NOT_GET);
            ann.Send(new RechargeActivityManyRewardReq { dayNum = 1 });
            ann.ExpectFrame<RechargeActivityManyRewardRes>(claims == 1 ? Status.SUCCESS : Status.GIFT_REAWARD_HAD_GET);
            ann.Send(new GetAcPrizeReq { typeId = (int)Ac.AcType.Type.Recharge, targetId = 60 });
            ann.ExpectFrame<GetAcPrizeRes>(claims == 1 ? Status.SUCCESS : Status.GIFT_REAWARD_HAD_GET);
        }
        ann.Send(new RechargeActivityManyRewardReq { dayNum = 2 });
        ann.ExpectFrame<RechargeActivityManyRewardRes>(Status.GIFT_REAWARD_CAN_NOT_GET);

        ann.Send(new RechargeDiamondReq { id = pack });
        ann.Send(new RechargeDiamondReq { id = pack });
        ann.Send(new RechargeActivityWeeklyRewardReq { diamondNum = 60 });
        ann.Expect<RechargeActivityWeeklyRewardRes>();
        ann.Expect<RechargeActivityWeeklyRewardNty>(); // clients take the answer for the last one
    }

    [Fact]
    public void APackIsBoughtOnceADay()
    {
        const int daily = 101;
        foreach (int refusal in (int[])[Status.SUCCESS, Status.COMMODITY_HAD_SOLD])
        {
            ann.Send(new RechargeActivitySuperGiftbagBuyReq { id = daily });
            ann.ExpectFrame<RechargeActivitySuperGiftbagBuyRes>(refusal);
        }
        Assert.Equal(10_000 - 20, player.Role.Has(Currency.Diamond));
        Server.Step(86400);
        ann.Send(new RechargeActivitySuperGiftbagBuyReq { id = daily });
        ann.Expect<RechargeActivitySuperGiftbagBuyRes>();
        ann.Send(new RechargeActivitySuperGiftbagBuyReq { id = 301 });
        ann.ExpectFrame<RechargeActivitySuperGiftbagBuyRes>(Status.SHOP_NOT_OPEN); // for who is stronger
    }

    [Fact]
    public void TheEveningSaleEndsAtMidnightAndWithItsStock()
    {
        const int feather = 6;
        var calendar = Server.Feature<Calendar>();
        Server.Step((int)(calendar.Now.Date.AddDays(1).AddHours(12) - calendar.Now).TotalSeconds);
        Buy(Status.ACTIVITY_OVER);
        Server.Step(7 * 3600);
        ann.Expect<TimeLimitedSalesNty>();
        Buy(Status.SUCCESS);
        Buy(Status.COMMODITY_HAD_SOLD);
        Server.Step(6 * 3600);
        Buy(Status.ACTIVITY_OVER);
        Assert.Equal(10_000 - 380, player.Role.Has(Currency.Diamond));

        void Buy(int refusal)
        {
            ann.Send(new TimeLimitedSalesBuyReq { goodsNumber = feather });
            ann.ExpectFrame<TimeLimitedSalesBuyRes>(refusal);
        }
    }
}
