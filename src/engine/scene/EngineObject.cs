using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Base of everything that the engine owns and can destroy. A destroyed object compares equal to null
/// and tests as false; <c>?.</c> and <c>??</c> don't know that, so test engine objects with == or as a condition.
/// </summary>
public abstract class EngineObject
{
    private static int lastId;

    private string name = "";

    protected EngineObject() => InstanceId = Interlocked.Increment(ref lastId);

    public virtual string Name
    {
        get => name;
        set => name = value ?? "";
    }

    public int InstanceId { get; private protected set; }

    internal bool IsDestroyed { get; private protected set; }

    public static implicit operator bool([NotNullWhen(true)] EngineObject? o) => o is { IsDestroyed: false };

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        if (ReferenceEquals(a, b))
        {
            return true;
        }
        return a is null ? b!.IsDestroyed : b is null && a.IsDestroyed;
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? other) => other is null ? IsDestroyed : ReferenceEquals(this, other);

    public override int GetHashCode() => InstanceId;

    public override string ToString() => IsDestroyed ? "null" : $"{Name} ({GetType().Name})";

    /// <summary>Copies a scene object with everything below it, or the object of a component.</summary>
    public static T Instantiate<T>(T original, Transform? parent = null, bool keepWorld = false) where T : EngineObject =>
        Copier.Copy(original, parent, keepWorld);

    public static SceneObject Instantiate(SceneObject original, Vector3 position, Quaternion rotation, Transform? parent = null)
    {
        var copy = Copier.CopyInactive(original);
        copy.Transform.SetParent(parent, false);
        copy.Transform.Position = position;
        copy.Transform.Rotation = rotation;
        if (parent is null)
        {
            World.Current.ActiveScene.Adopt(copy);
        }
        copy.SetActive(original.ActiveSelf);
        return copy;
    }

    /// <summary>Destroys the object at the end of this frame, or of the first frame after the delay (seconds of game time).</summary>
    public static void Destroy(EngineObject? target, float delay = 0)
    {
        if (target is null || target.IsDestroyed)
        {
            return;
        }
        World.Current.DestroyLater(target, delay);
    }

    public static void DestroyNow(EngineObject? target)
    {
        if (target is not null && !target.IsDestroyed)
        {
            target.Dispose();
        }
    }

    /// <summary>Keeps the root object of <paramref name="target"/> alive when scenes are exchanged.</summary>
    public static void KeepOnLoad(EngineObject target)
    {
        var sceneObject = target as SceneObject ?? (target as Component)?.SceneObject;
        if (sceneObject is not null)
        {
            World.Current.Kept.Adopt(sceneObject.Transform.Root.SceneObject);
        }
    }

    public static T? FindObjectOfType<T>() where T : class => World.Current.Find<T>();

    public static List<T> FindObjectsOfType<T>() where T : class => World.Current.FindAll<T>();

    private protected virtual void Dispose() => IsDestroyed = true;
}
