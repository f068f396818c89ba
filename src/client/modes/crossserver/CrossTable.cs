namespace Game;

/// <summary>
/// A table that has two more editions: one for who is on the server that several share, and one for who stays at home while
/// its season runs.
/// </summary>
public static class CrossTable<T, TCross, TLocal> where T : class
{
    public static List<T> All =>
        KuaFuActivityManager.Instance.IsInKuaFu ? DataReaderConverter<T, TCross>.DataList
        : KuaFuActivityManager.Instance.IsOpenActivity ? DataReaderConverter<T, TLocal>.DataList
        : DataReader<T>.DataList;

    /// <summary>Null without one.</summary>
    public static T? Row(int key) =>
        KuaFuActivityManager.Instance.IsInKuaFu ? (DataReaderConverter<T, TCross>.Contains(key) ? DataReaderConverter<T, TCross>.Get(key) : null)
        : KuaFuActivityManager.Instance.IsOpenActivity ? (DataReaderConverter<T, TLocal>.Contains(key) ? DataReaderConverter<T, TLocal>.Get(key) : null)
        : GameTables.Instance.Row<T>(key);
}
