using Package;

namespace Game;

/// <summary>Somebody's place in a ranking by score.</summary>
public class PVPRankingItem : BaseUIBehaviour
{
    private const int PointsText = 530162;

    public void UpdateItem(RankingsItem item, bool showIntegralIcon)
    {
        FindComponent<RankingRow>("Row").Show(item.rank);
        SetText("NameText", item.game_id > 0 ? $"{item.name}({LoginManager.Instance.GetServerInfoNameByID(item.game_id, true)})" : item.name);
        SetText("IntegralText", item.score + Words.Of(PointsText));
        SetText("leveText", "Lv" + item.lv);
        ShowPart("achieveaItem", showIntegralIcon);
        if (showIntegralIcon)
        {
            ResourceManager.SetIconSprite(FindComponent<Image>("achieveaItem"), PVPManager.Instance.GetIntegralByScore(item.score, false));
        }
        ResourceManager.SetSprite(FindComponent<Image>("headIcon"), UIUtils.GetRoleSmallIcon(item.modelId));
    }
}
