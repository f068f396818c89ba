/*
 * Keeps elements in a list laid out as a binary tree from index 1: the children of i stand at 2i
 * and 2i + 1, and index 0 stays a placeholder. Enqueue lifts a new last node into place. Dequeue
 * and Remove both go through TakeAt, which fills the gap with the last node and reorders from
 * there. Nodes move only through Place, so the key index follows the heap. The event is raised
 * last, when the heap is in order again.
 */
namespace Game;

/// <summary>
/// A binary min-heap that also finds and removes elements by key. Among equal priorities the order is the heap's,
/// not that of arrival. Operations that find nothing return the default value.
/// </summary>
public class KeyedPriorityQueue<K, V, P> where K : notnull
{
    private readonly List<HeapNode> heap = new();
    private readonly HeapNode placeHolder = default;
    private readonly Comparer<P> priorityComparer = Comparer<P>.Default;
    private int size;

    // Where each key's node is, so that removal needs no scan. It can hold one place a key:
    // once a key has been queued twice, keys are searched for in heap order until the queue has run empty.
    private readonly Dictionary<K, int> positions = new();
    private bool hasRepeatedKeys;

    /// <summary>
    /// Clear doesn't raise it, nor does a Dequeue that empties the queue.
    /// </summary>
    public event EventHandler<KeyedPriorityQueueHeadChangedEventArgs<V>> FirstElementChanged;

    public KeyedPriorityQueue()
    {
        heap.Add(placeHolder);
    }

    public int Count => size;

    /// <summary>
    /// A copy in heap order: the head comes first, but the rest isn't sorted by priority.
    /// </summary>
    public IReadOnlyList<K> Keys => heap.GetRange(1, size).ConvertAll(node => node.Key);

    public IReadOnlyList<V> Values => heap.GetRange(1, size).ConvertAll(node => node.Value);

    public void Enqueue(K key, V value, P priority)
    {
        var oldHead = Peek();
        size++;
        // Removals leave their slots in the list, so it grows only when none is free: with three
        // elements in a list of 4 entries, the fourth element adds a fifth entry.
        if (size == heap.Count)
        {
            heap.Add(placeHolder);
        }
        // The index stored here is provisional, as SiftUp writes the final one. The flag has to be
        // set before that, or Place would move the first node's entry to the second.
        if (!positions.TryAdd(key, size))
        {
            hasRepeatedKeys = true;
        }

        SiftUp(size, new HeapNode(key, value, priority));
        RaiseIfHeadChanged(oldHead);
    }

    public V? Dequeue()
    {
        if (size == 0)
        {
            return default;
        }

        var head = DequeueImpl();
        if (size > 0)
        {
            RaiseHeadChangedEvent(default, heap[1].Value);
        }
        return head;
    }

    public V? Peek() => size == 0 ? default : heap[1].Value;

    public V? Get(K key)
    {
        var index = IndexOf(key);
        return index == 0 ? default : heap[index].Value;
    }

    public V? Remove(K key)
    {
        var index = IndexOf(key);
        if (index == 0)
        {
            return default;
        }

        var oldHead = Peek();
        var removed = TakeAt(index);
        RaiseIfHeadChanged(oldHead);
        return removed;
    }

    /// <summary>A value that matches and is due at the given priority or before it.</summary>
    public V? FindByPriority(P priority, Predicate<V> match) => Search(priority, 1, match, out var found) ? found : default;

    public void Clear()
    {
        heap.Clear();
        heap.Add(placeHolder);
        size = 0;
        ForgetKeys();
    }

    /// <summary>Equal priorities count as higher, so a new element passes parents of its own priority.</summary>
    protected virtual bool IsHigher(P p1, P p2) => priorityComparer.Compare(p1, p2) <= 0;

    private V DequeueImpl() => TakeAt(1);

    private V TakeAt(int index)
    {
        var taken = heap[index];
        Swap(index, size);
        // The slot stays in the list, so it is overwritten to let go of the taken key and value.
        heap[size] = placeHolder;
        size--;
        // Has to follow Swap, which writes this key's position once more. Done earlier, the key
        // would stay behind and its next Enqueue would count as a repeat.
        positions.Remove(taken.Key);
        if (size == 0)
        {
            ForgetKeys();
        }
        // The taken node was the last one itself, so nothing has moved into its place.
        if (index > size)
        {
            return taken.Value;
        }

        // The last node may come from another branch and be due before its new parent. With
        // priorities 1, 10, 2, 11, 12, 3, 4, taking the 11 at index 4 puts the 4 below the 10, and
        // it must rise to index 2.
        if (index > 1 && IsHigher(heap[index].Priority, heap[index / 2].Priority))
        {
            SiftUp(index, heap[index]);
        }
        else
        {
            Heapify(index);
        }
        return taken.Value;
    }

    private void SiftUp(int i, HeapNode node)
    {
        while (i > 1 && IsHigher(node.Priority, heap[i / 2].Priority))
        {
            Place(heap[i / 2], i);
            i /= 2;
        }
        Place(node, i);
    }

    private void Heapify(int i)
    {
        while (true)
        {
            var best = i;
            // A child of equal priority is swapped up too. The loop still ends, because i at least
            // doubles each round.
            if (2 * i <= size && IsHigher(heap[2 * i].Priority, heap[i].Priority))
            {
                best = 2 * i;
            }
            if (2 * i + 1 <= size && IsHigher(heap[2 * i + 1].Priority, heap[best].Priority))
            {
                best = 2 * i + 1;
            }
            if (best == i)
            {
                return;
            }

            Swap(i, best);
            i = best;
        }
    }

    private void Swap(int i, int j)
    {
        var node = heap[i];
        Place(heap[j], i);
        Place(node, j);
    }

    private void Place(HeapNode node, int i)
    {
        heap[i] = node;
        if (!hasRepeatedKeys)
        {
            positions[node.Key] = i;
        }
    }

    private int IndexOf(K key)
    {
        if (!hasRepeatedKeys)
        {
            // A missing key gives 0, the placeholder's index, which callers read as not found.
            return positions.GetValueOrDefault(key);
        }

        for (var i = 1; i <= size; i++)
        {
            if (EqualityComparer<K>.Default.Equals(heap[i].Key, key))
            {
                return i;
            }
        }
        return 0;
    }

    private void ForgetKeys()
    {
        positions.Clear();
        hasRepeatedKeys = false;
    }

    private bool Search(P priority, int i, Predicate<V> match, out V? found)
    {
        found = default;
        // No child is due before its parent, so once a node is too late its whole branch can be
        // skipped.
        if (i > size || !IsHigher(heap[i].Priority, priority))
        {
            return false;
        }

        // Null values are passed over without asking match. The walk goes down the left branch
        // first, so the value found needn't be the earliest one due.
        if (heap[i].Value is { } value && match(value))
        {
            found = value;
            return true;
        }
        return Search(priority, 2 * i, match, out found) || Search(priority, 2 * i + 1, match, out found);
    }

    private void RaiseIfHeadChanged(V? oldHead)
    {
        var newHead = Peek();
        // Compares values, not nodes: a new head with an equal value raises nothing.
        if (!EqualityComparer<V>.Default.Equals(oldHead, newHead))
        {
            RaiseHeadChangedEvent(oldHead, newHead);
        }
    }

    private void RaiseHeadChangedEvent(V? oldHead, V? newHead) =>
        FirstElementChanged?.Invoke(this, new KeyedPriorityQueueHeadChangedEventArgs<V>(oldHead, newHead));

    private readonly record struct HeapNode(K Key, V Value, P Priority);
}

public class KeyedPriorityQueueHeadChangedEventArgs<T>(T? oldFirstElement, T? newFirstElement) : EventArgs
{
    public T? OldFirstElement { get; } = oldFirstElement;
    public T? NewFirstElement { get; } = newFirstElement;
}
