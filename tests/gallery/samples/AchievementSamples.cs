/*
 * Opens the achievement view for the gallery after writing six entries straight into the manager's
 * AllIdList, so that the list has rows with different states and progress.
 */
using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class AchievementSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["AchievementUI"] = static () =>
        {
            // Each tuple is id, isAccept and the one number in completeProgress.
            foreach (var (id, state, done) in new[] { (101, 1, 1), (111, 0, 318), (121, 0, 3), (141, 1, 5), (161, 2, 6), (171, 0, 0) })
            {
                AchievementManager.Instance.AllIdList[id] = new AchievementItemInfo { achievementId = id, isAccept = state, completeProgress = { done } };
            }
            UIManagerControl.Instance.OpenUI("AchievementUI");
        },
    };
}
