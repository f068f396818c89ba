/*
 * Compares the pairs that overlap now with those remembered in Inside and turns the difference
 * into Enter, Stay and Exit calls on both objects. Step gathers the overlaps, tells about them and
 * then ends the pairs it didn't see; Leave ends the pairs of a disabled collider between steps.
 * Handlers may switch colliders off meanwhile, so pairs are gathered in lists before anyone is
 * told.
 */
namespace Engine;

/// <summary>Who stands in which trigger. It is looked up once in every fixed step, and both sides are told.</summary>
internal static class Triggers
{
    /// <summary>
    /// The value is the step that last saw the pair. Met in steps 7 and 8, it gets Enter and then
    /// Stay; in step 9 the value is still 8, so Exit follows.
    /// </summary>
    private static readonly Dictionary<(Collider Trigger, Collider Other), int> Inside = [];
    private static readonly List<(Collider Trigger, Collider Other)> Over = [];
    private static readonly List<(Collider Trigger, Collider Other)> Meetings = [];
    private static readonly List<Collider> Near = [];
    private static int step;

    public static void Step()
    {
        step++;
        FindMeetings();
        foreach (var (trigger, other) in Meetings)
        {
            // Whoever was told before may have switched it off.
            if (trigger.Slot >= 0 && other.Slot >= 0)
            {
                // Must be asked before the next line adds the pair.
                var isNew = !Inside.ContainsKey((trigger, other));
                Inside[(trigger, other)] = step;
                Tell(trigger, other, isNew ? TriggerEvent.Enter : TriggerEvent.Stay);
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

    /// <summary>
    /// Forgets the pairs without telling anyone: no Exit follows.
    /// </summary>
    public static void Reset() => Inside.Clear();

    private static void FindMeetings()
    {
        Meetings.Clear();
        for (var i = 0; i < Colliders.Count; i++)
        {
            var trigger = Colliders.At(i);
            if (!trigger.IsTrigger)
            {
                continue;
            }
            // Finds those whose boxes overlap, without the trigger itself; Overlap.Test then
            // decides by shape and is false for ground.
            Colliders.FindAround(i, Near);
            foreach (var other in Near)
            {
                // Of two triggers the older one looks.
                if ((!other.IsTrigger || other.InstanceId > trigger.InstanceId)
                    && !Physics.IsCollisionIgnored(trigger, other) && Overlap.Test(trigger, other))
                {
                    // Two triggers with the ids 5 and 9 are added once, when 5 looks.
                    Meetings.Add((trigger, other));
                }
            }
        }
    }

    /// <summary>
    /// A pair leaves Over before its handlers run, since they can lead back here through Leave.
    /// Removing it from Inside succeeds only once, so a pair listed twice still gets one Exit.
    /// </summary>
    private static void EndOver()
    {
        while (Over.Count > 0)
        {
            var pair = Over[^1];
            Over.RemoveAt(Over.Count - 1);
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
        // Goes by index, since a handler that changes the components could break an enumerator.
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
