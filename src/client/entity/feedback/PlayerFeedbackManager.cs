using GameData;

namespace EntitySubSystem;

/// <summary>
/// Changes what another player's role is up to as the fight goes on. Every few seconds each measure of the fight becomes a
/// digit by the table of conditions, and the digits together choose a row of weights for the strategies.
/// </summary>
public class PlayerFeedbackManager : SubSystem, IFeedbackManager
{
    private const string UnknownState = "0";

    /// <summary>Stands for any digit in the rows, also as a capital letter.</summary>
    private const char IgnoreState = 'a';

    /// <summary>Milliseconds.</summary>
    private const int CheckInterval = 3000;

    private uint timerID;
    private bool isActive;

    /// <summary>As the rows number it; the digits stand in this order.</summary>
    private enum FeedbackConditionType
    {
        FightingDifferencePercentage = 1,
        DamagePercentage = 2,
        AvatarDamagePercentage = 3,
        BossDamagePercentage = 4,
        RemainTime = 5,
        OutPutBossDamagePercentage = 6,
        FrameDamagePercentage = 7,
    }

    public StrategyType CurStrategyType { get; set; }

    /// <summary>As many weights as a row may have.</summary>
    public int AllStrategyTypeCount => 6;

    public void Active()
    {
        if (!isActive)
        {
            isActive = true;
            timerID = TimerHeap.AddTimer(0, CheckInterval, UpdateStrategy);
        }
    }

    public void Deactive()
    {
        isActive = false;
        TimerHeap.DelTimer(timerID);
    }

    public override void OnDestroy()
    {
        Deactive();
        base.OnDestroy();
    }

    private void UpdateStrategy()
    {
        var state = string.Concat(DataReader<HuanJingPanDuanBaiFenBi>.DataList
            .GroupBy(static row => row.Type)
            .OrderBy(static rows => rows.Key)
            .Select(rows => GetDigit(rows, Measure((FeedbackConditionType)rows.Key))));
        if (FindRow(state) is { StrategyPercentage: var weights } && weights.Count <= AllStrategyTypeCount)
        {
            CurStrategyType = Draw(weights);
        }
    }

    private static string GetDigit(IEnumerable<HuanJingPanDuanBaiFenBi> rows, float percentage) =>
        rows.FirstOrDefault(row => Comparison.Holds(row.percentage, percentage))?.value.ToString() ?? UnknownState;

    /// <summary>Percent.</summary>
    private float Measure(FeedbackConditionType type) => type switch
    {
        FeedbackConditionType.FightingDifferencePercentage => Share(owner.Fighting - (EntityWorld.Instance.EntSelf?.Fighting ?? 0), owner.Fighting),
        FeedbackConditionType.DamagePercentage => Share(owner.RealHpLmt - owner.Hp, owner.RealHpLmt),
        FeedbackConditionType.AvatarDamagePercentage when EntityWorld.Instance.EntSelf is { } self => Share(self.RealHpLmt - self.Hp, self.RealHpLmt),
        FeedbackConditionType.BossDamagePercentage => GetBossDamage(),
        FeedbackConditionType.RemainTime => BattleTimeManager.Instance.LeftTimePercentage,
        FeedbackConditionType.OutPutBossDamagePercentage => InstanceManager.GetPlayerBossDamagePercentage(owner.ID),
        FeedbackConditionType.FrameDamagePercentage => InstanceManager.GetPlayerFramedPercentage(owner.ID),
        _ => 0,
    };

    private static float Share(long part, long whole) => whole == 0 ? 0 : part * 100f / whole;

    /// <summary>A boss that is gone has lost everything.</summary>
    private static float GetBossDamage()
    {
        var bosses = EntityWorld.Instance.GetEntities<EntityMonster>().Values.FindAll(static monster => monster.IsLogicBoss);
        var limit = bosses.Sum(static boss => boss.RealHpLmt);
        return limit == 0 ? 100 : Share(limit - bosses.Sum(static boss => boss.Hp), limit);
    }

    /// <summary>The row of exactly this state, or the one that fits best.</summary>
    private static CeLveZu? FindRow(string state)
    {
        var rows = DataReader<CeLveZu>.DataList;
        return rows.Find(row => row.StrategyId == state) ?? rows.Where(row => Score(row.StrategyId, state) >= 0).MaxBy(row => Score(row.StrategyId, state));
    }

    /// <returns>the digits that the row asks for; -1 when it asks for others</returns>
    private static int Score(string pattern, string state)
    {
        if (pattern.Length < state.Length)
        {
            return -1;
        }
        var score = 0;
        for (var i = 0; i < state.Length; i++)
        {
            if (pattern[i] == state[i])
            {
                score++;
            }
            else if (char.ToLowerInvariant(pattern[i]) != IgnoreState)
            {
                return -1;
            }
        }
        return score;
    }

    private static StrategyType Draw(List<int> weights)
    {
        if (weights.Sum() is not (> 0 and var all))
        {
            return StrategyType.None;
        }
        var left = Random.Shared.Next(all);
        return (StrategyType)(weights.FindIndex(weight => (left -= weight) < 0) + 1);
    }
}
