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

    /// <summary>Metres around the way of a move in which others matter.</summary>
    private const float Margin = 0.2f;

    private static readonly List<Collider> Near = [];

    /// <summary>Degrees; steeper ground is a wall.</summary>
    public float SlopeLimit = 45;

    /// <summary>Metres; higher edges are walls.</summary>
    public float StepOffset = 0.3f;

    /// <summary>Without it nothing stops the character, and it stops nobody.</summary>
    public bool DetectCollisions = true;

    // Where the shape stands while a move goes on.
    private Vector3 moved;

    /// <summary>Whether the last move ended on something that carries.</summary>
    public bool IsGrounded => (Contacts & CollisionFlags.Below) != 0;

    /// <summary>What the last move touched.</summary>
    public CollisionFlags Contacts { get; private set; }

    /// <summary>Moves by this many metres along the world's axes, as far as there is room. Gravity is the caller's.</summary>
    public CollisionFlags Move(Vector3 offset)
    {
        Contacts = CollisionFlags.None;
        moved = Vector3.Zero;
        if (DetectCollisions && FindNear(offset))
        {
            LeaveOthers();
            MoveAmongOthers(offset);
        }
        else
        {
            moved = offset;
        }
        Transform.Position += moved;
        return Contacts;
    }

    /// <summary>Whether there is anything on the way that could stop the move.</summary>
    private bool FindNear(Vector3 offset)
    {
        var (low, high, radius) = Core;
        var (reach, step) = (new Vector3(radius + Margin), Vector3.UnitY * StepOffset);
        var (from, to) = (Vector3.Min(low, high) - step, Vector3.Max(low, high) + step);
        Colliders.Find(new Bounds(from + Vector3.Min(offset, Vector3.Zero) - reach, to + Vector3.Max(offset, Vector3.Zero) + reach), Near);
        for (var i = Near.Count - 1; i >= 0; i--)
        {
            if (!Physics.Stops(Near[i], this))
            {
                Near[i] = Near[^1];
                Near.RemoveAt(Near.Count - 1);
            }
        }
        return Near.Count > 0;
    }

    private void MoveAmongOthers(Vector3 offset)
    {
        var (side, fall) = (offset with { Y = 0 }, MathF.Max(0, -offset.Y));
        if (offset.Y > 0 && Advance(Vector3.UnitY, offset.Y, out _))
        {
            Contacts |= CollisionFlags.Above;
        }
        if (side == Vector3.Zero)
        {
            Drop(fall);
        }
        else if (!StepOver(side, fall))
        {
            Slide(side);
            Drop(fall);
        }
    }

    /// <summary>Lifted, sideways and down again. Nothing happened when it ends on what is too steep or too high to step on.</summary>
    private bool StepOver(Vector3 side, float fall)
    {
        var (start, before) = (moved, Contacts);
        var (low, _, radius) = Core;
        var highest = low.Y + moved.Y - radius + StepOffset + Sweep.Touch;
        Advance(Vector3.UnitY, StepOffset, out _);
        var lift = moved.Y - start.Y;
        Slide(side);
        if (Drop(lift + fall, highest) || moved.Y <= start.Y + Sweep.Touch)
        {
            return true;
        }
        (moved, Contacts) = (start, before);
        return false;
    }

    private void Slide(Vector3 way)
    {
        var wish = way;
        for (var i = 0; i < Turns && Vector3.Dot(way, wish) > 0; i++)
        {
            var length = way.Length();
            var before = moved;
            if (length < 1e-6f || !Advance(way / length, length, out var wall))
            {
                return;
            }
            Contacts |= CollisionFlags.Sides;
            way -= moved - before;
            var flat = wall.Normal with { Y = 0 };
            if (flat == Vector3.Zero)
            {
                return;
            }
            flat = Vector3.Normalize(flat);
            way -= flat * MathF.Min(0, Vector3.Dot(way, flat));
        }
    }

    /// <summary>False when it ends on what is too steep or too high to stand on.</summary>
    private bool Drop(float distance, float highest = float.PositiveInfinity)
    {
        if (!Advance(-Vector3.UnitY, distance + Sweep.Touch, out var ground))
        {
            moved.Y += Sweep.Touch;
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

    /// <summary>As far as the first thing on the way.</summary>
    private bool Advance(Vector3 direction, float distance, out RaycastHit first)
    {
        var (low, high, radius) = Core;
        var sweep = new Sweep(low + moved, high + moved, radius, direction, distance);
        first = default;
        foreach (var collider in Near)
        {
            if (sweep.Meets(collider, out var hit))
            {
                // Only what is nearer matters from here on.
                first = hit;
                sweep = sweep with { Distance = hit.Distance };
            }
        }
        moved += direction * sweep.Distance;
        return first.Collider is not null;
    }

    /// <summary>Out of whoever came too close since the last move, the nearest first.</summary>
    private void LeaveOthers()
    {
        for (var i = 0; i < Turns; i++)
        {
            var (low, high, radius) = Core;
            var (depth, way) = (Sweep.Touch, Vector3.Zero);
            foreach (var collider in Near)
            {
                var reach = radius - Overlap.Nearest(collider, low + moved, high + moved, out var outward, out _);
                if (reach > depth)
                {
                    (depth, way) = (reach, outward);
                }
            }
            if (way == Vector3.Zero)
            {
                return;
            }
            moved += way * depth;
        }
    }
}
