/*
 * Reads a skeleton from nested markup and ties points of a model to its bones. The constructor
 * walks the tree with Add, which fills two lists in step, then makes the Skeleton from them and
 * last reads the limbs, which look up their bones in it. Afterwards Bind uses the stretch that
 * each bone covers to share a point among several bones, and Find turns names into the indices
 * that Bind takes.
 */
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// The bones of a kind of figure, as nested lines: bone NAME at=x,y,z in the figure's own metres, standing upright,
/// facing +z, its right hand at +x. A node is a place on a bone where the game hangs things; a component stands on the
/// root of every model with these bones.
/// </summary>
public sealed class BoneSet
{
    private readonly List<Bone> bones = [];
    /// <summary>
    /// The stretch of each bone in the figure's own metres, at the same index as in bones.
    /// </summary>
    private readonly List<(Vector3 Start, Vector3 End)> lines = [];

    public BoneSet(Element skeleton)
    {
        Source = skeleton;
        foreach (var child in skeleton.Children)
        {
            // -1 marks a bone without a parent.
            Add(child, -1, Vector3.Zero);
        }
        Skeleton = new Skeleton([.. bones]);
        // Limbs count only directly below the skeleton, and two of the same name make ToDictionary
        // throw. Skeleton must be set before this, as ReadLimb searches it.
        Limbs = skeleton.Children.Where(c => c.Kind == LimbKind).Select(ReadLimb).ToDictionary(l => l.Name);
    }

    public const string LimbKind = "limb";

    public Element Source { get; }

    public IReadOnlyDictionary<string, Limb> Limbs { get; }

    public Skeleton Skeleton { get; }

    /// <summary>Bones pull at a point by how near they are, so that joints bend softly.</summary>
    public BoneWeight Bind(int[] among, Vector3 point)
    {
        if (among.Length == 1)
        {
            return BoneWeight.To(among[0]);
        }
        // The pull is one over the fourth power of the distance: 0.1 m and 0.3 m give 10000 and
        // about 123, so weights of 252 and 3. The lower limit of 0.004 keeps a point that lies on
        // a bone from dividing by zero.
        var pulls = among
            .Select(bone => (Bone: bone, Pull: 1 / MathF.Pow(MathF.Max(DistanceTo(lines[bone], point), 0.004f), 4)))
            .OrderByDescending(p => p.Pull)
            .Take(4)
            .ToArray();
        var sum = pulls.Sum(p => p.Pull);
        Span<byte> weights = stackalloc byte[4];
        // Weights are rounded down and the strongest bone takes what is left, so that they always
        // add up to 255.
        var left = 255;
        for (var i = pulls.Length - 1; i > 0; i--)
        {
            weights[i] = (byte)(pulls[i].Pull / sum * 255);
            left -= weights[i];
        }
        weights[0] = (byte)left;
        byte Of(int i) => i < pulls.Length ? (byte)pulls[i].Bone : (byte)0;
        return new BoneWeight(Of(0), Of(1), Of(2), Of(3), weights[0], weights[1], weights[2], weights[3]);
    }

    public int[] Find(string names, Element at) => Array.ConvertAll(names.Split(','), name =>
        Skeleton.IndexOf(name) is >= 0 and var index
            ? index
            : throw at.Wrong($"the skeleton '{Source.Name}' has no bone '{name}'; it has {string.Join(", ", bones.Select(b => b.Name))}"));

    /// <summary>
    /// The distance to the nearest place on the stretch, its ends included. A stretch of almost no
    /// length counts as a point.
    /// </summary>
    private static float DistanceTo((Vector3 Start, Vector3 End) line, Vector3 point)
    {
        var along = line.End - line.Start;
        var length = along.LengthSquared();
        var t = length < 1e-8f ? 0 : Math.Clamp(Vector3.Dot(point - line.Start, along) / length, 0, 1);
        return Vector3.Distance(point, line.Start + along * t);
    }

    /// <summary>
    /// The order of the bones matters: upper, lower, end. Without "of" the last value is -1, for no
    /// bone.
    /// </summary>
    private Limb ReadLimb(Element line) => Find(line.Require("bones"), line) is [var upper, var lower, var end]
        ? new Limb(
            line.Name, upper, lower, end, line.Triple("reach", -Vector3.UnitY), line.Triple("bend", Vector3.UnitZ), line.Words.Contains("stands"), line.TryGet("of", out var other) ? Find(other, line)[0] : -1)
        : throw line.Wrong("a limb has three bones: two that bend and the end");

    private void Add(Element element, int parent, Vector3 origin)
    {
        // Whatever is nested below such a line is skipped with it.
        if (element.Kind is "node" or LimbKind || element.Kind.StartsWith('+'))
        {
            return;
        }
        if (element.Kind != "bone")
        {
            throw element.Wrong($"a skeleton has lines of bone, node and limb, not '{element.Kind}'");
        }
        // Places are written for the whole figure but stored from the parent: below a bone at
        // 0,1,0, at=0,1.5,0 is stored as 0,0.5,0. Without at, the bone lies on its parent.
        var place = element.Triple("at", origin);
        var index = bones.Count;
        bones.Add(new Bone(element.Name, parent, place - origin, Quaternion.Identity, Vector3.One));
        var next = element.Children.Find(c => c.Kind == "bone");
        // A bone reaches to its own end=, else to its first child bone, else it is a mere point.
        lines.Add((place, element.Triple("end", next?.Triple("at", place) ?? place)));
        foreach (var child in element.Children)
        {
            Add(child, index, place);
        }
    }
}
