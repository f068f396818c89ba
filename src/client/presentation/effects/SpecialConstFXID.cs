/*
 * Holds plain numbers without logic, which have to agree with the ids in the effect data. As
 * constants they are built into the code that uses them, so after a change that code must be
 * compiled again.
 */
namespace Game;

/// <summary>Effects that the game itself begins, by their numbers; all others are named by tables.</summary>
public static class SpecialConstFXID
{
    public const int SkillSuperArmor = 93;
    public const int HitParry = 94;
    public const int Teleport = 96;

    /// <summary>
    /// These go up in steps of two, while the groups of Basaker and Samurai below go up by one; a
    /// hit's number can't be worked out by one rule for all three.
    /// </summary>
    public const int HitBySaber1 = 102;
    public const int HitBySaber2 = 104;
    public const int HitBySaber3 = 106;
    public const int HitBySaber4 = 108;
    public const int HitByBasaker1 = 406;
    public const int HitByBasaker2 = 407;
    public const int HitByBasaker3 = 408;
    public const int HitByBasaker4 = 409;
    public const int HitBySamurai1 = 506;
    public const int HitBySamurai2 = 507;
    public const int HitBySamurai3 = 508;
    public const int HitBySamurai4 = 509;
    public const int HitBySamurai5 = 510;

    public const int CityEntitySelfLevelUp = 900;
    public const int CityEntityPlayerLevelUp = 903;
    public const int CityEntityDisappear = 922;

    public const int WarningCircleFx = 1103;
    public const int WarningRectFx = 1104;
    public const int WildBossDie = 1109;

    /// <summary>
    /// White to golden lie side by side, 3101 to 3106; the one for gold stands apart at 3109.
    /// </summary>
    public const int ItemDropWaitWhite = 3101;
    public const int ItemDropWaitGreen = 3102;
    public const int ItemDropWaitBlue = 3103;
    public const int ItemDropWaitPurple = 3104;
    public const int ItemDropWaitOrange = 3105;
    public const int ItemDropWaitGolden = 3106;
    public const int FlyToEntity = 3107;
    public const int GetDrop = 3108;
    public const int GoldDropWait = 3109;
}
