namespace Engine;

/// <summary>Overrides the sizes that its object asks a layout group for; negative values leave them as they are.</summary>
[Require(typeof(RectTransform))]
public sealed class LayoutElement : Behaviour, ILayoutSize
{
    [Saved] private bool ignoreLayout;
    [Saved] private float minWidth = -1;
    [Saved] private float minHeight = -1;
    [Saved] private float preferredWidth = -1;
    [Saved] private float preferredHeight = -1;
    [Saved] private float flexibleWidth = -1;
    [Saved] private float flexibleHeight = -1;

    /// <summary>True leaves the object out of its parent's layout.</summary>
    public bool IgnoreLayout
    {
        get => ignoreLayout;
        set
        {
            ignoreLayout = value;
            Mark();
        }
    }

    public float MinWidth
    {
        get => minWidth;
        set => Set(ref minWidth, value);
    }

    public float MinHeight
    {
        get => minHeight;
        set => Set(ref minHeight, value);
    }

    public float PreferredWidth
    {
        get => preferredWidth;
        set => Set(ref preferredWidth, value);
    }

    public float PreferredHeight
    {
        get => preferredHeight;
        set => Set(ref preferredHeight, value);
    }

    public float FlexibleWidth
    {
        get => flexibleWidth;
        set => Set(ref flexibleWidth, value);
    }

    public float FlexibleHeight
    {
        get => flexibleHeight;
        set => Set(ref flexibleHeight, value);
    }

    public float GetMinSize(int axis) => axis == 0 ? minWidth : minHeight;

    public float GetPreferredSize(int axis) => axis == 0 ? preferredWidth : preferredHeight;

    public float GetFlexibleSize(int axis) => axis == 0 ? flexibleWidth : flexibleHeight;

    protected override void OnEnable() => Mark();

    protected override void OnDisable() => Mark();

    private void Set(ref float field, float value)
    {
        if (field != value)
        {
            field = value;
            Mark();
        }
    }

    private void Mark() => Layout.Mark((RectTransform)Transform);
}
