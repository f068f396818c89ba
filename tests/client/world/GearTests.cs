/*
 * Tests things of the scene that take part in a fight: a gate that gear events hide and show, and
 * a statue that wakes as a monster. Each test fills the tables with the few rows it needs, builds
 * the scene object by hand and lets time pass through the stage.
 */
using GameData;

namespace Game.Tests;

public sealed class GearTests : IDisposable
{
    private readonly LocalFightStage stage = new();

    public GearTests() => FileSystem.DoResetResourcePaths([]); // nothing hangs over monsters

    public void Dispose() => stage.Dispose();

    [Fact]
    public void AGateGoesAndComesInItsTime()
    {
        // Event 1 takes gear 7 away after 300 ms, so it is still there at 0.2 s and gone at 0.4 s.
        // Event 2 brings it back without delay and also names gear 8, which the test hasn't built.
        Tables.Fill<JiGuanShiJianBiao>(
            new() { ID = 1, stateDown = { new() { key = 7, value = 300 } } }, new() { ID = 2, stateUp = { new() { key = 7 }, new() { key = 8 } } });
        var gate = new SceneObject("Gate");
        gate.AddComponent<EmergeGear>().ID = 7;
        GearParent.TriggerGearEvent(1);
        stage.Pass(0.2);
        Assert.True(gate.ActiveSelf);
        stage.Pass(0.2);
        Assert.False(gate.ActiveSelf);
        GearParent.TriggerGearEvent(2);
        stage.Pass(0.1);
        Assert.True(gate.ActiveSelf);
    }

    /// <summary>It wakes where it stands, and what is left of it may stay.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void AThingOfTheSceneComesAliveAsAMonster(int disappear, bool isLeft)
    {
        // The golem number 5 matches the statue's ID below, which makes the statue the monster's
        // body.
        Tables.Fill(new Monster { id = 20, AttributeTemplateID = 1, golem = 5, disappear = disappear, model = 1 });
        Tables.Fill(new MonsterAttr { id = 1, lv = 1, hp = 100, attackSpeed = 1000 });
        Tables.Fill(new GameData.Action { action = "die" });
        Tables.Fill(new GameData.ActionMonster { action = "die", priority = 100 });
        var statue = new SceneObject("Statue");
        statue.Transform.Position = Vector3.One;
        statue.AddComponent<Golem>().ID = 5;
        // The clip reports its end after one second, and the event receiver added below passes
        // that on, so the death can be completed.
        statue.AddComponent<Animator>().Controller = new AnimationController(
            [new AnimationState("die", new AnimationClip { Name = "die", Length = 1, Events = [new ClipEvent(1, "OnActionEnd", "die")] })]);
        statue.AddComponent<ActorEventReceiver>();
        LocalFightStage.Instance.SetData(new FuBenJiChuPeiZhi { id = 1, scene = 1, limit = 9 }, 0);
        LocalFightStage.Instance.CreateGMMonster(20, 1, 3, 1, false);
        var monster = EntityWorld.Instance.GetEntities<EntityMonster>().Values.Single();
        Assert.Equal((statue.Transform, Vector3.One), (monster.Actor!.FixTransform, statue.Transform.Position));

        monster.Hp = 0;
        // Long enough for the one-second clip and what follows. The entity and its actor component
        // are gone while the statue object still exists; disappear 1 merely switches it off.
        stage.Pass(2.5);
        Assert.Null(EntityWorld.Instance.GetEntityByID(monster.ID));
        Assert.Equal((true, isLeft, false), ((bool)statue, statue.ActiveSelf, (bool)statue.GetComponent<ActorMonster>()));
    }
}
