/*
 * Turns animation tracks into numbered slots and writes the values of those slots to transforms,
 * scene objects and component properties. Find gives a track its slot; targets, Values and source
 * share that index, so a slot is never removed or moved. A pose starts with Rest, the caller then
 * overwrites the slots it animates, Mix can blend the result with source, and Apply writes it to
 * the nodes. Each value travels as a Vector4 whatever its real type, and AnimatedProperty does
 * that conversion for component properties.
 */
using System.Reflection;

namespace Engine;

/// <summary>
/// What the animations of an animator change below its object, each with its value at rest. A state that leaves
/// something alone shows it at rest.
/// </summary>
internal sealed class AnimatedNodes(Transform root)
{
    /// <summary>
    /// Keeps -1 as well, so a track that found nothing isn't searched for again, even if a fitting
    /// node or component turns up later.
    /// </summary>
    private readonly Dictionary<(string Path, TrackKind Kind, string Property), int> known = [];
    private readonly List<Target> targets = [];
    /// <summary>
    /// The start of the blend, as long as Values because Add grows both together; the copies from
    /// one to the other rely on that.
    /// </summary>
    private Vector4[] source = [];

    private readonly record struct Target(Transform Node, TrackKind Kind, AnimatedProperty? Property, Vector4 Rest);

    /// <summary>The pose that is being made.</summary>
    public Vector4[] Values { get; private set; } = [];

    /// <summary>-1 for a node or property that this object doesn't have.</summary>
    public int Find(AnimationTrack track)
    {
        // The clip isn't part of the key: tracks of different clips that agree in these three
        // share a slot, which lets Mix blend one clip into another.
        var key = (track.Path, track.Kind, track.Property);
        if (known.TryGetValue(key, out var index))
        {
            return index;
        }
        index = Add(track);
        known[key] = index;
        return index;
    }

    /// <summary>
    /// Has to run before a new pose is filled in, or slots without a track in the new state would
    /// keep values of the previous pose.
    /// </summary>
    public void Rest()
    {
        for (var i = 0; i < targets.Count; i++)
        {
            Values[i] = targets[i].Rest;
        }
    }

    /// <summary>What was shown last stays the start of the blend.</summary>
    public void Freeze() => Values.CopyTo(source, 0);

    /// <summary>
    /// When isFrozen is set, source keeps what Freeze stored, and the poses made since then don't
    /// replace it.
    /// </summary>
    public void KeepAsSource(bool isFrozen)
    {
        if (!isFrozen)
        {
            Values.CopyTo(source, 0);
        }
    }

    /// <summary>
    /// Overwrites Values with the blend and leaves source alone, so Values needs the full target
    /// pose again before the next call. With t = 0.25, a position going from 0 to 10 becomes 2.5.
    /// </summary>
    public void Mix(float t)
    {
        t = Math.Clamp(t, 0, 1);
        for (var i = 0; i < targets.Count; i++)
        {
            var (from, to) = (source[i], Values[i]);
            if (targets[i].Kind != TrackKind.Rotation)
            {
                // There is no halfway for Active, so it takes the new value at once, even at t =
                // 0.
                Values[i] = targets[i].Kind == TrackKind.Active ? to : Vector4.Lerp(from, to, t);
                continue;
            }
            // q and -q are the same rotation, so a negative dot product flips the sign to turn the
            // shorter way. The lerp leaves a quaternion shorter than 1, hence the normalising.
            Values[i] = Vector4.Normalize(Vector4.Lerp(from, Vector4.Dot(from, to) < 0 ? -to : to, t));
        }
    }

    public void Apply()
    {
        for (var i = 0; i < targets.Count; i++)
        {
            // A slot outlives its node: it is skipped here and not removed, which keeps the
            // indices handed out by Find valid.
            if (targets[i].Node)
            {
                Set(targets[i], Values[i]);
            }
        }
    }

    /// <summary>Puts everything back as it was found.</summary>
    public void Reset()
    {
        Rest();
        Apply();
    }

    private int Add(AnimationTrack track)
    {
        // An empty path means the root itself. Where the lookup by path fails, the whole path is
        // compared with single object names at any depth.
        var node = track.Path.Length == 0 ? root : root.Find(track.Path) ?? FindDeep(root, track.Path);
        var property = node is not null && track.Kind == TrackKind.Property ? AnimatedProperty.Find(node, track.Property) : null;
        // Leaves before targets is touched, so a track that fails takes no slot.
        if (node is null || (track.Kind == TrackKind.Property && property is null))
        {
            return -1;
        }
        // The rest value is what the node has at this moment, so a track must be looked up before
        // that value is animated; otherwise Reset would bring back an animated one.
        targets.Add(new Target(node, track.Kind, property, Get(node, track.Kind, property)));
        if (targets.Count > Values.Length)
        {
            // Starts at 16 and doubles, so the 17th target makes both arrays 32 long. Values is
            // then a different array and must be fetched again after a Find.
            var size = Math.Max(16, Values.Length * 2);
            (var grown, var other) = (new Vector4[size], new Vector4[size]);
            Values.CopyTo(grown, 0);
            source.CopyTo(other, 0);
            (Values, source) = (grown, other);
        }
        // Filling source too lets a slot that is added during a blend start from rest and not from
        // zero.
        Values[targets.Count - 1] = source[targets.Count - 1] = targets[^1].Rest;
        return targets.Count - 1;
    }

    /// <summary>
    /// Goes depth first: a child's whole subtree is searched before its next sibling, and the first
    /// match wins when names repeat.
    /// </summary>
    private static Transform? FindDeep(Transform below, string name)
    {
        for (var i = 0; i < below.ChildCount; i++)
        {
            var child = below.GetChild(i);
            if (child.SceneObject.Name == name)
            {
                return child;
            }
            if (FindDeep(child, name) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>
    /// Uses the same layout as Set, with unused components at 0. The last case can rely on property
    /// because Add turns away a Property track without one.
    /// </summary>
    private static Vector4 Get(Transform node, TrackKind kind, AnimatedProperty? property) => kind switch
    {
        TrackKind.Position => node is RectTransform rect ? new Vector4(rect.AnchoredPosition, 0, 0) : new Vector4(node.LocalPosition, 0),
        TrackKind.Rotation => new Vector4(node.LocalRotation.X, node.LocalRotation.Y, node.LocalRotation.Z, node.LocalRotation.W),
        TrackKind.Scale => new Vector4(node.LocalScale, 0),
        TrackKind.Size => new Vector4((node as RectTransform)?.SizeDelta ?? default, 0, 0),
        TrackKind.Active => new Vector4(node.SceneObject.ActiveSelf ? 1 : 0, 0, 0, 0),
        _ => property!.Get(),
    };

    /// <summary>
    /// Size on a node that isn't a RectTransform matches no case and changes nothing.
    /// </summary>
    private static void Set(in Target target, Vector4 value)
    {
        var node = target.Node;
        switch (target.Kind)
        {
            case TrackKind.Position when node is RectTransform rect:
                rect.AnchoredPosition = new Vector2(value.X, value.Y);
                break;
            case TrackKind.Position:
                node.LocalPosition = new Vector3(value.X, value.Y, value.Z);
                break;
            case TrackKind.Rotation:
                node.LocalRotation = new Quaternion(value.X, value.Y, value.Z, value.W);
                break;
            case TrackKind.Scale:
                node.LocalScale = new Vector3(value.X, value.Y, value.Z);
                break;
            case TrackKind.Size when node is RectTransform rect:
                rect.SizeDelta = new Vector2(value.X, value.Y);
                break;
            case TrackKind.Active:
                node.SceneObject.SetActive(value.X > 0);
                break;
            case TrackKind.Property:
                target.Property!.Set(value);
                break;
        }
    }
}

/// <summary>A property of a component as a vector.</summary>
internal abstract class AnimatedProperty
{
    public abstract Vector4 Get();

    public abstract void Set(Vector4 value);

    /// <summary>None when the node has no such component, or the component no such property of a fitting type.</summary>
    public static AnimatedProperty? Find(Transform node, string path)
    {
        // Splits at the first dot: "Light.Intensity" asks for the component Light and its property
        // Intensity.
        var dot = path.IndexOf('.');
        if (dot < 0 || ComponentTypes.Find(path[..dot]) is not { } type || node.GetComponent(type) is not { } component)
        {
            return null;
        }
        var property = component.GetType().GetProperty(path[(dot + 1)..], BindingFlags.Instance | BindingFlags.Public);
        if (property is not { CanRead: true, CanWrite: true })
        {
            return null;
        }
        // Types must match exactly, so an int property gives null. A bool is true above 0:
        // blending from false to true it switches as soon as t passes 0, and from true to false
        // only when t reaches 1.
        return property.PropertyType switch
        {
            var t when t == typeof(float) => new Of<float>(component, property, static v => new Vector4(v, 0, 0, 0), static v => v.X),
            var t when t == typeof(bool) => new Of<bool>(component, property, static v => new Vector4(v ? 1 : 0, 0, 0, 0), static v => v.X > 0),
            var t when t == typeof(Vector2) => new Of<Vector2>(component, property, static v => new Vector4(v, 0, 0), static v => new Vector2(v.X, v.Y)),
            var t when t == typeof(Vector3) => new Of<Vector3>(component, property, static v => new Vector4(v, 0), static v => new Vector3(v.X, v.Y, v.Z)),
            var t when t == typeof(Color) => new Of<Color>(component, property, static v => new Vector4(v.R, v.G, v.B, v.A), static v => new Color(v.X, v.Y, v.Z, v.W)),
            _ => null,
        };
    }

    private sealed class Of<T>(Component component, PropertyInfo property, Func<T, Vector4> toVector, Func<Vector4, T> fromVector) : AnimatedProperty
    {
        /// <summary>
        /// Typed delegates, bound once to this component, spare each read and write a reflection
        /// call and boxing.
        /// </summary>
        private readonly Func<T> get = property.GetMethod!.CreateDelegate<Func<T>>(component);
        private readonly Action<T> set = property.SetMethod!.CreateDelegate<Action<T>>(component);

        public override Vector4 Get() => toVector(get());

        public override void Set(Vector4 value)
        {
            // The component can be gone while its node remains, which the node test in Apply
            // doesn't notice.
            if (component)
            {
                set(fromVector(value));
            }
        }
    }
}
