namespace Practice;

/// <summary>From one day of the players' calendar to another; both count from 1970.</summary>
public readonly record struct DayChange(int Last, int Today)
{
    /// <summary>The number of the week, which begins on Monday.</summary>
    public static int Week(int day) => (day + 3) / 7; // 1970 began on a Thursday

    /// <summary>The day on which a week begins.</summary>
    public static int Monday(int week) => week * 7 - 3;

    /// <summary>Whether only a clock that was once ahead can have written this week down: it would hold everything up until then. Who sets his clock back a little leaves the next one.</summary>
    public static bool IsStray(int week, int now) => week > now + 1;

    public bool IsNewWeek => Week(Last) != Week(Today);

    public bool IsNewMonth => Month(Last) != Month(Today);

    private static (int, int) Month(int day)
    {
        var date = DateTime.UnixEpoch.AddDays(day);
        return (date.Year, date.Month);
    }
}
