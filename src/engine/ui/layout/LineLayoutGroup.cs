namespace Engine;

/// <summary>Puts the children one after another along an axis.</summary>
public abstract class LineLayoutGroup(int along) : LayoutGroup
{
    [Saved] private float spacing;
    [Saved] private bool controlWidth;
    [Saved] private bool controlHeight;
    [Saved] private bool expandWidth;
    [Saved] private bool expandHeight;

    public float Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>True gives the children the width that they ask for; otherwise they keep theirs.</summary>
    public bool ControlWidth
    {
        get => controlWidth;
        set => Set(ref controlWidth, value);
    }

    public bool ControlHeight
    {
        get => controlHeight;
        set => Set(ref controlHeight, value);
    }

    /// <summary>True spreads the children over the whole width.</summary>
    public bool ExpandWidth
    {
        get => expandWidth;
        set => Set(ref expandWidth, value);
    }

    public bool ExpandHeight
    {
        get => expandHeight;
        set => Set(ref expandHeight, value);
    }

    protected override float MeasureMin(int axis) => Total(axis, static (g, child, a) => g.Controls(a) ? Layout.GetMinSize(child, a) : ContentSizeFitter.SizeOf(child, a));

    protected override float MeasurePreferred(int axis) =>
        Total(axis, static (g, child, a) => g.Controls(a) ? Layout.GetPreferredSize(child, a) : ContentSizeFitter.SizeOf(child, a));

    public override void Arrange(int axis)
    {
        var items = Items();
        if (axis == along)
        {
            ArrangeLine(items, axis);
            return;
        }
        var room = RectTransform.Size[axis] - PaddingAlong(axis);
        foreach (var child in items)
        {
            var size = !Controls(axis) ? ContentSizeFitter.SizeOf(child, axis)
                : Expands(axis) || Layout.GetFlexibleSize(child, axis) > 0 ? MathF.Max(room, Layout.GetMinSize(child, axis))
                : Math.Clamp(room, Layout.GetMinSize(child, axis), Layout.GetPreferredSize(child, axis));
            Place(child, axis, PaddingBefore(axis) + (room - size) * AlignmentAlong(axis), size);
        }
    }

    private bool Controls(int axis) => axis == 0 ? controlWidth : controlHeight;

    private bool Expands(int axis) => axis == 0 ? expandWidth : expandHeight;

    private void ArrangeLine(List<RectTransform> items, int axis)
    {
        var gaps = spacing * Math.Max(items.Count - 1, 0);
        var room = RectTransform.Size[axis] - PaddingAlong(axis) - gaps;
        var (min, preferred, flexible) = (0f, 0f, 0f);
        foreach (var child in items)
        {
            min += Controls(axis) ? Layout.GetMinSize(child, axis) : ContentSizeFitter.SizeOf(child, axis);
            preferred += Controls(axis) ? Layout.GetPreferredSize(child, axis) : ContentSizeFitter.SizeOf(child, axis);
            flexible += ShareOf(child, axis);
        }
        var blend = preferred > min ? Math.Clamp((room - min) / (preferred - min), 0, 1) : 0;
        var spare = MathF.Max(room - preferred, 0);
        var place = PaddingBefore(axis) + (flexible > 0 ? 0 : (room - MathF.Max(min, MathF.Min(preferred, room))) * AlignmentAlong(axis));
        foreach (var child in items)
        {
            var share = flexible > 0 ? spare * ShareOf(child, axis) / flexible : 0;
            if (Controls(axis))
            {
                var low = Layout.GetMinSize(child, axis);
                var size = low + (Layout.GetPreferredSize(child, axis) - low) * (preferred > min ? blend : 1) + share;
                Place(child, axis, place, size);
                place += size + spacing;
            }
            else
            {
                var size = ContentSizeFitter.SizeOf(child, axis);
                Place(child, axis, place + share * AlignmentAlong(axis), size);
                place += size + share + spacing;
            }
        }
    }

    private float ShareOf(RectTransform child, int axis)
    {
        var wish = Controls(axis) ? Layout.GetFlexibleSize(child, axis) : 0;
        return Expands(axis) ? MathF.Max(wish, 1) : wish;
    }

    private float Total(int axis, Func<LineLayoutGroup, RectTransform, int, float> size)
    {
        var items = Items();
        var total = 0f;
        foreach (var child in items)
        {
            total = axis == along ? total + size(this, child, axis) : MathF.Max(total, size(this, child, axis));
        }
        return total + PaddingAlong(axis) + (axis == along ? spacing * Math.Max(items.Count - 1, 0) : 0);
    }
}

/// <summary>Puts the children side by side, from left to right.</summary>
public sealed class HorizontalLayoutGroup() : LineLayoutGroup(0);

/// <summary>Puts the children one below the other.</summary>
public sealed class VerticalLayoutGroup() : LineLayoutGroup(1);
