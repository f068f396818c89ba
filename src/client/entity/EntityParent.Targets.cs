/*
 * Finds or tests the target of a skill for this entity. GetTarget searches the world and returns
 * one entity or null, while CheckTarget tests an entity that the caller already has. Both turn the
 * target type into a CampRule where the relation is one of camps; other kinds go by a list of
 * candidates or by IsTargetType. Without an actor neither finds a target. CurEnemyTargetFixType
 * narrows the enemies of GetTarget, and CheckTarget doesn't read it.
 */
namespace Game;

/// <summary>Whom a skill may aim at, by the kind of target that its row names.</summary>
public abstract partial class EntityParent
{
    private const int AnyCamp = -1;
    private const float Unlimited = -1;

    public EnemyTargetFixType CurEnemyTargetFixType { get; set; }

    string? ICombatant.CurActionStatus => Actor?.CurActionStatus;

    bool ICombatant.HasBuff(int id) => GetBuffManager()?.HasBuff(id) == true;

    /// <param name="comparers">what decides between two, in this order</param>
    public EntityParent? GetTarget(int targetType, TargetReach reach, List<int> comparers)
    {
        if (!Actor)
        {
            return null;
        }
        var world = EntityWorld.Instance;
        // In a CampRule the first flag asks for the same camp and the second lets this entity
        // itself through: (Camp, true, false) takes allies, (Camp, true, true) allies and itself.
        // Itself is the entity that aims and is held to the altitude alone, whereas Self is the
        // player's own role. The with expression makes a copy, so the caller's reach keeps its
        // Outer.
        return (SkillTargetType)targetType switch
        {
            SkillTargetType.Enemy => GetEnemy(reach, comparers),
            SkillTargetType.Ally => world.GetOneSkillTarget(this, reach, new CampRule(Camp, true, false), comparers),
            SkillTargetType.Itself => EntityWorld.AltitudeFilter(this, reach.Altitude) ? this : null,
            SkillTargetType.AllyOrItself => world.GetOneSkillTarget(this, reach, new CampRule(Camp, true, true), comparers),
            SkillTargetType.Anyone => world.GetOneSkillTarget(this, reach with { Outer = Unlimited }, new CampRule(AnyCamp, false, true), comparers),
            SkillTargetType.Owner => Choose([Owner]),
            SkillTargetType.OwnPet => Choose(world.GetEntities<EntityPet>().Values.FindAll(IsOwnPet)),
            SkillTargetType.DamageSource => Choose([DamageSource]),
            SkillTargetType.Self => Choose([world.EntSelf]),
            SkillTargetType.StrongMonster => Choose(world.GetEntities<EntityMonster>().Values.FindAll(monster => monster.IsLogicBoss)),
            SkillTargetType.BuffCarrier => Choose(world.GetEntities<EntityMonster>().Values.FindAll(monster => monster.IsBuffEntity)),
            _ => null,
        };

        // The candidates are picked by their relation already, so no camp is asked for; reach and
        // comparers still count.
        EntityParent? Choose(IReadOnlyList<EntityParent?> candidates) =>
            world.GetOneSkillTarget(candidates, this, reach, CampRule.None, comparers);
    }

    public bool CheckTarget(EntityParent entity, int targetType, TargetReach reach)
    {
        if (!Actor)
        {
            return false;
        }
        // Kinds without a camp rule pass several tests in a row, and the first that fails ends
        // them. An own pet must also be alive and fighting, as in GetTarget.
        return (SkillTargetType)targetType switch
        {
            SkillTargetType.Enemy => IsInReach(reach, new CampRule(Camp, false, false)),
            SkillTargetType.Ally => IsInReach(reach, new CampRule(Camp, true, false)),
            SkillTargetType.Itself => entity.ID == ID && EntityWorld.AltitudeFilter(entity, reach.Altitude),
            SkillTargetType.AllyOrItself => IsInReach(reach, new CampRule(Camp, true, true)),
            SkillTargetType.Anyone => IsInReach(reach with { Outer = Unlimited }, new CampRule(AnyCamp, false, true)),
            _ => this.IsTargetType(entity, targetType)
                && (targetType != (int)SkillTargetType.OwnPet || IsOwnPet(entity))
                && EntityWorld.AltitudeFilter(entity, reach.Altitude)
                && EntityWorld.RangeAndAngleFilter(this, entity, reach),
        };

        bool IsInReach(TargetReach within, CampRule rule) => EntityWorld.CheckOneTargetFromEntityCollection(entity, this, within, rule);
    }

    private EntityParent? GetEnemy(TargetReach reach, List<int> comparers)
    {
        var world = EntityWorld.Instance;
        var rule = new CampRule(Camp, false, false);
        // The registry files entities by their exact class, so the player's own role must be
        // listed beside EntityPlayer. The camp rule applies to these lists too. None, like a value
        // without an arm, searches without such a list.
        return CurEnemyTargetFixType switch
        {
            EnemyTargetFixType.Monster => world.GetOneSkillTarget(world.GetEntities<EntityMonster>().Values, this, reach, rule, comparers),
            EnemyTargetFixType.Avatar_OtherPlayer_MonsterWithoutBoss => world.GetOneSkillTarget(
                [
                    .. world.GetEntities<EntitySelf>().Values,
                    .. world.GetEntities<EntityPlayer>().Values,
                    .. world.GetEntities<EntityMonster>().Values.FindAll(monster => !monster.IsLogicBoss),
                ],
                this, reach, rule, comparers),
            _ => world.GetOneSkillTarget(this, reach, rule, comparers),
        };
    }

    /// <summary>
    /// The pattern also turns null down, before OwnerID is read.
    /// </summary>
    private bool IsOwnPet(EntityParent pet) => pet is { IsDead: false, IsFighting: true } && pet.OwnerID == ID;
}

/// <summary>Whom an entity takes for an enemy, of all those who are.</summary>
public enum EnemyTargetFixType
{
    None = 0,
    Monster = 1,
    Avatar_OtherPlayer_MonsterWithoutBoss = 2,
}
