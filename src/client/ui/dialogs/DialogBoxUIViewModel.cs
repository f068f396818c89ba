/*
 * Fills the common question box with a price, an item or a single confirm button. Each method sets
 * up the question first and then adds its own parts.
 */
namespace Game;

/// <summary>The question box that all features ask with.</summary>
public class DialogBoxUIViewModel : SharedDialogViewModel<DialogBoxUIViewModel>
{
    public void ShowAsOKCancelAndPrice(string title, string content, string price, Action? actionL, Action? actionR, Transform? root = null)
    {
        ShowAsOKCancel(title, content, actionL, actionR, root: root);
        TextPrice = price;
        // Must come after the question is set up, because each change of layout in DialogViewModel
        // hides the price.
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
        // Goes last so that the item layout stays; the words go to FinalContent, hence the empty
        // content above.
        SetItem(ResourceManager.GetIconSprite(goodName), num, content, decsContent);
    }

    /// <summary>
    /// Confirm action before close action; GlobalBattleDialogUIViewModel takes them the other way
    /// round, and the compiler can't tell them apart.
    /// </summary>
    public void ShowAsConfirm(
        string title,
        string content,
        Action? actionConfirm,
        Action? actionClose,
        bool isClickMask = true,
        string nameC = "",
        string btnC = Orange,
        Transform? root = null) => Tell(title, content, actionConfirm, actionClose, isClickMask, nameC, btnC, root);
}
