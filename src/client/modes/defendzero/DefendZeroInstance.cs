using GameData;
using Package;

namespace Game;

/// <summary>The fight before the city. The gate is shown as the boss; what he has left is the grade.</summary>
public sealed class DefendZeroInstance : GuardInstance<DefendZerocitySettleNty>
{
    /// <summary>Money and experience come in any case.</summary>
    private const int LastCurrency = 99;

    private DefendZeroInstance() => Type = InstanceType.DefendZero;

    public static DefendZeroInstance Instance { get; } = new();

    protected override int ExitTime => 5;

    private static DefendZeroManager Manager => DefendZeroManager.Instance;

    private static List<int> Limits => Manager.LevelLimit;

    public override void ReleaseData()
    {
        base.ReleaseData();
        Manager.SkillFirstTime.Clear();
        Manager.SkillCountDown.Clear();
    }

    public override int GetRankByBossHpPercentage(float bossHpPercentage) => GetLevelByPercent((int)bossHpPercentage);

    /// <summary>Below the last limit it is the last grade all the same.</summary>
    public int GetLevelByPercent(int percent) => Limits.FindIndex(limit => limit <= percent) is >= 0 and var index ? index + 1 : Limits.Count;

    public override float GetStandardBossHpPercentageByRank(int rank) => rank >= 1 && rank < Limits.Count ? Limits[rank - 1] : 1;

    public override string GetRankInfoTextByRemainBossHpPercentage(int lastRank, float remainBossHpPercentage) =>
        lastRank >= Limits.Count ? "" : string.Format(Manager.BattleDesc, Math.Ceiling(remainBossHpPercentage), RankLetters.Of(lastRank + 1));

    /// <summary>Without counts.</summary>
    public override XDict<int, long> GetRankReward(int rank)
    {
        var reward = new XDict<int, long>();
        var display = DefendZeroManager.GetDefendZeroData(InstanceDataID)?.rewardDisplay.ElementAtOrDefault(rank - 1) ?? 0;
        foreach (var item in GameTables.Instance.Row<guardDropDisplay>(display)?.dropDisplay.Where(static item => item > LastCurrency) ?? [])
        {
            reward[item] = ItemShow.NoCount;
        }
        return reward;
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowDefendZeroUI(true);
        view.ShowBattleTimeUI(true);
        view.ShowGlobalRank(true, BattleUI.BattleRankType.BossHp, BattleUI.BattleRankRewardType.Icon);
    }

    protected override bool IsWon(DefendZerocitySettleNty result) => result.isWin;

    protected override void ShowReward(CommonBattlePassUI view, DefendZerocitySettleNty? result) => view.UpdateDungeonRewards(result?.items);

    protected override void Leave() => Manager.SendLeaveZerocityReq();
}
