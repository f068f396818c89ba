using GameData;

namespace Game;

/// <summary>Features of which the player can buy more than the day gives, by the numbers that the tasks' rows have for them.</summary>
public partial class DailyTaskManager
{
    /// <param name="CanBuy">nothing is left of today's tries</param>
    /// <param name="IsFinish">no more can be bought today</param>
    private sealed record Purchase(Func<bool> CanBuy, Func<bool> IsFinish, Action Buy);

    private static readonly Dictionary<int, Purchase> Purchases = new()
    {
        [3] = Defence(SpecialFightMode.Protect),
        [4] = Defence(SpecialFightMode.Save),
        [5] = Defence(SpecialFightMode.Hold),
        [9] = new(
            SpecialFightManager.Instance.CanShowBuyExperienceTimesInDailyTask,
            SpecialFightManager.Instance.IsFinishExperienceTimes,
            SpecialFightManager.Instance.OnBuyExperienceTimes),
        [12] = new(
            static () => MemCollabManager.Instance.TodayRestTimes < 1,
            static () => MemCollabManager.Instance.TodayExtendTimes >= MemCollabManager.Instance.MaxVipTimes,
            MemCollabManager.Instance.BuyExtentTimes),
    };

    public static bool IsCanBuy(int system) => Purchases.GetValueOrDefault(system)?.CanBuy() == true;

    public static bool IsFinish(int system) => Purchases.GetValueOrDefault(system)?.IsFinish() == true;

    public static void Buy(int system) => Purchases.GetValueOrDefault(system)?.Buy();

    private static Purchase Defence(SpecialFightMode mode) => new(
        () => DefendFightManager.Instance.CanShowBuyBtnInDailyTask(mode),
        () => DefendFightManager.Instance.IsFinishInDailyTask(mode),
        () => DefendFightManager.Instance.OnBuyDefendTimes(mode));

    private static bool CanHaveMore(MeiRiMuBiao row) => row.buyTime == 3 || (row.buyTime == 1 && IsCanBuy(row.system));
}
