using Practice;

namespace Game.Tests;

/// <summary>A night away: what it brings, and a card for the next one.</summary>
[Trait("Takes", "long")]
public sealed class OfflineRoadTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 24, Map = Towns.First },
    static (server, role) =>
    {
        var hours = role.Own<HookHours>();
        (hours.Since, hours.Left, hours.Day) = (server.Time.Second - (10 * 3600), 7 * 3600, server.Time.Day);
        server.Things.Give(role, Card);
        server.Things.Give(role, Card + 2, 2);
    })
{
    private const int Card = 71005;

    [Fact]
    public void WhoComesBackAfterANightHasLearnt()
    {
        var person = screen.Player;
        person.WaitFor("the result", () => screen.Shows("OffHookUI"));
        Assert.Equal(7 * (30 + (20 * 24)), Ask(static role => role.Exp));
        Assert.NotNull(person.FindText("3.6 K经验", "OffHookUI"));
        person.Click("BtnEnsure", "OffHookUI");

        person.Click("BtnReplace", "Equip_" + Card);
        person.WaitFor("two more hours", static () => OffHookManager.Instance.GetOffHookHasTime() == 2 * 3600);
        OffHookManager.Instance.SendBuyPlanReq(Card + 2);
        person.WaitFor("eight more", static () => !OffHookManager.Instance.IsOnLegalCheckHookTime());
        OffHookManager.Instance.SendBuyPlanReq(Card + 2);
        person.WaitFor("the refusal", () => screen.Errors.Count > 0);
        Assert.Contains("4907", Assert.Single(screen.TakeErrors()));
        Assert.Equal((1L, 10 * 3600), (CountThings(Card + 2), Ask(static role => role.Own<HookHours>().Left)));

        LinkNavigationManager.OpenOffHookUI();
        person.Click("BtnShopBuy", "OffHookUI");
        person.WaitFor("the store", () => screen.Shows("XShopUI") && !screen.Shows("OffHookUI"));
    }
}
