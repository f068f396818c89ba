namespace Game;

/// <summary>A light that runs from cell to cell of a lottery until it stops at what was won.</summary>
/// <param name="count">of the cells, which it passes in their order</param>
/// <param name="stepTime">milliseconds</param>
/// <param name="light">shows it at a cell, and no longer at the one before</param>
public sealed class RunningLight(int count, uint stepTime, Action<int> light)
{
    /// <summary>It is never nearer than that: else it goes round once more.</summary>
    private const int Shortest = 3;

    private uint timer;

    public int At { get; private set; }

    /// <summary>Where it was going before is forgotten.</summary>
    public void Run(int to, Action then)
    {
        Stop();
        var way = ((to - At) % count + count) % count;
        Step(way < Shortest ? way + count : way, then);
    }

    /// <summary>Where it is, without a word to who waits.</summary>
    public void Stop() => TimerHeap.DelTimer(timer);

    private void Step(int left, Action then) => timer = TimerHeap.AddTimer(stepTime, 0, () =>
    {
        if (left == 0)
        {
            then();
            return;
        }
        At = (At + 1) % count;
        light(At);
        Step(left - 1, then);
    });
}
