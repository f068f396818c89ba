namespace Game;

/// <summary>Effects for whose end a view waits.</summary>
public partial class UIBase
{
    private readonly List<int> awaitedFx = [];

    /// <summary>
    /// Plays an effect and goes on when it ends, at the latest after so many milliseconds of real time: it may be missing,
    /// switched off or paused. Closing the view ends the effect, and nothing goes on.
    /// </summary>
    /// <returns>its number, to end it sooner with <see cref="FXSpineManager.DeleteSpine"/></returns>
    protected int PlayThen(
        int effect, Transform host, int depth, uint longest, Action then, float xOffset = 0, float yOffset = 0, float scale = 1)
    {
        var uid = FXSpineManager.Instance.PlaySpineThen(effect, host, prefabName, depth, longest, then, xOffset, yOffset, scale);
        awaitedFx.Add(uid);
        return uid;
    }

    private void EndAwaitedFx()
    {
        awaitedFx.ForEach(static uid => FXSpineManager.Instance.DeleteSpine(uid, false));
        awaitedFx.Clear();
    }
}
