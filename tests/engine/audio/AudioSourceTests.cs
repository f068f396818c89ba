namespace Engine.Tests;

public sealed class AudioSourceTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly AudioSource source = new SceneObject("speaker").AddComponent<AudioSource>();
    private readonly AudioClip second = new(Sounds.CreateWave(1), "second");

    public void Dispose() => host.Dispose();

    [Fact]
    public void AClipPlaysToItsEndAtItsPitchAndRestsWhilePaused()
    {
        source.Clip = second;
        source.Pitch = 2;
        source.Play();
        host.StepSeconds(0.3f);
        Assert.Equal(0.6f, source.Time, 2);

        source.Pause();
        host.StepSeconds(2);
        Assert.False(source.IsPlaying);
        Assert.Equal(0.6f, source.Time, 2);

        source.Play();
        host.StepSeconds(0.15f);
        Assert.True(source.IsPlaying);
        host.StepSeconds(0.1f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void ALoopGoesOnWhileShotsOnTopOfItEnd()
    {
        source.Clip = second;
        source.Loop = true;
        source.Play();
        source.PlayOneShot(new AudioClip(Sounds.CreateWave(0.2f)));
        host.StepSeconds(3.5f);
        Assert.True(source.IsPlaying);
        Assert.Equal(0.5f, source.Time, 1);

        source.SceneObject.SetActive(false);
        Assert.False(source.IsPlaying);
        source.PlayOneShot(second);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void WhatACrowdSaysAtOnceIsHeardOnceFromWhoeverIsNearest()
    {
        _ = new SceneObject("ear", typeof(AudioListener));
        var crowd = new[] { 10f, 15f, 5f }.Select(distance =>
        {
            var one = new SceneObject("one").AddComponent<AudioSource>();
            (one.SpatialBlend, one.Transform.Position) = (1, new Vector3(0, 0, distance));
            return one;
        }).ToArray();

        Array.ForEach(crowd, one => one.PlayOneShot(second));
        Assert.Equal([true, false, true], crowd.Select(static one => one.IsPlaying));

        host.StepSeconds(0.15f);
        crowd[1].PlayOneShot(second);
        Assert.True(crowd[1].IsPlaying);
    }

    [Fact]
    public void ADestroyedClipFallsSilent()
    {
        source.PlayOneShot(second);
        EngineObject.DestroyNow(second);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void WhatIsNoSoundIsRefused() =>
        Assert.Throws<InvalidDataException>(() => new AudioClip("RIFF1234WAVEfmt no sound at all"u8.ToArray()));
}
