namespace EntitySubSystem;

/// <summary>Tells the entities of a fight that the player's role has come.</summary>
public class ConditionRangeChecker : RangeChecker
{
    protected override void EnterRange() => RangeTriggerAnnouncer.Announce(ID);
}
