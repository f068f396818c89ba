using GameData;
using Package;

namespace Game;

/// <summary>What a talent of a pet gives, as its row numbers it.</summary>
public enum PetTalentEffect
{
    Skills = 10,

    /// <summary>One that its owner sets off.</summary>
    ManualSkill = 11,
    OwnerAttributes = 12,
    OwnerAttributesByTalent = 13,
    OwnAttributesByTalent = 14,

    /// <summary>Other skills for those of another talent. The second kind goes before the first.</summary>
    OtherSkills = 15,
    BestSkills = 21,
}

/// <summary>The rules of the talents of pets.</summary>
public static partial class PetEvoGlobal
{
    /// <summary>The skills that its talents give it, with the slots they take.</summary>
    public static List<(int petSkillId, int petSkillLv, int petSkillSlot)> GetSkills(PetInfo pet)
    {
        var better = GetTalents(pet, PetTalentEffect.BestSkills).Concat(GetTalents(pet, PetTalentEffect.OtherSkills)).Select(talent => talent.Row).ToList();
        var result = new List<(int, int, int)>();
        foreach (var (row, level) in GetTalents(pet, PetTalentEffect.Skills))
        {
            var skills = better.FirstOrDefault() is { parameter: [var replaced, ..] } other && replaced == row.id ? other.parameter2 : row.parameter;
            result.AddRange(skills.Zip(row.parameter2, (skill, slot) => (skill, level, slot)));
        }
        foreach (var (row, level) in GetTalents(pet, PetTalentEffect.ManualSkill).Take(1))
        {
            var other = better.Find(other => other.parameter.FirstOrDefault() == row.id);
            result.Add((other?.parameter2.FirstOrDefault() ?? row.parameter.FirstOrDefault(), level, row.parameter2.ElementAtOrDefault(1)));
        }
        return result;
    }

    /// <summary>Rows of attributes, each with the talent that another pet must have, where one is asked for.</summary>
    public static IEnumerable<(int Talent, int Template)> GetAttributes(PetInfo pet, PetTalentEffect effect) =>
        from talent in GetTalents(pet, effect)
        let isByTalent = effect != PetTalentEffect.OwnerAttributes
        from pair in talent.Row.parameter.Zip(isByTalent ? talent.Row.parameter2 : talent.Row.parameter)
        let attribute = DataReader<TianFuShuXing>.Get($"{pair.Second}_{talent.Level}")
        where attribute != null
        select (pair.First, attribute.attributeTemplateID);

    private static IEnumerable<(ChongWuTianFu Row, int Level)> GetTalents(PetInfo pet, PetTalentEffect effect) =>
        from talent in pet.petTalents
        let row = DataReader<ChongWuTianFu>.Get(talent.talentId)
        where row != null && row.effect == (int)effect && talent.talentLv > 0
        select (row, talent.talentLv);
}
