using Package;

namespace Game;

public class BountyRankItem : BaseUIBehaviour
{
    public void UpdateItem(BountyRankListInfo? item)
    {
        if (item == null)
        {
            return;
        }
        FindComponent<RankingRow>("ranking").Show(item.rank);
        SetText("playerName", item.roleName);
        SetText("playerLevel", "Lv" + item.roleLv);
        SetText("mark", item.score.ToString());
        ResourceManager.SetSprite(FindComponent<Image>("playerIcon"), UIUtils.GetRoleSmallIcon(item.career));
    }
}
