namespace Game;

/// <summary>What the network tells the player. In the log until the views are there.</summary>
internal static class Notices
{
    public static void Toast(string text) => Log.Info(text);

    public static string Text(int id) => id.ToString();

    public static void Confirm(string title, string content, Action action) => Log.Info($"{title}: {content}");
}

/// <summary>What a reconnect shows.</summary>
internal sealed class ReconnectPrompts
{
    public void ShowAttempt(int count) => Notices.Toast($"reconnect {count}");

    public void HideAttempt()
    {
    }

    public void ShowSynchronizing()
    {
    }

    public void HideSynchronizing()
    {
    }

    public void TellNoToken() => Notices.Toast("no reconnect token");

    public void TellRefused() => NetworkManager.Instance.NetworkForceQuitApp(Notices.Text(621273), "");

    public void AskToReconnect(Action tryAgain) => tryAgain();

    public void AskToReconnectOrLogin(Action tryAgain) => tryAgain();

    public void Close()
    {
    }
}
