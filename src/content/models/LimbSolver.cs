using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>Two bones that reach for a point, and the hand or foot at their end. Skeletons name them: limb stepR bones=LegR,ShinR,FootR.</summary>
/// <param name="Reach">A direction in which it often reaches; only the opposite one must not occur.</param>
/// <param name="Bend">Where the joint in the middle points then.</param>
/// <param name="Stands">The point is that of the sole: 0,0,0 leaves the foot where it stands at rest.</param>
/// <param name="Of">The bone in whose space point and angles count, as for a second hand on a shaft; none is -1.</param>
public sealed record Limb(string Name, int Upper, int Lower, int End, Vector3 Reach, Vector3 Bend, bool Stands, int Of);

/// <summary>
/// Bends limbs so that their ends keep to the points which the poses give, also between two poses: feet don't slide. The
/// points count in the space of the skeleton's first bone, which carries all others, and the end's own angles too: a blade
/// points where they say.
/// </summary>
public sealed class LimbSolver(BoneSet bones, ClipKeys keys)
{
    private const float Step = 1f / 30;

    private readonly Bone[] skeleton = bones.Skeleton.Bones;
    private readonly Vector3[] rest = FindRest(bones.Skeleton.Bones);
    private readonly Dictionary<(int Bone, TrackKind Kind), Curve?> curves = [];

    /// <summary>Puts the limb's own bones into the keys; the time of a loop goes on from its end to its start.</summary>
    public void Bend(Limb limb, SortedDictionary<float, Vector4> points)
    {
        var path = Curve(points, false);
        var poses = new SortedDictionary<float, Bent>();
        var last = 0f;
        foreach (var time in Sample([.. points.Keys]))
        {
            poses[time] = Solve(limb, path, time);
            if (poses.Count > 1)
            {
                Refine(limb, path, poses, last, time);
            }
            last = time;
        }
        Put(limb.Upper, poses, static pose => pose.Upper);
        Put(limb.Lower, poses, static pose => pose.Lower);
        Put(limb.End, poses, static pose => pose.End);
    }

    private readonly record struct Bent(Quaternion Upper, Quaternion Lower, Quaternion End);

    /// <summary>A hand that passes its shoulder turns the arm at once: more poses keep it from cutting the corner.</summary>
    private void Refine(Limb limb, Curve path, SortedDictionary<float, Bent> poses, float from, float to)
    {
        const float Enough = 30;
        const float Shortest = 1f / 240;
        var (a, b) = (poses[from], poses[to]);
        if (to - from < Shortest || (Rotations.Angle(a.Upper, b.Upper) < Enough && Rotations.Angle(a.Lower, b.Lower) < Enough && Rotations.Angle(a.End, b.End) < Enough))
        {
            return;
        }
        var middle = (from + to) / 2;
        poses[middle] = Solve(limb, path, middle);
        Refine(limb, path, poses, from, middle);
        Refine(limb, path, poses, middle, to);
    }

    private void Put(int bone, SortedDictionary<float, Bent> poses, Func<Bent, Quaternion> part)
    {
        var track = new SortedDictionary<float, Vector4>();
        foreach (var (time, pose) in poses)
        {
            track[time] = ToVector(part(pose));
        }
        keys[(skeleton[bone].Name, TrackKind.Rotation)] = track;
    }

    private static IEnumerable<float> Sample(float[] times)
    {
        for (var i = 0; i < times.Length - 1; i++)
        {
            var steps = Math.Max(1, (int)MathF.Round((times[i + 1] - times[i]) / Step));
            for (var step = 0; step < steps; step++)
            {
                yield return float.Lerp(times[i], times[i + 1], step / (float)steps);
            }
        }
        yield return times[^1];
    }

    private Bent Solve(Limb limb, Curve path, float time)
    {
        var hint = 0;
        var point = path.Evaluate(time, ref hint);
        var (origin, turn) = Place(limb.Of, time);
        var wanted = origin + Vector3.Transform(new Vector3(point.X, point.Y, point.Z), turn) + (limb.Stands ? rest[limb.End] : Vector3.Zero);
        var end = turn * RotationOf(limb.End, time);
        var (start, parent) = Place(skeleton[limb.Upper].Parent, time);
        start += Vector3.Transform(skeleton[limb.Upper].Position, parent);
        var pole = Vector3.Transform(PoleAt(limb, Vector3.Transform(wanted - start, Quaternion.Inverse(parent))), parent);
        if (limb.Stands)
        {
            pole += Vector3.Transform(limb.Bend, end); // knees follow the feet
        }
        var (first, second) = (skeleton[limb.Lower].Position, skeleton[limb.End].Position);
        var middle = FindMiddle(start, wanted, first.Length(), second.Length(), pole);
        var reached = middle + Vector3.Normalize(wanted - middle) * second.Length();
        var hinge = Vector3.Cross(wanted - start, pole);
        var upper = Turn(limb, first, middle - start, hinge);
        var lower = Turn(limb, second, reached - middle, hinge);
        return new Bent(Quaternion.Inverse(parent) * upper, Quaternion.Inverse(upper) * lower, Quaternion.Inverse(lower) * end);
    }

    /// <summary>The bend turns with the limb by the shortest way, so that an elbow never jumps.</summary>
    private static Vector3 PoleAt(Limb limb, Vector3 along)
    {
        var (from, to) = (Vector3.Normalize(limb.Reach), Vector3.Normalize(along));
        var swing = Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to) + 1e-5f));
        return Vector3.Transform(limb.Bend, swing);
    }

    /// <summary>The knee or elbow of a limb that reaches from one point to another, or as near as it can.</summary>
    private static Vector3 FindMiddle(Vector3 from, Vector3 to, float first, float second, Vector3 pole)
    {
        var way = to - from;
        var length = Math.Clamp(way.Length(), MathF.Abs(first - second) + 1e-3f, (first + second) * 0.999f);
        var along = Vector3.Normalize(way);
        var across = Vector3.Normalize(pole - along * Vector3.Dot(pole, along));
        var forward = (first * first - second * second + length * length) / (2 * length);
        return from + along * forward + across * MathF.Sqrt(MathF.Max(first * first - forward * forward, 0));
    }

    /// <summary>Turns a bone from where it points at rest to where it shall point, around the hinge that both bones share.</summary>
    private static Quaternion Turn(Limb limb, Vector3 rest, Vector3 along, Vector3 hinge) =>
        Rotations.Look(Vector3.Normalize(along), hinge) * Quaternion.Inverse(Rotations.Look(Vector3.Normalize(rest), Vector3.Cross(rest, PoleAt(limb, rest))));

    /// <summary>Where a bone is and how it is turned in the model.</summary>
    private (Vector3 Position, Quaternion Rotation) Place(int bone, float time)
    {
        if (bone <= 0)
        {
            return (Vector3.Zero, Quaternion.Identity);
        }
        var (position, rotation) = Place(skeleton[bone].Parent, time);
        return (position + Vector3.Transform(PositionOf(bone, time), rotation), rotation * RotationOf(bone, time));
    }

    private Vector3 PositionOf(int bone, float time)
    {
        var hint = 0;
        return CurveOf(bone, TrackKind.Position) is { } curve && curve.Evaluate(time, ref hint) is var p ? new Vector3(p.X, p.Y, p.Z) : skeleton[bone].Position;
    }

    private Quaternion RotationOf(int bone, float time)
    {
        var hint = 0;
        return CurveOf(bone, TrackKind.Rotation) is { } curve && curve.Evaluate(time, ref hint) is var q ? new Quaternion(q.X, q.Y, q.Z, q.W) : Quaternion.Identity;
    }

    private Curve? CurveOf(int bone, TrackKind kind)
    {
        if (!curves.TryGetValue((bone, kind), out var curve))
        {
            curve = keys.TryGetValue((skeleton[bone].Name, kind), out var track) ? Curve(track, kind == TrackKind.Rotation) : null;
            curves[(bone, kind)] = curve;
        }
        return curve;
    }

    private static Curve Curve(SortedDictionary<float, Vector4> track, bool isRotation) => new([.. track.Keys], [.. track.Values], Interpolation.Smooth, isRotation);

    private static Vector3[] FindRest(Bone[] skeleton)
    {
        var places = new Vector3[skeleton.Length];
        for (var i = 0; i < skeleton.Length; i++)
        {
            places[i] = skeleton[i].Position + (skeleton[i].Parent < 0 ? Vector3.Zero : places[skeleton[i].Parent]);
        }
        return places;
    }

    private static Vector4 ToVector(Quaternion q) => new(q.X, q.Y, q.Z, q.W);
}
