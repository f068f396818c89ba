using GameData;

namespace Game;

/// <summary>The stages of the survival challenge: which one comes next, who waits there, and what it brings.</summary>
public class SurvivalChallengeUI : UIBase<SurvivalChallengeUI>
{
    private const int Title = 110033;
    private const int NotYetText = 512061;
    private const int RulesTitle = 512060;
    private const int RulesText = 512032;
    private const int RewardTitle = 530522;
    private const int UnknownBossText = 512055;
    private const int NoMoreTimesText = 513528;
    private const int BuyTitle = 512058;
    private const int BuyText = 512059;
    private const int CancelButton = 500012;
    private const int BuyButton = 500011;
    private const string UnknownBossIcon = "role_icon_wenhao";

    /// <summary>Metres from below and above.</summary>
    private static readonly (float From, float To) BossSeen = (-0.3f, 3.6f);

    private ScrollRectCustom scrollRect;
    private ListPool stages;
    private RectTransform list;
    private RectTransform below;
    private RectTransform above;
    private DifficultyItem chosen;
    private int shownModel;

    /// <summary>The stage that came next when the list last went there.</summary>
    private int shownNext;

    private static SurvivalManager Manager => SurvivalManager.Instance;

    /// <summary>The first page is the highest stage.</summary>
    public void SetStageSelected(int index, bool bRightNow)
    {
        Manager.CurrentSelectId = Manager.StageMax - index;
        UpdateSelectDetail(Manager.CurrentSelectId);
        scrollRect.Move2Page(index, bRightNow);
    }

    public void UpdateSelectDetail(int stage)
    {
        chosen.updateItem(stage);
        ShowBoss(SurvivalManager.GetBossBatch(stage)?.bossId ?? 0);
        var isNext = stage == Manager.StageCurr && !Manager.IsPassAll;
        ShowPart("SCButton", isNext);
        ShowPart("TipsHasFinish", !isNext && stage <= Manager.StageCurr);
        ShowPart("TipsNotFinish", stage > Manager.StageCurr);
        SetText("TipsNotFinish", Words.Of(NotYetText, stage - 1));
    }

    public void RefreshUI()
    {
        var first = Math.Max(Manager.StageMax - Manager.StageMaxHis, 0);
        stages.Create(Manager.StageMax - first, index =>
        {
            var cell = stages.GetItemComponent<DifficultyItem>(index);
            cell.updateItem(Manager.StageMax - index);
            cell.GetComponent<ButtonCustom>()!.onClickCustom = _ => SetStageSelected(index, false);
        });
        var left = Manager.ScInfo?.challengeTime ?? 0;
        SetText("TimesNum", left.ToString());
        ShowPart("ButtonBuyTimes", left < 1 && !Manager.IsPassAll);
    }

    protected override void InitUI()
    {
        base.InitUI();
        scrollRect = FindComponent<ScrollRectCustom>("DifficultyList");
        scrollRect.OnPageChanged = page => UpdateSelectDetail(Manager.StageMax - page);
        stages = FindComponent<ListPool>("ListItems");
        list = (RectTransform)FindTransform("ListItems");
        below = (RectTransform)FindTransform("DownBgImg");
        above = (RectTransform)FindTransform("UpBgImg");
        chosen = FindComponent<DifficultyItem>("SelectRoot");
        On("SCButton", Fight);
        On("ButtonReward", ShowRewards);
        On("ButtonRank", static () => Manager.SendSurvivalChallengeRankingListReq(1));
        On("ButtonDesc", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, RulesTitle, RulesText));
        On("ButtonBuyTimes", Buy);
    }

    protected override void AddListeners() => Listen(EventNames.SCUpdateUI, Refresh);

    /// <summary>At each opening the stage that comes next.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        RefreshUI();
        ShowNext();
        scrollRect.OnHasBuilt = () =>
        {
            scrollRect.OnHasBuilt = null;
            ShowNext();
        };
    }

    /// <summary>What lies behind the stages moves with them.</summary>
    protected override void LateUpdate()
    {
        below.AnchoredPosition = list.AnchoredPosition;
        above.AnchoredPosition = list.AnchoredPosition - new Vector2(0, list.Size.Y);
    }

    private void ShowNext()
    {
        shownNext = Manager.StageCurr;
        SetStageSelected(Manager.StageMax - shownNext, true);
    }

    /// <summary>With a new day the first stage comes next again.</summary>
    private void Refresh()
    {
        RefreshUI();
        if (shownNext != Manager.StageCurr)
        {
            ShowNext();
        }
        else
        {
            UpdateSelectDetail(Manager.StageMax - scrollRect.CurrentPageIndex);
        }
    }

    private void ShowBoss(int id)
    {
        var boss = GameTables.Instance.Row<Monster>(id);
        SetText("BossName", Words.Of(boss?.name ?? UnknownBossText));
        var icon = boss == null ? ResourceManager.GetIconSprite(UnknownBossIcon) : GameDataUtils.GetIcon(boss.icon2);
        if (icon != null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("BossIcon"), icon);
        }
        ShowPart("Boss", boss != null);
        if (boss != null && boss.model != shownModel)
        {
            shownModel = boss.model;
            XUtility.AddMissingComponent<ModelPicture>(FindTransform("Boss").SceneObject).ShowBetween(shownModel, BossSeen.From, BossSeen.To);
        }
    }

    /// <summary>For the next entry of the day, as often as the player's privileges allow.</summary>
    private static void Buy()
    {
        var bought = Manager.ScInfo?.challengeTimeBuyNum ?? 0;
        var most = VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.SurvivalChallengeTimes);
        if (bought >= most || GameTables.Instance.Row<ShengCunMiJingCiShuGouMai>(bought + 1) is not { } price)
        {
            Toast.Show(NoMoreTimesText);
            return;
        }
        Dialog.Ask(
            Words.Of(BuyText, price.needDiamond, GameTables.Instance.Row<ShengCunMiJingPeiZhi>("buyNum")?.value ?? 1, $"{most - bought}/{most}"),
            Manager.SendPurchaseSecretAreaTimesReq,
            yesButton: BuyButton, noButton: CancelButton, title: BuyTitle);
    }

    private static void Fight()
    {
        if (!BackpackManager.Instance.ShowBackpackFull() && !InstanceManagerUI.IsPetLimit())
        {
            Manager.SendChallengeSecretAreaReq();
        }
    }

    private static void ShowRewards()
    {
        if (Manager.GetCurrentInfo() is { } batch && LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) is RewardUI view)
        {
            view.SetRewardItem(Words.Of(RewardTitle), batch.currencyType, batch.currencyNum.ConvertAll(static count => (long)count), true, false, null);
        }
    }
}
