using GameData;
using Package;

namespace Game;

/// <summary>What a pet looks like.</summary>
public static partial class PetManagerBase
{
    public static int GetPlayerPetModel(int petId, int star, int wstar) =>
        DataReader<Pet>.Get(petId) is { } row ? GetPlayerPetModel(row, star, wstar) : 0;

    /// <param name="star">from 1</param>
    /// <param name="wstar">awakening stars: every second one brings another model</param>
    public static int GetPlayerPetModel(Pet dataPet, int star, int wstar) => PetGrowth.ModelOf(dataPet, star, wstar);

    /// <summary>How big it is in town.</summary>
    public static float GetCityPetModelZoom(Pet dataPet, int modelId) =>
        dataPet.model.IndexOf(modelId) is var index && index >= 0 && index < dataPet.zoom.Count ? dataPet.zoom[index] : 1;

    /// <summary>As the player's own one looks, or as it would at first.</summary>
    public static int GetSelfPetModel(Pet dataPet) =>
        FindOwn(dataPet) is { } pet ? GetPlayerPetModel(dataPet, pet.star, pet.holeNum / PetGrowth.SlotsOfStar) : dataPet.model.FirstOrDefault();

    /// <summary>None for one that the player doesn't have.</summary>
    public static List<int> GetSelfPetSkills(Pet dataPet) =>
        dataPet.model.Count > 0 && FindOwn(dataPet) is { } pet ? GetPlayerPetSkills(dataPet, pet.star) : [];

    /// <summary>Of the talents that it has at this star, also those that others of them replace.</summary>
    public static List<int> GetPlayerPetSkills(Pet dataPet, int star) =>
        [.. dataPet.talent.Zip(dataPet.talentStart).Where(talent => star >= talent.Second).SelectMany(static talent => SkillsOf(DataReader<ChongWuTianFu>.Get(talent.First)))];

    /// <summary>What kind of fighter it is, in a word.</summary>
    public static string GetPetTypeName(int type) => type < 1 ? "" : Words.Of(500900 + type);

    /// <summary>The mark of a kind that may not come along.</summary>
    public static SpriteRenderer? GetPetLimitType(int type) => GameDataUtils.GetIcon(370 + type);

    private static List<int> SkillsOf(ChongWuTianFu? talent) => (PetTalentEffect?)talent?.effect switch
    {
        PetTalentEffect.Skills or PetTalentEffect.ManualSkill => talent!.parameter,
        PetTalentEffect.OtherSkills or PetTalentEffect.BestSkills => talent!.parameter2,
        _ => [],
    };

    private static PetInfo? FindOwn(Pet dataPet) => PetManager.Instance.GetOwnPet((int)dataPet.id);

    /// <summary>The picture in lists, as the player's own pet looks now.</summary>
    public static SpriteRenderer? GetSelfPic(Pet dataPet) => IconAt(dataPet.pic, FindOwn(dataPet)?.star ?? 1);

    public static SpriteRenderer? GetSelfPetIcon(Pet dataPet) => IconAt(dataPet.icon, FindOwn(dataPet)?.star ?? 1);

    public static SpriteRenderer? GetPlayerPetIcon(Pet dataPet, int star) => IconAt(dataPet.icon, star);

    /// <summary>The small picture, as the player's own pet looks now.</summary>
    public static SpriteRenderer? GetSelfPetIcon2(Pet dataPet) => GetPlayerPetIcon2(dataPet, FindOwn(dataPet)?.star ?? 1);

    public static SpriteRenderer? GetPlayerPetIcon2(Pet dataPet, int star) => IconAt(dataPet.icon2, star);

    /// <summary>The place behind the pet in the window.</summary>
    public static string GetBackground(int type) => "bg_pet" + type;

    /// <summary>The mark of what it is good at, and the word for it.</summary>
    public static SpriteRenderer? GetPetType(Pet dataPet) => GameDataUtils.GetIcon(350 + dataPet.petType);

    public static SpriteRenderer? GetPetZi(Pet dataPet) => GameDataUtils.GetIcon(360 + dataPet.petType);

    /// <summary>Stars beyond the list look like the first.</summary>
    private static SpriteRenderer? IconAt(List<int> byStar, int star) => byStar.Count == 0
        ? ResourceManagerBase.GetNullSprite()
        : GameDataUtils.GetIcon(byStar[star >= 1 && star <= byStar.Count ? star - 1 : 0]);
}
