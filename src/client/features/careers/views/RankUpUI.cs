using GameData;

namespace Game;

/// <summary>
/// The role gets an honour: who it was at the left, who it is now at the right, and how one becomes the other. The attributes come with
/// the rank, before it.
/// </summary>
public class RankUpUI : UIBase<RankUpUI>
{
    private const int BurstFX = 2101;
    private const int EffectDepth = 3001;
    private const int TooEarlyText = 719851;
    private const int NoMoreText = 719852;
    private const int DoneText = 719853;

    /// <summary>Seconds until both stand at the same place.</summary>
    private const float MergeTime = 0.5f;

    private static readonly Vector3 ToMiddle = new(270, 0, 0);

    private BaseTweenPostion left = null!;
    private BaseTweenPostion right = null!;

    private static RankUpManager Manager => RankUpManager.Instance;

    private static List<AdvancedJob> Ranks => RankUpChangeManager.Ranks;

    public void Refresh()
    {
        ResetPreview();
        var next = Ranks.ElementAtOrDefault(Manager.Rank);
        var isReached = RankUpChangeManager.Instance.CurRank > Manager.Rank;
        ShowModel("RankUpPreviewLeftCell", Ranks.ElementAtOrDefault(Manager.Rank - 1));
        ShowModel("RankUpPreviewRightCell", next ?? Ranks.LastOrDefault());
        SetText("RankUpUIName", Words.Of((next ?? Ranks.LastOrDefault())?.jobName ?? 0));
        SetText("RankUpUIPreviewMiddleAttrText", next == null || isReached ? "" : string.Join("\n", AttrUtility.GetAllStandardAddDesc(next.attrsDelta)));
        SetText("RankUpUITip", next == null ? Words.Of(NoMoreText) : isReached ? "" : Words.Of(TooEarlyText, Words.Of(next.jobName)));
        ShowPart("RankUpUICommitTaskBtn", next != null && isReached);
    }

    /// <summary>Both become one.</summary>
    public void RankUp()
    {
        ResetPreview();
        ShowPart("RankUpUIPreviewMiddle", false);
        ShowPart("RankUpUICommitTaskBtn", false);
        SetText("RankUpUITip", Words.Of(DoneText));
        left.MoveTo(ToMiddle, MergeTime, () => ShowPart("RankUpUIPreviewLeft", false));
        right.MoveTo(-ToMiddle, MergeTime);
        FXSpineManager.Instance.PlaySpine(BurstFX, FindTransform("RankUpUIFxSlot"), prefabName, EffectDepth);
    }

    protected override void Preprocessing() => ButtonCloseName = "RankUpUICloseBtn";

    protected override void InitUI()
    {
        base.InitUI();
        left = XUtility.AddMissingComponent<BaseTweenPostion>(FindTransform("RankUpPreviewLeftCell").SceneObject);
        right = XUtility.AddMissingComponent<BaseTweenPostion>(FindTransform("RankUpPreviewRightCell").SceneObject);
        On("RankUpUICommitTaskBtn", Manager.RankUpReq);
    }

    protected override void AddListeners() => Listen(RankUpChangeManager.EventNames.RankUp, Refresh);

    protected override void UpdateDataUI() => Refresh();

    private void ResetPreview()
    {
        ShowPart("RankUpUIPreviewLeft", true);
        ShowPart("RankUpUIPreviewMiddle", true);
        left.Reset(false, true);
        right.Reset(false, true);
    }

    /// <param name="rank">null for a role without any</param>
    private void ShowModel(string picture, AdvancedJob? rank)
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            FindComponent<DressedModel>(picture).Show(self.ExteriorUnit.WithBody(rank?.advanced1Model ?? 0));
        }
    }
}
