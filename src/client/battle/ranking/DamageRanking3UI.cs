namespace Game;

/// <summary>Somebody's share in a boss.</summary>
/// <param name="game_id">the server that it comes from, or 0</param>
/// <param name="share">percent</param>
public readonly record struct DamageRanking3Message(int rank, string name, long damage, int game_id, int share);

/// <summary>A ranking of damage that is handed in complete, with the player's own place below it.</summary>
public class DamageRanking3UI : BaseUIBehaviour
{
    private ListPool rankInfoPool;
    private DamageRanking3UIRankUnit myRankUnit;
    private SceneObject noData;

    /// <param name="isByServer">the servers compete, not the roles</param>
    public void SetData(List<DamageRanking3Message> damageInfo, DamageRanking3Message mine, bool isByServer)
    {
        rankInfoPool.Create(damageInfo.Count, index => rankInfoPool.GetItemComponent<DamageRanking3UIRankUnit>(index).SetData(damageInfo[index], isByServer));
        var hasFought = mine is { rank: > 0, damage: > 0 };
        myRankUnit.SceneObject.SetActive(hasFought);
        noData.SetActive(!hasFought);
        if (hasFought)
        {
            myRankUnit.SetData(mine, false);
        }
    }

    protected override void InitUI()
    {
        rankInfoPool = FindComponent<ListPool>("DamageRanking3UIRankContent");
        myRankUnit = FindComponent<DamageRanking3UIRankUnit>("DamageRanking3UIMyRankUnitHasData");
        noData = FindTransform("DamageRanking3UIMyRankUnitNoData").SceneObject;
    }
}
