namespace Game;

/// <summary>The question box of fights: it can be up together with the common one.</summary>
public class GlobalBattleDialogUIViewModel : SharedDialogViewModel<GlobalBattleDialogUIViewModel>
{
    protected override bool KeepsMask => true;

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

    /// <summary>The close button comes first here, unlike in the common box.</summary>
    public void ShowAsConfirm(
        string title,
        string content,
        Action? actionClose,
        Action? actionC,
        bool isClickMask = true,
        string nameC = "",
        string btnC = Orange,
        Transform? root = null) => Tell(title, content, actionC, actionClose, isClickMask, nameC, btnC, root);
}
