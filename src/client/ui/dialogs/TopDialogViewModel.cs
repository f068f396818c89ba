namespace Game;

/// <summary>A question above every other view. Only its buttons close it.</summary>
public abstract class TopDialogViewModel : DialogViewModel
{
    protected override int DefaultTitle => 530262;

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

    public override void OnBtnRightUp() => RunThenClose(m_actionR);

    protected static void OpenOnTop(string name) => OpenView(name, UINodesManager.T4RootOfSpecial);

    private void OpenLocked()
    {
        var view = GetComponent<UIBase>()!;
        OpenOnTop(view.prefabName);
        view.isClick = false;
    }
}
