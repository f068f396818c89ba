namespace Game;

// While it stands, it turns to whom it wants to fight.
public partial class ActorParent
{
    private float rotateInterval = 1;

    /// <summary>Seconds until it may turn again.</summary>
    private float nextRotateCountDown;

    /// <summary>Degrees a second; 0 never turns.</summary>
    public float RotateSpeed { get; set; } = 90;

    /// <summary>The rest after a turn: set in milliseconds, kept in seconds.</summary>
    public float RotateInterval
    {
        get => rotateInterval;
        set => rotateInterval = value * 0.001f;
    }

    /// <summary>Degrees beside it from which it turns, and those at which it is done.</summary>
    public float StartRotateAngle { get; set; } = 5;

    public float FinishRotateAngle { get; set; } = 5;

    public bool IsRotating { get; private set; }

    /// <summary>It turns to its target in its own time.</summary>
    protected virtual bool TurnsByItself => false;

    private void TurnToTarget()
    {
        if (nextRotateCountDown > 0)
        {
            nextRotateCountDown -= FrameClock.DeltaTime;
            return;
        }
        UpdateSight();
    }

    private void UpdateSight()
    {
        if (FindWayToTarget() is not { } way || IsFacing(way, out var left))
        {
            if (IsRotating)
            {
                nextRotateCountDown = rotateInterval;
            }
            IsRotating = false;
            return;
        }
        IsRotating |= left > StartRotateAngle;
        if (!IsRotating)
        {
            return;
        }
        var pace = RotateSpeed * FrameClock.DeltaTime;
        if (left <= pace)
        {
            FixTransform.Forward = way;
            return;
        }
        var isToRight = Vector3.Dot(way, FixTransform.Right) >= 0;
        var turn = isToRight ? ActionStatusName.TURNLEFT : ActionStatusName.TURNRIGHT;
        if (IsIdle && HasAction(turn))
        {
            CastAction(turn);
        }
        FixTransform.Rotation *= Rotations.AxisAngle(Vector3.UnitY, isToRight ? pace : -pace);
    }

    private bool IsFacing(Vector3 way, out float left)
    {
        left = Rotations.Angle(FixTransform.Forward with { Y = 0 }, way);
        return left <= FinishRotateAngle;
    }

    /// <summary>Over the ground; null when it has nobody to look at or can't turn now.</summary>
    private Vector3? FindWayToTarget()
    {
        var mayTurn = IsClearTargetPosition && !IsLockModelDir && !IsLockFaceForward && RotateSpeed != 0
            && (IsIdle || ActionStatusName.IsSpinAction(CurActionStatus));
        if (!mayTurn
            || GetEntity() is not
            {
                IsDead: false, IsStatic: false, IsDizzy: false, IsWeak: false, IsFixed: false, IsHitMoving: false, AITarget: { Actor: { } target } enemy,
            } entity
            || enemy == entity
            || !target)
        {
            return null;
        }
        var way = Flat(target.FixTransform.Position - FixTransform.Position);
        return way == Vector3.Zero ? null : way;
    }
}
