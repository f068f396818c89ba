namespace Engine;

public enum PointerButton
{
    Left = 0,
    Right = 1,
    Middle = 2,
}

/// <summary>One pointer, the mouse or a finger, and what it is doing. The same object serves the pointer for its whole life.</summary>
public sealed class PointerEvent
{
    /// <summary>The mouse; fingers count from 0.</summary>
    public const int Mouse = -1;

    internal readonly List<SceneObject> Hovered = [];

    public PointerEvent(int pointerId = Mouse) => PointerId = pointerId;

    public int PointerId { get; }

    /// <summary>The button that this press, release, click or drag is about.</summary>
    public PointerButton Button { get; internal set; }

    /// <summary>Pixels from the lower left corner.</summary>
    public Vector2 Position { get; set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Pixels since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Notches of the wheel; up and right are positive.</summary>
    public Vector2 ScrollDelta { get; set; }

    /// <summary>How many clicks followed each other quickly on the same object.</summary>
    public int ClickCount { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>To be set when a drag is prepared, by what follows the pointer from its first pixel on.</summary>
    public bool DragsAtOnce { get; set; }

    /// <summary>The interface element under the pointer.</summary>
    public SceneObject? Hit { get; internal set; }

    /// <summary>The element that was hit by the press.</summary>
    public SceneObject? PressHit { get; internal set; }

    /// <summary>The object that took the press.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>The object that takes the drag.</summary>
    public SceneObject? Dragged { get; internal set; }

    /// <summary>The camera that shows the element under the pointer; none for overlay canvases.</summary>
    public Camera? Camera { get; internal set; }

    /// <summary>The camera through which the press hit.</summary>
    public Camera? PressCamera { get; internal set; }

    internal bool MayClick { get; set; }

    internal SceneObject? ClickTarget { get; set; }

    internal SceneObject? LastClicked { get; set; }

    internal float LastClickTime { get; set; }
}
