using Package;

namespace Game;

/// <summary>A place of a ranking by score, with its chest.</summary>
public class RankContentItem : BaseUIBehaviour
{
    /// <param name="showReward">told the chest that was pressed</param>
    public void SetItem(VitalityRankInfo info, Action<int> showReward)
    {
        FindComponent<RankingRow>("Place").Show(info.rank);
        ResourceManager.SetSprite(FindComponent<Image>("HeadIcon"), UIUtils.GetRoleSmallIcon(info.profession));
        SetText("Name", info.name);
        SetText("ScoreValue", info.score.ToString());
        var chest = BackpackManager.Instance.GetItem(info.itemId);
        ShowPart("Reward", chest != null);
        if (chest != null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("RewardFrame"), GameDataUtils.GetItemFrame(chest));
            ResourceManager.SetSprite(FindComponent<Image>("RewardIcon"), GameDataUtils.GetItemIcon(chest));
            On("Reward", () => showReward(chest.id));
        }
    }
}
