using Package;

namespace Game;

/// <summary>The skills on its buttons, and those that it has outside of fights.</summary>
public partial class EntitySelf
{
    /// <summary>Seconds after a pet's arrival.</summary>
    private const float SecondPress = 1;

    private readonly IndexList<int, int> staticSkillInfo = new();

    /// <summary>The skills on the buttons of the pets.</summary>
    private readonly int[] petButtons = new int[BattleUIButtonID.BtnFuse3 - BattleUIButtonID.BtnFuse1 + 1];

    /// <summary>Since when they are there.</summary>
    private readonly float[] petButtonTimes = new float[BattleUIButtonID.BtnFuse3 - BattleUIButtonID.BtnFuse1 + 1];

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
        if (skillIndex > 0 && !IsOfPet(skillIndex))
        {
            ShowSkill(skillIndex, skillID);
        }
    }

    public override void RemoveSkill(int skillID)
    {
        var index = GetSkillIndexByID(skillID);
        base.RemoveSkill(skillID);
        if (index != 0 && !IsOfPet(index))
        {
            BattleBlackboard.Instance.RemoveSelfSkill(index);
        }
    }

    public override void ClearSkill()
    {
        base.ClearSkill();
        BattleBlackboard.Instance.ClearSelfSkill();
    }

    /// <summary>A pet's button calls it, and changes the role into it while it is out.</summary>
    public override void UpdateSkill()
    {
        base.UpdateSkill();
        for (var i = 0; i < petButtons.Length; i++)
        {
            var index = BattleUIButtonID.BtnFuse1 + i;
            if (GetSkillOfButton(index) is var skillID && skillID != petButtons[i])
            {
                (petButtons[i], petButtonTimes[i]) = (skillID, FrameClock.Time);
                BattleBlackboard.Instance.RemoveSelfSkill(index); // and its cool-down
                ShowSkill(index, skillID);
            }
        }
    }

    /// <summary>Who presses a pet's button twice only wants it to come, not to be it at once.</summary>
    public bool IsSecondPress(int index) =>
        FindRitual(index) != 0 && FrameClock.Time - petButtonTimes[index - BattleUIButtonID.BtnFuse1] < SecondPress;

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

    public override bool HasActPointFor(GameData.Skill skill) => ActPoint + GlobalBattleNetwork.Instance.ActPointUnderWay + GetActPointOf(skill) >= 0;

    private void ShowSkill(int index, int skillID)
    {
        if (skillID != 0 && DataReader<GameData.Skill>.Get(skillID) is { } row)
        {
            var cost = -GetActPointOf(row);
            BattleBlackboard.Instance.AddSelfSkill(index, row.icon, cost, GetSkillManager()?.GetSkillCDByID(skillID) ?? default);
        }
    }
}
