namespace Game;

/// <summary>The program-wide switches: set from the configuration, then from what the player saved, and by developers at run time.</summary>
public static partial class SystemConfig
{
    public const int FrameCount2AVCUpdate = 10;
    public const int MillSceond2BubbleDialogueUpdateZ = 10000;
    public const int MillSceond2HeadInfoUpdateZ = 10000;
    public const bool BOpenConfigScreenPlayer = false;

    /// <summary>Ids of the crash-report service, ten hexadecimal digits each; a build for players sets its own.</summary>
    public const string CrashReport_IOS_AppId = "0000000000";
    public const string CrashReport_Android_AppId = "0000000000";

    private const int LeastWidth = 960;

    public static bool IsTargetFrameRateOn;
    public static bool IsDebugInfoOn;
    public static bool IsDebugPing;
    public static bool IsPostProcessOn = true;
    public static bool PP_MotionBlurOn;
    public static bool PP_BloomOn;
    public static bool IsSelfSyncPointFlagOn;
    public static bool IsPetAndMonsterSyncPointFlagOn;
    public static bool IsShowMonsterDir;
    /// <summary>Views give up their resources when they are closed for good.</summary>
    public static bool IsReleaseResourceOn;
    public static bool IsGuideSystemOn = true;
    public static bool IsBattleGMOn;
    public static bool IsVoiceTalkOn = true;
    /// <summary>Instances of view templates count as users of their template.</summary>
    public static bool IsRefenenceControlOn = true;
    public static bool IsFXOn = true;
    public static bool IsUIFXOn = true;
    public static bool IsShaderEffectOn = true;
    public static bool IsOpenEffectDrawLine = true;
    public static bool IsShowBattleState;
    public static bool IsClearCD;
    public static bool IsUseResourceLoad = true;
    public static bool IsEffectOn = true;
    public static bool IsFindOcclusionByCameraOn;
    public static bool IsOutlineStatusOn;
    /// <summary>The remote log sender writes to the console too.</summary>
    public static bool IsLogToFile;
    /// <summary>Sounds of the interface.</summary>
    public static bool IsAudioOn = true;
    /// <summary>Music and every sound of the sound manager.</summary>
    public static bool IsMusicOn = true;
    public static bool IsSoundOn = true;
    public static bool IsBillboardOn = true;
    public static bool IsHeadInfoOn = true;
    /// <summary>Off: every picture is the placeholder.</summary>
    public static bool IsReadUIImageOn = true;
    public static bool IsPreloadAllUiAtlas;
    public static bool IsForcePreloadCompleteFx;
    public static bool IsDisableServerProBattle;
    public static bool IsManNumOn = true;
    public static bool IsLogOn;
    public static bool IsCrashReportSDKLogOn;
    public static bool IsOpenPay = true;
    /// <summary>Under review by a store: some entries are hidden.</summary>
    public static bool IsAudit;

    private static int resolutionWidth = 1280;

    /// <summary>The interface sets the screen resolution from <see cref="RESOLUTION_WIDTH"/>.</summary>
    public static bool IsSetHardwareResolutionOn { get; set; }

    public static int RESOLUTION_WIDTH
    {
        get => Math.Max(LeastWidth, resolutionWidth);
        set => resolutionWidth = value;
    }

    /// <summary>The marker file "LogOn" wins over the configuration.</summary>
    public static void LogSetting(bool isOn)
    {
        IsLogOn = isOn || (!Application.IsEditor && File.Exists(AppConst.LogOnFilePath));
        Debuger.EnableLog = IsLogOn;
        Log.ShowsInfo = IsLogOn;
    }

    /// <summary>Views always release, whatever the table holds.</summary>
    public static bool CheckIsReleaseResourceOn(int config_value) => true;
}
