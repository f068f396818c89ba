namespace Engine;

/// <summary>Lets the pointer hit the elements of the canvas on the same object. Canvases without one take no input.</summary>
[Require(typeof(Canvas))]
public sealed class GraphicRaycaster : Behaviour
{
    [Saved] private bool ignoreReversed = true;

    /// <summary>Elements turned away from the viewer aren't hit.</summary>
    public bool IgnoreReversed
    {
        get => ignoreReversed;
        set => ignoreReversed = value;
    }
}
