using GameData;

namespace Game;

/// <summary>The rows of the switch table. Each has a value for every platform.</summary>
public static class SysConfigID
{
    public const int LogOn = 1;
    public const int IsTargetFrameRateOn = 2;
    public const int IsDebugInfoOn = 3;
    public const int IsDebugPing = 4;
    public const int antiAliasing = 5;
    public const int IsPostProcessOn = 6;
    public const int IsSelfSyncPointFlagOn = 7;
    public const int IsPetAndMonsterSyncPointFlagOn = 8;
    public const int IsShowMonsterDir = 9;
    public const int IsReleaseResourceOn = 10;
    public const int IsGuideSystemOn = 11;
    public const int IsBattleGMOn = 12;
    public const int IsResolutionOn = 13;
    public const int PP_MotionBlurOn = 14;
    public const int PP_BloomOn = 15;
    public const int LODLevel = 16;
    public const int IsVoiceTalkOn = 17;

    /// <summary>0 for a missing row.</summary>
    public static int GetInt(int id)
    {
        if (DataReader<SysConfig>.Get(id) is not { } row)
        {
            return 0;
        }
        return Application.Platform switch
        {
            Platform.Android => row.android_release,
            Platform.IPhone => row.iphone_release,
            _ => row.editor_release,
        };
    }

    public static bool GetBool(int id) => GetInt(id) != 0;
}
