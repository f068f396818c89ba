namespace Game;

/// <summary>
/// The base of every feature manager, which is created once and never destroyed. A derived <see cref="Init"/> calls this
/// one first and then sets up its own; it runs again after every return to the login.
/// </summary>
public abstract class BaseSubSystemManager
{
    /// <summary>In the order of their first initialisation, which is also that of their release.</summary>
    public static readonly List<BaseSubSystemManager> ListManager = [];

    public bool IsFirstInited { get; private set; }

    public virtual void Init()
    {
        if (IsFirstInited)
        {
            return;
        }
        IsFirstInited = true;
        ListManager.Add(this);
        AddListener();
    }

    /// <summary>Drops what belongs to the account. The listeners stay.</summary>
    public abstract void Release();

    /// <summary>Registers message handlers and event listeners, once in the program's life.</summary>
    protected abstract void AddListener();
}
