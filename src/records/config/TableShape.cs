/*
 * Builds, fills and encodes table rows by reflection over the GameData classes, so a table needs
 * no code of its own here. One static dictionary of those classes serves all instances; an
 * instance takes one row class, sorts its columns by tag and picks the key. A reader looks up the
 * heading's names with Find, gets an empty row from MakeRow and puts each cell in with Set. Write
 * then wraps the finished rows in the table's _ARRAY class and encodes that. Cell text that can't
 * be parsed ends in a FormatException, which TableText reports with the line.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

#nullable enable

namespace Records;

/// <summary>A table's row class: its columns by name, and how the text of a cell becomes a value.</summary>
public sealed partial class TableShape
{
    /// <summary>
    /// Holds row classes and their _ARRAY wrappers alike, by plain name. A name counts as a table
    /// only if its wrapper is here too, which is what Exists and AllTables ask.
    /// </summary>
    private static readonly Dictionary<string, Type> Rows = typeof(GameData.ChineseData).Assembly.GetTypes()
        .Where(t => t.Namespace == "GameData" && !t.IsNested && t.IsDefined(typeof(ProtoContractAttribute)))
        .ToDictionary(t => t.Name);

    private readonly Type row;
    private readonly Dictionary<string, PropertyInfo> columns;

    public TableShape(string table)
    {
        row = Rows[table];
        columns = ColumnsOf(row);
        // The columns were added in the order of their tags, so this is the one with the lowest
        // tag.
        Key = columns.Values.First();
        // TableText refuses a second row with the same key only where this is true. A key that is
        // optional, has no setter or is marked as repeated may occur again.
        IsKeyUnique = Key.CanWrite && Key.GetCustomAttribute<ProtoMemberAttribute>()!.IsRequired && !row.IsDefined(typeof(GameData.RepeatedKeyAttribute));
    }

    public static IEnumerable<string> AllTables => Rows.Keys.Where(name => Rows.ContainsKey(name + "_ARRAY"));

    public string Name => row.Name;

    /// <summary>The first column, by which the game finds rows.</summary>
    public PropertyInfo Key { get; }

    public bool IsKeyUnique { get; }

    public IEnumerable<string> Columns => columns.Keys;

    /// <summary>By this column other tables name the rows.</summary>
    public PropertyInfo LookedUpBy => row.GetCustomAttribute<GameData.CfgIndicesAttribute>() is { } indices ? columns[indices.FieldNames[0]] : Key;

    public static bool Exists(string table) => Rows.ContainsKey(table + "_ARRAY");

    public PropertyInfo? Find(string column) => columns.GetValueOrDefault(column);

    public object MakeRow() => Activator.CreateInstance(row)!;

    public byte[] Write(IEnumerable<object> rows)
    {
        var list = Activator.CreateInstance(Rows[row.Name + "_ARRAY"])!;
        // The wrapper's list is filled through its getter, in the order of the rows given.
        var items = (IList)list.GetType().GetProperty("items")!.GetValue(list)!;
        foreach (var item in rows)
        {
            items.Add(item);
        }
        var bytes = new MemoryStream();
        RecordCodec.Encode(bytes, list);
        return bytes.ToArray();
    }

    /// <summary>Lists have commas between their values, pairs a colon between key and value.</summary>
    /// <exception cref="FormatException">Says what the column takes.</exception>
    public static void Set(object row, PropertyInfo column, string text)
    {
        // A column without a setter is a list that the row already holds. Its values are added to
        // that list, so setting such a column twice appends, while a plain column is overwritten.
        if (column.CanWrite)
        {
            column.SetValue(row, Parse(column.PropertyType, text));
            return;
        }
        var list = (IList)column.GetValue(row)!;
        var item = column.PropertyType.GetGenericArguments()[0];
        // Pairs are split only at a comma with a colon before the next comma. In
        // 4:401001,402001,7:407001 the comma before 402001 stays inside the value, and the one
        // before 7 begins a new pair.
        foreach (var part in item.IsNested ? BetweenPairs().Split(text) : text.Split(','))
        {
            list.Add(item.IsNested ? ParsePair(item, part.Trim()) : Parse(item, part.Trim()));
        }
    }

    /// <summary>A value may be a list itself: `4:401001,402001,7:407001` has two pairs.</summary>
    [GeneratedRegex(",(?=[^,:]*:)")]
    private static partial Regex BetweenPairs();

    /// <summary>
    /// Sorting by tag decides which column is the key, and inherited properties are left out.
    /// </summary>
    private static Dictionary<string, PropertyInfo> ColumnsOf(Type type) => type
        .GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
        .Where(p => p.IsDefined(typeof(ProtoMemberAttribute)))
        .OrderBy(p => p.GetCustomAttribute<ProtoMemberAttribute>()!.Tag)
        .ToDictionary(p => p.Name);

    private static object ParsePair(Type type, string text)
    {
        // Only the first colon divides, so a text value may hold more of them: 1:a:b is key 1 with
        // value a:b.
        var colon = text.IndexOf(':');
        if (colon < 0)
        {
            throw new FormatException($"'{text}' is no pair like key:value");
        }
        var pair = Activator.CreateInstance(type)!;
        var (key, value) = (type.GetProperty("key")!, type.GetProperty("value")!);
        key.SetValue(pair, Parse(key.PropertyType, text[..colon].Trim()));
        value.SetValue(pair, Parse(value.PropertyType, text[(colon + 1)..].Trim()));
        return pair;
    }

    private static object Parse(Type type, string text)
    {
        if (type == typeof(string))
        {
            return text;
        }
        if (type == typeof(byte[]))
        {
            return System.Text.Encoding.UTF8.GetBytes(text);
        }
        if (type == typeof(bool))
        {
            return text switch
            {
                "1" or "true" => true,
                "0" or "false" => false,
                _ => throw new FormatException($"'{text}' is neither true nor false"),
            };
        }
        try
        {
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            // A number too big for its type is reported like one that can't be read, because
            // callers catch FormatException alone: 3000000000 is no whole number of Int32.
            throw new FormatException(type == typeof(float) ? $"'{text}' is no number" : $"'{text}' is no whole number of {type.Name}");
        }
    }
}
