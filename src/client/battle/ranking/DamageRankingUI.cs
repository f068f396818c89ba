using Package;

namespace Game;

/// <summary>The three who have done the most damage in this fight. It asks every second.</summary>
public class DamageRankingUI : BaseUIBehaviour
{
    private readonly List<DamageRankingItem> rankingItemList = [];

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, OnSecondsPast);

    protected override void InitUI()
    {
        for (var i = 1; i <= 3; i++)
        {
            rankingItemList.Add(FindComponent<DamageRankingItem>("rankingItem" + i));
        }
    }

    /// <summary>What the last fight has left is gone.</summary>
    protected override void OnEnable() => rankingItemList.ForEach(static item => item.SceneObject.SetActive(false));

    private void OnSecondsPast()
    {
        if (SceneObject.ActiveInHierarchy)
        {
            InstanceManager.QueryBattleSituation(BattleHurtInfoType.RoleMakeTotalHurt, table =>
                RefreshUI([.. table.Values.Where(info => info.num > 0).OrderByDescending(info => info.num)]));
        }
    }

    private void RefreshUI(List<BattleSituationInfo> infoList)
    {
        if (infoList.Count == 0)
        {
            return;
        }
        var shares = GetShares(infoList.ConvertAll(info => info.num));
        for (var i = 0; i < rankingItemList.Count; i++)
        {
            if (i < infoList.Count)
            {
                rankingItemList[i].Show(infoList[i].name, infoList[i].num, shares[i] * 0.01f);
            }
            else
            {
                rankingItemList[i].SceneObject.SetActive(false);
            }
        }
    }

    /// <summary>Whole percent that make a hundred together: the last one takes what rounding leaves.</summary>
    internal static List<int> GetShares(List<long> damages)
    {
        var total = (double)damages.Sum();
        var shares = damages.ConvertAll(damage => (int)Math.Round(damage / total * 100));
        shares[^1] = Math.Max(0, 100 - shares.SkipLast(1).Sum());
        return shares;
    }
}
