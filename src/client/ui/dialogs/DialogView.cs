using Model = Game.DialogViewModel;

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

    protected override void DataBinding()
    {
        BindText("titleName", nameof(Model.Title));
        BindText("Content", nameof(Model.Content));
        BindVisible("Content", nameof(Model.ContentVisibility));
        BindText("BtnLeftText", nameof(Model.BtnLeftText));
        BindText("BtnRightText", nameof(Model.BtnRightText));
        BindText("BtnConfirmText", nameof(Model.BtnConfirmText));
        BindSprite("BtnLeftBg", nameof(Model.ImageBtnL));
        BindSprite("BtnRightBg", nameof(Model.ImageBtnR));
        BindSprite("BtnConfirmBg", nameof(Model.ImageBtnC));
        BindVisible("BtnLeft", nameof(Model.BtnLeftVisibility));
        BindVisible("BtnRight", nameof(Model.BtnRightVisibility));
        BindVisible("BtnConfirm", nameof(Model.BtnConfirmVisibility));
    }

    protected override void EventsBinding()
    {
        BindClick("BtnLeft", nameof(Model.OnBtnLeftUp));
        BindClick("BtnRight", nameof(Model.OnBtnRightUp));
        BindClick("BtnConfirm", nameof(Model.OnBtnConfirmUp));
    }

    protected void BindItem()
    {
        BindVisible("Content1", nameof(Model.Content1Visibility));
        BindSprite("Good", nameof(Model.ImageGood));
        BindText("GoodNum", nameof(Model.GoodNum));
        BindText("FinalContent", nameof(Model.FinalContent));
        BindText("TwoContent", nameof(Model.DescContent));
    }

    protected void BindDontShowAgain()
    {
        BindVisible("Content2", nameof(Model.Content2Visibility));
        BindText("Content2", nameof(Model.Content2));
        BindVisible("DontShowAgain", nameof(Model.ToggleDontShowAgainVisibility));
        BindText("DontShowAgainText", nameof(Model.TextToggle));
        BindToggle("DontShowAgain", nameof(Model.ToggleDontShowAgainOn)).OffWhenDisable = false;
    }

    protected void BindCloseButton()
    {
        BindVisible("BtnClose", nameof(Model.BtnCloseVisibility));
        BindClick("BtnClose", nameof(Model.OnBtnCloseUp));
    }

    protected override void OnClickMaskAction()
    {
        Show(false);
        MaskAction?.Invoke();
        SoundManager.PlayUI(SoundOfClose, false);
    }
}
