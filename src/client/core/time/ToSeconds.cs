namespace Game;

public static class ToSeconds
{
    public const int MINUTE_2_SECOND = 60;
    public const int HOUR_2_SECOND = 3600;
    public const int DAY_2_SECOND = 86400;
}

/// <summary>Seconds in a map that are changed in place.</summary>
public class TimeEnty(int timeParm)
{
    public int time = timeParm;
}
