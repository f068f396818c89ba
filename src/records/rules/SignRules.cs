#nullable enable

using GameData;

namespace Rules;

/// <summary>The sheet on which players sign day by day.</summary>
public static class SignRules
{
    /// <summary>The days of a month, each of which leads to the next one.</summary>
    public static List<MonthSign> DaysOf(ITables tables, int year, int month)
    {
        var days = new List<MonthSign>();
        var day = tables.All<MonthSign>().FirstOrDefault(row => row.date is [var y, var m, 1] && y == year && m == month);
        while (day != null && day.date[0] == year && day.date[1] == month)
        {
            days.Add(day);
            day = day.nextID == day.id ? null : tables.Row<MonthSign>(day.nextID);
        }
        return days;
    }

    /// <summary>Diamonds for a missed day: its own price, and more with each one in a month.</summary>
    /// <param name="before">those that were made up for already</param>
    public static int PriceOf(ITables tables, MonthSign day, int before) => day.resignCost + (tables.Row<Resign>(before + 1)?.cost ?? 0);
}
