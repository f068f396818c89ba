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
        var fit = axis == 0 ? horizontalFit : verticalFit;
        if (fit != FitMode.Unconstrained)
        {
            rect.SetSize(axis, fit == FitMode.MinSize ? Layout.GetMinSize(rect, axis) : Layout.GetPreferredSize(rect, axis));
        }
    }

    protected override void OnEnable() => Layout.Mark((RectTransform)Transform);
}
