namespace Game;

/// <summary>
/// Places of the scene on its picture and back. The picture is turned against the scene so that the side from its first to
/// its second corner lies level; places on it are counted from its lower left.
/// </summary>
public partial class RadarManager
{
    private const int CornerValues = 8;

    /// <summary>On the picture.</summary>
    private const float DISTANCE_2D_INSERT = 15;

    private const float DISTANCE_2D_MIN = 11;

    public static readonly Vector2 size_mapImage_minmap = new(512, 512);
    public static readonly Vector2 size_mapImage_guildwar = new(718, 510);

    private static float map3d_angle;
    private static float map3d_xMin;
    private static float map3d_xMax;
    private static float map3d_zMin;
    private static float map3d_zMax;

    private float size_map3d_x;
    private float size_map3d_z;

    /// <summary>Metres between two dots of a way.</summary>
    public float DISTANCE_3D_INSERT { get; private set; } = 10;

    /// <summary>Metres below which two corners of a way are one.</summary>
    public float DISTANCE_3D_MIN { get; private set; } = 3;

    public Vector2 WorldPosToMapPosWithRotation(float worldPositionX, float worldPositionZ, Vector2 size)
    {
        var turned = RotationAngle(new Vector2(worldPositionX, worldPositionZ), false);
        return WorldPosToMapPos(turned.X, turned.Y, size);
    }

    /// <summary>The corner of the picture while there is no map.</summary>
    public Vector2 WorldPosToMapPos(float worldPositionX, float worldPositionZ, Vector2 size) => size_map3d_x > 0 && size_map3d_z > 0
        ? size * new Vector2((worldPositionX - map3d_xMin) / size_map3d_x, (worldPositionZ - map3d_zMin) / size_map3d_z)
        : Vector2.Zero;

    public Vector2 MapPosToWorldPosWithRotation(float mapPositionX, float mapPositionZ, Vector2 size) =>
        RotationAngle(MapPosToWorldPos(mapPositionX, mapPositionZ, size), true);

    public Vector2 MapPosToWorldPos(float mapPositionX, float mapPositionZ, Vector2 size) =>
        new((mapPositionX / size.X * size_map3d_x) + map3d_xMin, (mapPositionZ / size.Y * size_map3d_z) + map3d_zMin);

    public Vector2 RotationAngle(Vector2 position, bool negative) => XUtility.RotationAngle(position, negative ? -map3d_angle : map3d_angle);

    public Vector2 GetSelfPosInMap(Vector2 size) =>
        FindSelf() is { } self ? WorldPosToMapPosWithRotation(self.Position.X, self.Position.Z, size) : Vector2.Zero;

    /// <summary>How far the role's mark is turned on the picture.</summary>
    public float GetSelfRotationZ() => FindSelf() is { } self ? 360 - self.EulerAngles.Y - map3d_angle : 0;

    private static Transform? FindSelf() =>
        EntityWorld.Instance.ActSelf is { } self && self && self.FixTransform is { } place && place ? place : null;

    private void UpdateArthor()
    {
        if (AnchorPoint is not { Count: >= CornerValues } anchors)
        {
            Log.Error("anchorPoint参数不对, 应该有8个值");
            return;
        }
        Span<Vector2> corners = stackalloc Vector2[CornerValues / 2];
        for (var i = 0; i < corners.Length; i++)
        {
            corners[i] = new Vector2(anchors[i * 2], anchors[(i * 2) + 1]);
        }
        var side = corners[1] - corners[0];
        map3d_angle = MathF.Abs(MathF.Atan2(side.Y, side.X)) * 180 / MathF.PI;
        (map3d_xMin, map3d_zMin, map3d_xMax, map3d_zMax) = (float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);
        foreach (var corner in corners)
        {
            var turned = RotationAngle(corner, false);
            (map3d_xMin, map3d_xMax) = (MathF.Min(map3d_xMin, turned.X), MathF.Max(map3d_xMax, turned.X));
            (map3d_zMin, map3d_zMax) = (MathF.Min(map3d_zMin, turned.Y), MathF.Max(map3d_zMax, turned.Y));
        }
        SetMap3DSize();
    }

    private void SetMap3DSize()
    {
        (size_map3d_x, size_map3d_z) = (map3d_xMax - map3d_xMin, map3d_zMax - map3d_zMin);
        SetDistanceToPathPoint();
    }

    private void SetDistanceToPathPoint()
    {
        var metres = size_map3d_x / size_mapImage_minmap.X;
        (DISTANCE_3D_INSERT, DISTANCE_3D_MIN) = (DISTANCE_2D_INSERT * metres, DISTANCE_2D_MIN * metres);
    }
}
