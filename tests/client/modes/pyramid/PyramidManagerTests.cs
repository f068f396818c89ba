using GameData;
using Package;
using Play;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;
using STEP = Package.PyramidPvpStepNty.STEP;

namespace Game.Tests;

public sealed class PyramidManagerTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public PyramidManagerTests()
    {
        Tables.Fill(
            new LuanDouZhanChangPeiZhi { stage = 1, stageTime = 600, waitTime = 300, condition = { 1, 35 }, score = { 1, 3 }, scoreNum = { 5 } },
            new LuanDouZhanChangPeiZhi { stage = 2, stageTime = 1200, waitTime = 0, condition = { 2, 40 } },
            new LuanDouZhanChangPeiZhi { stage = 3, stageTime = 60, condition = { 3, 20 } });
        Tables.Fill(new HuoDongZhongXin { activityid = 10010, starttime = { "08:00", "09:00" }, endtime = { "08:30", "10:00" } });
        Manager.Init();
    }

    private static PyramidGangFightManager Manager => PyramidGangFightManager.Instance;

    public void Dispose()
    {
        Manager.Release();
        ActivityCenterManager.Instance.Release();
        KuaFuActivityManager.Instance.Release();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>They follow the hours that run, or else those that come next; behind the last the day's first.</summary>
    [Theory]
    [InlineData("08:10", true, "08:15~08:35")]
    [InlineData("08:45", true, "09:15~09:35")]
    [InlineData("08:59:59", true, "09:15~09:35")] // the server says that the next have begun
    [InlineData("09:59", true, "09:15~09:35")]
    [InlineData("09:59", false, "08:15~08:35")]
    [InlineData("12:00", true, "08:15~08:35")]
    public void StagesAreReckonedFromTheHoursThatRun(string now, bool isOpen, string second)
    {
        TimeManager.Instance.UnscaleServerTime = DateTime.Parse("2030-05-01 " + now);
        ActivityCenterManager.infoDict[10010] = new ActiveCenterInfo { id = 10010, status = isOpen ? AS.Start : AS.Close };
        Assert.Equal(second, Manager.GetActivityDurationTimeByStep(2));
    }

    /// <summary>They stand in other rows then, but the server names the activity as ever.</summary>
    [Fact]
    public void TheSeasonHasHoursOfItsOwn()
    {
        KuaFuActivityManager.Instance.Init();
        Tables.Fill(new HuoDongZhongXin { activityid = 20010, starttime = { "08:00", "12:00" }, endtime = { "09:00", "13:00" } });
        News.Hear(new CrossActiveCenterLoginPush { isOpen = true });
        TimeManager.Instance.UnscaleServerTime = DateTime.Parse("2030-05-01 12:10");
        ActivityCenterManager.infoDict[10010] = new ActiveCenterInfo { id = 10010, status = AS.Start };
        Assert.Equal((12, "12:00-13:00"), (Manager.GetActivityOpenDateTime().Hour, ActivityCenterManager.Instance.GetActivityOpenTimeByActivityType(10010)));
    }

    [Theory]
    [InlineData(STEP.FirstEnd, 39, 1, false)]
    [InlineData(STEP.SecondBegin, 40, 1, true)]
    [InlineData(STEP.ThirdBegin, 999, 0, false)]
    [InlineData(STEP.ThirdBegin, 0, 20, true)]
    [InlineData(STEP.ThirdBegin, 0, 21, false)]
    public void PointsOrAPlaceOpenTheLaterStages(STEP step, int score, int rank, bool isOpen)
    {
        News.Hear(new PyramidPvpStepNty { step = step });
        News.Hear(new GetPyramidPvpRankRes { ownerRank = new PyramidPvpRankRole { score = score, rank = rank } });
        Assert.Equal(isOpen, Manager.CheckCanJoinActivity());
    }

    [Fact]
    public void AWayWithoutItsOwnPointsIsWorthOne() => Assert.Equal([(1, 5), (3, 1)], Manager.GetScoreWayList(STEP.FirstBegin));
}
