namespace Engine;

/// <summary>A shape that rays meet. It moves, turns and grows with its object.</summary>
public abstract class Collider : Behaviour
{
    /// <summary>Notices what enters it instead of stopping it.</summary>
    public bool IsTrigger;

    /// <summary>Its slot among the colliders of the world; -1 while it isn't there.</summary>
    internal int Slot = -1;

    /// <summary>It waits to be placed anew.</summary>
    internal bool HasMoved;

    /// <summary>The next one on the same object.</summary>
    internal Collider? Beside;

    /// <summary>The box around it in the world.</summary>
    public Bounds Bounds => Place();

    /// <param name="ray">Its direction has the length 1.</param>
    public abstract bool Raycast(Ray ray, float maxDistance, out RaycastHit hit);

    /// <summary>Metres from a point to the surface, negative inside.</summary>
    /// <param name="outward">Leads from the shape to the point, or out of the shape by the shortest way.</param>
    public abstract float DistanceTo(Vector3 point, out Vector3 outward);

    /// <summary>Works out where the shape lies in the world; answers the box around it.</summary>
    internal abstract Bounds Place();

    protected override void OnEnable() => Colliders.Add(this);

    protected override void OnDisable()
    {
        Colliders.Remove(this);
        Triggers.Leave(this);
    }

    /// <summary>Before the placed shape is read.</summary>
    private protected void Settle()
    {
        if (Slot < 0)
        {
            Place();
        }
        else if (HasMoved)
        {
            Colliders.Settle();
        }
    }

    /// <summary>For the setters of what makes the shape.</summary>
    private protected void Change<T>(ref T field, T value)
    {
        field = value;
        Colliders.Moved(this);
    }

    private protected bool Meet(Ray ray, float distance, float maxDistance, Vector3 normal, out RaycastHit hit)
    {
        hit = new RaycastHit(this, ray.GetPoint(distance), normal, distance);
        return distance >= 0 && distance <= maxDistance;
    }
}
