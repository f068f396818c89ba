namespace Game;

/// <summary>Keeps the player's own settings from run to run.</summary>
public class SettingManager
{
    public static readonly SettingManager Instance = new();

    public const int DEFAULT_PEOPLE_NUM = 45;

    public const string IsGuideOnName = "IsGuideOnName";
    public const string IsPostProcessOnName = "IsPostProcessOnName";
    public const string PP_MotionBlurOnName = "PP_MotionBlurOnName";
    public const string PP_BloomOnName = "PP_BloomOnName";
    public const string IsResolutionOnName = "IsResolutionOnName";
    public const string ResolutionWidthName = "ResolutionWidthName";
    public const string PeopleNumName = "PeopleNumName";
    public const string QualityOfLODName = "QualityOfLODName";
    public const string AAName = "AAName";
    public const string IsMusicOnName = "IsMusicOnName";
    public const string IsHeadInfoOnName = "IsHeadInfoOnName";
    public const string IsManNumOnName = "IsManNumOnName";

    public void ReadSetting()
    {
        SystemConfig.IsGuideSystemOn = PrefsExt.GetBool(IsGuideOnName, SysConfigID.GetBool(SysConfigID.IsGuideSystemOn));
        SystemConfig.IsPostProcessOn = PrefsExt.GetBool(IsPostProcessOnName, SystemConfig.IsPostProcessOn);
        SystemConfig.PP_MotionBlurOn = PrefsExt.GetBool(PP_MotionBlurOnName, SystemConfig.PP_MotionBlurOn);
        SystemConfig.PP_BloomOn = PrefsExt.GetBool(PP_BloomOnName, SystemConfig.PP_BloomOn);
        ReadResolution();
        GameLevelManager.GameLevelVariable.PeopleNum = LocalStorage.GetInt(PeopleNumName, DEFAULT_PEOPLE_NUM);
        ReadLOD();
        RenderQuality.AntiAliasing = LocalStorage.GetInt(AAName, RenderQuality.AntiAliasing) is var samples and (0 or 2 or 4 or 8) ? samples : RenderQuality.AntiAliasing;
        SystemConfig.IsMusicOn = PrefsExt.GetBool(IsMusicOnName, SystemConfig.IsMusicOn);
        SystemConfig.IsSoundOn = PrefsExt.GetBool(IsMusicOnName, SystemConfig.IsMusicOn);
        SystemConfig.IsHeadInfoOn = PrefsExt.GetBool(IsHeadInfoOnName, SystemConfig.IsHeadInfoOn);
        SystemConfig.IsManNumOn = PrefsExt.GetBool(IsManNumOnName, SystemConfig.IsManNumOn);
    }

    public void SaveSetting()
    {
        PrefsExt.SetBool(IsGuideOnName, SystemConfig.IsGuideSystemOn);
        PrefsExt.SetBool(IsPostProcessOnName, SystemConfig.IsPostProcessOn);
        PrefsExt.SetBool(PP_MotionBlurOnName, SystemConfig.PP_MotionBlurOn);
        PrefsExt.SetBool(PP_BloomOnName, SystemConfig.PP_BloomOn);
        PrefsExt.SetBool(IsResolutionOnName, SystemConfig.IsSetHardwareResolutionOn);
        LocalStorage.SetInt(ResolutionWidthName, SystemConfig.RESOLUTION_WIDTH);
        LocalStorage.SetInt(PeopleNumName, GameLevelManager.GameLevelVariable.PeopleNum);
        LocalStorage.SetInt(QualityOfLODName, GameLevelManager.GameLevelVariable.LODLEVEL);
        LocalStorage.SetInt(AAName, RenderQuality.AntiAliasing);
        PrefsExt.SetBool(IsMusicOnName, SystemConfig.IsMusicOn);
        PrefsExt.SetBool(IsHeadInfoOnName, SystemConfig.IsHeadInfoOn);
        PrefsExt.SetBool(IsManNumOnName, SystemConfig.IsManNumOn);
        LocalStorage.Save(); // not every run ends well
    }

    private static void ReadResolution()
    {
        SystemConfig.IsSetHardwareResolutionOn = PrefsExt.GetBool(IsResolutionOnName, SystemConfig.IsSetHardwareResolutionOn);
        if (LocalStorage.GetInt(ResolutionWidthName, SystemConfig.RESOLUTION_WIDTH) is var width and (960 or 1280 or 1920))
        {
            SystemConfig.RESOLUTION_WIDTH = width;
        }
        UIUtils.SetHardwareResolution();
    }

    private static void ReadLOD()
    {
        var saved = LocalStorage.GetInt(QualityOfLODName);
        GameLevelManager.SetGameQuality(saved is 200 or 250 or 300 ? saved : GameLevelManager.GameLevelVariable.LODLEVEL, true);
    }
}
