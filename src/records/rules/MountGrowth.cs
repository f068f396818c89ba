#nullable enable

using System.Globalization;
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Rules;

/// <summary>What one mount has after it has taken over the way of another.</summary>
/// <param name="LeftThings">for further grades, which it can't reach now</param>
/// <param name="LeftExp">beyond the level of its owner</param>
/// <param name="LeftAttack">of what breaking has added: its level or grade allows no more</param>
public readonly record struct MountHeir(int Grade, int Level, long Exp, int Attack, int Health, int LeftThings, long LeftExp, int LeftAttack, int LeftHealth);

/// <summary>What mounts need and give. Grades count from 1, and each is a row of its own.</summary>
public static class MountGrowth
{
    /// <summary>The share of a mount's way that another takes over.</summary>
    public const float InheritRate = 0.8f;

    private static readonly string[] Places = ["locktwo", "lockthree", "lockfour"];

    public static ZuoQiDengJie? GradeOf(ITables tables, int kind, int grade) =>
        tables.All<ZuoQiDengJie>().FirstOrDefault(row => row.type == kind && row.quality == grade);

    /// <summary>0 for one that the table lacks.</summary>
    public static int Setting(ITables tables, string name) =>
        tables.Row<ZuoQiJiChuPeiZhi>(name) is { value: [var value, ..] } ? (int)float.Parse(value, CultureInfo.InvariantCulture) : 0;

    /// <summary>The grade that opens a place for a skill; they count from 0.</summary>
    public static int GradeOfPlace(ITables tables, int place) => place is >= 1 and <= 3 ? Setting(tables, Places[place - 1]) : 0;

    /// <summary>Experience that completes the level; 0 for the highest one.</summary>
    public static int ExpOf(ITables tables, int level) => tables.Row<ZuoQiDengJi>(level)?.exp ?? 0;

    /// <summary>Where a mount is with so much experience since its level began.</summary>
    public static (int Level, long Exp) After(ITables tables, int level, long exp, int most)
    {
        while (level < most && ExpOf(tables, level) is > 0 and var limit && exp >= limit)
        {
            exp -= limit;
            level++;
        }
        return (level, exp);
    }

    /// <summary>An attribute of a mount, without what breaking has added.</summary>
    public static int ValueOf(ITables tables, ZuoQiDengJie grade, int level, AttrType type) =>
        (int)((float)In(tables, grade.qualityid, type) + In(tables, grade.growid, type) * level);

    /// <summary>How far breaking can take attack or health in this grade.</summary>
    public static int LimitOf(ZuoQiDengJie grade, AttrType type) => grade.limits.ElementAtOrDefault(type == AttrType.Atk ? 0 : 1);

    /// <param name="most">the level of their owner</param>
    /// <param name="rank">of the owner's career: some grades wait for it</param>
    public static MountHeir Inherit(ITables tables, MountInfo heir, MountInfo giver, int most, int rank)
    {
        var (grade, things) = (heir.star, (int)(ThingsIn(tables, giver) * InheritRate));
        int kind = tables.Row<ZuoQiDengJie>(heir.cfgId)?.type ?? 0;
        while (GradeOf(tables, kind, grade) is { num: > 0 } row && things >= row.num && rank >= row.advancedStep)
        {
            things -= row.num;
            grade++;
        }
        var (level, exp) = After(tables, heir.lv, heir.exp + (long)(ExpIn(tables, giver) * InheritRate), most);
        long left = Math.Max(0, exp - Math.Max(0, ExpOf(tables, level) - 1)); // a full bar would be a further level
        var reached = GradeOf(tables, kind, grade);
        var (attack, leftAttack) = Inherited(tables, heir, giver, AttrType.Atk, level, reached);
        var (health, leftHealth) = Inherited(tables, heir, giver, AttrType.HpLmt, level, reached);
        return new MountHeir(grade, level, exp - left, attack, health, things, left, leftAttack, leftHealth);
    }

    /// <summary>What breaking has added to the heir when it is so far, and what it can't use. Health goes over in whole steps.</summary>
    private static (int Now, int Left) Inherited(ITables tables, MountInfo heir, MountInfo giver, AttrType type, int level, ZuoQiDengJie? reached)
    {
        int step = Math.Max(1, Setting(tables, "hp"));
        int sum = type == AttrType.Atk ? heir.atk + (int)(giver.atk * InheritRate) : heir.hp + step * (int)(giver.hp / step * InheritRate);
        int now = reached != null && level >= Setting(tables, "lvlimit") ? Math.Min(sum, LimitOf(reached, type)) : 0;
        return (now, sum - now);
    }

    private static int In(ITables tables, int attributes, AttrType type) =>
        tables.Row<Attrs>(attributes) is { } row && row.attrs.IndexOf((int)type) is >= 0 and var place && place < row.values.Count ? row.values[place] : 0;

    private static int ThingsIn(ITables tables, MountInfo mount) => tables.Row<ZuoQiDengJie>(mount.cfgId) is { } now
        ? tables.All<ZuoQiDengJie>().Where(row => row.type == now.type && row.quality < mount.star).Sum(static row => row.num)
        : 0;

    private static long ExpIn(ITables tables, MountInfo mount) =>
        mount.lv == 1 ? 0 : Enumerable.Range(1, mount.lv - 1).Sum(level => (long)ExpOf(tables, level)) + mount.exp;
}
