namespace Game;

/// <summary>The view of a question box on its dark mask.</summary>
public abstract class DialogView<T> : UIBase where T : DialogView<T>
{
    private const int ContentLetters = 28;

    public static T Instance;

    /// <summary>Runs when a click on the mask has closed the box.</summary>
    public Action MaskAction;

    private Text ContentText => FindComponent<Text>("Content");

    public void SetContentTextFormat(int fontSize, TextAnchor align)
    {
        ContentText.FontSize = fontSize;
        ContentText.Alignment = align;
    }

    public void ResetContentTextFormat() => SetContentTextFormat(ContentLetters, TextAnchor.MiddleCenter);

    protected override void Preprocessing()
    {
        isMask = true;
        alpha = DEFAULT_MASK_A;
        isClick = true;
        isInterruptStick = true;
    }

    protected override void Awake()
    {
        Instance = (T)this;
        AwakeBase(BindingContext.BindingContextMode.MonoBinding, false);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsFirstSibling();
        GuideUIView.IsDownOn = false;
        isClick = true;
        SetMask();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GuideUIView.IsDownOn = true;
    }

    protected override void OnClickMaskAction()
    {
        Show(false);
        MaskAction?.Invoke();
        SoundManager.PlayUI(SoundOfClose, false);
    }
}
