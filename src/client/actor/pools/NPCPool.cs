namespace Game;

/// <summary>Holds those whom the client itself puts into the towns. Their models come from the pool that all things share.</summary>
public class NPCPool : ActorPool<ActorNPC>
{
    private static NPCPool? instance;

    public static NPCPool Instance => instance is { IsAlive: true } ? instance : instance = new NPCPool();
}
