using Package;

namespace Game.Tests;

/// <summary>The backpack's grid and what is chosen in it.</summary>
[Trait("Takes", "long")]
public sealed class BackpackUITests : IDisposable
{
    private const int Cloth = 21001;
    private const int Herb = 21002;
    private const int PaidChest = 20004;

    private readonly GameScreen screen = new();

    public BackpackUITests()
    {
        if (GamePackets.SendPackets.Count == 0)
        {
            GamePackets.Register();
        }
        NetworkService.Instance.Init();
        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = 10, TypeID = 4 };
    }

    private static BackpackViewModel Model => BackpackViewModel.Instance!;

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = null;
        BackpackManager.Instance.Release();
        NetworkService.Instance.Release();
        screen.Dispose();
    }

    [Fact]
    public void TwoHundredThingsAreThereAfterTwoFramesAndScrollWithoutGarbage()
    {
        TestBag.Fill([.. Enumerable.Range(1, 200).Select(count => (Cloth + count % 5, count))]);
        UIManagerControl.Instance.OpenUI("BackpackUI");
        screen.Player.Step(2);
        Assert.NotNull(BackpackUI.Instance!.FindTransform("Contair").Find("Contair_Item 199"));

        var list = BackpackUI.Instance!.FindComponent<ScrollRectCustom>("List");
        Scroll();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        Scroll();
        Assert.Equal(0, (GC.GetAllocatedBytesForCurrentThread() - bytes) / 1000);

        Update(1, 500);
        screen.Player.Step(3);
        Assert.Equal(0, list.VerticalNormalizedPosition, 0.02);

        void Scroll()
        {
            for (var i = 0; i <= 100; i++)
            {
                list.VerticalNormalizedPosition = 1 - i / 100f;
                screen.Player.Step();
            }
        }
    }

    [Fact]
    public void TheChoiceStaysOrGoesToTheNeighbour()
    {
        TestBag.Fill((Cloth, 1), (Cloth, 2), (Herb, 3), (Herb, 4));
        UIManagerControl.Instance.OpenUI("BackpackUI");
        screen.Player.Step(3);
        Assert.Equal([3, 4, 1, 2], Model.BackpackItems.Take(4).Select(cell => cell.id));
        screen.Player.Click("Contair_Item 2");
        Assert.Equal((1, "拥有：1"), (Model.selectId, screen.Player.WordsOf("Count")));
        screen.Player.Click("Contair_Item 20");
        Assert.Equal(1, Model.selectId);

        Update(4, 0);
        Assert.Equal(1, Model.selectId);
        Update(1, 0);
        Assert.Equal(3, Model.selectId);
        Update(3, 0);
        Update(2, 0);
        Assert.True(Model.TipsVisibility);
        Assert.Null(screen.Player.Find("DetailPanel"));
    }

    [Fact]
    public void AHigherLevelIsSeenAtOnce()
    {
        TestBag.Fill((PaidChest, 1));
        (EntityWorld.Instance.EntSelf!.Lv, EntityWorld.Instance.EntSelf.Diamond) = (1, 1000);
        UIManagerControl.Instance.OpenUI("BackpackUI");
        screen.Player.Step(3);
        Assert.Equal("需要5级", screen.Player.WordsOf("Tips"));
        EntityWorld.Instance.EntSelf.Lv = 5;
        EventDispatcher.Broadcast(ParticularCityAttrChangedEvent.LvChanged);
        screen.Player.Step();
        Assert.Equal("", screen.Player.WordsOf("Tips") ?? "");
        Assert.True(Model.BackpackItems[0].RedPointOn);
    }

    [Theory]
    [InlineData(0, 25)]
    [InlineData(25, 0)]
    [InlineData(26, 4)]
    [InlineData(30, 5)]
    public void TheGridEndsWithAFullRow(int goods, int blanks) => Assert.Equal(blanks, BackpackViewModel.CountBlanks(goods));

    private void Update(long id, int count)
    {
        BackpackManager.Instance.OnUpdateGoods(Status.SUCCESS, new ItemUpdates { updates = { new ItemUpdate { items = { TestBag.Stack(id, Cloth, count) } } } });
        screen.Player.Step();
    }
}
