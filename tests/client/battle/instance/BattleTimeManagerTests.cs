using Package;

namespace Game.Tests;

public sealed class BattleTimeManagerTests : IDisposable
{
    private const int Now = 1_700_000_000;

    private readonly LocalFightStage stage = new();

    public BattleTimeManagerTests()
    {
        InstanceManager.CurrentCommunicationType = CommunicationType.Server;
        InstanceManager.IsCurrentInBattle = true;
        BattleTimeManager.Instance.Init();
        BattleTimeManager.Instance.WaitForSetTime();
    }

    public void Dispose()
    {
        BattleTimeManager.Instance.ResetTimeToZero();
        InstanceManager.IsCurrentInBattle = false;
        stage.Dispose();
    }

    /// <summary>All that counts seconds hears of them after this clock, so it must not fail on any fight.</summary>
    [Theory]
    [InlineData(Now + 5, Now + 65, 0, 60)]
    [InlineData(Now - 20, Now + 40, 20, 39)]
    [InlineData(Now - 90, Now - 30, 60, 0)]
    [InlineData(Now - 5, 0, 0, 0)]
    public void FollowsTheServer(int begin, int end, int used, int left)
    {
        BattleTimeManager.Instance.ServerSetBattleTime(new BattleTimeInfo { serverTick = Now, battleBeginTick = begin, battleEndTick = end });
        DungeonEliteInstance.Instance.SetTime(); // with a new client the fight doesn't begin anew
        EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
        Assert.Equal(used, BattleTimeManager.Instance.UsedTime);
        Assert.InRange(BattleTimeManager.Instance.LeftTime, left, left + 1);
    }

    [Fact]
    public void StandsStillWhenTheFightIsDecided()
    {
        BattleTimeManager.Instance.ServerSetBattleTime(new BattleTimeInfo { serverTick = Now, battleBeginTick = Now - 20, battleEndTick = Now + 40 });
        EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
        BattleTimeManager.Instance.Stop();
        TimeManager.Instance.ForceSyncTime(Now + 10);
        EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
        Assert.Equal(20, BattleTimeManager.Instance.UsedTime);
    }
}
