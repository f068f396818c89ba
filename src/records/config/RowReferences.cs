#nullable enable

using System.Collections;
using System.Globalization;
using System.Reflection;
using GameData;

namespace Records;

/// <summary>Something that a row names and that must exist: a row of a table, or an asset where there is no table.</summary>
public readonly record struct RowReference(string? Table, string Name, string Column);

/// <summary>Finds what the rows of a table name, by the columns' <see cref="ReferenceAttribute"/>.</summary>
public sealed class RowReferences
{
    private static readonly char[] Separators = [',', ';', ':', '|'];

    private readonly List<(PropertyInfo Column, PropertyInfo? Part, PropertyInfo? If, ReferenceAttribute Mark)> marks = [];

    public RowReferences(TableShape shape)
    {
        foreach (var column in shape.Columns.Select(name => shape.Find(name)!))
        {
            Add(column, null, shape);
            if (column.PropertyType.GetGenericArguments() is [{ IsNested: true } pair])
            {
                Add(column, pair.GetProperty("key"), shape);
                Add(column, pair.GetProperty("value"), shape);
            }
        }
    }

    public IEnumerable<RowReference> In(object row)
    {
        foreach (var (column, part, condition, mark) in marks)
        {
            if (condition != null && Convert.ToInt32(condition.GetValue(row), CultureInfo.InvariantCulture) != mark.Is)
            {
                continue;
            }
            foreach (var name in NamesIn(column.GetValue(row), part).Where((_, place) => place % mark.Each == mark.Place).Where(name => !IsNone(name)))
            {
                yield return new RowReference(mark.Table, mark is AssetAttribute asset ? asset.Before + name + asset.Behind : name, column.Name);
            }
        }
    }

    private void Add(PropertyInfo column, PropertyInfo? part, TableShape shape)
    {
        foreach (var mark in (part ?? column).GetCustomAttributes<ReferenceAttribute>())
        {
            marks.Add((column, part, mark.If == null ? null : shape.Find(mark.If) ?? throw new MissingMemberException(shape.Name, mark.If), mark));
        }
    }

    private static IEnumerable<string> NamesIn(object? value, PropertyInfo? part) => value switch
    {
        null => [],
        string text => text.Split(Separators, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries),
        IList list => list.Cast<object>().SelectMany(item => NamesIn(part == null ? item : part.GetValue(item), null)),
        _ => [Convert.ToString(value, CultureInfo.InvariantCulture)!],
    };

    private static bool IsNone(string name) => name is "" or "0" || name[0] == '-';
}
