using Game;
using Package;

namespace Practice.Tests;

public sealed class SurvivalTests() : ServerTest(hour: 23.5)
{
    private const int Stage = 5; // batches

    [Fact]
    public void WhatIsWonAfterMidnightLeavesTheNewDayItsFirstStages()
    {
        var ann = Come("ann", 20);
        ann.Send(new ChallengeSecretAreaReq());
        ann.Expect<ChallengeSecretAreaRes>();
        Server.Step(1);
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        var progress = RoleOf("ann").Own<SurvivalProgress>();
        Beat(Stage);
        Assert.Equal(Stage, progress.Cleared);

        Server.Skip(TimeSpan.FromHours(1));
        ann.Send(new ContinueSecretAreaChallengeReq { isContinue = true });
        ann.Expect<ContinueSecretAreaChallengeRes>();
        Beat(2 * Stage);
        ann.Send(new ContinueSecretAreaChallengeReq());
        Server.Step(3);
        Assert.Equal((2, 0), (ann.Expect<SecretAreaChallengeResultNty>().endStage, progress.Cleared));
    }

    [Fact]
    public void NoEntryIsSoldWhenNothingIsLeftToFight()
    {
        const int All = 50;
        var ann = Come("ann", 20, static player => (player.Role.VipLevel, player.Role.Own<VipState>().CardUntil, player.Role.Purse[Currency.Diamond]) = (3, int.MaxValue, 100));
        RoleOf("ann").Own<SurvivalProgress>().Cleared = All;
        ann.Send(new PurchaseSecretAreaTimesReq());
        ann.Expect<PurchaseSecretAreaTimesRes>(Status.LESS_CHALLENGE_TIMES);
        RoleOf("ann").Own<SurvivalProgress>().Cleared = All - Stage;
        ann.Send(new PurchaseSecretAreaTimesReq());
        ann.Expect<PurchaseSecretAreaTimesRes>(Status.DUNGEON_REMAINING_CHALLENGE_TIMES_NON_ZERO);
        Daily.Of(Server.Players[0], "survival").Used = 2;
        ann.Send(new PurchaseSecretAreaTimesReq());
        ann.Expect<PurchaseSecretAreaTimesRes>();
        Assert.True(RoleOf("ann").Has(Currency.Diamond) < 100);
    }

    private void Beat(int last)
    {
        var fight = FightOf("ann");
        var rewards = RoleOf("ann").Exp;
        for (int i = 0; i < 200 && RoleOf("ann").Exp == rewards; i++)
        {
            Server.Step(1);
            Server.Do(() => fight.Fighters.Where(static fighter => fighter is { Monster: not null, IsDead: false }).ToList().ForEach(fight.Slay));
        }
        Assert.Equal(last, fight.Wave);
    }
}
