/*
 * Resizes a RectTransform at constant velocity through the Step, Arrive and Finish overrides of
 * BaseTween.
 */
namespace Game;

public class BaseTweenChangeSize : BaseTween
{
    private Vector2 m_dstSize;
    private Vector2 velocityVector;

    private RectTransform Rect => (RectTransform)Transform;

    public void ChangeTo(Vector3 dstPosition, float duration, Action callback)
    {
        finishCallBack = callback;
        ChangeTo(new Vector2(dstPosition.X, dstPosition.Y), duration);
    }

    public void ChangeTo(Vector2 dstSize, float duration)
    {
        m_dstSize = dstSize;
        // Growing from 100 to 300 in 0.5 seconds gives 400 a second.
        velocityVector = (m_dstSize - Rect.SizeDelta) / duration;
        Begin(duration);
    }

    public void ResetAll() => Restart();

    protected override void Step(float seconds) => Rect.SizeDelta += velocityVector * seconds;

    /// <summary>
    /// Sets the size outright, so rounding in the summed steps does not remain.
    /// </summary>
    protected override void Arrive() => Rect.SizeDelta = m_dstSize;

    /// <summary>Unlike the others it calls back once.</summary>
    protected override void Finish()
    {
        var callback = finishCallBack;
        // Cleared first, so the callback can set a new one.
        finishCallBack = null;
        callback?.Invoke();
    }
}
