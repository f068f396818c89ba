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
}
