using System.Text.Json;
using System.Text.Json.Serialization;

namespace Practice;

/// <summary>Something that features keep their own state with. A feature's state is a plain class with a public constructor.</summary>
public abstract class Owner
{
    private readonly Dictionary<Type, object> inUse = [];

    /// <summary>As read from the file, for the features that have not asked yet.</summary>
    [JsonExtensionData]
    public Dictionary<string, JsonElement> Stored { get; set; } = [];

    /// <summary>The state of the feature that `T` belongs to; stored under the name of `T`.</summary>
    public T Own<T>() where T : class, new()
    {
        if (inUse.TryGetValue(typeof(T), out var known))
        {
            return (T)known;
        }

        var state = Stored.TryGetValue(typeof(T).Name, out var json) ? json.Deserialize<T>(WorldFile.Json)! : new T();
        inUse.Add(typeof(T), state);
        return state;
    }

    internal void StoreOwned()
    {
        foreach (var (type, state) in inUse)
        {
            Stored[type.Name] = JsonSerializer.SerializeToElement(state, type, WorldFile.Json);
        }
    }
}
