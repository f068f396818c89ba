namespace Engine;

/// <summary>A part of a scene object. The engine creates it through <see cref="SceneObject.AddComponent{T}"/>.</summary>
public abstract class Component : EngineObject
{
    private SceneObject? owner;

    public SceneObject SceneObject => owner!;

    public Transform Transform => owner!.Transform;

    public override string Name
    {
        get => owner?.Name ?? "";
        set
        {
            if (owner is not null)
            {
                owner.Name = value;
            }
        }
    }

    internal bool IsAwake { get; private set; }

    public T? GetComponent<T>() where T : class => owner!.GetComponent<T>();

    public Component? GetComponent(Type type) => owner!.GetComponent(type);

    public List<T> GetComponents<T>() where T : class => owner!.GetComponents<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => owner!.GetComponentInChildren<T>(includeInactive);

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class => owner!.GetComponentsInChildren<T>(includeInactive);

    public T? GetComponentInParent<T>() where T : class => owner!.GetComponentInParent<T>();

    internal virtual void Attach(SceneObject sceneObject) => owner = sceneObject;

    /// <summary>Runs creation and enable callbacks once the object is active in a scene.</summary>
    internal virtual void Wake() => IsAwake = true;

    /// <summary>The object stopped being active in its scene.</summary>
    internal virtual void Sleep()
    {
    }

    /// <summary>The object moved to another parent, or one of its ancestors did.</summary>
    internal virtual void OnAncestorsChanged()
    {
    }

    /// <summary>A child came, went, was switched on or off or changed its place among its siblings.</summary>
    internal virtual void OnChildrenChanged()
    {
    }

    /// <summary>The rectangle of a child has a new size.</summary>
    internal virtual void OnChildResized()
    {
    }

    /// <summary>The object's rectangle has a new size.</summary>
    internal virtual void OnRectChanged()
    {
    }

    private protected override void Dispose()
    {
        if (IsDestroyed)
        {
            return;
        }
        Retire();
        owner!.Forget(this);
    }

    /// <summary>The end of the component, with the object or alone.</summary>
    internal virtual void Retire() => IsDestroyed = true;
}
