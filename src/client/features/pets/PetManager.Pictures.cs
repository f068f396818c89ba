using GameData;

namespace Game;

/// <summary>Frames, names and numbers of pets, by their stars.</summary>
public partial class PetManager
{
    private static readonly string[] QualityIcons = ["pet_icon_D", "pet_icon_C", "pet_icon_B", "pet_icon_A", "pet_icon_S", "pet_icon_SS"];

    public static SpriteRenderer? GetPetFrame01(int upgrade_level) => GameTables.Instance.Row<PetConversion>(upgrade_level) is { } row
        ? GameDataUtils.GetItemFrameByColor(row.frameQY)
        : ResourceManagerBase.GetNullSprite();

    /// <summary>What lies around the first.</summary>
    public static SpriteRenderer? GetPetFrame02(int upgrade_level) => GameTables.Instance.Row<PetConversion>(upgrade_level) is { frameID: > 0 } row
        ? GameDataUtils.GetIcon(row.frameID)
        : ResourceManagerBase.GetNullSprite();

    public static SpriteRenderer? GetPetFrameSquare(int upgrade_level) =>
        GameTables.Instance.Row<PetConversion>(upgrade_level) is { } row && GameTables.Instance.Row<PinZhiYanSe>(row.frameQY) is { } frame
            ? ResourceManager.GetIconSprite(frame.name)
            : ResourceManagerBase.GetNullSprite();

    /// <summary>A letter. Stars beyond the last letter keep it.</summary>
    public static string GetQualityIconName(int star) => QualityIcons[Math.Clamp(star, 1, QualityIcons.Length) - 1];

    public static SpriteRenderer? GetPetQualityIcon(int star) => ResourceManager.GetIconSprite(GetQualityIconName(star));

    /// <summary>As players call a star.</summary>
    public static string GetStarLetter(int star) => GameTables.Instance.Row<PetConversion>(star)?.tianfuSuffix ?? star.ToString();

    public static string GetPetName(Pet dataPet, int upgrade) => GetPetName(dataPet, upgrade, true);

    /// <summary>As the player's own one is called.</summary>
    public string GetPetName(Pet dataPet, bool color) => GetPetName(dataPet, GetPetUpgradeLevel((int)dataPet.id), color);

    public int GetPetUpgradeLevel(int petId) => GetPetInfoById(petId)?.star ?? PET_INIT_STAR;

    public int GetPetLevel(int petId) => GetPetInfoById(petId)?.lv ?? 0;

    /// <summary>The rank of the role's career that the next star asks for.</summary>
    public static int GetPetUpgradeJobLv(int upgrade) => GameTables.Instance.Row<PetConversion>(upgrade + 1)?.stepLimit ?? 0;

    /// <summary>Fragments that another one of its kind becomes.</summary>
    public static int GetReturnFragment(Pet dataPet, int decompose_star) => dataPet.returnFragment.Take(decompose_star).Sum();

    /// <summary>The talent that this star brings.</summary>
    /// <param name="star">with 100 more for an awakening star</param>
    public static ChongWuTianFu? GetActiveNatural(Pet dataPet, int star) =>
        dataPet.talentStart.IndexOf(star) is >= 0 and var index ? DataReader<ChongWuTianFu>.Get(dataPet.talent.ElementAtOrDefault(index)) : null;

    /// <summary>What it shows of itself: the skill of this talent, or of the first one that has any.</summary>
    public static int GetPetSkill(int petId, int talentIndex)
    {
        var talents = DataReader<Pet>.Get(petId)?.talent.ConvertAll(static talent => DataReader<ChongWuTianFu>.Get(talent)) ?? [];
        return talents.Skip(talentIndex).Concat(talents).FirstOrDefault(static talent => talent?.effect == (int)PetTalentEffect.Skills)?.parameter.FirstOrDefault() ?? 0;
    }

    public static bool IsPetMaxLevel(int petLevel) => petLevel >= (DataReader<GenericAttribute>.DataList.LastOrDefault()?.lv ?? 0);

    public bool IsCurrentPetMaxLevel(long petuid) => MaplistPet.GetValueOrDefault(petuid) is { } pet && IsPetMaxLevel(pet.lv);

    /// <summary>Those that the role has heard of.</summary>
    public List<Pet> GetLevelPassPets() => DataReader<Pet>.DataList.FindAll(static row => row.readNeedRoleLv <= EntityWorld.Instance.EntSelf?.Lv);

    private static string GetPetName(Pet dataPet, int star, bool isColoured)
    {
        var row = GameTables.Instance.Row<PetConversion>(star);
        var name = Words.Of(dataPet.name) + row?.nameSuffix;
        return isColoured && row != null ? TextColorMgr.GetColorByQuality(name, row.nameQY) : name;
    }
}
