using GameData;
using Package;

namespace Game.Tests;

public sealed class NavigationTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly LogRecorder log = new();

    public NavigationTests() => Tables.Fill(new SystemOpen { id = 1 }, new SystemOpen { id = 28 }, new SystemOpen { id = 33, level = 20 });

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = null;
        log.Dispose();
        host.Dispose();
    }

    [Theory]
    [InlineData(28, 1, null)]
    [InlineData(1, 0, "找不到超链接: systemId = 1")]
    [InlineData(0, 0, "找不到对应的系统, systemId = 0")]
    public void ALinkRunsItsCallbackOnceItHasLedSomewhere(int systemId, int calls, string message)
    {
        var called = 0;
        LinkNavigationManager.SystemLink(systemId, false, () => called++);
        Assert.Equal(calls, called);
        if (message != null)
        {
            Assert.Contains(log.Warnings, line => line.EndsWith(message));
        }
    }

    [Fact]
    public void ASystemOpensAtItsLevel()
    {
        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = 19 };
        Assert.False(SystemOpenManager.IsSystemOn(33));
        EntityWorld.Instance.EntSelf.Lv = 20;
        Assert.True(SystemOpenManager.IsSystemOn(33));
    }

    [Theory]
    [InlineData(1, DetailType.DT.Role)]
    [InlineData(2, DetailType.DT.Equipment)]
    [InlineData(5, DetailType.DT.Default)]
    public void BroadcastLinksPointAtChatDetails(int linkType, DetailType.DT detail) => Assert.Equal(detail, LinkType.GetDetailType(linkType));
}
