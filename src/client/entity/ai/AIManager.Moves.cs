/*
 * Carries out the moves that a behaviour tree asks for, by handing points, distances or times to
 * the owner's actor. Most of them start from Walker, and answer false when it is null. Moves that
 * need time to run set moveSkipThinkCount or moveSkipTime, which CheckSelf counts down while it
 * answers false, so a tree that asks it first leaves them alone. True often means that the wish
 * was accepted, not that anything moved.
 */
using AIMind;
using GameData;

namespace EntitySubSystem;

// How it moves. Who is weak or can't be seen stays where it is.
public abstract partial class AIManager
{
    /// <summary>Metres from the point of a wave that are near enough.</summary>
    private const float NearBatchPoint = 0.5f;

    /// <summary>Metres; further than any yard, so that it walks until something stops it.</summary>
    private const float FarAhead = 400;

    /// <summary>Points to walk round, by the number of their group, and the next of them.</summary>
    private readonly Dictionary<int, Vector3[]> pointGroupCache = [];
    /// <summary>
    /// Written on arrival only; a group without an entry starts at point 0.
    /// </summary>
    private readonly Dictionary<int, int> pointGroupIndex = [];

    /// <summary>
    /// Uses the first number of the skill's reach, in hundredths: 350 becomes 3.5. A missing row or
    /// an empty reach gives false.
    /// </summary>
    public bool MoveToTargetBySkillID(int skillID) =>
        Walker is { } actor && DataReader<Skill>.Get(skillID) is { reach: [var reach, ..] } && actor.MoveToSkillTarget(reach * 0.01f);

    public bool MoveToTargetBySkillIndex(int skillIndex) =>
        owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && MoveToTargetBySkillID(skillID);

    public bool MoveToTargetBySkillType(int skillType) => GetSkillIDBySkillType(skillType) is not 0 and var skillID && MoveToTargetBySkillID(skillID);

    public bool MoveToSkillEdgeBySkillID(int skillID) =>
        Walker is { } actor && DataReader<Skill>.Get(skillID) is { reach: [var reach, ..] } && actor.MoveToSkillEdge(reach * 0.01f);

    public bool MoveToSkillEdgeBySkillIndex(int skillIndex) =>
        owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && MoveToSkillEdgeBySkillID(skillID);

    public bool MoveToSkillEdgeBySkillType(int skillType) =>
        GetSkillIDBySkillType(skillType) is not 0 and var skillID && MoveToSkillEdgeBySkillID(skillID);

    /// <summary>
    /// The chance is drawn before Aim, so a failed draw leaves the target as it was. Aim must
    /// precede the move, which goes by the target.
    /// </summary>
    public bool PackTryToMoveToTargetBySkillID(int skillID, int random, TargetRangeType rangeType) =>
        CheckRandom(random) && Aim(skillID, rangeType, false, false) && MoveToTargetBySkillID(skillID);

    public bool PackTryToMoveToTargetBySkillIndex(int skillIndex, int random, TargetRangeType rangeType) =>
        owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && PackTryToMoveToTargetBySkillID(skillID, random, rangeType);

    /// <summary>
    /// The type is resolved once and the id handed on, so that aim and move use the same skill; a
    /// second draw could give another.
    /// </summary>
    public bool PackTryToMoveToTargetBySkillType(int skillType, int random, TargetRangeType rangeType) =>
        GetSkillIDBySkillType(skillType) is not 0 and var skillID && PackTryToMoveToTargetBySkillID(skillID, random, rangeType);

    public bool PackTryToMoveToTargetBySkillIDAndLockOnTarget(int skillID, int random, TargetRangeType rangeType) =>
        CheckRandom(random) && Aim(skillID, rangeType, false, true) && MoveToTargetBySkillID(skillID);

    public bool PackTryToMoveToTargetBySkillIndexAndLockOnTarget(int skillIndex, int random, TargetRangeType rangeType) =>
        owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && PackTryToMoveToTargetBySkillIDAndLockOnTarget(skillID, random, rangeType);

    public bool PackTryToMoveToTargetBySkillTypeAndLockOnTarget(int skillType, int random, TargetRangeType rangeType) =>
        GetSkillIDBySkillType(skillType) is not 0 and var skillID && PackTryToMoveToTargetBySkillIDAndLockOnTarget(skillID, random, rangeType);

    /// <summary>
    /// Both callbacks write the shared pause: the first holds further decisions back for thinkCount
    /// thoughts, the second lifts the pause.
    /// </summary>
    public virtual bool MoveToEffectOutside(int thinkCount) =>
        Walker != null
        && owner.GetWarningManager()?.ExecuteWarningMessage(() => moveSkipThinkCount = thinkCount, () => moveSkipThinkCount = 0) == true;

    /// <summary>On to the next wave, when nobody is left here.</summary>
    public bool MoveToCurrentBatchPoint() =>
        owner.AITarget == null
        && !EntityWorld.Instance.AllEntities.Values.Exists(entity => entity.Camp != owner.Camp)
        && MoveToCurrentBatchPointIgnoreCamp();

    /// <summary>
    /// False when there is no current path point. Standing within NearBatchPoint of it already
    /// counts as done.
    /// </summary>
    public bool MoveToCurrentBatchPointIgnoreCamp() =>
        InstanceManager.GetCurrentBattlePathPoint(out var point) && MoveToPoint(point.X, point.Y, NearBatchPoint);

    public bool MoveAround(int random, float time)
    {
        if (!CheckRandom(random) || FaceCenter() is not { } actor)
        {
            return false;
        }
        // The side is drawn evenly and must be set before the move around the centre begins.
        actor.IsRight = Random.Shared.Next(2) == 0;
        return SkipWhile(actor.MoveAroundCenter(time), time);
    }

    public bool MoveBack(int random, float time) =>
        CheckRandom(random) && FaceCenter() is { } actor && SkipWhile(actor.MoveBackCenter(time), time);

    /// <summary>
    /// Keeps following the same entity as long as that has an actor; type and search range matter
    /// only when a new one is sought. The two distances keep it from starting and stopping in turn:
    /// with start 5 and stop 2, a gap of 6 sets out, 3 changes nothing and 1.5 stops. All three
    /// answer true.
    /// </summary>
    public bool MoveToFollowTarget(FollowTargetType followTargetType, float searchRange, float startDistance, float stopDistance)
    {
        if (Walker is not { } actor)
        {
            return false;
        }
        owner.FollowTarget = owner.FollowTarget is { Actor: not null } followed ? followed : FindFollowTarget(followTargetType, searchRange);
        if (owner.FollowTarget?.Actor is not { } target)
        {
            return false;
        }
        var gap = GetGap(actor, target);
        if (gap < stopDistance)
        {
            actor.StopMoveToPoint();
        }
        else if (gap > startDistance)
        {
            actor.MoveToPoint(FindPlaceBeside(target), 0, null);
        }
        return true;
    }

    /// <summary>
    /// Within range it answers true without giving an order, and a move already under way is not
    /// stopped. The present height is passed on to find the ground at the point.
    /// </summary>
    public bool MoveToPoint(float x, float z, float range)
    {
        if (Walker is not { } actor)
        {
            return false;
        }
        var place = actor.FixTransform.Position;
        var point = MySceneManager.GetTerrainPoint(x, z, place.Y);
        if (XUtility.DistanceNoY(place, point) > range)
        {
            actor.MoveToPoint(point, 0, null);
        }
        return true;
    }

    /// <summary>Round and round.</summary>
    public bool MoveByPointGroup(int pointID)
    {
        if (Walker is not { } actor || GetPointGroup(pointID) is not { Length: > 0 } points)
        {
            return false;
        }
        // The index moves on only in the arrival callback, so a walk that never arrives heads for
        // the same point next time. Three points go 0, 1, 2, 0.
        var index = pointGroupIndex.GetValueOrDefault(pointID);
        actor.MoveToPoint(points[index], 0, () =>
        {
            // Must be stored before Think, since the tree may ask for this group again at once and
            // would otherwise get the point just reached.
            pointGroupIndex[pointID] = (index + 1) % points.Length;
            Think();
        });
        return true;
    }

    public bool MoveByForward()
    {
        if (Walker is not { } actor)
        {
            return false;
        }
        actor.MoveToPoint(actor.FixTransform.Position + actor.FixTransform.Forward * FarAhead, 0, null);
        return true;
    }

    public bool MoveByForwardInThinkCount(int thinkCount)
    {
        if (Walker is not { } actor)
        {
            return false;
        }
        // The way that fits into the pause: a speed of 3, an interval of 500 and 4 thoughts give 3
        // * 0.5 * 4 = 6 metres.
        var way = actor.FixTransform.Forward * actor.PureMoveSpeed * ThinkInterval * 0.001f * thinkCount;
        actor.MoveToPoint(actor.FixTransform.Position + way, 0, null);
        moveSkipThinkCount = thinkCount;
        return true;
    }

    /// <summary>
    /// Stops first, then makes the next thinkCount calls of CheckSelf answer false.
    /// </summary>
    public bool StareBlanklyInThinkCount(int thinkCount)
    {
        if (Walker is not { } actor)
        {
            return false;
        }
        actor.StopAllMove();
        moveSkipThinkCount = thinkCount;
        return true;
    }

    /// <summary>
    /// True also when it is not idle and so does not turn; false comes only without a Walker. The
    /// angle is drawn between the two, around the upright axis and relative to where it faces now.
    /// </summary>
    public bool TurnToRandomDir(float angle1, float angle2)
    {
        if (Walker is { } actor && ActionStatusName.IsIdleAction(actor.CurActionStatus))
        {
            var turn = Rotations.AxisAngle(Vector3.UnitY, float.Lerp(angle1, angle2, Random.Shared.NextSingle()));
            actor.TurnToPos(actor.FixTransform.Position + Vector3.Transform(actor.FixTransform.Forward, turn));
        }
        return true;
    }

    public bool ChangeAction(string newAct) => owner.Actor?.ChangeAction(newAct, false, true) == true;

    /// <summary>
    /// Null for the weak as well as for those without an actor, so one check covers both.
    /// </summary>
    protected ActorParent? Walker => owner.IsWeak ? null : owner.Actor;

    /// <summary>Its target becomes what it moves around. Null when it can't, or is its own target.</summary>
    private ActorParent? FaceCenter()
    {
        // Refused before MoveAroundCenter is written, so the former centre stays when there is no
        // usable target.
        if (owner.AITarget is not { } target || target == owner)
        {
            return null;
        }
        owner.MoveAroundCenter = target;
        return Walker;
    }

    /// <summary>
    /// Sets the pause only if the move really began; otherwise the tree may decide again at the
    /// next thought.
    /// </summary>
    private bool SkipWhile(bool isMoving, float time)
    {
        if (isMoving)
        {
            moveSkipTime = time;
        }
        return isMoving;
    }

    /// <summary>Where it follows him to.</summary>
    protected virtual Vector3 FindPlaceBeside(ActorParent target) => target.FixTransform.Position;

    private EntityParent? FindFollowTarget(FollowTargetType type, float searchRange)
    {
        var world = EntityWorld.Instance;
        IEnumerable<EntityParent> candidates = type switch
        {
            FollowTargetType.Boss => world.GetEntities<EntityMonster>().Values.Where(monster => monster.IsLogicBoss),
            FollowTargetType.OtherPlayer => world.GetEntities<EntityPlayer>().Values,
            _ => world.GetEntities<EntitySelf>().Values,
        };
        // The caller has already found a Walker, so the owner's actor exists here. Candidates
        // without an actor drop out before their gap is measured, and an empty list gives null.
        return candidates
            .Where(candidate => candidate.Actor is { } actor && GetGap(owner.Actor!, actor) < searchRange)
            .MinBy(candidate => GetGap(owner.Actor!, candidate.Actor!));
    }

    /// <summary>Metres between two bodies.</summary>
    private static float GetGap(ActorParent one, ActorParent other) =>
        XUtility.DistanceNoY(one.FixTransform.Position, other.FixTransform.Position)
        - XUtility.GetHitRadius(one.FixTransform)
        - XUtility.GetHitRadius(other.FixTransform);

    /// <summary>Null when the scene has no such group.</summary>
    private Vector3[]? GetPointGroup(int groupID)
    {
        // A group that the scene lacks is not stored and is looked up again next time. An empty
        // one is stored, and MoveByPointGroup refuses it.
        if (!pointGroupCache.TryGetValue(groupID, out var points)
            && MapDataManager.Instance.GetPointDataByGroupKey(MySceneManager.Instance.CurSceneID, groupID) is { } group)
        {
            var height = owner.CurFloorStandardHeight;
            // Hundredths to metres, with the y of the data as the Z of the world: (1250, 300)
            // becomes x 12.5, z 3.
            points = [.. group.Select(point => MySceneManager.GetTerrainPoint((float)point.x * 0.01f, (float)point.y * 0.01f, height))];
            pointGroupCache.Add(groupID, points);
        }
        return points;
    }
}
