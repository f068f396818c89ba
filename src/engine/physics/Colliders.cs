/*
 * Keeps each enabled collider in a slot of three parallel arrays, so that a box query is one
 * linear pass over the bounds. Colliders join and leave through Add and Remove, and a change of
 * shape is reported to Moved, which only queues it. Both kinds of query call Settle first, which
 * places the queued colliders and refreshes their boxes, so many changes between two queries cost
 * one placement. Removal renumbers another collider, so a slot mustn't be held on to across it.
 */
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// All colliders of the running scenes with the boxes around them, side by side in memory: a question looks through the
/// boxes and then only at the shapes that can matter.
/// </summary>
internal static class Colliders
{
    private static readonly List<Collider> Moving = [];
    private static Collider[] shapes = new Collider[64];
    private static Vector128<float>[] lows = new Vector128<float>[64];
    private static Vector128<float>[] highs = new Vector128<float>[64];

    public static int Count { get; private set; }

    public static Collider At(int slot) => shapes[slot];

    /// <summary>
    /// Doubles the arrays when they are full, 64 to 128 at first, and makes the collider the head
    /// of its transform's chain. Its box isn't valid until the next Settle.
    /// </summary>
    public static void Add(Collider collider)
    {
        if (Count == shapes.Length)
        {
            Array.Resize(ref shapes, Count * 2);
            Array.Resize(ref lows, Count * 2);
            Array.Resize(ref highs, Count * 2);
        }
        collider.Slot = Count;
        shapes[Count++] = collider;
        (collider.Beside, collider.Transform.Body) = (collider.Transform.Body, collider);
        collider.HasMoved = false;
        Moved(collider);
    }

    /// <summary>
    /// The last collider fills the gap, so slots stay dense from 0 to Count - 1: with five
    /// colliders, removing slot 1 moves slot 4 there. If the one that moves is waiting in Moving,
    /// Settle writes its box to the new slot.
    /// </summary>
    public static void Remove(Collider collider)
    {
        Unlink(collider);
        var (slot, last) = (collider.Slot, --Count);
        (shapes[slot], lows[slot], highs[slot]) = (shapes[last], lows[last], highs[last]);
        shapes[slot].Slot = slot;
        shapes[last] = null!;
        // Has to come last: if the collider held the last slot itself, the renumbering above has
        // just written to it.
        collider.Slot = -1;
    }

    /// <summary>It is placed anew before the next question.</summary>
    public static void Moved(Collider collider)
    {
        if (!collider.HasMoved && collider.Slot >= 0)
        {
            collider.HasMoved = true;
            Moving.Add(collider);
        }
    }

    public static void Settle()
    {
        foreach (var collider in Moving)
        {
            collider.HasMoved = false;
            // One that was removed while it waited has no slot to write to.
            if (collider.Slot >= 0)
            {
                var bounds = collider.Place();
                lows[collider.Slot] = bounds.Min.AsVector128();
                highs[collider.Slot] = bounds.Max.AsVector128();
            }
        }
        Moving.Clear();
    }

    /// <summary>Fills in, in no order, what may reach into a box.</summary>
    public static void Find(Bounds area, List<Collider> found)
    {
        Settle();
        Find(area.Min.AsVector128(), area.Max.AsVector128(), -1, found);
    }

    /// <summary>The same around a collider, without it.</summary>
    public static void FindAround(int slot, List<Collider> found)
    {
        Settle();
        Find(lows[slot], highs[slot], slot, found);
    }

    private static void Find(Vector128<float> low, Vector128<float> high, int except, List<Collider> found)
    {
        found.Clear();
        for (var i = 0; i < Count; i++)
        {
            // Boxes that only touch count too: 0 to 1 meets 1 to 2. The fourth lane is zero on
            // both sides and passes.
            if (Vector128.LessThanOrEqualAll(lows[i], high) && Vector128.GreaterThanOrEqualAll(highs[i], low) && i != except)
            {
                found.Add(shapes[i]);
            }
        }
    }

    /// <summary>
    /// The chain is singly linked from Body on, so the head is replaced there and a later one
    /// through its predecessor.
    /// </summary>
    private static void Unlink(Collider collider)
    {
        var transform = collider.Transform;
        if (transform.Body == collider)
        {
            transform.Body = collider.Beside;
        }
        for (var other = transform.Body; other is not null; other = other.Beside)
        {
            if (other.Beside == collider)
            {
                other.Beside = collider.Beside;
            }
        }
        collider.Beside = null;
    }
}
