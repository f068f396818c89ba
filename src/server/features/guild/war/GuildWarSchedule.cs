using System.Globalization;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Practice;

/// <summary>The steps of a week of the guilds' war, by the hours of the three matches.</summary>
public sealed class GuildWarSchedule(PracticeServer server)
{
    // Rows of the hours, and what is added while the season of the shared server is open.
    private const int FirstMatch = 2;
    private const int Matches = 3;
    private const int InSeason = 1000;

    /// <summary>Clients show the pairs from then on; seconds.</summary>
    private const int BeforeMatch = 600;

    /// <summary>The second since 1970 at which a step begins; null if the war has no hours. The guilds are chosen when the first match's day begins.</summary>
    /// <param name="week">its number, as `DayChange` counts</param>
    public int? Begin(int week, GWTS step)
    {
        int monday = DayChange.Monday(week);
        if (step == GWTS.NORMAL)
        {
            return server.Time.BeginOf(monday);
        }
        if (Enumerable.Range(0, Matches).Select(match => HoursOf(monday, match)).ToList() is not [{ } first, { } second, { } final])
        {
            return null;
        }
        return step switch
        {
            GWTS.ELIGIBILITY => server.Time.BeginOf(server.Time.DayOf(first.Begin)),
            GWTS.HALF_MATCH1_BEF => first.Begin - BeforeMatch,
            GWTS.HALF_MATCH1_BEG => first.Begin,
            GWTS.HALF_MATCH1_END => first.End,
            GWTS.HALF_MATCH2_BEF => Math.Max(first.End, second.Begin - BeforeMatch),
            GWTS.HALF_MATCH2_BEG => second.Begin,
            GWTS.HALF_MATCH2_END => second.End,
            GWTS.FINAL_MATCH_BEF => Math.Max(second.End, final.Begin - BeforeMatch),
            GWTS.FINAL_MATCH_BEG => final.Begin,
            _ => final.End,
        };
    }

    /// <summary>Of the matches on a day.</summary>
    public IEnumerable<(TimeSpan Start, TimeSpan End)> HoursOf(int day) => Enumerable.Range(0, Matches)
        .Select(match => HoursOf(DayChange.Monday(DayChange.Week(day)), match))
        .OfType<(int Begin, int End)>()
        .Where(hours => server.Time.DayOf(hours.Begin) == day)
        .Select(hours => (Start: server.Time.ClockAt(hours.Begin).TimeOfDay, Span: TimeSpan.FromSeconds(hours.End - hours.Begin)))
        .Select(static match => (match.Start, match.Start + match.Span));

    private (int Begin, int End)? HoursOf(int monday, int match)
    {
        int row = FirstMatch + match + (server.Feature<CrossActivities>().IsOpen ? InSeason : 0);
        return server.Content.Row<JunTuanZhanShiJian>(row)?.OpenTime.Replace('"', ' ').Split(';', ',') is [var day, var begin, var lastDay, var end]
            ? (SecondOf(monday, Read(day, begin)), SecondOf(monday, Read(lastDay, end)))
            : null;
    }

    /// <summary>From the beginning of the week; 1 is Monday.</summary>
    private static TimeSpan Read(string weekday, string hour) =>
        TimeSpan.FromDays(int.Parse(weekday, CultureInfo.InvariantCulture) - 1) + TimeSpan.Parse(hour, CultureInfo.InvariantCulture);

    private int SecondOf(int monday, TimeSpan time) => server.Time.SecondOf(DateTime.UnixEpoch.AddDays(monday) + time);
}
