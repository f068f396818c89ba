using System.Collections;
using GameData;

namespace Game;

public partial class SoundManager
{
    private const float BGM_VOLUMN_WEAKEN = 0.4f;
    private const float BGM_FADE_DURATION = 2;

    /// <summary>What a fade-in goes through, at its speed of units a second.</summary>
    private const float FadeInLength = 3;
    private const float FadeInSpeed = 0.8f;
    private const float FadeOutSpeed = 5;

    /// <summary>The level now, which views may have lowered, and the full one.</summary>
    private float bgmVolumeScale;
    private float currentBGVolum;

    // Lowering and restoring, apart from the fades at the ends of a piece.
    private float mBGMFadeVolumeBegin;
    private float mBGMFadeVolumeEnd;
    private bool mIsBGMFadeInOuting;
    private float time;

    /// <summary>Of several fades the last one has the volume.</summary>
    private int lastFade;

    /// <summary>What was asked for last; 0 once it was stopped.</summary>
    public int CurrentBGM { get; private set; }

    public bool IsBGMOn => SystemConfig.IsMusicOn;

    public bool IsBGMMute => mBGMSource && mBGMSource.Mute;

    public float GetBGMVolume => mBGMSource ? mBGMSource.Volume : 0;

    /// <summary>Lowers the music while something else is to be heard, or brings it back.</summary>
    public static void SetBGMFade(bool isIn)
    {
        if (mInstance)
        {
            mInstance.BGMFade(isIn);
        }
    }

    public static void SetBGMVolume(float Volume)
    {
        if (mInstance)
        {
            mInstance.BGMVolume(Volume);
        }
    }

    public void PlayBGMByID(int templateId)
    {
        if (!IsBGMOn || !mBGMSource || templateId <= 0)
        {
            return;
        }
        CurrentBGM = templateId;
        if (UsesMediaPlayer)
        {
            if (GetPath(DataReader<Audio>.Get(templateId), templateId) is { Length: > 0 } path)
            {
                SDKManager.Instance.PlayMusic(path);
            }
            return;
        }
        if (AudioAssetPool.GetAudioAssetNow(templateId) is { } music)
        {
            bgmVolumeScale = currentBGVolum = music.volumeScale;
            PlayBGM(music.audio, FadeInSpeed, null);
        }
    }

    public void PlayBGM(AudioClip? iClip, float iSoomthSpeed, Action? iFinishCallback)
    {
        if (!iClip || !mBGMSource)
        {
            return;
        }
        mBGMSource.Volume = 0;
        mBGMSource.Clip = iClip;
        mBGMSource.Loop = true;
        mBGMSource.Stop();
        mBGMSource.Play();
        StartRoutine(Fade(FadeInLength, iSoomthSpeed, share => bgmVolumeScale * share, iFinishCallback)); // a talk may lower it meanwhile
    }

    public void StopBGM(Action? ac = null)
    {
        CurrentBGM = 0;
        EndBGMFade();
        if (UsesMediaPlayer)
        {
            SDKManager.Instance.stopMusic();
            return;
        }
        StopBGM(FadeOutSpeed, ac);
    }

    /// <summary>The source plays on without a sound.</summary>
    public void StopBGM(float iSoomthSpeed, Action? iFinishCallback)
    {
        if (!IsBGMOn || !mBGMSource || !mBGMSource.Clip)
        {
            iFinishCallback?.Invoke();
            return;
        }
        var level = mBGMSource.Volume;
        StartRoutine(Fade(1, iSoomthSpeed, share => level * (1 - share), iFinishCallback));
    }

    public void BGMFade(bool isIn) => BGMFadeInOut(bgmVolumeScale, isIn ? currentBGVolum : BGM_VOLUMN_WEAKEN);

    /// <summary>One that starts while another runs only has what is left of its time.</summary>
    public void BGMFadeInOut(float volume_begin, float volume_end)
    {
        if (CurrentBGM == 0)
        {
            return; // it would wake the piece that was stopped
        }
        (mBGMFadeVolumeBegin, mBGMFadeVolumeEnd) = (volume_begin, volume_end);
        mIsBGMFadeInOuting = true;
    }

    public void BGMVolume(float Volume)
    {
        if (mBGMSource)
        {
            mBGMSource.Volume = Volume;
        }
    }

    public void SetBGMVolumeScale(float iScale)
    {
        bgmVolumeScale = iScale;
        BGMVolume(iScale);
    }

    public void PauseBGM()
    {
        if (mBGMSource)
        {
            mBGMSource.Pause();
        }
    }

    public void SetBGMPitch(float pitch)
    {
        if (mBGMSource)
        {
            mBGMSource.Pitch = pitch;
        }
    }

    /// <summary>The player's switch stops the source and starts the scene's music anew; voice messages only silence it.</summary>
    public void SetBGMMute(bool bMute, bool isFromVoice)
    {
        if (!mBGMSource || mBGMSource.Mute == bMute)
        {
            return;
        }
        mBGMSource.Mute = bMute;
        if (isFromVoice)
        {
            return;
        }
        mBGMSource.Enabled = !bMute;
        if (!bMute)
        {
            MySceneManager.Instance.PlayBGM();
        }
    }

    private void StepBGMFade()
    {
        if (!mIsBGMFadeInOuting)
        {
            return;
        }
        if (time < BGM_FADE_DURATION)
        {
            time += FrameClock.DeltaTime;
            SetBGMVolumeScale(float.Lerp(mBGMFadeVolumeBegin, mBGMFadeVolumeEnd, MathF.Min(time / BGM_FADE_DURATION, 1)));
            return;
        }
        SetBGMVolumeScale(mBGMFadeVolumeEnd);
        EndBGMFade();
    }

    private void EndBGMFade()
    {
        time = 0;
        mIsBGMFadeInOuting = false;
    }

    private IEnumerator Fade(float length, float speed, Func<float, float> volumeAt, Action? finished)
    {
        var fade = ++lastFade;
        for (var t = 0f; t < length; t += FrameClock.DeltaTime * speed)
        {
            Apply(t / length);
            yield return null;
        }
        Apply(1);
        finished?.Invoke();

        void Apply(float share)
        {
            if (fade == lastFade)
            {
                BGMVolume(volumeAt(share));
            }
        }
    }
}
