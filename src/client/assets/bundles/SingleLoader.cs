using System.Collections;

namespace Game;

/// <summary>Runs routines strictly one after another; the next one starts in the frame in which its predecessor ends.</summary>
public class SingleLoader
{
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
        while (true)
        {
            while (Advance(routine))
            {
                yield return routine.Current;
            }
            if (queue.Count == 0)
            {
                isLoading = false;
                yield break;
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
