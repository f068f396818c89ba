namespace Game;

/// <summary>What a mode hears while it is the current one.</summary>
public partial class InstanceParent
{
    private readonly List<Action> listeningEnds = [];

    /// <summary>It becomes the current one: the place for <see cref="Answer{T}"/> and <see cref="Listen(string, Callback)"/>.</summary>
    public virtual void AddInstanceListeners()
    {
    }

    /// <summary>It ceases to be.</summary>
    public void RemoveInstanceListeners()
    {
        listeningEnds.ForEach(static end => end());
        listeningEnds.Clear();
    }

    /// <summary>Handles a message of the server, as managers do.</summary>
    protected void Answer<T>(Action<T> handler) where T : class
    {
        var answer = BaseSubSystemManager.OnSuccess(handler);
        NetworkManager.AddListenEvent(answer, ServerType.Data);
        listeningEnds.Add(() => NetworkManager.RemoveListenEvent(answer, ServerType.Data));
    }

    protected void Listen(string eventType, Callback handler)
    {
        EventDispatcher.AddListener(eventType, handler);
        listeningEnds.Add(() => EventDispatcher.RemoveListener(eventType, handler));
    }

    protected void Listen<T>(string eventType, Callback<T> handler)
    {
        EventDispatcher.AddListener(eventType, handler);
        listeningEnds.Add(() => EventDispatcher.RemoveListener(eventType, handler));
    }
}
