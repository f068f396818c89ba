using Game;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class RankingSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["RankingUI"] = static () => Open(RankingType.ENUM.Fighting),
        ["ScoreRankUI"] = static () =>
        {
            Samples.Server.Do(static server => server.Feature<People>().Wake(12));
            ActivityScoreRankManager.Instance.OpenScoreRankUI();
        },
        ["RankingUI.Pets"] = static () => Open(RankingType.ENUM.PetFighting),
    };

    private static void Open(RankingType.ENUM kind)
    {
        Samples.Server.Do(static server => server.Feature<People>().Wake(12));
        RankingManager.Instance.current = kind;
        RankingUI.OpenView();
    }
}
