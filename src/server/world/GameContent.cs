using System.Globalization;
using Records;

namespace Practice;

/// <summary>The game's tables and places, read from the texts that the client's content is built from.</summary>
public sealed class GameContent : ITables
{
    private static readonly string? Folder = FindFolder();

    /// <summary>The lines of each table. Working them out takes a quarter of a second, so all servers of a process share them.</summary>
    private static readonly Lazy<Dictionary<string, List<TableLine>>> Texts = new(ReadTexts);

    private readonly Dictionary<Type, object> tables = [];
    private readonly Dictionary<(int Map, int Group), (float X, float Y)[]> points = [];
    private readonly Dictionary<(int Map, int Point), (float X, float Y)> places = [];

    private Dictionary<int, string> words => field ??= (
        from line in FilesIn("texts").SelectMany(File.ReadLines)
        let parts = line.Split(' ', 2)
        where parts.Length == 2 && int.TryParse(parts[0], out _)
        select (Id: int.Parse(parts[0], CultureInfo.InvariantCulture), Text: parts[1])).DistinctBy(text => text.Id).ToDictionary();

    /// <summary>Found beside the program or above it.</summary>
    public bool IsThere => Folder != null;

    /// <summary>What nobody may say.</summary>
    public ForbiddenWords ForbiddenWords => field ??= new ForbiddenWords(string.Concat(ReadLines("files/word.txt")));

    /// <summary>Every row of a table, in its order.</summary>
    public IReadOnlyList<T> All<T>() where T : class => Table<T>().Rows;

    /// <summary>Tables are read when they are first asked for. These take longest, and every login asks for them.</summary>
    public void ReadLargest()
    {
        All<DiaoLuo>();
        All<RenWuPeiZhi>();
    }

    /// <summary>The row with this key, if there is one; the first of several.</summary>
    public T? Row<T>(object key) where T : class => Rows<T>(key) is [var first, ..] ? first : null;

    public T? Row<T>(int key) where T : class => Row<T>((object)key);

    public T? Row<T>(string key) where T : class => Row<T>((object)key);

    /// <summary>A number among the settings of the whole game.</summary>
    public int Setting(string name) => Row<GlobalParams>(name) is { } row
        ? (int)float.Parse(row.value, CultureInfo.InvariantCulture)
        : throw new InvalidDataException($"{nameof(GlobalParams)} has no {name}");

    /// <summary>The item that stands for a kind of money.</summary>
    public int ItemOfMoney(int money) => Row<HuoBi>(money)?.items ?? throw new InvalidDataException($"there is no money {money}");

    /// <summary>Every row with this key, for tables that repeat it.</summary>
    public IReadOnlyList<T> Rows<T>(object key) where T : class => Table<T>().Find(key);

    /// <summary>These rows in place of the table's own, for tests.</summary>
    public void Fill<T>(params T[] rows) where T : class => tables[typeof(T)] = new TableRows<T>(rows);

    /// <summary>Where people arrive on a map, in centimetres.</summary>
    public (float X, float Y) Arrival(int map) => Point(map, Row<Scene>(map)?.pointId ?? 0);

    /// <summary>A point of a map, or the middle of a group, in centimetres.</summary>
    public (float X, float Y) Point(int map, int point)
    {
        if (!places.TryGetValue((map, point), out var place))
        {
            string start = $"  point {point} at=";
            string? line = ReadScene($"s{map}").FirstOrDefault(line => line.StartsWith(start, StringComparison.Ordinal));
            places[(map, point)] = place = line == null ? default : PointOf(line);
        }
        return place;
    }

    /// <summary>The names in the line of the texts that begins with this number.</summary>
    public string[] Names(int first)
    {
        string start = $"{first}.. ";
        return ReadLines("texts/names.txt").FirstOrDefault(line => line.StartsWith(start, StringComparison.Ordinal))?[start.Length..].Split(' ') ?? [];
    }

    /// <summary>A text of the game by its number.</summary>
    public string Text(int id) => words.GetValueOrDefault(id, "");

    /// <summary>The members of a group of points of a map, in centimetres.</summary>
    public IReadOnlyList<(float X, float Y)> Points(int map, int group)
    {
        if (!points.TryGetValue((map, group), out var members))
        {
            string start = $"  point {group} at=";
            points[(map, group)] = members = [.. ReadScene($"s{map}")
                .SkipWhile(line => !line.StartsWith(start, StringComparison.Ordinal))
                .Skip(1)
                .TakeWhile(line => line.StartsWith("    point ", StringComparison.Ordinal))
                .Select(PointOf)];
        }
        return members;
    }

    private static (float X, float Y) PointOf(string line)
    {
        string place = line[(line.IndexOf(" at=", StringComparison.Ordinal) + 4)..].Split(' ')[0];
        float[] metres = Array.ConvertAll(place.Split(','), number => float.Parse(number, CultureInfo.InvariantCulture));
        return (metres[0] * 100, metres[1] * 100);
    }

    private TableRows<T> Table<T>() where T : class
    {
        if (tables.TryGetValue(typeof(T), out var known))
        {
            return (TableRows<T>)known;
        }

        var rows = QuestBook.Tables.Contains(typeof(T).Name)
            ? Quests.RowsOf(typeof(T).Name)
            : TableText.Read(new TableShape(typeof(T).Name), Texts.Value.GetValueOrDefault(typeof(T).Name, []), Fail);
        var table = new TableRows<T>([.. rows.Cast<T>()]);
        tables.Add(typeof(T), table);
        return table;
    }

    private static IEnumerable<string> FilesIn(string name) => Folder == null || !Directory.Exists(Path.Combine(Folder, name)) ? [] :
        Directory.EnumerateFiles(Path.Combine(Folder, name), "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    private static Dictionary<string, List<TableLine>> ReadTexts() =>
        FilesIn("tables")
            .SelectMany(file => TableFile.Read(file, File.ReadAllLines(file), Fail))
            .GroupBy(found => found.Key)
            .ToDictionary(table => table.Key, table => table.SelectMany(found => found.Value).ToList());

    private QuestBook Quests => field ??= QuestBook.Read(
        FilesIn("quests").SelectMany(file => File.ReadAllLines(file).Select((text, i) => new TableLine(file, i + 1, text))),
        new QuestNames(Texts.Value, FilesIn("texts").SelectMany(File.ReadAllLines)),
        Fail);

    private static void Fail(TableLine line, string text) => throw new InvalidDataException($"{line.File}({line.Number}): {text}");

    /// <summary>A scene that is like another has that one's points behind its own.</summary>
    private string[] ReadScene(string name)
    {
        string[] lines = ReadLines($"scenes/{name}.txt");
        string? other = lines.Where(line => line.StartsWith("scene ", StringComparison.Ordinal)).SelectMany(line => line.Split(' '))
            .FirstOrDefault(word => word.StartsWith("like=", StringComparison.Ordinal));
        return other == null ? lines : [.. lines, .. ReadScene(other["like=".Length..])];
    }

    private string[] ReadLines(string file) =>
        Folder != null && File.Exists(Path.Combine(Folder, file)) ? File.ReadAllLines(Path.Combine(Folder, file)) : [];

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
        private static readonly System.Reflection.PropertyInfo KeyColumn = new TableShape(typeof(T).Name).Key;

        private readonly Type keyType = KeyColumn.PropertyType;
        private readonly Dictionary<object, T[]> byKey =
            rows.GroupBy(row => KeyColumn.GetValue(row)!).ToDictionary(group => group.Key, group => group.ToArray());

        public T[] Rows => rows;

        public T[] Find(object key) =>
            byKey.TryGetValue(key, out var found) ? found
            : key.GetType() == keyType ? []
            : throw new ArgumentException($"{typeof(T).Name} has keys of {keyType.Name}, not of {key.GetType().Name}");
    }
}
