/*
 * Takes a typed line, passes it to ClientGMManager.Obey and shows the client's result, followed by
 * whatever the server has answered. The answer is read anew at each redraw, since it arrives after
 * the command has returned.
 */
namespace Game;

/// <summary>The command line over the whole screen, and below it what the last command said.</summary>
public class GMWindow : GuiPanel
{
    private const int LineHeight = 30;
    private const int ButtonWidth = 50;

    private string cmd = "";
    private string result = "";

    protected override void OnGUI()
    {
        cmd = TextField(new Rect(0, 0, Screen.Width - ButtonWidth, LineHeight), cmd);
        if (Button(new Rect(Screen.Width - ButtonWidth, 0, ButtonWidth, LineHeight), "GM"))
        {
            Run();
        }
        Box(new Rect(0, LineHeight, Screen.Width, Screen.Height - LineHeight), "");
        Label(new Rect(10, LineHeight + 10, Screen.Width - ButtonWidth - 20, Screen.Height - LineHeight - 20), result + ClientGMManager.Instance.ServerAnswer);
        if (Button(new Rect(Screen.Width - ButtonWidth, LineHeight, ButtonWidth, LineHeight), "X"))
        {
            // Only disables the window, so the typed line and the result are still there when it
            // opens again.
            ClientGMManager.Instance.GMOpen = false;
        }
    }

    /// <summary>A line that can't be run stays, to be mended.</summary>
    private void Run()
    {
        try
        {
            // A command of the client doesn't clear the last server answer itself, which would
            // then stand behind the new result.
            ClientGMManager.Instance.ServerAnswer = "";
            result = ClientGMManager.Instance.Obey(cmd) ?? "";
            cmd = "";
            if (DebugUIView.Instance is { } view && view)
            {
                view.SetOutput(result);
            }
        }
        catch (Exception e)
        {
            result = e.Message;
        }
    }
}
