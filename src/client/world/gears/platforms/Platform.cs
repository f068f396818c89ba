namespace Game.Gears;

/// <summary>A floor that something else moves. It takes along what stands on it.</summary>
public class Platform : Behaviour
{
    private readonly List<PlatformRider> passengers = [];
    private readonly RidingArea area = new();

    /// <summary>At the end of the last frame.</summary>
    private Vector3 lastPosition;

    public bool ContainsPoint(Vector3 point) => area.ContainsPoint(point);

    public bool IntersectingTrigger(Collider collider) => area.IntersectingTrigger(collider);

    public void BoardPlatform(PlatformRider rider) => passengers.Add(rider);

    public void LeavePlatform(PlatformRider rider) => passengers.Remove(rider);

    protected override void OnEnable()
    {
        lastPosition = Transform.Position;
        area.Find(SceneObject);
    }

    protected override void OnTriggerStay(Collider other)
    {
        if (other.GetComponentInParent<PlatformRider>() is { } rider && !passengers.Contains(rider) && rider.BoardPlatform(this))
        {
            BoardPlatform(rider);
        }
    }

    protected override void LateUpdate()
    {
        var delta = Transform.Position - lastPosition;
        lastPosition = Transform.Position;
        for (var i = delta == Vector3.Zero ? -1 : passengers.Count - 1; i >= 0; i--)
        {
            var rider = passengers[i];
            if (!rider)
            {
                passengers.RemoveAt(i);
            }
            else if (area.Carries(rider.Transform, Transform))
            {
                rider.UpdatePlatform(delta);
            }
            else if (rider.LeavePlatform(this))
            {
                passengers.RemoveAt(i);
            }
        }
    }
}
