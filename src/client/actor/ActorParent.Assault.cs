namespace Game;

// A dash at somebody, or to a point, that ends with a skill.
public partial class ActorParent
{
    private float assaultSpeed;
    private float assaultTime;
    private Vector3 assaultEndPos;
    private long assaultTargetID;
    private float assaultEndSkillDistance;

    /// <summary>The skill that the dash is for.</summary>
    protected int AssaultEndSkillID { get; private set; }

    public void EndAssault()
    {
        if (GetEntity() is { } entity)
        {
            entity.IsAssault = false;
        }
    }

    public void CancelAssault()
    {
        (assaultTargetID, AssaultEndSkillID, assaultEndSkillDistance) = (0, 0, 0);
        (assaultEndPos, assaultSpeed, assaultTime) = (Vector3.Zero, 0, 0);
        ChangeAction(ActionStatusName.IDLE, true, true);
    }

    /// <param name="endDistance">metres from the target at which the skill reaches it</param>
    protected void StartAssault(long targetID, int skillID, Vector3 endPosition, float endDistance)
    {
        (assaultTargetID, AssaultEndSkillID, assaultEndSkillDistance, assaultEndPos) = (targetID, skillID, endDistance, endPosition);
        assaultSpeed = GlobalNumbers.Get("rush_speed_i") * (ModelOriginSpeed > 0 ? logicMoveSpeed / ModelOriginSpeed : 1);
        assaultTime = assaultSpeed > 0 ? XUtility.DistanceNoY(FixTransform.Position, endPosition) / assaultSpeed : 0;
        ChangeAction(ActionStatusName.ASSAULT, false, true);
    }

    /// <summary>The dash came to its end; whoever stops it doesn't lead here.</summary>
    protected virtual void AssaultSuccess()
    {
    }

    private Vector3 TryUpdateAssaultMove(float time)
    {
        if (GetEntity() is not { IsAssault: true } entity || assaultSpeed == 0)
        {
            return Vector3.Zero;
        }
        if (!CurActionStatus.StartsWith(ActionStatusName.ASSAULT, StringComparison.Ordinal)
            || entity is not { IsStatic: false, IsDizzy: false, IsWeak: false, IsFixed: false, IsHitMoving: false })
        {
            EndAssault();
            return Vector3.Zero;
        }
        assaultTime -= time;
        if (assaultTime <= 0 || ReachesTarget())
        {
            EndAssault();
            AssaultSuccess();
            return Vector3.Zero;
        }
        ForceSetDirection(assaultEndPos - FixTransform.Position);
        ApplyMovingDirAsForward();
        return FixTransform.Forward * assaultSpeed;
    }

    private bool ReachesTarget() =>
        EntityWorld.Instance.GetEntityByID(assaultTargetID) is { Actor: { } target }
        && target
        && XUtility.DistanceNoY(FixTransform.Position, target.FixTransform.Position) - XUtility.GetHitRadius(target.FixTransform)
            <= assaultEndSkillDistance;

    /// <summary>Who does something else has ended the dash.</summary>
    private void CheckIsEndAssault(string oldAction, string newAction)
    {
        if (oldAction.StartsWith(ActionStatusName.ASSAULT, StringComparison.Ordinal)
            && !newAction.StartsWith(ActionStatusName.ASSAULT, StringComparison.Ordinal)
            && GetEntity() is { IsAssault: true })
        {
            EndAssault();
        }
    }
}
