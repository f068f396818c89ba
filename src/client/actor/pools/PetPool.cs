namespace Game;

/// <summary>The models of pets that fight.</summary>
public class PetPool : ActorPool<ActorPet>
{
    private static PetPool? instance;

    public static PetPool Instance => instance is { IsAlive: true } ? instance : instance = new PetPool();
}
