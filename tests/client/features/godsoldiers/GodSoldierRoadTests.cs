using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class GodSoldierRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 39, Map = Towns.First })
{
    private const int Light = 49001;

    /// <summary>The last meal of one kind is followed by the other one; what needs a rank leads to the ranks.</summary>
    [Fact]
    public void OneWakesGrowsAndWaitsForARank()
    {
        var person = screen.Player;
        Do((server, role) => server.Playing(role.Id)!.Give([(Light, 4), (49002, 30)]));
        person.WaitFor("the food", static () => BackpackManager.Instance.OnGetGoodCount(Light) == 4);
        long power = EntityWorld.Instance.EntSelf.Fighting;
        LinkNavigationManager.SystemLink(SystemID.GodSoldier, true, null);
        while (Soldier().gLevel < 3)
        {
            var before = Soldier();
            person.Click("BtnUpGrade");
            person.WaitFor("the meal", () => Soldier() != before);
        }
        Assert.Equal(0, BackpackManager.Instance.OnGetGoodCount(Light));
        person.WaitFor("more power", () => EntityWorld.Instance.EntSelf.Fighting > power);
        person.Click("BtnUpGrade");
        person.WaitFor("the ranks", static () => UIManagerControl.Instance.IsOpen("RankUpChangeUI"));

        static Package.GodWeaponInfo Soldier() => GodSoldierManager.Instance.GodList[0];
    }
}
