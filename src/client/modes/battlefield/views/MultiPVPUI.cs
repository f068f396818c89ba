namespace Game;

/// <summary>The way to the battlefield: its hours, what a fight and the day's deeds bring, and the button that looks for others.</summary>
public class MultiPVPUI : UIBase<MultiPVPUI>
{
    private const int Header = 786401;      // IconCode
    private const int CrossHeader = 92000016;

    // Words.
    private const int LevelText = 503102;
    private const int TimesText = 503103;
    private const int UnlimitedText = 530161;
    private const int RemainText = 510116;
    private const int NotLeaderText = 530160;
    private const int RulesTitle = 503101;
    private const int RulesText = 786415;

    private ListPool rewardItemsListPool;
    private ListPool multiPvpRewardListPool;
    private TimeCountDown? remainTimeCD;

    private static MultiPVPManager Manager => MultiPVPManager.Instance;

    public void RefreshUI()
    {
        UpdateMultiPVPActInfo();
        UpdateMultiPvpRewardList();
    }

    public void RemoveRemainTimeCD()
    {
        remainTimeCD?.Dispose();
        remainTimeCD = null;
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewardItemsListPool = FindComponent<ListPool>("RewardItemsList");
        multiPvpRewardListPool = FindComponent<ListPool>("MultiPvpRewardListPool");
        On("PVPShop", static () => LinkNavigationManager.OpenPVPShopUI(Manager.IsKuaFu));
        On("PVPRules", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, RulesTitle, RulesText));
        OnSingle("BtnMatch", OnClickBtnMatch);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnMultiPvpDailyRewardInfoNty, UpdateMultiPvpRewardList);
        ListenWhileShown(EventNames.ActivityAnnounce, UpdateMultiPVPActInfo);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Manager.IsKuaFu ? CrossHeader : Header, back: KuaFuActivityManager.Instance.FindWayBack(this));
        CurrenciesUIViewModel.Instance.ShowCurrenciesClass = !Manager.IsKuaFu;
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        RefreshUI();
    }

    protected override void OnDisable()
    {
        RemoveRemainTimeCD();
        base.OnDisable();
    }

    private void OnClickBtnMatch()
    {
        var team = Manager.IsKuaFu ? TeamBasicManager.Instance.MyTeamData_KuaFu : TeamBasicManager.Instance.MyTeamData;
        if (team == null || team.LeaderID == EntityWorld.Instance.EntSelf?.ID)
        {
            Manager.OnClickMatch();
        }
        else
        {
            Toast.Show(NotLeaderText);
        }
    }

    private void UpdateMultiPVPActInfo()
    {
        if (ActivityCenterManager.GetActivityCfgData((int)ActivityType.MultiPVP) is not { } row)
        {
            return;
        }
        SetText("TextLvLimitName", Words.Of(LevelText, row.minLv));
        SetText("TextJoinTimeName", Words.Of(TimesText, row.num < 1 ? Words.Of(UnlimitedText) : row.num));
        SetText("TextOpenTime", Manager.GetMultiPvpOpenTimeText(0));
        SetText("TextOpenTime2", Manager.GetMultiPvpOpenTimeText(1));
        rewardItemsListPool.Create(row.award.Count, index => rewardItemsListPool.GetItemComponent<RewardItem>(index).SetRewardItem(row.award[index], -1));
        var seconds = Manager.GetActivityRemainTime();
        Enable("BtnMatch", seconds > 0);
        SetRemainTimeCD(seconds);
    }

    private void UpdateMultiPvpRewardList()
    {
        var rewards = Manager.MultiPvpRewardInfoList;
        multiPvpRewardListPool.Create(rewards.Count, index => multiPvpRewardListPool.GetItemComponent<MultiPVPRewardItem>(index).UpdateUIData(rewards[index], true));
    }

    private void SetRemainTimeCD(int remainTime)
    {
        RemoveRemainTimeCD();
        SetText("TextRemainTime", "");
        if (remainTime > 0)
        {
            remainTimeCD = new TimeCountDown(remainTime, TimeFormat.HHMMSS, ShowRest, UpdateMultiPVPActInfo, true);
            ShowRest();
        }

        void ShowRest() => SetText("TextRemainTime", Words.Of(RemainText).Replace("{s1}", remainTimeCD!.GetTime()));
    }
}
