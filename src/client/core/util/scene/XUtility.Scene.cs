namespace Game;

public static partial class XUtility
{
    /// <summary>The descendant at a path under the root, else the first one so named, depth first.</summary>
    public static Transform? RecursiveFindTransform(Transform root, string name)
    {
        if (root.Find(name) is { } found)
        {
            return found;
        }
        for (var i = 0; i < root.ChildCount; i++)
        {
            if (RecursiveFindTransform(root.GetChild(i), name) is { } deeper)
            {
                return deeper;
            }
        }
        return null;
    }

    public static SceneObject? RecursiveFindGameObject(Transform? root, string name) =>
        root ? RecursiveFindTransform(root, name)?.SceneObject : null;

    public static SceneObject? RecursiveFindGameObject(SceneObject? root, string name) =>
        root ? RecursiveFindGameObject(root.Transform, name) : null;

    /// <summary>What is found for each name, in a list that the next call fills anew. Null without a root or names.</summary>
    public static List<SceneObject>? RecursiveFindGameObjects(Transform? root, IList<string>? names)
    {
        if (!root || names is not { Count: > 0 })
        {
            return null;
        }
        TempVar.SceneObjects.Clear();
        foreach (var name in names)
        {
            if (RecursiveFindGameObject(root, name) is { } found)
            {
                TempVar.SceneObjects.Add(found);
            }
        }
        return TempVar.SceneObjects;
    }

    public static List<SceneObject>? RecursiveFindGameObjects(SceneObject? root, IList<string>? names) =>
        root ? RecursiveFindGameObjects(root.Transform, names) : null;

    public static T AddMissingComponent<T>(SceneObject go) where T : Component =>
        go.GetComponent<T>() is { } component ? component : go.AddComponent<T>();

    /// <summary>As <see cref="AddMissingComponent{T}"/>; a missing object is an error in the log.</summary>
    public static T? AddUniqueComponent<T>(SceneObject? go) where T : Component
    {
        if (!go)
        {
            Log.Error("go is null");
            return null;
        }
        return AddMissingComponent<T>(go);
    }

    /// <summary>The behaviours of the object that implement an interface.</summary>
    public static List<T> GetInterfaces<T>(SceneObject gObj) where T : class
    {
        if (!typeof(T).IsInterface)
        {
            throw new ArgumentException("Specified type is not an interface!");
        }
        return gObj.GetComponents<Behaviour>().OfType<T>().ToList();
    }

    public static T? GetInterface<T>(SceneObject gObj) where T : class => GetInterfaces<T>(gObj).FirstOrDefault();

    /// <summary>Destroys the component, not its object.</summary>
    public static void Destroy(Component script) => EngineObject.Destroy(script);
}

/// <summary>Lists that calls share so as to make none of their own.</summary>
public static class TempVar
{
    public static readonly List<SceneObject> SceneObjects = new();
}
