using Package;
using Play;
using Practice;

namespace Game.Tests;

/// <summary>From the window of careers through the trial to another career, its first rune and its first talent.</summary>
[Trait("Takes", "long")]
public sealed class CareerRoadTests : TownGame
{
    private const int Lancer = 7;
    private const int Sword = 401001;

    public CareerRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 24, Map = Towns.First },
        options: new ServerOptions { Developers = ["ann"] })
    {
    }

    [Fact]
    public void WhoWinsTheTrialBecomesSomebodyElse()
    {
        Player.ClickInMenu("ButtonChangeCareer");
        Player.Click("CareerButton", "Layer1Info");
        Player.Click("CareerButtonTask", "Layer1Info");
        Player.WaitFor("the tasks", () => ChangeCareerManager.Instance.GetCareerTasks(Lancer).Count > 0);
        Player.Click("ButtonLink", "BlockTask");
        Player.WaitFor("the first stage on the way to the one that is asked for", () => screen.Shows("InstanceDetailUI") && InstanceManagerUI.InstanceID == 10101);
        UIStackManager.Instance.PopTownUI();
        ClientGMManager.Instance.Obey("#career");
        LinkNavigationManager.SystemLink(SystemID.ChangeCareer, true, null);
        Player.Click("CareerButton", "Layer1Info");
        Player.Click("CareerButtonActivation", "Layer1Info");
        Player.WaitFor("the trial", () => screen.Shows("BattleUI"));
        Assert.Equal([7101, 7111, 7112, 7113], EntityWorld.Instance.EntSelf!.GetSkillAllValue().Where(static skill => skill / 1000 == Lancer).Order());

        LocalInstanceHandler.Instance.Finish(true);
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the change", () => screen.Shows("ChangeCareerSuccessUI"));
        Assert.Equal(Lancer, EntityWorld.Instance.EntSelf!.TypeID);
        ChangeCareerSuccessUIView.Instance!.GetComponent<ChangeCareerSuccessUIViewModel>()!.StopRolling();
        Player.Click("BtnConfirm", "ChangeCareerSuccessUI");

        Player.Click("ItemSkillButton");
        Player.Click("RuneStoneEmbedBtn", "SkillUI");
        Player.WaitFor("the rune in its skill", () => SkillRuneManager.Instance.GetSkillEmbedGroupIndex(7111) == 1);
        Player.Click("SkillBtnItem3", "SkillUI");
        Player.Click("RuneStoneEmbedBtn", "SkillUI");
        Player.WaitFor("the weapon that teaches the skill", () => screen.Shows("GodWeaponUI"));
        Player.Click("BtnBack", "CurrenciesUI");
        Player.Click("BtnBack", "CurrenciesUI"); // by way of all weapons
        Player.Click("BtnTalent");
        Player.Click("BtnActivation", "RoleTalentUI");
        Player.WaitFor("a talent", () => RoleTalentManager.Instance.GetLevel(701) == 1);
        Assert.Equal(15, SkillDataManager.Instance.GetSkillProInitActPoint());
        Assert.True(RoleTalentManager.Instance.TalentPointBadge);
        News.Hear(new RoleTalentInfoPush { talentPoints = 1, talents = { Enumerable.Range(701, 3).Select(static talent => new RoleTalentInfo { cfgId = talent, lv = 2 }) } });
        Assert.False(RoleTalentManager.Instance.TalentPointBadge); // the others come a level later
    }

    /// <summary>The window of the role stays open below the one of careers.</summary>
    [Fact]
    public void TheRolesWindowShowsTheOtherCareersWeapon()
    {
        Do((server, _) =>
        {
            var ann = server.Playing(1)!;
            ann.Role.Level = 20; // the first runes come a level later
            ann.Give(Sword, 1);
            var weapon = ann.Role.Own<Wardrobe>().Part(1);
            weapon.wearingId = weapon.equips[0].equipId;
            ann.Role.Own<CareerBook>().Had = [4, Lancer];
            ann.Tell(new PushHadCareer2Client { hadCareer = { 4, Lancer } });
        });
        Player.WaitFor("the careers that it had", static () => ChangeCareerManager.Instance.IsCareerChanged(Lancer));
        LinkNavigationManager.OpenActorUI(null);
        Player.Click("BtnChangeCareer", "ActorUI");
        Player.Click("CareerButton", "Layer1Info");
        Player.Click("CareerButtonTask", "Layer1Info");
        Player.WaitFor("the spear", () => Player.Find("Btn1", "ActorUI")?.GetComponent<EquipPartButton>()?.cell.icon.Sprite?.Name == "weapon_7_1", 10);

        LinkNavigationManager.OpenSkillUI(null);
        Player.WaitFor("when its skill gets runes", () => Player.Sees("21级解锁"));
    }

    /// <summary>The town that would have changed the winner's career is reached by another role.</summary>
    [Fact]
    public void WhoLogsInAfterAWonTrialKeepsHisCareer()
    {
        var bob = new Practice.Role { Id = 2, Account = "bob", Name = "Bob", Career = 4, Level = 24, Map = Towns.First };
        bob.Own<CareerBook>().Had = [4, Lancer];
        Do((server, _) => server.World.Roles.Add(bob));
        ClientGMManager.Instance.Obey("#career");
        Player.WaitFor("the tasks", static () => ChangeCareerManager.Instance.GetCareerTasks(Lancer).Count > 0);
        ChangeCareerInstanceManager.Instance.EnterChangeCareerInstance(Lancer);
        Player.WaitFor("the trial", () => screen.Shows("BattleUI"));
        LocalInstanceHandler.Instance.Finish(true);
        Player.Click("BtnRight", "DialogBoxUI");

        ClientApp.Instance.ReInit();
        screen.EnterTown("bob");
        Player.Step(60);
        Assert.Equal((4, 4), (EntityWorld.Instance.EntSelf!.TypeID, bob.Career));
    }
}
