using GameData;
using Package;
using XEngineCommand;

namespace Game.Tests;

public sealed class ClientEffectHandlerTests : IDisposable
{
    private readonly ActorStage stage = new();
    private readonly Reports reports = new();
    private readonly Effect effect = new() { id = 30, type1 = 1, targetType = 1, antiaircraft = 100, range = { 1, 300, 360 } };

    public ClientEffectHandlerTests()
    {
        (stage.Self.Camp, stage.Self.IsFighting) = (1, true);
        EntityWorld.Instance.AllEntities.Add(stage.Self.ID, stage.Self);
        InstanceManager.CurrentCommunicationType = CommunicationType.Client;
        GlobalBattleNetwork.Instance.LocalBattle = reports;
    }

    public void Dispose()
    {
        ClientEffectHandler.Instance.ResetEffect();
        GlobalBattleNetwork.Instance.LocalBattle = null;
        InstanceManager.CurrentCommunicationType = CommunicationType.None;
        EntityWorld.Instance.AllEntities.Clear();
        stage.Dispose();
    }

    [Fact]
    public void ABlowFindsTheLivingEnemiesInReach()
    {
        AddMonster(11, 1);
        AddMonster(12, 2).IsDead = true;
        AddMonster(13, 3).Camp = 1;
        AddMonster(14, 9);

        Trigger();
        Assert.Equal(["add 30: 11"], reports.Heard);
    }

    [Fact]
    public void AnEffectStrikesAsOftenAsItSays()
    {
        AddMonster(11, 1);
        (effect.time, effect.interval) = (3, 500);

        Trigger();
        stage.Step(0.45f);
        Assert.Equal(["add 30: 11"], reports.Heard);
        stage.Step(2);
        Assert.Equal(["add 30: 11", "update 30: 11", "update 30: 11"], reports.Heard);
    }

    [Fact]
    public void ABulletStrikesWhereItMeetsAnEnemy()
    {
        AddMonster(11, 1);
        var (enemy, friend) = (AddMonster(12, 9), AddMonster(13, 9));
        friend.Camp = 1;
        var bow = new SceneObject("bow").AddComponent<Bow>();
        (effect.bullet, effect.collisionTimes) = (7, 2);

        ClientEffectHandler.Instance.TriggerEffect(0, Message() with { casterActor = bow });
        Assert.Equal((7, 2), (bow.Shot.fxID, bow.Shot.bulletLife));
        Assert.Empty(reports.Heard);

        foreach (var target in new[] { friend, enemy })
        {
            bow.Shot.collisionCallback(bow, new XPoint(target.Actor.Transform), target.Actor);
        }
        Assert.Equal(["add 30: 12"], reports.Heard);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)] // healing
    public void WhoIsStruckLightsUp(int type, bool isLit)
    {
        var monster = AddMonster(11, 1);
        (effect.type1, stage.Self.ModelID) = (type, 0); // only the client knows how the role looks
        ClientEffectHandler.Instance.TriggerEffect(0, Message() with { caster = monster, casterActor = monster.Actor });
        Assert.Equal(isLit, stage.Actor.GetComponent<ActorHitEffect>() is { Enabled: true });
    }

    [Theory]
    [InlineData(3, "add 30: ")]
    [InlineData(1, "add 30: 5")]
    public void SummonsTouchNobodyAndWhatIsForOneselfArrives(int type, string report)
    {
        (effect.type1, effect.targetType) = (type, 3);
        stage.Self.IsUnconspicuous = true;
        Trigger();
        Assert.Equal([report], reports.Heard);
    }

    [Fact]
    public void TheDeadAndTheResetFieldStrikeNoMore()
    {
        ClientEffectHandler.Instance.TriggerEffect(300, Message());
        ClientEffectHandler.Instance.ResetEffect();
        stage.Step(0.5f);
        ClientEffectHandler.Instance.TriggerEffect(300, Message());
        stage.Self.IsFighting = false;
        stage.Step(0.5f);
        Assert.Empty(reports.Heard);
    }

    private void Trigger() => ClientEffectHandler.Instance.TriggerEffect(0, Message());

    private EffectMessage Message() => new(1, stage.Self, stage.Actor, null, effect, new XPoint(stage.Actor.Transform), false);

    private EntityMonster AddMonster(long id, float away)
    {
        var monster = new EntityMonster { ID = id, Camp = 2, IsFighting = true };
        ActorStage.Add<ActorMonster, EntityMonster>(monster).Transform.Position = stage.Actor.Transform.Position + new Vector3(away, 0, 0);
        EntityWorld.Instance.AllEntities.Add(id, monster);
        return monster;
    }

    public class Bow : Actor
    {
        public BulletFXCmd Shot { get; private set; }

        public override void OnBulletFX(BulletFXCmd cmd) => Shot = cmd;
    }

    private sealed class Reports : ILocalBattle
    {
        public List<string> Heard { get; } = [];

        public void HandleUseSkill(long casterID, long targetID, int skillID, bool isCommunicateMix)
        {
        }

        public void HandleCancelUseSkill(long casterID, int skillID)
        {
        }

        public void HandleAddEffect(
            long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint basePoint, int effectUniqueID, bool isCommunicateMix) =>
            Heard.Add($"add {effectID}: {string.Join(' ', effectTargetInfos.Select(target => target.targetId))}");

        public void HandleUpdateEffect(
            long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint basePoint, int effectUniqueID, bool isCommunicateMix) =>
            Heard.Add($"update {effectID}: {string.Join(' ', effectTargetInfos.Select(target => target.targetId))}");
    }
}
