namespace Engine;

/// <summary>Shows a texture, or a part of it, stretched over the element.</summary>
public class RawImage : Graphic
{
    [Saved] private Texture? texture;
    [Saved] private Rect uvRect = new(0, 0, 1, 1);
    [Saved] private bool covers;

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

    /// <summary>Cuts edges off instead of stretching what it shows.</summary>
    public bool Covers
    {
        get => covers;
        set
        {
            covers = value;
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
        var rect = RectTransform.Rect;
        geometry.AddQuad(rect, covers && Texture is { } shown ? Cut(shown, rect) : uvRect, Color);
    }

    private Rect Cut(Texture shown, Rect rect)
    {
        var (across, up) = (rect.Width / (shown.Width * uvRect.Width), rect.Height / (shown.Height * uvRect.Height));
        var scale = MathF.Max(across, up);
        if (scale <= 0)
        {
            return uvRect;
        }
        var (width, height) = (uvRect.Width * across / scale, uvRect.Height * up / scale);
        return new Rect(uvRect.X + (uvRect.Width - width) / 2, uvRect.Y + (uvRect.Height - height) / 2, width, height);
    }
}
