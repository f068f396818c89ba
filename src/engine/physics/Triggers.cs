namespace Engine;

/// <summary>Who stands in which trigger. It is looked up once in every fixed step, and both sides are told.</summary>
internal static class Triggers
{
    private static readonly Dictionary<(Collider Trigger, Collider Other), int> Inside = [];
    private static readonly List<(Collider Trigger, Collider Other)> Over = [];
    private static int step;

    public static void Step()
    {
        step++;
        for (var i = 0; i < Physics.Colliders.Count; i++)
        {
            if (Physics.Colliders[i] is { IsTrigger: true } trigger)
            {
                Visit(trigger);
            }
        }
        foreach (var (pair, seen) in Inside)
        {
            if (seen != step)
            {
                Over.Add(pair);
            }
        }
        EndOver();
    }

    /// <summary>A collider that goes leaves everything at once.</summary>
    public static void Leave(Collider collider)
    {
        foreach (var pair in Inside.Keys)
        {
            if (pair.Trigger == collider || pair.Other == collider)
            {
                Over.Add(pair);
            }
        }
        EndOver();
    }

    public static void Reset() => Inside.Clear();

    private static void Visit(Collider trigger)
    {
        for (var i = 0; i < Physics.Colliders.Count; i++)
        {
            var other = Physics.Colliders[i];
            // Of two triggers the older one looks.
            if (other == trigger || (other.IsTrigger && other.InstanceId < trigger.InstanceId)
                || Physics.IsCollisionIgnored(trigger, other) || !Overlap.Test(trigger, other))
            {
                continue;
            }
            var isNew = !Inside.ContainsKey((trigger, other));
            Inside[(trigger, other)] = step;
            Tell(trigger, other, isNew ? TriggerEvent.Enter : TriggerEvent.Stay);
        }
    }

    private static void EndOver()
    {
        var ended = Over.ToArray();
        Over.Clear();
        foreach (var pair in ended)
        {
            if (Inside.Remove(pair))
            {
                Tell(pair.Trigger, pair.Other, TriggerEvent.Exit);
            }
        }
    }

    private static void Tell(Collider a, Collider b, TriggerEvent what)
    {
        TellOwner(a, b, what);
        TellOwner(b, a, what);
    }

    private static void TellOwner(Collider owner, Collider other, TriggerEvent what)
    {
        var components = owner.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            (components[i] as Behaviour)?.CallTrigger(what, other);
        }
    }
}

internal enum TriggerEvent
{
    Enter,
    Stay,
    Exit,
}
