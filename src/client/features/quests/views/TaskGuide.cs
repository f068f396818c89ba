using GameData;

namespace Game;

/// <summary>Points beginners at the next press: with a glow, and an arrow or words beside it.</summary>
internal sealed class TaskGuide(Transform effectPanel, Transform arrowPanel, Transform bubble, string view, int depth, TaskGuide.Effects glow, TaskGuide.Effects arrow)
{
    // What the table points at. The first three are states of a task in the tracker.

    public const int Accept = 4;
    public const int Commit = 5;

    private const int Spoken = 1;
    private const int Arrow = 2;
    private const int BubbleMargins = 40;

    private int mBgSpineId1;
    private int mBgSpineId2;
    private int mArrowSpineId1;
    private int mArrowSpineId2;

    public bool IsShown { get; private set; }

    public void Hide()
    {
        IsShown = false;
        effectPanel.SceneObject.SetActive(false);
        arrowPanel.SceneObject.SetActive(false);
        bubble.SceneObject.SetActive(false);
    }

    /// <param name="kind">0 for nothing</param>
    public void Show(BaseTask task, int kind)
    {
        Hide();
        if (!SystemConfig.IsGuideSystemOn)
        {
            return;
        }
        if (MainTaskManager.Instance.IsShowGuildTaskGuide && task.Task.taskType == Package.Task.TaskType.GuildTask)
        {
            ShowEffects(true);
            return;
        }
        if (DataReader<RenWuYinDaoPeiZhi>.DataList.Find(row => row.taskId == task.Task.taskId && row.taskEffects == kind) is not { } row)
        {
            return;
        }
        ShowEffects(row.guide == Arrow);
        if (row.guide == Spoken)
        {
            ShowWords(Words.Of(row.explain));
        }
    }

    /// <summary>Effects end with their view. The player may have switched the guide off meanwhile.</summary>
    public void Replay()
    {
        if (!SystemConfig.IsGuideSystemOn)
        {
            Hide();
        }
        else if (IsShown)
        {
            ShowEffects(arrowPanel.SceneObject.ActiveSelf);
        }
    }

    private void ShowEffects(bool hasArrow)
    {
        IsShown = true;
        effectPanel.SceneObject.SetActive(true);
        mBgSpineId1 = Play(mBgSpineId1, glow.First, effectPanel, glow, depth + 2);
        mBgSpineId2 = Play(mBgSpineId2, glow.Second, effectPanel, glow, depth + 1);
        arrowPanel.SceneObject.SetActive(hasArrow);
        if (hasArrow)
        {
            mArrowSpineId1 = Play(mArrowSpineId1, arrow.First, arrowPanel, arrow, depth + 2);
            mArrowSpineId2 = Play(mArrowSpineId2, arrow.Second, arrowPanel, arrow, depth + 1);
        }
    }

    private int Play(int uid, int template, Transform host, Effects effects, int order) => FXSpineManager.Instance.ReplaySpine(
        uid, template, host, view, order, xOffset: effects.X, yOffset: effects.Y, yScale: effects.Height, stencilMask: effects.IsMasked);

    private void ShowWords(string words)
    {
        var label = bubble.Find("Text")!.GetComponent<Text>()!;
        label.Content = words;
        bubble.SceneObject.SetActive(true);
        var rect = (RectTransform)bubble;
        rect.SizeDelta = rect.SizeDelta with { X = label.GetPreferredSize(0) + BubbleMargins };
    }

    /// <param name="X">where they play, in units of the interface</param>
    internal readonly record struct Effects(int First, int Second, float X, float Y = 0, float Height = 1, bool IsMasked = false);
}
