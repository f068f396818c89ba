using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class OrnamentRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 39, Map = Towns.First })
{
    private const int Crown = 1;
    private const int Gourd = 2;
    private const int CrownBox = 49031;
    private const int Hairpin = 49021;
    private const int Oil = 49022;
    private const int GreenStone = 49111;

    [Fact]
    public void ACrownIsWornRaisedWashedAndSetWithAStone()
    {
        var person = screen.Player;
        Do((server, role) => server.Playing(role.Id)!.Give([(CrownBox, 1), (Hairpin, 30), (Oil, 30), (GreenStone, 2)]));
        person.WaitFor("the things", static () => BackpackManager.Instance.OnGetGoodCount(GreenStone) == 2);
        LinkNavigationManager.OpenOrnamentMgrUI(0);
        person.WaitFor("the window, still without it", () => screen.Shows("OrnamentMgrUI"));
        BackpackManager.Instance.SendUseGood(Ask(static role => role.Own<Bag>().Stacks.Find(static stack => stack.Item == CrownBox)!.Id), 1, 0);
        person.Click("BtnConfirm", "RideObtainUI");
        long power = EntityWorld.Instance.EntSelf.Fighting;

        person.Click("btnActivate");
        person.WaitFor("it on the head", static () => EntityWorld.Instance.EntSelf.ExteriorUnit.MagicID == 42001);
        person.Click("btnStrengthen");
        person.WaitFor("its second level", static () => OrnamentMgrManager.Instance.Find(Crown)!.magicLv == 2);
        person.Click("btnStrengthen");
        person.WaitFor("its next look", static () => EntityWorld.Instance.EntSelf.ExteriorUnit.MagicID == 42011);

        person.Click("Page_2");
        person.Click("Btn_wash");
        person.Click("Btn_save");
        person.WaitFor("what is kept", () => Ask(static role => role.Own<OwnedOrnaments>().Find(Crown) is { Waiting.Count: 0, Washed.Count: > 0 }));

        person.Click("Page_3");
        person.Click("slot0");
        person.Click("btnComposeOne", "MagicGemSelectUI");
        person.WaitFor("the greater stone", static () => BackpackManager.Instance.OnGetGoodCount(GreenStone + 1) == 1);
        person.Click("btnWear", "MagicGemSelectUI");
        person.WaitFor("the stone in its slot", () => Ask(static role => role.Own<OwnedOrnaments>().Find(Crown)!.Stones[0] == GreenStone + 1));
        person.Click("slot0");
        person.Click("btnUndress", "MagicGemSingleUI");
        person.WaitFor("it in the bag", static () => BackpackManager.Instance.OnGetGoodCount(GreenStone + 1) == 1);
        Assert.True(EntityWorld.Instance.EntSelf.Fighting > power);
    }

    [Fact]
    public void ASecondCrownBecomesHairpins()
    {
        var person = screen.Player;
        Do((server, role) =>
        {
            role.Own<OwnedOrnaments>().All.Add(new OwnedOrnament { Id = Crown });
            server.Playing(role.Id)!.Give(CrownBox);
        });
        person.WaitFor("the box", static () => BackpackManager.Instance.OnGetGoodCount(CrownBox) == 1);
        BackpackManager.Instance.SendUseGood(Ask(static role => role.Own<Bag>().Stacks.Find(static stack => stack.Item == CrownBox)!.Id), 1, 0);
        person.Click("BtnConfirm", "RideObtainUI");
        Assert.Equal((0, 30), (BackpackManager.Instance.OnGetGoodCount(CrownBox), BackpackManager.Instance.OnGetGoodCount(Hairpin)));
    }

    [Fact]
    public void AnswersThatComeLateDoNotShowAnotherOrnament()
    {
        var person = screen.Player;
        Do(role => role.Own<OwnedOrnaments>().All.AddRange([new OwnedOrnament { Id = Crown }, new OwnedOrnament { Id = Gourd }]));
        LinkNavigationManager.OpenOrnamentMgrUI(0);
        person.Click("Page_2");
        server.Data.Faults.Delay = TimeSpan.FromSeconds(0.5);
        person.Click("Kind_2");
        person.Click("Kind_1");
        person.WaitFor("an answer", static () => OrnamentMgrManager.Instance is { WashInfo: not null, StoneInfo: not null });
        Assert.Equal((Crown, Crown), (OrnamentMgrManager.Instance.WashInfo!.magicId, OrnamentMgrManager.Instance.StoneInfo!.magicId));
    }
}
