using GameData;
using Package;

namespace Game;

/// <summary>Where the buttons lead.</summary>
public partial class TownUI
{
    private bool isCanClickRedBag = true;

    private void BindClicks()
    {
        On("ButtonNetDisconnect", () => NetworkManager.Instance.ShutDownAndReconnectAllServer());
        On("HeadIcon", OnClickHead);
        On("RolePanel", static () => UIManagerControl.Instance.OpenUI("RoleUI", null, true, UIType.FullScreen));
        On("FightType", OnClickFight);
        On("SignIn", LinkNavigationManager.OpenSignInUI);
        On("Mail", LinkNavigationManager.OpenMailUI);
        On("BigWheel", LinkNavigationManager.OpenBigWheelUI);
        On("KuaFuBeInvitedTip", () => Show("KuaFuBeInvitedTip", false));
        On("TeamBeInvitedTip", OnClickTeamBeInvited);
        On("guildApplicationTip", OnClickGuildApplicationTip);
        On("TalkBubble", MainTaskManager.Instance.NormalTalkUI);
        On("TaskBubble", LinkNavigationManager.OpenZeroTaskUI);
        On("Achievement", LinkNavigationManager.OpenRankingUI);
        On("DailyTask", LinkNavigationManager.OpenDailyTaskUI);
        On("Friend", SystemID.Friend);
        On("LuckDraw", SystemID.LuckDraw);
        On("OperateActivity", () => LinkNavigationManager.OpenOperateActivity(-1));
        On("VIP", OnClickVIP);
        On("VipButton", OnClickVIP);
        On("DiscountActivity", LinkNavigationManager.OpenActivityTossDiscountUI);
        On("FleaMarket", LinkNavigationManager.OpenFleaMarketUI);
        On("XMarket", LinkNavigationManager.OpenXMarketUI);
        On("Setting", LinkNavigationManager.OpenSetttingUI);
        On("BtnBounty", OnClickBtnBounty);
        On("FirstPayButton", OnClickBtnFirstPayButton);
        On("PayButton", () => LinkNavigationManager.OpenVIPUI2Recharge(true));
        On("LimitMonthCardButton", LinkNavigationManager.OpenVIPUI2VipLimit);
        On("VelkoraNews", OnClickVelkoraNews);
        On("VelkoraFacebook", SDKManager.Instance.OpenVelkoraFacebook);
        On("BuyGold", SystemID.Gold);
        On("BtnGotoUpdate", LinkNavigationManager.OpenUpdateGiftUI);
        On("ButtonChangeCareer", static () => LinkNavigationManager.OpenChangeCareerUI());
        On("ButtonGuild", SystemID.Guild);
        On("GuildWarBubble", () => ClickButtonGuildWarBubbleAction?.Invoke());
        On("WildBossBubble", () => ClickButtonWildBossBubbleAction?.Invoke());
        On("WorldBossBubble", () => ClickButtonWorldBossBubbleAction?.Invoke());
        On("TransactionBubble", () => ClickButtonTransactionBubbleAction?.Invoke());
        On("btnSwitch", () => SwitchRightMoreButton(null));
        On("ButtonOpenTask", () => OnClickOpenTask(SceneObject));
        On("ButtonOpenTeam", () => OnClickOpenTeam(SceneObject));
        On("BtnTaskTeamSwitch", () => SwitchTaskTeamButton(SceneObject));
        On("BtnSwitchTopRight", () => SwitchTopRightButton(false));
        On("btnSwitchBottom", () => OnClickRightBottom(SceneObject));
        On("GodWeaponButtonGuide", () => LinkNavigationManager.OpenGodWeaponUI(0));
        On("BtnQuit", OnClickBtnQuit);
        On("StrongerUIBtn", OnOpenStrongerUI);
        On("BtnUpdate", () => DialogUpdateUIViewModel.Instance.ShowAsOKCancel());
        On("SurvivalButton", SystemID.SurvivalChallenge);
        On("PVPButton", SystemID.PVP);
        On("ItemBackPackButton", OnClickPackage);
        On("ItemSkillButton", SystemID.Skill);
        On("OrnamentBtn", () => LinkNavigationManager.OpenOrnamentMgrUI(0));
        On("YokeBtn", SystemID.Yoke);
        On("MeltingPotBtn", () => LinkNavigationManager.OpenMeltingPotUI(0));
        On("BtnGodSoldier", SystemID.GodSoldier);
        On("ItemRefiningButton", () => LinkNavigationManager.OpenEquipStrengthenUI(EquipLibType.ELT.Weapon, null));
        On("ItemPetButton", SystemID.Pet);
        On("ItemRoleButton", SystemID.Role);
        On("ButtonRide", SystemID.Ride);
        On("BtnTreasureMap", LinkNavigationManager.OpenTreasureMapUI);
        On("BossBook", OnClickBossBook);
        On("WildBossQueueInfoBtn", () => EventDispatcher.Broadcast(WildBossManagerEvent.ShowQueue));
        On("GuildWarButton", OnClickGuildWarRewardUI);
        On("OpenActivityButton", OnClickOpenAcOpenServer);
        On("NewPeoperGiftButton", LinkNavigationManager.OpenNewPeoperGiftUI);
        On("RankUpButtonGuide", SystemID.RankUpChange);
        On("GuildAnswerBtn", OnClickGuildAnswerBtn);
        On("BenefitsButton", OnClickBenefitsBtn);
        On("ButtonOffHook", LinkNavigationManager.OpenOffHookUI);
        On("BtnBeStrongerTip", StrongerManager.Instance.GetPromoteWayButtons);
        On("DayGiftButton", LinkNavigationManager.OpenSevenDayUI);
        On("GuildWarCityMessageBtn", LinkNavigationManager.OpenGuildWarInfoUI);
        On("Hunt", SystemID.Hunt);
        On("RedBagBtn", OnClickRedBagBtn);
        On("LuckyWheelButton", SystemID.LuckyWheel);
        On("MayHolidayButton", LinkNavigationManager.OpenHolidayActivityUI);
        On("DynamicActBtn", static () => UtilityActManager.Instance.SendGetActTemplateInfoReq());
        On("KuaFuButton", LinkNavigationManager.OpenKuaFuUI);
        On("ActivityRankButton", LinkNavigationManager.OpenActivityScoreRankUI);
        On("PlunderButton", LinkNavigationManager.OpenPlunderUI);
        On("SlaySpireButton", LinkNavigationManager.OpenSlaySpireUI);
    }

    /// <summary>The usual way into a feature: it is asked first whether the role may.</summary>
    private void On(string button, int system) => On(button, () => LinkNavigationManager.SystemLink(system, true, null));

    private static void OnClickHead()
    {
        if (!IsBarred)
        {
            LinkNavigationManager.SystemLink(SystemID.Role, true, null);
        }
    }

    /// <summary>The kinds of fights; before there are several, the story where the player has to go on.</summary>
    private static void OnClickFight()
    {
        if (LinkNavigationManager.IsBuilt("BattleTypeUI"))
        {
            UIManagerControl.Instance.OpenUI("BattleTypeUI", null, true, UIType.FullScreen);
        }
        else if (DungeonManager.Instance.GetDataByInstanceType((int)InstanceType.DungeonNormal) is { Count: > 0 })
        {
            OpenStory();
        }
        else
        {
            InstanceManagerUI.Load(DungeonType.ENUM.Normal, OpenStory);
        }

        static void OpenStory() => InstanceManagerUI.OpenTheLastInstanceSelectUI(InstanceType.DungeonNormal);
    }

    private static void OnClickVIP()
    {
        if (!IsBarred)
        {
            LinkNavigationManager.OpenVIPUI2Privilege();
        }
    }

    private static void OnOpenStrongerUI()
    {
        if (!IsBarred)
        {
            LinkNavigationManager.OpenStrongerUI();
        }
    }

    /// <summary>The dot has done its work.</summary>
    private void OnClickPackage()
    {
        BackpackManager.Instance.IsCanShowRedPoint = false;
        LinkNavigationManager.OpenBackpackUI(null);
    }

    private static void OnClickBtnBounty()
    {
        BountyManager.Instance.isSelectDaily = !BountyManager.Instance.HasOpenedUrgentTask();
        LinkNavigationManager.OpenBountyUI();
    }

    private void OnClickBtnFirstPayButton()
    {
        LinkNavigationManager.OpenFirstPayUI(null);
        ControlSystemOpens(false, SystemID.FirstCharge);
    }

    private void OnClickVelkoraNews()
    {
        SDKManager.Instance.OpenVelkoraNews();
        mVelkoraNewsPoint?.SetActive(false);
    }

    private void OnClickBossBook()
    {
        LinkNavigationManager.SystemLink(SystemID.BossBook, true, null);
        BossBookManager.Instance.HideBossBookComeOutTip();
        StopEffect(ref bossBookFxID);
    }

    /// <summary>While the guilds fight for it, the pairs; before and after, the prizes.</summary>
    private static void OnClickGuildWarRewardUI()
    {
        var isOn = GuildWarManager.Instance.GuildWarTimeStep is >= GuildWarTimeStep.GWTS.ELIGIBILITY and <= GuildWarTimeStep.GWTS.FINAL_MATCH_BEG;
        LinkNavigationManager.OpenInFrontOfTown(isOn ? "GuildWarVSInfoUI" : "GuildWarRewardUI");
    }

    private void OnClickOpenAcOpenServer()
    {
        AcOpenServerManager.Instance.IsHideTownFX = true;
        StopEffect(ref AcOpenServerFXID);
        LinkNavigationManager.OpenAcOpenServerUI();
    }

    private static void OnClickBtnQuit()
    {
        if (IsGuildField)
        {
            EventDispatcher.Broadcast(CityManagerEvent.ExitGuildField);
        }
        else if (IsGuildWarCity)
        {
            GuildWarManager.Instance.SendLeaveWaitingRoomReq();
        }
    }

    private void OnClickRedBagBtn()
    {
        if (isCanClickRedBag)
        {
            isCanClickRedBag = false;
            SetRedBagTimeCoundDown();
            RedBagManager.Instance.SendGetRedPacketReq();
        }
    }

    /// <summary>The answers are given in the guild's chat.</summary>
    private static void OnClickGuildAnswerBtn()
    {
        const int Guild = 2;
        UIBaseHelp.AddCustomData("ChatUI", Guild);
        LinkNavigationManager.OpenInFrontOfTown("ChatUI");
    }

    /// <summary>What can be had for nothing, in a menu beside the button.</summary>
    private void OnClickBenefitsBtn()
    {
        var benefits = FindBenefits();
        if (benefits.Count == 0)
        {
            return;
        }
        var menu = UIManagerControl.Instance.OpenUI("PopButtonsAdjustUI", UINodesManager.MiddleUIRoot)!;
        menu.Transform.Position = FindTransform("BenefitsButton").Position with { Z = menu.Transform.Position.Z };
        PopButtonsAdjustUIViewModel.Instance.SetButtonInfos(benefits);
    }

    private static List<ButtonInfoData> FindBenefits()
    {
        var benefits = new List<ButtonInfoData>();
        Add(645009, IsOn(SystemID.SignIn), SignInManager.Instance.ChckeBadage(), LinkNavigationManager.OpenSignInUI);
        Add(530542, IsOn(SystemID.Gold) && SystemConfig.IsOpenPay, GoldBuyManager.Instance.remainingFreeTimes > 0, () => LinkNavigationManager.SystemLink(SystemID.Gold, true, null));
        Add(530543, IsOn(SystemID.OffHook), false, LinkNavigationManager.OpenOffHookUI);
        Add(530544, IsOn(SystemID.DayGift) && OperateActivityManager.Instance.isSevenDayOn(), SignInManager.Instance.CheckSeverSignBadage(), LinkNavigationManager.OpenSevenDayUI);
        Add(530545, DrawMachineManager.Instance.ActIsOpen, DrawMachineManager.Instance.IsShowRedPoint(), LinkNavigationManager.OpenDrawMachineUI);
        return benefits;

        static bool IsOn(int system) => SystemOpenManager.Instance.IsSystemOn(system) && !IsHidden(system);

        void Add(int text, bool isThere, bool hasDot, Action open)
        {
            if (isThere)
            {
                benefits.Add(new ButtonInfoData
                {
                    buttonName = GameDataUtils.GetChineseContent(text),
                    onCall = open,
                    color = ButtonColorMgr.BTN.YELLOW,
                    isShowRedPoint = hasDot,
                });
            }
        }
    }
}
