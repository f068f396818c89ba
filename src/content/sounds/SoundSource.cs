/*
 * Makes sound effects and looping music from markup and stores each as an audio clip. Build reads
 * the file's elements and sends each through Record, which mixes tones or notes into a Recording,
 * adds the room and sets the level. Both kinds draw on the same players. Long recordings are
 * packed by WaveFile, short ones stay plain.
 */
using Engine;

namespace ContentBuilder;

/// <summary>A file of sounds. An effect is made of tones, music is a <see cref="Score"/> for the same instruments.</summary>
public sealed class SoundSource(string file) : BundleSource("sound/" + Path.GetFileNameWithoutExtension(file), file)
{
    /// <summary>
    /// In seconds; a recording of just this length is still plain.
    /// </summary>
    private const float LongestPlain = 2;

    /// <summary>How much stronger a loud note is.</summary>
    private const float Accent = 1.5f;

    /// <summary>
    /// Each takes a pitch in hertz and a length in seconds. The keys are also the kinds of tone and
    /// part that the markup may name, and the error messages list them.
    /// </summary>
    private static readonly Dictionary<string, Func<float, float, float[]>> Players = new()
    {
        ["pluck"] = Instruments.Pluck,
        ["flute"] = Instruments.Flute,
        ["pad"] = Instruments.Pad,
        ["bell"] = Instruments.Bell,
        ["drum"] = Instruments.Drum,
    };

    public override bool UsesRecords => false;

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var sound in MarkupReader.Read(folder, file))
        {
            output.Try(() =>
            {
                var recording = Record(sound, output);
                var isLong = recording.Samples.Length > LongestPlain * Recording.Rate;
                var path = AssetPaths.Sounds + sound.Name;
                var clip = new AudioClip(isLong ? WaveFile.Packed(recording.Samples) : WaveFile.Plain(recording.Samples), path);
                output.Add(path, AssetFormats.Sound, clip.Write, !isLong);
                output.Name(sound.Name + ".wav", path);
            });
        }
    }

    /// <summary>What a "sound" or a "music" says, with its room and its loudness.</summary>
    public static Recording Record(Element sound, BundleOutput output)
    {
        var recording = sound.Kind switch
        {
            "sound" => MakeEffect(sound, output),
            "music" => MakeMusic(sound, output),
            _ => throw sound.Wrong($"here stands 'sound NAME' or 'music NAME', not '{sound.Kind}'"),
        };
        // The room comes before the level, because echoes raise the peaks: the other way round the
        // loudest sample would miss the level.
        recording.AddRoom(sound.Number("room", 0));
        recording.Level(sound.Number("level", 0.7f));
        output.CheckValues(sound);
        return recording;
    }

    private static Recording MakeEffect(Element sound, BundleOutput output)
    {
        // As long as the tone that ends last, plus the tail: a tone at 0.5 for 0.2 seconds with a
        // tail of 0.3 gives one second. Without tones it is 0.1 seconds and the tail.
        var recording = new Recording(sound.Children.Select(t => t.Number("at", 0) + t.Number("time", 0.2f)).DefaultIfEmpty(0.1f).Max() + sound.Number("tail", 0));
        foreach (var tone in sound.Children)
        {
            var time = tone.Number("time", 0.2f);
            var from = tone.Number("from", 440);
            // Players come first and get only pitch and time. The plain waves can also slide and
            // have their own attack and decay; a decay of 4 / time leaves about 2% at the end.
            var made = Players.TryGetValue(tone.Kind, out var player)
                ? player(from, time)
                : tone.Kind is "sine" or "saw" or "square" or "noise"
                    ? Instruments.Tone(tone.Kind, from, tone.Number("to", from), time, tone.Number("attack", 0.003f), tone.Number("decay", 4 / time))
                    : throw tone.Wrong($"a tone is sine, saw, square, noise, {string.Join(", ", Players.Keys)}, not '{tone.Kind}'");
            recording.Mix(made, tone.Number("at", 0), tone.Number("power", 0.5f));
            output.CheckValues(tone);
        }
        return recording;
    }

    private static Recording MakeMusic(Element music, BundleOutput output)
    {
        var score = new Score(music);
        // Loop rounds to whole blocks, so the recording is rarely just as long as the tempo says.
        var recording = Recording.Loop(score.Beats * 60 / music.Number("tempo", 80));
        // Taken from the rounded length, not from the tempo, so that the last beat ends where the
        // loop does. 32 beats at tempo 80 would be 24 seconds; 520 blocks of 1017 samples make it
        // 23.98, and a beat 0.7495 instead of 0.75.
        var beat = recording.Seconds / score.Beats;
        var key = music.Number("key", 62);
        // Rests can be left out, as each note already has its start.
        foreach (var note in score.Notes.Where(static note => note.Step != null))
        {
            var part = note.Part;
            var play = Players.GetValueOrDefault(part.Kind) ?? throw part.Wrong($"a part is played by {string.Join(", ", Players.Keys)}, not '{part.Kind}'");
            // Equal half tones around 69, which is 440 hertz: key 62 with the sign 5, seven half
            // tones up, gives just that.
            var pitch = 440 * MathF.Pow(2, (key + note.Step!.Value - 69) / 12);
            // A ring above 1 lets a note sound on into the next ones; what runs past the end is
            // mixed into the beginning of the loop.
            recording.Mix(play(pitch, note.Beats * beat * part.Number("ring", 1)), note.Start * beat, part.Number("power", 0.4f) * (note.IsLoud ? Accent : 1));
        }
        foreach (var part in music.Children)
        {
            output.CheckValues(part);
            // Parts of a section stand one level deeper than those beside the sections.
            part.Children.ForEach(output.CheckValues);
        }
        return recording;
    }
}
