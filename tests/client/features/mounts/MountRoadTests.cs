using Practice;
using Practice.Tests;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class MountRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 34, Map = Towns.First })
{
    private const int CamelsRope = 46111;
    private const int HaresBell = 46112;
    private const int Food = 46101;
    private const int CraneWing = 41001;
    private const int Shoe = 46102;
    private const int Whip = 46103;
    private const int Page = 46105;
    private const int Tune = 46106;
    private const int Flute = 46109;
    private const int Book = 46223;

    [Fact]
    public void AMountComesGrowsCarriesAndHandsItsWayOn()
    {
        var person = screen.Player;
        Do((server, role) => server.Playing(role.Id)!.Give([(CamelsRope, 1), (Food, 300), (Shoe, 20)]));
        person.Click("BtnReplace");
        person.Click("BtnConfirm", "RideObtainUI");
        person.WaitFor("the town's dot for its food", static () => TownUI.Instance!.FindTransform("ButtonRide").GetChild(1).SceneObject.ActiveSelf);
        person.Click("BtnReplace", "NewRideRecommendItem");
        person.Click("BtnLevel10", "RideUI");
        person.WaitFor("its level", () => RideManager.Instance.GetMountInfoByCfgId(101)?.lv == Ask(static role => role.Level));
        person.Click("FnBtnUpgrade");
        person.Click("BtnUpgrade");
        person.WaitFor("its grade", () => RideManager.Instance.GetMountInfoByCfgId(102) != null);
        person.Click("BtnRide");
        person.Click("BtnBack", "CurrenciesUI");
        var self = EntityWorld.Instance.EntSelf!;
        person.WaitFor("its rider", () => self.PuppetActor != null);
        Assert.Equal(self.TravelSpeed * 0.01f, self.Actor!.PureMoveSpeed, 0.01f);
        Assert.True(self.TravelSpeed > self.MoveSpeed);
        self.EquipCustomizationer.EquipWingOn(CraneWing);
        person.WaitFor("wings that beat as it runs", () => self.Actor.WingAnimator is { } wing && wing.Transform.IsChildOf(self.PuppetActor!.Transform));

        Do((server, role) => server.Playing(role.Id)!.Give(HaresBell));
        person.Click("BtnReplace");
        person.Click("BtnConfirm", "RideObtainUI");
        person.Click("BtnReplace", "NewRideRecommendItem");
        person.Click("BtnInherit", "RideUI");
        person.Click("Place", "ItemR");
        person.Click("BtnSelect", "RideSelectUI");
        person.Click("BtnInherit", "RideInheritUI");
        person.Click("BtnClose", "DialogBoxUI");
        Assert.Equal(Ask(static role => role.Level), RideManager.Instance.GetMountInfoByMountId(1)!.lv);
        person.Click("BtnInherit", "RideInheritUI");
        person.Click("BtnConfirm", "DialogBoxUI");
        person.WaitFor("the heir", () => RideManager.Instance.GetMountInfoByMountId(2) is { lv: > 15 });
        Assert.Equal((1, 1), (RideManager.Instance.GetMountInfoByMountId(1)!.star, RideManager.Instance.GetMountInfoByMountId(1)!.lv));
    }

    [Fact]
    public void ADotForBreakingEndsAtWhatTheGradeAllows()
    {
        Do((server, role) => server.Playing(role.Id)!.Give(Whip));
        screen.Player.WaitFor("the whip", () => BackpackManager.Instance.OnGetGoodCount(Whip) == 1);
        Assert.Equal((true, false), (CanBreak(2), CanBreak(3)));

        bool CanBreak(int attack) => RideManager.Instance.CheckCanBreak(new Package.MountInfo { cfgId = 101, lv = Ask(static role => role.Level), atk = attack });
    }

    [Fact]
    public void AMountReadsAndTheSoulSings()
    {
        var person = screen.Player;
        Do((server, role) => server.Playing(role.Id)!.Give([(CamelsRope, 1), (Book, 1), (Page, 20), (Tune, 60), (Flute, 2)]));
        LinkNavigationManager.OpenRideUI(0);
        person.Click("BtnObtain", "RideUI"); // takes the one that waits in the bag
        person.Click("BtnConfirm", "RideObtainUI");
        person.Click("SubBtnSkill", "RideUI");
        person.Click("RideSkillSlot0");
        person.Click("BtnLevel", "RideSkillLearnUI");
        person.WaitFor("its level", () => person.FindText("Lv.2", "RideSkillLearnUI") != null);
        person.Click("BtnLearn", "RideSkillLearnUI");
        person.Click("BtnUnload");
        person.WaitFor("the book", () => RideManager.Instance.GetNoLearnSkills().Count == 1);

        var soul = RideSoulManager.Instance;
        person.Click("BtnSoul");
        person.Click("SoulSlot1");
        person.Click("RideItem0", "RideSoulSelectUI");
        person.WaitFor("the mount", () => soul.MountsAddProper.Count == 1);
        for (var level = soul.CurLv + 1; level <= soul.NextLv; level++)
        {
            person.Click("BtnSwallow");
            person.WaitFor("its level", () => soul.CurLv == level);
        }
        person.Click("BtnSwallow");
        person.WaitFor("the next place", () => soul.Slots == 2);
        person.Click("BtnBack", "CurrenciesUI");
        person.Click("BtnBack", "CurrenciesUI");
        person.WaitFor("the town", () => !screen.Shows("RideUI"));
    }

    /// <summary>His body is kept for the next ride when he gets off.</summary>
    [Fact]
    public void WhoRodeOutOfSightIsSeenWhenHeRidesBeforeTheOthers()
    {
        var person = screen.Player;
        using var bob = WireClient.InGame(server, "bob");
        var id = server.Ask(static server => Bob(server).Role.Id);
        EntityRole Seen() => EntityWorld.Instance.GetEntityByID(id) as EntityRole;
        void Ride(bool isOn)
        {
            bob.Send(new Package.ChangeMountReq { mountId = 4 });
            person.WaitFor("bob's mount", () => Seen() is { } seen && seen.PuppetActor != null == isOn);
        }

        Do(static (server, _) =>
        {
            Bob(server).Role.Own<OwnedMounts>().All.Add(new OwnedMount { Kind = 4 });
            server.Feature<Towns>().Move(Bob(server), Towns.First, (0, -300)); // before the camera
        });
        Ride(true);
        Ride(false);
        Do(static (server, _) => server.Feature<Towns>().Move(Bob(server), Towns.First, (200, 400)));
        person.WaitFor("bob", () => ActorVisibleManager.Instance.IsShow(id));
        Ride(true);
        person.Step(60);
        Assert.All(Seen().PuppetActor.GetComponentsInChildren<Renderer>(true), static part => Assert.True(part.Enabled));

        static Player Bob(PracticeServer server) => server.Players.First(static player => player.Account == "bob");
    }
}
