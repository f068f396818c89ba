namespace Engine;

/// <summary>A line around the picture. Texts draw it themselves, with the letters' own shape.</summary>
public sealed class Outline : GraphicEffect
{
    [Saved] private Color effectColor = new(0, 0, 0, 0.5f);
    [Saved] private Vector2 effectDistance = new(1, -1);

    public Color EffectColor
    {
        get => effectColor;
        set
        {
            effectColor = value;
            MarkGraphic();
        }
    }

    /// <summary>How far it reaches sideways and up; the signs don't matter.</summary>
    public Vector2 EffectDistance
    {
        get => effectDistance;
        set
        {
            effectDistance = value;
            MarkGraphic();
        }
    }

    internal override void Apply(Geometry geometry)
    {
        if (geometry.FaceStart > 0)
        {
            return;
        }
        var face = geometry.VertexCount;
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(1, 1), new(1, -1), new(-1, 1), new(-1, -1)])
        {
            geometry.CopyBehind(geometry.VertexCount - face, face, effectDistance * corner, effectColor);
        }
    }
}
