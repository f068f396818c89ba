using System.Collections;
using System.Diagnostics;

namespace Game;

/// <summary>
/// Runs routines strictly one after another. The next one starts in the frame in which its predecessor ends, unless they
/// have held that up for long enough.
/// </summary>
public class SingleLoader
{
    /// <summary>Milliseconds of a frame.</summary>
    private const double Longest = 8;

    private readonly Func<IEnumerator, Routine?> StartCoroutine;
    private readonly Queue<IEnumerator> queue = new();
    private bool isLoading;

    public SingleLoader(Func<IEnumerator, Routine?> startCoroutine) => StartCoroutine = startCoroutine;

    public void Enqueue(IEnumerator routine)
    {
        if (isLoading)
        {
            queue.Enqueue(routine);
            return;
        }
        isLoading = true;
        if (StartCoroutine(Run(routine)) == null)
        {
            isLoading = false;
        }
    }

    public bool isBusy() => isLoading;

    private IEnumerator Run(IEnumerator routine)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            while (Advance(routine))
            {
                yield return routine.Current;
                start = Stopwatch.GetTimestamp();
            }
            if (queue.Count == 0)
            {
                isLoading = false;
                yield break;
            }
            if (Stopwatch.GetElapsedTime(start).TotalMilliseconds > Longest)
            {
                yield return null;
                start = Stopwatch.GetTimestamp();
            }
            routine = queue.Dequeue();
        }
    }

    /// <summary>A failing routine ends alone: what waits behind it still runs.</summary>
    private static bool Advance(IEnumerator routine)
    {
        try
        {
            return routine.MoveNext();
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return false;
        }
    }
}
