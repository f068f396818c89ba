/*
 * Shows loading progress, either set at once or eased in by Update. OnEnable prepares each
 * showing: it empties the bar, picks a hint and a picture, and holds the guide back; OnDisable
 * lets the guide go again, so the two must stay a pair. The static setters go through Instance,
 * which opens the view if there is none, so reporting progress can bring it up. IsFromLogin and
 * the prompt flag are static because they are set before the view exists and read in OnEnable.
 */
using GameData;

namespace Game;

/// <summary>Covers the screen while a scene loads: a picture, how far it is, and a hint for the player's level.</summary>
public class LoadingUIView : UIBase
{
    private const string TemplateName = "LoadingUI";
    private const float EasePerFrame = 0.1f;

    /// <summary>Milliseconds until the guide takes presses again.</summary>
    private const uint GuideRest = 5000;

    /// <summary>The way leads from the login into the game: the next showing has its picture.</summary>
    public static bool IsFromLogin;

    private static bool IsShowPrompt;
    private static LoadingUIView? m_instance;

    /// <summary>On the way into the arena the opponents' pictures are there in place of one of its own.</summary>
    private static bool IsBehindOpponents => InstanceManager.CurrentInstanceType == InstanceType.Arena && PVPManager.Instance.isEnterPVP;

    private Slider m_spProgressBg;
    private Text m_lblProgressText;
    private Text m_lblTipsDescText;
    private RawImage m_Bg;
    private SceneObject mGoPrompt;
    private bool IsInSmooth;
    private float SmoothPercent;

    /// <summary>Opens the view when there is none.</summary>
    public static LoadingUIView? Instance => m_instance != null ? m_instance : OpenView(false);

    /// <param name="isShowPrompt">a fixed line in place of the hint</param>
    public static void Open(bool isShowPrompt)
    {
        // Stored before the opening, since OnEnable reads it. A view that is already open keeps
        // the line it shows until it is enabled again.
        IsShowPrompt = isShowPrompt;
        if (!UIManagerControl.Instance.IsOpen(TemplateName))
        {
            OpenView(true);
        }
    }

    public static new void Close() => UIManagerControl.Instance.HideUI(TemplateName);

    /// <summary>From 0 to 1, at once.</summary>
    public static void SetProgress(float percent) => Instance?.DoSetProgress(percent);

    /// <summary>From 0 to 1; the bar gets there little by little.</summary>
    public static void SetProgressInSmooth(float percent)
    {
        // Easing only comes closer to its target and would not show a full bar for certain, so the
        // end is set directly.
        if (percent >= 1)
        {
            SetProgress(percent);
        }
        else if (Instance is { } view)
        {
            (view.IsInSmooth, view.SmoothPercent) = (true, percent);
        }
    }

    public void DoSetProgress(float percent)
    {
        // Otherwise the next Update would pull the bar back towards the older SmoothPercent.
        IsInSmooth = false;
        ShowProgress(percent);
    }

    protected override void Preprocessing()
    {
        hideMainCamera = true;
        isMask = false;
        alpha = DEFAULT_MASK_A;
        isClick = true;
    }

    protected override void Awake()
    {
        // Set first, so that whatever base.Awake runs finds this view through Instance and doesn't
        // open another.
        m_instance = this;
        base.Awake();
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_spProgressBg = FindComponent<Slider>("Slider");
        m_lblProgressText = FindComponent<Text>("ProgressText");
        m_lblTipsDescText = FindComponent<Text>("TipsDesc");
        m_Bg = FindComponent<RawImage>("RawImage");
        mGoPrompt = FindTransform("PromptDesc").SceneObject;
        SetUITextContentIfExist("PromptDesc", 530810);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
        BusySign.Play(FindComponent<ImageSequenceFrames>("LoadingFX"));
        DoSetProgress(0);
        m_lblTipsDescText.Content = RandomTips();
        ShowBackground();
        mGoPrompt.SetActive(IsShowPrompt);
        m_lblTipsDescText.SceneObject.SetActive(!IsShowPrompt);
        GuideManager.Instance.out_system_lock = true;
        GuideUIView.IsDownOn = false;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // The opponents' view stays up behind the loading and goes together with it.
        if (InstanceManager.CurrentInstanceType == InstanceType.Arena)
        {
            UIManagerControl.Instance.HideUI("PVPVSUI");
        }
        IsFromLogin = false;
        GuideManager.Instance.out_system_lock = false;
        // Comes after the lock is lifted, so that the queue is looked at with the guide free.
        GuideManager.Instance.CheckQueue(true, false);
        TimerHeap.AddTimer(GuideRest, 0, () => GuideUIView.IsDownOn = true);
    }

    protected override void Update()
    {
        if (IsInSmooth)
        {
            // Goes a tenth of the remaining way each frame: from 0 towards 0.5 the bar shows 0.05,
            // 0.095, 0.1355. The speed therefore depends on the frame rate.
            ShowProgress(m_spProgressBg.Value + (SmoothPercent - m_spProgressBg.Value) * EasePerFrame);
        }
    }

    /// <summary>
    /// Gives null when OpenUI returns nothing or a view of another type; the progress setters then
    /// do nothing.
    /// </summary>
    private static LoadingUIView? OpenView(bool hideTheVisible) =>
        UIManagerControl.Instance.OpenUI(TemplateName, UINodesManager.T3RootOfSpecial, hideTheVisible) as LoadingUIView;

    private static string RandomTips()
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return "";
        }
        // Both ends belong to a band. Where bands overlap, say 1 to 10 and 10 to 20, a player of
        // level 10 matches both and one is drawn by lot; the hint then comes from the rows with
        // that band's lvId.
        var bands = DataReader<DengJiDuan>.DataList.FindAll(band => band.minLv <= self.Lv && self.Lv <= band.maxLv);
        if (bands.Count == 0)
        {
            Log.Info("tipsIds count == 0");
            return "";
        }
        var level = Pick(bands).lvId;
        var tips = DataReader<Tips>.DataList.FindAll(tip => tip.lvId == level);
        if (tips.Count == 0)
        {
            Log.Info("tips count == 0");
            return "";
        }
        return $"<size=26>Tips:</size><size=22>{Words.Of(Pick(tips).tipsId)}</size>";
    }

    /// <summary>
    /// The list must not be empty, or the index throws; callers check Count first.
    /// </summary>
    private static T Pick<T>(List<T> rows) => rows[Random.Shared.Next(rows.Count)];

    private void ShowProgress(float percent)
    {
        m_spProgressBg.Value = percent;
        // Halves are rounded to the even number: 0.125 shows as 12%, 0.375 as 38%.
        m_lblProgressText.Content = $"{Words.Of(530270)}{MathF.Round(percent * 100)}%";
    }

    private void ShowBackground()
    {
        m_Bg.SceneObject.SetActive(!IsBehindOpponents);
        // The login's picture goes before the random ones. Below, an empty table or a missing
        // texture leaves the picture as it was.
        if (IsFromLogin)
        {
            ResourceManager.SetTexture(m_Bg, "load_login");
            return;
        }
        var pictures = DataReader<JiaZaiJieMianPeiTu>.DataList;
        if (pictures.Count == 0)
        {
            Log.Error("GameData.JiaZaiJieMianPeiTu count = 0");
            return;
        }
        var name = GameDataUtils.GetIconName(Pick(pictures).loadingPic);
        if (ResourceManager.IsTextureExist(name))
        {
            ResourceManager.SetTexture(m_Bg, name);
        }
    }
}
