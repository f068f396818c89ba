using Records;

namespace Game.Tests;

public static class Tables
{
    private static readonly Dictionary<Type, ITableReader> Filled = [];

    /// <summary>Makes these the rows of their table, in place of those it has.</summary>
    public static void Fill<T>(params T[] rows)
    {
        DataReader<T>.InitData(FileOf(rows));
        Filled[typeof(T)] = DataReader<T>.Reader;
    }

    /// <summary>Gives the tables that tests have filled the rows of the content in use.</summary>
    public static void Restore()
    {
        foreach (var table in Filled.Values)
        {
            table.InitData(((TextAsset)AssetLoader.LoadAssetNow("Data/cc_" + table.GetFileName(), typeof(TextAsset))).Bytes);
            table.UnloadAsset();
        }
        Filled.Clear();
    }

    public static byte[] FileOf<T>(params T[] rows)
    {
        var file = new MemoryStream();
        RecordCodec.Encode(file, rows.ToList());
        return file.ToArray();
    }
}
