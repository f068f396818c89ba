using System.Globalization;
using GameData;

namespace Game;

public partial class SoundManager
{
    private const uint UsualTimeBetweenVoices = 10000;

    /// <summary>The tutorial speaks: NPCs keep silent, and the music comes back when it has ended.</summary>
    public bool NPCIsGuideAudio;

    private float npcVolumeScale = 1;
    private int mLastNpcId;
    private uint mDelayId;

    public bool IsNPCOn => SystemConfig.IsMusicOn;

    public bool IsNPCMute => mNPCSource && mNPCSource.Mute;

    /// <summary>One of the NPC's lines; the same NPC doesn't speak again for a while.</summary>
    public void PlayNPC(int npcId, int index)
    {
        if ((NPCIsGuideAudio && mNPCSource && mNPCSource.IsPlaying) || npcId == mLastNpcId)
        {
            return;
        }
        mLastNpcId = npcId;
        if (DataReader<NPC>.Get(npcId) is not { sound.Count: > 0 } npc)
        {
            return;
        }
        var line = npc.sound[index >= 0 && index < npc.sound.Count ? index : Random.Shared.Next(npc.sound.Count)];
        Log.Info($"播放NPC[{npc.id}]语音:{line}");
        TimerHeap.DelTimer(mDelayId);
        mDelayId = TimerHeap.AddTimer(TimeBetweenVoices(), 0, DelayNpcPlay);
        PlayNpcAudio(line);
    }

    public void PlayNpcAudio(int audioId)
    {
        if (IsNPCOn && audioId > 0 && AudioAssetPool.GetAudioAssetNow(audioId) is { } voice)
        {
            npcVolumeScale = voice.volumeScale;
            PlayNPC(voice.audio, voice.isAdditional, false);
        }
    }

    public void PlayNPC(AudioClip? iClip, bool iOneShot, bool loop)
    {
        if (mNPCSource && !mNPCSource.Mute)
        {
            Play(mNPCSource, iClip, npcVolumeScale, iOneShot, loop);
        }
    }

    public void StopNPCAudio()
    {
        if (mNPCSource)
        {
            mNPCSource.Stop();
        }
    }

    public void SetNPCMute(bool bMute)
    {
        if (mNPCSource)
        {
            mNPCSource.Mute = bMute;
        }
    }

    private void DelayNpcPlay() => (mLastNpcId, mDelayId) = (0, 0);

    private static uint TimeBetweenVoices() =>
        GameTables.Instance.Row<PaoHuanRenWuPeiZhi>("intervalTime") is { } row
            ? (uint)float.Parse(row.value, CultureInfo.InvariantCulture)
            : UsualTimeBetweenVoices;
}
