/*
 * Builds the page of rewards for one activity, found by its kind in ConsumeRechargeManager. The
 * two classes at the end only supply the kind and the text of the progress line; the base class
 * draws the time and the stages. Without the activity, the time is empty and there are no rows.
 */
using Package;

namespace Game;

/// <summary>Rewards for a sum that grows while an activity runs: what was recharged, or what was spent.</summary>
public abstract class StagesOfMoneyUI<T>(Ac.AcType.Type kind, int progressText) : RechargeRewardsUI<T> where T : StagesOfMoneyUI<T>
{
    private const int PeriodText = 530390;

    /// <summary>
    /// The same number serves as activity type and as operating activity ID, so an update for that
    /// ID redraws this page.
    /// </summary>
    protected override int Type => (int)kind;

    protected override string Time => Activity is { } activity ? $"{Words.Of(PeriodText)}{Write(activity.beginTime)}~{Write(activity.endTime)}" : "";

    protected override IEnumerable<Stage> Rewards => Activity is not { } activity ? [] : activity.acItemInfo.OrderBy(static stage => stage.targetVal).Select(stage => new Stage(
        Words.Of(progressText, DescribeProgress(activity.curData, stage.targetVal)),
        [.. stage.items.Select(static item => (item.itemCfgId, (long)item.itemNum))],
        (StageState)stage.status,
        () => ConsumeRechargeManager.Instance.SendGetAcPrizeReq(kind, stage.targetVal)));

    /// <summary>
    /// Looked up at each use, since a push replaces the object in the manager.
    /// </summary>
    private Ac? Activity => ConsumeRechargeManager.Instance.GetAC(kind);

    private static string Write(int second) => TimeConverter.GetTime(TimeManager.Instance.CalculateLocalServerTimeBySecond(second), TimeFormat.OO_MD_HH_MM);

    /// <summary>
    /// A sum of 30 for a target of 100 reads 30/100 with a red 30; a sum of 150 reads 100/100, all
    /// green, so progress never goes past the target.
    /// </summary>
    private static string DescribeProgress(int sum, int target) => sum < target
        ? $"<color=red>{sum}</color>/<color=green>{target}</color>"
        : $"<color=green>{target}</color>/<color=green>{target}</color>";
}

public class RechargeGiftUI() : StagesOfMoneyUI<RechargeGiftUI>(Ac.AcType.Type.Recharge, RechargedText)
{
    private const int RechargedText = 530394;
}

public class ConsumeGiftUI() : StagesOfMoneyUI<ConsumeGiftUI>(Ac.AcType.Type.Cost, SpentText)
{
    private const int SpentText = 530391;
}
