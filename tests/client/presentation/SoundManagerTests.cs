/*
 * Tests the sound manager with generated waves, which are put into the asset pool under fixed ids
 * so that no sound file has to be loaded. The constructor fills the tables, sets up the main
 * camera and the pool, and creates the manager last. Of the manager's audio sources the first
 * plays music and the second the sounds of the interface, while actors carry an AudioPlayer each.
 * The tests step the host and then read volumes, positions and clips; the log recorder collects
 * the errors that are expected.
 */
using GameData;

namespace Game.Tests;

public sealed class SoundManagerTests : IDisposable
{
    /// <summary>
    /// Also the sound of a widget for which no row is found, either by its own name or by that of
    /// its view.
    /// </summary>
    private const int Click = 10033;
    private const int Bell = 10009;
    private const int Music = 101;

    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly LogRecorder log = new();
    private readonly SoundManager sound;
    private readonly AudioSource music;
    private readonly AudioSource ui;

    public SoundManagerTests()
    {
        // The factor 0.8 is what a view leaves of the music: the clip's volume of 0.5 becomes 0.4
        // in the tests below.
        Tables.Fill(
            new GlobalParams { key = "audio_bgm_f", value = "0.8" },
            new GlobalParams { key = "soundFadeMinDistance", value = "4" },
            new GlobalParams { key = "soundFadeMaxDistance", value = "24" });
        // Bell and Music have no row here and are found through the pool. Row 1 has a path of one
        // space, which must count as having none.
        Tables.Fill(new Audio { id = Click }, new Audio { id = 1, path = " " });
        // Widget 5 has two rows, and the test expects the sound of the second. The row of widget 6
        // leaves its audioId at 0, which means silence and not the usual click.
        Tables.Fill(new Audio2UI { id = 1, widgetId = 5, audioId = Click }, new Audio2UI { id = 2, widgetId = 5, audioId = Bell }, new Audio2UI { id = 3, widgetId = 6 });
        Tables.Fill(new UIWidgetTable { id = 5, uiId = 7, widgetName = "Ring" }, new UIWidgetTable { id = 6, uiId = 7, widgetName = "Quiet" });
        Tables.Fill(new UINameTable { id = 7, name = "BagUI" });
        _ = new SceneObject("MainCamera", typeof(Camera));
        CamerasMgr.InitMainCamera();
        foreach (var (id, length) in new[] { (Click, 0.2f), (Bell, 0.5f), (Music, 30f) })
        {
            // The last argument is the volume that the clip reaches once it plays in full.
            AudioAssetPool.PushToPool(id, new AudioClip(Engine.Tests.Sounds.CreateWave(length), $"{id}"), false, 0.5f);
        }
        sound = SoundManager.CreateInstance();
        (music, ui) = (sound.GetComponents<AudioSource>()[0], sound.GetComponents<AudioSource>()[1]);
    }

    /// <summary>
    /// The pool and the music switch are static. A test that turns the music off would otherwise
    /// silence those after it.
    /// </summary>
    public void Dispose()
    {
        AudioAssetPool.ClearAll();
        SystemConfig.IsMusicOn = true;
        host.Dispose();
        log.Dispose();
    }

    [Fact]
    public void MusicFadesInAndOutAndTheLastWishCounts()
    {
        sound.PlayBGMByID(Music);
        Assert.Equal(0, music.Volume);
        host.StepSeconds(1.9f);
        // Roughly half of the final 0.5, so the fade is still under way when the music is stopped
        // below.
        Assert.InRange(music.Volume, 0.2f, 0.3f);

        var isOut = false;
        sound.StopBGM(() => isOut = true);
        host.StepSeconds(0.3f);
        Assert.True(isOut);
        // The interrupted fade-in would have gone on during these three seconds. The volume of 0
        // shows that stopping ended it as well.
        host.StepSeconds(3);
        Assert.Equal(0, music.Volume);

        sound.PlayBGMByID(Music);
        host.StepSeconds(4);
        Assert.Equal(0.5f, music.Volume);
    }

    [Fact]
    public void ViewsLowerTheMusicAndTheSwitchSilencesIt()
    {
        sound.PlayBGMByID(Music);
        host.StepSeconds(4);
        SoundManager.SetBGMFade(false);
        host.StepSeconds(2.2f);
        Assert.Equal(0.4f, music.Volume, 1e-4f);
        SoundManager.SetBGMFade(true);
        host.StepSeconds(2.2f);
        Assert.Equal(0.5f, music.Volume, 1e-4f);

        sound.TurnOnOff2Music(false);
        // Asking for music while the switch is off must not start it.
        sound.PlayBGMByID(Music);
        Assert.False(music.IsPlaying);
    }

    [Fact]
    public void ATalkOnArrivalKeepsTheMusicLow()
    {
        sound.PlayBGMByID(Music);
        // Comes before the first step, when the music has hardly begun to fade in. The fade has to
        // end at 0.4 and must not run on to 0.5.
        SoundManager.SetBGMFade(false);
        host.StepSeconds(4.2f);
        Assert.Equal(0.4f, music.Volume, 1e-4f);
    }

    /// <summary>Row by row: the view's name, the widget's name, the sound.</summary>
    [Theory]
    [InlineData("BagUI", "Ring", Bell)]
    [InlineData("BagUI", "Quiet", 0)]
    [InlineData("BagUI", "Else", Click)]
    [InlineData("", "Ring", Click)]
    public void AWidgetClicksWithItsOwnSound(string view, string widget, int expected)
    {
        // PlayUI receives just the button, so the name of the view has to be found on the panel
        // above it.
        var panel = new SceneObject("view").AddComponent<UIBase>();
        panel.Init(view);
        var button = new SceneObject(widget);
        button.Transform.SetParent(panel.Transform, false);

        SoundManager.PlayUI(button);

        // With an expected 0 the source must have no clip at all, which tells silence apart from
        // the default click.
        Assert.Equal(expected == 0 ? null : $"{expected}", ui.Clip?.Name);
    }

    [Fact]
    public void ASoundWithoutARowOrAPathIsSilent()
    {
        SoundManager.PlayUI(-3, false);
        SoundManager.PlayUI(99, false);
        SoundManager.PlayUI(1, false);

        Assert.False(ui.IsPlaying);
        // Superset asks that both messages are among the errors, and lets others stand beside
        // them.
        Assert.Superset(new HashSet<string> { "<color=red>Error:</color>ID不合法:-3", "Audio表找不到, Id = 99" }, log.TakeErrors().ToHashSet());
    }

    [Fact]
    public void ACounterRingsOnceUntilTheSoundIsOver()
    {
        // Four calls in 0.4 seconds, while the bell lasts 0.5. A position near 0.4 shows one
        // unbroken ring, since restarting would leave it near 0.1. After 0.2 seconds more the bell
        // is over and the next call may ring again.
        for (var i = 0; i < 4; i++)
        {
            sound.CirculationPlayUI(Bell, false);
            host.StepSeconds(0.1f);
        }
        Assert.InRange(ui.Time, 0.35f, 0.45f);
        host.StepSeconds(0.2f);
        sound.CirculationPlayUI(Bell, false);
        Assert.True(ui.IsPlaying);
    }

    [Fact]
    public void ActorsSoundOneAFrameAndAreForgottenWhenTheyGo()
    {
        var actors = new[] { Actor(), Actor() };
        foreach (var actor in actors)
        {
            sound.PlayPlayer(actor, Bell);
        }
        Assert.Equal([1L, 2L], actors.Select(actor => actor.RoleId));
        // Both actors asked in the same frame, but one request is served per step, in the order of
        // asking.
        host.Step(0.02f);
        Assert.Equal([true, false], actors.Select(actor => actor.IsPlaying));
        host.Step(0.02f);
        Assert.True(actors[1].IsPlaying);

        sound.PlayPlayer(actors[0], Click);
        host.StepSeconds(0.15f);
        Assert.Equal(("10033", 0.5f), (actors[0].clip.Name, actors[0].volume));

        sound.TurnOnOff2VoiceTalk(false);
        Assert.True(actors[0].Mute && music.Mute && ui.Mute);
        sound.TurnOnOff2VoiceTalk(true);
        Assert.False(actors[0].Mute || music.Mute || ui.Mute);

        // An actor that becomes inactive is dropped from the manager, so muting role 2 afterwards
        // must not reach its player.
        actors[1].SceneObject.SetActive(false);
        sound.SetPlayerMute(2, true);
        Assert.False(actors[1].Mute);
        SoundManager.TurnOnOff2Player(false);
        Assert.False(actors[0].IsPlaying);
    }

    [Fact]
    public void ACrowdThatIsStruckKeepsNoBlowWaiting()
    {
        foreach (var id in new[] { Bell, Click })
        {
            AudioAssetPool.PushToPool(id, AudioAssetPool.GetAudioAssetNow(id)!.audio, true, 1);
        }
        // Twenty actors ask before the striker does. At one request per frame he would be heard in
        // the 21st, but he must sound after two.
        for (var i = 0; i < 20; i++)
        {
            sound.PlayPlayer(Actor(), Bell);
        }
        var striker = Actor();
        sound.PlayPlayer(striker, Click);

        host.Step(0.02f);
        host.Step(0.02f);

        Assert.True(striker.IsPlaying);
    }

    /// <summary>The next actor has the object of one that went while it was mute.</summary>
    [Fact]
    public void WhatBeginsWhileSomebodySpeaksIsHeardAfterwards()
    {
        var actor = Actor();
        sound.PlayPlayer(actor, Bell);
        host.Step(0.02f);
        sound.TurnOnOff2VoiceTalk(false);
        // The actor leaves while it is mute, so unmuting those still known would miss it. It has
        // to be audible when its object is used again, just as music begun during the speech must
        // rise to its full volume.
        actor.SceneObject.SetActive(false);
        sound.PlayBGMByID(Music);
        sound.TurnOnOff2VoiceTalk(true);
        actor.SceneObject.SetActive(true);
        sound.PlayPlayer(actor, Bell);
        host.StepSeconds(4);

        Assert.Equal((false, 0.5f), (actor.Mute, music.Volume));
    }

    private static AudioPlayer Actor() => new SceneObject("actor").AddComponent<AudioPlayer>();
}
