using GameData;

namespace Game.Tests;

public sealed class StrongerManagerTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public StrongerManagerTests()
    {
        self.Lv = 10;
        Tables.Fill<SystemOpen>(new() { id = 1, level = 10, effect = 2 }, new() { id = 2, level = 11, effect = 2 });
        Tables.Fill<BianQiangJieMianPeiZhi>(
            new() { type = (int)StrongerType.Ride, pathId = 1, close = 1 },
            new() { type = (int)StrongerType.PetLevel, pathId = 1, close = 1 },
            new() { type = (int)StrongerType.Equip, pathId = 2, close = 1 },
            new() { type = (int)StrongerType.Gem, pathId = 1 });
        Tables.Fill(new DangQianDengJiLiLunZhanLi { actorLv = 10, petLv = 20 });
        Tables.Fill(new HongDianTuiSong { type = (int)PromoteWayType.PetLevelUp, push = 1, lv = 10 }, new() { type = (int)PromoteWayType.GemCanWear, push = 1, lv = 11 });
    }

    public void Dispose()
    {
        StrongerManager.Instance.Release();
        stage.Dispose();
    }

    [Fact]
    public void OnlyWhatTheRoleCanDoCounts() =>
        Assert.Equal([StrongerType.Ride, StrongerType.PetLevel], StrongerManager.Instance.GetCanShowStrongerDataList().Select(way => way.Type));

    [Fact]
    public void WhatHelpsNowIsPointedAtFromItsLevelOn()
    {
        StrongerManager.Instance.UpdatePromoteWayDic((int)PromoteWayType.GemCanWear, true);
        Assert.False(StrongerManager.Instance.CheckCanShowPromoteWay());
        StrongerManager.Instance.UpdatePromoteWayDic((int)PromoteWayType.PetLevelUp, true);
        Assert.True(StrongerManager.Instance.CheckCanShowPromoteWay());
        StrongerManager.Instance.UpdatePromoteWayDic((int)PromoteWayType.PetLevelUp, false);
        Assert.False(StrongerManager.Instance.CheckCanShowPromoteWay());
    }
}
