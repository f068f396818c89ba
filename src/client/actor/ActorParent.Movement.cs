namespace Game;

public enum MoveMode
{
    /// <summary>Where the player steers, or along a way.</summary>
    MoveByPoint,

    /// <summary>Around somebody that it looks at, or away from them.</summary>
    MoveAroundByCenter,
    MoveBackByCenter,
}

// How it moves: by its own steps, by hits, by dashes and by its animations, in this order every frame.
public partial class ActorParent
{
    /// <summary>Metres from anywhere to what counts as the walkable ground of this place.</summary>
    private const float NavMeshFixDistance = 500;

    /// <summary>Metres; from there on the ground found belongs to another floor.</summary>
    private const float YChangeSuddenlyValue = 1;

    private bool allowToChangeDirection;
    private Vector3 m_direction;
    private float m_speed;
    private float logicMoveSpeed;
    private float realMoveSpeed;
    private float modelOriginSpeed;
    private Vector3 actionMoveOffset;

    public MoveMode CurMoveMode { get; private set; }

    /// <summary>The animation lets it steer.</summary>
    public bool AllowToChangeSpeed { get; set; }

    public bool AllowToChangeDirection
    {
        get => allowToChangeDirection;
        set
        {
            allowToChangeDirection = value;
            if (GetEntity() is { } entity)
            {
                entity.IsMoveCast = value;
            }
        }
    }

    /// <summary>The animation keeps it looking where it looks.</summary>
    public bool IsLockFaceForward { get; set; }

    /// <summary>The model never turns.</summary>
    public bool IsLockModelDir { get; set; }

    /// <summary>Of length 1, or zero. Only who runs or may steer takes another.</summary>
    public Vector3 MovingDirection
    {
        get => m_direction;
        set
        {
            if (!IsLockModelDir && (AllowToChangeDirection || IsRunning))
            {
                ForceSetDirection(value);
            }
        }
    }

    /// <summary>Metres a second, as all speeds here. Only who runs or may steer takes another.</summary>
    public float MovingSpeed
    {
        get => m_speed;
        set
        {
            if (AllowToChangeSpeed || IsRunning)
            {
                m_speed = value;
            }
        }
    }

    public Vector3 Velocity => m_speed * m_direction;

    /// <summary>0 while it doesn't run or can't.</summary>
    public float RealMoveSpeed
    {
        get => realMoveSpeed;
        set => realMoveSpeed = m_speed = value;
    }

    /// <summary>Whether or not it runs.</summary>
    public float PureMoveSpeed { get; set; }

    /// <summary>Set in centimetres a second, as the attributes have it.</summary>
    public float LogicMoveSpeed
    {
        get => logicMoveSpeed;
        set
        {
            logicMoveSpeed = value * 0.01f;
            UpdateMoveSpeed();
        }
    }

    /// <summary>What its last step touched.</summary>
    public CollisionFlags CollisionFlag { get; private set; }

    /// <summary>The speed that the animation of running shows.</summary>
    protected float ModelOriginSpeed =>
        modelOriginSpeed != 0 ? modelOriginSpeed : modelOriginSpeed = (AvatarRow?.speed ?? 0) * 0.01f;

    /// <summary>Its own steps, too, lead through others for the moment.</summary>
    protected virtual bool IsPassingOthers => false;

    private bool IsRunning => CurActionStatus.StartsWith(ActionStatusName.RUN, StringComparison.Ordinal);

    private float StateMoveFactor =>
        GetEntity() is { IsStatic: false, IsDizzy: false, IsWeak: false, IsFixed: false, IsAssault: false, IsHitMoving: false } ? 1 : 0;

    public void UpdateMoveSpeed()
    {
        RealMoveSpeed = IsRunning ? logicMoveSpeed * StateMoveFactor : 0;
        PureMoveSpeed = logicMoveSpeed;
    }

    public void ForceSetDirection(Vector3 direction) => m_direction = direction == Vector3.Zero ? direction : Vector3.Normalize(direction);

    public void ForceSetSpeed(float speed) => m_speed = speed;

    public void ApplyMovingDirAsForward()
    {
        if (m_direction != Vector3.Zero && !IsLockModelDir && !IsLockFaceForward && GetEntity() is not { IsDead: true })
        {
            FixTransform.Forward = m_direction;
        }
    }

    public void TurnToPos(Vector3 position)
    {
        if (!IsLockModelDir && !ActionStatusName.IsBornAction(CurActionStatus) && GetEntity() is not { IsDead: true })
        {
            LookAt(position);
        }
    }

    /// <summary>Called by the animation, with its way over the ground since the last time.</summary>
    public void MarkActionMove(Vector3 deltaMove) => actionMoveOffset += deltaMove;

    public void SetAndFixPosition(Vector3 position)
    {
        FixTransform.Position = position;
        FixCurrentPosition();
    }

    /// <summary>Onto the walkable ground next to it.</summary>
    public void FixCurrentPosition()
    {
        var height = FixTransform.Position.Y;
        if (Navigation.SamplePosition(FixTransform.Position, NavMeshFixDistance, out var point))
        {
            FixTransform.Position = MySceneManager.GetTerrainPoint(point.X, point.Z, height);
        }
    }

    /// <summary>After a scene came: onto its ground.</summary>
    public virtual void LoadEndResetPoistion()
    {
        if (!IsComponent && GetEntity() is { } entity)
        {
            SetAndFixPosition(FixTransform.Position with { Y = entity.CurFloorStandardHeight });
        }
    }

    public override void OnAllowChangeSpeed(AllowChangeSpeedCmd cmd) => AllowToChangeSpeed = true;

    public override void OnAllowChangeDirection(AllowChangeDirectionCmd cmd) => AllowToChangeDirection = true;

    public override void OnLockFaceForward(LockFaceForwardCmd cmd) => IsLockFaceForward = true;

    // What only the player's own role tells the server.

    /// <summary>Off while something carries it.</summary>
    public bool EnableSendPos { get; set; } = true;

    public virtual void EnableCityAutoSendPos()
    {
    }

    public virtual void EnableBattleAutoSendPos()
    {
    }

    public virtual void SendPos()
    {
    }

    public virtual void CheckSendPrecisePosOnReleaseDrag()
    {
    }

    public virtual void SendPrecisePos()
    {
    }

    public virtual void SendFloor(int sendfloor)
    {
    }

    /// <summary>A dash, a push or a skill that moved it has ended where the server says. It is put there, or walks when little is missing.</summary>
    public void SettleAt(Vector3 place, Vector3 direction)
    {
        StopMoveToPoint();
        if (direction != Vector3.Zero)
        {
            FixTransform.Forward = direction;
        }
        if (IsFarOrThere(place))
        {
            SetAndFixPosition(place);
        }
        else
        {
            MoveToPoint(place, 0, null);
        }
    }

    /// <summary>One frame of all movement.</summary>
    private void MoveProcess()
    {
        var time = FrameClock.DeltaTime;
        var steps = TryUpdateCommonMove(time);
        if (IsPassingOthers)
        {
            ColliderAndNavMeshMove(steps, time);
        }
        else
        {
            ColliderMeshMove(steps, time, true);
        }
        ColliderAndNavMeshMove(TryUpdateHitMove(time), time);
        ColliderAndNavMeshMove(TryUpdateAssaultMove(time), time);
        var before = FixTransform.Position;
        ColliderMeshMove(actionMoveOffset, 1, false);
        EndSwingAtWall(before);
        actionMoveOffset = Vector3.Zero;
        UpdateLeftLength();
    }

    protected static Vector3 FixNavMeshPosition(Vector3 pos) =>
        Navigation.SamplePosition(pos, NavMeshFixDistance, out var nearest) ? nearest : pos;

    protected static bool IsYChangeSuddenly(float beforeY, float afterY) => MathF.Abs(afterY - beforeY) > YChangeSuddenlyValue;

    /// <summary>Turns on the spot, whatever locks its direction.</summary>
    private void LookAt(Vector3 position)
    {
        var way = (position - FixTransform.Position) with { Y = 0 };
        if (way != Vector3.Zero)
        {
            FixTransform.Forward = Vector3.Normalize(way);
        }
    }

    private Vector3 TryUpdateCommonMove(float time)
    {
        if (CurMoveMode != MoveMode.MoveByPoint)
        {
            UpdateSwing(time);
            return Vector3.Zero;
        }
        UpdateMoveByPointState(time);
        return CurMoveMode == MoveMode.MoveByPoint && MySceneManager.Instance.IsSceneExist ? Velocity : Vector3.Zero;
    }

    /// <summary>Others and walls stop it. It ends on the ground, or falls towards it.</summary>
    private void ColliderMeshMove(Vector3 offset, float time, bool isUseGravity)
    {
        if (offset == Vector3.Zero)
        {
            return;
        }
        var before = FixTransform.Position;
        CollisionFlag = Push(offset * time);
        var after = FixTransform.Position;
        if (!MySceneManager.GetTerrainPoint(after.X, after.Z, after.Y, out var ground))
        {
            FixTransform.Position = before;
            return;
        }
        if (isUseGravity && after.Y > ground.Y && !IsYChangeSuddenly(before.Y, after.Y))
        {
            Fall(time);
            return;
        }
        if (IsYChangeSuddenly(before.Y, ground.Y))
        {
            FixCurrentPosition();
            return;
        }
        FixTransform.Position = ground;
    }

    private void Fall(float time)
    {
        var isFree = (CollisionFlag & CollisionFlags.Below) == 0;
        if (isFree && (IsRunning || CurActionStatus.StartsWith(ActionStatusName.IDLE, StringComparison.Ordinal)))
        {
            Push(Physics.Gravity * time);
        }
    }

    /// <summary>Through others, but never off the walkable ground.</summary>
    private void ColliderAndNavMeshMove(Vector3 offset, float time)
    {
        if (offset == Vector3.Zero)
        {
            return;
        }
        var position = FixTransform.Position;
        if (Navigation.SamplePosition(position + offset with { Y = 0 } * time, NavMeshFixDistance, out var point)
            && MySceneManager.GetTerrainPoint(point.X, point.Z, position.Y, out var ground))
        {
            FixTransform.Position = ground;
        }
    }

    private CollisionFlags Push(Vector3 offset)
    {
        if (FixCharacterController is { } body && body)
        {
            body.Enabled = true;
            return body.Move(offset);
        }
        FixTransform.Position += offset;
        return CollisionFlags.None;
    }

    private bool IsFarOrThere(Vector3 position)
    {
        var distance = XUtility.DistanceNoY(FixTransform.Position, position);
        return distance >= 0.01f * PureMoveSpeed || distance <= NextPace;
    }
}
