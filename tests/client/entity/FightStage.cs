/*
 * Builds a small battle that runs without a server, on top of ActorStage. The constructor
 * registers this object as GlobalBattleNetwork's LocalBattle and sets the communication type to
 * Client, so skill and effect calls end here. Tests add monsters, move time on with Step and
 * compare Heard with the expected lines. Dispose has to undo the static settings, or later tests
 * would still talk to this stage.
 */
using GameData;
using Package;

namespace Game.Tests;

/// <summary>The player's role, number 5, and monsters fight on the ground of <see cref="ActorStage"/>; what they do is only written down.</summary>
public sealed class FightStage : IDisposable, ILocalBattle
{
    private readonly ActorStage stage = new();

    public FightStage()
    {
        if (GamePackets.SendPackets.Count == 0)
        {
            GamePackets.Register();
        }
        NetworkService.Instance.Init();
        Tables.Fill(new Monster { id = 1 });
        Tables.Fill<Condition>();
        // Monsters read their actions from a table of their own, so it is copied from the one that
        // the role uses.
        Tables.Fill([.. DataReader<GameData.Action>.DataList.Select(action => new ActionMonster { action = action.action, priority = action.priority })]);
        Tables.Fill(new GlobalParams { key = "rush_speed_i", value = "12" });
        InstanceManager.CurrentCommunicationType = CommunicationType.Client;
        GlobalBattleNetwork.Instance.LocalBattle = this;
        Self.OnEnterField();
        (Self.IsInBattle, Self.Camp) = (true, 1);
        Prepare(Self);
    }

    public EntitySelf Self => stage.Self;

    public ActorSelf Actor => stage.Actor;

    /// <summary>"use SKILL at TARGET" and "effect EFFECT at PLACE".</summary>
    public List<string> Heard { get; } = [];

    /// <summary>A monster of the other side, so many metres ahead of the role.</summary>
    public EntityMonster AddMonster(long id, float away)
    {
        // The monster enters the field before it gets an actor, and the actor is placed before the
        // skills are prepared.
        var monster = new EntityMonster { ID = id, TypeID = 1, Camp = 2, IsClientCreate = true };
        monster.OnEnterField();
        monster.IsInBattle = true;
        ActorStage.Add<ActorMonster, EntityMonster>(monster).Transform.Position = Actor.Transform.Position + Vector3.UnitX * away;
        Prepare(monster);
        return monster;
    }

    public void Step(float seconds) => stage.Step(seconds);

    public void Dispose()
    {
        ClientEffectHandler.Instance.ResetEffect();
        GlobalBattleNetwork.Instance.LocalBattle = null;
        InstanceManager.CurrentCommunicationType = CommunicationType.None;
        EntityWorld.Instance.Release();
        NetworkService.Instance.Release();
        stage.Dispose();
    }

    public void HandleUseSkill(long casterID, long targetID, int skillID, bool isCommunicateMix) => Heard.Add($"use {skillID} at {targetID}");

    /// <summary>
    /// Cancelled skills and updated effects must be accepted but leave no line in Heard.
    /// </summary>
    public void HandleCancelUseSkill(long casterID, int skillID)
    {
    }

    public void HandleAddEffect(
        long casterID, int skillID, int effectID, List<EffectTargetInfo> targets, XPoint basePoint, int effectUniqueID, bool isCommunicateMix) =>
        Heard.Add(FormattableString.Invariant($"effect {effectID} at {basePoint?.position.X:0.#},{basePoint?.position.Z:0.#}"));

    public void HandleUpdateEffect(
        long casterID, int skillID, int effectID, List<EffectTargetInfo> targets, XPoint basePoint, int effectUniqueID, bool isCommunicateMix)
    {
    }

    /// <summary>
    /// Gives both sides the same speed and health. The limit is set before Hp, because hit points
    /// are cut to their limit.
    /// </summary>
    private static void Prepare(EntityParent fighter)
    {
        (fighter.MoveSpeed, fighter.ActSpeed) = (500, 1000);
        (fighter.RealHpLmt, fighter.Hp, fighter.IsFighting) = (100, 100, true);
        fighter.GetSkillManager()!.SetDebutCD();
    }
}
