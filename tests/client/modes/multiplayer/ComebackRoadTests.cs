using Package;
using Play;
using Practice;
using Practice.Tests;
using Role = Practice.Role;

namespace Game.Tests;

/// <summary>A client has died in a fight of several. The next one has seen nothing of it, not even the town.</summary>
[Trait("Takes", "long")]
public sealed class ComebackRoadTests : IDisposable
{
    private const int Ann = 1;
    private const int Bea = 2;

    private readonly RunningServer server = new(new ServerOptions { Date = new DateTime(2026, 12, 9, 12, 0, 0, DateTimeKind.Local).ToUniversalTime() });
    private GameScreen screen;

    public void Dispose()
    {
        screen?.Dispose();
        server.Dispose();
    }

    [Fact]
    public void TheNextOneFightsOnWinsAndGoesHome()
    {
        Begin();
        screen = new GameScreen(server);
        var fighter = server.InFight(Ann, static fight =>
        {
            var ann = fight.Find(Ann);
            fight.Hurt(fight.Find(Bea), ann, ann.HpLimit);
            return ann;
        });
        screen.Player.EnterGame("ann");
        screen.Player.WaitFor("the fight", () => screen.Shows("BattleUI") && !screen.Shows("LoadingUI"));
        Assert.Equal(EntityWorld.Instance.EntSelf.IsDead, screen.Shows("GlobalReliveUI")); // it says how long she has to lie there
        Assert.Same(fighter, server.InFight(Ann, static fight => fight.Find(Ann)));
        screen.Player.WaitFor("to get up again", () => server.InFight(Ann, static fight => !fight.Find(Ann).IsDead) && !EntityWorld.Instance.EntSelf.IsDead);

        server.Do(server => server.Dismiss(server.Playing(Bea)!, AbnormalDisconnectNty.AbnormalType.BackendMaintain));
        screen.Player.Click("BtnLeft", "DialogBoxUI"); // and doesn't follow her
        server.InFight(Ann, static fight => fight.End(true));
        screen.Player.Click("BtnExit", "CommonBattlePassUI");
        screen.Player.WaitFor("the town", () => screen.Shows("TownUI") && !screen.Shows("LoadingUI"));
        Complaints.None(server.Log.BrokenRules);
    }

    /// <summary>The next stage isn't one for several.</summary>
    [Fact]
    public void WhoIsThrownOutToTheLoginLeavesHisNextStageLikeAnyOther()
    {
        Open();
        using var bea = WireClient.InGame(server, "bea");
        screen = new GameScreen(server);
        screen.EnterTown("ann");
        bea.Send(new DarkTrainQuickEnterReq());
        MultiPlayerManager.Instance.SendDarkTrainQuickEnterReq();
        bea.Expect<SwitchMapRes>();
        bea.Send(new MapLoadDoneReport());
        screen.Player.WaitFor("the fight", () => screen.Shows("BattleUI") && !screen.Shows("LoadingUI"));
        screen.BreaksLinks = true;
        server.Do(static server => server.Dismiss(server.Playing(Ann)!, AbnormalDisconnectNty.AbnormalType.BackendMaintain));
        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        DungeonManager.Instance.SendChallengeDungeonReq(10101);
        screen.Player.WaitFor("the stage", () => screen.Shows("BattleUI") && !screen.Shows("LoadingUI"));
        DungeonManager.Instance.SendExitDungeonReq();
        screen.Player.WaitFor("the town", () => screen.Shows("TownUI") && !screen.Shows("LoadingUI"));
    }

    /// <summary>Both clients are gone then.</summary>
    private void Begin()
    {
        Open();
        using var ann = WireClient.InGame(server, "ann");
        using var bea = WireClient.InGame(server, "bea");
        ann.Send(new DarkTrainQuickEnterReq());
        bea.Send(new DarkTrainQuickEnterReq());
        ann.Expect<SwitchMapRes>();
        ann.Send(new MapLoadDoneReport());
        bea.Send(new MapLoadDoneReport());
        ann.Wait(() => server.InFight(Ann, static fight => fight.Seconds > 0), "the beginning");
    }

    private void Open()
    {
        server.Do(static server => server.World.Roles.AddRange([
            new Role { Id = Ann, Account = "ann", Name = "ann", Career = 4, Level = 36, Map = Towns.First },
            new Role { Id = Bea, Account = "bea", Name = "bea", Career = 4, Level = 36, Map = Towns.First },
        ]));
        server.Start();
    }
}
