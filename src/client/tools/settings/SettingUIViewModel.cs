using Level = Game.GameLevelManager.GameLevelVariable;
using Quality = Game.GameLevelManager.LODLevel;
using Width = Game.GameLevelManager.ResolutionNum;

namespace Game;

/// <summary>What the player has switched. It counts, and is kept, once the view has closed.</summary>
public class SettingUIViewModel : ViewModelBase
{
    private const int SecondThought = 1000; // milliseconds; a screen takes its time to change

    public static SettingUIViewModel? Instance { get; private set; }

    public bool SystemSetting01On { get; set => Set(ref field, value); } = true;
    public bool PushSettingOn { get; set => Set(ref field, value); }

    public bool IsGuideOn { get; set => Set(ref field, value); }
    public bool IsPostProcessOn { get; set => Set(ref field, value); }
    public bool PP_MotionBlurOn { get; set => Set(ref field, value); }
    public bool PP_BloomOn { get; set => Set(ref field, value); }
    public bool IsMusicOn { get; set => Set(ref field, value); }
    public bool IsHeadInfoOn { get; set => Set(ref field, value); }

    /// <summary>Other players are seen.</summary>
    public bool IsManNumOn { get; set => Set(ref field, value); }

    // Quality, from high to low.

    public bool IsLOD1On { get; set => Set(ref field, value); }
    public bool IsLOD2On { get; set => Set(ref field, value); }
    public bool IsLOD3On { get; set => Set(ref field, value); }

    /// <summary>The phone's own resolution gives way to one of the three, the widest first.</summary>
    public bool IsResolutionOff { get; set => Set(ref field, value); }
    public bool ResolutionOn1 { get; set => Set(ref field, value); }
    public bool ResolutionOn2 { get; set => Set(ref field, value); }
    public bool ResolutionOn3 { get; set => Set(ref field, value); }

    // Samples a pixel.

    public bool AAOn0 { get; set => Set(ref field, value); }
    public bool AAOn2 { get; set => Set(ref field, value); }
    public bool AAOn4 { get; set => Set(ref field, value); }
    public bool AAOn8 { get; set => Set(ref field, value); }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        (PushSettingOn, SystemSetting01On) = (false, true);
        IsGuideOn = SystemConfig.IsGuideSystemOn;
        IsPostProcessOn = SystemConfig.IsPostProcessOn;
        PP_MotionBlurOn = SystemConfig.PP_MotionBlurOn;
        PP_BloomOn = SystemConfig.PP_BloomOn;
        IsMusicOn = SystemConfig.IsMusicOn;
        IsHeadInfoOn = SystemConfig.IsHeadInfoOn;
        IsManNumOn = SystemConfig.IsManNumOn;
        var quality = Level.LODLEVEL;
        (IsLOD1On, IsLOD2On, IsLOD3On) = (quality == Quality.Excellent, quality == Quality.Better, quality == Quality.Normal);
        var width = SystemConfig.RESOLUTION_WIDTH;
        IsResolutionOff = SystemConfig.IsSetHardwareResolutionOn;
        (ResolutionOn1, ResolutionOn2, ResolutionOn3) = (width == Width.High, width == Width.Middle, width == Width.Low);
        var samples = RenderQuality.AntiAliasing;
        (AAOn0, AAOn2, AAOn4, AAOn8) = (samples == 0, samples == 2, samples == 4, samples == 8);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SystemConfig.IsGuideSystemOn = IsGuideOn;
        if (!IsGuideOn)
        {
            GuideManager.Instance.ReleaseAllLocks();
        }
        ApplyPicture();
        ApplyResolution();
        SoundManager.Instance?.TurnOnOff2Music(IsMusicOn);
        SoundManager.Instance?.TurnOnOff2Sound(IsMusicOn);
        ApplyPeople();
        SettingManager.Instance.SaveSetting();
    }

    private void ApplyPicture()
    {
        SystemConfig.IsPostProcessOn = IsPostProcessOn;
        SystemConfig.PP_MotionBlurOn = PP_MotionBlurOn;
        SystemConfig.PP_BloomOn = PP_BloomOn;
        if (IsLOD1On || IsLOD2On || IsLOD3On)
        {
            GameLevelManager.SetGameQuality(IsLOD1On ? Quality.Excellent : IsLOD2On ? Quality.Better : Quality.Normal, false);
        }
        RenderQuality.AntiAliasing = AAOn0 ? 0 : AAOn2 ? 2 : AAOn4 ? 4 : AAOn8 ? 8 : 0;
    }

    private void ApplyResolution()
    {
        SystemConfig.IsSetHardwareResolutionOn = IsResolutionOff;
        if (IsResolutionOff)
        {
            SystemConfig.RESOLUTION_WIDTH =
                ResolutionOn1 ? Width.High : ResolutionOn2 ? Width.Middle : ResolutionOn3 ? Width.Low : SystemConfig.RESOLUTION_WIDTH;
        }
        UIUtils.SetHardwareResolution();
        TellNewResolution();
        TimerHeap.AddTimer(SecondThought, 0, TellNewResolution);
    }

    private static void TellNewResolution() => EventDispatcher.Broadcast(InputManager.EventNames.HardwareResolutionChange);

    private void ApplyPeople()
    {
        SystemConfig.IsHeadInfoOn = IsHeadInfoOn;
        SystemConfig.IsManNumOn = IsManNumOn;
        Level.PeopleNum = IsManNumOn ? Level.SHOW_PEOPLE_NUM : Level.MIN_PEOPLE_NUM;
        if (!IsManNumOn)
        {
            ActorVisibleManager.Instance.ClearAVC();
        }
    }
}
