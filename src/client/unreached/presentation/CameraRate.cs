/*
 * Steers the camera by events and by a flag, isMainAround. While it is set, Update circles the
 * middle; entering clears it and flies to a figure, where flights to the other figure and drags
 * take place; leaving flies back and sets it again on arrival. Fly does the flights as a routine,
 * and both it and Update place the camera through RotateByAngleAndRadius.
 */
using System.Collections;

namespace Game;

/// <summary>
/// The camera of the scene in which roles are made: it circles around the figures, flies close to the one that is tapped
/// and back, or from one to the other. Its orbit lies around the world's middle; angles are in degrees.
/// </summary>
public class CameraRate : BaseEventListener
{
    private const float CircleSpeed = 3;
    private const float DragSpeed = 20;

    /// <summary>How far a drag may turn it away from the chosen figure.</summary>
    private const float MostDrag = 75;

    /// <summary>Seconds of a flight.</summary>
    private const float FlightTime = 0.8f;
    private const float ShortestFlight = 0.1f;
    private const float LongestFlight = 2;

    /// <summary>Where it stands for each figure, and what it looks at there.</summary>
    public Transform boyPoint;
    public Transform girlPoint;
    public Transform boyLock;
    public Transform girlLock;

    /// <summary>The middle of the scene.</summary>
    public Transform rolePoint;

    /// <summary>
    /// Distance and height of the circling, measured from where the camera stands at the start;
    /// leaving a figure returns to them.
    /// </summary>
    private float mainDistance;
    private float mainHeight;
    private bool isMainAround = true;
    /// <summary>
    /// The point last looked at: the middle at first, then the goal of each finished flight. Drags
    /// turn around it, and the next flight's view starts from it.
    /// </summary>
    private Vector3 aroundPoint;
    /// <summary>
    /// Where the latest flight leads. Drags measure their angle from here.
    /// </summary>
    private Vector3 finalTarget;

    protected override void Start()
    {
        aroundPoint = rolePoint.Position;
        mainDistance = GetNoYDistance(rolePoint.Position, Transform.Position);
        mainHeight = Transform.Position.Y;
        Listen<bool>(CreateRotate.CameraMoveEnter, OnClickEnter);
        Listen<bool>(CreateRotate.CameraMoveOut, OnClickOut);
        Listen<bool>(CreateRotate.RoleMoveRole, RoleMoveToRole);
        Listen<Vector2, PlayerCareerType>(CreateRotate.DragRoleAround, OnDragRole);
    }

    protected override void Update()
    {
        if (isMainAround)
        {
            // At 3 degrees a second a full circle takes two minutes.
            RotateByAngleAndRadius(CircleSpeed * FrameClock.DeltaTime, mainDistance, mainHeight, rolePoint.Position);
        }
    }

    private void OnClickEnter(bool isMen)
    {
        if (!isMainAround)
        {
            return;
        }
        // Cleared before the flight starts, so that Update no longer moves the camera against it.
        isMainAround = false;
        var target = GetTarget(isMen);
        var approach = MathF.Abs(mainDistance - GetNoYDistance(target, rolePoint.Position));
        // Half a second for a straight approach, longer when the camera must also come round. With
        // a circle of 10 and a figure's place at 4, the near side gives 0.5 * 6 / 6 = 0.5 seconds,
        // the far side 0.5 * 14 / 6, about 1.17. The floor of 0.01 prevents a division by zero.
        var time = 0.5f * GetNoYDistance(target, Transform.Position) / MathF.Max(approach, 0.01f);
        StartRoutine(Fly(target, LockOf(isMen), Math.Clamp(time, ShortestFlight, LongestFlight), null));
    }

    private void OnClickOut(bool isMen)
    {
        if (!isMainAround)
        {
            var away = GetNoYNormalized(rolePoint.Position, GetTarget(isMen)) * mainDistance;
            // The middle's height cancels out, so the flight ends at mainHeight, on the side of
            // the figure it leaves. Circling resumes only on arrival.
            StartRoutine(Fly(rolePoint.Position + away with { Y = mainHeight - rolePoint.Position.Y }, rolePoint.Position, FlightTime, () => isMainAround = true));
        }
    }

    private void RoleMoveToRole(bool isMen)
    {
        if (!isMainAround)
        {
            StartRoutine(Fly(GetTarget(isMen), LockOf(isMen), FlightTime, null));
        }
    }

    private void OnDragRole(Vector2 delta, PlayerCareerType career)
    {
        if (career == PlayerCareerType.None)
        {
            return;
        }
        var turned = GetAngle(GetNoYNormalized(finalTarget, aroundPoint), GetNoYNormalized(Transform.Position, aroundPoint));
        // Limits the whole angle, not the single drag, and then takes off what is already turned:
        // at 70 degrees, a drag of 10 is cut to a step of 5.
        var step = Math.Clamp(turned + delta.X * FrameClock.DeltaTime * DragSpeed, -MostDrag, MostDrag) - turned;
        Transform.RotateAround(aroundPoint, Vector3.UnitY, step);
    }

    /// <summary>Turns around the middle while distance, height and what it looks at change with it.</summary>
    private IEnumerator Fly(Vector3 target, Vector3 look, float seconds, Action? arrived)
    {
        LoginManager.Instance.IsCreatAnimationing = true;
        finalTarget = target;
        var middle = rolePoint.Position;
        var angle = GetAngle(GetNoYNormalized(middle, Transform.Position), GetNoYNormalized(middle, target));
        var (fromRadius, fromHeight, fromLook) = (GetNoYDistance(middle, Transform.Position), Transform.Position.Y, aroundPoint);
        var toRadius = GetNoYDistance(middle, target);
        var part = 0f;
        while (part < 1)
        {
            // Waits first, so the camera begins to move one frame after the start.
            yield return null;
            // The cap makes the last step only the remainder, so the parts add up to exactly 1. In
            // 0.8 seconds with frames of 0.3, part runs 0.375, 0.75, 1.
            var next = MathF.Min(1, part + FrameClock.DeltaTime / seconds);
            // The angle is passed as this frame's share, because it is applied to the present
            // position; radius, height and view are absolute values for this moment.
            RotateByAngleAndRadius(
                angle * (next - part), float.Lerp(fromRadius, toRadius, next), float.Lerp(fromHeight, target.Y, next), Vector3.Lerp(fromLook, look, next));
            part = next;
        }
        aroundPoint = look;
        // Cleared before the callback, which therefore already finds the flight ended.
        LoginManager.Instance.IsCreatAnimationing = false;
        arrived?.Invoke();
    }

    private void RotateByAngleAndRadius(float angle, float radius, float height, Vector3 lookPoint)
    {
        var away = Vector3.Transform(GetNoYNormalized(rolePoint.Position, Transform.Position), Rotations.AxisAngle(Vector3.UnitY, angle));
        Transform.Position = (away * radius) with { Y = height };
        Transform.LookAt(lookPoint);
    }

    private Vector3 GetTarget(bool isMen) => (isMen ? boyPoint : girlPoint).Position;

    private Vector3 LockOf(bool isMen) => (isMen ? boyLock : girlLock).Position;

    private static float GetNoYDistance(Vector3 start, Vector3 end) => XUtility.DistanceNoY(start, end);

    private static Vector3 GetNoYNormalized(Vector3 start, Vector3 end)
    {
        // Height is dropped so that directions compare on the ground plane. A zero vector is
        // returned as it is, since normalising it would give NaN.
        var way = (end - start) with { Y = 0 };
        return way == Vector3.Zero ? way : Vector3.Normalize(way);
    }

    /// <summary>
    /// The sign follows the turn around the Y axis that AxisAngle applies: from +Z to +X is 90
    /// degrees, the other way -90.
    /// </summary>
    private static float GetAngle(Vector3 from, Vector3 to) => Vector3.Cross(from, to).Y < 0 ? -Rotations.Angle(from, to) : Rotations.Angle(from, to);
}
