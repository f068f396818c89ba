using System.Globalization;

namespace Practice;

/// <summary>The board of notices: at the first login of a day, from the second day on.</summary>
public sealed class Notices(PracticeServer server) : IFeature
{
    private const int Welcome = 716201; // a category, and its notices behind it
    private const int SevenDays = 716202;
    private const int ThisMonth = 716203;

    public void Register(Answers on) => on.Entered += player =>
    {
        var read = Daily.Of(player, "board of notices");
        if (LoginDays.Of(player) > 1 && read.Used == 0 && All(player).Where(notice => server.IsOpen(player.Role, notice.@goto)).ToList() is { Count: > 0 } notices)
        {
            read.Used++;
            player.Send(new LoginTipsRes { labels = { new() { id = 1, name = Welcome, subLabels = { notices } } } });
        }
    };

    private IEnumerable<LoginTipsSubLabel2> All(Player player)
    {
        var calendar = server.Feature<Calendar>();
        var (today, day) = (calendar.Now.Date, calendar.DayOf(player.Role));
        if (day <= 7)
        {
            yield return Notice(1, SevenDays, "seven_days", today.AddDays(1 - day), today.AddDays(8 - day), SystemID.SevenDay);
        }

        var month = today.AddDays(1 - today.Day);
        yield return Notice(2, ThisMonth, "offer_dawn", month, month.AddMonths(1), SystemID.SignIn);
    }

    /// <param name="end">the first moment after it</param>
    private static LoginTipsSubLabel2 Notice(int id, int text, string picture, DateTime begin, DateTime end, int system) => new()
    {
        id = id,
        name = text,
        picture = picture,
        startTime = Write(begin),
        endTime = Write(end.AddSeconds(-1)),
        @goto = system,
        webLink = "",
    };

    private static string Write(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
