/*
 * Draws a panel of buttons that drive GuideManager by hand, and checks the Guide and GuideStep
 * tables for references and counts that don't fit. Each redraw first takes the text field's
 * content into m_input, then draws the buttons through Act, or through ActByNumber where the
 * action needs a number from that field. The two checks don't touch the panel's state: they walk
 * their table, gather a message for each fault, and hand back a list which the buttons write to
 * the log as warnings.
 */
using System.Globalization;
using GameData;

namespace Game;

/// <summary>Runs guides by hand, and looks for faults in their tables.</summary>
public class GuideTest : GuiPanel
{
    /// <summary>How many arguments what begins a guide takes; those that aren't here take any.</summary>
    private static readonly Dictionary<int, int> ArgumentCounts = new()
    {
        [1] = 1,
        [4] = 1,
        [10] = 1,
        [11] = 1,
        [12] = 1,
        [18] = 1,
        [3] = 2,
        [9] = 2,
        [13] = 2,
        [6] = 3,
        [7] = 3,
        [5] = 4,
    };

    /// <summary>The view in which a widget is looked for.</summary>
    public string uiName = "PetChooseUI";
    /// <summary>
    /// Looked for by FindWidget inside the view that uiName names, so the two must be changed
    /// together.
    /// </summary>
    public string widgetName = "Item_112";

    /// <summary>
    /// Kept between redraws; the numbered actions read it at the moment of the press.
    /// </summary>
    private string m_input = "";

    /// <summary>
    /// Two columns, filled row by row: slot 5 lies in column 1 and row 2, so at x = 360 and y =
    /// 200. Slot 0 belongs to the text field, and a new button needs a slot of its own.
    /// </summary>
    private static Rect GetRect(int i) => new(i % 2 * 160 + 200, i / 2 * 50 + 100, 150, 45);

    protected override void OnGUI()
    {
        m_input = TextField(GetRect(0), m_input);
        Act(1, "Stop&Clear\n(停止指引并清除指引队列)", static () => GuideManager.Instance.StopGuideOfGM());
        ActByNumber(2, "trigger\n(触发指引)", static guide => GuideManager.Instance.TriggerPassOfGM(guide));
        ActByNumber(3, "trigger now\n(立即触发指引)", static guide => GuideManager.Instance.TriggerPassOfGMNow(guide));
        Act(4, "关闭GM", () =>
        {
            // The guide manager is told first, then the panel removes itself; the lambda needs
            // this and so can't be static like its neighbours.
            GuideManager.Instance.StopGM();
            Destroy(this);
        });
        Act(5, "guidelog\n(日志)", static () => Log.Info(GuideManager.Instance.PrintMessage()));
        // A table without faults gives an empty list, so nothing is logged at all.
        Act(6, "检测配置表\nGuide", static () => CheckDataOfGuide().ForEach(Log.Warning));
        Act(7, "检测配置表\nStep", static () => CheckDataOfStep().ForEach(Log.Warning));
        Act(8, "level\n(等级事件广播)", static () => EventDispatcher.Broadcast(GuideManager.EventNames.LevelUp, 1));
        Act(9, "find\n(查找控件,填在脚本Inspector)", FindWidget);
        Act(10, "check ui open", static () => GuideManager.Instance.CheckQueue(true, false));
        Act(11, "check ui close", static () => GuideManager.Instance.CheckQueue(false, false));
        ActByNumber(12, "任务触发指引\n只对指引作用", static task => EventDispatcher.Broadcast(GuideManager.EventNames.TaskFinish, task));
        // Goes straight to the server, without the choice by prefix that Obey makes; the answer
        // arrives later in ServerAnswer.
        ActByNumber(13, "主线任务跳转到\n指定任务", static task => ClientGMManager.Instance.SendToServer($"#maintask {task}"));
    }

    public static List<string> CheckDataOfGuide()
    {
        List<string> faults = [];
        foreach (var row in DataReader<Guide>.DataList)
        {
            // A type that isn't in the dictionary passes with any number of arguments. Type 5 with
            // three arguments is reported, since it takes 4.
            if (ArgumentCounts.TryGetValue(row.triggerType, out var count) && row.args.Count != count)
            {
                faults.Add($"args参数个数不合法, 指引id = {row.id}");
            }
            // For this type all arguments are ids of tasks, and each unknown one gets a message of
            // its own, so one row can add several.
            if (row.triggerType == 2)
            {
                faults.AddRange(row.args.Where(task => !DataReader<RenWuPeiZhi>.Contains(task)).Select(task => $"args任务id不存在, 指引id = {row.id}, args不合法任务id = {task}"));
            }
            // Zero and below count as not filled in and are not looked up; finishGuideId and
            // finishInstanceId keep the same rule.
            if (row.finishTaskId > 0 && !DataReader<RenWuPeiZhi>.Contains(row.finishTaskId))
            {
                faults.Add($"finishTaskId不存在, 指引id = {row.id}");
            }
            if (row.triggerType is 14 or 15)
            {
                faults.AddRange(row.args.Where(guide => !DataReader<Guide>.Contains(guide)).Select(guide => $"args指引id不存在, 指引id = {row.id}, args不合法指引id = {guide}"));
            }
            if (row.finishGuideId > 0 && !DataReader<Guide>.Contains(row.finishGuideId))
            {
                faults.Add($"finishGuideId不存在, 指引id = {row.id}");
            }
            // Works on rows with a wrong count too: Take(1) of an empty list yields nothing
            // instead of throwing.
            faults.AddRange(InstancesOf(row).Where(instance => !DataReader<FuBenJiChuPeiZhi>.Contains(instance)).Select(instance => $"instance_id不存在, 指引id = {row.id}, instance_id = {instance}"));
            if (row.finishInstanceId > 0 && !DataReader<FuBenJiChuPeiZhi>.Contains(row.finishInstanceId))
            {
                faults.Add($"finishInstanceId不存在, 指引id = {row.id}");
            }
        }
        return faults;
    }

    public static List<string> CheckDataOfStep()
    {
        List<string> faults = [];
        // The tests are independent of each other, so a step that has several faults is listed
        // once for each.
        foreach (var row in DataReader<GuideStep>.DataList)
        {
            if (row.lockMode == 0)
            {
                faults.Add($"step id = {row.id}, lockMode = 0, 需要填写");
            }
            if (row.type == 0)
            {
                faults.Add($"step id = {row.id}, type = 0, 需要填写");
            }
            if (!DataReader<Guide>.Contains(row.group))
            {
                faults.Add($"groupId, 指引id = {row.group}");
            }
            if (row.successMode.Count == 0)
            {
                faults.Add($"step id = {row.id}, successMode size = 0, 需要填写");
            }
        }
        return faults;
    }

    /// <summary>
    /// Says which arguments of a row are ids of instances, for the check above. With type 5 and
    /// four arguments only the first is one; with 16 and 18 all are; other types have none. A new
    /// type that names an instance must be added here, or its ids go unchecked.
    /// </summary>
    private static IEnumerable<int> InstancesOf(Guide row) => row.triggerType switch
    {
        3 or 4 or 5 or 6 or 7 or 9 or 13 => row.args.Take(1),
        16 or 18 => row.args,
        _ => [],
    };

    private void Act(int slot, string caption, Action act)
    {
        if (Button(GetRect(slot), caption))
        {
            act();
        }
    }

    /// <summary>
    /// Wraps the action in a parse of the text field, so a press with an empty field or with "12a"
    /// does nothing, while "12" passes 12 on. The parse runs at the press, not when the button is
    /// drawn.
    /// </summary>
    private void ActByNumber(int slot, string caption, Action<int> act) => Act(slot, caption, () =>
    {
        if (int.TryParse(m_input, CultureInfo.InvariantCulture, out var number))
        {
            act(number);
        }
    });

    /// <summary>Lifts it above the guide's mask.</summary>
    private void FindWidget()
    {
        // A view that doesn't exist or is hidden ends the search before any widget is looked for,
        // and a name that isn't found below it changes nothing.
        if (UIManagerControl.Instance.GetUIIfExist(uiName) is { SceneObject.ActiveInHierarchy: true } view
            && XUtility.RecursiveFindTransform(view.Transform, widgetName) is { } widget)
        {
            XUtility.AddMissingComponent<DepthOfGuide>(widget.SceneObject).GuideOn();
        }
    }
}
