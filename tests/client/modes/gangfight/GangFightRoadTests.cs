using Practice;

namespace Game.Tests;

/// <summary>From the hall into one fight after another, as long as one stands.</summary>
[Trait("Takes", "long")]
public sealed class GangFightRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First },
    options: new ServerOptions { People = 8, Date = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) })
{
    private const int DefeatSound = 10041;

    [Fact]
    public void WhoWinsGoesOnWithHisWoundsUntilHeFalls()
    {
        LinkNavigationManager.OpenGangFightUI();
        Player.Click("BtnStart", "GangFightUI");
        EnterFight(1);
        Strike(Id, 0.3);
        Strike(Opponent, 1);
        Player.WaitFor("the victory", () => screen.Shows("GangFightSettleUI") && Player.Find("ImageWin") is not null);

        EnterFight(0.7);
        Strike(Opponent, 1);
        Player.WaitFor("the second victory", () => screen.Shows("GangFightSettleUI") && Player.WordsOf("TextNumLeft") == "2场");

        EnterFight(0.7);
        Strike(Id, 1);
        Player.WaitFor("the defeat", () => screen.Shows("GangFightSettleUI") && Player.Find("ImageDefeatLeft") is not null && Player.Find("ImageWinsDefeatLeft") is not null);
        Assert.Contains(EngineObject.FindObjectsOfType<AudioSource>(), static source => source.Plays(AudioAssetPool.GetAudioAssetNow(DefeatSound)!.audio));
        Player.WaitFor("the hall", () => screen.Shows("GangFightUI") && !screen.Shows("LoadingUI"));
        Assert.Equal((0, 2, 2, 1.0), Ask(static role => role.Own<GangBook>() is var book ? (book.Streak, book.BestToday, book.Wins, book.Health) : default));
        Player.Step(60);
        Assert.False(GangFightManager.Instance.isMatching);
    }

    private long Opponent => InFight(fight => fight.Fighters.Single(fighter => fighter.Role != null && fighter.Id != Id).Id);

    private void EnterFight(double health)
    {
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.GangFight && screen.Shows("BattleUI"));
        Assert.Equal(health, InFight(fight => fight.Find(Id).Hp / (double)fight.Find(Id).HpLimit), 0.05);
    }

    private void Strike(long whom, double share) => InFight(fight =>
    {
        var target = fight.Find(whom);
        fight.Hurt(fight.Fighters.First(fighter => fighter.Role != null && fighter != target), target, (long)Math.Ceiling(target.HpLimit * share));
    });
}
