namespace Engine;

/// <summary>Colours the picture from top to bottom.</summary>
public sealed class Gradient : GraphicEffect
{
    [Saved] private Color top = Color.White;
    [Saved] private Color bottom = Color.Black;

    public Color topColor
    {
        get => top;
        set
        {
            top = value;
            MarkGraphic();
        }
    }

    public Color bottomColor
    {
        get => bottom;
        set
        {
            bottom = value;
            MarkGraphic();
        }
    }

    internal override void Apply(Geometry geometry)
    {
        var face = geometry.Vertices[geometry.FaceStart..];
        var (low, high) = (float.MaxValue, float.MinValue);
        foreach (ref var vertex in face)
        {
            low = MathF.Min(low, vertex.Position.Y);
            high = MathF.Max(high, vertex.Position.Y);
        }
        foreach (ref var vertex in face)
        {
            var blend = Color.Lerp(bottom, top, (vertex.Position.Y - low) / MathF.Max(high - low, 1e-6f));
            vertex.Color = CanvasPicture.Multiply(vertex.Color, blend);
        }
    }
}
