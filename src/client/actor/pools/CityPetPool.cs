namespace Game;

/// <summary>The models of pets that walk behind people in town. The player's own outlasts a scene.</summary>
public class CityPetPool : ActorPool<ActorCityPet>
{
    private static CityPetPool? instance;

    public static CityPetPool Instance => instance is { IsAlive: true } ? instance : instance = new CityPetPool();

    public override void Clear() => DestroyIdle();
}
