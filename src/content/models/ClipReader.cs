using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Reads animations. Figures move from pose to pose: "pose 0.4 guard ArmR=-60,0,20" gives bones their angles at a time,
/// those of a stance called by its name first; Bone@=x,y,z shifts a bone. Other nodes have a line each:
/// "scale Panel 0:0.6,0.6,1 0.2:1,1,1".
/// </summary>
public sealed class ClipReader(IReadOnlyDictionary<string, Element> stances, BoneSet? bones)
{
    /// <summary>The game is told of the end just before it, while the state still plays.</summary>
    private const float EndOfAction = 0.97f;

    private static readonly Dictionary<string, TrackKind> Kinds = new()
    {
        ["at"] = TrackKind.Position,
        ["turn"] = TrackKind.Rotation,
        ["scale"] = TrackKind.Scale,
        ["size"] = TrackKind.Size,
        ["show"] = TrackKind.Active,
        ["value"] = TrackKind.Property,
    };

    public AnimationClip Read(Element clip)
    {
        var length = clip.Number("length", 1);
        var isLoop = clip.Words.Contains("loop");
        var keys = new SortedDictionary<(string Node, TrackKind Kind), SortedDictionary<float, Vector4>>();
        var tracks = new List<AnimationTrack>();
        var root = new SortedDictionary<float, Vector4>();
        var events = new List<ClipEvent>();
        foreach (var line in clip.Children)
        {
            switch (line.Kind)
            {
                case "pose":
                    AddPose(line, Time(line, line.Name), keys);
                    break;
                case "root":
                    root[Time(line, line.Name)] = new Vector4(line.Triple("at", Vector3.Zero), 0);
                    break;
                case "call":
                    events.Add(new ClipEvent(Time(line, line.Name), line.Words[1], line.Text ?? "", line.Number("number", 0), line.Whole("whole", 0)));
                    break;
                default:
                    tracks.Add(ReadTrack(line));
                    break;
            }
        }
        if (clip.Words.Contains("mirror"))
        {
            AddOtherHalf(keys, length);
        }
        tracks.AddRange(keys.Select(k => ToTrack(k.Key.Node, k.Key.Kind, k.Value, isLoop ? length : 0)));
        if (!isLoop && bones is not null)
        {
            events.Add(new ClipEvent(length * EndOfAction, "OnActionEnd", clip.Name));
        }
        return new AnimationClip
        {
            Name = clip.Name,
            Length = length,
            Loop = isLoop,
            Tracks = [.. tracks],
            RootPosition = root.Count > 0 ? ToCurve(root, false) : null,
            Events = [.. events.OrderBy(e => e.Time)],
        };
    }

    private void AddPose(Element line, float time, SortedDictionary<(string, TrackKind), SortedDictionary<float, Vector4>> keys)
    {
        foreach (var name in line.Words.Skip(1))
        {
            AddAngles(stances.GetValueOrDefault(name) ?? throw line.Wrong($"there is no stance '{name}'; there are {string.Join(", ", stances.Keys)}"), time, keys);
        }
        AddAngles(line, time, keys);
    }

    private void AddAngles(Element line, float time, SortedDictionary<(string, TrackKind), SortedDictionary<float, Vector4>> keys)
    {
        foreach (var name in line.Values.Keys)
        {
            var isShift = name.EndsWith('@');
            var bone = isShift ? name[..^1] : name;
            var index = bones?.Find(bone, line)[0] ?? throw line.Wrong("poses need the skeleton= of their clip");
            var value = line.Triple(name, Vector3.Zero);
            var kind = isShift ? TrackKind.Position : TrackKind.Rotation;
            if (!keys.TryGetValue((bone, kind), out var track))
            {
                keys[(bone, kind)] = track = [];
            }
            track[time] = isShift ? new Vector4(bones.Skeleton.Bones[index].Position + value, 0) : ToVector(Rotations.FromEuler(value));
        }
    }

    /// <summary>Walking is the same on both sides: the second half repeats the first with left and right exchanged.</summary>
    private static void AddOtherHalf(SortedDictionary<(string Node, TrackKind Kind), SortedDictionary<float, Vector4>> keys, float length)
    {
        var first = keys.ToDictionary(k => k.Key, k => k.Value.ToList());
        foreach (var ((node, kind), track) in first)
        {
            var other = (OtherSide(node), kind);
            if (!keys.TryGetValue(other, out var target))
            {
                keys[other] = target = [];
            }
            foreach (var (time, value) in track)
            {
                target[time + length / 2] = kind == TrackKind.Rotation
                    ? value with { Y = -value.Y, Z = -value.Z }
                    : value with { X = -value.X };
            }
        }
    }

    private static string OtherSide(string bone) => bone[^1] switch
    {
        'R' => bone[..^1] + "L",
        'L' => bone[..^1] + "R",
        _ => bone,
    };

    private static AnimationTrack ReadTrack(Element line)
    {
        if (!Kinds.TryGetValue(line.Kind, out var kind))
        {
            throw line.Wrong($"a clip has lines of pose, root, call, {string.Join(", ", Kinds.Keys)}, not '{line.Kind}'");
        }
        var isProperty = kind == TrackKind.Property;
        var keys = new SortedDictionary<float, Vector4>();
        foreach (var word in line.Words.Skip(isProperty ? 2 : 1))
        {
            var colon = word.IndexOf(':');
            keys[Time(line, colon < 0 ? word : word[..colon])] = ToValue(kind, word[(colon + 1)..], line);
        }
        var node = line.Name == "." ? "" : line.Name;
        return new AnimationTrack(node, kind, ToCurve(keys, kind == TrackKind.Rotation)) { Property = isProperty ? line.Words[1] : "" };
    }

    private static Vector4 ToValue(TrackKind kind, string text, Element line)
    {
        var value = Vector4.Zero;
        var parts = text.Split(',');
        for (var i = 0; i < Math.Min(parts.Length, 4); i++)
        {
            value[i] = Time(line, parts[i]);
        }
        return kind == TrackKind.Rotation ? ToVector(Rotations.FromEuler(value.X, value.Y, value.Z)) : value;
    }

    /// <summary>A loop ends as it begins.</summary>
    private static AnimationTrack ToTrack(string node, TrackKind kind, SortedDictionary<float, Vector4> keys, float loopLength)
    {
        if (loopLength > 0)
        {
            keys[loopLength] = keys.First().Value;
        }
        return new AnimationTrack(node, kind, ToCurve(keys, kind == TrackKind.Rotation));
    }

    private static Curve ToCurve(SortedDictionary<float, Vector4> keys, bool isRotation) =>
        new([.. keys.Keys], [.. keys.Values], Interpolation.Smooth, isRotation);

    private static Vector4 ToVector(Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    private static float Time(Element line, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var time) ? time : throw line.Wrong($"'{text}' is no number");
}
