namespace Game;

/// <summary>
/// Bare names to paths below a view or widget, made once for each class and shared by all its objects.
/// A class whose objects change at run time keeps the map of its first one.
/// </summary>
public static class WidgetPathManager
{
    private static readonly Dictionary<string, Dictionary<string, string>> mapWidgetPath = new();

    private static Transform m_myTransform;
    private static Dictionary<string, string> mWidgetToFullName;
    private static bool mNameUnique;

    /// <param name="name_unique">Among equal names the first counts, else the last one visited.</param>
    public static Dictionary<string, string> FillFullNameData(string name, Transform rootTransform, bool name_unique)
    {
        if (mapWidgetPath.TryGetValue(name, out var known))
        {
            return known;
        }
        m_myTransform = rootTransform;
        mNameUnique = name_unique;
        mWidgetToFullName = new Dictionary<string, string> { [rootTransform.Name] = rootTransform.Name };
        Visit(m_myTransform, "");
        if (!string.IsNullOrEmpty(name))
        {
            mapWidgetPath[name] = mWidgetToFullName;
        }
        return mWidgetToFullName;
    }

    /// <summary>The view and the way from it to one of its objects, for log lines: "MailUI/Panel/Title".</summary>
    public static string GetPathInView(Transform widget)
    {
        var path = widget.Name;
        for (var t = widget; t.Parent != null && t.GetComponent<UIBase>() == null; t = t.Parent)
        {
            path = $"{t.Parent.Name}/{path}";
        }
        return path;
    }

    private static void Visit(Transform parent, string path)
    {
        for (var i = 0; i < parent.ChildCount; i++)
        {
            var child = parent.GetChild(i);
            var childPath = path + child.Name;
            Add(child.Name, childPath);
            Visit(child, childPath + "/");
        }
    }

    private static void Add(string name, string path)
    {
        if (!mNameUnique)
        {
            mWidgetToFullName[name] = path;
        }
        else if (!mWidgetToFullName.TryAdd(name, path))
        {
            Debuger.Error($"{m_myTransform.Name} has two widgets named {name}");
        }
    }
}
