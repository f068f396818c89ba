namespace Game;

/// <summary>The rows of the table whose row class is <typeparamref name="T"/>. Rows are shared: nobody changes them.</summary>
public static class DataReader<T>
{
    private static readonly TableReader<T> Table = new(typeof(T).Name);

    /// <summary>The table as one of many, for those that load a list of tables ahead.</summary>
    public static ITableReader Reader => Table;

    /// <summary>All rows in file order; none when the table can't be loaded, which the log tells once.</summary>
    public static List<T> DataList => Table.DataList;

    public static void Init() => Table.Init();

    /// <summary>The row of this key. A miss is logged as a mistake; where a row may be missing, ask <see cref="GameTables.Row{T}(int)"/>.</summary>
    public static T? Get(int key) => Table.Get(key);

    public static T? Get(string? key) => Table.Get(key);

    public static bool Contains(int key) => Table.Contains(key);

    public static bool Contains(string? key) => Table.Contains(key);

    public static string GetFileName() => Table.GetFileName();

    public static TextAsset? LoadData() => Table.LoadData();

    public static void InitData(byte[]? bytes) => Table.InitData(bytes);

    public static void UnloadAsset() => Table.UnloadAsset();

    public static void PrepareSerializer() => Table.PrepareSerializer();
}
