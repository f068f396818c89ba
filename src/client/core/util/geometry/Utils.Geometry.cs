namespace Game;

// The ground plane is x and z; a plane vector holds them as its x and y.
public static partial class Utils
{
    public static Vector2 GetVectorNoY(Vector3 t) => new(t.X, t.Z);

    public static Vector3 GetVectorWithY(Vector2 t) => new(t.X, 0, t.Y);

    public static Vector3 AssignXZero(Vector3 t) => t with { X = 0 };

    public static Vector3 AssignYZero(Vector3 t) => t with { Y = 0 };

    public static Vector3 AssignX(Vector3 t, float x) => t with { X = x };

    public static Vector3 AssignY(Vector3 t, float y) => t with { Y = y };

    public static void LookAtByPlane(Transform t, Vector2 pos, float height) => t.LookAt(new Vector3(pos.X, height, pos.Y));

    public static void SetSelfPositionByPlane(Transform t, Vector2 pos, float height) => t.Position = new Vector3(pos.X, height, pos.Y);

    /// <summary>Degrees from the heading of one rotation to that of another, the shorter way.</summary>
    public static float ComputeAngle(Quaternion a, Quaternion b) => Rotations.DeltaAngle(Heading(a), Heading(b));

    private static float Heading(Quaternion rotation)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, rotation);
        return float.RadiansToDegrees(MathF.Atan2(forward.X, forward.Z));
    }
}
