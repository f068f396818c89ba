using Package;

namespace Practice.Tests;

public sealed class TrialTests() : ServerTest(people: 10)
{
    private const int Trial = 12211;

    [Fact]
    public void ANewClientSeesWhatHasFallenBefore()
    {
        var ann = Come("ann", 30);
        ann.Send(new OrganizeTeamReq());
        ann.Expect<OrganizeTeamRes>();
        ann.Send(new EnterMultiPveReq { dungeonId = Trial });
        ann.Expect<SwitchMapRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        Server.Step(5);
        Server.Do(() =>
        {
            var fight = FightOf("ann");
            var boss = fight.Summon(31001, 10, Fight.MonsterCamp, (0, 0), isBoss: true);
            fight.Hurt(fight.Find(RoleOf("ann").Id), boss, boss.HpLimit);
        });
        var fallen = Read(ann.Expect<BattleDropItemInfoNty>());
        ann.Leave();
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal(fallen, Read(again.Expect<BattleDropItemInfoNty>()));

        static IEnumerable<(int, long)> Read(BattleDropItemInfoNty news) => news.dropItemInfo.Select(static info => (info.dropItems.typeId, info.dropItems.count));
    }

    [Fact]
    public void ADefeatBringsNothingAndIsNoneOfTheDaysPaidRuns()
    {
        var ann = Come("ann", 30);
        ann.Send(new OrganizeTeamReq());
        ann.Expect<OrganizeTeamRes>();
        Assert.Equal((0, 0), Run(false));
        Assert.Equal((1, 1), Run(true));

        (int Paid, int Used) Run(bool isWon)
        {
            ann.Send(new EnterMultiPveReq { dungeonId = Trial });
            ann.Expect<SwitchMapRes>();
            Server.Do(() =>
            {
                var fight = FightOf("ann");
                fight.Fighters.Where(static fighter => fighter.Camp != Fight.PlayerCamp).ToList().ForEach(fight.Slay);
                fight.End(isWon);
            });
            int paid = ann.Expect<MultiPveSettleNty>().items.Count > 0 ? 1 : 0;
            ann.Send(new LeaveMultiPveReq());
            ann.Expect<SwitchMapRes>();
            return (paid, Daily.Of(Find("ann"), "dark trial").Used);
        }
    }
}
