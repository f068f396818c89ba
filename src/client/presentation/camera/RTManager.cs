namespace Game;

/// <summary>
/// Shows models inside views: one camera draws them into one texture, and the open view has an image of it. Views switch
/// it on and off by their events, and let the player turn the model by dragging over it.
/// </summary>
public partial class RTManager : Behaviour
{
    private const string TextureName = "Buffer2RTCommon";
    private const float ModelFarClip = 100000;

    private readonly Dictionary<RtType, int> CullingMasks = new();
    private RenderTexture m_RTCommon;
    private RawImage shownIn;
    private Transform _AimTarget;
    private Quaternion AimTargetInitRotate;
    private Vector2 _CurrentOffsetAngle;
    private bool EnableRotateX;
    private bool EnableRotateY;

    /// <summary>What the camera looks at.</summary>
    public enum RtType
    {
        None = 0,
        LocalHeatDistortion = 1,

        /// <summary>The player's role where it stands in the world.</summary>
        Player = 2,

        /// <summary>A model that stands for the view alone.</summary>
        ActorModel1 = 3,
        InstanceBall = 4,
        ElementBall = 5,
    }

    public static RTManager Instance { get; private set; }

    public static RtType CurrentRtType { get; private set; } = RtType.LocalHeatDistortion;

    /// <summary>A view shows a model; the world doesn't listen to the player meanwhile.</summary>
    public static bool RTIsUI => CurrentRtType > RtType.LocalHeatDistortion;

    /// <summary>From the model to the camera.</summary>
    public Vector3 CamProjRotateRevise { get; set; }

    /// <summary>How high above the model's place the camera looks.</summary>
    public float AimTargetOffsetY { get; set; }

    /// <summary>The texture has the shape of the screen.</summary>
    public RenderTexture RTCommon
    {
        get
        {
            if (!HasShapeOfScreen)
            {
                Destroy(m_RTCommon);
                UIConst.GetRealScreenSize(out var width, out var height);
                m_RTCommon = new RenderTexture((int)width, (int)height) { Name = TextureName };
            }
            if (CamerasMgr.Camera2RTCommon is { } camera)
            {
                camera.TargetTexture = m_RTCommon;
            }
            return m_RTCommon;
        }
    }

    private bool HasShapeOfScreen
    {
        get
        {
            UIConst.GetRealScreenSize(out var width, out var height);
            return m_RTCommon && (m_RTCommon.Width, m_RTCommon.Height) == ((int)width, (int)height);
        }
    }

    public Transform AimTarget
    {
        get => _AimTarget;
        set
        {
            _AimTarget = value;
            if (value)
            {
                AimTargetInitRotate = value.Rotation;
                SetCameraPosition(CurrentRtType);
                RefreshRotation(CurrentRtType);
            }
        }
    }

    /// <summary>Degrees that the player has turned the model by.</summary>
    public Vector2 CurrentOffsetAngle => _CurrentOffsetAngle;

    /// <summary>Shows the models' picture, stretched to the shape of the screen.</summary>
    public void SetModelRawImage1(RawImage actorRawImage, bool Is3DScene2Bg)
    {
        if (actorRawImage == null)
        {
            return;
        }
        shownIn = actorRawImage;
        var rect = actorRawImage.RectTransform;
        var height = rect.Rect.Height;
        rect.SetSize(0, height * Screen.Width / Screen.Height);
        actorRawImage.Texture = RTCommon;
    }

    /// <summary>Gives the camera its texture back when the system took it.</summary>
    public void FixedCamera2RTCommon()
    {
        if (CamerasMgr.IsCamera2RTCommonTargetNull && m_RTCommon)
        {
            Log.Error("CamerasMgr.Camera2RTCommon.targetTexture == null");
            CamerasMgr.Camera2RTCommon.TargetTexture = m_RTCommon;
        }
    }

    /// <summary>Which ways a drag turns the model.</summary>
    public void SetRotate(bool enableRotateX, bool enableRotateY) => (EnableRotateX, EnableRotateY) = (enableRotateX, enableRotateY);

    public void OnDragImageTouchPlace1(PointerEvent eventData)
    {
        _CurrentOffsetAngle += new Vector2(EnableRotateX ? eventData.Delta.X : 0, EnableRotateY ? eventData.Delta.Y : 0);
        RefreshRotation(CurrentRtType);
    }

    public void ResetRotation() => _CurrentOffsetAngle = Vector2.Zero;

    protected override void Awake()
    {
        Instance = this;
        EventDispatcher.AddListener<bool, RtType>(EventNames.ENABLE_PROJECTION_TYPE, EnableProjectionType);
    }

    /// <summary>The window may get another shape while a view shows the picture.</summary>
    protected override void Update()
    {
        if (shownIn && !HasShapeOfScreen)
        {
            SetModelRawImage1(shownIn, false);
        }
    }

    protected override void OnDestroy() =>
        EventDispatcher.RemoveListener<bool, RtType>(EventNames.ENABLE_PROJECTION_TYPE, EnableProjectionType);

    private void EnableProjectionType(bool bOn, RtType type)
    {
        ResetRotation();
        if (bOn)
        {
            CullingMasks[type] = MaskOf(type);
            CurrentRtType = type;
        }
        else
        {
            CullingMasks.Remove(type);
            CurrentRtType = CullingMasks.Keys.LastOrDefault();
            ModelDisplayManager.Instance.DeleteModel();
        }
        var isOn = CurrentRtType != RtType.None;
        CamerasMgr.EnableRTC(isOn);
        CamerasMgr.SetRTCCullingMask(isOn ? CullingMasks[CurrentRtType] : 0);
        CamerasMgr.SetRTCClippingPlanes(CurrentRtType == RtType.ActorModel1 ? ModelFarClip : 0);
        if (isOn)
        {
            FreeCamera();
            SetCameraPosition(CurrentRtType);
        }
        else
        {
            m_RTCommon?.FreeMemory();
        }
    }

    /// <summary>It stands still while the main camera moves, and outlasts the scenes as that does.</summary>
    private static void FreeCamera()
    {
        if (CamerasMgr.Camera2RTCommon is { Transform.Parent: not null } camera)
        {
            camera.Transform.SetParent(null);
            KeepOnLoad(camera);
        }
    }

    private static int MaskOf(RtType type) => type switch
    {
        RtType.ActorModel1 => ModelDisplayManager.ModelFXMask,
        RtType.Player => LayerSystem.GetMask(LayerSystem.Layers.CameraRange),
        RtType.InstanceBall or RtType.ElementBall => LayerSystem.GetMask(LayerSystem.Layers.BallItem, LayerSystem.Layers.BallObject),
        _ => LayerSystem.GetMask(LayerSystem.Layers.FX_Distortion),
    };

    private void SetCameraPosition(RtType type)
    {
        if (type == RtType.ActorModel1 && _AimTarget && CamerasMgr.Camera2RTCommon is { } camera)
        {
            ModelDisplayManager.CameraSettingOfActorModel(camera, CamProjRotateRevise, AimTargetOffsetY, 0);
        }
    }

    /// <summary>A pixel is a degree.</summary>
    private void RefreshRotation(RtType type)
    {
        if (type == RtType.ActorModel1 && _AimTarget)
        {
            _AimTarget.Rotation = AimTargetInitRotate * Rotations.FromEuler(-_CurrentOffsetAngle.Y, -_CurrentOffsetAngle.X, 0);
        }
    }

    public static class EventNames
    {
        public const string ENABLE_PROJECTION_TYPE = "RTManager.ENABLE_PROJECTION_TYPE";
    }
}
