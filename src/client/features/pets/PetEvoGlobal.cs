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
    /// <summary>Talents of a kind of pet, in their order.</summary>
    /// <param name="type">1 skills, 2 what works by itself</param>
    public static List<int> GetIds(int petId, int type) =>
        DataReader<Pet>.Get(petId)?.talent.FindAll(id => DataReader<ChongWuTianFu>.Get(id)?.type == type) ?? [];

    /// <summary>1 for talents that the player's pet doesn't have yet.</summary>
    public static int GetSkillLv(int petId, int talentId) =>
        PetManager.Instance.GetPetInfoById(petId)?.petTalents.Find(talent => talent.talentId == talentId)?.talentLv ?? 1;

    public static TianFuDengJiGuiZe? GetTianFuDengJiGuiZeRow(int talentId, int level) =>
        DataReader<ChongWuTianFu>.Get(talentId) is { } row ? PetGrowth.LevelOf(GameTables.Instance, row.lvRuleId, level) : null;

    public static bool IsMaxSkillLv(int talentId, int level) => GetTianFuDengJiGuiZeRow(talentId, level + 1) == null;

    public static string GetName(int talentId) => DataReader<ChongWuTianFu>.Get(talentId) is { } row ? Words.Of(row.name) : "";

    /// <summary>What a level of it does, with its numbers. Where the levels have little in common each has a text of its own.</summary>
    public static string GetDesc(int talentId, int level)
    {
        var row = GetTianFuDengJiGuiZeRow(talentId, level);
        var text = DataReader<ChongWuTianFu>.Get(talentId) is { describe: > 0 and var shared } ? shared : row?.describe ?? 0;
        return text > 0 ? Words.Of(text, [.. row?.describeValue.Select(static value => (object)value) ?? [0, 0, 0]]) : "";
    }

    /// <summary>Stars, or 100 more than awakening stars, that it takes.</summary>
    public static int GetRequireStar(int petId, int talentId) =>
        DataReader<Pet>.Get(petId) is { } row && row.talent.IndexOf(talentId) is >= 0 and var index ? row.talentStart.ElementAtOrDefault(index) : -1;

    public static bool IsEnoughStar(int petId, int talentId) =>
        PetManager.Instance.GetPetInfoById(petId) is { } pet && PetGrowth.IsOpen(GetRequireStar(petId, talentId), pet.star, pet.holeNum);

    /// <summary>But for what it takes.</summary>
    public static bool IsOneSkillCanLvUp(int petId, int talentId) => GetSkillLv(petId, talentId) is var level
        && !IsMaxSkillLv(talentId, level) && IsEnoughStar(petId, talentId) && level < PetManager.Instance.GetPetLevel(petId) && PetManager.Instance.GetSkillPoint() > 0;

    public static bool IsEnoughMaterail(int talentId, int level) => GetTianFuDengJiGuiZeRow(talentId, level) is not { item: [var item, ..], num: [var count, ..] }
        || BackpackManager.Instance.OnGetGoodCount(item) >= count;

    public static bool IsSkillsCanLvUp(int petId) => GetIds(petId, 1).Exists(talent => IsOneSkillCanLvUp(petId, talent) && IsEnoughMaterail(talent, GetSkillLv(petId, talent) + 1));

    /// <summary>What its talents of this kind give, one for each skill, or for each talent that gives attributes.</summary>
    public static List<PetAttribute> GetSkills(PetInfo pet, PetTalentEffect effect)
    {
        var result = new List<PetAttribute>();
        foreach (var (row, level) in GetTalents(pet, effect).Where(static talent => talent.Level > 0))
        {
            switch (effect)
            {
                case PetTalentEffect.Skills:
                    result.AddRange(GetSkillsOf(pet, row).Zip(row.parameter2, (skill, slot) => new PetAttribute { petSkillId = skill, petSkillLv = level, petSkillSlot = slot }));
                    break;
                case PetTalentEffect.OwnerAttributes:
                    result.Add(new PetAttribute { templateIds = GetTemplates(row.parameter, level) });
                    break;
                case PetTalentEffect.OwnerAttributesByTalent or PetTalentEffect.OwnAttributesByTalent:
                    result.Add(new PetAttribute { templateIds = row.parameter, templateIds2 = GetTemplates(row.parameter2, level) });
                    break;
            }
        }
        return result;
    }

    /// <summary>One at most.</summary>
    public static List<PetAttribute> ManualSkill(PetInfo pet)
    {
        if (GetTalents(pet, PetTalentEffect.ManualSkill).FirstOrDefault() is not { Row: { } row } talent)
        {
            return [];
        }
        var other = GetTalents(pet, PetTalentEffect.BestSkills).LastOrDefault(best => best.Row.parameter.FirstOrDefault() == row.id).Row
            ?? GetTalents(pet, PetTalentEffect.OtherSkills).FirstOrDefault(better => better.Row.parameter.FirstOrDefault() == row.id).Row;
        return
        [
            new PetAttribute
            {
                petSkillId = other?.parameter2.FirstOrDefault() ?? row.parameter.FirstOrDefault(),
                petSkillLv = talent.Level,
                petSkillSlot = row.parameter2.ElementAtOrDefault(1),
                roleSkillId = row.parameter2.FirstOrDefault(),
                roleSkillLv = 1,
            },
        ];
    }

    /// <summary>Its own, or those of the one other talent that may replace them.</summary>
    private static List<int> GetSkillsOf(PetInfo pet, ChongWuTianFu row)
    {
        var other = GetTalents(pet, PetTalentEffect.BestSkills).Concat(GetTalents(pet, PetTalentEffect.OtherSkills)).FirstOrDefault().Row;
        return other?.parameter.FirstOrDefault() == row.id ? other.parameter2 : row.parameter;
    }

    /// <summary>Those without a row of their own at this level give nothing.</summary>
    private static List<int> GetTemplates(List<int> attributes, int level) =>
        attributes.ConvertAll(id => DataReader<TianFuShuXing>.Get($"{id}_{level}")?.attributeTemplateID ?? 0);

    private static IEnumerable<(ChongWuTianFu Row, int Level)> GetTalents(PetInfo pet, PetTalentEffect effect) =>
        from talent in pet.petTalents
        let row = DataReader<ChongWuTianFu>.Get(talent.talentId)
        where row != null && row.effect == (int)effect
        select (row, talent.talentLv);
}
