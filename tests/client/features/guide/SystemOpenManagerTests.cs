using GameData;

namespace Game.Tests;

public sealed class SystemOpenManagerTests : IDisposable
{
    private const int Task = 77;

    private readonly EntityStage stage = new();
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public SystemOpenManagerTests()
    {
        Tables.Fill<SystemOpen>(new() { id = 1, level = 10, levelClose = 20, effect = 2 }, new() { id = 2, taskId = Task }, new() { id = SystemID.Gold });
        Tables.Fill(new RenWuPeiZhi { id = Task, type = 1, target = { 1 } });
        MainTaskManager.Instance.OnUpdateTask(new Package.Task { taskId = Task, taskType = Package.Task.TaskType.MainTask });
    }

    public void Dispose()
    {
        MainTaskManager.Instance.Release();
        ClientGMManager.Instance.IsAlwaysOpen = false;
        SystemConfig.IsOpenPay = true;
        stage.Dispose();
    }

    [Theory]
    [InlineData(1, 9, SystemOpenFailedType.LevelOpen, 10)]
    [InlineData(1, 10, SystemOpenFailedType.None, 0)]
    [InlineData(1, 20, SystemOpenFailedType.None, 0)]
    [InlineData(1, 21, SystemOpenFailedType.LevelClose, 20)]
    [InlineData(2, 1, SystemOpenFailedType.Task, Task)]
    [InlineData(99, 1, SystemOpenFailedType.None, 0)]
    public void SaysWhatASystemWaitsFor(int system, int level, SystemOpenFailedType reason, int number)
    {
        self.Lv = level;
        Assert.Equal(reason == SystemOpenFailedType.None, SystemOpenManager.IsSystemOn(system, out var type, out var value));
        Assert.Equal((reason, number), (type, value));
        Assert.Equal(system == 1 && reason != SystemOpenFailedType.None, SystemOpenManager.IsSystemHideEntrance(system));
        ClientGMManager.Instance.IsAlwaysOpen = true;
        Assert.True(SystemOpenManager.IsSystemOn(system));
    }

    [Fact]
    public void NothingIsSoldWhereNothingCanBePaid()
    {
        SystemConfig.IsOpenPay = false;
        Assert.False(SystemOpenManager.IsSystemClickOpen(SystemID.Gold, 0, true));
        Assert.True(SystemOpenManager.IsSystemOn(SystemID.Gold));
    }
    [Fact]
    public void AnnouncesAllThatOpenTogether()
    {
        var announcer = SystemOpenProgressManager.Instance;
        announcer.Release();
        Tables.Fill<SystemOpen>(new() { id = 4, level = 5, notice = 1 }, new() { id = 3, level = 12, notice = 1 }, new() { id = 5, level = 12 },
            new() { id = 6, level = 12, notice = 1 }, new() { id = 7, level = 13, notice = 1 });
        self.Lv = 5;
        Assert.Equal([3, 6, 3], Enumerable.Range(0, 3).Select(_ => Next()));
        self.Lv = 12;
        Assert.Equal([7, 7], Enumerable.Range(0, 2).Select(_ => Next()));
        self.Lv = 13;
        Assert.Null(Next());
        announcer.Release();

        int? Next()
        {
            announcer.SetCurrentData();
            return announcer.CurSystemData?.id;
        }
    }
}
