using System.Reflection;

namespace ContentBuilder;

/// <summary>
/// A table as people write it: cells between bars, a row a line. The first line, and any later one that starts
/// with the key's name, names the columns of the rows below it. Tables with the same rows share a file: A+B.txt.
/// </summary>
public sealed class TableSource(string file) : BundleSource("data/" + Path.GetFileNameWithoutExtension(file), file)
{
    private readonly Dictionary<object, int> lines = [];

    public static string[] TablesOf(string file) => Path.GetFileNameWithoutExtension(file).Split('+');

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var table in TablesOf(file))
        {
            if (!TableShape.Exists(table))
            {
                throw new MistakeException(file, 1, $"there is no table {table}");
            }
            lines.Clear();
            var shape = new TableShape(table);
            output.AddText(AssetPaths.Tables + table, shape.Write(ReadRows(folder, shape, output)));
        }
    }

    private List<object> ReadRows(SourceFolder folder, TableShape shape, BundleOutput output)
    {
        var rows = new List<object>();
        PropertyInfo[]? columns = null;
        var number = 0;
        foreach (var line in folder.ReadLines(file))
        {
            number++;
            if (line.Trim() is { Length: 0 } || line.StartsWith('#'))
            {
                continue;
            }
            var cells = Array.ConvertAll(line.Split('|'), cell => cell.Trim());
            var at = number;
            output.Try(() =>
            {
                if (cells[0] == shape.Key.Name)
                {
                    columns = ReadHeader(shape, cells, at);
                }
                else
                {
                    rows.Add(ReadRow(shape, columns, cells, at));
                }
            });
        }
        return rows;
    }

    private PropertyInfo[] ReadHeader(TableShape shape, string[] cells, int line) => Array.ConvertAll(cells, name =>
        shape.Find(name) ?? throw new MistakeException(file, line, $"{shape.Name} has no column '{name}'; it has {string.Join(", ", shape.Columns)}"));

    private object ReadRow(TableShape shape, PropertyInfo[]? columns, string[] cells, int line)
    {
        if (columns is null)
        {
            throw new MistakeException(file, line, $"the first line names the columns and starts with {shape.Key.Name}");
        }
        if (cells.Length > columns.Length)
        {
            throw new MistakeException(file, line, $"{cells.Length} cells stand below {columns.Length} columns");
        }
        var row = shape.MakeRow();
        for (var i = 0; i < cells.Length; i++)
        {
            if (cells[i].Length == 0)
            {
                continue;
            }
            try
            {
                TableShape.Set(row, columns[i], cells[i]);
            }
            catch (FormatException e)
            {
                throw new MistakeException(file, line, $"{columns[i].Name}: {e.Message}");
            }
        }
        CheckKey(shape, row, line);
        return row;
    }

    /// <summary>Of rows with one key the game would find only the first. Tables read as lists don't require theirs.</summary>
    private void CheckKey(TableShape shape, object row, int line)
    {
        if (shape.IsKeyUnique && shape.Key.GetValue(row) is { } key && !lines.TryAdd(key, line))
        {
            throw new MistakeException(file, line, $"the key {key} stands in line {lines[key]} already");
        }
    }
}

/// <summary>The tables that nobody has written yet: the game reads them as empty ones.</summary>
public sealed class EmptyTables(IEnumerable<string> tables) : BundleSource("data/empty", tables.Select(t => $"tables/{t}.txt"))
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var file in Files)
        {
            output.AddText(AssetPaths.Tables + Path.GetFileNameWithoutExtension(file), []);
        }
    }
}
