using Game;
using Package;
using XNetwork;
using Action = System.Action;

namespace ViewGallery;

internal sealed class QuestSamples : ISamples
{
    private static MainTaskManager Quests => MainTaskManager.Instance;

    public Dictionary<string, Action> Openers => new()
    {
        ["TalkUI"] = () =>
        {
            var words = GameTables.Instance.Row<GameData.RenWuPeiZhi>(Quests.MainTaskId)!.target;
            Quests.OpenTalkUI(words[1..], null, true, 0);
        },
        ["ChapterUI"] = ChapterManager.Instance.OpenChapterUI,
        ["SystemOpenDescUI"] = static () =>
        {
            var self = EntityWorld.Instance.EntSelf;
            var level = self.Lv;
            self.Lv = 1;
            SystemOpenProgressManager.Instance.SetCurrentData();
            SystemOpenProgressManager.Instance.OpenSystemOpenDescUI();
            self.Lv = level;
        },
        ["TaskDescUI"] = () => LinkNavigationManager.OpenTaskDescUI(Quests.MainTaskId, true, false),
        ["DailyTaskUI"] = static () =>
        {
            var notice = new DailyTaskNotice { totalActivity = 50, activityIds = { 101 } };
            notice.dailyTasks.AddRange(DataReader<GameData.MeiRiMuBiao>.DataList.Select(static (row, index) =>
                new DailyTask { taskId = row.id, count = index % 3 * row.completeTime / 2, canFindTimes = 2 - index, dropList = { 22111 } }));
            NetworkService.Instance.HandlePacketData(DailyTaskNotice.OP, (Status.SUCCESS, notice), ServerType.Data);
            LinkNavigationManager.OpenDailyTaskUI();
        },
        ["TaskTipsUI"] = static () => (UIManagerControl.Instance.OpenUI("TaskTipsUI") as TaskTipsUI)!.OnOpen(DataReader<GameData.MeiRiMuBiao>.DataList[0]),
    };
}
