namespace Game;

/// <summary>The buttons beside the map. They slide out at the right.</summary>
public class TopRightRow
{
    private const uint EffectDelay = 300;

    private readonly BaseUIBehaviour view;
    private readonly Slides slides;
    private readonly SceneObject m_BtnSwitchTopRight;
    private readonly RectTransform mTopRightButtonPanel;
    private readonly Image m_spTopRightButtonsMask;
    private readonly Mask m_maskTopRightButtonsMask;
    private bool mIsShowTopRight = true;
    private uint mDelayShowFisrtPlayId;

    public TopRightRow(BaseUIBehaviour view, Slides slides)
    {
        (this.view, this.slides) = (view, slides);
        mTopRightButtonPanel = view.FindComponent<RectTransform>("TopRightButtonPanel");
        m_spTopRightButtonsMask = view.FindComponent<Image>("TopRightButtonsMask");
        m_maskTopRightButtonsMask = view.FindComponent<Mask>("TopRightButtonsMask");
        m_BtnSwitchTopRight = view.FindTransform("BtnSwitchTopRight").SceneObject;
        m_BtnSwitchTopRight.GetComponent<ButtonCustom>()!.onClickCustom = _ => Switch(false);
        DealTopRightButtonOfMask(false);
    }

    public void Switch(bool rightNow)
    {
        var isOpening = !mIsShowTopRight;
        if (rightNow || !view.SceneObject.ActiveInHierarchy)
        {
            Put(mIsShowTopRight);
        }
        else
        {
            mTopRightButtonPanel.SceneObject.SetActive(true);
            DealTopRightButtonOfMask(true);
            slides.Slide(mTopRightButtonPanel, TownUI.GetTopRightButtonX(mIsShowTopRight), () =>
            {
                mTopRightButtonPanel.SceneObject.SetActive(mIsShowTopRight);
                DealTopRightButtonOfMask(false);
            });
        }
        // Only its arrow: what is mirrored takes no presses.
        view.FindTransform("BtnSwitchTopRightImage").LocalScale = new Vector3(isOpening ? 1 : -1, 1, 1);
        DealTopRightButtonOfSpine();
        mIsShowTopRight = isOpening;
    }

    /// <summary>Puts the row where a switch would send it, without switching.</summary>
    /// <param name="isShow">whether it is open now</param>
    public void Put(bool isShow)
    {
        slides.Stop(mTopRightButtonPanel);
        mTopRightButtonPanel.AnchoredPosition = mTopRightButtonPanel.AnchoredPosition with { X = TownUI.GetTopRightButtonX(isShow) };
        mTopRightButtonPanel.SceneObject.SetActive(!isShow);
        DealTopRightButtonOfMask(false);
    }

    public void Open()
    {
        if (!mIsShowTopRight)
        {
            Switch(true);
        }
    }

    public void ShowInScene(bool isShow) => m_spTopRightButtonsMask.SceneObject.SetActive(isShow);

    /// <summary>A row without buttons has none.</summary>
    public void ShowSwitch() => m_BtnSwitchTopRight.SetActive(
        m_spTopRightButtonsMask.SceneObject.ActiveSelf && mTopRightButtonPanel.Any(static button => button.SceneObject.ActiveSelf));

    /// <summary>Clips the row while it slides.</summary>
    private void DealTopRightButtonOfMask(bool isOn) => m_spTopRightButtonsMask.Enabled = m_maskTopRightButtonsMask.Enabled = isOn;

    /// <summary>Effects aren't clipped: they go before the row does and come after it.</summary>
    private void DealTopRightButtonOfSpine()
    {
        var effects = mTopRightButtonPanel.SceneObject.GetComponentsInChildren<ActorFXSpine>(true);
        TimerHeap.DelTimer(mDelayShowFisrtPlayId);
        if (mIsShowTopRight)
        {
            effects.ForEach(static effect => effect.SceneObject.SetActive(false));
        }
        else
        {
            DelayShowFisrtPlayFX(effects);
        }
    }

    private void DelayShowFisrtPlayFX(List<ActorFXSpine> effects) => mDelayShowFisrtPlayId = TimerHeap.AddTimer(EffectDelay, 0, () =>
    {
        foreach (var effect in effects.Where(static effect => effect))
        {
            effect.SceneObject.SetActive(true);
        }
    });
}
