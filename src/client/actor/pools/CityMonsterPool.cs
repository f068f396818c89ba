namespace Game;

/// <summary>The models of monsters that walk about outside of fights.</summary>
public class CityMonsterPool : ActorPool<ActorWildMonster>
{
    private static CityMonsterPool? instance;

    public static CityMonsterPool Instance => instance is { IsAlive: true } ? instance : instance = new CityMonsterPool();
}
