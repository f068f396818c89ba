namespace Game;

/// <summary>Which ways into features are there: by what the role has unlocked, by the scene, and by what runs.</summary>
public partial class TownUI
{
    private const int AttentionFX = 610;
    private const int UrgentFX = 1207;
    private const int AttentionDepth = 2001;

    /// <summary>The publisher of this channel has no pages of its own.</summary>
    private const int ChannelWithoutPages = 808;

    /// <summary>The buttons of features, and the views that they lead to.</summary>
    private static readonly Dictionary<int, (string Button, string View)> Entrances = new()
    {
        [SystemID.Rank] = ("Achievement", "RankingUI"),
        [SystemID.BountyTask] = ("BtnBounty", "BountyUI"),
        [SystemID.Guild] = ("ButtonGuild", "GuildUI"),
        [SystemID.EquipStrengthen] = ("ItemRefiningButton", "EquipDetailedUI"),
        [SystemID.Skill] = ("ItemSkillButton", "SkillUI"),
        [SystemID.Pet] = ("ItemPetButton", "PetBasicUI"),
        [SystemID.Role] = ("ItemRoleButton", "ActorUI"),
        [SystemID.TreasureMap] = ("BtnTreasureMap", "TreasureMapUI"),
        [SystemID.SurvivalChallenge] = ("SurvivalButton", "SurvivalChallengeUI"),
        [SystemID.PVP] = ("PVPButton", "PVPUI"),
        [SystemID.GodSoldier] = ("BtnGodSoldier", "GodSoldierUI"),
        [SystemID.GodWeapon] = ("GodWeaponButton", "GodWeaponUI"),
        [SystemID.BossBook] = ("BossBook", "BossBookUI"),
        [SystemID.Hunt] = ("Hunt", "HuntUI"),
        [SystemID.GuildWarReward] = ("GuildWarButton", "GuildWarRewardUI"),
        [SystemID.Plunder] = ("PlunderButton", "PlunderUI"),
        [SystemID.ScoreRank] = ("ActivityRankButton", "ScoreRankUI"),
        [SystemID.SlaySpire] = ("SlaySpireButton", "SlaySpireUI"),
        [SystemID.Friend] = ("Friend", "FriendUI"),
        [SystemID.LimitMonthCard] = ("LimitMonthCardButton", "PrivilegeUI"),
        [SystemID.ActivityTossDiscount] = ("DiscountActivity", "ActivityTossDiscountUI"),
        [SystemID.Stronger] = ("StrongerUIBtn", "StrongerUI"),
        [SystemID.FleaMarket] = ("FleaMarket", "ShoppingUI"),
        [SystemID.XMarket] = ("XMarket", "XShopUI"),
        [SystemID.LuckDraw] = ("LuckDraw", "LuckDrawUI"),
        [SystemID.FirstCharge] = ("FirstPayButton", "FirstPayGiftUI"),
        [SystemID.DailyTask] = ("DailyTask", "DailyTaskUI"),
        [SystemID.OperatingOfActivities] = ("OperateActivity", "OperateActivityUI"),
        [SystemID.ChangeCareer] = ("ButtonChangeCareer", "ChangeCareerUI"),
        [SystemID.OpenOrnamentSys] = ("OrnamentBtn", "OrnamentMgrUI"),
        [SystemID.MeltingPot] = ("MeltingPotBtn", "MeltingPotUI"),
        [SystemID.Yoke] = ("YokeBtn", "YokeUI"),
        [SystemID.Ride] = ("ButtonRide", "RideUI"),
        [SystemID.VIP] = ("VIP", "PrivilegeUI"),
        [SystemID.Diamond] = ("PayButton", "PrivilegeUI"),
        [SystemID.RankUpChange] = ("RankUp", "RankUpChangeUI"),
        [SystemID.NewPeoperGiftPackageUI] = ("NewPeoperGiftButton", "NewPeoperGiftPackage"),
        [SystemID.LuckyWheel] = ("LuckyWheelButton", "LuckyWheelUI"),
        [SystemID.KaiFuHuoDong] = ("OpenActivityButton", "AcOpenServerUI"),
        [SystemID.KuaFuHuoDong] = ("KuaFuButton", "KuaFuUI"),
        [SystemID.MayHoliday] = ("MayHolidayButton", "HolidayUI"),
        [SystemID.UtilityAct] = ("DynamicActBtn", "DynamicActivityUI"),
        [SystemID.SignIn] = ("SignIn", "SignInUI"),
        [SystemID.Gold] = ("BuyGold", "GoldBuyUI"),
        [SystemID.OffHook] = ("ButtonOffHook", "OffHookUI"),
        [SystemID.DayGift] = ("DayGiftButton", "SevenDayUI"),
    };

    /// <summary>What else has to be true, beside the unlock.</summary>
    private static readonly Dictionary<int, Func<bool>> Conditions = new()
    {
        [SystemID.XMarket] = static () => SystemConfig.IsOpenPay,
        [SystemID.LuckDraw] = static () => SystemConfig.IsOpenPay,
        [SystemID.OperatingOfActivities] = static () => SystemConfig.IsOpenPay,
        [SystemID.VIP] = static () => SystemConfig.IsOpenPay,
        [SystemID.Diamond] = static () => SystemConfig.IsOpenPay,
        [SystemID.FirstCharge] = static () => SystemConfig.IsOpenPay && FirstPayManager.Instance.CheckFirstPayOn(),
        [SystemID.DailyTask] = static () => !IsGuildWarCity,
        [SystemID.ChangeCareer] = static () => SystemOpenManager.Instance.IsSystemOn(SystemID.ChangeCareer) && !ChangeCareerManager.Instance.IsCareerChanged(),
        [SystemID.OpenOrnamentSys] = static () => SystemOpenManager.Instance.IsSystemOn(SystemID.OpenOrnamentSys),
        [SystemID.MeltingPot] = static () => SystemOpenManager.Instance.IsSystemOn(SystemID.MeltingPot),
        [SystemID.Yoke] = static () => SystemOpenManager.Instance.IsSystemOn(SystemID.Yoke),
        [SystemID.Ride] = static () => RideManager.Instance.IsRideEntranceOn(),
        [SystemID.RankUpChange] = static () => !IsBarred,
        [SystemID.NewPeoperGiftPackageUI] = static () => !NewPeoperGiftPackageManager.Instance.IsBuyFinish,
        [SystemID.LuckyWheel] = static () => LuckyWheelManager.Instance.IsOpen,
        [SystemID.KaiFuHuoDong] = static () => AcOpenServerManager.Instance.IsOpenActivity,
        [SystemID.KuaFuHuoDong] = static () => KuaFuActivityManager.Instance.IsOpenActivity,
        [SystemID.MayHoliday] = static () => HolidayActivityManager.Instance.IsOpenActivity && SystemOpenManager.Instance.IsSystemOn(SystemID.MayHoliday),
        [SystemID.UtilityAct] = static () => UtilityActManager.Instance.GetActTemplatePush() is { is_open: true },
        // These stand in the menu of benefits.
        [SystemID.SignIn] = static () => false,
        [SystemID.Gold] = static () => false,
        [SystemID.OffHook] = static () => false,
        [SystemID.DayGift] = static () => false,
        [SystemID.GodWeapon] = static () => false,
    };

    private SceneObject m_goFirstPayGiftButton;
    private SceneObject m_goBtnBounty;
    private SceneObject m_goButtonGuildAnswer;
    private SceneObject m_goQuit;
    private SceneObject? mVelkoraNews;
    private SceneObject? mVelkoraNewsPoint;

    /// <summary>The flea market trades.</summary>
    private bool IsFleaMarketOnSelf;

    private int m_FirstPayFxId;
    private int m_goBtnBountyFxId;
    private int GuildAnswerTipFXID;

    /// <summary>Looks anew at the way into one feature, or at all of them.</summary>
    public void ControlSystemOpens(bool refreshAll, int refreshSystemId)
    {
        foreach (var (system, (button, _)) in Entrances)
        {
            if (refreshAll || system == refreshSystemId)
            {
                Show(button, IsEntranceOn(system));
            }
        }
        if (refreshAll)
        {
            ShowPlainEntrances();
        }
        ControlSystemOfFirstCharge();
        ShowUrgentBounty();
        RefreshRightBottomBgPos(true);
        ShowSwitches();
    }

    public void ControlSystemOfFleaMarket() => Show("FleaMarket", IsEntranceOn(SystemID.FleaMarket));

    /// <summary>Its effect comes and goes with it.</summary>
    public void ControlSystemOfFirstCharge()
    {
        if (m_goFirstPayGiftButton.ActiveSelf)
        {
            m_FirstPayFxId = Attract(m_FirstPayFxId, m_goFirstPayGiftButton);
        }
        else
        {
            StopEffect(ref m_FirstPayFxId);
        }
    }

    public void RefreshRideEntrance() => ControlSystemOpens(false, SystemID.Ride);

    public void RefreshTreasureMapEntrance() => ControlSystemOpens(false, SystemID.TreasureMap);

    /// <summary>The way out of the guilds' maps.</summary>
    public void ShowExitBtn(bool isShow)
    {
        m_goQuit.SetActive(isShow);
        if (isShow && (IsGuildWarCity || IsGuildField))
        {
            m_goQuit.Transform.LocalPosition = IsGuildWarCity ? new Vector3(280, 142.5f, 0) : new Vector3(430.3f, 134, 0);
        }
    }

    public void ShowGuildAnswerButton(bool isShow)
    {
        isShow &= LinkNavigationManager.IsBuilt("ChatUI");
        Utils.SetTransformZOn(m_goButtonGuildAnswer.Transform, isShow);
        if (isShow)
        {
            GuildAnswerTipFXID = Attract(GuildAnswerTipFXID, m_goButtonGuildAnswer);
        }
        else
        {
            StopEffect(ref GuildAnswerTipFXID);
        }
    }

    /// <summary>Locked out of sight, or not built yet: a button leads somewhere or isn't there.</summary>
    private static bool IsHidden(int system) => SystemOpenManager.Instance.IsSystemHideEntrance(system)
        || (Entrances.TryGetValue(system, out var entrance) && !LinkNavigationManager.IsBuilt(entrance.View));

    private bool IsEntranceOn(int system) => !IsHidden(system)
        && (system != SystemID.FleaMarket || IsFleaMarketOnSelf)
        && (!Conditions.TryGetValue(system, out var isMet) || isMet());

    /// <summary>An effect around an element that draws the eye.</summary>
    private static int Attract(int effect, SceneObject? host, int template = AttentionFX, int depth = AttentionDepth, float x = 0, float y = 0, float scale = 1) =>
        host == null ? 0 : FXSpineManager.Instance.ReplaySpine(effect, template, host.Transform, "TownUI", depth, xOffset: x, yOffset: y, xScale: scale, yScale: scale);

    private static void StopEffect(ref int effect)
    {
        if (effect > 0)
        {
            FXSpineManager.Instance.DeleteSpine(effect, true);
            effect = 0;
        }
    }

    private void Show(string element, bool isShown) => Utils.SetTransformZOn(FindTransform(element), isShown);

    private void BindEntrances()
    {
        m_goFirstPayGiftButton = FindTransform("FirstPayButton").SceneObject;
        m_goBtnBounty = FindTransform("BtnBounty").SceneObject;
        m_goButtonGuildAnswer = FindTransform("GuildAnswerBtn").SceneObject;
        m_goQuit = FindTransform("BtnQuit").SceneObject;
        FXNav = FindTransform("FXNav");
        BtnUpdate = FindTransform("BtnUpdate").SceneObject;
        if (SDKManager.Instance.GetSDKType() != ChannelWithoutPages)
        {
            mVelkoraNews = FindTransform("VelkoraNews").SceneObject;
            mVelkoraNewsPoint = mVelkoraNews.Transform.Find("Badge")?.SceneObject;
        }
        BindClicks();
    }

    private void ShowUrgentBounty()
    {
        if (m_goBtnBounty.ActiveSelf && BountyManager.Instance.HasOpenedUrgentTask())
        {
            m_goBtnBountyFxId = Attract(m_goBtnBountyFxId, m_goBtnBounty, UrgentFX, x: 21.7f, y: 2.4f);
        }
    }

    /// <summary>No level opens these: they are there as soon as what they open is.</summary>
    private void ShowPlainEntrances()
    {
        Show("Setting", LinkNavigationManager.IsBuilt("SettingUI"));
        Show("FightType", LinkNavigationManager.IsBuilt("BattleTypeUI") || LinkNavigationManager.IsBuilt("InstanceSelectUI"));
        Show("ItemBackPackButton", LinkNavigationManager.IsBuilt("BackpackUI"));
        ShowPublisherPages();
    }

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
}
