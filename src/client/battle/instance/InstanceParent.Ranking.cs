namespace Game;

/// <summary>
/// Modes that grade the player while the fight runs: by the time it takes, or by what the boss has left. Ranks count from 1,
/// the best; without a grade it is <see cref="NoRank"/>.
/// </summary>
public partial class InstanceParent
{
    public const int NoRank = -1;

    /// <param name="passTime">seconds</param>
    public virtual int GetRankByPassTime(int passTime) => NoRank;

    /// <summary>The last second of a rank.</summary>
    public virtual int GetStandardTimeByRank(int rank) => 0;

    /// <param name="remainTime">seconds until the next rank</param>
    public virtual string GetRankInfoTextByRamainTime(int lastRank, int remainTime) => "";

    public virtual int GetRankByBossHpPercentage(float bossHpPercentage) => NoRank;

    public virtual float GetStandardBossHpPercentageByRank(int rank) => 0;

    public virtual string GetRankInfoTextByRemainBossHpPercentage(int lastRank, float remainBossHpPercentage) => "";

    /// <summary>Counts by item, or null where the reward is a text.</summary>
    public virtual XDict<int, long>? GetRankReward(int rank) => null;

    public virtual string GetRankRewardText(int rank) => "";
}
