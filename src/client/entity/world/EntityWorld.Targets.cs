
/*
 * Picks targets by filtering first and ranking afterwards. Both forms of GetOneSkillTarget run
 * their candidates through Improve, which keeps the best so far:
 * CheckOneTargetFromEntityCollection decides who qualifies, IsBetter who wins. GetAllEffectTarget
 * uses the filters for state, camp and height alone, with no range and no ranking. The ranking
 * relies on the filters having found an actor on both caster and target.
 */
namespace Game;

/// <summary>Who can be reached, and who of them is the best target.</summary>
public partial class EntityWorld
{
    /// <summary>What decides between two targets, as the rows of the skills number it.</summary>
    private enum Comparer
    {
        /// <summary>
        /// The numbers are cast straight from the lists that callers pass, so they must keep their
        /// meaning. One that isn't listed here ranks everybody 0 and decides nothing.
        /// </summary>
        Distance = 1,
        Angle = 2,
        TauntState = 3,
        LeastHp = 4,
        /// <summary>
        /// 50 of 200 ranks 0.25 and beats 30 of 100 at 0.3, while LeastHp would choose the latter.
        /// </summary>
        LeastHpPercentage = 5,
        BossTag = 6,
        LockOn = 7,
    }

    /// <summary>Of all who fight. Between equals the one found first stays.</summary>
    public EntityParent? GetOneSkillTarget(EntityParent caster, TargetReach reach, CampRule rule, List<int> comparers)
    {
        EntityParent? result = null;
        // The best so far is carried from group to group, so this order settles ties: the own
        // role, players, pets, monsters. The own role needs its own call because the groups go by
        // exact class.
        Improve(GetEntities<EntitySelf>().Values, caster, reach, rule, comparers, ref result);
        Improve(GetEntities<EntityPlayer>().Values, caster, reach, rule, comparers, ref result);
        Improve(GetEntities<EntityPet>().Values, caster, reach, rule, comparers, ref result);
        Improve(GetEntities<EntityMonster>().Values, caster, reach, rule, comparers, ref result);
        return result;
    }

    /// <summary>
    /// Here the order of the list settles ties. Empty places are skipped, and the result is null if
    /// nobody qualifies.
    /// </summary>
    public EntityParent? GetOneSkillTarget(
        IReadOnlyList<EntityParent?> candidates, EntityParent caster, TargetReach reach, CampRule rule, List<int> comparers)
    {
        EntityParent? result = null;
        Improve(candidates, caster, reach, rule, comparers, ref result);
        return result;
    }

    /// <summary>Whether somebody is still a target.</summary>
    public static bool CheckOneTargetFromEntityCollection(EntityParent entity, EntityParent caster, TargetReach reach, CampRule rule) =>
        StateFilter(entity, false) && rule.Allows(entity, caster) && AltitudeFilter(entity, reach.Altitude) && RangeAndAngleFilter(caster, entity, reach);

    /// <summary>Adds all that an effect can touch, wherever they are.</summary>
    /// <param name="isIgnoreUnconspicuous">also those whom nothing harms</param>
    public void GetAllEffectTarget(
        EntityParent caster, bool isIgnoreUnconspicuous, int altitude, int camp, bool isSame, bool isContainsSelf, List<EntityParent> result)
    {
        var rule = new CampRule(camp, isSame, isContainsSelf);
        foreach (var entity in AllEntities.Values)
        {
            if (StateFilter(entity, isIgnoreUnconspicuous) && rule.Allows(entity, caster) && AltitudeFilter(entity, altitude))
            {
                // Appends to what the caller's list already holds; it isn't cleared first.
                result.Add(entity);
            }
        }
    }

    /// <summary>
    /// The flag lifts only the last condition: without an actor, out of the fight or dead, nobody
    /// passes.
    /// </summary>
    public static bool StateFilter(EntityParent? entity, bool isIgnoreUnconspicuous) =>
        entity is { Actor: not null, IsFighting: true, IsDead: false } && (isIgnoreUnconspicuous || !entity.IsUnconspicuous);

    public static bool AltitudeFilter(EntityParent entity, int altitude) => entity.Actor is { } actor && actor.ModelHeight <= altitude;

    /// <summary>As seen from above. The radius of the one who is looked for counts for the distance.</summary>
    public static bool RangeAndAngleFilter(EntityParent caster, EntityParent entity, TargetReach reach)
    {
        if (caster.Actor is not { } from || entity.Actor is not { } to)
        {
            return false;
        }
        var way = Way(caster, entity);
        // A negative outer range switches off the inner one too. With 2 to 5 and a radius of 0.5,
        // distances from 1.5 to 5.5 pass.
        if (reach.Outer >= 0)
        {
            var (distance, radius) = (way.Length(), XUtility.GetHitRadius(to.FixTransform));
            if (distance > reach.Outer + radius || distance < reach.Inner - radius)
            {
                return false;
            }
        }
        // A negative angle allows every direction, and 90 means 45 to either side. Somebody on the
        // caster's own spot has no direction and passes.
        return reach.Angle < 0 || way == Vector3.Zero || Rotations.Angle(GetForward(from, reach), way) <= reach.Angle * 0.5f;
    }

    private void Improve(
        IReadOnlyList<EntityParent?> candidates, EntityParent caster, TargetReach reach, CampRule rule, List<int> comparers, ref EntityParent? result)
    {
        for (var i = 0; i < candidates.Count; i++)
        {
            if (candidates[i] is { } candidate
                && CheckOneTargetFromEntityCollection(candidate, caster, reach, rule)
                && (result == null || IsBetter(candidate, result, caster, reach, comparers)))
            {
                result = candidate;
            }
        }
    }

    /// <summary>
    /// The first comparer that tells the two apart decides. With 3 then 1, a taunting target 8
    /// metres away beats a quiet one at 2; distance counts only if both taunt or neither does.
    /// </summary>
    private bool IsBetter(EntityParent candidate, EntityParent current, EntityParent caster, TargetReach reach, List<int> comparers)
    {
        foreach (var comparer in comparers)
        {
            var verdict = Rank(candidate, (Comparer)comparer, caster, reach).CompareTo(Rank(current, (Comparer)comparer, caster, reach));
            if (verdict != 0)
            {
                return verdict < 0;
            }
        }
        // A full tie, or an empty list of comparers, leaves the earlier one in place.
        return false;
    }

    /// <summary>The lowest is the best.</summary>
    private double Rank(EntityParent entity, Comparer comparer, EntityParent caster, TargetReach reach) => comparer switch
    {
        Comparer.Distance => Way(caster, entity).Length(),
        Comparer.Angle => Rotations.Angle(GetForward(caster.Actor!, reach), Way(caster, entity)),
        Comparer.TauntState => entity.IsTaunt ? 0 : 1,
        Comparer.LeastHp => entity.Hp,
        Comparer.LeastHpPercentage => (float)entity.Hp / entity.RealHpLmt,
        Comparer.BossTag => entity.IsLogicBoss ? 0 : 1,
        Comparer.LockOn => entity == LockOnTarget ? 0 : 1,
        _ => 0,
    };

    private static Vector3 Way(EntityParent from, EntityParent to) => Flat(to.Actor!.FixTransform.Position - from.Actor!.FixTransform.Position);

    /// <summary>
    /// Flattened before the turn, so a caster that looks up or down still aims along the ground.
    /// </summary>
    private static Vector3 GetForward(ActorParent caster, TargetReach reach) =>
        Vector3.Transform(Flat(caster.FixTransform.Forward), Rotations.AxisAngle(Vector3.UnitY, reach.ForwardFixAngle));

    private static Vector3 Flat(Vector3 way) => way with { Y = 0 };
}
