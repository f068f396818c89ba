namespace Engine;

/// <summary>Shows a texture, or a part of it, stretched over the element.</summary>
public class RawImage : Graphic
{
    [Saved] private Texture? texture;
    [Saved] private Rect uvRect = new(0, 0, 1, 1);

    /// <summary>None shows a plain rectangle.</summary>
    public Texture? Texture
    {
        get => texture == null ? null : texture;
        set
        {
            if (!ReferenceEquals(texture, value))
            {
                texture = value;
                MarkGeometry();
            }
        }
    }

    /// <summary>The part that it shows, in texture coordinates.</summary>
    public Rect UvRect
    {
        get => uvRect;
        set
        {
            uvRect = value;
            MarkGeometry();
        }
    }

    public override void SetNativeSize()
    {
        if (Texture is { } shown)
        {
            RectTransform.SetSize(0, shown.Width * uvRect.Width);
            RectTransform.SetSize(1, shown.Height * uvRect.Height);
        }
    }

    protected override void Build(Geometry geometry)
    {
        geometry.UseTexture(Texture ?? Texture.White);
        geometry.AddQuad(RectTransform.Rect, uvRect, Color);
    }
}
