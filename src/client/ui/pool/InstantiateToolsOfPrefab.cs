namespace Game;

/// <summary>Copies of templates by their names.</summary>
public static class InstantiateToolsOfPrefab
{
    /// <summary>Null when there is no such template.</summary>
    public static SceneObject? Get(string name)
    {
        var copy = ResourceManager.GetInstantiate2Prefab(name);
        if (copy != null)
        {
            copy.Name = name;
        }
        return copy;
    }

    /// <summary>The same in the middle of its parent, switched on; without a parent it stays as it was made.</summary>
    public static SceneObject? Get(string name, Transform? parent)
    {
        var copy = Get(name);
        if (copy is null || !copy || parent is null || !parent)
        {
            return copy;
        }
        copy.Transform.SetParent(parent, false);
        copy.Transform.LocalPosition = Vector3.Zero;
        copy.Transform.LocalRotation = Quaternion.Identity;
        copy.Transform.LocalScale = Vector3.One;
        copy.SetActive(true);
        return copy;
    }
}
