namespace Game;

/// <summary>A harder grade is open.</summary>
public class EliteNewOpenCopyTipUI : UIBase<EliteNewOpenCopyTipUI>
{
    private const int OpenedFx = 4404;
    private const int Depth = 3001;

    private int rankFxID;

    public void RefreshUI(string content) => FindComponent<Text>("TextContent").Content = content;

    protected override void UpdateDataUI() => rankFxID = FXSpineManager.Instance.ReplaySpine(
        rankFxID, OpenedFx, FindTransform("RankInfoIconExplodeFxSlot"), nameof(EliteNewOpenCopyTipUI), Depth);

    protected override void OnDisable()
    {
        FXSpineManager.Instance.DeleteSpine(rankFxID, true);
        base.OnDisable();
    }
}
