namespace Game;

/// <summary>The models of other players in town.</summary>
public class CityPlayerPool : ActorPool<ActorCityPlayer>
{
    private static CityPlayerPool? instance;

    public static CityPlayerPool Instance => instance is { IsAlive: true } ? instance : instance = new CityPlayerPool();
}
