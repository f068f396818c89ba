namespace Game;

/// <summary>
/// The short way to the question box, with its usual colours. Texts, titles and buttons are numbers; a question with
/// values to fill in comes as words. <see cref="DialogBoxUIViewModel"/> has all that a box can do.
/// </summary>
public static class Dialog
{
    /// <param name="no">also runs when the box is closed</param>
    /// <param name="canTapAway">a click beside the box closes it, and nothing runs</param>
    public static void Ask(int question, Action yes, Action? no = null, int yesButton = 0, int noButton = 0, bool canTapAway = true, int title = 0) =>
        Ask(Words.Of(question), yes, no, yesButton, noButton, canTapAway, title);

    public static void Ask(string question, Action yes, Action? no = null, int yesButton = 0, int noButton = 0, bool canTapAway = true, int title = 0) =>
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(Label(title), question, no, yes, Label(noButton), Label(yesButton), isClickMask: canTapAway);

    /// <summary>Leaves nothing to choose.</summary>
    public static void Tell(int text, Action? seen = null, int button = DialogViewModel.ConfirmLabel, int title = 0) => Tell(Words.Of(text), seen, button, title);

    public static void Tell(string words, Action? seen = null, int button = DialogViewModel.ConfirmLabel, int title = 0) =>
        DialogBoxUIViewModel.Instance.ShowAsConfirm(Label(title), words, seen, Label(button));

    private static string Label(int text) => text == 0 ? "" : Words.Of(text);
}
