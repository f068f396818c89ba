using System.Globalization;
using GameData;

namespace Game;

/// <summary>
/// Keeps the main camera behind and above the player's role, turned towards a point ahead of it. The row of cameras for
/// what it looks at says how fast it corrects itself.
/// </summary>
public partial class FollowCamera : BaseEventListener
{
    private const string RoleCamera = "1_0";
    private const string AreaCamera = "4_0";

    public static FollowCamera instance;

    private Transform role;
    private camera cameraInfo = new();

    /// <summary>Metres above the role's feet: what it looks at, and where it is; then how far behind.</summary>
    private float defaultRoleHeight;
    private float defaultCameraHeight;
    private float defaultRoleCameraDistance;

    /// <summary>Degrees from straight down.</summary>
    private float cameraAngleMin;
    private float cameraAngleMax;
    private Vector3 defaultPointB;
    private Vector3 pointB;

    /// <summary>Starts over with the values of the scene.</summary>
    public void OnResetCamera()
    {
        CameraGlobal.cameraType = CameraType.Follow;
        if (DataReader<Scene>.Get(MySceneManager.Instance.CurSceneID) is { } row)
        {
            defaultRoleCameraDistance = row.CameraDistance;
            defaultCameraHeight = row.CameraHeight;
            cameraAngleMin = cameraAngleMax = row.cameraDefaultAngle;
        }
    }

    protected override void Awake()
    {
        instance = this;
        role = EntityWorld.Instance.TraSelf;
        base.Awake();
        InitCameraArgs();
        InitCamera();
    }

    protected override void AddListeners()
    {
        Listen(CameraEvent.SelfRebuild, OnSelfRebuild);
        Listen<bool>(CameraEvent.Pathfinding, OnPathfinding);
    }

    private void InitCameraArgs()
    {
        var scene = MySceneManager.Instance.CurSceneID;
        var row = DataReader<Scene>.Get(scene);
        if (row?.CameraPreset.Count != 4)
        {
            Log.Error($"相机参数CameraPreset设置错误[sceneID : {scene}]");
            return;
        }
        defaultRoleHeight = row.cameraAngle;
        OnResetCamera();
        if (row.LockLookPoint.Split(';') is [var x, var y, var z])
        {
            defaultPointB = new Vector3(Number(x), Number(y), Number(z));
        }

        static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    }

    /// <summary>The scene's point lies ahead of the role, so the camera begins on the far side.</summary>
    private void InitCamera()
    {
        if (!role)
        {
            return;
        }
        var away = Flat(role.Position - defaultPointB);
        away = away.LengthSquared() > 0.01f ? Vector3.Normalize(away) : -role.Forward;
        Transform.Position = role.Position + away * defaultRoleCameraDistance + Vector3.UnitY * defaultCameraHeight;
        Transform.LookAt(role.Position + Vector3.UnitY * defaultRoleHeight);
        rolePositionLast = role.Position;
        SoundManager.Instance?.SetAddListenerPos(role.Position);
    }

    /// <summary>An area's point goes before the one ahead of the role.</summary>
    private void SetPointB()
    {
        if (CameraGlobal.isAreaPointBActive)
        {
            TakeRow(AreaCamera);
            (pointB, cameraAngleMin, cameraAngleMax) = (CameraGlobal.areaPointB, cameraInfo.cameraAngleMin, cameraInfo.cameraAngleMax);
            return;
        }
        TakeRow(RoleCamera);
        pointB = role.Position + role.Forward * cameraInfo.pointApointBDistance + Vector3.UnitY * cameraInfo.pointBPosY;
    }

    private void TakeRow(string type)
    {
        if (cameraInfo.type != type)
        {
            cameraInfo = DataReader<camera>.Get(type) ?? new camera { type = type };
        }
    }

    private void OnSelfRebuild()
    {
        role = EntityWorld.Instance.TraSelf;
        CameraGlobal.cameraType = CameraType.Follow;
    }
}
