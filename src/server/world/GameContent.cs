using System.Globalization;
using GameData;
using Records;

namespace Practice;

/// <summary>The game's tables and places, read from the texts that the client's content is built from.</summary>
public sealed class GameContent
{
    private readonly string? folder = FindFolder();
    private readonly Dictionary<Type, List<object>> tables = [];

    /// <summary>Every row of a table, in its order.</summary>
    public IEnumerable<T> All<T>() => Rows(typeof(T)).Cast<T>();

    /// <summary>The row with this key, if there is one.</summary>
    public T? Row<T>(object key) where T : class
    {
        var shape = new TableShape(typeof(T).Name);
        return (T?)Rows(typeof(T)).Find(row => key.Equals(shape.Key.GetValue(row)));
    }

    /// <summary>These rows in place of the table's own, for tests.</summary>
    public void Fill<T>(params T[] rows) where T : class => tables[typeof(T)] = [.. rows];

    /// <summary>Where people arrive on a map, in centimetres.</summary>
    public (float X, float Y) Arrival(int map)
    {
        string start = $"point {Row<Scene>(map)?.pointId} at=";
        string? point = ReadLines($"scenes/s{map}.txt").Select(line => line.Trim()).FirstOrDefault(line => line.StartsWith(start, StringComparison.Ordinal));
        if (point == null)
        {
            return default;
        }

        float[] metres = Array.ConvertAll(point[start.Length..].Split(' ')[0].Split(','), number => float.Parse(number, CultureInfo.InvariantCulture));
        return (metres[0] * 100, metres[1] * 100);
    }

    private List<object> Rows(Type row)
    {
        if (tables.TryGetValue(row, out var known))
        {
            return known;
        }

        string file = folder == null ? "" : Directory.EnumerateFiles(Path.Combine(folder, "tables"))
            .FirstOrDefault(file => Path.GetFileNameWithoutExtension(file).Split('+').Contains(row.Name)) ?? "";
        return tables[row] = TableText.Read(new TableShape(row.Name), ReadLines(file),
            (line, text) => throw new InvalidDataException($"{file}({line}): {text}"));
    }

    private string[] ReadLines(string file) =>
        folder != null && File.Exists(Path.Combine(folder, file)) ? File.ReadAllLines(Path.Combine(folder, file)) : [];

    /// <summary>The folder content/ above the program; a server on its own has none, and empty tables.</summary>
    private static string? FindFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            string content = Path.Combine(at.FullName, "content");
            if (File.Exists(Path.Combine(content, "tables", "Scene.txt")))
            {
                return content;
            }
        }
        return null;
    }
}
