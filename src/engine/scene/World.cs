namespace Engine;

/// <summary>Everything that lives in one running host: scenes, call lists, routines and what waits to be destroyed.</summary>
internal sealed class World
{
    private static World? current;

    public readonly List<Scene> Loaded = [];
    public readonly Scene Kept = new("KeptOnLoad");
    public readonly CallLists Calls = new();
    public readonly RoutineRunner Routines = new();
    public readonly List<SceneOperation> Operations = [];

    private readonly List<(EngineObject Target, double At)> doomed = [];

    public World()
    {
        ActiveScene = new Scene("Start");
        Loaded.Add(ActiveScene);
    }

    public static World Current => current ??= new World();

    public Scene ActiveScene { get; set; }

    public static void Replace(World? world) => current = world;

    public void DestroyLater(EngineObject target, float delay)
    {
        if (target is Transform)
        {
            Log.Error($"the transform of '{target.Name}' can't be destroyed without its object");
            return;
        }
        doomed.Add((target, delay > 0 ? FrameClock.PreciseTime + delay : 0));
    }

    public void DestroyDue()
    {
        if (doomed.Count == 0)
        {
            return;
        }
        var now = FrameClock.PreciseTime;
        for (var i = 0; i < doomed.Count; i++)
        {
            if (doomed[i].At <= now)
            {
                EngineObject.DestroyNow(doomed[i].Target);
            }
        }
        doomed.RemoveAll(d => d.Target.IsDestroyed);
    }

    public SceneObject? FindObject(string path)
    {
        var isPath = path.StartsWith('/');
        var names = path.TrimStart('/').Split('/', 2);
        foreach (var root in Roots())
        {
            var found = isPath || names.Length > 1 ? Follow(root, names) : FindActive(root.Transform, path);
            if (found is not null)
            {
                return found;
            }
        }
        return null;
    }

    public T? Find<T>() where T : class
    {
        foreach (var root in Roots())
        {
            if (root.GetComponentInChildren<T>() is { } found)
            {
                return found;
            }
        }
        return null;
    }

    public List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots())
        {
            root.GetComponentsInChildren(false, found);
        }
        return found;
    }

    /// <summary>A copy: callbacks may add and remove roots.</summary>
    public List<SceneObject> Roots()
    {
        var roots = new List<SceneObject>();
        foreach (var scene in Loaded)
        {
            roots.AddRange(scene.Roots);
        }
        roots.AddRange(Kept.Roots);
        return roots;
    }

    public void Close()
    {
        foreach (var root in Roots())
        {
            EngineObject.DestroyNow(root);
        }
    }

    private static SceneObject? Follow(SceneObject root, string[] names)
    {
        if (root.Name != names[0] || !root.ActiveInHierarchy)
        {
            return null;
        }
        var found = names.Length == 1 ? root : root.Transform.Find(names[1])?.SceneObject;
        return found is { ActiveInHierarchy: true } ? found : null;
    }

    private static SceneObject? FindActive(Transform transform, string name)
    {
        if (!transform.SceneObject.ActiveInHierarchy)
        {
            return null;
        }
        if (transform.SceneObject.Name == name)
        {
            return transform.SceneObject;
        }
        for (var i = 0; i < transform.ChildCount; i++)
        {
            if (FindActive(transform.GetChild(i), name) is { } found)
            {
                return found;
            }
        }
        return null;
    }
}
