/*
 * Counts frames over at least half a second of unscaled time, then writes the average and starts
 * over.
 */
namespace Game;

/// <summary>Shows how many frames are drawn in a second.</summary>
public class AdvancedFPSCounter : Behaviour
{
    private const float Interval = 0.5f;

    private Text text;
    private float time;
    private int frames;

    protected override void Awake() => text = GetComponentInChildren<Text>(true)!;

    protected override void Update()
    {
        frames++;
        time += FrameClock.UnscaledDeltaTime;
        if (time >= Interval)
        {
            // 30 frames in 0.5 seconds read "60 FPS".
            text.Content = $"{frames / time:0} FPS";
            (time, frames) = (0, 0);
        }
    }
}
