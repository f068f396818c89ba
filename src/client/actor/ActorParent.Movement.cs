using GameData;

namespace Game;

/// <summary>How it walks: where the player steers or along a way, never off the walkable ground.</summary>
public partial class ActorParent
{
    /// <summary>Metres from the ground to what counts as the same place.</summary>
    private const float NavMeshFixDistance = 500;

    private readonly List<Vector3> pathCorners = [];
    private int toCorner;
    private float endRadius;
    private Vector3 m_direction;
    private float m_speed;
    private float logicMoveSpeed;

    /// <summary>What to do at the end of the way.</summary>
    public Action MoveEndCallBack { get; private set; }

    /// <summary>No way to walk: the player steers.</summary>
    public virtual bool IsClearTargetPosition { get; protected set; } = true;

    public Vector3 MovingDirection
    {
        get => m_direction;
        set => m_direction = value == Vector3.Zero ? value : Vector3.Normalize(value);
    }

    /// <summary>Metres a second, as the ones below.</summary>
    public float MovingSpeed
    {
        get => m_speed;
        set => m_speed = IsRunning ? value : m_speed;
    }

    /// <summary>0 while it doesn't run.</summary>
    public float RealMoveSpeed { get; private set; }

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

    /// <summary>The speed that the animation of running shows.</summary>
    private float ModelOriginSpeed => DataReader<AvatarModel>.Get(GetEntity()?.FixModelID ?? 0)?.speed * 0.01f ?? 0;

    /// <summary>Degrees a second.</summary>
    private float TableTurnRate => DataReader<AvatarModel>.Get(GetEntity()?.FixModelID ?? 0)?.RotateSpeed ?? 0;

    public void UpdateMoveSpeed() => RealMoveSpeed = m_speed = IsRunning ? logicMoveSpeed : 0;

    /// <summary>Walks to a point and stops within the radius; false without a way there.</summary>
    public bool MoveToPoint(Vector3 point, float radius, Action callback)
    {
        if (!Navigation.CalculatePath(FixTransform.Position, point, pathCorners))
        {
            StopMoveToPoint();
            return false;
        }
        (toCorner, endRadius, MoveEndCallBack) = (1, radius, callback);
        IsClearTargetPosition = false;
        CastAction(Run);
        return true;
    }

    public void StopMoveToPoint()
    {
        MoveEndCallBack = null;
        if (IsClearTargetPosition)
        {
            return;
        }
        IsClearTargetPosition = true;
        m_speed = 0;
        OnWalkEnd();
    }

    /// <summary>After a scene came: onto its ground.</summary>
    public virtual void LoadEndResetPoistion() => FixCurrentPosition();

    public void FixCurrentPosition()
    {
        var position = FixTransform.Position;
        if (Navigation.SamplePosition(position, NavMeshFixDistance, out var point))
        {
            FixTransform.Position = MySceneManager.GetTerrainPoint(point.X, point.Z, position.Y);
        }
    }

    protected virtual void OnWalkEnd() => CastAction("idle");

    protected void MoveProcess()
    {
        if (!MySceneManager.Instance.IsSceneExist)
        {
            return;
        }
        var time = FrameClock.DeltaTime;
        if (!IsClearTargetPosition)
        {
            FollowPath();
        }
        if (m_speed > 0 && m_direction != Vector3.Zero)
        {
            TurnTowards(m_direction, time);
            MoveOnGround(m_direction * m_speed * time);
        }
    }

    private void FollowPath()
    {
        var position = FixTransform.Position;
        while (toCorner < pathCorners.Count && XUtility.DistanceNoY(position, pathCorners[toCorner]) <= Reach(toCorner))
        {
            toCorner++;
        }
        if (toCorner < pathCorners.Count)
        {
            CastAction(Run);
            MovingDirection = (pathCorners[toCorner] - position) with { Y = 0 };
            m_speed = RealMoveSpeed;
            return;
        }
        var callback = MoveEndCallBack;
        StopMoveToPoint();
        callback?.Invoke();
    }

    /// <summary>A corner is passed within one step; the last within the radius that was asked for.</summary>
    private float Reach(int corner)
    {
        var step = MathF.Max(RealMoveSpeed * FrameClock.DeltaTime, 0.05f);
        return corner == pathCorners.Count - 1 ? MathF.Max(step, endRadius) : step;
    }

    /// <summary>At the edge of the walkable ground it slides along.</summary>
    private void MoveOnGround(Vector3 step)
    {
        var position = FixTransform.Position;
        if (Navigation.SamplePosition(position + step, NavMeshFixDistance, out var point)
            && MySceneManager.GetTerrainPoint(point.X, point.Z, position.Y, out var ground))
        {
            FixTransform.Position = ground;
        }
    }

    private void TurnTowards(Vector3 direction, float time)
    {
        var wanted = Rotations.Look(direction with { Y = 0 });
        var speed = TableTurnRate;
        FixTransform.Rotation = speed > 0 ? Rotations.Towards(FixTransform.Rotation, wanted, speed * time) : wanted;
    }
}
