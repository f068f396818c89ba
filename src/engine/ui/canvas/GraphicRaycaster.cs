namespace Engine;

/// <summary>Lets the pointer hit the elements of the canvas on the same object. Canvases without one take no input.</summary>
[Require(typeof(Canvas))]
public sealed class GraphicRaycaster : Behaviour
{

    /// <summary>Elements turned away from the viewer aren't hit.</summary>
    [field: Saved] public bool IgnoreReversed { get; set; } = true;
}
