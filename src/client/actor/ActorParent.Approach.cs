namespace Game;

// How it comes near enough to strike somebody, without standing where another is going.
public partial class ActorParent
{
    /// <summary>Degrees around the target between two places that it tries, and the last of them.</summary>
    private const int ApproachStep = 10;
    private const int ApproachEnd = 60;

    /// <summary>Walks until a skill reaches its target.</summary>
    /// <param name="skillReach">metres</param>
    /// <returns>whether it walks; false when it is there already</returns>
    public bool MoveToSkillTarget(float skillReach)
    {
        if (GetEntity() is not { AITarget.Actor: { } target } entity || !target)
        {
            return false;
        }
        var (source, place) = (FixTransform.Position, target.FixTransform.Position);
        var direction = Flat(place - source);
        var gap = XUtility.DistanceNoY(source, place) - XUtility.GetHitRadius(target.FixTransform) - skillReach;
        if (gap <= -Near)
        {
            StopMoveToPoint();
            if (!TurnsByItself)
            {
                ForceSetDirection(direction);
                ApplyMovingDirAsForward();
            }
            return false;
        }
        if (!IsRunning
            && !CanChangeActionTo(ActionStatusName.RUN)
            && ActionStatusName.IsSkillAction(CurActionStatus)
            && !entity.IsMoveCast
            && !IsUnderTermination)
        {
            return false;
        }
        var point = GetAIMoveFixPoint(source, place, direction, gap, XUtility.GetHitRadius(FixTransform));
        MoveToPoint(point, 0, null);
        entity.AIToPoint = new XPoint { position = point };
        return true;
    }

    /// <summary>Walks to the edge of a skill's reach, also backwards. Who is too far away stays.</summary>
    public bool MoveToSkillEdge(float skillReach)
    {
        if (GetEntity() is not { AITarget.Actor: { } target } || !target)
        {
            return false;
        }
        var (source, place) = (FixTransform.Position, target.FixTransform.Position);
        var reach = XUtility.GetHitRadius(target.FixTransform) + skillReach;
        if (XUtility.DistanceNoY(source, place) - reach > skillReach)
        {
            StopMoveToPoint();
            return false;
        }
        if (!IsRunning && !CanChangeActionTo(ActionStatusName.RUN))
        {
            return false;
        }
        var away = Flat(source - place);
        MoveToPoint(place + (away == Vector3.Zero ? FixTransform.Forward : away) * reach, 0, null);
        return true;
    }

    /// <summary>The point at a distance on the way to the target, or one beside it when somebody goes there already.</summary>
    private Vector3 GetAIMoveFixPoint(Vector3 source, Vector3 target, Vector3 dir, float distance, float sourceRange)
    {
        var point = source + dir * (distance + Near);
        if (CheckAIMoveFixPoint(point, sourceRange))
        {
            return point;
        }
        var fromTarget = (point - target) with { Y = 0 };
        for (var angle = ApproachStep; angle <= ApproachEnd; angle += ApproachStep)
        {
            var (right, left) = (Around(target, fromTarget, angle), Around(target, fromTarget, -angle));
            if (CheckAIMoveFixPoint(right, sourceRange))
            {
                return right;
            }
            if (CheckAIMoveFixPoint(left, sourceRange))
            {
                return left;
            }
        }
        return Around(target, fromTarget, Random.Shared.Next(-ApproachEnd, ApproachEnd));
    }

    /// <summary>False when somebody else who fights goes there.</summary>
    private bool CheckAIMoveFixPoint(Vector3 position, float range)
    {
        var self = GetEntity();
        foreach (var other in EntityWorld.Instance.AllEntities.Values)
        {
            if (other != self
                && other is { IsDead: false, IsFighting: true, AIToPoint: { } goal, Actor: { } actor }
                && actor
                && XUtility.DistanceNoY(goal.position, position) < XUtility.GetHitRadius(actor.FixTransform) + range)
            {
                return false;
            }
        }
        return true;
    }

    private static Vector3 Around(Vector3 center, Vector3 offset, int degrees) =>
        center + Vector3.Transform(offset, Rotations.AxisAngle(Vector3.UnitY, degrees));

    /// <summary>A direction over the ground; zero for none.</summary>
    private static Vector3 Flat(Vector3 way) => way with { Y = 0 } is var flat && flat != Vector3.Zero ? Vector3.Normalize(flat) : flat;
}
