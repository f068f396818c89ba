namespace Game;

/// <summary>Forgets its oldest entry when full.</summary>
public class LimitedQueue<T>(int limit) : Queue<T>(limit)
{
    /// <summary>At least 1. Lowering it below the count doesn't shrink the queue.</summary>
    public int Limit { get; set; } = limit;

    public new void Enqueue(T item)
    {
        if (Count >= Limit)
        {
            Dequeue();
        }
        base.Enqueue(item);
    }
}
