namespace ContentBuilder;

/// <summary>Sounds of one note each.</summary>
public static class Instruments
{
    private const int Rate = Recording.Rate;

    /// <summary>
    /// A plucked string: a bend near its end, and the nail's noise, run around a line as long as the wave and lose their edge
    /// on the way. The line has whole samples, too few for high notes to be in tune: a filter that only delays adds the rest.
    /// </summary>
    public static float[] Pluck(float pitch, float seconds)
    {
        const float Bend = 0.2f; // of its length, to one side four times as far as the others to the other
        const float Ring = 1.4f; // seconds until a third is left
        var soft = 0.5f * MathF.Min(MathF.Pow(420 / pitch, 2.6f), 1); // high strings would die at once
        var loss = MathF.Exp(-1 / (pitch * Ring));
        var wave = Rate / pitch + soft;
        var line = new float[Math.Max(1, (int)(wave - 0.2f))];
        var rest = wave - line.Length;
        var delay = (1 - rest) / (1 + rest);
        var random = new Random(5);
        for (var i = 0; i < line.Length; i++)
        {
            line[i] = (i < line.Length * Bend ? 0.4f : -0.1f) + 0.15f * (random.NextSingle() - 0.5f);
        }
        var sound = new float[(int)(seconds * Rate)];
        var (entered, left) = (0f, 0f);
        for (var i = 0; i < sound.Length; i++)
        {
            var at = i % line.Length;
            sound[i] = line[at] * Fade(i, sound.Length, 0.002f, 0.08f);
            var next = loss * (line[at] + soft * (line[(at + 1) % line.Length] - line[at]));
            left = delay * (next - left) + entered;
            (entered, line[at]) = (next, left);
        }
        return sound;
    }

    /// <summary>A bamboo flute: few overtones, a little breath, a tremble that comes late.</summary>
    public static float[] Flute(float pitch, float seconds)
    {
        var random = new Random(7);
        var sound = new float[(int)(seconds * Rate)];
        var (phase, breath) = (0f, 0f);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Rate;
            phase += pitch * (1 + 0.006f * MathF.Min(time * 2, 1) * MathF.Sin(time * 33)) / Rate;
            breath += (random.NextSingle() * 2 - 1 - breath) * 0.2f;
            var wave = MathF.Sin(phase * MathF.Tau) + 0.28f * MathF.Sin(phase * 2 * MathF.Tau) + 0.1f * MathF.Sin(phase * 3 * MathF.Tau);
            sound[i] = (wave * 0.7f + breath * 0.12f) * Fade(i, sound.Length, 0.07f, 0.12f);
        }
        return sound;
    }

    /// <summary>A soft chord voice: three strings slightly out of tune.</summary>
    public static float[] Pad(float pitch, float seconds)
    {
        var sound = new float[(int)(seconds * Rate)];
        var low = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Rate;
            var wave = Saw(pitch * time) + Saw(pitch * 1.004f * time) + Saw(pitch * 0.997f * time);
            low += (wave / 3 - low) * 0.07f;
            sound[i] = low * Fade(i, sound.Length, seconds * 0.3f, seconds * 0.35f);
        }
        return sound;
    }

    public static float[] Bell(float pitch, float seconds)
    {
        var sound = new float[(int)(seconds * Rate)];
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Rate;
            sound[i] = (Partial(1, 3) + 0.5f * Partial(2.76f, 5) + 0.25f * Partial(5.4f, 9)) * Fade(i, sound.Length, 0.001f, 0.05f);
            float Partial(float ratio, float decay) => MathF.Sin(pitch * ratio * time * MathF.Tau) * MathF.Exp(-time * decay);
        }
        return sound;
    }

    public static float[] Drum(float pitch, float seconds) => Tone("sine", pitch * 1.8f, pitch * 0.6f, seconds, 0.001f, 5 / seconds);

    /// <summary>A wave that slides from one pitch to another and dies away; "noise" is filtered by the pitch instead.</summary>
    public static float[] Tone(string wave, float from, float to, float seconds, float attack, float decay)
    {
        var random = new Random(3);
        var sound = new float[(int)(seconds * Rate)];
        var (phase, low, band) = (0f, 0f, 0f);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Rate;
            var pitch = from * MathF.Pow(to / from, time / seconds);
            phase += pitch / Rate;
            float value;
            if (wave == "noise")
            {
                var cut = MathF.Min(2 * MathF.Sin(MathF.PI * pitch / Rate), 0.9f);
                low += cut * band;
                band += cut * (random.NextSingle() * 2 - 1 - low - band * 0.7f);
                value = band;
            }
            else
            {
                value = wave switch { "saw" => Saw(phase), "square" => phase % 1 < 0.5f ? 0.6f : -0.6f, _ => MathF.Sin(phase * MathF.Tau) };
            }
            sound[i] = value * MathF.Exp(-time * decay) * Fade(i, sound.Length, attack, 0.01f);
        }
        return sound;
    }

    private static float Saw(float phase) => 2 * (phase - MathF.Floor(phase)) - 1;

    private static float Fade(int at, int length, float attack, float release)
    {
        var rise = Math.Min(1, (at + 1) / (attack * Rate));
        var fall = Math.Min(1, (length - at) / (release * Rate));
        return rise * fall;
    }
}
