namespace Engine;

/// <summary>Cuts everything below the object off at the shape of its own picture.</summary>
public sealed class Mask : ClipArea
{
    [Saved] private bool showGraphic = true;

    /// <summary>False hides the picture that gives the shape.</summary>
    public bool ShowGraphic
    {
        get => showGraphic;
        set
        {
            showGraphic = value;
            Canvas.MarkOrder(Transform);
        }
    }

    /// <summary>Hands the shape to the shaders; false when it is a plain rectangle.</summary>
    internal bool Apply()
    {
        var (texture, sprite) = GetComponent<Graphic>() switch
        {
            Image { Sprite: { } shown } => (shown.Texture, shown),
            RawImage { Texture: { } shown } => (shown, null),
            _ => (null, null),
        };
        if (texture is null || GetComponent<Graphic>() is not { } graphic)
        {
            return false;
        }
        var rect = graphic.RectTransform.Rect;
        Matrix4x4.Invert(graphic.ToCanvas, out var toOwn);
        var toShape = Matrix4x4.CreateTranslation(-rect.X, -rect.Y, 0)
            * Matrix4x4.CreateScale(1 / MathF.Max(rect.Width, 1e-3f), 1 / MathF.Max(rect.Height, 1e-3f), 1);
        Gpu.Globals.Set(InterfaceShaders.CanvasToMaskId, toOwn * toShape);
        Gpu.Globals.Set(InterfaceShaders.MaskTextureId, texture);
        var area = sprite?.TextureRect ?? new Rect(0, 0, 1, 1);
        Gpu.Globals.Set(InterfaceShaders.MaskAreaId, new Vector4(area.X, area.Y, area.Width, area.Height));
        var isSliced = sprite is not null && graphic is Image { Type: ImageType.Sliced };
        Gpu.Globals.Set(InterfaceShaders.MaskBorderId, isSliced ? Middle(sprite!.Border, rect.Size) : new Vector4(0, 0, 1, 1));
        Gpu.Globals.Set(InterfaceShaders.MaskCutId, isSliced ? Middle(sprite!.Border, sprite.Rect.Size) : new Vector4(0, 0, 1, 1));
        return true;
    }

    /// <summary>Where the stretched middle begins and ends, as shares of a size.</summary>
    private static Vector4 Middle(Vector4 border, Vector2 size)
    {
        var shares = border / new Vector4(size, size.X, size.Y);
        return new Vector4(shares.X, shares.Y, 1 - shares.Z, 1 - shares.W);
    }
}
