namespace Game;

public static class CityManagerEvent
{
    /// <summary>The town is there and its view is up.</summary>
    public const string EnteredCity = "CityManagerEvent.EnteredCity";

    /// <summary>The role has come to town for the first time since its login.</summary>
    public const string ReTriggerTaskOfLogin = "ReTriggerTaskOfLogin";

    /// <summary>The player's role stands at the gate from which one gets to every town.</summary>
    public const string EnterIntegrationHearth = "CityManagerEvent.EnterIntegrationHearth";

    /// <summary>The player wants to go to another town (int: its scene).</summary>
    public const string ChangeCityByIntegrationHearth = "CityManagerEvent.ChangeCityByIntegrationHearth";

    public const string EnterGuildField = "CityManagerEvent.EnterGuildField";
    public const string ExitGuildField = "CityManagerEvent.ExitGuildField";

    /// <summary>Whether the fly shoe has carried the role (bool).</summary>
    public const string FlyShoeTransportRes = "FlyShoeTransportRes";
}
