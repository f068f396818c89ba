namespace ContentBuilder;

/// <summary>A sound as it is being made: one channel of samples from -1 to 1. In a loop the end runs on into the beginning.</summary>
public sealed class Recording
{
    public const int Rate = 22050;

    private readonly bool isLoop;

    public Recording(float seconds)
        : this((int)(seconds * Rate), false)
    {
    }

    private Recording(int length, bool isLoop) => (Samples, this.isLoop) = (new float[length], isLoop);

    public float[] Samples { get; }

    public float Seconds => Samples.Length / (float)Rate;

    /// <summary>Of whole blocks of the packed file, or the last one's rest would be a gap before each repeat.</summary>
    public static Recording Loop(float seconds) =>
        new((int)MathF.Round(seconds * Rate / WaveFile.SamplesPerBlock) * WaveFile.SamplesPerBlock, true);

    public void Mix(ReadOnlySpan<float> sound, float at, float power)
    {
        var start = (int)(at * Rate);
        for (var i = 0; i < sound.Length; i++)
        {
            var place = start + i;
            if (place >= Samples.Length)
            {
                if (!isLoop)
                {
                    return;
                }
                place %= Samples.Length;
            }
            Samples[place] += sound[i] * power;
        }
    }

    /// <summary>Walls around it: four echoes of different lengths.</summary>
    public void AddRoom(float amount)
    {
        if (amount <= 0)
        {
            return;
        }
        var dry = (float[])Samples.Clone();
        foreach (var (delay, decay) in ((float, float)[])[(0.0437f, 0.62f), (0.0551f, 0.58f), (0.0673f, 0.55f), (0.0811f, 0.5f)])
        {
            var wet = (float[])dry.Clone();
            var step = (int)(delay * Rate);
            for (var round = 0; round < (isLoop ? 2 : 1); round++)
            {
                for (var i = 0; i < wet.Length; i++)
                {
                    var from = i - step;
                    var echo = from >= 0 ? wet[from] : round > 0 ? wet[from + wet.Length] : 0;
                    wet[i] = dry[i] + echo * decay;
                }
            }
            for (var i = 0; i < wet.Length; i++)
            {
                Samples[i] += (wet[i] - dry[i]) * amount * 0.25f;
            }
        }
    }

    /// <summary>Brings the loudest sample to the level.</summary>
    public void Level(float peak)
    {
        var loudest = Samples.Max(MathF.Abs);
        for (var i = 0; i < Samples.Length && loudest > 0; i++)
        {
            Samples[i] *= peak / loudest;
        }
    }
}
