using GameData;
using Table = Game.CrossTable<GameData.ShangHaiPaiMingJiangLi, GameData.ShangHaiPaiMingJiangLi_Cross, GameData.ShangHaiPaiMingJiangLi_Local>;

namespace Game;

/// <summary>What each place before a boss brings, and its last blow.</summary>
public class WorldBossRewardUI : UIBase<WorldBossRewardUI>
{
    private const int LastHitText = 7000032;
    private const int ServerLastHitText = 295500216;

    private ListPool rawardListPool;

    public void SetData(int dataID)
    {
        var rows = Table.All.Where(reward => reward.key == dataID)
            .Select(static reward => (Title: TitleOf(reward), Items: reward.itemId.Zip(reward.itemNum))).ToList();
        var boss = WorldBossManager.GetShiJieBossXinXiByID(dataID);
        Add(LastHitText, boss?.LastHit);
        Add(ServerLastHitText, boss?.LastHitSeverReward);
        rawardListPool.Create(rows.Count, index => rawardListPool.GetItemComponent<WorldBossRewardUIRewardUnit>(index)
            .SetData(rows[index].Title, [.. rows[index].Items.DistinctBy(static item => item.First)]));

        // Items and their counts by turns; nothing for what brings nothing.
        void Add(int title, List<int>? pairs)
        {
            if (pairs is [_, _, ..])
            {
                rows.Add((Words.Of(title), pairs.Chunk(2).Where(static pair => pair.Length == 2).Select(static pair => (pair[0], pair[1]))));
            }
        }
    }

    protected override void Preprocessing()
    {
        base.Preprocessing();
        ButtonCloseName = "WorldBossRewardUICloseBtn";
    }

    protected override void InitUI()
    {
        base.InitUI();
        rawardListPool = FindComponent<ListPool>("WorldBossRewardUIRewardUnitList");
    }

    /// <summary>Of one place, or of several.</summary>
    private static string TitleOf(ShangHaiPaiMingJiangLi reward)
    {
        var isOne = reward.rankingMin >= reward.rankingMax;
        return reward.type switch
        {
            1 => Words.Of(isOne ? 7000030 : 7000031, reward.rankingMin, reward.rankingMax),
            2 => Words.Of(isOne ? 295500214 : 295500215, reward.rankingMin, reward.rankingMax), // servers
            _ => "",
        };
    }
}
