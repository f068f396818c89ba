namespace Game;

/// <summary>Red for enemies, green for friends; who is more than one of many has a bar with a frame.</summary>
public static class BloodBarType
{
    public const int DefaultRed = 1;
    public const int DefaultGreen = 2;
    public const int Red2 = 11;
    public const int Green2 = 12;

    public static int Of(int actorType) => actorType switch
    {
        ActorType.PlayerEnemy or ActorType.NPCEnemy or ActorType.Monster_Elite => Red2,
        ActorType.PlayerEnemyPet or ActorType.Monster_Small => DefaultRed,
        ActorType.NPCTeammate or ActorType.Monster_EliteTeammate => Green2,
        _ => DefaultGreen,
    };
}
