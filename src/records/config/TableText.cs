#nullable enable

using System.Reflection;

namespace Records;

/// <summary>
/// A table as people write it: cells between bars, a row a line. The first line, and any later one that starts
/// with the key's name, names the columns of the rows below it.
/// </summary>
public sealed class TableText
{
    private readonly TableShape shape;
    private readonly List<object> rows = [];
    private readonly Dictionary<object, int> lines = [];
    private PropertyInfo[]? columns;

    private TableText(TableShape shape) => this.shape = shape;

    /// <param name="mistake">is told the line, counted from 1, and what is wrong there; the other lines are still read</param>
    public static List<object> Read(TableShape shape, IEnumerable<string> text, Action<int, string> mistake)
    {
        var table = new TableText(shape);
        var number = 0;
        foreach (var line in text)
        {
            number++;
            if (line.Trim() is { Length: 0 } || line.StartsWith('#'))
            {
                continue;
            }
            try
            {
                table.ReadLine(Array.ConvertAll(line.Split('|'), cell => cell.Trim()), number);
            }
            catch (FormatException e)
            {
                mistake(number, e.Message);
            }
        }
        return table.rows;
    }

    private void ReadLine(string[] cells, int line)
    {
        if (cells[0] == shape.Key.Name)
        {
            columns = Array.ConvertAll(cells, name => shape.Find(name)
                ?? throw new FormatException($"{shape.Name} has no column '{name}'; it has {string.Join(", ", shape.Columns)}"));
            return;
        }
        if (columns is null)
        {
            throw new FormatException($"the first line names the columns and starts with {shape.Key.Name}");
        }
        if (cells.Length > columns.Length)
        {
            throw new FormatException($"{cells.Length} cells stand below {columns.Length} columns");
        }
        var row = shape.MakeRow();
        for (var i = 0; i < cells.Length; i++)
        {
            if (cells[i].Length > 0)
            {
                SetCell(row, columns[i], cells[i]);
            }
        }
        CheckKey(row, line);
        rows.Add(row);
    }

    private static void SetCell(object row, PropertyInfo column, string text)
    {
        try
        {
            TableShape.Set(row, column, text);
        }
        catch (FormatException e)
        {
            throw new FormatException($"{column.Name}: {e.Message}");
        }
    }

    /// <summary>Of rows with one key the game would find only the first. Tables read as lists don't require theirs.</summary>
    private void CheckKey(object row, int line)
    {
        if (shape.IsKeyUnique && shape.Key.GetValue(row) is { } key && !lines.TryAdd(key, line))
        {
            throw new FormatException($"the key {key} stands in line {lines[key]} already");
        }
    }
}
