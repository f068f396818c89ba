using Practice;

namespace Game.Tests;

/// <summary>The pets of a role come to its side in a fight, at the press of their buttons.</summary>
[Trait("Takes", "long")]
public sealed class PetRoadTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First })
{
    private const int Yard = 10198;

    private const int Fox = 5001;
    private const int Phoenix = 5003;
    private const int Fish = 51021;

    /// <summary>Called from its fragments, raised, fed, taught, and sent away.</summary>
    [Fact]
    public void APetGrowsInItsWindow()
    {
        var person = screen.Player;
        Do((server, role) =>
        {
            role.Purse[Practice.Currency.Gold] = 100_000;
            server.Playing(role.Id)!.Give([(51003, 50), (51012, 10), (51021, 10)]);
        });
        person.WaitFor("the things", () => BackpackManager.Instance.OnGetGoodCount(51021) == 10);
        LinkNavigationManager.OpenPetUI(null);
        person.Click($"Item_{Phoenix}");
        person.Click("BtnUpgrade");
        person.Click("Skip", "PetObtainUI");
        person.Click("BtnConfirm", "PetObtainUI");
        Assert.Equal(3, PetManager.Instance.GetMembers(1).Count);
        person.Click("BtnUpgrade");
        person.Click("BtnRight", "DialogBoxUI");
        person.Click("Skip", "UpgradeUI");
        person.Click("BtnConfirm", "UpgradeUI");
        person.Click("FnBtnLevel");
        person.Click("BtnLevel10");
        person.Click("FnBtnSkillEvo");
        person.WaitFor("the talents", () => person.Find("texDesc", "PetEvoSkillUI") is not null);
        person.Hand.Move(Play.Person.PointOf(person.Find("texDesc", "PetEvoSkillUI")!));
        person.Hand.Press();
        person.WaitFor("what it does", () => screen.Shows("PetEvoTip"));
        person.Hand.Release();
        person.WaitFor("its end", () => !screen.Shows("PetEvoTip"));
        person.Click("btnLvUp");
        person.WaitFor("the lesson", () => PetEvoGlobal.GetSkillLv(Phoenix, 50301) == 2);
        person.Click("BtnBack", "CurrenciesUI");

        person.Click("BtnErrands");
        person.Click("ButtonOK");
        person.Click("Place1");
        person.Click($"Item_{Phoenix}", "PetSelectUI");
        person.Click("BtnConfirm", "PetSelectUI");
        person.Click("ButtonBegin");
        person.WaitFor("its way", () => PetTaskManager.Instance.IsInFormation(Phoenix));
        server.Skip(TimeSpan.FromHours(8));
        person.Click("Tab_2");
        person.Click("ButtonReward");
        person.WaitFor("its return", () => screen.Shows("PetTaskResultUI"));
        person.WaitFor("the end of the story", () => !screen.Shows("PetTaskResultUI"));

        var pet = PetManager.Instance.GetPetInfoById(Phoenix)!;
        Assert.Equal((2, true), (pet.star, pet.lv > 1));
    }

    /// <summary>Without food the buttons say so; it can come while the window is open.</summary>
    [Fact]
    public void AHeldButtonFeedsOnAndOn()
    {
        var person = screen.Player;
        LinkNavigationManager.OpenPetUI(null);
        person.Click($"Item_{Fox}");
        Assert.Equal(Words.Of(727102), person.WordsOf("BtnFollowText"));
        person.Click("BtnLevel1");
        person.Click("CloseBtn", "SourceReferenceUI");
        Do((server, role) => server.Playing(role.Id)!.Give(Fish, 100));
        person.WaitFor("the food", () => person.WordsOf("ItemNum") == "100");

        person.Hand.Move(Play.Person.PointOf(person.Find("BtnUse")!));
        person.Step();
        person.Hand.Press();
        person.WaitFor("five pieces", () => BackpackManager.Instance.OnGetGoodCount(Fish) <= 95);
        person.Hand.Release();
        person.Step(90);
        var pet = PetManager.Instance.GetOwnPet(Fox)!;
        Assert.Equal((float)pet.exp / DataReader<GameData.GenericAttribute>.Get(pet.lv)!.petExp, PetBasicUIViewModel.Instance!.EXPNumAmount, 0.001);
    }

    /// <summary>Somebody else's, which look the same, stay as they are.</summary>
    [Fact]
    public void PetsComeInTheOrderInWhichTheyAreDragged()
    {
        var person = screen.Player;
        LinkNavigationManager.OpenPetUI(null);
        person.Click("SubFormation");
        person.WaitFor("the formations", () => screen.Shows("PetFormationUI"));
        person.Step(20);
        var before = PetManager.Instance.GetMembers(1).ToList();
        person.Drag(person.Find("PetSelect1", "Formation1"), new(150, 0));
        person.WaitFor("the new order", () => PetManager.Instance.GetMembers(1).SequenceEqual(before.AsEnumerable().Reverse()));
        person.Step(30);

        person.Find("Formation1", "PetFormationUI")!.GetComponent<PetFormationUnit>()!.ShowOnly();
        person.Drag(person.Find("PetSelect1", "Formation1"), new(-150, 0));
        person.Step(60);
        Assert.False(PetManager.Instance.GetMembers(1).SequenceEqual(before));
    }

    [Fact]
    public void PetsFightBesideTheRoleThatCallsThem()
    {
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        screen.Player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0 && screen.Shows("BattleUI"));
        screen.Player.WaitFor("an enemy", () => EntityWorld.Instance.GetEntities<EntityMonster>().Count > 0);
        var monster = EntityWorld.Instance.GetEntities<EntityMonster>().Values[0];

        foreach (var slot in new[] { 0, 1 })
        {
            screen.Player.Click($"BtnFuse{slot + 1}");
            screen.Player.WaitFor("the pet", () => EntityWorld.Instance.EntCurPet.Count == slot + 1);
            screen.Player.Step(30);
        }
        Assert.Null(screen.Player.Find("BtnFuse3"));
        EntityWorld.Instance.EntSelf.GetAIManager()?.Deactive();
        screen.Player.WaitFor("a bite", () => monster.IsDead || monster.Hp < monster.RealHpLmt);
    }
}
