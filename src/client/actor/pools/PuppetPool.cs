namespace Game;

/// <summary>The models of mounts. Those that are ridden outlast a scene.</summary>
public class PuppetPool : ActorPool<ActorPuppet>
{
    private static PuppetPool? instance;

    public static PuppetPool Instance => instance is { IsAlive: true } ? instance : instance = new PuppetPool();

    public override void Clear() => DestroyIdle();
}
