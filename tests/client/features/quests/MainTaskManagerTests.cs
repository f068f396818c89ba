#nullable enable
using GameData;
using Play;
using static Package.Task.TaskStatus;
using TaskStatus = Package.Task.TaskStatus;

namespace Game.Tests;

public sealed class MainTaskManagerTests : IDisposable
{
    private const int First = 100101;
    private const int Second = 100102;
    private const int Third = 100103;
    private const int Beside = 200101;

    private readonly EntityStage stage = new();
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public MainTaskManagerTests()
    {
        Tables.Fill<ZhuChengPeiZhi>();
        Tables.Fill(
            new RenWuPeiZhi { id = First, type = 1, target = { 1 }, nextTask = Second },
            new RenWuPeiZhi { id = Second, type = 4, target = { 61, 31, 10 }, frontTask = First, nextTask = Third },
            new RenWuPeiZhi { id = Third, type = 1, target = { 1 }, frontTask = Second },
            new RenWuPeiZhi { id = Beside, taskType = 2, type = 1, taskBranch = 1, target = { 1 }, frontTask = First });
    }

    private static MainTaskManager Manager => MainTaskManager.Instance;

    public void Dispose()
    {
        Manager.Release();
        stage.Dispose();
    }

    /// <summary>The next quest of a line ends the last one, which goes only with the one after: views may still show it.</summary>
    [Fact]
    public void ALineMovesOnAndSaysNothingTwice()
    {
        var told = new List<int?>();
        Callback<Package.Task?> listen = record => told.Add(record?.taskId);
        EventDispatcher.AddListener(EventNames.UpdateTaskData, listen);
        Push(First, TaskReceived);
        Push(First, TaskReceived);
        Push(Second, TaskCanAccept);
        EventDispatcher.RemoveListener(EventNames.UpdateTaskData, listen);
        Assert.Equal([First, Second], told);
        Assert.Equal((Second, TaskFinished, false), (Manager.MainTaskId, Manager.GetTask(First)!.Task.status, Manager.GetTask(First)!.IsActive));

        Push(Third, TaskCanAccept);
        Assert.Null(Manager.GetTask(First));
        Push(Second, TaskReceived);
        Assert.True(Manager.GetTask(Second)!.IsActive);
    }

    /// <summary>Else nobody would know on arrival why the role has come.</summary>
    [Fact]
    public void WhatANewLevelOpensOnAWalkDoesntTakeThePlaceOfItsGoal()
    {
        Push(First, TaskReceived);
        self.IsNavigating = true;
        Push(Beside, TaskCanAccept);
        Assert.Equal(First, Manager.CurTaskId);
        self.IsNavigating = false;
        Push(Beside, TaskReceived);
        Assert.Equal(Beside, Manager.CurTaskId);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(First, true)]
    [InlineData(Second, false)]
    [InlineData(Third, false)]
    [InlineData(Beside, true)]
    public void WhatIsDoneIsKnownByTheNumbersOfItsLine(int task, bool isFinished)
    {
        Push(Second, TaskReceived);
        Assert.Equal(isFinished, Manager.IsFinishedTask(task));
        Push(Beside, TaskReceived);
        Assert.Equal(isFinished && task != Beside, Manager.IsFinishedTask(task));
    }

    /// <summary>Kinds of window: 1 opens with the quest's offer and closes with its acceptance, 2 with its end.</summary>
    [Theory]
    [InlineData("", "", TaskCanAccept, true)]
    [InlineData("1,100102", "", TaskCanAccept, true)]
    [InlineData("2,100102", "", TaskReceived, false)]
    [InlineData("2,100102", "", WaitingToClaimPrize, true)]
    [InlineData("", "1,100102", TaskReceived, false)]
    [InlineData("", "2,100102", TaskReceived, true)]
    [InlineData("1,100102", "1,100102", WaitingToClaimPrize, false)]
    [InlineData("1,100103", "", WaitingToClaimPrize, false)]
    [InlineData("1,100101", "2,100103", TaskCanAccept, true)]
    public void PeopleAreThereFromOneQuestToAnother(string front, string behind, TaskStatus status, bool isThere)
    {
        Push(Second, status);
        var row = new NPC { id = 7, position = { 0, 0, 0 } };
        row.frontMainTask.AddRange(Numbers(front));
        row.behindMainTask.AddRange(Numbers(behind));
        Assert.Equal(isThere, Manager.SelectShowNPC([row]).Count == 1);

        static IEnumerable<int> Numbers(string text) => text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
    }

    [Theory]
    [InlineData(0, 0, 15, true)]
    [InlineData(15, 15, 15, true)]
    [InlineData(15, 15, 16, false)]
    [InlineData(10, 20, 10, true)]
    [InlineData(10, 20, 20, false)]
    [InlineData(20, 10, 15, false)]
    public void RewardsGoByLevel(int from, int to, int level, bool isGiven)
    {
        self.Lv = level;
        Tables.Fill(new RenWuPeiZhi { id = First, type = 1, target = { 1 }, reward = { new() { key = 1, value = 500 } }, rewardId = { 9 } });
        Tables.Fill(new DiaoLuo { id = 1, ruleId = 9, goodsId = 2, minNum = 30, minLv = from, maxLv = to }, new DiaoLuo { id = 2, ruleId = 9, goodsId = 500, minNum = 1 });
        Push(First, TaskReceived, 2);
        var rewards = new XDict<int, long>();
        Manager.GetTask(First)!.GetTaskRewards(rewards, true);
        Assert.Equal(isGiven ? [1000, 60] : [1000], rewards.Values);
    }

    /// <summary>Only the last thing tells the server that all are there.</summary>
    [Fact]
    public void WhoHasGatheredAllBeforeALoginGathersTheLastThingAgain()
    {
        Manager.Init();
        Tables.Fill(new CaiJiPeiZhi { id = 1 }, new CaiJiPeiZhi { id = 2 });
        Tables.Fill(new RenWuPeiZhi { id = First, type = 2, target = { 1, 2, 2 } });
        LocalStorage.SetString(self.ID + "TaskCounts", $"[{First},2]");
        var record = new Package.Task { taskId = First, status = TaskReceived, taskType = Package.Task.TaskType.MainTask };
        News.Hear(new Package.LoginPushTaskInfo { taskInfo = { record } });
        Assert.Equal((1, 2), (record.count, ((CollectTask)Manager.GetTask(First)!).CurGoods!.id));
    }

    [Fact]
    public void WhatOneQuestHasTakenIsStillThereForAnother()
    {
        const int scene = 7;
        MySceneManager.Instance.CurSceneID = scene;
        Tables.Fill(new CaiJiPeiZhi { id = 1, model = 1, scene = scene }, new CaiJiPeiZhi { id = 2, model = 1, scene = scene });
        Tables.Fill(
            new RenWuPeiZhi { id = First, type = 2, target = { 1, 2, 2 }, nextTask = Second },
            new RenWuPeiZhi { id = Second, type = 1, target = { 1 }, frontTask = First },
            new RenWuPeiZhi { id = Beside, taskType = 2, type = 2, taskBranch = 1, target = { 1, 1 } });
        Push(Beside, TaskReceived);
        Push(First, TaskReceived);
        Manager.GetTask(First)!.Task.count = 1;
        Assert.Equal([1, 2], Manager.SelectShowGoods(scene).Keys.Order());
        Push(Second, TaskCanAccept);
        Assert.Equal([1], Manager.GoodsModels.Keys);
    }

    [Fact]
    public void NobodyIsMetBeyondTheTownAndWhoIsNeverReachedStillHasToBeWalkedTo()
    {
        Manager.Init();
        Tables.Fill(new NPC { id = 7, position = { 900, 0, 0 } });
        EventDispatcher.Broadcast(TaskNPCBehavior.OnEnterNPC, 7);
        Assert.Equal(7, Manager.NpcId);
        EventDispatcher.Broadcast(SceneManagerEvent.ClearSceneDependentLogic);
        Assert.Equal(0, Manager.NpcId);

        self.Actor = new SceneObject("self").AddComponent<ActorSelf>();
        for (var i = 0; i < 20; i++)
        {
            Assert.False(Manager.GoToNPC(7));
            Manager.StopToNPC(true);
        }
    }

    /// <summary>There is nobody to walk to.</summary>
    [Fact]
    public void APressTakesAQuestThatNobodyGivesWhenItHasntTakenItself()
    {
        Tables.Fill(new RenWuPeiZhi { id = First, type = 1, target = { 1 }, quickReceive = 1 });
        Push(First, TaskCanAccept);
        using var log = new LogRecorder();
        Manager.ExecuteTask(Manager.GetTask(First), false, true);
        Assert.Contains(log.Infos, static line => line.StartsWith($"<请求接受[{First}]", StringComparison.Ordinal));
    }

    /// <summary>Each time other tasks are offered, some of them at another place than before.</summary>
    [Fact]
    public void EachPlaceOfTheBoardKeepsItsOwnTask()
    {
        Tables.Fill([.. Enumerable.Range(1, 5).Select(static id => new RenWuPeiZhi { id = id, taskType = 8, type = 1, target = { 1 } })]);
        foreach (var offered in new int[][] { [1, 2, 3, 4], [2, 1, 5, 3], [4, 2, 1, 5], [1, 3, 4, 2] })
        {
            for (var place = 1; place <= 4; place++)
            {
                Manager.OnUpdateTask(new Package.Task
                {
                    taskId = offered[place - 1],
                    status = TaskCanAccept,
                    taskType = Package.Task.TaskType.ZeroCity,
                    extParams = { place, 1, 1, 1, (int)TaskCanAccept, 0 },
                });
            }
            Assert.Equal([0, .. offered], Manager.ZeroTaskId);
            Assert.Equal(offered.Order(), Manager.TaskMap.Values.Where(static task => task.IsActive).Select(static task => task.Task.taskId).Order());
        }
    }

    private static void Push(int task, TaskStatus status, int ratio = 1) => Manager.OnUpdateTask(new Package.Task
    {
        taskId = task,
        status = status,
        ratio = ratio,
        taskType = task < 200000 ? Package.Task.TaskType.MainTask : Package.Task.TaskType.BranchTask,
    });
}
