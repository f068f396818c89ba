/*
 * Redraws a title and a hint from MainTaskManager when enabled and on three task events. It keeps
 * no numbers of its own, so Redraw can run at any time.
 */
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>How many groups of small tasks are done today, on top of the tracker. A press opens their board.</summary>
public class ZeroTaskProgressUI : BaseUIBehaviour
{
    private const int TitleText = 530521;
    private const int ClaimText = 786805;
    private const int GoOnText = 530547;
    private const int AllDoneText = 530548;

    private static MainTaskManager Manager => MainTaskManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        On("Background", LinkNavigationManager.OpenZeroTaskUI);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.SortTaskList, Redraw);
        Listen(EventNames.PushOtherData, Redraw);
        Listen<Package.Task?>(EventNames.UpdateTaskData, _ => Redraw());
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Redraw();
    }

    private void Redraw()
    {
        // The manager counts times left, the title shows times used: 3 left of 10 reads 7/10.
        SetText("txTitle", $"{Words.Of(TitleText)}({Manager.ZeroMaxTimes - Manager.ZeroTaskTimes}/{Manager.ZeroMaxTimes})");
        // The underline is made from the title's text component, so the title has to be written
        // first.
        SetText("txLine", MainTaskItem.GetUnderline(FindComponent<Text>("txTitle"), 0));
        var canClaim = Manager.ZeroTaskId.Any(static id => ZeroTaskItem.StateOf(Manager.GetTask(id)) == WaitingToClaimPrize);
        // A waiting prize goes before the hint that the day is done.
        SetText("txDesc", Words.Of(canClaim ? ClaimText : Manager.ZeroTaskTimes <= 0 ? AllDoneText : GoOnText));
    }
}
