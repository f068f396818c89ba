using Package;

namespace Rules;

/// <summary>
/// Who fights whom: every camp is the foe of all others. Only hunters can keep out of it: who hunts in peace neither strikes
/// other hunters nor is struck by them.
/// </summary>
public static class Camps
{
    public const int Peace = 100;
    public const int Revenger = 101;

    /// <summary>Hunters who fight each other have a camp each, from here on.</summary>
    public const int FirstHunter = 102;

    /// <summary>Hunters count as players of one side.</summary>
    public static CampType.ENUM SideOf(int camp) => camp < Peace ? (CampType.ENUM)camp : CampType.ENUM.PlayerLeft;

    public static bool AreFoes(int one, int other) => one != other && Math.Min(one, other) != Peace;
}
