namespace Game;

/// <summary>Tells that the game is connecting again, and how often it has tried.</summary>
public class WaitingConnectUI : UIBase
{
    private const int Reconnecting = 530576;

    public Text linName;

    public void SetLineName(int times) =>
        linName.Content = string.Format(times < 1 ? "{0}..." : "{0}{1}...", Words.Of(Reconnecting), times);

    /// <summary>The guide takes no presses meanwhile.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        GuideLocks.TakesPresses = false;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GuideLocks.TakesPresses = true;
    }
}
