using Package;

namespace Game;

/// <summary>Who leads in the damage to the boss, and the player's own place. It asks every second.</summary>
public class DamageRanking2UI : BaseUIBehaviour
{
    private const int MyselfText = 505180;

    private DamageRankingItem BellwetherInfo;
    private DamageRankingItem SelfInfo;

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, OnSecondsPast);

    protected override void InitUI()
    {
        BellwetherInfo = FindComponent<DamageRankingItem>("BellwetherInfo");
        SelfInfo = FindComponent<DamageRankingItem>("SelfInfo");
    }

    /// <summary>What the last fight has left is gone.</summary>
    protected override void OnEnable()
    {
        BellwetherInfo.SceneObject.SetActive(false);
        SelfInfo.SceneObject.SetActive(false);
    }

    private void OnSecondsPast()
    {
        if (SceneObject.ActiveInHierarchy)
        {
            InstanceManager.QueryBattleSituation(BattleHurtInfoType.RoleMakeBossHurt, table =>
                RefreshUI([.. table.Values.OrderByDescending(info => info.num)]));
        }
    }

    /// <summary>Who has done nothing yet comes after all others.</summary>
    private void RefreshUI(List<BattleSituationInfo> infoList)
    {
        var total = (float)infoList.Sum(info => info.num);
        var place = infoList.FindIndex(info => info.id == EntityWorld.Instance.EntSelf?.ID);
        var mine = place < 0 ? 0 : infoList[place].num;
        var (leader, most) = infoList is [var first, ..] ? (first.name, first.num) : (EntityWorld.Instance.EntSelf?.Name, 0);
        BellwetherInfo.Show($"1. {leader}", most, ShareOf(most));
        SelfInfo.Show($"{(place < 0 ? infoList.Count : place) + 1}. {Words.Of(MyselfText)}", mine, ShareOf(mine));

        float ShareOf(long damage) => total > 0 ? damage / total : 0;
    }
}
