using Package;

namespace Game;

/// <summary>The skills on its buttons, and those that it has outside of fights.</summary>
public partial class EntitySelf
{
    private readonly IndexList<int, int> staticSkillInfo = new();

    /// <summary>What the role has learned, whatever a fight gives it. Takes a copy.</summary>
    public IndexList<int, int> StaticSkillInfo
    {
        get => staticSkillInfo;
        set => Copy(value, staticSkillInfo);
    }

    public override void AddSkill(int skillIndex, int skillID, int skillLevel, List<BattleSkillAttrAdd>? skillAttrChange)
    {
        if (skillIndex > 0 && GetSkillIDByIndex(skillIndex) == skillID)
        {
            return;
        }
        base.AddSkill(skillIndex, skillID, skillLevel, skillAttrChange);
        if (skillIndex > 0 && DataReader<GameData.Skill>.Get(skillID) is { } row)
        {
            var cost = -(row.actionPoint + GetSkillActionPointVariationByType(row.skilltype));
            BattleBlackboard.Instance.AddSelfSkill(skillIndex, row.icon, cost, GetSkillManager()?.GetSkillCDByID(skillID) ?? default);
        }
    }

    public override void RemoveSkill(int skillID)
    {
        var index = GetSkillIndexByID(skillID);
        base.RemoveSkill(skillID);
        if (index != 0)
        {
            BattleBlackboard.Instance.RemoveSelfSkill(index);
        }
    }

    public override void ClearSkill()
    {
        base.ClearSkill();
        BattleBlackboard.Instance.ClearSelfSkill();
    }

    public void RefreshStaticSkills(List<BattleSkillInfo> skills)
    {
        ClearStaticSkill();
        foreach (var skill in skills)
        {
            if (skill.skillIdx < 1)
            {
                AddStaticSkill(skill.skillId);
            }
            else
            {
                AddStaticSkill(skill.skillIdx, skill.skillId);
            }
        }
    }

    public void ClearStaticSkill() => staticSkillInfo.Clear();

    public void AddStaticSkill(int skillIndex, int skillID) => staticSkillInfo.Add(skillIndex, skillID);

    public void AddStaticSkill(int skillID) => staticSkillInfo.AddValue(skillID);

    public void RemoveStaticSkill(int skillID) => staticSkillInfo.Remove(skillID);

    public List<int> GetStaticSkillSinglePart() => staticSkillInfo.GetSinglePart();

    public Dictionary<int, int> GetStaticSkillPairPart() => staticSkillInfo.GetPairPart();
}
