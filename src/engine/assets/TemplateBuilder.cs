namespace Engine;

/// <summary>
/// Makes the template object from its data. A mistake in a value is one log line with the template, the object
/// and the field; the rest of the object still works.
/// </summary>
public static class TemplateBuilder
{
    public static SceneObject Build(ObjectTemplate template, string path)
    {
        var root = BuildBranch(template, null);
        SetBranch(template, root.Transform, root.Transform, path);
        return root;
    }

    private static SceneObject BuildBranch(ObjectTemplate node, Transform? parent)
    {
        var isRect = node.Components.Exists(static c => c.Type == nameof(RectTransform));
        var made = new SceneObject(node.Name, null, isRect) { Layer = node.Layer, Tag = node.Tag };
        made.SetActive(node.IsActive);
        parent?.Append(made.Transform);
        foreach (var component in node.Components)
        {
            if (IsTransform(component))
            {
                continue;
            }
            if (ComponentTypes.Find(component.Type) is { } type)
            {
                made.Join((Component)Activator.CreateInstance(type, true)!);
            }
        }
        foreach (var child in node.Children)
        {
            BuildBranch(child, made.Transform);
        }
        return made;
    }

    private static void SetBranch(ObjectTemplate node, Transform made, Transform root, string path)
    {
        EngineObject? Lookup(Type type, string reference) => Find(type, reference, root);
        var next = 0;
        foreach (var component in node.Components)
        {
            if (IsTransform(component))
            {
                Set(component, made, path, (name, value) => Place(made, name, value));
            }
            else if (ComponentTypes.Find(component.Type) is null)
            {
                Log.Error($"{path}: '{node.Name}' wants the unknown component {component.Type}");
            }
            else
            {
                var target = made.SceneObject.Components[next++];
                var fields = SavedFields.Of(target.GetType());
                Set(component, made, path, (name, value) =>
                {
                    var field = fields.Find(name) ?? throw new FormatException("there is no such field");
                    field.SetValue(target, FieldParser.Parse(field.FieldType, value, Lookup));
                });
            }
        }
        for (var i = 0; i < node.Children.Count; i++)
        {
            SetBranch(node.Children[i], made.GetChild(i), root, path);
        }
    }

    private static void Set(TemplateComponent component, Transform made, string path, Action<string, string> set)
    {
        foreach (var (name, value) in component.Values)
        {
            try
            {
                set(name, value);
            }
            catch (FormatException e)
            {
                Log.Error($"{path}: {component.Type}.{name} of '{made.Name}': {e.Message}");
            }
        }
    }

    private static EngineObject? Find(Type type, string reference, Transform root)
    {
        if (type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component)))
        {
            var found = reference == "." ? root : root.Find(reference);
            if (found is not null)
            {
                return type == typeof(SceneObject) ? found.SceneObject : found.GetComponent(type);
            }
            return AssetBundle.Find<SceneObject>(reference) is { } asset
                ? type == typeof(SceneObject) ? asset : asset.GetComponent(type)
                : null;
        }
        return AssetBundle.Find(reference, type);
    }

    private static bool IsTransform(TemplateComponent component) =>
        component.Type is nameof(Transform) or nameof(RectTransform);

    private static void Place(Transform transform, string name, string text)
    {
        T Value<T>() => (T)FieldParser.Parse(typeof(T), text, static (_, _) => null)!;
        var rect = transform as RectTransform;
        switch (name)
        {
            case "position":
                transform.LocalPosition = Value<Vector3>();
                break;
            case "rotation":
                transform.LocalRotation = Value<Quaternion>();
                break;
            case "scale":
                transform.LocalScale = Value<Vector3>();
                break;
            case "anchorMin" when rect is not null:
                rect.AnchorMin = Value<Vector2>();
                break;
            case "anchorMax" when rect is not null:
                rect.AnchorMax = Value<Vector2>();
                break;
            case "pivot" when rect is not null:
                rect.Pivot = Value<Vector2>();
                break;
            case "anchoredPosition" when rect is not null:
                rect.AnchoredPosition = Value<Vector2>();
                break;
            case "sizeDelta" when rect is not null:
                rect.SizeDelta = Value<Vector2>();
                break;
            default:
                throw new FormatException("there is no such field");
        }
    }
}
