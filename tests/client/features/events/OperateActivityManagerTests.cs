using GameData;
using Package;
using Play;

namespace Game.Tests;

public sealed class OperateActivityManagerTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public OperateActivityManagerTests()
    {
        Tables.Fill<HuoDongMuLu>(new() { type = 2, priority = 3 }, new() { type = 4, priority = 1 }, new() { type = 7, priority = 2 }, new() { type = 10, priority = 3 });
        Manager.Init();
    }

    private static OperateActivityManager Manager => OperateActivityManager.Instance;

    public void Dispose()
    {
        Manager.Release();
        rig.Dispose();
        Tables.Restore();
    }

    [Fact]
    public void ActivitiesStandInTheOrderOfTheirTableUntilTheyEnd()
    {
        News.Hear(new ActivityLoginPush { activitiesInfo = { new() { typeId = 2 }, new() { typeId = 99 }, new() { typeId = 7, canGetFlag = true }, new() { typeId = 4 } } });
        Assert.Equal([4, 7, 2], Manager.AllActivityInfoList.Select(static activity => activity.typeId));
        Assert.Equal([7, 2], Manager.GetOpenActivitys().Select(static activity => activity.typeId));
        Assert.Equal((7, true, true), (Manager.GetDefaultOpenTypeID(), Manager.isSevenDayOn(), Manager.GetActivityRedTips(7)));

        News.Hear(new ActivityChangeNty { activitiesInfo = { new() { typeId = 7, overdueFlag = true }, new() { typeId = 4, overdueFlag = true } } });
        Assert.Equal([2], Manager.GetOpenActivitys().Select(static activity => activity.typeId));
        Assert.Equal((3, false), (Manager.AllActivityInfoList.Count, Manager.isSevenDayOn()));
        Manager.SortedInfoList(true);
        Assert.Single(Manager.AllActivityInfoList);
    }
}
