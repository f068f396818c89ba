using GameData;

namespace Game;

/// <summary>A lift that takes along who stands on it, and the player's pets.</summary>
public class Organ : BaseOrgan
{
    /// <summary>Metres. Who walks while they rise sinks into them.</summary>
    private const float Planks = 0.1f;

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
                TakePets(delta);
            }
        }
    }

    /// <summary>Those who have stayed behind come on board.</summary>
    private void TakePets(Vector3 delta)
    {
        foreach (var pet in EntityWorld.Instance.EntCurPet.Values)
        {
            if (pet.Actor is not { } actor)
            {
                continue;
            }
            if (area.Carries(actor.Transform, Transform))
            {
                var place = actor.Transform.Position + delta;
                actor.UpdatePlatform(place with { Y = MathF.Max(place.Y, Transform.Position.Y + Planks) }, true);
            }
            else
            {
                actor.UpdatePlatform(new XPoint(Transform).ApplyOffset(DataReader<Pet>.Get(pet.TypeID)?.summonOffset).position, true);
            }
        }
    }

    private static ActorParent? FindActor(Collider other) => other.GetComponentInParent<ActorParent>();
}
