#nullable enable
using Practice;

namespace Game.Tests;

/// <summary>The activity centre, from the menu of benefits into a fight and past the hour that ends it.</summary>
[Trait("Takes", "long")]
public sealed class HoursRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First },
    options: new ServerOptions { Date = new DateTime(2030, 5, 1, 12, 30, 0, DateTimeKind.Utc) })
{
    [Fact]
    public void ACardLeadsToWhatRuns()
    {
        Player.Click("BenefitsButton");
        Player.ClickText("活动中心");
        Player.WaitFor("a locked card", () => Player.FindText("35级开启", "ActivityCenterUI") is not null);
        Player.ClickText("战场", "ActivityCenterUI");
        Player.WaitFor("the battlefield", () => screen.Shows("MultiPVPUI"));
        Player.Click("BtnBack", "CurrenciesUI");
        Player.WaitFor("the cards", () => screen.Shows("ActivityCenterUI"));

        Assert.True(IsOpen());
        server.SkipUntil(_ => !IsOpen(), TimeSpan.FromMinutes(10));
        Player.WaitFor("its end", () => Player.FindText("还没开始", "ActivityCenterUI") is not null);

        bool IsOpen() => server.Ask(static server => server.Feature<Calendar>().IsOpen((int)ActivityType.MultiPVP));
    }

    [Fact]
    public void TheDaysListLeadsThereFromTheHourOn()
    {
        SkipTo(17);
        Player.Click("DailyTask", "TownUI");
        Player.Click("BtnLimitTask", "DailyTaskUI");
        Player.Step(5);
        Assert.Null(Player.Find("BtnGoto", "DailyTaskItem0"));
        SkipTo(18);
        Player.Click("BtnGoto", "DailyTaskItem0");
        Player.WaitFor("the battlefield", () => screen.Shows("MultiPVPUI"));
        Assert.InRange(MultiPVPManager.Instance.GetActivityRemainTime(), 19000, 19800);
        SkipTo(24 + 12);
        Player.WaitFor("the next hours, seen from the open window", () => Player.FindText("11:00-15:00(进行中)", "MultiPVPUI") is not null);
    }

    /// <summary>The client's clock is behind until it is set right again.</summary>
    [Fact]
    public void UrgentBountiesAreOpenWhenTheServerSaysSo()
    {
        foreach (var (hour, isOpen) in new[] { (19, true), (21, false) })
        {
            SkipTo(hour);
            Player.WaitFor($"the news of {hour}:00", () => BountyManager.Instance.HasOpenedUrgentTask() == isOpen, 5);
        }
    }

    private void SkipTo(int hour) => server.Skip(TimeSpan.FromHours(hour) - server.Ask(static server => server.Feature<Calendar>().Now.TimeOfDay));
}
