namespace Game;

/// <summary>A lift that takes along who stands on it.</summary>
public class Organ : BaseOrgan
{
    private readonly List<ActorParent> passengers = [];
    private readonly RidingArea area = new();

    protected override void OnEnable() => area.Find(SceneObject);

    protected override void EnterPlatform(Collider other)
    {
        if (FindActor(other) is not { } actor || passengers.Contains(actor))
        {
            return;
        }
        passengers.Add(actor);
        actor.EnterPlatformArea();
        AddStartPlatformEvent(actor.StartPlatformTrip);
        AddEndPlatformEvent(actor.FinishPlatformTrip);
    }

    protected override void LeavePlatform(Collider other)
    {
        if (FindActor(other) is { } actor && passengers.Remove(actor))
        {
            actor.ExitPlatformArea();
        }
    }

    protected override void UpdateActor(Vector3 delta, bool isEqual)
    {
        if (delta == Vector3.Zero)
        {
            return;
        }
        foreach (var passenger in passengers)
        {
            if (passenger && area.Carries(passenger.Transform, Transform))
            {
                passenger.UpdatePlatform(delta, isEqual);
            }
        }
    }

    private static ActorParent? FindActor(Collider other) => other.GetComponentInParent<ActorParent>();
}
