using System.Globalization;
using GameData;
using Levels = Game.CrossTable<GameData.JingJiChangFenDuan, GameData.JingJiChangFenDuan_Cross, GameData.JingJiChangFenDuan_Local>;
using Settings = Game.CrossTable<GameData.JingJiChangXiShu, GameData.JingJiChangXiShu_Cross, GameData.JingJiChangXiShu_Local>;

namespace Game;

/// <summary>The levels that a score reaches, what they bring, and the season.</summary>
public partial class PVPManager
{
    /// <summary>How the pictures of the levels' badges begin.</summary>
    public const string ladderIcon = "huizhang_";

    private const int SeasonEndText = 530093;
    private const int DaysOfWeek = 7;

    /// <summary>How many the ranking has.</summary>
    public static int RankingSize => (int)(Setting("showRanking")?.num ?? 0);

    public JingJiChangFenDuan GetIntegralLevel() => GetIntegralLevel(PVPData?.score ?? 0);

    /// <summary>Beyond the last level the first one counts, so the last has no end.</summary>
    public JingJiChangFenDuan GetIntegralLevel(int score)
    {
        var levels = DataReader<JingJiChangFenDuan>.DataList;
        return levels.Find(level => level.max >= score) ?? levels.FirstOrDefault() ?? new JingJiChangFenDuan();
    }

    public string GetIntegralLevelName(int score) => Words.Of(GetIntegralLevel(score).name);

    public string GetIntegralByScore(int score, bool isBig) => GetGetIntegralByLevel(GetIntegralLevel(score).id, isBig);

    /// <summary>The badge's picture.</summary>
    public string GetGetIntegralByLevel(int level, bool big) => $"{ladderIcon}{level}{(big ? "" : "_xiao")}";

    /// <summary>The one that comes next, and at the top the last.</summary>
    public JingJiChangFenDuan? GetNextLevel() =>
        GameTables.Instance.Row<JingJiChangFenDuan>(Math.Min(GetIntegralLevel().id + 1, DataReader<JingJiChangFenDuan>.DataList[^1].id));

    /// <summary>What the next level brings: items and their counts.</summary>
    public List<(int Item, int Count)> GetChallengeIntegralRewards()
    {
        var reward = GetNextLevel() is { } next ? Levels.Row(next.id)?.stageReward ?? "" : "";
        return
        [
            .. reward.Split(';')
                .Select(static pair => pair.Split(':'))
                .Where(static pair => pair is [not "", not "", ..])
                .Select(static pair => (ToNumber(pair[0]), ToNumber(pair[1]))),
        ];
    }

    /// <summary>The title of who wins the season.</summary>
    public ChengHao? GetChallengeRewardTitleCfg() => GameTables.Instance.Row<ChengHao>((int)(Setting("seasonChampion")?.num ?? 0));

    /// <summary>When the season ends; empty where it doesn't.</summary>
    public string GetSeasonTimeText()
    {
        var day = (int)(Setting("seasonStart")?.num ?? 0);
        if (day != 0 && IsKuaFu)
        {
            day = (day + (int)(Setting("seasonDays")?.num ?? 0)) % DaysOfWeek;
        }
        if (day is < 1 or > DaysOfWeek)
        {
            return "";
        }

        var now = TimeManager.Instance.PreciseServerTime;
        var hour = Setting("seasonStopTime")?.value ?? "";
        var parts = hour.Split(':');
        var end = now.Date + (parts.Length > 1 ? new TimeSpan(ToNumber(parts[0]), ToNumber(parts[1]), 0) : TimeSpan.Zero);
        end = end.AddDays((day - (int)now.DayOfWeek + DaysOfWeek) % DaysOfWeek);
        if (end <= now + TimeManager.Lag)
        {
            end = end.AddDays(DaysOfWeek);
        }
        return Words.Of(SeasonEndText, end.Month, end.Day, hour);
    }

    /// <summary>Over the town, also when the level was reached in a fight.</summary>
    public void ShowPVPUp()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            UIQueueManager.Instance.WhenInTown(self.IsInBattle, static () => UIManagerControl.Instance.OpenUI("PVPUpUI"));
        }
    }

    private static JingJiChangXiShu? Setting(string name) => Settings.All.Find(row => row.field == name);

    private static int ToNumber(string text) => text == "" ? 0 : (int)double.Parse(text, CultureInfo.InvariantCulture);
}
