namespace Game;

/// <summary>What gears are told, each with the number of those that are meant.</summary>
public static class GearEvent
{
    public const string Active = "Active";
    public const string Deactive = "Deactive";
    public const string StateUp = "StateUp";
    public const string StateDown = "StateDown";
}
