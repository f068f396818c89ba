/*
 * Picks the point that the camera turns to by asking an ordered list of delegates until one
 * answers true. The one that answers writes the field pointB and, through SetProperties, sets the
 * kind, its row and, except for the role, the angle limits. SetPointBPriority has to fill the list
 * before SetPointB does anything, and SetPointBRole needs a role.
 */
using GameData;

namespace Game;

public enum PointBType
{
    none = 0,
    role = 1,
    boss = 2,
    map = 3,
    area = 4,
}

/// <summary>What it turns to: the first of four kinds of point that there is.</summary>
public partial class FollowCamera
{
    private const string RoleCamera = "1_0";
    private const string MapCamera = "3_0";
    private const string AreaCamera = "4_0";

    private SetPointBDelegate[] setPointBDelegatesCustom = [];
    private camera cameraInfo = new();
    private Vector3 pointB;

    /// <summary>False where there is no such point.</summary>
    private delegate bool SetPointBDelegate(ref Vector3 pointB);

    public PointBType pointBTypeCurr { get; private set; }

    /// <summary>Which kind goes first: 0 a boss, 1 the wave's point, 2 the area's, 3 the role alone.</summary>
    public void SetPointBPriority(int index)
    {
        SetPointBDelegate[] order = [SetPointBBoss, SetPointBMap, SetPointBArea, SetPointBRole];
        // Moves one kind to the front and keeps the rest in order: 2 gives area, boss, map, role.
        // With 3 the role answers first, so the others are never asked.
        setPointBDelegatesCustom = [order[index], .. order[..index], .. order[(index + 1)..]];
    }

    private void SetPointB()
    {
        foreach (var setPointB in setPointBDelegatesCustom)
        {
            if (setPointB(ref pointB))
            {
                return;
            }
        }
    }

    private bool SetPointBBoss(ref Vector3 pointB)
    {
        if (!isFocusToBoss || !boss || !bosses.TryGetValue(boss, out var candidate))
        {
            return false;
        }
        pointB = GetBossPositionWithHeight(boss);
        SetProperties(PointBType.boss, candidate.Row);
        return true;
    }

    private bool SetPointBMap(ref Vector3 pointB)
    {
        // Only exactly three numbers make a point; null or another length passes the turn to the
        // next kind.
        if (CameraGlobal.GetMapPointB() is not [var x, var y, var z])
        {
            return false;
        }
        pointB = new Vector3(x, y, z);
        SetProperties(PointBType.map, GetRow(MapCamera));
        return true;
    }

    private bool SetPointBArea(ref Vector3 pointB)
    {
        if (!CameraGlobal.isAreaPointBActive)
        {
            return false;
        }
        pointB = CameraGlobal.areaPointB;
        SetProperties(PointBType.area, GetRow(AreaCamera));
        return true;
    }

    private bool SetPointBRole(ref Vector3 pointB)
    {
        // The row has to be set first, because the point is worked out from its distance and
        // height.
        SetProperties(PointBType.role, GetRow(RoleCamera));
        pointB = role!.Position + role.Forward * cameraInfo.pointApointBDistance + Vector3.UnitY * cameraInfo.pointBPosY;
        return true;
    }

    /// <summary>Ahead of the role the angle stays that of the scene, or of what it looked at before.</summary>
    private void SetProperties(PointBType type, camera row)
    {
        (pointBTypeCurr, cameraInfo) = (type, row);
        if (type != PointBType.role)
        {
            (cameraAngleMin, cameraAngleMax) = (row.cameraAngleMin, row.cameraAngleMax);
        }
    }

    /// <summary>
    /// Looks into the table only when the type changes. A missing row is replaced by one that bears
    /// the type, so the next call finds it in cameraInfo.
    /// </summary>
    private camera GetRow(string type) =>
        cameraInfo.type == type ? cameraInfo : DataReader<camera>.Get(type) ?? new camera { type = type };
}
