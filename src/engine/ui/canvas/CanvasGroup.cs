namespace Engine;

/// <summary>Fades, locks or opens to the pointer everything below it at once.</summary>
public sealed class CanvasGroup : Behaviour
{
    [Saved] private float alpha = 1;
    [Saved] private bool interactable = true;
    [Saved] private bool blocksRaycasts = true;
    [Saved] private bool ignoreParentGroups;

    private static int treeVersion;

    private CanvasGroup? outer;
    private int outerVersion = -1;

    public float Alpha
    {
        get => alpha;
        set => alpha = value;
    }

    /// <summary>False shows all controls below as disabled.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable != value)
            {
                interactable = value;
                TellControls();
            }
        }
    }

    /// <summary>False lets the pointer through to what lies behind.</summary>
    public bool BlocksRaycasts
    {
        get => blocksRaycasts;
        set => blocksRaycasts = value;
    }

    public bool IgnoreParentGroups
    {
        get => ignoreParentGroups;
        set => ignoreParentGroups = value;
    }

    internal float TotalAlpha => alpha * (Outer?.TotalAlpha ?? 1);

    internal bool AllowsInput => interactable && (Outer?.AllowsInput ?? true);

    internal bool TakesPointer => blocksRaycasts && (Outer?.TakesPointer ?? true);

    private CanvasGroup? Outer
    {
        get
        {
            if (ignoreParentGroups)
            {
                return null;
            }
            if (outerVersion != treeVersion)
            {
                outer = Above(Transform.Parent);
                outerVersion = treeVersion;
            }
            return outer;
        }
    }

    /// <summary>The nearest enabled group from here upwards.</summary>
    internal static CanvasGroup? Above(Transform? from)
    {
        for (var t = from; t is not null; t = t.Parent)
        {
            if (t.SceneObject.GetComponent<CanvasGroup>() is { IsActiveAndEnabled: true } group)
            {
                return group;
            }
        }
        return null;
    }

    protected override void OnEnable() => Refresh();

    protected override void OnDisable() => Refresh();

    internal override void OnAncestorsChanged() => treeVersion++;

    private void Refresh()
    {
        treeVersion++;
        Canvas.MarkOrder(Transform);
        TellControls();
    }

    private void TellControls()
    {
        foreach (var control in GetComponentsInChildren<Selectable>())
        {
            control.RefreshState();
        }
    }
}
