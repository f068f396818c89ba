#nullable enable

using System.Reflection;

namespace Records;

/// <summary>A row with columns that don't go together.</summary>
public interface ICheckedRow
{
    string? FindMistake();
}

/// <summary>
/// A table as people write it: cells between bars, a row a line. The first line, and any later one that starts
/// with the key's name, names the columns of the rows below it.
/// </summary>
public sealed class TableText
{
    private readonly TableShape shape;
    private readonly List<(object Row, TableLine Line)> rows = [];
    private readonly Dictionary<object, TableLine> places = [];
    private PropertyInfo[]? columns;
    private bool isHeadingWrong;
    private string file = "";

    private TableText(TableShape shape) => this.shape = shape;

    /// <param name="lines">of this table, from one file or several</param>
    /// <param name="mistake">is told the line and what is wrong there; the others are still read</param>
    public static List<object> Read(TableShape shape, IEnumerable<TableLine> lines, Action<TableLine, string> mistake) =>
        [.. ReadWithLines(shape, lines, mistake).Select(found => found.Row)];

    /// <inheritdoc cref="Read"/>
    public static List<(object Row, TableLine Line)> ReadWithLines(TableShape shape, IEnumerable<TableLine> lines, Action<TableLine, string> mistake)
    {
        var table = new TableText(shape);
        foreach (var line in lines)
        {
            try
            {
                table.ReadLine(Array.ConvertAll(line.Text.Split('|'), cell => cell.Trim()), line);
            }
            catch (FormatException e)
            {
                mistake(line, e.Message);
            }
        }
        return table.rows;
    }

    private void ReadLine(string[] cells, TableLine line)
    {
        if (line.File != file)
        {
            (file, columns, isHeadingWrong) = (line.File, null, false);
        }
        if (cells[0] == shape.Key.Name)
        {
            isHeadingWrong = true;
            columns = Array.ConvertAll(cells, name => shape.Find(name)
                ?? throw new FormatException($"there is no column '{name}'; there are {string.Join(", ", shape.Columns)}"));
            isHeadingWrong = false;
            return;
        }
        if (isHeadingWrong)
        {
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
        if ((row as ICheckedRow)?.FindMistake() is { } wrong)
        {
            throw new FormatException(wrong);
        }
        rows.Add((row, line));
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
    private void CheckKey(object row, TableLine line)
    {
        if (shape.IsKeyUnique && shape.Key.GetValue(row) is { } key && !places.TryAdd(key, line))
        {
            throw new FormatException($"the key {key} stands in {places[key].File}:{places[key].Number} already");
        }
    }
}
