namespace Game;

/// <summary>The question whether the fallen want to get up, also over a screen that loads. Only its buttons close it.</summary>
public class GlobalReliveDialogUIViewModel : DialogViewModel
{
    private const int ReliveTitle = 530262;

    private static GlobalReliveDialogUIViewModel? instance;

    public static GlobalReliveDialogUIViewModel Instance
    {
        get
        {
            if (!instance)
            {
                Open();
            }
            return instance!;
        }
    }

    protected override int DefaultTitle => ReliveTitle;

    public static void Open() => OpenView("GlobalReliveDialogUI", UINodesManager.T4RootOfSpecial);

    public void ShowAsOKCancel(
        string title, string content, Action? actionL, Action? actionR, string nameL = "", string nameR = "", string btnL = Orange, string btnR = Yellow)
    {
        OpenForButtons();
        SetTwoButtons(actionL, actionR, nameL, nameR, btnL, btnR);
        SetText(title, content);
    }

    /// <param name="goodId">what it costs</param>
    public void ShowAsOKCancelContent(string title, int goodId, int num, string content, Action? actionL, Action? actionR, string? decsContent)
    {
        ShowAsOKCancel(title, "", actionL, actionR);
        SetItem(GetIcon(goodId), num, content, decsContent);
    }

    public void ShowAsConfirm(string title, string content, Action? actionC, string nameC = "", string btnC = Orange)
    {
        OpenForButtons();
        SetConfirmButton(actionC, nameC, btnC);
        SetText(title, content);
    }

    /// <summary>The right button's work is done before the box goes.</summary>
    public override void OnBtnRightUp() => RunThenClose(m_actionR);

    protected override void Awake()
    {
        instance = this;
        base.Awake();
    }

    private static void OpenForButtons()
    {
        Open();
        GlobalReliveDialogUIView.Instance!.SetMask(UIBase.DEFAULT_MASK_A, true, false);
    }
}
