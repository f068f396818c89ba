using Practice;

namespace Game.Tests;

/// <summary>The pets of a role come to its side in a fight, at the press of their buttons.</summary>
[Trait("Takes", "long")]
public sealed class PetRoadTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 5, Map = Towns.First })
{
    private const int Yard = 10198;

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
        screen.Player.WaitFor("a bite", () => monster.IsDead || monster.Hp < monster.RealHpLmt, 30);
    }
}
