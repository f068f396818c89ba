using GameData;
using Package;
using Play;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game.Tests;

public sealed class GuildWarManagerTests : IDisposable
{
    private readonly NetworkRig rig = new();

    public GuildWarManagerTests()
    {
        Tables.Fill(
            new JunTuanZhanShiJian { id = 2, OpenTime = "6,20:00;6,20:15" },
            new JunTuanZhanShiJian { id = 3, OpenTime = "\"6\",\"20:30\";\"6\",\"20:45\"" },
            new JunTuanZhanShiJian { id = 4, OpenTime = "7,20:00;7,20:15" },
            new JunTuanZhanShiJian { id = 1003, OpenTime = "6,21:30;6,21:45" },
            new JunTuanZhanShiJian { id = 2003, OpenTime = "6,22:30;6,22:45" });
        GuildManager.Instance.Init();
        Manager.Init();
        TellGuild(7);
    }

    private static GuildWarManager Manager => GuildWarManager.Instance;

    private static void TellGuild(long id) =>
        News.Hear(new GuildInfoNty { baseInfo = new GuildBaseInfo { guildId = id, name = "ours" }, memberInfo = new MemberInfo { name = "ann" } });

    public void Dispose()
    {
        News.Hear(new GuildWarStepNty());
        Manager.Release();
        GuildManager.Instance.Release();
        KuaFuActivityManager.Instance.Release();
        ActivityCenterManager.Instance.Release();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>With the end of a match the next one counts.</summary>
    [Theory]
    [InlineData(GWTS.NORMAL, "")]
    [InlineData(GWTS.ELIGIBILITY, "first")]
    [InlineData(GWTS.HALF_MATCH1_BEG, "first")]
    [InlineData(GWTS.HALF_MATCH1_END, "second")]
    [InlineData(GWTS.HALF_MATCH2_BEG, "second")]
    [InlineData(GWTS.HALF_MATCH2_END, "final")]
    [InlineData(GWTS.FINAL_MATCH_BEG, "final")]
    [InlineData(GWTS.FINAL_MATCH_END, "")]
    public void AGuildGoesOnAsLongAsItIsInTheNextMatch(GWTS step, string counts)
    {
        News.Hear(new GuildWarStepNty { step = step });
        Assert.False(Manager.CheckCanJoinInGuildWar()); // the bracket isn't known yet
        foreach (var round in new[] { "first", "second", "final" })
        {
            var week = new WeekVsInfosRes();
            (round == "first" ? week.first8Infos : round == "second" ? week.second4Infos : week.third2Infos).Add(new GuildVsInfo { guildsInfo = { new GuildParticipantInfo { guildId = 7, name = "ours" } } });
            News.Hear(week);
            Assert.Equal(round == counts, Manager.CheckCanJoinInGuildWar());
        }
    }

    [Fact]
    public void TheCardOfAMatchStaysClosed()
    {
        var cards = ActivityCenterManager.Instance;
        News.Hear(new GuildWarStepNty { step = GWTS.HALF_MATCH1_BEG });
        Assert.Contains((int)ActivityType.GuildWar, cards.CurrentACInfoDic.Keys);
        cards.RemoveCurrentActivityTip((int)ActivityType.GuildWar);
        TellGuild(7);
        Assert.Empty(cards.CurrentACInfoDic);
        TellGuild(8);
        Assert.Single(cards.CurrentACInfoDic);
    }

    [Fact]
    public void WhatAMatchReportsDoesNotRunAfterItsEnd()
    {
        Manager.ReportCache.Add("a mine is taken");
        BroadcastManager.Instance.AddQueue("a mine is taken");
        BroadcastManager.Instance.AddQueue("somebody has found a carp");
        News.Hear(new GuildMatchResultNty());
        Assert.Equal(["somebody has found a carp", null], [BroadcastManager.Instance.TakeNext(), BroadcastManager.Instance.TakeNext()]);
    }

    [Fact]
    public void TheChampionsGiftWaitsForMembersOnly()
    {
        News.Hear(new GuildWarMisNty { championDailyPrize = true });
        Assert.True(Manager.IsCanGetChampionPrize);
        News.Hear(new DissolveGuildNty());
        Assert.False(Manager.IsCanGetChampionPrize);
    }

    [Theory]
    [InlineData(false, false, "20:30", 1800)]
    [InlineData(true, false, "21:30", 5400)]
    [InlineData(true, true, "22:30", 9000)]
    public void EachServerHasHoursOfItsOwn(bool isSeason, bool isAbroad, string shown, int seconds)
    {
        KuaFuActivityManager.Instance.Init();
        News.Hear(new CrossActiveCenterLoginPush { isOpen = isSeason });
        KuaFuActivityManager.Instance.IsInKuaFu = isAbroad;
        TimeManager.Instance.UnscaleServerTime = DateTime.Parse("2030-05-04 20:00");
        News.Hear(new GuildWarStepNty { step = GWTS.HALF_MATCH1_END });
        Assert.Contains(shown, Manager.GetGuildWarCurrentShowTime(), StringComparison.Ordinal);
        Assert.Equal(seconds, Manager.GetMatch1ToMatch2RemainTime());
        TimeManager.Instance.UnscaleServerTime = DateTime.Parse("2030-05-04 23:00");
        Assert.Equal(0, Manager.GetMatch1ToMatch2RemainTime());
    }

    [Fact]
    public void TheOtherOfTwoGuildsIsTheEnemy()
    {
        News.Hear(new EnterWaitingRoomRes { bornPointId = 8, guildId2Name = { new GuildId2Name { guildId = 9, guildName = "theirs" }, new GuildId2Name { guildId = 7, guildName = "ours" } } });
        Assert.Equal((9, "theirs", true), (Manager.EnemyGuildID, Manager.EnemyGuildName, Manager.IsMyGuildInSceneLeft));
    }

    [Fact]
    public void TheNextMatchCanBeginOnTheOtherSide()
    {
        foreach (var (point, enemy) in new[] { (8, 9), (9, 10) })
        {
            News.Hear(new EnterWaitingRoomRes { bornPointId = point, guildId2Name = { new GuildId2Name { guildId = 7, guildName = "ours" }, new GuildId2Name { guildId = enemy, guildName = $"{enemy}" } } });
            News.Hear(new GuildWarResourceInfoNty { guildResourceInfo = { new() { guildId = 7, resource = 1 }, new() { guildId = enemy, resource = 2 } } });
            var (own, others) = (Manager.MyGuildWarResourceInfo!, Manager.EnemyGuildWarResourceInfo!);
            Assert.Equal((point == 8, point != 8, $"{enemy}"), (own.IsLeft, others.IsLeft, others.GuildName));
        }
    }
}
