namespace Game;

/// <summary>The gate in a town from which one gets to all the others.</summary>
public class CityHearth : RangeChecker
{
    protected override void EnterRange() => EventDispatcher.Broadcast(CityManagerEvent.EnterIntegrationHearth);
}
