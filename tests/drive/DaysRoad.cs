using System.Globalization;
using Game;
using Play;
using Practice;

namespace Drive;

/// <summary>
/// The first eight days of a player, over the end of a month: each day's gifts are claimed, and refused when he asks again.
/// Then the client and the server start anew, and nothing can be had a second time.
/// </summary>
/// <param name="memory">the file in which the first half leaves its date and what is claimed</param>
internal sealed class DaysRoad(Person player, Road road, RunningServer server, string memory)
{
    private const string Account = "days";
    private const int Days = 8;
    private const int LastGift = 7;
    private const int FirstDay = 28; // of the month

    /// <summary>The moment (UTC) at which the first half ended; the second one goes on from there.</summary>
    public static DateTime ReadDate(string memory) => DateTime.Parse(File.ReadLines(memory).First(), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);

    public void Play()
    {
        var today = server.Ask(static server => server.Time.Now);
        var begin = today.Day < FirstDay ? today.AddDays(FirstDay - today.Day) : today.AddMonths(1).AddDays(FirstDay - today.Day);
        server.Skip(begin - today);
        server.Do(server =>
        {
            var role = RoleCreation.Make(server, Account, "江南客", 4);
            (role.Level, role.Logins) = (16, 1);
        });
        TownRoad.RefuseOffers();
        road.EnterAgain(Account);
        for (var day = 1; day <= Days; day++)
        {
            Sign(day);
            if (day <= LastGift)
            {
                TakeGiftOf(day);
            }
            server.Skip(TimeSpan.FromDays(1));
            player.WaitFor("the next day", static () => SignInManager.Instance.monthSignInfo is { isSign: false });
        }
        Sign(Days + 1);
        File.WriteAllText(memory, $"{server.Ask(static server => server.Time.Now):O}\n{Describe()}");
    }

    public void ComeBack()
    {
        TownRoad.RefuseOffers();
        road.EnterAgain(Account);
        var before = string.Join('\n', File.ReadLines(memory).Skip(1));
        if (before != Describe())
        {
            throw new TimeoutException($"something is not as it was:\n{before}\nis now\n{Describe()}");
        }
    }

    private void Sign(int day)
    {
        player.Click("BenefitsButton");
        player.ClickText("每日签到");
        player.Step(30);
        var next = SignInManager.Instance.monthSignInfo!.signDays;
        player.Click($"MonthSignInChildItem{next}", "SignInUI");
        player.Click("BtnGet", "RewardUI");
        player.WaitFor("a tick on the day", () => SignInManager.Instance.monthSignInfo is { isSign: true } sheet && sheet.signDays == next + 1);
        road.Take($"signed {day}");
        player.Click("CloseBtn", "SignInUI");
        player.Step(20);
    }

    private void TakeGiftOf(int day)
    {
        player.Click("BenefitsButton");
        player.ClickText("七日登录");
        player.Click("BtnGet", "SevenDayUI");
        player.Click("BtnGet", "RewardUI");
        player.Step(30);
        player.Click("BtnGet", "SevenDayUI");
        if (day < LastGift)
        {
            player.WaitFor("a word about tomorrow", () => player.Sees($"第{day + 1}天再来领取吧"));
        }
        road.Take($"gift {day}");
        player.Click("CloseBtn", "SevenDayUI");
        player.Step(20);
    }

    private static string Describe()
    {
        var signs = SignInManager.Instance;
        return $"{signs.monthSignInfo!.year}-{signs.monthSignInfo.month}: {signs.monthSignInfo.signDays} signed, today {signs.monthSignInfo.isSign}\n"
            + $"gifts {string.Join(' ', signs.loginWelfareList.Select(static day => day.status))}, seven days {OperateActivityManager.Instance.isSevenDayOn()}";
    }
}
