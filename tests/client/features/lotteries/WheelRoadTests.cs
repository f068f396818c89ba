using Practice;

namespace Game.Tests;

/// <summary>On a Saturday both wheels turn, on the Tuesday behind it the machine.</summary>
[Trait("Takes", "long")]
public sealed class WheelRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 39, Map = Towns.First })
{
    [Fact]
    public void TheyTurnOnTheirDaysAndPayWhatTheyShow()
    {
        var person = screen.Player;
        Do((server, role) =>
        {
            server.Playing(role.Id)!.Gain(Currency.Diamond, 1000);
            server.Playing(role.Id)!.Give([(BigWheelManager.Cost, 2), (39006, 1)]);
        });
        screen.BreaksLinks = true;
        SkipTo(DayOfWeek.Saturday);
        person.WaitFor("the lucky wheel", static () => LuckyWheelManager.Instance.IsOpen);
        LinkNavigationManager.OpenLuckyWheelUI();
        person.Click("BtnLeft");
        person.Click("BtnConfirm", "LuckyWheelRewardUI");
        person.Click("BtnRight");
        person.WaitFor("ten more", static () => LuckyWheelManager.Instance.WheelInfo!.playCount == 11);
        server.Data.Cut();
        person.WaitFor("the light to stop", () => screen.Shows("LuckyWheelRewardUI"));
        person.Click("BtnConfirm", "LuckyWheelRewardUI");
        person.Click("Box1");
        person.WaitFor("the first box", () => Ask(static role => role.Own<WheelDay>().Boxes.Contains(1)));
        person.Click("BtnGet", "RewardUI");
        LuckyWheelUI.Instance!.Close();
        person.Step(10);
        person.WaitFor("the town behind the chapter's card", () => screen.Shows("TownUI") && !screen.Shows("ChapterUI"));

        LinkNavigationManager.OpenBigWheelUI();
        person.Click("BtnBuy");
        person.WaitFor("the prize", static () => BigWheelManager.Instance.BigWheelInfo!.items.Exists(static prize => prize.hasGet));
        person.Click("BtnGet", "RewardUI");
        person.Click("BtnBuy");
        person.WaitFor("the next prize", () => Ask(static role => role.Own<BigWheelDay>().Won.Count == 2));
        BigWheelUI.Instance!.Close();
        LinkNavigationManager.OpenBigWheelUI();
        person.WaitFor("both, though nobody saw the light stop", static () => BigWheelManager.Instance.BigWheelInfo!.items.Count(static prize => prize.hasGet) == 2);
        BigWheelUI.Instance!.Close();
        Do(static role => role.Own<BigWheelDay>().Won.Add(role.Own<BigWheelDay>().Chosen));
        LinkNavigationManager.OpenBigWheelUI();
        person.WaitFor("an end of exchanges with the great prize", () => !person.Find("BtnChange", "BigWheelUI")!.GetComponent<ButtonCustom>()!.Enabled);
        BigWheelUI.Instance!.Close();

        LinkNavigationManager.OpenLuckyWheelUI();
        SkipTo(DayOfWeek.Tuesday);
        person.WaitFor("the machine", static () => DrawMachineManager.Instance.ActIsOpen && !LuckyWheelManager.Instance.IsOpen);
        person.WaitFor("the town, without what is over", () => screen.Shows("TownUI") && !screen.Shows("LuckyWheelUI") && person.Find("LuckyWheelButton") is null);
        LinkNavigationManager.OpenLuckyWheelUI();
        LinkNavigationManager.OpenBigWheelUI();
        Assert.False(screen.Shows("LuckyWheelUI") || screen.Shows("BigWheelUI"));
        LinkNavigationManager.OpenDrawMachineUI();
        long gold = EntityWorld.Instance.EntSelf.Gold;
        person.Click("LuckyButton");
        server.Data.Cut(); // the answer comes on the next link
        person.WaitFor("the number", () => EntityWorld.Instance.EntSelf.Gold >= gold + 100 && !DrawMachineUI.Instance!.IsShake);
    }

    private void SkipTo(DayOfWeek day) => server.SkipUntil(server => server.Feature<Calendar>().Now.DayOfWeek == day, TimeSpan.FromDays(1));
}
