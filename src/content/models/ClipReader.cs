using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Reads animations. Figures move from pose to pose: "pose 0.4 guard ArmR=-60,0,20" gives bones their angles at a time,
/// those of a stance called by its name first; Bone@=x,y,z shifts a bone, and a limb's name leads its end to a point. Feet that
/// run have a line each, "tread stepR from=0 time=0.1 speed=5.2", and so do other nodes:
/// "scale Panel 0:0.6,0.6,1 0.2:1,1,1".
/// </summary>
public sealed class ClipReader(IReadOnlyDictionary<string, Element> stances, BoneSet? bones)
{
    /// <summary>Starts a row of the effects: a blow lands, a bullet flies.</summary>
    public const string EffectCall = "Effect";

    /// <summary>Poses of a foot that treads, for each time round.</summary>
    private const int TreadPoses = 24;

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

    /// <param name="clip">The markup.</param>
    /// <param name="name">What the animation is called in its controller.</param>
    /// <param name="effect">The row that its effect calls start, in place of their own.</param>
    public AnimationClip Read(Element clip, string name, int? effect)
    {
        var length = clip.Number("length", 1);
        var isLoop = clip.Is("loop");
        var keys = new ClipKeys();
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
                    var function = line.Words.ElementAtOrDefault(1) ?? throw line.Wrong("a call names its time and what it calls");
                    var whole = line.Whole("whole", 0);
                    var camera = line.TryGet("camera", out var place) ? AssetPaths.CameraPlaces + place : "";
                    foreach (var text in (line.Text ?? "").Split(' ')) // a skill looks for its own tag
                    {
                        events.Add(new ClipEvent(
                            Time(line, line.Name), function, text, line.Number("number", 0), function == EffectCall && effect is { } own ? own : whole, camera));
                    }
                    break;
                case "tread":
                    break;
                default:
                    tracks.Add(ReadTrack(line));
                    break;
            }
        }
        if (clip.Is("mirror"))
        {
            keys.AddOtherHalf(length);
        }
        clip.Children.Where(static line => line.Kind == "tread").ToList().ForEach(line => AddTread(line, length, keys));
        if (isLoop)
        {
            keys.Close(length);
        }
        BendLimbs(keys);
        tracks.AddRange(keys.Select(k => new AnimationTrack(k.Key.Node, k.Key.Kind, ToCurve(k.Value, k.Key.Kind == TrackKind.Rotation))));
        if (!isLoop && bones is not null)
        {
            events.Add(new ClipEvent(length * EndOfAction, "OnActionEnd", name));
        }
        return new AnimationClip
        {
            Name = name,
            Length = length,
            Loop = isLoop,
            Tracks = [.. tracks],
            RootPosition = root.Count > 0 ? ToCurve(root, false) : null,
            Events = [.. events.OrderBy(e => e.Time)],
        };
    }

    private void AddPose(Element line, float time, ClipKeys keys)
    {
        foreach (var name in line.Words.Skip(1))
        {
            AddAngles(stances.GetValueOrDefault(name) ?? throw line.Wrong($"there is no stance '{name}'; there are {string.Join(", ", stances.Keys)}"), time, keys);
        }
        AddAngles(line, time, keys);
    }

    private void AddAngles(Element line, float time, ClipKeys keys)
    {
        foreach (var name in line.Values.Keys)
        {
            var value = line.Triple(name, Vector3.Zero);
            if (bones?.Limbs.ContainsKey(name) == true)
            {
                keys.Set(name, TrackKind.Position, time, new Vector4(value, 0));
                continue;
            }
            var isShift = name.EndsWith('@');
            var bone = isShift ? name[..^1] : name;
            var index = bones?.Find(bone, line)[0] ?? throw line.Wrong("poses need the skeleton= of their clip");
            if (isShift)
            {
                keys.Set(bone, TrackKind.Position, time, new Vector4(bones.Skeleton.Bones[index].Position + value, 0));
            }
            else
            {
                keys.Set(bone, TrackKind.Rotation, time, ToVector(Rotations.FromEuler(value)));
            }
        }
    }

    /// <summary>
    /// On the ground a foot goes back as fast as the figure goes forward, so that it doesn't slide. Then it swings, and comes down
    /// at that speed again.
    /// </summary>
    private void AddTread(Element line, float length, ClipKeys keys)
    {
        var limb = bones?.Limbs.GetValueOrDefault(line.Name) ?? throw line.Wrong($"the skeleton has no limb '{line.Name}'");
        var (from, time, speed, lift) = (line.Number("from", 0), line.Number("time", 0.1f), line.Number("speed", 5.2f), line.Number("lift", 0.3f));
        var (middle, tilt) = (line.Number("middle", 0), line.Number("tilt", 60));
        var (half, swing) = (speed * time / 2, length - time);
        var end = bones.Skeleton.Bones[limb.End].Name;
        keys.Remove((limb.Name, TrackKind.Position)); // a stance has led it elsewhere
        keys.Remove((end, TrackKind.Rotation));
        for (var i = 0; i < TreadPoses; i++)
        {
            var at = length * i / TreadPoses;
            var since = (at - from + length) % length;
            var up = Math.Max(0, since - time) / swing; // 0 to 1 in the air
            var back = since < time ? half - (speed * since) : Swing(up, half, speed * swing);
            keys.Set(limb.Name, TrackKind.Position, at, new Vector4(0, lift * MathF.Sin(MathF.PI * up), middle + back, 0));
            keys.Set(end, TrackKind.Rotation, at, ToVector(Rotations.FromEuler(new Vector3(tilt * MathF.Sin(MathF.PI * MathF.Sqrt(up)), 0, 0))));
        }
    }

    /// <summary>From -half to half, going back at both ends.</summary>
    private static float Swing(float time, float half, float speed) =>
        (half * ((6 * time * time) - (4 * time * time * time) - 1)) - (speed * time * (1 - time) * (1 - (2 * time)));

    private void BendLimbs(ClipKeys keys)
    {
        if (bones is null)
        {
            return;
        }
        foreach (var limb in bones.Limbs.Values)
        {
            if (keys.Remove((limb.Name, TrackKind.Position), out var points))
            {
                new LimbSolver(bones, keys).Bend(limb, points);
            }
        }
    }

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

    private static Curve ToCurve(SortedDictionary<float, Vector4> keys, bool isRotation) =>
        new([.. keys.Keys], [.. keys.Values], Interpolation.Smooth, isRotation);

    private static Vector4 ToVector(Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    private static float Time(Element line, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var time) ? time : throw line.Wrong($"'{text}' is no number");
}
