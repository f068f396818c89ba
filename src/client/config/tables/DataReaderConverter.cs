namespace Game;

/// <summary>
/// Another edition of a table: the file is that of <typeparamref name="U"/>, the rows come as
/// <typeparamref name="T"/>, so that a feature treats all editions alike.
/// </summary>
public static class DataReaderConverter<T, U>
{
    private static readonly TableReader<T> Table = new(typeof(U).Name);

    public static ITableReader Reader => Table;

    public static List<T> DataList => Table.DataList;

    public static void Init() => Table.Init();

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
