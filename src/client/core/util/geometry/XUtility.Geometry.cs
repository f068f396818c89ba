namespace Game;

// Heights don't count here: everything is measured on the ground plane, angles in degrees.
public static partial class XUtility
{
    public static float DistanceNoY(Vector3 v1, Vector3 v2) => Vector3.Distance(v1, v2 with { Y = v1.Y });

    public static float GetDistanceNoY(Vector3 start, Vector3 end) => DistanceNoY(start, end);

    /// <summary>The cross product of the ways from p0 to p1 and to p2.</summary>
    public static float Multiply(float p1x, float p1y, float p2x, float p2y, float p0x, float p0y) =>
        (p1x - p0x) * (p2y - p0y) - (p2x - p0x) * (p1y - p0y);

    /// <summary>Whether a point lies in a rectangle or on its edge. The corners come in order.</summary>
    public static bool IsINRect(Vector3 point, Vector3 v0, Vector3 v1, Vector3 v2, Vector3 v3)
    {
        return Side(v0, v1) * Side(v3, v2) <= 0 && Side(v2, v1) * Side(v3, v0) <= 0;

        float Side(Vector3 a, Vector3 o) => Multiply(point.X, point.Z, a.X, a.Z, o.X, o.Z);
    }

    /// <summary>Whether a heading from 0 to 360 lies in the arc between two others, which may reach below 0 or past 360.</summary>
    public static bool CheckWithAngle(float angle, float angle1, float angle2)
    {
        if (angle2 - angle1 >= 360)
        {
            return true;
        }
        return (angle1 > 0, angle2 < 360) switch
        {
            (true, true) => angle > angle1 && angle < angle2,
            (true, false) => angle > angle1 || angle <= angle2 - 360,
            (false, true) => angle > angle1 + 360 || angle < angle2,
            (false, false) => angle > angle1 + 360 || angle < angle2 - 360,
        };
    }

    /// <summary>Whether the target is near enough and looks away from the other object, within half the angle to each side.</summary>
    public static bool IsInSector(Transform self, Transform target, float angle, float radius)
    {
        if (DistanceNoY(self.Position, target.Position) > radius)
        {
            return false;
        }
        var heading = Rotations.ToEuler(Rotations.Look(target.Position - self.Position)).Y;
        var facing = target.EulerAngles.Y;
        return CheckWithAngle(heading, facing - angle / 2, facing + angle / 2);
    }

    /// <summary>Turns a plane vector around the up axis.</summary>
    public static Vector2 RotationAngle(Vector2 position, float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new Vector2(position.X * cos + position.Y * sin, -position.X * sin + position.Y * cos);
    }

    public static Vector3 GetCenterPoint(IReadOnlyCollection<Vector3> points) =>
        points.Aggregate(Vector3.Zero, (sum, point) => sum + point) / points.Count;

    /// <summary>How far a character's body reaches; 0 without one.</summary>
    public static float GetHitRadius(Transform trans) => GetRadius<CharacterController>(trans);

    public static float GetTriggerRadius(Transform trans) => GetRadius<CapsuleCollider>(trans);

    /// <summary>The height of a named node above the object, or half the height of the character's body.</summary>
    public static float GetTop(Transform trans, string name)
    {
        if (!trans)
        {
            return 0;
        }
        if (RecursiveFindTransform(trans, name) is { } top)
        {
            return top.Position.Y - trans.Position.Y;
        }
        return trans.GetComponent<CharacterController>() is { } body ? body.Height / 2 * trans.LocalScale.Y : 0;
    }

    /// <summary>Places a camera on a circle around a point and turns it towards what it looks at.</summary>
    /// <param name="θ">The angle above the ground, in radians.</param>
    public static void SetTwoCircle(Transform trans, Vector3 center, float ρ, float θ, Vector2 camToRole, Vector3 camToLookPoint)
    {
        var (sin, cos) = MathF.SinCos(θ);
        var plane = new Vector2(center.X, center.Z) - Vector2.Normalize(camToRole) * ρ * cos;
        trans.Position = new Vector3(plane.X, center.Y + ρ * sin, plane.Y);
        trans.Forward = Vector3.Normalize(camToLookPoint with { Y = 0 }) * cos - Vector3.UnitY * sin;
    }

    public static float GetCameraRotation(float playerAngle, float distanceToCenter) =>
        2 * playerAngle * MathF.Atan(distanceToCenter) / MathF.PI;

    private static float GetRadius<T>(Transform trans) where T : CapsuleShape =>
        trans && trans.GetComponent<T>() is { } body ? body.Radius * trans.LocalScale.X : 0;
}
