using GameData;

namespace Game;

/// <summary>The trials: chapters, their places, and three difficulties of each, with the grade that was reached and what it brings.</summary>
public class DarkTrialUI : UIBase<DarkTrialUI>
{
    private const int Header = 110037;
    private const string LitTab = "y_fenye1";
    private const string DimTab = "y_fenye2";

    // Words.
    private const int TimesText = 50714;
    private const int MyTeamText = 50715;
    private const int FindTeamText = 50716;
    private const int RankText = 50712;
    private const int NoRankText = 50728;
    private const int RulesTitle = 782001;
    private const int RulesText = 782002;

    /// <summary>By difficulty.</summary>
    private static readonly string[] Tabs = ["DarkTrialUIMapNormal", "DarkTrialUIMapHard", "DarkTrialUIMapHero"];

    private ChoiceList<DarkTrialUIChapterUnit, DarkChapter> chapters;
    private ChoiceList<DarkTrialUIMissionUnit, DarkGroup> missions;
    private ListPool rewards;

    public int CurInstance { get; private set; }

    private static DarkTrialManager Trials => DarkTrialManager.Instance;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    /// <summary>The chosen difficulty stays.</summary>
    public void UpdateData()
    {
        if (missions.Chosen is { } group)
        {
            SetInstance(group.FubenId.IndexOf(CurInstance));
        }
        SetText("DarkTrialUIRemainTimeText", Words.Of(TimesText, Trials.RemainTimes, Trials.MaxTimes));
    }

    /// <param name="index">of the difficulty; the nearest one that there is counts</param>
    public void SetInstance(int index)
    {
        if (missions.Chosen is not { FubenId: { Count: > 0 } instances })
        {
            return;
        }
        CurInstance = instances[Math.Clamp(index, 0, instances.Count - 1)];
        for (var i = 0; i < Tabs.Length; i++)
        {
            UIHelper.SetFenLeiAnNiuImg(FindTransform(Tabs[i]).SceneObject, i == index ? LitTab : DimTab, i == index, Tabs[i] + "Text");
        }
        if (GameTables.Instance.Row<DarkFuben>(CurInstance) is { } row)
        {
            ShowPlace(row);
            ShowRank(Trials.GetInstanceRank(CurInstance));
            rewards.Create(row.rewardID.Count, i => rewards.GetItemComponent<RewardItem>(i).SetRewardItem(row.rewardID[i], 0));
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        chapters = new(FindComponent<ListPool>("DarkTrialUIChapterUnitList"), static (cell, row) => cell.SetData(row.Name), ShowMissions);
        missions = new(
            FindComponent<ListPool>("DarkTrialUIMissionUnitList"), static (cell, row) => cell.SetData(row.Icon, row.Name, row.Lv), _ => SetInstance(0));
        rewards = FindComponent<ListPool>("DarkTrialUIRewardTextSlot");
        for (var i = 0; i < Tabs.Length; i++)
        {
            var index = i;
            On(Tabs[i], () => SetInstance(index));
        }
        On("DarkTrialUIMatchTeamBtn", OnClickMatchTeam);
        On("DarkTrialUIStartBtn", () => Trials.StartDarkTrial(CurInstance));
        On("DarkTrialUIDescBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, RulesTitle, RulesText));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.CreateTeamSuccess, ShowTeam);
        Listen(EventNames.UpdateTeamBasicInfo, ShowTeam);
        Listen(EventNames.LeaveTeamNty, ShowTeam);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Header);
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        ShowTeam();
        chapters.Show(DataReader<DarkChapter>.DataList);
        UpdateData();
    }

    private void ShowMissions(DarkChapter chapter) =>
        missions.Show([.. chapter.MissionGroup.Select(static id => GameTables.Instance.Row<DarkGroup>(id)).OfType<DarkGroup>()]);

    private void ShowPlace(DarkFuben row)
    {
        var picture = FindComponent<RawImage>("DarkTrialUIMapBG");
        ResourceManager.SetTexture(picture, GameDataUtils.GetIconName(row.mapID));
        if (row.coordinate is [var x, var y, ..])
        {
            picture.Transform.LocalPosition = picture.Transform.LocalPosition with { X = x, Y = y };
        }
    }

    private void ShowRank(int rank)
    {
        SetText("DarkTrialUIMapRankText", Words.Of(rank > 0 ? RankText : NoRankText));
        ShowPart("DarkTrialUIMapRankImage", rank > 0);
        ResourceManager.SetIconSprite(FindComponent<Image>("DarkTrialUIMapRankImage"), RankLetters.SpriteOf(rank));
    }

    private void ShowTeam() => SetText("DarkTrialUIMatchTeamBtnImageName", Words.Of(Teams.IsHaveTeam() ? MyTeamText : FindTeamText));

    private void OnClickMatchTeam()
    {
        if (Teams.IsHaveTeam())
        {
            Trials.ShowMyTeam(CurInstance);
        }
        else
        {
            Trials.SeekTeam(CurInstance);
        }
    }
}
