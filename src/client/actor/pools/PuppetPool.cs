namespace Game;

/// <summary>The bodies of those who ride. Who sits on a mount outlasts a scene.</summary>
public class PuppetPool : ActorPool<ActorPuppet>
{
    private static PuppetPool? instance;

    public static PuppetPool Instance => instance is { IsAlive: true } ? instance : instance = new PuppetPool();

    public override void Clear() => DestroyIdle();
}
