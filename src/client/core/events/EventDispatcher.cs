namespace Game;

/// <summary>
/// The program-wide event bus. A name's listeners are one multicast delegate: it is immutable, so a broadcast
/// goes on with the listeners it found, whatever they add or remove. Main thread only.
/// </summary>
public static class EventDispatcher
{
    internal static readonly Dictionary<string, Delegate> eventTable = new();
    private static readonly List<string> permanentMessages = new();
    private static EventDispatcherHelper messengerHelper;

    public static void AddListener(string eventType, Callback handler) => Add(eventType, handler);
    public static void AddListener<T>(string eventType, Callback<T> handler) => Add(eventType, handler);
    public static void AddListener<T, U>(string eventType, Callback<T, U> handler) => Add(eventType, handler);
    public static void AddListener<T, U, V>(string eventType, Callback<T, U, V> handler) => Add(eventType, handler);
    public static void AddListener<T, U, V, W>(string eventType, Callback<T, U, V, W> handler) => Add(eventType, handler);

    public static void RemoveListener(string eventType, Callback handler) => Remove(eventType, handler);
    public static void RemoveListener<T>(string eventType, Callback<T> handler) => Remove(eventType, handler);
    public static void RemoveListener<T, U>(string eventType, Callback<T, U> handler) => Remove(eventType, handler);
    public static void RemoveListener<T, U, V>(string eventType, Callback<T, U, V> handler) => Remove(eventType, handler);
    public static void RemoveListener<T, U, V, W>(string eventType, Callback<T, U, V, W> handler) => Remove(eventType, handler);

    public static void Broadcast(string eventType)
    {
        if (Find<Callback>(eventType) is { } listeners)
        {
            listeners();
        }
    }

    public static void Broadcast<T>(string eventType, T arg1)
    {
        if (Find<Callback<T>>(eventType) is { } listeners)
        {
            listeners(arg1);
        }
    }

    public static void Broadcast<T, U>(string eventType, T arg1, U arg2)
    {
        if (Find<Callback<T, U>>(eventType) is { } listeners)
        {
            listeners(arg1, arg2);
        }
    }

    public static void Broadcast<T, U, V>(string eventType, T arg1, U arg2, V arg3)
    {
        if (Find<Callback<T, U, V>>(eventType) is { } listeners)
        {
            listeners(arg1, arg2, arg3);
        }
    }

    public static void Broadcast<T, U, V, W>(string eventType, T arg1, U arg2, V arg3, W arg4)
    {
        if (Find<Callback<T, U, V, W>>(eventType) is { } listeners)
        {
            listeners(arg1, arg2, arg3, arg4);
        }
    }

    /// <summary>Queues the broadcast; one is delivered each frame, to those who listen by then.</summary>
    public static void BroadcastAsync(string eventType) => MessengerHelper.AddTask(() => Broadcast(eventType));

    public static void BroadcastAsync<T>(string eventType, T arg1) => MessengerHelper.AddTask(() => Broadcast(eventType, arg1));

    public static void BroadcastAsync<T, U>(string eventType, T arg1, U arg2) =>
        MessengerHelper.AddTask(() => Broadcast(eventType, arg1, arg2));

    public static void BroadcastAsync<T, U, V>(string eventType, T arg1, U arg2, V arg3) =>
        MessengerHelper.AddTask(() => Broadcast(eventType, arg1, arg2, arg3));

    /// <summary>Keeps the name's listeners through <see cref="Cleanup"/>.</summary>
    public static void MarkAsPermanent(string eventType) => permanentMessages.Add(eventType);

    public static void Cleanup()
    {
        foreach (var name in eventTable.Keys.Except(permanentMessages).ToList())
        {
            eventTable.Remove(name);
        }
    }

    public static void PrintEventTable()
    {
        Log.Info("\t\t\t=== MESSENGER PrintEventTable ===");
        foreach (var (name, listeners) in eventTable)
        {
            Log.Info($"\t\t\t{name}\t\t{listeners?.GetType()}");
        }
        Log.Info("\n");
    }

    private static EventDispatcherHelper MessengerHelper
    {
        get
        {
            if (!messengerHelper)
            {
                messengerHelper = new SceneObject("MessengerHelper").AddComponent<EventDispatcherHelper>();
            }
            return messengerHelper;
        }
    }

    private static void Add(string eventType, Delegate handler)
    {
        OnListenerAdding(eventType, handler);
        eventTable[eventType] = Delegate.Combine(eventTable.GetValueOrDefault(eventType), handler);
    }

    private static void Remove(string eventType, Delegate handler)
    {
        if (!OnListenerRemoving(eventType, handler))
        {
            return;
        }

        eventTable[eventType] = Delegate.Remove(eventTable[eventType], handler);
        OnListenerRemoved(eventType);
    }

    private static void OnListenerAdding(string eventType, Delegate listenerBeingAdded)
    {
        var current = eventTable.GetValueOrDefault(eventType);
        if (current is null || listenerBeingAdded is null || current.GetType() == listenerBeingAdded.GetType())
        {
            return;
        }

        throw new ListenerException(
            $"Attempting to add listener with inconsistent signature for event type {eventType}. " +
            $"Current listeners have type {current.GetType()} and listener being added has type {listenerBeingAdded.GetType()}");
    }

    private static bool OnListenerRemoving(string eventType, Delegate listenerBeingRemoved)
    {
        if (!eventTable.TryGetValue(eventType, out var current))
        {
            return false;
        }

        if (current is null)
        {
            throw new ListenerException(
                $"Attempting to remove listener with for event type \"{eventType}\" but current listener is null.");
        }
        if (listenerBeingRemoved is not null && current.GetType() != listenerBeingRemoved.GetType())
        {
            throw new ListenerException(
                $"Attempting to remove listener with inconsistent signature for event type {eventType}. " +
                $"Current listeners have type {current.GetType()} and listener being removed has type {listenerBeingRemoved.GetType()}");
        }
        return true;
    }

    private static void OnListenerRemoved(string eventType)
    {
        if (eventTable[eventType] is null)
        {
            eventTable.Remove(eventType);
        }
    }

    private static TCallback Find<TCallback>(string eventType) where TCallback : Delegate
    {
        if (!eventTable.TryGetValue(eventType, out var listeners))
        {
            return null;
        }
        return listeners as TCallback ?? throw CreateBroadcastSignatureException(eventType);
    }

    private static BroadcastException CreateBroadcastSignatureException(string eventType) =>
        new($"Broadcasting message \"{eventType}\" but listeners have a different signature than the broadcaster.");

    public class BroadcastException(string message) : Exception(message);

    public class ListenerException(string message) : Exception(message);
}
