using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Reads columns that are known by name only, like those named after animations or seconds.</summary>
public static class Columns<TRow, TValue>
{
    private static readonly Dictionary<string, Func<TRow, TValue>> ByName = typeof(TRow).GetProperties()
        .Where(property => property.PropertyType == typeof(TValue))
        .ToDictionary(property => property.Name, property => property.GetMethod!.CreateDelegate<Func<TRow, TValue>>());

    /// <summary>False where the table has no such column, or one of another type.</summary>
    public static bool TryGet(TRow row, string column, [MaybeNullWhen(false)] out TValue value)
    {
        var isThere = ByName.TryGetValue(column, out var read);
        value = isThere ? read!(row) : default;
        return isThere;
    }
}
