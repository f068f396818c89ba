/*
 * Loops 25 sprites at 30 a second on the given player, so one round takes about 0.83 seconds.
 */
namespace Game;

/// <summary>The turning sign of the loading views.</summary>
public static class BusySign
{
    private const int Frames = 25;
    private const float SecondsPerFrame = 1f / 30;

    /// <summary>Starts it over.</summary>
    public static void Play(ImageSequenceFrames? player)
    {
        if (player == null)
        {
            return;
        }
        player.IsAnimating = false;
        player.Scale = 1;
        // The names run from cat00000 to cat00024.
        player.PlayAnimation2Loop(Enumerable.Range(0, Frames).Select(frame => $"cat000{frame:00}").ToList(), SecondsPerFrame);
    }
}
