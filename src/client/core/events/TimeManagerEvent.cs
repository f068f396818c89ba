namespace Game;

/// <summary>What the server clock tells everyone.</summary>
public static class TimeManagerEvent
{
    public const string UnscaleSecondPast = "TimeManagerEvent.UnscaleSecondPast";
    public const string ScaleSecondPast = "TimeManagerEvent.ScaleSecondPast";

    /// <summary>A new day has begun on the server's calendar.</summary>
    public const string ZeroPointTrigger = "TimeManagerEvent.ZeroPointTrigger";

    /// <summary>The clock is being set right by so many seconds, as after a device's sleep. Comes before all else that the new time brings.</summary>
    public const string SecondsMissed = "TimeManagerEvent.SecondsMissed";

    /// <summary>The clock was wrong, as after a device's sleep, and has been set: what was reckoned by it is old.</summary>
    public const string ClockCorrected = "TimeManagerEvent.ClockCorrected";
}

/// <summary>What drives the server clock: once for every whole second passed. Features listen to <see cref="TimeManagerEvent"/>.</summary>
public static class TimeManagerProtectedEvent
{
    public const string UnscaleSecondUpdate = "TimeManagerProtectedEvent.UnscaleSecondUpdate";
    public const string ScaleSecondUpdate = "TimeManagerProtectedEvent.ScaleSecondUpdate";
}
