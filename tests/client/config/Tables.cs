using Records;

namespace Game.Tests;

public static class Tables
{
    /// <summary>Makes these the rows of their table, in place of those it has.</summary>
    public static void Fill<T>(params T[] rows) => DataReader<T>.InitData(FileOf(rows));

    /// <summary>All tables have the rows of the content in use again.</summary>
    public static void Restore() => GameTables.Instance.ForgetAll();

    public static byte[] FileOf<T>(params T[] rows)
    {
        var file = new MemoryStream();
        RecordCodec.Encode(file, rows.ToList());
        return file.ToArray();
    }
}
