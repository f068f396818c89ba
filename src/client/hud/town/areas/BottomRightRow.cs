namespace Game;

/// <summary>The buttons for what makes the role stronger. The row slides out of the lower corner.</summary>
public class BottomRightRow
{
    private const float ButtonWidth = 72;
    private const float Margin = 20;
    private const float OpenGridX = 5;

    private readonly BaseUIBehaviour view;
    private readonly Slides slides;
    private readonly Action<bool> switched;
    private readonly RectTransform mRightBottomPanel;
    private readonly RectTransform mRightBottomBg;
    private readonly RectTransform mBackgroundMask;
    private readonly Image m_spBottomRightMask;
    private readonly Mask m_maskBottomRightMask;
    private Vector2 mRightBottomPanelPos;
    private Vector2 mRightBottomBgPos;

    /// <param name="switched">told whether the row takes its place</param>
    public BottomRightRow(BaseUIBehaviour view, Slides slides, Action<bool> switched)
    {
        (this.view, this.slides, this.switched) = (view, slides, switched);
        mRightBottomPanel = view.FindComponent<RectTransform>("BottomRightButtonGrid");
        mRightBottomBg = view.FindComponent<RectTransform>("BottomRightBg");
        mBackgroundMask = view.FindComponent<RectTransform>("BackgroundMask");
        m_spBottomRightMask = view.FindComponent<Image>("BottomRightMask");
        m_maskBottomRightMask = view.FindComponent<Mask>("BottomRightMask");
        view.FindComponent<ButtonCustom>("btnSwitchBottom").onClickCustom = _ => OnClickRightBottom();
        EndSlide();
    }

    public Transform Buttons => mRightBottomPanel;

    public bool IsOpen { get; private set; }

    /// <summary>It stays open until the player closes it: the tutorial points at it.</summary>
    public bool IsForceOpen { get; set; }

    public void Switch(bool isShow, bool isRightNow)
    {
        if (IsForceOpen)
        {
            return;
        }
        if (isShow == IsOpen)
        {
            EndSlide();
            return;
        }
        IsOpen = isShow;
        switched(isShow);
        Measure(false);
        if (isRightNow || !view.SceneObject.ActiveInHierarchy)
        {
            Put();
            EndSlide();
        }
        else
        {
            DealRightBottomOfMask(true);
            ShowRow(true);
            slides.Slide(mRightBottomPanel, mRightBottomPanelPos.X, EndSlide);
            slides.Slide(mRightBottomBg, mRightBottomBgPos.X);
        }
        Utils.SetTransformZOn(view.FindTransform("SwitchBottomLeft"), !isShow);
        Utils.SetTransformZOn(view.FindTransform("SwitchBottomRight"), isShow);
    }

    /// <returns>whether it was closed and has to be given back</returns>
    public bool ForceOpen()
    {
        var wasClosed = !IsOpen;
        Switch(true, true);
        IsForceOpen = true;
        return wasClosed;
    }

    /// <summary>The row is as long as it has buttons.</summary>
    public void Measure(bool isRightNow)
    {
        var width = ButtonWidth * mRightBottomPanel.Count(static button => button.SceneObject.ActiveSelf);
        mBackgroundMask.SizeDelta = mBackgroundMask.SizeDelta with { X = width + Margin };
        mRightBottomBg.SizeDelta = mRightBottomBg.SizeDelta with { X = width + (2 * Margin) };
        mRightBottomPanelPos = mRightBottomPanel.AnchoredPosition with { X = IsOpen ? OpenGridX : width };
        mRightBottomBgPos = mRightBottomBg.AnchoredPosition with { X = IsOpen ? Margin : width };
        if (isRightNow)
        {
            Put();
        }
    }

    private void OnClickRightBottom()
    {
        IsForceOpen = false;
        Switch(!IsOpen, false);
    }

    private void EndSlide()
    {
        DealRightBottomOfMask(false);
        ShowRow(IsOpen);
    }

    private void Put()
    {
        slides.Stop(mRightBottomPanel);
        slides.Stop(mRightBottomBg);
        (mRightBottomPanel.AnchoredPosition, mRightBottomBg.AnchoredPosition) = (mRightBottomPanelPos, mRightBottomBgPos);
    }

    private void ShowRow(bool isShow)
    {
        mRightBottomPanel.SceneObject.SetActive(isShow);
        mRightBottomBg.SceneObject.SetActive(isShow);
    }

    /// <summary>Clips the row while it slides.</summary>
    private void DealRightBottomOfMask(bool isOn) => m_spBottomRightMask.Enabled = m_maskBottomRightMask.Enabled = isOn;
}
