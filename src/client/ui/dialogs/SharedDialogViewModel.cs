namespace Game;

/// <summary>The question box that many ask with. It opens in the view that its class is named after.</summary>
public abstract class SharedDialogViewModel<TSelf> : DialogViewModel where TSelf : SharedDialogViewModel<TSelf>
{
    private static readonly string ViewName = typeof(TSelf).Name[..^"ViewModel".Length];

    public static TSelf m_instance;

    public static TSelf Instance
    {
        get
        {
            if (m_instance == null)
            {
                Open();
            }
            return m_instance!;
        }
    }

    /// <summary>A question leaves the mask as it is: whether a click on it closes the box is up to who asks.</summary>
    protected virtual bool KeepsMask => false;

    /// <summary>Without a root on the one for dialogs.</summary>
    public static void Open(Transform? root = null) => OpenView(ViewName, root != null ? root : UINodesManager.TopUIRoot);

    public void ShowAsOKCancel(
        string title,
        string content,
        Action? actionL,
        Action? actionR,
        string nameL = "",
        string nameR = "",
        string btnL = Orange,
        string btnR = Yellow,
        Transform? root = null,
        bool isShowCloseBtn = true,
        bool isClickMask = true)
    {
        Open(root);
        if (!KeepsMask)
        {
            SetMask(isClickMask);
        }
        SetTwoButtons(actionL, actionR, nameL, nameR, btnL, btnR);
        SetText(title, content);
        BtnCloseVisibility = isShowCloseBtn;
    }

    /// <param name="actionShow">runs before the box opens; a fight on this device pauses here</param>
    public void ShowAsOKCancel_as(
        string title,
        string content,
        Action? actionShow,
        Action? actionL,
        Action? actionR,
        string nameL = "",
        string nameR = "",
        string btnL = Orange,
        string btnR = Yellow,
        Transform? root = null)
    {
        actionShow?.Invoke();
        ShowAsOKCancel(title, content, actionL, actionR, nameL, nameR, btnL, btnR, root);
    }

    public void ShowAsOKCancelDontShowAgain(
        string title,
        string content,
        string toggle,
        Action? actionL,
        Action? actionR,
        Action<bool> onChangeValue,
        Transform? root = null)
    {
        ShowAsOKCancel(title, "", actionL, actionR, root: root);
        SetToggle(content, toggle, onChangeValue);
    }

    public void ShowAsConfirm(string title, string content, Action? actionC, string nameC = "", string btnC = Orange, Transform? root = null) =>
        Tell(title, content, actionC, null, true, nameC, btnC, root);

    protected override void Awake()
    {
        m_instance = (TSelf)this;
        base.Awake();
    }

    /// <summary>The close button shows when it has an action.</summary>
    protected void Tell(string title, string content, Action? actionConfirm, Action? actionClose, bool isClickMask, string nameC, string btnC, Transform? root)
    {
        Open(root);
        SetMask(isClickMask);
        SetConfirmButton(actionConfirm, nameC, btnC);
        SetText(title, content);
        BtnCloseVisibility = false;
        SetActionClose(actionClose);
    }

    private void SetMask(bool isClickMask) => GetComponent<UIBase>()!.SetMask(UIBase.DEFAULT_MASK_A, true, isClickMask);
}
