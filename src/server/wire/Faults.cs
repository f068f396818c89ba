using System.Collections.Concurrent;

namespace Practice;

/// <summary>What goes wrong, on purpose, with the frames that leave a port.</summary>
public sealed class Faults
{
    private readonly ConcurrentDictionary<short, int> refusals = []; // tests order them while the server runs
    private readonly List<Frame> held = [];
    private int lose, repeat, reverse;

    /// <summary>The server takes everything and says nothing, as one that hangs.</summary>
    public bool Silent { get; set; }

    /// <summary>What clients send is lost on its way.</summary>
    public bool Deaf { get; set; }

    /// <summary>Every frame leaves this much later.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>The next frames never leave.</summary>
    public void Lose(int frames = 1) => lose = frames;

    /// <summary>The next frames leave twice.</summary>
    public void Repeat(int frames = 1) => repeat = frames;

    /// <summary>The next frames wait for each other and leave in reverse order.</summary>
    public void Reverse(int frames = 2) => reverse = frames;

    /// <summary>The next answer of this type is a failure with this state, whatever the server meant to say.</summary>
    public void Refuse<T>(int state) => refusals[Opcodes.Of(typeof(T))] = state;

    /// <summary>What leaves in place of this frame.</summary>
    internal Frame[] Apply(Frame frame)
    {
        if (Silent)
        {
            return [];
        }

        if (refusals.TryRemove(frame.OpCode, out int state))
        {
            frame = Frame.Bare(frame.OpCode, state, frame.Number);
        }

        if (lose > 0)
        {
            lose--;
            return [];
        }
        if (repeat > 0)
        {
            repeat--;
            return [frame, frame];
        }
        if (reverse == 0)
        {
            return [frame];
        }

        held.Insert(0, frame);
        if (held.Count < reverse)
        {
            return [];
        }

        reverse = 0;
        Frame[] all = [.. held];
        held.Clear();
        return all;
    }
}
