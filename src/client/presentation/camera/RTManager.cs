using GameData;

namespace Game;

/// <summary>
/// Shows models inside views: one camera draws them into one texture, and the open view has an image of it. Views switch
/// it on and off by their events, and let the player turn the model by dragging over it.
/// </summary>
public partial class RTManager : Behaviour
{
    private const string TextureName = "Buffer2RTCommon";
    private const float ModelFarClip = 100000;

    /// <summary>What is switched on, the last one last.</summary>
    private readonly OrderedDictionary<RtType, int> CullingMasks = [];
    private RenderTexture? m_RTCommon;
    private RawImage shownIn;
    private Transform _AimTarget;
    private Quaternion AimTargetInitRotate;
    private Vector2 _CurrentOffsetAngle;
    private Vector3 playerTmpPosition;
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
            var texture = ShaderEffectUtils.SafeCreateScreenTexture(ref m_RTCommon, TextureName);
            if (CamerasMgr.Camera2RTCommon is { } camera)
            {
                camera.TargetTexture = texture;
            }
            return texture;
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

    public void TakePlaceFrom(AvatarModel row)
    {
        if (row.camProjRotRevise is [var height, var depth, ..])
        {
            CamProjRotateRevise = new Vector3(0, height, depth);
        }
        AimTargetOffsetY = row.camProjPosRevise;
    }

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
        EventDispatcher.AddListener(EquipCustomization.ACTSELF_CHANGE_WEAPON, ActSelfChangeWeapon);
    }

    /// <summary>The window may get another shape while a view shows the picture, and the role walks.</summary>
    protected override void Update()
    {
        if (CurrentRtType == RtType.Player && _AimTarget && _AimTarget.Position != playerTmpPosition)
        {
            SetCameraPosition(RtType.Player);
        }
        if (shownIn && !ShaderEffectUtils.HasShapeOfScreen(m_RTCommon))
        {
            SetModelRawImage1(shownIn, false);
        }
    }

    protected override void OnDestroy()
    {
        EventDispatcher.RemoveListener<bool, RtType>(EventNames.ENABLE_PROJECTION_TYPE, EnableProjectionType);
        EventDispatcher.RemoveListener(EquipCustomization.ACTSELF_CHANGE_WEAPON, ActSelfChangeWeapon);
    }

    /// <summary>Heat shimmers only while no view needs the camera.</summary>
    private void EnableProjectionType(bool bOn, RtType type)
    {
        if (bOn && type == RtType.LocalHeatDistortion && RTIsUI)
        {
            return;
        }
        ResetRotation();
        CullingMasks.Remove(type);
        if (bOn)
        {
            CullingMasks.Add(type, MaskOf(type));
        }
        else if (type > RtType.Player)
        {
            HideModel();
        }
        if (type == RtType.Player)
        {
            TakePlayer(bOn);
        }
        CurrentRtType = CullingMasks.Keys.LastOrDefault();
        SetCamera();
    }

    private void SetCamera()
    {
        var isOn = CurrentRtType != RtType.None;
        CamerasMgr.EnableRTC(isOn);
        CamerasMgr.SetRTCCullingMask(isOn ? CullingMasks[CurrentRtType] : 0);
        CamerasMgr.SetRTCClippingPlanes(CurrentRtType == RtType.ActorModel1 ? ModelFarClip : 0);
        if (!isOn)
        {
            m_RTCommon?.FreeMemory();
            return;
        }
        if (CamerasMgr.Camera2RTCommon is { } camera)
        {
            camera.BringsLight = CurrentRtType is RtType.Player or RtType.ActorModel1;
        }
        if (CurrentRtType == RtType.LocalHeatDistortion)
        {
            BindCamera();
        }
        else
        {
            FreeCamera();
        }
        SetCameraPosition(CurrentRtType);
    }

    private static void HideModel()
    {
        ModelDisplayManager.Instance.DeleteModel();
        ModelDisplayManager.Instance.ShowTerrestrialGlobe(false);
        ModelDisplayManager.Instance.ShowElementBall(false);
    }

    /// <summary>The role where it stands; its shadow would lie across the picture.</summary>
    private void TakePlayer(bool isOn)
    {
        HideShadow(isOn);
        if (isOn && ModelDisplayManager.Instance.GetPlayerAM() is { } row)
        {
            TakePlaceFrom(row);
        }
    }

    private void ActSelfChangeWeapon()
    {
        if (CullingMasks.ContainsKey(RtType.Player))
        {
            HideShadow(true);
        }
    }

    private static void HideShadow(bool isHidden)
    {
        if (EntityWorld.Instance.EntSelf is { Actor: { } actor } self)
        {
            ShadowController.ShowShadow(self.ID, actor, isHidden, self.FixModelID);
        }
    }

    /// <summary>It sees what the main camera sees.</summary>
    private static void BindCamera()
    {
        if (CamerasMgr.Camera2RTCommon is { } camera)
        {
            camera.Transform.SetParent(CamerasMgr.MainCameraRoot, false);
            ViewTools.ResetTransform(camera.Transform);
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
        if (!_AimTarget || CamerasMgr.Camera2RTCommon is not { } camera)
        {
            return;
        }
        switch (type)
        {
            case RtType.ActorModel1:
                ModelDisplayManager.CameraSettingOfActorModel(camera, CamProjRotateRevise, AimTargetOffsetY, 0);
                break;
            case RtType.Player:
                playerTmpPosition = _AimTarget.Position;
                LookAtPlayer(camera, _AimTarget.Rotation);
                break;
            case RtType.InstanceBall:
                LookAtBall(camera, ModelDisplayManager.Instance.goTerrestrialGlobe);
                break;
            case RtType.ElementBall:
                LookAtBall(camera, ModelDisplayManager.Instance.elementBall);
                break;
        }
    }

    private void LookAtPlayer(Camera camera, Quaternion rotation)
    {
        camera.Transform.Position = _AimTarget.Position + Vector3.Transform(CamProjRotateRevise, rotation);
        camera.Transform.LookAt(_AimTarget.Position + Vector3.UnitY * AimTargetOffsetY);
    }

    private static void LookAtBall(Camera camera, SceneObject? ball)
    {
        if (ball?.Transform is { } node && node.Find("CameraPlace") is { } place && node.Find("CameraLookAtPlace") is { } aim)
        {
            camera.Transform.Position = place.Position;
            camera.Transform.LookAt(aim.Position);
        }
    }

    /// <summary>A pixel is a degree. Models turn; around the role in the world the camera goes.</summary>
    private void RefreshRotation(RtType type)
    {
        var (yaw, pitch) = (_CurrentOffsetAngle.X, _CurrentOffsetAngle.Y);
        if (!_AimTarget)
        {
            return;
        }
        if (type == RtType.ActorModel1)
        {
            _AimTarget.Rotation = AimTargetInitRotate * Rotations.FromEuler(-pitch, -yaw, 0);
        }
        else if (type == RtType.Player && CamerasMgr.Camera2RTCommon is { } camera)
        {
            LookAtPlayer(camera, AimTargetInitRotate * Rotations.FromEuler(pitch, yaw, 0));
        }
    }

    public static class EventNames
    {
        public const string ENABLE_PROJECTION_TYPE = "RTManager.ENABLE_PROJECTION_TYPE";
    }
}
