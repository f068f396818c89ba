/*
 * Connects the controls of a question box with the properties and methods of its DialogViewModel.
 * Preprocessing sets the mask options, DataBinding ties texts, sprites and visibility to
 * properties, and EventsBinding ties the buttons to methods. Derived views add the optional
 * groups, such as BindItem or BindCloseButton, in their own DataBinding, if their box has those
 * controls. Enabling and disabling the view also switches GuideLocks.TakesPresses.
 */
using Names = Game.DialogViewModel.Names;

namespace Game;

/// <summary>The view of a question box on its dark mask.</summary>
public abstract class DialogView<T> : UIBase<T> where T : DialogView<T>
{
    private const int ContentLetters = 28;

    /// <summary>Runs when a click on the mask has closed the box.</summary>
    public Action? MaskAction;

    private Text ContentText => FindComponent<Text>("Content");

    public void SetContentTextFormat(int fontSize, TextAnchor align)
    {
        ContentText.FontSize = fontSize;
        ContentText.Alignment = align;
    }

    /// <summary>
    /// Undoes SetContentTextFormat, whose size and alignment otherwise stay on the text for later
    /// questions.
    /// </summary>
    public void ResetContentTextFormat() => SetContentTextFormat(ContentLetters, TextAnchor.MiddleCenter);

    protected override void Preprocessing()
    {
        isMask = true;
        alpha = DEFAULT_MASK_A;
        isClick = true;
        isInterruptStick = true;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Derived views or OpenView may move the box again after this.
        SetAsFirstSibling();
        GuideLocks.TakesPresses = false;
        // Makes the mask clickable again on each opening, before SetMask is called, whatever the
        // last question had set.
        isClick = true;
        SetMask();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Counterpart of OnEnable: the flag stays false just as long as the box is enabled.
        GuideLocks.TakesPresses = true;
    }

    protected override void DataBinding()
    {
        BindFrame();
        BindText("Content", Names.Attr_Content);
        BindVisible("Content", Names.Attr_ContentVisibility);
    }

    /// <summary>
    /// Title and the three buttons, kept apart from the content so that MultiCheckUIView can bind
    /// them without a "Content" text.
    /// </summary>
    protected void BindFrame()
    {
        BindText("titleName", Names.Attr_Title);
        BindText("BtnLeftText", Names.Attr_BtnLeftText);
        BindText("BtnRightText", Names.Attr_BtnRightText);
        BindText("BtnConfirmText", Names.Attr_BtnConfirmText);
        BindSprite("BtnLeftBg", Names.Attr_ImageBtnL);
        BindSprite("BtnRightBg", Names.Attr_ImageBtnR);
        BindSprite("BtnConfirmBg", Names.Attr_ImageBtnC);
        BindVisible("BtnLeft", Names.Attr_BtnLeftVisibility);
        BindVisible("BtnRight", Names.Attr_BtnRightVisibility);
        BindVisible("BtnConfirm", Names.Attr_BtnConfirmVisibility);
    }

    protected override void EventsBinding()
    {
        BindClick("BtnLeft", Names.Event_OnBtnLeftUp);
        BindClick("BtnRight", Names.Event_OnBtnRightUp);
        BindClick("BtnConfirm", Names.Event_OnBtnConfirmUp);
    }

    protected void BindItem()
    {
        BindVisible("Content1", Names.Attr_Content1Visibility);
        BindSprite("Good", Names.Attr_ImageGood);
        BindText("GoodNum", Names.Attr_GoodNum);
        BindText("FinalContent", Names.Attr_FinalContent);
        BindText("TwoContent", Names.Attr_DescContent);
    }

    protected void BindDontShowAgain()
    {
        BindVisible("Content2", Names.Attr_Content2Visibility);
        BindText("Content2", Names.Attr_Content2);
        BindVisible("DontShowAgain", Names.Attr_ToggleDontShowAgainVisibility);
        BindText("DontShowAgainText", Names.Attr_TextToggle);
        // The view model keeps this tick from one question to the next, so hiding the box is not
        // meant to switch it off.
        BindToggle("DontShowAgain", Names.Attr_ToggleDontShowAgainOn).OffWhenDisable = false;
    }

    /// <summary>
    /// Binds both visibility and click here, as EventsBinding covers just the left, right and
    /// confirm buttons.
    /// </summary>
    protected void BindCloseButton()
    {
        BindVisible("BtnClose", Names.Attr_BtnCloseVisibility);
        BindClick("BtnClose", Names.Event_OnBtnCloseUp);
    }

    protected override void OnClickMaskAction()
    {
        // Hides first, so that a MaskAction which shows the box again isn't undone. No button
        // action runs on this path.
        Show(false);
        MaskAction?.Invoke();
        SoundManager.PlayUI(SoundOfClose, false);
    }
}
