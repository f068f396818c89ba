using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>What the pets bring into a fight.</summary>
public partial class PetManager
{
    // The buttons of their skills.
    private const int SummonSkillIndex = 21;
    private const int ManualSkillIndex = 41;
    private const int FuseRitualSkillIndex = 101;

    /// <summary>A talent that lets its pet be called once more.</summary>
    private const int SecondCall = 80002;
    private const int TrialTalentLevel = 5;

    /// <summary>The pet to try in the first fight of all. None when it could not be made, which is said once.</summary>
    private List<PetInfo>? m_experiencePets;

    /// <summary>Those that go with the player, in their order.</summary>
    public List<PetInfo> GetPetBattleInfo(InstanceType mapType) =>
        mapType == InstanceType.Experience ? GetExperiencePets() : [.. GetCurrentPetFormation().Select(MaplistPet.GetValueOrDefault).OfType<PetInfo>()];

    public List<PetInfo> GetExperiencePets()
    {
        if (m_experiencePets == null)
        {
            m_experiencePets = [];
            if (CreateExperiencePet() is { } pet)
            {
                m_experiencePets.Add(pet);
            }
        }
        return m_experiencePets;
    }

    /// <summary>What the player can do while being the pet.</summary>
    public List<int> GetFuseSkill(Pet dataPet) => [.. dataPet.fuseSkill.Where(skill => skill.key == SelfType).Select(skill => skill.value)];

    /// <summary>Seconds that it stays when it is called.</summary>
    public int GetExistTime(PetInfo? petInfo) => RowOf(petInfo) is { } row && petInfo!.star > 0 && petInfo.star <= row.keepTime.Count
        ? row.keepTime[petInfo.star - 1] + SkillDataManager.Instance.GetPetExistTimeChange(row)
        : 0;

    /// <summary>The owner's skill that calls it.</summary>
    /// <param name="index">its place among those that fight</param>
    public BattleSkillInfo? GetSummonSkillInfo(PetInfo? petInfo, int index) =>
        RowOf(petInfo) is { } row ? new BattleSkillInfo { skillId = row.summonSkill, skillIdx = SummonSkillIndex + index, skillLv = 1 } : null;

    /// <summary>It fights alone.</summary>
    public bool GetSummonMonopolize(PetInfo? petInfo) => RowOf(petInfo) is not { only: 0 };

    public float GetSummonPoint(PetInfo? petInfo) => petInfo is { star: > 0 } ? RowOf(petInfo)?.summonEnergy ?? 0 : 0;

    /// <summary>0 for those who come once, -1 for who isn't grown.</summary>
    public float GetResummonPoint(PetInfo? petInfo) =>
        RowOf(petInfo) is not { } row || !petInfo!.talentIds.Contains(SecondCall) ? 0
        : petInfo.star < 1 ? -1
        : row.summonEnergy;

    /// <summary>What the player can do with it at hand; 0 for nothing.</summary>
    public int GetSupportSkill(int petID) => DataReader<Pet>.Get(petID)?.supportSkill.Find(skill => skill.key == SelfType)?.value ?? 0;

    // Action points that these skills take.

    public int GetManualSkillBound(PetInfo? petInfo) => RowOf(petInfo)?.manualSkillAP ?? int.MaxValue;

    public int GetFuseRitualSkillBound(PetInfo? petInfo) => RowOf(petInfo)?.fuseAP ?? int.MaxValue;

    /// <summary>The owner's skill that sets off one of the pet's.</summary>
    public BattleSkillInfo? GetManualSkillInfo(PetInfo? petInfo, int index) =>
        petInfo != null && PetEvoGlobal.ManualSkill(petInfo) is [var skill, ..]
            ? new BattleSkillInfo { skillId = skill.roleSkillId, skillIdx = ManualSkillIndex + index, skillLv = 1 }
            : null;

    /// <summary>The owner's skill to change into it.</summary>
    public BattleSkillInfo? GetFuseRitualSkillInfo(PetInfo? petInfo) =>
        RowOf(petInfo) is { } row ? new BattleSkillInfo { skillId = row.fuseNeedSkill, skillIdx = FuseRitualSkillIndex, skillLv = 1 } : null;

    /// <summary>Its own skills.</summary>
    public List<BattleSkillInfo> GetSkillInfo(PetInfo petInfo) =>
        [.. PetEvoGlobal.GetSkills(petInfo, PetTalentEffect.Skills).Concat(PetEvoGlobal.ManualSkill(petInfo))
            .Select(skill => new BattleSkillInfo { skillIdx = skill.petSkillSlot, skillId = skill.petSkillId, skillLv = skill.petSkillLv })];

    public List<int> GetTalentIDs(PetInfo petInfo) => petInfo.petTalents.ConvertAll(static talent => talent.talentId);

    /// <summary>Rows of attributes that its owner gets with it.</summary>
    public List<int> GetSummonOwnerAttrChange(PetInfo petInfo) =>
        [.. PetEvoGlobal.GetSkills(petInfo, PetTalentEffect.OwnerAttributes).SelectMany(static talent => talent.templateIds ?? [])];

    // Rows of attributes by the talents of other pets that must fight beside it.

    public XDict<int, int> GetCheckOwnerAttrChange(PetInfo petInfo) => GetAttrByTalent(petInfo, PetTalentEffect.OwnerAttributesByTalent);

    public XDict<int, int> GetCheckPetSelfAttrChange(PetInfo petInfo) => GetAttrByTalent(petInfo, PetTalentEffect.OwnAttributesByTalent);

    /// <summary>The player's pet of this kind is out on the field.</summary>
    public bool InBattleContainsPet(int petId) =>
        GetPetInfoById(petId) is { } pet && EntityWorld.Instance.EntSelf is { } self && self.OwnedIDs.Contains(pet.id);

    private static int SelfType => EntityWorld.Instance.EntSelf?.TypeID ?? 0;

    private static Pet? RowOf(PetInfo? pet) => pet == null ? null : DataReader<Pet>.Get(pet.petId);

    private static XDict<int, int> GetAttrByTalent(PetInfo pet, PetTalentEffect effect)
    {
        var result = new XDict<int, int>();
        foreach (var talent in PetEvoGlobal.GetSkills(pet, effect))
        {
            foreach (var (other, template) in talent.templateIds!.Zip(talent.templateIds2!))
            {
                result.Add(other, template);
            }
        }
        return result;
    }

    private PetInfo? CreateExperiencePet()
    {
        var (id, attrsId) = (GetSetting("beginBattlePet"), GetSetting("beginBattlePetAttr"));
        if (DataReader<Pet>.Get(id) is not { } row)
        {
            Log.Error("没有找到宠物, id = " + id);
            return null;
        }
        if (DataReader<Attrs>.Get(attrsId) is not { } attrs)
        {
            Log.Error("没有找到属性, id = " + attrsId);
            return null;
        }
        var model = PetManagerBase.GetSelfPetModel(row);
        if (DataReader<AvatarModel>.Get(model) is not { speed: var speed })
        {
            return null;
        }
        var pet = new PetInfo
        {
            id = long.MaxValue, // no pet of a player has it
            petId = id,
            modelId = model,
            name = Words.Of(row.name),
            lv = 1,
            exp = 1,
            star = 1,
            quality = 1,
            publicBaseInfo = new PublicBaseInfo { simpleInfo = new SimpleBaseInfo { MoveSpeed = speed * 100 }, HpLmtMulAmend = 1, AtkMulAmend = 1 },
        };
        pet.fuseSkillIds.AddRange(GetFuseSkill(row));
        pet.talentIds.AddRange(row.talent);
        pet.petTalents.AddRange(row.talent.Select(static talent => new PetTalent { talentId = talent, talentLv = TrialTalentLevel }));
        foreach (var (type, value) in attrs.attrs.Zip(attrs.values))
        {
            UpdatePetAttr(pet, type, value);
        }
        return pet;
    }

    private static int GetSetting(string name) =>
        DataReader<GlobalParams>.Get(name) is { } row ? int.Parse(GameDataUtils.SplitString4Dot0(row.value), CultureInfo.InvariantCulture) : 0;
}
