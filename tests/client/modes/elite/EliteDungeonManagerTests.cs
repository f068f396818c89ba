using GameData;
using Package;
using Play;

namespace Game.Tests;

public sealed class EliteDungeonManagerTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly EliteDungeonManager manager = EliteDungeonManager.Instance;

    public EliteDungeonManagerTests()
    {
        Tables.Fill(new JTongGuanPingJi { rank = 1, time = 60 }, new JTongGuanPingJi { rank = 2, time = 90 });
        Tables.Fill(
            new JingYingFuBenPeiZhi { id = 11, map = 1, bossName = 7, rank = 1 },
            new JingYingFuBenPeiZhi { id = 12, map = 1, bossName = 7, rank = 2 },
            new JingYingFuBenPeiZhi { id = 21, map = 1, bossName = 8, rank = 1 });
        EntityStage.CreateSelf();
        manager.Init();
        manager.Release();
    }

    public void Dispose()
    {
        manager.Release();
        stage.Dispose();
    }

    [Theory]
    [InlineData(59, 1)]
    [InlineData(60, 2)]
    [InlineData(900, 2)]
    public void AFasterWinIsRatedHigher(int seconds, int rank) => Assert.Equal(rank, manager.GetEliteScoreRankIndex(seconds));

    [Fact]
    public void GradesOfOneEliteBelongTogetherAndOpenOneByOne()
    {
        News.Hear(new EliteCopyPush { info = { new MapInfo { mapId = 1, openFlag = true } } });
        News.Hear(new GetEliteCopyInfoRes { info = { new EliteCopyInfo { mapId = 1, copyId = 11, clearance = true } } });
        Assert.Equal([[11, 12], [21]], manager.EliteDataList.Select(boss => boss.cfgIDList));
        Assert.False(manager.CheckCopyIsOpen(12));

        News.Hear(new EliteChangeNty { info = new EliteCopyInfo { mapId = 1, copyId = 12 } });
        Assert.True(manager.CheckCopyIsOpen(12));
        Assert.Equal(12, manager.newOpenCfgID);
    }
}
