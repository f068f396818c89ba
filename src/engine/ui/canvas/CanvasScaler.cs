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

    [field: Saved] public CanvasScaleMode Mode { get; set; } = CanvasScaleMode.ScaleWithScreenSize;

    [field: Saved] public ScreenMatchMode MatchMode { get; set; } = ScreenMatchMode.Expand;

    [field: Saved] public Vector2 ReferenceResolution { get; set; } = new(1280, 720);

    /// <summary>0 follows the width, 1 the height.</summary>
    [field: Saved] public float Match { get; set; }

    [field: Saved] public float PixelsPerUnit { get; set; } = 1;

    internal float FactorFor(Vector2 pixels)
    {
        if (Mode == CanvasScaleMode.ConstantPixelSize)
        {
            return MathF.Max(PixelsPerUnit, 0.01f);
        }
        var ratio = pixels / Vector2.Max(ReferenceResolution, Vector2.One);
        return MatchMode switch
        {
            ScreenMatchMode.Expand => MathF.Min(ratio.X, ratio.Y),
            ScreenMatchMode.Shrink => MathF.Max(ratio.X, ratio.Y),
            _ => MathF.Pow(ratio.X, 1 - Match) * MathF.Pow(ratio.Y, Match),
        };
    }
}
