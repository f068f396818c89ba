/*
 * Hands out copies of one template and takes them back, keeping idle ones in m_pools and those in
 * use in m_useds. Get takes an idle item or makes one, ReUse and ReUseAll bring items back through
 * PushPool, and Preload fills the idle list ahead of need. Callers should return only items that
 * came from this pool, since whatever is returned may be handed out again.
 */
using System.Collections;

namespace Game;

/// <summary>Keeps the instances of one item template under one parent and hands them out again instead of making new ones.</summary>
public class UIPool
{
    private const string UNUSE_NAME = "[Unuse]";
    private const string DEFAULT_USE_NAME = "_Item";

    private readonly string m_prefabname;
    private readonly Transform m_rootNode;

    /// <summary>Items stay active when they are returned.</summary>
    private readonly bool m_forceShow;

    private readonly List<SceneObject> m_pools = new();
    private readonly List<SceneObject> m_useds = new();
    private int preload_num;
    private WaitSeconds wfs;

    /// <summary>
    /// A pool made this way has no root and no template name, so CreateInstantiate gives null, and
    /// so does Get while nothing is idle.
    /// </summary>
    public UIPool()
    {
    }

    public UIPool(string prefabName, Transform rootNode, bool forceShow)
    {
        m_prefabname = prefabName;
        m_rootNode = rootNode;
        m_forceShow = forceShow;
    }

    public SceneObject? Get(string? name = null)
    {
        var item = m_pools.Count > 0 ? m_pools[0] : CreateInstantiate();
        if (item == null)
        {
            return null;
        }
        // Changes nothing for an item just made, which isn't in the idle list yet.
        m_pools.Remove(item);
        m_useds.Add(item);
        item.Name = string.IsNullOrEmpty(name) ? DEFAULT_USE_NAME : name;
        item.SetActive(true);
        Reset(item);
        return item;
    }

    public void ReUse(SceneObject go)
    {
        if (go != null)
        {
            PushPool(go);
            m_useds.Remove(go);
        }
    }

    public void ReUseAll()
    {
        // PushPool leaves m_useds alone, which matters because ForEach throws when its list
        // changes during the walk.
        m_useds.ForEach(PushPool);
        m_useds.Clear();
    }

    /// <summary>Fills the pool in the background, an item a frame or an interval.</summary>
    public void LoadInstantiateOfNum(int num, float delay_second, float duration_second)
    {
        // A running Preload reads this field every round, so a later call moves its target too.
        preload_num = num;
        if (GetTotalNum() < num)
        {
            XTaskManager.instance.StartRoutine(Preload(delay_second, duration_second));
        }
    }

    /// <summary>
    /// Items in use count as well: with 4 in use and 3 idle, preloading to 10 makes 3 more.
    /// </summary>
    public int GetTotalNum() => m_pools.Count + m_useds.Count;

    public SceneObject? CreateInstantiate()
    {
        if (m_rootNode == null || string.IsNullOrEmpty(m_prefabname))
        {
            return null;
        }
        var item = ResourceManager.GetInstantiate2Prefab(m_prefabname);
        ViewTools.SetParent(m_rootNode, item, m_forceShow);
        return item;
    }

    public void PushPool(SceneObject go)
    {
        // An item returned twice would otherwise stand in the list twice and be handed to two
        // users.
        if (go == null || m_pools.Contains(go))
        {
            return;
        }
        Show(go, false);
        go.Name = UNUSE_NAME;
        Reset(go);
        m_pools.Add(go);
    }

    public void Show(SceneObject go, bool isShow) => go.SetActive(isShow || m_forceShow);

    public void Reset(SceneObject go) => ViewTools.ResetTransform(go, m_rootNode);

    private IEnumerator Preload(float delay, float interval)
    {
        if (delay > 0)
        {
            yield return new WaitSeconds(delay);
        }
        while (GetTotalNum() < preload_num)
        {
            var item = CreateInstantiate();
            // Without a new item the total can't grow, so the loop would never end.
            if (item == null)
            {
                yield break;
            }
            PushPool(item);
            yield return interval > 0 ? wfs ??= new WaitSeconds(interval) : null;
        }
        yield return null;
    }
}
