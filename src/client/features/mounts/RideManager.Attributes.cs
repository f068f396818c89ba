using GameData;
using Package;

namespace Game;

/// <summary>What mounts give: now, a level or a grade further, and in one number.</summary>
public partial class RideManager
{
    public enum AttWay
    {
        Now = 0,
        NextLv = 1,
        NextUpgrade = 2,
    }

    public enum AttCalculationType
    {
        /// <summary>What the grade gives at any level.</summary>
        Basic = 0,

        /// <summary>What each level adds.</summary>
        Grow = 1,

        /// <summary>All of it, with what breaking has added.</summary>
        BasicWithGrow = 2,
    }

    /// <summary>What leads on from this grade; 0 from the last one.</summary>
    public static int GetUpgradeItemNum(MountInfo mountInfo, int upgrade) =>
        Grade(mountInfo.cfgId) is { } row && MountGrowth.GradeOf(GameTables.Instance, row.type, upgrade) is { } from ? from.num : 0;

    public static int GetLevelExp(int lv) => MountGrowth.ExpOf(GameTables.Instance, lv);

    public static int GetAtt(ZuoQiDengJie dataZQ, int lv, AttrType attType, AttCalculationType act) => act switch
    {
        AttCalculationType.Basic => (int)AttrUtility.GetAttValue(dataZQ.qualityid, (int)attType),
        AttCalculationType.Grow => (int)AttrUtility.GetAttValue(dataZQ.growid, (int)attType),
        _ => MountGrowth.ValueOf(GameTables.Instance, dataZQ, lv, attType),
    };

    /// <summary>Empty without a mount.</summary>
    public static string GetAtt(MountInfo? mountInfo, AttrType attType, AttCalculationType act, AttWay attWay)
    {
        if (mountInfo == null || Grade(mountInfo.cfgId) is not { } row)
        {
            return "";
        }
        if (attWay == AttWay.NextUpgrade)
        {
            row = MountGrowth.GradeOf(GameTables.Instance, row.type, row.quality + 1) ?? row;
        }
        var value = GetAtt(row, mountInfo.lv + (attWay == AttWay.NextLv ? 1 : 0), attType, act);
        return (value + (act == AttCalculationType.BasicWithGrow ? Broken(mountInfo, attType) : 0)).ToString();
    }

    /// <summary>As it will be when it has taken over the way of another.</summary>
    public static string GetAttTarget(MountInfo mountInfo, MountHeir heir, AttrType attType) =>
        Grade(mountInfo.cfgId) is { } row && MountGrowth.GradeOf(GameTables.Instance, row.type, heir.Grade) is { } reached
            ? (GetAtt(reached, heir.Level, attType, AttCalculationType.BasicWithGrow) + (attType == AttrType.Atk ? heir.Attack : attType == AttrType.HpLmt ? heir.Health : 0)).ToString()
            : "";

    /// <summary>What a mount adds to the power of its owner.</summary>
    public static long GetFighting(ZuoQiDengJie dataZQ, int level, int break_hp, int break_atk) => FightingPower.Of(GameTables.Instance,
    [
        ((int)AttrType.Atk, GetAtt(dataZQ, level, AttrType.Atk, AttCalculationType.BasicWithGrow) + break_atk),
        ((int)AttrType.HpLmt, GetAtt(dataZQ, level, AttrType.HpLmt, AttCalculationType.BasicWithGrow) + break_hp),
    ]);

    public static long GetFighting(MountInfo? mountInfo) =>
        mountInfo != null && Grade(mountInfo.cfgId) is { } row ? GetFighting(row, mountInfo.lv, mountInfo.hp, mountInfo.atk) : 0;

    public long GetFightingOfActivation() => GetFighting(GetMountInfoByMountId(activationMountId));

    private static int Broken(MountInfo mountInfo, AttrType attType) => attType switch
    {
        AttrType.Atk => mountInfo.atk,
        AttrType.HpLmt => mountInfo.hp,
        _ => 0,
    };
}
