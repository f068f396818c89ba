namespace Engine;

/// <summary>Draws the caret and the selection of an input field behind its text.</summary>
internal sealed class InputCaret : Graphic
{
    private readonly List<(Rect Place, Color Color)> marks = [];

    public void Show(List<(Rect Place, Color Color)> next)
    {
        if (marks.Count == next.Count && marks.TrueForAll(next.Contains))
        {
            return;
        }
        marks.Clear();
        marks.AddRange(next);
        MarkGeometry();
    }

    protected override void Build(Geometry geometry)
    {
        foreach (var (place, color) in marks)
        {
            geometry.AddQuad(place, new Rect(0, 0, 1, 1), color);
        }
    }
}
