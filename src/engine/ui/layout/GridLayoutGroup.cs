namespace Engine;

public enum GridCorner
{
    UpperLeft = 0,
    UpperRight = 1,
    LowerLeft = 2,
    LowerRight = 3,
}

public enum GridAxis
{
    Horizontal = 0,
    Vertical = 1,
}

public enum GridConstraint
{
    /// <summary>As many cells in a line as there is room for.</summary>
    Flexible = 0,
    FixedColumnCount = 1,
    FixedRowCount = 2,
}

/// <summary>Puts the children into cells of one size, line by line.</summary>
public sealed class GridLayoutGroup : LayoutGroup
{
    [Saved] private Vector2 cellSize = new(100, 100);
    [Saved] private Vector2 spacing;
    [Saved] private GridCorner startCorner;
    [Saved] private GridAxis startAxis;
    [Saved] private GridConstraint constraint;
    [Saved] private int constraintCount = 2;

    public Vector2 CellSize
    {
        get => cellSize;
        set => Set(ref cellSize, value);
    }

    public Vector2 Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>Where the first child stands.</summary>
    public GridCorner StartCorner
    {
        get => startCorner;
        set => Set(ref startCorner, value);
    }

    /// <summary>The direction of a line.</summary>
    public GridAxis StartAxis
    {
        get => startAxis;
        set => Set(ref startAxis, value);
    }

    public GridConstraint Constraint
    {
        get => constraint;
        set => Set(ref constraint, value);
    }

    public int ConstraintCount
    {
        get => constraintCount;
        set => Set(ref constraintCount, Math.Max(1, value));
    }

    /// <summary>A flexible grid can do with one column.</summary>
    protected override float MeasureMin(int axis) =>
        axis == 0 && constraint == GridConstraint.Flexible ? Length(Math.Min(1, Items().Count), 0) : GetPreferredSize(axis);

    protected override float MeasurePreferred(int axis)
    {
        var count = Items().Count;
        if (axis == 0 && constraint == GridConstraint.Flexible)
        {
            return Length((int)MathF.Ceiling(MathF.Sqrt(count)), 0);
        }
        var (columns, rows) = CountCells(count);
        return Length(axis == 0 ? columns : rows, axis);
    }

    public override void Arrange(int axis)
    {
        var items = Items();
        var (columns, rows) = CountCells(items.Count);
        var cells = axis == 0 ? columns : rows;
        var start = PaddingBefore(axis) + (RectTransform.Size[axis] - Length(cells, axis)) * AlignmentAlong(axis);
        var isReversed = axis == 0 ? (int)startCorner % 2 == 1 : (int)startCorner / 2 == 1;
        for (var i = 0; i < items.Count; i++)
        {
            var isAlongLine = startAxis == (GridAxis)axis;
            var perLine = startAxis == GridAxis.Horizontal ? columns : rows;
            var cell = isAlongLine ? i % perLine : i / perLine;
            cell = isReversed ? cells - 1 - cell : cell;
            Place(items[i], axis, start + cell * (cellSize[axis] + spacing[axis]), cellSize[axis]);
        }
    }

    private (int Columns, int Rows) CountCells(int count)
    {
        switch (constraint)
        {
            case GridConstraint.FixedColumnCount:
                var columns = Math.Clamp(count, 1, constraintCount);
                return (startAxis == GridAxis.Horizontal ? columns : constraintCount, Lines(count, constraintCount));
            case GridConstraint.FixedRowCount:
                return (Lines(count, constraintCount), startAxis == GridAxis.Vertical ? Math.Clamp(count, 1, constraintCount) : constraintCount);
        }
        var along = (int)startAxis;
        var room = RectTransform.Size[along] - PaddingAlong(along) + spacing[along] + 0.001f;
        var fitting = Math.Clamp((int)(room / MathF.Max(cellSize[along] + spacing[along], 0.001f)), 1, Math.Max(count, 1));
        return along == 0 ? (fitting, Lines(count, fitting)) : (Lines(count, fitting), fitting);
    }

    private static int Lines(int count, int perLine) => Math.Max(1, (count + perLine - 1) / perLine);

    private float Length(int cells, int axis) =>
        PaddingAlong(axis) + cells * cellSize[axis] + Math.Max(cells - 1, 0) * spacing[axis];
}
