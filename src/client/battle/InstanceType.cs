namespace Game;

/// <summary>The modes of the game by the numbers of the table of instances.</summary>
public enum InstanceType
{
    /// <summary>The town, too.</summary>
    None = 100,
    DungeonNormal = 101,
    Arena = 104,
    GangFight = 105,
    SurvivalChallenge = 106,
    ChangeCareer = 114,
    ClientTest = 198,
    ServerTest = 199,
}
