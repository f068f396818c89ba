namespace Game;

/// <summary>One model that somebody waits for. Asking for another one gives up the first.</summary>
public sealed class ActorRequest
{
    private Action? giveUp;

    /// <summary>Calls back at once when the model is there, and never without one.</summary>
    public void Get<T>(ActorPool<T> pool, int model, Action<T> callback) where T : Actor
    {
        GiveUp();
        var hasCome = false;
        var request = pool.GetAsync(model, actor =>
        {
            (hasCome, giveUp) = (true, null);
            callback(actor);
        });
        if (!hasCome)
        {
            giveUp = () => pool.DestroyById(request);
        }
    }

    public void GiveUp()
    {
        giveUp?.Invoke();
        giveUp = null;
    }
}
