/*
 * Presses paying buttons in the town's UI while the server answers late or the link is cut, and
 * counts the requests that the server gets. The handler that fills `heard` sits on the server, so
 * each test that counts hooks it before the first press, through `TakeUpSword` or by itself. `Try`
 * takes one button through a double press, a lost link and a plain press, and `Expect` compares
 * the running total of that request type after each step. The totals are never reset within a
 * test, so a type can go through `Try` only once per test.
 */
using Package;
using Practice;

namespace Game.Tests;

/// <summary>Presses whatever pays, on a link that is slow and on one that dies.</summary>
[Trait("Takes", "long")]
public sealed class BadNetworkTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 39, Map = Towns.First, Purse = { [Currency.Gold] = 10_000_000, [Currency.Diamond] = 100_000, [Currency.SkillPoint] = 10_000 } },
    static (server, role) =>
    {
        // Ninety of each, so that the three payments of a `Try` don't use up what a button asks
        // for.
        foreach (var item in (int[])[7, CopperStar, SmallGem, Fish, SoldierFood, FireStone, Hairpin, Slip])
        {
            server.Things.Give(role, item, 90);
        }
        server.Things.Give(role, GreatSword);
        role.Own<OwnedOrnaments>().All.Add(new OwnedOrnament { Id = 1 });
        role.Own<CartBook>().Quality = 1;
    })
{
    private const int CopperStar = 8;
    private const int GreatSword = 401016;
    private const int SmallGem = 30101;
    private const int Fish = 51021;
    private const int SoldierFood = 49002;
    private const int FireStone = 78103;
    private const int Hairpin = 49021;
    private const int Slip = 71034;

    // Requests in the order in which the server was asked. It is filled on the server's side,
    // which is why `Expect` reads it through `Ask`.
    private readonly List<object> heard = [];

    [Fact]
    public void EachPressPaysOnceAndTheNextOnePaysAgain()
    {
        // Has to come first: it also hooks the listener, without which each count would stay at 0.
        TakeUpSword();
        Try<UpGodWeaponLvReq>("BtnUpGrade", static () => LinkNavigationManager.SystemLink(SystemID.GodSoldier, true, null));
        Try<MagicUpLvReq>("btnStrengthen", static () => LinkNavigationManager.OpenOrnamentMgrUI(0));
        Try<ElementUpReq>("BtnUpdate", () =>
        {
            UIManagerControl.Instance.OpenUI("RoleUI");
            Player.Click("ItemElementButton");
            Player.Click("Type_2");
        });
        Try<SkillUpReq>("SkillUpgradeBtn", static () => LinkNavigationManager.OpenSkillUI(null));
        Try<RefreshTramcarReq>("BtnRefresh", static () => LinkNavigationManager.OpenTramcarUI());
        Try<ComposeItemReq>("btnCompose", () =>
        {
            Player.ClickInMenu("MeltingPotBtn");
            Player.ClickText("材料", "MeltingPotUI");
        });
        Try<IntensifyPositionReq>("BtnStrengthen", OpenForge);
        Try<GemSysCompositeReq>("btnComposeOne", () =>
        {
            OpenForge();
            Player.Click("BtnEquipGem");
            Player.Click("slot1", "GemUI");
        });
        Try<RefineEquipReq>("BtnWash", () =>
        {
            OpenForge();
            Player.Click("BtnEquipWash");
        });
        Try<PetLevelUpReq>("BtnLevel1", () =>
        {
            LinkNavigationManager.OpenPetUI(null);
            Player.Click("Item_5001");
        });
        screen.TakeErrors(); // of the links
    }

    [Fact]
    public void TwoAnswersAtOnceLeaveTheForgeAlive()
    {
        TakeUpSword();
        OpenForge();
        // Both buttons are pressed while the server is held up in this call, so no answer can come
        // between them.
        server.Do(_ => // which answers late
        {
            Player.Click("BtnAutoStrengthen");
            Player.Click("BtnStrengthen");
        });
        // One request for two presses: the forge must not send the second while the first is under
        // way. The press below then brings the total to 2, which shows that the forge still works.
        Expect<IntensifyPositionReq>(1);
        Player.Step(60);
        Player.Click("BtnStrengthen");
        Expect<IntensifyPositionReq>(2);
    }

    [Fact]
    public void DrawsForACertainLoadAreNotFollowedByOneMore()
    {
        // This test needs no sword, so it hooks the listener itself.
        Do((server, _) => server.Answers.Asked += (_, request) => heard.Add(request));
        LinkNavigationManager.OpenTramcarUI();
        Player.WaitFor("the button", () => IsWithinReach("BtnRefresh"));
        Player.Click("UntilRefresh");
        PressTwice("BtnRefresh");
        Expect<RefreshTramcarReq>(1);
        // `Single` fails if a further draw has gone out, and a target other than 0 shows that the
        // draw was made for a certain quality.
        Assert.NotEqual(0, heard.OfType<RefreshTramcarReq>().Single().targetQuality);
    }

    [Fact]
    public void ALostWayIntoAFightLeavesTheButtonAlive()
    {
        Player.Click("FightType", "TownUI");
        Player.Click("ItemSC", "BattleTypeUI");
        // The press is lost together with the link. The mask has to go by itself, and the same
        // button must then lead into the fight.
        LoseLinkWith("SCButton");
        Player.WaitFor("the end of the mask", () => !screen.Shows("WaitUI"));
        Player.Click("SCButton", "SurvivalChallengeUI");
        Player.WaitFor("the fight", () => screen.Shows("BattleUI"));
        screen.TakeErrors(); // of the link
    }

    private void TakeUpSword()
    {
        Do((server, _) => server.Answers.Asked += (_, request) => heard.Add(request));
        var part = EquipmentManager.Instance.GetLib(EquipLibType.ELT.Weapon)!;
        // The listener is hooked by now. The sword is looked up by its row among the client's
        // weapons, for the request wants the id of the piece; if the server hadn't given it, this
        // would throw.
        EquipmentManager.Instance.SendPutOnEquipmentReq(1, part.equips.Find(static piece => piece.cfgId == GreatSword)!.equipId);
    }

    // The totals show what each press has paid: 1 after two quick presses, 2 after the press whose
    // link died, since that request must arrive over the next link and only once, and 3 after a
    // plain press, since the button must be free again.
    private void Try<T>(string button, Action open)
    {
        UIStackManager.Instance.PopTownUI();
        open();
        Player.WaitFor("the button", () => IsWithinReach(button));
        PressTwice(button);
        Expect<T>(1);
        LoseLinkWith(button);
        Expect<T>(2);
        Player.Click(button);
        Expect<T>(3);
    }

    private void PressTwice(string button)
    {
        // Found before the first press, so that the second goes to the same spot even if something
        // has come to lie over the button by then.
        var place = Play.Person.PointOf(Player.Find(button));
        server.Do(_ => // which answers late
        {
            Player.ClickAt(place);
            Player.Step(16); // or the next were taken for a double press
            Player.ClickAt(place);
        });
    }

    // False as long as the button doesn't exist, so that `WaitFor` can ask from the moment a
    // window is opened.
    private bool IsWithinReach(string button) => Player.Find(button) is { } found && Play.Person.IsWithinReach(found);

    private void LoseLinkWith(string button)
    {
        Player.WaitFor("the button", () => IsWithinReach(button));
        // Deaf before the press, so that the server can't take the request from the old link. It
        // hears again only when its side has dropped that link; earlier, the press might still get
        // through and nothing would be tested.
        server.Data.Faults.Deaf = true;
        Player.Click(button);
        server.Data.Cut();
        Assert.True(Patience.Until(() => Ask((server, role) => server.Playing(role.Id)!.Data!.Link == null)));
        server.Data.Faults.Deaf = false;
    }

    private void Expect<T>(int count)
    {
        // When nothing of this type is under way, twenty more steps give a surplus request time to
        // show up. The type's name stands in both tuples only so that a failure tells which
        // request it was.
        Player.WaitFor("the answer", static () => !NetworkManager.IsUnderWay<T>());
        Player.Step(20);
        Assert.Equal((typeof(T).Name, count), (typeof(T).Name, Ask(_ => heard.OfType<T>().Count())));
        ForgetLuck();
    }

    /// <summary>Before a great attribute is washed away the player is asked, and after the best cart there is nothing to draw for.</summary>
    private static void ForgetLuck()
    {
        // Both changes touch only what the client knows; the server keeps its own cart and
        // attributes. Without them a lucky draw could put a question or a refusal in the way of
        // the next press.
        Play.News.Hear(new RefreshTramcarRes { curQuality = 1 });
        foreach (var piece in EquipmentManager.Instance.dicEquips.Values)
        {
            piece.refineData?.color = 0;
        }
    }

    private void OpenForge()
    {
        // Callers press buttons of the forge right after this, so it returns only when its
        // attributes are there.
        LinkNavigationManager.SystemLink(SystemID.EquipStrengthen, true, null);
        Player.WaitFor("the forge", () => Player.Find("Attr02", "Attr1Strengthen") is not null);
    }
}
