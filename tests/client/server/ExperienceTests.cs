using Package;

namespace Practice.Tests;

public sealed class ExperienceTests : ServerTest
{
    /// <summary>As at the three defences beside it.</summary>
    [Fact]
    public void WhoLeavesKeepsWhatHisWavesHaveBrought()
    {
        var ann = Come("ann", 20);
        var had = RoleOf("ann").Exp;
        ann.Send(new ChallengeExperienceCopyReq());
        ann.Expect<ChallengeExperienceCopyRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        var fight = FightOf("ann");
        for (var i = 0; i < 60 && fight.Wave < 2; i++)
        {
            Server.Step(1);
            Server.Do(() => fight.Fighters.Where(static fighter => fighter is { Monster: not null, IsDead: false }).ToList().ForEach(fight.Slay));
        }
        Assert.Equal(had, RoleOf("ann").Exp);
        ann.Send(new ExitExperienceCopyReq());
        ann.Expect<ExitExperienceCopyRes>();
        Assert.True(RoleOf("ann").Exp > had);
    }
}
