namespace Game;

public partial class SoundManager
{
    private readonly Dictionary<long, AudioPlayer> SoundPlayer = new();
    private bool mIsPlayerSoundOn = true;
    private float pitchPlayer = 1;
    private long addObjID;

    public bool IsPlayerOn => SystemConfig.IsMusicOn && mIsPlayerSoundOn && mVoiceTalkOn;

    /// <summary>Nobody hears the scene while a view covers it.</summary>
    public static void TurnOnOff2Player(bool isOn)
    {
        if (mInstance)
        {
            mInstance.JustTurnOnOff2Player(isOn);
        }
    }

    public void JustTurnOnOff2Player(bool isOn)
    {
        mIsPlayerSoundOn = isOn && SystemConfig.IsMusicOn;
        if (isOn)
        {
            return;
        }
        foreach (var player in SoundPlayer.Values)
        {
            StopPlayer(player);
        }
    }

    /// <summary>Starts in one of the next frames, after the sounds that were asked for before.</summary>
    public void PlayPlayer(AudioPlayer iPlayer, int templateId)
    {
        if (!IsPlayerOn || !iPlayer || templateId <= 0)
        {
            return;
        }
        if (iPlayer.RoleId == 0)
        {
            iPlayer.RoleId = ++addObjID;
        }
        AudioAssetPool.LoadAudioAsset(templateId, isThere =>
        {
            if (isThere && IsPlayerOn && iPlayer && AudioAssetPool.GetAudioAssetNow(templateId) is { } sound)
            {
                PlayPlayerEnqueue(Register(iPlayer), sound, sound.volumeScale);
            }
        });
    }

    public void PlayPlayerEnqueue(AudioPlayer iTarget, AudioAssetData aad, float iVolumeScale)
    {
        if (iTarget)
        {
            AudioAssetPool.EnqueueAudioRequest(iTarget, aad);
        }
    }

    /// <summary>One sound begins in a frame. Those that a crowd makes at once are heard as one, and keep no other waiting.</summary>
    public void PlayPlayerDequeue()
    {
        while (AudioAssetPool.DequeueAudioRequest() is { } request && !PlayPlayerNow(request))
        {
        }
    }

    /// <returns>whether a sound has begun</returns>
    public bool PlayPlayerNow(AudioRequest? iRequest)
    {
        if (!IsPlayerOn || iRequest is not { iCache: { } sound } || !iRequest.iPlayer)
        {
            return false;
        }
        if (sound.isAdditional)
        {
            return iRequest.iPlayer.PlayOneShot(sound.audio, sound.volumeScale);
        }
        iRequest.iPlayer.Play(sound.audio, sound.volumeScale);
        return true;
    }

    public void StopPlayer(long RoleId) => StopPlayer(SoundPlayer.GetValueOrDefault(RoleId));

    public void StopPlayer(AudioPlayer? iAudioPlayer)
    {
        if (iAudioPlayer)
        {
            iAudioPlayer.Stop();
        }
    }

    public void ClearPlayer(long RoleId)
    {
        if (SoundPlayer.Remove(RoleId, out var player))
        {
            StopPlayer(player);
        }
    }

    public void SetPlayerMute(long id, bool isMute)
    {
        if (SoundPlayer.GetValueOrDefault(id) is { } player && player)
        {
            player.Mute = isMute;
        }
    }

    public void SetPlayerMuteByVoice(bool isMute)
    {
        foreach (var player in SoundPlayer.Values)
        {
            player.Mute = isMute;
        }
    }

    public void SetPlayerPitch(float pitch)
    {
        pitchPlayer = pitch;
        foreach (var player in SoundPlayer.Values.Where(static player => player.IsPlaying))
        {
            player.pitch = pitch;
        }
    }

    /// <summary>The player that has the role id, which is this one unless another came first.</summary>
    private AudioPlayer Register(AudioPlayer player)
    {
        if (!SoundPlayer.TryGetValue(player.RoleId, out var known))
        {
            known = player;
            known.Mute = false; // whoever had this object before may have been hidden
            SoundPlayer.Add(player.RoleId, player);
            player.playerEnd = () => ClearPlayer(player.RoleId);
        }
        known.loop = false;
        known.playOnAwake = false;
        known.pitch = pitchPlayer;
        return known;
    }
}
