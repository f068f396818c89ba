namespace Game;

/// <summary>Models for views, far from every scene, so that only the cameras of views see them.</summary>
public class ModelPool : ActorPool<ActorModel>
{
    private static ModelPool? instance;

    public static ModelPool Instance => instance is { IsAlive: true } ? instance : instance = new ModelPool();

    protected override Vector3 Place => ModelDisplayManager.ModelPoolPosition;
}
