namespace EntitySubSystem;

/// <summary>The base of an entity's concerns. It hears events while its entity is in the field.</summary>
public abstract class SubSystem : ISubSystem
{
    private readonly Subscriptions subscriptions = new();

    protected EntityParent owner = null!;

    public virtual void OnCreate(EntityParent owner)
    {
        this.owner = owner;
        AddListeners();
    }

    public virtual void OnDestroy() => subscriptions.End();

    /// <summary>The place for <see cref="Listen(string, Callback)"/>.</summary>
    protected virtual void AddListeners()
    {
    }

    protected void Listen(string eventType, Callback handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T>(string eventType, Callback<T> handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T, U>(string eventType, Callback<T, U> handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T, U, V>(string eventType, Callback<T, U, V> handler) => subscriptions.Add(eventType, handler);
}
