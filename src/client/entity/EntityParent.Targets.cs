namespace Game;

/// <summary>Whom a skill may aim at, by the kind of target that its row names.</summary>
public abstract partial class EntityParent
{
    private const int AnyCamp = -1;
    private const float Unlimited = -1;

    public EnemyTargetFixType CurEnemyTargetFixType { get; set; }

    /// <param name="angle">degrees of the whole cone ahead, or -1</param>
    /// <param name="forwardFixAngle">degrees by which the cone is turned</param>
    /// <param name="altitude">who stands higher is out of reach</param>
    /// <param name="comparers">what decides between two, in this order</param>
    public EntityParent? GetTarget(
        TargetRangeType rangeType, int targetType, float outerDistance, float innerDistance, int angle, int forwardFixAngle, int altitude, List<int> comparers)
    {
        if (!Actor)
        {
            return null;
        }
        var world = EntityWorld.Instance;
        var reach = new TargetReach(outerDistance, innerDistance, angle, forwardFixAngle, altitude);
        return (SkillTargetType)targetType switch
        {
            SkillTargetType.Enemy => GetEnemy(reach, comparers),
            SkillTargetType.Ally => world.GetOneSkillTarget(this, reach, new CampRule(Camp, true, false), comparers),
            SkillTargetType.Itself => EntityWorld.AltitudeFilter(this, altitude) ? this : null,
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

        EntityParent? Choose(IReadOnlyList<EntityParent?> candidates) =>
            world.GetOneSkillTarget(candidates, this, reach, CampRule.None, comparers);
    }

    public bool CheckTarget(
        EntityParent entity, TargetRangeType rangeType, int targetType, float outerDistance, float innerDistance, int angle, int altitude)
    {
        if (!Actor)
        {
            return false;
        }
        var reach = new TargetReach(outerDistance, innerDistance, angle, 0, altitude);
        return (SkillTargetType)targetType switch
        {
            SkillTargetType.Enemy => IsInReach(reach, new CampRule(Camp, false, false)),
            SkillTargetType.Ally => IsInReach(reach, new CampRule(Camp, true, false)),
            SkillTargetType.Itself => entity.ID == ID && EntityWorld.AltitudeFilter(entity, altitude),
            SkillTargetType.AllyOrItself => IsInReach(reach, new CampRule(Camp, true, true)),
            SkillTargetType.Anyone => IsInReach(reach with { Outer = Unlimited }, new CampRule(AnyCamp, false, true)),
            SkillTargetType.Owner => entity.ID == OwnerID && IsNear(),
            SkillTargetType.OwnPet => IsOwnPet(entity) && IsNear(),
            SkillTargetType.DamageSource => entity.ID == DamageSourceID && IsNear(),
            SkillTargetType.Self => entity.IsEntitySelfType && IsNear(),
            SkillTargetType.StrongMonster => entity.IsLogicBoss && IsNear(),
            SkillTargetType.BuffCarrier => entity.IsBuffEntity && IsNear(),
            _ => false,
        };

        bool IsInReach(TargetReach within, CampRule rule) => EntityWorld.CheckOneTargetFromEntityCollection(entity, this, within, rule);

        bool IsNear() => CheckTargetByGivenEntity(entity, rangeType, outerDistance, innerDistance, angle, altitude);
    }

    public EntityParent? GetTargetByGivenEntity(
        EntityParent entity, TargetRangeType rangeType, float outerDistance, float innerDistance, int angle, int altitude) =>
        CheckTargetByGivenEntity(entity, rangeType, outerDistance, innerDistance, angle, altitude) ? entity : null;

    /// <summary>Looks at the place only, not at whose side it is on.</summary>
    public bool CheckTargetByGivenEntity(
        EntityParent entity, TargetRangeType rangeType, float outerDistance, float innerDistance, int angle, int altitude)
    {
        if (!Actor || !EntityWorld.AltitudeFilter(entity, altitude))
        {
            return false;
        }
        return rangeType switch
        {
            TargetRangeType.World => true,
            TargetRangeType.SkillRange or TargetRangeType.Configure =>
                EntityWorld.RangeAndAngleFilter(this, entity, new TargetReach(outerDistance, innerDistance, angle, 0, altitude)),
            _ => false,
        };
    }

    private EntityParent? GetEnemy(TargetReach reach, List<int> comparers)
    {
        var world = EntityWorld.Instance;
        var rule = new CampRule(Camp, false, false);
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

    private bool IsOwnPet(EntityParent pet) => pet is { IsDead: false, IsFighting: true } && pet.OwnerID == ID;
}

/// <summary>Whom an entity takes for an enemy, of all those who are.</summary>
public enum EnemyTargetFixType
{
    None = 0,
    Monster = 1,
    Avatar_OtherPlayer_MonsterWithoutBoss = 2,
}

/// <summary>As the rows of the skills number them.</summary>
public enum SkillTargetType
{
    Enemy = 1,
    Ally = 2,
    Itself = 3,
    AllyOrItself = 4,
    Owner = 5,
    Anyone = 6,
    OwnPet = 7,
    DamageSource = 8,
    Self = 9,
    StrongMonster = 10,
    BuffCarrier = 11,
}
