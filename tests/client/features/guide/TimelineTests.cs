using GameData;
using XEngineActor;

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

    [Fact]
    public void OnlyThoseLeaveWhoAreToldTo()
    {
        const int model = 31001;
        Tables.Fill(new DongHuaShiJianBiao { instanceId = Scene, beginEventId = { 1, 2, 3 }, beginEventTime = 4 });
        Tables.Fill(
            new ShiJianShiJianBiao { eventId = 1, eventType = (int)TimelineTrack.Npc, time0 = 1 },
            new ShiJianShiJianBiao { eventId = 2, eventType = (int)TimelineTrack.Npc, time0 = 2 },
            new ShiJianShiJianBiao { eventId = 3, eventType = (int)TimelineTrack.Delete, time1 = 3, time2 = 4 });
        Tables.Fill(
            new ShiJianCanShuBiao { parameterId = 1, modelId = model, action = ActionStatusName.IDLE },
            new ShiJianCanShuBiao { parameterId = 2, modelId = model + 1000, action = ActionStatusName.RUN }, // to nowhere
            new ShiJianCanShuBiao { parameterId = 3, modelId = model },
            new ShiJianCanShuBiao { parameterId = 4, modelId = model, function = 1 });
        TimelineGlobal.Init(Scene, 0, static () => { });
        screen.Player.Step(45);
        Assert.Equal([model], Cast());
        screen.Player.Step(30);
        Assert.Empty(Cast());

        static IEnumerable<int> Cast() => EngineObject.FindObjectsOfType<ActorModel>().Where(npc => npc.ModelType == ActorModelType.CG).Select(npc => npc.resGUID);
    }

    /// <summary>The fight's clock and what else happens in that second wait until the pages have been seen.</summary>
    [Fact]
    public void APageWaitsForItsReader()
    {
        const int page = 77;
        Tables.Fill(new DongHuaShiJianBiao { instanceId = Scene, beginEventId = { 1, 2 }, beginEventTime = 1 });
        Tables.Fill(
            new ShiJianShiJianBiao { eventId = 1, eventType = (int)TimelineTrack.Subtitle, time0 = Line },
            new ShiJianShiJianBiao { eventId = 2, eventType = (int)TimelineTrack.Comic, time0 = Line + 1 });
        Tables.Fill(
            new ShiJianCanShuBiao { parameterId = Line, word = { 501001 } },
            new ShiJianCanShuBiao { parameterId = Line + 1, anime2 = $"{page};{page}", isManualContinue = 1 });
        Tables.Fill(
            new FXSpine { id = page, name = "show_chest", anim = "play", stayLastFrame = 1 },
            new FXSpine { id = 3007, name = "tale_next", anim = "idle" });
        Assert.Equal([page, page], TimelineGlobal.GetComicIds(Scene));

        TimelineGlobal.Init(Scene, 0, static () => { });
        screen.Player.Step(200);
        Assert.True(LocalInstanceHandler.Instance.IsPauseTimeEscape);
        for (var turned = 0; turned < 2; turned++)
        {
            Assert.False(screen.Shows("SubtitlesUI"));
            screen.Player.ClickAt(new Vector2(600, 300));
            screen.Player.Step(200);
        }
        Assert.True(screen.Shows("SubtitlesUI"));
    }

    [Fact]
    public void APictureStoryIsTurnedLikePages()
    {
        var ended = 0;
        var story = (AnimeUI)UIManagerControl.Instance.OpenUI("AnimeUI")!;
        story.AddCallBack(AnimeUI.TalkType.NpcTalk, () => ended++);
        screen.Player.Step(120);
        Assert.Null(screen.Player.Find("Pre"));
        screen.Player.Click("Next");
        screen.Player.Click("Pre");
        Assert.Null(screen.Player.Find("Pre"));
        story.animeIds.ForEach(_ => screen.Player.Click("Next"));
        screen.Player.Step(120);
        Assert.Equal((1, false), (ended, screen.Shows("AnimeUI")));
    }
}
