/*
 * Copies in two passes: CopyBranch first builds the whole tree and notes each original with its
 * twin in a map, then CopyFields fills in the saved fields. The split is needed because a field
 * may refer to an object further down the branch, whose twin must exist by then. Copy places the
 * result under a parent or in the active scene, while CopyInactive leaves that to its caller.
 */
namespace Engine;

/// <summary>Copies branches of the scene tree; references inside a branch point to the copies.</summary>
internal static class Copier
{
    public static T Copy<T>(T original, Transform? parent, bool keepWorld) where T : EngineObject
    {
        // The overloaded operator makes a destroyed original count as null too.
        if (original == null)
        {
            throw new ArgumentNullException(nameof(original), "there is nothing to copy");
        }
        var source = original as SceneObject ?? (original as Component)?.SceneObject
            ?? throw new ArgumentException($"a {original.GetType().Name} can't be copied");
        var map = new Dictionary<EngineObject, EngineObject>();
        var copy = CopyBranch(source, null, map);
        // Comes before the copy joins a parent or scene, since waking components there run
        // callbacks that may read these fields.
        CopyFields(map);
        if (parent is not null)
        {
            copy.Transform.SetParent(parent, keepWorld);
        }
        else
        {
            World.Current.ActiveScene.Adopt(copy);
        }
        // Given a component, the caller gets that component's twin, though its whole object was
        // copied.
        return (T)map[original];
    }

    /// <summary>
    /// Switched off so that the caller can set parent and place before activation runs any
    /// callbacks.
    /// </summary>
    public static SceneObject CopyInactive(SceneObject original)
    {
        var map = new Dictionary<EngineObject, EngineObject>();
        var copy = CopyBranch(original, null, map);
        CopyFields(map);
        copy.SetActive(false);
        return copy;
    }

    private static SceneObject CopyBranch(SceneObject source, Transform? parent, Dictionary<EngineObject, EngineObject> map)
    {
        var copy = new SceneObject(source.Name, null, source.Transform is RectTransform) { Layer = source.Layer, Tag = source.Tag };
        copy.SetActive(source.ActiveSelf);
        parent?.Append(copy.Transform);
        copy.Transform.CopyPlace(source.Transform);
        map[source] = copy;
        map[source.Transform] = copy.Transform;
        foreach (var component in source.Components)
        {
            // The flag admits a non-public constructor, but it must take no parameters.
            var twin = (Component)Activator.CreateInstance(component.GetType(), true)!;
            copy.Join(twin);
            map[component] = twin;
        }
        for (var i = 0; i < source.Transform.ChildCount; i++)
        {
            CopyBranch(source.Transform.GetChild(i).SceneObject, copy.Transform, map);
        }
        return copy;
    }

    private static void CopyFields(Dictionary<EngineObject, EngineObject> map)
    {
        // References that lead out of the branch are not in the map and stay as they are, so
        // original and copy share the target.
        EngineObject Translate(EngineObject reference) => map.GetValueOrDefault(reference, reference);
        foreach (var (original, copy) in map)
        {
            // Scene objects and transforms already got their values in CopyBranch.
            if (original is Component and not Transform)
            {
                SavedFields.Of(original.GetType()).Copy(original, copy, Translate);
            }
        }
    }
}
