/*
 * Copies the given map at construction and shows it through the base wrapper, so later changes to
 * the source map don't appear here; values of reference types are still shared with it. Attempts
 * to change it through this type throw ReadOnlyException.
 */
namespace Game;

/// <summary>A copy of another map that never changes. The constructors without a map exist only to refuse.</summary>
public class ReadOnlyDictionary<TKey, TValue> : System.Collections.ObjectModel.ReadOnlyDictionary<TKey, TValue> where TKey : notnull
{
    public ReadOnlyDictionary(IDictionary<TKey, TValue> dictionary) : this(dictionary, null)
    {
    }

    /// <summary>
    /// A null comparer means the default one. Keys that the given comparer finds equal make the
    /// copying throw.
    /// </summary>
    public ReadOnlyDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey>? comparer)
        : base(new Dictionary<TKey, TValue>(dictionary, comparer))
    {
    }

    public ReadOnlyDictionary() : base(Refuse())
    {
    }

    public ReadOnlyDictionary(IEqualityComparer<TKey> comparer) : base(Refuse())
    {
    }

    public ReadOnlyDictionary(int capacity) : base(Refuse())
    {
    }

    public ReadOnlyDictionary(int capacity, IEqualityComparer<TKey> comparer) : base(Refuse())
    {
    }

    /// <summary>
    /// Reached only through this type: a call through IDictionary runs the base's own
    /// implementation, which throws NotSupportedException instead.
    /// </summary>
    public void Add(TKey key, TValue value) => throw new ReadOnlyException();

    public void Clear() => throw new ReadOnlyException();

    public bool Remove(TKey key) => throw new ReadOnlyException();

    /// <summary>
    /// Runs as an argument of the base constructor, so it throws before the base is built.
    /// </summary>
    private static IDictionary<TKey, TValue> Refuse() => throw new ReadOnlyException();
}

public class ReadOnlyException : Exception;
