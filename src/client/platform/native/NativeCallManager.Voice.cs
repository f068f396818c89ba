namespace Game;

/// <summary>The phone's recorder and player of voice messages.</summary>
public static partial class NativeCallManager
{
    /// <summary>Only phones have a recorder.</summary>
    public static bool CanRecord => NativeCallTools.Activity != null;

    public static bool Native_CheckPermissionRecordAudio() => NativeCallTools.Call<bool>("checkPermissionRecordAudio");

    public static void Native_StartRecording(string filePath) => CallVoice("startRecording", filePath);

    public static void Native_StopRecording() => CallVoice("stopRecording");

    public static void Native_CancelRecording() => CallVoice("cancelRecording");

    /// <summary>The file is whole.</summary>
    public static bool Native_RecordFinished() => CallVoice("recordFinished") is true;

    public static void Native_PlayRecording(string filePath) => CallVoice("playRecording", filePath);

    public static void Native_StopPlayRecording() => CallVoice("stopPlayRecording");

    /// <summary>Where nothing can play, nothing has to be waited for: until then the game is silent.</summary>
    public static bool Native_IsPlayRecordingFinished() => CallVoice("playFinished") is not false;

    /// <summary>How loud somebody speaks, up to 100.</summary>
    public static double Native_GetVolume() => CallVoice("getVolume") is double volume ? volume : 0;

    private static object? CallVoice(string method, params object?[] args) => NativeCallTools.Activity?.CallStatic(method, args);
}
