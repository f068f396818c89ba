namespace Game;

/// <summary>The models of the player's own role. They outlast the scenes.</summary>
public class AvatarPool : ActorPool<ActorSelf>
{
    private static AvatarPool? instance;

    public static AvatarPool Instance => instance is { IsAlive: true } ? instance : instance = new AvatarPool();

    public override void Clear()
    {
    }
}
