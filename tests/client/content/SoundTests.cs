/*
 * Checks sound from the notes of a tune to the packed file. MarkupReader turns text into a tune,
 * Score lays out its notes, and SoundSource.Record or Instruments makes samples, which
 * WaveFile.Packed packs and Raylib decodes again for comparison. Strength measures how much of a
 * pitch a sound holds.
 */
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
        // Less than 0.6 bytes for a sample, where plain 16-bit sound takes 2.
        Assert.True(file.Length < made.Length * 0.6f);
        Assert.Equal(1.7f, new AudioClip(file).Length, 0.05f);

        var wave = Raylib.LoadWaveFromMemory(".wav", file);
        try
        {
            // The span lies over memory that Raylib owns, so it may be read only until UnloadWave.
            var samples = new Span<short>(wave.Data, (int)wave.SampleCount);
            // Decoding may add up to 1100 samples at the end, but may not lose any.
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

    /// <summary>The packed file has no rest behind the last beat, which would be silence before each repeat.</summary>
    [Fact]
    public unsafe void MusicRepeatsWithoutAGap()
    {
        var music = MarkupReader.Parse("tune.txt", ["music tune tempo=97", "  flute \"1 2 3 5 6\""])[0];
        var made = SoundSource.Record(music, new BundleOutput()).Samples;
        Assert.Equal(5 * 60 / 97f, made.Length / (float)Recording.Rate, 0.03f);

        var wave = Raylib.LoadWaveFromMemory(".wav", WaveFile.Packed(made));
        // Exactly equal, unlike the tone above: a single extra sample would be heard as part of
        // the gap.
        Assert.Equal(made.Length, (int)wave.SampleCount);
        Raylib.UnloadWave(wave);
    }

    [Fact]
    public void ASectionIsPlayedWheneverTheOrderNamesIt()
    {
        var music = MarkupReader.Parse("tune.txt",
        [
            "music tune order=a,b,a",
            "  drum \"1 0 0\"",
            "  section a",
            "    pluck \"(1 - 2!) -\"",
            "  section b",
            "    pluck \"3\"",
            "    flute \"5 - 6\"",
        ])[0];
        var notes = new Score(music).Notes.Where(note => note.Step is not null).Select(note => $"{note.Part.Kind} {note.Step}{(note.IsLoud ? "!" : "")} {note.Start:0.##}+{note.Beats:0.##}");
        // Section a lasts 2 beats: the bracket squeezes three places into one beat, so "2!" starts
        // at 0.67 and is held through the next beat until 2. Section b lasts 3 beats, as long as
        // its flute, and the shorter pluck repeats to fill it. The drum stands outside the
        // sections and runs on through all 7 beats.
        Assert.Equal(
            ["pluck 0 0+0.67", "pluck 2! 0.67+1.33", "pluck 4 2+1", "pluck 4 3+1", "pluck 4 4+1", "flute 7 2+2", "flute 9 4+1", "pluck 0 5+0.67", "pluck 2! 5.67+1.33", "drum 0 0+1", "drum 0 3+1", "drum 0 6+1"],
            notes);
    }

    /// <summary>High strings have waves of a few samples; all notes of a tune are in tune and equally loud nevertheless.</summary>
    [Fact]
    public void StringsAreInTuneAndNoneIsLost()
    {
        foreach (var key in (int[])[50, 62, 74, 77, 86, 89])
        {
            var pitch = 440 * MathF.Pow(2, (key - 69) / 12f);
            var sound = Instruments.Pluck(pitch, 1);
            // Tries 121 pitches, a hundredth of a semitone apart, and takes the one that sounds
            // strongest.
            var heard = Enumerable.Range(-60, 121).MaxBy(cent => Strength(sound, pitch * MathF.Pow(2, cent / 1200f)));
            Assert.InRange(heard, -6, 6);
            Assert.InRange(Strength(sound, pitch), 0.02f, 0.2f);
        }
    }

    private static float Strength(float[] sound, float pitch)
    {
        const int Length = 8192;
        var sum = Complex.Zero;
        for (var i = 0; i < Length; i++)
        {
            // Correlates the sound with a turning wave of the pitch, faded in and out so that
            // neighbouring pitches leak in less. A steady sine of height 0.1 gives about 0.05. The
            // sound needs at least Length samples.
            sum += sound[i] * Complex.FromPolarCoordinates(1 - Math.Cos(i * Math.Tau / Length), i * Math.Tau * pitch / Recording.Rate);
        }
        return (float)sum.Magnitude / Length;
    }
}
