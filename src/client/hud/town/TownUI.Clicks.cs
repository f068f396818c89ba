using Package;

namespace Game;

/// <summary>Where the buttons lead.</summary>
public partial class TownUI
{
    private bool isCanClickRedBag = true;

    private void BindClicks()
    {
        Entrances.ForEach(entrance => On(entrance.Button, entrance.Press));
        // These lie over their buttons.
        On("VipButton", OnClickVIP);
        On("RankUpButtonGuide", EntranceOf("RankUp").Press);
        On("GodWeaponButtonGuide", EntranceOf("GodWeaponButton").Press);

        On("HeadIcon", OnClickHead);
        On("RolePanel", static () => RoleUI.OpenView());
        On("ButtonNetDisconnect", () => NetworkManager.Instance.ShutDownAndReconnectAllServer());
        On("VelkoraNews", OnClickVelkoraNews);
        On("VelkoraFacebook", SDKManager.Instance.OpenVelkoraFacebook);
        On("btnSwitch", () => SwitchRightMoreButton(null));
        On("BtnSwitchTopRight", () => SwitchTopRightButton(false));
        On("btnSwitchBottom", () => OnClickRightBottom(SceneObject));
        On("ButtonOpenTask", () => OnClickOpenTask(SceneObject));
        On("ButtonOpenTeam", () => OnClickOpenTeam(SceneObject));
        On("BtnTaskTeamSwitch", () => SwitchTaskTeamButton(SceneObject));

        On("TalkBubble", MainTaskManager.Instance.NormalTalkUI);
        On("TaskBubble", LinkNavigationManager.OpenZeroTaskUI);
        On("GuildWarBubble", () => ClickButtonGuildWarBubbleAction?.Invoke());
        On("WildBossBubble", () => ClickButtonWildBossBubbleAction?.Invoke());
        On("WorldBossBubble", () => ClickButtonWorldBossBubbleAction?.Invoke());
        On("TransactionBubble", () => ClickButtonTransactionBubbleAction?.Invoke());

        On("KuaFuBeInvitedTip", () => Show("KuaFuBeInvitedTip", false));
        On("TeamBeInvitedTip", OnClickTeamBeInvited);
        On("guildApplicationTip", OnClickGuildApplicationTip);
        On("GuildAnswerBtn", static () => ChatManager.Instance.OpenChatUI(ChannelBit.Guild)); // answers are given there
        On("BtnBeStrongerTip", StrongerManager.Instance.GetPromoteWayButtons);
        On("BtnUpdate", () => DialogUpdateUIViewModel.Instance.ShowAsOKCancel());
        On("BtnGotoUpdate", LinkNavigationManager.OpenUpdateGiftUI);
        On("RedBagBtn", OnClickRedBagBtn);
        On("WildBossQueueInfoBtn", () => EventDispatcher.Broadcast(WildBossManagerEvent.ShowQueue));
        On("GuildWarCityMessageBtn", LinkNavigationManager.OpenGuildWarInfoUI);
        On("BtnQuit", OnClickBtnQuit);
    }

    private static void OnClickHead()
    {
        if (!IsBarred)
        {
            LinkNavigationManager.SystemLink(SystemID.Role, true, null);
        }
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

    private List<ButtonInfoData> FindBenefits()
    {
        var benefits = new List<ButtonInfoData>();
        Add(645009, IsOn(SystemID.SignIn), SignInManager.Instance.ChckeBadage(), LinkNavigationManager.OpenSignInUI);
        Add(530542, IsOn(SystemID.Gold) && SystemConfig.IsOpenPay, GoldBuyManager.Instance.remainingFreeTimes > 0, () => LinkNavigationManager.SystemLink(SystemID.Gold, true, null));
        Add(530543, IsOn(SystemID.OffHook), false, LinkNavigationManager.OpenOffHookUI);
        Add(530544, IsOn(SystemID.DayGift) && OperateActivityManager.Instance.isSevenDayOn(), SignInManager.Instance.CheckSeverSignBadage(), LinkNavigationManager.OpenSevenDayUI);
        Add(530545, DrawMachineManager.Instance.ActIsOpen, DrawMachineManager.Instance.IsShowRedPoint(), LinkNavigationManager.OpenDrawMachineUI);
        Add(709541, IsOn(SystemID.ActivityCenter), false, LinkNavigationManager.OpenActivityCenterUI);
        Add(785130, benefits.Count > 0, AchievementManager.Instance.CanClaimAny, LinkNavigationManager.OpenAchievementUI); // without a system of their own they come with the first of the others
        return benefits;

        bool IsOn(int system) => SystemOpenManager.Instance.IsSystemOn(system) && !SystemOpenManager.Instance.IsSystemHideEntrance(system);

        void Add(int text, bool isThere, bool hasDot, Action open)
        {
            if (isThere)
            {
                benefits.Add(new ButtonInfoData
                {
                    buttonName = Words.Of(text),
                    onCall = open,
                    color = ButtonColorMgr.BTN.YELLOW,
                    isShowRedPoint = hasDot,
                });
            }
        }
    }
}
