namespace Game;

public static class DepthManager
{
    /// <summary>Gives the object a canvas of its own in the order of all canvases.</summary>
    public static void SetDepth(SceneObject target, int order)
    {
        var canvas = XUtility.AddMissingComponent<Canvas>(target);
        canvas.Enabled = true;
        canvas.OverrideSorting = true;
        canvas.SortingOrder = order;
    }

    public static void SetGraphicRaycaster(SceneObject target) => XUtility.AddMissingComponent<GraphicRaycaster>(target).Enabled = true;
}

/// <summary>Puts its object at a depth of its own, and lets it take touches there.</summary>
public class DepthOfUI : Behaviour
{
    private const int LeastOrder = 2;

    public int SiblingIndex;

    [Saved] private int _SortingOrder;

    public int SortingOrder
    {
        get => _SortingOrder;
        set
        {
            _SortingOrder = Math.Max(LeastOrder, value);
            DepthManager.SetDepth(SceneObject, _SortingOrder);
        }
    }

    protected override void Start()
    {
        DepthManager.SetGraphicRaycaster(SceneObject);
        DepthManager.SetDepth(SceneObject, SortingOrder);
    }
}

/// <summary>The same for what must not catch touches.</summary>
public class DepthOfUINoCollider : Behaviour
{
    public int SortingOrder;

    public void RefreshDepth(int sortingOrder)
    {
        SortingOrder = sortingOrder;
        DepthManager.SetDepth(SceneObject, SortingOrder);
    }

    protected override void Start() => DepthManager.SetDepth(SceneObject, SortingOrder);
}
