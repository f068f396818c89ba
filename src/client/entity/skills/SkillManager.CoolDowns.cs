using GameData;

namespace EntitySubSystem;

// When it may use a skill again: after its entrance, after the skill itself, after others of its group, and after any active one.
public partial class SkillManager
{
    private readonly Dictionary<int, DateTime> skillCastTime = [];

    /// <summary>By the group of skills that it holds back.</summary>
    private readonly Dictionary<int, CoolDown> skillGroupPublicCDAndTime = [];
    private DateTime lastPositiveSkillTime;

    public DateTime DebutTime { get; private set; } = DateTime.MaxValue;

    /// <summary>Milliseconds between two active skills.</summary>
    protected float PositiveSkillInterval { get; set; }

    public virtual void SetDebutCD() => DebutTime = SteadyClock.Now;

    public bool CheckSkillInCDByID(int skillID) =>
        FindSkill(skillID) is not { } skill || DebutTime == DateTime.MaxValue || FindCoolDown(skill).GetLeft(SteadyClock.Now) > 0;

    public KeyValuePair<float, DateTime> GetSkillCDByID(int skillID)
    {
        if (DebutTime == DateTime.MaxValue || FindSkill(skillID) is not { } skill)
        {
            return new(float.MaxValue, DateTime.MaxValue);
        }
        var coolDown = FindCoolDown(skill);
        return new(coolDown.Total, coolDown.Begin);
    }

    protected virtual void MarkCD(Skill skill)
    {
        var now = SteadyClock.Now;
        skillCastTime[skill.id] = now;
        if (skill.type3 == ActiveSkill)
        {
            lastPositiveSkillTime = now;
        }
        foreach (var group in skill.groupCd)
        {
            if (skillGroupPublicCDAndTime.GetValueOrDefault(group.key).GetLeft(now) <= group.value)
            {
                skillGroupPublicCDAndTime[group.key] = new CoolDown(group.value, now);
            }
        }
    }

    /// <summary>Of all that hold the skill back, what lasts longest. Nothing of length 0 when it is free.</summary>
    private CoolDown FindCoolDown(Skill skill)
    {
        var now = SteadyClock.Now;
        var longest = new CoolDown(0, DebutTime);
        var left = 0.0;
        Compare(new CoolDown(skill.initCd, DebutTime));
        if (skillCastTime.TryGetValue(skill.id, out var cast))
        {
            Compare(new CoolDown(skill.cd + owner.GetSkillCDVariationByType(skill.skilltype), cast));
        }
        Compare(skillGroupPublicCDAndTime.GetValueOrDefault(skill.group));
        if (skill.type3 == ActiveSkill)
        {
            Compare(new CoolDown(PositiveSkillInterval, lastPositiveSkillTime));
        }
        return longest;

        void Compare(CoolDown other)
        {
            if (other.GetLeft(now) > left)
            {
                (longest, left) = (other, other.GetLeft(now));
            }
        }
    }

    private void ResetCoolDowns()
    {
        DebutTime = DateTime.MaxValue;
        skillCastTime.Clear();
        skillGroupPublicCDAndTime.Clear();
    }

    /// <param name="Total">milliseconds</param>
    private readonly record struct CoolDown(float Total, DateTime Begin)
    {
        public double GetLeft(DateTime now) => Total - (now - Begin).TotalMilliseconds;
    }
}
