namespace Engine;

/// <summary>
/// Plays one clip, and others once on top of it. In space its sounds fade evenly from the least to the greatest
/// distance to the listener. Time passes the same with and without a sound device.
/// </summary>
public sealed class AudioSource : Behaviour
{
    public bool Loop;
    public bool PlayOnAwake;
    public bool Mute;

    /// <summary>From 0, the same everywhere, to 1, in space.</summary>
    public float SpatialBlend;
    public float MinDistance = 1;
    public float MaxDistance = 50;

    /// <summary>Seconds. The same sound again within them is only louder, and a blow that strikes a crowd would rattle.</summary>
    private const float AtOnce = 0.1f;

    private static readonly List<AudioSource> Sounding = [];

    [Saved] private AudioClip? clip;
    [Saved] private float volume = 1;
    [Saved] private float pitch = 1;

    private readonly List<Voice> shots = [];
    private Voice? voice;

    public AudioClip? Clip
    {
        get => clip == null ? null : clip;
        set
        {
            if (!ReferenceEquals(clip, value))
            {
                Stop();
                clip = value;
            }
        }
    }

    public float Volume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>Speed and height of the sound; 1 is as recorded.</summary>
    public float Pitch
    {
        get => pitch;
        set => pitch = Math.Clamp(value, -3, 3);
    }

    public bool IsPlaying => voice is { IsPaused: false } || shots.Count > 0;

    /// <summary>Seconds into the clip.</summary>
    public float Time => voice?.Time ?? 0;

    /// <summary>From the beginning, or on from where it was paused.</summary>
    public void Play()
    {
        if (!IsActiveAndEnabled || Clip is not { } played)
        {
            return;
        }
        if (voice is { IsPaused: true })
        {
            voice.Resume();
            return;
        }
        voice?.Dispose();
        voice = new Voice(played, 1, Loop);
        Begin(voice);
    }

    public bool Plays(AudioClip? sought) => (voice is { IsPaused: false } && voice.Clip == sought) || shots.Exists(shot => shot.Clip == sought);

    /// <returns>whether it adds to what is heard already</returns>
    public bool PlayOneShot(AudioClip? played, float volumeScale = 1)
    {
        if (!IsActiveAndEnabled || !played || HasJustBegun(played, Hear().Volume * volumeScale))
        {
            return false;
        }
        var shot = new Voice(played, volumeScale, false);
        shots.Add(shot);
        Begin(shot);
        return true;
    }

    public void Pause() => voice?.Pause();

    public void Stop()
    {
        voice?.Dispose();
        voice = null;
        shots.ForEach(static s => s.Dispose());
        shots.Clear();
    }

    /// <summary>Ends every playing of a clip, which is about to go.</summary>
    internal static void StopAll(AudioClip gone)
    {
        foreach (var source in Sounding)
        {
            if (source.voice?.Clip == gone || source.shots.Exists(s => s.Clip == gone))
            {
                source.Stop();
            }
        }
    }

    internal static void StepAll(float seconds)
    {
        for (var i = 0; i < Sounding.Count; i++)
        {
            Sounding[i].Step(seconds);
        }
    }

    protected override void OnEnable()
    {
        Sounding.Add(this);
        if (PlayOnAwake)
        {
            Play();
        }
    }

    protected override void OnDisable()
    {
        Sounding.Remove(this);
        Stop();
    }

    private void Step(float seconds)
    {
        if (voice is not null)
        {
            Tune(voice);
            if (!voice.Step(seconds, Loop))
            {
                voice.Dispose();
                voice = null;
            }
        }
        for (var i = shots.Count - 1; i >= 0; i--)
        {
            Tune(shots[i]);
            if (!shots[i].Step(seconds, false))
            {
                shots[i].Dispose();
                shots.RemoveAt(i);
            }
        }
    }

    /// <summary>Somewhere, at least as loud.</summary>
    private static bool HasJustBegun(AudioClip played, float volume) =>
        Sounding.Exists(source => source.shots.Exists(shot => shot.Clip == played && shot.Time < AtOnce && shot.Volume >= volume));

    private void Begin(Voice begun)
    {
        begun.Start();
        Tune(begun); // at once, or the device begins at full volume
    }

    private void Tune(Voice tuned)
    {
        var (heard, side) = Hear();
        tuned.Tune(heard, pitch, side);
    }

    /// <summary>How loud this is for the listener, and from which side.</summary>
    private (float Volume, float Side) Hear()
    {
        var (near, side) = (1f, 0f);
        if (SpatialBlend > 0 && AudioListener.Current is { } listener)
        {
            var way = Transform.Position - listener.Transform.Position;
            var distance = way.Length();
            var faded = Math.Clamp((distance - MinDistance) / MathF.Max(MaxDistance - MinDistance, 1e-3f), 0, 1);
            near = 1 - SpatialBlend * faded;
            side = distance < 1e-3f ? 0 : SpatialBlend * Vector3.Dot(way / distance, listener.Transform.Right);
        }
        return (Mute ? 0 : volume * near, side);
    }
}
