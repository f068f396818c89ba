namespace Game;

/// <summary>Effects for whose end somebody waits.</summary>
public partial class FXSpineManager
{
    /// <summary>By the numbers of their effects.</summary>
    private readonly Dictionary<int, (uint Timer, Action? Then)> waits = [];

    /// <summary>
    /// Plays an effect and goes on once: when it ends, or after so many milliseconds of real time, since an effect can be
    /// missing or switched off, or stand still in a paused fight. Views use <see cref="UIBase.PlayThen"/>.
    /// </summary>
    /// <returns>its number, also where there is no effect: <see cref="DeleteSpine"/> ends the waiting with it</returns>
    public int PlaySpineThen(
        int templateId,
        Transform host,
        string uibase,
        int depthValue,
        uint longest,
        Action? then,
        float xOffset = 0,
        float yOffset = 0,
        float scale = 1)
    {
        var uid = 0;
        uid = PlaySpine(templateId, host, uibase, depthValue, GoOn, xOffset: xOffset, yOffset: yOffset, xScale: scale, yScale: scale);
        if (uid == 0)
        {
            uid = ++m_fxOfcounter;
        }
        waits.Add(uid, (TimerHeap.AddRealTimer(longest, GoOn), then));
        return uid;

        void GoOn() => EndWaiting(uid, true);
    }

    private void EndWaiting(int uid, bool isCallback)
    {
        if (!waits.Remove(uid, out var wait))
        {
            return;
        }
        TimerHeap.DelTimer(wait.Timer);
        if (isCallback)
        {
            wait.Then?.Invoke();
        }
    }
}
