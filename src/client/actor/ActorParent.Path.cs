namespace Game;

// How it walks to a point: from corner to corner of a way over the walkable ground.
public partial class ActorParent
{
    /// <summary>Metres from a point to where it counts as reached.</summary>
    private const float Near = 0.05f;

    private readonly List<Vector3> pathCorners = [];
    private int toCorner;
    private float leftLength;
    private float endRadius;
    private bool isMovePausing;
    private uint stopTimer;

    /// <summary>What to do at the end of the way.</summary>
    public Action? MoveEndCallBack { get; private set; }

    /// <summary>It has no way to walk.</summary>
    public virtual bool IsClearTargetPosition { get; set; } = true;

    /// <summary>Where its last way leads, on the walkable ground.</summary>
    public Vector3 NavMeshPosition { get; private set; }

    /// <summary>Metres that it covers in this frame.</summary>
    public float NextPace { get; private set; }

    /// <summary>Milliseconds that it runs on the spot after a walk: the next point that the server tells is mostly on its way.</summary>
    protected virtual uint RunOnTime => 0;

    /// <summary>Metres from here to the end of its way.</summary>
    protected float LengthOfWay
    {
        get
        {
            var length = leftLength;
            for (var corner = toCorner + 1; corner < pathCorners.Count; corner++)
            {
                length += XUtility.DistanceNoY(pathCorners[corner - 1], pathCorners[corner]);
            }
            return length;
        }
    }

    private bool HasCorner => toCorner < pathCorners.Count;

    /// <summary>It has to finish what it does before it can walk.</summary>
    private bool IsBusy => !IsRunning && !IsIdle && GetEntity() is not { IsMoveCast: true };

    private bool IsIdle => CurActionStatus.StartsWith(ActionStatusName.IDLE, StringComparison.Ordinal);

    /// <summary>Walks to the walkable point next to a place. Without a way it stays, and nobody is called.</summary>
    /// <param name="radius">metres before the point where it stops, for points on which somebody stands</param>
    /// <param name="callback">on arrival; a later walk replaces it</param>
    /// <returns>false without a way</returns>
    public bool MoveToPoint(Vector3 pos, float radius, Action? callback)
    {
        endRadius = radius;
        NavMeshPosition = FixNavMeshPosition(pos);
        if (!Navigation.CalculatePath(FixTransform.Position, NavMeshPosition, pathCorners) || pathCorners.Count == 0)
        {
            // Who was on another way would run on for ever.
            if (!IsClearTargetPosition)
            {
                StopMoveToPoint();
            }
            return false;
        }
        CurMoveMode = MoveMode.MoveByPoint;
        MoveEndCallBack = callback;
        if (GetEntity() is { } entity)
        {
            entity.AIToPoint = null;
        }
        toCorner = 0;
        if (XUtility.DistanceNoY(FixTransform.Position, pathCorners[0]) <= NextPace)
        {
            StandOn(pathCorners[0]);
            toCorner = 1;
        }
        if (!HasCorner)
        {
            Arrive();
            return true;
        }
        UpdateLeftLength();
        if (CanChangeActionTo(ActionStatusName.RUN))
        {
            TurnToPos(pathCorners[toCorner]);
            ChangeAction(ActionStatusName.RUN, false, true);
        }
        // Last, as the skill that has just ended for it stopped the walk before it.
        IsClearTargetPosition = false;
        return true;
    }

    public void StopMoveToPoint()
    {
        IsClearTargetPosition = true;
        MovingDirection = Vector3.Zero;
        if (IsRunning)
        {
            CastAction(ActionStatusName.IDLE);
        }
    }

    /// <summary>One frame of a walk. Without one it is steered by others, and nothing happens here.</summary>
    private void UpdateMoveByPointState(float time)
    {
        if (IsRunning && GetEntity() is { IsDizzy: true } or { IsWeak: true })
        {
            CastAction(ActionStatusName.IDLE);
        }
        var isHeld = IsBusy || GetEntity() is { IsStatic: true } or { IsDizzy: true } or { IsWeak: true } or { IsFixed: true };
        if (isMovePausing)
        {
            if (!isHeld && !IsClearTargetPosition && HasCorner)
            {
                GoOn();
            }
            return;
        }
        NextPace = RealMoveSpeed * time;
        if (isHeld)
        {
            isMovePausing = true;
            MovingDirection = Vector3.Zero;
            return;
        }
        if (IsClearTargetPosition)
        {
            return;
        }
        if (IsAtEnd())
        {
            EndWalk();
        }
        else if (NextPace > leftLength || leftLength <= Near)
        {
            PassCorner();
        }
        else
        {
            MovingDirection = (pathCorners[toCorner] - FixTransform.Position) with { Y = 0 };
            ApplyMovingDirAsForward();
        }
    }

    private void EndWalk()
    {
        if (RunOnTime == 0)
        {
            StopMoveToPoint();
        }
        else
        {
            RunOn();
        }
        if (endRadius <= Near)
        {
            PlaceOnGround(NavMeshPosition);
        }
        Arrive();
    }

    private void RunOn()
    {
        IsClearTargetPosition = true;
        MovingDirection = Vector3.Zero;
        TimerHeap.DelTimer(stopTimer);
        stopTimer = TimerHeap.AddTimer(RunOnTime, 0, () =>
        {
            if (IsClearTargetPosition && IsRunning)
            {
                ChangeAction(ActionStatusName.IDLE, false, true);
            }
        });
    }

    private bool IsAtEnd() =>
        XUtility.DistanceNoY(FixTransform.Position, NavMeshPosition) <= MathF.Max(Near, endRadius)
        || !HasCorner
        || (NextPace >= leftLength && toCorner == pathCorners.Count - 1);

    private void PassCorner()
    {
        StandOn(pathCorners[toCorner++]);
        MovingDirection = Vector3.Zero;
        if (HasCorner)
        {
            LookAt(pathCorners[toCorner]);
            UpdateLeftLength();
        }
    }

    private void GoOn()
    {
        isMovePausing = false;
        LookAt(pathCorners[toCorner]);
        UpdateLeftLength();
        if (CanChangeActionTo(ActionStatusName.RUN))
        {
            ChangeAction(ActionStatusName.RUN, false, true);
        }
    }

    private void Arrive()
    {
        IsClearTargetPosition = true;
        leftLength = 0;
        var callback = MoveEndCallBack;
        MoveEndCallBack = null;
        callback?.Invoke();
    }

    private void UpdateLeftLength()
    {
        if (HasCorner)
        {
            leftLength = XUtility.DistanceNoY(FixTransform.Position, pathCorners[toCorner]);
        }
    }

    private void StandOn(Vector3 point) => FixTransform.Position = point with { Y = FixTransform.Position.Y };

    private void PlaceOnGround(Vector3 point)
    {
        if (MySceneManager.GetTerrainPoint(point.X, point.Z, FixTransform.Position.Y, out var ground))
        {
            FixTransform.Position = ground;
        }
    }
}
