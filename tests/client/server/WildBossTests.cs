/*
 * Plays fights against wild bosses from both ends: clients send requests over sockets, while the
 * test moves the server's clock and ends fights by hand through Server.Do. Each test begins with
 * ann and ben on the Forest map. A fight runs from Challenge, over an admission or a place in the
 * queue, to its end, and Leave takes the client out again. WireClient.Expect throws away whatever
 * came before the frame it finds, so the order of the Expect calls is part of the test.
 */
using Game;
using Package;

namespace Practice.Tests;

public sealed class WildBossTests : ServerTest
{
    private const int Forest = 10002;

    /// <summary>Of the scorpion, in the book.</summary>
    private const int Label = 101;

    private readonly WireClient ann;
    private readonly WireClient ben;

    public WildBossTests() => (ann, ben) = (Arrive("ann"), Arrive("ben"));

    private IReadOnlyList<WildBoss> Bosses => Server.Feature<WildBosses>().All;

    private WildBoss Scorpion => Bosses.First(static boss => boss is { Map: Forest, IsForTeams: false });

    private WildBoss Lamp => Bosses.First(static boss => boss.IsForTeams);

    /// <summary>Who is called while he stands elsewhere has missed it.</summary>
    [Fact]
    public void TheOthersGetTheirTurnWhenAFightIsLost()
    {
        Challenge(ann);
        Assert.Equal(11601, ann.Expect<ChallengeWildBossRes>().dungeonId);
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        Server.Step(10); // the boss takes its time
        Challenge(ben);
        var queue = ben.Expect<WildBossQueueUpNty>();
        Assert.Equal((1, "ann", "ben"), (queue.queueCount, Assert.Single(queue.detail.challengingRoles).name, Assert.Single(queue.detail.queueRoles).name));
        Assert.True(queue.detail.bossHp > 0);

        Server.Do(() => FightOf("ann").End(false));
        Server.Step();
        Assert.False(ann.Expect<ResultWildBossNty>().isWin);
        // A count of -1 tells ben that he waits no longer. His admission follows without a second
        // request.
        Assert.Equal(-1, ben.Expect<WildBossQueueUpNty>().queueCount);
        ben.Expect<ChallengeWildBossRes>();
        Leave(ann);

        Challenge(ann);
        ann.Expect<WildBossQueueUpNty>();
        // ann now waits behind ben and is moved to another map before her turn. When ben leaves,
        // she is taken off the queue with -1, and the boss stands free as Born instead of being
        // kept for her.
        Server.Do(() => Server.Feature<Towns>().Move(Find("ann"), Towns.First));
        Leave(ben);
        Server.Step();
        Assert.Equal(-1, ann.Expect<WildBossQueueUpNty>().queueCount);
        Assert.Equal(WildBossStatus.ENUM.Born, Scorpion.Status);
    }

    [Fact]
    public void NobodyWaitsForWhoHasClosedTheGame()
    {
        Challenge(ann);
        Challenge(ben);
        // Returns once the server has dropped the link, while ben is still in the queue. The lost
        // fight must then find nobody to call.
        ben.Leave();
        Server.Step(20);
        Server.Do(() => FightOf("ann").End(false));
        Server.Step();
        Assert.Equal(WildBossStatus.ENUM.Born, Scorpion.Status);
    }

    [Fact]
    public void ADeadOneEndsAllWaitingLeavesSomethingAndComesBack()
    {
        Challenge(ann);
        Challenge(ben);
        ben.Expect<WildBossQueueUpNty>();
        // Win reads the answer to ann's Challenge itself, so it must still be unread here.
        Win(ann);
        Assert.Equal(-1, ben.Expect<WildBossQueueUpNty>().queueCount);
        Assert.Equal("ann", Assert.Single(Server.World.Own<BossLog>().Kills).Name);
        Assert.Equal(1, Assert.Single(Server.World.Own<BossLog>().Drops).Boss);

        Assert.Equal(4, ann.Expect<WildBossCityDropNty>().dropCount);
        // The notice promises four things, so four requests succeed and the fifth is refused.
        for (int i = 0; i < 4; i++)
        {
            ann.Send(new PickUpWildBossItemReq());
            Assert.NotEmpty(ann.Expect<PickUpWildBossItemRes>().item);
        }
        ann.Send(new PickUpWildBossItemReq());
        ann.Expect<PickUpWildBossItemRes>(Status.ILLEGAL_ACTION);

        Challenge(ann);
        ann.Expect<ChallengeWildBossRes>(Status.NOT_FOUND);
        Server.Skip(TimeSpan.FromMinutes(5));
        Assert.Equal(Scorpion.Number, Assert.Single(ann.Expect<WildBossInfoNty>().bossInfo).idx);
        Challenge(ann);
        ann.Expect<ChallengeWildBossRes>();
    }

    [Fact]
    public void WinsArePaidThreeTimesADay()
    {
        // A dead boss needs five minutes to come back, so each round ends with that skip; without
        // it the next challenge would get NOT_FOUND.
        for (int i = 0; i < 3; i++)
        {
            Challenge(ann);
            Win(ann);
            Server.Skip(TimeSpan.FromMinutes(5));
        }
        ann.ReadAll();
        Challenge(ann);
        ann.Expect<ChallengeWildBossRes>(Status.DAILY_CHALLENGE_TIMES_LIMIT);
        Server.Skip(TimeSpan.FromDays(1));
        Challenge(ann);
        ann.Expect<ChallengeWildBossRes>();
    }

    /// <summary>Whoever comes first decides how strong it is.</summary>
    [Fact]
    public void OneFarAboveOrBelowStaysOut()
    {
        // The edge is ten levels above the boss: it has 20, so 30 gets in and 31 is refused.
        Assert.Equal(20, Scorpion.Level);
        Server.Do(() => Find("ben").Role.Level = 31);
        Challenge(ben);
        ben.Expect<ChallengeWildBossRes>(Status.ROLE_LEVEL_LIMIT);
        Server.Do(() => Find("ben").Role.Level = 30);
        Challenge(ben);
        ben.Expect<ChallengeWildBossRes>();
    }

    /// <summary>Only the leader leads them there, and everybody is asked.</summary>
    [Fact]
    public void ATeamMeetsTheOneForSeveralTogether()
    {
        TeamUp();
        Challenge(ben, Lamp);
        ben.Expect<ChallengeWildBossRes>(Status.TEAM_ROLE_NOT_LEADER);

        // ann's request only puts the question to ben. There is no fight until he agrees; then
        // both are admitted and share one Fight object.
        Challenge(ann, Lamp);
        ben.Expect<TeamStartFightAnswerNty>();
        Assert.Null(FightOf("ann"));
        ben.Send(new TeamStartFightAnswerReq { agree = true });
        ben.Expect<ChallengeWildBossRes>();
        ann.Expect<ChallengeWildBossRes>();
        Assert.Same(FightOf("ann"), FightOf("ben"));

        var slayers = new List<(string Name, long Amount)>();
        Server.Answers.Did += (player, deed) => slayers.AddRange(deed.Kind == DeedKind.BossSlain ? [(player.Role.Name, deed.Amount)] : []);
        Server.Do(() => FightOf("ann").End(true));
        // Both get the deed, but with amount 1 for ann and 0 for ben, so a sum over the amounts
        // counts one kill.
        Assert.Equal([("ann", 1), ("ben", 0)], slayers); // the world hears of one
    }

    [Fact]
    public void ATeamThatPartsBeforeItsFightMakesRoom()
    {
        TeamUp();
        Challenge(ann, Lamp);
        ben.Expect<TeamStartFightAnswerNty>();
        // The team breaks up while ben's answer is still open. If its claim outlived it, ben could
        // not get in alone.
        Server.Do(() => Server.Feature<Teams>().Dissolve(Server.Feature<Teams>().Of(Find("ann").Role)));
        Challenge(ben, Lamp);
        ben.Expect<ChallengeWildBossRes>();
    }

    /// <summary>Nobody overtakes a team that thinks whether it is ready. If it isn't, the next one goes in.</summary>
    [Fact]
    public void ATeamIsAskedWhenItsTurnComes()
    {
        TeamUp();
        using var cat = Arrive("cat");
        using var dan = Arrive("dan");
        Challenge(cat, Lamp);
        cat.Expect<ChallengeWildBossRes>();
        Challenge(ann, Lamp);
        ann.Expect<WildBossQueueUpNty>();

        // cat's loss brings the team's turn: both members are asked, and the boss is held for them
        // meanwhile. dan therefore gets a place in the queue and no fight.
        Server.Do(() => FightOf("cat").End(false));
        ben.Expect<TeamStartFightAnswerNty>();
        ann.Expect<TeamStartFightAnswerNty>();
        Challenge(dan, Lamp);
        Assert.Equal(1, dan.Expect<WildBossQueueUpNty>().queueCount);
        // One refusal is enough: ann has not answered when dan gets in.
        ben.Send(new TeamStartFightAnswerReq { agree = false });
        dan.Expect<ChallengeWildBossRes>();
    }

    /// <summary>Somebody else has won meanwhile.</summary>
    [Fact]
    public void WhatSeveralBossesLeaveCanAllBePickedUp()
    {
        foreach (var boss in new[] { Scorpion, Lamp })
        {
            Challenge(ann, boss);
            ann.Expect<ChallengeWildBossRes>();
            Server.Do(() => boss.Fight.End(true));
            Leave(ann);
        }
        // ann won both fights and took nothing. ben fought in neither, yet all eight of his
        // requests succeed, where Scorpion alone leaves four.
        for (int i = 0; i < 8; i++)
        {
            ben.Send(new PickUpWildBossItemReq());
            ben.Expect<PickUpWildBossItemRes>();
        }
    }

    /// <summary>Everybody may look again; when it comes back, only those hear who follow it.</summary>
    [Fact]
    public void TheBookKnowsOfEachDeath()
    {
        ann.Send(new TraceBossReq { labelId = Label });
        ann.Expect<TraceBossRes>();
        Assert.Empty(ann.Expect<TraceBossLabelInfoPush>().info);
        Challenge(ann);
        Win(ann);
        int back = Server.Time.Second + 300;
        // ben traces nothing, so no push reaches him; he learns of the death by asking for the
        // page.
        Assert.DoesNotContain(ben.ReadAll(), static frame => frame.OpCode == TraceBossLabelInfoPush.OP);
        Assert.Equal((Label, back), Look(ben));
        ann.Send(new GetBossDropLogReq { pageId = 1 });
        var drop = Assert.Single(ann.Expect<GetBossDropLogRes>().bossDropLog);
        Assert.Equal((Label, "ann"), (drop.labelId, drop.roleName));

        using var again = Arrive("cat");
        again.Send(new TraceBossReq { labelId = Label });
        var next = Assert.Single(again.Expect<TraceBossLabelInfoPush>().info);
        Assert.Equal((Label, back), (next.labelId, next.nextTime));
        again.Send(new TraceBossReq { labelId = 7 });
        again.Expect<TraceBossRes>(Status.NOT_FOUND);

        Server.Skip(TimeSpan.FromMinutes(5));
        Assert.Equal((Label, -1), Look(ben));

        // nextRemainTimeSec is no remaining time but the second of the return, as the comparison
        // with back shows, and it is -1 while the boss lives. survivalBossNum has to agree: 1 for
        // -1, 0 for a time.
        static (int Label, int Next) Look(WireClient client)
        {
            client.Send(new GetBossPageInfoReq { pageId = 1 });
            var info = client.Expect<GetBossPageInfoRes>().bossLabelInfo.First(static info => info.labelId == Label);
            Assert.Equal(info.nextRemainTimeSec < 0 ? 1 : 0, info.survivalBossNum);
            return (info.labelId, info.nextRemainTimeSec);
        }
    }

    /// <summary>
    /// Makes ann the leader and ben a member. Joining has to be automatic before ben applies, as
    /// nobody here answers his request.
    /// </summary>
    private void TeamUp()
    {
        ann.Send(new OrganizeTeamReq { dungeonInfo = new TeamDungeonInfo { dungeonType = DungeonType.ENUM.Team } });
        ann.Expect<OrganizeTeamRes>();
        ann.Send(new AutoAgreedSettingReq { autoAgreed = true });
        ann.Expect<AutoAgreedSettingRes>();
        ben.Send(new AppointJoinTeamInfoReq { teamId = Server.Feature<Teams>().Of(Find("ann").Role).Id });
        ben.Expect<AppointJoinTeamInfoRes>();
    }

    private WireClient Arrive(string account) => Come(account, 20, player => Server.Feature<Towns>().Move(player, Forest));

    /// <summary>
    /// Sends the request and steps once, but reads no answer: it may be an admission, a refusal or
    /// a place in the queue, and the caller says which. Without a boss it means Scorpion.
    /// </summary>
    private void Challenge(WireClient client, WildBoss boss = null)
    {
        client.Send(new ChallengeWildBossReq { idx = (boss ?? Scorpion).Number });
        Server.Step();
    }

    /// <summary>
    /// Ends Scorpion's fight whoever the client is, so it suits only one who has just challenged
    /// Scorpion and has not read the answer.
    /// </summary>
    private void Win(WireClient client)
    {
        client.Expect<ChallengeWildBossRes>();
        Server.Do(() => Scorpion.Fight.End(true));
        Assert.NotEmpty(client.Expect<ResultWildBossNty>().item);
        Leave(client);
    }

    private static void Leave(WireClient client)
    {
        client.Send(new ExitWildBossReq());
        client.Expect<ExitWildBossRes>();
    }
}
