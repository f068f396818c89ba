namespace Game;

/// <summary>Values that are filed under a key or held without one; a value may stand in both parts.</summary>
public class IndexList<TKey, TValue> where TKey : notnull
{
    private readonly Dictionary<TKey, TValue> m_dict = new();
    private readonly List<TValue> m_list = new();

    public TValue this[TKey key]
    {
        get => m_dict[key];
        set => m_dict[key] = value;
    }

    /// <summary>Of the keyed part only.</summary>
    public int Count => m_dict.Count;

    /// <summary>Adds the key or replaces its value.</summary>
    public void Add(TKey key, TValue value) => m_dict[key] = value;

    public void AddValue(TValue value) => m_list.Add(value);

    /// <summary>Takes the value from all its keys, and once from the unkeyed part.</summary>
    public bool Remove(TValue value)
    {
        foreach (var (key, keyed) in m_dict)
        {
            if (AreEqual(keyed, value))
            {
                m_dict.Remove(key);
            }
        }
        m_list.Remove(value);
        return true;
    }

    public void Clear()
    {
        m_dict.Clear();
        m_list.Clear();
    }

    public bool ContainsKey(TKey key) => m_dict.ContainsKey(key);

    public bool ContainsValue(TValue value) => m_list.Contains(value) || m_dict.ContainsValue(value);

    public Dictionary<TKey, TValue> GetPairPart() => new(m_dict);

    /// <summary>The unkeyed values that no key holds as well.</summary>
    public List<TValue> GetSinglePart() => m_list.FindAll(value => !m_dict.ContainsValue(value));

    /// <summary>Every value once, the keyed ones first.</summary>
    public List<TValue> GetAllValue() => m_dict.Values.Union(m_list).ToList();

    private static bool AreEqual(TValue a, TValue b) => EqualityComparer<TValue>.Default.Equals(a, b);
}
