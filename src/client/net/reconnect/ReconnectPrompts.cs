/*
 * Draws the reconnect of a data link: a waiting panel that locks the stick during an attempt, a
 * wait screen during synchronizing, and dialogs once the automatic attempts are used up.
 * DataServerReconnector decides when each appears and passes in what a retry does. Whatever
 * ShowAttempt puts up has to be ended with HideAttempt, or the stick stays locked.
 */
namespace Game;

/// <summary>What the player sees of a reconnect.</summary>
internal sealed class ReconnectPrompts
{
    private const int Title = 621264;
    private const int FailedText = 505147;
    private const int NoTokenText = 621277;
    private const int RefusedText = 621273;
    private const int ReconnectCaption = 621276;
    private const int LoginCaption = 621275;
    /// <summary>
    /// Equals AutoReconnectTimes in DataServerReconnector; change the two together.
    /// </summary>
    private const int LastCountedAttempt = 3;

    private WaitingConnectUI? waitReconnectUI;

    /// <summary>Attempt 0 goes unnoticed.</summary>
    public void ShowAttempt(int count)
    {
        if (count == 0)
        {
            return;
        }
        EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, true);
        waitReconnectUI = (WaitingConnectUI?)UIManagerControl.Instance.OpenUI("WaitingConnect", UINodesManager.T3RootOfSpecial);
        // Counts 1 to 3 are passed on as they are; from 4 on, when the player has asked for the
        // attempt, the panel gets 0.
        waitReconnectUI?.SetLineName(count <= LastCountedAttempt ? count : 0);
    }

    public void HideAttempt()
    {
        // Sent even when no panel was opened, as after attempt 0.
        EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, false);
        if (waitReconnectUI != null)
        {
            waitReconnectUI.Show(false);
        }
    }

    public void ShowSynchronizing() => WaitUI.OpenUI(0);

    public void HideSynchronizing() => WaitUI.CloseUI(0);

    public void TellNoToken()
    {
        HideAttempt();
        Ask(NoTokenText, LoginCaption, LogInAgain);
    }

    public void TellRefused() => NetworkManager.Instance.NetworkForceQuitApp(Words.Of(RefusedText), "");

    public void AskToReconnect(Action tryAgain) => Ask(FailedText, ReconnectCaption, tryAgain);

    /// <summary>
    /// Actions and captions are passed in the same order, login first and retry second; keep them
    /// in step.
    /// </summary>
    public void AskToReconnectOrLogin(Action tryAgain) => NetworkDialogUIViewModel.Instance.ShowAsOKCancel(
        Words.Of(Title), Words.Of(FailedText), LogInAgain, tryAgain, Words.Of(LoginCaption), Words.Of(ReconnectCaption));

    public void Close()
    {
        HideAttempt();
        waitReconnectUI = null;
        UIManagerControl.Instance.HideUI("DialogBoxUI");
    }

    private static void Ask(int content, int caption, Action action) =>
        NetworkDialogUIViewModel.Instance.ShowAsConfirm(Words.Of(Title), Words.Of(content), action, Words.Of(caption));

    private static void LogInAgain() => ClientApp.Instance.ReInit();
}
