namespace Engine;

/// <summary>A shape that rays meet. It moves, turns and grows with its object.</summary>
public abstract class Collider : Behaviour
{
    /// <summary>Notices what enters it instead of stopping it.</summary>
    public bool IsTrigger;

    /// <param name="ray">Its direction has the length 1.</param>
    public abstract bool Raycast(Ray ray, float maxDistance, out RaycastHit hit);

    /// <summary>Metres from a point to the surface, negative inside.</summary>
    /// <param name="outward">Leads from the shape to the point, or out of the shape by the shortest way.</param>
    public abstract float DistanceTo(Vector3 point, out Vector3 outward);

    protected override void OnEnable() => Physics.Colliders.Add(this);

    protected override void OnDisable()
    {
        Physics.Colliders.Remove(this);
        Triggers.Leave(this);
    }

    private protected bool Meet(Ray ray, float distance, float maxDistance, Vector3 normal, out RaycastHit hit)
    {
        hit = new RaycastHit(this, ray.GetPoint(distance), normal, distance);
        return distance >= 0 && distance <= maxDistance;
    }
}
