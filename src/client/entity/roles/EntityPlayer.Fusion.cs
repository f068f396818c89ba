using GameData;
using Package;

namespace Game;

/// <summary>A player can change into a pet for a while: then it has the pet's body and skills.</summary>
public partial class EntityPlayer
{
    /// <summary>The slot of the skills that change a role into its pets. All that are out share it.</summary>
    private const int RitualIndex = 101;

    private readonly IndexList<int, int> skillDicBackUp = new();

    /// <summary>The pet's row; 0 while it is itself, and for the pets of others.</summary>
    public int FusePetID { get; set; }

    /// <summary>The skills that it had before. Takes a copy.</summary>
    public IndexList<int, int> SkillDicBackUp
    {
        get => skillDicBackUp;
        set => Copy(value, skillDicBackUp);
    }

    /// <summary>Another body thinks differently. Its own look was only covered, so it needs nothing to come back.</summary>
    public override bool IsFuse
    {
        get => base.IsFuse;
        set
        {
            if (!value)
            {
                FusePetID = ExteriorUnit.FormModelID = 0;
            }
            base.IsFuse = value;
            if (GetAIManager() is { } ai && ai.IsAIActive())
            {
                ai.Deactive();
                ai.Active();
            }
        }
    }

    /// <param name="petID">of the pet itself; those of others have no row here</param>
    public void Fuse(long petID, int fuseModelId, List<BattleSkillInfo> skills)
    {
        FusePetID = PetManager.Instance.GetPetInfo(petID)?.petId ?? 0;
        ExteriorUnit.FormModelID = fuseModelId;
        IsFuse = true;
        SkillDicBackUp = SkillInfo;
        Learn(skills);
    }

    public void Defuse(List<BattleSkillInfo> skills)
    {
        IsFuse = false;
        Learn(skills);
    }

    /// <summary>The death of a changed one has been shown: it lies there as itself.</summary>
    public virtual void DieEndDefuse()
    {
        Defuse();
        IsDieEnd = true;
    }

    /// <summary>Who comes later takes the slot that pets share; the others' skills are still known.</summary>
    public override void AddSkill(int skillIndex, int skillID, int skillLevel, List<BattleSkillAttrAdd>? skillAttrChange)
    {
        if (skillIndex == RitualIndex && !ContainSkillID(skillID))
        {
            AddSkill(skillID, skillLevel, skillAttrChange);
        }
        base.AddSkill(skillIndex, skillID, skillLevel, skillAttrChange);
    }

    public override void RemoveSkill(int skillID)
    {
        skillDicBackUp.Remove(skillID);
        base.RemoveSkill(skillID);
    }

    /// <summary>What a button casts now: that of a pet which is out changes its owner into it.</summary>
    public int GetSkillOfButton(int index) => FindRitual(index) is not 0 and var ritual ? ritual : GetSkillIDByIndex(index);

    /// <param name="index">a pet's button</param>
    /// <returns>0 while it isn't out</returns>
    public int FindRitual(int index) =>
        IsOfPet(index)
        && GetSkillIDByIndex(index) is not 0 and var call
        && DataReader<Pet>.DataList.Find(pet => pet.summonSkill == call) is { fuseNeedSkill: not 0 and var ritual }
        && ContainSkillID(ritual)
            ? ritual
            : 0;

    protected static bool IsOfPet(int index) => index is >= BattleUIButtonID.BtnFuse1 and <= BattleUIButtonID.BtnFuse3;

    protected void Defuse()
    {
        var own = new IndexList<int, int>();
        Copy(SkillDicBackUp, own);
        IsFuse = false;
        ClearSkill();
        foreach (var (index, skillID) in own.GetPairPart())
        {
            AddSkill(index, skillID, GetSkillLevelByID(skillID), GetSkillAttrChangeByID(skillID)?.Values);
        }
        own.GetSinglePart().ForEach(skillID => AddSkill(skillID, GetSkillLevelByID(skillID), GetSkillAttrChangeByID(skillID)?.Values));
    }

    private void Learn(List<BattleSkillInfo> skills)
    {
        ClearSkill();
        skills.ForEach(skill => AddSkill(skill.skillIdx, skill.skillId, skill.skillLv, skill.attrAdd));
    }
}
