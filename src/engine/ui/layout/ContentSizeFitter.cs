namespace Engine;

public enum FitMode
{
    Unconstrained = 0,
    MinSize = 1,
    PreferredSize = 2,
}

/// <summary>Gives its object the size that its content asks for.</summary>
[Require(typeof(RectTransform))]
public sealed class ContentSizeFitter : Behaviour, ILayoutController
{
    [Saved] private FitMode horizontalFit;
    [Saved] private FitMode verticalFit;

    public FitMode HorizontalFit
    {
        get => horizontalFit;
        set
        {
            horizontalFit = value;
            Layout.Mark((RectTransform)Transform);
        }
    }

    public FitMode VerticalFit
    {
        get => verticalFit;
        set
        {
            verticalFit = value;
            Layout.Mark((RectTransform)Transform);
        }
    }

    void ILayoutController.Arrange(int axis)
    {
        var rect = (RectTransform)Transform;
        if (FitOf(axis) != FitMode.Unconstrained)
        {
            rect.SetSize(axis, GetSize(rect, axis));
        }
    }

    /// <summary>The size that the object is about to have: its own fitter may not have had its turn yet.</summary>
    internal static float SizeOf(RectTransform rect, int axis) =>
        rect.GetComponent<ContentSizeFitter>() is { IsActiveAndEnabled: true } fitter ? fitter.GetSize(rect, axis) : rect.Size[axis];

    protected override void OnEnable() => Layout.Mark((RectTransform)Transform);

    private FitMode FitOf(int axis) => axis == 0 ? horizontalFit : verticalFit;

    private float GetSize(RectTransform rect, int axis) => FitOf(axis) switch
    {
        FitMode.MinSize => Layout.GetMinSize(rect, axis),
        FitMode.PreferredSize => Layout.GetPreferredSize(rect, axis),
        _ => rect.Size[axis],
    };
}
