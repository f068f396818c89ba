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

    /// <summary>What can't be written stays as it was written last.</summary>
    internal void StoreOwned(Journal log)
    {
        foreach (var (type, state) in inUse)
        {
            try
            {
                Stored[type.Name] = JsonSerializer.SerializeToElement(state, type, WorldFile.Json);
            }
            catch (Exception e) when (e is JsonException or NotSupportedException or InvalidOperationException or ArgumentException)
            {
                log.Failure($"{type.Name} of {this} can't be stored: {e.Message}");
            }
        }
    }
}
