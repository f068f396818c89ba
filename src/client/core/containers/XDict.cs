using System.Diagnostics.CodeAnalysis;
using System.Text.Json;

namespace Game;

/// <summary>
/// A small map in insertion order, made to be walked by position: two parallel lists, searched from the front.
/// Read the lists as you like, change them only through the operations.
/// </summary>
[Serializable]
public class XDict<TKey, TValue>
{
    private static readonly JsonSerializerOptions Pretty = new() { WriteIndented = true, IncludeFields = true };

    public List<TKey> Keys = new();
    public List<TValue> Values = new();

    public int Count => Keys.Count;

    public TValue this[TKey key]
    {
        get
        {
            var index = Keys.IndexOf(key);
            return index >= 0 ? Values[index] : throw new KeyNotFoundException();
        }
        set => AddOrReplace(key, value);
    }

    /// <summary>The default value outside the list, as <see cref="ElementValueAt"/> does.</summary>
    public TKey? ElementKeyAt(int index) => (uint)index < (uint)Keys.Count ? Keys[index] : default;

    public TValue? ElementValueAt(int index) => (uint)index < (uint)Values.Count ? Values[index] : default;

    public void AddOrReplace(TKey key, TValue value)
    {
        var index = Keys.IndexOf(key);
        if (index >= 0)
        {
            Values[index] = value;
            return;
        }
        Keys.Add(key);
        Values.Add(value);
    }

    /// <summary>Refuses a key that is there already: an error in the log, and the old value stays.</summary>
    public void Add(TKey key, TValue value)
    {
        if (ContainsKey(key))
        {
            Log.Error($"already exist key[{key}] in dictionary");
            return;
        }
        Keys.Add(key);
        Values.Add(value);
    }

    public void Remove(TKey key)
    {
        var index = Keys.IndexOf(key);
        if (index < 0)
        {
            return;
        }
        Keys.RemoveAt(index);
        Values.RemoveAt(index);
    }

    public void Clear()
    {
        Keys.Clear();
        Values.Clear();
    }

    public bool ContainsKey(TKey key) => Keys.Contains(key);

    public bool ContainsValue(TValue value) => Values.Contains(value);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        var index = Keys.IndexOf(key);
        value = ElementValueAt(index)!;
        return index >= 0;
    }

    public virtual string ToJson() => JsonSerializer.Serialize(new { Keys, Values }, Pretty);
}
