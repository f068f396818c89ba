using Package;

namespace Practice.Tests;

public sealed class DefenceTests : ServerTest
{
    private const int Lamp = 10801;
    private const int Guest = 33003;
    private const int LeftByGuest = 9;

    /// <summary>He is asked whether what he has won so far is enough for him.</summary>
    [Fact]
    public void WhoLeavesKeepsWhatTheGuestHasLeft()
    {
        var ann = Come("ann", 30, static player => player.Role.Own<GuestChance>().Rate = 100);
        ann.Send(new DefendFightReq { dungeonId = Lamp });
        ann.Expect<DefendFightRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        var fight = FightOf("ann");
        Fighter guest = null;
        for (int i = 0; i < 40 && guest == null; i++)
        {
            Server.Step(1);
            guest = fight.Fighters.FirstOrDefault(static fighter => fighter.Monster?.id == Guest);
        }
        Slay(ann, "ann", guest);
        ann.Send(new DefendFightExitBtlReq());
        ann.Expect<DefendFightExitBtlRes>();
        Assert.Equal(1, Server.Things.Count(RoleOf("ann"), LeftByGuest));
    }
}
