using System.Collections;
using Foundation;

namespace Game;

/// <summary>Records the player's voice for the chat and plays those of others. The game is silent meanwhile.</summary>
public sealed class VoiceSDKManager
{
    private const string SPEECH_PREFIX = "sp_";
    private const string SPEECH_RECORD_NAME = "sp_ro";

    /// <summary>Bytes of a file without a voice in it.</summary>
    private const int Nothing = 10;

    private Action? mRecordFinished;
    private Action? m_actionStop;

    /// <summary>Counts up with each playback, so that the end of an old one doesn't end the next.</summary>
    private int playback;

    private VoiceSDKManager()
    {
    }

    public static VoiceSDKManager Instance { get; } = new();

    public void SpeechRecordStart()
    {
        SoundManager.Instance?.TurnOnOff2VoiceTalk(false);
        SpeechStopPlay();
        var file = GetFilePath(SPEECH_RECORD_NAME);
        File.Delete(file);
        NativeCallManager.Native_StartRecording(file);
    }

    /// <param name="recordFinished">runs once the recording is whole</param>
    public void SpeechRecordStop(Action recordFinished)
    {
        var isWaiting = mRecordFinished != null;
        mRecordFinished = recordFinished;
        NativeCallManager.Native_StopRecording();
        SoundManager.Instance?.TurnOnOff2VoiceTalk(true);
        if (!isWaiting)
        {
            TaskManager.StartRoutine(WaitForRecording());
        }
    }

    public void SpeechRecordCancel()
    {
        NativeCallManager.Native_CancelRecording();
        SoundManager.Instance?.TurnOnOff2VoiceTalk(true);
    }

    /// <summary>The player's own recording; null without one.</summary>
    public byte[]? GetSpeech() => File.Exists(GetFilePath(SPEECH_RECORD_NAME)) ? File.ReadAllBytes(GetFilePath(SPEECH_RECORD_NAME)) : null;

    /// <param name="uuid">of the message</param>
    /// <param name="actionStop">runs when the playback ends, also when another one takes its place</param>
    public void SpeechPlay(byte[] msg, long uuid, Action actionStop)
    {
        if (msg.Length <= Nothing)
        {
            actionStop();
            return;
        }
        SpeechStopPlay();
        File.WriteAllBytes(GetFilePath(SPEECH_PREFIX + uuid), msg); // a full disk mustn't leave the game silent
        m_actionStop = actionStop;
        SoundManager.Instance?.TurnOnOff2VoiceTalk(false);
        NativeCallManager.Native_PlayRecording(GetFilePath(SPEECH_PREFIX + uuid));
        TaskManager.StartRoutine(WaitForPlayback(++playback));
    }

    /// <summary>Plays a file that is there, the player's own recording unless named.</summary>
    public void SpeechPlay(string name) =>
        NativeCallManager.Native_PlayRecording(GetFilePath(string.IsNullOrEmpty(name) ? SPEECH_RECORD_NAME : name));

    public void SpeechStopPlay()
    {
        playback++;
        NativeCallManager.Native_StopPlayRecording();
        var stopped = m_actionStop;
        m_actionStop = null;
        stopped?.Invoke();
    }

    public void SpeechStopPlayWithResetMusic()
    {
        SpeechStopPlay();
        SoundManager.Instance?.TurnOnOff2VoiceTalk(true);
    }

    /// <summary>How loud the player speaks, from 0 to 6.</summary>
    public int GetVolumn() => NativeCallManager.Native_GetVolume() switch
    {
        <= 0 => 0,
        <= 20 => 1,
        <= 40 => 2,
        <= 60 => 3,
        <= 80 => 4,
        <= 90 => 5,
        _ => 6,
    };

    private static string GetFilePath(string unique_name) => $"{Application.PersistentDataPath}/{unique_name}.spx";

    private IEnumerator WaitForRecording()
    {
        while (!NativeCallManager.Native_RecordFinished())
        {
            yield return null;
        }
        var finished = mRecordFinished;
        mRecordFinished = null;
        finished?.Invoke();
    }

    private IEnumerator WaitForPlayback(int started)
    {
        while (started == playback && !NativeCallManager.Native_IsPlayRecordingFinished())
        {
            yield return null;
        }
        if (started == playback)
        {
            SpeechStopPlayWithResetMusic();
        }
    }
}
