using System.Reflection;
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

        var state = Stored.TryGetValue(NameOf(typeof(T)), out var json) ? json.Deserialize<T>(WorldFile.Json)! : new T();
        inUse.Add(typeof(T), state);
        return state;
    }

    public static string NameOf(Type state) => state.GetCustomAttribute<StoredAsAttribute>()?.Name ?? state.Name;

    /// <summary>What can't be written stays as it was written last.</summary>
    internal void StoreOwned(Journal log)
    {
        foreach (var (type, state) in inUse)
        {
            try
            {
                Stored[NameOf(type)] = JsonSerializer.SerializeToElement(state, type, WorldFile.Json);
            }
            catch (Exception e) when (e is JsonException or NotSupportedException or InvalidOperationException or ArgumentException)
            {
                log.Failure($"{type.Name} of {this} can't be stored: {e.Message}");
            }
        }
    }
}

/// <summary>The name that a class had when files began to have it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StoredAsAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>Whatever is handed in here becomes a name in saved worlds.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class StoredNameAttribute : Attribute;
