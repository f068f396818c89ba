using Practice;

namespace Game.Tests;

/// <summary>What a player does with the things in the bag, played against the practice server.</summary>
[Trait("Takes", "long")]
public sealed class BackpackRoadTests : TownGame
{
    private const int Gold = 2;
    private const int OldBox = 20001;
    private const int IronBox = 20004;
    private const int Diamond = 3;
    private const int Cloth = 21001;
    private const int CopperStar = 8;
    private const int SilverStar = 9;
    private const int PlainSword = 401001;
    private const int FineSword = 401003;
    private const int NameCard = 20061;
    private const int SmallGem = 30101;
    private const int Gem = 30102;

    public BackpackRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 10, Map = Towns.First },
        static (server, role) =>
        {
            foreach (var (item, count) in new[] { (OldBox, 5), (IronBox, 1), (Diamond, 40), (Cloth, 9), (CopperStar, 9), (PlainSword, 1), (FineSword, 1), (NameCard, 1), (SmallGem, 7) })
            {
                server.Things.Give(role, item, count);
            }
        })
    {
    }

    [Fact]
    public void ThingsAreUsedSoldAndMadeOfOthers()
    {
        UIManagerControl.Instance.OpenUI("BackpackUI");
        Player.Step(3);

        server.Data.Faults.Delay = TimeSpan.FromSeconds(1); // the impatient press again
        Choose(OldBox);
        Player.Click("BtnUse");
        Player.Step(15);
        Player.Click("BtnUse");
        server.Data.Faults.Delay = TimeSpan.Zero;
        WaitFor("a box", OldBox, 4);
        Player.WaitFor("what was in it", () => screen.Shows("RewardUI"));
        Player.Step(15);
        Player.Press(Key.Escape); // the window in front
        Player.WaitFor("the bag", () => !screen.Shows("RewardUI") && screen.Shows("BackpackUI"));
        Player.Click("BtnUseBatch");
        Player.Click("BtnSub");
        Assert.Equal("3", Player.WordsOf("PNNum"));
        Player.Click("BtnRight", "FindTaskUI");
        WaitFor("three boxes", OldBox, 1);
        Player.Click("BtnGet", "RewardUI");

        var diamonds = Owned(Diamond);
        Choose(IronBox);
        Player.Click("BtnUse");
        Player.Click("BtnOK", "PayTreasureUI");
        WaitFor("the iron box", IronBox, 0);
        Player.Click("BtnGet", "RewardUI");
        Assert.Equal(diamonds - 30, Owned(Diamond));

        var (gold, cloth) = (Owned(Gold), Owned(Cloth)); // boxes hold some too
        Choose(Cloth);
        Assert.Equal("每件能换100金币", Player.WordsOf("DecsText2"));
        Player.Click("BtnSell");
        Player.Click("BtnRight", "DialogBoxUI");
        WaitFor("a sale", Cloth, cloth - 1);
        Player.Click("BtnGet", "RewardUI");
        Player.Click("BtnSellBatch");
        Player.Click("BtnRight", "FindTaskUI");
        WaitFor("the sale of all", Cloth, 0);
        Player.Click("BtnGet", "RewardUI");
        Assert.Equal(gold + cloth * 100, Owned(Gold));

        var silver = Owned(SilverStar);
        Choose(CopperStar);
        Player.Click("BtnComposeAll");
        WaitFor("silver stars", SilverStar, silver + 2);
        Assert.Equal(1, Owned(CopperStar));

        Choose(NameCard);
        Player.Click("BtnUse");
        Player.TypeInto("inputField", "Lin");
        Player.Click("BtnOK", "RenameUI");
        WaitFor("the card to go", NameCard, 0);
        Assert.Equal(("Lin", "Lin"), (EntityWorld.Instance.EntSelf!.Name, Ask(static role => role.Name)));

        Player.Click("Tab3");
        var small = Owned(SmallGem); // boxes hold them too
        Choose(SmallGem);
        Player.Click("BtnComposeAll");
        WaitFor("gems", Gem, small / 3);
        Assert.Equal(small % 3, Owned(SmallGem));
    }

    [Fact]
    public void EquipmentIsBrokenUp()
    {
        UIManagerControl.Instance.OpenUI("BackpackUI");
        Player.Step(3);
        Player.Click("Tab2");
        Choose(PlainSword);
        Player.Click("DecomposeBtn");
        WaitFor("the plain sword to go", PlainSword, 0);
        Player.Click("BtnGet", "RewardUI");

        Player.Click("AutoDecomposeBtn");
        Player.Click("Quality4");
        Player.Click("BtnRight", "EquipDecomposeUI");
        Player.Click("BtnRight", "DialogBoxUI");
        WaitFor("the fine one to go", FineSword, 0);
        Player.Click("BtnGet", "RewardUI");
        Assert.True(Player.Sees(Words.Of(505151)));
        Assert.Equal(25, Enumerable.Range(0, 30).Count(i => Player.Find("Contair_Item " + i) is not null));
    }

    /// <summary>Both sides must agree.</summary>
    private void WaitFor(string what, int item, long count)
    {
        Player.WaitFor(what, () => Owned(item) == count);
        Player.Step(3);
        Assert.Equal(count, CountThings(item));
    }

    private static long Owned(int item) => BackpackManager.Instance.OnGetGoodCount(item);

    private void Choose(int item)
    {
        var index = BackpackViewModel.Instance!.BackpackItems.ToList().FindIndex(cell => cell.ItemId == item);
        Player.Click("Contair_Item " + index);
    }
}
