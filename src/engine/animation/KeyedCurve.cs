using System.Globalization;

namespace Engine;

/// <summary>
/// A number over time, as a field of templates. Its text names a time and a value for each key: "0 1, 0.2 1.4, 0.6 0".
/// Between the keys it eases without running past either of them; "linear" in front makes the lines straight.
/// </summary>
[Saved]
public sealed class KeyedCurve
{
    private const string LinearWord = "linear ";

    [Saved] private float[] times = [];
    [Saved] private float[] values = [];
    [Saved] private bool isLinear;

    public KeyedCurve()
    {
    }

    public KeyedCurve(string text)
    {
        isLinear = text.StartsWith(LinearWord, StringComparison.Ordinal);
        var keys = (isLinear ? text[LinearWord.Length..] : text)
            .Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        times = new float[keys.Length];
        values = new float[keys.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            (times[i], values[i]) = ParseKey(keys[i]);
            if (i > 0 && times[i] <= times[i - 1])
            {
                throw new FormatException($"the times of a curve rise, but '{keys[i]}' follows '{keys[i - 1]}'");
            }
        }
    }

    /// <summary>Keys in the order of their times.</summary>
    public KeyedCurve(params ReadOnlySpan<(float Time, float Value)> keys)
    {
        times = new float[keys.Length];
        values = new float[keys.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            (times[i], values[i]) = keys[i];
        }
    }

    public int Count => times.Length;

    /// <summary>The time of the last key; 0 without any.</summary>
    public float Duration => times.Length == 0 ? 0 : times[^1];

    /// <summary>Before the first key and behind the last it stays as it is there; 0 without keys.</summary>
    public float Evaluate(float time)
    {
        if (times.Length == 0)
        {
            return 0;
        }
        var next = 0;
        while (next < times.Length && times[next] <= time)
        {
            next++;
        }
        if (next == 0 || next == times.Length)
        {
            return values[next == 0 ? 0 : ^1];
        }
        var (from, span) = (next - 1, times[next] - times[next - 1]);
        var t = (time - times[from]) / span;
        if (isLinear)
        {
            return float.Lerp(values[from], values[next], t);
        }
        var (t2, t3) = (t * t, t * t * t);
        return values[from] * (2 * t3 - 3 * t2 + 1) + Slope(from) * span * (t3 - 2 * t2 + t)
            + values[next] * (3 * t2 - 2 * t3) + Slope(next) * span * (t3 - t2);
    }

    /// <summary>Flat at the ends and where the curve turns; else steep enough to pass, never so steep that it overshoots.</summary>
    private float Slope(int key)
    {
        if (key == 0 || key == times.Length - 1)
        {
            return 0;
        }
        var before = (values[key] - values[key - 1]) / (times[key] - times[key - 1]);
        var after = (values[key + 1] - values[key]) / (times[key + 1] - times[key]);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    private static (float, float) ParseKey(string text)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return parts.Length == 2
            && float.TryParse(parts[0], NumberStyles.Float, CultureInfo.InvariantCulture, out var time)
            && float.TryParse(parts[1], NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
                ? (time, value)
                : throw new FormatException($"'{text}' is no key of a curve like '0.2 1.5'");
    }
}
