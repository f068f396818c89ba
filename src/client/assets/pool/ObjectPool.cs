namespace Game;

/// <summary>
/// Keeps up to three switched-off copies of each resource for reuse. A pooled object carries a <see cref="BaseBehaviour"/>
/// that names its resource. Every request has an id, by which it can also be given back while it is loading.
/// </summary>
public class ObjectPool
{
    private const int MAX_SINGLE_LIMIT = 3;

    private readonly Dictionary<string, Stack<SceneObject>> m_pooled = new();

    /// <summary>What is handed out; null while its template is loading.</summary>
    private readonly Dictionary<int, SceneObject?> m_allGObjects = new();

    private int guid;
    private Transform root;

    public Transform Root => root;

    public void SetRootNode(Transform transform) => root = transform;

    /// <summary>The object as it was pooled (inactive, renamed), or a new one; null without a template.</summary>
    public virtual SceneObject? Get(string resName)
    {
        var obj = TakePooled(resName);
        var id = ++guid;
        obj ??= Instantiate(GetAssetWithPool(resName), resName);
        m_allGObjects[id] = obj;
        return obj;
    }

    /// <summary>With a pooled copy the callback comes before the id is returned.</summary>
    public int Get(string resName, Action<SceneObject?> callback)
    {
        var pooled = TakePooled(resName);
        var id = ++guid;
        m_allGObjects[id] = pooled;
        if (pooled != null)
        {
            callback(pooled);
            return id;
        }
        LoadAssetWithPool(resName, isLoaded => OnTemplate(id, resName, isLoaded, callback));
        return id;
    }

    public void PoolRecycle(int id)
    {
        if (!m_allGObjects.Remove(id, out var obj))
        {
            return;
        }
        if (obj != null)
        {
            DoPoolRecycle(obj);
        }
    }

    /// <summary>Its request is over, too: the object may belong to another one soon.</summary>
    public void PoolRecycle(SceneObject obj)
    {
        foreach (var (id, other) in m_allGObjects)
        {
            if (ReferenceEquals(other, obj))
            {
                m_allGObjects.Remove(id);
                break;
            }
        }
        DoPoolRecycle(obj);
    }

    public void PoolRecycleAll()
    {
        foreach (var id in m_allGObjects.Keys.ToList())
        {
            PoolRecycle(id);
        }
    }

    public void DestroyAll()
    {
        foreach (var stack in m_pooled.Values)
        {
            while (stack.TryPop(out var obj))
            {
                EngineObject.Destroy(obj);
            }
        }
        m_pooled.Clear();
    }

    public void Clear()
    {
        PoolRecycleAll();
        DestroyAll();
    }

    protected virtual void LoadAssetWithPool(string path, Action<bool> finish) => AssetManager.LoadAssetWithPool(path, finish);

    protected virtual EngineObject? GetAssetWithPool(string path) => AssetManager.LoadAssetNowWithPool(path);

    private static SceneObject? Instantiate(EngineObject? template, string resName)
    {
        if (template is not SceneObject original || original == null)
        {
            return null;
        }
        var copy = EngineObject.Instantiate(original);
        XUtility.AddMissingComponent<BaseBehaviour>(copy).ResName = resName;
        return copy;
    }

    private SceneObject? TakePooled(string resName)
    {
        var stack = StackOf(resName);
        while (stack.TryPop(out var obj))
        {
            if (obj != null)
            {
                return obj;
            }
        }
        return null;
    }

    private Stack<SceneObject> StackOf(string resName)
    {
        if (!m_pooled.TryGetValue(resName, out var stack))
        {
            stack = new Stack<SceneObject>();
            m_pooled[resName] = stack;
        }
        return stack;
    }

    private void OnTemplate(int id, string resName, bool isLoaded, Action<SceneObject?> callback)
    {
        if (m_allGObjects.ContainsKey(id))
        {
            var obj = isLoaded ? Instantiate(GetAssetWithPool(resName), resName) : null;
            m_allGObjects[id] = obj;
            callback(obj);
            return;
        }
        if (isLoaded)
        {
            Log.Info("recycle " + resName);
            if (Instantiate(GetAssetWithPool(resName), resName) is { } unwanted)
            {
                DoPoolRecycle(unwanted);
            }
        }
    }

    private void DoPoolRecycle(SceneObject obj)
    {
        var mark = obj.GetComponentInChildren<BaseBehaviour>(true);
        if (mark == null)
        {
            Log.Error("不含回收标记，不可回收!");
            return;
        }
        if (string.IsNullOrEmpty(mark.ResName))
        {
            Log.Error("回收标记错误!");
            return;
        }
        var stack = StackOf(mark.ResName);
        if (stack.Contains(obj))
        {
            return;
        }
        if (stack.Count >= MAX_SINGLE_LIMIT)
        {
            EngineObject.Destroy(obj);
            return;
        }
        obj.Name = "pooled_" + mark.ResName;
        obj.SetActive(false);
        stack.Push(obj);
    }
}
