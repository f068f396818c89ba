namespace Game;

/// <summary>Turns the player's input into the role's movement.</summary>
public partial class XInputManager : BaseEventListener
{
    private const string Run = "run";

    /// <summary>Metres that a click reaches, and from its point to where the role stops.</summary>
    private const float ClickReach = 60;
    private const float StopDistance = 0.1f;

    public static XInputManager Instance { get; private set; }

    /// <summary>False while input must not reach the game.</summary>
    public static bool EnabledLogic { get; set; } = true;

    /// <summary>The player steered in the last frame.</summary>
    public static bool IsDragging { get; set; }

    /// <summary>The player's own role; it enters itself.</summary>
    public ActorSelf Actor { get; set; }

    private bool IsReady =>
        EnabledLogic && !RTManager.RTIsUI && MySceneManager.Instance.IsSceneExist && Actor && Actor.theEntity != null;

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void AddListeners() => Listen(InputManager.EventNames.SelectModel, WalkToClick);

    protected override void Update()
    {
        if (!IsReady)
        {
            return;
        }
        var tilt = IsTyping ? Vector2.Zero : new Vector2(Input.GetAxis("Horizontal"), Input.GetAxis("Vertical"));
        if (tilt != Vector2.Zero)
        {
            Steer(tilt);
        }
        else if (IsDragging)
        {
            Stop();
        }
        IsDragging = tilt != Vector2.Zero;
    }

    private static bool IsTyping => EventSystem.Current?.Selected?.GetComponent<InputField>() != null;

    /// <summary>Up is away from the camera.</summary>
    private void Steer(Vector2 tilt)
    {
        Actor.theEntity.CheckCancelNavToNPC();
        var right = CamerasMgr.MainCameraRoot.Right;
        Actor.CastAction(Run);
        Actor.MovingSpeed = Actor.RealMoveSpeed;
        Actor.MovingDirection = right * tilt.X + Vector3.Cross(right, Vector3.UnitY) * tilt.Y;
        Actor.ApplyMovingDirAsForward();
    }

    /// <summary>A click on the ground is for players without a stick.</summary>
    private void WalkToClick()
    {
        if (!IsReady || !CamerasMgr.CameraMain.Enabled)
        {
            return;
        }
        var ray = CamerasMgr.CameraMain.ScreenPointToRay(InputManager.SelectTouchPositionBaseBottomL);
        var hits = Physics.RaycastAll(ray.Origin, ray.Direction, ClickReach, LayerSystem.GetMask(LayerSystem.Layers.Terrian));
        if (hits.Count > 0)
        {
            var ground = hits.MinBy(hit => hit.Distance).Point;
            Actor.theEntity.NavToSameScenePoint(ground.X, ground.Z, StopDistance, Actor.SendPrecisePos);
        }
    }

    private void Stop()
    {
        Actor.CastAction("idle");
        Actor.SendPrecisePos();
    }
}
