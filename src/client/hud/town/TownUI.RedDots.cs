namespace Game;

/// <summary>The dots on the buttons. Who owns a feature knows whether something waits there; they are asked at every showing.</summary>
public partial class TownUI
{
    private const int OperateFX = 4903;

    private static readonly int[] ActivitiesWithNews = [8, 1, 6, 2];

    private int DailyTaskEffectId;
    private int operateActivityFxID;

    /// <summary>Everything about the role.</summary>
    public void CheckBadge()
    {
        BadgeManager.Instance.ResetAllBadgeData();
        InvestFundManager.Instance.CheckCanBuyFlag(false);
        InvestFundManager2.Instance.CheckCanBuyFlag(false);
        ShowDots();
        CheckVipCanGetRewardTip();
        CheckDiscountActivityTips();
        SetDailyTaskEffectVisable(DailyTaskManager.Instance.HasLimitTaskOpen);
        CheckBeniftRedPoint();
        CheckOperateActivityRedPoint();
        CheckVelkoraNewsBadage();
    }

    /// <summary>Friends, letters and markets.</summary>
    public void RefreshBadge()
    {
        OnFleaShopOpen(MarketManager.Instance.IsFleaShopOpen());
        ShowDots();
    }

    /// <summary>Something has changed in a feature: looks anew at the dot on its button.</summary>
    public void ShowDot(string button)
    {
        ShowDot(EntranceOf(button));
        var row = FindTransform(button).Parent;
        if (row == bottomRight.Buttons || row == more.Buttons)
        {
            ShowDotsOfSwitches();
        }
    }

    public void CheckInstanceTips() => ShowDot("FightType");

    public void CheckVipCanGetRewardTip() => Show("ButtonTipsTownUiVip", VIPManager.Instance.GetCanShowTips());

    public void CheckDiscountActivityTips() => Show("ButtonTipsTownUiDiscountActivity", false);

    public void CheckPayTip() => ShowDot("PayButton");

    /// <summary>Its button is there while its menu has an entry.</summary>
    public void CheckBeniftRedPoint()
    {
        ShowEntrance("BenefitsButton");
        ShowDot("BenefitsButton");
    }

    /// <summary>One signs in from that menu.</summary>
    public void CheckSignBadage() => CheckBeniftRedPoint();

    public void CheckOperateActivityRedPoint()
    {
        ShowDot("OperateActivity");
        var entrance = FindTransform("OperateActivity");
        Attention.Draw(ref operateActivityFxID, entrance.SceneObject.ActiveSelf, entrance, OperateFX, scale: 0.7f);
    }

    public void CheckVelkoraNewsBadage() => Show("VelkoraNewsBadge", mVelkoraNews != null && SDKManager.Instance.IsVelkoraNewsBadageOn);

    public void SetDailyTaskEffectVisable(bool isVisable) => Attention.Draw(ref DailyTaskEffectId, isVisable, FindTransform("DailyTask"));

    /// <summary>Scripts tell of a prize that was taken. The town shows nothing of it.</summary>
    public void OnGetDailyTaskPrize(int currentDailyID)
    {
    }

    public void SetDynamicActRedPoint(bool bRedPointShow) => Show("DynamicActBtnPoint", bRedPointShow);

    public void CheckAcOpenServerTip() => ShowDot("OpenActivityButton");

    public void CheckLuckWheelTip()
    {
        ShowEntrance("LuckyWheelButton");
        ShowDot("LuckyWheelButton");
    }

    public void CheckHolidayRedPoint() => ShowDot("MayHolidayButton");

    public void ShowCanGetGuildWarChampionPrize() => ShowDot("GuildWarButton");

    public void CheckBackpackTip()
    {
        BackpackManager.Instance.CheckBagCanShowRedPoint();
        CheckBadge();
    }

    /// <param name="isForce">false: only while a letter waits, and not where the guilds are among themselves</param>
    public void ShowMailBtn(bool isShow, bool isForce)
    {
        isMailWanted = isForce ? isShow : !IsGuildField && !IsBarred && MailManager.Instance.CheckMailBtnActive();
        ShowEntrance("Mail");
        ShowSwitches();
    }

    /// <summary>Once a day, what a player who has just come should see. What is closed to him yet says nothing.</summary>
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
        Listen<bool>(FriendManagerEvents.FriendBadgeTip, _ => ShowDot("Friend"));
        Listen<bool>(MailManager.MailEvents.IsMailReadTipOn, _ => ShowDot("Mail"));
        Listen<bool>(MarketTools.EventNames.FleaShopBadgeTip, tip => Show("FleaMarketBadge", tip));
        Listen<bool>(MarketTools.EventNames.FleaShopOpen, OnFleaShopOpen);
        Listen<bool>(MarketTools.EventNames.XMarketBadgeTip, _ => Show("XMarketBadge", false));
        Listen<bool>(EventNames.FirstChargeBadge, tip => Show("ButtonTipsTownUiFirstPay2", tip));
        Listen(EventNames.OnUpdateGoods, OnUpdateBackPack);
        Listen(EventNames.EquipEquipmentSucess, CheckBadge);
        Listen(PetManager.MEventNames.RefreshPets, CheckBadge);
        Listen(PetManager.MEventNames.PetFormationHaveChange, CheckBadge);
        Listen(EventNames.VipTimeLimitNty, CheckVipCanGetRewardTip);
        Listen(EventNames.GoldBuyChangedNty, CheckBeniftRedPoint);
        Listen(EventNames.OnLoginWelfareUpdate, CheckBeniftRedPoint);
        Listen(RechargeManager.EventNames.OnPayTipChange, CheckPayTip);
        Listen(RechargeManager.EventNames.OnPayTipChange2, CheckPayTip);
        Listen(EventNames.SuperVIPOpenOrClose, () => ControlSystemOpens(true, 0));
        Listen(EventNames.OnGuildWarMisNty, ShowCanGetGuildWarChampionPrize);
        Listen(EventNames.RefreshActivityInfo, CheckBeniftRedPoint);
        Listen(EventNames.ActivityAnnounce, () => SetDailyTaskEffectVisable(DailyTaskManager.Instance.HasLimitTaskOpen));
        Listen<int>(EventNames.OperateActivityTipsUpdate, _ => ShowDot("OperateActivity"));
        Listen(EventNames.UpdateAcTypeCanGetRewardTip, CheckAcOpenServerTip);
        Listen(EventNames.LuckyWheelInfoNty, CheckLuckWheelTip);
        Listen(TimeManagerEvent.ZeroPointTrigger, CheckLuckWheelTip); // it may have come before the client knew the new day
        Listen(EventNames.OnGuildBossStatusNty, CheckBadge);
        Listen(EventNames.OnMayCrazyInfoNty, CheckHolidayRedPoint);
        Listen<int>(EventNames.OnGetCrazyAwardRes, _ => CheckHolidayRedPoint());
        Listen(RankUpChangeManager.EventNames.RankUp, CheckBadge);
        Listen(ParticularCityAttrChangedEvent.SkillPointChanged, CheckBadge);
        Listen(ParticularCityAttrChangedEvent.GoldChanged, CheckBadge);
        Listen<bool>(EventNames.TalentPointBadge, _ => CheckBadge());
        Listen<string, bool>(EventNames.OnTipsStateChange, (tip, _) =>
        {
            if (tip == TipsEvents.ButtonTipsActorUiTitle)
            {
                CheckBadge();
            }
            else if (tip == TipsEvents.ButtonTipsModuleAchievement)
            {
                CheckBeniftRedPoint();
            }
        });
    }

    private static void FirstLoginAlertPurchase()
    {
        if (SystemOpenManager.IsSystemOn(SystemID.VIP))
        {
            LinkNavigationManager.OpenVIPUI2Recharge(false);
        }
    }

    private static void FirstLoginAlertHolidayActivity()
    {
        if (HolidayActivityManager.Instance.IsOpenActivity && SystemOpenManager.IsSystemOn(SystemID.MayHoliday))
        {
            LinkNavigationManager.OpenInFrontOfTown("HolidayUI");
        }
    }

    private static void FirstLoginAlertFirstPay()
    {
        if (FirstPayManager.Instance.isFirstPayEver() && SystemOpenManager.IsSystemOn(SystemID.FirstCharge))
        {
            LinkNavigationManager.OpenFirstPayUI(null);
        }
    }

    private void ShowDots()
    {
        foreach (var entrance in Entrances.Where(static entrance => entrance.Dot != null))
        {
            ShowDot(entrance);
        }
        ShowDotsOfSwitches();
        Show("RolePanelPoint", ElementManager.Instance.CheckAllCanUpdate()); // the elements lie behind it
    }

    /// <summary>For what a closed row hides.</summary>
    private void ShowDotsOfSwitches()
    {
        Show("BottomRightPoint", HasDot(bottomRight.Buttons));
        more.ShowDot(HasDot(more.Buttons));
    }

    private bool HasDot(Transform row) => Entrances.Exists(entrance => entrance.Dot != null
        && FindTransform(entrance.Button) is var button && button.Parent == row
        && button.SceneObject.ActiveSelf && DotOn(button).SceneObject.ActiveSelf);

    private void ShowDot(Entrance entrance) => Utils.SetTransformZOn(DotOn(FindTransform(entrance.Button)), entrance.Dot!());

    /// <summary>Each has its own name, by which features find it. It stands behind the caption.</summary>
    private static Transform DotOn(Transform button) => button.GetChild(1);

    private static bool HasBadge(BadgeType badge) => BadgeManager.Instance.GetBadgeTypeIsShow(badge);

    private static bool HasFightNews() => DefendFightManager.Instance.IsShowTip;

    private static bool HasBenefitNews() => BenefitsMenu.Find().Exists(static benefit => benefit.isShowRedPoint);

    private static bool HasActivityNews() => Array.Exists(ActivitiesWithNews, OperateActivityManager.Instance.GetActivityRedTips);

    private static bool HasPayNews() => RechargeManager.Instance.IsShowTipsOfBox
        || InvestFundManager.Instance.IsShowTipsOfCanBuy || InvestFundManager.Instance.IsShowTipsOfCanGet
        || InvestFundManager2.Instance.IsShowTipsOfCanBuy || InvestFundManager2.Instance.IsShowTipsOfCanGet;

    private void OnFleaShopOpen(bool open)
    {
        IsFleaMarketOnSelf = open;
        ControlSystemOfFleaMarket();
    }

    private void OnUpdateBackPack()
    {
        CheckBeniftRedPoint();
        CheckBackpackTip();
        if (SystemOpenManager.IsSystemOn(SystemID.OffHook))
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
