namespace Game;

public partial class SoundManager
{
    private float uimVolumeScale = 1;

    public bool IsUIOn => SystemConfig.IsMusicOn;

    public bool IsUIMute => mUISource && mUISource.Mute;

    public float GetUIVolume => mUISource ? mUISource.Volume : 0;

    private bool CanPlayUI => mUISource && !mUISource.Mute;

    /// <summary>The click of a widget.</summary>
    public static void PlayUI(SceneObject goWidget)
    {
        if (mInstance)
        {
            mInstance.DoPlayUI(goWidget);
        }
    }

    public static void PlayUI(int templateId, bool loop)
    {
        if (mInstance)
        {
            mInstance.DoPlayUI(templateId, loop);
        }
    }

    public void DoPlayUI(SceneObject goWidget)
    {
        if (!CanPlayUI || !goWidget)
        {
            return;
        }
        var view = goWidget.GetComponentInParent<UIBase>();
        var id = AudioIdManager.GetAudioId(view ? view.prefabName : "", goWidget.Name);
        DoPlayUI(id < 0 ? AudioIdManager.SNORMAL : id, false);
    }

    public void DoPlayUI(int templateId, bool loop)
    {
        if (templateId == 0 || !IsUIOn || !CanPlayUI)
        {
            return;
        }
        if (templateId < 0)
        {
            Log.Error("<color=red>Error:</color>ID不合法:" + templateId);
            return;
        }
        if (AudioAssetPool.GetAudioAssetNow(templateId) is { } sound)
        {
            uimVolumeScale = sound.volumeScale;
            PlayUI(sound.audio, sound.isAdditional, loop);
        }
    }

    public void PlayUI(AudioClip? iClip, bool iOneShot, bool loop)
    {
        if (CanPlayUI)
        {
            Play(mUISource, iClip, uimVolumeScale, iOneShot, loop);
        }
    }

    /// <summary>For counters that ask for it at every step: a sound that plays already goes on.</summary>
    public void CirculationPlayUI(int templateId, bool loop)
    {
        if (CanPlayUI && !mUISource.Plays(AudioAssetPool.GetAudioAssetNow(templateId)?.audio))
        {
            DoPlayUI(templateId, loop);
        }
    }

    public void SetUIMute(bool bMute)
    {
        if (mUISource)
        {
            mUISource.Mute = bMute;
            mUISource.Enabled = !bMute;
        }
    }

    public void SetUIVolume(float Volume)
    {
        if (mUISource)
        {
            mUISource.Volume = Volume;
        }
    }

    public void SetUIVolumeScale(float iScale)
    {
        uimVolumeScale = iScale;
        SetUIVolume(iScale);
    }

    public void PauseUI()
    {
        if (mUISource)
        {
            mUISource.Pause();
        }
    }

    public void StopUI()
    {
        if (mUISource)
        {
            mUISource.Stop();
        }
    }

    public void SetUIPitch(float pitch)
    {
        if (mUISource)
        {
            mUISource.Pitch = pitch;
        }
    }

    private static void Play(AudioSource source, AudioClip? clip, float volume, bool isOneShot, bool loop)
    {
        source.Volume = volume;
        source.Loop = loop;
        if (isOneShot)
        {
            source.PlayOneShot(clip);
            return;
        }
        source.Stop();
        source.Clip = clip;
        source.Play();
    }
}
