/*
 * Turns a behaviour tree's wish for a skill into a cast or a button press. Index and type are
 * first resolved to a skill id. The plain casts ask only for a free hand, while the Pack methods
 * run a chain of conditions that stops at the first failure. Aim writes owner.AITarget, which the
 * distance checks after it read, so the order of the chain matters. A chain that fails after Aim
 * leaves the new target in place.
 */
using AIMind;
using GameData;

namespace EntitySubSystem;

// How it uses skills: by itself, or by the buttons that a player would press.
public abstract partial class AIManager
{
    /// <summary>
    /// Without a skill manager the comparison with true gives false. Target, distance and cooldown
    /// are not looked at here.
    /// </summary>
    public bool CastSkillBySkillID(int skillID) => IsHandFree && owner.GetSkillManager()?.ClientCastSkillByID(skillID) == true;

    public bool CastSkillBySkillIndex(int skillIndex) => owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && CastSkillBySkillID(skillID);

    public bool CastSkillBySkillType(int skillType) => GetSkillIDBySkillType(skillType) is not 0 and var skillID && CastSkillBySkillID(skillID);

    /// <summary>Only those who play a role have buttons.</summary>
    public virtual bool PressIcon(int icon, int count, int interval) => false;

    public bool PackTryToCastSkillBySkillID(int skillID, int random, DistanceRule rule) => TryToCast(skillID, random, rule, false);

    public bool PackTryToCastSkillBySkillIndex(int skillIndex, int random, DistanceRule rule) =>
        TryToCast(owner.GetSkillIDByIndex(skillIndex), random, rule, false);

    public bool PackTryToCastSkillBySkillType(int skillType, int random, DistanceRule rule) =>
        TryToCast(GetSkillIDBySkillType(skillType), random, rule, false);

    public bool PackTryToCastSkillBySkillIDAndLockOnTarget(int skillID, int random, DistanceRule rule) => TryToCast(skillID, random, rule, true);

    public bool PackTryToCastSkillBySkillIndexAndLockOnTarget(int skillIndex, int random, DistanceRule rule) =>
        TryToCast(owner.GetSkillIDByIndex(skillIndex), random, rule, true);

    public bool PackTryToCastSkillBySkillTypeAndLockOnTarget(int skillType, int random, DistanceRule rule) =>
        TryToCast(GetSkillIDBySkillType(skillType), random, rule, true);

    /// <summary>
    /// TryToPressIcon only prepares and checks; the result is that of PressIcon, which is false
    /// unless a subclass overrides it. The target chosen on the way stays even then.
    /// </summary>
    public bool PackTryToPressIcon(int skillIndex, int count, int interval, int random, DistanceRule rule, TargetRangeType rangeType) =>
        TryToPressIcon(skillIndex, random, rule, rangeType, false) && PressIcon(skillIndex, count, interval);

    public bool PackTryToPressIconByLockOnTarget(int skillIndex, int count, int interval, int random, DistanceRule rule, TargetRangeType rangeType) =>
        TryToPressIcon(skillIndex, random, rule, rangeType, true) && PressIcon(skillIndex, count, interval);

    /// <summary>What pressing the button would do; 0 for nothing.</summary>
    protected virtual int FindSkillOfIcon(int icon) => owner.GetSkillIDByIndex(icon);

    /// <summary>
    /// Aim comes before CheckTargetDistance because that one measures to the target just set. Aim
    /// succeeds only with a skill manager, which is why the last step can do without a null check.
    /// An unset rule skips the distance check.
    /// </summary>
    private bool TryToCast(int skillID, int random, DistanceRule rule, bool isLockedOn) =>
        IsHandFree
        && owner.ContainSkillID(skillID)
        && !IsInCD(skillID)
        && Aim(skillID, TargetRangeType.SkillRange, false, isLockedOn)
        && (!rule.IsSet || CheckTargetDistance(rule))
        && CheckRandom(random)
        && owner.GetSkillManager()!.ClientCastSkillByID(skillID);

    /// <summary>
    /// Unlike TryToCast, an unset rule here falls back to the reach of the skill in that slot, and
    /// the aim takes the skill's rush distance into account.
    /// </summary>
    private bool TryToPressIcon(int skillIndex, int random, DistanceRule rule, TargetRangeType rangeType, bool isLockedOn) =>
        FindSkillOfIcon(skillIndex) is not 0 and var skillID
        && Aim(skillID, rangeType, true, isLockedOn)
        && (rule.IsSet ? CheckTargetDistance(rule) : CheckTargetDistanceBySkillIndex(skillIndex))
        && DataReader<Skill>.Get(skillID) is { } skill
        && owner.HasActPointFor(skill)
        && CheckRandom(random);

    /// <param name="isLockedOn">only at the one whom the player has locked</param>
    private bool Aim(int skillID, TargetRangeType rangeType, bool isUseRushDistance, bool isLockedOn) => isLockedOn
        ? SetTargetFromLockOnTargetBySkillID(skillID, rangeType, isUseRushDistance)
        : SetTargetBySkillID(skillID, rangeType, isUseRushDistance, NeverReuse);
}
