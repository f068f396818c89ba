namespace Game;

/// <summary>The question box that all features ask with.</summary>
public class DialogBoxUIViewModel : DialogViewModel
{
    public static DialogBoxUIViewModel m_instance;

    public static DialogBoxUIViewModel Instance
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

    /// <summary>Without a root on the one for dialogs.</summary>
    public static void Open(Transform? root = null) => OpenView("DialogBoxUI", root != null ? root : UINodesManager.TopUIRoot);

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
        OpenWithMask(root, isClickMask);
        SetTwoButtons(actionL, actionR, nameL, nameR, btnL, btnR);
        SetText(title, content);
        BtnCloseVisibility = isShowCloseBtn;
    }

    /// <param name="actionShow">runs before the box opens</param>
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

    public void ShowAsOKCancelAndPrice(string title, string content, string price, Action? actionL, Action? actionR, Transform? root = null)
    {
        ShowAsOKCancel(title, content, actionL, actionR, root: root);
        TextPrice = price;
        TextPriceVisibility = true;
    }

    /// <summary>Asks about an item, by the name of its icon.</summary>
    public void ShowAsOKCancelContent(
        string title,
        string goodName,
        int num,
        string firstContent,
        string content,
        Action? actionL,
        Action? actionR,
        string? decsContent = null,
        Transform? root = null,
        bool isShowCloseBtn = true)
    {
        ShowAsOKCancel(title, "", actionL, actionR, root: root, isShowCloseBtn: isShowCloseBtn);
        FirstContent = firstContent;
        SetItem(ResourceManager.GetIconSprite(goodName), num, content, decsContent);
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
        ShowAsConfirm(title, content, actionC, null, true, nameC, btnC, root);

    /// <summary>The close button shows when it has an action.</summary>
    public void ShowAsConfirm(
        string title,
        string content,
        Action? actionConfirm,
        Action? actionClose,
        bool isClickMask = true,
        string nameC = "",
        string btnC = Orange,
        Transform? root = null)
    {
        OpenWithMask(root, isClickMask);
        SetConfirmButton(actionConfirm, nameC, btnC);
        SetText(title, content);
        BtnCloseVisibility = false;
        SetActionClose(actionClose);
    }

    protected override void Awake()
    {
        m_instance = this;
        base.Awake();
    }

    private static void OpenWithMask(Transform? root, bool isClickMask)
    {
        Open(root);
        DialogBoxUIView.Instance!.SetMask(UIBase.DEFAULT_MASK_A, true, isClickMask);
    }
}
