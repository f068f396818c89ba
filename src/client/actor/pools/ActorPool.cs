using GameData;

namespace Game;

/// <summary>What an actor knows of the pool that it came from.</summary>
public interface IReusePool
{
    void DestroyByObj(int guid, Actor actor);

    void Clear();
}

/// <summary>Actors by the ids of their models. Models are kept when their actors go, for the next of the same kind.</summary>
public abstract class ActorPool<T> : IReusePool where T : Actor
{
    private readonly ObjectPipeline pipeline;
    private readonly ObjectPool m_pool;
    private readonly Transform root;

    protected ActorPool() : this(new ModelPipeline(), new ObjectPool())
    {
    }

    protected ActorPool(ObjectPipeline pipeline, ObjectPool pool)
    {
        (this.pipeline, m_pool) = (pipeline, pool);
        var node = new SceneObject(GetType().Name);
        EngineObject.KeepOnLoad(node);
        root = node.Transform;
        root.Position = Place;
        m_pool.SetRootNode(root);
    }

    public Transform Root => root;

    /// <summary>A pool ends with the engine that it was made in.</summary>
    public bool IsAlive => root;

    protected virtual Vector3 Place => Vector3.Zero;

    /// <summary>Null without a model.</summary>
    public T? Get(int guid) => pipeline.GetPath(guid) is { } path ? Take(path, guid) : null;

    /// <summary>Calls back at once when a model is kept, else when it has loaded, and never without one.</summary>
    /// <returns>the number of the request; 0 when there is nothing to load</returns>
    public int GetAsync(int guid, Action<T> callback)
    {
        if (pipeline.GetPath(guid) is not { } path)
        {
            return 0;
        }
        return m_pool.Get(path, node =>
        {
            if (node != null)
            {
                callback(SetGameObject(node, guid));
            }
            else
            {
                Log.Error("no model at " + path);
            }
        });
    }

    /// <summary>Gives back what a request brought, or gives up what it would still bring.</summary>
    public void DestroyById(int request) => m_pool.PoolRecycle(request);

    /// <summary>A model that goes itself, with its mark, isn't kept.</summary>
    public void DestroyByObj(int guid, Actor actor)
    {
        if (actor.SceneObject && actor.GetComponent<BaseBehaviour>())
        {
            m_pool.PoolRecycle(actor.SceneObject);
        }
    }

    public virtual void Clear() => m_pool.Clear();

    protected T? Take(string path, int guid)
    {
        if (m_pool.Get(path) is { } node)
        {
            return SetGameObject(node, guid);
        }
        Log.Error("no model at " + path);
        return null;
    }

    protected void DestroyIdle() => m_pool.DestroyAll();

    /// <summary>The last step of handing out an actor, which is still switched off.</summary>
    protected virtual void Start(T actor)
    {
        // Its row named the model that was loaded.
        var row = DataReader<AvatarModel>.Get(actor.resGUID)!;
        actor.Transform.LocalPosition = Vector3.Zero;
        actor.Transform.LocalScale = new Vector3(row.scale);
        if (actor.SceneObject.GetComponentInChildren<Animator>(true) is { } animator)
        {
            animator.Culling = row.alwaysVisible >= 1 ? AnimatorCulling.Always : AnimatorCulling.WhenVisible;
            animator.Enabled = true; // the last one may have gone while the fight stood still
        }
        if (actor is ActorParent character)
        {
            character.IsLockModelDir = row.lockDirection == 1;
        }
        actor.SceneObject.SetActive(true);
    }

    /// <summary>The actor is made while the model is off, so that it wakes with all that it should know.</summary>
    private T SetGameObject(SceneObject node, int guid)
    {
        node.Transform.SetParent(root);
        node.SetActive(false);
        var actor = node.GetComponent<T>() ?? node.AddComponent<T>();
        (actor.resGUID, actor.pool) = (guid, this);
        Start(actor);
        return actor;
    }
}
