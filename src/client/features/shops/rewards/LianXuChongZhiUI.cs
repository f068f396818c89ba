/*
 * Turns the daily recharge data into stages, sorted by day, which the base class draws and
 * redraws; each stage carries its own claim request.
 */
namespace Game;

/// <summary>A reward for each day on which something was recharged.</summary>
public class LianXuChongZhiUI : RechargeRewardsUI<LianXuChongZhiUI>
{
    private const int DayText = 100000014;

    protected override int Type => OperateActivityTypeID.LianXuChongZhiUI;

    protected override string Time => DescribeLeft(RechargeManager.Instance.GetRemainTime_RechargeActivityManyData());

    /// <summary>
    /// Zip ends with the shorter list: three items with two counts give two rewards. Without data
    /// there are no stages.
    /// </summary>
    protected override IEnumerable<Stage> Rewards => RechargeManager.Instance.GetRechargeActivityManyDataRes()?.items.OrderBy(static day => day.day).Select(static day => new Stage(
        Words.Of(DayText, day.day),
        [.. day.itemIds.Zip(day.nums, static (item, count) => (item, (long)count))],
        RechargeManager.ReadState(day.receive),
        () => RechargeManager.Instance.RechargeActivityManyRewardReq(day.day))) ?? [];
}
