namespace Game;

/// <summary>A line that fades in over a fight and goes by itself. A new one takes its place.</summary>
public class BattleToastUI : UIBase
{
    private const float FadeInTime = 0.2f;
    private const float FadeOutTime = 1;

    private Text TextContent;
    private BaseTweenAlphaBaseTime fade;

    /// <param name="delay">seconds that it stays</param>
    public void ShowText(string text, float delay)
    {
        TextContent.Content = text;
        fade.TweenAlpha(0, 1, 0, FadeInTime, () => fade.TweenAlpha(1, 0, delay, FadeOutTime, () => Show(false)));
    }

    protected override void Preprocessing() => isInterruptStick = false;

    protected override void InitUI()
    {
        base.InitUI();
        TextContent = FindComponent<Text>("TextContent");
        fade = GetComponent<BaseTweenAlphaBaseTime>()!;
    }
}
