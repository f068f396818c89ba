/*
 * Plays the word of a result as three spine effects on one host, with the sound that fits. Play
 * starts the entrance and the light at once, and the entrance's callback starts the shining below
 * them. The ids of the three are kept so that Clear can delete them; Play clears first, so a
 * second call replaces the word instead of laying another over it.
 */
namespace Game;

public enum InstanceResultType
{
    Win = 0,
    Lose = 1,

    /// <summary>It has ended without a winner.</summary>
    Result = 2,
    TimesUp = 3,
}

/// <summary>The word above a result: it bursts in and goes on shining.</summary>
/// <param name="view">that it belongs to</param>
public class ResultSign(Transform host, string view, int depth)
{
    private const int LostSound = 10041;
    private const int OverSound = 10009;

    private int idle;
    private int start;
    private int burst;

    /// <summary>Also for results that have no such word.</summary>
    public static void Sound(InstanceResultType type) =>
        SoundManager.PlayUI(type is InstanceResultType.Lose or InstanceResultType.TimesUp ? LostSound : OverSound, false);

    public void Play(InstanceResultType type)
    {
        Clear();
        Sound(type);
        var (shining, entrance, light) = type switch
        {
            InstanceResultType.Win => (422, 425, 428),
            InstanceResultType.Lose => (421, 424, 427),
            InstanceResultType.Result => (420, 423, 426),
            InstanceResultType.TimesUp => (429, 430, 431),
            _ => default,
        };
        // For a win at depth 2001 the entrance 425 plays at 2002 and the light 428 at 2003; the
        // callback then puts the shining 422 at 2001, beneath both.
        start = FXSpineManager.Instance.PlaySpine(entrance, host, view, depth + 1, () =>
        {
            idle = FXSpineManager.Instance.ReplaySpine(idle, shining, host, view, depth);
        });
        burst = FXSpineManager.Instance.PlaySpine(light, host, view, depth + 2);
    }

    public void Clear()
    {
        FXSpineManager.Instance.DeleteSpine(idle, false);
        FXSpineManager.Instance.DeleteSpine(start, false);
        FXSpineManager.Instance.DeleteSpine(burst, false);
        // Forgets the ids, so that another Clear doesn't delete by numbers that are no longer its
        // own.
        idle = start = burst = 0;
    }
}
