using GameData;
using Package;

namespace Game;

/// <summary>The way into the pyramid: its stages, what the first places and one's own points bring, and the button that goes in.</summary>
public class PyramidGangFightUI : UIBase<PyramidGangFightUI>
{
    private const int Header = 110051;      // IconCode
    private const int CrossHeader = 92000013;
    private const int Tiers = 3;
    private const int WinnersTitle = 29;

    // Words.
    private const int HelpTitle = 503227;
    private const int CrossHelpTitle = 201305076;
    private const int RankingTitle = 503217;
    private const int RewardTitle = 503210;
    private const int StageText = 503201;
    private const int CanNotJoinText = 503205;
    private const int NoRankText = 530142;

    private ListPool rewardItemsListPool;
    private ListPool scoreRankingRewardListPool;
    private ListPool stepInfoListPool;
    private TimeCountDown? stepRemainTimeCD;

    private static PyramidGangFightManager Manager => PyramidGangFightManager.Instance;

    public void RefreshUI()
    {
        Manager.SendGetPyramidPvpRankReq();
        OnStepChanged();
    }

    public void RemoveStepRemainTimeCD()
    {
        stepRemainTimeCD?.Dispose();
        stepRemainTimeCD = null;
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewardItemsListPool = FindComponent<ListPool>("ActivityRewardItemsList");
        scoreRankingRewardListPool = FindComponent<ListPool>("ScoreRankingListPool");
        stepInfoListPool = FindComponent<ListPool>("StepInfoList");
        On("PVPDescBtn", static () =>
        {
            var title = Manager.IsKuaFu ? CrossHelpTitle : HelpTitle;
            SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, title, title + 1);
        });
        On("PyramidRankBtn", OnClickScoreRankingBtn);
        OnSingle("BtnStartFight", Manager.SendEnterPyramidPvpBattleReq);
        if (GameTables.Instance.Row<ChengHao>(WinnersTitle) is { } title)
        {
            ResourceManager.SetSprite(FindComponent<Image>("RewardTitleImg"), GameDataUtils.GetIcon(title.icon));
        }
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnPyramidPvpStepNty, RefreshUI); // with a new hour all points begin anew
        ListenWhileShown(EventNames.ActivityAnnounce, OnStepChanged);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, RefreshUI);
        Listen(EventNames.OnGetPyramidPvpRankRes, () =>
        {
            UpdateActivityRewardData();
            UpdateMyRankingData();
        });
        Listen(EventNames.OnOpenPyramidPvpScoreAwardRes, UpdateActivityRewardData);
        Listen(EventNames.OnPyramidPvpMyRankNty, UpdateMyRankingData);
        Listen(ParticularCityAttrChangedEvent.LvChanged, UpdateCanNotJoinTip);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Manager.IsKuaFu ? CrossHeader : Header, back: KuaFuActivityManager.Instance.FindWayBack(this));
        CurrenciesUIViewModel.Instance.ShowCurrenciesClass = !Manager.IsKuaFu;
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        SetPyramidRankingRewardData();
        RefreshUI();
    }

    protected override void OnDisable()
    {
        RemoveStepRemainTimeCD();
        base.OnDisable();
    }

    private static LuanDouPaiMingJiangLi? FindTier(int place) => CrossTable<LuanDouPaiMingJiangLi, LuanDouPaiMingJiangLi_Cross, LuanDouPaiMingJiangLi_Local>.Row(place);

    private static void OnClickScoreRankingBtn()
    {
        if (PVPRankingUI.OpenView() is { } view)
        {
            view.RefreshUI(Words.Of(RankingTitle), view.UpdatePyramidRankingList);
        }
    }

    private static void ShowTier(int place)
    {
        if (FindTier(place) is { dropId: >= 0 and var rule } && DropUtil.GetDropGoodsByDropID(rule) is { Count: > 0 } goods
            && UIManagerControl.Instance.OpenUI("RewardUI", UINodesManager.MiddleUIRoot) is RewardUI view)
        {
            view.SetAsLastSibling();
            view.SetRewardItem(Words.Of(RewardTitle), goods, true, false, null);
        }
    }

    private void OnStepChanged()
    {
        SetStepInfoData();
        UpdateStepRemainTimeCD(Manager.GetStepRemainCDTime());
        UpdateCanNotJoinTip();
    }

    /// <summary>Their times are those of the hours that run.</summary>
    private void SetStepInfoData()
    {
        var stages = CrossTable<LuanDouZhanChangPeiZhi, LuanDouZhanChangPeiZhi_Cross, LuanDouZhanChangPeiZhi_Local>.All;
        stepInfoListPool.Create(stages.Count, index =>
        {
            var stage = stages[index].stage;
            stepInfoListPool.GetItemComponent<PyramidStageItem>(index).Show(
                Words.Of(StageText, stage), Manager.GetActivityDurationTimeByStep(stage), Manager.GetJoinInQulificationByStep(stage));
        });
    }

    private void SetPyramidRankingRewardData() => scoreRankingRewardListPool.Create(Tiers, index =>
    {
        if (FindTier(index + 1) is { } row)
        {
            scoreRankingRewardListPool.GetItemComponent<PyramidTierItem>(index).Show(row, () => ShowTier(index + 1));
        }
    });

    private void UpdateStepRemainTimeCD(int second)
    {
        RemoveStepRemainTimeCD();
        ShowRest(second > 0 ? TimeConverter.GetTime(second, TimeFormat.HHMMSS) : null);
        if (second > 0)
        {
            stepRemainTimeCD = new TimeCountDown(second, TimeFormat.HHMMSS, () => ShowRest(stepRemainTimeCD!.GetTime()), () => ShowRest("0"), true);
        }

        void ShowRest(string? rest) => SetText("TextRemainTimeNow", rest == null ? "" : Manager.GetActivityStepTimeStr() + rest);
    }

    private void UpdateCanNotJoinTip()
    {
        var canJoin = Manager.CheckCanJoinActivity();
        SetText("CanNotJoinTipText", canJoin ? "" : Words.Of(CanNotJoinText));
        ShowPart("BtnStartFight", canJoin);
        Enable("BtnStartFight", Manager.IsRunning);
    }

    private void UpdateMyRankingData()
    {
        SetText("MyScoreText", Manager.CurrentGetScores.ToString());
        SetText("MyRankingText", Manager.MyPyramidScoreRankInfo is { rank: > 0 and var rank } ? rank.ToString() : Words.Of(NoRankText));
        UpdateCanNotJoinTip();
    }

    private void UpdateActivityRewardData()
    {
        var awards = Manager.PyramidScoreAwardInfoList;
        rewardItemsListPool.Create(awards.Count, index => rewardItemsListPool.GetItemComponent<MultiPVPRewardItem>(index).UpdateUIData(
            new MultiPvpDailyRewardInfoNty.MultiPvpRewardInfo
            {
                rewardId = awards[index].idx,
                getFlag = awards[index].Status == PyramidPvpScoreAwardInfo.Enum.HasGet,
                // Reached once is reached for the day, though the points are of one hour.
                process = awards[index].Status == PyramidPvpScoreAwardInfo.Enum.NotGet ? (int)Manager.CurrentGetScores : int.MaxValue,
            },
            false));
    }
}
