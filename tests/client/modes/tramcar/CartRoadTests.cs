using Practice;

namespace Game.Tests;

/// <summary>The roads of the carts, from the yard to the pay.</summary>
[Trait("Takes", "long")]
public sealed class CartRoadTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First },
    static (server, role) =>
    {
        foreach (var person in server.World.Roles.Where(static person => person is { IsPlayed: false, Level: > 14 and < 22 }))
        {
            role.Own<Acquaintances>().All[person.Id] = person.Own<Acquaintances>().All[role.Id] = Package.BuddyRelation.BR.Buddy;
        }
        server.Things.Give(role, Slip, 40);
        role.Own<CartBook>().Quality = 1; // the best one leaves nothing to draw for
    },
    new ServerOptions { People = 12 })
{
    private const int Slip = 71034;

    private static TramcarManager Manager => TramcarManager.Instance;

    private bool IsCartThere => InFight(static fight => Ox(fight) != null);

    /// <summary>A friend comes along, robbers take their share, and what is left is paid as the panel showed it.</summary>
    [Fact]
    public void ACartArrivesWithWhatRobbersHaveLeft()
    {
        OpenYard();
        Player.Click("BtnRefresh", "TramcarUI");
        Player.WaitFor("another draw", () => CountThings(Slip) == 39);
        Player.Click("btnAddFriend", "TramcarUI");
        Player.Click("btnInvite", "TramcarFriendUI");
        Player.WaitFor("the friend", static () => Manager.FightInfo.helpRoleId > 0);
        Player.Click("BtnStart", "TramcarUI");
        Player.WaitFor("the road", () => screen.Shows("BattleUI") && InFight(static fight => fight?.Wave > 0));
        Player.WaitFor("the cart", () => IsCartThere);
        Assert.Equal(2, InFight(static fight => fight.Fighters.Count(static fighter => fighter is { Role: not null, Camp: Fight.PlayerCamp })));

        var before = Ask(static role => role.Exp);
        InFight(Fell);
        Player.WaitFor("the news", () => Player.FindText("1/3", "BattleUI") != null);
        Player.WaitFor("the cart again", () => IsCartThere);
        var load = Manager.CurrentLoad.parament;
        InFight(fight => fight.End(true));
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Assert.Equal(Rules.CartPay.Of((long)(0.65 * 430 + 0.5), load, 1, 15), Ask(static role => role.Exp) - before);
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the town", () => InFight(static fight => fight is null) && Manager.FightInfo is { todayProtectTimes: 2, helpRoleId: 0 });

        Player.WaitFor("the yard", () => screen.Shows("TramcarUI"));
        Player.Click("BtnBack");
        Player.Click("DailyTask", "TownUI");
        Player.WaitFor("the way to the next cart", static () => EngineObject.FindObjectsOfType<DailyTaskItem>()
            .Any(static row => row.DailyData.sysId == SystemID.SpecialOfEscort && row.FindTransform("Goto").SceneObject.ActiveSelf));
    }

    /// <summary>The guard needn't fall. Who has robbed waits, and has one less for today.</summary>
    [Fact]
    public void AnotherCartCanBeRobbed()
    {
        OpenYard();
        Player.Click("btnLoot", "TramcarUI");
        Player.Click("btnLoot", "TramcarLootUI");
        Player.WaitFor("the road", () => screen.Shows("BattleUI") && InFight(static fight => fight?.Wave > 0) && IsCartThere);
        Assert.Equal(Fight.MonsterCamp, InFight(static fight => Ox(fight).Camp));
        InFight(Fell);
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the town", () => InFight(static fight => fight is null) && Manager.FightInfo is { todayGrabTimes: 2, todayProtectTimes: 3 });
        Assert.True(Ask(static role => role.Has(Currency.Gold)) > 0);
    }

    [Fact]
    public void AFriendAsksForHelp()
    {
        LetHimAsk();
        Player.Click("btnReject", "TramcarBeInviteUI");
        Player.WaitFor("the end of the list with nobody in it", () => !screen.Shows("TramcarBeInviteUI"));
        LetHimAsk();
        Player.Step(60); // or it is taken for a double press
        Player.Click("btnAgree", "TramcarBeInviteUI");
        Player.WaitFor("the road", () => screen.Shows("BattleUI") && InFight(static fight => fight?.Wave > 0));
        InFight(fight => fight.End(true));
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Assert.True(CountThings(Slip) > 40);

        void LetHimAsk()
        {
            Do((server, _) => server.Feature<Carts>().LetAFriendAsk(server.Players[0]));
            Player.WaitFor("the question", () => screen.Shows("TramcarBeInviteUI"));
        }
    }

    [Fact]
    public void AFriendDoesntWaitForLong()
    {
        OpenYard();
        Player.Click("btnAddFriend", "TramcarUI");
        Player.Click("btnInvite", "TramcarFriendUI");
        Player.WaitFor("the friend", static () => Manager.FightInfo.helpRoleId > 0);
        Assert.False(screen.Shows("TramcarFriendUI"));
        Player.WaitFor("his going", () => Manager.FightInfo.helpRoleId == 0 && !screen.Shows("TramcarCountDownUI"));
    }

    private static Fighter Ox(Fight fight) => fight.Fighters.FirstOrDefault(static fighter => fighter is { Monster: { skill.Count: 0 }, IsDead: false });

    private static void Fell(Fight fight)
    {
        var ox = Ox(fight);
        fight.Slay(ox);
        fight.Plan.Died(fight, ox);
    }

    private void OpenYard()
    {
        LinkNavigationManager.OpenTramcarUI();
        Player.WaitFor("the yard", static () => Manager.CurMapId > 0);
    }
}
