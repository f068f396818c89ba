/*
 * Keeps a list of handlers for each opcode, in the order they were added, and calls them one after
 * another. Call and Remove share the position Calling, which lets the list change during a round
 * without skipping a handler. Contains has to be asked before Count or Call, which throw for an
 * unknown opcode.
 */
using System.Runtime.ExceptionServices;

namespace XNetwork;

/// <summary>Handlers by opcode. They may add and remove others, and themselves, while a record goes round.</summary>
internal sealed class NetHandlerTable
{
    private readonly Dictionary<short, Entry> entries = [];

    public void Add(short opCode, NetHandler handler)
    {
        if (!entries.TryGetValue(opCode, out var entry))
        {
            entries.Add(opCode, entry = new Entry());
        }
        // Duplicates are kept and called twice. A handler added during a round goes to the end and
        // is still reached in it.
        entry.Handlers.Add(handler);
    }

    public void Remove(short opCode, NetHandler handler)
    {
        if (!entries.TryGetValue(opCode, out var entry))
        {
            return;
        }
        var index = entry.Handlers.IndexOf(handler);
        if (index < 0)
        {
            return;
        }
        // The entry stays when its list empties, so Contains remains true and Count gives 0.
        entry.Handlers.RemoveAt(index);
        // With A, B and C and Calling at 1, B removing itself sets Calling to 0, and the loop's
        // step brings it to 1, where C now stands. Removing C leaves it alone.
        if (index <= entry.Calling)
        {
            entry.Calling--;
        }
    }

    public bool Contains(short opCode) => entries.ContainsKey(opCode);

    public int Count(short opCode) => entries[opCode].Handlers.Count;

    /// <summary>All hear of it, also after one that fails; the first failure is thrown at the end.</summary>
    public void Call(short opCode, short state, object? record)
    {
        var entry = entries[opCode];
        ExceptionDispatchInfo? failure = null;
        for (entry.Calling = 0; entry.Calling < entry.Handlers.Count; entry.Calling++)
        {
            try
            {
                entry.Handlers[entry.Calling].Call(state, record);
            }
            catch (Exception e)
            {
                failure ??= ExceptionDispatchInfo.Capture(e);
            }
        }
        // At -1 no index is low enough for Remove to move it.
        entry.Calling = -1;
        failure?.Throw();
    }

    private sealed class Entry
    {
        public readonly List<NetHandler> Handlers = [];
        public int Calling = -1;
    }
}
