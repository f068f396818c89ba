using Practice;

namespace Game.Tests;

/// <summary>From the hall into one fight after another, as long as one stands.</summary>
[Trait("Takes", "long")]
public sealed class GangFightRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First },
    options: new ServerOptions { People = 8, Date = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) })
{
    private GangBook Book => role.Own<GangBook>();

    [Fact]
    public void WhoWinsGoesOnWithHisWoundsUntilHeFalls()
    {
        LinkNavigationManager.OpenGangFightUI();
        Player.Click("BtnStart", "GangFightUI");
        EnterFight(1);
        Strike(role.Id, 0.3);
        Strike(Opponent, 1);
        Player.WaitFor("the victory", () => screen.Shows("GangFightSettleUI") && Player.Find("ImageWin") is not null, 20);

        EnterFight(0.7);
        Strike(Opponent, 1);
        Player.WaitFor("the second victory", () => screen.Shows("GangFightSettleUI") && Player.WordsOf("TextNumLeft") == "2场", 20);

        EnterFight(0.7);
        Strike(role.Id, 1);
        Player.WaitFor("the defeat", () => screen.Shows("GangFightSettleUI") && Player.Find("ImageDefeatLeft") is not null && Player.Find("ImageWinsDefeatLeft") is not null, 20);
        Player.WaitFor("the hall", () => screen.Shows("GangFightUI") && !screen.Shows("LoadingUI"), 40);
        Assert.Equal((0, 2, 2, 1.0), (Book.Streak, Book.BestToday, Book.Wins, Book.Health));
        Player.Step(60);
        Assert.False(GangFightManager.Instance.isMatching);
    }

    private long Opponent => Fight.Fighters.Single(fighter => fighter.Role != null && fighter.Role != role).Id;

    private void EnterFight(double health)
    {
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.GangFight && screen.Shows("BattleUI"), 60);
        server.Do(() => Assert.Equal(health, Fight.Find(role.Id).Hp / (double)Fight.Find(role.Id).HpLimit, 0.05));
    }

    private void Strike(long whom, double share) => server.Do(() =>
    {
        var target = Fight.Find(whom);
        Fight.Hurt(Fight.Fighters.First(fighter => fighter.Role != null && fighter != target), target, (long)Math.Ceiling(target.HpLimit * share));
    });
}
