namespace Game;

public static class CityManagerEvent
{
    /// <summary>The town is there and its view is up.</summary>
    public static readonly string EnteredCity = "CityManagerEvent.EnteredCity";
}
