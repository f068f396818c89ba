using MoonSharp.Interpreter.Interop;

namespace Game;

/// <summary>
/// The interface over towns and fields: who the player is, the ways into all features, what is new, and the map. What has a
/// life of its own there is an object of its own, which <see cref="AddParts"/> adds.
/// </summary>
public partial class TownUI : UIBase<TownUI>
{
    /// <summary>What a wide screen's rounded corners take.</summary>
    private const float SideMargins = 120;

    private const int FramesBetweenChecks = 10;

    /// <summary>Seconds until everything that the town shows by itself is there.</summary>
    private const double TimeToSettle = 3;

    /// <summary>The next showing plays the opening: the town has just been loaded.</summary>
    public static bool IsOpenAnimationOn;

    /// <summary>The first showing since the start or a new login.</summary>
    public static bool IsFirstEnable = true;

    private int frame;

    private int shownScene;

    private double settledFrom;

    /// <summary>In the guilds' war on the server that several share, nothing leads away.</summary>
    public static bool IsBarred => IsGuildWarCity && KuaFuActivityManager.Instance.IsInKuaFu;

    /// <summary>Cards, a reward or the next talk may still follow.</summary>
    public bool IsSettling => SceneObject.ActiveInHierarchy && FrameClock.PreciseUnscaledTime < settledFrom;

    private static bool IsGuildField => MySceneManager.Instance.IsCurrentGuildFieldScene;

    private static bool IsGuildWarCity => MySceneManager.Instance.IsCurrentGuildWarCityScene;

    public static bool IsTownUIOn() => Instance is { Enabled: true, isVisible: true };

    /// <summary>The town is back, or the player has answered one of its cards.</summary>
    public void Settle() => settledFrom = FrameClock.PreciseUnscaledTime + TimeToSettle;

    public void RedrawRole() => UpdateDataUI();

    public override void Show(bool isShow)
    {
        if (isShow)
        {
            base.Show(true);
        }
        else
        {
            ShowPopAnimation(false);
        }
    }

    /// <summary>Its way in and out. Without one it is there, or gone, at once.</summary>
    public void ShowPopAnimation(bool isShow)
    {
        var isMoving = IsOpenAnimationOn;
        IsOpenAnimationOn = false;
        var animator = GetComponent<Animator>()!;
        animator.Enabled = isShow || isMoving;
        if (isMoving || isShow)
        {
            animator.Play(isShow ? "TownUI_open" : "TownUI_close", isMoving ? 0 : 1);
        }
        if (isMoving)
        {
            CurrenciesUIView.Instance?.ShowPopAnimation(isShow);
        }
        else if (!isShow)
        {
            FinishAnimationClose();
        }
    }

    /// <summary>Called by the closing clip, too.</summary>
    public void FinishAnimationClose()
    {
        base.Show(false);
        IsOpenAnimationOn = false;
    }

    protected override void InitUI()
    {
        base.InitUI();
        AddParts(); // before other features' panels bring elements of the same names
        BindPanels();
        BindAreas();
        BindEntrances();
        BindNews();
        BindGuildWar();
        Screen.Resized += FitScreen;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen(EventNames.OnGetRoleAttrChangedNty, UpdateDataUI);
        Listen(EventNames.VipTimeLimitNty, OnUpdateVipColor);
        Listen(EventNames.LoginGiftProgressTip, OnLoginGiftProgressTip);
        Listen(CityManagerEvent.EnteredCity, () =>
        {
            if (SceneObject.ActiveInHierarchy && shownScene != MySceneManager.Instance.CurSceneID)
            {
                ShowForScene(); // a window was closed over the town while the scene changed
            }
        });
        AddDotListeners();
        AddPeopleListeners();
        AddNewsListeners();
        AddActivityListeners();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Settle();
        DoAll(
            FitScreen,
            ComeIn,
            () => ControlSystemOpens(true, 0),
            () => ShowTopLeftTabs(false),
            ShowPanels,
            () => CurrenciesUIViewModel.Show(false),
            () => EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, false),
            () => EventDispatcher.Broadcast(EventNames.RefreshTipsButtonStateInUIBase, (UIBase)this),
            static () => InstanceManagerUI.InstanceID = 0, // no fight is being prepared
            ShowForScene,
            ShowNews,
            invitations.Show,
            ShowCards,
            CheckBadge,
            RefreshBadge,
            FollowNavigation,
            () => EventDispatcher.Broadcast(EventNames.BroadcastOfTownUI, true),
            () => GuideManager.Instance.CheckQueue(false, false),
            Greet,
            PresentWeapons,
            RankUpChangeManager.Instance.TryShowStageFinishUI,
            RankUpChangeManager.Instance.TryShowCareerFinishUI,
            YokeManager.Instance.OpenYokeLvupUI,
            EquipmentManager.Instance.ShowIfGoOnWashOperate,
            ReturnToCrossServer);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        DoAll(
            HidePanels,
            slides.End,
            () => EventDispatcher.Broadcast(UIManagerControl.EventNames.ForbiddenStick, true),
            () => EventDispatcher.Broadcast(EventNames.BroadcastOfTownUI, false),
            () => UIManagerControl.Instance.HideUI("TaskDescUI"),
            GodWeaponManager.Instance.StopGodWeaponEffect,
            () => UpdateTeamChatTip(null),
            invitations.Hide,
            cards.Hide,
            gifts.Hide,
            vipTrial.Hide,
            redPackets.Hide,
            download.Hide,
            () => IsForceOpenRightBottom = false,
            HideActivities,
            HideGuildWar);
    }

    [MoonSharpVisible(true)]
    protected override void UpdateDataUI()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            role.Show(self);
            UpdateTeamBasicInfo();
            OnUpdateVipColor();
        }
    }

    protected override void Start() => more.SwitchRightMoreButton();

    protected override void Update()
    {
        if (MultiPVPManager.isOpenQuickBtn && !XInputManager.IsBusy)
        {
            OpenByKey();
        }
        if (++frame % FramesBetweenChecks == 0)
        {
            GuideManager.Instance.StepBackIfCovered();
            GuideManager.Instance.CheckQueue(true, false);
        }
    }

    protected override void OnDestroy()
    {
        Screen.Resized -= FitScreen;
        base.OnDestroy();
    }

    /// <summary>Its template stays for the next town.</summary>
    protected override void ReleaseSelf(bool destroy)
    {
    }

    private static void OpenByKey()
    {
        if (Input.GetKeyDown(Key.B))
        {
            LinkNavigationManager.OpenMultiPVPUI();
        }
        if (Input.GetKeyDown(Key.C))
        {
            LinkNavigationManager.OpenPyramidGangFightUI(false);
        }
    }

    /// <summary>On wide screens everything keeps off the ends, but for the bar below.</summary>
    private void FitScreen()
    {
        UIConst.GetRealScreenSize(out var width, out _);
        var margins = new Vector2(width > UIConst.UI_SIZE_WIDTH ? SideMargins : 0, 0);
        ((RectTransform)Transform).SizeDelta = -margins;
        var strip = FindComponent<RectTransform>("Exp");
        strip.SizeDelta = strip.SizeDelta with { X = margins.X };
    }

    /// <summary>A mistake in one feature doesn't take the buttons of the others along, nor the tutorial.</summary>
    private static void DoAll(params ReadOnlySpan<Action> steps)
    {
        foreach (var step in steps)
        {
            try
            {
                step();
            }
            catch (Exception e)
            {
                Log.Exception(e);
            }
        }
    }

    private void ComeIn()
    {
        if (!PushNotificationManager.Instance.OpenPushSystem())
        {
            ShowPopAnimation(true);
        }
    }

    private void FollowNavigation()
    {
        if (RadarManager.Instance.IsNaving)
        {
            BeginNav();
            return;
        }
        EndNav(); // it may have ended with the last town
    }

    /// <summary>Whoever has just come into the game.</summary>
    private void Greet()
    {
        if (IsFirstEnable && EntityWorld.Instance.EntSelf is { } self)
        {
            IsFirstEnable = false;
            taskAndTeam.Reset();
            topRight.Open(); // rows, too, may be as the role before has left them
            bottomRight.Switch(false, true);
            TodayLoginAlert();
            GameManager.Instance.CurrentUpdateManager?.TryUpdateByRoleLv(self.Lv, true);
        }
    }

    /// <summary>Those that came while the town wasn't there.</summary>
    private static void PresentWeapons()
    {
        if (GodWeaponManager.Instance.TownPlayQueue.Count > 0)
        {
            GodWeaponManager.Instance.PlayGodWeaponEffect();
        }
    }

    private void ShowCards() => DoAll(
        UpdateCheckOffTime,
        UpdateShowRecommendEquip,
        UpdateShowPromoteWay,
        UpdateItemUseRecommendTip,
        OnCurrentActivityShow,
        FashionManager.Instance.TryShowTimeoutRecommend,
        FashionManager.Instance.TryShowNewFashionRecommend,
        UpdatePetTaskRecommend,
        CheckVipTasteCard,
        CheckVipTasteCardTime,
        CheckNewPeopleGift,
        OnRedBagFresh,
        SetFirstPayRecommend);

    private void ShowForScene()
    {
        shownScene = MySceneManager.Instance.CurSceneID;
        ShowMiniMap(!IsGuildField);
        var isGuildMap = IsGuildField || IsGuildWarCity;
        ShowTaskAndTeam(!isGuildMap);
        ShowMailBtn(true, true);
        ShowExitBtn(isGuildMap);
        ShowGuildAnswerButton(IsGuildField);
        ShowTopRightButtonsInScene(!IsGuildWarCity);
        ShowGuildWar(IsGuildWarCity);
        ShowActivities();
    }

    /// <summary>From a fight there the player comes back into the hall.</summary>
    private static void ReturnToCrossServer()
    {
        const int GuildWar = 1;
        const int WorldBoss = 5;
        var crossServer = KuaFuActivityManager.Instance;
        if (GuildWarManager.Instance.IsReturnFromKuaFuGuildWarScene)
        {
            GuildWarManager.Instance.IsReturnFromKuaFuGuildWarScene = false;
            LinkNavigationManager.OpenKuaFuUI();
            crossServer.SendEnterKuaFuServerReq(GuildWar, "");
        }
        else if (crossServer.returnFromKuaFuBattle)
        {
            crossServer.returnFromKuaFuBattle = false;
            if (crossServer.CurrentActivityID == WorldBoss)
            {
                LinkNavigationManager.OpenKuaFuUI();
                crossServer.SendEnterKuaFuServerReq(WorldBoss, "");
            }
        }
    }
}
