using Package;

namespace Game;

/// <summary>Somebody's place in the ranking of those who have come furthest.</summary>
public class SCRankItem : BaseUIBehaviour
{
    public void UpdateItem(SecretAreaRankInfo? item)
    {
        if (item == null)
        {
            return;
        }
        FindComponent<RankingPlace>("ranking").Show(item.rank);
        SetText("playerName", item.name);
        SetText("playerLevel", "Lv" + item.lv);
        SetText("fight", item.fighting.ToString());
        SetText("hard", item.maxClearBatch.ToString());
        SetText("passTime", item.clearCostTime + "s");
    }
}
