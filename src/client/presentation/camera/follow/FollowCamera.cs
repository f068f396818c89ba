using System.Globalization;

namespace Game;

/// <summary>
/// Keeps the main camera behind and above the player's role, turned towards point B: a boss, a point of the wave or of an
/// area, or a point ahead of the role. The row of cameras for that kind says how fast it corrects itself.
/// </summary>
public partial class FollowCamera : CameraBase
{
    /// <summary>Null where nobody plays.</summary>
    public static FollowCamera? instance;

    /// <summary>What the role's body hangs on; jumps lift it above the role's feet.</summary>
    private Transform? roleBodyNode;
    private float roleBodyNodeHeightLast;

    /// <summary>Degrees from straight down.</summary>
    private float cameraAngleMin;
    private float cameraAngleMax;

    /// <summary>Ahead of whoever arrives in the scene.</summary>
    private Vector3 defaultPointB;

    private bool isTeleporting;
    private Action? SetCameraPositionCallback;

    /// <summary>Milliseconds until the callback doesn't wait any longer.</summary>
    private float timeReverseCounter;

    /// <summary>Starts over with the values of the scene. Those whom it could look at stay known.</summary>
    public void OnResetCamera()
    {
        boss = null;
        CameraGlobal.cameraType = CameraType.Follow;
        if (DataReader<Scene>.Get(MySceneManager.Instance.CurSceneID) is { } row)
        {
            SetCameraPosition(row.CameraDistance, row.CameraHeight);
            cameraAngleMin = cameraAngleMax = row.cameraDefaultAngle;
        }
    }

    /// <param name="callback">once the camera stands still, or after this many milliseconds</param>
    public void ResetCameraAsync(uint timeMS, Action callback)
    {
        OnResetCamera();
        (SetCameraPositionCallback, timeReverseCounter) = (callback, timeMS);
    }

    /// <summary>Metres from the role and above it.</summary>
    public void SetCameraPosition(float distance, float height) => (defaultRoleCameraDistance, defaultCameraHeight) = (distance, height);

    /// <summary>Holds the camera while the role jumps to another place; answers its place to the role.</summary>
    public Vector3 TeleportingStart()
    {
        isTeleporting = true;
        return role ? Transform.Position - role.Position : Vector3.Zero;
    }

    public void TeleportingEnd(Vector3 relativeDisplacement)
    {
        isTeleporting = false;
        if (role)
        {
            Transform.Position = role.Position + relativeDisplacement;
            SetRolePositionLast();
        }
    }

    protected override void Awake()
    {
        instance = this;
        SetPointBPriority(0);
        base.Awake();
        OnTraSelfChanged();
        InitCameraArgs();
        InitCamera();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        FinishPetEntrance();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen<int, Transform>(CameraEvent.MonsterBorn, OnActorBorn);
        Listen<int, Transform>(CameraEvent.PlayerBorn, OnActorBorn);
        Listen<Transform>(CameraEvent.MonsterDie, OnActorDie);
        Listen<Transform>(CameraEvent.PlayerDie, OnActorDie);
        Listen(CameraEvent.ClearWorld, OnClearWorld);
        Listen(CameraEvent.SelfRebuild, OnSelfRebuild);
        Listen<bool>(CameraEvent.Pathfinding, OnPathfinding);
        Listen<int, Transform>(CameraEvent.LookAtNpc, OnLookAtNpc);
        Listen(InputManager.EventNames.SelectModel, SelectModel);
    }

    protected override void OnTraSelfChanged()
    {
        base.OnTraSelfChanged();
        CameraGlobal.cameraType = CameraType.Follow;
    }

    /// <summary>Stands behind the role and looks at the boss beyond it.</summary>
    protected override void OnBossBornEnd(Transform newBoss)
    {
        base.OnBossBornEnd(newBoss);
        if (role)
        {
            PlaceBehind(role, newBoss.Position);
            Transform.LookAt(GetBossPositionWithHeight(newBoss));
        }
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
        SetCameraPosition(row.CameraDistance, row.CameraHeight);
        defaultRoleHeight = row.cameraAngle;
        if (row.LockLookPoint?.Split(';') is [var x, var y, var z])
        {
            defaultPointB = new Vector3(Number(x), Number(y), Number(z));
        }

        static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    }

    private void InitCamera()
    {
        if (!role)
        {
            return;
        }
        FindNodeOfBody();
        PlaceBehind(role, BeginsAtOtherEnd(role) ? role.Position + role.Forward : defaultPointB);
        Transform.LookAt(GetRolePositionWithHeight());
        SoundManager.Instance?.SetAddListenerPos(role.Position);
    }

    /// <summary>Two camps face each other, and the scene's point lies ahead of one: the other would begin with its opponents behind the camera.</summary>
    private bool BeginsAtOtherEnd(Transform role) =>
        EntityWorld.Instance.EntSelf is { IsInBattle: true } && Vector3.Dot(Flat(role.Forward), Flat(defaultPointB - role.Position)) < 0;

    /// <summary>On the far side of the role from a point.</summary>
    private void PlaceBehind(Transform role, Vector3 point)
    {
        var away = Flat(role.Position - point);
        away = away.LengthSquared() > 0.01f ? Vector3.Normalize(away) : -role.Forward;
        Transform.Position = role.Position + away * defaultRoleCameraDistance + Vector3.UnitY * defaultCameraHeight;
        SetRolePositionLast();
    }

    private Vector3 GetRolePositionWithHeight() => role!.Position + Vector3.UnitY * defaultRoleHeight;

    private void OnSelfRebuild()
    {
        OnTraSelfChanged();
        FindNodeOfBody();
    }

    private void FindNodeOfBody()
    {
        roleBodyNode = role ? XUtility.RecursiveFindTransform(role, "body_y_node") : null;
        KeepHeightOfBody();
    }
}
