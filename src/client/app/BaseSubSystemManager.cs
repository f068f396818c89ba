namespace Game;

/// <summary>
/// The base of every feature manager, which is created once and never destroyed. A derived <see cref="Init"/> calls this
/// one first and then sets up its own; it runs again after every return to the login.
/// </summary>
public abstract class BaseSubSystemManager
{
    /// <summary>In the order of their first initialisation, which is also that of their release.</summary>
    public static readonly List<BaseSubSystemManager> ListManager = [];

    private static readonly Subscriptions Subscriptions = new();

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

    /// <summary>The place for <see cref="Answer{T}"/> and <see cref="Listen(string, Callback)"/>, once in the program's life.</summary>
    protected abstract void AddListener();

    /// <summary>Tells the server that the role is on what will soon be told again. What it answers comes to <see cref="Answer{T}"/>.</summary>
    protected static void Send(object request) => NetworkManager.Send(request, ServerType.Depend);

    /// <summary>The same for questions, which are answered whatever the link does.</summary>
    protected static void Ask(object question) => NetworkManager.Ask(question, ServerType.Depend);

    /// <summary>The same for whatever changes something: it arrives once, whatever the link and the player's finger do.</summary>
    protected static void VitalSend(object request) => NetworkManager.VitalSend(request, ServerType.Depend);

    /// <summary>The same for the ways into fights, which a broken link takes back.</summary>
    protected static void SendEntry(object request) => NetworkManager.SendEntry(request, ServerType.Depend);

    /// <summary>A <see cref="VitalSend"/> or <see cref="SendEntry"/> of this type isn't answered yet.</summary>
    protected static bool IsUnderWay<T>(Func<T, bool>? isMeant = null) => NetworkManager.IsUnderWay(isMeant);

    /// <summary>
    /// Handles a message of the server, whether it was asked for or not. The player is shown a refusal; the handler gets
    /// only what has succeeded.
    /// </summary>
    /// <param name="refused">takes back what waited for the answer</param>
    /// <param name="server">the link that it comes on</param>
    protected static void Answer<T>(Action<T> handler, Action<short>? refused = null, ServerType server = ServerType.Data) where T : class =>
        NetworkManager.AddListenEvent(OnSuccess(handler, refused), server);

    /// <summary>Shows a refusal to the player, and hands on only what has succeeded.</summary>
    internal static NetCallBackMethod<T> OnSuccess<T>(Action<T> handler, Action<short>? refused = null) where T : class => (state, down) =>
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            refused?.Invoke(state);
        }
        else if (down != null)
        {
            handler(down);
        }
    };

    /// <summary>An answer to a request that costs something: when that is short the player is led to more of it.</summary>
    protected static void AnswerPaid<T>(Action<T> handler, Func<T?, int> itemOf, Action<int> tellShort, params int[] shortages) where T : class =>
        NetworkManager.AddListenEvent<T>(
            (state, down) =>
            {
                if (shortages.Contains(state))
                {
                    tellShort(itemOf(down));
                }
                else if (state != Status.SUCCESS)
                {
                    StateManager.Instance.StateShow(state, itemOf(down));
                }
                else if (down != null)
                {
                    handler(down);
                }
            },
            ServerType.Data);

    /// <summary>For <see cref="AnswerPaid{T}"/>: names what is missing.</summary>
    protected static void TellShort(int item) => LinkNavigationManager.ItemNotEnoughToLink(item, true, null, true);

    protected static void Listen(string eventType, Callback handler) => Subscriptions.Add(eventType, handler);

    protected static void Listen<T>(string eventType, Callback<T> handler) => Subscriptions.Add(eventType, handler);

    protected static void Listen<T, U>(string eventType, Callback<T, U> handler) => Subscriptions.Add(eventType, handler);

    protected static void Listen<T, U, V>(string eventType, Callback<T, U, V> handler) => Subscriptions.Add(eventType, handler);

    protected static void Listen<T, U, V, W>(string eventType, Callback<T, U, V, W> handler) => Subscriptions.Add(eventType, handler);
}
