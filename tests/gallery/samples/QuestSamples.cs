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
        ["SystemOpenDescUI"] = static () => SystemOpenProgressManager.Instance.OpenSystemOpenDescUI(),
        ["TaskDescUI"] = () => LinkNavigationManager.OpenTaskDescUI(Quests.MainTaskId, true, false),
    };
}
