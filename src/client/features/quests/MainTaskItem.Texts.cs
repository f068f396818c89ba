using static Package.Task.TaskStatus;

namespace Game;

/// <summary>How tasks are told, wherever they are shown.</summary>
public partial class MainTaskItem
{
    /// <summary>The level that it takes; the texts of the states follow in their order.</summary>
    private const int LevelText = 310013;
    private const int NotOpenText = 310014;
    private const int ReceivedText = 310016;
    private const int ProgressText = 310019;

    private const string Missing = "ff3342";
    private const string Fine = "5ee972";

    /// <summary>What is to be done, and how far the role is with it.</summary>
    /// <param name="color">for the second half; empty for the one that goes with the state</param>
    public static string GetTaskTarget(BaseTask task, bool hasColor, string color)
    {
        if (task.Data is not { } row)
        {
            return "";
        }
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        var state = task.Task.status switch
        {
            TaskReceived when FindAmount(row) is { } amount => Paint(ProgressText, task.Task.count, amount),
            TaskReceived => Paint(ReceivedText),
            TaskNotOpen when level < row.lv => Paint(LevelText, row.lv),
            var status => Paint(NotOpenText + (int)status - 1),
        };
        return $"{GameDataUtils.GetChineseContent(row.targetContent)} {state}";

        string Paint(int text, params object[] values)
        {
            var words = string.Format(GameDataUtils.GetChineseContent(text), values);
            return hasColor ? TextColorMgr.GetTextWithColor(words, color.Length > 0 ? color : text == LevelText ? Missing : Fine) : words;
        }
    }

    /// <summary>Null for what is done or not, without a number. Each kind of task keeps it elsewhere among its targets.</summary>
    private static int? FindAmount(GameData.RenWuPeiZhi row)
    {
        int? place = row.type switch
        {
            2 or 21 or 22 => row.target.Count - 1,
            4 or 8 or 18 or 19 or (>= 25 and <= 28) or 31 or 32 => 2,
            5 or 33 => 1,
            6 => 0,
            29 or 30 => 3,
            _ => null,
        };
        return place is not { } index ? null : row.target.Count == 1 ? 1 : row.target.ElementAtOrDefault(index);
    }
}
