namespace Game;

/// <summary>What the role could do now to become stronger.</summary>
public enum PromoteWayType
{
    SignInEveryDay = 1,
    SevenDaysLogin = 2,
    EquipCanChange = 3,
    EquipCanStrength = 4,
    GemCanWear = 5,
    EquipEnchantment = 6,
    EquipStarUp = 7,
    PetFormation = 8,
    PetLevelUp = 9,
    PetUpgrade = 10,
    Mail = 11,
    FirstGift = 12,
    VIPTodayGift = 18,
    WingCanLevelUp = 21,
    MagicGemCanWear = 22,
}
