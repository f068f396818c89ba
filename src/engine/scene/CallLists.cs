/*
 * Keeps one list per frame callback plus a queue of behaviours whose Start is still due.
 * Reflection decides once per type which lists a behaviour joins, so callbacks that nobody
 * overrides cost nothing per frame. Each behaviour stores its index for every list in Slots, which
 * lets Remove blank the entry without a search. Blanked entries stay until the end of the list's
 * next Run, so indices hold still during a pass.
 */
using System.Reflection;

namespace Engine;

/// <summary>
/// The enabled behaviours that override a per-frame callback, in the order in which they were enabled.
/// What is added during a pass waits for the next one; what is removed leaves a gap that is closed afterwards.
/// </summary>
internal sealed class CallLists
{
    private const int UpdateList = 0;
    private const int FixedList = 1;
    private const int LateList = 2;

    private static readonly Dictionary<Type, bool[]> Overridden = [];

    private readonly CallList[] lists = [new(UpdateList), new(FixedList), new(LateList)];
    /// <summary>
    /// May hold a behaviour twice, or one that has since been disabled; Start sorts both cases out.
    /// </summary>
    private readonly List<Behaviour> toStart = [];

    public void Add(Behaviour behaviour)
    {
        if (!behaviour.IsStarted)
        {
            toStart.Add(behaviour);
        }
        var wanted = WantedBy(behaviour.GetType());
        for (var i = 0; i < lists.Length; i++)
        {
            if (wanted[i])
            {
                lists[i].Add(behaviour);
            }
        }
    }

    /// <summary>
    /// Leaves toStart alone: Start skips what is not active, and Add queues it again when it is
    /// next enabled.
    /// </summary>
    public void Remove(Behaviour behaviour)
    {
        foreach (var list in lists)
        {
            list.Remove(behaviour);
        }
    }

    /// <summary>Start callbacks of everything enabled since; what they enable starts in the same pass.</summary>
    public void Start()
    {
        // Count is read anew each round, so behaviours queued by a running Start callback are
        // reached too.
        for (var i = 0; i < toStart.Count; i++)
        {
            var behaviour = toStart[i];
            if (behaviour.IsActiveAndEnabled && !behaviour.IsStarted)
            {
                // Set before the call, so a behaviour that switches itself off and on inside Start
                // is not queued a second time.
                behaviour.IsStarted = true;
                behaviour.CallStart();
            }
        }
        toStart.Clear();
    }

    public void Update() => lists[UpdateList].Run();

    public void FixedUpdate() => lists[FixedList].Run();

    public void LateUpdate() => lists[LateList].Run();

    private static bool[] WantedBy(Type type)
    {
        if (Overridden.TryGetValue(type, out var wanted))
        {
            return wanted;
        }
        wanted = [Overrides(type, "Update"), Overrides(type, "FixedUpdate"), Overrides(type, "LateUpdate")];
        Overridden[type] = wanted;
        return wanted;
    }

    /// <summary>
    /// Climbs from the type to just below Behaviour, looking only at methods each class declares
    /// itself. The base definition must lie in Behaviour, so an unrelated virtual method that
    /// merely shares the name, or hides the callback with new, does not count.
    /// </summary>
    private static bool Overrides(Type type, string callback)
    {
        const BindingFlags Flags = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly;
        for (var t = type; t != typeof(Behaviour) && t is not null; t = t.BaseType)
        {
            if (t.GetMethod(callback, Flags, Type.EmptyTypes) is { IsVirtual: true } method
                && method.GetBaseDefinition().DeclaringType == typeof(Behaviour))
            {
                return true;
            }
        }
        return false;
    }

    private sealed class CallList(int kind)
    {
        private Behaviour?[] items = new Behaviour?[64];
        private int count;
        private int gaps;
        /// <summary>
        /// Index of the callback in progress; a field rather than a local, so that Run knows after
        /// an exception where to go on.
        /// </summary>
        private int running;

        public void Add(Behaviour behaviour)
        {
            if (count == items.Length)
            {
                Array.Resize(ref items, count * 2);
            }
            behaviour.Slots[kind] = count;
            items[count++] = behaviour;
        }

        public void Remove(Behaviour behaviour)
        {
            var slot = behaviour.Slots[kind];
            if (slot < 0)
            {
                return;
            }
            items[slot] = null;
            behaviour.Slots[kind] = -1;
            gaps++;
        }

        /// <summary>An exception ends the stretch; the next one begins behind the behaviour that threw.</summary>
        public void Run()
        {
            // Fixed before the pass, so entries added meanwhile wait. A behaviour removed and
            // added again during the pass lands behind this end as well.
            var end = count;
            running = 0;
            while (running < end)
            {
                try
                {
                    RunFrom(running, end);
                }
                catch (Exception e)
                {
                    // With five entries where the one at 2 throws, running is 2 here; the loop
                    // then resumes at 3. The entry is null if the behaviour removed itself before
                    // throwing.
                    Log.Exception(e, items[running]);
                    running++;
                }
            }
            CloseGaps();
        }

        /// <summary>Stands outside the guard: the runtime optimises loops inside one far less.</summary>
        private void RunFrom(int first, int end)
        {
            switch (kind)
            {
                case UpdateList:
                    for (var i = first; i < end; i++)
                    {
                        running = i;
                        items[i]?.CallUpdate();
                    }
                    break;
                case FixedList:
                    for (var i = first; i < end; i++)
                    {
                        running = i;
                        items[i]?.CallFixedUpdate();
                    }
                    break;
                default:
                    for (var i = first; i < end; i++)
                    {
                        running = i;
                        items[i]?.CallLateUpdate();
                    }
                    break;
            }
            // Reached only when nothing threw; it ends the loop in Run.
            running = end;
        }

        /// <summary>
        /// Moves survivors forward in order and renews their slots. For A, gap, C, gap, E the slots
        /// become 0, 1 and 2, the last two places are cleared and count falls from 5 to 3.
        /// </summary>
        private void CloseGaps()
        {
            if (gaps == 0)
            {
                return;
            }
            var to = 0;
            for (var from = 0; from < count; from++)
            {
                if (items[from] is not { } item)
                {
                    continue;
                }
                item.Slots[kind] = to;
                items[to++] = item;
            }
            // Without this the tail would keep references to behaviours that have moved or gone.
            Array.Clear(items, to, count - to);
            count = to;
            gaps = 0;
        }
    }
}
