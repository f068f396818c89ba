namespace Game;

/// <summary>The arena: the player's record, what the next level brings, and the way into a fight.</summary>
public class PVPUI : UIBase<PVPUI>
{
    private const int Title = 110017;
    private const int CrossTitle = 92000014;

    // Texts; of some there is another one for the server that several share.
    private const int PowerText = 530182;
    private const int MoneyText = 530183;
    private const int CrossMoneyText = 201305073;
    private const int NoPlaceText = 530184;
    private const int PlaceText = 530185;
    private const int RulesHead = 503013;
    private const int RuleText = 503015;
    private const int CrossRuleText = 201305072;
    private const int NextHead = 503016;
    private const int NextText = 288100101;
    private const int SeasonHead = 503017;
    private const int ChampionHead = 503018;
    private const int RulesTitle = 503011;
    private const int CrossRulesTitle = 201305074;
    private const int RankingText = 530181;

    /// <summary>Below this score nobody is told his place.</summary>
    private const int LeastScore = 300;

    private static PVPManager Manager => PVPManager.Instance;

    public void UpdateUI()
    {
        if (Manager.PVPData is not { } own || EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        var level = Manager.GetIntegralLevel(own.score);
        SetText("leveValue", $"{self.Name}  Lv.{self.Lv}");
        SetText("fightValue", Words.Of(PowerText, self.CityBaseAttrs.Fighting));
        SetText("pvpCoinValue", Words.Of(PVPManager.IsKuaFu ? CrossMoneyText : MoneyText, own.rewardNum));
        SetText("RankingValue", own.rank != 0 && own.score >= LeastScore ? Words.Of(PlaceText) + own.rank : Words.Of(NoPlaceText));
        SetText("integralValue", own.score.ToString());
        SetText("LevelName", Words.Of(level.name));
        SetText("achieveRange", $"( {level.min}~{(level.max == int.MaxValue ? "" : level.max)} )");
        ResourceManager.SetIconSprite(FindComponent<Image>("achieveIcon"), Manager.GetIntegralByScore(own.score, true));
        UpdateChallengeUI();
    }

    public void UpdateChallengeUI()
    {
        SetText("ChallengeRuleDescTitleText", Words.Of(RulesHead));
        SetText("ChallengeRuleDescText", Words.Of(PVPManager.IsKuaFu ? CrossRuleText : RuleText));
        SetText("ChallengeTitleTextText", Words.Of(NextHead));
        SetText("ChallengeActivityTimeName", Words.Of(SeasonHead));
        SetText("ChallengeWinnerTitleNameText", Words.Of(ChampionHead));
        if (Manager.GetNextLevel() is { } next)
        {
            SetText("ChallengeIntergralDescText", Words.Of(NextText, Words.Of(next.name)));
        }
        if (Manager.GetChallengeRewardTitleCfg() is { } title)
        {
            ResourceManager.SetSprite(FindComponent<Image>("RewardTitleImg"), GameDataUtils.GetIcon(title.icon));
        }
        var rewards = Manager.GetChallengeIntegralRewards();
        var cells = FindComponent<ListPool>("ChallengeRewardItemsList");
        cells.Create(rewards.Count, index => cells.GetItemComponent<RewardItem>(index).SetRewardItem(rewards[index].Item, rewards[index].Count));
    }

    public void UpdateSeasonTimeText() => SetText("ChallengeActivityTimeText", Manager.GetSeasonTimeText());

    public void OnClickPVPRanking() => PVPRankingUI.OpenView()?.RefreshUI(
        Words.Of(RankingText, PVPManager.RankingSize), Manager.SendRankingReq);

    public void OnClickPVP()
    {
        if (!InstanceManagerUI.IsPetLimit())
        {
            Manager.SendStartChallengeReq();
        }
    }

    public void OnClickShop() => LinkNavigationManager.OpenPVPShopUI(PVPManager.IsKuaFu);

    public void OnClickIntergralInstruction()
    {
        var title = PVPManager.IsKuaFu ? CrossRulesTitle : RulesTitle;
        SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, title, title + 1);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("PVPRanking", OnClickPVPRanking);
        On("PVPButton", OnClickPVP);
        On("PVPShop", OnClickShop);
        On("PVPIntergralInstruction", OnClickIntergralInstruction);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.PVPUpdateUI, () =>
        {
            UpdateUI();
            UpdateSeasonTimeText(); // a season may have ended
        });
        ListenWhileShown(EventNames.OnGetRoleAttrChangedNty, UpdateUI);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, PVPManager.IsKuaFu ? CrossTitle : Title, back: KuaFuActivityManager.Instance.FindWayBack(this));
        CurrenciesUIViewModel.Instance.ShowCurrenciesClass = !PVPManager.IsKuaFu;
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI(PVPInstance.PVPInstanceDataID);
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            FindComponent<DressedModel>("Self").Show(self.ExteriorUnit);
        }
        UpdateUI();
        UpdateSeasonTimeText();
        Manager.SendRankingReq(); // others may have passed him
    }
}
