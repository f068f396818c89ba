/*
 * Keeps an entity's skill ids in one IndexList, some under a slot number and some without, beside
 * tables for level, attribute additions and offsets by skill type. SetSkills empties the ids,
 * levels and offsets and fills them again from the battle info. AddSkill stores the id first and
 * then leaves the rest to SetSkillData, which ends in UpdateSkill. That hands the full list of ids
 * to the condition manager, so a change of the ids should be followed by it.
 */
using Package;

namespace Game;

/// <summary>Its skills: those that stand in a slot and those that come by themselves.</summary>
public abstract partial class EntityParent
{
    private readonly IndexList<int, int> skillInfo = new();
    private readonly Dictionary<int, int> skillLevel = [];
    /// <summary>
    /// Keyed by skill ID, then by attribute; SetSkillData has already summed the entries.
    /// </summary>
    private readonly XDict<int, XDict<AttrType, BattleSkillAttrAdd>> skillAttrChange = new();
    private readonly List<BattleSkillExtend> skillExtend = [];

    /// <summary>Takes a copy of what it is given.</summary>
    public virtual IndexList<int, int> SkillInfo
    {
        get => skillInfo;
        // Only copies and doesn't call UpdateSkill; SetSkillDic does both.
        set => Copy(value, skillInfo);
    }

    /// <param name="skillIndex">from 1; anything below stands in no slot</param>
    /// <param name="skillAttrChange">what the skill adds to the attributes while it strikes</param>
    public virtual void AddSkill(int skillIndex, int skillID, int skillLevel, List<BattleSkillAttrAdd>? skillAttrChange)
    {
        if (skillIndex < 1)
        {
            // Goes through the virtual overload, so an override of that one also sees skills that
            // arrive with an index below 1.
            AddSkill(skillID, skillLevel, skillAttrChange);
            return;
        }
        skillInfo.Add(skillIndex, skillID);
        // In here skillLevel and skillAttrChange are the parameters, which hide the fields of the
        // same name; the fields are written in SetSkillData.
        SetSkillData(skillID, skillLevel, skillAttrChange);
    }

    public virtual void AddSkill(int skillID, int skillLevel, List<BattleSkillAttrAdd>? skillAttrChange)
    {
        skillInfo.AddValue(skillID);
        SetSkillData(skillID, skillLevel, skillAttrChange);
    }

    public virtual void RemoveSkill(int skillID)
    {
        // Touches the ids only. GetSkillLevelByID goes on giving the stored level until it is
        // cleared or written anew.
        skillInfo.Remove(skillID);
        UpdateSkill();
    }

    public virtual void ClearSkill()
    {
        skillInfo.Clear();
        UpdateSkill();
    }

    public virtual void SetSkillDic(IndexList<int, int> newSkillDic)
    {
        SkillInfo = newSkillDic;
        UpdateSkill();
    }

    /// <summary>
    /// Passes on the whole list, not the change. Without a condition manager nothing happens.
    /// </summary>
    public virtual void UpdateSkill() => GetConditionManager()?.RegistCounterSkillCondition(GetSkillAllValue());

    public void ClearSkillLevel() => skillLevel.Clear();

    public void ClearSkillExtend() => skillExtend.Clear();

    public List<int> GetSkillSinglePart() => skillInfo.GetSinglePart();

    public Dictionary<int, int> GetSkillPairPart() => skillInfo.GetPairPart();

    /// <summary>Each skill once, those in slots first.</summary>
    public List<int> GetSkillAllValue() => skillInfo.GetAllValue();

    public bool ContainSkillIndex(int index) => skillInfo.ContainsKey(index);

    public bool ContainSkillID(int skillID) => skillInfo.ContainsValue(skillID);

    /// <summary>0 for an empty slot.</summary>
    public int GetSkillIDByIndex(int index) => skillInfo.ContainsKey(index) ? skillInfo[index] : 0;

    /// <summary>The first slot that holds the skill; 0 for one without a slot.</summary>
    public int GetSkillIndexByID(int skillID) => skillInfo.GetPairPart().FirstOrDefault(slot => slot.Value == skillID).Key;

    /// <summary>
    /// A skill that was never set counts as level 1, the same floor that SetSkillData applies.
    /// </summary>
    public int GetSkillLevelByID(int skillID) => skillLevel.GetValueOrDefault(skillID, 1);

    /// <summary>
    /// Null means the skill was never set; one set without additions gives an empty table.
    /// </summary>
    public XDict<AttrType, BattleSkillAttrAdd>? GetSkillAttrChangeByID(int skillID) =>
        skillAttrChange.TryGetValue(skillID, out var changes) ? changes : null;

    /// <summary>Milliseconds that come to the cool-down of all skills of a type.</summary>
    public int GetSkillCDVariationByType(int skillType) => SumExtends(skillType, static extend => extend.cdOffset);

    public int GetSkillActionPointVariationByType(int skillType) => SumExtends(skillType, static extend => extend.actPointOffset);

    /// <summary>What a cast does to the action points: most take some.</summary>
    public int GetActPointOf(GameData.Skill skill) => skill.actionPoint + GetSkillActionPointVariationByType(skill.skilltype);

    /// <summary>
    /// Costs are negative, hence the sum. With 100 points, a skill of -120 and an offset of 30 the
    /// cost is -90, which leaves 10 and passes; without the offset it would be -20 and fail.
    /// </summary>
    public virtual bool HasActPointFor(GameData.Skill skill) => ActPoint + GetActPointOf(skill) >= 0;

    /// <summary>
    /// ClearSkill reports an empty list and each AddSkill the list so far, so three skills bring
    /// four calls of UpdateSkill unless an override changes that.
    /// </summary>
    private void SetSkills(BattleBaseInfo info)
    {
        ClearSkill();
        ClearSkillLevel();
        ClearSkillExtend();
        skillExtend.AddRange(info.skillExs); // the buttons show costs with them
        foreach (var skill in info.skills)
        {
            AddSkill(skill.skillIdx, skill.skillId, skill.skillLv, skill.attrAdd);
        }
    }

    protected static void Copy(IndexList<int, int> from, IndexList<int, int> to)
    {
        // Read before the target is emptied, so a null source fails while the target is still
        // whole.
        var (slots, others) = (from.GetPairPart(), from.GetSinglePart());
        to.Clear();
        foreach (var (index, skillID) in slots)
        {
            to.Add(index, skillID);
        }
        others.ForEach(to.AddValue);
    }

    /// <summary>
    /// Adds up the offsets of all entries of the type: -500 and -300 for type 2 give -800, and an
    /// entry for type 3 is passed over. Without a match the result is 0.
    /// </summary>
    private int SumExtends(int skillType, Func<BattleSkillExtend, int> offset)
    {
        var sum = 0;
        foreach (var extend in skillExtend)
        {
            if (extend.skillType == skillType)
            {
                sum += offset(extend);
            }
        }
        return sum;
    }

    private void SetSkillData(int skillID, int level, List<BattleSkillAttrAdd>? changes)
    {
        // Levels of 0 and below are stored as 1.
        skillLevel[skillID] = Math.Max(level, 1);
        var sums = new XDict<AttrType, BattleSkillAttrAdd>();
        foreach (var change in changes ?? [])
        {
            var type = (AttrType)change.attrType;
            if (!sums.TryGetValue(type, out var sum))
            {
                // Sums go into a new object, so the entries that came in stay unchanged. Two
                // entries for one attribute with multiAdd 5 and 7 end up as a single one with 12.
                sums.Add(type, sum = new BattleSkillAttrAdd { attrType = change.attrType });
            }
            sum.multiAdd += change.multiAdd;
            sum.addiAdd += change.addiAdd;
        }
        // Replaces what an earlier call stored, even with an empty table when there are no
        // changes, so old additions don't linger.
        skillAttrChange.AddOrReplace(skillID, sums);
        // Comes last, so that whoever reacts finds the level and additions in place.
        UpdateSkill();
    }
}
