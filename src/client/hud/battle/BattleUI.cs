namespace Game;

/// <summary>
/// What lies over every fight. It knows nothing by itself: it reads the whole <see cref="BattleBlackboard"/> at each showing
/// and is told of every change from then on. Skills go by their buttons, mates and pets by their places.
/// </summary>
public partial class BattleUI : UIBase<BattleUI>
{
    private const string Owner = "BattleUI";
    private const string OpenState = "BattleUI_open";
    private const string CloseState = "BattleUI_close";

    /// <summary>Above the view, below whatever opens over a fight.</summary>
    private const int FxDepth = 2001;

    private const float WidestPlainScreen = 1.78f;
    private const float RoomAtTheSides = 120;

    /// <summary>The next hiding is one that the player sees: the view moves out.</summary>
    public static bool IsOpenAnimationOn;

    private Animator animator;
    private ComboControl comboControl;

    /// <summary>What the button does that ends the stay; null for nothing.</summary>
    public Action? BtnQuitAction { get; set; }

    private static BattleBlackboard Fight => BattleBlackboard.Instance;

    public override void Show(bool isShow)
    {
        if (isShow)
        {
            base.Show(true);
            return;
        }
        ShowPopAnimation(false);
    }

    public void ShowPopAnimation(bool isShow)
    {
        if (!isShow && !IsOpenAnimationOn)
        {
            FinishAnimationClose();
            return;
        }
        // Whoever hides it again meanwhile doesn't wait.
        IsOpenAnimationOn = false;
        animator.Enabled = true;
        animator.Play(isShow ? OpenState : CloseState, 0);
    }

    /// <summary>Called by the end of the animation, too.</summary>
    public void FinishAnimationClose()
    {
        IsOpenAnimationOn = false;
        animator.Enabled = false;
        base.Show(false);
    }

    /// <summary>Fills everything from the fight.</summary>
    public void SetUI()
    {
        ResetUI();
        CanAutoSetAuto = true;
        numOfTabCountCache = -1;
        UpdateBoss();
        SetAllPetCountDown(Fight.PetCD);
        SetModeDefaultValue(Fight.SelfPetNum);
        SetSelf();
        SetPlayers();
        SetSelfFuse(Fight.SelfFuse);
        SetAllSkill(Fight.SelfSkillIcon);
        SetSelfActPoint(Fight.SelfActPoint);
        SetAllSkillCD(Fight.SelfSkillCD);
        for (var i = 0; i < Fight.SelfSkillBound.Count; i++)
        {
            SetSkillEnable(Fight.SelfSkillBound.Keys[i], Fight.SelfSkillBound.Values[i] <= Fight.SelfActPoint);
        }
        SetCombo(false, 0);
    }

    public void ResetUI()
    {
        IsInAuto = false;
        CanAutoSetAuto = false;
        ResetPlayer();
        ShowBoss(false);
        ClearPetCountDown();
        ResetSkills();
        comboControl.ResetAll();
        FXSpineManager.Instance.DeleteSpine(selfBloodBlinkFxID, true);
        selfBloodBlinkFxID = 0;
        UIUtils.animToFadeOutEnd(LiveMessage);
        UIUtils.animToFadeOutEnd(Hint);
        petTipsFX.ResetAll();
    }

    public void SetCombo(bool isShow, int combo) => comboControl.SetCombo(isShow, combo, true);

    protected override void InitUI()
    {
        base.InitUI();
        animator = GetComponent<Animator>()!;
        InitPlayers();
        InitBoss();
        InitSkills();
        InitPets();
        InitAuto();
        InitMessages();
        InitPanels();
        InitDebugButtons();
        comboControl = FindComponent<ComboControl>("ComboNumRoot");
        comboControl.AwakeSelf();
        FindComponent<ButtonCustom>("BtnSwitch").onClickCustom = OnClickBtnSwitch;
        FindComponent<ButtonCustom>("BtnQuit").onClickCustom = OnClickBtnQuit;
    }

    protected override void AddListeners()
    {
        Listen<float>(EventNames.FuseTime, SetFuseTime);
        Listen<int, LiveTextMessage>(BattleUIEvent.LiveText, ShowLiveMessage);
        Listen<int, int>(SceneManagerEvent.UnloadScene, OnUnloadScene);
        Listen(SelfAIControlManagerEvent.StopAutoSetUIAuto, StopAutoSetUIAuto);
        Listen(SelfAIControlManagerEvent.StartAutoSetUIAuto, StartAutoSetUIAuto);
        Listen<int>(EventNames.PetCountDownEnd, OnPetCountDownEnd);
        Listen<ChatManager.ChatInfo?>(EventNames.UpdateTeamChatTip, chatInfo => playerItem.ForEach(mate => mate.UpdateTeamChatTip(chatInfo)));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, false);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, true);
        FXSpineManager.Instance.DeleteSpine(selfBloodBlinkFxID, true);
        selfBloodBlinkFxID = 0;
        StopHeldAttack();
        CanAutoSetAuto = false;
        ChatTipUIViewModel.Close();
    }

    protected override void UpdateDataUI()
    {
        LeaveRoomAtTheSides();
        SetUI();
        ShowPopAnimation(true);
        ChatTipUIViewModel.Open(UINodesManager.NormalUIRoot, true);
    }

    protected override void Update()
    {
        UpdateGlobalRankOpenAnim();
        if (IsBossHere != Boss.ActiveSelf || Fight.HasBossHPChanged)
        {
            Fight.HasBossHPChanged = false;
            UpdateBoss();
        }
        if (Fight.BossWeak != isBossWeak)
        {
            SetBossWeak(Fight.BossWeak);
        }
    }

    /// <summary>It stays for the whole run.</summary>
    protected override void ReleaseSelf(bool destroy)
    {
    }

    /// <summary>Screens wider than 16:9 are those of phones, whose round corners and cameras take a part of both sides.</summary>
    private void LeaveRoomAtTheSides()
    {
        UIConst.GetRealScreenSize(out var width, out var height);
        ((RectTransform)Transform).SizeDelta = new Vector2(width / height > WidestPlainScreen ? -RoomAtTheSides : 0, 0);
    }

    private void OnClickBtnQuit(SceneObject go)
    {
        if (BtnQuitAction is { } quit)
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
            quit();
        }
    }

    private static void OnClickBtnSwitch(SceneObject go) => FollowCamera.instance?.OnSwitchCamera();
}
