using System.Globalization;
using GameData;

namespace Game;

/// <summary>
/// One step a frame: after the role at once, then sideways, around and up or down little by little. Angles are in degrees;
/// a turn to the right, seen from above, is positive.
/// </summary>
public partial class FollowCamera
{
    private const string PitchSpeedKey = "camera_switch_speed";

    /// <summary>Seconds in which the camera turns behind a role that walks a way.</summary>
    private const float PathTurnTime = 1;

    private Vector3 rolePositionLast;
    private bool isMove;
    private bool isRotate;
    private bool isPathfinding;

    // Degrees a second, while it follows a way.
    private float currentVelocity;

    protected override void LateUpdate()
    {
        if (!role || CameraGlobal.cameraType != CameraType.Follow)
        {
            return;
        }
        var time = FrameClock.DeltaTime;
        if (isPathfinding)
        {
            FollowPath(time);
        }
        else
        {
            Refresh(time);
        }
        rolePositionLast = role.Position;
    }

    private void Refresh(float time)
    {
        SetPointB();
        MoveZ(time);
        MoveY(time);
        MoveX(time);
        if (cameraInfo.canDrag == 1 && ControlStickCamera.IsDraging)
        {
            DragToRotate(time);
        }
        else
        {
            Yaw(time);
        }
        Pitch(time);
    }

    /// <summary>Keeps the distance: the role's own steps are copied at once, what is left shrinks.</summary>
    private void MoveZ(float time)
    {
        var forward = Flat(Transform.Forward);
        var away = Flat(Transform.Position - role.Position).Length();
        Transform.Position += Project(Flat(role.Position - rolePositionLast), forward)
            - forward * (defaultRoleCameraDistance - away) * MathF.Min(away, time);
    }

    private void MoveY(float time)
    {
        var height = Math.Clamp(defaultCameraHeight, cameraInfo.cameraPosYMin, MathF.Max(cameraInfo.cameraPosYMin, cameraInfo.cameraPosYMax));
        var missing = role.Position.Y + height - Transform.Position.Y;
        var most = cameraInfo.cameraPosYCorrection * time;
        Transform.Position += Vector3.UnitY * Math.Clamp(missing, -most, most);
    }

    /// <summary>Slides towards a role that leaves the middle of the picture.</summary>
    private void MoveX(float time)
    {
        var toRole = Flat(role.Position - Transform.Position);
        var angle = Side(Flat(Transform.Forward), toRole);
        var off = MathF.Abs(angle);
        isMove = off > cameraInfo.moveSmallAngle && (isMove || off > cameraInfo.moveMediumAngle);
        if (!isMove)
        {
            return;
        }
        var step = Vector3.Dot(Flat(role.Position - rolePositionLast), Transform.Right);
        var width = MathF.Abs(step);
        var medium = MathF.Min(cameraInfo.moveMediumCorrection * time, width);
        var slide = step * angle < 0 ? -0.5f * width
            : off > cameraInfo.moveLargeAngle ? medium + cameraInfo.moveLargeCorrection * time
            : width > 0 ? medium
            : cameraInfo.moveSmallCorrection * time;
        Transform.Position += Transform.Right * (angle < 0 ? -slide : slide);
    }

    /// <summary>Swings around the role until the point ahead of it is in the middle.</summary>
    private void Yaw(float time)
    {
        var angle = Side(Flat(Transform.Forward), Flat(pointB - Transform.Position));
        var off = MathF.Abs(angle);
        isRotate = off > cameraInfo.rotateSmallAngle && (isRotate || off > cameraInfo.rotateMediumAngle);
        if (!isRotate)
        {
            return;
        }
        var isStanding = Flat(role.Position - rolePositionLast).LengthSquared() < 1e-10f;
        var turn = isStanding ? MathF.Min(cameraInfo.rotateSmallCorrection * time, off)
            : off > cameraInfo.rotateLargeAngle ? MathF.Min(cameraInfo.rotateLargeCorrection * time, off - cameraInfo.rotateLargeAngle + time)
            : off > cameraInfo.rotateMediumAngle ? MathF.Min(cameraInfo.rotateMediumCorrection * time, off - cameraInfo.rotateMediumAngle)
            : cameraInfo.rotateMediumCorrection * time;
        Transform.RotateAround(role.Position, Vector3.UnitY, angle < 0 ? -turn : turn);
    }

    private void DragToRotate(float time) =>
        Transform.RotateAround(role.Position, Vector3.UnitY, ControlStickCamera.Direction2Camera.X * cameraInfo.dragSpeed * time);

    private void Pitch(float time)
    {
        var angle = Rotations.Angle(-Vector3.UnitY, Transform.Forward);
        var wanted = Math.Clamp(Rotations.Angle(-Vector3.UnitY, pointB - Transform.Position), cameraAngleMin, cameraAngleMax);
        var most = PitchSpeed * time;
        TurnTo(Transform.EulerAngles.Y, angle + Math.Clamp(wanted - angle, -most, most));
    }

    /// <summary>Keeps its place to the role and turns gently behind it.</summary>
    private void FollowPath(float time)
    {
        Transform.Position += role.Position - rolePositionLast;
        var turn = Smooth(Rotations.DeltaAngle(Transform.EulerAngles.Y, role.EulerAngles.Y), time);
        Transform.RotateAround(role.Position, Vector3.UnitY, turn);
    }

    /// <summary>One step of a spring without overshoot towards an angle.</summary>
    private float Smooth(float missing, float time)
    {
        const float Stiffness = 2 / PathTurnTime;
        var pull = (Stiffness * Stiffness * missing - 2 * Stiffness * currentVelocity) * time;
        currentVelocity += pull;
        return currentVelocity * time;
    }

    private void OnPathfinding(bool value) => (isPathfinding, currentVelocity) = (value, 0);

    private void TurnTo(float yaw, float fromBelow) => Transform.Rotation = Rotations.FromEuler(90 - fromBelow, yaw, 0);

    private static float PitchSpeed =>
        DataReader<GlobalParams>.Get(PitchSpeedKey) is { } row ? float.Parse(row.value, CultureInfo.InvariantCulture) : 0;

    private static Vector3 Flat(Vector3 vector) => vector with { Y = 0 };

    private static Vector3 Project(Vector3 vector, Vector3 on) =>
        on == Vector3.Zero ? Vector3.Zero : on * (Vector3.Dot(vector, on) / on.LengthSquared());

    private static float Side(Vector3 from, Vector3 to) =>
        Vector3.Cross(from, to).Y < 0 ? -Rotations.Angle(from, to) : Rotations.Angle(from, to);
}
