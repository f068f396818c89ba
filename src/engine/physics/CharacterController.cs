namespace Engine;

/// <summary>Where a moving character touched something.</summary>
[Flags]
public enum CollisionFlags
{
    None = 0,
    Sides = 1,
    Above = 2,
    Below = 4,
}

/// <summary>The room that a character fills. It moves where there is room, slides along walls and climbs small steps.</summary>
public sealed class CharacterController : CapsuleShape
{
    /// <summary>How many things one move can slide along, and how many it can be pushed out of.</summary>
    private const int Turns = 4;

    /// <summary>Degrees; steeper ground is a wall.</summary>
    public float SlopeLimit = 45;

    /// <summary>Metres; higher edges are walls.</summary>
    public float StepOffset = 0.3f;

    /// <summary>Metres around the shape within which others count as near. It stops nobody.</summary>
    public float ContactOffset = 0.08f;

    /// <summary>Without it nothing stops the character, and it stops nobody.</summary>
    public bool DetectCollisions = true;

    /// <summary>Whether the last move ended on something that carries.</summary>
    public bool IsGrounded => (Contacts & CollisionFlags.Below) != 0;

    /// <summary>What the last move touched.</summary>
    public CollisionFlags Contacts { get; private set; }

    /// <summary>Moves by this many metres along the world's axes, as far as there is room. Gravity is the caller's.</summary>
    public CollisionFlags Move(Vector3 offset)
    {
        if (!DetectCollisions)
        {
            Transform.Position += offset;
            return Contacts = CollisionFlags.None;
        }
        Contacts = CollisionFlags.None;
        LeaveOthers();
        var (side, rise) = (offset with { Y = 0 }, offset.Y);
        if (rise > 0 && Advance(Vector3.UnitY, rise, out _))
        {
            Contacts |= CollisionFlags.Above;
        }
        if (side != Vector3.Zero && !StepOver(side, MathF.Max(0, -rise)))
        {
            Slide(side);
            Drop(MathF.Max(0, -rise));
        }
        else if (side == Vector3.Zero)
        {
            Drop(MathF.Max(0, -rise));
        }
        return Contacts;
    }

    /// <summary>Lifted, sideways and down again. Nothing happened when it ends on what is too steep or too high to step on.</summary>
    private bool StepOver(Vector3 side, float fall)
    {
        var (start, before) = (Transform.Position, Contacts);
        var (low, _, radius) = Core;
        var highest = low.Y - radius + StepOffset + Sweep.Touch;
        Advance(Vector3.UnitY, StepOffset, out _);
        var lift = Transform.Position.Y - start.Y;
        Slide(side);
        if (Drop(lift + fall, highest) || Transform.Position.Y <= start.Y + Sweep.Touch)
        {
            return true;
        }
        (Transform.Position, Contacts) = (start, before);
        return false;
    }

    private void Slide(Vector3 way)
    {
        var wish = way;
        for (var i = 0; i < Turns && Vector3.Dot(way, wish) > 0; i++)
        {
            var length = way.Length();
            var before = Transform.Position;
            if (length < 1e-6f || !Advance(way / length, length, out var wall))
            {
                return;
            }
            Contacts |= CollisionFlags.Sides;
            way -= Transform.Position - before;
            var flat = wall.Normal with { Y = 0 };
            if (flat == Vector3.Zero)
            {
                return;
            }
            flat = Vector3.Normalize(flat);
            way -= flat * MathF.Min(0, Vector3.Dot(way, flat));
        }
    }

    /// <summary>False when it ends on what is too steep to stand on.</summary>
    private bool Drop(float distance, float highest = float.PositiveInfinity)
    {
        if (!Advance(-Vector3.UnitY, distance + Sweep.Touch, out var ground))
        {
            Transform.Position += Vector3.UnitY * Sweep.Touch;
            return true;
        }
        var carries = ground.Point.Y <= highest && Carries(ground);
        Contacts |= carries ? CollisionFlags.Below : CollisionFlags.Sides;
        return carries;
    }

    /// <summary>The round end touches edges at a slant: what counts is the surface just behind the edge.</summary>
    private bool Carries(RaycastHit ground)
    {
        var steepest = MathF.Cos(float.DegreesToRadians(SlopeLimit));
        if (ground.Normal.Y >= steepest)
        {
            return true;
        }
        var behind = ground.Point - (ground.Normal with { Y = 0 }) * 0.05f + Vector3.UnitY * 0.1f;
        return ground.Collider.Raycast(new Ray(behind, -Vector3.UnitY), 0.2f, out var surface) && surface.Normal.Y >= steepest;
    }

    private bool Advance(Vector3 direction, float distance, out RaycastHit hit)
    {
        var isStopped = Physics.FindFirst(this, direction, distance, out hit);
        Transform.Position += direction * (isStopped ? hit.Distance : distance);
        return isStopped;
    }

    /// <summary>Out of whoever came too close since the last move.</summary>
    private void LeaveOthers()
    {
        for (var i = 0; i < Turns && Physics.FindDeepest(this, out var depth, out var outward) && depth > Sweep.Touch; i++)
        {
            Transform.Position += outward * depth;
        }
    }
}
