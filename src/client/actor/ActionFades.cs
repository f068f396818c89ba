using GameData;

namespace Game;

/// <summary>How long animations blend into each other.</summary>
public static class ActionFades
{
    /// <summary>The columns of the table, by the actions that they lead to.</summary>
    private static readonly Dictionary<string, Func<ActionFuse, float>> Columns = typeof(ActionFuse).GetProperties()
        .Where(column => column.PropertyType == typeof(float))
        .ToDictionary(column => column.Name, column => column.GetMethod!.CreateDelegate<Func<ActionFuse, float>>());

    /// <summary>As a part of the first animation's length; 0 for none.</summary>
    public static float Get(string from, string to) =>
        Columns.TryGetValue(to, out var column) && GameTables.Instance.Row<ActionFuse>(from) is { } row ? column(row) : 0;
}
