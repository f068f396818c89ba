using GameData;
using Package;

namespace Game.Tests;

public sealed class BackpackManagerTests : IDisposable
{
    private const int Gift = 50;
    private const int Cloth = 51;
    private const int Gold = 2;
    private const int Unknown = 99;

    private readonly LogRecorder log = new();
    private readonly BackpackManager bag = BackpackManager.Instance;

    public BackpackManagerTests()
    {
        Tables.Fill(
            new Items { id = Gold, firstType = 4, effectId = (int)GameData.AttrType.Gold },
            new Items { id = Gift, tab = 1, secondType = 11, function = 1, useTips = 1, minLv = 20 },
            new Items { id = Cloth, tab = 1, secondType = 13 },
            new Items { id = 70, tab = 7, minLv = 5 });
        Tables.Fill(new GlobalParams { key = "package_limit_i", value = "3" });
        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = 10, Gold = 300 };
    }

    public void Dispose()
    {
        bag.Release();
        EntityWorld.Instance.EntSelf = null;
        Tables.Restore();
        log.Dispose();
    }

    [Fact]
    public void FollowsTheServer()
    {
        TestBag.Fill((Cloth, 5), (Unknown, 1), (Gift, 1));
        Assert.Equal(["item is null, id = " + Unknown], log.TakeErrors());
        var cloth = bag.OnGetGood(1L);
        Update((1, Cloth, 7), (3, Gift, 0), (4, Cloth, 2), (5, Gift, 0));
        Assert.Equal([(1, 7), (4, 2)], bag.AllGoods[GoodsTab.Prop].Select(goods => ((int)goods.GetLongId(), goods.GetCount())));
        Assert.Same(cloth, bag.Bag[0]);
        Assert.Equal((9, 300, 0), (bag.OnGetGoodCount(Cloth), bag.OnGetGoodCount(Gold), bag.OnGetGoodCount(Gift)));

        TestBag.Fill((Cloth, 1)); // after a lost link the whole bag comes again
        Assert.Single(bag.Bag);
    }

    /// <summary>Only who goes on filling a full bag is told.</summary>
    [Fact]
    public void TellsOnceThatItIsFull()
    {
        Assert.False(IsFullWith(2));
        Assert.False(IsFullWith(3));
        Assert.True(IsFullWith(4));
        Assert.False(IsFullWith(4));
    }

    [Theory]
    [InlineData(299, false)]
    [InlineData(300, true)]
    public void AChestCallsOnlyWhoCanPayForIt(long gold, bool isCalling)
    {
        var chest = new Items { id = 71, tab = 1, secondType = 44, function = 1 };
        chest.originalPrice.Add(new() { key = Gold, value = "500" });
        chest.discountedPrice.Add(new() { key = Gold, value = "300" });
        EntityWorld.Instance.EntSelf!.Gold = gold;
        Assert.Equal(isCalling, BackpackManager.HasRedPoint(chest));
    }

    [Fact]
    public void ProposesWhatALevelMakesUsable()
    {
        TestBag.Fill((Gift, 1), (Cloth, 1), (70, 1));
        Assert.Empty(bag.ItemCanUseRecommendTipList);
        Assert.Equal((false, false, true), (bag.IsCanShowRedPoint, bag.CheckTabCanShowRedPoint(GoodsTab.Prop), bag.CheckTabCanShowRedPoint(GoodsTab.TreasureMap)));

        EntityWorld.Instance.EntSelf!.Lv = 20;
        bag.OnRoleLevelUp();
        bag.CheckBagCanShowRedPoint();
        Assert.Equal([1], bag.ItemCanUseRecommendTipList);
        Assert.True(bag.IsCanShowRedPoint);
        Update((1, Gift, 0));
        Assert.Empty(bag.ItemCanUseRecommendTipList);
    }

    /// <summary>Types that the table doesn't name come first; equals keep their order.</summary>
    [Fact]
    public void SortsAsItsTableSays()
    {
        Tables.Fill(new Sort { id = 1, order = { "secondType", "color" }, type = { 11, 44, 65 } });
        (int Type, int Color)[] kinds = [(44, 1), (11, 2), (65, 1), (12, 1), (11, 3), (12, 1), (12, 5)];
        Tables.Fill(kinds.Select((kind, i) => new Items { id = i + 1, secondType = kind.Type, color = kind.Color }).ToArray());
        var goods = kinds.Select((_, i) => new Goods(TestBag.Stack(i + 1, i + 1, 1))).ToList();
        Assert.Equal([7, 4, 6, 5, 2, 1, 3], new GoodsSort(1).Sort(goods).Select(one => one.GetItemId()));
    }

    private bool IsFullWith(int stacks)
    {
        TestBag.Fill([.. Enumerable.Repeat((Cloth, 1), stacks)]);
        return bag.IsBackpackFull();
    }

    private void Update(params (long Id, int Item, int Count)[] stacks)
    {
        var update = new ItemUpdate { bagType = BagType.BT.Bag };
        update.items.AddRange(stacks.Select(stack => TestBag.Stack(stack.Id, stack.Item, stack.Count)));
        var elsewhere = new ItemUpdate { bagType = BagType.BT.Role_bag, items = { TestBag.Stack(9, Cloth, 1) } };
        bag.OnUpdateGoods(Status.SUCCESS, new ItemUpdates { updates = { update, elsewhere } });
    }
}
