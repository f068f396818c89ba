namespace Game;

public class BaseTweenScale : BaseTween
{
    private Vector3 dstScale;
    private Vector3 veloCityScaleChange;

    public void ChangeScaleTo(Vector3 dstPosition, float duration, Action callback)
    {
        finishCallBack = callback;
        ChangeScaleTo(dstPosition, duration);
    }

    public void ChangeScaleTo(Vector3 scale, float duration)
    {
        dstScale = scale;
        veloCityScaleChange = (dstScale - Transform.LocalScale) / duration;
        Begin(duration);
    }

    public void ResetAll() => Restart();

    protected override void Step(float seconds) => Transform.LocalScale += veloCityScaleChange * seconds;

    protected override void Arrive() => Transform.LocalScale = dstScale;
}
