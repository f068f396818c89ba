namespace Game.Gears;

/// <summary>The mover as a body: it falls, and walls stop it.</summary>
public partial class Mover
{
    private static readonly List<Collider> Ground = [];

    /// <summary>Metres by the second, squared.</summary>
    public Vector3 gravity = Physics.Gravity;

    /// <summary>Metres: on the ground, who has moved less since the last step stays where it is.</summary>
    public float minimumGravityMovement = 0.001f;

    public int groundLayers = Layers.All;

    // The sphere that feels for the ground: how far below it lies, and its radius.
    public float groundedCheckOffset = 0.7f;
    public float groundedDistance = 1;

    private bool grounded;
    private Vector3 bodyVelocity;

    /// <summary>At the end of the last step.</summary>
    private Vector3 lastPosition;

    /// <summary>Also for whoever can't fall.</summary>
    public bool Grounded => grounded;

    protected override void FixedUpdate()
    {
        if (mode != Mode.Physics)
        {
            grounded = true;
            return;
        }
        grounded = FindGround();
        if (!applyPosition)
        {
            Step(FrameClock.FixedDeltaTime);
        }
        lastPosition = Transform.Position;
    }

    /// <summary>Its own body is no ground.</summary>
    private bool FindGround()
    {
        Physics.OverlapSphere(Transform.Position + Down * groundedCheckOffset, groundedDistance, groundLayers, Ground, false);
        return Ground.Exists(collider => !collider.Transform.IsChildOf(Transform));
    }

    /// <summary>Its fall stays, the rest is what is wanted.</summary>
    private void Step(float time)
    {
        ConvertDestinationToVelocity();
        if (!grounded || ConstrainedVelocity != Vector3.Zero)
        {
            bodyVelocity = ConstrainedVelocity + CurrentGravityVelocity;
        }
        if (!grounded || Vector3.Distance(Transform.Position, lastPosition) > minimumGravityMovement)
        {
            bodyVelocity += ConstrainedGravity * time;
        }
        var touched = body!.Move(bodyVelocity * time);
        if ((touched & CollisionFlags.Below) != 0)
        {
            bodyVelocity -= CurrentGravityVelocity;
        }
    }
}
