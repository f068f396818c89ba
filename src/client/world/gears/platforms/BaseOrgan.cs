namespace Game;

/// <summary>
/// A lift. It waits for the player's role, goes to its other end, and is ready for the way back once the role has left it there.
/// </summary>
public class BaseOrgan : Behaviour
{
    /// <summary>Metres between the rim and who is taken for a rider.</summary>
    private const float Rim = 0.4f;

    /// <summary>Metres a second.</summary>
    public float speed = 4;

    public Transform? startPoint;
    public Transform? endPoint;

    /// <summary>The next way leads to the end, with the riders. The way back is empty.</summary>
    public bool isUp = true;

    /// <summary>Of the floor, in metres.</summary>
    public float radius = 2.5f;

    /// <summary>What is there only while it moves, as a railing.</summary>
    public SceneObject? switchCollision;

    // Where this ride ends and began; zero while nobody is there.
    private Vector3 lastPosition;
    private Vector3 firstPosition;

    private Collider? col;
    private Action? startMove;
    private Action? endMove;

    /// <summary>It is on its way.</summary>
    public bool isTrigger { get; set; }

    public void AddStartPlatformEvent(Action callback) => startMove += callback;

    public void AddEndPlatformEvent(Action callback) => endMove += callback;

    public void RemoveStartPlatformEvent(Action callback) => startMove -= callback;

    public void RemoveEndPlatformEvent(Action callback) => endMove -= callback;

    /// <summary>A frame's part of the way; true at its end.</summary>
    public bool UpdatePos()
    {
        var remaining = lastPosition - Transform.Position;
        if (startPoint == null || endPoint == null || remaining == Vector3.Zero)
        {
            return true;
        }
        var step = Vector3.Normalize(lastPosition - firstPosition) * speed * FrameClock.DeltaTime;
        var isArriving = remaining.LengthSquared() <= step.LengthSquared();
        Move(isArriving ? remaining : step);
        ShowMoving(!isArriving);
        return isArriving;
    }

    protected override void Start()
    {
        OrganHandler.Instance.Add(this);
        col = GetComponentInChildren<Collider>();
    }

    protected override void OnDestroy() => OrganHandler.Instance.Remove(this);

    protected override void OnTriggerEnter(Collider other)
    {
        if (!CameraGlobal.IsPlayerRole(other.Transform))
        {
            return;
        }
        firstPosition = Transform.Position;
        lastPosition = (isUp ? endPoint : startPoint)?.Position ?? firstPosition;
        EnterPlatform(other);
    }

    protected override void OnTriggerStay(Collider other)
    {
        if (!CameraGlobal.IsPlayerRole(other.Transform))
        {
            return;
        }
        var body = other.GetComponent<CharacterController>()?.Radius ?? 0;
        isTrigger |= col is { IsTrigger: true } && radius - body - Rim > Vector3.Distance(other.Transform.Position, Transform.Position);
        StayPlatform(other);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!CameraGlobal.IsPlayerRole(other.Transform))
        {
            return;
        }
        isTrigger = false;
        isUp ^= Transform.Position == lastPosition;
        lastPosition = firstPosition = Vector3.Zero;
        LeavePlatform(other);
        startMove = endMove = null;
    }

    protected virtual void EnterPlatform(Collider other)
    {
    }

    protected virtual void LeavePlatform(Collider other)
    {
    }

    protected virtual void StayPlatform(Collider other)
    {
    }

    /// <param name="isEqual">the vector is the place itself, not the way there</param>
    protected virtual void UpdateActor(Vector3 delta, bool isEqual)
    {
    }

    private void Move(Vector3 way)
    {
        Transform.Position += way;
        if (isUp)
        {
            UpdateActor(way, false);
        }
    }

    private void ShowMoving(bool isMoving)
    {
        if (switchCollision != null && switchCollision.ActiveSelf != isMoving)
        {
            switchCollision.SetActive(isMoving);
            (isMoving ? startMove : endMove)?.Invoke();
        }
    }
}
