using Package;

namespace Game;

/// <summary>Rewards for what is recharged in a week; some can be had several times.</summary>
public class MeiZhouChongZhiUI : RechargeRewardsUI<MeiZhouChongZhiUI>
{
    private const int SumText = 360080;
    private const int TimesText = 200100107;

    protected override int Type => OperateActivityTypeID.MeiZhouChongZhiUI;

    protected override string Time => DescribeLeft(RechargeManager.Instance.GetRechargeActivityWeeklyData_RemainTime());

    protected override IEnumerable<Stage> Rewards => RechargeManager.Instance.RechargeActivityWeeklyDataRes?.items.Select(static step => new Stage(
        $"{Words.Of(SumText, step.diamondNum)}\n{Words.Of(TimesText, $"{step.receiveCount}/{step.totalReceiveCount}")}",
        [.. step.itemIds.Zip(step.nums, static (item, count) => (item, (long)count))],
        ReadState(step),
        () => RechargeManager.Instance.RechargeActivityWeeklyRewardReq(step.diamondNum))) ?? [];

    /// <summary>What was claimed and can be earned again waits like what hasn't been reached.</summary>
    private static StageState ReadState(RechargeActivityWeeklyConfigInfo step) => RechargeManager.ReadState(step.receive) switch
    {
        StageState.Claimed when step.receiveCount > 0 => StageState.Ahead,
        var state => state,
    };
}
