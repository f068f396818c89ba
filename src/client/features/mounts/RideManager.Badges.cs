using GameData;
using Package;

namespace Game;

/// <summary>What can be done for a mount now, for the red dots.</summary>
public partial class RideManager
{
    /// <summary>Only the activated mount counts, and the soul that they all share.</summary>
    public bool CheckAllBadge() => RideSoulManager.Instance.CheckSoulBadge() ||
        GetMountInfoByMountId(activationMountId) is { } mount && (CheckCanLevel(mount) || CheckCanUpgrade(mount) || CheckCanSkillLearn(mount) || CheckCanBreak(mount));

    public bool CheckCanLevel(MountInfo mountInfo) =>
        mountInfo.lv < EntityWorld.Instance.EntSelf?.Lv && CountOf(LevelItemId) > 0 && GetLevelExp(mountInfo.lv) > 0;

    public bool CheckCanUpgrade(MountInfo mountInfo) =>
        Grade(mountInfo.cfgId) is { } row && RankUpChangeManager.Instance.CurRank >= row.advancedStep && row.num > 0 && CountOf(UpgradeItemId) >= row.num;

    /// <summary>Its own level is high enough, and the role's, too, and its grade allows more.</summary>
    public bool CheckCanBreak(MountInfo mountInfo) =>
        Grade(mountInfo.cfgId) is { } row && mountInfo.lv >= BreakLockLevel && EntityWorld.Instance.EntSelf?.Lv >= BreakLvLimit
        && ((mountInfo.atk < MountGrowth.LimitOf(row, AttrType.Atk) && CountOf(BreakItemAtkId) > 0)
            || (mountInfo.hp < MountGrowth.LimitOf(row, AttrType.HpLmt) && CountOf(BreakItemHpId) > 0));

    /// <summary>It has a free place, and there is a book of a family that it lacks.</summary>
    public bool CheckCanSkillLearn(MountInfo? mountInfo)
    {
        if (mountInfo == null || Grade(mountInfo.cfgId) is not { } row || EntityWorld.Instance.EntSelf?.Lv < SkillLvLimit)
        {
            return false;
        }
        var styles = SkillsOf(mountInfo.mountId).Select(static skill => StyleOf(skill.skillId)).ToHashSet();
        return Enumerable.Range(0, GetSkillSlotCount(row)).Any(place => GetMountSkillId(mountInfo.mountId, place) < 1 && IsSkillSlotUnlock(mountInfo.star, place))
            && GetNoLearnSkills().Exists(book => StyleOf(book.GetItemId()) is > 0 and var style && !styles.Contains(style));
    }

    /// <summary>There is a better book of the same family. The finest quality has the lowest number.</summary>
    public bool CheckCanSkillExchange(MountSkill? mountSkill) =>
        mountSkill != null && GetNoLearnSkills().Exists(book => GetMountSkill(book.GetLongId()) is { } other && StyleOf(other.skillId) == StyleOf(mountSkill.skillId)
            && (other.quality < mountSkill.quality || (other.skillId == mountSkill.skillId && other.lv > mountSkill.lv)));

    public bool CheckCanSkillUp(MountInfo mountInfo) => SkillsOf(mountInfo.mountId).Any(CheckCanSkillExchange);

    public bool CheckCanSkillUp(MountInfo mountInfo, int pos_index) => CheckCanSkillExchange(GetMountSkill(mountInfo.mountId, pos_index));

    private static long CountOf(int item) => BackpackManager.Instance.OnGetGoodCount(item);

    private static int StyleOf(int skillId) => GameTables.Instance.Row<ZuoQiJiNeng>(skillId)?.style ?? 0;
}
