namespace Game;

/// <summary>
/// A boss's entrance: circles around it in a given time and comes to rest where the entrance says. It lets go as soon as
/// another behaviour takes the main camera.
/// </summary>
public class CameraRevolve : Behaviour
{
    private Transform? actor;
    private Vector3 toCameraPosition;
    private Quaternion toCameraRotation;
    private bool isStart;

    private float timeCounter;
    private float timeCount;

    /// <summary>From the actor to the camera along the ground: the way, its length, and the camera's height in the world.</summary>
    private Vector3 fromRoleCameraLine;
    private float fromRoleCameraDistance;
    private float height;

    // Metres and degrees a second.
    private float moveYPerSec;
    private float moveXZPerSec;
    private float lineRotatePerSec;
    private float forwardRotatePerSec;

    /// <summary>Null before the first map.</summary>
    public static CameraRevolve? instance { get; private set; }

    /// <param name="position">where it ends, along the actor's right, up and forward</param>
    /// <param name="rotation">how it is turned there, seen from the actor</param>
    /// <param name="rotateTime">seconds; 0 puts it there at once</param>
    public void Init(Transform actor, Vector3 position, Quaternion rotation, float rotateTime)
    {
        CameraGlobal.cameraType = CameraType.Revolve;
        this.actor = actor;
        toCameraPosition = actor.Position + actor.TransformDirection(position);
        toCameraRotation = actor.Rotation * rotation;
        isStart = rotateTime > 0;
        if (!isStart)
        {
            (Transform.Position, Transform.Rotation) = (toCameraPosition, toCameraRotation);
            return;
        }
        (timeCounter, timeCount, height) = (0, rotateTime, Transform.Position.Y);
        var from = (Transform.Position - actor.Position) with { Y = 0 };
        var to = (toCameraPosition - actor.Position) with { Y = 0 };
        (fromRoleCameraLine, fromRoleCameraDistance) = (from, from.Length());
        moveYPerSec = (toCameraPosition.Y - height) / rotateTime;
        moveXZPerSec = (to.Length() - from.Length()) / rotateTime;
        lineRotatePerSec = (Vector3.Cross(from, to).Y < 0 ? -Rotations.Angle(from, to) : Rotations.Angle(from, to)) / rotateTime;
        forwardRotatePerSec = Rotations.Angle(Transform.Rotation, toCameraRotation) / rotateTime;
    }

    protected override void Awake() => instance = this;

    /// <summary>A boss that moves stays the middle of the circle.</summary>
    protected override void LateUpdate()
    {
        if (!isStart)
        {
            return;
        }
        if (CameraGlobal.cameraType != CameraType.Revolve || !actor)
        {
            isStart = false;
            return;
        }
        var time = MathF.Min(FrameClock.DeltaTime, timeCount - timeCounter);
        timeCounter += time;
        fromRoleCameraLine = Vector3.Transform(fromRoleCameraLine, Rotations.AxisAngle(Vector3.UnitY, lineRotatePerSec * time));
        fromRoleCameraDistance += moveXZPerSec * time;
        height += moveYPerSec * time;
        var away = fromRoleCameraLine == Vector3.Zero ? Vector3.Zero : Vector3.Normalize(fromRoleCameraLine) * fromRoleCameraDistance;
        Transform.Position = (actor.Position + away) with { Y = height };
        Transform.Rotation = Rotations.Towards(Transform.Rotation, toCameraRotation, forwardRotatePerSec * time);
        isStart = timeCounter < timeCount;
    }
}
