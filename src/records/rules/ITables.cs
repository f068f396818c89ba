#nullable enable

namespace Rules;

/// <summary>The game's tables, wherever they are read from.</summary>
public interface ITables
{
    /// <summary>The row with this key; none if there is none.</summary>
    T? Row<T>(int key) where T : class;

    /// <summary>The same in tables that have names for keys.</summary>
    T? Row<T>(string key) where T : class;

    /// <summary>Every row, in the table's order.</summary>
    IReadOnlyList<T> All<T>() where T : class;
}
