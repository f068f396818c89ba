/*
 * Maps each event name to an array of delegates and calls them in the order they were added. The
 * array's element type is the event's signature: Add and Remove compare it with the handler's
 * type, and Find checks it for a broadcast. The typed overloads only pass their delegate type on
 * to these generic methods. Queued broadcasts are wrapped in closures, handed to one
 * EventDispatcherHelper and run from its Update through the same Broadcast methods.
 */
namespace Game;

/// <summary>
/// The program-wide event bus. A name's listeners are an array that is never changed, only replaced: a broadcast
/// goes on with the listeners it found, whatever they add or remove. Main thread only.
/// </summary>
public static class EventDispatcher
{
    /// <summary>
    /// The arrays are created as TCallback[] and only stored as Delegate[], so even an empty one
    /// still knows its signature.
    /// </summary>
    internal static readonly Dictionary<string, Delegate[]> eventTable = new(new NameComparer());
    /// <summary>
    /// Names are only added, never taken out. A name can be marked before it has listeners, and
    /// marking it twice changes nothing.
    /// </summary>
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
        // Listeners run one after another inside this call, and an exception from one keeps the
        // later ones from being called.
        foreach (var listener in Find<Callback>(eventType))
        {
            listener();
        }
    }

    public static void Broadcast<T>(string eventType, T arg1)
    {
        // The argument's static type picks the signature: passing 5 looks for Callback<int>, and
        // listeners added as Callback<long> make Find throw.
        foreach (var listener in Find<Callback<T>>(eventType))
        {
            listener(arg1);
        }
    }

    public static void Broadcast<T, U>(string eventType, T arg1, U arg2)
    {
        foreach (var listener in Find<Callback<T, U>>(eventType))
        {
            listener(arg1, arg2);
        }
    }

    public static void Broadcast<T, U, V>(string eventType, T arg1, U arg2, V arg3)
    {
        foreach (var listener in Find<Callback<T, U, V>>(eventType))
        {
            listener(arg1, arg2, arg3);
        }
    }

    public static void Broadcast<T, U, V, W>(string eventType, T arg1, U arg2, V arg3, W arg4)
    {
        foreach (var listener in Find<Callback<T, U, V, W>>(eventType))
        {
            listener(arg1, arg2, arg3, arg4);
        }
    }

    /// <summary>Queues the broadcast; one is delivered each frame, to those who listen by then.</summary>
    public static void BroadcastAsync(string eventType) => MessengerHelper.AddTask(() => Broadcast(eventType));

    /// <summary>
    /// The argument is captured now but the listeners are looked up on delivery, so a wrong
    /// signature throws from the helper's Update and not here. With more than nine waiting, the
    /// helper runs several in a frame: 12 queued give 12 - 8 = 4.
    /// </summary>
    public static void BroadcastAsync<T>(string eventType, T arg1) => MessengerHelper.AddTask(() => Broadcast(eventType, arg1));

    public static void BroadcastAsync<T, U>(string eventType, T arg1, U arg2) =>
        MessengerHelper.AddTask(() => Broadcast(eventType, arg1, arg2));

    public static void BroadcastAsync<T, U, V>(string eventType, T arg1, U arg2, V arg3) =>
        MessengerHelper.AddTask(() => Broadcast(eventType, arg1, arg2, arg3));

    /// <summary>Keeps the name's listeners through <see cref="Cleanup"/>.</summary>
    public static void MarkAsPermanent(string eventType) => permanentMessages.Add(eventType);

    public static void Cleanup()
    {
        // The names are copied to a list first, so that the removals don't disturb the keys being
        // walked.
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
            // Prints the signature, not the listeners or their number.
            Log.Info($"\t\t\t{name}\t\t{TypeOf(listeners)}");
        }
        Log.Info("\n");
    }

    private static EventDispatcherHelper MessengerHelper
    {
        get
        {
            // Tested at each use, so the helper is made by the first queued broadcast and again if
            // the test later fails.
            if (!messengerHelper)
            {
                messengerHelper = new SceneObject("MessengerHelper").AddComponent<EventDispatcherHelper>();
            }
            return messengerHelper;
        }
    }

    internal static void Add<TCallback>(string eventType, TCallback handler) where TCallback : Delegate
    {
        // Comes before any change, so a refused handler leaves the table as it was.
        OnListenerAdding(eventType, typeof(TCallback));
        var current = (TCallback[]?)eventTable.GetValueOrDefault(eventType) ?? [];
        // A null handler isn't stored, but the name is still entered with its signature. If it had
        // no listeners, its array is empty.
        TCallback[] changed = handler is null ? current : [.. current, handler];
        eventTable[eventType] = changed;
    }

    internal static void Remove<TCallback>(string eventType, TCallback handler) where TCallback : Delegate
    {
        if (!OnListenerRemoving(eventType, typeof(TCallback)))
        {
            return;
        }
        var current = (TCallback[])eventTable[eventType];
        // Delegates are equal when target and method are. A handler added twice is therefore taken
        // out once per call, the latest first, and an unknown one changes nothing.
        var index = Array.LastIndexOf(current, handler);
        if (index >= 0)
        {
            TCallback[] changed = [.. current[..index], .. current[(index + 1)..]];
            eventTable[eventType] = changed;
        }
        OnListenerRemoved(eventType);
    }

    private static void OnListenerAdding(string eventType, Type listenerBeingAdded)
    {
        // The types must be identical. The signature is bound only while the name is in the table;
        // after its last listener has gone, another one may be used.
        if (eventTable.TryGetValue(eventType, out var current) && TypeOf(current) != listenerBeingAdded)
        {
            throw new ListenerException(
                $"Attempting to add listener with inconsistent signature for event type {eventType}. " +
                $"Current listeners have type {TypeOf(current)} and listener being added has type {listenerBeingAdded}");
        }
    }

    private static bool OnListenerRemoving(string eventType, Type listenerBeingRemoved)
    {
        // A name without an entry is no error, so a listener may still remove itself after Cleanup
        // has dropped the name.
        if (!eventTable.TryGetValue(eventType, out var current))
        {
            return false;
        }
        // Only adding a null handler leaves an empty array in the table, since Remove drops a name
        // with its last listener.
        if (current.Length == 0)
        {
            throw new ListenerException(
                $"Attempting to remove listener with for event type \"{eventType}\" but current listener is null.");
        }
        if (TypeOf(current) != listenerBeingRemoved)
        {
            throw new ListenerException(
                $"Attempting to remove listener with inconsistent signature for event type {eventType}. " +
                $"Current listeners have type {TypeOf(current)} and listener being removed has type {listenerBeingRemoved}");
        }
        return true;
    }

    private static void OnListenerRemoved(string eventType)
    {
        if (eventTable[eventType].Length == 0)
        {
            eventTable.Remove(eventType);
        }
    }

    private static TCallback[] Find<TCallback>(string eventType) where TCallback : Delegate
    {
        // Broadcasting a name that has no entry does nothing, which also means that a mistyped
        // name goes unnoticed.
        if (!eventTable.TryGetValue(eventType, out var listeners))
        {
            return [];
        }
        return listeners as TCallback[] ?? throw CreateBroadcastSignatureException(eventType);
    }

    private static Type? TypeOf(Delegate[] listeners) => listeners.GetType().GetElementType();

    private static BroadcastException CreateBroadcastSignatureException(string eventType) =>
        new($"Broadcasting message \"{eventType}\" but listeners have a different signature than the broadcaster.");

    public class BroadcastException(string message) : Exception(message);

    public class ListenerException(string message) : Exception(message);

    /// <summary>Hashes a few letters only: names differ in them, and hashing whole names took longer than the listeners.</summary>
    private sealed class NameComparer : IEqualityComparer<string>
    {
        public bool Equals(string? a, string? b) => string.Equals(a, b);

        public int GetHashCode(string name)
        {
            var length = name.Length;
            // Samples the length and the letters at a quarter, half, three quarters and the end.
            // For FuseTime, length 8, these are indexes 2, 4, 6 and 7: s, T, m, e. Names that
            // agree in all five share a bucket and are told apart by Equals, which only costs
            // time. A length of 1 reads index 0 four times; an empty name has no letter to read,
            // hence the separate case.
            return length == 0 ? 0 : (((length * 31 + name[length / 4]) * 31 + name[length / 2]) * 31 + name[length * 3 / 4]) * 31 + name[length - 1];
        }
    }
}
