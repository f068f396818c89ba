namespace Engine;

/// <summary>
/// Arranges what layout groups and size fitters rule. Changes are collected and arranged once, after the frame's
/// callbacks; <see cref="Rebuild"/> does it at once for code that needs the sizes now.
/// </summary>
public static class Layout
{
    /// <summary>Groups can change each other's sizes; more rounds than this would never come to rest.</summary>
    private const int MostRounds = 10;

    private static readonly List<RectTransform> Waiting = [];
    private static readonly List<RectTransform> Current = [];

    private static RectTransform? arranging;

    /// <summary>Another number whenever sizes that were measured may no longer hold.</summary>
    internal static int Version { get; private set; }

    public static float GetMinSize(RectTransform rect, int axis) => MathF.Max(Ask(rect, axis, static (s, a) => s.GetMinSize(a)), 0);

    public static float GetPreferredSize(RectTransform rect, int axis) =>
        MathF.Max(GetMinSize(rect, axis), Ask(rect, axis, static (s, a) => s.GetPreferredSize(a)));

    public static float GetFlexibleSize(RectTransform rect, int axis) => MathF.Max(Ask(rect, axis, static (s, a) => s.GetFlexibleSize(a)), 0);

    /// <summary>Arranges the object and everything below it now.</summary>
    public static void Rebuild(RectTransform rect)
    {
        var outer = arranging;
        arranging = rect;
        try
        {
            Version++;
            Arrange(rect, 0);
            Version++;
            Arrange(rect, 1);
        }
        finally
        {
            arranging = outer;
        }
        Waiting.Remove(rect);
    }

    /// <summary>The size that an object asks for, or its place among its siblings, has changed.</summary>
    internal static void Mark(RectTransform rect)
    {
        Version++;
        if (!IsRuled(rect))
        {
            return;
        }
        var root = rect;
        while (root.Parent is RectTransform parent && Has<LayoutGroup>(parent))
        {
            root = parent;
        }
        if (!ReferenceEquals(root, arranging) && !Waiting.Contains(root))
        {
            Waiting.Add(root);
        }
    }

    internal static void Process()
    {
        for (var round = 0; Waiting.Count > 0 && round < MostRounds; round++)
        {
            Current.AddRange(Waiting);
            Waiting.Clear();
            foreach (var rect in Current)
            {
                if (rect && rect.SceneObject.ActiveInHierarchy)
                {
                    Rebuild(rect);
                }
            }
            Current.Clear();
        }
    }

    internal static void Reset() => Waiting.Clear();

    private static bool IsRuled(RectTransform rect) =>
        (rect.Parent is RectTransform parent && Has<LayoutGroup>(parent)) || Has<ILayoutController>(rect);

    private static bool Has<T>(RectTransform rect) where T : class
    {
        var components = rect.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is T and Behaviour { IsActiveAndEnabled: true })
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>From above to below: the size of the object itself first, then its children.</summary>
    private static void Arrange(RectTransform rect, int axis)
    {
        var components = rect.SceneObject.Components;
        var rules = false;
        for (var pass = 0; pass < 2; pass++)
        {
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is ILayoutController controller and Behaviour { IsActiveAndEnabled: true } && controller is LayoutGroup == (pass == 1))
                {
                    controller.Arrange(axis);
                    rules = true;
                }
            }
        }
        if (!rules)
        {
            return;
        }
        for (var i = 0; i < rect.ChildCount; i++)
        {
            if (rect.GetChild(i) is RectTransform child && child.SceneObject.ActiveSelf)
            {
                Arrange(child, axis);
            }
        }
    }

    /// <summary>A layout element's word counts before what the other components wish.</summary>
    private static float Ask(RectTransform rect, int axis, Func<ILayoutSize, int, float> ask)
    {
        var components = rect.SceneObject.Components;
        var wish = -1f;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ILayoutSize sizes || components[i] is Behaviour { IsActiveAndEnabled: false })
            {
                continue;
            }
            var size = ask(sizes, axis);
            if (sizes is LayoutElement && size >= 0)
            {
                return size;
            }
            wish = MathF.Max(wish, size);
        }
        return wish;
    }
}
