namespace Game;

/// <summary>The question box of fights: it can be up together with the common one.</summary>
public class GlobalBattleDialogUIViewModel : DialogViewModel
{
    public static GlobalBattleDialogUIViewModel m_instance;

    public static GlobalBattleDialogUIViewModel Instance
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

    public static void Open(Transform? root = null) =>
        OpenView("GlobalBattleDialogUI", root != null ? root : UINodesManager.TopUIRoot);

    /// <summary>The mask stays as it is: whether a click on it closes the box is up to the mode that asks.</summary>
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
        bool isShowCloseBtn = true)
    {
        Open(root);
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

    public void ShowAsOKCancelContent(
        string title,
        int goodId,
        int num,
        string content,
        Action? actionL,
        Action? actionR,
        string? decsContent = null,
        Transform? root = null,
        bool isShowCloseBtn = true)
    {
        ShowAsOKCancel(title, "", actionL, actionR, root: root, isShowCloseBtn: isShowCloseBtn);
        SetItem(GetIcon(goodId), num, content, decsContent);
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
        ShowAsConfirm(title, content, null, actionC, true, nameC, btnC, root);

    /// <summary>The close button comes first here, unlike in the common box.</summary>
    public void ShowAsConfirm(
        string title,
        string content,
        Action? actionClose,
        Action? actionC,
        bool isClickMask = true,
        string nameC = "",
        string btnC = Orange,
        Transform? root = null)
    {
        Open(root);
        GlobalBattleDialogUIView.Instance!.SetMask(UIBase.DEFAULT_MASK_A, true, isClickMask);
        SetConfirmButton(actionC, nameC, btnC);
        SetText(title, content);
        BtnCloseVisibility = false;
        SetActionClose(actionClose);
    }

    protected override void Awake()
    {
        m_instance = this;
        base.Awake();
    }
}
