namespace Game;

/// <summary>What it does in place of its usual step: behind a role that walks a way, and before somebody who talks.</summary>
public partial class FollowCamera
{
    /// <summary>Seconds in which it turns behind a role that walks a way.</summary>
    private const float PathTurnTime = 1;

    /// <summary>Metres up to the head of whom it looks at, from there to the camera, and by how much that stands higher.</summary>
    private const float NpcHeadHeight = 1.5f;
    private const float defaultCameraToNpcDist = 3;
    private const float offsetY = 1.2f;

    /// <summary>Degrees aside of the line between two who talk, so that neither hides the other nor stands outside of the picture, and how fast it goes there.</summary>
    private const float TalkAngle = 45;
    private const float MostTalkAngle = 55;
    private const float TalkTurn = 70;

    private bool isTalking;
    private Transform? speaker;

    /// <summary>On which side of the two it stands: 1 or -1, 0 until it has looked around.</summary>
    private int talkSide;

    private bool isPathfinding;

    // Degrees a second.
    private float currentVelocity;

    private bool isLooking;
    private bool isLookingBack;
    private Vector3 lookTgPoint;
    private Vector3 lookTgForward;
    private Vector3 lastCamrePoint;
    private Vector3 lastCamerForward;

    /// <summary>Holds it still while the role talks.</summary>
    /// <param name="other">who talks with the role, where he stands there</param>
    public void WatchTalk(bool isTalking, Transform? other)
    {
        talkSide = isTalking && speaker == other ? talkSide : 0;
        (this.isTalking, speaker) = (isTalking, other);
    }

    private void OnPathfinding(bool value) => (isPathfinding, currentVelocity) = (value, 0);

    /// <summary>Goes close to somebody; without a number it goes back and follows the role again.</summary>
    private void OnLookAtNpc(int npcId, Transform? trans)
    {
        if (npcId <= 0 || !trans)
        {
            (lookTgPoint, lookTgForward, isLookingBack) = (lastCamrePoint, lastCamerForward, true);
            return;
        }
        if (!role)
        {
            return;
        }
        if (!isLooking)
        {
            (lastCamrePoint, lastCamerForward) = (Transform.Position, Transform.Forward);
        }
        var head = trans.Position + Vector3.UnitY * NpcHeadHeight;
        var way = head - role.Position;
        lookTgPoint = head - Vector3.Normalize(way) * defaultCameraToNpcDist + Vector3.UnitY * offsetY;
        lookTgForward = Vector3.Normalize(head - lookTgPoint);
        (isLooking, isLookingBack) = (true, false);
    }

    private void StandAside(Transform role, float time)
    {
        Transform.Position += role.Position - rolePositionLast;
        if (!speaker)
        {
            return;
        }
        var angle = Side(Flat(speaker.Position - role.Position), Flat(Transform.Forward));
        talkSide = talkSide != 0 ? talkSide : FindFreeSide(role, angle);
        var missing = Math.Clamp(Missing(angle, talkSide), -TalkTurn * time, TalkTurn * time);
        if (missing != 0)
        {
            Transform.RotateAround(role.Position, Vector3.UnitY, missing);
        }
    }

    /// <summary>The one on which it is already, unless something stands there and nothing on the other.</summary>
    private int FindFreeSide(Transform role, float angle)
    {
        var near = angle < 0 ? -1 : 1;
        return IsBlocked(near) && !IsBlocked(-near) ? -near : near;

        bool IsBlocked(int side)
        {
            var way = Vector3.Transform(Flat(Transform.Position - role.Position), Rotations.AxisAngle(Vector3.UnitY, Missing(angle, side)));
            return IsWallBetween(role.Position, way);
        }
    }

    /// <summary>Degrees to the nearest good place on that side.</summary>
    private static float Missing(float angle, int side) => Math.Clamp(angle * side, TalkAngle, MostTalkAngle) * side - angle;

    private void LookAt(float time)
    {
        var way = lookTgPoint - Transform.Position;
        var turn = lookTgForward - Transform.Forward;
        Transform.Position += way * MathF.Min(way.Length(), 3 * time);
        Transform.Forward += turn * MathF.Min(turn.Length(), 2 * time);
        isLooking = !isLookingBack || way.Length() > 0.1f;
    }

    /// <summary>Keeps its place to the role and turns gently behind it.</summary>
    private void Pathfinding(Transform role, float time)
    {
        Transform.Position += role.Position - rolePositionLast;
        var missing = Rotations.DeltaAngle(Transform.EulerAngles.Y, role.EulerAngles.Y);
        Transform.RotateAround(role.Position, Vector3.UnitY, SmoothDamp(missing, ref currentVelocity, PathTurnTime, time));
    }

    /// <summary>One step of a spring that doesn't overshoot; answers how far it goes of what is missing.</summary>
    private static float SmoothDamp(float missing, ref float velocity, float smoothTime, float time)
    {
        var stiffness = 2 / smoothTime;
        var decay = MathF.Exp(-stiffness * time);
        var pull = (velocity - stiffness * missing) * time;
        velocity = (velocity - stiffness * pull) * decay;
        return missing + (pull - missing) * decay;
    }
}
