using Game;
using GameData;
using Package;
using static Package.Task.TaskStatus;

namespace Practice.Tests;

/// <summary>What the server makes of a client's word on quests.</summary>
public sealed class QuestTests : ServerTest
{
    private const int Talk = 100101;
    private const int Fight = 100102;
    private const int Last = 100103;
    private const int Beside = 200101;
    private const int Stage = 61;

    private readonly WireClient client;

    public QuestTests()
    {
        Server.Content.Fill(
            new RenWuPeiZhi { id = Talk, taskType = 1, type = 1, nextTask = Fight, target = { 11 }, reward = { new() { key = 2, value = 50 } } },
            new RenWuPeiZhi { id = Fight, taskType = 1, type = 5, frontTask = Talk, nextTask = Last, target = { Stage, 3 } },
            new RenWuPeiZhi { id = Last, taskType = 1, type = 1, frontTask = Fight, lv = 5, target = { 11 } },
            new RenWuPeiZhi { id = Beside, taskType = 2, type = 1, frontTask = Talk, target = { 11 } });
        client = Come("ann");
    }

    private Role Ann => Server.Players[0].Role;

    /// <summary>Each answer comes after the quests that it changes, the story's last: it becomes the current one.</summary>
    [Fact]
    public void AQuestIsTakenDoneAndPaidOnce()
    {
        var gold = Ann.Has(Currency.Gold);
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Talk }, Status.TASK_NOT_FINISHED);
        Ask<AcceptTaskRes>(new AcceptTaskReq { taskId = Talk }, Status.SUCCESS, (Talk, TaskReceived));
        Ask<AcceptTaskRes>(new AcceptTaskReq { taskId = Talk }, Status.TASK_EXISTED);
        client.Send(new TaskDataNty { taskId = Talk });
        Assert.Equal(WaitingToClaimPrize, client.Expect<Package.Task>().status);
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Talk }, Status.SUCCESS, (Beside, TaskCanAccept), (Fight, TaskCanAccept));
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Talk }, Status.TASK_NOT_EXISTED);
        Assert.Equal(gold + 50, Ann.Has(Currency.Gold));
    }

    [Fact]
    public void ForDiamondsAllOfARewardComesTwice()
    {
        const int Errand = 300001, Drop = 7;
        Server.Content.Fill(new DiaoLuo { id = 1, ruleId = Drop, dropType = 1, goodsId = 2, minNum = 30, maxNum = 30, weigh = 1000 });
        Server.Content.Fill(new RenWuPeiZhi { id = Errand, taskType = 3, type = 1, doubleReward = 1, reward = { new() { key = 2, value = 50 } }, rewardId = { Drop } });
        Server.Content.Fill<PaoHuanRenWuPeiZhi>(new() { key = "routinePrice", value = "5" }, new() { key = "routineCoefficient", value = "2" });
        Server.Do(() =>
        {
            (Ann.Purse[Currency.Diamond], Ann.Purse[Currency.Gold]) = (4, 0);
            Server.Feature<Quests>().Hand(Server.Players[0], Errand);
        });
        client.Expect<Package.Task>();
        client.Send(new TaskDataNty { taskId = Errand });
        client.Expect<Package.Task>();
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Errand, useDiamond = true }, Status.DIAMOND_NOT_ENOUGH);
        Server.Do(() => Ann.Purse[Currency.Diamond] = 6);
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Errand, useDiamond = true }, Status.SUCCESS);
        Assert.Equal((1, 160), (Ann.Has(Currency.Diamond), Ann.Has(Currency.Gold)));
    }

    [Fact]
    public void FightsAreSeenNotBelievedAndTheNextQuestWaitsForItsLevel()
    {
        Server.Do(() => Server.Feature<Quests>().Advance(Server.Players[0], Fight));
        client.Expect<Package.Task>();
        Ask<AcceptTaskRes>(new AcceptTaskReq { taskId = Fight }, Status.SUCCESS, (Fight, TaskReceived));
        client.Send(new TaskDataNty { taskId = Fight });
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Fight }, Status.TASK_NOT_FINISHED);
        Server.Do(() => Server.Players[0].Did(DeedKind.StageWon, Stage));
        Assert.Equal(WaitingToClaimPrize, client.Expect<Package.Task>().status);
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Fight }, Status.SUCCESS, (Last, TaskNotOpen));
        Ask<AcceptTaskRes>(new AcceptTaskReq { taskId = Last }, Status.TASK_NOT_CAN_ACCEPT);
        Server.Do(() => Server.Things.Learn(Ann, 100_000));
        Assert.Equal(TaskCanAccept, client.Expect<Package.Task>().status);
    }

    [Fact]
    public void AFightInTheTownIsOnlyForItsQuestAndEndsIt()
    {
        const int Dogs = 201001, Gate = 10991;
        Server.Content.Fill(new RenWuPeiZhi { id = Dogs, taskType = 2, type = 11, target = { Gate } });
        Ask<ChallengeMirrorRes>(new ChallengeMirrorReq { taskId = Dogs }, Status.TASK_NOT_EXISTED);
        Server.Do(() => Server.Feature<Quests>().Hand(Server.Players[0], Dogs));
        client.Expect<Package.Task>();
        Ask<ChallengeMirrorRes>(new ChallengeMirrorReq { taskId = Dogs }, Status.SUCCESS);
        Ask<ChallengeMirrorRes>(new ChallengeMirrorReq { taskId = Dogs }, Status.ILLEGAL_ACTION);
        Server.Do(() => FightOf("ann").End(true));
        Assert.True(client.Expect<ResultMirrorNty>().isWin);
        Ask<ExitMirrorRes>(new ExitMirrorReq { pos = new Pos() }, Status.SUCCESS);
        Assert.False(Ann.IsAway);
        Ask<CommitTaskRes>(new CommitTaskReq { taskId = Dogs }, Status.SUCCESS);
    }

    [Fact]
    public void StoriesGoOnWithWhatWasAddedWhileTheRoleWasAway()
    {
        const int Added = 100201, SecondBeside = 200102, LaterBeside = 200201;
        var log = Ann.Own<QuestLog>();
        (log.Main, log.Open) = (Last, new() { [Last] = new() { Status = TaskFinished } });
        log.Last[Package.Task.TaskType.BranchTask] = Beside; // all that older worlds know of it
        Assert.Equal([Last], OpenAfterLogin());

        Server.Content.Row<RenWuPeiZhi>(Last).nextTask = Added;
        Server.Content.Fill([
            .. Server.Content.All<RenWuPeiZhi>(),
            new() { id = Added, taskType = 1, frontTask = Last, lv = 5 },
            new() { id = SecondBeside, taskType = 2, frontTask = Beside },
            new() { id = LaterBeside, taskType = 2, frontTask = Last, quickReceive = 1 }]);
        Assert.Equal([Added, SecondBeside, LaterBeside], OpenAfterLogin());
        Assert.Equal(TaskNotOpen, Ann.Own<QuestLog>().Open[Added].Status);
        Assert.Equal(TaskCanAccept, Ann.Own<QuestLog>().Open[SecondBeside].Status);
        Assert.Equal(TaskReceived, Ann.Own<QuestLog>().Open[LaterBeside].Status); // nothing leads him off at once

        Ann.Level = 5;
        OpenAfterLogin();
        Assert.Equal(TaskCanAccept, Ann.Own<QuestLog>().Open[Added].Status);

        IEnumerable<int> OpenAfterLogin()
        {
            WireClient.InGame(Server, "ann").Dispose();
            return Ann.Own<QuestLog>().Open.Keys.Order();
        }
    }

    /// <summary>He may wear nothing else that can be forged, and nothing may be left of what the day brings, or to learn.</summary>
    [Theory]
    [InlineData(19, SystemID.Wing)]
    [InlineData(19, SystemID.Skill)]
    [InlineData(19, SystemID.EquipSuitForge)]
    [InlineData(26, SystemID.PetTask)]
    [InlineData(19, SystemID.ZeroTask)]
    public void WhatWasDoneBeforeNeedsNotBeDoneAgain(int kind, int system)
    {
        Server.Content.Fill(new RenWuPeiZhi { id = Beside, taskType = 2, type = kind, target = { system, 0, 1 } });
        var errand = new Errand();
        (Ann.Own<Errands>().Day, Ann.Own<Errands>().All) = (Server.Time.Day, [new Errand { Until = 1 }, errand]);
        var rounds = Server.Feature<QuestRounds>();
        rounds.Count(Server.Players[0], Package.Task.TaskType.ZeroCity);
        Server.Do(() => Server.Feature<Quests>().Hand(Server.Players[0], Beside));
        Assert.Equal(TaskReceived, StatusAfterLogin());

        switch (system)
        {
            case SystemID.EquipSuitForge:
                Ann.Own<Wardrobe>().Worn.First().suitId = 1;
                break;
            case SystemID.PetTask:
                errand.Until = 1;
                break;
            case SystemID.Wing:
                Ann.Own<OwnedWings>().All.Add(new OwnedWing { Id = OwnedWings.Grown });
                break;
            case SystemID.Skill:
                Ann.Own<SkillBook>().Levels = Enumerable.Range(1, 6).ToDictionary(static place => place, static _ => 17);
                break;
            default:
                while (rounds.Left(Server.Players[0], Package.Task.TaskType.ZeroCity) > 0)
                {
                    rounds.Count(Server.Players[0], Package.Task.TaskType.ZeroCity);
                }
                break;
        }
        Assert.Equal(WaitingToClaimPrize, StatusAfterLogin());

        Package.Task.TaskStatus StatusAfterLogin()
        {
            WireClient.InGame(Server, "ann").Dispose();
            return Ann.Own<QuestLog>().Open[Beside].Status;
        }
    }

    /// <summary>A quest's giver has handed out what it is done with, and not everybody goes to the next one first.</summary>
    [Fact]
    public void WhatIsDoneWhileAQuestWaitsToBeTakenCounts()
    {
        Server.Content.Fill(new RenWuPeiZhi { id = Beside, taskType = 2, type = 19, target = { SystemID.EquipEnchantment, 0, 2 } });
        Server.Do(() => Server.Feature<Quests>().Open(Server.Players[0], Beside));
        client.Expect<Package.Task>();
        Enchant();
        Ask<AcceptTaskRes>(new AcceptTaskReq { taskId = Beside }, Status.SUCCESS, (Beside, TaskReceived));
        Enchant();
        Assert.Equal((WaitingToClaimPrize, 2), client.Expect<Package.Task>() is var quest ? (quest.status, quest.count) : default);

        void Enchant() => Server.Do(() => Server.Players[0].Did(DeedKind.SystemUsed, SystemID.EquipEnchantment));
    }

    [Fact]
    public void FeaturesGiveQuestsOfTheirOwnAgainAndAgain()
    {
        const int Ring = 300001, OtherRing = 300002;
        Server.Content.Fill(
            new RenWuPeiZhi { id = Ring, taskType = 3, type = 1, reward = { new() { key = 2, value = 50 } } },
            new RenWuPeiZhi { id = OtherRing, taskType = 3, type = 6, target = { Stage } });
        Ann.Own<DungeonProgress>().Stars[Stage] = 3;
        var quests = Server.Feature<Quests>();
        Server.Answers.Did += (player, deed) =>
        {
            if (deed is { Kind: DeedKind.SideTaskDone, Id: Ring })
            {
                quests.Open(player, OtherRing);
            }
        };
        foreach (int _ in new[] { 1, 2 })
        {
            Server.Do(() => quests.Open(Server.Players[0], Ring));
            Assert.Equal(TaskCanAccept, client.Expect<Package.Task>().status);
            Assert.DoesNotContain(OtherRing, Ann.Own<QuestLog>().Open.Keys);
            Ask<AcceptTaskRes>(new AcceptTaskReq { taskId = Ring }, Status.SUCCESS, (Ring, TaskReceived));
            client.Send(new TaskDataNty { taskId = Ring });
            Assert.Equal(WaitingToClaimPrize, client.Expect<Package.Task>().status);
            Ask<CommitTaskRes>(new CommitTaskReq { taskId = Ring }, Status.SUCCESS, (OtherRing, TaskCanAccept));
            Ask<AcceptTaskRes>(new AcceptTaskReq { taskId = OtherRing }, Status.SUCCESS, (OtherRing, TaskReceived)); // the stage has to be won again
        }
    }

    private void Ask<TAnswer>(object request, int state, params (int Quest, Package.Task.TaskStatus Status)[] changes)
    {
        client.Send(request);
        foreach (var change in changes)
        {
            var quest = client.Expect<Package.Task>();
            Assert.Equal(change, (quest.taskId, quest.status));
        }
        client.ExpectFrame<TAnswer>(state);
    }
}
