using ContentBuilder;
using Raylib_cs;

namespace Game.Tests.Content;

public class SoundTests
{
    /// <summary>What the library that plays sounds makes of a packed file is what went in, but for a little noise.</summary>
    [Fact]
    public unsafe void PackedSoundsPlayAsTheyWere()
    {
        var made = Instruments.Tone("sine", 220, 330, 1.7f, 0.01f, 1);
        var file = WaveFile.Packed(made);
        Assert.True(file.Length < made.Length * 0.6f);
        Assert.Equal(1.7f, new AudioClip(file).Length, 0.05f);

        var wave = Raylib.LoadWaveFromMemory(".wav", file);
        try
        {
            var samples = new Span<short>(wave.Data, (int)wave.SampleCount);
            Assert.InRange(samples.Length, made.Length, made.Length + 1100);
            for (var i = 0; i < made.Length; i++)
            {
                Assert.Equal(made[i], samples[i] / 32767f, 0.03f);
            }
        }
        finally
        {
            Raylib.UnloadWave(wave);
        }
    }
}
