using GameData;

namespace Game;

/// <summary>The ranks of the role's career: how the chosen one looks, what it gives, and the stages that lead there.</summary>
public class RankUpChangeUI : UIBase<RankUpChangeUI>
{
    private const int Title = 140012;

    private ChoiceList<RankUpChangeUICareerUnit, AdvancedJob> careers = null!;
    private ListPool attributes = null!;
    private ListPool stages = null!;

    private static RankUpChangeManager Manager => RankUpChangeManager.Instance;

    private static JobIndex? Chain => GameTables.Instance.Row<JobIndex>(EntityWorld.Instance.EntSelf?.TypeID ?? 0);

    /// <summary>The chosen rank stays.</summary>
    public void Refresh() => ShowCareers(careers.Chosen?.id ?? Manager.CurCareer);

    protected override void InitUI()
    {
        base.InitUI();
        careers = new(FindComponent<ListPool>("RankUpChangeUICareerUnitList"), static (item, row) => item.SetName(Words.Of(row.name)), SetCareer);
        attributes = FindComponent<ListPool>("Attributes");
        stages = FindComponent<ListPool>("RankUpChangeUIStageUnitList");
        SetText("RankUpChangeUIAttrTitleText", Words.Of(RankUpTexts.Attributes));
        SetText("RankUpChangeUISkillTitleText", Words.Of(RankUpTexts.Skill));
        SetText("RankUpChangeUIStageTitleText", Words.Of(RankUpTexts.Stages));
        On("RankUpChangeUISkillFG", () => SkillDetailUI.OpenView()?.SetData(careers.Chosen?.passiveSkill ?? 0));
    }

    /// <summary>On the rank that the role works at.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        ShowCareers(Manager.CurCareer);
    }

    private void ShowCareers(int chosen)
    {
        var rows = RankUpChangeManager.Ranks;
        careers.Show(rows, rows.FindIndex(row => row.id == chosen));
    }

    private void SetCareer(AdvancedJob row)
    {
        SetText("RankUpChangeUINameText", Words.Of(row.jobName));
        ShowPart("RankUpChangeUISuccessSign", Manager.IsAllRankUpFinish() || row.id < Manager.CurCareer);
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            FindComponent<DressedModel>("RankUpChangeUIPreviewSlot").Show(self.ExteriorUnit.WithBody(row.advanced1Model));
        }
        if (GameTables.Instance.Row<Attrs>(row.attrsDelta) is { } gains)
        {
            attributes.Create(gains.attrs.Count, index => attributes.GetItemComponent<GrowthLine>(index).Show(
                AttrUtility.GetAttrName(gains.attrs[index]), AttrUtility.GetAddAttrValueDisplay(gains.attrs[index], gains.values[index]), ""));
        }
        ResourceManager.SetSprite(FindComponent<Image>("SkillIcon"), GameDataUtils.GetIcon(GameTables.Instance.Row<Skill>(row.passiveSkill)?.icon ?? 0));
        SetText("SkillName", Words.Of(GameTables.Instance.Row<Skill>(row.passiveSkill)?.name ?? 0));
        SetText("RankUpChangeUISkillText", Words.Of(row.description));
        InitStage(row);
    }

    /// <summary>A rank for which the level is missing has one card, which says so.</summary>
    private void InitStage(AdvancedJob row)
    {
        var place = Chain!.AdvancedJobId.IndexOf(row.id);
        var level = Chain.level.ElementAtOrDefault(place);
        if (EntityWorld.Instance.EntSelf?.Lv < level)
        {
            stages.Create(1, index => stages.GetItemComponent<RankUpChangeUIStageUnit>(index).ShowLocked(level, place + 1));
            return;
        }
        List<StageInfo> rows = [.. row.stageId.Select(id => GameTables.Instance.Row<StageInfo>(id)).OfType<StageInfo>()];
        stages.Create(rows.Count, index => stages.GetItemComponent<RankUpChangeUIStageUnit>(index).SetData(rows[index], GetStageState(row, rows[index])));
    }

    /// <summary>Later ranks and later stages have higher numbers.</summary>
    private static RankUpChangeStageState GetStageState(AdvancedJob rank, StageInfo stage) =>
        Manager.IsAllRankUpFinish() || (rank.id, stage.stageId).CompareTo((Manager.CurCareer, Manager.CurStage)) < 0 ? RankUpChangeStageState.Done
        : (rank.id, stage.stageId) == (Manager.CurCareer, Manager.CurStage) ? RankUpChangeStageState.Doing
        : RankUpChangeStageState.None;
}

/// <summary>A rank to choose.</summary>
public class RankUpChangeUICareerUnit : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("Select", value);
    }

    public void SetName(string name)
    {
        SetText("RankUpChangeUICareerUnitImageName", name);
        SetText("SelectName", name);
    }
}
