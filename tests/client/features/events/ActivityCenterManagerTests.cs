using GameData;
using Package;
using Play;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Game.Tests;

public sealed class ActivityCenterManagerTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public ActivityCenterManagerTests()
    {
        Tables.Fill(new HuoDongZhongXin { activityid = 10001 }, new HuoDongZhongXin { activityid = 10006 });
        ActivityCenterManager.Instance.Init();
    }

    public void Dispose()
    {
        ActivityCenterManager.Instance.Release();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>Or whoever leaves the card of a long one alone would never hear of a short one.</summary>
    [Fact]
    public void WhatHasBegunLastIsProposedFirst()
    {
        Begin(10001);
        Begin(10006);
        Begin(10001);
        Assert.Equal([10006, 10001], ActivityCenterManager.Instance.CurrentACInfoDic.Keys);
    }

    [Fact]
    public void HoursThatFollowEachOtherAreOneTimeToPlayers()
    {
        var row = new HuoDongZhongXin { starttime = { "12:00", "13:00", "18:00", "23:00" }, endtime = { "13:00", "14:00", "19:00", "24:00" } };
        Assert.Equal(["12:00-14:00", "18:00-19:00", "23:00-24:00"], ActivityCenterManager.GetTimesOfToday(row).Select(static time => $"{time}"));
    }

    private static void Begin(int activity) =>
        News.Hear(new ActiveChangeNty { activeInfos = { new ActiveCenterInfo { id = activity, status = AS.Start } } });
}
