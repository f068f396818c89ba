/*
 * Turns what the update has to ask or tell into dialog calls. The public methods choose the
 * numbers of title, text and buttons and pass the caller's actions on; most go through Confirm or
 * OKCancel, which look the numbers up with Text and add the button styles. The UI is touched only
 * in the virtual ShowConfirm, ShowOKCancel, Continue and Toast, so a subclass can replace the
 * display and keep the wording. No state is held here: what follows a tap lies in the action
 * handed in.
 */
namespace Game;

/// <summary>
/// What the update asks the player. All dialogs stand above everything else; only the two that offer
/// optional downloads can be tapped away.
/// </summary>
public class UpdateDialogs
{
    private const string Orange = "button_orange_1";
    private const string Yellow = "button_yellow_1";

    /// <summary>Bytes. What failed for want of space has left its parts behind, so that hardly any is free.</summary>
    private const long FullDisk = 4 << 20;

    public void DownloadFailed(Action onClick) => Failed(530003, 621599, onClick);

    public void PackageFailed(Action onClick) => Failed(530004, 330019, onClick);

    public void ApplicationUpdate(Action onClick) => Confirm(530005, Text(530006), 621599, onClick);

    public void ExtendResources(Action onClick) => Confirm(621270, Text(530008), 621599, onClick, canTapAway: true);

    public void CoreResources(Action onClick) => Confirm(621270, Text(530008), 621599, onClick, canTapAway: true);

    /// <summary>
    /// The size text comes ready made because it carries a figure worked out by the caller; the
    /// other texts are fixed numbers.
    /// </summary>
    public void MobileData(string sizeMessage, Action refuse, Action download) =>
        OKCancel(530005, sizeMessage, 500012, refuse, 330019, download);

    public void NoNetwork(Action onClick) => Confirm(530001, Text(530003), 330019, onClick);

    public void DownloadAgain(Action quit, Action download) => OKCancel(530005, Text(530013), 500012, quit, 330019, download);

    /// <summary>
    /// The caller picks the text, since it depends on whether the player has to start the client
    /// again by hand; 530015 is also what Quit shows.
    /// </summary>
    public void Restart(int contentId, Action restart) => Confirm(621264, Text(contentId), 330019, restart);

    public void Quit(Action quit) => Confirm(621264, Text(530015), 330019, quit);

    /// <summary>Not to be tapped away: the client would be left waiting with nothing on the screen to go on with.</summary>
    public void ExpansionFileOnMobileData(Action quit, Action download) =>
        OKCancel(0, Text(621267), 0, quit, 621599, download, Orange);

    /// <summary>The player came for it and can just as well leave it.</summary>
    public void GiftOnMobileData(string content, Action download) =>
        ShowOKCancel(Text(621264), content, Text(500012), Orange, null, Text(500011), Yellow, download, true);

    public void VersionError(string content, Action quit) => ShowConfirm(Text(530001), content, Text(330019), Orange, quit, false);

    /// <summary>
    /// Each overload turns some numbers into text and calls the next, so that overriding the last
    /// one catches all three.
    /// </summary>
    public void Continue(int title, int content, int ok, Action onOk, int cancel, Action onCancel) =>
        Continue(title, Text(content), ok, onOk, cancel, onCancel);

    public void Continue(int title, string content, int ok, Action onOk, int cancel, Action onCancel) =>
        Continue(Text(title), content, Text(ok), onOk, Text(cancel), onCancel);

    /// <summary>
    /// OpenAsNormal takes both actions before both captions, unlike the parameters here; keep the
    /// order when changing either.
    /// </summary>
    public virtual void Continue(string title, string content, string ok, Action onOk, string cancel, Action onCancel) =>
        NewContinueUI.OpenAsNormal(title, content, onOk, onCancel, ok, cancel);

    public virtual void Toast(string text) => UIManagerControl.Instance.ShowToastText(text, UINodesManager.T4RootOfSpecial);

    protected virtual void ShowConfirm(string title, string content, string button, string style, Action action, bool canTapAway) =>
        DialogBoxUIViewModel.Instance.ShowAsConfirm(title, content, action, null, canTapAway, button, style, UINodesManager.T4RootOfSpecial);

    /// <summary>
    /// The left action may be null: GiftOnMobileData has nothing to run when the player declines.
    /// </summary>
    protected virtual void ShowOKCancel(string title, string content, string left, string leftStyle, Action? onLeft,
        string right, string rightStyle, Action onRight, bool canTapAway) =>
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            title, content, onLeft, onRight, left, right, leftStyle, rightStyle, UINodesManager.T4RootOfSpecial, canTapAway, canTapAway);

    /// <summary>
    /// Lack of space replaces title and text only; button and action stay the caller's. The limit
    /// is 4 &lt;&lt; 20 = 4,194,304 bytes, so with 3,000,000 free the player reads 621313, and with
    /// 5,000,000 the text for the failure itself.
    /// </summary>
    private void Failed(int content, int button, Action onClick)
    {
        if (new DriveInfo(PathSystem.PersistentDataPath).AvailableFreeSpace < FullDisk)
        {
            Confirm(621264, Text(621313), button, onClick);
        }
        else
        {
            Confirm(530001, Text(content), button, onClick);
        }
    }

    private void Confirm(int title, string content, int button, Action action, bool canTapAway = false) =>
        ShowConfirm(Text(title), content, Text(button), Orange, action, canTapAway);

    /// <summary>
    /// Neither answer may be skipped here, because the callers wait for one of the two actions
    /// before they go on.
    /// </summary>
    private void OKCancel(int title, string content, int left, Action onLeft, int right, Action onRight, string rightStyle = Yellow) =>
        ShowOKCancel(Text(title), content, Text(left), Orange, onLeft, Text(right), rightStyle, onRight, false);

    /// <summary>
    /// 0 means no text and is not looked up; ExpansionFileOnMobileData uses it for its title and
    /// left button.
    /// </summary>
    protected virtual string Text(int id) => id == 0 ? "" : Words.Of(id);
}
