using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class SurvivalSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["SurvivalChallengeUI"] = static () =>
        {
            News.Hear(new SecretAreaLoginPush { challengeTime = 1, currClearBatch = 15 });
            InstanceManagerUI.OpenSurvivalChallengeUI(null);
        },
        ["SCRankingListUI"] = static () => News.Hear(new SecretAreaRankListRes
        {
            rankInfos = { Rank(2, "沈青衣", 23, 40), Rank(1, "陆长风", 26, 45), Rank(3, "江南客", 21, 35), Rank(4, "云无心", 20, 30) },
        }),
        ["SCResult"] = static () =>
            ((SCResult)UIManagerControl.Instance.OpenUI("SCResult")!).UpdateSCWinUI(new SecretAreaChallengeResultNty { startStage = 2, endStage = 4, copyRewards = { Reward(1, 260), Reward(2, 330), Reward(30101, 2), Reward(30201, 2) } }),
        ["SCItemPrizeUI"] = static () =>
        {
            SurvivalManager.Instance.CurrentSelectId = 2;
            UIManagerControl.Instance.OpenUI("SCItemPrizeUI");
        },
    };

    private static SecretAreaRankInfo Rank(int place, string name, int level, int batch) =>
        new() { rank = place, roleId = place, name = name, lv = level, fighting = 21000 - (2300 * place), maxClearBatch = batch, clearCostTime = 300 + (7 * place) };

    private static ItemBriefInfo Reward(int id, int count) => new() { cfgId = id, count = count };
}
