/*
 * Writes the values of a camera step to the log, each method behind its own public switch, and
 * changes nothing in the camera.
 */
namespace Game;

/// <summary>What it writes to the log while somebody tunes it: each step has a switch.</summary>
public partial class FollowCamera
{
    public bool isLogUpdate;
    public bool isLogMoveY;
    public bool isLogYaw;
    public bool isLogPitch;

    private void TraceUpdate()
    {
        if (isLogUpdate)
        {
            var lookPoint = GetRolePositionWithHeight();
            // Both distances leave height out. The angle is measured from straight down, like the
            // camera's angle limits: a point B level with the look point gives 90, a higher one
            // more.
            Log.Info($"B点={pointB} 相机高度={Transform.Position.Y} 角色高度={defaultRoleHeight}"
                + $" 相机角色距离={XUtility.DistanceNoY(Transform.Position, lookPoint)} 相机Boss距离={XUtility.DistanceNoY(Transform.Position, pointB)}"
                + $" 垂直角A={Rotations.Angle(pointB - lookPoint, -Vector3.UnitY)}");
        }
    }

    private void TraceMoveY(float correction, float most)
    {
        if (isLogMoveY)
        {
            Log.Info($"correction={correction} cameraPosYCorrection={most}");
        }
    }

    private void TraceYaw(float turn, float off)
    {
        if (isLogYaw)
        {
            // Standing wins over any angle, then the larger limit is tried first. With limits 60
            // and 30, 45 is logged as medium, and 30 itself falls to the last label.
            var step = IsRoleStand() ? "=站立"
                : off > cameraInfo.rotateLargeAngle ? ">大角"
                : off > cameraInfo.rotateMediumAngle ? ">中角"
                : ">小角";
            Log.Info($"{step} angle={turn} forwardBossAngle={off} rotateLargeAngle={cameraInfo.rotateLargeAngle}"
                + $" rotateMediumAngle={cameraInfo.rotateMediumAngle} rotateSmallAngle={cameraInfo.rotateSmallAngle}");
        }
    }

    private void TracePitch(float turn)
    {
        if (isLogPitch)
        {
            Log.Info($"pitchAngle={turn}");
        }
    }
}
