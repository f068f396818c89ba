/*
 * Draws one card of the board from the numbers in a task's extParams, which are in order the slot,
 * library, group, target, state and done count. SetData looks up the table rows, writes the texts
 * and hands on to ShowRewards and ShowButton. The card doesn't judge a press: its button passes
 * the task to EventHandler whatever its colour, and ZeroTaskUI checks the state again there.
 */
using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>A group of small tasks: which one is due, how far the group is, and what all of it brings.</summary>
public class ZeroTaskItem : BaseUIBehaviour
{
    private const int ProgressText = 530580;
    private const int RewardText = 530908;
    private const int FullText = 310032;
    private const int TakeText = 310011;
    private const int AbandonText = 310031;
    private const int ClaimText = 310012;

    private const string Yellow = "button_yellow_1";
    private const string Gray = "button_gray_1";
    private const string Orange = "button_orange_1";

    private BaseTask? mTask;
    private ListPool mRewardList;

    /// <summary>The button was pressed.</summary>
    public Action<BaseTask>? EventHandler { get; set; }

    /// <summary>Of the whole group; null for what belongs to none.</summary>
    public static Package.Task.TaskStatus? StateOf(BaseTask? task) => task?.Task.extParams is [_, _, _, _, var state, ..] ? (Package.Task.TaskStatus)state : null;

    /// <param name="canClick">the player can take another group</param>
    public void SetData(BaseTask task, bool canClick)
    {
        mTask = task;
        // Exactly six numbers are needed here, while StateOf is content with five or more. Without
        // them, or without the group's row, the card keeps the texts it had.
        if (task.Task.extParams is not [_, var library, var group, var target, _, var done] || GameTables.Instance.Row<LingChengRenWuZuPeiZhi>(group) is not { } row)
        {
            Log.Warning("<color=red>Error:</color>零城任务配表数据为空!!!");
            return;
        }
        var colors = MainTaskManager.ZERO_COLOR;
        // The colour is a format string that takes the title. A number outside the list moves to
        // the nearest end: with 5 colours, 7 uses index 4.
        SetText("txTitle", string.Format(colors[Math.Clamp(row.color, 0, colors.Length - 1)], Words.Of(task.Data?.dramaIntroduce ?? 0)));
        if (GameTables.Instance.Row<LingChengRenWuKuPeiZhi>(library) is { } bank)
        {
            ResourceManager.SetSprite(FindComponent<Image>("TaskImg"), GameDataUtils.GetIcon(bank.taskPic));
        }
        SetText("txTarget", Words.Of(ProgressText, done, target));
        SetText("txDesc", MainTaskItem.GetTaskTarget(task, false, ""));
        SetText("txReward", GameDataUtils.GetChineseContent(RewardText, "完成环任务奖励:"));
        ShowRewards(row);
        ShowButton(MainTaskManager.Instance.ZeroTaskTimes > 0, StateOf(task), canClick);
    }

    protected override void InitUI()
    {
        base.InitUI();
        mRewardList = FindComponent<ListPool>("Rewards");
        OnSingle("BtnGet", () =>
        {
            if (mTask != null)
            {
                EventHandler?.Invoke(mTask);
            }
        });
    }

    private void ShowRewards(LingChengRenWuZuPeiZhi row)
    {
        // Fixed rewards come first, then those of the drop rules. A rule adds each of its rows
        // that suits the role's level, with the row's minimum amount, so one rule can give several
        // entries. Without a role the level counts as 0.
        var rewards = row.reward.ConvertAll(static pair => (pair.key, (long)pair.value));
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        foreach (var rule in row.rewardId)
        {
            rewards.AddRange(DataReader<DiaoLuo>.DataList.Where(drop => drop.ruleId == rule && BaseTask.IsFor(drop, level)).Select(static drop => (drop.goodsId, drop.minNum)));
        }
        mRewardList.Create(rewards.Count, index => mRewardList.GetItemComponent<RewardItem>(index).SetRewardItem(rewards[index].Item1, rewards[index].Item2));
    }

    private void ShowButton(bool isLeft, Package.Task.TaskStatus? state, bool canClick)
    {
        var isDone = state == TaskFinished;
        ShowPart("imgFinish", isDone);
        ShowPart("BtnGet", !isDone);
        // With no times left the state no longer matters, and even a waiting prize gets FullText
        // in gray. A group that could be taken keeps TakeText when the day has no room for it, and
        // only its colour changes.
        var (text, sprite) = (isLeft, state) switch
        {
            (true, TaskCanAccept) => (TakeText, canClick ? Yellow : Gray),
            (true, TaskReceived) => (AbandonText, Orange),
            (true, WaitingToClaimPrize) => (ClaimText, Yellow),
            _ => (FullText, Gray),
        };
        SetText("BtnGetText", Words.Of(text));
        ResourceManager.SetIconSprite(FindComponent<Image>("BtnGet"), sprite);
    }
}
