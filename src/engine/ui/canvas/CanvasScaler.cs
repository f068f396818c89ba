namespace Engine;

public enum CanvasScaleMode
{
    /// <summary>A unit of the canvas is <see cref="CanvasScaler.PixelsPerUnit"/> pixels on every screen.</summary>
    ConstantPixelSize = 0,

    /// <summary>The canvas grows with the screen, from a reference size.</summary>
    ScaleWithScreenSize = 1,
}

/// <summary>What counts when the screen's shape is not that of the reference size.</summary>
public enum ScreenMatchMode
{
    /// <summary>A blend of width and height, see <see cref="CanvasScaler.Match"/>.</summary>
    MatchWidthOrHeight = 0,

    /// <summary>The canvas gets longer than the reference in one direction, never shorter.</summary>
    Expand = 1,

    /// <summary>The canvas gets shorter than the reference in one direction, never longer.</summary>
    Shrink = 2,
}

/// <summary>Decides how large the units of an outermost canvas are on the screen.</summary>
public sealed class CanvasScaler : Behaviour
{
    [Saved] private CanvasScaleMode mode = CanvasScaleMode.ScaleWithScreenSize;
    [Saved] private ScreenMatchMode matchMode = ScreenMatchMode.Expand;
    [Saved] private Vector2 referenceResolution = new(1280, 720);
    [Saved] private float match;
    [Saved] private float pixelsPerUnit = 1;

    public CanvasScaleMode Mode
    {
        get => mode;
        set => mode = value;
    }

    public ScreenMatchMode MatchMode
    {
        get => matchMode;
        set => matchMode = value;
    }

    public Vector2 ReferenceResolution
    {
        get => referenceResolution;
        set => referenceResolution = value;
    }

    /// <summary>0 follows the width, 1 the height.</summary>
    public float Match
    {
        get => match;
        set => match = value;
    }

    public float PixelsPerUnit
    {
        get => pixelsPerUnit;
        set => pixelsPerUnit = value;
    }

    internal float FactorFor(Vector2 pixels)
    {
        if (mode == CanvasScaleMode.ConstantPixelSize)
        {
            return MathF.Max(pixelsPerUnit, 0.01f);
        }
        var ratio = pixels / Vector2.Max(referenceResolution, Vector2.One);
        return matchMode switch
        {
            ScreenMatchMode.Expand => MathF.Min(ratio.X, ratio.Y),
            ScreenMatchMode.Shrink => MathF.Max(ratio.X, ratio.Y),
            _ => MathF.Pow(ratio.X, 1 - match) * MathF.Pow(ratio.Y, match),
        };
    }
}
