using Game;
using Package;
using Play;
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
            News.Hear(notice);
            LinkNavigationManager.OpenDailyTaskUI();
        },
        ["ZeroTaskUI"] = static () =>
        {
            News.Hear(new PushOtherData { otherData = { new OtherData { taskType = 8, taskTimes = 2, freeRefreshTimes = 2, nextFreshTime = TimeManager.Instance.PreciseServerSecond + 4000 } } });
            foreach (var (slot, state, done) in new[] { (1, 2, 0), (2, 3, 1), (3, 5, 2), (4, 2, 0) })
            {
                var task = DataReader<GameData.RenWuPeiZhi>.DataList.First(row => row.taskBranch == 350 + slot);
                var record = new Package.Task { taskId = task.id, taskType = Package.Task.TaskType.ZeroCity, status = (Package.Task.TaskStatus)state, ratio = 1 };
                record.extParams.AddRange([slot, 350 + slot, slot, 2, state, done]);
                News.Hear(record);
            }
            UIManagerControl.Instance.OpenUI("ZeroTaskUI", UINodesManager.MiddleUIRoot); // the role here hasn't come as far as the city
        },
        ["TaskTipsUI"] = static () => (UIManagerControl.Instance.OpenUI("TaskTipsUI") as TaskTipsUI)!.OnOpen(DataReader<GameData.MeiRiMuBiao>.DataList[0]),
    };
}
