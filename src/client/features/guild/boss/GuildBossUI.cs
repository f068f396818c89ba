using GameData;

namespace Game;

/// <summary>The guild's boss: how it stands, who has done how much, and the one thing that the player can do now.</summary>
public class GuildBossUI : UIBase<GuildBossUI>
{
    private const int TitleText = 8400013;
    private const int RankingTitleText = 530928;
    private const int TipText = 515083;
    private const int RemainText = 530295;
    private const int ClearText = 530296;
    private const int ChallengeText = 530297;
    private const int CallText = 530298;
    private const int CallTipText = 515087;
    private const int RestText = 530299;
    private const int CallRestText = 506070;
    private const int ClearQuestion = 530294;
    private const int HelpTitle = 515062;
    private const int HelpText = 515061;
    private const int RewardTitle = 513163;
    private const int NoBossText = 515085;

    private readonly List<GuildBossRankingItem> guildBossHurtRankingList = [];
    private RolePreview preview;
    private ListPool killRewards;
    private int shownModel;
    private TimeCountDown? killBossCDTimeCD;
    private TimeCountDown? callBossCDTime;

    private static GuildBossManager Manager => GuildBossManager.Instance;

    /// <summary>What can be in a boss, by a row of a drop or a place.</summary>
    internal static void ShowRewards(List<(int Item, long Count)> rewards)
    {
        if (rewards.Count > 0 && LinkNavigationManager.OpenRewardUI(UINodesManager.MiddleUIRoot) is RewardUI view)
        {
            view.SetAsLastSibling();
            view.SetRewardItem(Words.Of(RewardTitle), rewards, true, true, null);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        preview = new RolePreview(FindComponent<RawImage>("RawImageModel"), FindTransform("ImageTouchPlace").SceneObject);
        killRewards = FindComponent<ListPool>("KillBossRewardListPool");
        SetText("TitleName", Words.Of(TitleText));
        SetText("title", Words.Of(RankingTitleText));
        SetText("TipText", Words.Of(TipText));
        OnSingle("JoinBtn", OnClickJoinBtn);
        On("IntroductionBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
        var icons = (GameTables.Instance.Row<GongHuiXinXi>("rewardIcon")?.value ?? "").Split(';');
        for (var rank = 0; rank <= 3; rank++)
        {
            var place = rank;
            var row = FindComponent<GuildBossRankingItem>($"Ranking{rank}");
            row.Init(int.TryParse(icons.ElementAtOrDefault(rank)?.Split(',').ElementAtOrDefault(1), out var icon) ? icon : 0, () => OnShowRewards(place));
            guildBossHurtRankingList.Add(row);
        }
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetGuildBossInfo, RefreshUI);
        Listen(EventNames.OnCallGuildBossRes, () =>
        {
            RefreshUI();
            RefreshGuildMoney();
        });
        Listen(EventNames.UpdateGuildInfo, RefreshGuildMoney);
        Listen(EventNames.UpdateGuildMemberList, () =>
        {
            if (SceneObject.ActiveInHierarchy)
            {
                Manager.SendGuildBossInfoReq(); // the ranking knows members only
            }
        });
        Listen(EventNames.OnDissolveGuildRes, Close);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, Manager.SendGuildBossInfoReq);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        preview.Open();
    }

    protected override void UpdateDataUI()
    {
        killRewards.Clear();
        ShowPart("JoinBtn", Manager.GuildBossActivityInfo != null); // on a slow server it would lead nowhere yet
        if (GuildManager.Instance.MyGuildMemberList == null)
        {
            GuildManager.Instance.SendGetGuildInfoReq();
        }
        Manager.SendGuildBossInfoReq();
        RefreshUI();
        RefreshGuildMoney();
    }

    protected override void OnDisable()
    {
        StopKillBossCD();
        StopCallBossCD();
        DeleteBossModel();
        preview.Close();
        base.OnDisable();
    }

    private void RefreshGuildMoney() => SetText("CurrentCoinNum", MoneyType.GetNum(MoneyType.GuildFund).ToString());

    private void RefreshUI()
    {
        if (Manager.GuildBossActivityInfo is not { } info || !SceneObject.ActiveInHierarchy)
        {
            return;
        }
        RefreshHurtRanking(info);
        StopKillBossCD();
        StopCallBossCD();
        SetText("RemainTimeText", $"{Words.Of(RemainText)}{info.RemainCallBossTimes}/{Manager.GuildCallBossTotalTimesPerWeek}</color>");
        var (isThere, isUsedUp) = (info.IsChallenging, info.RemainCallBossTimes < 1);
        ShowPart("HaveBossRoot", isThere);
        ShowPart("BossModelPanel", isThere);
        ShowPart("BossUnknowImg", !isThere);
        ShowPart("GuildCallBossTimeFullImg", !isThere && isUsedUp);
        SetText("CallBossTipText", isThere || isUsedUp ? "" : Words.Of(CallTipText));
        if (isThere)
        {
            var isRested = info.CanKillBossCD < 1;
            SetGuildBossInfo(info);
            ShowPart("JoinBtn", isRested || Manager.CheckCanCleanCDTime());
            SetText("JoinBtnText", Words.Of(isRested ? ChallengeText : ClearText));
            SetKillBossCDTime(info);
        }
        else
        {
            DeleteBossModel();
            ShowPart("JoinBtn", !isUsedUp);
            SetText("JoinBtnText", Words.Of(CallText));
            SetCallBossCDTime(isUsedUp ? 0 : Manager.GetCanCallBossCD());
        }
    }

    private void RefreshHurtRanking(GuildBossActivityInfo info)
    {
        guildBossHurtRankingList[0].Show(info.FinalHurtInfo, false);
        for (var rank = 1; rank < guildBossHurtRankingList.Count; rank++)
        {
            guildBossHurtRankingList[rank].Show(info.HurtRankingList.ElementAtOrDefault(rank - 1), true);
        }
    }

    private void SetGuildBossInfo(GuildBossActivityInfo info)
    {
        FindComponent<Slider>("CurrentBloodSlider").Value = (float)Math.Min(1, (double)info.GuildBossCurrentBlood / Math.Max(1, info.GuildBossTotalBlood));
        SetText("CurrentBloodText", $"{info.GuildBossCurrentBlood}/{info.GuildBossTotalBlood}");
        var row = GameTables.Instance.Row<JunTuanBOSSMoXing>(info.GuildBossID);
        if (GameTables.Instance.Row<Monster>(info.GuildBossID) is { } kind)
        {
            SetText("BossNameText", Words.Of(kind.name));
            RefreshBossModel(kind.model, row);
        }
        if (row != null)
        {
            ResourceManager.SetIconSprite(FindComponent<Image>("BossStepImgNum"), GuildBossItem.StepDigits + row.rank);
            killRewards.Create(row.reward.Count, place => killRewards.GetItemComponent<RewardItem>(place).SetRewardItem(row.reward[place], -1));
        }
    }

    /// <summary>The one that is there already stays.</summary>
    private void RefreshBossModel(int modelID, JunTuanBOSSMoXing? row)
    {
        if (shownModel != modelID)
        {
            shownModel = modelID;
            preview.ShowBoss(modelID, row?.modelOffset ?? [], row?.modelAngle ?? 0, () => preview.Model!.Transform.LocalScale = Vector3.One * (row?.modelZoom ?? 1));
        }
    }

    private void DeleteBossModel()
    {
        if (shownModel != 0)
        {
            shownModel = 0;
            ModelDisplayManager.Instance.DeleteModel();
        }
    }

    private static void OnClickJoinBtn()
    {
        switch (Manager.GuildBossActivityInfo)
        {
            case { IsChallenging: true, CanKillBossCD: < 1 }:
                Manager.SendChallengeGuildBossReq();
                break;
            case { IsChallenging: true }:
                Dialog.Ask(Words.Of(ClearQuestion, Manager.GetCleanGuildBossCDCost()), Manager.SendCleanGuildBossCDReq);
                break;
            case { RemainCallBossTimes: > 0 }:
                GuildBossCallUI.OpenView();
                break;
        }
    }

    private static void OnShowRewards(int rank)
    {
        if (Manager.GuildBossActivityInfo is { IsChallenging: true, GuildBossID: not 0 })
        {
            ShowRewards(Manager.GetRewardListByRank(rank));
        }
        else
        {
            Toast.Show(NoBossText);
        }
    }

    /// <summary>The manager counts along, so that a press knows.</summary>
    private void SetKillBossCDTime(GuildBossActivityInfo info)
    {
        if (info.CanKillBossCD < 1)
        {
            return;
        }
        killBossCDTimeCD = new TimeCountDown(info.CanKillBossCD, TimeFormat.HHMMSS, ShowRest, () =>
        {
            info.CanKillBossCD = 0;
            RefreshUI();
        }, true);
        ShowRest();

        void ShowRest()
        {
            info.CanKillBossCD = killBossCDTimeCD!.GetSeconds();
            SetText("CoolDownText", Words.Of(RestText) + killBossCDTimeCD.GetTime());
        }
    }

    private void SetCallBossCDTime(int cdTime)
    {
        if (cdTime < 1)
        {
            return;
        }
        callBossCDTime = new TimeCountDown(cdTime, TimeFormat.HHMMSS, ShowRest, StopCallBossCD, true);
        ShowRest();

        void ShowRest() => SetText("CallBossCoolDownText", Words.Of(CallRestText) + callBossCDTime!.GetTime());
    }

    private void StopKillBossCD()
    {
        killBossCDTimeCD?.Dispose();
        killBossCDTimeCD = null;
        SetText("CoolDownText", "");
    }

    private void StopCallBossCD()
    {
        callBossCDTime?.Dispose();
        callBossCDTime = null;
        SetText("CallBossCoolDownText", "");
    }
}
