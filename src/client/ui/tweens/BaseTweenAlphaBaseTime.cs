namespace Game;

/// <summary>Fades the whole object after a delay.</summary>
public class BaseTweenAlphaBaseTime : BaseTween
{
    private float alphaDst;
    private float velocityAlpha;
    private CanvasGroup canvasGroup;

    private CanvasGroup Group => canvasGroup != null ? canvasGroup : canvasGroup = XUtility.AddMissingComponent<CanvasGroup>(SceneObject);

    public void TweenAlpha(float srcAlhpa, float dstAlpha, float delay, float duration, Action actionFinish)
    {
        finishCallBack = actionFinish;
        TweenAlpha(srcAlhpa, dstAlpha, delay, duration);
    }

    public void TweenAlpha(float srcAlhpa, float dstAlpha, float delay, float duration)
    {
        SetAlpha(srcAlhpa);
        alphaDst = dstAlpha;
        velocityAlpha = (dstAlpha - srcAlhpa) / duration;
        Begin(duration, delay);
    }

    public void TweenAlphaToDst(float dstAlpha, float delay, float duration) => TweenAlpha(Group.Alpha, dstAlpha, delay, duration);

    public void SetAlpha(float alpha) => Group.Alpha = alpha;

    public void Reset(bool animOn, float alpha)
    {
        Restart(animOn);
        SetAlpha(alpha);
    }

    protected override void Awake() => _ = Group;

    protected override void Step(float seconds) => Group.Alpha = Math.Clamp(Group.Alpha + velocityAlpha * seconds, 0, 1);

    protected override void Arrive() => Group.Alpha = alphaDst;
}
