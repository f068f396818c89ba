using GameData;

namespace Game;

/// <summary>What a task of the day is about, when it opens and what it brings.</summary>
public class TaskTipsUI : UIBase<TaskTipsUI>
{
    private const int RewardText = 530228;
    private const int TaskText = 301043;

    /// <summary>Followed by those of the task, of the level that it takes, and of what it is about.</summary>
    private const int TimeText = 301044;

    private ListPool mRewards;

    public void OnOpen(MeiRiMuBiao daily)
    {
        SetText("TitleName", Words.Of(daily.introduction1));
        SetText("txContent", string.Concat(
            Words.Of(TimeText, ActivityCenterManager.GetActivityCfgData(daily.activityId) is { } hours
                ? ActivityCenterManager.Instance.GetFormatOpenTime(hours, true, true, " ")
                : Words.Of(daily.introduction4)),
            Words.Of(TimeText + 1, Words.Of(daily.introduction1)),
            Words.Of(TimeText + 2, OpensAt(daily)),
            Words.Of(TimeText + 3, Words.Of(daily.introduction3))));
        var items = daily.rewardIntroductionIcon.FindAll(static item => item > 0);
        mRewards.Create(items.Count, index => mRewards.GetItemComponent<RewardItem>(index).SetRewardItem(items[index], 0));
    }

    protected override void InitUI()
    {
        base.InitUI();
        mRewards = FindComponent<ListPool>("Rewards");
        SetText("txReward", Words.Of(RewardText));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    private static string OpensAt(MeiRiMuBiao daily) => GameTables.Instance.Row<SystemOpen>(daily.sysId) is { } system
        ? (Math.Max(system.level, daily.openLv) is > 0 and var level ? $"{level}" : "")
            + (GameTables.Instance.Row<RenWuPeiZhi>(system.taskId) is { } task ? Words.Of(TaskText, Words.Of(task.dramaIntroduce)) : "")
        : "";
}
