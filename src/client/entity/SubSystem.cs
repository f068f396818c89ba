namespace EntitySubSystem;

/// <summary>The base of an entity's concerns. It hears events while its entity is in the field.</summary>
public abstract class SubSystem : ISubSystem
{
    private readonly List<Action> endings = [];
    private bool hasEnded;

    protected EntityParent owner = null!;

    public virtual void OnCreate(EntityParent owner)
    {
        this.owner = owner;
        AddListeners();
    }

    public virtual void OnDestroy()
    {
        hasEnded = true;
        endings.ForEach(end => end());
    }

    /// <summary>The place for <see cref="Listen(string, Callback)"/>.</summary>
    protected virtual void AddListeners()
    {
    }

    // A blow can end a listener while it is still being told to others. From then on it hears nothing.

    protected void Listen(string eventType, Callback handler)
    {
        Callback listener = () =>
        {
            if (!hasEnded)
            {
                handler();
            }
        };
        EventDispatcher.AddListener(eventType, listener);
        endings.Add(() => EventDispatcher.RemoveListener(eventType, listener));
    }

    protected void Listen<T>(string eventType, Callback<T> handler)
    {
        Callback<T> listener = arg =>
        {
            if (!hasEnded)
            {
                handler(arg);
            }
        };
        EventDispatcher.AddListener(eventType, listener);
        endings.Add(() => EventDispatcher.RemoveListener(eventType, listener));
    }

    protected void Listen<T, U>(string eventType, Callback<T, U> handler)
    {
        Callback<T, U> listener = (arg1, arg2) =>
        {
            if (!hasEnded)
            {
                handler(arg1, arg2);
            }
        };
        EventDispatcher.AddListener(eventType, listener);
        endings.Add(() => EventDispatcher.RemoveListener(eventType, listener));
    }

    protected void Listen<T, U, V>(string eventType, Callback<T, U, V> handler)
    {
        Callback<T, U, V> listener = (arg1, arg2, arg3) =>
        {
            if (!hasEnded)
            {
                handler(arg1, arg2, arg3);
            }
        };
        EventDispatcher.AddListener(eventType, listener);
        endings.Add(() => EventDispatcher.RemoveListener(eventType, listener));
    }
}
