namespace Engine;

public enum ImageType
{
    Simple = 0,

    /// <summary>The sprite's borders keep their size, its middle stretches.</summary>
    Sliced = 1,

    /// <summary>The sprite's middle repeats.</summary>
    Tiled = 2,

    /// <summary>A part of the sprite shows, see <see cref="Image.FillAmount"/>.</summary>
    Filled = 3,
}

public enum FillMethod
{
    Horizontal = 0,
    Vertical = 1,

    /// <summary>A quarter turn around a corner.</summary>
    Radial90 = 2,

    /// <summary>Half a turn around the middle of an edge.</summary>
    Radial180 = 3,

    /// <summary>A turn around the centre.</summary>
    Radial360 = 4,
}

/// <summary>Shows a sprite.</summary>
public class Image : Graphic, ILayoutSize
{
    [Saved] private Sprite? sprite;
    [Saved] private ImageType type;
    [Saved] private bool preserveAspect;
    [Saved] private bool fillCenter = true;
    [Saved] private FillMethod fillMethod = FillMethod.Radial360;
    [Saved] private float fillAmount = 1;
    [Saved] private int fillOrigin;
    [Saved] private bool fillClockwise = true;

    /// <summary>None shows a plain rectangle.</summary>
    public Sprite? Sprite
    {
        get => sprite == null ? null : sprite;
        set
        {
            if (!ReferenceEquals(sprite, value))
            {
                sprite = value;
                MarkGeometry();
                Layout.Mark(RectTransform);
            }
        }
    }

    public ImageType Type
    {
        get => type;
        set => Set(ref type, value);
    }

    /// <summary>True keeps the sprite's shape and leaves room free where the element's is another.</summary>
    public bool PreserveAspect
    {
        get => preserveAspect;
        set => Set(ref preserveAspect, value);
    }

    /// <summary>False leaves out the middle of a sliced or tiled sprite.</summary>
    public bool FillCenter
    {
        get => fillCenter;
        set => Set(ref fillCenter, value);
    }

    public FillMethod FillMethod
    {
        get => fillMethod;
        set => Set(ref fillMethod, value);
    }

    /// <summary>From 0, nothing, to 1, all of it.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Set(ref fillAmount, Math.Clamp(value, 0, 1));
    }

    /// <summary>
    /// Where the filling starts. Lines: 0 left or bottom, 1 right or top. Quarter turns: the corner, from the lower left
    /// clockwise. Half turns: the edge, from the bottom clockwise. Whole turns: bottom, right, top, left.
    /// </summary>
    public int FillOrigin
    {
        get => fillOrigin;
        set => Set(ref fillOrigin, value);
    }

    public bool FillClockwise
    {
        get => fillClockwise;
        set => Set(ref fillClockwise, value);
    }

    public override void SetNativeSize()
    {
        if (Sprite is { } shown)
        {
            RectTransform.SetSize(0, shown.Rect.Width);
            RectTransform.SetSize(1, shown.Rect.Height);
        }
    }

    public float GetPreferredSize(int axis)
    {
        if (Sprite is not { } shown)
        {
            return -1;
        }
        var border = shown.Border;
        return type is ImageType.Sliced or ImageType.Tiled ? border[axis] + border[axis + 2] : shown.Rect.Size[axis];
    }

    protected override void Build(Geometry geometry)
    {
        var shown = Sprite;
        geometry.UseTexture(shown?.Texture ?? Texture.White);
        var place = RectTransform.Rect;
        if (shown is not null && preserveAspect && type is ImageType.Simple or ImageType.Filled)
        {
            place = FitInto(place, shown!.Rect.Size);
        }
        var texture = shown?.TextureRect ?? new Rect(0, 0, 1, 1);
        switch (type)
        {
            case ImageType.Sliced when shown is not null && shown.Border != Vector4.Zero:
                ImageShapes.AddSliced(geometry, place, shown, fillCenter, Color);
                break;
            case ImageType.Tiled when shown is not null:
                ImageShapes.AddTiled(geometry, place, shown, fillCenter, Color);
                break;
            case ImageType.Filled when fillAmount < 1:
                ImageShapes.AddFilled(geometry, place, texture, this);
                break;
            default:
                geometry.AddQuad(place, texture, Color);
                break;
        }
        if (IsGrey)
        {
            ImageShapes.MarkGrey(geometry);
        }
    }

    /// <summary>The game greys a sprite out by taking the blue from its colour.</summary>
    private bool IsGrey => Sprite is not null && Material is null && Color.B == 0 && Color.R == Color.G && Color.R > 0;

    private static Rect FitInto(Rect place, Vector2 size)
    {
        var scale = MathF.Min(place.Width / size.X, place.Height / size.Y);
        return new Rect(place.Center - size * scale / 2, size * scale);
    }

    private void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkGeometry();
        }
    }
}
