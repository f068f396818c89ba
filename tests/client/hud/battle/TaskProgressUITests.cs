using GameData;
using TaskStatus = Package.Task.TaskStatus;

namespace Game.Tests;

public sealed class TaskProgressUITests : IDisposable
{
    private readonly GameScreen screen = new();

    public TaskProgressUITests() => Tables.Fill(
        new RenWuPeiZhi { id = 11, type = 4, targetContent = 700004, target = { 31001, 0, 10 } },
        new RenWuPeiZhi { id = 12, type = 21, targetContent = 700004, target = { 1, 7 } },
        new RenWuPeiZhi { id = 13, type = 2, targetContent = 700004, target = { 1, 0, 3 } });

    public void Dispose()
    {
        MainTaskManager.Instance.Release();
        screen.Dispose();
    }

    [Fact]
    public void ItFollowsTheTaskThatItWasOpenedFor()
    {
        Push(11, 3);
        Push(12, 1);
        TaskProgressUI.OpenByTaskId = 11;
        var view = screen.Open<TaskProgressUI>("TaskProgressUI");
        Assert.True(screen.Player.Sees("(3/10)"));
        var narrow = ((RectTransform)view.ProgressPanel.Transform).Rect.Width;
        Push(12, 2);
        Push(11, 10);
        Assert.True(screen.Player.Sees("(10/10)"));
        Assert.True(((RectTransform)view.ProgressPanel.Transform).Rect.Width > narrow);
        Push(11, 10, TaskStatus.WaitingToClaimPrize);
        Assert.True(screen.Player.Sees("(可领奖)"));

        view.Show(false);
        view.Show(true);
        Assert.False(view.ProgressPanel.ActiveSelf);
    }

    /// <summary>The player did something else before he chose this fight.</summary>
    [Theory]
    [InlineData(11, TaskStatus.TaskFinished)]
    [InlineData(13, TaskStatus.TaskReceived)]
    public void AFightHasNothingToDoWithWhatWasDoneBefore(int id, TaskStatus status)
    {
        Push(id, 1);
        Push(id, 1, status);
        TaskProgressUI.OpenByTaskId = id;
        Assert.False(screen.Open<TaskProgressUI>("TaskProgressUI").ProgressPanel.ActiveSelf);
    }

    /// <summary>Two seconds to look at it, then 546 units at 500 a second.</summary>
    [Fact]
    public void AWeaponFliesToItsPlace()
    {
        var view = screen.Open<TaskProgressUI>("TaskProgressUI");
        view.PlayWeaponEffect(4111);
        screen.Player.Step(60);
        var icon = view.FindComponent<Image>("GodWeaponIcon").RectTransform;
        Assert.Equal(Vector2.Zero, icon.AnchoredPosition);
        screen.Player.Step(45);
        Assert.True(Vector2.Distance(new Vector2(-540, 83), icon.AnchoredPosition) < 1);
        Assert.InRange(icon.LocalScale.X, 0.32f, 0.36f);
    }

    private void Push(int id, int count, TaskStatus status = TaskStatus.TaskReceived)
    {
        MainTaskManager.Instance.OnUpdateTask(new Package.Task { taskId = id, count = count, status = status, taskType = Package.Task.TaskType.BranchTask });
        screen.Player.Step();
    }
}
