namespace Game.Gears;

/// <summary>
/// Moves its object: by itself, as a body that falls and is stopped, or over the walkable land. It leads the object to a
/// velocity or a destination of its own, or lets it follow a place that somebody else tells now and then.
/// </summary>
public partial class Mover : PlatformRider
{
    /// <summary>Resolved when it begins.</summary>
    public Mode mode;

    public RotationMode rotationMode;

    // The place to follow and how fast it goes; without following, what it has become.
    public Vector3 targetVelocity;
    public Vector3 targetPosition;
    public Quaternion targetRotation = Quaternion.Identity;

    // Shares of the way made good in a second.
    public float rotationInterpolationSpeed = 10;
    public float positionInterpolationSpeed = 30;
    public float rotationSpeed = 5;

    /// <summary>Metres a second, towards a destination.</summary>
    public float speed = 5;

    /// <summary>Metres from a destination at which it has been reached.</summary>
    public float arrivalDistance = 1;

    /// <summary>Taken off the speed where the next place is guessed.</summary>
    public float drag;

    /// <summary>Over the land: it takes the velocity that the way asks for.</summary>
    public bool targetDesiredVelocity;

    public bool constrainVelocity;
    public bool constrainRotation;
    public float speedScale = 1;

    /// <summary>It follows; otherwise it leads.</summary>
    public bool applyPosition = true;

    private NavigationAgent? agent;
    private CharacterController? body;
    private bool validDestination;
    private Vector3 destination;

    public enum Mode
    {
        /// <summary>By what the object has.</summary>
        Auto = 0,
        Basic = 1,
        Physics = 2,
        Navigation = 3,
    }

    public enum RotationMode
    {
        Mover = 0,
        Agent = 1,
        Ignore = 2,
    }

    // Those who shape the motion override these.

    public virtual Vector3 ConstrainedVelocity => targetVelocity * speedScale;

    public virtual Quaternion ConstrainedRotation => targetRotation;

    public virtual Vector3 ConstrainedGravity => gravity;

    public bool ApplyPosition
    {
        get => applyPosition;
        set => applyPosition = value;
    }

    public bool ValidDestination => validDestination;

    /// <summary>Zero without one.</summary>
    public Vector3 Destination
    {
        get => validDestination ? destination : Vector3.Zero;
        set
        {
            (validDestination, destination) = (true, value);
            if (mode == Mode.Navigation)
            {
                agent!.Destination = value;
            }
        }
    }

    public float Speed => mode == Mode.Navigation ? agent!.Speed : speed;

    public Vector3 CurrentVelocity => mode switch
    {
        Mode.Physics => bodyVelocity,
        Mode.Navigation => agent!.DesiredVelocity,
        _ => targetVelocity,
    };

    /// <summary>Its fall.</summary>
    public Vector3 CurrentGravityVelocity =>
        ConstrainedGravity == Vector3.Zero ? Vector3.Zero : Vector3.Dot(CurrentVelocity, Down) * Down;

    public Vector3 CurrentPlanarVelocity => CurrentVelocity - CurrentGravityVelocity;

    private Vector3 Down => Vector3.Normalize(ConstrainedGravity);

    private Vector3 WantedVelocity => constrainVelocity ? ConstrainedVelocity : targetVelocity;

    public virtual void Stop()
    {
        targetVelocity = bodyVelocity = Vector3.Zero;
        ClearDestination();
    }

    public void ClearDestination()
    {
        validDestination = false;
        agent?.ResetPath();
    }

    /// <summary>It stays as it is now.</summary>
    public void TargetCurrent()
    {
        (targetPosition, targetRotation) = (Transform.Position, Transform.Rotation);
        targetVelocity = mode == Mode.Basic ? Vector3.Zero : CurrentVelocity;
    }

    public virtual void Teleport(Vector3 position) => Transform.Position = position;

    /// <summary>Guesses where the place that it follows will be.</summary>
    /// <param name="time">seconds from now</param>
    public virtual void PredictPosition(float time)
    {
        var pace = targetVelocity.Length() - drag;
        if (pace > 0)
        {
            targetPosition += (Vector3.Normalize(targetVelocity) * pace + (grounded ? Vector3.Zero : ConstrainedGravity)) * time;
        }
    }

    protected override void Awake()
    {
        (agent, body) = (GetComponent<NavigationAgent>(), GetComponent<CharacterController>());
        if (mode == Mode.Auto)
        {
            mode = agent != null ? Mode.Navigation : body != null ? Mode.Physics : Mode.Basic;
        }
        if ((mode == Mode.Navigation && agent == null) || (mode == Mode.Physics && body == null))
        {
            Log.Error($"'{SceneObject.Name}' has no {(mode == Mode.Physics ? nameof(CharacterController) : nameof(NavigationAgent))} for its {nameof(Mover)}");
            mode = Mode.Basic;
            Destroy(this);
        }
        TargetCurrent();
    }

    protected override void Start()
    {
        lastPosition = Transform.Position;
        if (mode == Mode.Navigation)
        {
            speed = agent!.Speed;
            agent.Enabled = true;
            agent.UpdatePosition = !applyPosition;
            agent.UpdateRotation = !applyPosition && rotationMode == RotationMode.Agent;
        }
    }

    protected override void Update() => MoverUpdate();

    protected virtual void MoverUpdate()
    {
        if (applyPosition)
        {
            Follow(FrameClock.DeltaTime);
        }
        else
        {
            Lead(FrameClock.DeltaTime);
        }
    }

    private void Follow(float time)
    {
        var place = Vector3.Lerp(Transform.Position, targetPosition, Math.Clamp(time * positionInterpolationSpeed, 0, 1));
        bodyVelocity = Vector3.Zero;
        Transform.Position = place;
        PredictPosition(time);
        Turn(time * rotationInterpolationSpeed);
    }

    private void Lead(float time)
    {
        if (mode == Mode.Navigation && agent is { Enabled: true, UpdatePosition: true })
        {
            LeadAgent(time);
        }
        else if (mode != Mode.Physics)
        {
            if (mode == Mode.Basic)
            {
                ConvertDestinationToVelocity();
            }
            Transform.Position += WantedVelocity * time;
        }
        targetPosition = Transform.Position;
        if (rotationMode == RotationMode.Mover)
        {
            Turn(time * rotationSpeed);
        }
        targetRotation = Transform.Rotation;
    }

    private void LeadAgent(float time)
    {
        if (!validDestination)
        {
            if (Navigation.SamplePosition(Transform.Position + WantedVelocity * time, 1, out var place))
            {
                Transform.Position = place;
            }
        }
        else if (agent!.RemainingDistance <= agent.StoppingDistance)
        {
            Stop();
        }
        else
        {
            targetVelocity = agent.DesiredVelocity;
        }
    }

    private void Turn(float share) =>
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, constrainRotation ? ConstrainedRotation : targetRotation, Math.Clamp(share, 0, 1));

    private void ConvertDestinationToVelocity()
    {
        if (!validDestination)
        {
            return;
        }
        var way = destination - Transform.Position;
        if (way.Length() < arrivalDistance)
        {
            Stop();
        }
        else
        {
            targetVelocity = Vector3.Normalize(way) * speed;
        }
    }
}
