namespace Game;

/// <summary>Which ways into features are there: by what the role has unlocked, by the scene, and by what runs.</summary>
public partial class TownUI
{
    private const int UrgentFX = 1207;

    /// <summary>The publisher of this channel has no pages of its own.</summary>
    private const int ChannelWithoutPages = 808;

    /// <summary>The buttons that lead into features.</summary>
    private List<Entrance> Entrances => field ??=
    [
        // Beside the map
        new("FightType", Click: static () => BattleTypeUI.OpenView(), Dot: HasFightNews),
        new("PVPButton", SystemID.PVP),
        new("SurvivalButton", SystemID.SurvivalChallenge),
        new("BtnBounty", SystemID.BountyTask, Click: LinkNavigationManager.OpenBountyUI),
        new("BossBook", SystemID.BossBook, Click: OnClickBossBook),
        new("Hunt", SystemID.Hunt),
        new("BtnTreasureMap", SystemID.TreasureMap, Click: LinkNavigationManager.OpenTreasureMapUI),
        new("SlaySpireButton", SystemID.SlaySpire, Click: LinkNavigationManager.OpenSlaySpireUI),
        new("PlunderButton", SystemID.Plunder, Click: LinkNavigationManager.OpenPlunderUI),
        new("GuildWarButton", SystemID.GuildWarReward, Click: OnClickGuildWarRewardUI, Dot: () => GuildWarManager.Instance.IsCanGetChampionPrize),
        new("DailyTask", SystemID.DailyTask, If: () => !IsGuildWarCity, Dot: DailyTaskManager.Instance.HasDailyTaskPoint),
        new("BenefitsButton", Click: OnClickBenefitsBtn, If: static () => BenefitsMenu.Find().Count > 0, Dot: HasBenefitNews),
        new("OperateActivity", SystemID.OperatingOfActivities, Click: () => LinkNavigationManager.OpenOperateActivity(-1), If: IsPayOpen, Dot: HasActivityNews),
        new("OpenActivityButton", SystemID.KaiFuHuoDong, Click: OnClickOpenAcOpenServer, If: () => AcOpenServerManager.Instance.IsOpenActivity, Dot: AcOpenServerManager.Instance.CheckCanShowAllRedPoint),
        new("MayHolidayButton", SystemID.MayHoliday, If: IsHolidayOn, Dot: HolidayActivityManager.Instance.CheckCanShowRedPoint),
        new("DynamicActBtn", SystemID.UtilityAct, If: () => UtilityActManager.Instance.GetActTemplatePush() is { is_open: true }, Dot: () => UtilityActManager.Instance.HasRedDot),
        new("KuaFuButton", SystemID.KuaFuHuoDong, Click: LinkNavigationManager.OpenKuaFuUI, If: () => KuaFuActivityManager.Instance.IsOpenActivity, Dot: KuaFuActivityManager.Instance.CheckCanShowRedPoint),
        new("ActivityRankButton", SystemID.ScoreRank, Click: LinkNavigationManager.OpenActivityScoreRankUI),
        new("BigWheel", SystemID.BigWheel, If: () => BigWheelManager.Instance.BigWheelInfo is { isOpen: true }),
        new("LuckyWheelButton", SystemID.LuckyWheel, If: () => LuckyWheelManager.Instance.IsOpen, Dot: () => LuckyWheelManager.Instance.IsShowPoint),
        new("LuckDraw", SystemID.LuckDraw, If: IsPayOpen, Dot: LuckDrawManager.Instance.HasNews),
        new("NewPeoperGiftButton", SystemID.NewPeoperGiftPackageUI, Click: LinkNavigationManager.OpenNewPeoperGiftUI, If: () => !NewPeoperGiftPackageManager.Instance.IsBuyFinish),
        new("FirstPayButton", SystemID.FirstCharge, Click: OnClickBtnFirstPayButton, If: CanPayFirst, Dot: () => FirstPayManager.Instance.IsPayButRewardNoObtain),
        new("PayButton", SystemID.Diamond, If: IsPayOpen, Dot: HasPayNews),
        new("SuperVipButton", SystemID.VIP, Click: LinkNavigationManager.OpenSuperVIPUI, If: () => SuperVIPManager.Instance.IsOffered),
        new("LimitMonthCardButton", SystemID.LimitMonthCard, Click: LinkNavigationManager.OpenVIPUI2VipLimit),
        new("DiscountActivity", SystemID.ActivityTossDiscount, Click: LinkNavigationManager.OpenActivityTossDiscountUI),
        new("XMarket", SystemID.XMarket, If: IsPayOpen),
        new("FleaMarket", SystemID.FleaMarket, Click: LinkNavigationManager.OpenFleaMarketUI, If: () => IsFleaMarketOnSelf, Dot: () => MarketManager.Instance.IsFleaShopBadgeTip),
        new("RankUp", SystemID.RankUpChange, If: () => !IsBarred),
        new("GodWeaponButton", SystemID.GodWeapon, If: Never),

        // Below the map
        new("Mail", Click: LinkNavigationManager.OpenMailUI, If: () => isMailWanted, Dot: () => MailManager.Instance.IsMailReadTipOn),
        new("Friend", SystemID.Friend, Click: LinkNavigationManager.OpenFriendUI, Dot: () => FriendManager.Instance.IsAsksTipOn),
        new("Achievement", SystemID.Rank, Click: LinkNavigationManager.OpenRankingUI),
        new("Setting", Click: LinkNavigationManager.OpenSetttingUI),

        // The row at the bottom
        new("YokeBtn", SystemID.Yoke, If: () => IsUnlocked(SystemID.Yoke)),
        new("MeltingPotBtn", SystemID.MeltingPot, Click: () => LinkNavigationManager.OpenMeltingPotUI(0), If: () => IsUnlocked(SystemID.MeltingPot)),
        new("OrnamentBtn", SystemID.OpenOrnamentSys, Click: () => LinkNavigationManager.OpenOrnamentMgrUI(0), If: () => IsUnlocked(SystemID.OpenOrnamentSys)),
        new("ButtonChangeCareer", SystemID.ChangeCareer, Click: () => LinkNavigationManager.OpenChangeCareerUI(), If: CanChangeCareer),
        new("BtnGodSoldier", SystemID.GodSoldier, Dot: GodSoldierManager.Instance.CheckAllMaterial),
        new("ButtonRide", SystemID.Ride, If: RideManager.Instance.IsRideEntranceOn, Dot: () => HasBadge(BadgeType.Ride)),
        new("ButtonGuild", SystemID.Guild, Dot: () => GuildBossManager.Instance.IsCallGuildBoss),
        new("ItemPetButton", SystemID.Pet, Dot: () => HasBadge(BadgeType.Pet)),
        new("ItemRefiningButton", SystemID.EquipStrengthen, Dot: () => HasBadge(BadgeType.Equip)),
        new("ItemSkillButton", SystemID.Skill, Dot: () => HasBadge(BadgeType.Skill)),
        new("ItemRoleButton", SystemID.Role, Dot: () => HasBadge(BadgeType.Actor)),
        new("ItemBackPackButton", Click: OnClickPackage, Dot: () => BackpackManager.Instance.IsCanShowRedPoint),

        // On the role's panel
        new("VIP", SystemID.VIP, Click: OnClickVIP, If: IsPayOpen),
        new("StrongerUIBtn", SystemID.Stronger, Click: OnOpenStrongerUI),

        // Never shown: the menu of benefits leads there
        new("SignIn", SystemID.SignIn, If: Never),
        new("BuyGold", SystemID.Gold, If: Never),
        new("ButtonOffHook", SystemID.OffHook, Click: LinkNavigationManager.OpenOffHookUI, If: Never),
        new("DayGiftButton", SystemID.DayGift, Click: LinkNavigationManager.OpenSevenDayUI, If: Never),
    ];

    /// <summary>The activity of the first recharge runs.</summary>
    public static bool IsFirstChargeOnSelf;

    /// <summary>The way into the activities that the server describes whole.</summary>
    public SceneObject m_goDynamicActBtn;

    private SceneObject m_goFirstPayGiftButton;
    private SceneObject m_goBtnBounty;
    private SceneObject m_goButtonGuildAnswer;
    private SceneObject m_goQuit;
    private SceneObject? mVelkoraNews;
    private SceneObject? mVelkoraNewsPoint;

    /// <summary>The flea market trades.</summary>
    private bool IsFleaMarketOnSelf;

    private bool isMailWanted = true;

    private int m_FirstPayFxId;
    private int m_goBtnBountyFxId;
    private int GuildAnswerTipFXID;

    /// <summary>Looks anew at the way into one feature, or at all of them.</summary>
    public void ControlSystemOpens(bool refreshAll, int refreshSystemId)
    {
        foreach (var entrance in Entrances)
        {
            if (refreshAll || entrance.System == refreshSystemId)
            {
                Show(entrance.Button, IsOn(entrance));
            }
        }
        if (refreshAll)
        {
            ShowPublisherPages();
        }
        ControlSystemOfFirstCharge();
        ShowUrgentBounty();
        RefreshRightBottomBgPos(true);
        ShowSwitches();
    }

    public void ControlSystemOfFleaMarket() => ShowEntrance("FleaMarket");

    public void ControlSystemOfDayGift() => ShowEntrance("DayGiftButton");

    public void OnFirstChargeOpen(bool open)
    {
        IsFirstChargeOnSelf = open;
        ControlSystemOpens(false, SystemID.FirstCharge);
    }

    /// <summary>Its effect comes and goes with it.</summary>
    public void ControlSystemOfFirstCharge() => Attention.Draw(ref m_FirstPayFxId, m_goFirstPayGiftButton.ActiveSelf, m_goFirstPayGiftButton.Transform);

    public void RefreshRideEntrance()
    {
        ControlSystemOpens(false, SystemID.Ride);
        CheckBadge();
    }

    public void RefreshTreasureMapEntrance() => ControlSystemOpens(false, SystemID.TreasureMap);

    /// <summary>The way out of the guilds' maps.</summary>
    public void ShowExitBtn(bool isShow)
    {
        m_goQuit.SetActive(isShow);
        if (isShow && (IsGuildWarCity || IsGuildField))
        {
            m_goQuit.Transform.LocalPosition = IsGuildWarCity ? new Vector3(280, 142.5f, 0) : new Vector3(556, 284, 0); // where the map is elsewhere
        }
    }

    public void ShowGuildAnswerButton(bool isShow)
    {
        Utils.SetTransformZOn(m_goButtonGuildAnswer.Transform, isShow);
        Attention.Draw(ref GuildAnswerTipFXID, isShow, m_goButtonGuildAnswer.Transform);
    }

    private static bool IsOn(Entrance entrance) =>
        !SystemOpenManager.IsSystemHideEntrance(entrance.System) && entrance.If?.Invoke() != false;

    private bool ShowEntrance(string button)
    {
        var isOn = IsOn(EntranceOf(button));
        Show(button, isOn);
        return isOn;
    }

    private Entrance EntranceOf(string button) => Entrances.Find(entrance => entrance.Button == button)!;

    private static bool Never() => false;

    private static bool IsPayOpen() => SystemConfig.IsOpenPay;

    private static bool IsUnlocked(int system) => SystemOpenManager.IsSystemOn(system);

    private static bool CanPayFirst() => IsPayOpen() && FirstPayManager.Instance.CheckFirstPayOn();

    private static bool CanChangeCareer() => IsUnlocked(SystemID.ChangeCareer) && !ChangeCareerManager.Instance.IsCareerChanged();

    private static bool IsHolidayOn() => HolidayActivityManager.Instance.IsOpenActivity && IsUnlocked(SystemID.MayHoliday);

    private void Show(string element, bool isShown) => Utils.SetTransformZOn(FindTransform(element), isShown);

    private void BindEntrances()
    {
        m_goFirstPayGiftButton = FindTransform("FirstPayButton").SceneObject;
        m_goBtnBounty = FindTransform("BtnBounty").SceneObject;
        m_goButtonGuildAnswer = FindTransform("GuildAnswerBtn").SceneObject;
        m_goQuit = FindTransform("BtnQuit").SceneObject;
        m_goDynamicActBtn = FindTransform("DynamicActBtn").SceneObject;
        FXNav = FindTransform("FXNav");
        if (SDKManager.Instance.GetSDKType() != ChannelWithoutPages)
        {
            mVelkoraNews = FindTransform("VelkoraNews").SceneObject;
            mVelkoraNewsPoint = mVelkoraNews.Transform.Find("Badge")?.SceneObject;
        }
        BindClicks();
    }

    private void ShowUrgentBounty() => Attention.Draw(
        ref m_goBtnBountyFxId, m_goBtnBounty.ActiveSelf && BountyManager.Instance.HasOpenedUrgentTask(), m_goBtnBounty.Transform, UrgentFX);

    private void ShowPublisherPages()
    {
        var isThere = mVelkoraNews != null && SDKManager.Instance.HasSDK();
        Show("VelkoraNews", isThere);
        Show("VelkoraFacebook", isThere);
        if (isThere)
        {
            var news = NativeCallManager.GetVelkoraNewsPointNum();
            mVelkoraNewsPoint?.SetActive(news > 0);
            SetUITextContentIfExist(mVelkoraNewsPoint?.Transform.Find("Text")?.GetComponent<Text>(), news > 0 ? $"{news}" : "");
        }
    }

    /// <param name="Button">its element</param>
    /// <param name="System">unlocks it; 0 for what everybody has</param>
    /// <param name="Click">otherwise the link of the system</param>
    /// <param name="If">what else has to be true</param>
    /// <param name="Dot">something waits there</param>
    private sealed record Entrance(string Button, int System = 0, Action? Click = null, Func<bool>? If = null, Func<bool>? Dot = null)
    {
        public void Press()
        {
            if (Click != null)
            {
                Click();
            }
            else
            {
                LinkNavigationManager.SystemLink(System, true, null);
            }
        }
    }
}
