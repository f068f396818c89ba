/*
 * Shows the log, or the answer to a command, in one text, beside groups of buttons that
 * BindSwitches and BindCommands fill with work. InitUI finds the parts before it binds or moves
 * anything. From then on Update watches the flag of RemoteLogSender and prints the whole cache
 * anew when it is up. An answer from Obey therefore stands only until the next print, unless the
 * output is locked.
 */
namespace Game;

/// <summary>The developers' panel: the log, a command line, and switches for all that is drawn.</summary>
public partial class DebugUIView : UIBase<DebugUIView>
{
    /// <summary>Letters of the log that are shown.</summary>
    private const int MAX_LENGTH = 8000;

    private const string ErrorColor = "FF0000";
    private const string WarningColor = "FFE200";

    /// <summary>
    /// The order counts: the buttons bound in InitUI pass the index, 0 to 3, to ShowGroup.
    /// </summary>
    private static readonly string[] Groups = ["ButtonSROfFun", "ButtonSROfFun2", "ButtonSROfGM", "ButtonSROfProfile"];

    private RectTransform RegionOutput, RegionTips, RegionButtons;
    private Text m_lblOutputContent;
    private InputField m_InputField;
    private bool isRegionOutputHide, isRegionTipsHide, isRegionButtonsHide, IsOutputLock;

    public static string LogString { get; private set; } = "";

    public bool IsRegionOutputHide
    {
        get => isRegionOutputHide;
        // Stores the flag and moves the region in one step, so it can be set only after InitUI has
        // found the region.
        set => RegionOutput.AnchoredPosition = new Vector2(RegionOutput.AnchoredPosition.X, (isRegionOutputHide = value) ? 280 : 0);
    }

    public bool IsRegionButtonsHide
    {
        get => isRegionButtonsHide;
        set => RegionButtons.AnchoredPosition = new Vector2(RegionButtons.AnchoredPosition.X, (isRegionButtonsHide = value) ? -370 : 0);
    }

    public bool IsRegionTipsHide
    {
        get => isRegionTipsHide;
        set => RegionTips.AnchoredPosition = new Vector2((isRegionTipsHide = value) ? -304 : 0, RegionTips.AnchoredPosition.Y);
    }

    public static void PrintLogCache()
    {
        // The pattern rules out null, and the second test asks the view itself whether it still
        // counts as there.
        if (Instance is { } view && view)
        {
            view.DoPrintLogCache();
        }
    }

    /// <summary>The end of a text that is too long, and of one that is too high, is what one sees.</summary>
    public void SetOutput(string text)
    {
        // Of 9000 letters the last 8000 are kept. The height below depends on this text, so it is
        // read afterwards.
        m_lblOutputContent.Content = text.Length > MAX_LENGTH ? text[^MAX_LENGTH..] : text;
        var height = m_lblOutputContent.PreferredHeight;
        var place = m_lblOutputContent.RectTransform;
        place.SizeDelta = place.SizeDelta with { Y = height };
        // A text 900 high in a parent of 300 moves up by 600, which brings its end into view; one
        // that fits stays at 0.
        place.AnchoredPosition = place.AnchoredPosition with { Y = MathF.Max(0, height - ((RectTransform)place.Parent!).Size.Y) };
    }

    public void DoPrintLogCache()
    {
        // While locked, neither the text nor LogString changes. Nothing is lost by that, as each
        // print starts from the whole cache.
        if (!Log.ShowsInfo || IsOutputLock || RemoteLogSender.Instance is not { } log)
        {
            return;
        }
        LogString = string.Join('\n', log.LogCacheUnits.Select(static unit => Paint(unit.logString, unit.logType)));
        SetOutput(LogString);
    }

    protected override void InitUI()
    {
        base.InitUI();
        RegionOutput = (RectTransform)FindTransform("RegionOutput");
        RegionTips = (RectTransform)FindTransform("RegionTips");
        RegionButtons = (RectTransform)FindTransform("RegionButtons");
        m_lblOutputContent = FindComponent<Text>("OutputContent");
        m_InputField = FindComponent<InputField>("InputField");
        // The setters move the regions, so this has to follow the lookups above.
        IsRegionOutputHide = IsRegionButtonsHide = true;
        On("BtnClose", () => Show(false));
        On("BtnOutputOn", () => IsRegionOutputHide = !IsRegionOutputHide);
        On("BtnOutputClear", () => SetOutput(LogString = ""));
        On("BtnOutputLock", () =>
        {
            // Flipped first: locking makes the call below return at once, and unlocking prints
            // what came in meanwhile.
            IsOutputLock = !IsOutputLock;
            DoPrintLogCache();
        });
        On("BtnTipsOn", () => IsRegionTipsHide = !IsRegionTipsHide);
        On("BtnButtonsOn", () => IsRegionButtonsHide = !IsRegionButtonsHide);
        On("BtnFunOn", () => ShowGroup(0));
        On("BtnFun2On", () => ShowGroup(1));
        On("BtnGMOn", () => ShowGroup(2));
        On("BtnProfileOn", () => ShowGroup(3));
        On("GM_Excute", () => Obey(m_InputField.Text));
        BindSwitches();
        BindCommands();
    }

    /// <summary>Another scene shows all that it has.</summary>
    protected override void AddListeners() => Listen<int>(SceneManagerEvent.LoadSceneEnd, _ => (IsFound, IsShowScene, IsShowFXOfScene) = (false, true, true));

    protected override void OnEnable()
    {
        base.OnEnable();
        Transform.SetAsLastSibling();
        // A lock doesn't outlast closing the panel, so it opens with the current log.
        IsOutputLock = false;
        DoPrintLogCache();
    }

    protected override void Update()
    {
        base.Update();
        if (RemoteLogSender.IsLogCacheUnitsChanged)
        {
            // Lowered before printing, so that a change which comes during the print raises it
            // again and is shown in a later frame.
            RemoteLogSender.IsLogCacheUnitsChanged = false;
            PrintLogCache();
        }
    }

    private static string Paint(string line, LogKind kind) => kind switch
    {
        LogKind.Error or LogKind.Exception => TextColorMgr.GetColor(line, ErrorColor, ""),
        LogKind.Warning => TextColorMgr.GetColor(line, WarningColor, ""),
        _ => line,
    };

    private void ShowGroup(int shown)
    {
        // Each group is set, not just the chosen one, so at most one is open.
        for (var i = 0; i < Groups.Length; i++)
        {
            ShowPart(Groups[i], i == shown);
        }
    }

    private void Obey(string line)
    {
        // The caller has already read the line, so the box can be emptied first. The shortcuts
        // empty it too.
        m_InputField.Text = "";
        // A command without an answer leaves the text that is shown.
        if (ClientGMManager.Instance.Obey(line) is { } result)
        {
            SetOutput(result);
        }
    }
}
