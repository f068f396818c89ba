using Package;
using Practice;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>Who fights alone reckons his blows himself, with what a mode has given everybody there.</summary>
[Trait("Takes", "long")]
public sealed class LentStrengthTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First },
    options: new ServerOptions { People = 10 })
{
    private const int Ford = 12101;
    private const int Blessing = 786401;
    private const int Brought = 300;

    [Fact]
    public void ItIsThereFromTheBeginningAndOutlastsAFall()
    {
        var rival = Ask(static (server, _) => server.World.Roles.First(static role => !role.IsPlayed));
        Do((server, role) => server.Feature<Fights>().Begin(
            new FightPlan(Ford)
            {
                Kind = BattleFieldLogicType.BFLT.MultiPvp,
                Camp = somebody => somebody == role ? Fight.PlayerCamp : 2,
                Comes = static (_, fighter) => fighter.Attributes.Add(AttrType.AtkMulAmend, Brought),
                Ended = static (_, _) => { },
            },
            [server.Players[0]],
            [rival]));
        Player.WaitFor("the fight", () => screen.Shows("BattleUI") && InFight(static fight => fight.Wave > 0));
        Assert.Equal((Brought, Brought), (AttackOf(Id), AttackOf(rival.Id)));

        InFight(fight => fight.Strengthen(fight.Find(Id), Blessing));
        Player.WaitFor("the blessing", () => AttackOf(Id) > Brought);
        var blessed = AttackOf(Id);
        EntityWorld.Instance.EntSelf.AtkMulAmend = 0;
        InFight(fight =>
        {
            fight.Find(Id).Attributes[AttrType.Hp] = 0;
            fight.Revive(fight.Find(Id));
        });
        Player.WaitFor("it again, risen", () => AttackOf(Id) == blessed);
    }

    private static int AttackOf(long id) => EntityWorld.Instance.GetEntityByID(id).AtkMulAmend;
}
