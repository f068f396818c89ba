/*
 * Records damage in both directions, settles the figures and reads them off the open window by
 * clicking like a player. The collector and the entity world are singletons, so Dispose must empty
 * both or the next test would start with this fight's records and player.
 */
using Package;

namespace Game.Tests;

public sealed class InstanceDamageCalTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly BattleDmgCollectManager numbers = BattleDmgCollectManager.Instance;

    public void Dispose()
    {
        numbers.ClearData();
        EntityWorld.Instance.EntSelf = null;
        screen.Dispose();
    }

    [Fact]
    public void APressShowsWithWhatItWasDone()
    {
        var self = new EntitySelf { ID = 5, TypeID = 4, Name = "江南客", Camp = 1 };
        var monster = new EntityMonster { ID = 6, TypeID = 31001, Camp = 3 };
        EntityWorld.Instance.EntSelf = self;
        numbers.CollectDamageHeal((self, MapObjectType.ENUM.Role), (monster, MapObjectType.ENUM.Monster), BattleDmgTreatRcd.ENUM.Dmg, 4111, 0, 700);
        numbers.CollectDamageHeal((monster, MapObjectType.ENUM.Monster), (self, MapObjectType.ENUM.Role), BattleDmgTreatRcd.ENUM.Dmg, 31101, 0, 60);
        numbers.SetDmgCalByChallengeResult(numbers.localSoldierSettleInfos);
        screen.Open<InstanceDamageCal>("InstanceDamageCal");
        screen.Player.Step(15);
        // The skill name must be absent here, or the later click on it would prove nothing about
        // the row unfolding.
        Assert.False(screen.Player.Sees("穿云刺"));
        screen.Player.ClickText("江南客", "InstanceDamageCal");
        screen.Player.Step(2);
        screen.Player.ClickText("穿云刺");
        screen.Player.Step(2);
        Assert.Equal(3, screen.Player.Find("ListViewLeft").GetComponentsInChildren<DamageCalItemLevel2>().Count);

        screen.Player.Click("BtnTypeHit");
        screen.Player.Step(2);
        // 700 went from the player to the monster and 60 came back, so reading 60 shows that the
        // button swaps the direction.
        Assert.Equal("60", screen.Player.WordsOf("TextDamageNumLeft"));
        Assert.False(screen.Player.Sees("穿云刺"));
    }
}
