using Foundation.Core;

namespace Game;

/// <summary>
/// Covers the screen while the models of the role views load. Whoever gets on reports it through the static operations,
/// which do nothing while there is no view.
/// </summary>
public class RoleLoadingUI : UIBase
{
    private const float EasePerFrame = 0.1f;

    private static RoleLoadingUI m_instance;

    private Slider m_spProgressBg;
    private Text m_lblProgressText;
    private Text m_speed;
    private Text m_downTime;
    private RawImage m_Bg;
    private bool IsInSmooth;
    private float SmoothPercent;

    public static RoleLoadingUI Instance => m_instance == null ? null : m_instance;

    public string Tips { get; private set; } = "";

    /// <summary>From 0 to 1, at once. The bar only moves forward.</summary>
    public static void SetProgress(float percent) => Instance?.DoSetProgress(percent);

    /// <summary>From 0 to 1; the bar gets there little by little.</summary>
    public static void SetProgressInSmooth(float percent) => Instance?.DoSetProgressInSmooth(percent);

    public static void ResetProgress() => Instance?.DoResetProgress();

    public static void SetSpeed(string text) => Instance?.SetUITextContentIfExist(m_instance.m_speed, text);

    public static void SetDownTime(string text) => Instance?.SetUITextContentIfExist(m_instance.m_downTime, text);

    public static void SetProgressName(string name)
    {
        if (Instance is { } view && view.SetUITextContentIfExist(view.m_lblProgressText, name))
        {
            view.Tips = name;
        }
    }

    public static void PlayProgressFX() => BusySign.Play(Instance?.FindComponent<ImageSequenceFrames>("LoadingFX"));

    public static void Close() => Instance?.Show(false);

    protected override void Awake()
    {
        m_instance = this;
        AwakeBase(BindingContext.BindingContextMode.None, false);
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_spProgressBg = FindComponent<Slider>("Slider");
        m_lblProgressText = FindComponent<Text>("ProgressText");
        m_speed = FindComponent<Text>("speed");
        m_downTime = FindComponent<Text>("downTime");
        m_Bg = FindComponent<RawImage>("Image");
        SetUITextContentIfExist("PromptDesc", 530810);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ResourceManager.SetTexture(m_Bg, "load_login");
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        m_instance = null;
    }

    protected override void Update()
    {
        if (IsInSmooth && m_spProgressBg != null)
        {
            m_spProgressBg.Value += (SmoothPercent - m_spProgressBg.Value) * EasePerFrame;
        }
    }

    private void DoSetProgress(float percent)
    {
        IsInSmooth = false;
        if (m_spProgressBg == null)
        {
            return;
        }
        if (percent < m_spProgressBg.Value)
        {
            Log.Error("DoSetProgress, percent illegal");
            return;
        }
        m_spProgressBg.Value = percent;
    }

    private void DoSetProgressInSmooth(float percent)
    {
        if (percent >= 1)
        {
            DoSetProgress(percent);
            return;
        }
        IsInSmooth = true;
        if (percent < SmoothPercent)
        {
            Log.Error("DoSetProgressInSmooth, percent illegal");
            return;
        }
        SmoothPercent = percent;
    }

    private void DoResetProgress()
    {
        SmoothPercent = 0;
        if (m_spProgressBg != null)
        {
            m_spProgressBg.Value = 0;
        }
    }
}
