using Records;

namespace Game.Tests;

public static class Tables
{
    private static readonly Dictionary<Type, Action> Filled = [];

    /// <summary>Makes these the rows of their table, in place of those it has.</summary>
    public static void Fill<T>(params T[] rows)
    {
        DataReader<T>.InitData(FileOf(rows));
        Filled[typeof(T)] = DataReader<T>.Reader.Forget;
    }

    /// <summary>Tables that tests have filled have the rows of the content in use again.</summary>
    public static void Restore()
    {
        foreach (var forget in Filled.Values)
        {
            forget();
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
