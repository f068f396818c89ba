using GameData;
using Package;
using Play;

namespace Game.Tests;

public sealed class BossBookManagerTests : IDisposable
{
    private const int Now = 100_000;

    private readonly NetworkRig rig = new();

    public BossBookManagerTests()
    {
        Tables.Fill<BossBiaoQian>(new() { key = 3, page = 1 }, new() { key = 2, page = 2 }, new() { key = 1, page = 1 });
        Tables.Fill<TuiSongTongZhi>(new() { id = 1, tab = "one" }, new() { id = 9, tab = "other" });
        TimeManager.Instance.UnscaleServerSecond = Now;
        Book.Init();
    }

    private static BossBookManager Book => BossBookManager.Instance;

    public void Dispose()
    {
        Book.HideBossBookComeOutTip();
        Book.Release();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>Five minutes ahead, or when the next one is there.</summary>
    [Theory]
    [InlineData(true, 0, 200, 1000)]
    [InlineData(false, 400, 1000, 400)]
    [InlineData(false, 400, 400, 1000)]
    public void TheTipComesForTheNextBoss(bool isDue, int wait, int first, int second)
    {
        Tell((1, Now + first), (2, Now + second));
        Assert.Equal(isDue, Book.CheckBossBookComeOutTip());
        Pass(wait - 1);
        Assert.Equal(isDue, Book.IsShowBossComeOutTip);
        Pass(1);
        Assert.True(Book.IsShowBossComeOutTip);

        Book.HideBossBookComeOutTip();
        Assert.False(Book.CheckBossBookComeOutTip());
        Assert.Single(Book.TrackBossComeOutUtcDic);
    }

    [Fact]
    public void OnlyTheFirstNewsCanTellOfABossWithoutATime()
    {
        Tell((1, 0), (2, Now + 900));
        Tell((2, 0));
        Assert.Equal([0, Now + 900], Book.TrackBossComeOutUtcDic.Values);
        Assert.True(PushNotificationManager.Instance.GetItemSetting(1));
    }

    [Fact]
    public void APageTellsWhatItKnows()
    {
        Assert.Equal([1, 3], Book.GetPageDictionary(1));
        List<int> told = null;
        Callback<List<int>> hear = ids => told = ids;
        EventDispatcher.AddListener(EventNames.BossBookPageUpdate, hear);
        News.Hear(new GetBossPageInfoRes { bossLabelInfo = { new BossLabelInfo { labelId = 8 }, new BossLabelInfo { labelId = 3, survivalBossNum = 2 } } });
        EventDispatcher.RemoveListener(EventNames.BossBookPageUpdate, hear);
        Assert.Equal([3], told);
        Assert.Equal(2, Book.GetBossItemInfo(3).survivalBossCount);
    }

    [Fact]
    public void TheNextRoleSeesNoTipOfTheLast()
    {
        Tell((1, Now + 100));
        Assert.True(Book.CheckBossBookComeOutTip());
        Book.Release();
        Book.Init();
        Assert.False(Book.CheckBossBookComeOutTip());
    }

    [Fact]
    public void StampsAreReadByTheServersClock()
    {
        TimeManager.Instance.SetServerSecondOffset(3600);
        var time = BossBookManager.StampToDateTime("7200");
        Assert.Equal((3, 7200), (time.Hour, BossBookManager.ToTimeStamp(time)));
        TimeManager.Instance.SetServerSecondOffset(0);
    }

    private static void Pass(int seconds)
    {
        for (int second = 0; second < seconds; second++)
        {
            TimeManager.Instance.UnscaleServerSecond++;
            EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
        }
    }

    private static void Tell(params (int Boss, int Time)[] times)
    {
        var news = new TraceBossLabelInfoPush { traceLabelId = { 1, 2 } };
        news.info.AddRange(times.Select(static time => new TraceBossInfo { labelId = time.Boss, nextTime = time.Time }));
        News.Hear(news);
    }
}
