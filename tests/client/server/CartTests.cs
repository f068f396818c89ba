using Game;
using Package;

namespace Practice.Tests;

/// <summary>Two who play, and one cart.</summary>
public sealed class CartTests : ServerTest
{
    private const int Road = 1;
    private const int Slip = 71034;

    private readonly WireClient ann;
    private readonly WireClient bob;

    public CartTests() => (ann, bob) = (Come("ann", 20), Come("bob", 20));

    private Player Ann => Server.Players[0];

    private Player Bob => Server.Players[1];

    /// <summary>He comes into the owner's fight, takes his share and is gone; the owner goes on with less.</summary>
    /// <param name="closes">the game, at his result, and signs in again</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnePlayerRobsAnother(bool closes)
    {
        ann.Send(new ProtectFightReq { mapId = Road });
        ann.Expect<ProtectFightRes>();
        ann.Send(new MapLoadDoneReport());
        Server.Step(1);
        bob.Send(new OpenGrabPanelReq { mapId = Road });
        Assert.Equal(Ann.Role.Id, Assert.Single(bob.Expect<OpenGrabPanelRes>().infoList).roleId);
        bob.Send(new EnterGrabReq { mapId = Road, roleId = Ann.Role.Id });
        bob.Expect<EnterGrabRes>();
        var fight = Server.Feature<Fights>().Of(Ann);
        Assert.Equal((fight, Fight.MonsterCamp), (Server.Feature<Fights>().Of(Bob), fight.Find(Bob.Role.Id).Camp));

        Server.Do(() => Fell(fight));
        Assert.Equal(1, ann.Expect<DungeonPanelInfoPush>().beGrabTimes);
        Assert.Equal((true, 2), (bob.Expect<ResultProtectFightNty>() is var robbed && robbed.isWin, robbed.identityFlag));
        Server.Step(1);
        Assert.Null(fight.Find(Bob.Role.Id));
        if (closes)
        {
            bob.Leave();
        }
        else
        {
            bob.Send(new ExitProtectFightReq());
            bob.Expect<ExitProtectFightRes>();
        }
        using var again = closes ? WireClient.InGame(Server, "bob") : null;
        Assert.False(Bob.Role.IsAway);

        Server.Do(() => fight.End(true));
        Assert.True(ann.Expect<ResultProtectFightNty>().isWin);
        ann.Send(new ExitProtectFightReq());
        ann.Expect<ExitProtectFightRes>();
        (again ?? bob).Send(new EnterGrabReq { mapId = Road, roleId = Ann.Role.Id });
        (again ?? bob).Expect<EnterGrabRes>(Status.GRAB_CD);
    }

    [Fact]
    public void AFriendWhoPlaysComesAlongAndIsPaid()
    {
        Server.Do(() =>
        {
            Ann.Role.Own<Acquaintances>().All[Bob.Role.Id] = BuddyRelation.BR.Buddy;
            Bob.Role.Own<Acquaintances>().All[Ann.Role.Id] = BuddyRelation.BR.Buddy;
        });
        bob.Send(new FriendProtectAnswerReq { inviteRoleId = Ann.Role.Id, answerFlag = true });
        bob.Expect<FriendProtectAnswerRes>(Status.FIGHT_CLOSE); // nobody has asked
        ann.Send(new InviteFriendReq { roleId = Bob.Role.Id });
        ann.Expect<InviteFriendRes>();
        ann.Send(new InviteFriendReq { roleId = Bob.Role.Id });
        Assert.True(ann.Expect<InviteFriendRes>().cdTime > 0);
        Assert.Equal(Ann.Role.Id, bob.Expect<InviteProtectNty>().roleId);
        bob.Send(new FriendProtectAnswerReq { inviteRoleId = Ann.Role.Id, answerFlag = true });
        bob.Expect<FriendProtectAnswerRes>();
        Assert.Equal(Bob.Role.Id, ann.Expect<ProtectFightPush>().info.helpRoleId);

        ann.Send(new ProtectFightReq { mapId = Road });
        ann.Expect<ProtectFightRes>();
        var fight = Server.Feature<Fights>().Of(Bob);
        Assert.Equal(Fight.PlayerCamp, fight.Find(Bob.Role.Id).Camp);
        bob.Leave();
        using var again = WireClient.InGame(Server, "bob");
        Assert.Equal(Bob.Role.Id, again.Expect<ProtectFightPush>().info.helpRoleId); // this client has never said yes
        Server.Do(() => fight.End(true));
        Assert.Equal(1, again.Expect<ResultProtectFightNty>().identityFlag);
        Assert.Equal(2, Server.Things.Count(Bob.Role, Slip));
    }

    /// <summary>What was drawn before the slips ran out stays, and a load never gets worse.</summary>
    [Fact]
    public void WhoWaitsForALoadMayRunOutOfSlips()
    {
        Server.Do(() =>
        {
            Ann.Role.Own<CartBook>().Quality = 1;
            Server.Things.Give(Ann.Role, Slip, 3);
        });
        ann.Send(new RefreshTramcarReq { targetQuality = 5 });
        Assert.InRange(ann.Expect<RefreshTramcarRes>(Status.REFRESH_ITEM_NOT_ENOUGH).curQuality, 1, 4);
        Assert.Equal(0, Server.Things.Count(Ann.Role, Slip));
        ann.Send(new RefreshTramcarReq { targetQuality = 5, useDiamond = true });
        ann.Expect<RefreshTramcarRes>(Status.NOT_ENOUGH_VIP_LV);
        ann.Send(new ProtectFightReq { mapId = Road + 1 });
        ann.Expect<ProtectFightRes>(Status.LV_NOT_MATCH);
    }

    private static void Fell(Fight fight)
    {
        var ox = fight.Fighters.First(static fighter => fighter is { Monster.skill.Count: 0 });
        fight.Slay(ox);
        fight.Plan.Died(fight, ox);
    }
}
