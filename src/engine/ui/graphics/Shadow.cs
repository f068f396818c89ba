namespace Engine;

/// <summary>A drop shadow.</summary>
public sealed class Shadow : GraphicEffect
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

    public Vector2 EffectDistance
    {
        get => effectDistance;
        set
        {
            effectDistance = value;
            MarkGraphic();
        }
    }

    /// <summary>What has an outline throws the shadow of the outline.</summary>
    internal override void Apply(Geometry geometry)
    {
        var silhouette = geometry.FaceStart > 0 ? geometry.FaceStart : geometry.VertexCount;
        geometry.CopyBehind(0, silhouette, effectDistance, effectColor);
    }
}
