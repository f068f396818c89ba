namespace Game;

/// <summary>The buttons of the menus that open on other players: the same everywhere, with the same questions.</summary>
public static partial class PopButtonTabsManager
{
    public const string BUTTON_COLOR = ButtonColorMgr.BTN.YELLOW;

    /// <summary>Ways of <see cref="GetButtonInfoData"/>.</summary>
    private const int Market = 1;
    private const int RewardTask = 2;

    private const int CancelLabel = 505113;
    private const int FriendTitle = 530512;
    private const int IsBlockedText = 530219;
    private const int BlockLabel = 502019;
    private const int BlockQuestion = 502057;
    private const int DeleteLabel = 502029;
    private const int DeleteQuestion = 502056;
    private const int KickLabel = 506062;
    private const int KickQuestion = 506053;
    private const int AppointLabel = 788416;

    /// <summary>What one can do with somebody met anywhere. Nothing with oneself, nor with the game's own voice.</summary>
    public static List<ButtonInfoData> GetMenu(long roleId, string roleName)
    {
        if (roleId < 1 || roleId == EntityWorld.Instance.EntSelf?.ID)
        {
            return [];
        }
        List<ButtonInfoData> buttons =
            [.. GetMeeting(roleId), GetButtonData2PrivateTalk(roleId, roleName), GetButtonData2Black(roleId)];
        if (SystemOpenManager.IsSystemOn(SystemID.TownTeam))
        {
            buttons.Add(GetButtonData2TeamInvite(roleId));
        }
        return buttons;
    }

    /// <summary>To look at somebody, and to befriend him.</summary>
    /// <param name="show">makes room for the look at him</param>
    public static List<ButtonInfoData> GetMeeting(long roleId, Action? show = null) => FriendManager.Instance.IsRelationOfBuddy(roleId)
        ? [GetButtonData2Show(roleId, show)]
        : [GetButtonData2Show(roleId, show), GetButtonData2AddFriend(roleId)];

    /// <summary>Opens the menu beside what was touched; nothing without buttons.</summary>
    public static void Open(Transform place, List<ButtonInfoData> buttons)
    {
        if (buttons.Count > 0)
        {
            PopButtonsAdjustUIViewModel.Open(UINodesManager.MiddleUIRoot!);
            var menu = PopButtonsAdjustUIViewModel.Instance;
            menu.Transform.Position = place.Position with { Z = menu.Transform.Position.Z };
            menu.SetButtonInfos(buttons);
        }
    }

    public static ButtonInfoData GetButtonData2Show(long roleId, Action? callBack = null) => Make(502014, () =>
    {
        FriendManager.Instance.SendFindBuddy(roleId);
        callBack?.Invoke();
    });

    public static ButtonInfoData GetButtonData2AddFriend(long roleId) => Make(502017, () => FriendManager.Instance.SendAddBuddy(roleId));

    public static ButtonInfoData GetButtonData2PrivateTalk(long roleId, string roleName) => Make(502018, () =>
    {
        if (!IsBlocked(roleId))
        {
            ChatManager.Instance.OpenChatUI2ChannelPrivate(roleId, roleName);
        }
    });

    public static ButtonInfoData GetButtonData2Black(long roleId) => Make(BlockLabel, () => AskToBlock(roleId));

    public static ButtonInfoData GetButtonData2Delete(long roleId) => Make(DeleteLabel, () =>
        Dialog.Ask(DeleteQuestion, () => FriendManager.Instance.SendDelBuddy(roleId), yesButton: DeleteLabel, noButton: CancelLabel, title: FriendTitle));

    public static ButtonInfoData GetButtonData2TeamInvite(long roleID) => Make(516111, () =>
        Dialog.Ask(530514, () => TeamBasicManager.Instance.SendInvitePartnerReq(roleID)));

    /// <summary>The member has to go.</summary>
    public static ButtonInfoData GetButtonData2LeaveTeam(long roleID, string roleName) => Make(516112, () =>
        Dialog.Ask(Words.Of(516104, roleName.Plain()), () => TeamBasicManager.Instance.SendKickoffMemberReq(roleID)));

    /// <summary>Another member leads the team.</summary>
    public static ButtonInfoData GetButtonData2ChangeLeader(long roleId, string roleName) => Make(530515, () =>
        Dialog.Ask(Words.Of(516105, roleName.Plain()), () => TeamBasicManager.Instance.SendTeamChangeLeaderReq(roleId)));

    public static ButtonInfoData GetButtonData2GuildKick(long roleId, string roleName) => Make(KickLabel, () =>
        Dialog.Ask(Words.Of(KickQuestion, roleName.Plain()), () => GuildManager.Instance.SendKickOffGuildMember(roleId), yesButton: KickLabel, noButton: CancelLabel, title: KickLabel));

    /// <summary>Offers the titles that the player can give.</summary>
    public static ButtonInfoData GetButtonData2GuildAppoint(long roleId) => Make(AppointLabel, () =>
        GuildAppointmentTipUI.OpenView()?.Refresh(roleId));

    public static ButtonInfoData GetButtonDataTreasure1(Action? action) => Make(530516, action, () => LinkNavigationManager.OpenBossBookUI(0));

    public static ButtonInfoData GetButtonDataTreasure2(Action? action) => Make(530517, action, () => LinkNavigationManager.OpenBossBookUI(2));

    public static ButtonInfoData GetButtonDataFightBoss(Action? action) => Make(530518, action, InstanceManagerUI.OpenEliteDungeonUI);

    public static ButtonInfoData GetButtonDataRewardTask(Action? action) => Make(530519, action, LinkNavigationManager.OpenDailyTaskUI);

    public static ButtonInfoData GetButtonDataDarkTrial(Action? action) => Make(530520, action, LinkNavigationManager.OpenMultiPVEUI);

    public static ButtonInfoData GetButtonDataZeroCityTask(Action? action) => Make(530521, action, LinkNavigationManager.OpenZeroTaskUI);

    public static ButtonInfoData GetButtonDataXMarket(Action? action) => Make(530347, action, () => LinkNavigationManager.OpenXMarketUI());

    /// <summary>Where a missing thing can be had; null for a way that has no button.</summary>
    public static ButtonInfoData? GetButtonInfoData(int way, Action? action) => way switch
    {
        Market => GetButtonDataXMarket(action),
        RewardTask => GetButtonDataRewardTask(action),
        _ => null,
    };

    /// <param name="agreed">just before the server is told</param>
    internal static void AskToBlock(long roleId, Action? agreed = null)
    {
        if (IsBlocked(roleId))
        {
            return;
        }
        Dialog.Ask(BlockQuestion, Block, yesButton: BlockLabel, noButton: CancelLabel, title: FriendTitle);

        void Block()
        {
            agreed?.Invoke();
            FriendManager.Instance.SendMoveToBlackList(roleId);
        }
    }

    /// <summary>Tells the player so.</summary>
    internal static bool IsBlocked(long roleId)
    {
        var isBlocked = FriendManager.Instance.IsRelationOfBlack(roleId);
        if (isBlocked)
        {
            Toast.Show(IsBlockedText);
        }
        return isBlocked;
    }

    private static ButtonInfoData Make(int label, Action press) => new() { buttonName = Words.Of(label), color = BUTTON_COLOR, onCall = press };

    private static ButtonInfoData Make(int label, Action? before, Action open) => Make(label, () =>
    {
        before?.Invoke();
        open();
    });
}
