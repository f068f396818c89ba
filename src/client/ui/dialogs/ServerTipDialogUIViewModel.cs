namespace Game;

/// <summary>What the server tells the player, above every other view. Only its buttons close it.</summary>
public class ServerTipDialogUIViewModel : DialogViewModel
{
    public static ServerTipDialogUIViewModel instance;

    public static ServerTipDialogUIViewModel Instance
    {
        get
        {
            if (instance == null)
            {
                Open();
            }
            return instance;
        }
    }

    protected override int DefaultTitle => 530262;

    public static void Open() => OpenView("ServerTipDialogUI", UINodesManager.T4RootOfSpecial);

    public void ShowAsConfirm(string title, string content, Action actionC, string nameC = "", string btnC = Orange)
    {
        OpenLocked();
        SetConfirmButton(actionC, nameC, btnC);
        SetText(title, content);
    }

    public void ShowAsOKCancel(
        string title,
        string content,
        Action actionL,
        Action actionR,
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
        Action actionL,
        Action actionR,
        string decsContent = null,
        Transform root = null)
    {
        ShowAsOKCancel(title, "", actionL, actionR);
        SetItem(CurrencyIcon(goodId), num, content, decsContent);
    }

    public override void OnBtnRightUp() => RunThenClose(m_actionR);

    protected override void Awake()
    {
        instance = this;
        base.Awake();
    }

    private static void OpenLocked()
    {
        Open();
        ServerTipDialogUIView.Instance.isClick = false;
    }
}
