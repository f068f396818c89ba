using System.Globalization;
using GameData;

namespace Game;

/// <summary>How fast a win was, and when wins pay again.</summary>
public sealed partial class EliteDungeonManager
{
    private const int RatingText = 505407;
    private const int RewardText = 505413;

    private const int Morning = 530085;
    private const int Afternoon = 530086;
    private const int RecoveryText = 505054;

    private const string RecoveryKey = "recoverAndTime";

    /// <summary>The first grade that allows more seconds, or the last one.</summary>
    public int GetEliteScoreRankIndex(int passTime) =>
        (DataReader<JTongGuanPingJi>.DataList.Find(row => row.time > passTime) ?? DataReader<JTongGuanPingJi>.DataList.LastOrDefault())?.rank ?? 0;

    public int GetScoreTime(int index) => FindGrade(index)?.time ?? 0;

    public string GetScoreText(int index, int time) =>
        Words.Of(RatingText, time) + "\n" + Words.Of(RatingText + index);

    public string GetScoreRewardText(int index) =>
        Words.Of(RewardText, (int)((FindGrade(index)?.ratio ?? 0) * 100));

    /// <summary>The next hour at which more wins pay; after the last one it is the first of tomorrow.</summary>
    public string GetResetGetPrizeTimesStr()
    {
        var recoveries = (GameTables.Instance.Row<JJingYingFuBenPeiZhi>(RecoveryKey)?.value ?? "")
            .Split(';', StringSplitOptions.RemoveEmptyEntries)
            .Select(static entry => entry.Split(',', ':') is [var count, var hour, ..] ? (Count: count, Hour: int.Parse(hour, CultureInfo.InvariantCulture)) : default)
            .Where(static entry => entry.Count != null)
            .ToList();
        if (recoveries.Count == 0)
        {
            return "";
        }
        var now = TimeManager.Instance.PreciseServerTime.TimeOfDay + TimeManager.Lag;
        var next = recoveries[Math.Max(0, recoveries.FindIndex(entry => now <= TimeSpan.FromHours(entry.Hour)))];
        return Words.Of(next.Hour > 12 ? Afternoon : Morning)
            + Words.Of(RecoveryText, next.Hour > 12 ? next.Hour - 12 : next.Hour, next.Count);
    }

    private static JTongGuanPingJi? FindGrade(int index) => DataReader<JTongGuanPingJi>.DataList.Find(row => row.rank == index);
}
