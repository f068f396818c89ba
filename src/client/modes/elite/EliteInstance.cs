namespace Game;

/// <summary>Fights against elites are graded by their time.</summary>
public abstract class EliteInstance<TResult> : BattleInstanceParent<TResult> where TResult : class
{
    public override void SetTime()
    {
        base.SetTime();
        if (!BattleTimeManager.Instance.HasGotTime) // the server knows better: its fight may have gone on for a while
        {
            BattleTimeManager.Instance.ClientSetBattleTime(InstanceData?.time ?? 0);
        }
    }

    // Mates have no panel here.

    public override void PlayerInitEnd(EntityPlayer player)
    {
    }

    public override void PlayerHpChange(EntityPlayer player)
    {
    }

    public override void PlayerHpLmtChange(EntityPlayer player)
    {
    }

    public override int GetRankByPassTime(int passTime) => EliteDungeonManager.Instance.GetEliteScoreRankIndex(passTime);

    public override int GetStandardTimeByRank(int rank) => EliteDungeonManager.Instance.GetScoreTime(rank);

    public override string GetRankInfoTextByRamainTime(int lastRank, int remainTime) => EliteDungeonManager.Instance.GetScoreText(lastRank, Math.Max(0, remainTime));

    public override string GetRankRewardText(int rank) => EliteDungeonManager.Instance.GetScoreRewardText(rank);
}
