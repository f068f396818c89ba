using GameData;
using Package;

namespace Game;

/// <summary>An elite: its grades, what they ask for and give, and the way of a team into the fight.</summary>
public class EliteInstanceDetailUI : UIBase<EliteInstanceDetailUI>
{
    private const string StepDigits = "shuzi_jie_";

    // Words.
    private const int RatingsText = 505401;
    private const int ClosedText = 513600;
    private const int MakeTeamQuestion = 530357;
    private const int OpenedText = 513601;
    private const int GradeText = 505093;

    // They outlive the view, which comes back where it was left.
    private static EliteDataInfo? m_eliteDataInfo;
    private static int eliteCfgID;

    private ChoiceList<EliteDifficultItem, int> difficulties;
    private ListPool dropListPool;

    private static EliteDungeonManager Elites => EliteDungeonManager.Instance;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    /// <summary>At its hardest grade that is open.</summary>
    public static void Open(EliteDataInfo boss)
    {
        (m_eliteDataInfo, eliteCfgID) = (boss, 0);
        OpenView();
    }

    public void OnRefreshDifficultyList(EliteDataInfo info)
    {
        var grades = info.cfgIDList;
        var chosen = grades.Contains(eliteCfgID) ? eliteCfgID : grades[Elites.GetCanChallegeRankIndex(grades)];
        difficulties.Show(grades, grades.IndexOf(chosen));
    }

    public void RefreshUI(int eliteID)
    {
        if (DataReader<JingYingFuBenPeiZhi>.Get(eliteID) is not { } row)
        {
            Log.Error("没有找到ID为" + eliteID + "的精英副本配置表");
            return;
        }
        eliteCfgID = Elites.eliteCfgID = eliteID;
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI(row.copyId);
        ResourceManager.SetSprite(FindComponent<Image>("BossIcon"), GameDataUtils.GetIcon(row.bossPic));
        FindComponent<Text>("TextInstance").Content = Words.Of(row.bossName);
        FindComponent<Text>("TextPower").Content = row.power.ToString();
        ResourceManager.SetIconSprite(FindComponent<Image>("EliteDungeonStepImgNum"), StepDigits + row.step);
        var drops = row.normalShow.OrderBy(static drop => drop.key).ToList();
        dropListPool.Create(drops.Count, index => dropListPool.GetItemComponent<RewardItem>(index).SetRewardItem(drops[index].key, drops[index].value));
        RefreshBtnState();
    }

    public void RefreshBtnState()
    {
        FindTransform("HaveTeamButtons").SceneObject.SetActive(Teams.IsHaveTeam());
        FindTransform("NoTeamButtons").SceneObject.SetActive(!Teams.IsHaveTeam());
    }

    protected override void InitUI()
    {
        base.InitUI();
        difficulties = new(FindComponent<ListPool>("DifficultListPool"), static (item, grade) => item.RefreshUI(grade), RefreshUI, MayChoose);
        dropListPool = FindComponent<ListPool>("Drop");
        On("QuickEnterBtn", OnClickQuickEnter);
        On("FindTeamBtn", static () => Teams.OpenSeekTeamUI(DungeonType.ENUM.Elite, eliteCfgID, null));
        On("MyTeamBtn", static () => Teams.ShowTeamFor(DungeonType.ENUM.Elite, [eliteCfgID]));
        On("BeginBtn", static () => Elites.CheckCanStarFight(eliteCfgID));
        SetScoreText();
    }

    protected override void AddListeners()
    {
        Listen(EventNames.CreateTeamSuccess, RefreshBtnState);
        Listen(EventNames.LeaveTeamNty, RefreshBtnState);
    }

    protected override void UpdateDataUI()
    {
        if (m_eliteDataInfo is { cfgIDList.Count: > 0 } boss)
        {
            OnRefreshDifficultyList(boss);
            CheckShowSEffecFX(boss);
        }
    }

    /// <summary>How fast a win has to be for each rating.</summary>
    private void SetScoreText()
    {
        var ratings = DataReader<JTongGuanPingJi>.DataList;
        var lines = ratings.Select((row, place) => Words.Of(RatingsText + 1 + place, row.time));
        FindComponent<Text>("Ratings").Content = string.Join("\n", lines.Prepend(Words.Of(RatingsText)));
    }

    private static bool MayChoose(int grade)
    {
        var isOpen = Elites.CheckCopyIsOpen(grade);
        if (!isOpen)
        {
            Toast.Show(ClosedText);
        }
        return isOpen;
    }

    /// <summary>The last win has opened a harder grade of this one.</summary>
    private static void CheckShowSEffecFX(EliteDataInfo boss)
    {
        if (boss.cfgIDList.Contains(Elites.newOpenCfgID) && DataReader<JingYingFuBenPeiZhi>.Get(Elites.newOpenCfgID) is { rank: > 1 } opened)
        {
            Elites.newOpenCfgID = -1;
            EliteNewOpenCopyTipUI.OpenView()?.RefreshUI(Words.Of(
                OpenedText,
                Words.Of(opened.bossName),
                Words.Of(GradeText) + opened.rank));
        }
    }

    private static void OnClickQuickEnter() => Dialog.Ask(MakeTeamQuestion, static () => Elites.OnMakeTeam(DungeonType.ENUM.Elite, [eliteCfgID], SystemID.ExpertInstance));
}
