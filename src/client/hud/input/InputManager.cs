namespace Game;

/// <summary>
/// Fingers and mouse as one kind of pointer, and the last tap on the scene. Positions are in pixels from the lower left
/// corner of the screen.
/// </summary>
public static class InputManager
{
    /// <summary>No finger; where a pointer is asked for, the mouse.</summary>
    public const int DEFAULT_FINGER_ID = -100;

    /// <summary>Treats the editor's input as a phone's.</summary>
    public static bool UseSimulationTouchScreen;

    private static Vector2 mSelectTouchPositionBaseBottomL;

    /// <summary>The last tap beside the views. The corner itself counts as none.</summary>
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

    /// <summary>Once a frame.</summary>
    public static void UpdateInputManager()
    {
        if (Input.AnyKey)
        {
            EventDispatcher.Broadcast(UIStateSystem.EventNames.ResetFPSSleep);
        }
        if (ControlStick.Instance is { } stick && ControlStickCamera.Instance is { } camera && stick && camera)
        {
            UpdateSelectTouchPosition(stick, camera);
            stick.UpdateSelf();
            camera.UpdateSelf();
        }
    }

    public static bool InputIsTouchScreen() =>
        Input.TouchCount > 0 || (Application.IsEditor && UseSimulationTouchScreen) || Application.Platform is Platform.IPhone or Platform.Android;

    /// <summary>The first finger on the screen; 0 without any.</summary>
    public static int GetCurrentFingerID() => Input.TouchCount > 0 ? Input.Touches[0].FingerId : 0;

    /// <summary>A finger or the left button is down.</summary>
    public static bool IsInputDownState() =>
        InputIsTouchScreen() ? HasTouch(static phase => phase <= TouchPhase.Stationary) : Input.GetMouseButtonDown(0) || Input.GetMouseButton(0);

    /// <summary>A finger or the left button went down in this frame. The player is there, which the frame rate wants to know.</summary>
    public static bool IsInputDownOn()
    {
        var isDown = InputIsTouchScreen() ? HasTouch(static phase => phase == TouchPhase.Began) : Input.GetMouseButtonDown(0);
        if (isDown)
        {
            EventDispatcher.Broadcast(UIStateSystem.EventNames.ResetFPSSleep);
        }
        return isDown;
    }

    public static Vector2 GetTouchPositionBaseBottomL(int fingerId) =>
        InputIsTouchScreen() ? FindTouch(fingerId)?.Position ?? Vector2.Zero : Input.MousePosition;

    public static bool IsFingerMove(int fingerId) => InputIsTouchScreen() && FindTouch(fingerId)?.Phase == TouchPhase.Moved;

    /// <summary>The finger was lifted, or the phone took it away; with the mouse, the left button was released.</summary>
    public static bool IsInputUp(int fingerId) => InputIsTouchScreen()
        ? FindTouch(fingerId) is null or { Phase: TouchPhase.Ended or TouchPhase.Cancelled }
        : Input.GetMouseButtonUp(0) || !Input.GetMouseButton(0);

    /// <summary>
    /// The pointer is on a view, or an element of one is chosen. What one thumb chooses is no matter of the other that came down beside the views.
    /// </summary>
    public static bool IsTriggerUI(int pointId) => EventSystem.Current is { } events
        && (events.IsPointerOver(pointId == DEFAULT_FINGER_ID ? PointerEvent.Mouse : pointId)
            || (events.Selected != null && !events.HasLandedBeside(pointId)));

    private static void UpdateSelectTouchPosition(ControlStick stick, ControlStickCamera camera)
    {
        if (!InputIsTouchScreen())
        {
            var position = Input.MousePosition;
            if (Input.GetMouseButtonUp(0) && !stick.TouchInValidRect(position) && !camera.IsCameraMoved && !IsTriggerUI(DEFAULT_FINGER_ID))
            {
                SelectTouchPositionBaseBottomL = position;
            }
            return;
        }
        for (var i = 0; i < Input.TouchCount; i++)
        {
            var touch = Input.Touches[i];
            var isTurning = touch.FingerId == camera.FingerId && camera.IsCameraMoved;
            if (touch.Phase == TouchPhase.Began && touch.FingerId != stick.FingerId && !isTurning && !IsTriggerUI(touch.FingerId))
            {
                SelectTouchPositionBaseBottomL = touch.Position;
            }
        }
    }

    private static bool HasTouch(Func<TouchPhase, bool> fits)
    {
        for (var i = 0; i < Input.TouchCount; i++)
        {
            if (fits(Input.Touches[i].Phase))
            {
                return true;
            }
        }
        return false;
    }

    private static Touch? FindTouch(int fingerId)
    {
        for (var i = 0; i < Input.TouchCount; i++)
        {
            if (Input.Touches[i].FingerId == fingerId)
            {
                return Input.Touches[i];
            }
        }
        return null;
    }

    public static class EventNames
    {
        public const string HardwareResolutionChange = "ControlStick.HardwareResolutionChange";
        public const string SelectModel = "InputManager.SelectModel";
    }
}
