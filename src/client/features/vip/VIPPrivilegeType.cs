namespace Game;

/// <summary>What a VIP level grants, by the numbers of the table of effects.</summary>
public static class VIPPrivilegeType
{
    public const int BuyStrength = 1;
    public const int SweepFree = 3;
    public const int ResetEliteInstance = 4;
    public const int SpecialOfAttack = 6;
    public const int SpecialOfEscort = 7;
    public const int SpecialOfGuard = 8;

    /// <summary>Shares its number with <see cref="SpecialOfGuard"/>.</summary>
    public const int SurvivalChallengeTimes = 8;
    public const int BuyGold = 11;
    public const int FreeGold = 12;
    public const int MemCollabExtendTime = 13;
    public const int ExpBuyTimes = 15;
    public const int FreeFlyShoe = 16;
    public const int EliteCanGetPrizeTimes = 17;

    /// <summary>A chest; its value is the chest's id.</summary>
    public const int ObtainTreasure = 99;
    public const int OpenSweepSeries = 101;
}
