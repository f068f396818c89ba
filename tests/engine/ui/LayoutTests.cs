namespace Engine.Tests;

public class LayoutTests : InterfaceFixture
{
    [Theory]
    [InlineData(TextAnchor.UpperLeft, false, false, "10 110 210")]
    [InlineData(TextAnchor.LowerRight, false, false, "190 290 390")]
    [InlineData(TextAnchor.UpperLeft, false, true, "10 170 330")]
    [InlineData(TextAnchor.UpperLeft, true, true, "10 170 330")]
    public void ARowPlacesItsChildren(TextAnchor alignment, bool controls, bool expands, string places)
    {
        var row = Add<HorizontalLayoutGroup>(0, 0, 500, 100);
        (row.Spacing, row.Padding, row.ChildAlignment) = (10, new Vector4(10, 0, 20, 0), alignment);
        (row.ControlWidth, row.ExpandWidth) = (controls, expands);
        for (var i = 0; i < 3; i++)
        {
            Add<RectTransform>(0, 0, 90, 40, row.Transform);
        }
        Host.Step(0.01f);
        Assert.Equal(places, string.Join(' ', row.Transform.Select(c => MathF.Round(Left(c)))));
        Assert.Equal(controls ? 150 : 90, ((RectTransform)row.Transform.GetChild(0)).Size.X, 1f);
    }

    [Fact]
    public void AColumnGrowsWithItsTextsAndFollowsChanges()
    {
        var column = Add<VerticalLayoutGroup>(0, 0, 100, 10);
        (column.ControlWidth, column.ControlHeight, column.ExpandWidth) = (true, true, true);
        column.SceneObject.AddComponent<ContentSizeFitter>().VerticalFit = FitMode.PreferredSize;
        var first = Add<Text>(0, 0, 0, 0, column.Transform);
        var second = Add<Text>(0, 0, 0, 0, column.Transform);
        (first.Content, second.Content) = ("一行", "这些字要占两行以上的地方才行");
        Host.Step(0.01f);
        var rect = (RectTransform)column.Transform;
        var line = first.RectTransform.Size.Y;
        Assert.True(second.RectTransform.Size.Y > line * 1.5f);
        Assert.Equal(line + second.RectTransform.Size.Y, rect.Size.Y, 0.01f);
        second.SceneObject.SetActive(false);
        Host.Step(0.01f);
        Assert.Equal(line, rect.Size.Y, 0.01f);
        first.SceneObject.AddComponent<LayoutElement>().PreferredHeight = 70;
        Host.Step(0.01f);
        Assert.Equal(70, rect.Size.Y, 0.01f);
    }

    [Fact]
    public void WhatStandsBelowAGrowingColumnMakesRoom()
    {
        var outer = Add<VerticalLayoutGroup>(0, 0, 100, 300);
        var inner = Add<VerticalLayoutGroup>(0, 0, 100, 10, outer.Transform);
        inner.SceneObject.AddComponent<ContentSizeFitter>().VerticalFit = FitMode.PreferredSize;
        Add<RectTransform>(0, 0, 100, 40, inner.Transform);
        var second = Add<RectTransform>(0, 0, 100, 40, inner.Transform);
        second.SceneObject.SetActive(false);
        var below = Add<RectTransform>(0, 0, 100, 20, outer.Transform);
        Host.Step(0.01f);
        var before = below.LocalPosition.Y;
        second.SceneObject.SetActive(true);
        Host.Step(0.01f);
        Assert.Equal(before - 40, below.LocalPosition.Y, 0.01f);
    }

    [Theory]
    [InlineData(GridConstraint.Flexible, GridAxis.Horizontal, GridCorner.UpperLeft, "0,60 60,60 120,60 0,0 60,0")]
    [InlineData(GridConstraint.FixedColumnCount, GridAxis.Horizontal, GridCorner.UpperLeft, "0,60 60,60 0,0 60,0 0,-60")]
    [InlineData(GridConstraint.FixedRowCount, GridAxis.Vertical, GridCorner.LowerRight, "120,0 120,60 60,0 60,60 0,0")]
    public void AGridFillsLineByLine(GridConstraint constraint, GridAxis axis, GridCorner corner, string places)
    {
        var grid = Add<GridLayoutGroup>(0, 0, 175, 110);
        (grid.CellSize, grid.Spacing) = (new Vector2(50), new Vector2(10));
        (grid.Constraint, grid.StartAxis, grid.StartCorner) = (constraint, axis, corner);
        for (var i = 0; i < 5; i++)
        {
            Add<RectTransform>(0, 0, 1, 1, grid.Transform);
        }
        Host.Step(0.01f);
        Assert.Equal(places, string.Join(' ', grid.Transform.Select(c => $"{Left(c):0},{c.LocalPosition.Y:0}")));
    }

    private static float Left(Transform child) => child.LocalPosition.X;
}
