namespace Game;

/// <summary>The models of other players in a fight.</summary>
public class PlayerPool : ActorPool<ActorPlayer>
{
    private static PlayerPool? instance;

    public static PlayerPool Instance => instance is { IsAlive: true } ? instance : instance = new PlayerPool();
}
