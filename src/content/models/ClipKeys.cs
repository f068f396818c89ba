using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>What the poses of a clip say, by node and kind, then by time.</summary>
public sealed class ClipKeys : SortedDictionary<(string Node, TrackKind Kind), SortedDictionary<float, Vector4>>
{
    public void Set(string node, TrackKind kind, float time, Vector4 value)
    {
        if (!TryGetValue((node, kind), out var track))
        {
            this[(node, kind)] = track = [];
        }
        track[time] = value;
    }

    /// <summary>Walking is the same on both sides: the second half repeats the first with left and right exchanged.</summary>
    public void AddOtherHalf(float length)
    {
        foreach (var ((node, kind), track) in this.ToDictionary(k => k.Key, k => k.Value.ToList()))
        {
            foreach (var (time, value) in track)
            {
                Set(OtherSide(node), kind, time + length / 2, kind == TrackKind.Rotation ? value with { Y = -value.Y, Z = -value.Z } : value with { X = -value.X });
            }
        }
    }

    /// <summary>A loop ends as it begins.</summary>
    public void Close(float length)
    {
        foreach (var track in Values)
        {
            track[length] = track.First().Value;
        }
    }

    private static string OtherSide(string bone) => bone[^1] switch
    {
        'R' => bone[..^1] + "L",
        'L' => bone[..^1] + "R",
        _ => bone,
    };
}
