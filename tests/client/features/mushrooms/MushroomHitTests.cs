using GameData;
using Package;
using Play;
using Practice;
using Practice.Tests;
using static Game.MushroomHitUI;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class MushroomHitTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
{
    private static MushroomHitUI Game => MushroomHitUI.Instance!;

    [Fact]
    public void HitsCountAndTheGameIsPaidOnce()
    {
        MushroomHitManager.Instance.mushroomHitConfig!.gameTimes = 4;
        Tables.Fill(new ShuaXinPinLv { level = 1, time = 60, speed = 1000, frequency = 100 });
        Begin();
        var gold = Ask(static role => role.Has(Currency.Gold));
        for (var hits = 1; hits <= 10; hits++)
        {
            HitOne(1);
            Assert.Equal((hits, hits * 10 + hits / 10 * 20), (Game.combo, Game.score));
        }
        var score = Game.score;
        screen.Player.WaitFor("the result", () => screen.Shows("MushroomHitEndUI") && Ask(static role => role.Has(Currency.Gold)) > gold);
        screen.Player.WaitFor("the rolled score", () => screen.Player.WordsOf("TextScore", "MushroomHitEndUI") == $"{score}");
        UIManagerControl.Instance.GoBack(); // as the key does
        screen.Player.WaitFor("the way back", () => screen.Shows("MushroomHitStartUI") && MushroomHitManager.Instance.gameTimes == 1);
        screen.Player.WaitFor("the own name", () => screen.Player.Sees("1.Ann"));
    }

    [Fact]
    public void ABombBlowsTheOthersAwayForNothing()
    {
        Tables.Fill(
            new ShuaXinPinLv { level = 1, time = 1, speed = 9000, frequency = 200 },
            new ShuaXinPinLv { level = 2, time = 60, speed = 9000, frequency = 400, bombProbability = 1000 });
        Begin();
        HitOne(1);
        HitOne(1);
        HitOne(3);
        Assert.Equal((MushroomHitStatus.Pause, 0, 0), (Game.Status, Game.combo, Game.score));
        screen.Player.Click("BtnExit", "MushroomHitUI");
        screen.Player.Step(60); // the bomb has burst, the player is still asked
        Assert.Equal(MushroomHitStatus.Pause, Game.Status);
        screen.Player.ClickText(GameDataUtils.GetNoticeText(103));
        screen.Player.WaitFor("an empty field", () => Items.All(static item => item.mushroomId == 0));
        screen.Player.WaitFor("more of them", () => Game.Status == MushroomHitStatus.Start && Items.Any(static item => item.mushroomId > 0));
    }

    [Fact]
    public void WhoIsAskedDuringTheCountDownStillGetsAWholeGame()
    {
        OpenGame();
        screen.Player.Click("BtnExit", "MushroomHitUI");
        screen.Player.Step(200);
        Assert.Equal(MushroomHitStatus.Pause, Game.Status);
        screen.Player.ClickText(GameDataUtils.GetNoticeText(103));
        screen.Player.WaitFor("mushrooms", () => Game.Status == MushroomHitStatus.Start && Items.Any(static item => item.mushroomId > 0));
    }

    [Fact]
    public void TheServerPaysNoGameThatItHasNotBegunAndNoScoreThatCannotBe()
    {
        Do(static (server, _) => server.World.Roles.Add(new Practice.Role { Id = 1_700_000_001, Account = "bob", Name = "Bob", Career = 4, Level = 30, Map = Towns.First }));
        using var bob = WireClient.InGame(server, "bob");
        Settle(Status.ILLEGAL_ACTION);
        bob.Send(new HitMouseStartReq());
        bob.Expect<HitMouseStartRes>();
        Settle(Status.SUCCESS);
        Settle(Status.ILLEGAL_ACTION);
        bob.Send(new GetHitMouseRankReq());
        Assert.InRange(bob.Expect<GetHitMouseRankRes>().infos.Find(static info => info.name == "Bob")!.score, 1, 1000);

        void Settle(int state)
        {
            bob.Send(new HitMouseSettleReq { score = int.MaxValue, useSec = 60 });
            bob.ExpectFrame<HitMouseSettleRes>(state);
        }
    }

    private static IEnumerable<MushroomHitItem> Items => Game.GetComponentsInChildren<MushroomHitItem>();

    private void OpenGame()
    {
        LinkNavigationManager.OpenMushroomHitUI();
        screen.Player.WaitFor("the games left", () => MushroomHitManager.Instance.gameTimes == 2);
        screen.Player.Click("BtnEnter");
        screen.Player.WaitFor("the count-down", () => screen.Shows("MushroomHitUI"));
    }

    private void Begin()
    {
        OpenGame();
        screen.Player.WaitFor("the game", () => Game.Status == MushroomHitStatus.Start);
    }

    private void HitOne(int kind)
    {
        screen.Player.WaitFor($"a mushroom {kind}", () => Game.FindGrown(kind) != null);
        screen.Player.Click(Game.FindGrown(kind)!);
    }
}

public class MushroomChoiceTests
{
    [Theory]
    [InlineData(99, 3)]
    [InlineData(100, 4)]
    [InlineData(149, 4)]
    [InlineData(150, 1)]
    public void ChancesChooseTheKind(int draw, int kind) =>
        Assert.Equal(kind, KindOf(draw, new ShuaXinPinLv { bombProbability = 100, kingProbability = 50 }));
}
