using GameData;

namespace Game;

/// <summary>The poster of one task, and how good it is. The boxes for its stars show what they hold until they can be had.</summary>
public abstract class BountyDetail : BaseUIBehaviour
{
    protected const string Owner = nameof(BountyUI);
    protected const int ReadyFX = 1705;
    protected const int ReadyDepth = 2011;

    private const int PreviewTitle = 513163;

    protected int quality { get; private set; }

    protected static BountyManager Manager => BountyManager.Instance;

    protected static DateTime Now => TimeManager.Instance.PreciseServerTime;

    protected void ShowTask(int id)
    {
        if (GameTables.Instance.Row<XuanShangRenWuPeiZhi>(id) is not { } row)
        {
            return;
        }
        quality = row.quality;
        ResourceManager.SetIconSprite(FindComponent<Image>("ImageQuality"), "bvrt_quality_" + quality);
        ResourceManager.SetSprite(FindComponent<Image>("Poster"), GameDataUtils.GetIcon(row.Picture));
        SetText("Describe", row.describe);
    }

    /// <param name="lists">what the box holds for each bracket of the score</param>
    /// <param name="word">a text below it; 0 for none</param>
    protected static void ShowRewards((List<int> Items, List<long> Counts)[] lists, int word)
    {
        if (LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) is not RewardUI view)
        {
            return;
        }
        var (items, counts) = lists.ElementAtOrDefault(Manager.GetMarkIndex());
        view.SetRewardItem(Words.Of(PreviewTitle), items ?? [], counts ?? [], true, false, null);
        if (word > 0)
        {
            view.SetTipsText(Words.Of(word));
        }
    }

    protected static bool CanClaim() => !BackpackManager.Instance.ShowBackpackFull() && !BountyManager.GettingReward;
}
