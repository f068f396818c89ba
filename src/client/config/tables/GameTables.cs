using System.Collections.Concurrent;

namespace Game;

/// <summary>The client's tables, for the rules that it shares with the server.</summary>
public sealed class GameTables : ITables
{
    private readonly ConcurrentDictionary<ITableReader, bool> read = new();

    private GameTables()
    {
    }

    public static GameTables Instance { get; } = new();

    public T? Row<T>(int key) where T : class => DataReader<T>.Contains(key) ? DataReader<T>.Get(key) : null;

    /// <summary>Of tables that have names for keys, such as settings.</summary>
    public T? Row<T>(string? key) where T : class => DataReader<T>.Contains(key) ? DataReader<T>.Get(key) : null;

    public IReadOnlyList<T> All<T>() where T : class => DataReader<T>.DataList;

    internal void Note(ITableReader table) => read[table] = true;

    /// <summary>The next question to any table reads its file again.</summary>
    internal void ForgetAll()
    {
        foreach (var table in read.Keys)
        {
            table.Forget();
        }
        read.Clear();
    }
}
