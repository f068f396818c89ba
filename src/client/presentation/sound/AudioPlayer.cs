namespace Game;

/// <summary>The voice of an actor or an effect: one sound at a time in space, the next one fading in over its end.</summary>
public class AudioPlayer : Behaviour
{
    /// <summary>Run when the node is switched off.</summary>
    [NotSaved] public Action playerEnd;

    private MusicPlayerStatus status;
    private AudioClip? nextclip;
    private AudioSource mAudioSource;
    private long roleId;
    private float fadeOut;
    private float fadeIn;
    private float fadeStart;
    private float mVolume;

    public enum MusicPlayerStatus
    {
        /// <summary>Or silent.</summary>
        Playing = 0,
        FadingOut = 1,
        FadingIn = 2,
    }

    /// <summary>The sound manager knows the player by it; 0 until it does.</summary>
    public long RoleId
    {
        get => roleId;
        set => roleId = value;
    }

    public AudioClip? clip
    {
        get => mAudioSource ? mAudioSource.Clip : null;
        set => Set(source => source.Clip = value);
    }

    public bool loop
    {
        get => mAudioSource.Loop;
        set => Set(source => source.Loop = value);
    }

    public bool playOnAwake
    {
        get => mAudioSource.PlayOnAwake;
        set => Set(source => source.PlayOnAwake = value);
    }

    public float volume
    {
        get => mAudioSource.Volume;
        set => mAudioSource.Volume = value;
    }

    public float pitch
    {
        get => mAudioSource.Pitch;
        set => Set(source => source.Pitch = value);
    }

    public bool Mute
    {
        get => mAudioSource.Mute;
        set => Set(source => source.Mute = value);
    }

    public bool IsPlaying => mAudioSource && mAudioSource.IsPlaying;

    public void Play(AudioClip? iClip, float mVolum)
    {
        mVolume = mVolum;
        if (!mAudioSource || !mAudioSource.Enabled)
        {
            return;
        }
        if (mAudioSource.IsPlaying)
        {
            SetFade(iClip, MusicPlayerStatus.FadingOut);
            return;
        }
        Begin(iClip);
    }

    /// <returns>whether it adds to what is heard already</returns>
    public bool PlayOneShot(AudioClip? iClip, float mVolum) => mAudioSource && mAudioSource.PlayOneShot(iClip, mVolum);

    public void PlayOneShot(float mVolum)
    {
        if (clip)
        {
            PlayOneShot(clip, mVolum);
        }
    }

    public void Stop()
    {
        if (mAudioSource)
        {
            mAudioSource.Stop();
        }
    }

    public void SetFade(AudioClip? iClip, MusicPlayerStatus playerStatus)
    {
        status = playerStatus;
        fadeStart = FrameClock.Time;
        nextclip = iClip;
    }

    protected override void Awake()
    {
        mAudioSource = XUtility.AddMissingComponent<AudioSource>(SceneObject);
        mAudioSource.SpatialBlend = 1;
        if (SoundManager.Instance is not { } manager || !manager)
        {
            return;
        }
        mAudioSource.MinDistance = manager.MinDistance;
        mAudioSource.MaxDistance = manager.MaxDistance;
        (fadeOut, fadeIn) = (manager.FadeOut, manager.FadeIn);
    }

    protected override void Update()
    {
        var elapsed = FrameClock.Time - fadeStart;
        switch (status)
        {
            case MusicPlayerStatus.FadingIn when elapsed < fadeIn:
                mAudioSource.Volume = mVolume * Ease.CubeInOut(elapsed / fadeIn);
                break;
            case MusicPlayerStatus.FadingIn:
                mAudioSource.Volume = mVolume;
                status = MusicPlayerStatus.Playing;
                break;
            case MusicPlayerStatus.FadingOut when elapsed < fadeOut:
                mAudioSource.Volume = mVolume * (1 - Ease.CubeInOut(elapsed / fadeOut));
                break;
            case MusicPlayerStatus.FadingOut:
                GoOn();
                break;
        }
    }

    protected override void OnDisable() => playerEnd?.Invoke();

    /// <summary>From the old sound to the one that waits.</summary>
    private void GoOn()
    {
        mAudioSource.Stop();
        mAudioSource.Volume = 0;
        status = MusicPlayerStatus.Playing;
        if (nextclip)
        {
            Begin(nextclip);
        }
    }

    private void Begin(AudioClip? next)
    {
        mAudioSource.Volume = 0;
        mAudioSource.Clip = next;
        mAudioSource.Play();
        SetFade(null, MusicPlayerStatus.FadingIn);
    }

    private void Set(Action<AudioSource> change)
    {
        if (mAudioSource)
        {
            change(mAudioSource);
        }
    }
}
