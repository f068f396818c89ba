namespace Game;

/// <summary>Shows as many items of one template as asked for, all at once, and hands back their components.</summary>
public class ListHelper : Behaviour
{
    public string PrefabName;

    /// <summary>Where items go by default; the own object unless set.</summary>
    public Transform ParentNode;

    /// <summary>Places for the first items, one each.</summary>
    public List<Transform> ParentNodes = new();

    [NotSaved] public List<Component> ChildrenCache = new();

    public List<T> Show<T>(int count) where T : Component
    {
        HideAll();
        for (var i = 0; i < count; i++)
        {
            if (i < ChildrenCache.Count)
            {
                ChildrenCache[i].SceneObject.SetActive(true);
            }
            else
            {
                ChildrenCache.Add(XUtility.AddMissingComponent<T>(Create()));
            }
        }
        return ChildrenCache.Take(count).Cast<T>().ToList();
    }

    public SceneObject Create()
    {
        var index = ChildrenCache.Count;
        var child = ResourceManager.GetInstantiate2Prefab(PrefabName)!;
        var parent = index < ParentNodes.Count ? ParentNodes[index] : ParentNode;
        ViewTools.SetParent(parent != null ? parent : Transform, child, true, "_Item " + index);
        return child;
    }

    /// <summary>Null for an index that was never shown.</summary>
    public Component? Get(int index) => index < ChildrenCache.Count ? ChildrenCache[index] : null;

    public void HideAll() => ChildrenCache.ForEach(child => child.SceneObject.SetActive(false));
}
