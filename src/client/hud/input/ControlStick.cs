namespace Game;

/// <summary>
/// The stick in the lower left of the screen that moves the role. It jumps under the finger that lands there and is
/// drawn along by one that goes too far. A tap on its resting place mounts and dismounts.
/// </summary>
public class ControlStick : UIBase
{
    /// <summary>Shares of the screen, from the lower left corner, in which a finger takes the stick.</summary>
    private const float TouchWidth = 0.35f;
    private const float TouchHeight = 0.58f;

    /// <summary>In units of the interface: how near a tap counts as one on the resting place.</summary>
    private const float RideTapRange = 30;

    private const float RestingAlpha = 0.5f;

    /// <summary>In units of the interface, from the lower left corner.</summary>
    private static readonly Vector2 RestingPlace = new(140, 130);

    /// <summary>The stick follows a finger that leaves its rim.</summary>
    public static bool IsControlStickCanMove = true;

    /// <summary>Of length 1 while the finger pushes, else zero. Up is away from the camera.</summary>
    public static Vector2 Direction2ControlStick;

    private static ControlStick? m_instance;

    /// <summary>The point of the screen under the middle of the stick.</summary>
    private static Vector2 m_beginTouchBaseBottomL;

    private Image? m_spBg;
    private Image? m_spStick;
    private Text keys;

    /// <summary>How far the knob goes, in pixels and in units of the interface.</summary>
    private float m_fSceenRangeStick;
    private float m_fRangeStick = 100;

    private int _FingerId = InputManager.DEFAULT_FINGER_ID;
    private Rect cs_RectBaseBottomL1;
    private bool m_IsDraging;
    private Vector3 default_worldpos;
    private Vector3 default_localpos;
    private bool IsButtonRideOn;

    private bool isForbidden = true;

    /// <summary>The screen that places and ranges were measured for.</summary>
    private (int, int) measuredScreen;

    public static ControlStick? Instance => m_instance;

    public int FingerId
    {
        get => _FingerId;
        private set => _FingerId = value;
    }

    public bool IsDraging
    {
        get => m_IsDraging;
        private set
        {
            m_IsDraging = value;
            SetBackgroundOfA(value);
        }
    }

    public bool TouchInValidRect(Vector2 position) => cs_RectBaseBottomL1.Contains(position);

    /// <summary>Once a frame.</summary>
    public void UpdateSelf()
    {
        // Only the town and the fights have something to move. Views that open behind a hidden interface don't bring the stick back.
        var views = UIManagerControl.Instance;
        Enabled = !isForbidden && !views.IsFakeHideAllUI && (views.IsOpen("TownUI") || views.IsOpen("BattleUI"));
        if (!CamerasMgr.CameraUI.Enabled || !Enabled)
        {
            Direction2ControlStick = Vector2.Zero;
            return;
        }
        Measure();
        if (!IsDraging)
        {
            CheckTouchBegin();
            Direction2ControlStick = Vector2.Zero;
            return;
        }
        if (InputManager.IsInputUp(FingerId))
        {
            TryOnButtonRideClick();
            TouchEndReset();
            return;
        }
        OffsetControlStickPos(ChangeStickPositon());
        Direction2ControlStick = GetDirection();
    }

    protected override void Preprocessing()
    {
        isEndNav = false;
        isIgnoreToSpine = true;
    }

    protected override void Awake()
    {
        m_instance = this;
        base.Awake();
        Enabled = false;
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_spBg = FindComponent<Image>("ControlStickBg");
        m_spStick = FindComponent<Image>("ControlStickDot");
        keys = FindComponent<Text>("Keys");
        ShowBackground(false);
    }

    protected override void AddListeners()
    {
        Listen<bool>(UIManagerControl.EventNames.ForbiddenStick, OnForbiddenStick);
        Listen(UIManagerControl.EventNames.InterruptStick, OnInterruptStick);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowBackground(true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ShowBackground(false);
        TouchEndReset();
    }

    protected override void ReleaseSelf(bool destroy)
    {
        if (destroy && SystemConfig.IsReleaseResourceOn)
        {
            m_instance = null;
            base.ReleaseSelf(true);
        }
    }

    private void OnForbiddenStick(bool forbidden) => isForbidden = forbidden;

    private void OnInterruptStick()
    {
        if (IsActiveAndEnabled)
        {
            TouchEndReset();
        }
    }

    /// <summary>Any finger may slide into the stick's corner, but not the one that turns the camera.</summary>
    private void CheckTouchBegin()
    {
        if (ControlStickCamera.Instance is not { } camera || !camera)
        {
            return;
        }
        if (!InputManager.InputIsTouchScreen())
        {
            if (InputManager.IsInputDownState() && !ControlStickCamera.IsDraging)
            {
                TryBegin(Input.MousePosition, InputManager.DEFAULT_FINGER_ID);
            }
            return;
        }
        for (var i = 0; i < Input.TouchCount && !IsDraging; i++)
        {
            var touch = Input.Touches[i];
            if (touch.FingerId != camera.FingerId && touch.Phase <= TouchPhase.Stationary)
            {
                TryBegin(touch.Position, touch.FingerId);
            }
        }
    }

    private void TryBegin(Vector2 position, int pointId)
    {
        if (!TouchInValidRect(position) || InputManager.IsTriggerUI(pointId))
        {
            return;
        }
        FingerId = pointId;
        m_beginTouchBaseBottomL = position;
        IsDraging = true;
        ChangeControlStickPos(position);
        IsButtonRideOn = Vector3.Distance(m_myTransform.LocalPosition, default_localpos) < RideTapRange;
        EventDispatcher.Broadcast(UIStateSystem.EventNames.ResetFPSSleep);
    }

    private void TouchEndReset()
    {
        FingerId = InputManager.DEFAULT_FINGER_ID;
        IsDraging = false;
        Direction2ControlStick = Vector2.Zero;
    }

    /// <summary>Puts the knob under the finger or onto the rim; answers how many pixels the finger is beyond it.</summary>
    private Vector2 ChangeStickPositon()
    {
        var position = InputManager.GetTouchPositionBaseBottomL(FingerId);
        var way = position - m_beginTouchBaseBottomL;
        var excess = way.Length() - m_fSceenRangeStick;
        if (m_spStick is not { } knob)
        {
            return Vector2.Zero;
        }
        if (excess > 0)
        {
            way = Vector2.Normalize(way);
            knob.Transform.LocalPosition = new Vector3(way * m_fRangeStick, 0);
            return way * excess;
        }
        PutOnScreen(knob.Transform, position);
        return Vector2.Zero;
    }

    private void OffsetControlStickPos(Vector2 offset)
    {
        if (IsControlStickCanMove && offset != Vector2.Zero)
        {
            m_beginTouchBaseBottomL += offset;
            ChangeControlStickPos(m_beginTouchBaseBottomL);
        }
    }

    private void ChangeControlStickPos(Vector2 screenPos) => PutOnScreen(m_myTransform, screenPos);

    private Vector2 GetDirection()
    {
        var way = InputManager.GetTouchPositionBaseBottomL(FingerId) - m_beginTouchBaseBottomL;
        return way == Vector2.Zero ? way : Vector2.Normalize(way);
    }

    /// <summary>In a fight a thumb that comes and goes asks for no mount.</summary>
    private void TryOnButtonRideClick()
    {
        if (IsButtonRideOn && Direction2ControlStick == Vector2.Zero && !EntityWorld.Instance.IsEntitySelfInBattle)
        {
            RideManager.Instance.OnButtonRideClick();
        }
    }

    /// <summary>After the window or the resolution changed.</summary>
    private void Measure()
    {
        if (measuredScreen == (Screen.Width, Screen.Height))
        {
            return;
        }
        measuredScreen = (Screen.Width, Screen.Height);
        m_fSceenRangeStick = m_fRangeStick * CalculateRate();
        cs_RectBaseBottomL1 = new Rect(0, 0, Screen.Width * TouchWidth, Screen.Height * TouchHeight);
        default_worldpos = CamerasMgr.CameraUI.ScreenToWorldPoint(new Vector3(RestingPlace * CalculateRate(), 0));
        SetToDefaultPos();
        default_localpos = m_myTransform.LocalPosition;
        TouchEndReset();
    }

    /// <summary>Pixels for a unit of the interface.</summary>
    private static float CalculateRate() => (float)UIConst.UI_SIZE_WIDTH / UIConst.UI_SIZE_HEIGHT < CamerasMgr.CameraUI.Aspect
        ? (float)Screen.Height / UIConst.UI_SIZE_HEIGHT
        : (float)Screen.Width / UIConst.UI_SIZE_WIDTH;

    private void SetToDefaultPos()
    {
        m_myTransform.Position = default_worldpos;
        m_myTransform.LocalPosition = m_myTransform.LocalPosition with { Z = 0 };
    }

    private static void PutOnScreen(Transform transform, Vector2 position)
    {
        transform.Position = CamerasMgr.CameraUI.ScreenToWorldPoint(new Vector3(position, 0));
        transform.LocalPosition = transform.LocalPosition with { Z = 0 };
    }

    /// <summary>Clear while it is held; at rest it is half there, with the knob in its middle.</summary>
    private void SetBackgroundOfA(bool isShow)
    {
        if (m_spBg is null || m_spStick is null)
        {
            return;
        }
        if (!isShow)
        {
            SetToDefaultPos();
            m_spBg.Transform.LocalPosition = m_spStick.Transform.LocalPosition = Vector3.Zero;
        }
        m_spBg.Color = m_spStick.Color = Color.White with { A = isShow ? 1 : RestingAlpha };
    }

    private void ShowBackground(bool isShow)
    {
        if (m_spBg is not null && m_spStick is not null)
        {
            SetToDefaultPos();
            m_spBg.Enabled = m_spStick.Enabled = isShow;
            keys.Enabled = isShow && Application.Platform == Platform.Desktop;
        }
    }
}
