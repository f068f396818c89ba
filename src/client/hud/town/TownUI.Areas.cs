namespace Game;

/// <summary>The rows of buttons, which slide out of the way, and what the tutorial does with them.</summary>
public partial class TownUI
{
    public const float TopRightButtonXClose = 800;
    public const float TopRightButtonXOpen = 58;
    public const float RightMoreButtonXClose = 272;
    public const float RightMoreButtonXOpen = -68;

    private const float ButtonWidth = 72;
    private const float Margin = 20;
    private const float OpenGridX = 5;
    private const uint EffectDelay = 300;
    private const float MakeRoomTime = 2;

    private RectTransform mTopRightButtonPanel;
    private Image m_spTopRightButtonsMask;
    private Mask m_maskTopRightButtonsMask;
    private SceneObject m_BtnSwitchTopRight;
    private bool mIsShowTopRight = true;
    private uint mDelayShowFisrtPlayId;

    private RectTransform mRightBottomPanel;
    private RectTransform mRightBottomBg;
    private RectTransform mBackgroundMask;
    private Image m_spBottomRightMask;
    private Mask m_maskBottomRightMask;
    private bool mIsShowRightBottom;
    private Vector2 mRightBottomPanelPos;
    private Vector2 mRightBottomBgPos;

    private RectTransform mMorePanel;
    private Transform mMoreButtons;
    private Transform mSwitchMoreArrow;
    private SceneObject mMorePoint;

    /// <summary>The next press of its switch opens it.</summary>
    private bool mIsShowMore;

    /// <summary>The row below stays open until the player closes it: the tutorial points at it.</summary>
    public bool IsForceOpenRightBottom { get; set; }

    public void SwitchTopRightButton(bool rightNow)
    {
        var isOpening = !mIsShowTopRight;
        if (rightNow || !SceneObject.ActiveInHierarchy)
        {
            SwitchTopRightButtonRightNow(mIsShowTopRight);
        }
        else
        {
            mTopRightButtonPanel.SceneObject.SetActive(true);
            DealTopRightButtonOfMask(true);
            Slide(mTopRightButtonPanel, GetTopRightButtonX(mIsShowTopRight), () =>
            {
                mTopRightButtonPanel.SceneObject.SetActive(mIsShowTopRight);
                DealTopRightButtonOfMask(false);
            });
        }
        // Only its arrow: what is mirrored takes no presses.
        FindTransform("BtnSwitchTopRightImage").LocalScale = new Vector3(isOpening ? 1 : -1, 1, 1);
        DealTopRightButtonOfSpine();
        mIsShowTopRight = isOpening;
    }

    /// <summary>Puts the row where a switch would send it, without switching.</summary>
    /// <param name="isShow">whether it is open now</param>
    public void SwitchTopRightButtonRightNow(bool isShow)
    {
        mTopRightButtonPanel.AnchoredPosition = mTopRightButtonPanel.AnchoredPosition with { X = GetTopRightButtonX(isShow) };
        mTopRightButtonPanel.SceneObject.SetActive(!isShow);
        DealTopRightButtonOfMask(false);
    }

    public void SwitchTopRightButtonToShow()
    {
        if (!mIsShowTopRight)
        {
            SwitchTopRightButton(true);
        }
    }

    public static float GetTopRightButtonX(bool isShow) => isShow ? TopRightButtonXClose : TopRightButtonXOpen;

    public void ShowTopRightButtonsInScene(bool isShow)
    {
        m_spTopRightButtonsMask.SceneObject.SetActive(isShow);
        ShowSwitches();
    }

    public void SwitchRightBottom(bool isShow, bool isRightNow)
    {
        if (IsForceOpenRightBottom)
        {
            return;
        }
        if (isShow == mIsShowRightBottom)
        {
            EndSlide();
            return;
        }
        mIsShowRightBottom = isShow;
        if (SceneObject.ActiveInHierarchy)
        {
            ShowChatTipUI(true, !isShow);
        }
        RefreshRightBottomBgPos(false);
        if (isRightNow || !SceneObject.ActiveInHierarchy)
        {
            PutRightBottom();
            EndSlide();
        }
        else
        {
            DealRightBottomOfMask(true);
            ShowRow(true);
            Slide(mRightBottomPanel, mRightBottomPanelPos.X, EndSlide);
            Slide(mRightBottomBg, mRightBottomBgPos.X);
        }
        Utils.SetTransformZOn(FindTransform("SwitchBottomLeft"), !isShow);
        Utils.SetTransformZOn(FindTransform("SwitchBottomRight"), isShow);

        void EndSlide()
        {
            DealRightBottomOfMask(false);
            ShowRow(mIsShowRightBottom);
        }
    }

    /// <returns>whether it was closed and has to be given back</returns>
    public bool ForceOpenRightBottom()
    {
        var wasClosed = !mIsShowRightBottom;
        SwitchRightBottom(true, true);
        IsForceOpenRightBottom = true;
        return wasClosed;
    }

    /// <summary>Opens the row for one of its buttons.</summary>
    /// <returns>as above</returns>
    public bool LendRightBottom(Transform button) => button.IsChildOf(mRightBottomPanel) && ForceOpenRightBottom();

    /// <summary>Others want its place, too: the chat's last lines.</summary>
    public void GiveBackRightBottom()
    {
        IsForceOpenRightBottom = false;
        SwitchRightBottom(false, false);
    }

    /// <summary>The row is as long as it has buttons.</summary>
    public void RefreshRightBottomBgPos(bool isRightNow)
    {
        var width = ButtonWidth * CountButtons(mRightBottomPanel);
        mBackgroundMask.SizeDelta = mBackgroundMask.SizeDelta with { X = width + Margin };
        mRightBottomBg.SizeDelta = mRightBottomBg.SizeDelta with { X = width + (2 * Margin) };
        mRightBottomPanelPos = mRightBottomPanel.AnchoredPosition with { X = mIsShowRightBottom ? OpenGridX : width };
        mRightBottomBgPos = mRightBottomBg.AnchoredPosition with { X = mIsShowRightBottom ? Margin : width };
        if (isRightNow)
        {
            PutRightBottom();
        }
    }

    /// <summary>The next press of its switch opens it again.</summary>
    public void CloseRightMoreButton()
    {
        mMorePanel.AnchoredPosition = mMorePanel.AnchoredPosition with { X = RightMoreButtonXClose };
        mSwitchMoreArrow.LocalScale = Vector3.One;
        mIsShowMore = true;
        ShowSwitches();
    }

    public float GetRightMoreButtonX() => mIsShowMore ? RightMoreButtonXOpen : RightMoreButtonXClose;

    /// <summary>Makes room for a button that is about to come.</summary>
    /// <param name="offsets">for each of the buttons</param>
    public void MoveAreaButtons(int area, List<SceneObject>? buttons, List<Vector2> offsets)
    {
        var start = area switch
        {
            2 => FindComponent<RectTransform>("ButtonsLeftBase").AnchoredPosition,
            3 => FindComponent<RectTransform>("ButtonsTopRightBase").AnchoredPosition,
            _ => Vector2.Zero,
        };
        for (var i = 0; i < buttons?.Count; i++)
        {
            var button = (RectTransform)buttons[i].Transform;
            if (SceneObject.ActiveInHierarchy)
            {
                StartRoutine(Auto.MoveToAnchoredPosition(button, start + offsets[i], MakeRoomTime, EaseType.Linear));
            }
            else
            {
                button.AnchoredPosition = start + offsets[i];
            }
        }
    }

    private void BindAreas()
    {
        mTopRightButtonPanel = FindComponent<RectTransform>("TopRightButtonPanel");
        m_spTopRightButtonsMask = FindComponent<Image>("TopRightButtonsMask");
        m_maskTopRightButtonsMask = FindComponent<Mask>("TopRightButtonsMask");
        m_BtnSwitchTopRight = FindTransform("BtnSwitchTopRight").SceneObject;
        mRightBottomPanel = FindComponent<RectTransform>("BottomRightButtonGrid");
        mRightBottomBg = FindComponent<RectTransform>("BottomRightBg");
        mBackgroundMask = FindComponent<RectTransform>("BackgroundMask");
        m_spBottomRightMask = FindComponent<Image>("BottomRightMask");
        m_maskBottomRightMask = FindComponent<Mask>("BottomRightMask");
        mMorePanel = FindComponent<RectTransform>("More");
        mMoreButtons = FindTransform("MoreButtons");
        mSwitchMoreArrow = FindTransform("arrow");
        mMorePoint = FindTransform("MorePoint").SceneObject;
        mFastTransMask = FindComponent<Image>("FastTransMask");
        DealTopRightButtonOfMask(false);
        DealRightBottomOfMask(false);
        ShowRow(mIsShowRightBottom);
    }

    private void ShowRow(bool isShow)
    {
        mRightBottomPanel.SceneObject.SetActive(isShow);
        mRightBottomBg.SceneObject.SetActive(isShow);
    }

    /// <summary>Clips the row while it slides.</summary>
    private void DealTopRightButtonOfMask(bool isOn) => m_spTopRightButtonsMask.Enabled = m_maskTopRightButtonsMask.Enabled = isOn;

    private void DealRightBottomOfMask(bool isOn) => m_spBottomRightMask.Enabled = m_maskBottomRightMask.Enabled = isOn;

    /// <summary>Effects aren't clipped: they go before the row does and come after it.</summary>
    private void DealTopRightButtonOfSpine()
    {
        var effects = mTopRightButtonPanel.SceneObject.GetComponentsInChildren<ActorFXSpine>(true);
        if (mIsShowTopRight)
        {
            TimerHeap.DelTimer(mDelayShowFisrtPlayId);
            effects.ForEach(effect => effect.SceneObject.SetActive(false));
        }
        else
        {
            DelayShowFisrtPlayFX(EffectDelay, effects);
        }
    }

    private void DelayShowFisrtPlayFX(uint time, List<ActorFXSpine> effects)
    {
        TimerHeap.DelTimer(mDelayShowFisrtPlayId);
        mDelayShowFisrtPlayId = TimerHeap.AddTimer(time, 0, () =>
        {
            foreach (var effect in effects.Where(effect => effect))
            {
                effect.SceneObject.SetActive(true);
            }
        });
    }

    private void OnClickRightBottom(SceneObject go)
    {
        IsForceOpenRightBottom = false;
        SwitchRightBottom(!mIsShowRightBottom, false);
    }

    /// <summary>A row without buttons has no switch.</summary>
    private void ShowSwitches()
    {
        m_BtnSwitchTopRight.SetActive(m_spTopRightButtonsMask.SceneObject.ActiveSelf && CountButtons(mTopRightButtonPanel) > 0);
        var hasMore = CountButtons(mMoreButtons) > 0;
        mMorePanel.SceneObject.SetActive(hasMore && !mIsShowMore);
        Show("btnSwitch", hasMore);
        ShowDotsOfSwitches();
    }

    private static int CountButtons(Transform row)
    {
        var count = 0;
        for (var i = 0; i < row.ChildCount; i++)
        {
            count += row.GetChild(i).SceneObject.ActiveSelf ? 1 : 0;
        }
        return count;
    }

    private void PutRightBottom()
    {
        StopSlide(mRightBottomPanel);
        StopSlide(mRightBottomBg);
        (mRightBottomPanel.AnchoredPosition, mRightBottomBg.AnchoredPosition) = (mRightBottomPanelPos, mRightBottomBgPos);
    }

    private void SwitchRightMoreButton(SceneObject? go)
    {
        var x = GetRightMoreButtonX();
        mSwitchMoreArrow.LocalScale = new Vector3(mIsShowMore ? -1 : 1, 1, 1);
        mMorePoint.SetActive(false);
        mIsShowMore = !mIsShowMore;
        mMorePanel.SceneObject.SetActive(true);
        Slide(mMorePanel, x, ShowSwitches);
    }
}
