namespace Game;

/// <summary>What clearing an elite without a fight has brought.</summary>
public class EliteMopResultUI : UIBase<EliteMopResultUI>
{
    private const int TitleBurst = 1104;
    private const int TitleShine = 1105;
    private const int Depth = 3001;

    /// <summary>Milliseconds.</summary>
    private const uint LongestBurst = 1000;

    private ListPool itemShows;
    private int FxID;

    /// <summary>The things come when the title has burst in.</summary>
    public void Refresh(List<int> ItemIDs, List<int> ItemCounts)
    {
        FXSpineManager.Instance.DeleteSpine(FxID, false);
        itemShows.Clear();
        var title = FindTransform("TitleFx");
        FxID = PlayThen(TitleBurst, title, Depth, LongestBurst, () =>
        {
            FxID = FXSpineManager.Instance.PlaySpine(TitleShine, title, nameof(EliteMopResultUI), Depth);
            itemShows.Create(Math.Min(ItemIDs.Count, ItemCounts.Count), index => itemShows.GetItemComponent<RewardItem>(index).SetRewardItem(ItemIDs[index], ItemCounts[index]));
        });
    }

    protected override void InitUI()
    {
        base.InitUI();
        itemShows = FindComponent<ListPool>("ItemShows");
        FindComponent<ButtonCustom>("ButtonConfirm").onClickCustom = _ => Close();
    }

    protected override void OnDisable()
    {
        FXSpineManager.Instance.DeleteSpine(FxID, true);
        base.OnDisable();
    }
}
