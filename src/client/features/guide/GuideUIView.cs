using GameData;

namespace Game;

/// <summary>
/// What the player sees of the guide. A finger and its ring lie over a mask that leaves out the button which they point at:
/// the mask is at 10001, the button at 10002, the finger above both.
/// </summary>
public partial class GuideUIView : UIBase<GuideUIView>
{
    private const int MaskOrder = 10001;
    private const int PointerOrder = 10003;
    private const int EffectDepth = 10004;
    private const int MaxInvalidClick = 20;
    private const float MaskAlpha = 0.5f;
    private const int Character = 3203;
    private const float HEIGHT_MORE_TEXT = 30;
    private const float HEIGHT_MORE_BG = 50;
    private const float OFFSET_ARROW_X = 7.2f;

    /// <summary>Dialogs switch it off, so that a press on them doesn't count for the step below.</summary>
    public static bool IsDownOn
    {
        get => GuideLocks.TakesPresses;
        set => GuideLocks.TakesPresses = value;
    }

    /// <summary>A press anywhere leads on.</summary>
    public static bool IsTriggerNextStep;

    private Transform Pause, MaskScreen;
    private Image m_spMaskScreen;
    private RectTransform m_goButtonSkip, bubble, role;
    private ScrollRectCustom m_src;
    private int role_fx, InvalidClickNum;

    /// <summary>The step that a press answers: the button below it may have led on before it is let go. Default for none.</summary>
    private (int Group, int Step) pressed;

    private static GuideManager Guide => GuideManager.Instance;

    private static (int Group, int Step) CurrentStep => (Guide.guide_group, Guide.guide_step);

    protected override void Preprocessing()
    {
        isMask = false;
        isInterruptStick = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        (Pause, MaskScreen) = (FindTransform("Pause"), FindTransform("MaskScreen"));
        m_spMaskScreen = FindComponent<Image>("MaskScreen");
        m_goButtonSkip = FindComponent<RectTransform>("ButtonSkip");
        bubble = FindComponent<RectTransform>("InstructionBubbleUI");
        role = FindComponent<RectTransform>("InstructionRoleUI");
        InitFinger();
        InitUnlocks();
        m_src = FindComponent<ScrollRectCustom>("ISUIImageSR");
        (m_src.Arrow2First, m_src.Arrow2Last) = (FindTransform("ISUIArrowL"), FindTransform("ISUIArrowR"));
        m_src.OnPageChanged = page => PageUIView.Instance?.SetPage(m_src.GetPageNum(), page);
        ResetGuideUI();
        On("ButtonSkip", Guide.StopGuideOfFinish);
        On("MaskScreen", OnMaskScreen);
        On("ISUIButtonClose", EndImages);
        On("ISUIButtonClose2", EndImages);
        On("ISUIArrowL", () => m_src.Move2Previous());
        On("ISUIArrowR", () => m_src.Move2Next());
    }

    protected override void AddListeners()
    {
        Listen(GuideManager.EventNames.ResetInvalidClick, () => InvalidClickNum = 0);
        Listen(GuideManager.EventNames.ResetGuideUI, ResetGuideUI);
        Listen<bool>(GuideManager.EventNames.PauseGuideSystem, PauseGuideSystem);
    }

    /// <summary>Layers of a view that doesn't hang in its root yet would take the size of the window.</summary>
    protected override void Start()
    {
        base.Start();
        foreach (var (layer, order) in new[] { ("Layer1", MaskOrder), ("Layer2", PointerOrder) })
        {
            DepthManager.SetDepth(FindTransform(layer).SceneObject, order);
            DepthManager.SetGraphicRaycaster(FindTransform(layer).SceneObject);
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        InvalidClickNum = 0;
        pressed = default;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ResetGuideUI();
        ResetUnlocks();
        IsTriggerNextStep = false;
    }

    protected override void Update()
    {
        UpdateFinger();
        DriftToTheTarget();
        if (InputManager.IsInputDownOn() && IsDownOn && !Guide.out_system_lock)
        {
            pressed = CurrentStep;
        }
        else if (pressed != default && !InputManager.IsInputDownState())
        {
            var answered = pressed;
            pressed = default;
            TimerHeap.AddTimer(0, 0, () => // the press may have meant a button, which the next step could cover
            {
                if (answered == CurrentStep)
                {
                    JustOnMaskScreen();
                }
            });
        }
    }

    /// <param name="islock">only what the step points at can be pressed</param>
    /// <param name="skipPosition">0: the upper corner, 1: the lower one, 2: below the clock and the buttons of a fight</param>
    public void LockScreen(bool islock, int successMode, int skipPosition)
    {
        IsTriggerNextStep = successMode == GuideManager.StepSuccessMode.ClickAll;
        MaskScreen.SceneObject.SetActive(islock);
        SetMaskA(islock ? MaskAlpha : 0);
        m_goButtonSkip.SceneObject.SetActive(islock);
        var (corner, place) = skipPosition switch
        {
            1 => (Vector2.UnitX, new Vector2(-80, 40)),
            2 => (Vector2.One, new Vector2(-20, -84)),
            _ => (Vector2.One, new Vector2(-80, -40)),
        };
        (m_goButtonSkip.AnchorMin, m_goButtonSkip.AnchorMax, m_goButtonSkip.AnchoredPosition) = (corner, corner, place);
    }

    /// <summary>The player does what he was led to, and nothing else.</summary>
    public void JustLockScreen()
    {
        HideFinger();
        ShowSpeech(false, false);
        IsTriggerNextStep = false;
        SetMaskA(0);
    }

    /// <summary>From the middle of the screen.</summary>
    public static Vector2 PlaceOf(GuideStep step) => step.pos is [var x, var y, ..] ? new Vector2(x, y) : Vector2.Zero;

    /// <summary>The words of a step: from the character, or in a bubble.</summary>
    public void Say(GuideStep step)
    {
        var isBubble = step.type is GuideManager.StepType.InstructionBubble or GuideManager.StepType.Finger_InstructionBubble;
        ShowSpeech(isBubble, !isBubble);
        Fill(isBubble ? "InstructionBubble" : "InstructionRole", isBubble ? "InstructionBubbleBg1" : "InstructionRoleBg", Words.Of(step.instructionId));
        if (isBubble)
        {
            Aim(step.direction);
        }
        var place = isBubble ? bubble : role;
        speechOfFinger = m_targetToFinger != null ? place.SceneObject : null;
        place.AnchoredPosition = PlaceOf(step);
        besideTarget = isBubble && step.pos.Count < 2 ? step.direction : 0;
        UpdateFinger(); // the picture may come before the next update
    }

    public void SetImageShowUI(GuideStep step)
    {
        var pictures = step.picture.Split(';');
        var items = FindComponent<ListPool>("ISUIImageList");
        items.Create(pictures.Length, i => ResourceManager.SetTexture(items.Items[i]!.Transform.Find("Image")!.GetComponent<RawImage>()!, pictures[i]));
        ShowPart("ImageShowUI", true);
        UIManagerControl.Instance.OpenUI("PageUI", FindTransform("ISUIPageNode"), false, UIType.NonPush);
    }

    private void EndImages()
    {
        ShowPart("ImageShowUI", false);
        EventDispatcher.Broadcast(GuideManager.EventNames.NextStep);
    }

    private void ResetGuideUI()
    {
        PauseGuideSystem(false);
        HideFinger();
        ShowSpeech(false, false);
        HideUnlocks();
        ShowPart("ImageShowUI", false);
    }

    /// <summary>The mask steps back, too: it would keep presses from what pauses the guide.</summary>
    private void PauseGuideSystem(bool isPause)
    {
        Pause.SceneObject.SetActive(!isPause);
        FindTransform("Layer1").SceneObject.SetActive(!isPause);
    }

    private void SetMaskA(float alpha) => m_spMaskScreen.Color = Color.Black with { A = alpha };

    /// <summary>Who presses beside the button again and again wants to get out.</summary>
    private void OnMaskScreen()
    {
        if (++InvalidClickNum >= (Guide.step_attempt_lock ? 2 : 1) * MaxInvalidClick)
        {
            Guide.StopGuideOfFinish();
            return;
        }
        JustOnMaskScreen();
    }

    private void JustOnMaskScreen()
    {
        if (IsTriggerNextStep && !Guide.step_attempt_lock && !Guide.mintime_lock && !Guide.finger_move_lock)
        {
            Show(false);
            EventDispatcher.Broadcast(GuideManager.EventNames.NextStep);
        }
    }

    private void ShowSpeech(bool isBubble, bool isRole)
    {
        bubble.SceneObject.SetActive(isBubble);
        role.SceneObject.SetActive(isRole);
        if (isRole)
        {
            role_fx = FXSpineManager.Instance.ReplaySpine(role_fx, Character, FindTransform("InstructionRoleIcon"), "", EffectDepth);
        }
        else
        {
            FXSpineManager.Instance.DeleteSpine(role_fx, true);
            role_fx = 0;
        }
    }

    private void Fill(string speaker, string ground, string words)
    {
        var text = FindComponent<Text>(speaker + "Desc");
        text.Content = words;
        var height = text.PreferredHeight;
        text.RectTransform.SizeDelta = text.RectTransform.SizeDelta with { Y = height + HEIGHT_MORE_TEXT };
        var back = FindComponent<RectTransform>(ground);
        back.SizeDelta = back.SizeDelta with { Y = height + HEIGHT_MORE_BG };
    }

    /// <param name="direction">the side of the bubble on which its tip is: above, below, left, right; 0 for words that point at nothing</param>
    private void Aim(int direction)
    {
        var (turn, side, place) = direction switch
        {
            1 => (new Vector3(0, 0, 180), new Vector2(0.5f, 1), new Vector2(0, OFFSET_ARROW_X)),
            2 => (Vector3.Zero, new Vector2(0.5f, 0), new Vector2(0, -OFFSET_ARROW_X)),
            3 => (new Vector3(0, 0, -90), new Vector2(0, 0.5f), new Vector2(-OFFSET_ARROW_X, 0)),
            4 => (new Vector3(0, 0, 90), new Vector2(1, 0.5f), new Vector2(OFFSET_ARROW_X, 0)),
            _ => default,
        };
        var hasTip = direction is >= 1 and <= 4;
        ShowPart("InstructionBubbleBg2", hasTip);
        if (hasTip)
        {
            var tip = FindComponent<RectTransform>("InstructionBubbleBg2");
            (tip.LocalEulerAngles, tip.AnchorMin, tip.AnchorMax, tip.AnchoredPosition) = (turn, side, side, place);
        }
    }
}
