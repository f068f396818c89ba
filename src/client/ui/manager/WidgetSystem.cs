/*
 * Turns ids from two tables into live objects: a UIWidgetTable row gives the widget's path and the
 * id of its view, a UINameTable row gives the view's name, and UIManagerControl gives the view if
 * it exists. FindWidgetOnUI joins these steps and searches the view's tree. The class holds no
 * state, so each call reads the tables and searches afresh, and a widget id without a row ends in
 * null, false or an empty name.
 */
using GameData;

namespace Game;

/// <summary>Finds the widgets and views that tables name by id, so that the guide can point at them.</summary>
public static class WidgetSystem
{
    public static Transform? FindWidgetOnUI(int widgetId, bool activeSelf)
    {
        var parts = FindNameOfWidgetById(widgetId);
        var view = UIManagerControl.Instance.GetUIIfExist(FindNameOfUIByWidget(widgetId));
        if (parts == null || view == null || (activeSelf && !view.SceneObject.ActiveSelf))
        {
            return null;
        }
        // One part is the widget itself. With two, as in "List;Icon", Icon is searched for below
        // List. Three or more parts give null.
        var first = parts.Length <= 2 ? FindTransformOfuibase(view, parts[0]) : null;
        return first == null || parts.Length == 1 ? first : XUtility.RecursiveFindTransform(first, parts[1]);
    }

    /// <summary>
    /// The view's own flag and the widget's own flag must both be on; the objects between them are
    /// not asked.
    /// </summary>
    public static bool IsWidgetActiveSelf(int widgetId) => FindWidgetOnUI(widgetId, true) is { SceneObject.ActiveSelf: true };

    /// <summary>Part of the template itself, not of a row that was added later.</summary>
    public static bool IsStaticWidget(int widgetId)
    {
        var view = UIManagerControl.Instance.GetUIIfExist(FindNameOfUIByWidget(widgetId));
        return view != null && FindNameOfWidgetById(widgetId) is { Length: 1 } parts && IsStatic(view, parts[0]);
    }

    /// <summary>
    /// Only FindTransform counts here, so a widget that just the recursive search in
    /// FindTransformOfuibase can reach is not static.
    /// </summary>
    public static bool IsStatic(UIBase uiBase, string widgetName) => uiBase.FindTransform(widgetName) != null;

    /// <summary>
    /// A missing row gives an empty name silently, while a row without a positive uiId also logs an
    /// error.
    /// </summary>
    public static string FindNameOfUIByWidget(int widgetId)
    {
        if (DataReader<UIWidgetTable>.Get(widgetId) is not { } row)
        {
            return "";
        }
        if (row.uiId > 0)
        {
            return FindNameOfUIById(row.uiId);
        }
        Log.Error("GameData.UIWidgetTable no uiId, widgetId = " + widgetId);
        return "";
    }

    /// <summary>One or two names: the second is looked for below the first.</summary>
    public static string[]? FindNameOfWidgetById(int widgetId)
    {
        var path = DataReader<UIWidgetTable>.Get(widgetId)?.widgetName;
        return string.IsNullOrEmpty(path) ? null : Array.ConvertAll(path.Split(';'), GameDataUtils.SplitString4Dot0);
    }

    public static string FindNameOfUIById(int uiId) => DataReader<UINameTable>.Get(uiId)?.name ?? "";

    public static Transform? FindTransformOfuibase(UIBase uiBase, string widgetName)
    {
        var found = uiBase.FindTransform(widgetName);
        return found != null ? found : XUtility.RecursiveFindTransform(uiBase.Transform, widgetName);
    }

    public static bool IsUIOpen(int uiId) => UIManagerControl.Instance.IsOpen(FindNameOfUIById(uiId));

    public static void OpenUI(int uiId)
    {
        if (DataReader<UINameTable>.Get(uiId) is { } row)
        {
            UIManagerControl.Instance.OpenUI(row.name);
        }
    }

    /// <summary>The root behind the number that the table of views gives.</summary>
    public static Transform? GetRoot(int parent_value) => parent_value switch
    {
        1 => UINodesManager.MiddleUIRoot,
        2 => UINodesManager.TopUIRoot,
        3 => UINodesManager.T2RootOfSpecial,
        4 => UINodesManager.T3RootOfSpecial,
        5 => UINodesManager.T4RootOfSpecial,
        _ => UINodesManager.NormalUIRoot,
    };
}
