using GameData;

namespace Game;

/// <summary>What an actor knows of the pool that it came from.</summary>
public interface IReusePool
{
    void DestroyByObj(int guid, Actor actor);
}

/// <summary>Actors by the ids of their models. Models are kept when their actors go, for the next of the same kind.</summary>
public abstract class ActorPool<T> : IReusePool where T : Actor
{
    private readonly ObjectPool m_pool = new();
    private readonly Transform root;

    protected ActorPool()
    {
        var node = new SceneObject(GetType().Name);
        EngineObject.KeepOnLoad(node);
        root = node.Transform;
        root.Position = Place;
        m_pool.SetRootNode(root);
    }

    protected virtual Vector3 Place => Vector3.Zero;

    /// <summary>Null without a model.</summary>
    public T Get(int guid)
    {
        if (DataReader<AvatarModel>.Get(guid) is not { } row)
        {
            Log.Error("[AvatarModel] no find, id = " + guid);
            return null;
        }
        if (m_pool.Get(row.path) is { } node)
        {
            return SetGameObject(node, guid, row);
        }
        Log.Error("no model at " + row.path);
        return null;
    }

    /// <summary>A model that goes itself, with its mark, isn't kept.</summary>
    public void DestroyByObj(int guid, Actor actor)
    {
        if (actor.SceneObject && actor.GetComponent<BaseBehaviour>())
        {
            m_pool.PoolRecycle(actor.SceneObject);
        }
    }

    public virtual void Clear() => m_pool.Clear();

    /// <summary>The actor is made while the model is off, so that it wakes with all that it should know.</summary>
    private T SetGameObject(SceneObject node, int guid, AvatarModel row)
    {
        node.Transform.SetParent(root);
        node.SetActive(false);
        var actor = node.GetComponent<T>() ?? node.AddComponent<T>();
        (actor.resGUID, actor.pool) = (guid, this);
        node.Transform.LocalPosition = Vector3.Zero;
        node.Transform.LocalScale = new Vector3(row.scale);
        if (node.GetComponentInChildren<Animator>(true) is { } animator)
        {
            animator.Culling = row.alwaysVisible >= 1 ? AnimatorCulling.Always : AnimatorCulling.WhenVisible;
        }
        node.SetActive(true);
        return actor;
    }
}
