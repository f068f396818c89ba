using Play;
using Practice;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>A fight in the yard, from the town on, with the keys of a player.</summary>
[Trait("Takes", "long")]
public sealed class YardTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First })
{
    private const int Yard = 10198;

    private readonly List<bool> results = [];

    public override void Dispose()
    {
        EventDispatcher.RemoveListener<bool>(LocalInstanceEvent.LocalInstanceFinish, results.Add);
        base.Dispose();
    }

    [Fact]
    public void WhoDiesHasLostAndWhoKillsTheLastWaveHasWon()
    {
        var player = screen.Player;
        EventDispatcher.AddListener<bool>(LocalInstanceEvent.LocalInstanceFinish, results.Add);
        var self = EntityWorld.Instance.EntSelf;

        Enter();
        Assert.True(self.Actor.FixAnimator.CurrentState.IsName("idle"));
        LocalInstanceHandler.Instance.SetSpiritCurHp(self, 1);
        player.WaitFor("the death", () => results.Count > 0);
        Assert.Equal((false, true), (results[0], self.IsDead));

        Enter();
        Assert.False(self.IsDead);
        self.SetValue(AttrType.Atk, 9999);
        player.WaitFor("the victory", () =>
        {
            player.Strike();
            return results.Count > 1;
        });
        Assert.Equal((true, 3), (results[1], LocalInstanceHandler.Instance.CurrentBatch));
        Assert.DoesNotContain(EntityWorld.Instance.GetEntities<EntityMonster>().Values, monster => !monster.IsDead);
    }

    private void Enter()
    {
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        screen.Player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0);
    }
}
