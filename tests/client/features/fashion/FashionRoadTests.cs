using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class FashionRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
{
    private const string Costume = "snow";

    [Fact]
    public void ACostumeIsBoughtWornAndOver()
    {
        var person = screen.Player;
        Do(role => role.Purse[Practice.Currency.Diamond] = 1000);
        var plain = EntityWorld.Instance.EntSelf.FixModelID;
        LinkNavigationManager.OpenActorUI(null);
        person.Click("WardrobeBtn");
        person.Click("Card", "FashionUIItemUnit0");
        person.Click("FashionPreviewCellBuyBtn", "FashionPreviewUI");
        person.Click("BuyFashionUIDetailBuyBtn");
        person.WaitFor("the costume", () => FashionManager.Instance.Find(Costume) != null);
        person.Click("Card", "FashionUIItemUnit0");
        person.Click("FashionPreviewCellDressBtn", "FashionPreviewUI");
        person.WaitFor("other clothes", () => EntityWorld.Instance.EntSelf.FixModelID != plain);

        server.Skip(TimeSpan.FromDays(30));
        person.WaitFor("the old clothes", () => EntityWorld.Instance.EntSelf.FixModelID == plain);
        person.WaitFor("its end", () => FashionManager.Instance.Find(Costume) is { state: FashionDataState.Expired });
    }

    /// <summary>Collected wings aren't enough.</summary>
    [Fact]
    public void AWingCostumeWaitsForTheWingThatGrows()
    {
        const string phoenix = "phoenix";
        Do((server, role) =>
        {
            var player = server.Playing(role.Id)!;
            player.Give([(47001, 12), (47002, 10)]);
            server.Feature<Fashions>().Give(player, phoenix, 0);
        });
        screen.Player.WaitFor("the things", () => FashionManager.Instance.Find(phoenix) != null);
        foreach (var (wing, state) in new[] { (2, FashionDataState.Own), (WingManager.WINGSYS_WINGID, FashionDataState.Dressing) })
        {
            WingManager.Instance.SendWingComposeReq(wing);
            screen.Player.WaitFor("the wing", () => WingManager.GetWingLv(wing) > 0);
            FashionManager.Instance.Dress(phoenix);
            screen.Player.Step(30);
            Assert.Equal(state, FashionManager.Instance.Find(phoenix)!.state);
        }
    }

    [Fact]
    public void ANewPieceComesFirst()
    {
        Do((server, role) =>
        {
            role.Own<OwnedFashions>().All.Add(new OwnedFashion { Id = Costume });
            server.Feature<Fashions>().Give(server.Playing(role.Id)!, "rain", 0);
        });
        screen.Player.WaitFor("the new one", () => FashionManager.Instance.Find("rain") != null);
        screen.Player.Step();
        FashionManager.Instance.OpenFashionUI(FashionDataSelete.Clothes);
        screen.Player.Step();
        Assert.Contains("烟雨", screen.Player.WordsOf("FashionUIItemUnitName", "FashionUIItemUnit0"));
    }
}
