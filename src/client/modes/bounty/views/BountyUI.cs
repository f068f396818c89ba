namespace Game;

/// <summary>The board with the posters: today's task and the urgent one, what their stars bring, and the boxes that were won.</summary>
public class BountyUI : UIBase<BountyUI>
{
    private const int Title = 786701;
    private const string Owner = nameof(BountyUI);

    // Words.
    private const int ScoreText = 513631;
    private const int FullTitle = 513640;
    private const int FullText = 513641;
    private const int CancelText = 500012;
    private const int ConfirmText = 500011;
    private const int MatchText = 513632;
    private const int StopText = 513637;
    private const int NobodyText = 530196;
    private const int DailyRulesTitle = 513655;
    private const int DailyRulesText = 513653;
    private const int UrgentRulesTitle = 513656;
    private const int UrgentRulesText = 513654;

    /// <summary>With more boxes than these a further one is lost.</summary>
    private const int RoomForBoxes = 3;

    private const int LongestMatch = 9999;

    private static readonly (int Effect, int Depth)[] Effects = [(1706, 2002), (1707, 2002), (1708, 2003)];

    private readonly List<int> FxUidList = [];
    private List<BountyProductionItem> ProductionItems;
    private DetailDaily detailDaily;
    private DetailUrgent detailUrgent;

    private static BountyManager Manager => BountyManager.Instance;

    public void RefreshUI()
    {
        if (Manager.Info is not { } info)
        {
            return;
        }
        for (var i = 0; i < ProductionItems.Count; i++)
        {
            var box = info.productions.ElementAtOrDefault(i);
            ProductionItems[i].SceneObject.SetActive(box != null);
            if (box != null)
            {
                ProductionItems[i].UpdateData(box);
            }
        }
        ShowPart("NoProduction", info.productions.Count == 0);
        SetText("Score", Words.Of(ScoreText, info.score));
        detailDaily.UpdateUI();
        detailUrgent.UpdateUI();
        ShowTab();
    }

    public void OnSecondsPast()
    {
        if (Manager.Info != null)
        {
            detailDaily.OnSecondPass();
            detailUrgent.OnSecondPass();
        }
    }

    public void OnTeamAotoMatch(bool isQuick)
    {
        if (isQuick || !SceneObject.ActiveInHierarchy || TeamManager.Instance.OpenMatchUI() is not { } view)
        {
            return;
        }
        view.Title.Content = Words.Of(MatchText);
        view.ButtonText.Content = Words.Of(StopText);
        ResourceManager.SetIconSprite(view.TipsImage, "zhengzaiqianwangmudidi");
        view.time = LongestMatch;
    }

    public void OnTeamAotoMatchError(bool isQuick)
    {
        if (SceneObject.ActiveInHierarchy)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(NobodyText), 2, 2);
            TeamManager.Instance.CloseMatchUI();
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        ProductionItems = [.. FindTransform("Productions").SceneObject.GetComponentsInChildren<BountyProductionItem>(true)];
        detailDaily = FindComponent<DetailDaily>("DetailDaily");
        detailUrgent = FindComponent<DetailUrgent>("DetailUrgent");
        On("ButtonDaily", () => Select(true));
        On("ButtonUrgent", () => Select(false));
        OnSingle("ButtonExecute", Execute);
        On("ButtonRank", Manager.SendRankList);
        On("ButtonDesc", static () => SpecialInstanceDescUI.Open(
            UINodesManager.MiddleUIRoot, Manager.isSelectDaily ? DailyRulesTitle : UrgentRulesTitle, Manager.isSelectDaily ? DailyRulesText : UrgentRulesText));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.BountyRefreshUI, RefreshUI);
        Listen(TimeManagerEvent.UnscaleSecondPast, OnSecondsPast);
        Listen<bool>(EventNames.TeamAotoMatchSpecial, OnTeamAotoMatch);
        Listen<bool>(EventNames.TeamAotoMatchError, OnTeamAotoMatchError);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        RefreshUI();
        foreach (var (effect, depth) in Effects)
        {
            FxUidList.Add(FXSpineManager.Instance.PlaySpine(effect, FindTransform("Effects"), Owner, depth));
        }
    }

    protected override void OnDisable()
    {
        FxUidList.ForEach(static uid => FXSpineManager.Instance.DeleteSpine(uid, true));
        FxUidList.Clear();
        base.OnDisable();
    }

    private void Select(bool isDaily)
    {
        Manager.isSelectDaily = isDaily;
        ShowTab();
    }

    private void ShowTab()
    {
        var isDaily = Manager.isSelectDaily;
        ResourceManager.SetIconSprite(FindComponent<Image>("ButtonDaily"), isDaily ? "bvrt_btdaily_1" : "bvrt_btdaily_2");
        ResourceManager.SetIconSprite(FindComponent<Image>("ButtonUrgent"), isDaily ? "bvrt_bturgent_2" : "bvrt_bturgent_1");
        detailDaily.SceneObject.SetActive(isDaily);
        detailUrgent.SceneObject.SetActive(!isDaily);
    }

    /// <summary>For the day's task a further box may be lost, if the player says so.</summary>
    private static void Execute()
    {
        if (Manager.Info is not { } info || InstanceManagerUI.IsPetLimit() || BackpackManager.Instance.ShowBackpackFull())
        {
            return;
        }
        var isFull = info.productions.Count > RoomForBoxes;
        if (!isFull)
        {
            Manager.SendAcceptTask(Manager.isSelectDaily ? info.taskId : info.urgentTaskId);
        }
        else if (Manager.isSelectDaily)
        {
            Dialog.Ask(FullText, () => Manager.SendAcceptTask(info.taskId), yesButton: ConfirmText, noButton: CancelText, title: FullTitle);
        }
        else
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(FullText), 1, 2);
        }
    }
}
