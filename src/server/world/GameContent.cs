using System.Globalization;
using System.Reflection;
using GameData;
using Records;

namespace Practice;

/// <summary>The game's tables and places, read from the texts that the client's content is built from.</summary>
public sealed class GameContent
{
    private readonly string? folder = FindFolder();
    private readonly Dictionary<Type, object> tables = [];
    private Dictionary<string, string>? files;

    /// <summary>Every row of a table, in its order.</summary>
    public IReadOnlyList<T> All<T>() where T : class => Table<T>().Rows;

    /// <summary>The row with this key, if there is one; the first of several.</summary>
    public T? Row<T>(object key) where T : class => Rows<T>(key).FirstOrDefault();

    /// <summary>Every row with this key, for tables that repeat it.</summary>
    public IReadOnlyList<T> Rows<T>(object key) where T : class => Table<T>().Find(key);

    /// <summary>These rows in place of the table's own, for tests.</summary>
    public void Fill<T>(params T[] rows) where T : class => tables[typeof(T)] = new TableRows<T>(rows);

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

    private TableRows<T> Table<T>() where T : class
    {
        if (tables.TryGetValue(typeof(T), out var known))
        {
            return (TableRows<T>)known;
        }

        files ??= FindTables();
        string file = files.GetValueOrDefault(typeof(T).Name, "");
        var rows = TableText.Read(new TableShape(typeof(T).Name), ReadLines(file),
            (line, text) => throw new InvalidDataException($"{file}({line}): {text}"));
        var table = new TableRows<T>([.. rows.Cast<T>()]);
        tables.Add(typeof(T), table);
        return table;
    }

    /// <summary>The file of each table. Tables with the same rows share one: A+B.txt.</summary>
    private Dictionary<string, string> FindTables() => folder == null ? [] :
        Directory.EnumerateFiles(Path.Combine(folder, "tables"), "*.txt", SearchOption.AllDirectories)
            .SelectMany(file => Path.GetFileNameWithoutExtension(file).Split('+').Select(table => (table, file)))
            .ToDictionary(found => found.table, found => found.file);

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

    private sealed class TableRows<T>(T[] rows) where T : class
    {
        private readonly Type keyType = KeyColumn.PropertyType;
        private readonly Dictionary<object, T[]> byKey =
            rows.GroupBy(row => KeyColumn.GetValue(row)!).ToDictionary(group => group.Key, group => group.ToArray());

        public T[] Rows => rows;

        private static PropertyInfo KeyColumn => new TableShape(typeof(T).Name).Key;

        public T[] Find(object key) =>
            byKey.TryGetValue(key, out var found) ? found
            : key.GetType() == keyType ? []
            : throw new ArgumentException($"{typeof(T).Name} has keys of {keyType.Name}, not of {key.GetType().Name}");
    }
}
