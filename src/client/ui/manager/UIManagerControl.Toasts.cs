/*
 * Shows brief messages by opening a view by name and handing it the text. The manager keeps one
 * instance per name, so a toast requested while another is open reuses that view and calls
 * ShowText on it again. Plain toasts meet in the overload that takes a root; coloured ones go
 * through ToastUI.OpenView.
 */
namespace Game;

public partial class UIManagerControl
{
    public void ShowToastText(string text) => ShowToastText(text, 1, 1);

    public ToastUI? ShowToastText(string text, float duration, float delay) =>
        ShowToastText(text, duration, delay, UINodesManager.T2RootOfSpecial);

    public void ShowToastText(string text, Transform root) => ShowToastText(text, 1, 1, root);

    /// <summary>
    /// A null root falls back to the normal one in OpenUI. Returns null, with no text shown, if the
    /// view can't be had.
    /// </summary>
    public ToastUI? ShowToastText(string text, float duration, float delay, Transform root)
    {
        var toast = OpenUI("ToastUI", root) as ToastUI;
        if (toast != null)
        {
            toast.ShowText(text, duration, delay);
        }
        return toast;
    }

    public void ShowToastText(string text, Color textColor, float duration, float delay)
    {
        if (ToastUI.OpenView() is { } toast)
        {
            toast.ShowText(text, textColor, duration, delay);
        }
    }

    public void ShowBattleToastText(string text, float dismissDelay)
    {
        if (OpenUI("BattleToastUI", UINodesManager.T2RootOfSpecial) is BattleToastUI toast)
        {
            toast.ShowText(text, dismissDelay);
        }
    }

    /// <summary>Tells the player that an item is missing.</summary>
    public void OpenSourceReferenceUI(int itemID, Action? action) =>
        ShowToastText(Words.Of(530603, GameDataUtils.GetItemName(itemID, true)));

    public void AddFloatText(string text, Color textColor)
    {
        // During the player's own battle the text is dropped, not kept for later.
        if (!EntityWorld.Instance.IsEntitySelfInBattle)
        {
            FloatTextAddManager.Instance.AddFloatText(text, textColor);
        }
    }
}
