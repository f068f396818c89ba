namespace Game;

/// <summary>
/// Covers the screen while the models of the role views load. Whoever gets on reports it through the static operations,
/// which do nothing while there is no view.
/// </summary>
public class RoleLoadingUI : UIBase<RoleLoadingUI>
{
    private LoadingBar bar;

    /// <summary>The last caption.</summary>
    public string Tips { get; private set; } = "";

    /// <summary>From 0 to 1, at once.</summary>
    public static void SetProgress(float percent) => Instance?.bar.Set(percent);

    /// <summary>From 0 to 1; the bar gets there little by little.</summary>
    public static void SetProgressInSmooth(float percent) => Instance?.bar.SetInSmooth(percent);

    public static void ResetProgress() => Instance?.bar.Reset();

    public static void SetSpeed(string text) => Instance?.Write("speed", text);

    public static void SetDownTime(string text) => Instance?.Write("downTime", text);

    public static void SetProgressName(string name)
    {
        if (Instance is { } view && view.Write("ProgressText", name))
        {
            view.Tips = name;
        }
    }

    public static void PlayProgressFX() => BusySign.Play(Instance?.FindComponent<ImageSequenceFrames>("LoadingFX"));

    public static new void Close() => Instance?.Show(false);

    protected override void InitUI()
    {
        base.InitUI();
        bar = new LoadingBar(FindComponent<Slider>("Slider"));
        SetUITextContentIfExist("PromptDesc", 530810);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ResourceManager.SetTexture(FindComponent<RawImage>("Image"), "load_login");
    }

    protected override void Update() => bar.Ease();

    private bool Write(string element, string text) => SetUITextContentIfExist(FindComponent<Text>(element), text);
}
