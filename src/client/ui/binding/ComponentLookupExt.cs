/*
 * Searches the scene tree up and down from an object, and hangs copies of templates into it. The
 * typed searches upwards go through FindUpwards, which gives up at the level limit. Searches
 * downwards by name or tag go through FindChildren; their variants with a type parameter turn the
 * objects into components, and the singular ones narrow the array to one entry or null. The
 * interface lookups ask the engine directly once CheckInterface has accepted T.
 */
namespace Foundation.Core;

/// <summary>Components and objects along the scene tree.</summary>
public static class ComponentLookupExt
{
    /// <summary>The most objects that a search upwards looks at.</summary>
    private const int MaxParentLevels = 32;

    public static T? GetComponenetInParent<T>(this SceneObject sceneObject) where T : class => FindUpwards<T>(sceneObject.Transform);

    public static T? GetComponenetInParent<T>(this Component component) where T : class => FindUpwards<T>(component.Transform);

    /// <summary>
    /// With ignoreSelf the limit counts from the parent. At the root that parent is null, and so is
    /// the result.
    /// </summary>
    public static T? GetComponenetInParent<T>(this Component component, bool ignoreSelf) where T : class =>
        FindUpwards<T>(ignoreSelf ? component.Transform.Parent : component.Transform);

    /// <summary>Null when the root is too far away.</summary>
    public static Transform? GetTransformRoot(this Component component)
    {
        var root = component.Transform;
        // The level counts the objects seen so far, the component's own included. With 31 parents
        // the loop ends at level 32 on the root; with 32 parents there is still one above at level
        // 32, and the result is null.
        for (var level = 1; root.Parent != null; level++)
        {
            if (level == MaxParentLevels)
            {
                return null;
            }
            root = root.Parent;
        }
        return root;
    }

    /// <summary>
    /// Inactive children are left out, and there is no parameter to ask for them as in the search
    /// by tag.
    /// </summary>
    public static SceneObject[] FindChildrenByName(this Component component, string name) =>
        FindChildren(component, false, child => child.Name == name);

    /// <exception cref="InvalidOperationException">There are several.</exception>
    public static SceneObject? FindChildByName(this Component component, string name) => FindChildrenByName(component, name).SingleOrDefault();

    /// <summary>
    /// Has one entry for each object found, in the same order, and null where an object has no T,
    /// so callers must check the entries.
    /// </summary>
    public static T[] FindChildrenByName<T>(this Component component, string name) where T : class =>
        Array.ConvertAll(FindChildrenByName(component, name), static child => child.GetComponent<T>()!);

    /// <summary>
    /// Picks the object before it looks for the component: two objects of that name throw even if
    /// just one of them has a T.
    /// </summary>
    public static T? FindChildByName<T>(this Component component, string name) where T : class => FindChildByName(component, name)?.GetComponent<T>();

    public static SceneObject[] FindChildrenWithTag(this Component component, string tag, bool includeInactive = false) =>
        FindChildren(component, includeInactive, child => child.Tag == tag);

    /// <exception cref="InvalidOperationException">There are several.</exception>
    public static SceneObject? FindChildWithTag(this Component component, string tag, bool includeInactive = false) =>
        FindChildrenWithTag(component, tag, includeInactive).SingleOrDefault();

    public static T[] FindChildrenWithTag<T>(this Component component, string tag, bool includeInactive = false) where T : class =>
        Array.ConvertAll(FindChildrenWithTag(component, tag, includeInactive), static child => child.GetComponent<T>()!);

    public static T? FindChildWithTag<T>(this Component component, string tag, bool includeInactive = false) where T : class =>
        FindChildWithTag(component, tag, includeInactive)?.GetComponent<T>();

    public static T[] GetInterfaces<T>(this SceneObject sceneObject) where T : class
    {
        CheckInterface<T>();
        return sceneObject.GetComponents<T>().ToArray();
    }

    /// <summary>
    /// Several matches are no error here, unlike in the searches for a single child: the first one
    /// wins.
    /// </summary>
    public static T? GetInterface<T>(this SceneObject sceneObject) where T : class => GetInterfaces<T>(sceneObject).FirstOrDefault();

    /// <summary>
    /// Inactive children are searched too.
    /// </summary>
    public static T[] GetInterfacesInChildren<T>(this Component component) where T : class
    {
        CheckInterface<T>();
        return component.GetComponentsInChildren<T>(true).ToArray();
    }

    public static T? GetInterfaceInChildren<T>(this Component component) where T : class => GetInterfacesInChildren<T>(component).FirstOrDefault();

    public static SceneObject InstantiateChild(this Component component, SceneObject template) =>
        InstantiateChild(component, template, Vector3.Zero, Quaternion.Identity);

    /// <summary>A copy below the component's object that keeps its size in the world.</summary>
    public static SceneObject InstantiateChild(this Component component, SceneObject template, Vector3 localPosition, Quaternion localRotation)
    {
        var copy = EngineObject.Instantiate(template);
        copy.Transform.SetParent(component.Transform, true);
        // Must follow SetParent, which recomputes the local values to keep the copy's place in the
        // world and would overwrite a position or rotation set earlier.
        copy.Transform.LocalPosition = localPosition;
        copy.Transform.LocalRotation = localRotation;
        return copy;
    }

    private static T? FindUpwards<T>(Transform? start) where T : class
    {
        var current = start;
        // Looks at the start itself first, so the nearest match wins, and stops after levels 0 to
        // 31 or above the root.
        for (var level = 0; current != null && level < MaxParentLevels; level++)
        {
            if (current.GetComponent<T>() is { } found)
            {
                return found;
            }
            current = current.Parent;
        }
        return null;
    }

    /// <summary>The object counts as its own child.</summary>
    private static SceneObject[] FindChildren(Component component, bool includeInactive, Predicate<SceneObject> isWanted) =>
        component.GetComponentsInChildren<Transform>(includeInactive).ConvertAll(static t => t.SceneObject).FindAll(isWanted).ToArray();

    /// <summary>
    /// A generic constraint can't demand an interface, so a class as T is only caught at run time,
    /// before the lookup begins.
    /// </summary>
    private static void CheckInterface<T>()
    {
        if (!typeof(T).IsInterface)
        {
            throw new ArgumentException("Specified type is not an interface!");
        }
    }
}
