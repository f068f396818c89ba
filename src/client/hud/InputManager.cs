namespace Game;

/// <summary>Where the player taps or clicks on the scene, beside the views.</summary>
public static partial class InputManager
{
    private static Vector2 mSelectTouchPositionBaseBottomL;

    /// <summary>Pixels from the lower left corner of the screen.</summary>
    public static Vector2 SelectTouchPositionBaseBottomL
    {
        get => mSelectTouchPositionBaseBottomL;
        set
        {
            if (value != Vector2.Zero)
            {
                mSelectTouchPositionBaseBottomL = value;
                EventDispatcher.Broadcast(EventNames.SelectModel);
            }
        }
    }

    public static void UpdateInputManager()
    {
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && !IsTriggerUI(touch.FingerId))
            {
                SelectTouchPositionBaseBottomL = touch.Position;
            }
        }
        if (Input.TouchCount == 0 && Input.GetMouseButtonUp(0) && !IsTriggerUI(PointerEvent.Mouse))
        {
            SelectTouchPositionBaseBottomL = Input.MousePosition;
        }
    }

    /// <summary>The pointer is on a view, or the player writes in one.</summary>
    public static bool IsTriggerUI(int pointId) =>
        EventSystem.Current is { } events && (events.Selected != null || events.IsPointerOver(pointId));

    public static class EventNames
    {
        public const string SelectModel = "InputManager.SelectModel";
    }
}
