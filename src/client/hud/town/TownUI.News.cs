using GameData;

namespace Game;

/// <summary>Who is at hand, what the team says, and what the role waits for.</summary>
public partial class TownUI
{
    private const int WheelTicket = 1501001;

    private Action? ClickButtonGuildWarBubbleAction;
    private Action? ClickButtonWildBossBubbleAction;
    private Action? ClickButtonWorldBossBubbleAction;
    private Action? ClickButtonTransactionBubbleAction;
    private SceneObject wildBossQueueInfoBtn;
    private Text wildBossQueueInfoBtnText;
    private Text wildBossQueueInfoBtnNum;
    private ChatInfo2Bubble teamChatTip;

    /// <summary>The prompt to rate the game waits for the end of a fight.</summary>
    private static bool g_fiveStarPraiseControl;

    private static int g_fiveStarPraiseDiamonds;

    /// <summary>Somebody to talk to. Who trades shows the goods as well.</summary>
    public void UpdateTalkBubble(bool isShow, int id)
    {
        Show("TalkBubble", isShow);
        CheckActiveNpcShopButton(isShow, id);
    }

    public void UpdateTaskBubble(bool isShow) => Show("TaskBubble", isShow && MainTaskManager.Instance.HasNpcId(MainTaskManager.Instance.ZeroTaskNpcId));

    public void ShowWildBossBubble(bool isShow, Action? clickCallback) => ShowBubble("WildBossBubble", isShow, ClickButtonWildBossBubbleAction = clickCallback);

    public void ShowWorldBossBubble(bool isShow, Action? clickCallback) => ShowBubble("WorldBossBubble", isShow, ClickButtonWorldBossBubbleAction = clickCallback);

    public void ShowGuildWarBubble(bool isShow, Action? clickCallback) => ShowBubble("GuildWarBubble", isShow, ClickButtonGuildWarBubbleAction = clickCallback);

    public void ShowTransactionBubble(bool isShow, Action? clickCallback) => ShowBubble("TransactionBubble", isShow, ClickButtonTransactionBubbleAction = clickCallback);

    /// <summary>What a team-mate says. With the team's panel open it stands beside his head instead.</summary>
    public void UpdateTeamChatTip(ChatManager.ChatInfo? chatInfo)
    {
        var isFromMate = chatInfo?.sender_uid > 0 && chatInfo.sender_uid != EntityWorld.Instance.EntSelf?.ID;
        teamChatTip.Say(isFromMate && taskAndTeam.IsTask ? chatInfo : null);
    }

    public void UpdateTeamBasicInfo()
    {
        var isLeader = TeamBasicManager.Instance.MyTeamData is { } team && team.LeaderID == EntityWorld.Instance.EntSelf?.ID;
        Show("IamLeaderIcon", isLeader);
        UpadateAskForJoinList();
    }

    public void UpadateAskForJoinList() => Show("ButtonOpenTeamBadge", TeamBasicManager.Instance.AskForJoinTeamList.Count > 0);

    /// <param name="curWaitingNum">those ahead; below 0 the wait is over</param>
    public void OnWildBossWaitingNumChanged(int rank, string name, int curWaitingNum)
    {
        wildBossQueueInfoBtn.SetActive(curWaitingNum >= 0);
        wildBossQueueInfoBtnText.Content = Words.Of(505172, rank, name);
        wildBossQueueInfoBtnNum.Content = Words.Of(505173, curWaitingNum);
    }

    /// <summary>Asks to rate the game, after the fight if there is one.</summary>
    public void OnFiveStarPraiseShow(int diamondCounts)
    {
        g_fiveStarPraiseDiamonds = diamondCounts;
        g_fiveStarPraiseControl = EntityWorld.Instance.EntSelf is { IsInBattle: true };
        Log.Info(g_fiveStarPraiseControl ? "在战斗中，延迟五星好评" : "弹出五星好评");
        if (!g_fiveStarPraiseControl)
        {
            OpenFiveStarPraise();
        }
    }

    private static void OpenFiveStarPraise()
    {
        UIBaseHelp.AddCustomData("FiveStarScoreUI", g_fiveStarPraiseDiamonds);
        LinkNavigationManager.OpenInFrontOfTown("FiveStarScoreUI");
    }

    private void BindNews()
    {
        wildBossQueueInfoBtn = FindTransform("WildBossQueueInfoBtn").SceneObject;
        wildBossQueueInfoBtnText = FindComponent<Text>("WildBossQueueInfoBtnText");
        wildBossQueueInfoBtnNum = FindComponent<Text>("WildBossQueueInfoBtnNum");
        teamChatTip = FindComponent<ChatInfo2Bubble>("TownChatInfoBubble");
    }

    private void AddNewsListeners()
    {
        Listen<int>(EventNames.UserFiveStarPraise, OnFiveStarPraiseShow);
        Listen(EventNames.UpadateAskForJoinList, UpadateAskForJoinList);
        Listen(EventNames.UpdateTeamBasicInfo, UpdateTeamBasicInfo);
        Listen(EventNames.LeaveTeamNty, UpdateTeamBasicInfo);
        Listen<ChatManager.ChatInfo?>(EventNames.UpdateTeamChatTip, UpdateTeamChatTip);
        Listen<int, string, int>(WildBossManagerEvent.OnSingleWaitingNumChanged, OnWildBossWaitingNumChanged);
        Listen<int, string, int>(WildBossManagerEvent.OnMultiWaitingNumChanged, OnWildBossWaitingNumChanged);
        Listen(EventNames.BigWheelInfoNty, OnBigWheelShow);
        Listen(EventNames.OnYokeLevelChanged, YokeManager.Instance.TryShowYokeLvupUI);
    }

    private void ShowNews()
    {
        var near = MainTaskManager.Instance.NpcId;
        UpdateTalkBubble(GameTables.Instance.Row<NPC>(near) is { function.Count: 0, word.Count: > 0 }, near);
        UpdateTaskBubble(true);
        OnBigWheelShow();
        var (wild, world, war, trade) = (WildBossManager.Instance, WorldBossManager.Instance, GuildWarManager.Instance, TransactionNPCManager.Instance);
        ShowWildBossBubble(wild.IsWaitForUI, wild.IsWaitForUI ? wild.OnClickChallengeUI : null);
        ShowWorldBossBubble(world.IsWaitForUI, world.IsWaitForUI ? world.OnClickChallengeUI : null);
        ShowGuildWarBubble(war.IsWaitForUI, war.IsWaitForUI ? war.OnClickChallengeUI : null);
        ShowTransactionBubble(trade.IsWaitForUI, trade.IsWaitForUI ? trade.OnClickChallengeUI : null);
        InitWildBossWaiting();
        if (IsGuildField && !GuildManager.Instance.IsGuildFieldOpen)
        {
            GuildManager.Instance.ShowForceExitGuildFieldUI();
        }
        if (g_fiveStarPraiseControl)
        {
            g_fiveStarPraiseControl = false;
            OpenFiveStarPraise();
        }
    }

    private void ShowBubble(string bubble, bool isShow, Action? _) => Show(bubble, isShow);

    private void OnBigWheelShow()
    {
        var wheel = BigWheelManager.Instance.BigWheelInfo;
        ShowEntrance("BigWheel");
        Show("BigWheelBubble", wheel != null && BackpackManager.Instance.OnGetGoodCount(WheelTicket) >= wheel.costitemnum);
    }

    private void InitWildBossWaiting()
    {
        var bosses = WildBossManager.Instance;
        if (bosses.IsSingleBossWaiting)
        {
            OnWildBossWaitingNumChanged(bosses.SingleBossWaitingBossRank, bosses.SingleBossWaitingBossName, bosses.SingleBossWaitingNum);
        }
        else if (bosses.IsMultiBossWaiting)
        {
            OnWildBossWaitingNumChanged(bosses.MultiBossWaitingBossRank, bosses.MultiBossWaitingBossName, bosses.MultiBossWaitingNum);
        }
    }
}
