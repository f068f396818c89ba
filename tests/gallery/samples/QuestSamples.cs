using Game;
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
    };
}
