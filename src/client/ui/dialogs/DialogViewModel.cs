namespace Game;

/// <summary>
/// What every question box can show: a title, one of three contents and up to three buttons.
/// A box shows one question at a time; the next takes its place, and the actions of the first never run.
/// </summary>
public abstract partial class DialogViewModel : ViewModelBase
{
    protected const string Orange = ButtonColorMgr.BTN.ORANGE;
    protected const string Yellow = ButtonColorMgr.BTN.YELLOW;

    private const int CancelLabel = 500012;
    internal const int ConfirmLabel = 330019;

    public Action? m_actionL;
    public Action? m_actionR;
    public Action? m_actionConfirm;

    /// <summary>Runs once; without it the close button acts as the left one.</summary>
    public Action? m_actionClose;

    public Action<bool>? m_changeToggle;

    protected enum Layout
    {
        Text,
        Item,
        Toggle,
    }

    /// <summary>The right button closes the box. Its own action may change that for the next press.</summary>
    public bool BtnRclose { get; set; }

    public bool BtnLeftVisibility { get; set => Set(ref field, value); }

    public bool BtnRightVisibility { get; set => Set(ref field, value); }

    public bool BtnConfirmVisibility { get; set => Set(ref field, value); }

    public bool BtnCloseVisibility { get; set => Set(ref field, value); }

    public string BtnLeftText { get; set => Set(ref field, value); }

    public string BtnRightText { get; set => Set(ref field, value); }

    public string BtnConfirmText { get => field ?? Words.Of(ConfirmLabel); set => Set(ref field, value); }

    public SpriteRenderer? ImageBtnL { get; set => Set(ref field, value); }

    public SpriteRenderer? ImageBtnR { get; set => Set(ref field, value); }

    public SpriteRenderer? ImageBtnC { get; set => Set(ref field, value); }

    public string Title { get; set => Set(ref field, string.IsNullOrEmpty(value) ? Words.Of(DefaultTitle) : value); }

    public bool ContentVisibility { get; set => Set(ref field, value); }

    public string Content { get; set => Set(ref field, value); }

    public bool Content1Visibility { get; set => Set(ref field, value); }

    public SpriteRenderer? ImageGood { get; set => Set(ref field, value); }

    public string GoodNum { get; set => Set(ref field, value); }

    public string FirstContent { get; set => Set(ref field, value); }

    public string FinalContent { get; set => Set(ref field, value); }

    public string DescContent { get; set => Set(ref field, value); }

    public bool Content2Visibility { get; set => Set(ref field, value); }

    public string Content2 { get; set => Set(ref field, value); }

    public bool ToggleDontShowAgainVisibility { get; set => Set(ref field, value); }

    public string TextToggle { get; set => Set(ref field, value); }

    /// <summary>Kept from one question to the next.</summary>
    public bool ToggleDontShowAgainOn
    {
        get;
        set
        {
            field = value;
            m_changeToggle?.Invoke(value);
            NotifyProperty(nameof(ToggleDontShowAgainOn), value);
        }
    }

    public bool TextPriceVisibility { get; set => Set(ref field, value); }

    public string TextPrice { get; set => Set(ref field, value); }

    protected virtual int DefaultTitle => 621264;

    public void Close()
    {
        if (this != null)
        {
            GetComponent<UIBase>()!.Show(false);
        }
    }

    public void OnBtnLeftUp()
    {
        Close();
        m_actionL?.Invoke();
    }

    public virtual void OnBtnRightUp()
    {
        if (BtnRclose)
        {
            Close();
        }
        m_actionR?.Invoke();
    }

    public virtual void OnBtnConfirmUp()
    {
        Close();
        m_actionConfirm?.Invoke();
    }

    public virtual void OnBtnCloseUp()
    {
        Close();
        var action = m_actionClose ?? m_actionL;
        m_actionClose = null;
        action?.Invoke();
    }

    /// <summary>Gives the close button an action of its own, and shows the button for it.</summary>
    public void SetActionClose(Action? actionClose)
    {
        m_actionClose = actionClose;
        BtnCloseVisibility |= actionClose != null;
    }

    /// <summary>Opens a box in front of the other views of its root; on the root of the loading screens behind them.</summary>
    protected static void OpenView(string name, Transform root)
    {
        var view = UIManagerControl.Instance.OpenUI(name, root);
        if (view == null)
        {
            return;
        }
        if (view.Transform.Parent == UINodesManager.T3RootOfSpecial)
        {
            view.SetAsFirstSibling();
        }
        else
        {
            view.SetAsLastSibling();
        }
    }

    /// <summary>Gold and diamonds are told by their item, all else by its icon.</summary>
    protected static SpriteRenderer? GetIcon(int goodId) => GameDataUtils.GetIcon(goodId is 2 or 3 ? goodId + 100000 : goodId);

    /// <summary>For boxes that stay up while the right button does its work.</summary>
    protected void RunThenClose(Action? action)
    {
        action?.Invoke();
        if (BtnRclose)
        {
            Close();
        }
    }

    /// <summary>Empty names stand for "cancel" and "confirm".</summary>
    protected void SetTwoButtons(Action? actionL, Action? actionR, string nameL, string nameR, string btnL, string btnR)
    {
        m_actionL = actionL;
        m_actionR = actionR;
        m_actionClose = null;
        BtnRclose = true;
        BtnLeftText = string.IsNullOrEmpty(nameL) ? Words.Of(CancelLabel) : nameL;
        BtnRightText = string.IsNullOrEmpty(nameR) ? Words.Of(ConfirmLabel) : nameR;
        ImageBtnL = ButtonColorMgr.GetButton(btnL);
        ImageBtnR = ButtonColorMgr.GetButton(btnR);
        ShowButtons(true);
    }

    /// <summary>An empty name keeps the label.</summary>
    protected void SetConfirmButton(Action? action, string name, string btn)
    {
        m_actionConfirm = action;
        m_actionL = null;
        m_actionClose = null;
        if (!string.IsNullOrEmpty(name))
        {
            BtnConfirmText = name;
        }
        ImageBtnC = ButtonColorMgr.GetButton(btn);
        ShowButtons(false);
    }

    protected void SetText(string title, string content)
    {
        Title = title;
        Content = content;
        Show(Layout.Text);
    }

    protected void SetItem(SpriteRenderer? icon, int num, string content, string? decsContent)
    {
        ImageGood = icon;
        GoodNum = num.ToString();
        FinalContent = content;
        DescContent = decsContent ?? "";
        Show(Layout.Item);
    }

    protected void SetToggle(string content, string toggle, Action<bool> onChangeValue)
    {
        TextToggle = toggle;
        m_changeToggle = onChangeValue;
        Content2 = content;
        Show(Layout.Toggle);
    }

    private void Show(Layout layout)
    {
        ContentVisibility = layout == Layout.Text;
        Content1Visibility = layout == Layout.Item;
        Content2Visibility = layout == Layout.Toggle;
        ToggleDontShowAgainVisibility = layout == Layout.Toggle;
        TextPriceVisibility = false;
    }

    private void ShowButtons(bool isTwo)
    {
        BtnLeftVisibility = isTwo;
        BtnRightVisibility = isTwo;
        BtnConfirmVisibility = !isTwo;
    }
}
