using GameData;

namespace Game.Tests;

public sealed class TimelineTests : IDisposable
{
    private const int Scene = 7;
    private const int Line = 5;

    private readonly GameScreen screen = new();

    public void Dispose()
    {
        TimelineGlobal.Stop();
        screen.Dispose();
        Tables.Restore();
    }

    [Fact]
    public void WaitsForItsReaderAndGivesTheFightBack()
    {
        Tables.Fill(new DongHuaShiJianBiao { instanceId = Scene, beginEventId = { 1 }, beginEventTime = 2 });
        Tables.Fill(new ShiJianShiJianBiao { eventId = 1, eventType = (int)TimelineTrack.Subtitle, time1 = Line });
        Tables.Fill(new ShiJianCanShuBiao { parameterId = Line, word = { 501001, 501002 } });
        var ended = 0;
        TimelineGlobal.Init(Scene, 0, () => ended++);
        Assert.True(InstanceManager.IsPauseTimeEscape);

        screen.Player.Step(100);
        Assert.Equal((0, true), (ended, screen.Player.Sees("再来一次")));
        screen.Player.Click("btnClose");
        screen.Player.Step(60);
        Assert.Equal((0, true), (ended, screen.Player.Sees("退出副本")));
        screen.Player.Click("btnClose");
        screen.Player.Step(60);
        Assert.Equal((1, false, false), (ended, InstanceManager.IsPauseTimeEscape, UIManagerControl.Instance.IsFakeHideAllUI));

        TimelineGlobal.Init(Scene, 1, () => ended++);
        Assert.Equal(2, ended);
    }

    [Fact]
    public void WhatGoesWithItsSceneHidesNothingAfterwards()
    {
        Tables.Fill(new DongHuaShiJianBiao { instanceId = Scene, beginEventId = { 1 }, beginEventTime = 2 });
        Tables.Fill(new ShiJianShiJianBiao { eventId = 1, eventType = (int)TimelineTrack.Subtitle, time1 = Line });
        Tables.Fill(new ShiJianCanShuBiao { parameterId = Line, word = { 501001 } });
        TimelineGlobal.Init(Scene, 0, () => Assert.Fail("nobody waits for it"));
        screen.Player.Step(60);
        TimelineGlobal.Stop();
        screen.Player.Step(2);
        Assert.Equal((false, false, false), (InstanceManager.IsPauseTimeEscape, UIManagerControl.Instance.IsFakeHideAllUI, screen.Shows("SubtitlesUI")));
    }

    [Fact]
    public void WaitsForThoseWhoTalk()
    {
        Tables.Fill(new DongHuaShiJianBiao { instanceId = Scene, beginEventId = { 1 }, beginEventTime = 2 });
        Tables.Fill(new ShiJianShiJianBiao { eventId = 1, eventType = (int)TimelineTrack.Dialogue, time1 = Line });
        Tables.Fill(new ShiJianCanShuBiao { parameterId = Line, diolague = { 1 } });
        Tables.Fill(new DuiHuaPeiZhi { id = 1, word = 501001 });
        var ended = 0;
        TimelineGlobal.Init(Scene, 0, () => ended++);
        screen.Player.Step(200);
        Assert.Equal(0, ended);
        screen.Player.Click("Next");
        Assert.True(screen.Player.Sees("再来一次"));
        screen.Player.Click("Next");
        screen.Player.Step(60);
        Assert.Equal((1, false, false), (ended, screen.Shows("TalkUI"), screen.Shows("TownUI")));
    }
}
