using Game;
using Package;

namespace Practice.Tests;

public sealed class DailyTaskTests : ServerTest
{
    private const int Elites = 10180;
    private const int Experience = 1;

    private readonly WireClient client;

    public DailyTaskTests()
        : base(hour: 84) // Saturday noon
    {
        client = Come("ann", 20);
    }

    private Player Ann => Server.Players[0];

    [Fact]
    public void AChestOpensOnceForADoneTask()
    {
        WinAgainstElites(3);
        Assert.Equal(0, client.Expect<DailyTaskNty>().totalActivity);
        client.Send(new ClaimActivityPrizeReq { activity = 101 });
        client.Expect<ClaimActivityPrizeRes>(Status.NOT_EXIST_AWARD);

        WinAgainstElites(5);
        var done = client.Expect<DailyTaskNty>();
        Assert.Equal((4, 30), (done.dailyTask.count, done.totalActivity));
        long before = Ann.Role.Has(Currency.Diamond);
        client.Send(new ClaimActivityPrizeReq { activity = 101 });
        Assert.Equal([101], client.Expect<DailyTaskActivityNty>().activityIds);
        client.Expect<ClaimActivityPrizeRes>();
        Assert.Equal(before + 5, Ann.Role.Has(Currency.Diamond));
        client.Send(new ClaimActivityPrizeReq { activity = 101 });
        client.Expect<ClaimActivityPrizeRes>(Status.AWARD_IS_RECEIVED);
    }

    [Fact]
    public void TheRewardForAllErrandsBringsNoFurtherOne()
    {
        var rounds = Server.Feature<QuestRounds>();
        for (int errand = 0; errand < 10; errand++)
        {
            rounds.Count(Ann, Package.Task.TaskType.RingTask);
        }
        client.Send(new GetExtraRewardReq { taskType = (int)Package.Task.TaskType.RingTask, timePoint = 10 });
        client.Expect<GetExtraRewardRes>();
        Assert.Equal(0, rounds.Left(Ann, Package.Task.TaskType.RingTask));
        client.Send(new GetExtraRewardReq { taskType = (int)Package.Task.TaskType.RingTask, timePoint = 10 });
        client.Expect<GetExtraRewardRes>(Status.TASK_HAS_GOT_PRIZE);
    }

    [Fact]
    public void WhoGivesUpAGroupOfTasksGoesOnWithItLater()
    {
        Server.Do(() =>
        {
            Ann.Role.Own<QuestLog>().Main = int.MaxValue; // all towns are open
            Server.Things.Learn(Ann.Role, 10_000_000);
        });
        var group = Ann.Role.Own<GroupLog>().Groups[0];
        Take();
        Server.Do(() => Ann.Did(DeedKind.SideTaskDone, group.Quests[0]));
        client.ReadAll();
        client.Send(new AbandonTaskReq { number = group.Slot });
        Assert.Equal([group.Quests.Count - 1, (int)Package.Task.TaskStatus.TaskCanAccept, 0], client.Expect<Package.Task>().extParams[3..]);
        client.Expect<AbandonTaskRes>();
        client.Send(new ZeroCityRefreshReq { free = true }); // exchanges only the others
        client.Expect<ZeroCityRefreshRes>();
        Take();
        Assert.Equal(1, group.Done);

        void Take()
        {
            client.Send(new TaskGroupAcceptReq { num = group.Slot });
            client.Expect<TaskGroupAcceptRes>();
        }
    }

    [Fact]
    public void NobodyIsAskedForWhatHasGrownAsFarAsItCan()
    {
        const int Strengthening = 10210;
        Assert.Contains(Strengthening, TasksOfTomorrow());
        Server.Do(() => Ann.Role.Own<Wardrobe>().Parts.ForEach(static part => part.lv = 40));
        Assert.DoesNotContain(Strengthening, TasksOfTomorrow());

        IEnumerable<int> TasksOfTomorrow()
        {
            Server.Skip(TimeSpan.FromDays(1));
            return client.Expect<DailyTaskNotice>().dailyTasks.Select(static task => task.taskId);
        }
    }

    /// <summary>Half of it for gold. Of a day without the player all was missed.</summary>
    [Fact]
    public void WhatWasMissedYesterdayCanBeMadeUpFor()
    {
        WinAgainstElites(3);
        Server.Skip(TimeSpan.FromDays(1));
        client.Expect<DailyTaskNty>();
        var elites = client.Expect<DailyTaskNotice>().dailyTasks.Find(task => task.taskId == Elites);
        Assert.Equal((0, 1), (elites.count, elites.canFindTimes));
        client.Expect<DailyTaskResetNty>();

        Server.Do(() => Ann.Role.Purse[Currency.Gold] = 1000);
        client.Send(new GetDailyTaskPrizeReq { taskId = Elites, opType = 2, findTimes = 2 });
        client.Expect<GetDailyTaskPrizeRes>(Status.NOT_EXIST_AWARD);
        client.Send(new GetDailyTaskPrizeReq { taskId = Elites, opType = 2, findTimes = 1 });
        Assert.Equal(430, client.Expect<GetDailyTaskPrizeRes>().itemList.Find(item => item.itemId == Experience).count);
        Assert.Equal(0, Ann.Role.Has(Currency.Gold));

        Server.Do(() => Ann.Role.Day -= 2);
        Server.Skip(TimeSpan.FromDays(1));
        Assert.Equal(4, client.Expect<DailyTaskNotice>().dailyTasks.Find(task => task.taskId == Elites).canFindTimes);
    }

    /// <summary>Clients take what was made up for off what they were told last.</summary>
    [Fact]
    public void ANewLevelDoesNotTakeAMissedTaskTwice()
    {
        Server.Skip(TimeSpan.FromDays(1));
        client.Expect<DailyTaskResetNty>();
        Server.Do(() =>
        {
            Ann.Role.Purse[Currency.Gold] = 1000;
            Ann.Role.Exp = Server.Content.Row<GameData.GenericAttribute>(20).personExp - 1;
        });
        client.Send(new GetDailyTaskPrizeReq { taskId = Elites, opType = 2, findTimes = 1 });
        Assert.Equal(4, client.Expect<DailyTaskNotice>().dailyTasks.Find(static task => task.taskId == Elites).canFindTimes);
        client.Expect<GetDailyTaskPrizeRes>();
        Assert.Equal(3, Ann.Role.Own<DailyTaskLog>().Missed[Elites]);
    }

    [Fact]
    public void ActivityCountsByDayByWeekAndInAll()
    {
        WinAgainstElites(4);
        var activity = Ann.Role.Own<Activity>();
        Server.Skip(TimeSpan.FromDays(1));
        Assert.Equal((0, 30, 30L), (activity.Today, activity.Week, activity.Total));
        Server.Skip(TimeSpan.FromDays(1));
        Assert.Equal((0, 0, 30L), (activity.Today, activity.Week, activity.Total));
    }

    public static TheoryData<int, object, object> PaidHalfway => new()
    {
        { SystemID.SurvivalChallenge, new ChallengeSecretAreaReq(), new ExitSecretAreaChallengeReq() },
        { SystemID.ExpInstance, new ChallengeExperienceCopyReq(), new ExitExperienceCopyReq() },
        { SystemID.SpecialOfGuard, new DefendFightReq { dungeonId = 10801 }, new DefendFightExitBtlReq() },
        { SystemID.DefendZero, new EnterZerocityReq { dungeonId = 12501 }, new LeaveZerocityReq() },
    };

    /// <summary>Today before the end, tomorrow behind it.</summary>
    [Theory]
    [MemberData(nameof(PaidHalfway))]
    public void WhoLeavesHasTakenPartOnce(int system, object enter, object leave)
    {
        int parts = 0;
        Server.Do(() =>
        {
            Ann.Role.Level = 31;
            Server.Feature<Teams>().Found(Ann, null);
        });
        Server.Answers.Did += (_, deed) => parts += deed.Kind == DeedKind.SystemUsed && deed.Id == system ? 1 : 0;
        foreach (bool isOver in (bool[])[false, true])
        {
            client.Send(enter);
            client.Expect<SwitchMapRes>();
            Server.Do(() =>
            {
                if (isOver)
                {
                    FightOf("ann").End(false);
                }
            });
            client.Send(leave);
            client.Expect<SwitchMapRes>();
            Server.Skip(TimeSpan.FromDays(1));
        }
        Assert.Equal(2, parts);
    }

    private void WinAgainstElites(int times) => Server.Do(() => Ann.Did(DeedKind.SystemUsed, SystemID.ExpertInstance, times));
}
