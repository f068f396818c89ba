#nullable enable
using Practice;

namespace Game.Tests;

/// <summary>The feast of the season, from its first morning to its last night.</summary>
[Trait("Takes", "long")]
public sealed class FeastRoadTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
{
    private static HolidayActivityManager Manager => HolidayActivityManager.Instance;

    [Fact]
    public void AFeastIsOpenedEnjoyedAndOver()
    {
        SkipTo(true);
        Do(static (server, role) =>
        {
            var ann = server.Players[0];
            ann.Gain(Currency.Diamond, 100);
            role.Own<Activity>().Total += 60;
            ann.Did(DeedKind.BecameActive, 0, 60);
            ann.Did(DeedKind.Recharged, 0, 5000);
        });
        Player.WaitFor("something to take", Manager.CheckCanShowRedPoint);
        Player.Click("MayHolidayButton");
        Player.Click("Tab_2", "HolidayUI");
        Player.Click("BuyBoxBtn", "HolidayUI");
        Player.WaitFor("a box", () => Manager.RemainBuyBoxTimes == 4);
        Assert.Equal(40, Ask(static role => role.Has(Currency.Diamond)));
        Player.Click("Tab_3", "HolidayUI");
        Player.Click("BtnGet", "HolidayItem0");
        Player.Click("BtnGet", "RewardUI");
        Player.Click("Tab_4", "HolidayUI");
        Player.WaitFor("the first place", () => Manager.MyRechargeRank == 1);

        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        Assert.Equal((4, 60, false), (Manager.RemainBuyBoxTimes, Manager.VitalityValue, Manager.CheckCanShowRedPoint()));
        LinkNavigationManager.OpenHolidayActivityUI(); // the board of notices may lie over the button
        SkipTo(false);
        Player.WaitFor("the end", () => !screen.Shows("HolidayUI") && Player.Find("MayHolidayButton") is null);
        Assert.Equal(2, Ask(static role => role.Own<LetterBox>().Letters.Count(static letter => letter.Title == "长街夜市"))); // for the first recharge, and for the place
    }

    private void SkipTo(bool isOn)
    {
        for (var days = 0; days < 370 && Manager.IsOpenActivity != isOn; days++)
        {
            server.Skip(TimeSpan.FromDays(1));
            Player.Step(5);
        }
    }
}
