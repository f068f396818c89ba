namespace Game;

/// <summary>The models of monsters that fight.</summary>
public class MonsterPool : ActorPool<ActorMonster>
{
    private static MonsterPool? instance;

    public static MonsterPool Instance => instance is { IsAlive: true } ? instance : instance = new MonsterPool();
}
