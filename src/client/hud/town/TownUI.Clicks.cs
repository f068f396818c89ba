using Package;

namespace Game;

/// <summary>Where the buttons lead.</summary>
public partial class TownUI
{
    public void OnClickDynamicActBtn() => EntranceOf("DynamicActBtn").Press();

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
        On("ButtonOpenTask", OnClickOpenTask);
        On("ButtonOpenTeam", OnClickOpenTeam);

        On("TalkBubble", MainTaskManager.Instance.NormalTalkUI);
        On("TaskBubble", LinkNavigationManager.OpenZeroTaskUI);
        On("GuildWarBubble", () => ClickButtonGuildWarBubbleAction?.Invoke());
        On("WildBossBubble", () => ClickButtonWildBossBubbleAction?.Invoke());
        On("WorldBossBubble", () => ClickButtonWorldBossBubbleAction?.Invoke());
        On("TransactionBubble", () => ClickButtonTransactionBubbleAction?.Invoke());

        On("GuildAnswerBtn", static () => ChatManager.Instance.OpenChatUI(ChannelBit.Guild)); // answers are given there
        On("BtnBeStrongerTip", StrongerManager.Instance.GetPromoteWayButtons);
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
        Attention.End(ref bossBookFxID);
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
        Attention.End(ref AcOpenServerFXID);
        LinkNavigationManager.OpenAcOpenServerUI();
    }

    private void OnClickBenefitsBtn() => BenefitsMenu.Open(FindTransform("BenefitsButton"));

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
}
