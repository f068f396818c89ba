namespace Engine;

/// <summary>A line around the picture, as wide as the distance; its signs don't matter. Texts draw it themselves, with the letters' own shape.</summary>
public sealed class Outline : EdgeEffect
{
    internal override void Apply(Geometry geometry)
    {
        if (geometry.FaceStart > 0)
        {
            return;
        }
        var face = geometry.VertexCount;
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(1, 1), new(1, -1), new(-1, 1), new(-1, -1)])
        {
            geometry.CopyBehind(geometry.VertexCount - face, face, EffectDistance * corner, EffectColor);
        }
    }
}
