using GameData;

namespace Game;

/// <summary>The role has a new rank: how it looks from now on.</summary>
public class RankUpChangePreviewUI : UIBase<RankUpChangePreviewUI>
{
    private const int BurstFX = 2101;
    private const int EffectDepth = 3001;

    public void SetData(AdvancedJob rank)
    {
        SetText("RankName", Words.Of(rank.jobName));
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            FindComponent<DressedModel>("RankUpChangePreviewUISlot").Show(self.ExteriorUnit.WithBody(rank.advanced1Model));
        }
        FXSpineManager.Instance.PlaySpine(BurstFX, FindTransform("FX"), prefabName, EffectDepth);
    }

    protected override void InitUI()
    {
        base.InitUI();
        SetText("RankUpChangePreviewUIBtnImageName", Words.Of(RankUpTexts.Confirm));
        On("RankUpChangePreviewUIBtn", Close);
    }
}
