namespace Game;

// What a hit does to it: an action, some moments of stiffness, and a push backwards.
public partial class ActorParent
{
    private float hitMoveSpeed;
    private float hitMoveCountDown;
    private Action<Vector3, Vector3>? hitMoveCallBack;

    /// <summary>How probably a hit that throws up does so, from 0 to 1.</summary>
    public float FloatRate { get; set; }

    /// <summary>What a hit shows: the heavier it is the rarer it is thrown up. Who is in the air stays there.</summary>
    public string GetHitAction(string hitAction)
    {
        if (hitAction == ActionStatusName.FLOAT2 && CurActionStatus != hitAction && !IsThrownUp(hitAction))
        {
            hitAction = ActionStatusName.FLOAT;
        }
        if (hitAction == ActionStatusName.FLOAT && CurActionStatus != hitAction && !IsThrownUp(hitAction))
        {
            return ActionStatusName.HIT;
        }
        return hitAction;
    }

    /// <param name="hitStraightTime">milliseconds of stiffness</param>
    /// <param name="hitPriority">0 for the action's own</param>
    /// <returns>false when it can't show the hit</returns>
    public bool ClientPlayHit(string hitAction, int hitStraightTime, int hitPriority, bool isCheckHitMoving)
    {
        if ((isCheckHitMoving && GetEntity() is { IsHitMoving: true }) || !HasAction(hitAction))
        {
            return false;
        }
        SetPriority(hitAction, hitPriority);
        CastAction(hitAction, isCheckHitMoving);
        straightTime = (uint)Math.Max(0, hitStraightTime);
        return true;
    }

    public bool ServerPlayHit(string hitAction, int hitStraightTime, int hitPriority, bool isForcePlay)
    {
        if (!HasAction(hitAction) || GetEntity() is { IsDead: true })
        {
            return false;
        }
        SetPriority(hitAction, hitPriority);
        if (isForcePlay)
        {
            ChangeAction(hitAction, true, true);
        }
        else
        {
            CastAction(hitAction);
        }
        straightTime = (uint)Math.Max(0, hitStraightTime);
        return true;
    }

    /// <summary>A hit that pushes. The callback comes in any case, with the place where it ends and where it faces then.</summary>
    /// <param name="hitMoveDir">to where the hit comes from</param>
    /// <param name="hitMoveTime">seconds</param>
    public void ClientPlayHitMove(
        string hitAction, Vector3 hitMoveDir, float hitMoveDistance, float hitMoveTime, int hitStraightTime, int hitPriority, Action<Vector3, Vector3>? callback)
    {
        if (!ClientPlayHit(hitAction, hitStraightTime, hitPriority, false) || CurActionStatus != hitAction)
        {
            TellPlace(callback);
            return;
        }
        FaceHit(hitMoveDir);
        if (GetEntity() is not { IsFixed: false } entity || !IsPushed(hitMoveDistance, hitMoveTime))
        {
            TellPlace(callback);
            return;
        }
        if (!entity.IsHitMoving)
        {
            entity.IsHitMoving = true;
        }
        entity.IsSuspended = hitAction.StartsWith(ActionStatusName.FLOAT, StringComparison.Ordinal);
        StartHitMove(hitMoveDistance, hitMoveTime, callback);
    }

    /// <summary>The same when the server says so. Its entity is being pushed already.</summary>
    public void ServerPlayHitMove(
        string hitAction, Vector3 hitMoveDir, float hitMoveDistance, float hitMoveTime, int hitStraightTime, int hitPriority, Action<Vector3, Vector3>? callback)
    {
        if (!ServerPlayHit(hitAction, hitStraightTime, hitPriority, true))
        {
            StopHitMoving();
            TellPlace(callback);
            return;
        }
        FaceHit(hitMoveDir);
        if (IsPushed(hitMoveDistance, hitMoveTime))
        {
            StartHitMove(hitMoveDistance, hitMoveTime, callback);
        }
        else
        {
            StopHitMoving();
            TellPlace(callback);
        }
    }

    public void EndHitMove()
    {
        var callback = hitMoveCallBack;
        hitMoveCallBack = null;
        StopHitMoving();
        TellPlace(callback);
    }

    public void CancelHitMove()
    {
        (hitMoveSpeed, hitMoveCountDown, hitMoveCallBack) = (0, 0, null);
        ChangeAction(ActionStatusName.IDLE, true, true);
    }

    private bool IsThrownUp(string action) => Random.Shared.NextSingle() < FloatRate && HasAction(action);

    private void SetPriority(string action, int priority) =>
        ActionPriorityTable[action] = priority == 0 ? GetOriginalPriority(action) : priority;

    private void FaceHit(Vector3 direction)
    {
        if (!IsLockModelDir && direction != Vector3.Zero)
        {
            ForceSetDirection(direction);
            ApplyMovingDirAsForward();
        }
    }

    private bool IsPushed(float distance, float time) =>
        distance != 0 && time != 0 && !IsLockModelDir && AvatarRow is { hitMove: not 0 };

    private void StartHitMove(float distance, float time, Action<Vector3, Vector3>? callback) =>
        (hitMoveCountDown, hitMoveSpeed, hitMoveCallBack) = (time, distance / time, callback);

    private void StopHitMoving()
    {
        if (GetEntity() is { } entity)
        {
            (entity.IsHitMoving, entity.IsSuspended) = (false, false);
        }
    }

    private void TellPlace(Action<Vector3, Vector3>? callback) => callback?.Invoke(FixTransform.Position, FixTransform.Forward);

    /// <summary>It slides away from where it looks.</summary>
    private Vector3 TryUpdateHitMove(float time)
    {
        if (GetEntity() is not { IsHitMoving: true } entity)
        {
            return Vector3.Zero;
        }
        if (hitMoveCountDown < 0 || entity.IsStatic || entity.IsFixed)
        {
            EndHitMove();
            return Vector3.Zero;
        }
        hitMoveCountDown -= time;
        return FixTransform.Forward * -hitMoveSpeed;
    }
}
