using System.Diagnostics.CodeAnalysis;

namespace Game;

public static partial class ViewTools
{
    /// <summary>A copy of the template at its parent's place; null without a template.</summary>
    [return: NotNullIfNotNull(nameof(asset))]
    public static SceneObject? AddChild(Transform? parent, SceneObject? asset, bool forceShow, string? name = null)
    {
        if (!asset)
        {
            return null;
        }
        var copy = EngineObject.Instantiate(asset);
        ResourceManager.SetInstantiateUIRef(copy, null);
        SetParent(parent, copy, forceShow, name);
        return copy;
    }
}
