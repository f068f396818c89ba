using Game;
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>What players see of each other, from the moment in which one puts it on until its time is over.</summary>
public sealed class LooksTests : IDisposable
{
    private const int Level = 1;
    private const int Forever = 1;
    private const int ForAnHour = 2;
    private const int Champion = 14; // of the arena, whose season ends meanwhile

    private const int Cloud = 50;
    private const int Loan = 51;
    private const int Snow = 52;
    private const int Grown = 1;
    private const int Lent = 2;
    private const int Costume = 101;
    private const int CoinOfTheDay = 71033; // for the shop that tosses

    private readonly PracticeServer server = new(new ServerOptions
    {
        SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc),
        QuietAtMost = TimeSpan.FromDays(2),
    });

    public LooksTests()
    {
        server.Content.Fill(new Attrs { id = 1, attrs = { (int)AttrType.Atk }, values = { 50 } });
        server.Content.Fill(
            new ChengHao { id = Forever, belong = 3, condition = Level, size = 5, gainProperty = 1 },
            new ChengHao { id = ForAnHour, belong = 3, condition = Level, size = 10, duration = 3600, gainProperty = 1 },
            new ChengHao { id = Champion });
        server.Content.Fill(
            new Items { id = 3, firstType = 4, effectId = (int)Currency.Diamond },
            new Items { id = CoinOfTheDay, tab = 1, overlay = 999 },
            new Items { id = Cloud, tab = 1, overlay = 99 },
            new Items { id = Snow, tab = 1, overlay = 9, fashionId = "snow", function = 1, effectId = 1 },
            new Items { id = Loan, tab = 1, overlay = 9, secondType = (int)ItemSecondType.IST.Wing, function = 1, effectId = Lent });
        server.Content.Fill(
            new wings { id = Grown, activation = { new wings.ActivationPair { key = Cloud, value = 3 } } },
            new wings { id = Lent, time = 3600 });
        server.Content.Fill(
            new wingLv { id = Grown, lv = 1, nextLv = 2, templateId = 1, update = { new wingLv.UpdatePair { key = Cloud, value = 5 } } },
            new wingLv { id = Grown, lv = 2, nextLv = 3, templateId = 1, update = { new wingLv.UpdatePair { key = Cloud, value = 1 } } },
            new wingLv { id = Grown, lv = 3, nextLv = 3, templateId = 1, JobLv = 1 });
        server.Content.Fill(new WingWash { id = 1, attrType = { (int)AttrType.Atk }, attrMaxLimit = { 10 }, Cost = { Cloud }, Num = { 1 } });
        server.Content.Fill(new ShiZhuangXiTong { ID = "snow", kind = 1, career = 4, itemsID = Snow, mallID = Costume, gainProperty = 1 }, new ShiZhuangXiTong { ID = "stage", kind = 1, career = 7 });
        server.Content.Fill(new SShiZhuang { Id = Costume, Price2 = 100, Price3 = 400 });
        server.Content.Fill<SystemOpen>();
        server.Content.Fill(new RoleCreate { profession = 4 });
        server.Start();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void TitlesAreEarnedWornAndLost()
    {
        using var ann = WireClient.InGame(server, "ann");
        using var bob = WireClient.InGame(server, "bob");
        var role = server.World.Find("ann")!;
        var player = server.Playing(role.Id)!;
        long attack = server.Growth.Of(role)[AttrType.Atk];
        ann.Send(new ReplaceCurrTitleReq { titleId = Forever });
        ann.ExpectFrame<ReplaceCurrTitleRes>(Status.NOT_OWN_THIS_TITLE);
        server.Do(() => player.Did(DeedKind.LevelReached, amount: 10));
        Assert.Equal(Forever, ann.Expect<TitleChangeNty>().infos[0].titleId);
        Assert.Equal(3600, ann.Expect<TitleChangeNty>().infos[0].remainTime);
        Assert.Equal($"{Forever}", bob.Expect<RoleInfoBroadcastNty>().newValue);
        Assert.Equal(attack + 100, server.Growth.Of(role)[AttrType.Atk]);
        server.Step(1800);
        server.Do(() => Array.ForEach([9, 10, 11], level => player.Did(DeedKind.LevelReached, amount: level)));
        Assert.Equal((ForAnHour, 3600), ann.Expect<TitleChangeNty>().infos[0] is var again ? (again.titleId, again.remainTime) : default);

        ann.Send(new ReplaceCurrTitleReq { titleId = ForAnHour });
        ann.Expect<ReplaceCurrTitleRes>();
        Assert.Equal($"{ForAnHour}", bob.Expect<RoleInfoBroadcastNty>().newValue);
        using (var late = WireClient.InGame(server, "late"))
        {
            late.Send(new EnterMainCityReq { cityId = Towns.First });
            Assert.Contains(late.Expect<SwitchMapRes>().otherObjs, other => other.id == role.Id && other.titleId == ForAnHour);
        }

        server.Step(3600);
        Assert.Equal((ForAnHour, 0), (ann.Expect<SvrRemoveNty>().titleId, role.Own<OwnedTitles>().Worn));
        Assert.Equal("0", bob.Expect<RoleInfoBroadcastNty>().newValue);
        Assert.Equal(attack + 50, server.Growth.Of(role)[AttrType.Atk]);
    }

    [Fact]
    public void WingsAreMadeRaisedAndLent()
    {
        using var ann = WireClient.InGame(server, "ann");
        using var bob = WireClient.InGame(server, "bob");
        var role = server.World.Find("ann")!;
        server.Do(() => server.Playing(role.Id)!.Give([(Cloud, 7), (Loan, 1)]));
        ann.Send(new WingWearReq { wingCfgId = Grown });
        ann.ExpectFrame<WingWearRes>(Status.WING_HAS_NOT_EXIST);
        ann.Send(new WingComposeReq { wingCfgId = Grown });
        Assert.True(ann.Expect<PushWingIsCanWash>().isCanWash);
        Assert.Equal(1, ann.Expect<WingComposeRes>().wingInfo.lv);
        ann.Send(new WingUpLvReq { wingCfgId = Grown });
        Assert.Equal(Cloud, ann.Expect<WingUpLvRes>(Status.ITEM_NOT_ENOUGH_COUNT).itemId);
        server.Do(() => server.Playing(role.Id)!.Give(Cloud, 1));
        ann.Send(new WingUpLvReq { wingCfgId = Grown });
        Assert.Equal((2, 0), (ann.Expect<WingUpLvRes>().wingInfo.lv, server.Things.Count(role, Cloud)));
        server.Do(() => server.Playing(role.Id)!.Give(Cloud, 1));
        ann.Send(new WingUpLvReq { wingCfgId = Grown });
        ann.ExpectFrame<WingUpLvRes>(Status.ADVANCED_STEP_NOT_ENOUGH); // a new look takes a rank
        role.Own<RankBook>().Rank = 1;
        ann.Send(new WingUpLvReq { wingCfgId = Grown });
        Assert.Equal(3, ann.Expect<WingUpLvRes>().wingInfo.lv);
        ann.Send(new WingUpLvReq { wingCfgId = Grown });
        ann.ExpectFrame<WingUpLvRes>(Status.WING_REACH_MAX_LV);
        bob.ReadAll(); // a rank is seen, too

        ann.Send(new UseItemReq { id = role.Own<Bag>().Stacks.Find(stack => stack.Item == Loan)!.Id, count = 1 });
        ann.Expect<UseItemRes>();
        ann.Send(new WingHiddenReq { hidden = true });
        Assert.Equal((0, true), Worn(bob));
        ann.Send(new WingWearReq { wingCfgId = Lent });
        Assert.Equal((Lent, false), Worn(bob));
        server.Step(3600);
        Assert.Equal(-1, ann.Expect<WingInfoChangeNty>().wingInfo.overdueUtc);
        Assert.Equal((0, false), Worn(bob));
        Assert.Equal(Grown, Assert.Single(role.Own<OwnedWings>().All).Id);

        static (int Wing, bool IsHidden) Worn(WireClient onlooker)
        {
            var look = onlooker.Expect<MapObjDecorationChangedNty>().decorations;
            return (look.wingId, look.wingHidden);
        }
    }

    [Fact]
    public void FurtherPiecesOfACostumeBecomeDiamonds()
    {
        using var ann = WireClient.InGame(server, "ann");
        var role = server.World.Find("ann")!;
        server.Do(() => server.Players[0].Give(Snow, 3));
        var before = role.Has(Currency.Diamond);
        foreach (var (count, diamonds) in new[] { (2, 100), (1, 200) })
        {
            ann.Send(new UseItemReq { id = role.Own<Bag>().Stacks.Find(static stack => stack.Item == Snow).Id, count = count });
            Assert.Contains("100", Assert.Single(ann.Expect<StringTipNty>().strings));
            ann.Expect<UseItemRes>();
            Assert.Equal(before + diamonds, role.Has(Currency.Diamond));
        }
        Assert.Equal(0, role.Own<Bag>().Count(Snow));
        Assert.Single(role.Own<OwnedFashions>().All);
    }

    [Fact]
    public void CostumesAreBoughtForAMonthAndThenForGood()
    {
        using var ann = WireClient.InGame(server, "ann");
        using var bob = WireClient.InGame(server, "bob");
        var role = server.World.Find("ann")!;
        server.Do(() =>
        {
            role.Purse[Currency.Diamond] = 600;
            server.Feature<Fashions>().Give(server.Playing(role.Id)!, "stage", 0);
        });
        ann.Send(new UpFashionReq { fashionId = "stage" });
        ann.ExpectFrame<UpFashionRes>(Status.CAREER_NOT_MATCH);
        Buy(1, Status.FASHION_CAN_NOT_BUY);
        Buy(100, 0);
        ann.Send(new UpFashionReq { fashionId = "snow" });
        Assert.Equal(["snow"], bob.Expect<MapObjDecorationChangedNty>().decorations.fashions);

        server.Skip(TimeSpan.FromDays(30));
        Assert.Equal("snow", ann.Expect<SendFashionOverdue>().fashionId);
        Assert.Empty(bob.Expect<MapObjDecorationChangedNty>().decorations.fashions);
        ann.Send(new UpFashionReq { fashionId = "snow" });
        ann.ExpectFrame<UpFashionRes>(Status.FASHION_NOT_GET);
        server.Do(() => server.Things.Give(role, Snow));
        Buy(400, Status.FASHION_EXISTED);
        server.Do(() => server.Things.Pay(role, (Snow, 1)));
        Buy(400, 0);
        Buy(400, Status.FASHION_EXISTED);
        Assert.Equal(100, role.Has(Currency.Diamond));
        Assert.Equal(["snow"], bob.Expect<MapObjDecorationChangedNty>().decorations.fashions);
        server.Do(() =>
        {
            role.Career = 7;
            server.Playing(role.Id)!.Did(DeedKind.CareerChanged, 7);
        });
        Assert.Empty(bob.Expect<MapObjDecorationChangedNty>().decorations.fashions);

        void Buy(int price, int state)
        {
            ann.Send(new BuyGoodsReq { storeId = 3, iId = Costume, price = price });
            ann.ExpectFrame<BuyGoodsRes>(state);
        }
    }
}
