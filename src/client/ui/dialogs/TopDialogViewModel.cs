namespace Game;

/// <summary>A question above every other view. Only its buttons close it. It opens in the view that its class is named after.</summary>
public abstract class TopDialogViewModel<TSelf> : DialogViewModel where TSelf : TopDialogViewModel<TSelf>
{
    private static readonly string ViewName = typeof(TSelf).Name[..^"ViewModel".Length];

    public static TSelf instance;

    public static TSelf Instance
    {
        get
        {
            if (instance == null)
            {
                Open();
            }
            return instance!;
        }
    }

    protected override int DefaultTitle => 530262;

    public static void Open() => OpenView(ViewName, UINodesManager.T4RootOfSpecial);

    public void ShowAsConfirm(string title, string content, Action? actionC, string nameC = "", string btnC = Orange)
    {
        OpenLocked();
        SetConfirmButton(actionC, nameC, btnC);
        SetText(title, content);
    }

    public void ShowAsOKCancel(
        string title,
        string content,
        Action? actionL,
        Action? actionR,
        string nameL = "",
        string nameR = "",
        string btnL = Orange,
        string btnR = Yellow)
    {
        OpenLocked();
        SetTwoButtons(actionL, actionR, nameL, nameR, btnL, btnR);
        SetText(title, content);
    }

    /// <param name="root">has no effect: the box stays on top</param>
    public void ShowAsOKCancelContent(
        string title,
        int goodId,
        int num,
        string content,
        Action? actionL,
        Action? actionR,
        string? decsContent = null,
        Transform? root = null)
    {
        ShowAsOKCancel(title, "", actionL, actionR);
        SetItem(GetIcon(goodId), num, content, decsContent);
    }

    /// <summary>The right button's work is done before the box goes.</summary>
    public override void OnBtnRightUp() => RunThenClose(m_actionR);

    protected override void Awake()
    {
        instance = (TSelf)this;
        base.Awake();
    }

    private void OpenLocked()
    {
        Open();
        GetComponent<UIBase>()!.isClick = false;
    }
}
