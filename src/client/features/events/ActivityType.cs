namespace Game;

/// <summary>
/// What opens at certain hours. Three of them also run where several servers meet: their hours there stand under other
/// numbers.
/// </summary>
public enum ActivityType
{
    None = 0,
    GangFight = 10001,
    MultiPeople = 10002,
    MushroomGargen = 10003,
    GuildField = 10004,
    GuildWar = 10005,
    MultiPVP = 10006,
    Tramcar = 10007,
    WorldBoss = 10008,
    CatchPet = 10009,
    PyramidGangFight = 10010,
    LocalGuildWar = 20005,
    LocalMultiPVP = 20006,
    LocalPyramidGangFight = 20010,
    KuaFuGuildWar = 30005,
    KuaFuMultiPVP = 30006,
    KuaFuPyramidGangFight = 30010,
}
