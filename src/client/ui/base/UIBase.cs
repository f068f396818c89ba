namespace Game;

/// <summary>How a view meets the UI stack.</summary>
public enum UIType
{
    NonPush = 0,

    /// <summary>Covers what was open; closing it brings that back.</summary>
    FullScreen = 1,

    /// <summary>On top of the current full-screen view, and restored together with it.</summary>
    Pop = 2,
}

/// <summary>
/// The base of every view. The UI manager opens it by its template's name; it is kept when it is hidden and shown again.
/// A view sets its attributes in <see cref="Preprocessing"/>.
/// </summary>
public partial class UIBase : BaseUIBehaviour
{
    public const float DEFAULT_MASK_A = 0.7f;

    protected const int SoundOfClose = 10037;

    private const int depth_default = -100;
    private const float MaskSize = 20000;

    /// <summary>Seconds in which the second click of a double click meets the view that the first one opened.</summary>
    private const float DoubleClickTime = 0.3f;

    private UIType _uiType;
    private bool _isVisible = true;
    private string _prefabName = "";
    private int _uiDepth = depth_default;
    private bool _inited;
    private object _CustomData;
    [Saved] private bool _hideMainCamera;
    private float shownAt;

    /// <summary>Opening the view interrupts the joystick.</summary>
    public bool isInterruptStick = true;

    /// <summary>Opening the view ends the role's walk to an NPC.</summary>
    public bool isEndNav;

    /// <summary>The view neither hides skeletal effects below it nor is hidden for them.</summary>
    public bool isIgnoreToSpine;

    public string ButtonCloseName = "CloseBtn";

    private bool hasReleased;
    private bool isIgnoreHideMainCamera = true;

    public bool isMask;
    public float alpha;

    /// <summary>A click on the mask closes the view.</summary>
    public bool isClick;

    /// <summary>The mask lets clicks through.</summary>
    public bool isIgnoreCollider;

    /// <summary>The view is made anew for every opening. Without it, it is kept when it is hidden.</summary>
    public bool isReleasedWhenHidden;

    protected SceneObject goMask;

    /// <summary>Another full-screen view opened over this one: it hides without its motion, once.</summary>
    [NotSaved] public bool isBeenPushed;

    private bool _isMotion;
    private bool isPrepared;

    public UIType uiType
    {
        get => _uiType;
        set => _uiType = value;
    }

    public bool isVisible => _isVisible;

    public string prefabName => _prefabName;

    public bool inited => _inited;

    public bool isMotion => _isMotion;

    public object CustomData
    {
        get => _CustomData;
        set => _CustomData = value;
    }

    /// <summary>The view covers the screen, so the world behind it need not be drawn. Not while it is still moving in.</summary>
    public bool hideMainCamera
    {
        get => _hideMainCamera && !_isMotion && !isIgnoreHideMainCamera;
        set => _hideMainCamera = value;
    }

    public int uiDepth
    {
        get
        {
            if (_uiDepth == depth_default)
            {
                _uiDepth = FindDepth();
            }
            return _uiDepth;
        }
    }

    public static bool IsNeedPush(UIType uiType) => uiType is UIType.FullScreen or UIType.Pop;

    public bool GetIsIgnoreToSpine() => uiType == UIType.FullScreen || isIgnoreToSpine;

    public void Init(string name)
    {
        _prefabName = name;
        _inited = true;
        Prepare();
        if (IsActiveAndEnabled)
        {
            UIManagerControl.Guide?.OnViewShown(prefabName, true); // it was shown before it had a name
        }
        SetMask();
        _isVisible = false;
    }

    /// <summary>
    /// Ends the view's part in what the player sees: what it covered comes back, and it doesn't. <see cref="Show"/> only
    /// hides it until the views below are restored.
    /// </summary>
    public void Close()
    {
        Show(false);
        UIStackManager.Instance.Leave(prefabName);
    }

    /// <summary>For the view of an event that ends while the player looks at it.</summary>
    public void CloseAsOver()
    {
        Toast.ShowNotNow();
        Close();
    }

    public virtual void Show(bool isShow)
    {
        isIgnoreHideMainCamera = false;
        _isVisible = isShow;
        if (isShow)
        {
            _isMotion = true;
            if (ShowSetting())
            {
                return;
            }
        }
        else
        {
            EndAwaitedFx();
            if (!DisAppear())
            {
                HideSetting();
            }
        }
        SetMainCameraEnable();
    }

    public bool ShowSetting()
    {
        ShowContent();
        var isMoving = Appear();
        UpdateDataUI();
        RestorePage();
        return isMoving;
    }

    /// <summary>A link leads to another page of the open view.</summary>
    public void FillAnew() => UpdateDataUI();

    public bool Appear() => PrivateMotionOpen();

    public bool DisAppear() => PrivateMotionClose();

    public void ShowContent()
    {
        if (this == null)
        {
            return;
        }
        SceneObject.SetActive(true);
        if (prefabName is not ("WaitingUI" or "WaitUI"))
        {
            EventDispatcher.Broadcast(UIManagerControl.EventNames.UIOpenOfSuccess, prefabName);
        }
    }

    public void HideContent()
    {
        if (this != null)
        {
            SceneObject.SetActive(false);
        }
    }

    public void HideSetting()
    {
        HidePage();
        HideContent();
        ReleaseSelf(isReleasedWhenHidden && SystemConfig.IsReleaseResourceOn);
        if (!UIManagerControl.IsSpecialUI(prefabName))
        {
            UIManagerControl.Guide?.OnViewClosed();
        }
        if (!UIQueueManager.Instance.CheckQueue(PopCondition.None))
        {
            UIManagerControl.Guide?.OnScreenFree(uiType != UIType.FullScreen);
        }
    }

    public void SetMask(float alph, bool mask, bool click)
    {
        alpha = alph;
        isMask = mask;
        isClick = click;
        SetMask();
    }

    /// <summary>Builds the mask behind the view, or brings it in line with the attributes.</summary>
    public void SetMask()
    {
        if (!isMask)
        {
            ShowMask(false);
            return;
        }
        if (goMask == null)
        {
            MakeMask();
        }
        SetMaskClicks();
        goMask!.GetComponent<Image>()!.Color = new Color(0, 0, 0, alpha);
        goMask.SetActive(true);
    }

    public void ShowMask(bool isShow)
    {
        if (goMask != null)
        {
            goMask.SetActive(isShow);
        }
    }

    /// <summary>Moves the mask out of the view, so that the view can move without it.</summary>
    public void SetMaskNonLink()
    {
        if (goMask != null)
        {
            goMask.Transform.SetParent(Transform.Parent, false);
            goMask.Transform.SiblingIndex = Transform.SiblingIndex - 1;
        }
    }

    public void SetMaskToLink()
    {
        if (goMask != null)
        {
            goMask.Transform.SetParent(Transform, false);
            goMask.Transform.SetAsFirstSibling();
        }
    }

    public void OnClickMask(SceneObject go)
    {
        if (isClick && FrameClock.UnscaledTime - shownAt > DoubleClickTime)
        {
            OnClickMaskAction();
        }
    }

    public void SetMainCameraEnable()
    {
        _isMotion = false;
        if (!UIManagerControl.IsSpecialUI(prefabName))
        {
            UIManagerControl.Instance.SetMainCameraEnable();
        }
    }

    public void SetAsFirstSibling() => Transform.SetAsFirstSibling();

    public void SetAsLastSibling() => Transform.SetAsLastSibling();

    public void SetSiblingIndex(int index) => Transform.SiblingIndex = index;

    protected override void Awake()
    {
        Prepare();
        base.Awake();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ReleaseSelf(true);
    }

    protected override void InitUI()
    {
        base.InitUI();
        if (FindIfExist(ButtonCloseName)?.GetComponent<ButtonCustom>() is { } button)
        {
            button.onClickCustom = OnClickCloseBtn;
        }
    }

    protected virtual void OnClickCloseBtn(SceneObject go) => OnClickMaskAction();

    /// <summary>Sets the view's attributes, once, before it is first shown and its mask is built.</summary>
    protected virtual void Preprocessing()
    {
    }

    protected override void OnEnable()
    {
        shownAt = FrameClock.UnscaledTime;
        _uiDepth = depth_default;
        if (isInterruptStick)
        {
            EventDispatcher.Broadcast(UIManagerControl.EventNames.InterruptStick);
        }
        UIManagerControl.Guide?.OnViewShown(prefabName, true);
        if (isEndNav)
        {
            EventDispatcher.Broadcast(UIManagerControl.EventNames.EndWalk);
        }
        UIManagerControl.Instance.RefreshlistOpenUI(this, true);
    }

    protected override void OnDisable()
    {
        EndAwaitedFx();
        UIManagerControl.Guide?.OnViewShown(prefabName, false);
        UIManagerControl.Instance.RefreshlistOpenUI(this, false);
    }

    /// <summary>On every hiding, and with true when the view shall go or is gone.</summary>
    protected virtual void ReleaseSelf(bool destroy)
    {
        if (hasReleased || !destroy)
        {
            return;
        }
        hasReleased = true;
        // The same view may have been opened anew before this one was gone.
        var current = UIManagerControl.Instance.GetUIIfExist(prefabName);
        if (prefabName.Length > 0 && (current is null || ReferenceEquals(current, this)))
        {
            UIManagerControl.Instance.UnLoadUIPrefab(prefabName);
        }
    }

    protected virtual void OnClickMaskAction()
    {
        Close();
        SoundManager.PlayUI(SoundOfClose, false);
    }

    /// <summary>Fills the view, on every showing.</summary>
    protected virtual void UpdateDataUI()
    {
    }

    /// <summary>Hears of what changes while the view is open; the next showing fills it anyway.</summary>
    protected void ListenWhileShown(string eventType, Callback handler) => Listen(eventType, () =>
    {
        if (SceneObject.ActiveInHierarchy)
        {
            handler();
        }
    });

    protected virtual void ActionOpen()
    {
        SetMaskToLink();
        SetMainCameraEnable();
    }

    protected virtual void ActionClose()
    {
        SetMaskToLink();
        HideSetting();
    }

    private bool PrivateMotionOpen() => UIMotionSystem.IsUIMotionSystemOn && GetMotion() is { } motion && motion.MotionOpen(() =>
    {
        if (this != null)
        {
            ActionOpen();
        }
    });

    private bool PrivateMotionClose()
    {
        var motion = GetMotion();
        if (isBeenPushed)
        {
            isBeenPushed = false;
            motion?.OnMotionEnd();
            return false;
        }
        return UIMotionSystem.IsUIMotionSystemOn && motion != null && motion.MotionClose(() =>
        {
            if (this != null)
            {
                ActionClose();
            }
        });
    }

    private UIMotion? GetMotion() => GetComponent<UIMotion>() is { Enabled: true } motion ? motion : null;

    private void Prepare()
    {
        if (!isPrepared)
        {
            isPrepared = true;
            Preprocessing();
        }
    }

    private int FindDepth()
    {
        if (GetComponentInParent<DepthOfUI>() is { } depth)
        {
            return depth.SortingOrder;
        }
        return GetComponentInParent<Canvas>() is { } canvas ? canvas.SortingOrder : depth_default;
    }

    private void MakeMask()
    {
        goMask = new SceneObject("Mask2Common", typeof(RectTransform)) { Layer = LayerSystem.NameToLayer("UI") };
        var rect = (RectTransform)goMask.Transform;
        rect.SetParent(Transform, false);
        ViewTools.ResetTransform(rect);
        rect.SizeDelta = new Vector2(MaskSize, MaskSize);
        rect.SetAsFirstSibling();
        goMask.AddComponent<Image>();
    }

    private void SetMaskClicks()
    {
        var passThrough = goMask.GetComponent<IgnoreCanvasRaycast>();
        if (isIgnoreCollider)
        {
            XUtility.AddMissingComponent<IgnoreCanvasRaycast>(goMask).Enabled = true;
            return;
        }
        if (passThrough != null)
        {
            passThrough.Enabled = false;
        }
        var button = isClick ? XUtility.AddMissingComponent<ButtonCustom>(goMask) : goMask.GetComponent<ButtonCustom>();
        if (button == null)
        {
            return;
        }
        button.Enabled = isClick;
        if (isClick)
        {
            button.onClickCustom = OnClickMask;
        }
    }
}
