namespace Game;

/// <summary>The last messages of a channel. Who shows them remembers how many there were, and asks for those behind.</summary>
public sealed class ChatLog(int longest)
{
    private readonly List<ChatManager.ChatInfo> messages = [];

    /// <summary>Of all that have ever come.</summary>
    public int Count { get; private set; }

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public IEnumerable<ChatManager.ChatInfo> Newest => messages.AsEnumerable().Reverse();

    public void Add(ChatManager.ChatInfo message)
    {
        if (messages.Count == longest)
        {
            messages.RemoveAt(0);
        }
        messages.Add(message);
        Count++;
        Version++;
    }

    /// <summary>The next message behind so many; null behind the last. Those that are no longer kept are passed over.</summary>
    public ChatManager.ChatInfo? Next(ref int count)
    {
        count = Math.Max(count, Count - messages.Count);
        return count < Count ? messages[messages.Count - (Count - count++)] : null;
    }

    /// <summary>A message that is sent again comes back as a new one.</summary>
    public void Remove(ChatManager.ChatInfo message)
    {
        if (messages.Remove(message))
        {
            Version++;
        }
    }
}
