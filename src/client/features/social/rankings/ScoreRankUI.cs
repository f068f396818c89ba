using Package;

namespace Game;

/// <summary>The rankings by score: who did most this week, and the chest that waits for each place.</summary>
public class ScoreRankUI : UIBase<ScoreRankUI>
{
    private const int Title = 5620;
    private const int HelpTitles = 261000100;
    private const int HelpTexts = 261000200;
    private const int RewardTitle = 503210;
    private const int WithoutPlace = 1008012;

    /// <summary>The score of all lists together; that of the others is the next text.</summary>
    private const int TotalScore = 100000070;

    /// <summary>Seconds between two requests at least: a server that has nothing new yet says 0.</summary>
    private const int ShortestTime = 10;

    private ListPool m_ContentListPool;
    private TabRow tabs;
    private TimeCountDown? m_timer;

    private int Category => tabs.Chosen + 1;

    /// <summary>An answer that comes after the player has chosen another list, or has left, says nothing.</summary>
    public void OnUpdateRankBoard(GetVitalityRankRes down)
    {
        if (down.rankType != Category || !isVisible)
        {
            return;
        }
        ShowPart("NoRank", down.rankInfo.Count == 0);
        m_ContentListPool.Create(down.rankInfo.Count, row => m_ContentListPool.GetItemComponent<RankContentItem>(row).SetItem(down.rankInfo[row], ShowRewardUIByID));
        SetText("MyRankValue", down.myRank == 0 ? Words.Of(WithoutPlace) : down.myRank.ToString());
        SetText("MyScoreValue", down.myScore.ToString());
        UpdateTimer(down.refreshTime);
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_ContentListPool = FindComponent<ListPool>("Grid");
        tabs = FindTabs("Tab_", _ => AskForBoard());
        On("HelpBtn", () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot!, HelpTitles + Category, HelpTexts + Category));
    }

    protected override void AddListeners() => ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, AskForBoard);

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        tabs.Choose(0);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        m_timer?.Dispose();
        m_timer = null;
    }

    private void AskForBoard()
    {
        m_ContentListPool.Clear();
        SetText("MyScoreLabel", Words.Of(TotalScore + (tabs.Chosen == 0 ? 0 : 1)));
        ActivityScoreRankManager.Instance.SendGetVitalityRank(Category);
    }

    private void UpdateTimer(int seconds)
    {
        if (seconds < 0)
        {
            return;
        }
        m_timer?.Dispose();
        m_timer = new TimeCountDown(Math.Max(ShortestTime, seconds), TimeFormat.DHHMM_Chinese, ShowTime, AskForBoard, true);
        ShowTime();
    }

    private void ShowTime() => SetText("RefreshTimeValue", m_timer!.GetTime());

    /// <summary>What the chest may hold.</summary>
    private static void ShowRewardUIByID(int itemId)
    {
        if (BackpackManager.Instance.GetItem(itemId) is { } chest && DropUtil.GetGoodsOfChest(chest) is { Count: > 0 } rewards
            && UIManagerControl.Instance.OpenUI("RewardUI", UINodesManager.MiddleUIRoot) is RewardUI view)
        {
            view.SetAsLastSibling();
            view.SetRewardItem(Words.Of(RewardTitle), rewards, true, false, null);
        }
    }
}
