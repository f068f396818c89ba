namespace Game;

/// <summary>The triggers of a floor that moves: who is in them rides along.</summary>
internal sealed class RidingArea
{
    private static readonly List<Collider> Body = [];

    private readonly List<Collider> triggers = [];

    public void Find(SceneObject floor)
    {
        floor.GetComponentsInChildren(true, triggers);
        triggers.RemoveAll(static collider => !collider.IsTrigger);
    }

    public bool ContainsPoint(Vector3 point)
    {
        foreach (var trigger in triggers)
        {
            if (trigger.DistanceTo(point, out _) <= 0)
            {
                return true;
            }
        }
        return false;
    }

    public bool IntersectingTrigger(Collider collider)
    {
        foreach (var trigger in triggers)
        {
            if (trigger.Bounds.Intersects(collider.Bounds))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>It stands within, or above with a part of its body within.</summary>
    public bool Carries(Transform rider, Transform floor)
    {
        if (ContainsPoint(rider.Position))
        {
            return true;
        }
        if (Vector3.Dot(rider.Position - floor.Position, floor.Up) <= 0)
        {
            return false;
        }
        rider.SceneObject.GetComponentsInChildren(false, Body);
        return Body.Exists(IntersectingTrigger);
    }
}
