namespace Game;

/// <summary>The dots on the buttons. Who owns a feature knows whether something waits there; they are asked at every showing.</summary>
public partial class TownUI
{
    private const int OperateFX = 4903;

    private int DailyTaskEffectId;
    private int operateActivityFxID;

    /// <summary>Everything about the role.</summary>
    public void CheckBadge()
    {
        BadgeManager.Instance.ResetAllBadgeData();
        ShowRoleDots();
        CheckInstanceTips();
        CheckVipCanGetRewardTip();
        CheckDiscountActivityTips();
        InvestFundManager.Instance.CheckCanBuyFlag(false);
        InvestFundManager2.Instance.CheckCanBuyFlag(false);
        CheckPayTip();
        SetDailyTaskEffectVisable(ActivityCenterManager.Instance.CheckHasActivityOpen());
        CheckBeniftRedPoint();
        CheckOperateActivityRedPoint();
        CheckVelkoraNewsBadage();
    }

    /// <summary>Friends, letters and markets.</summary>
    public void RefreshBadge()
    {
        OnFriendBadgeTip(FriendManager.Instance.IsAsksTipOn);
        OnMailBadgeTip(MailManager.Instance.IsMailReadTipOn);
        OnFleaShopOpen(MarketManager.Instance.IsFleaShopOpen());
        OnFleaShopBadgeTip(MarketManager.Instance.IsFleaShopBadgeTip);
        OnFirstChargeBadge(FirstPayManager.Instance.IsPayButRewardNoObtain);
        SetDynamicActRedPoint(UtilityActManager.Instance.HasRedDot);
        CheckAcOpenServerTip();
        CheckLuckWheelTip();
        ShowCanGetGuildWarChampionPrize();
    }

    public void CheckInstanceTips() =>
        Show("ButtonTipsTownUiInstanceUI", DefendFightManager.Instance.IsShowTip && LinkNavigationManager.IsBuilt("SpecialInstanceUI"));

    public void CheckVipCanGetRewardTip() => Show("ButtonTipsTownUiVip", VIPManager.Instance.GetCanShowTips());

    public void CheckDiscountActivityTips() => Show("ButtonTipsTownUiDiscountActivity", false);

    public void CheckPayTip() => Show(
        "ButtonTipsTownUiPay",
        RechargeManager.Instance.IsShowTipsOfBox
        || InvestFundManager.Instance.IsShowTipsOfCanBuy || InvestFundManager.Instance.IsShowTipsOfCanGet
        || InvestFundManager2.Instance.IsShowTipsOfCanBuy || InvestFundManager2.Instance.IsShowTipsOfCanGet);

    /// <summary>Its button is there while its menu has an entry.</summary>
    public void CheckBeniftRedPoint()
    {
        var benefits = FindBenefits();
        Show("BenefitsButton", benefits.Count > 0);
        Show("BenefitsButtonPoint", benefits.Exists(benefit => benefit.isShowRedPoint));
    }

    public void CheckOperateActivityRedPoint()
    {
        var manager = OperateActivityManager.Instance;
        Show("ButtonTipsTownUiOperateActivity", manager.GetActivityRedTips(8) || manager.GetActivityRedTips(1) || manager.GetActivityRedTips(6) || manager.GetActivityRedTips(2));
        var entrance = FindTransform("OperateActivity").SceneObject;
        if (entrance.ActiveSelf)
        {
            operateActivityFxID = Attract(operateActivityFxID, entrance, OperateFX, scale: 0.7f);
        }
        else
        {
            StopEffect(ref operateActivityFxID);
        }
    }

    public void CheckVelkoraNewsBadage() => Show("VelkoraNewsBadge", mVelkoraNews != null && SDKManager.Instance.IsVelkoraNewsBadageOn);

    public void SetDailyTaskEffectVisable(bool isVisable)
    {
        if (isVisable)
        {
            DailyTaskEffectId = Attract(DailyTaskEffectId, FindTransform("DailyTask").SceneObject);
        }
        else
        {
            StopEffect(ref DailyTaskEffectId);
        }
    }

    public void SetDynamicActRedPoint(bool bRedPointShow) => Show("DynamicActBtnPoint", bRedPointShow);

    public void CheckAcOpenServerTip() => Show("OpenActivityButtonPoint", AcOpenServerManager.Instance.CheckCanShowAllRedPoint());

    public void CheckLuckWheelTip() => Show("LuckyWheelButtonPoint", LuckyWheelManager.Instance.IsShowPoint);

    public void CheckHolidayRedPoint() => Show("MayHolidayButtonBadge", HolidayActivityManager.Instance.CheckCanShowRedPoint());

    public void ShowCanGetGuildWarChampionPrize() => Show("GuildWarButtonPoint", GuildWarManager.Instance.IsCanGetChampionPrize);

    public void CheckBackpackTip()
    {
        BackpackManager.Instance.CheckBagCanShowRedPoint();
        CheckBadge();
    }

    /// <param name="isForce">false: only while a letter waits, and not where the guilds are among themselves</param>
    public void ShowMailBtn(bool isShow, bool isForce)
    {
        var isNeeded = isForce ? isShow : !IsGuildField && !IsBarred && MailManager.Instance.CheckMailBtnActive();
        Show("Mail", isNeeded && LinkNavigationManager.IsBuilt("MailUI"));
        ShowSwitches();
    }

    /// <summary>Once a day, what a player who has just come should see.</summary>
    public void TodayLoginAlert()
    {
        if (!LoginManager.Instance.IsFirstLoginToday)
        {
            return;
        }
        FirstLoginAlertPurchase();
        FirstLoginAlertHolidayActivity();
        FirstLoginAlertFirstPay();
    }

    private void AddDotListeners()
    {
        Listen(UpgradeManager.MEventNames.RoleSelfLevelUp, OnRoleSelfLevelUp);
        Listen<int>(GuideManager.EventNames.TaskFinish, _ => ControlSystemOpens(true, 0));
        Listen<bool>(FriendManagerEvents.FriendBadgeTip, OnFriendBadgeTip);
        Listen<bool>(MailManager.MailEvents.IsMailReadTipOn, OnMailBadgeTip);
        Listen<bool>(MarketTools.EventNames.FleaShopBadgeTip, OnFleaShopBadgeTip);
        Listen<bool>(MarketTools.EventNames.FleaShopOpen, OnFleaShopOpen);
        Listen<bool>(MarketTools.EventNames.XMarketBadgeTip, _ => Show("XMarketBadge", false));
        Listen<bool>(EventNames.FirstChargeBadge, OnFirstChargeBadge);
        Listen(EventNames.OnUpdateGoods, OnUpdateBackPack);
        Listen(EventNames.EquipEquipmentSucess, CheckBadge);
        Listen(EventNames.GoldBuyChangedNty, CheckBeniftRedPoint);
        Listen(EventNames.OnLoginWelfareUpdate, CheckBeniftRedPoint);
        Listen(RechargeManager.EventNames.OnPayTipChange, CheckPayTip);
        Listen(RechargeManager.EventNames.OnPayTipChange2, CheckPayTip);
        Listen(EventNames.OnGuildWarMisNty, ShowCanGetGuildWarChampionPrize);
        Listen(EventNames.RefreshActivityInfo, CheckBeniftRedPoint);
        Listen(EventNames.UpdateAcTypeCanGetRewardTip, CheckAcOpenServerTip);
        Listen(EventNames.LuckyWheelInfoNty, CheckLuckWheelTip);
        Listen(EventNames.OnGuildBossStatusNty, CheckBadge);
        Listen(EventNames.OnMayCrazyInfoNty, CheckHolidayRedPoint);
        Listen<int>(EventNames.OnGetCrazyAwardRes, _ => CheckHolidayRedPoint());
        Listen(RankUpChangeManager.EventNames.RankUp, CheckBadge);
    }

    private static void FirstLoginAlertPurchase() => LinkNavigationManager.OpenVIPUI2Recharge(false);

    private static void FirstLoginAlertHolidayActivity()
    {
        if (HolidayActivityManager.Instance.IsOpenActivity && SystemOpenManager.Instance.IsSystemOn(SystemID.MayHoliday))
        {
            LinkNavigationManager.OpenInFrontOfTown("HolidayUI");
        }
    }

    private static void FirstLoginAlertFirstPay()
    {
        if (FirstPayManager.Instance.isFirstPayEver())
        {
            LinkNavigationManager.OpenFirstPayUI(null);
        }
    }

    /// <summary>On each button, and one on the switch for what a closed row hides.</summary>
    private void ShowRoleDots()
    {
        var isAny = false;
        Dot("ItemRoleButton", BadgeManager.Instance.GetBadgeTypeIsShow(BadgeType.Actor), 0);
        Dot("ItemBackPackButton", BackpackManager.Instance.IsCanShowRedPoint, 0);
        Dot("ItemSkillButton", BadgeManager.Instance.GetBadgeTypeIsShow(BadgeType.Skill), 0);
        Dot("ItemPetButton", BadgeManager.Instance.GetBadgeTypeIsShow(BadgeType.Pet), SystemID.Pet);
        Dot("ItemRefiningButton", BadgeManager.Instance.GetBadgeTypeIsShow(BadgeType.Equip), SystemID.Equip);
        Dot("BtnGodSoldier", GodSoldierManager.Instance.CheckAllMaterial(), SystemID.GodSoldier);
        Dot("ButtonGuild", GuildBossManager.Instance.IsCallGuildBoss, 0);
        Dot("ButtonRide", BadgeManager.Instance.GetBadgeTypeIsShow(BadgeType.Ride), SystemID.Ride);
        Show("BottomRightPoint", isAny);

        void Dot(string button, bool isOn, int system)
        {
            Utils.SetTransformZOn(FindTransformByParent(button, "RedPoint"), isOn);
            isAny |= isOn && (system == 0 || !IsHidden(system));
        }
    }

    private void OnFriendBadgeTip(bool tip) => Show("FriendPoint", tip);

    private void OnMailBadgeTip(bool tip) => Show("MailBadge", tip);

    private void OnFleaShopBadgeTip(bool tip) => Show("FleaMarketBadge", tip);

    private void OnFirstChargeBadge(bool tip) => Show("ButtonTipsTownUiFirstPay2", tip);

    private void OnFleaShopOpen(bool open)
    {
        IsFleaMarketOnSelf = open;
        ControlSystemOfFleaMarket();
    }

    private void OnUpdateBackPack()
    {
        CheckBeniftRedPoint();
        CheckBackpackTip();
        if (SystemOpenManager.Instance.IsSystemOn(SystemID.OffHook))
        {
            CheckLimitCardInBag();
        }
        CheckVipTasteCard();
    }

    private void OnRoleSelfLevelUp()
    {
        ControlSystemOpens(true, 0);
        OnUpdateBackPack();
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            GameManager.Instance.CurrentUpdateManager?.TryUpdateByRoleLv(self.Lv, false);
        }
        SetFirstPayRecommend();
    }
}
