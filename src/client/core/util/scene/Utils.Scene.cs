namespace Game;

public static partial class Utils
{
    /// <summary>Switches the object on or off where that changes it. A missing one is ignored.</summary>
    public static void SetTransformZOn(Transform? target, bool isOn)
    {
        if (target && target.SceneObject.ActiveSelf != isOn)
        {
            target.SceneObject.SetActive(isOn);
        }
    }

    /// <summary>The object's component, added when it is missing.</summary>
    public static T GetComponent<T>(SceneObject go) where T : Component => XUtility.AddMissingComponent<T>(go);

    public static T GetComponent<T>(Component component) where T : Component => XUtility.AddMissingComponent<T>(component.SceneObject);

    /// <summary>Takes missing and destroyed components out of the list.</summary>
    public static void RemoveNull<T>(List<T> list) where T : Component => list.RemoveAll(component => !component);

    /// <summary>A class of the game by its name, with or without its namespace.</summary>
    public static Type? GetType(string TypeName)
    {
        var types = typeof(Utils).Assembly;
        return types.GetType(TypeName) ?? types.GetType($"{nameof(Game)}.{TypeName}");
    }
}
