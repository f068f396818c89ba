namespace Game;

/// <summary>A component that listens to events from its creation until it is destroyed, also while it is inactive.</summary>
public class BaseEventListener : Behaviour
{
    protected bool IsAddListenersSuccess;

    private readonly Subscriptions subscriptions = new();

    protected override void Awake() => AddListenersWhenAwake();

    protected override void OnDestroy()
    {
        if (IsAddListenersSuccess)
        {
            IsAddListenersSuccess = false;
            RemoveListeners();
        }
        subscriptions.End();
    }

    /// <summary>The place for <see cref="Listen(string, Callback)"/>.</summary>
    protected virtual void AddListeners()
    {
    }

    /// <summary>Only for what was added without Listen, which ends by itself.</summary>
    protected virtual void RemoveListeners()
    {
    }

    protected void AddListenersWhenAwake()
    {
        if (!IsAddListenersSuccess)
        {
            AddListeners();
            IsAddListenersSuccess = true;
        }
    }

    /// <summary>Hears of an event until the component is destroyed.</summary>
    protected void Listen(string eventType, Callback handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T>(string eventType, Callback<T> handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T, U>(string eventType, Callback<T, U> handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T, U, V>(string eventType, Callback<T, U, V> handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T, U, V, W>(string eventType, Callback<T, U, V, W> handler) => subscriptions.Add(eventType, handler);
}
