/*
 * Chooses owner.AITarget, which the distance checks and the moves by skill work with afterwards. A
 * target comes either from the skill manager's search or from the one the player has locked, and
 * either way the skill manager judges it by skill, range and rush. Index and type are resolved to
 * an id first; 0 means no skill and gives false.
 */
namespace EntitySubSystem;

// Whom its tree lets it aim at.
public abstract partial class AIManager
{
    /// <summary>
    /// Lies below any draw from 1 to 100, so the target just found is kept.
    /// </summary>
    private const float NeverReuse = -1;

    public bool SetEnemyTargetType(int mode)
    {
        owner.CurEnemyTargetFixType = (EnemyTargetFixType)mode;
        return true;
    }

    public bool ResetEnemyTargetType() => SetEnemyTargetType((int)EnemyTargetFixType.None);

    public bool SetTargetBySkillID(int skillID, TargetRangeType rangeType, bool isUseRushDistance, float reuseRate)
    {
        if (owner.GetSkillManager() is not { } skills)
        {
            return false;
        }
        // Must be read before the search, which may replace owner.AITarget.
        var previous = owner.AITarget;
        var rush = GetRush(skillID, isUseRushDistance);
        if (!skills.SetTargetBySkillID(skillID, rangeType, rush))
        {
            return false;
        }
        // The old target returns only if the draw is below the rate and it still passes the same
        // check: a rate of 51 tries it for 1 to 50.
        if (Random.Shared.Next(1, 101) < reuseRate && skills.CheckTargetBySkillID(previous, skillID, rangeType, rush))
        {
            owner.AITarget = previous;
        }
        return true;
    }

    public bool SetTargetBySkillIndex(int skillIndex, TargetRangeType rangeType, bool isUseRushDistance, float reuseRate) =>
        owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && SetTargetBySkillID(skillID, rangeType, isUseRushDistance, reuseRate);

    public bool SetTargetBySkillType(int skillType, TargetRangeType rangeType, bool isUseRushDistance, float reuseRate) =>
        GetSkillIDBySkillType(skillType) is not 0 and var skillID && SetTargetBySkillID(skillID, rangeType, isUseRushDistance, reuseRate);

    public bool SetTargetFromLockOnTargetBySkillID(int skillID, TargetRangeType rangeType, bool isUseRushDistance)
    {
        var target = EntityWorld.Instance.LockOnTarget;
        if (owner.GetSkillManager()?.CheckTargetBySkillID(target, skillID, rangeType, GetRush(skillID, isUseRushDistance)) != true)
        {
            return false;
        }
        // Written only after the check has passed, so a refusal keeps the former target.
        owner.AITarget = target;
        return true;
    }

    public bool SetTargetFromLockOnTargetBySkillIndex(int skillIndex, TargetRangeType rangeType, bool isUseRushDistance) =>
        owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && SetTargetFromLockOnTargetBySkillID(skillID, rangeType, isUseRushDistance);

    public bool SetTargetFromLockOnTargetBySkillType(int skillType, TargetRangeType rangeType, bool isUseRushDistance) =>
        GetSkillIDBySkillType(skillType) is not 0 and var skillID && SetTargetFromLockOnTargetBySkillID(skillID, rangeType, isUseRushDistance);

    /// <summary>
    /// Hands on 0 when rush is not wanted or the skill has no row.
    /// </summary>
    private static float GetRush(int skillID, bool isUsed) => isUsed ? DataReader<GameData.Skill>.Get(skillID)?.rush ?? 0 : 0;

    /// <summary>One of several is drawn; 0 without any.</summary>
    private int GetSkillIDBySkillType(int skillType)
    {
        // Skills without a row match no type. Each call draws anew, so a caller that needs the
        // same skill twice must keep the id.
        var skills = owner.GetSkillAllValue().FindAll(skillID => DataReader<GameData.Skill>.Get(skillID)?.skilltype == skillType);
        return skills.Count == 0 ? 0 : skills[Random.Shared.Next(skills.Count)];
    }
}
