using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class MountRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First })
{
    private const int CamelsRope = 46111;
    private const int HaresBell = 46112;
    private const int Food = 46101;
    private const int Shoe = 46102;

    [Fact]
    public void AMountComesGrowsCarriesAndHandsItsWayOn()
    {
        var person = screen.Player;
        server.Do(() => server.Playing(role.Id)!.Give([(CamelsRope, 1), (Food, 30), (Shoe, 20)]));
        person.Click("BtnReplace");
        person.Click("BtnConfirm", "RideObtainUI");
        person.Click("BtnReplace", "NewRideRecommendItem");
        person.Click("BtnLevel10", "RideUI");
        person.WaitFor("its level", () => RideManager.Instance.GetMountInfoByCfgId(101)?.lv == role.Level);
        person.Click("FnBtnUpgrade");
        person.Click("BtnUpgrade");
        person.WaitFor("its grade", () => RideManager.Instance.GetMountInfoByCfgId(102) != null);
        person.Click("BtnRide");
        person.Click("BtnBack", "CurrenciesUI");
        var self = EntityWorld.Instance.EntSelf!;
        person.WaitFor("its rider", () => self.PuppetActor != null);
        Assert.Equal(self.TravelSpeed * 0.01f, self.Actor!.PureMoveSpeed, 0.01f);
        Assert.True(self.TravelSpeed > self.MoveSpeed);

        server.Do(() => server.Playing(role.Id)!.Give(HaresBell));
        person.Click("BtnReplace");
        person.Click("BtnConfirm", "RideObtainUI");
        person.Click("BtnReplace", "NewRideRecommendItem");
        person.Click("BtnInherit", "RideUI");
        person.Click("Place", "ItemR");
        person.Click("BtnSelect", "RideSelectUI");
        person.Click("BtnInherit", "RideInheritUI");
        person.Click("BtnConfirm", "DialogBoxUI");
        person.WaitFor("the heir", () => RideManager.Instance.GetMountInfoByMountId(2) is { lv: > 15 });
        Assert.Equal((1, 1), (RideManager.Instance.GetMountInfoByMountId(1)!.star, RideManager.Instance.GetMountInfoByMountId(1)!.lv));
    }
}
