using Package;

namespace Game;

/// <summary>
/// Turns positions of the server and of tables, in centimetres, into points of the scene.
/// For those who look for faults it also marks where positions were reported and where monsters look.
/// </summary>
public static partial class PosDirUtility
{
    private const float Centimetre = 0.01f;
    private const float HundredthOfDegree = 0.01f;

    public static string ToDetailString(Vector3 vector) => FormattableString.Invariant($"({vector.X} {vector.Y} {vector.Z}) ");

    public static string ToDetailString(Pos pos) => pos.ToString();

    public static string ToDetailString(Package.Vector2 vector2) => vector2.ToString();

    /// <summary>The ground under a point, looked for from its height.</summary>
    public static Vector3 ToTerrainPoint(Vector3 pos) => XUtility.GetTerrainPoint(pos.X, pos.Z, pos.Y);

    public static Vector3 ToTerrainPoint(Vector2 pos2, float height) => XUtility.GetTerrainPoint(pos2.X, pos2.Y, height);

    public static Vector3 ToTerrainPoint(Pos serverPos, float height) =>
        XUtility.GetTerrainPoint(serverPos.x * Centimetre, serverPos.y * Centimetre, height);

    /// <param name="posData">x, y and z in centimetres.</param>
    public static Vector3 ToTerrainPoint(IList<int> posData) =>
        XUtility.GetTerrainPoint(posData[0] * Centimetre, posData[2] * Centimetre, posData[1] * Centimetre);

    /// <param name="errorEulerAngleData">Three angles in hundredths of a degree.</param>
    public static Vector3 ToEulerAnglesFromErrorFormatData(IList<int> errorEulerAngleData) =>
        new Vector3(errorEulerAngleData[0], errorEulerAngleData[1], errorEulerAngleData[2]) * HundredthOfDegree;
}
