namespace Game;

public static partial class Auto
{
    /// <summary>Runs from one value to the other at a unit a second, over and over.</summary>
    public static float Loop(float duration, float from, float to, float offsetPercent)
    {
        var range = to - from;
        return range > 0 ? from + FrameClock.Time % range : from;
    }

    public static Vector3 Loop(float duration, Vector3 from, Vector3 to, float offsetPercent) =>
        Vector3.Lerp(from, to, Loop(duration, 0, 1, offsetPercent));

    public static Quaternion Loop(float duration, Quaternion from, Quaternion to, float offsetPercent) =>
        Quaternion.Lerp(from, to, Loop(duration, 0, 1, offsetPercent));

    /// <summary>Swings between two values.</summary>
    /// <param name="duration">of a whole swing, in seconds</param>
    /// <param name="offsetPercent">where in the swing it starts, 0 to 1</param>
    public static float Wave(float duration, float from, float to, float offsetPercent)
    {
        var half = (to - from) / 2;
        return from + half + half * MathF.Sin(MathF.Tau * (FrameClock.Time / duration + offsetPercent));
    }

    public static Vector3 Wave(float duration, Vector3 from, Vector3 to, float offsetPercent) =>
        Vector3.Lerp(from, to, Wave(duration, 0, 1, offsetPercent));

    public static Quaternion Wave(float duration, Quaternion from, Quaternion to, float offsetPercent) =>
        Quaternion.Lerp(from, to, Wave(duration, 0, 1, offsetPercent));

    /// <summary>A change by c from b in d seconds, slow at both ends, after t of them.</summary>
    public static float SoundInOut(float t, float b, float c, float d) => b + c * Ease.CubeInOut(t / d);
}
