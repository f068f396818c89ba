/*
 * Keeps one long for each of a fixed set of kinds and calls the changed handler when Set alters
 * one. Reset writes without that call, and Get reports an unknown kind and returns 0.
 */
namespace Game;

/// <summary>One number a kind, replaced whole.</summary>
internal sealed class AttrValues(IEnumerable<AttrType> types, Action<AttrType, long, long>? changed = null)
{
    /// <summary>
    /// A kind listed twice makes ToDictionary throw.
    /// </summary>
    private readonly Dictionary<AttrType, long> values = types.ToDictionary(type => type, _ => 0L);

    public IReadOnlyList<AttrType> Types { get; } = [.. types];

    public long Get(AttrType type)
    {
        if (!values.TryGetValue(type, out var value))
        {
            AttrKinds.ReportMissing(type);
        }
        return value;
    }

    /// <summary>Passes over kinds that aren't there.</summary>
    public void Set(AttrType type, long value)
    {
        if (!values.TryGetValue(type, out var old))
        {
            return;
        }
        var now = AttrKinds.IsWide(type) ? value : (int)value;
        // Stored before the handler runs, so a handler that reads the kind gets the new number.
        values[type] = now;
        if (now != old)
        {
            changed?.Invoke(type, old, now);
        }
    }

    /// <summary>All others become 0. Nobody is told.</summary>
    public void Reset(params ReadOnlySpan<(AttrType Type, long Value)> start)
    {
        foreach (var type in Types)
        {
            values[type] = 0;
        }
        foreach (var (type, value) in start)
        {
            values[type] = value;
        }
    }
}
