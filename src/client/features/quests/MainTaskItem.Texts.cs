using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>How tasks are told, wherever they are shown.</summary>
public partial class MainTaskItem
{
    private const int StoryEndText = 310004;
    private const int CareerEndText = 310007;

    public static string GetTaskNameByData(RenWuPeiZhi? row) => row == null ? "" : Words.Of(row.dramaIntroduce);

    public static string GetTaskNameById(int taskId) => GetTaskNameByData(GameTables.Instance.Row<RenWuPeiZhi>(taskId));

    /// <summary>Its kind and its name; which round it is, for those that come in rounds.</summary>
    public static string GetTaskTitle(BaseTask task)
    {
        if (task.Data is not { } row)
        {
            return "";
        }
        var manager = MainTaskManager.Instance;
        var isEnd = !task.hasNextTask && task.Task.status == TaskFinished;
        var guildTurns = GuildManager.GuildTaskTurnTimes;
        var title = (Package.Task.TaskType)row.taskType switch
        {
            Package.Task.TaskType.MainTask when isEnd => Words.Of(StoryEndText),
            Package.Task.TaskType.ChangeCareer when isEnd => Words.Of(CareerEndText),
            Package.Task.TaskType.RingTask => Round(manager.RingMaxTimes - manager.RingTaskTimes, manager.RingMaxTimes),
            Package.Task.TaskType.RingTask2 => Round(manager.Ring2MaxTimes - manager.RingTask2Times, manager.Ring2MaxTimes),
            Package.Task.TaskType.GuildTask => Round(Math.Min(guildTurns - manager.GuildTaskTimes + 1, guildTurns), guildTurns),
            _ => GetTaskNameByData(row),
        };
        return GetTitlePrefix(row.taskType, title, true, true);

        string Round(int number, int most) => string.Format(MainTaskManager.STATUS_TXT[MainTaskManager.ProgressStatus], number, most) + GetTaskNameByData(row);
    }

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
            TaskReceived when FindAmountPlace(row.type) is { } place =>
                GetProgress(row.target, place, task.Task.count, GetStatus(hasColor, color, MainTaskManager.ProgressStatus)),
            TaskNotOpen when level < row.lv => string.Format(GetStatus(hasColor, color, MainTaskManager.LevelStatus), row.lv),
            var status => GetStatus(hasColor, color, (int)status),
        };
        return $"{Words.Of(row.targetContent)} {state}";
    }

    /// <param name="index">a state, or one of the two places beside them</param>
    public static string GetStatus(bool hasColor, string color, int index)
    {
        var text = MainTaskManager.STATUS_TXT[index];
        return !hasColor ? text : color.Length > 0 ? $"<color=#{color}>{text}</color>" : MainTaskManager.STATUS_COLOR[index].Replace("{0}", text);
    }

    /// <param name="index">where the amount stands; below 0 for the last place</param>
    public static string GetProgress(List<int>? targets, int index, int count, string content)
    {
        if (targets is not { Count: > 0 } || (targets.Count > 1 && index >= targets.Count))
        {
            Log.Warning("<color=red>Error:</color>任务配置参数target有误!!!");
            return "";
        }
        return string.Format(content, count, targets.Count == 1 ? 1 : index < 0 ? targets[^1] : targets[index]);
    }

    /// <param name="index">the kind of task</param>
    public static string GetTitlePrefix(int index, string content, bool hasFlag, bool hasColor)
    {
        var flag = hasFlag && index >= 0 && index < MainTaskManager.TYPE_FLAG.Length ? MainTaskManager.TYPE_FLAG[index] : "";
        return (hasColor && flag.Length > 0 ? string.Format(MainTaskManager.TYPE_COLOR[index], flag) : flag) + content;
    }

    /// <summary>As wide as the words above it.</summary>
    public static string GetUnderline(Text? label, int colorType)
    {
        if (label == null)
        {
            return "";
        }
        var line = new string('_', (int)(label.GetPreferredSize(0) / label.FontSize * 2) + 1);
        return colorType > 0 ? string.Format(MainTaskManager.TYPE_COLOR[colorType], line) : line;
    }

    /// <summary>Null for what is done or not, without a number. Each kind of task keeps it elsewhere among its targets.</summary>
    private static int? FindAmountPlace(int type) => type switch
    {
        2 or 21 or 22 => -1,
        4 or 8 or 18 or 19 or (>= 25 and <= 28) or 31 or 32 => 2,
        5 or 33 => 1,
        6 => 0,
        29 or 30 => 3,
        _ => null,
    };
}
