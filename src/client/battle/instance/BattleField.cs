namespace Game;

/// <summary>The kinds of fights as the server numbers them. It has more than these, and they are kept as they come.</summary>
public enum BattleField
{
    None = 0,
    DungeonNormal = 1,
    DungeonElite = 2,
    Arena = 3,
    GangFight = 4,
    DungeonMutiPeople = 5,
    GuildWar = 6,
    SurvivalChallenge = 7,
    ElementCopy = 8,
    Tower = 9,
    Experience = 10,
    ExperienceCopy = 15,
    GuildBoss = 17,
}
