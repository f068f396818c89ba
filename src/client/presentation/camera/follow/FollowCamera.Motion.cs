/*
 * Moves the follow camera once a frame. LateUpdate picks a single mode, and when no special one is
 * on, Refresh shifts the camera along its view, in height and sideways before turning it around
 * the role and up or down. Each method works on the Transform that the one before has left.
 * Several of them compare the role or its body with the places stored at the end of the previous
 * step, which LateUpdate renews after the mode has run. Pitch also reports to a waiting callback
 * once the camera has settled or its time is up.
 */
namespace Game;

/// <summary>
/// One step a frame: after the role at once, then sideways, around and up or down little by little. Angles are in degrees;
/// a turn to the right, seen from above, is positive.
/// </summary>
public partial class FollowCamera
{
    /// <summary>Metres.</summary>
    private const float SettledHeight = 0.001f;

    /// <summary>Off, it looks past bosses.</summary>
    public bool isFocusToBoss = true;

    /// <summary>On, it looks as far up and down as it has to.</summary>
    public bool isNoLimitAngle;

    /// <summary>
    /// Both flags give their movement two thresholds: it starts above the medium angle and goes on
    /// until the small one is reached, so the camera doesn't flicker between moving and resting
    /// near a single limit.
    /// </summary>
    private bool isMove;
    private bool isRotate;

    /// <summary>What the last step would have had to rise to be as high as it should.</summary>
    private float cameraPosYIncrement;

    /// <summary>After everybody has moved.</summary>
    protected override void LateUpdate()
    {
        if (!role || CameraGlobal.cameraType != CameraType.Follow || isTeleporting)
        {
            SeeThrough.Target = null;
            return;
        }
        TraceUpdate();
        var time = FrameClock.DeltaTime;
        // The order of the tests is the order of precedence: if several flags are up, only the
        // first mode moves the camera in this frame.
        if (isPetSkill)
        {
            PetSkill(role, time);
        }
        else if (isPetUltraSKill)
        {
            PetUltraSKill();
        }
        else if (isTalking)
        {
            StandAside(role, time);
        }
        else if (isPathfinding)
        {
            Pathfinding(role, time);
        }
        else if (isLooking)
        {
            LookAt(time);
        }
        else
        {
            Refresh(role, time);
        }
        // These must follow the mode, because the moves measure the steps of role and body against
        // the stored values; stored earlier, those steps would be zero.
        KeepHeightOfBody();
        SetRolePositionLast();
        KeepInSight(role);
    }

    private void Refresh(Transform role, float time)
    {
        // Comes first because Yaw and Pitch aim at pointB. The moves precede the turns so that the
        // angles are measured from the camera's new place.
        SetPointB();
        MoveZ(role, time);
        MoveY(role, time);
        MoveX(role, time);
        // Dragging replaces Yaw for the frame; otherwise the camera would be pulled back towards
        // point B against the player's hand.
        if (cameraInfo.canDrag == 1 && ControlStickCamera.IsDraging)
        {
            Transform.RotateAround(role.Position, Vector3.UnitY, ControlStickCamera.Direction2Camera.X * cameraInfo.dragSpeed * time);
        }
        else
        {
            Yaw(role, time);
        }
        Pitch(time);
    }

    /// <summary>Keeps the distance: the role's own steps are copied at once, what is left shrinks.</summary>
    private void MoveZ(Transform role, float time)
    {
        var forward = Flat(Transform.Forward);
        var away = Flat(Transform.Position - role.Position).Length();
        // With a level view, a wanted distance of 5, an actual one of 7 and a frame of 0.02 s, the
        // camera goes 2 * 0.02 = 0.04 forward. Only the part of the role's step along the view is
        // copied here; the sideways part is left to MoveX.
        Transform.Position += GetProject(Flat(role.Position - rolePositionLast), forward)
            - forward * (MathF.Max(0, defaultRoleCameraDistance) - away) * MathF.Min(away, time);
    }

    /// <summary>A jump that it follows lifts it with the role's body, and never below the role's feet.</summary>
    private void MoveY(Transform role, float time)
    {
        if (IsRoleJumpFollow() && roleBodyNode)
        {
            var lifted = Transform.Position.Y + roleBodyNode.Position.Y - roleBodyNodeHeightLast;
            // With the camera at 3 and the body rising from 1 to 1.4, lifted is 3.4 and the camera
            // rises by 0.4, without any speed limit.
            cameraPosYIncrement = MathF.Max(lifted, role.Position.Y) - Transform.Position.Y;
            Transform.Position += Vector3.UnitY * cameraPosYIncrement;
            TraceMoveY(cameraPosYIncrement, 0);
            return;
        }
        var height = MathF.Max(cameraInfo.cameraPosYMin, MathF.Min(defaultCameraHeight, cameraInfo.cameraPosYMax));
        var most = cameraInfo.cameraPosYCorrection * time;
        // Holds the whole gap, not the limited step, because CheckSettled judges by it. With a gap
        // of 1 and a correction of 2 per second, a frame of 0.02 s closes 0.04.
        cameraPosYIncrement = role.Position.Y + height - Transform.Position.Y;
        var correction = Math.Clamp(cameraPosYIncrement, -most, most);
        Transform.Position += Vector3.UnitY * correction;
        TraceMoveY(correction, most);
    }

    /// <summary>Slides towards a role that leaves the middle of the picture.</summary>
    private void MoveX(Transform role, float time)
    {
        var angle = Side(Flat(Transform.Forward), Flat(role.Position - Transform.Position));
        var off = MathF.Abs(angle);
        isMove = off > cameraInfo.moveSmallAngle && (isMove || off > cameraInfo.moveMediumAngle);
        if (!isMove)
        {
            return;
        }
        var step = Vector3.Dot(Flat(role.Position - rolePositionLast), Transform.Right);
        var width = MathF.Abs(step);
        var medium = MathF.Min(cameraInfo.moveMediumCorrection * time, width);
        // If the role walks back towards the middle, the camera goes along with half its step, so
        // the role still gets nearer to the middle. Beyond the large angle it may outrun the role;
        // between the limits it moves at most as far as the role did, and the small correction
        // serves when the role has no sideways step.
        var slide = step * angle < 0 ? -0.5f * width
            : off > cameraInfo.moveLargeAngle ? medium + cameraInfo.moveLargeCorrection * time
            : width > 0 ? medium
            : cameraInfo.moveSmallCorrection * time;
        Transform.Position += Transform.Right * (angle < 0 ? -slide : slide);
    }

    /// <summary>Swings around the role until point B is in the middle.</summary>
    private void Yaw(Transform role, float time)
    {
        var angle = Side(Flat(Transform.Forward), Flat(pointB - Transform.Position));
        var off = MathF.Abs(angle);
        isRotate = off > cameraInfo.rotateSmallAngle && (isRotate || off > cameraInfo.rotateMediumAngle);
        if (!isRotate)
        {
            return;
        }
        // For a standing role the turn is capped at the angle left, so it can't swing past point
        // B. Otherwise it slows down towards the next lower threshold. With a large angle of 30,
        // an off of 30.5 and a frame of 0.02 s the cap is 0.52; the added time keeps it above
        // zero, so that the threshold is really crossed.
        var turn = IsRoleStand() ? MathF.Min(cameraInfo.rotateSmallCorrection * time, off)
            : off > cameraInfo.rotateLargeAngle ? MathF.Min(cameraInfo.rotateLargeCorrection * time, off - cameraInfo.rotateLargeAngle + time)
            : off > cameraInfo.rotateMediumAngle ? MathF.Min(cameraInfo.rotateMediumCorrection * time, off - cameraInfo.rotateMediumAngle)
            : cameraInfo.rotateMediumCorrection * time;
        TraceYaw(turn, off);
        Transform.RotateAround(role.Position, Vector3.UnitY, angle < 0 ? -turn : turn);
    }

    private void Pitch(float time)
    {
        // Measured from straight down: 0 looks at the ground, 90 is level and 180 is straight up.
        // A positive missing therefore means that the view has to rise.
        var wanted = Rotations.Angle(-Vector3.UnitY, pointB - Transform.Position);
        if (!isNoLimitAngle)
        {
            wanted = MathF.Max(cameraAngleMin, MathF.Min(wanted, cameraAngleMax));
        }
        var missing = wanted - Rotations.Angle(-Vector3.UnitY, Transform.Forward);
        var speed = GlobalNumbers.Get("camera_switch_speed");
        var turn = LimitPitch(missing, speed, time);
        TracePitch(turn);
        Transform.Forward = Vector3.Transform(Transform.Forward, Rotations.AxisAngle(Transform.Right, -turn));
        CheckSettled(MathF.Abs(missing) <= speed * time, time);
    }

    /// <summary>Gently towards a boss. Whoever jumps stays in the picture at once.</summary>
    private float LimitPitch(float missing, float speed, float time)
    {
        // A remainder that fits into one step is returned whole, so the view lands on the angle
        // instead of swinging around it.
        if (MathF.Abs(missing) <= speed * time || EntityWorld.Instance.ActSelf is { IsJumpFollow: true })
        {
            return missing;
        }
        if (!boss || !isFocusToBoss)
        {
            return MathF.CopySign(speed, missing) * time;
        }
        // With a speed of 30 and a frame of 0.02 s, 40 missing degrees give 0.6 and 10 give 0.2,
        // so the turn fades out near the boss. For a boss that jumps, the whole angle is made up
        // at once.
        return GetActor(boss) is { IsJumpFollow: false } ? Math.Clamp(missing, -speed, speed) * time : missing;
    }

    private void CheckSettled(bool isTurned, float time)
    {
        if (SetCameraPositionCallback is not { } callback)
        {
            return;
        }
        timeReverseCounter -= time * 1000;
        // The counter is in milliseconds and limits the wait, so the callback comes even if the
        // camera never reaches its height or angle.
        if (timeReverseCounter < 0 || (isTurned && MathF.Abs(cameraPosYIncrement) < SettledHeight))
        {
            // Cleared before the call, so that it runs once and the callback may set a new one
            // without losing it.
            SetCameraPositionCallback = null;
            callback();
        }
    }

    private static bool IsRoleJumpFollow() => EntityWorld.Instance.ActSelf is { IsJumpFollow: true, CurActionStatus: not ("run" or "idle") };

    private void KeepHeightOfBody() => roleBodyNodeHeightLast = roleBodyNode ? roleBodyNode.Position.Y : 0;

    /// <summary>
    /// The zero check matters when the camera looks straight down: its flattened forward has no
    /// length, and the division would give NaN.
    /// </summary>
    private static Vector3 GetProject(Vector3 vector, Vector3 onNormal) =>
        onNormal == Vector3.Zero ? Vector3.Zero : onNormal * (Vector3.Dot(vector, onNormal) / onNormal.LengthSquared());

    /// <summary>
    /// The sign comes from the vertical part of the cross product: from +Z to +X it is positive,
    /// which makes the angle +90.
    /// </summary>
    private static float Side(Vector3 from, Vector3 to) =>
        Vector3.Cross(from, to).Y < 0 ? -Rotations.Angle(from, to) : Rotations.Angle(from, to);
}
