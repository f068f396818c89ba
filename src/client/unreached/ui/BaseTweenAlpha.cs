/*
 * Moves the opacity of a set of images towards a target in Update and then calls back once.
 * TweenAlpha and SetAlpha share the image list, so setting another object's alpha during a tween
 * turns the tween onto that object's images.
 */
namespace Game;

/// <summary>Fades the images of an object at a fixed rate.</summary>
public class BaseTweenAlpha : Behaviour
{
    public bool IncludeChildren = true;

    private readonly List<Image> m_listImage = new();
    private float m_fSrcA;
    private float m_fDstA;

    /// <summary>Opacity a second.</summary>
    private readonly float m_fAmount = 0.8f;

    private bool m_bNeedTween;
    private bool m_bAdd = true;
    private Action? m_actionTweenEnd;

    public void TweenAlpha(Transform tran, float srcA, float dstA, bool includeChildren, Action tweenEnd)
    {
        TakeImages(tran, includeChildren);
        m_fSrcA = srcA;
        m_fDstA = dstA;
        m_actionTweenEnd = tweenEnd;
        m_bNeedTween = srcA != dstA;
        m_bAdd = srcA < dstA;
    }

    public void SetAlpha(Transform tran, float a, bool includeChildren)
    {
        TakeImages(tran, includeChildren);
        SetAlpha(a);
    }

    public void SetAlpha(float a)
    {
        foreach (var image in m_listImage)
        {
            if (image != null)
            {
                image.Color = image.Color with { A = a };
            }
        }
    }

    public void DoAction()
    {
        // The field is cleared before the call, so a callback that starts a new tween keeps the
        // callback it passes.
        var callback = m_actionTweenEnd;
        m_actionTweenEnd = null;
        callback?.Invoke();
    }

    protected override void Update()
    {
        if (!m_bNeedTween)
        {
            return;
        }
        var step = FrameClock.DeltaTime * m_fAmount;
        // The clamp lands the last step exactly on the target, which the equality test below
        // relies on. From 0 to 1 takes 1 / 0.8 = 1.25 seconds.
        m_fSrcA = m_bAdd ? MathF.Min(m_fSrcA + step, m_fDstA) : MathF.Max(m_fSrcA - step, m_fDstA);
        SetAlpha(m_fSrcA);
        if (m_fSrcA == m_fDstA)
        {
            // Cleared before DoAction, as the callback may call TweenAlpha and set it again.
            m_bNeedTween = false;
            DoAction();
        }
    }

    private void TakeImages(Transform tran, bool includeChildren)
    {
        IncludeChildren = includeChildren;
        m_listImage.Clear();
        m_listImage.AddRange(includeChildren ? tran.GetComponentsInChildren<Image>(true) : tran.GetComponents<Image>());
    }
}
