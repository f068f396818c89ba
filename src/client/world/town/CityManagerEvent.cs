namespace Game;

public static class CityManagerEvent
{
    /// <summary>The town is there and its view is up.</summary>
    public static readonly string EnteredCity = "CityManagerEvent.EnteredCity";

    /// <summary>The player's role wants to go to another scene, by the stone that everybody has.</summary>
    public const string ChangeCityByIntegrationHearth = "CityManagerEvent.ChangeCityByIntegrationHearth";
}
