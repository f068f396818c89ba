namespace Engine;

/// <summary>Walks its object along ways over the walkable areas, or only knows them while something else moves it.</summary>
public sealed class NavigationAgent : Behaviour
{
    /// <summary>How far from a walkable area one can stand and still be on it, in metres.</summary>
    private const float Reach = 2;

    /// <summary>Metres around it that others keep free.</summary>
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

    public IReadOnlyList<Vector3> Path => way;

    public bool IsOnArea => Navigation.SamplePosition(Transform.Position, Reach, out _);

    /// <summary>Metres along the rest of the way.</summary>
    public float RemainingDistance
    {
        get
        {
            var (length, from) = (0f, Transform.Position);
            for (var i = next; i < way.Count; i++)
            {
                length += Vector3.Distance(from, way[i]);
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

    protected override void Update()
    {
        DesiredVelocity = Vector3.Zero;
        if (IsStopped || !HasPath || RemainingDistance <= StoppingDistance)
        {
            return;
        }
        var time = FrameClock.DeltaTime;
        var position = Transform.Position;
        var left = Speed * time;
        while (next < way.Count && Vector3.Distance(position, way[next]) <= left)
        {
            left -= Vector3.Distance(position, way[next]);
            position = way[next++];
        }
        var target = next < way.Count ? way[next] : position;
        if (next < way.Count)
        {
            position += Vector3.Normalize(target - position) * left;
        }
        var moved = position - Transform.Position;
        DesiredVelocity = time > 0 ? moved / time : Vector3.Zero;
        if (UpdateRotation && moved with { Y = 0 } != Vector3.Zero)
        {
            Transform.Rotation = Rotations.Towards(Transform.Rotation, Rotations.Look(moved with { Y = 0 }), AngularSpeed * time);
        }
        if (UpdatePosition)
        {
            Transform.Position = position;
        }
    }
}
