using System.Globalization;
using GameData;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game;

/// <summary>When the matches are.</summary>
public partial class GuildWarManager
{
    // Rows of the schedule. They have two more editions: for the server that several share, and at home while its season runs.
    private const int FirstMatch = 2;
    private const int SecondMatch = 3;
    private const int Final = 4;
    private const int AtHomeInSeason = 1000;
    private const int Shared = 2000;

    /// <summary>The text before those of the days of the week.</summary>
    private const int Weekdays = 513518;

    /// <summary>The running match ends at this second of the server; below 1 for none.</summary>
    public int GuildWarMatchEndUtc { get; private set; }

    /// <summary>Day and hour of the beginning, day and hour of the end. Null without a row.</summary>
    public string[]? GetGuildWarOpenTime(int competeIndex)
    {
        int edition = IsKuaFu ? Shared : KuaFuActivityManager.Instance.IsOpenActivity ? AtHomeInSeason : 0;
        return GameTables.Instance.Row<JunTuanZhanShiJian>(competeIndex + edition)?.OpenTime.Replace('"', ' ').Split(';', ',') is [var day, var start, var lastDay, var end, ..]
            ? [day, start, lastDay, end]
            : null;
    }

    /// <param name="color">of the hours; empty for that of the text around</param>
    public string GetGuildWarOpenTime(int competeIndex, string color) => GetGuildWarOpenTime(competeIndex) is not [var day, var start, _, var end]
        ? ""
        : $"{Words.Of(Weekdays + GameDataUtils.ToNumber(day))}:{(color.Length == 0 ? $"{start}-{end}" : $" <color=#{color}>{start}-{end}</color>")}";

    /// <summary>Of the match that comes next or runs.</summary>
    public string GetGuildWarCurrentShowTime() => GetGuildWarOpenTime(
        GuildWarTimeStep switch
        {
            >= GWTS.HALF_MATCH2_END and <= GWTS.FINAL_MATCH_BEG => Final,
            >= GWTS.HALF_MATCH1_END and <= GWTS.HALF_MATCH2_BEG => SecondMatch,
            _ => FirstMatch,
        },
        "");

    /// <summary>Seconds.</summary>
    public int GetGuildWarMatchEndSecond() =>
        GuildWarMatchEndUtc < 1 ? 0 : Math.Max(0, GuildWarMatchEndUtc - TimeManager.Instance.PreciseServerSecond);

    /// <summary>Seconds until the hour of the second match, which is on the day of the first.</summary>
    public int GetMatch1ToMatch2RemainTime()
    {
        var now = TimeManager.Instance.PreciseServerTime;
        var hour = GetGuildWarOpenTime(SecondMatch) is [_, var start, ..] ? TimeSpan.Parse(start, CultureInfo.InvariantCulture) : TimeSpan.Zero;
        return Math.Max(0, (int)(now.Date + hour - now).TotalSeconds);
    }

    /// <summary>A setting of the war; 0 without one.</summary>
    public static int ReadSetting(string key) => GameDataUtils.ToNumber(GameTables.Instance.Row<JunTuanZhanXinXi>(key)?.value);
}
