namespace Engine;

/// <summary>
/// Walks its object over the walkable areas to a destination, round other agents that it meets. While something else moves
/// the object, it only knows the way.
/// </summary>
public sealed class NavigationAgent : Behaviour
{
    /// <summary>Metres from a walkable area within which one still stands on it.</summary>
    private const float Reach = 2;

    private static readonly List<NavigationAgent> All = [];

    /// <summary>Metres around it that other agents keep free.</summary>
    public float Radius = 0.5f;

    /// <summary>Metres a second.</summary>
    public float Speed = 3.5f;

    /// <summary>Degrees a second.</summary>
    public float AngularSpeed = 120;

    /// <summary>It stops this many metres before the destination.</summary>
    public float StoppingDistance;

    /// <summary>Whether it moves and turns its object itself.</summary>
    public bool UpdatePosition = true;
    public bool UpdateRotation = true;

    private readonly List<Vector3> way = [];
    private int next;
    private Vector3 destination;

    public bool IsStopped { get; set; }

    public bool HasPath => next < way.Count;

    /// <summary>Metres along the rest of the way, without its ups and downs.</summary>
    public float RemainingDistance
    {
        get
        {
            var (length, from) = (0f, Transform.Position);
            for (var i = next; i < way.Count; i++)
            {
                length += Flat(way[i] - from).Length();
                from = way[i];
            }
            return length;
        }
    }

    /// <summary>Metres a second, towards the next corner; zero when it stands.</summary>
    public Vector3 DesiredVelocity { get; private set; }

    /// <summary>Setting it looks for the way.</summary>
    public Vector3 Destination
    {
        get => destination;
        set => SetDestination(value);
    }

    /// <summary>False without a way there; it then stands.</summary>
    public bool SetDestination(Vector3 target)
    {
        destination = target;
        next = 1;
        return Navigation.CalculatePath(Transform.Position, target, way);
    }

    /// <summary>Puts the object onto the walkable area next to a place. False, and nothing moves, when there is none near.</summary>
    public bool Warp(Vector3 position)
    {
        if (!Navigation.SamplePosition(position, Reach, out var nearest))
        {
            return false;
        }
        ResetPath();
        Transform.Position = nearest;
        return true;
    }

    public void ResetPath()
    {
        way.Clear();
        DesiredVelocity = Vector3.Zero;
    }

    protected override void OnEnable() => All.Add(this);

    protected override void OnDisable()
    {
        All.Remove(this);
        DesiredVelocity = Vector3.Zero;
    }

    protected override void Update()
    {
        var (time, position) = (FrameClock.DeltaTime, Transform.Position);
        if (IsStopped || time <= 0 || !HasPath || RemainingDistance is var left && left <= StoppingDistance)
        {
            DesiredVelocity = Vector3.Zero;
            return;
        }
        var step = Flat(Follow(position, MathF.Min(Speed * time, left - StoppingDistance)) - position);
        DesiredVelocity = step / time;
        if (UpdateRotation && step != Vector3.Zero)
        {
            Transform.Rotation = Rotations.Towards(Transform.Rotation, Rotations.Look(step), AngularSpeed * time);
        }
        if (UpdatePosition && Navigation.SamplePosition(position + GoRound(step), Reach, out var onGround))
        {
            Transform.Position = onGround;
        }
    }

    /// <summary>The point of the way that lies this many metres ahead.</summary>
    private Vector3 Follow(Vector3 position, float metres)
    {
        while (next < way.Count)
        {
            var toCorner = Flat(way[next] - position);
            var length = toCorner.Length();
            if (length > metres)
            {
                return position + toCorner * (metres / length);
            }
            metres -= length;
            position = way[next++];
        }
        return position;
    }

    /// <summary>Whoever stands in the way is passed on the side where he leaves more room.</summary>
    private Vector3 GoRound(Vector3 step)
    {
        foreach (var other in All)
        {
            var toOther = Flat(other.Transform.Position - Transform.Position);
            var ahead = Vector3.Dot(toOther, step);
            if (other == this || ahead <= 0 || toOther.Length() >= Radius + other.Radius)
            {
                continue;
            }
            var away = Vector3.Normalize(toOther);
            var aside = step - away * Vector3.Dot(step, away);
            var side = aside.LengthSquared() > 1e-9f ? Vector3.Normalize(aside) : Vector3.Cross(Vector3.UnitY, away);
            step = side * step.Length();
        }
        return step;
    }

    private static Vector3 Flat(Vector3 vector) => vector with { Y = 0 };
}
