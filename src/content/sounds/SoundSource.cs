using System.Globalization;
using Engine;

namespace ContentBuilder;

/// <summary>
/// A file of sounds. An effect is made of tones, music of parts in numbered notation: 1 to 7, ' an octave higher,
/// , one lower, - held on, 0 silent; each sign is a beat, those in (brackets) share one.
/// </summary>
public sealed class SoundSource(string file) : BundleSource("sound/" + Path.GetFileNameWithoutExtension(file), file)
{
    private const float LongestPlain = 2;

    private static readonly int[] Scale = [0, 2, 4, 5, 7, 9, 11];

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
        recording.AddRoom(sound.Number("room", 0));
        recording.Level(sound.Number("level", 0.7f));
        output.CheckValues(sound);
        return recording;
    }

    private static Recording MakeEffect(Element sound, BundleOutput output)
    {
        var recording = new Recording(sound.Children.Select(t => t.Number("at", 0) + t.Number("time", 0.2f)).DefaultIfEmpty(0.1f).Max() + sound.Number("tail", 0), false);
        foreach (var tone in sound.Children)
        {
            var time = tone.Number("time", 0.2f);
            var from = tone.Number("from", 440);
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
        var beat = 60 / music.Number("tempo", 80);
        var key = music.Number("key", 62);
        var parts = music.Children.ConvertAll(part => (Part: part, Notes: ReadNotes(part)));
        var beats = parts.Max(p => p.Notes.Sum(n => n.Beats));
        var recording = new Recording(beats * beat, true);
        foreach (var (part, notes) in parts)
        {
            var player = Players.GetValueOrDefault(part.Kind) ?? throw part.Wrong($"a part is played by {string.Join(", ", Players.Keys)}, not '{part.Kind}'");
            var (power, ring) = (part.Number("power", 0.4f), part.Number("ring", 1));
            var length = notes.Sum(n => n.Beats);
            for (var start = 0f; start < beats - 0.01f; start += length)
            {
                PlayPart(recording, notes, start * beat, beat, key, (player, power, ring));
            }
            output.CheckValues(part);
        }
        return recording;
    }

    private static void PlayPart(Recording recording, List<Note> notes, float time, float beat, float key, (Func<float, float, float[]> Play, float Power, float Ring) part)
    {
        foreach (var note in notes)
        {
            if (note.Step is { } step)
            {
                var pitch = 440 * MathF.Pow(2, (key + step - 69) / 12);
                recording.Mix(part.Play(pitch, note.Beats * beat * part.Ring), time, part.Power);
            }
            time += note.Beats * beat;
        }
    }

    private sealed record Note(int? Step, float Beats);

    private static List<Note> ReadNotes(Element part)
    {
        var notes = new List<Note>();
        var (inBrackets, bracketStart) = (false, 0);
        foreach (var sign in (part.Text ?? "").Replace("(", " ( ").Replace(")", " ) ").Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            switch (sign)
            {
                case "(":
                    (inBrackets, bracketStart) = (true, notes.Count);
                    break;
                case ")" when inBrackets && notes.Count > bracketStart:
                    inBrackets = false;
                    var share = notes.Count - bracketStart;
                    for (var i = bracketStart; i < notes.Count; i++)
                    {
                        notes[i] = notes[i] with { Beats = 1f / share };
                    }
                    break;
                case "-" when notes.Count > 0:
                    notes[^1] = notes[^1] with { Beats = notes[^1].Beats + 1 };
                    break;
                case "0":
                    notes.Add(new Note(null, 1));
                    break;
                default:
                    notes.Add(new Note(ReadStep(sign, part), 1));
                    break;
            }
        }
        return notes.Count > 0 ? notes : throw part.Wrong("a part has notes, like \"5 6 1' - (2' 1') 6 5 -\"");
    }

    private static int ReadStep(string sign, Element part)
    {
        if (sign[0] is < '1' or > '7' || sign[1..].Trim('\'', ',').Length > 0)
        {
            throw part.Wrong($"'{sign}' is no note: 1 to 7, perhaps with ' or , behind it");
        }
        return Scale[int.Parse(sign[..1], CultureInfo.InvariantCulture) - 1] + 12 * (sign.Count(c => c == '\'') - sign.Count(c => c == ','));
    }
}
