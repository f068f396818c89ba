/*
 * Applies placement values of the model to its own element or to a transform that the model hands
 * over. InitBinding registers one method for each binding, and each of them leaves things
 * unchanged on null. The values are unboxed by casts, so they must have exactly the expected type:
 * a width given as an int throws.
 */
namespace Foundation.Core.Databinding;

/// <summary>Places things at its element, and the element itself.</summary>
public class UtilsBinder : BindingBase
{
    /// <summary>A <see cref="Transform"/> to hang below the element.</summary>
    public BindingInfo Set2ParentBinding = new();

    /// <summary>A <see cref="Transform"/> to move to the element.</summary>
    public BindingInfo Set2ParentPositionBinding = new();

    /// <summary>A <see cref="Vector3"/>: the place, and 1, 4 or 7 for the top, middle or bottom that it is measured from.</summary>
    public BindingInfo SetAlignmentBinding = new();

    public BindingInfo SetSizeWidthBinding = new();
    public BindingInfo SetSizeHeightBinding = new();
    public BindingInfo IgnoreLayoutBinding = new();

    /// <summary>
    /// Throws when the element has a plain Transform.
    /// </summary>
    private RectTransform Rect => (RectTransform)Transform;

    public override void InitBinding()
    {
        Set2ParentBinding.Action = AttachToParent;
        Set2ParentPositionBinding.Action = Set2ParentPosition;
        SetAlignmentBinding.Action = SetAlignment;
        SetSizeWidthBinding.Action = SetSizeWidth;
        SetSizeHeightBinding.Action = SetSizeHeight;
        IgnoreLayoutBinding.Action = SetIgnoreLayout;
    }

    public void AttachToParent(object? value)
    {
        if (value != null)
        {
            var attached = (Transform)value;
            attached.SetParent(Transform, false);
            ViewTools.ResetTransform(attached);
        }
    }

    /// <summary>
    /// Copies the world position once; the other transform keeps its parent and doesn't follow
    /// later moves.
    /// </summary>
    public void Set2ParentPosition(object? value)
    {
        if (value != null)
        {
            ((Transform)value).Position = Transform.Position;
        }
    }

    public void SetAlignment(object? value)
    {
        if (value == null)
        {
            return;
        }
        var place = (Vector3)value;
        // Another number keeps the present anchors and pivot, and only the position below changes.
        if ((int)place.Z is 1 or 4 or 7)
        {
            // Turns 1, 4 and 7 into the heights 1, 0.5 and 0. The division must be a float one, as
            // 3 / 6 in integers would put the middle at the bottom.
            var anchor = new Vector2(0.5f, (7 - (int)place.Z) / 6f);
            (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot) = (anchor, anchor, anchor);
        }
        if (GetComponent<Text>() is { } text)
        {
            text.Alignment = TextAnchor.LowerCenter;
        }
        // Set after the anchors and pivot, because the position is measured from them.
        Rect.AnchoredPosition = new Vector2(place.X, place.Y);
    }

    public void SetSizeWidth(object? value) => SetSize(0, value);

    public void SetSizeHeight(object? value) => SetSize(1, value);

    public void SetIgnoreLayout(object? value)
    {
        if (value != null && GetComponent<LayoutElement>() is { } layout)
        {
            layout.IgnoreLayout = (bool)value;
        }
    }

    /// <summary>
    /// Axis 0 is the width and 1 the height.
    /// </summary>
    private void SetSize(int axis, object? value)
    {
        if (value != null)
        {
            Rect.SetSize(axis, (float)value);
        }
    }
}
