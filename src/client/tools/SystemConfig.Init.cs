/*
 * Copies the stored settings of SysConfigID into static switches, mostly one to one, and lets
 * SettingManager read its own at the end.
 */
namespace Game;

public static partial class SystemConfig
{
    public static void Init()
    {
        LogSetting(SysConfigID.GetBool(SysConfigID.LogOn));
        IsTargetFrameRateOn = SysConfigID.GetBool(SysConfigID.IsTargetFrameRateOn);
        // For developers the stored value isn't even asked for: the first half decides.
        IsDebugInfoOn = ClientGMManager.IsForDevelopers || SysConfigID.GetBool(SysConfigID.IsDebugInfoOn);
        IsDebugPing = SysConfigID.GetBool(SysConfigID.IsDebugPing);
        // The stored number counts only with a graphics card; without one antialiasing is 0, and
        // what is stored stays as it was.
        RenderQuality.AntiAliasing = Device.HasGraphicsCard ? SysConfigID.GetInt(SysConfigID.antiAliasing) : 0;
        IsPostProcessOn = SysConfigID.GetBool(SysConfigID.IsPostProcessOn);
        IsSelfSyncPointFlagOn = SysConfigID.GetBool(SysConfigID.IsSelfSyncPointFlagOn);
        IsPetAndMonsterSyncPointFlagOn = SysConfigID.GetBool(SysConfigID.IsPetAndMonsterSyncPointFlagOn);
        IsShowMonsterDir = SysConfigID.GetBool(SysConfigID.IsShowMonsterDir);
        // Stored as a number, not as yes or no, so CheckIsReleaseResourceOn has to turn it into
        // the switch.
        IsReleaseResourceOn = CheckIsReleaseResourceOn(SysConfigID.GetInt(SysConfigID.IsReleaseResourceOn));
        IsBattleGMOn = SysConfigID.GetBool(SysConfigID.IsBattleGMOn);
        IsSetHardwareResolutionOn = SysConfigID.GetBool(SysConfigID.IsResolutionOn);
        PP_MotionBlurOn = SysConfigID.GetBool(SysConfigID.PP_MotionBlurOn);
        PP_BloomOn = Device.HasGraphicsCard && SysConfigID.GetBool(SysConfigID.PP_BloomOn); // a fifth of the frame where none draws
        IsVoiceTalkOn = SysConfigID.GetBool(SysConfigID.IsVoiceTalkOn);
        SettingManager.Instance.ReadSetting();
    }
}
