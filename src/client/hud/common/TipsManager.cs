namespace Game;

/// <summary>
/// Red dots by the names of the elements that draw them. A feature reports its dot by an event; a view that opens asks for
/// the dots on its own elements. An icon shows its dot while any of the modules behind it has one.
/// </summary>
public class TipsManager : BaseSubSystemManager
{
    private readonly OrderedDictionary<string, bool> moduleFlags = [];
    private readonly Dictionary<string, string[]> iconHasModules = [];
    private readonly Dictionary<string, string> moduleIcons = [];

    public static TipsManager Instance { get; } = new();

    public override void Init()
    {
        base.Init();
        AddMultiModuleControlIcon(TipsEvents.ButtonTipsTownUiTask, [TipsEvents.ButtonTipsModuleDailyTask]);
    }

    /// <summary>The next role doesn't inherit them. The names stay, so that views put the dots out.</summary>
    public override void Release()
    {
        foreach (var module in moduleFlags.Keys.ToList())
        {
            moduleFlags[module] = false;
        }
    }

    public void AddMultiModuleControlIcon(string iconName, string[] modules)
    {
        iconHasModules[iconName] = modules;
        foreach (var module in modules)
        {
            moduleIcons[module] = iconName;
        }
    }

    /// <summary>The module's dot and, behind it, that of its icon.</summary>
    public OrderedDictionary<string, bool> GetIconNameByModule(string module)
    {
        var dots = new OrderedDictionary<string, bool> { [module] = moduleFlags.GetValueOrDefault(module) };
        if (moduleIcons.TryGetValue(module, out var icon))
        {
            dots[icon] = Array.Exists(iconHasModules[icon], other => moduleFlags.GetValueOrDefault(other));
        }
        return dots;
    }

    /// <summary>The first of this name below the parent: a child comes before its own children, and those before its neighbour.</summary>
    public Transform? Find(Transform? parent, string name)
    {
        for (var i = 0; i < parent?.ChildCount; i++)
        {
            var child = parent.GetChild(i);
            if ((child.Name == name ? child : Find(child, name)) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    protected override void AddListener()
    {
        Listen<string, bool>(EventNames.OnTipsStateChange, OnTipsStateChange);
        Listen<UIBase>(EventNames.RefreshTipsButtonStateInUIBase, OnRefreshTipsState);
        Listen<string>(EventNames.RefreshTipsButtonStateByName, OnRefreshTipsState);
    }

    private void OnTipsStateChange(string name, bool state)
    {
        moduleFlags[name] = state;
        OnRefreshTipsState(name);
    }

    private void OnRefreshTipsState(string module)
    {
        foreach (var (name, isShown) in GetIconNameByModule(module))
        {
            Find(UINodesManager.UIRoot, name)?.SceneObject.SetActive(isShown);
        }
    }

    private void OnRefreshTipsState(UIBase view)
    {
        foreach (var module in moduleFlags.Keys)
        {
            foreach (var (name, isShown) in GetIconNameByModule(module))
            {
                view.FindTransform(name)?.SceneObject.SetActive(isShown);
            }
        }
    }
}
