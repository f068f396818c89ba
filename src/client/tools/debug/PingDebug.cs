namespace Game;

/// <summary>How long the server takes to answer, in milliseconds.</summary>
public class PingDebug : GuiPanel
{
    private const int LetterSize = 24;

    protected override void OnGUI()
    {
        if (SystemConfig.IsDebugPing)
        {
            Label(new Rect(135, 5, 200, 30), NetworkManager.Instance.PingValue is >= 0 and var ping ? $"Ping: {ping}" : "", Color.Red, LetterSize);
        }
    }
}
