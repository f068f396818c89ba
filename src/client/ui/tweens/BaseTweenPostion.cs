namespace Game;

public class BaseTweenPostion : BaseTween
{
    private Vector3 dstPos;
    private Vector3 veloCityVector;

    public void MoveTo(Vector3 dstPosition, float duration, Action callback)
    {
        finishCallBack = callback;
        MoveTo(dstPosition, duration);
    }

    public void MoveTo(Vector3 dstPosition, float duration)
    {
        dstPos = dstPosition;
        veloCityVector = (dstPos - Transform.LocalPosition) / duration;
        Begin(duration);
    }

    public void Reset(bool animOn, bool isBackToLocalZero)
    {
        Restart(animOn);
        if (isBackToLocalZero)
        {
            Transform.LocalPosition = Vector3.Zero;
        }
    }

    protected override void Step(float seconds) => Transform.LocalPosition += veloCityVector * seconds;

    protected override void Arrive() => Transform.LocalPosition = dstPos;
}
