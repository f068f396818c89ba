/*
 * Shows two texts side by side with a button for each. ShowLeftAndRight keeps both actions until
 * Choose runs one.
 */
namespace Game;

/// <summary>The old enchantment beside the new one. Only a button closes it.</summary>
public class DialogEnchantmentUI : UIBase<DialogEnchantmentUI>
{
    private Action? actionL;
    private Action? actionR;

    public void ShowLeftAndRight(string oldText, string newText, Action? left, Action? right, string leftName, string rightName)
    {
        SetText("OldAttrContent", oldText);
        SetText("NewAttrContent", newText);
        SetText("BtnLeftText", leftName);
        SetText("BtnRightText", rightName);
        (actionL, actionR) = (left, right);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnLeft", () => Choose(actionL));
        On("BtnRight", () => Choose(actionR));
    }

    private void Choose(Action? action)
    {
        // Closes before it acts, so an action that opens the dialog again isn't undone. A null
        // action only closes.
        Close();
        action?.Invoke();
    }
}
