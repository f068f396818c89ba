namespace Game;

/// <summary>
/// What somebody hears of until his end, and nothing after it. A handler that fails is logged, and the event still reaches
/// those behind it.
/// </summary>
public sealed class Subscriptions
{
    private readonly List<Action> endings = [];
    private bool hasEnded;

    public void Add(string eventType, Callback handler) => Keep<Callback>(eventType, () =>
    {
        try
        {
            if (!hasEnded)
            {
                handler();
            }
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
        }
    });

    public void Add<T>(string eventType, Callback<T> handler) => Keep<Callback<T>>(eventType, arg =>
    {
        try
        {
            if (!hasEnded)
            {
                handler(arg);
            }
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
        }
    });

    public void Add<T, U>(string eventType, Callback<T, U> handler) => Keep<Callback<T, U>>(eventType, (arg1, arg2) =>
    {
        try
        {
            if (!hasEnded)
            {
                handler(arg1, arg2);
            }
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
        }
    });

    public void Add<T, U, V>(string eventType, Callback<T, U, V> handler) => Keep<Callback<T, U, V>>(eventType, (arg1, arg2, arg3) =>
    {
        try
        {
            if (!hasEnded)
            {
                handler(arg1, arg2, arg3);
            }
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
        }
    });

    public void Add<T, U, V, W>(string eventType, Callback<T, U, V, W> handler) => Keep<Callback<T, U, V, W>>(eventType, (arg1, arg2, arg3, arg4) =>
    {
        try
        {
            if (!hasEnded)
            {
                handler(arg1, arg2, arg3, arg4);
            }
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
        }
    });

    public void End()
    {
        hasEnded = true;
        endings.ForEach(static end => end());
        endings.Clear();
    }

    private void Keep<TCallback>(string eventType, TCallback listener) where TCallback : Delegate
    {
        EventDispatcher.Add(eventType, listener);
        endings.Add(() => EventDispatcher.Remove(eventType, listener));
    }
}
