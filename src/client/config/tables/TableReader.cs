using System.Reflection;
using Records;

namespace Game;

/// <summary>What the login screen needs to load a table ahead, whatever its rows are.</summary>
public interface ITableReader
{
    /// <summary>The content has the table, but it can't be read.</summary>
    bool IsDamaged { get; }

    string GetFileName();

    /// <summary>Reads the table now, where the content has it.</summary>
    void InitIfThere();

    TextAsset? LoadData();

    /// <summary>On any thread, as long as nothing reads the table meanwhile.</summary>
    void InitData(byte[]? bytes);

    void PrepareSerializer();

    void UnloadAsset();

    /// <summary>The next question reads the file again.</summary>
    void Forget();
}

/// <summary>
/// One table: its rows in file order, and the first row of each key. It loads at the first question and stays.
/// The key is the first column; a table that begins with a list has none.
/// </summary>
internal sealed class TableReader<T>(string fileName) : ITableReader
{
    private static readonly PropertyInfo KeyColumn = typeof(T).GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).MinBy(p => p.MetadataToken)!;

    private Dictionary<int, T> m_intDataMap = [];
    private Dictionary<string, T> m_strDataMap = [];

    /// <summary>Set last, so that another thread sees the table whole or not at all.</summary>
    private volatile List<T>? m_dataList;

    /// <summary>The content that had no such table, or none that could be read. Other content is asked again.</summary>
    private int missingIn;

    private string AssetName => "Data/cc_" + fileName;

    public List<T> DataList
    {
        get
        {
            Init();
            return m_dataList ?? [];
        }
    }

    public bool IsDamaged
    {
        get
        {
            Init();
            return m_dataList is null && AssetBundleLoader.Instance.Knows(AssetName);
        }
    }

    public void Init()
    {
        if (m_dataList is null && LoadData() is { } asset)
        {
            try
            {
                InitData(asset.Bytes);
            }
            finally
            {
                UnloadAsset();
            }
        }
    }

    public void InitIfThere()
    {
        if (AssetBundleLoader.Instance.Knows(AssetName))
        {
            Init();
        }
    }

    public T? Get(int key)
    {
        Init();
        if (m_intDataMap.TryGetValue(key, out var row))
        {
            return row;
        }
        Log.Error(MissText(key.ToString()));
        return default;
    }

    public T? Get(string? key)
    {
        Init();
        if (m_strDataMap.TryGetValue(key ?? "", out var row))
        {
            return row;
        }
        Debuger.Error(MissText(key ?? ""));
        return default;
    }

    public bool Contains(int key)
    {
        Init();
        return m_intDataMap.ContainsKey(key);
    }

    public bool Contains(string? key)
    {
        Init();
        return m_strDataMap.ContainsKey(key ?? "");
    }

    public string GetFileName() => fileName;

    public TextAsset? LoadData()
    {
        if (m_dataList is not null || missingIn == AssetBundleLoader.Edition)
        {
            return null;
        }
        if (AssetLoader.LoadAssetNow(AssetName, typeof(TextAsset)) is TextAsset asset)
        {
            return asset;
        }
        LogLoadFailure();
        return null;
    }

    public void InitData(byte[]? bytes)
    {
        if (bytes is null)
        {
            LogLoadFailure();
            return;
        }
        try
        {
            var rows = RecordCodec.DecodeRows<T>(bytes);
            Index(rows);
            m_dataList = rows;
            GameTables.Instance.Note(this);
        }
        catch (InvalidDataException failure)
        {
            missingIn = AssetBundleLoader.Edition;
            Log.Error($"表格数据解析错误 {fileName}: {failure}");
        }
    }

    public void PrepareSerializer() => RecordCodec.Prepare(typeof(T));

    public void UnloadAsset() => AssetLoader.UnloadAsset(AssetName, null);

    public void Forget()
    {
        m_dataList = null;
        missingIn = 0;
        m_intDataMap = [];
        m_strDataMap = [];
    }

    private void Index(List<T> rows)
    {
        if (KeyColumn.PropertyType == typeof(int))
        {
            IndexByNumber(rows, KeyColumn.GetMethod!.CreateDelegate<Func<T, int>>());
        }
        else if (KeyColumn.PropertyType == typeof(uint))
        {
            var key = KeyColumn.GetMethod!.CreateDelegate<Func<T, uint>>();
            IndexByNumber(rows, row => (int)key(row));
        }
        else if (KeyColumn.PropertyType == typeof(string))
        {
            IndexByText(rows, KeyColumn.GetMethod!.CreateDelegate<Func<T, string>>());
        }
    }

    private void IndexByNumber(List<T> rows, Func<T, int> key)
    {
        var map = new Dictionary<int, T>(rows.Count);
        foreach (var row in rows)
        {
            map.TryAdd(key(row), row);
        }
        m_intDataMap = map;
    }

    private void IndexByText(List<T> rows, Func<T, string> key)
    {
        var map = new Dictionary<string, T>(rows.Count);
        foreach (var row in rows)
        {
            if (key(row) is { Length: > 0 } text)
            {
                map.TryAdd(text, row);
            }
        }
        m_strDataMap = map;
    }

    private void LogLoadFailure()
    {
        missingIn = AssetBundleLoader.Edition;
        Log.Error($"加载 {fileName} 失败");
    }

    private static string MissText(string key) => $"此表  {typeof(T).FullName} 没有包含为  key  {key}  对应的数据";
}
