using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class WingRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
{
    private const int Cloud = 47001;
    private const int Feather = 47002;
    private const int Stone = 7;
    private const int Crane = 2;

    [Fact]
    public void TheirTabStaysClosedUntilTheyOpen()
    {
        Do(static role => role.Level = 24);
        screen.Player.WaitFor("a lower level", () => EntityWorld.Instance.EntSelf.Lv == 24);
        LinkNavigationManager.OpenActorUI(null);
        screen.Player.Click("TitleBtn", "ActorUI");
        screen.Player.Click("WingBtn", "ActorUI");
        screen.Player.WaitFor("the reason", () => screen.Player.Sees("功能开启等级：25"));
        Assert.True(screen.Shows("TitleUI"));
        Assert.False(screen.Shows("WingUI"));
    }

    [Fact]
    public void WingsAreMadeRaisedWashedAndWorn()
    {
        var person = screen.Player;
        Do((server, role) => server.Playing(role.Id)!.Give([(Cloud, 40), (Feather, 10), (Stone, 60)]));
        person.WaitFor("the things", () => BackpackManager.Instance.OnGetGoodCount(Stone) >= 60);
        LinkNavigationManager.SystemLink(SystemID.Wing, true, null);
        person.Click("btnActive");
        person.Click("btnWear");
        person.Click("btnUpgrade");
        person.WaitFor("the second level", () => WingManager.GetWingLv(1) == 2);
        person.WaitFor("the wings on the back", () => EntityWorld.Instance.EntSelf.ExteriorUnit.FinalWingID == WingManager.GetWingModel(1, 2));

        Do(static (server, role) =>
        {
            var row = server.Content.All<GameData.WingWash>().First();
            role.Own<OwnedWings>().Washed[row.attrType[0]] = row.attrMaxLimit[0];
        });
        person.Click("btnWash", "WingUpgradeUI");
        person.WaitFor("the attribute that can't grow", () => person.Find("mMax", "WingWashUI") is not null);
        Assert.False(person.Find("btnWash10times")!.GetComponent<ButtonCustom>()!.Enabled);
        person.Click("Row", "WingWashAttrItem1");
        person.Click("btnWash10times");
        person.WaitFor("the result", () => Ask(static role => role.Own<OwnedWings>().Washed.Count > 1)); // it may have gone up and down again

        person.Click("btnPage_2");
        person.Click("Card", "WingCell1");
        person.WaitFor("the crane's wings", () => WingManager.GetWingLv(Crane) == 1);
        person.Click("Card", "WingCell0");
        person.Click("btnWear", "WingPreviewOneUI");
        person.WaitFor("them on the back", () => WingManager.IsWorn(Crane));
    }
}
