namespace Game;

/// <summary>The rest of the screen: a finger that lands on the scene beside the stick turns the camera.</summary>
public class ControlStickCamera : BaseUIBehaviour
{
    /// <summary>Pixels since the last frame.</summary>
    public static Vector2 Direction2Camera;

    private static ControlStickCamera? m_instance;

    /// <summary>Where the finger was in the last frame.</summary>
    private static Vector2 m_beginTouchBaseBottomL;

    private int _FingerId = InputManager.DEFAULT_FINGER_ID;

    public static ControlStickCamera? Instance => m_instance;

    public static bool IsDraging { get; private set; }

    public int FingerId
    {
        get => _FingerId;
        private set => _FingerId = value;
    }

    /// <summary>The finger has moved since it landed, so it turns the camera and taps nothing.</summary>
    public bool IsCameraMoved { get; private set; }

    /// <summary>Once a frame, after the stick: what forbids the one forbids both.</summary>
    public void UpdateSelf()
    {
        if (!CamerasMgr.CameraUI.Enabled || ControlStick.Instance is not { Enabled: true })
        {
            TouchEndReset();
            return;
        }
        if (!IsDraging)
        {
            CheckTouchBegin();
            Direction2Camera = Vector2.Zero;
            return;
        }
        IsCameraMoved |= InputManager.IsFingerMove(FingerId) || Direction2Camera != Vector2.Zero;
        if (InputManager.IsInputUp(FingerId))
        {
            TouchEndReset();
            return;
        }
        var position = InputManager.GetTouchPositionBaseBottomL(FingerId);
        (Direction2Camera, m_beginTouchBaseBottomL) = (position - m_beginTouchBaseBottomL, position);
    }

    protected override void Awake()
    {
        m_instance = this;
        base.Awake();
        IsDraging = false;
    }

    protected override void AddListeners() => Listen(UIManagerControl.EventNames.InterruptStick, TouchEndReset);

    private void CheckTouchBegin()
    {
        if (ControlStick.Instance is not { } stick || !stick)
        {
            return;
        }
        if (!InputManager.InputIsTouchScreen())
        {
            if (InputManager.IsInputDownState() && !stick.IsDraging)
            {
                TryBegin(stick, Input.MousePosition, InputManager.DEFAULT_FINGER_ID);
            }
            return;
        }
        for (var i = 0; i < Input.TouchCount && !IsDraging; i++)
        {
            var touch = Input.Touches[i];
            if (touch.FingerId != stick.FingerId && touch.Phase == TouchPhase.Began)
            {
                TryBegin(stick, touch.Position, touch.FingerId);
            }
        }
    }

    private void TryBegin(ControlStick stick, Vector2 position, int pointId)
    {
        if (stick.TouchInValidRect(position) || InputManager.IsTriggerUI(pointId))
        {
            return;
        }
        (FingerId, IsCameraMoved, IsDraging, m_beginTouchBaseBottomL) = (pointId, false, true, position);
        EventDispatcher.Broadcast(UIStateSystem.EventNames.ResetFPSSleep);
    }

    private void TouchEndReset()
    {
        FingerId = InputManager.DEFAULT_FINGER_ID;
        IsDraging = false;
        Direction2Camera = Vector2.Zero;
    }
}
