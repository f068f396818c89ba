/*
 * Holds the components of one node and keeps their waking and sleeping in step with the active
 * flags of the tree above. The tree itself lives in the transforms, so each walk up or down goes
 * through Transform and back to its SceneObject. Changes of flag or scene end in RefreshActivity,
 * which compares the wanted state with ActiveInHierarchy and passes a change down the branch.
 * Destruction first puts the whole branch to sleep and only then retires it.
 */
namespace Engine;

/// <summary>A node of the scene: a transform, a layer, an active flag and components.</summary>
public sealed class SceneObject : EngineObject
{
    private readonly List<Component> components = [];
    /// <summary>
    /// Kept apart from the components list, so lookups must test it separately; they do so first.
    /// </summary>
    private Transform transform;
    private bool activeSelf = true;

    /// <summary>
    /// A RectTransform among the types is picked out beforehand, so the object starts with it and
    /// needs no exchange later. The other components are added once the object is in the active
    /// scene, and so wake one by one as they are added.
    /// </summary>
    public SceneObject(string name = "New Object", params ReadOnlySpan<Type> componentTypes)
        : this(name, World.Current.ActiveScene, componentTypes.Contains(typeof(RectTransform)))
    {
        foreach (var type in componentTypes)
        {
            if (type != typeof(RectTransform))
            {
                AddComponent(type);
            }
        }
    }

    /// <summary>An object without a scene is a template: nothing of it ever runs.</summary>
    internal SceneObject(string name, Scene? scene, bool isRect)
    {
        Name = name;
        transform = isRect ? new RectTransform() : new Transform();
        // The transform must be in place before Adopt, which reads it and puts it in the scene's
        // list of roots.
        transform.Attach(this);
        scene?.Adopt(this);
    }

    public Transform Transform => transform;

    public int Layer { get; set; }

    /// <summary>A word by which code finds groups of objects; empty for most.</summary>
    public string Tag { get; set; } = "";

    /// <summary>
    /// The object's own wish, which may differ from ActiveInHierarchy: a child switched on below an
    /// inactive parent has true here and false there.
    /// </summary>
    public bool ActiveSelf => activeSelf;

    public bool ActiveInHierarchy { get; private set; }

    public Scene? Scene { get; private set; }

    internal IReadOnlyList<Component> Components => components;

    /// <summary>The first active object of this name, or the one at a path "/Root/Child/Grandchild".</summary>
    public static SceneObject? Find(string path) => World.Current.FindObject(path);

    public void SetActive(bool active)
    {
        if (activeSelf == active || IsDestroyed)
        {
            return;
        }
        activeSelf = active;
        RefreshActivity();
        transform.Parent?.OnChildrenChanged();
    }

    public T AddComponent<T>() where T : Component => (T)AddComponent(typeof(T));

    public Component AddComponent(Type type)
    {
        if (type == typeof(RectTransform))
        {
            return UseRectTransform();
        }
        // Required components join and wake before the one that needs them, and bring their own
        // requirements by the same path. One that is present already, even as a derived type,
        // isn't added again.
        foreach (RequireAttribute required in type.GetCustomAttributes(typeof(RequireAttribute), true))
        {
            if (GetComponent(required.Type) is null)
            {
                AddComponent(required.Type);
            }
        }
        var component = (Component)Activator.CreateInstance(type, true)!;
        Join(component);
        // In an inactive object or a template the component stays asleep until RefreshActivity
        // finds the object active.
        if (ActiveInHierarchy)
        {
            component.Wake();
        }
        return component;
    }

    /// <summary>Adds a component that is not awake yet, so that its fields can be set first.</summary>
    internal void Join(Component component)
    {
        components.Add(component);
        component.Attach(this);
    }

    public T? GetComponent<T>() where T : class
    {
        if (transform is T match)
        {
            return match;
        }
        foreach (var component in components)
        {
            if (component is T found)
            {
                return found;
            }
        }
        return null;
    }

    public Component? GetComponent(Type type)
    {
        if (type.IsInstanceOfType(transform))
        {
            return transform;
        }
        foreach (var component in components)
        {
            if (type.IsInstanceOfType(component))
            {
                return component;
            }
        }
        return null;
    }

    public List<T> GetComponents<T>() where T : class
    {
        var found = new List<T>();
        GetComponents(found);
        return found;
    }

    /// <summary>Adds them to a list.</summary>
    public void GetComponents<T>(List<T> found) where T : class
    {
        if (transform is T match)
        {
            found.Add(match);
        }
        foreach (var component in components)
        {
            if (component is T item)
            {
                found.Add(item);
            }
        }
    }

    /// <summary>
    /// Searches depth first, beginning with the object itself. Without includeInactive an inactive
    /// object ends the search for its whole branch.
    /// </summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy)
        {
            return null;
        }
        if (GetComponent<T>() is { } own)
        {
            return own;
        }
        for (var i = 0; i < transform.ChildCount; i++)
        {
            if (transform.GetChild(i).SceneObject.GetComponentInChildren<T>(includeInactive) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        GetComponentsInChildren(includeInactive, found);
        return found;
    }

    /// <summary>
    /// One list is handed down through the whole recursion, so the results stand in the order of
    /// the tree, parents before children.
    /// </summary>
    public void GetComponentsInChildren<T>(bool includeInactive, List<T> found) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy)
        {
            return;
        }
        GetComponents(found);
        for (var i = 0; i < transform.ChildCount; i++)
        {
            transform.GetChild(i).SceneObject.GetComponentsInChildren(includeInactive, found);
        }
    }

    /// <summary>
    /// Begins with the object itself and goes up to the root, whether or not the objects are
    /// active.
    /// </summary>
    public T? GetComponentInParent<T>() where T : class
    {
        for (var t = transform; t is not null; t = t.Parent)
        {
            if (t.SceneObject.GetComponent<T>() is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>
    /// Sets the scene for the whole branch and wakes nothing. Scene.Adopt refreshes the activity
    /// afterwards, so a component that wakes finds the scene set on all objects below it.
    /// </summary>
    internal void EnterScene(Scene? scene)
    {
        Scene = scene;
        for (var i = 0; i < transform.ChildCount; i++)
        {
            transform.GetChild(i).SceneObject.EnterScene(scene);
        }
    }

    /// <summary>Brings the whole branch in line with the active flags above it.</summary>
    internal void RefreshActivity()
    {
        if (IsDestroyed)
        {
            return;
        }
        // A root counts as having an active parent; without a scene the result is false, which
        // keeps templates asleep.
        var active = activeSelf && Scene is not null && (transform.Parent?.SceneObject.ActiveInHierarchy ?? true);
        // No change here means none below either, as the children depend on this value and their
        // own flags.
        if (active == ActiveInHierarchy)
        {
            return;
        }
        // Set before the loops, because the children read it from their parent and the loops watch
        // it.
        ActiveInHierarchy = active;
        if (active)
        {
            // Parents wake before children. Wake may switch this object off again; that nested
            // call has then dealt with the branch, so the loops here stop. Indexing allows
            // components to be added meanwhile.
            for (var i = 0; i < components.Count && ActiveInHierarchy; i++)
            {
                components[i].Wake();
            }
        }
        for (var i = 0; i < transform.ChildCount && ActiveInHierarchy == active; i++)
        {
            transform.GetChild(i).SceneObject.RefreshActivity();
        }
        // The reverse of waking: the children are asleep before the components of their parent.
        if (!active)
        {
            for (var i = 0; i < components.Count && !ActiveInHierarchy; i++)
            {
                components[i].Sleep();
            }
        }
    }

    internal void Notify(Action<Component> call)
    {
        for (var i = 0; i < components.Count; i++)
        {
            call(components[i]);
        }
    }

    internal void Forget(Component component) => components.Remove(component);

    private protected override void Dispose()
    {
        if (IsDestroyed)
        {
            return;
        }
        transform.Leave();
        FallAsleep();
        Retire();
    }

    /// <summary>While the whole branch is still there: who falls asleep may look for his parts.</summary>
    private void FallAsleep()
    {
        // Clearing the flag for a moment makes RefreshActivity see the branch as inactive. It is
        // restored so that ActiveSelf still tells what was set. This must come before Retire,
        // since RefreshActivity ignores destroyed objects.
        var wasActive = activeSelf;
        activeSelf = false;
        RefreshActivity();
        activeSelf = wasActive;
    }

    private void Retire()
    {
        ActiveInHierarchy = false;
        // Goes from the last child to the first, so the remaining indexes hold even if a child
        // leaves the list.
        for (var i = transform.ChildCount - 1; i >= 0; i--)
        {
            transform.GetChild(i).SceneObject.Retire();
        }
        for (var i = 0; i < components.Count; i++)
        {
            components[i].Retire();
        }
        transform.Retire();
        IsDestroyed = true;
        Scene = null;
    }

    private RectTransform UseRectTransform()
    {
        if (transform is RectTransform rect)
        {
            return rect;
        }
        rect = new RectTransform();
        rect.Attach(this);
        // The new transform takes over while the old one is still whole; only then is the old one
        // retired. Code that kept the old Transform must fetch it again.
        rect.Replace(transform);
        transform.Retire();
        transform = rect;
        return rect;
    }
}

/// <summary>Adds the named component first when the marked one is added.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class RequireAttribute(Type type) : Attribute
{
    /// <summary>
    /// Marks on base classes count as well, since AddComponent asks for inherited attributes.
    /// </summary>
    public Type Type { get; } = type;
}
