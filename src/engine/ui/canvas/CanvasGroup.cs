namespace Engine;

/// <summary>Fades, locks or opens to the pointer everything below it at once.</summary>
public sealed class CanvasGroup : Behaviour
{
    [Saved] private bool interactable = true;

    private static int treeVersion;

    private CanvasGroup? outer;
    private int outerVersion = -1;

    [field: Saved] public float Alpha { get; set; } = 1;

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
    [field: Saved] public bool BlocksRaycasts { get; set; } = true;

    [field: Saved] public bool IgnoreParentGroups { get; set; }

    internal float TotalAlpha => Alpha * (Outer?.TotalAlpha ?? 1);

    internal bool AllowsInput => interactable && (Outer?.AllowsInput ?? true);

    internal bool TakesPointer => BlocksRaycasts && (Outer?.TakesPointer ?? true);

    private CanvasGroup? Outer
    {
        get
        {
            if (IgnoreParentGroups)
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
