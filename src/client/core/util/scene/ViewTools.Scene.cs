namespace Game;

public static partial class ViewTools
{
    /// <summary>Puts the object under the parent, on the parent's layer, and resets its place. Without a parent it stays where it hangs.</summary>
    /// <param name="forceShow">Activates it first.</param>
    public static void SetParent(Transform? parent, SceneObject? goInstantiate, bool forceShow)
    {
        if (!goInstantiate)
        {
            return;
        }
        if (forceShow)
        {
            goInstantiate.SetActive(true);
        }
        if (parent)
        {
            goInstantiate.Transform.SetParent(parent, false);
            goInstantiate.Layer = parent.SceneObject.Layer;
        }
        ResetTransform(goInstantiate.Transform);
    }

    public static void SetParent(Transform? parent, SceneObject? goInstantiate, bool forceShow, string? name)
    {
        if (goInstantiate && !string.IsNullOrEmpty(name))
        {
            goInstantiate.Name = name;
        }
        SetParent(parent, goInstantiate, forceShow);
    }

    public static void ResetTransform(SceneObject go, Transform parent)
    {
        if (go.Transform is RectTransform rect)
        {
            ResetTransform(rect, parent);
            return;
        }
        go.Transform.SetParent(parent, false);
        ResetTransform(go.Transform);
    }

    public static void ResetTransform(RectTransform rect, Transform parent)
    {
        if (rect)
        {
            rect.SetParent(parent, false);
        }
        ResetTransform(rect);
    }

    public static void ResetTransform(RectTransform rect)
    {
        if (!rect)
        {
            Log.Error("go is null");
            return;
        }
        ResetTransform((Transform)rect);
        rect.AnchoredPosition = Vector2.Zero;
    }

    public static void ResetTransform(Transform placement)
    {
        placement.LocalPosition = Vector3.Zero;
        placement.LocalRotation = Quaternion.Identity;
        placement.LocalScale = Vector3.One;
    }

    public static SceneObject GetRoot(SceneObject go) => go.Transform.Root.SceneObject;

    /// <summary>An object counts as its own child.</summary>
    public static bool IsChild(Transform parent, Transform child) => parent && child && child.IsChildOf(parent);

    /// <summary>The names from the root down, with backslashes between them.</summary>
    public static string GetHierarchy(SceneObject obj)
    {
        if (!obj)
        {
            return "";
        }
        var parent = obj.Transform.Parent;
        return parent ? $@"{GetHierarchy(parent.SceneObject)}\{obj.Name}" : obj.Name;
    }

    /// <param name="compatibilityMode">Also activates the children where none of them is active.</param>
    public static void Activate(Transform t, bool compatibilityMode = false)
    {
        SetActiveSelf(t.SceneObject, true);
        if (!compatibilityMode || t.Any(child => child.SceneObject.ActiveSelf))
        {
            return;
        }
        for (var i = 0; i < t.ChildCount; i++)
        {
            Activate(t.GetChild(i), true);
        }
    }

    public static void Deactivate(Transform t) => SetActiveSelf(t.SceneObject, false);

    public static void SetActiveSelf(SceneObject go, bool state) => go.SetActive(state);

    public static void SetActiveChildren(SceneObject go, bool state)
    {
        for (var i = 0; i < go.Transform.ChildCount; i++)
        {
            var child = go.Transform.GetChild(i);
            if (state)
            {
                Activate(child, true);
            }
            else
            {
                Deactivate(child);
            }
        }
    }

    public static bool GetActive(Behaviour behaviour) => behaviour && behaviour.Enabled && behaviour.SceneObject.ActiveInHierarchy;

    public static bool GetActive(SceneObject go) => go && go.ActiveInHierarchy;

    /// <summary>The component on the object or on its nearest ancestor that has one.</summary>
    public static T? FindInParents<T>(SceneObject? go) where T : Component => go ? go.GetComponentInParent<T>() : null;

    public static T? FindInParents<T>(Transform? trans) where T : Component => trans ? trans.GetComponentInParent<T>() : null;

    public static T? GetTargetParent<T>(Transform childNode) where T : Component => childNode.GetComponentInParent<T>();
}
