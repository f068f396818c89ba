using GameData;
using Package;

namespace Game;

/// <summary>What the pets bring into a fight that the client runs.</summary>
public partial class PetManager
{
    // The buttons of their skills.
    private const int SummonSkillIndex = 21;
    private const int FuseRitualSkillIndex = 101;

    /// <summary>Those that go with the player, in their order.</summary>
    public List<PetInfo> GetPetBattleInfo()
    {
        var formation = Formation.Find(formation => formation.formationId == CurrentFormationID)?.petFormationArr?.Int64Array ?? [];
        return [.. formation.Select(slot => MaplistPet.GetValueOrDefault(slot.value)).OfType<PetInfo>()];
    }

    /// <summary>Seconds that it stays when it is called.</summary>
    public int GetExistTime(PetInfo pet) => DataReader<Pet>.Get(pet.petId) is { } row && pet.star > 0 && pet.star <= row.keepTime.Count
        ? row.keepTime[pet.star - 1] + SkillDataManager.Instance.GetPetExistTimeChange(row)
        : 0;

    /// <summary>The owner's skill that calls it.</summary>
    /// <param name="index">its place among those that fight</param>
    public BattleSkillInfo? GetSummonSkillInfo(PetInfo pet, int index) => DataReader<Pet>.Get(pet.petId) is { } row
        ? new BattleSkillInfo { skillId = row.summonSkill, skillIdx = SummonSkillIndex + index }
        : null;

    /// <summary>It fights alone.</summary>
    public bool GetSummonMonopolize(PetInfo pet) => DataReader<Pet>.Get(pet.petId) is not { only: 0 };

    /// <summary>The owner's skill to change into it.</summary>
    public BattleSkillInfo? GetFuseRitualSkillInfo(PetInfo pet) => DataReader<Pet>.Get(pet.petId) is { } row
        ? new BattleSkillInfo { skillId = row.fuseNeedSkill, skillIdx = FuseRitualSkillIndex }
        : null;

    /// <summary>Its own skills.</summary>
    public List<BattleSkillInfo> GetSkillInfo(PetInfo pet) =>
        [.. PetEvoGlobal.GetSkills(pet).Select(skill => new BattleSkillInfo { skillIdx = skill.petSkillSlot, skillId = skill.petSkillId, skillLv = skill.petSkillLv })];

    /// <summary>Rows of attributes that its owner gets with it.</summary>
    public List<int> GetSummonOwnerAttrChange(PetInfo pet) => [.. PetEvoGlobal.GetAttributes(pet, PetTalentEffect.OwnerAttributes).Select(pair => pair.Template)];

    /// <summary>By the talent of another pet that must fight beside it: rows of attributes for its owner, or for itself.</summary>
    public XDict<int, int> GetCheckAttrChange(PetInfo pet, bool isForOwner)
    {
        var effect = isForOwner ? PetTalentEffect.OwnerAttributesByTalent : PetTalentEffect.OwnAttributesByTalent;
        var result = new XDict<int, int>();
        foreach (var (talent, template) in PetEvoGlobal.GetAttributes(pet, effect))
        {
            result.Add(talent, template);
        }
        return result;
    }
}
