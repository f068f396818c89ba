using GameData;

namespace Game;

// A dash at somebody, or to a point, that ends with a skill.
public partial class ActorParent
{
    private float assaultSpeed;
    private float assaultTime;
    private Vector3 assaultEndPos;
    private long assaultTargetID;

    /// <summary>Metres from the target at which the dash may end.</summary>
    private float assaultEndSkillDistance;

    /// <summary>Dashes at somebody to use a skill there.</summary>
    public void ClientAssault(long targetID, int skillID, Vector3 endPosition)
    {
        assaultTargetID = targetID;
        assaultEndSkillDistance = DataReader<Skill>.Get(skillID)?.reach is { Count: >= 2 } reach ? reach[0] * 0.01f : Near;
        SetAssault(endPosition);
        ChangeAction(ActionStatusName.ASSAULT, false, true);
    }

    /// <summary>A dash that the server tells of.</summary>
    public void ServerAssault(Vector3 endPosition, int actionPriority)
    {
        SetAssault(endPosition);
        ServerCastAction(ActionStatusName.ASSAULT, actionPriority, EffectFrameSetMode.Server);
    }

    public void EndAssault()
    {
        if (GetEntity() is { } entity)
        {
            entity.IsAssault = false;
        }
    }

    public void CancelAssault()
    {
        (assaultTargetID, assaultEndSkillDistance) = (0, 0);
        (assaultEndPos, assaultSpeed, assaultTime) = (Vector3.Zero, 0, 0);
        ChangeAction(ActionStatusName.IDLE, true, true);
    }

    private void SetAssault(Vector3 endPosition)
    {
        assaultEndPos = endPosition;
        assaultSpeed = GlobalNumbers.Get("rush_speed_i") * (ModelOriginSpeed > 0 ? logicMoveSpeed / ModelOriginSpeed : 1);
        assaultTime = assaultSpeed > 0 ? XUtility.DistanceNoY(FixTransform.Position, endPosition) / assaultSpeed : 0;
    }

    /// <summary>The dash came to its end; whoever stops it doesn't lead here.</summary>
    protected virtual void AssaultSuccess()
    {
    }

    private Vector3 TryUpdateAssaultMove(float time)
    {
        if (GetEntity() is not { IsAssault: true } entity)
        {
            StopDashing();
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
        ForceSetDirection((assaultEndPos - FixTransform.Position) with { Y = 0 });
        ApplyMovingDirAsForward();
        return FixTransform.Forward * assaultSpeed;
    }

    /// <summary>Without a skill at its end nothing else ends the action.</summary>
    private void StopDashing()
    {
        if (assaultSpeed == 0)
        {
            return;
        }
        assaultSpeed = 0;
        if (CurActionStatus.StartsWith(ActionStatusName.ASSAULT, StringComparison.Ordinal))
        {
            CastAction(ActionStatusName.IDLE);
        }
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
