#nullable enable

namespace GameData;

/// <summary>
/// The column names something that must exist; the builder looks for it. 0 and less name nothing. On the key or the value of a pair
/// it speaks of that alone.
/// </summary>
[AttributeUsage(AttributeTargets.Property, AllowMultiple = true)]
public abstract class ReferenceAttribute(string? table) : Attribute
{
    /// <summary>Null for an asset.</summary>
    public string? Table { get; } = table;

    /// <summary>2: only one of every two values, the first, like an item and its count.</summary>
    public int Each { get; init; } = 1;

    /// <summary>1: the second of them, like an effect behind its colour.</summary>
    public int Place { get; init; }

    /// <summary>Only rows in which this column <see cref="Is"/> that.</summary>
    public string? If { get; init; }

    public int Is { get; init; }
}

/// <summary>Rows of another table, by its key or by the column that its <see cref="CfgIndicesAttribute"/> names.</summary>
public sealed class RefersToAttribute<T>() : ReferenceAttribute(typeof(T).Name) where T : Record;

/// <summary>A picture, by its name, or another asset by its path.</summary>
public sealed class AssetAttribute() : ReferenceAttribute(null)
{
    /// <summary>What the game adds to the name.</summary>
    public string Before { get; init; } = "";

    /// <inheritdoc cref="Before"/>
    public string Behind { get; init; } = "";
}
